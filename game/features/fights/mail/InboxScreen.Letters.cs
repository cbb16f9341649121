/*
 * Runs the letter tab of the inbox: fills its list, keeps the selection on the same letter while
 * rows move, and starts showing, writing and deleting. A selection arrives in
 * OnMailSelectionChanged, which stores the letter's ID and executes the show command;
 * OnMessagesChanged later turns that ID back into a row. Both delete handlers hand their command
 * to MailQuestions as the action to run on agreement.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class InboxScreen
{
    private const float NearlyFull = 0.9f;
    /// <summary>
    /// Given to DeleteMessageCommand in place of a message ID when all letters are to go.
    /// </summary>
    private const long AllMessages = -1;

    // The list only knows the selected row, and letters move from row to row.
    private long _shownMailID;

    private Message? SelectedMail => GameModel.Messages.GetMessageFromIndex(_mailList.SelectedIndex);
    /// <summary>
    /// Without a capacity above zero this is false. With a capacity of 100 it becomes true at 90
    /// messages.
    /// </summary>
    private bool IsNearlyFull => GameModel.Messages is { Capacity: > 0 } messages && messages.MessageCount >= NearlyFull * messages.Capacity;

    /// <summary>As if its row had been clicked.</summary>
    public void SelectMail(Message message)
    {
        _mailList.SelectedIndex = GameModel.Messages.GetIndexFromID(message.ID);
        _mailList.ScrollToSelection();
    }

    private void UpdateMailCount()
    {
        // The rows and the empty hint follow StoredMessages, while the counter and its colour
        // follow MessageCount.
        var messages = GameModel.Messages;
        _mailList.Show(messages.StoredMessages, (row, i) => row.UpdateItem(messages.GetMessageFromIndex(i)));
        _emptyMails.Shown = messages.StoredMessages == 0;
        _mailCount.Text = $"{messages.MessageCount.ToNumberString()}/{messages.Capacity.ToNumberString()}";
        _mailCount.Color = Roles.OnWood[IsNearlyFull ? Role.Bad : Role.Text];
        UpdateMailButtons();
    }

    private void UpdateMailButtons()
    {
        _mailWrite.Hindrance = WritingHindrance;
        _mailDelete.Interactable = GameModel.Messages.MessageCount > 0;
    }

    /// <summary>The selection follows its letter. When that is gone, the one that has moved into its row is shown.</summary>
    private void OnMessagesChanged()
    {
        int row = GameModel.Messages.GetIndexFromID(_shownMailID);
        if (row >= 0) _mailList.SelectIndexSilently(row);
        UpdateMailCount();
        if (ScreenManager.IsPortrait) UpdateNavigation();
        // With no letter remembered and none stored there is nothing to replace. Otherwise a
        // vanished letter clears the ID, and Refresh picks the row in its place.
        bool staysEmpty = _shownMailID == 0 && GameModel.Messages.StoredMessages == 0;
        if (row >= 0 || staysEmpty || _tabs.Tab != MailTab) return;
        _shownMailID = 0;
        Refresh();
    }

    private void OnMailSelectionChanged()
    {
        if (SelectedMail is not { } message) return;
        _shownMailID = message.ID;
        new ShowMessageCommand(message.ID).Execute();
    }

    private static void OnNewMessageClicked() => new OpenMailCommand(MailScreenMode.Create).Execute();

    /// <summary>News stay until the game takes them away.</summary>
    private void OnDeleteMessage()
    {
        // The Delete key leads here from the other tabs too, so the tab is checked.
        if (_tabs.Tab == MailTab && SelectedMail is { IsAdminNews: false } message)
            MailQuestions.Delete(message, new DeleteMessageCommand(message.ID).Execute);
    }

    private void OnDeleteAllMessagesClicked()
    {
        long count = GameModel.Messages.MessageCount;
        if (count > 0) MailQuestions.DeleteAll(count, new DeleteMessageCommand(AllMessages).Execute);
    }
}
