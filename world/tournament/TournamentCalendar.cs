namespace VantorGames.World.Tournament;

/// <summary>The first ten days of each month the guilds fight, and three more they fetch their rewards.</summary>
internal readonly record struct TournamentCalendar(long Start, long End, long LastClaim)
{
    private const int Day = 86_400;
    private const int Days = 10;
    private const int ClaimDays = 3;
    private const int NoticeDays = 3;

    public static TournamentCalendar At(long now)
    {
        var today = DateTimeOffset.FromUnixTimeSeconds(now);
        long start = new DateTimeOffset(today.Year, today.Month, 1, 0, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds();
        return new(start, start + Days * Day, start + (Days + ClaimDays) * Day);
    }

    /// <summary>What the players are told of: a few days ahead, that is the next one already.</summary>
    public static TournamentCalendar Announced(long now) => At(now + NoticeDays * Day);

    public bool IsOpen(long now) => now >= Start && now <= End;
    public bool IsClaiming(long now) => now > End && now <= LastClaim;
}
