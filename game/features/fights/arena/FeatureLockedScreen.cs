namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Something that the player has not earned yet, and how he will.</summary>
public sealed class FeatureLockedScreen : AHZScreen<DialogScreenProperties>
{
    private readonly Caption _titleText = new("", 46);
    private readonly Paragraph _contentText = new("", 36);

    public override ScreenType Type => ScreenType.FeatureLocked;

    protected override Node BuildLayout() => new Panel(
        new Icon(Sign.Lock, 260) { IsFaded = true }.At(344, 190), _titleText.At(80, 480, 788, 80),
        new Scroller(_contentText.Centered()).At(110, 590, 728, 500)).OnColumns(0, 6);

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen() => (_titleText.TextID, _contentText.TextID) = (Properties.TitelTextID ?? "", Properties.ContentTextID ?? "");
}
