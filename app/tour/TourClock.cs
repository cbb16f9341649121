namespace VantorGames.App.Tour;

/// <summary>The time of the tour: it begins at noon and passes from frame to frame, however long the computer needs for them.</summary>
internal sealed class TourClock : TimeProvider
{
    private static readonly DateTimeOffset Start = new(2026, 6, 1, 12, 0, 0, TimeSpan.Zero);

    private TimeSpan _passed;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;
    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override long GetTimestamp() => _passed.Ticks;
    public override DateTimeOffset GetUtcNow() => Start + _passed;

    public void Advance(double seconds) => _passed += TimeSpan.FromSeconds(seconds);
}
