/*
 * Opens the confirmation dialogs for deleting one letter, deleting all and discarding a draft;
 * each goes through Ask, which hands the caller's action to the OK button.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Asked before a letter is gone for good.</summary>
internal static class MailQuestions
{
    public static void Delete(Message message, Action onAgreed) =>
        Ask("delete_message", "mail_delete", onAgreed, MailLocaHelper.LocalizeSender(message.Sender), MessageItem.SubjectOf(message));

    public static void DeleteAll(long count, Action onAgreed) => Ask("purge_inbox", "mail_burn_all", onAgreed, count.ToNumberString());

    public static void Discard(Action onAgreed) => Ask("discard_message", "mail_discard", onAgreed);

    /// <summary>
    /// The subject forms both text IDs: "purge_inbox" leads to "purge_inbox_confirmation_title" and
    /// "purge_inbox_confirmation_text", so a new question needs both texts under that pattern.
    /// </summary>
    private static void Ask(string subject, string okID, Action onAgreed, params string[] values) => new OpenDialogAction(new DialogScreenProperties
    {
        TitelTextID = $"{subject}_confirmation_title", ContentTextID = $"{subject}_confirmation_text", ContentTextValues = values, Sign = Sign.Bin,
        OkTextID = okID, OKAction = onAgreed, Destroys = true, ForceShowCancelButton = true
    }).Execute();
}
