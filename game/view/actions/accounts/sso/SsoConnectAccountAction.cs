/*
 * Connecting runs through a chain of callbacks: an optional confirmation, the sign-in at the
 * provider, a check of its permissions, the request to the sign-on server, and then either the
 * stored preferences or the handling of a refusal. Hero and world are noted when the request goes
 * out and compared when the answer comes, because the player may have moved on by then. A refusal
 * can lead back to a sign-in and a further request.
 */
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Ties the playing hero to a method of single sign-on.</summary>
/// <param name="onErrorAction">For a refusal by the server. A sign-in that the player cancels has a dialog of its own.</param>
public sealed class SsoConnectAccountAction(ASsoMethod? method, Action? onSuccessAction, Action? onErrorAction, bool showConfirmationDialog)
    : AUIAction
{
    /// <summary>
    /// Goes up before each request, so the first refusal is judged with 1, the next with 2. The
    /// method gets this number when it decides whether another sign-in is worth it.
    /// </summary>
    private int _connectRequestsSent;

    /// <summary>
    /// Only for code behind the null check in DoExecute, which starts nothing without a method.
    /// </summary>
    private ASsoMethod Method => method!;

    protected override void DoExecute()
    {
        if (method == null) Log.Error("SSO connect failed: provided method is null");
        else if (showConfirmationDialog) Confirm();
        else
        {
            HZAnalyticsHelper.SSOAttempt(GameModel);
            SignIn();
        }
    }

    private void Confirm()
    {
        var (title, text) = ($"connect_account_with_{Method.LocaName}_title", $"connect_account_with_{Method.LocaName}_text");
        // Title and text are replaced together: if either is missing, both show the one fallback
        // text, so that no half-translated dialog appears.
        if (!LocaProvider.HasLoca(title) || !LocaProvider.HasLoca(text)) title = text = $"sso_button_text_{Method.LocaName}_account_not_connected";
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = title, ContentTextID = text, Sign = Sign.Key, OkTextID = "sso_connect", ForceShowCancelButton = true, OKAction = SignIn,
        }).Execute();
    }

    private void SignIn() => Method.Login(OnSignedIn, OnCancelled);

    private void OnSignedIn()
    {
        // A sign-in without the needed permissions counts as a cancelled one, and no request is
        // sent.
        if (Method.HasRequiredPermissions) SendRequest();
        else OnCancelled();
    }

    private void OnCancelled() => SsoDialogs.ShowCancelled(Method, PopupType.Automatic);

    private void SendRequest()
    {
        // Taken once and kept for OnResponse, which has to store the tie for the hero who asked,
        // not for the one who plays when the answer comes.
        var (name, id, domain) = (GameModel.Players.Own.Name, (int)GameModel.Players.Own.ID, GameModel.Server.CurrentServerDomain);
        Method.HasPendingRequest = true;
        _connectRequestsSent++;
        Log.Info($"SSO try connect {name}, {Method.MethodName} @ {domain}...");
        SsoRequest.ConnectAccount(Method, GameModel.Server.SessionID, OnResponse, Config.GetServerID(domain), name, id);

        void OnResponse(Response response)
        {
            // Cleared before the check for another hero, or the mark would stay set after a change
            // of hero.
            Method.HasPendingRequest = false;
            // Stored even when he no longer plays, since the server has tied him all the same.
            if (response.Success) Remember(name, domain);
            // Another hero may be playing by now, and has asked for nothing.
            if (GameModel.Players.Own.ID != id || GameModel.Server.CurrentServerDomain != domain) return;
            if (response.Success) OnConnected();
            else OnRefused(response);
        }
    }

    private void Remember(string name, string domain)
    {
        Log.Info("SSO connect successful");
        PlayerPrefHandling.SetPlayerInt(name, domain, "unsaved", 0, savePrefs: false);
        PlayerPrefHandling.SetPlayerInt(name, domain, "ssoTryConnect", 0, savePrefs: false);
        PlayerPrefHandling.SetPlayerString(name, domain, "sso", Method.MethodName);
        LoginCommand.UpdateVantorStorage();
    }

    private void OnConnected()
    {
        HZAnalyticsHelper.SSOSuccess(GameModel);
        onSuccessAction?.Invoke();
        GameModel.Players.Own.Changed();
    }

    private void OnRefused(Response response)
    {
        HZAnalyticsHelper.SSOError(GameModel);
        if (Method.RetryLoginOnSsoServerError(response, SsoRequest.ProcedureAccountConnect, _connectRequestsSent))
        {
            // After this sign-in the request goes out at once, without a new confirmation. If it
            // fails, onErrorAction runs instead of the dialog for a cancelled sign-in.
            Method.Login(SendRequest, onErrorAction);
            return;
        }
        Log.Warning($"SSO connect failed: {response.ErrorMessage}");
        if (Method.MethodName == SsoManager.MethodNameGameCenter && response.ErrorMessage == "unknown") Log.Info("SSO GAME CENTER, Handle error");
        else onErrorAction?.Invoke();
    }
}
