using VantorGames.HarnockAndZindle.GameStateModel;
using VantorGames.World.Players;

namespace VantorGames.Road.Tests;

internal static class TavernPromises
{
    public static readonly Promise[] Rows =
    [
        Quest("A quest"),
    ];

    private static Promise Quest(string place, Action<Hero, World.Realm>? arranged = null) => new(place)
    {
        Arranged = arranged,
        Opened = game =>
        {
            game.Run(new OpenTavernCommand(forceOpenTavern: true));
            game.Press(Key.Return);
        },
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
