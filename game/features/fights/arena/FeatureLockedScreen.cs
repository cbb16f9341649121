using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Something that the player has not earned yet, and how he will.</summary>
public sealed class FeatureLockedScreen : AHZScreen<DialogScreenProperties>
{
    private readonly Ribbon _titleText = new();
    private readonly Paragraph _contentText = new("", 36);

    public override ScreenType Type => ScreenType.FeatureLocked;

    protected override Node BuildLayout() => Dialog.Middle(_titleText, [new Scroller(_contentText)]).About(Sign.Lock).InPlace();

    /// <summary>Upright it is a screen of its own, and brings the closed mountain with it.</summary>
    protected override void LayOutUpright(Node stage)
    {
        var scene = new Backdrop { Shade = 0.2f };
        var place = ContentIdentifierHelper.GetBackgroundIdentifier(GameModel, DungeonType.MinesOfGloria, isShadow: false);
        ContentManager.LoadContent(place, () => scene.Picture.Sprite = ContentManager.GetContent<Sprite>(place));
        Node.AddChild(scene).ToBack();
    }

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen() =>
        (_titleText.Text.TextID, _contentText.TextID) = (Properties.TitelTextID ?? "", Properties.ContentTextID ?? "");
}
