/*
 * Registers the sign-on methods of the device, finds them by type or name, and holds the shared
 * state of an account import. Each method enters through InitializeNewMethod, which also gives it
 * the normalised name that lookups compare. FindAccounts fills ImportMethods; the caller then asks
 * those methods, and SsoAccount.Parse puts the heroes from the replies into ImportableAccounts.
 * CheckCurrentAccount works apart from the import and uses the first connected method unless it is
 * given one. All state is static, so a new import discards that of the last.
 */
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.Sso;

/// <summary>The methods of single sign-on that this device has, and the state of the one import that may run.</summary>
public static class SsoManager
{
    /// <summary>
    /// These are the full names, which also serve as keys for button texts, colours and providers.
    /// Lookups by name go through Normalize, so "game center" and "Game_Center" find the same
    /// method.
    /// </summary>
    public const string MethodNameFacebook = "facebook", MethodNameGameCenter = "game center", MethodSignInWithApple = "appleid",
        MethodNameGooglePlayGames = "google play games", MethodNameSteam = "steam";

    private static readonly Dictionary<string, (string Connect, string Disconnect)> ButtonTexts = new()
    {
        [MethodNameFacebook] = ("sso_button_text_facebook", "sso_button_text_facebook_connected"),
        [MethodNameSteam] = ("sso_button_text_steam_account_not_connected", "sso_button_text_steam_connected"),
        [MethodNameGooglePlayGames] = ("sso_button_text_google_play_games", "sso_button_text_google_play_games_connected"),
        [MethodNameGameCenter] = ("sso_button_text_game_center", "sso_button_text_game_center_connected"),
        [MethodSignInWithApple] = ("social_network_popup_appleid", "sso_button_text_appleid_connected"),
    };

    /// <summary>Where several would do, the first one counts.</summary>
    public static List<ASsoMethod> Methods { get; } = [];
    /// <summary>Those that the import has yet to ask.</summary>
    public static Queue<ASsoMethod> ImportMethods { get; } = [];
    /// <summary>Found, and not yet offered to the player.</summary>
    public static Queue<SsoAccount> ImportableAccounts { get; } = [];
    /// <summary>
    /// The total of the running import. It stays when heroes leave the queue and returns to 0 in
    /// FindAccounts.
    /// </summary>
    public static int ImportableAccountsFound { get; internal set; }
    public static SsoIgnoredAccountsList IgnoredAccounts { get; } = new();

    /// <summary>
    /// Follows the order of registration. A method must pass all three tests, so one with a token
    /// but without its permissions is passed over.
    /// </summary>
    public static ASsoMethod? PrimaryConnectedMethod =>
        Methods.Find(static method => method.IsAvailable && method.IsConnected && method.HasRequiredPermissions);

    public static void InitializeNewMethod<T>(T method, Action<T> onInit) where T : ASsoMethod
    {
        Methods.Add(method);
        // GetMethod by name and LocaName depend on this, so it is set before Init can run any
        // callback.
        method.NormalizedName = Normalize(method.MethodName);
        // A method with lazy start is only registered here. Neither its Init nor onInit runs.
        if (!method.IsUsingLazyInit) method.Init(() => onInit(method));
    }

    /// <summary>
    /// Compares the exact type, so asking for a base class does not find a method derived from it.
    /// </summary>
    public static T? GetMethod<T>() where T : ASsoMethod => (T?)Methods.Find(static method => method.GetType() == typeof(T));
    public static bool IsMethodAvailable<T>() where T : ASsoMethod => GetMethod<T>() is { IsAvailable: true };
    public static ASsoMethod? GetMethod(string name) => Methods.Find(method => method.NormalizedName == Normalize(name));
    public static ASsoMethod? GetFirstMethod() => Methods.FirstOrDefault();
    /// <summary>
    /// An unknown name comes back unchanged.
    /// </summary>
    public static string GetFullName(string name) => GetMethod(name)?.MethodName ?? name;

    /// <summary>"Google_Play Games" is "googleplaygames".</summary>
    public static string Normalize(string name) => name.Replace(" ", "").Replace("_", "").ToLowerInvariant();

    /// <summary>The part of text ids that names the method: "google_play_games".</summary>
    public static string ToSsoMethodLocaName(string name) => WithoutBlanks(GetFullName(name));

    public static void Resume() => Methods.ForEach(static method => method.Resume());

    /// <summary>Begins an import: queues the methods, which the caller then asks one after the other.</summary>
    public static void FindAccounts(Action<ASsoMethod?, bool> onResponse, bool connectedMethodsOnly, ASsoMethod? specificMethodOnly)
    {
        ImportMethods.Clear();
        ImportableAccounts.Clear();
        ImportableAccountsFound = 0;
        foreach (var method in Methods)
        {
            // Without a specific method each one is compared with itself and passes. With one,
            // only that stays, and it too must be connected if connectedMethodsOnly is set.
            if (method != (specificMethodOnly ?? method) || connectedMethodsOnly && !method.IsConnected) continue;
            Log.Info($"SSO account import: Adding {method.MethodName} as import method to queue");
            ImportMethods.Enqueue(method);
        }
        // No method and not cancelled: the queue is ready. This is also called when no method
        // qualified, so the caller has to expect an empty queue.
        onResponse(null, false);
    }

    /// <summary>
    /// Three conditions: the world has a known domain, the player has not declined the hero, and
    /// the hero is not stored on this device yet.
    /// </summary>
    public static bool IsAccountImportable(SsoAccount account) => Config.GetWorldDomain(account.ServerID) is { Length: > 0 } domain
        && !IgnoredAccounts.Contains(account) && !PlayerPrefHandling.IsPlayerStored(account.PlayerID, domain);

    /// <summary>Asks how things stand between the playing hero and a method. Without a session or a sign-in there is no answer.</summary>
    public static void CheckCurrentAccount(GameModel model, Action<Response> onResponse, ASsoMethod? useMethod = null)
    {
        var (server, own) = (model.Server, model.Players.Own);
        // A given method takes precedence over the primary one, but it too needs a token. Neither
        // of the first two branches calls onResponse.
        if (!server.IsConnected) Log.Error("SSO check current account failed: not connected to game server");
        else if ((useMethod ?? PrimaryConnectedMethod) is not { Token.Length: > 0 } method)
            Log.Info("SSO can't check account: No connected SSO method found");
        else
        {
            Log.Info($"SSO checking account {own.Name} @ {server.CurrentServerDomain} with {method.MethodName}...");
            SsoRequest.CheckAccount(method, server.SessionID, onResponse, Config.GetServerID(server.CurrentServerDomain), own.Name, (int)own.ID);
        }
    }

    /// <summary>
    /// Both texts count only for a reply that failed, and they are compared in lower case. A failed
    /// reply without a message is no token error.
    /// </summary>
    public static bool HasTokenError(Response response) =>
        !response.Success && response.ErrorMessage?.ToLowerInvariant() is "invalid token" or "unknown token not found";

    /// <summary>The picture whose name ends with that of the method.</summary>
    public static Sprite? FindIconSprite(string methodName, IEnumerable<Sprite> sprites) => methodName.Length == 0
        ? null
        : sprites.FirstOrDefault(sprite => sprite.Name.EndsWith(WithoutBlanks(methodName), StringComparison.Ordinal));

    /// <summary>
    /// Expects the full method name. A normalised one such as "googleplaygames" gets the grey
    /// default, as does any other name not listed.
    /// </summary>
    public static SKColorF GetSSOColor(string methodName) => methodName switch
    {
        MethodNameFacebook => new(0.26f, 0.38f, 0.61f),
        MethodNameGooglePlayGames => new(0.5399964f, 0.6320754f, 0.134167f),
        _ => new(0.2169811f, 0.2169811f, 0.2169811f),
    };

    /// <summary>
    /// For an unknown name the lookup gives a pair of nulls, which becomes an empty id.
    /// </summary>
    public static string GetConnectTextID(string methodName) => ButtonTexts.GetValueOrDefault(methodName).Connect ?? "";
    public static string GetDisconnectTextID(string methodName) => ButtonTexts.GetValueOrDefault(methodName).Disconnect ?? "";

    /// <summary>
    /// "Google Play Games" becomes "google_play_games". Unlike Normalize, this keeps the words
    /// apart, as text ids and picture names need it.
    /// </summary>
    private static string WithoutBlanks(string name) => name.ToLowerInvariant().Replace(' ', '_');
}
