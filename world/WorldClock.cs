namespace VantorGames.World;

/// <summary>
/// The time of the world. It never runs backwards: when the computer's clock is set back, the world goes on from where it was,
/// so that no wait becomes longer than it was meant to be.
/// </summary>
/// <param name="latest">The last time that the world has known, in Unix seconds.</param>
internal sealed class WorldClock(TimeProvider computer, long latest, long secondsAhead)
{
    /// <summary>Clocks are corrected by a few seconds all the time. The world waits for those, or it would drift ahead.</summary>
    private const int LongestPause = 10;

    /// <summary>Of the computer's clock.</summary>
    public long SecondsAhead { get; private set; } = secondsAhead;

    /// <summary>In Unix seconds.</summary>
    public long Read()
    {
        long now = computer.GetUtcNow().ToUnixTimeSeconds() + SecondsAhead;
        if (latest - now > LongestPause) SecondsAhead += latest - now;
        return latest = Math.Max(latest, now);
    }
}
