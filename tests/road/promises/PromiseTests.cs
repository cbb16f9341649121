/*
 * Plays every promise of the areas with a new hero and checks that what the screen tells is what
 * he gains or loses. The rows are gathered into one table by their place, and the theory runs once
 * for each. Keep opens the place, reads the goods told, copies the hero, takes the offer and
 * compares the change of each good.
 */
using VantorGames.App.Tour;
using VantorGames.HarnockAndZindle.Rules;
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

    /// <summary>
    /// Stands below Areas because static fields are filled in the order of the text. Two rows with
    /// the same place make ToDictionary throw, and then no test of the class can run.
    /// </summary>
    private static readonly Dictionary<string, Promise> Promises = Areas.SelectMany(rows => rows).ToDictionary(row => row.Place);

    public static TheoryData<string> Places => [.. Promises.Keys];

    [Theory]
    [MemberData(nameof(Places))]
    public void What_the_game_promises_it_gives(string place) => Keep(Promises[place]);

    /// <summary>An event ends at midnight, and whatever is open half an hour before tells the amounts of the new day.</summary>
    [Theory]
    [InlineData("Taking apart", 3, 18)]
    [InlineData("An hour of the city guard that ends after the days of gold", 6, 24)]
    [InlineData("Soldiers who are trained", 6, 30)]
    public void What_was_open_over_midnight_promises_what_it_gives_now(string place, int month, int day) =>
        Keep(Promises[place] with { Date = new(2026, month, day, 23, 30, 0, TimeSpan.Zero) }, static game =>
        {
            // The place is opened at 23:30 and read only at 00:30, so the screen has to follow the
            // new day by itself.
            game.Wait(Periods.Hour);
            game.Wait(1);
        });

    private static void Keep(Promise promise, Action<Road>? meanwhile = null)
    {
        using var game = Road.WithHero(promise.Start, promise.Date, promise.Device);
        game.Run(new OpenTownCommand(checkCalendar: false));
        if (promise.Arranged is { } arrange) game.Arrange(arrange);
        promise.Opened(game);
        meanwhile?.Invoke(game);
        var said = promise.IsToldAfterwards ? [] : promise.Said(game);
        var before = Find(game).Copy();
        promise.Taken(game);
        if (promise.IsToldAfterwards) said = promise.Said(game);
        var after = Find(game);
        // Without this, a row that tells nothing would pass, as two empty dictionaries are equal.
        Assert.NotEmpty(said);
        // Only goods that were told are compared: 1,000 before and 800 after must have been told
        // as -200.
        Assert.Equal(said, said.Keys.ToDictionary(good => good, good => good.Told(good.Of(after) - good.Of(before))));
    }

    private static Hero Find(Road game) => game.Realm.Find(TourHero.Name)!;
}
