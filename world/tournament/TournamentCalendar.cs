namespace VantorGames.World.Tournament;

/// <summary>From the seventh of each month the guilds fight for a week, and for three more days they fetch their rewards.</summary>
internal readonly record struct TournamentCalendar(long Start, long End, long LastClaim)
{
    private const int FirstDay = 7;
    private const int Days = 7;
    private const int ClaimDays = 3;
    private const int NoticeDays = 2;

    /// <summary>The last one that has begun.</summary>
    public static TournamentCalendar At(long now)
    {
        var month = DateTimeOffset.FromUnixTimeSeconds(now).AddDays(1 - FirstDay);
        long start = new DateTimeOffset(month.Year, month.Month, FirstDay, 0, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds();
        return new(start, start + Days * Day, start + (Days + ClaimDays) * Day);
    }

    /// <summary>What the players are told of: a few days ahead, that is the next one already.</summary>
    public static TournamentCalendar Announced(long now) => At(now + NoticeDays * Day);

    public bool IsOpen(long now) => now >= Start && now <= End;
    public bool IsClaiming(long now) => now > End && now <= LastClaim;
}
