/*
 * Picks among the device's support chat, the chat of the hosting page and addresses from the
 * configuration. The Has properties ask the same sources that OpenManual and Contact go through,
 * so they tell beforehand whether a click leads anywhere. Nothing is kept here: model, language
 * and world are read anew at each call.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>Where a player gets help: in the device's support chat, in that of the hosting page, or on the pages of the configuration.</summary>
public static class Support
{
    public static bool HasManual => Services.SupportChat != null || ManualAddress.Length > 0;
    public static bool HasSupport => HasChat || SupportAddress.Length > 0;
    public static bool HasChat => Services.SupportChat != null || Services.Page != null;

    public static string ManualAddress => Model.Config?.link_manual.Replace("%language%", LocaProvider.CurrentLanguage) ?? "";

    /// <summary>
    /// A missing address becomes an empty text and stays empty through the replacements, which
    /// HasSupport counts as no page. Otherwise marks such as %playerid% give way to the values of
    /// this moment.
    /// </summary>
    public static string SupportAddress => (Model.Config?.link_support ?? "")
        .Replace("%domain%", Model.Server.CurrentServerDomain)
        .Replace("%playerid%", RequestHelper.AsString(Model.Players.Own.ID))
        .Replace("%serverid%", RequestHelper.AsString(Config.GetServerID(Model.Server.CurrentServerDomain)))
        .Replace("%language%", LocaProvider.CurrentLanguage);

    private static GameModel Model => GameModelManager.CurrentGameModel;
    private static PlatformServices Services => Model.Services;

    public static void OpenManual()
    {
        if (Services.SupportChat != null) Show(SupportChatManager.ShowFAQs);
        else if (ManualAddress.Length > 0) JavaScriptCalls.OpenURL(ManualAddress);
    }

    /// <summary>By the best way that this device has.</summary>
    public static void Contact()
    {
        if (Services.SupportChat != null) Show(SupportChatManager.ShowConversation);
        else if (Services.Page != null) ShowOnPage();
        else LinkHandler.OpenSupport();
    }

    private static void Show(Action open)
    {
        // Goes before the opening, so that the chat gets the present language, verification and
        // node first.
        SupportChatManager.SetTrackingInfo(LocaProvider.CurrentLanguage, SupportChatManager.IsVerified(Model), Model.Server.CurrentGSNode);
        open();
    }

    /// <summary>
    /// The two flags go over as the words true and false, not as booleans.
    /// </summary>
    private static void ShowOnPage() => JavaScriptCalls.ShowSupportChat(
        SupportChatManager.UserId, SupportChatManager.UserName, SupportChatManager.GetSupportChatLanguage(LocaProvider.CurrentLanguage),
        SupportChatManager.UserAuthToken, SupportChatManager.PlayerId, SupportChatManager.WorldName, SupportChatManager.WorldId,
        SupportChatManager.IsVerified(Model) ? "true" : "false", BetaHelper.IsBeta ? "true" : "false", Model.Server.CurrentGSNode);
}
