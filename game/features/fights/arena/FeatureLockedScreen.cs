namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Something that the player has not earned yet, and how he will.</summary>
public sealed class FeatureLockedScreen : AHZScreen<DialogScreenProperties>
{
    private const float Rise = 230;

    private readonly Ribbon _titleText = new();
    private readonly Paragraph _contentText = new("", 36);

    public override ScreenType Type => ScreenType.FeatureLocked;

    /// <summary>It hangs high, so that the names and conditions on the cards behind it can be read.</summary>
    protected override Node BuildLayout() =>
        new Stage(Dialog.Middle(_titleText, [new Scroller(_contentText)]).About(Sign.Lock).InPlace()).Fill(0, -Rise, 0, Rise);

    protected override void LayOutUpright(Node stage) { }

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen() =>
        (_titleText.Text.TextID, _contentText.TextID) = (Properties.TitelTextID ?? "", Properties.ContentTextID ?? "");
}
