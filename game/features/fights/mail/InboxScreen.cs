using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Letters, fights of the past, and friends. What is chosen is shown beside the list.</summary>
public sealed partial class InboxScreen : AHZScreen<InboxScreenProperties>
{
    private const int MailTab = 0, BattlesTab = 1, FriendsTab = 2;
    private const int MaxPinBattles = 100;
    private const float NearlyFull = 0.9f;

    protected override StagePage UprightPage => StagePage.Left;
    public override ScreenType Type => ScreenType.Inbox;
    protected override NavigationSection NavigationSection => NavigationSection.Mail;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [Background];

    /// <summary>A hero or a guild beside the list leaves first. Where it stood in place of a letter, the letter comes back.</summary>
    public override bool StopScreenClosing
    {
        get
        {
            if (!Subscreens.Any(pane => pane.Type is ScreenType.CharacterPortrait or ScreenType.GuildInfo or ScreenType.GuildMemberList))
                return false;
            ClosePanesAt(ScreenPosition.Left);
            ClosePanesAt(ScreenPosition.Right);
            if (_tabs.Tab == MailTab) Reselect();
            else ShowNothing();
            return true;
        }
    }

    /// <summary>No new letter may push aside what the player is writing.</summary>
    private static bool IsWritingMail => ScreenManager.IsLandscape
        && ScreenManager.GetScreen<MailScreenProperties>(ScreenType.Mail, searchInSubscreens: true) is
        {
            Visible: true,
            Properties.Mode: MailScreenMode.Create or MailScreenMode.Reply
        };

    private VantorScrollList ActiveList => _tabs.Tab switch { BattlesTab => _fights, FriendsTab => _friends, _ => _mails };

    protected override void RegisterEvents()
    {
        GameModel.Messages.Register(OnMessagesChanged);
        GameModel.Friends.Register(ShowFriends);
        GameModel.CombatLog.Register(OnCombatLogChanged);
    }

    protected override void UnregisterEvents()
    {
        GameModel.Messages.Unregister(OnMessagesChanged);
        GameModel.Friends.Unregister(ShowFriends);
        GameModel.CombatLog.Unregister(OnCombatLogChanged);
    }

    public override void OnOpenScreen()
    {
        _place.Sprite = ContentManager.GetContent<Sprite>(Background);
        int tab = Properties.Mode switch
        {
            InboxScreenMode.Battles => BattlesTab,
            InboxScreenMode.Friends => FriendsTab,
            InboxScreenMode.ToggleBattlesAndFriends => _tabs.Tab == FriendsTab ? BattlesTab : FriendsTab,
            _ => MailTab
        };
        _tabs.Tab = tab;
        ShowTab(tab);
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        var messages = GameModel.Messages;
        if (messages.Capacity > 0 && messages.MessageCount >= messages.Capacity - 1)
            DialogScreen.Open("mailbox_full_title", "mailbox_full_text", PopupType.Automatic);
        Reselect();
    }

    public override void OnCloseScreen() => GameModel.Messages.UnreadMessages = 0;

    public override void OnPlayerLogout()
    {
        foreach (var list in (VantorScrollList[])[_mails, _fights, _friends])
        {
            list.SelectIndexSilently(-1);
            list.ScrollToTop();
        }
        base.OnPlayerLogout();
    }

    public override void Frame()
    {
        var messages = GameModel.Messages;
        bool isNearlyFull = messages.Capacity > 0 && messages.MessageCount >= NearlyFull * messages.Capacity;
        _mailCount.Rect.Scale = new(isNearlyFull ? 1 + 0.05f * Wave.Sine(2, 10) : 1);
        base.Frame();
    }

    protected override void HandleKeyInput()
    {
        if (HasSubscreen(ScreenType.GuildMemberList)) return;
        if (Keys.WentUp(Key.Delete)) OnDeleteMessage();
        if (Keys.WentUp(Key.Up)) ActiveList.SelectPrevious(clickOnEntry: true);
        else if (Keys.WentUp(Key.Down)) ActiveList.SelectNext(clickOnEntry: true);
    }

    protected override void SetBottomContent(FramePanel framePanel)
    {
        AddListSwitch(framePanel, openInbox: null);
        if (_tabs.Tab != MailTab) return;
        if (Restrictions.CanSendMail(GameModel)) framePanel.AddBottomButton(IconProvider.NewMailIcon, OnNewMessageClicked);
        var messages = GameModel.Messages;
        framePanel.AddBottomButton(IconProvider.DeleteIcon, OnDeleteAllMessagesClicked, $"{messages.MessageCount}/{messages.Capacity}");
    }

    /// <summary>Next door to the letters lies the list of things to do.</summary>
    internal static void AddListSwitch(FramePanel framePanel, Action? openInbox) => framePanel.AddBottomSwitch(
        IconProvider.ListIcon, IconProvider.TodoListIcon, DualButton.Side.Left, openInbox, new OpenTownCommand(openTodo: true).Execute);

    private void OnTabClicked(int tab)
    {
        if (!Visible) return;
        ClosePanesAt(ScreenPosition.Left);
        ClosePanesAt(ScreenPosition.Right);
        ShowTab(tab);
        Reselect();
    }

    private void ShowTab(int tab)
    {
        for (int i = 0; i < _feet.Length; i++) _feet[i].Shown = i == tab && ScreenManager.IsLandscape;
        _mails.Shown = tab == MailTab;
        _fights.Shown = tab == BattlesTab;
        _friends.Shown = tab == FriendsTab;
        ShowMails();
        ShowFights();
        ShowFriends();
        UpdateNavigation();
    }

    /// <summary>
    /// What was chosen last is shown again, or what stands in its place now. Upright that would cover the list, so nothing is chosen.
    /// </summary>
    private void Reselect()
    {
        var list = ActiveList;
        if (list.ItemCount == 0) ShowNothing();
        else if (ScreenManager.IsPortrait) list.SelectIndexSilently(-1);
        else if (!IsWritingMail) list.SelectedIndex = Math.Clamp(list.SelectedIndex, 0, list.ItemCount - 1);
    }

    private static void ShowNothing()
    {
        if (ScreenManager.IsLandscape && !IsWritingMail) new OpenMailCommand(MailScreenMode.Empty).Execute();
    }

    private void ShowEmpty(int tab, int count) => _empty[tab].Shown = _tabs.Tab == tab && count == 0;

    /// <summary>Asks before something is gone for good.</summary>
    private static void Confirm(string titleID, string textID, string[] values, Action onAgreed) => new OpenDialogAction(new DialogScreenProperties
    {
        TitelTextID = titleID, ContentTextID = textID, ContentTextValues = values, OKAction = onAgreed, ForceShowCancelButton = true,
        Destroys = true, Sign = Sign.Bin
    }).Execute();
}
