using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.Models.GameActions;

/// <summary>Remembers what the character is doing, so that the choice of characters can tell when he is done.</summary>
public sealed class SaveActionStateInPrefs : AGameAction
{
    protected override void DoExecute()
    {
        int now = (int)UnixTimestamp.UtcSeconds, end = now + (int)GameModel.GameStateMachine.ActionSecondsLeft;
        var (action, until) = GameModel.GameStateMachine.ActionStatus switch
        {
            ActionStatus.Working => (PlayerAction.Cityguard, end),
            ActionStatus.Questing => (PlayerAction.Adventure, end),
            _ => (PlayerAction.None, 0),
        };
        PlayerPrefHandling.SetCurrentPlayerInt("lastLoginTS", GameModel, now, savePrefs: false);
        PlayerPrefHandling.SetCurrentPlayerInt("actionTS", GameModel, until, savePrefs: false);
        PlayerPrefHandling.SetCurrentPlayerInt("actionType", GameModel, (int)action);
    }
}
