/*
 * Holds the promises of the tavern and what belongs to it: quests, the barkeeper with his season,
 * the daily task, the city guard, dice, cups and the wheel. Each row arranges the hero so that the
 * outcome is certain or can be counted, opens the screen, reads the amounts and then acts as a
 * player would. Quest and DiceAtMidnight build the rows that differ only in hero, date or reading.
 * OpenQuests and FinishQuest belong together, since the second goes on from the screen that the
 * first leaves open. The wheel is the exception in order: it is read after the turns, because
 * nobody can tell its prizes beforehand.
 */
using VantorGames.Core.UI.Components;
using VantorGames.HarnockAndZindle.Common.Models;
using VantorGames.HarnockAndZindle.GameStateModel;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.Rules;
using VantorGames.HarnockAndZindle.View;
using VantorGames.HarnockAndZindle.View.Screens;
using VantorGames.World.Players;

namespace VantorGames.Road.Tests;

internal static class TavernPromises
{
    /// <summary>
    /// The dates stand above Rows because the rows copy them while the static fields are being
    /// filled. Below it, they would still have their default value.
    /// </summary>
    private static readonly DateTimeOffset Summer = new(2026, 7, 3, 12, 0, 0, TimeSpan.Zero);
    private static readonly DateTimeOffset Anniversary = new(2026, 6, 23, 12, 0, 0, TimeSpan.Zero);

    /// <summary>
    /// Keep compares the change and not the length itself, so this holds only for a hero whose two
    /// times are equal before he sets out.
    /// </summary>
    private static readonly Good Way = new(nameof(Way), hero => hero.ActionEndTime - hero.ActionStartTime);
    private static readonly Good Beers = new(nameof(Beers), hero => hero.Beers);
    /// <summary>Won or lost.</summary>
    private static readonly Good Stake = Good.Silver with { Told = Math.Abs };
    /// <summary>Several sums, each told without its silver: to the nearest ten gold.</summary>
    private static readonly Good Winnings = Good.Silver with { Told = sum => (sum + 500) / 1000 * 1000 };
    private static readonly Good Points = new(nameof(Points), hero => hero.TrackPoints);

    // As many as are still to be read when the last has come.
    private const int Turns = 12;
    // The signs of mushrooms and gold differ in the blank before them.
    private static readonly (string Unit, Good Good)[] Prizes =
    [
        ("experience", Good.Experience), ("wood", Good.Wood), ("stone", Good.Stone), ("splinters", Good.Splinters), ("souls", Good.Souls),
        (" \uFFFC", Good.Mushrooms), ("\uFFFC", Winnings),
    ];

    /// <summary>
    /// PromiseTests looks up the row of the city guard by its exact words to play it over midnight,
    /// so the place cannot be renamed here alone.
    /// </summary>
    public static readonly Promise[] Rows =
    [
        Quest("A quest"),
        Quest("A quest with an enchanted ring and helmet", (hero, _) =>
        {
            // All places are gone through and the type decides, so the row does not depend on
            // where ring and helmet are worn. Places with another thing or none stay as they are.
            for (int place = 0; place < Hero.Places; place++)
                if (hero.Worn(place) is { Type: ItemType.Ring or ItemType.Helmet } item) (item.EnchantmentTyp, item.EnchantmentPower) = (1, 10);
        }),
        Quest("A quest with tower and album on a day of gold and experience",
            (hero, _) => (hero.Tower.TowerLevel, hero.Scrapbook) = (40, AlbumCounts.Write(1500))) with { Date = Anniversary },
        new("The way of a quest in enchanted shoes")
        {
            Arranged = (hero, _) => (hero.Worn(3).EnchantmentTyp, hero.Worn(3).EnchantmentPower) = (41, 10),
            Opened = OpenQuests,
            Said = _ => new() { [Way] = Read.Clock(Read.Amount("Travel")) },
            Taken = game => game.Click("Set out"),
        },
        new("An hourglass in place of a way")
        {
            Opened = game =>
            {
                // The hourglass is offered only on the way, so the hero sets out before anything
                // is read, and the cost of setting out is not part of the change.
                OpenQuests(game);
                game.Click("Set out");
            },
            Said = _ => new() { [Good.Hourglasses] = -Read.Number(Read.Texts(Arrival)[0]) },
            Taken = game =>
            {
                game.Click(Arrival);
                // The click only asks for the arrival. The hero is compared as soon as Taken
                // returns, so it waits until the fight is on top.
                game.WaitFor(() => Road.Top == ScreenType.Fight);
            },
        },
        new("A quest that is a task of the season")
        {
            Date = Summer,
            Arranged = (hero, _) =>
            {
                // By chance, another of the three could be the same.
                (hero.TrackTasks[0], hero.TrackTasks[1], hero.TrackTasks[2]) =
                    ((long)RewardTrackTaskType.QuestsDone, (long)RewardTrackTaskType.ArenaFights, (long)RewardTrackTaskType.DrinkBeer);
                (hero.TrackProgress[0], hero.TrackNeeded[0], hero.TrackScore[0]) = (0, 1, 20);
                // The barkeeper speaks of the season first when he has something for him.
                hero.TrackPoints = 50;
            },
            Opened = OpenBarkeeper,
            Said = _ => new() { [Points] = Read.Number(Read.Line("points: Finish quests")) },
            Taken = game =>
            {
                // Leaves the barkeeper for the tavern, and Return then opens the quests just as in
                // OpenQuests. FinishQuest needs that screen. One finished quest is enough, as the
                // task was arranged to need 1.
                game.Press(Key.Escape);
                game.Press(Key.Return);
                FinishQuest(game);
            },
        },
        new("Gold on the way of the season")
        {
            Date = Summer,
            Arranged = (hero, _) => hero.TrackPoints = 50,
            Opened = OpenBarkeeper,
            Said = game => new()
            {
                [Good.Silver] = Read.Gold(
                    Read.Tips(game.Stage.Loop.Scene.Root).First(tip => tip.StartsWith("For 50 points", StringComparison.Ordinal)).Split('\n')[1]),
            },
            Taken = game => game.Click("Claim"),
        },
        new("The task of the day")
        {
            Arranged = (hero, _) => hero.DailyQuestCounter = hero.DailyQuestTarget,
            Opened = game => game.Run(new OpenDailyQuestCommand(userTriggered: true)),
            Said = _ => new() { [Good.Experience] = Read.Number(Read.Amount("Experience")) },
            Taken = game => game.Click("Take reward"),
        },
        new("A beer")
        {
            Arranged = (hero, _) => hero.Thirst = 0,
            Opened = OpenBarkeeper,
            Said = _ => new() { [Beers] = 1, [Good.Mushrooms] = -Buttons.Number("Buy a beer") },
            Taken = game => game.Click(Buttons.Find("Buy a beer")),
        },
        new("An hour of the city guard that ends after the days of gold")
        {
            Date = new(2026, 6, 24, 23, 30, 0, TimeSpan.Zero),
            Opened = game => game.Run(new OpenCityGuardCommand()),
            Said = _ => new() { [Good.Silver] = Read.Gold(Read.Amount("Wages")) },
            Taken = game =>
            {
                // Started at 23:30, the shift ends at 00:30 on the next day. When PromiseTests
                // plays this row over midnight, the wages are read after the hour has passed, and
                // the shift runs from about 00:30 to 01:30.
                game.Click("Start shift");
                game.Wait(Periods.Hour + 1);
                // The wages are there only when the shift has been closed, which shows in the
                // state going back to None; the extra second alone does not prove it.
                game.WaitFor(() => Road.Model.GameStateMachine.ActionStatus == ActionStatus.None);
            },
        },
        new("Three ones at dice")
        {
            Arranged = (hero, _) => new long[] { 1, 1, 1, 2, 3 }.CopyTo(hero.Dice, 0),
            Opened = game => game.Run(new OpenDiceGameCommand()),
            Said = _ => new() { [Good.Silver] = Read.Gold(Read.Line("So far it is")) },
            Taken = game =>
            {
                game.Click("Take prize");
                // Gives the prize time to reach the hero before he is compared.
                game.Wait(5);
            },
        },
        DiceAtMidnight("Dice that are taken when the feast is over", new(2026, 6, 24, 23, 50, 0, TimeSpan.Zero),
            () => new() { [Good.Silver] = Read.Gold(Read.Line("So far it is")) }),
        DiceAtMidnight("Dice that are taken when an epic day has begun", new(2026, 6, 27, 23, 50, 0, TimeSpan.Zero),
            () => new() { [Good.Things] = Read.Line("So far it is very epic").Length > 0 ? 1 : 0 }),
        new("A bet at the cups")
        {
            Opened = game =>
            {
                // The game of cups is opened from within the tavern, so the tavern has to come
                // first.
                game.Run(new OpenTavernCommand(forceOpenTavern: true));
                game.Run(new OpenShellGameCommand(forceShellGamer: true));
                // Moves the bet before it is read, so the purse tells the amount that is really
                // placed. Stake takes the sum without its sign: 500 won and 500 lost are both told
                // as 500.
                game.Click(Read.Shown<AmountSlider>());
            },
            Said = _ => new() { [Stake] = Read.Gold(Read.Texts(Read.Shown<ShellGamerScreen>().Node.GetBelow<Purse>()!)[0]) },
            Taken = game => game.Click("Place the bet"),
        },
        new("A turn of the wheel for lucky coins")
        {
            Arranged = (hero, realm) => hero.LuckyNextFreeTurn = realm.Now + Periods.Day,
            Opened = game => game.Run(new OpenWheelCommand()),
            Said = _ => new() { [Good.LuckyCoins] = -Buttons.Number("Spin ") },
            Taken = game => game.Click(Buttons.Find("Spin ")),
        },
        new("What the wheel wins")
        {
            IsToldAfterwards = true,
            Opened = game =>
            {
                // Set before the wheel opens, so that the turns can follow one another without
                // waiting for the animation.
                Road.Model.Settings.SkipWheelAnimation = true;
                game.Run(new OpenWheelCommand());
            },
            Taken = game =>
            {
                // Said then adds up the floating texts by good. The sign with a blank stands
                // before the bare sign in Prizes, since a mushroom text ends with both and the
                // first that fits is taken. Gold is rounded on both sides: 2,740 silver becomes
                // 3,240 / 1,000 = 3, and so 3,000.
                for (int turn = 0; turn < Turns; turn++) game.Click(Buttons.Find("Spin "));
            },
            Said = game => game.Stage.Loop.Scene.Root.GetAllBelow<FloatingText>().Where(text => text.Text.Node.ActiveInTree)
                .Select(text => Read.Texts(text)[0]).GroupBy(text => Prizes.First(prize => text.EndsWith(prize.Unit, StringComparison.Ordinal)).Good)
                .ToDictionary(prizes => prizes.Key, prizes => prizes.Key.Told(prizes.Sum(prizes.Key == Winnings ? Read.Gold : Read.Number))),
        },
    ];

    /// <summary>
    /// Builds a quest that is surely won, with silver and experience as the goods told. The date is
    /// left to the caller, who can add it using "with".
    /// </summary>
    private static Promise Quest(string place, Action<Hero, World.Realm>? arranged = null) => new(place)
    {
        Arranged = (hero, realm) =>
        {
            // Nobody is paid for a fight that he loses.
            hero.Attribut.Fill(1_000_000);
            // Comes after the attributes, so a row can still overrule them.
            arranged?.Invoke(hero, realm);
        },
        Opened = OpenQuests,
        Said = _ => new()
        {
            [Good.Silver] = Read.Gold(Read.Amount("Gold")),
            [Good.Experience] = Read.Number(Read.Amount("Experience")),
        },
        Taken = FinishQuest,
    };

    /// <summary>The dialog stands open while the day ends, and names what the dice are worth on the next.</summary>
    private static Promise DiceAtMidnight(string place, DateTimeOffset date, Func<Dictionary<Good, long>> said) => new(place)
    {
        Date = date,
        Arranged = (hero, _) => new long[] { 1, 1, 1, 1, 3 }.CopyTo(hero.Dice, 0),
        Opened = game =>
        {
            // Opened at 23:50 and left open for an hour, the dialog is read at 00:50. Opening it
            // after the wait would only test a fresh dialog of the new day.
            game.Run(new OpenDiceGameCommand());
            game.Wait(Periods.Hour);
        },
        Said = _ => said(),
        Taken = game =>
        {
            // Said has been read by now, after midnight, so the prize is taken on the same day as
            // the one it was told for.
            game.Click("Take prize");
            game.Wait(5);
        },
    };

    /// <summary>The small button beside it takes a mushroom.</summary>
    private static MainButton Arrival => Read.Shown<MainButton>(button => button.TextID == "quest_arrive");

    /// <summary>
    /// The usual view is not forced, so he may begin with the season when he has something to give.
    /// The rows of the season rely on that.
    /// </summary>
    private static void OpenBarkeeper(Road game) => game.Run(new OpenBarkeeperCommand(new(ForceStandardView: false)));

    private static void OpenQuests(Road game)
    {
        game.Run(new OpenTavernCommand(forceOpenTavern: true));
        // Return leads on from the tavern to the quests, where the rewards can be read.
        game.Press(Key.Return);
    }

    /// <summary>
    /// Needs the quests to be open, and returns only when the fight is shown.
    /// </summary>
    private static void FinishQuest(Road game)
    {
        game.Click("Set out");
        // The end is known only after setting out, so the wait is worked out here: with an end at
        // 1,000 and the server at 400 it is 601 seconds, one past the end.
        game.Wait(Road.Model.GameStateMachine.ActionEndTime - Road.Model.Server.EstimatedServerTime + 1);
        game.WaitFor(() => Road.Top == ScreenType.Fight);
    }
}
