using VantorGames.HarnockAndZindle.Rules;
using VantorGames.HarnockAndZindle.View;
using VantorGames.World.Players;

namespace VantorGames.Road.Tests;

internal static class DealerPromises
{
    private static readonly Good MountTime = new(nameof(MountTime), hero => hero.MountDurationTo);

    public static readonly Promise[] Rows =
    [
        new("A bag of mushrooms")
        {
            Opened = game => game.Run(new OpenDealerCommand()),
            Said = _ => new() { [Good.Mushrooms] = Read.Number(Front[Array.IndexOf(Front, "Buy 1.99€") - 1]) },
            Taken = game => Buy(game, "Buy 1.99€"),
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
    ];

    private static string[] Front => Read.Texts(ScreenManager.Instance!.CurrentScreen!);

    private static string Tip(Road game, string good) =>
        Read.Tips(game.Stage.Loop.Scene.Root).First(tip => tip.Contains(good, StringComparison.Ordinal));

    private static void BuyFirst(Road game) => Buy(game, ScreenManager.Instance!.CurrentScreen!.Node.GetBelow<MainButton>()!);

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
