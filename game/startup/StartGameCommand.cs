/*
 * Takes the app from its version checks to its first screen. DoExecute compares the app with the
 * configured versions and either stops at a dialog or goes on to BeginOnce, which lets a start
 * through only once per instance and not too soon after the last one. AskServer then sends the
 * request, and OnGotServerVersion picks the screen from the reply. The time of the last request is
 * kept in the server model and so is shared between instances, while the two flags belong to one
 * instance.
 */
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>
/// Decides what the player sees first: an update, a world that is about to open, one of his characters, or the making of a new one.
/// </summary>
public sealed class StartGameCommand : AGameAction
{
    private const double LeastSeconds = 5;

    private bool _hasBeenExecuted;
    private bool _versionChecked;

    public static void OpenNewCharacterCreation() => new OpenRegisterSelectClassAction { Randomize = true, SetNameTo = "" }.Execute();

    protected override void DoExecute()
    {
        // The required version is checked first, so an app that fails it is never offered the
        // milder dialog, which can be dismissed.
        if (!Config.CheckVersion(GameModel.Config?.required_app_version ?? "")) DemandUpdate();
        else if (!_versionChecked && RateAppAction.HasStorePage && !Config.CheckVersion(GameModel.Config?.recommended_app_version ?? ""))
            new OpenClientUpdateDialog("update_recommended_titel", "update_recommended_text", isUpdateRequired: false, IgnoreNewVersion).Execute();
        else BeginOnce();
    }

    /// <summary>
    /// The dialog gets no callback here, so nothing in this class goes on to BeginOnce afterwards.
    /// </summary>
    private static void DemandUpdate()
    {
        if (ScreenManager.IsPortrait) PanelManager.Instance?.FramePanel.SetNavigationButtonActive(false);
        else ButtonPanel.SetLogingStateActive(false);
        new OpenClientUpdateDialog("update_required_title", "update_required_text", isUpdateRequired: true).Execute();
    }

    /// <summary>The dialog calls it for the click and again when it closes.</summary>
    private void IgnoreNewVersion()
    {
        // Without this the second call would run DoExecute again, and BeginOnce would log an
        // error.
        if (_versionChecked) return;
        // Set before DoExecute, which would otherwise open the same dialog again.
        _versionChecked = true;
        DoExecute();
    }

    private void BeginOnce()
    {
        double now = GameLoop.Current.Clock.RealTime, last = GameModel.Server.LastVersionRequest;
        // A last time of 0 means that nothing has been asked yet. After a request at 100, a new
        // instance is turned away at 103 and let through at 105.
        if (_hasBeenExecuted) Log.Error("StartGameCommand: Multiple invocation attempts per instance!");
        else if (last > 0 && now - last < LeastSeconds) Log.Error("StartGameCommand: Multiple invocation attempts within 5 secs!");
        else
        {
            GameModel.Server.LastVersionRequest = now;
            AskServer();
        }
        // A refused attempt uses up the instance too, so a later try needs a new one.
        _hasBeenExecuted = true;
    }

    /// <summary>
    /// Also handed to AskAgain after a failure. That way leads past BeginOnce, so neither of its
    /// limits stops a repeated request.
    /// </summary>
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
        // Before the world opens there is no login, no deep link and no storage request.
        if (server.IsPreLaunch)
        {
            new OpenServerStartOverlayScreen().Execute();
            return;
        }
        if (PlayerPrefHandling.HasStoredPlayers()) OpenPlayerSelectOrLogin();
        else OpenNewCharacterCreation();
        // What needs a player waits until he has logged in.
        DeepLinkHandler.GetDeepLinkCommand(null)?.Execute();
        if (GameModel.Services.Page == null) return;
        VantorStorage.InitVantorStorage();
        VantorStorage.RequestLocalStorage();
    }

    /// <summary>
    /// Null when no reminder started the app, or when its title leads to no stored player. The
    /// title is the only link to the hero, see Notification.Create.
    /// </summary>
    private static PlayerData? FindRemindedPlayer()
    {
        if (!NotificationManager.TryGetLaunchNotification(out string title, out string body)) return null;
        Log.Info($"NOTIFICATION: Started via push notification: {title} | {body}");
        var player = PlayerPrefHandling.GetPlayerFromNotificationTitle(title);
        Log.Info($"NOTIFICATION: Notification player is null {player == null}");
        if (player != null) Log.Info("NOTIFICATION: Found player matching push notification! Logging in...");
        return player;
    }

    private void OpenPlayerSelectOrLogin()
    {
        // The hero of the reminder comes first, even when automatic login is switched off.
        var player = FindRemindedPlayer() ?? (GameModel.Settings.AutoLogin ? PlayerPrefHandling.FindAutoLoginPlayer() : null);
        if (player != null) new AutoLoginAction(player).Execute();
        else new OpenPlayerSelectAction(openAsDialog: false, userTriggered: true).Execute();
    }
}
