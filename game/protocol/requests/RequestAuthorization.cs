/*
 * Holds one user name and password in memory, keeps them in a preference store and adds them to
 * request headers. Initialize belongs before the other calls, since it chooses the store that
 * later saves and deletions use and loads what was saved. SetCredentials replaces the pair, and
 * Clear empties both memory and store.
 */
using VantorGames.Engine.Storage;

namespace VantorGames.HarnockAndZindle.Network.Requests;

/// <summary>The name and password that a protected test server asks for before it lets any request through.</summary>
public static class RequestAuthorization
{
    private const string UserKey = "httpUsr";
    private const string PasswordKey = "httpPw";

    private static IPreferences _store = new Preferences();

    public static string User { get; private set; } = "";
    public static string Password { get; private set; } = "";

    /// <param name="store">Readable by nobody else. What an earlier version has left in the plain preferences moves there.</param>
    public static void Initialize(IPreferences store)
    {
        // Must come before the reading below, because values found in the plain preferences are
        // saved to _store.
        _store = store;
        var plain = GameLoop.Current.Preferences;
        if (!TryRead(store, save: false)) TryRead(plain, save: true);
        // Also removes half a pair, such as a name without a password, which TryRead has refused.
        if (plain.Has(UserKey) || plain.Has(PasswordKey)) Delete(plain);
    }

    public static void AddAuthHeader(IDictionary<string, string> headers)
    {
        // User "a" with password "b" gives "Basic YTpi". Without a user name the headers stay
        // untouched.
        if (User.Length > 0) headers["AUTHORIZATION"] = $"Basic {Convert.ToBase64String(Encoding.Latin1.GetBytes($"{User}:{Password}"))}";
    }

    public static void SetCredentials(string userName, string password, bool save)
    {
        Log.Info($"RequestAuthorization: Set data (user '{userName}')");
        (User, Password) = (userName, password);
        // Unsaved credentials last until the program ends; the store keeps its older pair for the
        // next Initialize.
        if (!save) return;
        _store.Set(UserKey, userName);
        _store.Set(PasswordKey, password);
        _store.Save();
    }

    public static void Clear()
    {
        User = Password = "";
        Delete(_store);
    }

    private static bool TryRead(IPreferences store, bool save)
    {
        string user = store.Get(UserKey, ""), password = store.Get(PasswordKey, "");
        if (user.Length == 0 || password.Length == 0) return false;
        SetCredentials(user, password, save);
        return true;
    }

    private static void Delete(IPreferences store)
    {
        store.Delete(UserKey);
        store.Delete(PasswordKey);
        store.Save();
    }
}
