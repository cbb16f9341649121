/*
 * Shows the player's details in a dialog and notes the visit in the reports. ShowConversation and
 * ShowFAQs differ in their texts and in the address behind the page button, and both end in Show.
 */
using VantorGames.Core.Loca;
using VantorGames.HarnockAndZindle.Services;

namespace VantorGames.App.LocalServices;

/// <summary>A support chat with nobody at the other end. It shows what would be sent, and leads to the page that the configuration names.</summary>
internal sealed class LocalSupportChat(LocalReports reports) : ISupportChat
{
    /// <summary>
    /// The name and the authentication token are kept out of the report.
    /// </summary>
    public void Login(string userId, string userName, string userAuthToken) => reports.Write("support", $"login {userId}");

    public void Logout() => reports.Write("support", "logout");

    public void ShowConversation(string language, IReadOnlyList<IssueField> customIssueFields) =>
        Show("help_support", "support_text", Support.SupportAddress, language, customIssueFields);

    public void ShowFAQs(string language, IReadOnlyList<IssueField> customIssueFields) =>
        Show("help_manual", "support_manual_text", Support.ManualAddress, language, customIssueFields);

    private void Show(string titleID, string textID, string address, string language, IReadOnlyList<IssueField> fields)
    {
        reports.Write("support", $"{titleID} in {language}");
        var sheet = new Sheet();
        // With an empty address the button is hidden, so there is no way to open a page that was
        // not configured.
        var page = new WoodButton("support_open_page") { Shown = address.Length > 0 }.OnClick(() => JavaScriptCalls.OpenURL(address));
        // Fields without a value get no row. A checkbox value is turned into a text key, so "true"
        // is looked up as support_true; other values appear as they came.
        Node[] rows =
        [
            .. fields.Where(field => field.Value.Length > 0).Select(field => Sheet.Row(LocaProvider.Localize($"support_field_{field.Key}"),
                field.Type == "checkbox" ? LocaProvider.Localize($"support_{field.Value}") : field.Value))
        ];
        sheet.Show(Dialog.Middle(titleID, [new Paragraph(textID), new Scroller(new Tray().Holding(new Column(rows).Apart(0)))],
            page, new MainButton("ok").OnClick(sheet.Leave)).About(Sign.Help));
    }
}
