/*
 * Holds what the fortress names as the cost, length or yield of an action against what the hero
 * has more or less of afterwards. In a row, Arranged prepares the hero, Opened brings up the
 * place, Said turns its texts into amounts, and Taken gives the order. Costs are negative and
 * gains positive. Where Said has to leave the dialog to read elsewhere, it or Taken opens it
 * again, because the click needs it. The goods at the top measure what the shared ones leave out,
 * and the Open helpers at the end go through the fortress first.
 */
using VantorGames.HarnockAndZindle.FortressModel;
using VantorGames.HarnockAndZindle.Rules;
using VantorGames.HarnockAndZindle.View;
using VantorGames.World.Players;

namespace VantorGames.Road.Tests;

internal static class FortressPromises
{
    // Lengths are told in whole minutes.
    private static readonly Good BuildingTime = Length(nameof(BuildingTime), hero => hero.BuildFinishTime - hero.BuildStartTime);
    private static readonly Good DiggingTime = Length(nameof(DiggingTime), hero => hero.Tower.BuildFinishTime - hero.Tower.BuildStartTime);
    /// <summary>
    /// Finish less start is the whole length of the search and not what is left of it, so seconds
    /// that pass after the click don't change the count.
    /// </summary>
    private static readonly Good SearchTime = Length(nameof(SearchTime), hero => hero.GemFinishTime - hero.GemStartTime);
    private static readonly Good Soldiers = new(nameof(Soldiers), hero => hero.GetUnits(UnitType.Soldier));
    /// <summary>
    /// Entry 1 is counted as the soldiers' level. It comes from the rules and not straight from the
    /// hero's stored upgrades.
    /// </summary>
    private static readonly Good SoldierLevel = new(nameof(SoldierLevel), hero => World.Features.FortressRules.GetUnitLevels(hero)[1]);
    /// <summary>
    /// This is the limit of the store and not its content, so it moves when the fortress grows and
    /// not when wood is spent.
    /// </summary>
    private static readonly Good RoomForWood = new(nameof(RoomForWood), hero => hero.WoodMax);
    private static readonly Good RoomForStone = new(nameof(RoomForStone), hero => hero.StoneMax);

    /// <summary>
    /// The rows hold only delegates. Nothing is read or clicked until a row is played, so a lambda
    /// may count on the steps before it having run.
    /// </summary>
    public static readonly Promise[] Rows =
    [
        new("A building")
        {
            Opened = game => OpenBuilding(game, BuildingType.Barracks),
            Said = _ => Read.Bill(BuildingTime),
            Taken = game => game.Click("Improve"),
        },
        new("A building that is finished for mushrooms")
        {
            Opened = game =>
            {
                // Only a building that is under way can be finished, so one is started first and
                // its dialog opened anew. The price of that improvement belongs to this step,
                // which is why Said names nothing but mushrooms.
                OpenBuilding(game, BuildingType.Barracks);
                game.Click("Improve");
                OpenBuilding(game, BuildingType.Barracks);
            },
            Said = _ => new() { [Good.Mushrooms] = -Read.Number(Read.Line("Finish now")) },
            Taken = game =>
            {
                // The click on its own does not settle it: a question follows that must be
                // confirmed.
                game.Click("Finish now");
                game.Confirm("Confirm");
            },
        },
        new("The builders' hut")
        {
            Arranged = (hero, _) => hero.BuildingLevel[(int)BuildingType.LaborersQuarters - 1] = 0,
            Opened = game => OpenBuilding(game, BuildingType.Barracks),
            Said = game =>
            {
                // The usual time has to be read while the hut still stands at level 0 from
                // Arranged, or the quickening would be counted twice.
                long usual = Read.Span(Read.Line("Improve"));
                game.Press(Key.Escape);
                // The level is raised in the middle of reading, so that the hut's own dialog tells
                // the percentage for level 12, and Taken then builds under that same level. A
                // building's level lies at the index one below its enum value.
                game.Arrange(hero => hero.BuildingLevel[(int)BuildingType.LaborersQuarters - 1] = 12);
                OpenBuilding(game, BuildingType.LaborersQuarters);
                long faster = Read.Number(Read.Line("Building goes"));
                game.Press(Key.Escape);
                // So many percent faster divides the time and does not subtract from it. With
                // 1,000 seconds and 20 percent, 1000 * 100 / 120 gives 833, and Told cuts that to
                // 13 whole minutes, which is 780.
                return new() { [BuildingTime] = BuildingTime.Told(usual * 100 / (100 + faster)) };
            },
            Taken = game =>
            {
                // Said has closed its last dialog with Escape, so the barracks must be opened
                // again before the click.
                OpenBuilding(game, BuildingType.Barracks);
                game.Click("Improve");
            },
        },
        Hut("The woodcutter's hut", BuildingType.WoodCuttersHut, Good.Wood),
        Hut("The quarry", BuildingType.Quarry, Good.Stone),
        Hut("The academy", BuildingType.Academy, Good.Experience),
        new("The stores before the first building")
        {
            Start = HeroStart.New,
            Arranged = (hero, _) =>
            {
                // A new hero is raised to the level at which the fortress opens, and gets silver
                // towards the price of the building.
                hero.Level = OpensAt.Fortress;
                hero.Gain(Resource.Silver, 100_000);
            },
            Opened = game =>
            {
                while (Road.Top != Road.Screen) game.Press(Key.Escape);
                // The loop above has closed whatever lay over the screen, which would otherwise
                // stand in the way.
                OpenBuilding(game, BuildingType.Fortress);
            },
            Said = game =>
            {
                // The line is kept as a string because the dialog is closed next, to get at the
                // bars behind it.
                string next = Read.Line("Next level: up to");
                game.Press(Key.Escape);
                // An empty store shows "0 / " and its limit, so this finds the bars only as long
                // as the hero has no wood or stone. The first is taken for wood and the second for
                // stone.
                string[] bars = [.. game.Stage.Texts.Where(text => text.StartsWith("0 / ", StringComparison.Ordinal))];
                game.Stage.Settle();
                // Taken clicks "Build" in this dialog, so it is opened again before Said returns.
                OpenBuilding(game, BuildingType.Fortress);
                // The dialog tells the new limit and not the growth, so the present one is taken
                // off. If it says up to 300 and the bar reads "0 / 150", the promise is 150 more.
                return new()
                {
                    [RoomForWood] = Read.Numbers(next)[0] - Read.Numbers(bars[0])[1],
                    [RoomForStone] = Read.Numbers(next)[1] - Read.Numbers(bars[1])[1],
                };
            },
            Taken = game =>
            {
                game.Click("Build");
                // The room is there only when the building stands, so an hour goes by before the
                // hero is counted.
                game.Wait(Periods.Hour);
            },
        },
        new("The hall of knights")
        {
            Opened = game =>
            {
                OpenFortress(game);
                // The dialog is opened by its action, over the fortress, without looking for a
                // building to click.
                game.Run(new OpenDialogAction<NullScreenProperties>(ScreenType.HallOfKnightsDialog, NullScreenProperties.Properties));
            },
            Said = _ => Read.Bill(),
            Taken = game => game.Click("Improve"),
        },
        new("Soldiers who begin at once")
        {
            Opened = OpenTraining,
            Said = _ => new(Read.Bill())
            {
                [Good.Hourglasses] = -Read.Number(Read.Line("Finish now")),
                [Soldiers] = Read.Number(Read.Line("For ")),
            },
            Taken = game => game.Click("Finish now"),
        },
        new("Soldiers who are trained")
        {
            Opened = OpenTraining,
            Said = _ => new(Read.Bill()) { [Soldiers] = Read.Number(Read.Line("For ")) },
            Taken = game =>
            {
                // The time must be read before the click, while the dialog still offers the
                // training. One second more than that is waited, so that the end has passed for
                // certain, and the poll then asks for what has changed.
                long seconds = Read.Span(Read.After("Time"));
                game.Click("Train");
                game.Wait(seconds + 1);
                game.Run(new HarnockAndZindle.Network.Requests.PollAction());
            },
        },
        new("A lesson for soldiers")
        {
            Opened = game =>
            {
                OpenFortress(game);
                game.Run(new OpenDialogAction<NullScreenProperties>(ScreenType.FortressUnitUpgradeDialog, NullScreenProperties.Properties));
            },
            Said = _ =>
            {
                // The text after "Soldiers" has the present level and the next, and the second one
                // after it has the price in wood and stone. Levels of 3 and 4 promise a gain of 1.
                long[] levels = Read.Numbers(Read.After("Soldiers")), price = Read.Numbers(Read.After("Soldiers", 2));
                return new() { [SoldierLevel] = levels[1] - levels[0], [Good.Wood] = -price[0], [Good.Stone] = -price[1] };
            },
            Taken = game => game.Click(Read.Shown<WoodButton>(button => button.TextID == "fort_teach")),
        },
        new("Another neighbour to attack")
        {
            Opened = game => game.Run(new OpenFortressAttackScreen()),
            Said = _ => new() { [Good.Silver] = -Read.Gold(Read.Line("Next")) },
            Taken = game => game.Click("Next"),
        },
        new("The loot of a neighbour")
        {
            // The stores are full.
            Arranged = (hero, _) =>
            {
                hero.UnitUpgrade.Fill(200);
                // With both stores filled to their limits, Said still expects the whole loot, so
                // it has to be added beyond the limit.
                hero.Gain(Resource.Wood, hero.WoodMax);
                hero.Gain(Resource.Stone, hero.StoneMax);
            },
            Opened = game => game.Run(new OpenFortressAttackScreen()),
            Said = game =>
            {
                // All texts are taken at once, so that places in the array hold still: the two
                // that follow "Loot" are wood and then stone.
                string[] texts = [.. game.Stage.Texts];
                int loot = Array.IndexOf(texts, "Loot");
                return new() { [Good.Wood] = Read.Number(texts[loot + 1]), [Good.Stone] = Read.Number(texts[loot + 2]) };
            },
            Taken = game =>
            {
                // The slider is clicked before Return gives the order.
                game.Click(Read.Shown<AmountSlider>());
                game.Press(Key.Return);
            },
        },
        new("The search for gems")
        {
            Opened = game =>
            {
                OpenFortress(game);
                game.Run(new OpenDialogAction<NullScreenProperties>(ScreenType.MineSearchDialog, NullScreenProperties.Properties));
            },
            Said = _ => Read.Bill(SearchTime, "Start search"),
            Taken = game => game.Click("Start search"),
        },
    ];

    /// <summary>What has come together in some hours.</summary>
    private static Promise Hut(string place, BuildingType building, Good good) => new(place)
    {
        Arranged = (hero, _) => hero.StoresUpdated -= 5 * Periods.Hour,
        Opened = OpenFortress,
        Said = _ => new() { [good] = Read.Number(InStore(building)) },
        Taken = game => game.Click(game.Stage.Find(InStore(building)).Rect.WorldCenter),
    };

    /// <summary>The tooltip has it above what there is room for, and the sign over the building alone.</summary>
    private static string InStore(BuildingType building) => Read.Tips(PlaceOf(building).Node)[0].Split('\n')[^1].Split('/')[0].Trim('\uFFFC', ' ');

    /// <summary>
    /// Searches what is on the stage now, so the fortress has to be open. The clicks on buildings
    /// and the reading of their stores both rely on it.
    /// </summary>
    private static BuildingComponent PlaceOf(BuildingType building) => Read.Shown<BuildingComponent>(place => place.BuildingType == building);

    /// <summary>
    /// Whole division drops the odd seconds from a length: 3,725 seconds become 62 minutes, told as
    /// 3,720. Without this, a time shown in minutes could not equal the exact one.
    /// </summary>
    private static Good Length(string name, Func<Hero, long> seconds) =>
        new(name, seconds) { Told = length => length / Periods.Minute * Periods.Minute };

    private static void OpenFortress(Road game) => game.Run(new OpenFortressCommand(forceFortress: true));

    /// <summary>
    /// Goes through the fortress every time, so it can be called again after a dialog was closed or
    /// from another screen.
    /// </summary>
    private static void OpenBuilding(Road game, BuildingType building)
    {
        OpenFortress(game);
        game.Click(PlaceOf(building));
    }

    /// <summary>
    /// Shared by the row that pays with hourglasses and the one that waits, so both read the same
    /// dialog for soldiers.
    /// </summary>
    private static void OpenTraining(Road game)
    {
        OpenFortress(game);
        game.Run(new OpenDialogAction<FortressTrainUnitsScreenProperties>(ScreenType.FortressTrainUnitsDialog, new(UnitType.Soldier)));
    }
}
