/*
 * Takes over once the world has let a character in: it stores the account, marks the server as
 * connected, starts the services and settles the single sign-on. It also leaves RenewSession with
 * the server, so that the same player can be logged in again without leaving the game. That
 * delegate doubles as a mark of ownership, since later callbacks compare it with their own to see
 * whether the session is still theirs. ConnectMode, password and IsGuest steer which steps run.
 */
using VantorGames.HarnockAndZindle.PlayerPreferences;
using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>What happens once a character is in.</summary>
public sealed partial class LoginCommand
{
    /// <summary>Tells the hosting page of the heroes on this device.</summary>
    public static void UpdateVantorStorage() => VantorStorage.SaveAccounts(PlayerPrefHandling.GetPlayers());

    private void ExecutePostClientLoginActions()
    {
        // The album shows pages of whoever played before.
        ScreenManager.ScreenPool.RemoveScreen(ScreenManager.ScreenPool.InstantiatedScreens.FirstOrDefault(screen => screen.Type == ScreenType.Album));
        ReportSession();
        // Has to come before SettleSso below, which looks the player up in the preferences and
        // reads the try-connect flag that is written here.
        if (!IsGuest) StoreAccount();
        var (server, own) = (GameModel.Server, GameModel.Players.Own);
        server.IsConnected = true;
        // Delegates are equal when target and method are, so this value matches just this one
        // command object. AskOnArrival and RenewWithSso rely on that to drop work for a session
        // that has been replaced.
        server.RenewSession = RenewSession;
        EventBus.Instance?.OnPlayerSwitched(own);
        ShowIsLoggingIn(false);
        StartServices();
        new SyncClientLanguageCommand().Execute();
        // The follow command is not run directly: what runs is whatever the deep link handler
        // makes of it, and nothing when that is null.
        DeepLinkHandler.GetDeepLinkCommand(followCommand)?.Execute();
        if (SoundPlayer.MainVolume > 0) WeaponSounds.Preload();
        SpriteProvider.PreloadRuneSprites();
        if (!IsGuest) SettleSso();
        // Stands outside the guest check, so a guest can be asked as well.
        if (ConnectMode == SsoConnectMode.ShowSaveAccountDialog) AskOnArrival(new OpenSaveAccountCommand(PopupType.Automatic));
        GameModel.Payment.StarterPackSeen = PlayerPrefHandling.GetCurrentPlayerInt("starterpackSeen", GameModel);
        if (Restrictions.HasIdleGame(GameModel))
            GameModel.ArenaManager.MerchantOfferSeen = PlayerPrefHandling.GetCurrentPlayerInt("merchantSeen", GameModel);
        if (own.HasAlbum && GameModel.Dungeons.DungeonType != IADungeonType.None) new PlayerPollScrapbookRequest().Execute();
        if (DeviceInfo.IsMobile) new PlayerDisablePushRequest(GameModel.Settings.PushNotificationsActive).Execute();
        PanelManager.Instance?.DebugPanel.UpdateVisibilities();
        new CheckTestServerStatusCommand().Execute();
        GameModel.Ranking.Hero.UpdatePlayerRank(own.Name, onReceivedData: null);
    }

    /// <summary>The first screen may wait for a reply, and would close a dialog that was there before it.</summary>
    private void AskOnArrival(ACommand question)
    {
        ScreenManager.Run(Arrive());

        IEnumerator<Wait> Arrive()
        {
            yield return Wait.Until(static () => ARequest.RequestCount == 0);
            // The wait may outlast the session, and the question would then reach someone else.
            if (GameModel.Server.RenewSession == RenewSession) question.Execute();
        }
    }

    /// <summary>The same player enters once more, for the whole state that a login brings.</summary>
    private void RenewSession(Action<Response> onEnd)
    {
        // Name and action are read before the request goes out, because the reply brings a new
        // state and the old action is needed for the comparison in OnRenewed.
        var (server, name, wasDoing) = (GameModel.Server, GameModel.Players.Own.Name, GameModel.GameStateMachine.ActionStatus);
        // He may have changed his password since, and the world may have forgotten the key of his session.
        var stored = IsGuest ? null : PlayerPrefHandling.FindPlayer(name, server.CurrentServerDomain);
        (server.CryptoKey, server.CryptoIDString) = ([], "");
        // Single sign-on is used when the stored player has a method with a token. Otherwise the
        // stored password goes first, and the one this command was given serves when no player is
        // stored, as for a guest.
        if (stored != null && SsoManager.GetMethod(stored.SSO) is { Token.Length: > 0 } method)
            RenewWithSso(method, stored, response => OnRenewed(response, proven: ""));
        else Prove(name, stored?.Password ?? password, response => OnRenewed(response, password));

        void OnRenewed(Response response, string proven)
        {
            if (response.Success && !IsGuest) PlayerPrefHandling.SavePlayer(GameModel, proven);
            if (response.Success) new SaveActionStateInPrefs().Execute();
            // Called on failure too, so the caller learns of either end. It comes before
            // FollowAction, which opens screens on the renewed state.
            onEnd(response);
            // If he was questing and the renewed state says so too, the screen stays. If the quest
            // has ended meanwhile, FollowAction moves him on.
            if (response.Success && GameModel.GameStateMachine.ActionStatus != wasDoing) FollowAction();
        }
    }

    /// <summary>A quest or a watch has begun or ended unseen, and the screen that belongs to the old state must go.</summary>
    private void FollowAction()
    {
        // Just these three screens depend on the running action. Someone who is reading elsewhere
        // is not pulled away.
        if (ScreenManager.CurrentScreenType is not (ScreenType.Tavern or ScreenType.Adventure or ScreenType.Work)) return;
        // These dialogs offer an action for the old state, so they go before the new screen opens.
        if (ScreenManager.CurrentDialogType is ScreenType.QuestGiver or ScreenType.CityGuard) ScreenManager.CloseCurrentDialog();
        var action = GameModel.GameStateMachine.ActionStatus;
        if (action == ActionStatus.Questing) new OpenAdventureCommand().Execute();
        else if (action == ActionStatus.Working) Open(ScreenType.Work);
        else new OpenTavernCommand(forceOpenTavern: true).Execute();
    }

    private void StartServices()
    {
        new SetUpMobilePaymentCommand().Execute();
        new InitAdMediationCommand().Execute();
        NotificationManager.RequestAuthorization();
        if (Support.HasChat) new GetSupportChatTokenRequest { ResponseAction = SetSupportChatInfo }.Execute();
    }

    /// <summary>A world without a support is no reason to bother the player.</summary>
    private void SetSupportChatInfo(Response response)
    {
        // Set before the check for success, so that a failed reply also counts as handled.
        response.ErrorHandled = true;
        if (!response.Success) return;
        var (own, domain) = (GameModel.Players.Own, GameModel.Server.CurrentServerDomain);
        SupportChatManager.SetUserInfo(own.Name, own.ID, Config.GetServerID(domain), domain, own.SupportChatToken);
        SupportChatManager.LoginUser();
    }

    private void ReportSession()
    {
        HZAnalyticsHelper.SetPlayerClass(GameModel.Players.Own.Character.Class);
        HZAnalytics.SetCustomId(GameModel.PlayerIDString);
        HZAnalytics.StartSession();
        HZAnalytics.NewTimedEvent(GAConstants.login_success);
        HZAnalytics.NewDesignEvent(GameModel.Settings.SdGraphics ? GAConstants.settings_sd : GAConstants.settings_hd);
        HZAnalytics.NewDesignEvent(ScreenManager.IsPortrait ? GAConstants.settings_portrait_mode : GAConstants.settings_landscape_mode);
    }

    private void StoreAccount()
    {
        var (server, own) = (GameModel.Server, GameModel.Players.Own);
        // A hero still to be tied is saved without a method, since the link does not exist yet,
        // and with the try-connect flag instead. SettleSso then makes the attempt.
        bool isToBeTied = ConnectMode == SsoConnectMode.TryConnect;
        PlayerPrefHandling.SavePlayer(GameModel, password, Email, isToBeTied ? "" : Sso, ssoTryConnect: isToBeTied, SetUnsavedFlag);
        PlayerPrefHandling.SettlePassword(own.Name, server.CurrentServerDomain, password: null);
        (PlayerPrefHandling.LastSessionPlayer, PlayerPrefHandling.LastSessionServer) = (own.Name, server.CurrentServerDomain);
        new SaveActionStateInPrefs().Execute();
        // TriesToConnect reads this flag and is asked first in SettleSso, so a flag left set would
        // turn a wanted disconnect into a new attempt to connect.
        if (ConnectMode is SsoConnectMode.ResetTryConnect or SsoConnectMode.TryDisconnect)
            PlayerPrefHandling.SetCurrentPlayerBool("ssoTryConnect", GameModel, false);
        // Comes last, so that the list for the page is read after the hero has been saved.
        UpdateVantorStorage();
    }
}

public static class PlayerActionExtensions
{
    /// <summary>Where a character goes on who was left doing this.</summary>
    public static ACommand GetLoginFollowCommand(this PlayerAction action) =>
        action == PlayerAction.None ? new OpenTownCommand() : new OpenTavernCommand();

    /// <summary>
    /// Null means that there is no icon to show, as for None.
    /// </summary>
    public static Sign? GetIcon(this PlayerAction action) => action switch
    {
        PlayerAction.Adventure => Sign.Tavern,
        PlayerAction.Cityguard => Sign.Guard,
        _ => null,
    };
}
