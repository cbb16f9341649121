using VantorGames.App.Tour;
using VantorGames.World.Players;

namespace VantorGames.Road.Tests;

public sealed class PromiseTests
{
    private static readonly Promise[][] Areas =
    [
        TavernPromises.Rows,
        HeroPromises.Rows,
        DungeonPromises.Rows,
        LegendaryPromises.Rows,
        ShopPromises.Rows,
        FortressPromises.Rows,
        UnderworldPromises.Rows,
        PastimePromises.Rows,
        GuildPromises.Rows,
        TournamentPromises.Rows,
        DealerPromises.Rows,
    ];

    private static readonly Dictionary<string, Promise> Promises = Areas.SelectMany(rows => rows).ToDictionary(row => row.Place);

    public static TheoryData<string> Places => [.. Promises.Keys];

    [Theory]
    [MemberData(nameof(Places))]
    public void What_the_game_promises_it_gives(string place)
    {
        var promise = Promises[place];
        using var game = Road.WithHero(promise.Start, promise.Date, promise.Device);
        game.Run(new OpenTownCommand(checkCalendar: false));
        if (promise.Arranged is { } arrange) game.Arrange(arrange);
        promise.Opened(game);
        var said = promise.Said(game);
        Assert.NotEmpty(said);
        var before = Count(game, said.Keys);
        promise.Taken(game);
        var after = Count(game, said.Keys);
        Assert.Equal(said, said.Keys.ToDictionary(good => good, good => good.Told(after[good] - before[good])));
    }

    private static Dictionary<Good, long> Count(Road game, IEnumerable<Good> goods)
    {
        Hero hero = game.Realm.Find(TourHero.Name)!;
        return goods.ToDictionary(good => good, good => good.Of(hero));
    }
}
