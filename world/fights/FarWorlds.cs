/*
 * Fills the ranking of all worlds from this realm alone: heroes of the crowd and guilds of its own
 * ranking stand under the far domains. The list methods send these rows; the fight methods build
 * them anew, pick two by rank and let them duel. Nothing is kept between calls, so a rank means
 * the row that was listed only while the order stays the same.
 */
namespace VantorGames.World.Features;

/// <summary>The hall of all worlds. Each sends its best hero and its best guild; of the far ones nothing else is ever heard.</summary>
internal static class FarWorlds
{
    private const int HeroStep = 3, GuildStep = 5;

    private static readonly (string Domain, string Country)[] Worlds =
    [
        ("overhill.example", "de"), ("lowmarsh.example", "nl"), ("farshore.example", "pt"), ("coldharbour.example", "se"),
        ("twobridges.example", "cz"), ("windyridge.example", "pl"), ("saltflats.example", "es"), ("oldmill.example", "fr"),
        ("backwater.example", "us"), ("highpass.example", "it"), ("lastinn.example", "dk"),
    ];

    public static void ListHeroes(Call call)
    {
        var rows = GetHeroes(call.Realm).Select((row, i) =>
            $"{i + 1},{row.Hero.Name.EscapeString()},{row.Domain},{row.Hero.Level},{row.Hero.Honor},{(int)row.Hero.Class},{row.Country}");
        call.Say("ranklistplayerglobal.s", string.Join(';', rows));
    }

    public static void ListGuilds(Call call)
    {
        var rows = GetGuilds(call.Realm).Select((row, i) =>
            $"{i + 1},{row.Guild.Name.EscapeString()},{row.Domain},{row.Guild.Members.Count()},{row.Guild.Honor}");
        call.Say("ranklistgroupglobal.s", string.Join(';', rows));
    }

    public static void ShowHeroFight(Call call)
    {
        var (hero, other) = FindPair(call, [.. GetHeroes(call.Realm).Select(row => row.Hero)]);
        ShowDuel(call, new(FightType.PVP), hero, other, isOwnAtRight: other.PlayerID == call.Hero.PlayerID);
    }

    /// <summary>Guilds of different worlds let their leaders settle it.</summary>
    public static void ShowGuildFight(Call call)
    {
        var (guild, other) = FindPair(call, [.. GetGuilds(call.Realm).Select(row => row.Guild)]);
        var battle = new BattleReport(FightType.Battle) { Sides = ((guild.GroupID, guild.Name), (other.GroupID, other.Name)) };
        ShowDuel(call, battle, MeetLeader(guild), MeetLeader(other), isOwnAtRight: other.GroupID == call.Hero.GroupID);

        Hero MeetLeader(GuildRecord led) => call.Realm.Heroes.GetValueOrDefault(led.Leader) ?? Crowd.Meet(Crowd.GetNumber(led.Leader));
    }

    /// <summary>Whoever stands at the rank that was asked for has last fought the next in the list.</summary>
    private static (T One, T Other) FindPair<T>(Call call, T[] ranking)
    {
        int rank = call.Number(0, 1, ranking.Length);
        // The last rank wraps round to the first: with 12 rows, rank 12 gives 12 % 12 = 0.
        return (ranking[rank - 1], ranking[rank % ranking.Length]);
    }

    private static void ShowDuel(Call call, BattleReport battle, Hero left, Hero right, bool isOwnAtRight)
    {
        var first = Duelist.Of(left);
        // The requested rank is also the seed, so asking again replays the same fight while both
        // heroes are unchanged.
        bool hasLeftWon = battle.Fight(first, Duelist.Of(right), new Random(call.Number(0, 1, int.MaxValue))) == first;
        // Told from the own side: if that stands at the right and the left one lost, false != true
        // gives 1. Write instead of Tell keeps the fight out of combat log and album.
        call.Messages.AddRange(battle.Write(new battlerewardDataType { won = hasLeftWon != isOwnAtRight ? 1 : 0 }));
    }

    private static IEnumerable<(Hero Hero, string Domain, string Country)> GetHeroes(Realm realm)
    {
        var best = ArenaRules.Standings.GetWindow(realm, 1, 1).First();
        var own = best.Hero ?? realm.Meet(Crowd.GetID(best.Number))!;
        // The place in the table picks the hero: numbers 2, 5, 8 up to 32. At equal honor the own
        // hero, appended last, stands behind.
        var far = Worlds.Select((world, i) => (Hero: Crowd.Meet(2 + HeroStep * i), world.Domain, world.Country));
        return far.Append((Hero: own, realm.Settings.Domain, own.Country)).OrderByDescending(row => row.Hero.Honor);
    }

    private static IEnumerable<(GuildRecord Guild, string Domain)> GetGuilds(Realm realm)
    {
        var ranking = realm.Guilds.GetRanking();
        // The own world takes the top guild, the far ones places 5, 10 up to 55, so the rows need
        // no sorting, but the ranking must hold at least 56 guilds.
        return Worlds.Select(world => world.Domain).Prepend(realm.Settings.Domain)
            .Select((domain, i) => (realm.Guilds.Find(ranking[GuildStep * i].ID)!, domain));
    }
}
