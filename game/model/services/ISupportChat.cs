namespace VantorGames.HarnockAndZindle.Services;

/// <summary>Something that the support should know without asking.</summary>
/// <param name="Type">"number", "singleline" or "checkbox".</param>
public sealed record IssueField(string Key, string Type, string Value);

/// <summary>The way to the people who help.</summary>
public interface ISupportChat
{
    void Login(string userId, string userName, string userAuthToken);
    void Logout();
    void ShowConversation(string language, IReadOnlyList<IssueField> customIssueFields);
    void ShowFAQs(string language, IReadOnlyList<IssueField> customIssueFields);
}
