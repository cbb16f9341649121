using VantorGames.Core.Commands;
using VantorGames.HarnockAndZindle.BattleModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Models.GameActions;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.View;
using VantorGames.HarnockAndZindle.View.UIActions;

namespace VantorGames.App.Tour;

/// <summary>Fights that are over sooner than they would be for others.</summary>
internal static class TourFights
{
    /// <summary>The end of a quest, without the way to it.</summary>
    public static void Quest() => new PlayerAdventureStartRequest(1, ignoreFullBackpack: true)
    {
        ResponseAction = _ => new TavernFinishAdventureCommand(SkipFlag.HourGlass, null, new OpenFightScreenCommand(FightType.Quest, FightOrigin.Tavern)).Execute()
    }.Execute();

    /// <summary>Against the first of those whom the arena offers.</summary>
    public static void Arena() => new PlayerArenaEnemyRequest
    {
        ResponseAction = _ =>
        {
            var model = GameModelManager.CurrentGameModel;
            model.Players.TryGetPlayer(model.Arena.Enemies[0], Fight, out var enemy);
            if (enemy != null) Fight(enemy);
        }
    }.Execute();

    public static void End()
    {
        GameLoop.Current.Input.Add(new RawInput.KeyDown(Key.Return));
        GameLoop.Current.Input.Add(new RawInput.KeyUp(Key.Return));
    }

    private static void Fight(HarnockAndZindle.PlayerModel.Player? enemy) =>
        new FightPlayerCommand(enemy, SkipFlag.None, new OpenFightScreenCommand(FightType.PVP)).Execute();
}
