namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class MailScreen
{
    private const int GuildInvitation = 5;
    private const string NoPlayer = "ID:", LinkColor = "#7A3A12";

    private Message? _displayedMessage;

    private void ShowMessage(Message? message)
    {
        if (message == null || message == _displayedMessage) return;
        _displayedMessage = message;
        bool isNews = message.IsAdmin && message.Subject != "0",
            isPlayer = !message.IsAdmin && !message.Sender.StartsWith(NoPlayer, StringComparison.Ordinal);
        int number = MailLocaHelper.GetSystemMessageID(message.Subject);
        _head.Shown = !isNews;
        _news.Shown = isNews;
        if (isNews) SystemMessageImageHelper.Show(message, _newsPicture, () => _displayedMessage == message);

        _subjectText.Text = message.Subject.Length > 0 ? MailLocaHelper.LocalizeSubject(message.Subject) : LocaProvider.Localize("no_subject");
        _senderText.SetValues(MailLocaHelper.LocalizeSender(message.Sender).Colorize(LinkColor));
        _senderButton.Interactable = isPlayer;
        var time = Server.UnixTimeStampToDateTime(message.Date + GameModel.Server.ServerTimeDelta);
        _dateText.Text = $"{TimeLocaHelper.LocalizeMessageDate(time)}, {TimeLocaHelper.LocalizeMessageTime(time)}";
        _text.Text = SystemMessageImageHelper.ForParchment(MailLocaHelper.LocalizeBody(message));
        _text.Align = number == GuildInvitation ? TextAlign.Center : TextAlign.Left;

        ShowSender(message, isPlayer);
        ShowInvitation(message, number == GuildInvitation && !message.IsAdmin);
        _scroller.Fill(64, isNews ? 420 : 330, 60, _invitation.Node.ActiveSelf ? 390 : 210);
        _scroller.ScrollToTop();

        _reply.Shown = isPlayer;
        _reply.Interactable = Restrictions.CanSendMail(GameModel);
        _reply.Tip(_reply.Interactable ? "" : "mail_too_young");
        _delete.Shown = message.ID >= 0 && !message.IsAdminNews;
        _previous.Interactable = GameModel.Messages.HasPreviousMessage(message.ID);
        _next.Interactable = GameModel.Messages.HasNextMessage(message.ID);
    }

    private void ShowSender(Message message, bool isPlayer)
    {
        _portraitButton.Interactable = false;
        _known.Shown = false;
        _nobody.Shown = !isPlayer;
        _nobody.Sign = message.IsAdmin ? Sign.Guild : Sign.Mail;
        if (!isPlayer) return;
        if (GameModel.Players.TryGetPlayer(message.Sender, Show, out var player)) Show(player);

        void Show(Player? sender)
        {
            if (sender == null || _displayedMessage != message) return;
            _portraitButton.Interactable = true;
            _known.Shown = true;
            _portrait.SetPlayer(sender, Type);
            _level.Text = sender.Character.Level.ToNumberString();
            _class.Sign = Signs.Of(sender.Character.Class);
            _experience.GetText = () => $"{Artwork.InText(Sign.Experience)} {sender.XP.ToNumberString()} / {sender.XPNext.ToNumberString()}";
        }
    }

    /// <summary>The guild is named by the text of the letter.</summary>
    private void ShowInvitation(Message message, bool isInvitation)
    {
        _invitation.Shown = false;
        if (!isInvitation) return;
        if (GameModel.Guilds.TryGetGuild(message.Text, Show, out var guild)) Show(guild);

        void Show(Guild? inviting)
        {
            if (inviting == null || _displayedMessage != message) return;
            _invitation.Shown = true;
            _guildCoatOfArms.SetGuildName(inviting.Name);
            _guildCoatOfArms.SetCOA(inviting.COA);
            _guildMembers.SetValues(inviting.MemberCount.ToNumberString());
            _scroller.Fill(64, 330, 60, 390);
        }
    }

    private void OnReplyClicked()
    {
        if (_displayedMessage is { } message) new OpenMailCommand(MailScreenMode.Reply, message.ID).Execute();
    }

    private void OnSenderClicked()
    {
        if (_displayedMessage is { IsAdmin: false } message)
            new ShowPlayerCommand(message.Sender, ScreenPosition.Right, CharacterScreenMode.Other,
                sourceScreenInfo: new HZSourceScreenInfo { MessageID = message.ID }).Execute();
    }

    private void OnCharacterClicked()
    {
        if (_displayedMessage is { } message) new ShowPlayerCommand(message.Sender, ScreenPosition.Right, CharacterScreenMode.Other).Execute();
    }

    private void OnDeleteMessageClicked()
    {
        if (_displayedMessage is not { } message) return;
        DialogScreen.Open("delete_message_confirmation_title", "delete_message_confirmation_text", forceShowCancelButton: true,
            contentTextValues: [MailLocaHelper.LocalizeSender(message.Sender), MailLocaHelper.LocalizeSubject(message.Subject)],
            okAction: () => Ask(new DeleteMessageCommand(message.ID), _ =>
            {
                if (ScreenManager.IsPortrait) Close();
            }));
    }

    private void OnJoinGuildClicked()
    {
        if (_displayedMessage is not { } message) return;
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
