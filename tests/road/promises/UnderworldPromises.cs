/*
 * Sets what the underworld's screens tell the player beside the step that should make it come
 * true. In each row Said reads amounts off what Opened has put on the screen, and Taken then does
 * the deed or lets the time pass; Arranged and Date prepare the hero and the day where a row needs
 * it. Amounts are signed, so the mushroom that is poured in counts as negative.
 */
using VantorGames.HarnockAndZindle.Rules;
using VantorGames.HarnockAndZindle.UnderworldModel;
using VantorGames.World.Features;
using VantorGames.World.Players;
using static VantorGames.HarnockAndZindle.UnderworldModel.UnderworldBuildingType;

namespace VantorGames.Road.Tests;

internal static class UnderworldPromises
{
    // Lengths are told in whole minutes.
    private static readonly Good DiggingTime = new(nameof(DiggingTime), hero => hero.Tower.BuildFinishTime - hero.Tower.BuildStartTime)
    {
        Told = length => length / Periods.Minute * Periods.Minute
    };

    /// <summary>
    /// Reads the store of the time machine, not hero.Thirst. In this class the name hides the rules
    /// class Thirst, which is therefore written with its namespace below.
    /// </summary>
    private static readonly Good Thirst = new(nameof(Thirst), hero => hero.Tower.TimeInStore);

    public static readonly Promise[] Rows =
    [
        new("A building of the underworld")
        {
            Opened = game => OpenBuilding(game, Keeper),
            Said = _ => Read.Bill(DiggingTime),
            Taken = game => game.Click("Improve"),
        },
        Store("The gold pit", GoldPit, Good.Silver, new(2026, 3, 2)),
        Store("The gold pit on a golden day", GoldPit, Good.Silver, new(2026, 6, 22)),
        Store("The soul extractor", SoulExtractor, Good.Souls, new(2026, 3, 2)),
        Store("The soul extractor on a dark day", SoulExtractor, Good.Souls, new(2026, 4, 30)),
        new("A night of the time machine")
        {
            Arranged = (hero, _) => (hero.Tower.TimeInStore, hero.Thirst) = (0, HarnockAndZindle.Rules.Thirst.OfDay / 5),
            Opened = game => OpenBuilding(game, TimeMachine),
            Said = game =>
            {
                // The night's yield has to be read before the tavern takes the screen. Thirst that
                // is left over counts as well: 20 made each night and 20 left promise a store that
                // is fuller by 40.
                long made = Read.Number(Read.Line("each night"));
                game.Run(new OpenTavernCommand(forceOpenTavern: true));
                return new() { [Thirst] = made + Read.Number(Read.Line("Thirst for adventure")) };
            },
            Taken = game =>
            {
                game.Wait(Periods.Day);
                game.Run(new HarnockAndZindle.Network.Requests.PollAction());
            },
        },
        new("A mushroom for the time machine")
        {
            Arranged = (hero, _) => hero.Tower.TimeInStore = 0,
            Opened = game => OpenBuilding(game, TimeMachine),
            Said = _ => new() { [Good.Mushrooms] = -Read.Number(Read.Line("Pour some in")) },
            Taken = game => game.Click("Pour some in"),
        },
        new("A hero in the tickling chamber")
        {
            Arranged = (hero, realm) =>
            {
                hero.Gain(Resource.Souls, hero.Tower.SoulsMax);
                hero.Tower.Companion(0).UnitUpgrade = 100;
                UnderworldRules.UpdateUnderworld(hero, realm.Now);
            },
            Opened = game => OpenBuilding(game, TortureChamber),
            Said = _ => new() { [Good.Souls] = Read.Number(Read.Line("from each beaten hero")) },
            Taken = game =>
            {
                // The dialog that Said has read is closed first, because Lure is clicked outside
                // it.
                game.Press(Key.Escape);
                game.Click("Lure");
                game.Click("Fight");
            },
        },
        new("A lesson for goblins")
        {
            Opened = game =>
            {
                GoDown(game);
                game.Run(new OpenUnderworldUnitDialogCommand(UnderworldUnitType.Goblin));
            },
            Said = _ => Read.Bill(),
            Taken = game => game.Click("Upgrade"),
        },
    ];

    /// <summary>After a day it holds what it can.</summary>
    private static Promise Store(string place, UnderworldBuildingType building, Good good, DateOnly day) => new(place)
    {
        Date = new(day, new(12, 0), TimeSpan.Zero),
        Arranged = (hero, _) => hero.TrySpend(Resource.Souls, hero[Resource.Souls]),
        Opened = game =>
        {
            game.Arrange(hero => hero.Tower.StoresUpdated -= 11 * Periods.Hour);
            GoDown(game);
        },
        Said = game =>
        {
            // Takes the second number of the building's first tip as the size of the store. Inside
            // the lambda, place is the component and hides the parameter of Store.
            long store = Read.Numbers(Read.Tips(Read.Shown<UnderworldBuildingComponent>(place => place.BuildingType == building).Node)[0])[1];
            game.Run(new OpenUnderworldBuildingInfoDialogCommand(building, 5));
            // Without such a line the fallback "1 times" leaves the store as it is. A percentage
            // is added and any other number multiplies: a store of 200 becomes 250 with 25% and
            // 400 with 2 times.
            string today = game.Stage.Texts.FirstOrDefault(text => text.StartsWith("Today it ", StringComparison.Ordinal)) ?? "1 times";
            game.Press(Key.Escape);
            // The tip tells gold but the Good counts silver, so the store is converted before Told
            // is applied to the product.
            if (good == Good.Silver) store *= Money.SilverOfGold;
            return new() { [good] = good.Told(today.Contains('%') ? store * (100 + Read.Number(today)) / 100 : store * Read.Number(today)) };
        },
        Taken = game => game.Click(Read.Shown<UnderworldBuildingComponent>(place => place.BuildingType == building)),
    };

    private static void GoDown(Road game)
    {
        game.Run(new OpenUnderworldCommand(forceUnderworld: true));
        game.WaitFor(() => Road.Top == ScreenType.Underworld);
    }

    private static void OpenBuilding(Road game, UnderworldBuildingType building)
    {
        GoDown(game);
        game.Run(new OpenUnderworldBuildingInfoDialogCommand(building, 5));
    }
}
