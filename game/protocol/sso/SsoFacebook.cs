/*
 * Signs the player in through the Facebook provider and keeps the access token with its expiry in
 * the device's secrets. Init loads the stored token and starts the provider, which answers through
 * InitCallback. Login starts that first if need be, then either asks for the missing permissions
 * or reuses the current sign-in. Both ways end in Accept, which stores the token, raises the state
 * and reports success. FindAccounts waits for the provider before it lets ListAccounts sign in and
 * ask the server.
 */
using System.Globalization;

namespace VantorGames.HarnockAndZindle.Sso;

/// <summary>
/// Uninitialized is 0, so LoginState holds it until it is first set.
/// </summary>
public enum SsoFacebookLoginState { Unavailable = -1, Uninitialized = 0, Initializing = 1, Initialized = 2, LoggedIn = 3 }

/// <summary>Keeps its token between runs, among the device's secrets, and knows the player's mail address.</summary>
public sealed class SsoFacebook : ASsoMethod
{
    public const string PrefKeyAccessToken = "facebookAccessToken", PrefKeyAccessTokenExpires = "facebookAccessTokenExpires";
    public const string ApiFieldEmail = "email";

    private static readonly string[] RequiredPermissions = ["public_profile", ApiFieldEmail];

    private string _accessToken = "";
    // The default while it is unknown.
    private DateTime _accessTokenExpires;
    /// <summary>
    /// Room for one waiting callback. InitCallback takes it out and runs it.
    /// </summary>
    private Action? _onInit;

    /// <summary>True while the provider's own window covers the game.</summary>
    public static event Action<bool>? OnShowFacebookOverlay;
    public event Action<SsoFacebookLoginState>? OnLoginStateChanged;

    public static string EmailAddress { get; private set; } = "";

    public SsoFacebookLoginState LoginState
    {
        get;
        private set
        {
            // Setting the same state again raises no event. The new value is stored first, so
            // listeners already read it from the property.
            if (field == value) return;
            field = value;
            OnLoginStateChanged?.Invoke(value);
        }
    }

    public override string MethodName => SsoManager.MethodNameFacebook;
    /// <summary>
    /// Empty while the provider is unavailable, even if a token is loaded, which makes IsConnected
    /// false as well.
    /// </summary>
    public override string Token => IsAvailable ? _accessToken : "";
    public override string ExternalID => "";
    public override bool IsLoggedIn => LoginState == SsoFacebookLoginState.LoggedIn;
    public override bool HasRequiredPermissions => Array.TrueForAll(RequiredPermissions, HasPermission);
    public override bool IsAvailable => (DeviceInfo.IsMobile || DeviceInfo.IsWebGL) && Provider is { IsAvailable: true };
    public override bool IsInitialized => Provider is { IsInitialized: true };
    public override bool IsUsingLazyInit => true;

    public override bool IsConnected
    {
        get
        {
            if (Token.Length == 0) return false;
            // A token whose expiry is unknown counts as connected. With a known one, 30 minutes
            // before the end gives 1800 seconds left and true, and the exact moment of expiry
            // gives false.
            if (_accessTokenExpires == default) return true;
            var left = _accessTokenExpires - GameLoop.Current.Clock.UtcNow;
            Log.Info(FormattableString.Invariant($"Facebook login expires in {left.TotalSeconds:0} sec ({left.TotalHours:0.#} h)"));
            return left > TimeSpan.Zero;
        }
    }

    /// <param name="onInit">Runs also when the provider has failed to start, so that nobody waits for ever.</param>
    public override void Init(Action? onInit = null)
    {
        Log.Info("Facebook Init...");
        // Must be set before any callback runs. Without a provider, Login calls Init, which calls
        // InitCallback at once, which calls Login again. That second Login sees the flag and
        // reports failure where it would otherwise start Init again without end.
        HasInitBeenCalled = true;
        // A call without a callback, as from Resume, keeps the one that is still waiting.
        _onInit = onInit ?? _onInit;
        _accessToken = Load(PrefKeyAccessToken);
        string expires = Load(PrefKeyAccessTokenExpires);
        // A missing or unreadable expiry becomes the default, which IsConnected takes as unknown.
        _accessTokenExpires = DateTime.TryParse(expires, CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out var time) ? time : default;
        if (Provider is not { } provider) InitCallback();
        else if (provider.IsInitialized) provider.ActivateApp();
        else
        {
            // Init can run more than once before the provider is ready. Removing the handler first
            // keeps it subscribed just once.
            provider.GameShownChanged -= OnGameShownChanged;
            provider.GameShownChanged += OnGameShownChanged;
            provider.Initialize(InitCallback);
        }
    }

    public override void Reset()
    {
        Log.Info("Reset Facebook SSO state");
        var secrets = GameLoop.Current.Secrets;
        // The stored entries go too, since Init would otherwise load the old token again.
        secrets.Delete(PrefKeyAccessToken);
        secrets.Delete(PrefKeyAccessTokenExpires);
        secrets.Save();
        (_accessToken, _accessTokenExpires, EmailAddress) = ("", default, "");
    }

    public override void Resume()
    {
        if (HasInitBeenCalled) Init();
    }

    public override void Login(Action? onSuccess, Action? onFailure)
    {
        // Login passes itself as the callback, so the second pass meets a started Init and goes on
        // to one of the branches below.
        if (!IsInitialized && !HasInitBeenCalled) Init(() => Login(onSuccess, onFailure));
        else if (!IsInitialized) onFailure?.Invoke();
        else if (!HasRequiredPermissions) Provider!.SignIn(RequiredPermissions, result => AuthCallback(result, onSuccess, onFailure));
        else
        {
            Log.Info("Facebook Login: Already logged in");
            // The required permissions are read from Current, so a sign-in exists when this branch
            // is reached.
            Accept(Provider!.Current, onSuccess);
        }
    }

    public override void FindAccounts(string sessionID, Action<ASsoMethod?, bool> onResponse)
    {
        // An unavailable provider also goes straight on, because ListAccounts then reports the
        // cancellation itself. Only one that is available but not started has to wait.
        if (!IsAvailable || IsInitialized)
        {
            ListAccounts("Facebook", sessionID, onResponse);
            return;
        }
        Log.Info("SSO find accounts: Facebook not initialized, init and try again afterwards...");
        Init(() => ListAccounts("Facebook", sessionID, onResponse));
    }

    public override void GetEmailAddress(Action<string?> onResult) => GetOwnUserValue(ApiFieldEmail, onResult);

    public void GetOwnUserValue<T>(string key, Action<T?> callback)
    {
        // The callback gets the default of T when there is no provider, no result, no such key or
        // a value of another type.
        if (Provider == null) callback(default);
        else Provider.Query($"/me?fields={key}", result => callback(result?.GetValueOrDefault(key) is T value ? value : default));
    }

    public bool HasPermission(string name) => Provider?.Current?.Permissions.Contains(name) == true;

    public void UpdateAccessTokenData(SignIn? token)
    {
        if (token == null) return;
        (_accessToken, _accessTokenExpires) = (token.Token, token.Expires);
        var secrets = GameLoop.Current.Secrets;
        secrets.Set(PrefKeyAccessToken, _accessToken);
        // The round-trip format matches the style with which Init parses the text.
        secrets.Set(PrefKeyAccessTokenExpires, _accessTokenExpires.ToString("O", CultureInfo.InvariantCulture));
        secrets.Save();
    }

    /// <summary>Older installations have it in the plain preferences. From there it moves to the secrets.</summary>
    private static string Load(string key)
    {
        var (preferences, secrets) = (GameLoop.Current.Preferences, GameLoop.Current.Secrets);
        if (!preferences.Has(key)) return secrets.Get(key, "");
        // A secret that already exists wins over the plain value.
        if (!secrets.Has(key)) secrets.Set(key, preferences.Get(key, ""));
        // The secrets are saved before the plain copy is deleted, so a stop in between leaves both
        // and the next run finishes the move.
        secrets.Save();
        preferences.Delete(key);
        preferences.Save();
        return secrets.Get(key, "");
    }

    /// <summary>
    /// The provider tells whether the game is shown, listeners want to know whether it is covered,
    /// hence the inversion.
    /// </summary>
    private static void OnGameShownChanged(bool isShown) => OnShowFacebookOverlay?.Invoke(!isShown);

    private void InitCallback()
    {
        if (IsInitialized) Provider!.ActivateApp();
        else Log.Warning("Facebook InitCallback: Failed to Initialize the Facebook SDK");
        var onInit = _onInit;
        // Emptied before the call, so the callback runs once and a new one that it sets through
        // Init is not wiped.
        _onInit = null;
        onInit?.Invoke();
    }

    private void AuthCallback(SignIn? result, Action? onSuccess, Action? onFailure)
    {
        if (result != null)
        {
            Log.Info("Facebook AuthCallback: Login succeeded!");
            Accept(result, onSuccess);
            return;
        }
        Log.Warning("Facebook AuthCallback: Not logged in");
        Log.Warning("Facebook AuthCallback: Login failed");
        // Only the state falls back. A token from an earlier sign-in stays stored.
        LoginState = SsoFacebookLoginState.Initialized;
        onFailure?.Invoke();
    }

    private void Accept(SignIn? token, Action? onSuccess)
    {
        // The token comes first, so that listeners of the state and onSuccess already find the new
        // one.
        UpdateAccessTokenData(token);
        LoginState = SsoFacebookLoginState.LoggedIn;
        onSuccess?.Invoke();
    }
}
