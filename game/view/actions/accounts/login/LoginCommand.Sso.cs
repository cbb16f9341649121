/*
 * Logs a character in through an outside provider, in a chain of callbacks. LoginWithSso waits
 * until the method is ready and signs in, OnSsoServerLoginSuccess asks the sign-on server for a
 * ticket, OnSsoServerResponse hands that to the world, and OnSsoClientLoginResponse starts the
 * work that follows a login. The steps up to the ticket first check that _awaited is still this
 * command, so one that was given up falls silent. Failures mostly end in SsoLoginErrorFallback,
 * which offers the password instead. RenewWithSso takes the same ticket path for a running
 * session, and SettleSso ties or unties the account afterwards.
 */
using System.Globalization;
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>The way in by single sign-on: the provider vouches, the sign-on server gives a ticket, and the world takes that.</summary>
public sealed partial class LoginCommand
{
    private const float RetrySeconds = 1;

    /// <summary>
    /// Counts the ticket requests of this command. It is not reset when LoginWithSso starts over,
    /// so RetryLoginOnSsoServerError can tell a first refusal from a repeated one.
    /// </summary>
    private int _loginRequestsSent;
    private bool _isRenewing;

    private string Domain => GameModel.Server.CurrentServerDomain;
    private ASsoMethod? Method => SsoManager.GetMethod(Sso ?? "");
    /// <summary>
    /// True for the wish of this login, or for one that the preferences still hold from before.
    /// </summary>
    private bool TriesToConnect => ConnectMode == SsoConnectMode.TryConnect || PlayerPrefHandling.GetCurrentPlayerBool("ssoTryConnect", GameModel);

    private void LoginWithSso(int retry)
    {
        // A delayed retry from WaitForInit can arrive after the login was given up.
        if (_awaited != this) return;
        Log.Info($"Trying to log in {playerName} via SSO method {Sso}");
        if (Method is not { } method) SsoLoginErrorFallback($"No SSO implementation found for method {Sso}");
        else if (!method.IsAvailable) SsoLoginErrorFallback($"Failed to log in via SSO method {Sso} - method not available");
        else if (method.IsInitialized) method.Login(() => OnSsoServerLoginSuccess(method), OnSsoServerLoginFailure);
        else WaitForInit(method, retry);
    }

    private void WaitForInit(ASsoMethod method, int retry)
    {
        if (method.IsUsingLazyInit) method.LazyInit();
        string failure = $"Failed to log in via SSO method {Sso} - method not initialized";
        // With a character already loaded there is no waiting: the fallback comes at once.
        // Otherwise each try passes on retry + 1 until that exceeds the method's limit.
        if (GameModel.Players.Own.ID != 0) SsoLoginErrorFallback(failure);
        else if (retry <= method.MaxLoginRetries) ScreenManager.DoDelayed(RetrySeconds, () => LoginWithSso(retry + 1));
        else SsoLoginErrorFallback($"{failure} after {method.MaxLoginRetries} retries");
    }

    private void OnSsoServerLoginSuccess(ASsoMethod method)
    {
        if (_awaited != this) return;
        Log.Info($"SSO: successfully logged in in {Sso}, now trying to login in account {playerName} @ {Domain}");
        // The ticket request needs both the stored player ID and a server ID. A server ID of 0
        // counts as not found, just like a missing one.
        if (PlayerPrefHandling.FindPlayer(playerName, Domain) is not { } player)
            SsoLoginErrorFallback($"No player ID stored for player {playerName} @ {Domain}");
        else if (Config.GetServerID(Domain) is not (not 0 and var serverID)) SsoLoginErrorFallback($"No server ID found for domain: {Domain}");
        else
        {
            _loginRequestsSent++;
            SsoRequest.Login(method, GameModel.Server.SessionID, OnSsoServerResponse, serverID, playerName, player.PlayerID);
        }
    }

    private void OnSsoServerLoginFailure()
    {
        if (_awaited == this) SsoLoginErrorFallback($"{Sso} has not signed the player in");
    }

    private void OnSsoServerResponse(Response response)
    {
        if (_awaited != this) return;
        if (!response.Success)
        {
            // The method itself judges whether the refusal is worth another try. If so, the
            // sign-in with the provider is repeated too, not just the request for the ticket.
            if (Method?.RetryLoginOnSsoServerError(response, SsoRequest.ProcedureAccountLogin, _loginRequestsSent) == true) LoginWithSso(0);
            else SsoLoginErrorFallback($"sso server login failed: {response.ErrorMessage}");
        }
        else if (MakeClientRequest(response, OnSsoClientLoginResponse) is { } request)
        {
            GameModel.Server.SetCurrentServerDomain(Domain);
            Log.Info($"sso server login succeeded, sending SSO client login request for {response.GetContent("playerid")} @ {Domain}");
            request.Execute();
        }
        else
        {
            // MakeClientRequest gave nothing although the reply was a success, so one of its two
            // values is at fault. If the sessionid is there, the playerid is missing or is not a
            // number.
            string missing = response.HasMessage("sessionid") ? "playerid" : "sessionid";
            SsoLoginErrorFallback($"sso server login failed: server response does not contain {missing}");
        }
    }

    /// <summary>Nothing when the reply of the sign-on server has no ticket.</summary>
    private AccountLoginSSOClientRequest? MakeClientRequest(Response ticket, Action<Response> onResponse)
    {
        // The login path has checked for success already, but RenewWithSso passes its reply on
        // unchecked. The ID is parsed without regard to the device's language.
        if (!ticket.Success || !ticket.TryGetMessage("sessionid", out var sessionID)
            || !int.TryParse(ticket.GetContent("playerid"), CultureInfo.InvariantCulture, out int playerID)) return null;
        return new(sessionID.AsString() ?? "", playerID, DeviceName, PushServiceManager.RegistrationToken, Version, GameModel.Tracking.CID)
        {
            ResponseAction = onResponse
        };
    }

    private void OnSsoClientLoginResponse(Response response)
    {
        if (response.Success)
        {
            Log.Info("SSO client login succeeded! Executing follow command...");
            ExecutePostClientLoginActions();
        }
        // The password would not get through either.
        else if (response.IsLost) Fail(response);
        else SsoLoginErrorFallback($"SSO client login failed: {response.ErrorMessage}");
    }

    /// <summary>Offers the way in by password.</summary>
    private void SsoLoginErrorFallback(string reason)
    {
        Log.Warning(reason);
        Log.Warning("Sso login failed, opening login error fallback dialog...");
        ShowIsLoggingIn(false);
        // Nothing is tried until the player agrees. For a hero tied to Facebook a second question
        // follows, because going on with the password will also remove that tie from this device.
        Ask("error_invalid_token", () =>
        {
            if (PlayerPrefHandling.FindPlayer(playerName, Domain) is not { } player)
            {
                Log.Warning($"SSO Password Login Fallback Failed: No local player save found for {playerName} @ {Domain}");
                FailedAction?.Invoke();
            }
            else if (player.SSO.Contains(SsoManager.MethodNameFacebook, StringComparison.Ordinal))
                Ask("facebook_disconnect_account_confirmation", () => SsoLoginTryFallbackWithPassword(SsoConnectMode.DisconnectLocally));
            else SsoLoginTryFallbackWithPassword(SsoConnectMode.None);
        });
    }

    /// <summary>
    /// The text is the stem of two keys: "error_invalid_token" gives "error_invalid_token_title"
    /// and "error_invalid_token_text". Cancelling and closing both count as a failed login.
    /// </summary>
    private void Ask(string text, Action onYes) => new OpenDialogAction(new DialogScreenProperties
    {
        TitelTextID = $"{text}_title", ContentTextID = $"{text}_text", ForceShowCancelButton = true,
        OKAction = onYes, CancelAction = FailedAction, CloseAction = FailedAction,
    }, PopupType.Automatic).Execute();

    /// <summary>
    /// The mode outlives the password login. SettleSso reads it once the world has let the player
    /// in, so DisconnectLocally removes nothing when the password is refused.
    /// </summary>
    private void SsoLoginTryFallbackWithPassword(SsoConnectMode mode)
    {
        Log.Info("SSO failure. Try normal password login...");
        (Sso, ConnectMode) = (null, mode);
        Login();
    }

    /// <summary>The sign-on server is asked beside the game's requests, so each of those that waits would ask for a renewal again.</summary>
    private void RenewWithSso(ASsoMethod method, PlayerData player, Action<Response> onEnd)
    {
        if (_isRenewing) return;
        _isRenewing = true;
        SsoRequest.Login(method, sessionID: "", OnTicket, Config.GetServerID(player.Server), player.Name, player.PlayerID);

        void OnTicket(Response ticket)
        {
            // Cleared before the checks below, so that a later renewal can start whichever way
            // this one ends.
            _isRenewing = false;
            // He has logged out meanwhile.
            if (GameModel.Server.RenewSession != RenewSession) return;
            // A reply can succeed and still carry no usable ticket. Passed on as it is, it would
            // look to OnRenewed like a finished renewal, so it is turned into a lost response. A
            // failed reply goes on unchanged, with its own error.
            if (MakeClientRequest(ticket, onEnd) is { } request) request.Execute();
            else onEnd(ticket.Success ? Response.CreateLostResponse(ticket.Group) : ticket);
        }
    }

    /// <summary>After the login the hero is tied, untied, or only looked up.</summary>
    private void SettleSso()
    {
        // The wish to connect goes before the wish to disconnect. When no method is found for Sso,
        // the wish to connect is passed over and the later branches decide.
        if (TriesToConnect && Method is { } method)
        {
            Log.Info("SSO post action: Try SSO connect...");
            new SsoConnectAccountAction(method, OnSsoConnectSuccess, onErrorAction: null, showConfirmationDialog: false).Execute();
        }
        else if (ConnectMode is SsoConnectMode.DisconnectLocally or SsoConnectMode.TryDisconnect) Disconnect(GameModel.Players.Own.Name);
        else SsoManager.CheckCurrentAccount(GameModel, OnSsoAccountCheckResponse);
    }

    private void Disconnect(string name)
    {
        // Locally, just the preferences on this device are cleared, and without a question.
        // TryDisconnect instead runs an action for the account itself, which waits for the first
        // screen through AskOnArrival.
        bool isLocal = ConnectMode == SsoConnectMode.DisconnectLocally;
        Log.Info(isLocal ? "SSO post action: Disconnect locally..." : "SSO post action: Try SSO disconnect...");
        if (PlayerPrefHandling.FindPlayer(name, Domain) is not { } player)
            Log.Warning($"SSO Disconnect: Failed, no local player save found for {name} @ {Domain}");
        else if (isLocal) PlayerPrefHandling.RemoveSsoPrefs(player.PlayerID, Domain);
        else AskOnArrival(new SsoDisconnectAccountAction(player.Name, player.PlayerID, player.SSO, Domain));
    }

    private static void OnSsoConnectSuccess() => Log.Info("SSO connected successfully. Setting try-connect-flag to false.");

    private static void OnSsoAccountCheckResponse(Response response)
    {
        // The outcome is just logged and changes nothing in the session. The last arm takes
        // whatever error is not listed, null included, so the switch cannot throw for an unknown
        // one.
        if (response.Success) Log.Info("SSO account check success");
        else Log.Warning(response.ErrorMessage switch
        {
            "your_ip_is_blocked" => "SSO account check: IP is blocked",
            "character_exists" => "SSO account check: Account already connected",
            "name_is_not_available" or "name_is_not_avaible" => "SSO account check: Name not available",
            "unknown" => "SSO account check: Received 'unknown' as error response",
            var error => $"Unhandled SSO account check error: {error}",
        });
    }
}
