namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Counts down over a place of the town, and is only there while something runs.</summary>
internal sealed class TownTimer(Sign sign, SKColor liquid)
{
    private const long Finished = -1;

    private long? _shown;

    public TimeBar Bar { get; } = new TimeBar(sign, liquid).Hidden();

    /// <param name="duration">Of the whole, in seconds. Without one the bar stays empty.</param>
    public void Show(bool isRunning, double secondsLeft, double duration = 0)
    {
        Bar.Shown = isRunning;
        if (!isRunning) return;
        long seconds = secondsLeft > 0 ? (long)secondsLeft : Finished;
        Bar.Bar.LiquidAlpha = seconds == Finished && !Pace.IsCovered(Bar) ? Wave.Between(0.4f, 1, speed: 5) : 1;
        if (seconds == _shown) return;
        _shown = seconds;
        Bar.Time = seconds == Finished ? LocaProvider.Localize("finished") : TimeLocaHelper.LocalizeDuration(seconds);
        Bar.Bar.Value = duration > 0 ? (float)Math.Clamp(1 - secondsLeft / duration, 0, 1) : 0;
    }
}
