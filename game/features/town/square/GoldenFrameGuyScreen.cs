/*
 * Leads the player through three stages of a sale, with the plain portrait beside the framed one.
 * Opening the screen fills both portraits and sets Stage to 0, and the setter of Stage brings
 * words, button, price and voice into line. Each click on the buy button moves one stage on, until
 * the click at the last stage closes the screen and executes the purchase.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A man sells a golden frame. It takes him three sentences to come to the price.</summary>
public sealed class GoldenFrameGuyScreen : AHZScreen<NullScreenProperties>
{
    /// <summary>
    /// Stages count from 0, so there are three of them, while the text IDs and the voice steps
    /// count from 1.
    /// </summary>
    private const int LastStage = 2;

    private readonly Image _face = new();
    private readonly Paragraph _words = new();
    private readonly PortraitComponent _plain = new(), _framed = new();
    private readonly MainButton _buy = new() { WorksWhenTooDear = true };
    private readonly WoodButton _no = new("frame_seller_no");

    public override ScreenType Type => ScreenType.GoldenFrameGuy;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [Face];

    private static ContentIdentifier Face => ContentIdentifierHelper.GetIdentifier(BackgroundType.GoldenFrameGuy, 0);

    /// <summary>
    /// Stage 0 shows frame_seller_text_1 with a free button; only stage 2, with
    /// frame_seller_text_3, carries the price in mushrooms. Every assignment also plays the voice,
    /// even if the value stays the same.
    /// </summary>
    private int Stage
    {
        get;
        set
        {
            field = value;
            _words.TextID = $"frame_seller_text_{value + 1}";
            _buy.TextID = $"frame_seller_yes_{value + 1}";
            _buy.Price = value == LastStage ? Price.Mushrooms(Prices.GoldFrame) : Price.Free;
            new PlayVoiceAction("goldenframeguy/steps", $"step{value + 1}", variantCount: 0).Execute();
        }
    }

    protected override Node BuildLayout() => Dialog.Middle("frame_seller_title",
        [_words, new Tray().Holding(new SideBySide(_plain.Sized(240, 240), new Icon(Sign.Next, 72), _framed.Sized(280, 280)))],
        _no.OnClick(OnCloseClicked), _buy.OnClick(OnBuyClicked)).About(new PictureFrame(_face)).OfScene();

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        _face.Sprite = ContentManager.GetContent<Sprite>(Face);
        _plain.SetPlayer(GameModel.Players.Own, Type);
        _framed.SetPlayer(GameModel.Players.Own, Type);
        (_plain.ShowGoldFrame, _framed.ShowGoldFrame) = (false, true);
        // Set at each opening, so that a second visit starts from the first sentence and not where
        // the last one ended.
        Stage = 0;
    }

    protected override void HandleKeyInput()
    {
        // The key takes the same way as the click, so it cannot skip a stage.
        if (IsConfirmedFor(_buy)) OnBuyClicked();
    }

    private void OnBuyClicked()
    {
        if (Stage < LastStage)
        {
            Stage++;
            return;
        }
        OnCloseClicked();
        new BuyGoldenFrameCommand().Execute();
    }
}
