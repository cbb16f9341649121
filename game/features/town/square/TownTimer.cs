namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Counts down over a place of the town, and is only there while something runs.</summary>
internal sealed class TownTimer(Sign sign, SKColor liquid)
{
    private long _shown = -1;

    public TimeBar Bar { get; } = new TimeBar(sign, liquid).Hidden();

    /// <param name="duration">Of the whole, in seconds.</param>
    public void Show(bool isRunning, double secondsLeft, double duration)
    {
        Bar.Shown = isRunning;
        if (!isRunning) return;
        long seconds = Math.Max(0, (long)secondsLeft);
        Bar.Bar.Text.Tint = secondsLeft > 0
            ? SKColors.White
            : new SKColorF(1, 1, 1, Wave.Between(0.4f, 1, speed: 5));
        if (seconds == _shown) return;
        _shown = seconds;
        Bar.Time = secondsLeft > 0 ? TimeLocaHelper.LocalizeDuration(seconds) : LocaProvider.Localize("finished");
        Bar.Bar.Value = duration > 0 ? (float)Math.Clamp(1 - secondsLeft / duration, 0, 1) : 1;
    }
}
