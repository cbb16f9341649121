/*
 * Keeps the identity of the current character and passes it to the support chat of the device.
 * SetUserInfo has to come first: LoginUser sends the stored values, and SetTrackingInfo copies
 * them into the issue fields that go along with a conversation or the FAQs. LogoutUser empties
 * both again. On a device without a chat the state changes just the same, and the calls to the
 * service fall away.
 */
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.Services;

/// <summary>Tells the support who is asking, in a language that it speaks.</summary>
public static class SupportChatManager
{
    /// <summary>
    /// For these the chat falls back to English.
    /// </summary>
    private static readonly string[] NotSpoken = ["el", "ko", "zh", "tr", "ru", "sv", "da", "nl", "ro", "ja"];
    /// <summary>
    /// These fall back to English for the manual alone; the chat still uses "es", "it" and "pt".
    /// </summary>
    private static readonly string[] WithoutManual = ["pt-br", "pt", "es", "it"];
    private static readonly List<IssueField> CustomIssueFields = [];

    public static string UserName { get; private set; } = "";
    public static string PlayerId { get; private set; } = "";
    public static string WorldId { get; private set; } = "";
    public static string WorldName { get; private set; } = "";
    public static string UserAuthToken { get; private set; } = "";
    /// <summary>
    /// Player 7 on world 3 becomes "7/3". Without a player it is empty, rather than a lone slash.
    /// </summary>
    public static string UserId => PlayerId.Length > 0 ? $"{PlayerId}/{WorldId}" : "";
    public static bool IsLoggedIn { get; private set; }

    /// <summary>
    /// Looked up at each use, so it follows a change of the current game model.
    /// </summary>
    private static ISupportChat? Service => GameModelManager.CurrentGameModel.Services.SupportChat;

    /// <summary>The account is saved, and a mail address or a sign-on vouches for it.</summary>
    public static bool IsVerified(GameModel model) => !PlayerPrefHandling.IsUnsaved(model) && (PlayerPrefHandling.HasSso(model)
        || model.Server.EmailValid == EmailValidationState.Validated
        || model.Server.SSOValidated is ValidationState.Validated or ValidationState.ConnectedNoMail);

    public static void SetUserInfo(string characterName, long playerId, int worldId, string worldName, string token) =>
        (UserName, PlayerId, WorldId, WorldName, UserAuthToken) =
        (characterName, RequestHelper.AsString(playerId), RequestHelper.AsString(worldId), worldName, token);

    public static void LoginUser()
    {
        // Set even where there is no chat, so it tells that a login was asked for, not that a
        // service accepted it.
        IsLoggedIn = true;
        Service?.Login(UserId, UserName, UserAuthToken);
    }

    public static void LogoutUser()
    {
        IsLoggedIn = false;
        CustomIssueFields.Clear();
        UserName = PlayerId = WorldId = WorldName = UserAuthToken = "";
        Service?.Logout();
    }

    public static void SetTrackingInfo(string lang, bool isVerified, string gsNode)
    {
        // Emptied first, or a second call would list each field twice. The fields hold the values
        // of this moment: after another SetUserInfo this has to run again.
        CustomIssueFields.Clear();
        CustomIssueFields.AddRange(
            new IssueField("player_id", "number", PlayerId),
            new IssueField("character_name", "singleline", UserName),
            new IssueField("server_name", "singleline", WorldName),
            new IssueField("server_id", "number", WorldId),
            new IssueField("language", "singleline", lang),
            new IssueField("verified", "checkbox", isVerified ? "true" : "false"),
            new IssueField("gameserver", "singleline", gsNode));
    }

    public static void ShowConversation() => Service?.ShowConversation(GetSupportChatLanguage(LocaProvider.CurrentLanguage), CustomIssueFields);

    public static void ShowFAQs() => Service?.ShowFAQs(GetSupportManualLanguage(LocaProvider.CurrentLanguage), CustomIssueFields);

    /// <summary>
    /// A language that is not listed goes through unchanged, so a new one has to be entered in
    /// NotSpoken if the chat lacks it.
    /// </summary>
    public static string GetSupportChatLanguage(string language) => language switch
    {
        "sk" => "cs",
        "pt-br" => "pt",
        _ => NotSpoken.Contains(language) ? "en" : language
    };

    /// <summary>
    /// "es" gives "en" here although the chat keeps it; "sk" passes on to the chat's rule and gives
    /// "cs".
    /// </summary>
    public static string GetSupportManualLanguage(string language) => WithoutManual.Contains(language) ? "en" : GetSupportChatLanguage(language);
}
