/*
 * Feeds a TimeProvider from one passed span that only Advance changes, so timestamps and the UTC
 * time move together; setting Start shifts the date but no timestamp.
 */
namespace VantorGames.Tests;

/// <summary>Time that stands still until the test turns it.</summary>
internal sealed class HandClock : TimeProvider
{
    private TimeSpan _passed;

    public DateTimeOffset Start { get; set; } = new(2026, 3, 1, 12, 0, 0, TimeSpan.Zero);

    public TimeZoneInfo Zone { get; set; } = TimeZoneInfo.Utc;

    /// <summary>
    /// Must match GetTimestamp, which counts in ticks.
    /// </summary>
    public override long TimestampFrequency => TimeSpan.TicksPerSecond;
    public override TimeZoneInfo LocalTimeZone => Zone;
    public override long GetTimestamp() => _passed.Ticks;
    public override DateTimeOffset GetUtcNow() => Start + _passed;

    public void Advance(TimeSpan time) => _passed += time;
}
