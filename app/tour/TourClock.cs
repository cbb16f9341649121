namespace VantorGames.App.Tour;

/// <summary>The time of the tour: it passes from frame to frame, however long the computer needs for them.</summary>
internal sealed class TourClock(DateTimeOffset start) : TimeProvider
{
    private TimeSpan _passed;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;
    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override long GetTimestamp() => _passed.Ticks;
    public override DateTimeOffset GetUtcNow() => start + _passed;

    public void Advance(double seconds) => _passed += TimeSpan.FromSeconds(seconds);
}
