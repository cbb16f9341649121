/*
 * Shows one received letter and serves its buttons. ShowMessage fills in the texts, and
 * SetupReadState decides which parts are visible and looks up the sender. Player, guild and
 * picture may arrive later, so their callbacks compare their own letter with _displayedMessage
 * before they touch the screen. The button handlers read the same field and turn it into commands
 * that carry the letter's ID, Sender or Text.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class MailScreen
{
    private const int GuildInvitation = 5;
    private const string NoPlayer = "ID:";

    private Message? _displayedMessage;

    private void ShowMessage(Message? message)
    {
        // Null leaves the screen as it is, and a letter that is already displayed is not painted
        // again.
        if (message == null || message == _displayedMessage) return;
        // Has to be set before the lookups below, since their callbacks and ShowDate compare with
        // it or read it.
        _displayedMessage = message;
        bool isInvitation = MailLocaHelper.GetSystemMessageID(message.Subject) == GuildInvitation;
        SetupReadState(message);
        _subjectText.Text = MessageItem.SubjectOf(message);
        string sender = MailLocaHelper.LocalizeSender(message.Sender);
        // SetupReadState must have run, because it decides whether the sender can be clicked. Only
        // then does the name get the colour of a link.
        _senderText.SetValues(_senderButton.Interactable ? sender.Colorize(Roles.OnParchment[Role.Link]) : sender);
        ShowDate();
        _messageText.Text = SystemMessageImageHelper.ForParchment(MailLocaHelper.LocalizeBody(message));
        _messageText.Align = isInvitation ? TextAlign.Center : TextAlign.Left;
        _messageScroll.ScrollToTop();
        // Depends on the header that SetupReadState has just set: news and invitations have no
        // watermark.
        _watermark.Shown = _header.Shown && !isInvitation;
        // Hidden first, because the guild may be found later or not at all. LookUpGuild shows it
        // again when there is a guild to show.
        _invitation.Shown = false;
        if (isInvitation) LookUpGuild(message);
    }

    /// <summary>Today's letter is yesterday's when midnight is past.</summary>
    public void ShowDate()
    {
        if (_displayedMessage is not { } message) return;
        var time = GameModel.Server.ToWallClock(message.Date);
        _dateText.Text = $"{TimeLocaHelper.LocalizeMessageDate(time)}, {TimeLocaHelper.LocalizeMessageTime(time)}";
    }

    /// <summary>News have a picture in place of the header, and only a player has a face and gets a reply.</summary>
    private void SetupReadState(Message message)
    {
        // An admin letter with the subject "0" is not news: it keeps the header and gets the guild
        // sign, but no reply button.
        bool isNews = message.IsAdmin && message.Subject != "0";
        bool isPlayer = !message.IsAdmin && !message.Sender.StartsWith(NoPlayer, StringComparison.Ordinal);
        (_header.Shown, _newsletterGraphic.Shown) = (!isNews, isNews);
        if (isNews) SystemMessageImageHelper.Show(message, _newsletterGraphic, () => _displayedMessage == message);
        // Each letter starts with a sign in place of a face. SetPlayer swaps it for the portrait,
        // so the sign stays when no player is found.
        _nonPlayerImage.Sign = message.IsAdmin ? Sign.Guild : Sign.Mail;
        (_nonPlayerImage.Shown, _portraitContainer.Shown) = (true, false);
        _senderButton.Interactable = _replyButton.Shown = isPlayer;
        _replyButton.Hindrance = InboxScreen.WritingHindrance;
        // Letters with a negative ID cannot be deleted here; 0 and above can.
        _deleteButton.Shown = message.ID >= 0;
        _previous.Interactable = GameModel.Messages.HasPreviousMessage(message.ID);
        _next.Interactable = GameModel.Messages.HasNextMessage(message.ID);
        // When the lookup returns true the player is painted at once. Otherwise it is left to the
        // callback, which goes through the same SetPlayer.
        if (isPlayer && GameModel.Players.TryGetPlayer(message.Sender, sender => SetPlayer(sender, message), out var known))
            SetPlayer(known, message);
    }

    /// <summary>
    /// Paints portrait, class and level of the sender, unless there is none or another letter is
    /// displayed by now. An XPNext of 0 gives the slider a maximum of 1, so that its range is not
    /// empty.
    /// </summary>
    private void SetPlayer(Player? sender, Message message)
    {
        if (sender == null || _displayedMessage != message) return;
        (_nonPlayerImage.Shown, _portraitContainer.Shown) = (false, true);
        _portrait.SetPlayer(sender, Type);
        _playerClassIcon.Sign = Signs.Of(sender.Character.Class);
        (_levelXpSlider.Max, _levelXpSlider.Value) = (Math.Max(1, sender.XPNext), sender.XP);
        _levelXpSlider.Text.Text = LocaProvider.Localize("level", sender.Character.Level.ToNumberString());
    }

    /// <summary>The text of an invitation is the name of the guild.</summary>
    private void LookUpGuild(Message message)
    {
        if (GameModel.Guilds.TryGetGuild(message.Text, Show, out var guild)) Show(guild);

        void Show(Guild? inviting)
        {
            // An answer for a letter that is no longer displayed, or without a guild, leaves the
            // invitation hidden.
            if (inviting == null || _displayedMessage != message) return;
            _invitation.Shown = true;
            _joinButton.Hindrance = GuildFoundScreen.JoiningHindrance;
            _guildCoatOfArms.SetGuildName(inviting.Name);
            _guildCoatOfArms.SetCOA(inviting.COA);
            _guildMembers.Values = [[$"{inviting.RealMembers}"]];
            _guildMembers.TextID = GuildLocaHelper.GetMembersTextID(inviting);
        }
    }

    private void OnReplyClicked()
    {
        if (_displayedMessage is { } message) new OpenMailCommand(MailScreenMode.Reply, message.ID).Execute();
    }

    private void OnSenderClicked()
    {
        // Letters from an admin have no player to open. The message ID goes along as the source of
        // the new screen.
        if (_displayedMessage is { IsAdmin: false } message)
            new ShowPlayerCommand(message.Sender, ScreenPosition.Right, CharacterScreenMode.Other,
                sourceScreenInfo: new HZSourceScreenInfo { MessageID = message.ID }).Execute();
    }

    /// <summary>Upright, the hero's page takes the letter's place and has to know the way back.</summary>
    private void OnCharacterClicked()
    {
        if (ScreenManager.IsPortrait) OnSenderClicked();
        else if (_displayedMessage is { } message) new ShowPlayerCommand(message.Sender, ScreenPosition.Right, CharacterScreenMode.Other).Execute();
    }

    private void OnDeleteMessageClicked()
    {
        if (_displayedMessage is not { } message) return;
        // The player confirms first, and only then is the request made. Upright, the screen closes
        // when the answer is there.
        MailQuestions.Delete(message, () => Ask(new DeleteMessageCommand(message.ID), _ =>
        {
            if (ScreenManager.IsPortrait) Close();
        }));
    }

    private void OnJoinGuildClicked()
    {
        if (_displayedMessage is not { } message) return;
        // Taken before the request, so that Open can tell on arrival whether this choice still
        // stands. If it does not, the guild's page stays closed.
        var choice = ScreenManager.Choices.Latest;
        Ask(new AcceptGuildInvitationCommand(message.Text, message.ID, new ExecuteActionAction(() =>
        {
            if (GameModel.Guilds.TryGetGuild(message.Text, Open, out var guild)) Open(guild);
        })));

        void Open(Guild? joined)
        {
            if (choice.Stands) new OpenGuildCommand(joined, showMembers: true).Execute();
        }
    }

    private void OnViewGuildClicked()
    {
        if (_displayedMessage is { } message)
            new ShowGuildCommand(message.Text, new HZSourceScreenInfo { InboxScreenMode = InboxScreenMode.Inbox }).Execute();
    }
}
