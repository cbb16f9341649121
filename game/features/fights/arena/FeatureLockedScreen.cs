namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Something that the player has not earned yet, and how he will.</summary>
public sealed class FeatureLockedScreen : AHZScreen<DialogScreenProperties>
{
    private const float LockSize = 120;

    private readonly Caption _titleText = new Caption("", 50).ToLeft();
    private readonly Label _contentText = new("", 36) { Wraps = true };

    public override ScreenType Type => ScreenType.FeatureLocked;

    /// <summary>It hangs across the foot of the locked cards, so that their names and conditions can be read.</summary>
    protected override Node BuildLayout() => new Stage(
        new Card(new Icon(Sign.Lock, LockSize).At(60, 44), _titleText.At(220, 36, 1600, 66), _contentText.At(220, 106, 1600, 66))
            .OnColumns(0, 12, top: 1182));

    protected override void LayOutUpright(Node stage)
    {
        const float left = 190, width = Upright.Pane - left - 50;
        stage.GetBelow<Card>()!.AboveBar(1152);
        _titleText.At(left, 34, width, 66);
        _contentText.At(left, 100, width, 100);
    }

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen() =>
        (_titleText.TextID, _contentText.TextID) = (Properties.TitelTextID ?? "", Properties.ContentTextID ?? "");
}
