using VantorGames.HarnockAndZindle.GameStateModel;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.World.Players;

namespace VantorGames.Road.Tests;

internal static class TavernPromises
{
    private static readonly Good Way = new(nameof(Way), hero => hero.ActionEndTime - hero.ActionStartTime);

    public static readonly Promise[] Rows =
    [
        Quest("A quest"),
        Quest("A quest with an enchanted ring and helmet", (hero, _) =>
        {
            for (int place = 0; place < Hero.Places; place++)
                if (hero.Worn(place) is { Type: ItemType.Ring or ItemType.Helmet } item) (item.EnchantmentTyp, item.EnchantmentPower) = (1, 10);
        }),
        new("The way of a quest in enchanted shoes")
        {
            Arranged = (hero, _) => (hero.Worn(3).EnchantmentTyp, hero.Worn(3).EnchantmentPower) = (41, 10),
            Opened = OpenQuests,
            Said = _ => new() { [Way] = Read.Clock(Read.Amount("Travel")) },
            Taken = game => game.Click("Set out"),
        },
    ];

    private static void OpenQuests(Road game)
    {
        game.Run(new OpenTavernCommand(forceOpenTavern: true));
        game.Press(Key.Return);
    }

    private static Promise Quest(string place, Action<Hero, World.Realm>? arranged = null) => new(place)
    {
        Arranged = arranged,
        Opened = OpenQuests,
        Said = _ => new()
        {
            [Good.Silver] = Read.Gold(Read.Amount("Gold")),
            [Good.Experience] = Read.Number(Read.Amount("Experience")),
        },
        Taken = game =>
        {
            game.Click("Set out");
            game.Wait(Road.Model.GameStateMachine.ActionEndTime - Road.Model.Server.EstimatedServerTime + 1);
            game.WaitFor(() => Road.Top == ScreenType.Fight);
        },
    };
}
