namespace VantorGames.HarnockAndZindle.Models.GameActions;

/// <summary>The one way out of a session. Where the player goes next is for others to say.</summary>
/// <param name="reason">For the log.</param>
public sealed class LogoutCommand(string reason, bool closeScreens = true) : AGameAction
{
    protected override void DoExecute()
    {
        var (own, server) = (GameModel.Players.Own, GameModel.Server);
        string who = own.ID > 0 ? $"{own.Name} ({own.ID})" : "-";
        Log.Info($"LOGOUT {who} from {(server.IsConnected ? server.CurrentServerDomain : "-NotConnected-")}, reason: {reason}");
        server.IsLoggingOut = true;
        try
        {
            EndSession(own);
        }
        finally
        {
            server.IsLoggingOut = false;
        }
        server.IsConnected = false;
        SupportChatManager.LogoutUser();
        EventBus.Instance?.OnPlayerSwitched(null);
        GameModel.ResetModel();
    }

    private void EndSession(OwnPlayer own)
    {
        // A late reply must not bring the old player back.
        ARequest.AbortRequests(ignoreResult: true);
        if (own.ID > 0) EventBus.Instance?.OnPreLogout(own);
        new SaveActionStateInPrefs().Execute();
        if (ScreenManager.Instance is { } screens)
        {
            // Each closed dialog would make room for the next that waits.
            screens.DropWaitingDialogs();
            if (closeScreens)
            {
                screens.CloseCurrentDialog();
                screens.CloseCurrentScreen();
            }
            screens.PlayerLogout();
        }
    }
}
