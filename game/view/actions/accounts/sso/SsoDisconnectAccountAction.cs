/*
 * Untying starts with a confirmation, whose OK looks up the method, signs in if there is no token,
 * and sends the request. What this device has stored about the tie is removed only after the
 * server has agreed, so a refusal leaves it as it was. The hero is named by the constructor's
 * values throughout and need not be the one who is playing. The follow command runs only on
 * success.
 */
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Unties a hero from his method of single sign-on, at the server and on this device.</summary>
/// <param name="sso">The name of the method, as it is stored with him.</param>
public sealed class SsoDisconnectAccountAction(string playerName, int playerID, string sso, string serverDomain, ACommand? followCommand = null)
    : AUIAction
{
    private int _disconnectRequestsSent;

    /// <summary>
    /// Read when the answer comes, so a change of hero or world since the request counts.
    /// </summary>
    private bool IsPlaying => GameModel.Players.Own.ID == playerID && GameModel.Server.CurrentServerDomain == serverDomain;

    protected override void DoExecute()
    {
        string text = $"{SsoManager.ToSsoMethodLocaName(sso)}_disconnect_account_confirmation";
        // Only the title is looked up, but title and text change together:
        // "x_disconnect_account_confirmation" becomes "x_disconnect_app_confirmation".
        if (!LocaProvider.HasLoca($"{text}_title")) text = text.Replace("_account_", "_app_");
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = $"{text}_title", ContentTextID = $"{text}_text", OkTextID = "sso_disconnect", Destroys = true,
            ForceShowCancelButton = true, OKAction = SignIn,
        }).Execute();
    }

    /// <summary>Who has come in with his password has no token yet.</summary>
    private void SignIn()
    {
        // The pattern fails for an unknown name as well as for a method that is not available, so
        // both get the same message.
        if (SsoManager.GetMethod(sso) is not { IsAvailable: true } method) ShowError(LocaProvider.Localize("sso_not_available"));
        else if (method.Token.Length > 0) SendRequest(method);
        else method.Login(() => SendRequest(method), () => SsoDialogs.ShowCancelled(method, PopupType.Automatic));
    }

    private void SendRequest(ASsoMethod method)
    {
        Log.Info($"SSO try disconnect {playerName}, {sso} @ {serverDomain}...");
        // Counted before sending, so that the answer to the first request is judged with 1.
        _disconnectRequestsSent++;
        SsoRequest.DisconnectAccount(
            method, GameModel.Server.SessionID, response => OnResponse(method, response), Config.GetServerID(serverDomain), playerName, playerID);
    }

    /// <summary>
    /// Success comes first, because the stored tie must go even if he has stopped playing. A
    /// failure for a hero who no longer plays is only logged, so that neither a sign-in nor a
    /// dialog disturbs the one who plays now.
    /// </summary>
    private void OnResponse(ASsoMethod method, Response response)
    {
        if (response.Success)
        {
            PlayerPrefHandling.RemoveSsoPrefs(playerID, serverDomain);
            LoginCommand.UpdateVantorStorage();
            followCommand?.Execute();
        }
        else if (!IsPlaying) Log.Warning($"SSO disconnect failed: {response.ErrorMessage}");
        else if (method.RetryLoginOnSsoServerError(response, SsoRequest.ProcedureAccountDisconnect, _disconnectRequestsSent))
            method.Login(() => SendRequest(method), () => ShowError(response.ErrorMessage));
        else ShowError(response.ErrorMessage);
    }

    private static void ShowError(string? message) => new OpenDialogAction(
        new DialogScreenProperties { Title = "Account Disconnect Error", Message = message, Sign = Sign.Warning }, PopupType.Automatic).Execute();
}
