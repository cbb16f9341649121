using VantorGames.Core.UI.Screens;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Opens the inbox, and the list of things to do in the town, by turns.</summary>
public sealed class OpenInboxCommand(InboxScreenMode mode = InboxScreenMode.None) : AUIAction
{
    private static readonly ScreenType[] Screens = [ScreenType.Inbox, ScreenType.ToDo];

    private static ScreenType _currentInboxScreen;

    protected override void DoExecute()
    {
        if (ScreenManager.Transition.Current != ScreenTransition.None) return;
        _currentInboxScreen = ScreenHelper.GetNextScreen(ScreenManager, Screens, _currentInboxScreen, includeDialogs: true);
        if (_currentInboxScreen == ScreenType.ToDo) new OpenTownCommand(checkCalendar: false, openTodo: true).Execute();
        else Open(ScreenType.Inbox, new InboxScreenProperties(mode));
    }
}

/// <summary>Reads or writes a mail.</summary>
/// <param name="playerName">To whom a new one goes. Without a name the last draft comes back.</param>
public sealed class OpenMailCommand(MailScreenMode mode, long id = 0, string playerName = "") : AUIAction
{
    public OpenMailCommand(MailScreenMode mode, string playerName) : this(mode, 0, playerName) { }

    protected override void DoExecute()
    {
        var shown = mode;
        Message? message = null;
        if (mode == MailScreenMode.Sent) GameModel.Messages.NewMessageData = null;
        if (mode is MailScreenMode.Reply or MailScreenMode.Read)
        {
            message = GameModel.Messages.GetMessageFromID(id);
            // Beside the inbox there is always something to do.
            if (message == null && !ScreenManager.IsPortrait) (shown, message) = (MailScreenMode.Create, GetNewMessage());
        }
        else if (mode == MailScreenMode.Create && Restrictions.CanSendMail(GameModel)) message = GetNewMessage();
        OpenPane(ScreenType.Mail, new MailScreenProperties(shown, message));
    }

    private Message GetNewMessage() =>
        playerName.Length == 0 && GameModel.Messages.NewMessageData is { } draft ? draft : new Message { Sender = playerName };
}

public sealed class OpenHTMLDialogAction(string url, string fallback)
    : OpenDialogAction<HTMLDialogProperties>(ScreenType.HTML, new HTMLDialogProperties(url, fallback));
