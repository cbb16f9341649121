/*
 * Runs a sales talk of three stages, numbered 0 to 2, which one button or the confirm key leads
 * through. Opening sets the face and stage 0, and setting Stage changes words, button text and
 * voice together. Buy goes one stage further and only at the last one closes the dialog and
 * executes the purchase. Closing or refusing ends the talk at any stage without buying.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A man sells a golden frame. It takes him three sentences to come to the price.</summary>
public sealed class GoldenFrameGuyScreen : AHZScreen<NullScreenProperties>
{
    private const int LastStage = 2;

    private readonly Conversation _talk = new("frame_seller_title");
    private readonly MainButton _buy = new();
    private readonly WoodButton _no = new("frame_seller_no");

    public override ScreenType Type => ScreenType.GoldenFrameGuy;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [Face];

    private static ContentIdentifier Face => ContentIdentifierHelper.GetIdentifier(BackgroundType.GoldenFrameGuy, 0);

    private int Stage
    {
        get;
        // The setter acts even when the value stays the same; the first Stage = 0 relies on that
        // to fill the dialog. Keys count from 1, so stage 2 uses frame_seller_text_3.
        set
        {
            field = value;
            _talk.Words.TextID = $"frame_seller_text_{value + 1}";
            _buy.TextID = $"frame_seller_yes_{value + 1}";
            new PlayVoiceAction("goldenframeguy/steps", $"step{value + 1}", variantCount: 0).Execute();
        }
    }

    protected override Node BuildLayout() => _talk.On(OnCloseClicked,
        _no.At(66, 606, 360, 100).OnClick(OnCloseClicked), _buy.At(540, 594, 504, 122).OnClick(Buy));

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        _talk.Face = ContentManager.GetContent<Sprite>(Face);
        Stage = 0;
    }

    protected override void HandleKeyInput()
    {
        if (IsConfirmed) Buy();
    }

    private void Buy()
    {
        // It takes three calls to buy: the first two raise Stage to 1 and 2, the third falls
        // through.
        if (Stage < LastStage)
        {
            Stage++;
            return;
        }
        OnCloseClicked();
        new BuyGoldenFrameCommand().Execute();
    }
}
