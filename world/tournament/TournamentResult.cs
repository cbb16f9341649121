namespace VantorGames.World.Tournament;

/// <summary>How a tournament has ended. Whatever becomes of the guilds and their members later changes nothing.</summary>
/// <param name="Start">When it had begun.</param>
/// <param name="Guilds">By their ids, the best first.</param>
/// <param name="Points">Theirs, in the same order.</param>
/// <param name="Teams">The guilds of the heroes.</param>
/// <param name="Shares">By the ids of the heroes.</param>
internal sealed record TournamentResult(
    long Start, long[] Guilds, long[] Points, List<TournamentTeam> Teams, Dictionary<long, TournamentShare> Shares)
{
    public static TournamentResult Of(Realm realm, TournamentCalendar calendar)
    {
        var ranking = TournamentScores.Rank(realm, calendar);
        var guilds = realm.Heroes.Values.Select(hero => hero.GroupID).Distinct().Select(realm.Guilds.Find).OfType<GuildRecord>();
        return new(calendar.Start, [.. ranking.Select(guild => guild.ID)], [.. ranking.Select(guild => guild.Points)],
            [.. guilds.Select(guild => new TournamentTeam(guild.GroupID, guild.Name, [.. guild.Members]))],
            realm.Heroes.Values.ToDictionary(hero => hero.PlayerID, hero => new TournamentShare(hero.GroupID, hero.Level)));
    }

    public List<(long ID, long Points)> GetRanking() => [.. Guilds.Zip(Points)];

    public TournamentTeam? FindTeam(long guild) => Teams.Find(team => team.Guild == guild);

    /// <summary>What a hero has a part in. A grown one who was made later has been in his guild for years.</summary>
    public TournamentShare GetShare(Hero hero) => Shares.GetValueOrDefault(hero.PlayerID)
        ?? new(hero.GroupJoinDate <= TournamentCalendar.At(Start).End ? hero.GroupID : 0, hero.Level);
}

internal sealed record TournamentTeam(long Guild, string Name, long[] Members);

/// <param name="Guild">0 without one.</param>
/// <param name="Level">Of the hero. His share of the gold grows with it.</param>
internal sealed record TournamentShare(long Guild, long Level);

/// <summary>A day that is over.</summary>
/// <param name="Chests">How many their guilds had earned on it, by the ids of the heroes.</param>
internal sealed record TournamentDay(long Day, Dictionary<long, int> Chests);
