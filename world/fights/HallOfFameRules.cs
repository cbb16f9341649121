/*
 * Answers requests for the halls of fame and works out the heroes' ranks. The halls of heroes end
 * in List, which turns a name or number into a rank, takes the neighbours from a Standings and
 * writes a row for each; ListGuilds does the like with the ranking of the guilds, and requests for
 * global halls go on to FarWorlds. A hall mixes heroes with a crowd known by number, so List takes
 * one function for each kind to fill the same column. Reports sends the fortress rank as it is
 * stored, so whoever changes that honour must store the rank anew, as UpdateRanks does.
 */
using VantorGames.HarnockAndZindle.TutorialModel;

namespace VantorGames.World.Features;

/// <summary>The halls of fame. A request asks for the neighbours of a rank or of a name.</summary>
internal static class HallOfFameRules
{
    /// <summary>
    /// Bounds the rows before and after the wanted rank separately, so a list has at most 50 + 1 +
    /// 50 = 101 rows.
    /// </summary>
    private const int Widest = 50;

    // Whoever has found the way here needs no hint of it.
    private static readonly long HintsOfWay = TutorialConfig.GetTutorials(TutorialCategory.Town)
        .Where(hint => hint.NavSection == NavigationSection.HallOfFame).Sum(hint => 1L << (hint.Step - 1));

    public static Standings Fortresses { get; } = new(20, OpensAt.Fortress, hero => hero.FortressHonor);
    public static Standings Pets { get; } = new(50, OpensAt.Pets, hero => hero.Pets.Honor);
    public static Standings Underworlds { get; } = new(100, OpensAt.Underworld, hero => hero.UnderworldHonor);

    /// <summary>
    /// Where two functions follow a hall, the first reads a hero and the second makes up the same
    /// value for one of the crowd from his level. At level 90 he shows 30 pets, and from level 300
    /// on 100.
    /// </summary>
    public static RequestTable Requests { get; } = new()
    {
        ["PlayerGetHallOfFame"] = ListHeroes,
        ["FortressGetHallOfFame"] = call =>
            List(call, "fortress", Fortresses, hero => hero.BuildingLevel[..11].ToArray().Sum(),
                number => Crowd.GetBuildings(number, call.Realm.Guilds.GetLevel(number))[..11].Sum()),
        ["PetsGetHallOfFame"] = call =>
            List(call, "pets", Pets, hero => hero.Pets.PetCount, number => Math.Min(100, call.Realm.Guilds.GetLevel(number) / 3)),
        ["UnderworldGetHallOfFame"] = call =>
            List(call, "underworld", Underworlds, hero => hero.Tower.BuildingLevel.ToArray().Sum(),
                number => call.Realm.Guilds.GetLevel(number) / 4),
        ["GroupGetHallOfFame"] = ListGuilds,
        ["PlayerGetHallOfFameGlobal"] = FarWorlds.ListHeroes,
        ["GroupGetHallOfFameGlobal"] = FarWorlds.ListGuilds,
        ["getLastPlayerFightGlobal"] = FarWorlds.ShowHeroFight,
        ["getLastGroupFightGlobal"] = FarWorlds.ShowGuildFight,
    };

    public static Report[] Reports { get; } =
    [
        (realm, hero) => $"guildrank:{(hero.GroupID > 0 ? realm.Guilds.GetRank(hero.GroupID) : 0)}",
        (realm, hero) => $"fortressrank:{hero.FortressRank}&underworldrank:{GetRank(Underworlds, hero, realm)}",
    ];

    /// <summary>Ranks follow from his honour and from that of others. Whoever is new in a hall begins beside the last.</summary>
    public static void UpdateRanks(Hero hero, Realm realm)
    {
        // Honour is lifted before the ranks are taken, since these follow from it. Zero stays
        // zero, which keeps a hero out of a hall he has not entered.
        if (hero.FortressHonor > 0) hero.FortressHonor = Math.Max(hero.FortressHonor, Fortresses.LeastHonor);
        if (hero.Pets.Honor > 0) hero.Pets.Honor = Math.Max(hero.Pets.Honor, Pets.LeastHonor);
        if (hero.UnderworldHonor > 0) hero.UnderworldHonor = Math.Max(hero.UnderworldHonor, Underworlds.LeastHonor);
        hero.Rank = ArenaRules.Standings.GetRank(hero, realm);
        hero.FortressRank = GetRank(Fortresses, hero, realm);
        hero.Pets.Rank = GetRank(Pets, hero, realm);
    }

    /// <summary>
    /// Rank 0 means that he is not in this hall.
    /// </summary>
    private static long GetRank(Standings hall, Hero hero, Realm realm) => hall.GetHonor(hero) > 0 ? hall.GetRank(hero, realm) : 0;

    private static void ListHeroes(Call call)
    {
        if (call.Text(0) == RequestHelper.AsString(UnderworldWorks.AnyGuest))
        {
            call.Say("arenarank", UnderworldRules.FindHero(call));
            return;
        }
        // The crowd has no country, but its row keeps the comma, so that both kinds have equally
        // many columns.
        List(call, "player", ArenaRules.Standings, hero => hero.Level, call.Realm.Guilds.GetLevel, hero => $",{(int)hero.Class},{hero.Country}",
            number => $",{(int)Crowd.GetClass(number)},");
        // After each login the client looks up its own player alone. Whoever opens the hall sees others too.
        if (call.Number(3, 0, Widest) > 0) call.Hero.TutorialStatus |= HintsOfWay;
    }

    private static void List(
        Call call, string hall, Standings standings, Func<Hero, long> getValue, Func<int, long> getCrowdValue, Func<Hero, string>? more = null,
        Func<int, string>? crowdMore = null)
    {
        var realm = call.Realm;
        // A hero's name goes before one of the crowd. A name that nobody bears gives rank 0 and so
        // an empty list, while no name at all means the rank in the first argument, at least 1.
        long rank = call.Realm.Find(call.Text(1)) is { } named ? standings.GetRank(named, realm)
            : Crowd.GetNumber(call.Text(1)) is > 0 and var number ? standings.GetCrowdRank(number, realm)
            : call.Text(1).Length > 0 ? 0 : Math.Max(1, call.Amount(0));
        // Rank 10 with 4 before and 5 after asks for 6 to 15. Near the top the lower end can fall
        // below 1, and it is handed to GetWindow like that.
        var rows = from entry in rank == 0 ? [] : standings.GetWindow(realm, rank - call.Number(2, 0, Widest), rank + call.Number(3, 0, Widest))
                   select entry.Hero is { } hero
                       ? $"{entry.Rank},{hero.Name.EscapeString()},{realm.Guilds.GetName(hero.GroupID).EscapeString()},{getValue(hero)},"
                           + $"{standings.GetHonor(hero)}{more?.Invoke(hero)}"
                       : $"{entry.Rank},{Crowd.GetName(entry.Number)},{realm.Guilds.GetName(realm.Guilds.GetGuildOf(entry.Number)).EscapeString()},"
                         + $"{getCrowdValue(entry.Number)},{standings.GetCrowdHonor(entry.Number, realm)}{crowdMore?.Invoke(entry.Number)}";
        call.Say($"ranklist{hall}.s", string.Join(';', rows));
        call.Say("maxrank", standings.GetLength(realm));
    }

    private static void ListGuilds(Call call)
    {
        var realm = call.Realm;
        var ranking = realm.Guilds.GetRanking();
        // FindIndex gives -1 for an unknown name, which becomes rank 0, and the query below then
        // yields no rows.
        long rank = call.Text(1).Length > 0
            ? ranking.FindIndex(guild => realm.Guilds.IsCalled(guild.ID, call.Text(1))) + 1
            : Math.Max(1, call.Amount(0));
        long first = rank - call.Number(2, 0, Widest), last = rank + call.Number(3, 0, Widest);
        // The last column is 1 for a guild that has a defence ahead or that the caller's own guild
        // is about to attack. Without a guild the target is 0.
        long target = realm.Guilds.Find(call.Hero.GroupID)?.AttackTarget ?? 0;
        var rows = from entry in ranking.Index()
                   where rank > 0 && entry.Index + 1 >= first && entry.Index + 1 <= last
                   let guild = realm.Guilds.Find(entry.Item.ID)!
                   select $"{entry.Index + 1},{guild.Name.EscapeString()},{realm.GetName(guild.Leader).EscapeString()},{guild.Members.Count()},"
                       + $"{guild.Honor},{(guild.DefenseTarget > 0 || guild.GroupID == target ? 1 : 0)}";
        call.Say("ranklistgroup.s", string.Join(';', rows));
        call.Say("maxrank", ranking.Count);
    }
}
