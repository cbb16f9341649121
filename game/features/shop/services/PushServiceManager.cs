/*
 * Connects the game to the push service and keeps the news subscription in line with the player's
 * settings. Initialize attaches the handlers and starts the service; a token that arrives is
 * stored and triggers UpdateSubscriptions. The language last subscribed to is kept in the
 * preferences, so that a change can be noticed in a later run.
 */
namespace VantorGames.HarnockAndZindle.Services;

/// <summary>Keeps the device's push token, the news in the player's language, and the link that has opened the app.</summary>
public static class PushServiceManager
{
    public const string NewsTopicPrefix = "news_";

    private const string SubscribedLanguageKey = "fbcmLang";

    private static string _registrationToken = "";
    private static bool _isHandlerAdded;

    /// <summary>For the login. Empty until the service has sent one, and for a world that it does not serve.</summary>
    public static string RegistrationToken => Service is { ServesWorld: true } ? _registrationToken : "";
    public static Uri? DynamicLink { get; set; }

    private static IPushService? Service => GameModelManager.CurrentGameModel.Services.Push;

    public static void Initialize()
    {
        // Without a service the flag stays unset, so a later call can still succeed. Once set, it
        // prevents handlers from being added twice.
        if (_isHandlerAdded || Service is not { } service) return;
        _isHandlerAdded = true;
        service.TokenReceived += OnTokenReceived;
        service.MessageReceived += static sender => Log.Info($"Push message from {sender}");
        service.DynamicLinkReceived += OnDynamicLink;
        service.Start(static lack =>
        {
            if (lack != null) Log.Error($"The push service cannot be used: {lack}");
        });
    }

    public static void UpdateSubscriptions()
    {
        // Before the first token nothing is changed or stored; OnTokenReceived calls this again.
        if (_registrationToken.Length == 0 || Service is not { } service) return;
        var preferences = GameLoop.Current.Preferences;
        // Notifications count as on when the setting is missing. An empty wanted language means no
        // news.
        string stored = preferences.Get(SubscribedLanguageKey, ""), wanted = preferences.Get("pushNotifications", 1) >= 1 ? Language : "";
        if (stored != wanted)
        {
            // From "de" to "en" this leaves news_de and joins news_en. When notifications are
            // switched off, only the first step happens.
            if (stored.Length > 0) service.Unsubscribe(NewsTopicPrefix + stored);
            if (wanted.Length > 0) service.Subscribe(NewsTopicPrefix + wanted);
            Log.Info(wanted.Length > 0 ? $"Subscribed to {NewsTopicPrefix}{wanted}" : $"Unsubscribed from {NewsTopicPrefix}{stored}");
        }
        preferences.Set(SubscribedLanguageKey, wanted);
        preferences.Save();
    }

    public static void UnsubscribeAll()
    {
        // This goes through all supported languages and not only the stored one. Deleting the key
        // makes the next UpdateSubscriptions start from nothing and subscribe afresh.
        foreach (string code in LocaProvider.SupportedLanguages) Service?.Unsubscribe(NewsTopicPrefix + code);
        GameLoop.Current.Preferences.Delete(SubscribedLanguageKey);
        GameLoop.Current.Preferences.Save();
    }

    private static string Language => GameLoop.Current.Preferences.Get("language", "") is { Length: > 0 } chosen
        ? chosen
        : LanguageDetection.GetLanguageFromSystemLanguage("en");

    private static void OnTokenReceived(string token)
    {
        _registrationToken = token;
        UpdateSubscriptions();
    }

    private static void OnDynamicLink(Uri? link)
    {
        // The query of a link may name a player or a campaign.
        Log.Info(link == null ? "The data of a dynamic link is incomplete." : $"Dynamic link to {link.GetLeftPart(UriPartial.Path)}");
        // An incomplete link does not erase one that arrived earlier.
        DynamicLink = link ?? DynamicLink;
    }
}
