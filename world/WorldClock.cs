namespace VantorGames.World;

/// <summary>The time of the world is that of the computer. When that is set back, each hero comes back with it (<see cref="Diary"/>).</summary>
/// <param name="latest">The last time that the world has known, in Unix seconds.</param>
internal sealed class WorldClock(TimeProvider computer, long latest)
{
    /// <summary>Clocks are corrected by a few seconds all the time. The world waits for those.</summary>
    private const int LongestPause = 10;

    /// <summary>In Unix seconds.</summary>
    public long Read()
    {
        long now = computer.GetUtcNow().ToUnixTimeSeconds();
        return latest = latest - now is > 0 and <= LongestPause ? latest : now;
    }
}
