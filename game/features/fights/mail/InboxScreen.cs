/*
 * Holds the frame of the inbox: opening and closing, tabs, keys, and what stands beside the list
 * in a wide window. OnOpenScreen picks the tab and clears the side, and OnAfterOpenedScreen then
 * calls Refresh to restore the selection. Refresh is the common path after a tab change or a
 * closed pane; setting the selected index there lets the list's own handler open the entry.
 * IsWritingMail guards that path and ShowNothing, so that a draft is not replaced.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Input;
using VantorGames.VantorSystem;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Letters, past fights and friends, each in a list. A wide window shows what is selected beside it.</summary>
public sealed partial class InboxScreen : AHZScreen<InboxScreenProperties>
{
    private const int MailTab = 0, BattlesTab = 1, FriendsTab = 2;

    internal static readonly ContentIdentifier Background = new(typeof(Sprite), "rooms", "post");

    /// <summary>
    /// The day the rows were last drawn for. It starts at the default date, so the first frame
    /// redraws them once.
    /// </summary>
    private DateTime _shownDay;

    public static bool IsOpen => ScreenManager.Instance?.CurrentScreenType == ScreenType.Inbox;

    public override ScreenType Type => ScreenType.Inbox;
    protected override StagePage UprightPage => StagePage.Left;
    protected override NavigationSection NavigationSection => NavigationSection.Mail;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [Background, SystemMessageImageHelper.DefaultPicture];

    /// <summary>A hero or a guild beside the list leaves first. Where it stood in place of a letter, the letter comes back.</summary>
    public override bool StopScreenClosing
    {
        // Reading this property acts: it closes the panes and answers true, which keeps the inbox
        // open. The next attempt finds no such pane and may close it.
        get
        {
            if (!Subscreens.Any(pane => pane.Type is ScreenType.CharacterPortrait or ScreenType.GuildInfo or ScreenType.GuildMemberList))
                return false;
            ClosePanes();
            if (_tabs.Tab == MailTab) Refresh();
            else ShowNothing();
            return true;
        }
    }

    /// <summary>No new letter may push aside what the player is writing.</summary>
    private static bool IsWritingMail => ScreenManager.IsLandscape
        && ScreenManager.GetScreen<MailScreenProperties>(ScreenType.Mail, searchInSubscreens: true) is
        {
            // Reading a letter or the empty page does not count as writing, and upright the answer
            // is false.
            Visible: true,
            Properties.Mode: MailScreenMode.Create or MailScreenMode.Reply
        };

    private VantorScrollList ActiveList => _tabs.Tab switch { BattlesTab => _combatList, FriendsTab => _friendList, _ => _mailList };

    /// <summary>Why the player cannot write letters; empty when that is possible.</summary>
    internal static string WritingHindrance =>
        Restrictions.CanSendMail(GameModelManager.CurrentGameModel) ? "" : LocaProvider.Localize("mail_too_young");

    protected override void RegisterEvents()
    {
        Listen(GameModel.Messages, OnMessagesChanged);
        Listen(GameModel.CombatLog, OnCombatLogChanged);
        Listen(GameModel.Friends, InitFriends);
    }

    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        _scene.Picture.Sprite = ContentManager.GetContent<Sprite>(Background);
        _pigeon.Sprite = ContentManager.GetContent<Sprite>(SystemMessageImageHelper.DefaultPicture);
        // Toggling goes from friends to fights, and from either other tab to friends. An unlisted
        // mode opens the letters.
        _tabs.Tab = Properties.Mode switch
        {
            InboxScreenMode.Battles => BattlesTab,
            InboxScreenMode.Friends => FriendsTab,
            InboxScreenMode.ToggleBattlesAndFriends => _tabs.Tab == FriendsTab ? BattlesTab : FriendsTab,
            _ => MailTab
        };
        ShowTab();
        ShowNothing();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        Refresh();
        var messages = GameModel.Messages;
        // Warns one letter early: with a capacity of 50, from 49 on. A capacity of zero gives no
        // warning.
        if (messages.Capacity > 0 && messages.MessageCount >= messages.Capacity - 1)
            AfterDialogs(() => DialogScreen.Open("mailbox_full_title", "mailbox_full_text", PopupType.Automatic));
    }

    /// <summary>
    /// The unread count stays as it is while the inbox is open and is cleared on leaving.
    /// </summary>
    public override void OnCloseScreen() => GameModel.Messages.UnreadMessages = 0;

    public override void OnPlayerLogout()
    {
        // Row and ID are both forgotten, so the next account does not begin with a selection made
        // in this one. It is done silently, as nothing should open during logout.
        foreach (var list in (VantorScrollList[])[_mailList, _combatList, _friendList])
        {
            list.SelectIndexSilently(-1);
            list.ScrollToTop();
        }
        _shownMailID = _shownCombatID = _shownFriendID = 0;
        base.OnPlayerLogout();
    }

    public override void Frame()
    {
        // Needs at least one row and at most RowsOverPigeon, so neither an empty nor a long list
        // has the picture.
        _pigeon.Shown = ScreenManager.IsPortrait && ActiveList.ItemCount is > 0 and <= RowsOverPigeon;
        // Set back to 1 as soon as there is room again, or the counter would stay at its last
        // size.
        _mailCount.Rect.Scale = new(IsNearlyFull ? 1 + 0.05f * Wave.Sine(2, 10) : 1);
        FollowTheDay();
        base.Frame();
    }

    private void FollowTheDay()
    {
        // Rows word their dates relative to today and yesterday, so they go stale at midnight.
        // Friends carry no date and are left out.
        var today = VantorDateTime.Today.Date;
        if (today == _shownDay) return;
        _shownDay = today;
        _mailList.ForceUpdateList();
        _combatList.ForceUpdateList();
        GetSubScreen<MailScreen>(ScreenType.Mail)?.ShowDate();
    }

    protected override void HandleKeyInput()
    {
        // An open member list keeps the keys from moving the selection behind it.
        if (HasSubscreen(ScreenType.GuildMemberList)) return;
        if (Keys.WentUp(Key.Delete)) OnDeleteMessage();
        // Counts as a click, so the entry is opened as well as marked.
        if (Keys.WentUp(Key.Up)) ActiveList.SelectPrevious(clickOnEntry: true);
        else if (Keys.WentUp(Key.Down)) ActiveList.SelectNext(clickOnEntry: true);
    }

    protected override void SetBottomContent(FramePanel framePanel)
    {
        AddListSwitch(framePanel, openInbox: null);
        if (_tabs.Tab != MailTab) return;
        var messages = GameModel.Messages;
        framePanel.AddBottomButton(IconProvider.NewMailIcon, OnNewMessageClicked);
        framePanel.AddBottomButton(IconProvider.DeleteIcon, OnDeleteAllMessagesClicked, $"{messages.MessageCount}/{messages.Capacity}");
    }

    /// <summary>Leads from the letters to the to-do list.</summary>
    internal static void AddListSwitch(FramePanel framePanel, Action? openInbox) =>
        framePanel.AddBottomSwitch(IconProvider.ListIcon, IconProvider.TodoListIcon, DualButton.Side.Left, openInbox, OnTodoClicked);

    private static void OnTodoClicked() => new OpenTownCommand(checkCalendar: false, openTodo: true).Execute();

    private void OnTabClicked(int tab)
    {
        if (!Visible) return;
        // The old panes go first, then the page changes, and last Refresh opens the selection of
        // the new tab.
        ClosePanes();
        ShowTab();
        Refresh();
    }

    private void ShowTab()
    {
        // A page belongs to the tab with the same position, so the order of _pages must match
        // MailTab, BattlesTab and FriendsTab.
        foreach (var (tab, page) in _pages.Index()) page.Shown = tab == _tabs.Tab;
        UpdateMailCount();
        UpdateBattleCount();
        UpdateFriends();
        UpdateNavigation();
    }

    /// <summary>What was selected last is shown again, or what stands in its place now. Upright that would cover the list.</summary>
    private void Refresh()
    {
        var list = ActiveList;
        // Keeps the index within the list. Nothing selected (-1) among 3 rows gives 0; row 4 with
        // 4 rows left gives 3; an empty list gives -1.
        int index = Math.Min(Math.Max(0, list.SelectedIndex), list.ItemCount - 1);
        if (index < 0) ShowNothing();
        // Silent selection marks the row without opening it. In a wide window the index is set
        // openly so that the entry appears, unless a letter is being written; then the selection
        // stays untouched.
        if (ScreenManager.IsPortrait || index < 0) list.SelectIndexSilently(index);
        else if (!IsWritingMail) list.SelectedIndex = index;
        list.ScrollToSelection();
    }

    /// <summary>Whoever was shown before does not stay beside another row while the next one is looked up.</summary>
    private void ShowBeside(ACommand? show)
    {
        ClosePanes();
        if (show == null) ShowNothing();
        else show.Execute();
    }

    private void ClosePanes()
    {
        ClosePanesAt(ScreenPosition.Left);
        ClosePanesAt(ScreenPosition.Right);
    }

    private static void ShowNothing()
    {
        // Upright there is no room beside the list, so nothing happens there.
        if (ScreenManager.IsLandscape && !IsWritingMail) new OpenMailCommand(MailScreenMode.Empty).Execute();
    }
}
