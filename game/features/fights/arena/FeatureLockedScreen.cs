namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Something that the player has not earned yet, and how he will.</summary>
public sealed class FeatureLockedScreen : AHZScreen<DialogScreenProperties>
{
    private readonly Ribbon _titleText = new();
    private readonly Paragraph _contentText = new("", 36);

    public override ScreenType Type => ScreenType.FeatureLocked;

    protected override Node BuildLayout() => Dialog.Middle(_titleText, [new Scroller(_contentText)]).About(Sign.Lock).InPlace();

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen() =>
        (_titleText.Text.TextID, _contentText.TextID) = (Properties.TitelTextID ?? "", Properties.ContentTextID ?? "");
}
