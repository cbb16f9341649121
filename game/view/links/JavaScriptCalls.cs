namespace VantorGames.HarnockAndZindle.View;

/// <summary>The functions of the web page round the game. Without a page each has a fixed result, and the system opens addresses.</summary>
public static class JavaScriptCalls
{
    public const string AnalyticsSection = "game_analytics";

    private static IHostingPage? Page => GameModelManager.CurrentGameModel.Services.Page;

    /// <param name="url">Without a scheme it is a page of the hosting page's server, or else of the current world.</param>
    public static void OpenURL(string url)
    {
        if (!url.StartsWith("http", StringComparison.Ordinal) && !url.StartsWith("mailto", StringComparison.Ordinal))
        {
            string domain = Page != null ? URLInfo.GetCurrentDomain(withScheme: false) : GameModelManager.CurrentGameModel.Server.CurrentServerDomain;
            url = $"https://{domain}/{url.TrimStart('/')}";
        }
        Log.Info($"Open URL: {url}");
        if (WebConstants.IsOnlyInGame(url)) TellThatItIsInside();
        else GameLoop.Current.Window.OpenAddress(url);
    }

    public static void OpenPaymentWindow() => Call(nameof(OpenPaymentWindow));
    public static void ClosePayment() => Call(nameof(ClosePayment));

    /// <summary>The address lets anybody in, so it stays out of the log.</summary>
    public static void PaymentRedirect(string url)
    {
        if (Page != null) Call(nameof(PaymentRedirect), url);
        else GameLoop.Current.Window.OpenAddress(url);
    }

    public static int ExecuteHasConsentFunction(string functionName, string section) =>
        Page != null ? Call(functionName, section) : section == AnalyticsSection ? 1 : 0;

    public static int ExecuteAdFunction(string functionName, string mode, string playerID, string gender, string birthday) =>
        Call(functionName, mode, playerID, gender, birthday);

    public static void ExecuteTrackingFunction(
        string functionName, string action, string campaignID, string playerID, string parameters, string creationParameters) =>
        Call(functionName, action, campaignID, playerID, parameters, creationParameters);

    public static int ExecuteFunctionWithParam(string functionName, string parameter) => Call(functionName, parameter);

    public static void DeleteCookie() => Call(nameof(DeleteCookie));

    public static void ShowSupportChat(string userID, string playerName, string language, string checksum, string playerID, string serverName,
        string serverID, string verified, string isBeta, string gameServerNode) =>
        Call(nameof(ShowSupportChat), userID, playerName, language, checksum, playerID, serverName, serverID, verified, isBeta, gameServerNode);

    public static void CloseSupportChat() => Call(nameof(CloseSupportChat));

    /// <summary>The class that the player has chosen on the page; 0 for none.</summary>
    public static int SelectedClass() => Call(nameof(SelectedClass));

    public static void SetTitle(string title) => Call(nameof(SetTitle), title);
    public static void SetCursor(string cursor) => Call(nameof(SetCursor), cursor);
    public static void ShowTextOverlay(string text) => Call(nameof(ShowTextOverlay), text);

    /// <returns>1 when the page has a storage.</returns>
    public static int InitLocalStorage() => Call(nameof(InitLocalStorage));

    /// <summary>The value comes later, by <see cref="IHostingPage.LocalStorageLoaded"/>.</summary>
    public static void LoadFromLocalStorage(string key) => Call(nameof(LoadFromLocalStorage), key);

    public static void SetLocalStorage(string key, string value) => Call(nameof(SetLocalStorage), key, value);
    public static void UnsetLocalStorage(string key) => Call(nameof(UnsetLocalStorage), key);

    public static string GetUserAgent() => Page?.UserAgent ?? "none";

    /// <summary>Whoever was reading the page goes on with it.</summary>
    private static void TellThatItIsInside()
    {
        Action? readOn = ScreenManager.Instance?.CurrentDialog is AScreen<HTMLDialogProperties> { Properties: { } page }
            ? new OpenHTMLDialogAction(page.URL, page.FallbackURL).Execute
            : null;
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "page_only_in_game_title", ContentTextID = "page_only_in_game_text", Sign = Sign.World, OKAction = readOn,
            CloseAction = readOn
        }).Execute();
    }

    private static int Call(string function, params string[] arguments) => Page?.Invoke(function, arguments) ?? 0;
}

/// <summary>Which browser the game runs in.</summary>
public static class BrowserInfo
{
    public const string BrowserNameChrome = "chrome", BrowserNameFirefox = "firefox", BrowserNameSafari = "safari";

    public static string UserAgent => JavaScriptCalls.GetUserAgent().ToLowerInvariant();
    public static bool IsChrome => Names(BrowserNameChrome);
    public static bool IsFirefox => Names(BrowserNameFirefox);
    /// <summary>The first of the three calls itself by this name too.</summary>
    public static bool IsSafari => Names(BrowserNameSafari) && !IsChrome;

    private static bool Names(string browser) => UserAgent.Contains(browser, StringComparison.Ordinal);
}
