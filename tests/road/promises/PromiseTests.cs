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
        var said = promise.IsToldAfterwards ? [] : promise.Said(game);
        var before = Find(game).Copy();
        promise.Taken(game);
        if (promise.IsToldAfterwards) said = promise.Said(game);
        var after = Find(game);
        Assert.NotEmpty(said);
        Assert.Equal(said, said.Keys.ToDictionary(good => good, good => good.Told(good.Of(after) - good.Of(before))));
    }

    private static Hero Find(Road game) => game.Realm.Find(TourHero.Name)!;
}
