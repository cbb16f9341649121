/*
 * Drives a GameLoop by hand by being its clock as well. Frame moves the passed time on and then
 * runs one frame; between calls time stands still, so results do not depend on the speed of the
 * machine.
 */
using VantorGames.Engine.Drawing;
using VantorGames.Engine.Scene;

namespace VantorGames.Core.Tests;

/// <summary>A running game without a window, whose time the test turns.</summary>
internal sealed class TestLoop : TimeProvider, IDisposable
{
    private readonly BitmapDisplay _display = new(64, 36);
    private TimeSpan _passed;

    public TestLoop() => Loop = new GameLoop(this, _display);

    public GameLoop Loop { get; }
    /// <summary>
    /// Moves only the time of day; the timestamps count from zero whatever it is.
    /// </summary>
    public DateTime Start { get; set; } = new(2026, 3, 1, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// One timestamp unit is one tick of a TimeSpan, which lets GetTimestamp return the ticks as
    /// they are.
    /// </summary>
    public override long TimestampFrequency => TimeSpan.TicksPerSecond;
    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;
    public override long GetTimestamp() => _passed.Ticks;
    public override DateTimeOffset GetUtcNow() => Start + _passed;

    /// <summary>One frame, so many seconds after the last.</summary>
    public void Frame(double seconds = 0.02)
    {
        // Time moves first, so that the frame already sees its new time.
        _passed += TimeSpan.FromSeconds(seconds);
        Loop.Frame();
    }

    public void Dispose()
    {
        Loop.Dispose();
        _display.Dispose();
    }
}
