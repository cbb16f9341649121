using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>Decides what the player sees first: an update, a world that is about to open, one of his characters, or the making of a new one.</summary>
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
            HZAnalytics.NewErrorEvent("failed to loadserver version", response.ErrorMessage ?? "");
            return;
        }
        var server = GameModel.Server;
        (server.CryptoKey, server.SessionID, server.CryptoIDString) = ([], "", "");
        HZAnalytics.NewTimedEvent(GAConstants.appstart_finishserverversionload);
        HZAnalytics.NewTimedEvent(GAConstants.appstart_openscreen);
        if (server.IsPreLaunch) new OpenServerStartOverlayScreen().Execute();
        else if (!PlayerPrefHandling.HasStoredPlayers()) new OpenRegisterSelectClassAction { Randomize = true, SetNameTo = "" }.Execute();
        else if (GameModel.Settings.AutoLogin && PlayerPrefHandling.FindAutoLoginPlayer() is { } player) new AutoLoginAction(player).Execute();
        else new OpenPlayerSelectAction(openAsDialog: false, userTriggered: true).Execute();
    }
}
