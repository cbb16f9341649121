/*
 * Runs the mail screen and decides by Properties.Mode whether it shows the form, a letter, the
 * sent animation or the empty view. On opening, SetScreenData resets the form, shows the fitting
 * container and calls the method for that mode. On leaving, UnregisterEvents keeps the draft and
 * OnCloseScreen forgets the displayed letter. The static methods let callers keep the input or
 * open a letter without holding the screen.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One letter beside the inbox: to be read, written or answered, or just sent.</summary>
public sealed partial class MailScreen : AHZScreen<MailScreenProperties>
{
    protected override StagePage UprightPage => StagePage.Left;
    public override ScreenType Type => ScreenType.Mail;
    protected override NavigationSection NavigationSection => NavigationSection.Mail;
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
        [SystemMessageImageHelper.DefaultPicture, SystemMessageImageHelper.LeavingPigeon, InboxScreen.Background];

    /// <summary>Upright the letter covers the list that it was chosen from.</summary>
    public override ACommand? AfterCloseClickedAction =>
        ScreenManager.IsPortrait ? new OpenInboxCommand(InboxScreenMode.Inbox) { ForceInbox = true } : null;

    /// <summary>
    /// Null when no mail screen is found, also among the subscreens; PersistCurrentInput then does
    /// nothing.
    /// </summary>
    private static MailScreen? Current => ScreenManager.GetScreen<MailScreenProperties>(ScreenType.Mail, searchInSubscreens: true) as MailScreen;

    /// <summary>Keeps what the player has written so far.</summary>
    public static void PersistCurrentInput()
    {
        if (Current is { Visible: true } screen) screen.KeepDraft();
    }

    /// <summary>Beside the inbox the list turns to it too.</summary>
    public static void OpenMessage(Message? message)
    {
        if (message == null) return;
        if (ScreenManager.CurrentScreen is InboxScreen inbox) inbox.SelectMail(message);
        else new ShowMessageCommand(message.ID).Execute();
    }

    protected override void RegisterEvents() { }
    /// <summary>
    /// KeepDraft checks the mode itself, so leaving a letter that was only read stores nothing.
    /// </summary>
    protected override void UnregisterEvents() => KeepDraft();

    public override void OnOpenScreen()
    {
        Paint();
        SetScreenData();
        // Comes last, because the buttons depend on the fields and the toggle that SetScreenData
        // has set.
        OnSendInputChanged();
    }

    /// <summary>
    /// Callbacks still under way for this letter now find another value and give up. It also lets
    /// the same letter be painted at the next opening, since ShowMessage skips one that is already
    /// displayed.
    /// </summary>
    public override void OnCloseScreen() => _displayedMessage = null;

    private void SetScreenData()
    {
        _guildRow.Shown = GameModel.Guilds.HasOwnGuild;
        // Reset silently and then handled by hand, so that the receiver is emptied and unlocked
        // even when the toggle was off before. This must happen before the mode fills the fields.
        _guildToggle.SetIsOnSilently(false);
        OnGuildToggleChanged(false);
        var mode = Properties?.Mode ?? MailScreenMode.Empty;
        // Also true when there is neither a stored nor a given letter. KeepDraft may then write
        // null over null, which changes nothing.
        _isDraft = mode == MailScreenMode.Create && Properties!.Message == GameModel.Messages.NewMessageData;
        _inputMask.Shown = mode is MailScreenMode.Create or MailScreenMode.Reply;
        // Reading without a letter shows neither this nor the form, and so ends in the empty view.
        _mailContent.Shown = mode == MailScreenMode.Read && Properties!.Message != null;
        _sentContainer.Shown = mode == MailScreenMode.Sent;
        _emptyContainer.Shown = !_inputMask.Shown && !_mailContent.Shown && !_sentContainer.Shown;
        if (mode == MailScreenMode.Create) WriteNew(Properties!.Message);
        else if (mode == MailScreenMode.Reply) WriteReply(Properties!.Message);
        else if (mode == MailScreenMode.Read) ShowMessage(Properties!.Message);
        else if (mode == MailScreenMode.Sent) ShowSent();
    }

    protected override void SetBottomContent(FramePanel framePanel)
    {
        InboxScreen.AddListSwitch(framePanel, new OpenInboxCommand(InboxScreenMode.Inbox) { ForceInbox = true }.Execute);
        // Relies on SetScreenData having set this: the arrows belong only to a letter being read.
        if (!_mailContent.Shown) return;
        foreach (var arrow in (Tool[])[_previous, _next])
        {
            arrow.Icon!.Sized(110, 110);
            framePanel.AddBottomObject(arrow.Sized(FramePanel.ButtonSize, 180));
        }
    }

    /// <summary>The pigeon flies off with the letter, and when it is nearly there, a tick.</summary>
    private void ShowSent()
    {
        (_mailIconCanvas.Alpha, _checkIconCanvas.Alpha) = (0, 0);
        // The times overlap: the letter fades in from 0 to 1 while growing from 0.8 to full size,
        // and the tick starts at 0.8, before that is over.
        new Sequence()
            .Change(0, 1, Ease.Linear, passed => _mailIconCanvas.Alpha = passed)
            .Change(0, 1, Ease.OutCubic, passed => _mailIconCanvas.Rect.Scale = new(0.8f + 0.2f * passed))
            .Change(0.8f, 1.8f, Ease.Linear, passed => _checkIconCanvas.Alpha = passed)
            .Play(_sentContainer);
    }

    /// <summary>
    /// Without a displayed letter the search starts from ID 0. OpenMessage ignores a null result.
    /// </summary>
    private void OnPreviousMessageClicked() => OpenMessage(GameModel.Messages.GetPreviousMessage(_displayedMessage?.ID ?? 0));
    private void OnNextMessageClicked() => OpenMessage(GameModel.Messages.GetNextMessage(_displayedMessage?.ID ?? 0));
}
