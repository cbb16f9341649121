/*
 * Holds the promises of the guild tournament: a floor of the lift, a snack, the daily chests,
 * leaving the guild and the reward at the end. The rows during the tournament join it first and
 * change the hero only then, while the last row plays after it is over. Enter brings the lift up
 * without dialogs in the way, and Lift finds its parts. Amounts that have no name of their own on
 * the screen are read by their position behind a caption.
 */
using VantorGames.HarnockAndZindle.GuildsModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.Rules;
using VantorGames.HarnockAndZindle.View;
using VantorGames.World.Players;

namespace VantorGames.Road.Tests;

internal static class TournamentPromises
{
    /// <summary>
    /// Afterwards is 14 June at 15:00, two days later, so the last day of the tournament lies
    /// between the two dates.
    /// </summary>
    private static readonly DateTimeOffset LastDayButOne = new(2026, 6, 12, 15, 0, 0, TimeSpan.Zero), Afterwards = LastDayButOne.AddDays(2);
    private static readonly Good Points = new(nameof(Points), hero => hero.Tournament.Points);
    private static readonly Good Tickets = new(nameof(Tickets), hero => hero.Tournament.Tickets);
    /// <summary>
    /// Whole hours that are left, with 0 once the time has passed: 90 minutes count as 1.
    /// </summary>
    private static readonly Good HoursWithoutCounting =
        new(nameof(HoursWithoutCounting), hero => Math.Max(0, hero.NewInGuildUntil - hero.LastSeen) / Periods.Hour);

    public static readonly Promise[] Rows =
    [
        new("A floor of the lift")
        {
            Date = LastDayButOne,
            Opened = game =>
            {
                game.Run(new GroupTournamentJoinRequest());
                // Arranged within Opened because the level is set on a hero who has joined
                // already, and before Enter, so that the lift is built with it.
                game.Arrange(hero => hero.Tournament.Level = 5);
                Enter(game);
            },
            Said = _ =>
            {
                string[] texts = Read.Texts(Lift<GuildTournamentMonsterScreen>());
                // The rewards follow their caption in a fixed order: points, gold, metal. A new
                // text between them would shift all that is read behind it.
                int first = Array.IndexOf(texts, "Reward") + 1;
                return new()
                {
                    [Points] = Read.Number(texts[first]), [Good.Silver] = Read.Gold(texts[first + 1]), [Good.Metal] = Read.Number(texts[first + 2])
                };
            },
            Taken = game => game.Click(Lift<GuildTournamentMonsterScreen>().Node.GetBelow<MainButton>()!),
        },
        new("A snack of the lift")
        {
            Date = LastDayButOne,
            Opened = game =>
            {
                game.Run(new GroupTournamentJoinRequest());
                Enter(game);
                // Turns from the floors to the snacks and lets the movement end, as the snack has
                // to be there for the click.
                game.Press(Key.Right);
                game.Stage.Advance(2.5);
                game.Click(Lift<GuildTournamentShopSnackItem>());
                // The dialog of the snack needs a moment to open. Both Said and Taken work on that
                // dialog and not on the lift.
                game.Stage.Advance(0.5);
            },
            Said = _ => new() { [Tickets] = -Read.Number(Read.Line("Buy")) },
            Taken = game => game.Click(ScreenManager.Instance!.CurrentDialog!.Node.GetBelow<MainButton>()!),
        },
        new("The chests of the day")
        {
            Date = LastDayButOne,
            Opened = game =>
            {
                game.Run(new GroupTournamentJoinRequest());
                Enter(game);
            },
            Said = game =>
            {
                // Keeps the tooltips of chests that have something waiting: "Waiting: 2" stays and
                // "Waiting: 0" falls out. What is left is joined into one text, so a good may
                // stand in any of them.
                string chests = string.Concat(Read.Tips(game.Stage.Loop.Scene.Root)
                    .Where(tip => tip.Contains("Waiting: ", StringComparison.Ordinal) && !tip.EndsWith(": 0", StringComparison.Ordinal)));
                return new()
                {
                    [Good.Silver.Some] = Holds("Gold. "), [Good.Wood.Some] = Holds("Wood, "), [Good.Stone.Some] = Holds(" stone "),
                    [Good.Metal.Some] = Holds("Metal "), [Good.Splinters.Some] = Holds(" splinters"),
                };

                // Tells only whether a good is among the chests, not how much. One that is missing
                // stays in the list as 0, so the row also fails if it comes unannounced.
                long Holds(string good) => chests.Contains(good, StringComparison.Ordinal) ? 1 : 0;
            },
            Taken = game => game.Click("Collect"),
        },
        new("Leaving the guild")
        {
            Date = LastDayButOne,
            Arranged = (hero, realm) => realm.Guilds.Find(hero.GroupID)!.Appoint(1),
            Opened = game =>
            {
                game.Run(new GroupTournamentJoinRequest());
                // Gives him points to lose, since with none the loss in the dialog could not be
                // told from nothing.
                game.Arrange(hero => hero.Tournament.Points = 110);
                // This only brings up the question; he leaves when Taken presses the button of the
                // dialog.
                game.Run(new LeaveGuildCommand());
            },
            Said = _ =>
            {
                // The first number of the line is passed over; the second is the points he loses,
                // and the third the hours.
                long[] numbers = Read.Numbers(Read.Line("The tournament is on"));
                return new() { [Points] = -numbers[1], [HoursWithoutCounting] = numbers[2] };
            },
            Taken = game => game.Click(ScreenManager.Instance!.CurrentDialog!.Node.GetBelow<MainButton>()!),
        },
        new("The place of the guild")
        {
            Date = Afterwards,
            Opened = game =>
            {
                // Nobody joins here, as the tournament is over at this date and only its reward is
                // left to open.
                Enter(game);
                game.Click("Open");
                game.Stage.Advance(1);
            },
            Said = _ =>
            {
                string[] texts = Read.Texts(Lift<GuildTournamentRewardsComponent>().InfoBox);
                // Behind the caption come mushrooms, gold and lucky coins, in this order, and each
                // is read by its position.
                int first = Array.IndexOf(texts, "Your share") + 1;
                return new()
                {
                    [Good.Mushrooms] = Read.Number(texts[first]),
                    [Good.Silver] = Read.Gold(texts[first + 1]),
                    [Good.LuckyCoins] = Read.Number(texts[first + 2]),
                };
            },
            Taken = game => game.Click(Lift<GuildTournamentRewardsComponent>().InfoBox.Node.GetBelow<MainButton>()!),
        },
    ];

    /// <summary>
    /// Looks below the container of the screens. When nothing is found, the null is passed on and
    /// shows only at the next use, so Enter has to come first.
    /// </summary>
    private static T Lift<T>() where T : Engine.Scene.Component => ScreenManager.ScreenContainer.GetBelow<T>()!;

    /// <summary>
    /// The time between the steps matters: dialogs that come up with the lift have to be there
    /// before they can be closed, and the rows that read CurrentDialog later must not find an old
    /// one.
    /// </summary>
    private static void Enter(Road game)
    {
        game.Run(new StartGuildTournamentCommand());
        game.Stage.Advance(2);
        game.CloseDialogs();
        game.Stage.Advance(1.5);
    }
}
