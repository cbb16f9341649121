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
    /// <summary>The value of the header, or nothing.</summary>
    public static string AuthString =>
        User.Length > 0 ? $"Basic {Convert.ToBase64String(Encoding.Latin1.GetBytes($"{User}:{Password}"))}" : "";

    /// <param name="store">Readable by nobody else.</param>
    public static void Initialize(IPreferences store)
    {
        _store = store;
        string user = store.Get(UserKey, ""), password = store.Get(PasswordKey, "");
        if (user.Length > 0 && password.Length > 0) SetCredentials(user, password, save: false);
    }

    public static void SetCredentials(string userName, string password, bool save)
    {
        Log.Info($"RequestAuthorization: Set data (user '{userName}')");
        (User, Password) = (userName, password);
        if (!save) return;
        _store.Set(UserKey, userName);
        _store.Set(PasswordKey, password);
        _store.Save();
    }

    public static void Clear()
    {
        User = Password = "";
        _store.Delete(UserKey);
        _store.Delete(PasswordKey);
        _store.Save();
    }
}
