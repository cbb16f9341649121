/*
 * Starts fights for the tour and presses the keys that carry them on. Quest, Arena and
 * LookAtOpponent send a request first and go on in its ResponseAction, so a caller must not count
 * on the fight being open when they return. The key presses go into the input of the current game
 * loop, as a player's would, and act on whatever is in front at that moment. Nothing is stored
 * here; the current model and loop are looked up on use, so a game has to be running.
 */
using VantorGames.Core.Commands;
using VantorGames.HarnockAndZindle.BattleModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Models.GameActions;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.PlayerModel;

namespace VantorGames.App.Tour;

/// <summary>Fights that are over sooner than they would be for others.</summary>
internal static class TourFights
{
    /// <summary>The end of a quest, without the way to it.</summary>
    public static void Quest() => new PlayerAdventureStartRequest(1, ignoreFullBackpack: true)
    {
        ResponseAction = _ =>
            new TavernFinishAdventureCommand(SkipFlag.HourGlass, null, new OpenFightScreenCommand(FightType.Quest, FightOrigin.Tavern)).Execute()
    }.Execute();

    /// <summary>Against the first of those whom the arena offers.</summary>
    public static void Arena() =>
        FindOpponent(enemy => new FightPlayerCommand(enemy, SkipFlag.None, new OpenFightScreenCommand(FightType.PVP)).Execute());

    public static void LookAtOpponent() => FindOpponent(enemy => new AttackPlayerCommand(enemy, FightOrigin.None).Execute());

    /// <summary>
    /// Arena and LookAtOpponent differ just in what they do with the opponent. The enemies are read
    /// inside the response, because the model is asked for them after the request has been
    /// answered.
    /// </summary>
    private static void FindOpponent(Action<Player?> use) => new PlayerArenaEnemyRequest
    {
        ResponseAction = _ =>
        {
            var model = GameModelManager.CurrentGameModel;
            // On true the player is at hand and used here; on false the lookup has been given the
            // same action as its callback, so nothing must be done with the out value. The arena
            // has to offer at least one enemy for index 0.
            if (model.Players.TryGetPlayer(model.Arena.Enemies[0], use, out var enemy)) use(enemy);
        }
    }.Execute();

    /// <summary>
    /// Also confirms outside fights: TourStops uses it to spin the wheel, throw the dice, finish
    /// work and collect a reward, so another key here would change those stops as well.
    /// </summary>
    public static void End() => Press(Key.Return);
    public static void Right() => Press(Key.Right);

    /// <summary>
    /// Both halves are queued in one call, down before up; without the second the key would count
    /// as held.
    /// </summary>
    private static void Press(Key key)
    {
        GameLoop.Current.Input.Add(new RawInput.KeyDown(key));
        GameLoop.Current.Input.Add(new RawInput.KeyUp(key));
    }
}
