namespace VantorGames.World.Features;

/// <summary>The hall of all worlds. Each sends its best hero and its best guild; of the far ones nothing else is ever heard.</summary>
internal static class FarWorlds
{
    private const int HeroStep = 3, GuildStep = 4;

    private static readonly (string Domain, string Country)[] Worlds =
    [
        ("overhill.example", "de"), ("lowmarsh.example", "nl"), ("farshore.example", "pt"), ("coldharbour.example", "se"),
        ("twobridges.example", "cz"), ("windyridge.example", "pl"), ("saltflats.example", "es"), ("oldmill.example", "fr"),
        ("backwater.example", "us"), ("highpass.example", "it"), ("lastinn.example", "dk"),
    ];

    public static void ListHeroes(Call call)
    {
        var best = ArenaRules.Standings.GetWindow(call.Realm, 1, 1).First();
        var own = best.Hero ?? Crowd.Meet(best.Number);
        var far = Worlds.Select((world, i) => (Hero: Crowd.Meet(2 + HeroStep * i), world.Domain, world.Country));
        var rows = far.Append((Hero: own, call.Realm.Settings.Domain, own.Country)).OrderByDescending(row => row.Hero.Honor).Select((row, i) =>
            $"{i + 1},{row.Hero.Name.EscapeString()},{row.Domain},{row.Hero.Level},{row.Hero.Honor},{(int)row.Hero.Class},{row.Country}");
        call.Say("ranklistplayerglobal.s", string.Join(';', rows));
    }

    public static void ListGuilds(Call call)
    {
        var guilds = call.Realm.Guilds;
        var ranking = guilds.GetRanking();
        var rows = from world in Worlds.Select(world => world.Domain).Prepend(call.Realm.Settings.Domain).Index()
                   let guild = guilds.Find(ranking[GuildStep * world.Index].ID)!
                   select $"{world.Index + 1},{guild.Name.EscapeString()},{world.Item},{guild.MemberCount},{guild.Honor}";
        call.Say("ranklistgroupglobal.s", string.Join(';', rows));
    }
}
