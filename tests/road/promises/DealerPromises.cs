/*
 * Lists what the dealer, the barkeeper, a letter and the films promise, as rows that can each be
 * played. Opened brings the offer onto the screen, Said reads the promised amounts out of the
 * visible texts and tips, and Taken accepts the offer. Said depends on what Opened has left on the
 * screen, so the two belong in this order. Amounts are read from the captions where possible, so a
 * row holds the words to their effect without repeating the numbers; a zero entry says that none
 * of that good comes.
 */
using VantorGames.HarnockAndZindle.Rules;
using VantorGames.HarnockAndZindle.View;
using VantorGames.HarnockAndZindle.View.Panels;
using VantorGames.World.Players;

namespace VantorGames.Road.Tests;

internal static class DealerPromises
{
    /// <summary>
    /// Measured by the moment the mount runs out, so a longer hire shows as the time added. The
    /// basket states weeks, and 2 weeks become 2 * 7 * Periods.Day.
    /// </summary>
    private static readonly Good MountTime = new(nameof(MountTime), hero => hero.MountDurationTo);

    /// <summary>
    /// The Black Friday row adds the bonus to this number and rounds up: with 50 percent, (25 * 150
    /// + 99) / 100 gives 38 for 37.5.
    /// </summary>
    private const int SmallestBag = 25;

    public static readonly Promise[] Rows =
    [
        Bag("A bag of mushrooms", date: null),
        Bag("A bag of mushrooms at the winter sale", new(2026, 1, 15, 12, 0, 0, TimeSpan.Zero)),
        new("A bag on Black Friday, of which the barkeeper tells")
        {
            Date = new(2026, 11, 27, 12, 0, 0, TimeSpan.Zero),
            Opened = game => game.Run(new OpenBarkeeperCommand(new(ForceStandardView: false))),
            Said = _ => new() { [Good.Mushrooms] = (SmallestBag * (100 + ReadBonus()) + 99) / 100 },
            Taken = game =>
            {
                // The barkeeper only tells of the bonus, so the way to the dealer's bags comes
                // first.
                OpenBags(game);
                Buy(game, "Buy 1.99€");
            },
        },
        new("The smith's basket")
        {
            Opened = game => game.Run(new OpenDealerCommand()),
            Said = game => new()
            {
                [Good.Mushrooms] = Read.Number(Read.After("The smith's basket")),
                [Good.Metal] = Read.Number(Tip(game, "Metal")),
                [Good.Splinters] = Read.Number(Tip(game, "splinters")),
                [MountTime] = Read.Number(Read.Line(" wk")) * 7 * Periods.Day,
            },
            Taken = BuyFirst,
        },
        new("Mittens at the winter sale")
        {
            Date = new(2026, 1, 15, 12, 0, 0, TimeSpan.Zero),
            Opened = game => game.Run(new OpenDealerCommand()),
            Said = game => new() { [Good.Mushrooms] = Read.Number(Read.After("Mittens")), [Good.Wood] = Read.Number(Tip(game, "Wood")) },
            Taken = BuyFirst,
        },
        new("Gold at Pentecost, for somebody who has no use for souls yet")
        {
            Start = HeroStart.New,
            Date = new(2026, 5, 23, 12, 0, 0, TimeSpan.Zero),
            Arranged = (hero, _) => hero.Level = 12,
            Opened = game =>
            {
                while (Road.Top != Road.Screen) game.Press(Engine.Input.Key.Escape);
                // Runs only when the loop above has closed whatever lay over the screen of the new
                // hero.
                game.Run(new OpenDealerCommand());
            },
            Said = game => new()
            {
                [Good.Mushrooms] = Read.Number(Read.After("The good basket")), [Good.Silver] = Read.Gold(Tip(game, "Gold")), [Good.Souls] = 0,
            },
            Taken = BuyFirst,
        },
        new("A voucher")
        {
            Opened = game =>
            {
                game.Run(new OpenDealerCommand());
                game.Run(new OpenInboxCommand());
                MailScreen.OpenMessage(Road.Model.Messages.MessageList.First(letter => letter.Subject.Contains("voucher", StringComparison.Ordinal)));
                game.Stage.Settle();
            },
            Said = game => new() { [Good.Mushrooms] = Read.Number(Letter(game).Split("you get")[1]) },
            Taken = game =>
            {
                // The code is the single word after "the code ", read while the letter is still
                // open, because the next step leaves it.
                string code = Letter(game).Split("the code ")[1].Split(' ')[0];
                game.Run(new OpenDealerCommand());
                game.Click("Voucher");
                game.Stage.Type(code);
                game.Press(Key.Return);
                // Fetches the news, so that the client learns what the voucher brought.
                game.Run(new HarnockAndZindle.Network.Requests.PollAction());
            },
        },
        new("A film of the offer wall")
        {
            Opened = game =>
            {
                game.Run(new OpenDealerCommand());
                game.Click("Earn mushrooms");
            },
            Said = _ => new() { [Good.Mushrooms] = Read.Number(Read.Texts(FirstFilm.Node.Parent!.Get<Line>()!)[1]) },
            Taken = game =>
            {
                // The film leads to the player screen and back to the dealer; both changes are
                // waited for, since "Play" exists only in between.
                game.Click(FirstFilm);
                game.WaitFor(() => Road.Screen == ScreenType.VideoPlayer);
                game.Click("Play");
                game.WaitFor(() => Road.Screen == ScreenType.InAppPurchase);
                game.Stage.Advance(1);
            },
        },
        new("A film in the box of the tavern")
        {
            Start = HeroStart.New,
            Device = "phone",
            Opened = game =>
            {
                // Given before the tavern opens, so that the box can show itself there.
                HarnockAndZindle.Common.Models.Config.TV.HasUserPermission = true;
                game.Run(new OpenTavernCommand(forceOpenTavern: true));
                game.WaitFor(() => Box.IsVisible);
            },
            Said = _ => new() { [Good.LuckyCoins.Some] = Read.Tips(Box.Node).Count(tip => tip.Contains("lucky coins", StringComparison.Ordinal)) },
            Taken = game =>
            {
                game.Click(Box);
                game.WaitFor(() => Road.Top == ScreenType.Reward);
            },
        },
    ];

    /// <summary>
    /// Searched anew at each use, so it needs the offer wall to be open.
    /// </summary>
    private static WordButton FirstFilm => Read.Shown<WordButton>(button => button.TextID == "offer_wall_watch");
    private static TVPanel Box => PanelManager.Instance!.TVPanel!;

    /// <summary>
    /// Single fails if the letter is not on the screen or is there twice.
    /// </summary>
    private static string Letter(Road game) => game.Stage.Texts.Single(text => text.Contains("Show the code", StringComparison.Ordinal));

    /// <summary>
    /// The promised number is the first text of the card around the button, so it belongs to the
    /// bag that is bought.
    /// </summary>
    private static Promise Bag(string place, DateTimeOffset? date) => new(place)
    {
        Date = date,
        Opened = OpenBags,
        Said = _ => new() { [Good.Mushrooms] = Read.Number(Read.Texts(Buttons.Find("Buy 1.99€").Node.GetAbove<Card>()!)[0]) },
        Taken = game => Buy(game, "Buy 1.99€"),
    };

    /// <summary>
    /// One text can hold several lines; only the one about the usual prices is read, so that
    /// numbers in the others do not mix in.
    /// </summary>
    private static long ReadBonus() =>
        Read.Number(Read.Line("for the usual prices").Split('\n').Single(line => line.Contains("for the usual prices", StringComparison.Ordinal)));

    private static void OpenBags(Road game)
    {
        game.Run(new OpenDealerCommand());
        // Below the special offers.
        game.Stage.Scroll(Read.Shown<Scroller>(), -20);
        game.Stage.Advance(1);
    }

    /// <summary>
    /// The case of the letters counts, and the first match wins, so the word must fit the wanted
    /// good before any other.
    /// </summary>
    private static string Tip(Road game, string good) =>
        Read.Tips(game.Stage.Loop.Scene.Root).First(tip => tip.Contains(good, StringComparison.Ordinal));

    private static void BuyFirst(Road game) => Buy(game, ScreenManager.Instance!.CurrentScreen!.Node.GetBelow<MainButton>()!);

    /// <summary>
    /// Goes through the whole purchase: the button, Return, then "Confirm", with a pause for each
    /// step to appear. Callers pass either a caption or a component.
    /// </summary>
    private static void Buy(Road game, VantorGames.Tests.Spot button)
    {
        game.Click(button);
        game.Wait(1);
        game.Press(Key.Return);
        game.Wait(1);
        game.Click("Confirm");
        game.Wait(3);
    }
}
