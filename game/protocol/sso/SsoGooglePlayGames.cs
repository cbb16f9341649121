/*
 * Signs in through the Google Play Games provider and keeps the resulting token in memory only.
 * Init merely marks the method as started, and until then IsAvailable is false and Login fails at
 * once. Login asks the provider, and OnAuthStatusChange stores the token before it reports
 * success. Resume repeats the sign-in to renew a token that is already there.
 */
namespace VantorGames.HarnockAndZindle.Sso;

/// <summary>Signs in without a word once the player has agreed, and gets a fresh token each time.</summary>
public sealed class SsoGooglePlayGames : ASsoMethod
{
    private string _token = "";

    public override string MethodName => SsoManager.MethodNameGooglePlayGames;
    public override string Token => IsAvailable ? _token : "";
    public override string ExternalID => "";
    public override bool IsLoggedIn => Provider?.Current != null;
    public override bool HasRequiredPermissions => true;
    public override bool IsAvailable => HasInitBeenCalled && Provider is { IsAvailable: true };
    public override bool IsInitialized => IsAvailable;
    /// <summary>
    /// Available is enough to count as connected, even without a token yet. An import limited to
    /// connected methods therefore still asks this one, and the sign-in then fetches the token.
    /// </summary>
    public override bool IsConnected => IsAvailable;

    /// <param name="onInit">Is not called: there is nothing to wait for.</param>
    public override void Init(Action? onInit = null)
    {
        // Has to come before the log line, since IsAvailable reads it.
        HasInitBeenCalled = true;
        Log.Info(IsAvailable
            ? "SSO-GOOGLE: Google Play Games is available"
            : "SSO-GOOGLE: Google Play Games N/A. Can't use Google Play Games SSO on this device.");
    }

    public override void Reset() => _token = "";

    /// <summary>Only renews the token. Whoever asked for the last sign-in has had his answer.</summary>
    public override void Resume()
    {
        // Without an earlier token or a current player nothing is renewed, so returning to the
        // game does not begin a first sign-in.
        if (_token.Length > 0 && IsLoggedIn) Login(onSuccess: null, onFailure: null);
    }

    public override void Login(Action? onSuccess, Action? onFailure)
    {
        Log.Info("SSO-GOOGLE: Google Play Games silent sign in...");
        // No permissions are requested, which fits HasRequiredPermissions being true at all times.
        if (IsAvailable) Provider!.SignIn([], player => OnAuthStatusChange(player, onSuccess, onFailure));
        else onFailure?.Invoke();
    }

    public override void FindAccounts(string sessionID, Action<ASsoMethod?, bool> onResponse) =>
        ListAccounts("Google Play Games", sessionID, onResponse);

    public override void GetEmailAddress(Action<string?> onResult) => Log.Info("Google Play Games SSO does not provide an e-mail address!");

    private void OnAuthStatusChange(SignIn? player, Action? onSuccess, Action? onFailure)
    {
        Log.Info($"SSO-GOOGLE: Auth status: {(player == null ? "NotAvailable" : "Authenticated")}");
        if (player == null)
        {
            onFailure?.Invoke();
            return;
        }
        Log.Info($"SSO-GOOGLE: Local player: {player.UserID}");
        // Stored before onSuccess, so that a request started there can read the new token.
        _token = player.Token;
        if (_token.Length == 0) Log.Info("SSO-GOOGLE: The identity token is empty");
        onSuccess?.Invoke();
    }
}
