namespace VantorGames.World.Tournament;

/// <summary>Who has how many points. Everybody of the crowd goes on at a pace of his own.</summary>
internal static class TournamentScores
{
    private const int BestOfDay = 60;

    public static long Of(Realm realm, long member, TournamentCalendar calendar) => realm.Heroes.TryGetValue(member, out var hero)
        ? hero.Tournament.Points
        : OfCrowd(Crowd.GetNumber(member), Math.Min(realm.Now, calendar.End) - calendar.Start);

    /// <summary>What a guild has won on one of the days.</summary>
    /// <param name="getPoints">What a hero has won then.</param>
    public static long OfDay(Realm realm, GuildRecord guild, long day, Func<TournamentRecord, long> getPoints)
    {
        var calendar = TournamentCalendar.At(day * Day);
        long from = Math.Min(day * Day, calendar.End) - calendar.Start;
        long to = Math.Min(Math.Min(realm.Now, (day + 1) * Day), calendar.End) - calendar.Start;
        return GetMembers(guild).Sum(id => realm.Heroes.TryGetValue(id, out var hero)
            ? getPoints(hero.Tournament)
            : OfCrowd(Crowd.GetNumber(id), to) - OfCrowd(Crowd.GetNumber(id), from));
    }

    public static List<(long ID, long Points)> Rank(Realm realm, TournamentCalendar calendar) =>
        [.. realm.Guilds.GetRanking().Select(guild => (guild.ID, Points: OfGuild(realm, guild.ID, calendar)))
            .OrderByDescending(guild => guild.Points)];

    public static IEnumerable<long> GetMembers(GuildRecord guild) => guild.MemberID.ToArray().Where(id => id > 0);

    /// <summary>A few of the crowd have misbehaved, and sit the tournament out.</summary>
    public static bool IsLocked(int number) => number % 37 == 1;

    private static long OfGuild(Realm realm, long id, TournamentCalendar calendar) =>
        realm.Guilds.GetMembers(id).Sum(member => Of(realm, member, calendar));

    private static long OfCrowd(int number, long seconds) =>
        number == 0 || IsLocked(number) ? 0 : seconds / 60 * (BestOfDay - number * 50L / Crowd.Count - number * 13 % 9) / (Day / 60);
}
