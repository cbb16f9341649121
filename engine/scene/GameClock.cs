namespace VantorGames.Engine.Scene;

/// <summary>All time that the game sees. It follows one <see cref="TimeProvider"/>, so a test turns every clock by hand.</summary>
public sealed class GameClock(TimeProvider wall)
{
    // A long pause (a suspended laptop, a breakpoint) must not throw animations to their end.
    internal const double LongestFrameSeconds = 1 / 3.0;
    private const float Smoothing = 0.2f;

    private readonly long _start = wall.GetTimestamp();

    /// <summary>Seconds of this frame in game time.</summary>
    public float Delta { get; private set; }
    public float UnscaledDelta { get; private set; }
    /// <summary><see cref="Delta"/> without its jitter, for movements over the whole screen.</summary>
    public float SmoothDelta { get; private set; }
    /// <summary>Game seconds since the start; they follow <see cref="Scale"/> and skip long pauses.</summary>
    public double GameTime { get; private set; }
    /// <summary>Real seconds since the start, as of this frame.</summary>
    public double RealTime { get; private set; }
    public long Frame { get; private set; }
    public float Scale { get; set; } = 1;

    public DateTime LocalNow => wall.GetLocalNow().DateTime;
    public DateTime UtcNow => wall.GetUtcNow().UtcDateTime;

    public DateTime ToLocal(DateTime utc) => TimeZoneInfo.ConvertTimeFromUtc(utc, wall.LocalTimeZone);

    public void NextFrame()
    {
        double now = wall.GetElapsedTime(_start).TotalSeconds;
        UnscaledDelta = (float)Math.Min(now - RealTime, LongestFrameSeconds);
        RealTime = now;
        Delta = UnscaledDelta * Scale;
        SmoothDelta = Frame == 0 ? Delta : SmoothDelta + (Delta - SmoothDelta) * Smoothing;
        GameTime += Delta;
        Frame++;
    }
}
