using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>
/// Decides what the player sees first: an update, a world that is about to open, one of his characters, or the making of a new one.
/// </summary>
public sealed class StartGameCommand : AGameAction
{
    protected override void DoExecute()
    {
        if (!Config.CheckVersion(GameModel.Config?.required_app_version ?? ""))
            new OpenClientUpdateDialog("update_required_title", "update_required_text", isUpdateRequired: true).Execute();
        else if (!Config.CheckVersion(GameModel.Config?.recommended_app_version ?? ""))
            new OpenClientUpdateDialog("update_recommended_titel", "update_recommended_text", isUpdateRequired: false, AskServer).Execute();
        else AskServer();
    }

    private void AskServer()
    {
        HZAnalytics.NewTimedEvent(GAConstants.appstart_startserverversionload);
        new GetServerVersionRequest { ResponseAction = OnGotServerVersion }.Execute();
    }

    private void OnGotServerVersion(Response response)
    {
        if (!response.Success)
        {
            HZAnalytics.NewErrorEvent(GAConstants.error_failed_to_load_server_version, response.ErrorMessage ?? "");
            response.ErrorHandled = true;
            // After the reply has been dealt with, which takes the notice away.
            GameLoop.Current.Post(() => GameRoot.AskAgain(AskServer));
            return;
        }
        var server = GameModel.Server;
        (server.CryptoKey, server.SessionID, server.CryptoIDString) = ([], "", "");
        HZAnalytics.NewTimedEvent(GAConstants.appstart_finishserverversionload);
        HZAnalytics.NewTimedEvent(GAConstants.appstart_openscreen);
        OpenFirstScreen();
        // What needs a player waits until he has logged in.
        DeepLinkHandler.GetDeepLinkCommand(null)?.Execute();
    }

    private void OpenFirstScreen()
    {
        if (GameModel.Server.IsPreLaunch) new OpenServerStartOverlayScreen().Execute();
        else if (!PlayerPrefHandling.HasStoredPlayers()) new OpenRegisterSelectClassAction { Randomize = true, SetNameTo = "" }.Execute();
        else if (GameModel.Settings.AutoLogin && PlayerPrefHandling.FindAutoLoginPlayer() is { } player) new AutoLoginAction(player).Execute();
        else new OpenPlayerSelectAction(openAsDialog: false, userTriggered: true).Execute();
    }
}
