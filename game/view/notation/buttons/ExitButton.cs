namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// The way back, at the upper right corner of a screen. An upright window has one for all screens in its top bar, and never shows this one.
/// </summary>
public sealed class ExitButton : Tool
{
    private const float FingerMargin = 24;

    public ExitButton(Sign sign = Sign.Close) : base(sign, 96)
    {
        this.At(2424, 36);
        if (DeviceInfo.IsMobile) this.With(new Image { Color = SKColors.Transparent, TakesHits = true }.Fill(-FingerMargin));
    }

    public override bool IsHeard => true;

    protected override void OnClicked()
    {
        base.OnClicked();
        new CloseCurrentScreenAction().Execute();
    }

    protected override void OnShown()
    {
        base.OnShown();
        if (ScreenManager.IsPortrait) Shown = false;
    }
}
