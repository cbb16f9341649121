namespace VantorGames.World.Tournament;

/// <summary>Who has how many points. Everybody of the crowd goes on at a pace of his own.</summary>
internal static class TournamentScores
{
    private const int BestOfDay = 60;

    /// <summary>What a member has won, in whatever guild he was then.</summary>
    public static long Of(Realm realm, long member, TournamentCalendar calendar) => realm.Heroes.TryGetValue(member, out var hero)
        // His points are those of an older tournament until he comes.
        ? hero.Tournament.Since >= calendar.Start ? hero.Tournament.Points : 0
        : OfCrowd(Crowd.GetNumber(member), Math.Min(realm.Now, calendar.End) - calendar.Start);

    /// <summary>What a guild has won on one of the days.</summary>
    public static long OfDay(Realm realm, GuildRecord guild, long day)
    {
        var calendar = TournamentCalendar.At(day * Day);
        long end = Math.Min(realm.Now, (day + 1) * Day);
        long from = Math.Min(day * Day, calendar.End) - calendar.Start, to = Math.Min(end, calendar.End) - calendar.Start;
        return guild.Members.Where(id => Counts(realm, id, end)).Sum(id => realm.Heroes.TryGetValue(id, out var hero)
            ? OfDay(hero, day)
            : OfCrowd(Crowd.GetNumber(id), to) - OfCrowd(Crowd.GetNumber(id), from));
    }

    public static List<(long ID, long Points)> Rank(Realm realm, TournamentCalendar calendar) =>
        [.. realm.Guilds.GetRanking().Select(guild => (guild.ID, Points: OfGuild(realm, guild.ID, calendar)))
            .OrderByDescending(guild => guild.Points)];

    /// <summary>A few of the crowd have misbehaved, and sit the tournament out.</summary>
    public static bool IsLocked(int number) => number % 37 == 1;

    private static long OfGuild(Realm realm, long id, TournamentCalendar calendar) =>
        realm.Guilds.GetMembers(id).Where(member => Counts(realm, member, Math.Min(realm.Now, calendar.End)))
            .Sum(member => Of(realm, member, calendar));

    private static bool Counts(Realm realm, long member, long time) => !(realm.Heroes.GetValueOrDefault(member)?.NewInGuildUntil > time);

    /// <summary>He knows the day on which he was here last, and the one before it.</summary>
    private static long OfDay(Hero hero, long day) => (hero.LastSeen / Day - day) switch
    {
        0 => hero.Tournament.PointsToday,
        1 => hero.Tournament.PointsYesterday,
        _ => 0,
    };

    private static long OfCrowd(int number, long seconds) =>
        number == 0 || IsLocked(number) ? 0 : seconds / 60 * (BestOfDay - number * 50L / Crowd.Count - number * 13 % 9) / (Day / 60);
}
