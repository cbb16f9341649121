namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Something that the player has not earned yet, and how he will.</summary>
public sealed class FeatureLockedScreen : AHZScreen<DialogScreenProperties>
{
    private const float LockSize = 120;

    private readonly Caption _titleText = new Caption("", 50).ToLeft();
    private readonly Label _contentText = new("", 36) { Wraps = true };

    public override ScreenType Type => ScreenType.FeatureLocked;

    /// <summary>It hangs below the locked cards, so that their names and conditions can be read.</summary>
    protected override Node BuildLayout() => new Stage(
        new Parchment(new Icon(Sign.Lock, LockSize).At(90, 52), _titleText.At(250, 44, 1560, 66), _contentText.At(250, 112, 1560, 66))
            .OnColumns(0, 12, top: 1176));

    protected override void LayOutUpright(Node stage)
    {
        const float left = 216, width = Upright.Pane - left - 66;
        stage.GetBelow<Parchment>()!.AboveBar(1142);
        _titleText.At(left, 44, width, 66);
        _contentText.At(left, 108, width, 100);
    }

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen() =>
        (_titleText.TextID, _contentText.TextID) = (Properties.TitelTextID ?? "", Properties.ContentTextID ?? "");
}
