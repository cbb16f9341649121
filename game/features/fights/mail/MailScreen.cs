using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One letter beside the inbox: to be read, written or answered, or just sent.</summary>
public sealed partial class MailScreen : AHZScreen<MailScreenProperties>
{
    protected override StagePage UprightPage => StagePage.Left;
    public override ScreenType Type => ScreenType.Mail;
    protected override NavigationSection NavigationSection => NavigationSection.Mail;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [SystemMessageImageHelper.DefaultPicture];

    /// <summary>Upright the letter covers the list that it was chosen from.</summary>
    public override ACommand? AfterCloseClickedAction =>
        ScreenManager.IsPortrait ? new OpenInboxCommand(InboxScreenMode.Inbox) { ForceInbox = true } : null;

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
    protected override void UnregisterEvents() => KeepDraft();

    public override void OnOpenScreen()
    {
        _guildRow.Shown = GameModel.Guilds.HasOwnGuild;
        _toGuild.SetIsOnSilently(false);
        OnGuildToggleChanged(false);
        var mode = Properties?.Mode ?? MailScreenMode.Empty;
        _composer.Shown = mode is MailScreenMode.Create or MailScreenMode.Reply;
        _letter.Shown = mode == MailScreenMode.Read && Properties!.Message != null;
        _sent.Shown = mode == MailScreenMode.Sent;
        if (mode == MailScreenMode.Create) WriteNew(Properties!.Message);
        else if (mode == MailScreenMode.Reply) WriteReply(Properties!.Message);
        else if (mode == MailScreenMode.Read) ShowMessage(Properties!.Message);
        else if (mode == MailScreenMode.Sent) ShowSent();
        UpdateWriting();
    }

    public override void OnCloseScreen() => _displayedMessage = null;

    protected override void SetBottomContent(FramePanel framePanel)
    {
        InboxScreen.AddListSwitch(framePanel, new OpenInboxCommand(InboxScreenMode.Inbox) { ForceInbox = true }.Execute);
        if (!_letter.Node.ActiveSelf) return;
        foreach (var arrow in (Tool[])[_previous, _next])
        {
            arrow.Icon!.Sized(110, 110);
            framePanel.AddBottomObject(arrow.Sized(FramePanel.ButtonSize, 180));
        }
    }

    /// <summary>An envelope, and when it is nearly there, a tick.</summary>
    private void ShowSent()
    {
        (_envelope.Alpha, _tick.Alpha) = (0, 0);
        new Sequence()
            .Change(0, 1, Ease.Linear, passed => _envelope.Alpha = passed)
            .Change(0, 1, Ease.OutCubic, passed => _envelope.Rect.Position = _envelope.Rect.Position with { Y = _envelopeTop + 40 * (1 - passed) })
            .Change(0.8f, 1.8f, Ease.Linear, passed => _tick.Alpha = passed)
            .Play(_sent);
    }

    private void OpenNewer() => OpenMessage(GameModel.Messages.GetPreviousMessage(_displayedMessage?.ID ?? 0));
    private void OpenOlder() => OpenMessage(GameModel.Messages.GetNextMessage(_displayedMessage?.ID ?? 0));
}
