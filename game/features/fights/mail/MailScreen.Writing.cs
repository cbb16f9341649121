/*
 * Lets the player write a letter, keeps it as a draft and sends it. WriteNew and WriteReply fill
 * the fields, KeepDraft stores them in NewMessageData, and OnSendInputChanged works out which
 * buttons can be pressed. Sending runs from OnSendMessageClicked, which splits the receiver field,
 * through Send, which issues one command per name and counts the answers, to OnAllAnswered, which
 * empties the form or leaves it for another try.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class MailScreen
{
    private const int MaxRecipients = 5;
    private const int ChecksWithoutKeys = 75;
    /// <summary>
    /// Stands in the ID of a kept draft to mark it as a letter to the guild. KeepDraft writes it
    /// and WriteNew reads it; other drafts get 0.
    /// </summary>
    private const long ToGuild = -1;

    // The letter on the screen is the one that NewMessageData keeps.
    private bool _isDraft;

    private bool HasReceiver => _guildToggle.IsOn || _receiver.Value.Length > 0;

    private void WriteNew(Message? draft)
    {
        // A guild draft goes to the guild only while the player has one. Without it the subject
        // and text are kept, and the receiver is left empty.
        bool isForGuild = draft is { ID: ToGuild } && GameModel.Guilds.HasOwnGuild;
        NewMessage(draft is { ID: not ToGuild } ? draft.Sender : "", draft?.Subject ?? "", draft?.Text ?? "");
        // Comes after the fields are filled, because OnGuildToggleChanged overwrites the receiver.
        _guildToggle.IsOn = isForGuild;
        (isForGuild || _receiver.Value.Length > 0 ? _subject : _receiver).Focus();
    }

    /// <summary>Nothing is filled in when the letter is gone meanwhile.</summary>
    private void WriteReply(Message? message)
    {
        if (message == null)
        {
            WriteNew(null);
            return;
        }
        // Tags are removed before the prefix is added, so that AddReplyPrefix finds an earlier
        // prefix at the very start of the subject.
        NewMessage(message.Sender.RemoveTags(), ReplySubject.AddReplyPrefix(MailLocaHelper.LocalizeSubject(message.Subject).RemoveTags()), "");
        _content.Focus();
    }

    private void NewMessage(string receiver, string subject, string content) =>
        (_receiver.Value, _subject.Value, _content.Value) = (receiver, subject, content);

    private void KeepDraft()
    {
        if (Properties is not { Mode: MailScreenMode.Create or MailScreenMode.Reply }) return;
        // An empty form leaves a stored letter alone unless it is that letter. Opening a reply and
        // typing nothing keeps the older draft; reopening the draft and emptying its text sets
        // NewMessageData to null. The text alone decides, so a subject without text is not kept.
        if (_content.Value.Length == 0 && !_isDraft) return;
        _isDraft = _content.Value.Length > 0;
        GameModel.Messages.NewMessageData = !_isDraft ? null
            : new Message { Sender = _receiver.Value, Subject = _subject.Value, Text = _content.Value, ID = _guildToggle.IsOn ? ToGuild : 0 };
    }

    /// <summary>
    /// While the toggle is on, the receiver field holds only a localized label and cannot be
    /// edited. Turning it off empties the field, so that the label is not taken for a player's
    /// name.
    /// </summary>
    private void OnGuildToggleChanged(bool isOn)
    {
        _receiver.IsReadOnly = isOn;
        _receiver.Value = isOn ? LocaProvider.Localize("guild") : "";
        OnSendInputChanged();
    }

    protected override void OnAskingChanged() => OnSendInputChanged();

    private void OnSendInputChanged()
    {
        _sendButton.Interactable = _content.Value.Length > 0 && HasReceiver && !IsAsking;
        // For a letter to the guild the receiver does not count as input, since it is just the
        // label. Subject or text must then be filled.
        _discardButton.Interactable = Properties?.Message != null
            && (!_guildToggle.IsOn && _receiver.Value.Length > 0 || _subject.Value.Length > 0 || _content.Value.Length > 0);
    }

    /// <summary>The key that ended the writing must not do anything else.</summary>
    private static void OnInputFieldDeselected() => InputHandler.IgnoreKeysTimer = ChecksWithoutKeys;

    private void OnDiscardMessageClicked() => MailQuestions.Discard(OnDiscardConfirmClicked);

    private void OnDiscardConfirmClicked()
    {
        GameModel.Messages.NewMessageData = null;
        // The label stays while the toggle is on, so that field and toggle keep saying the same.
        NewMessage(_guildToggle.IsOn ? _receiver.Value : "", "", "");
        OnSendInputChanged();
    }

    /// <summary>To each of the named ones. What could not be sent stays on the table, with those names.</summary>
    private void OnSendMessageClicked()
    {
        string[] names = _receiver.Value.Split(',');
        // The first five parts are taken before empty ones are dropped. "Ann,Bob,,Cy,Dee,Eve,Fay"
        // sends to Ann, Bob, Cy and Dee, as the gap counts as one of the five, and leaves out Eve
        // and Fay.
        string[] receivers = _guildToggle.IsOn ? [_receiver.Value] : [.. names.Take(MaxRecipients).Select(CleanName).Where(name => name.Length > 0)];
        string[] leftOut = _guildToggle.IsOn ? [] : [.. names.Skip(MaxRecipients).Select(CleanName).Where(name => name.Length > 0)];
        if (receivers.Length > 0) Ask(answer => Send(receivers, leftOut, answer));
        if (leftOut.Length > 0) Tell("mail_left_out_title", "mail_left_out_text", string.Join(", ", leftOut));
    }

    /// <summary>What the server says about an error comes first, and must not take the place of this.</summary>
    private void Tell(string titleTextID, string contentTextID, params string[] values) => new OpenDialogAction(new DialogScreenProperties
    {
        TitelTextID = titleTextID, ContentTextID = contentTextID, ContentTextValues = values, OKAction = MendReceiver, CloseAction = MendReceiver
    }, PopupType.Queueable).Execute();

    /// <summary>After the last message the names that are left stand in the field, and the next letters belong there.</summary>
    private void MendReceiver()
    {
        // Focus moves only when no other dialog is open and the form is still there with a
        // receiver that can be edited.
        if (Visible && _inputMask.Shown && !_guildToggle.IsOn && ScreenManager.CurrentDialog == null) _receiver.Focus();
    }

    private void Send(string[] receivers, string[] leftOut, Action<Response> onLastAnswer)
    {
        string subject = _subject.Value.Length > 0 ? _subject.Value : LocaProvider.Localize("no_subject"), content = _content.Value;
        var answered = Properties?.Message;
        var showSent = new OpenMailCommand(MailScreenMode.Sent).UnlessLate();
        List<string> refused = [];
        int open = receivers.Length;
        foreach (string receiver in receivers)
        {
            // Only the sender of the answered letter gets its ID. Replying to letter 42 from Ann
            // with Bob added sends 42 to Ann and 0 to Bob. A negative ID, such as that of a guild
            // draft, becomes 0.
            long replyTo = answered != null && answered.Sender == receiver ? Math.Max(0, answered.ID) : 0;
            new SendMessageCommand(receiver, subject, content, _guildToggle.IsOn, replyTo, followCommand: null,
                new ExecuteActionAction(() => refused.Add(receiver)), response => OnAnswered(receiver, response)).Execute();
        }

        void OnAnswered(string receiver, Response response)
        {
            // A lost response raises no dialog here, but it still counts as an answer below.
            if (!response.Success && !response.IsLost)
            {
                string reason = response.ErrorMessage is "recipient not found" or "player not found" ? "recipient_not_found" : "refused";
                Tell("message_send_error_title", "message_send_error_text", receiver, LocaProvider.Localize("message_send_error_" + reason));
            }
            // With three receivers the count goes 2, 1, 0, and only the last answer passes. The
            // decrement stands first, so it also happens during logout. By then the list of
            // refused names must be complete, because OnAllAnswered reads it.
            if (--open > 0 || GameModel.Server.IsLoggingOut) return;
            OnAllAnswered(content, refused, leftOut, showSent);
            onLastAnswer(response);
        }
    }

    private void OnAllAnswered(string content, List<string> refused, string[] leftOut, ACommand showSent)
    {
        // The form is touched only if it still holds the text that was sent. Another letter, or
        // one edited since, is left alone.
        bool isStillHere = Visible && Properties is { Mode: MailScreenMode.Create or MailScreenMode.Reply } && _content.Value == content;
        if (refused.Count > 0)
        {
            // If Ann got the letter, Bob was refused and Eve was left out, the field now reads
            // "Bob, Eve", and subject and text stay for another try.
            if (isStillHere && !_guildToggle.IsOn) _receiver.Value = string.Join(", ", refused.Concat(leftOut));
        }
        else if (isStillHere)
        {
            // Emptied before the screen changes, so that a KeepDraft on the way out does not store
            // the letter that was just sent.
            NewMessage(_receiver.Value, "", "");
            showSent.Execute();
        }
        else if (GameModel.Messages.NewMessageData?.Text == content) GameModel.Messages.NewMessageData = null;
    }

    /// <summary>These signs divide what is sent.</summary>
    private static string CleanName(string name) => string.Concat(name.Split('/', ':', '&', '|')).Trim(' ');
}
