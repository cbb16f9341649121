namespace VantorGames.World;

/// <summary>
/// The wall clock of the place where the world was founded. It follows that of the computer, but no journey and no summer time turns it back.
/// When the computer's clock is set back, each hero comes back with it (<see cref="ClockRepair"/>).
/// </summary>
internal sealed class WorldClock(TimeProvider computer, StoredWorld stored)
{
    /// <summary>Clocks are corrected by a few seconds all the time. The world waits for those.</summary>
    private const int LongestPause = 10;

    private long _latest = stored.Heroes.Select(hero => new Hero(hero).LastSeen).DefaultIfEmpty().Max();

    /// <summary>In seconds. Its first hero founds the world, and from then on this stays.</summary>
    public long AheadOfUtc { get; } =
        stored.Heroes.Count > 0 ? stored.AheadOfUtc : (long)computer.LocalTimeZone.BaseUtcOffset.TotalSeconds;

    /// <summary>In seconds since 1970, as if its own time were UTC.</summary>
    public long Read()
    {
        long now = computer.GetUtcNow().ToUnixTimeSeconds() + AheadOfUtc;
        return _latest = _latest - now is > 0 and <= LongestPause ? _latest : now;
    }
}
