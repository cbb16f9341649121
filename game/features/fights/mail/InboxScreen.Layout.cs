/*
 * Holds the controls of the inbox and builds its stage: a panel with one page per tab, each with a
 * list, a note for when it is empty, and a line of buttons. BuildLayout binds the lists and
 * buttons to the handlers of their tab, and Page places the parts and fills the group at the tab's
 * number. Each list has its own selection, which the handlers of its tab read. Upright the button
 * line is left out and the list grows from 904 to 994 + 100 - 48 = 1046.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class InboxScreen
{
    // Nine rows, and nothing of a tenth.
    private const float Inset = 48, ListWidth = 852, ListHeight = 904, FootTop = 994, FootHeight = 100;

    /// <summary>
    /// The pigeon's top lies at 994 + 100 - 400 = 694, which is 646 below the top of the list. At
    /// about 100 a row, six whole rows fit over it.
    /// </summary>
    private const int RowsOverPigeon = 6;

    private readonly Backdrop _scene = new() { Shade = 0.2f };
    // Upright it sits where a short list leaves room. A wide window has one beside the list.
    private readonly Image _pigeon = new() { PreserveAspect = true, Tint = new(1, 1, 1, 0.3f) };
    private readonly Tabs _tabs = new Tabs("mail_tab_letters", "mail_tab_fights", "mail_tab_friends").WithSigns(Sign.Mail, Sign.Arena, Sign.Friend);
    /// <summary>
    /// Page uses the tab's number as index, so the tab constants must stay within 0 to 2, and a
    /// further tab needs a further group.
    /// </summary>
    private readonly Group[] _pages = [new(), new(), new()];
    private readonly RowList<MessageItem> _mailList = new(makesRoomForRail: true);
    private readonly RowList<CombatItem> _combatList = new(makesRoomForRail: true);
    private readonly RowList<FriendItem> _friendList = new(makesRoomForRail: true);
    /// <summary>
    /// These take the place of the rows: UpdateBattleCount and UpdateFriends show theirs when the
    /// count is 0.
    /// </summary>
    private readonly EmptyNote _emptyMails = new(Sign.Mail, "mail_no_letters"), _emptyBattleLog = new(Sign.Arena, "mail_no_fights"),
        _emptyFriends = new(Sign.Friend, "mail_no_friends");

    private readonly WoodButton _mailWrite = new("mail_write", Sign.Write), _mailDelete = new("mail_burn_all") { Destroys = true };
    private readonly WoodButton _showCombatButton = new("mail_watch"), _fortressRevengeButton = new("revenge");
    private readonly WoodButton _friendMailWrite = new("mail_write", Sign.Write), _friendRemoveButton = new("mail_remove_friend") { Destroys = true };
    private readonly Tool _combatDelete = new(Sign.Bin, 96);
    private readonly Caption _mailCount = new Caption().ToRight(), _combatCount = new Caption("", 34).ToRight();

    /// <summary>
    /// The counts of letters and pins grow into the rest of their button line. The friends have no
    /// count, so a spring pushes the remove button to the far end.
    /// </summary>
    protected override Node BuildLayout()
    {
        _mailList.OnItemSelected.Bind(OnMailSelectionChanged);
        _combatList.OnItemSelected.Bind(OnCombatSelectionChanged);
        _friendList.OnItemSelected.Bind(OnFriendSelectionChanged);
        // The pigeon is the first child, so the pages lie over it. It is centred on the list: 48 +
        // (852 - 540) / 2 = 204 from the left.
        var panel = new Panel(
            _pigeon.At(Inset + (ListWidth - 540) / 2, FootTop + FootHeight - 400, 540, 390),
            Page(MailTab, _mailList, _emptyMails,
                _mailWrite.OnClick(OnNewMessageClicked), _mailDelete.OnClick(OnDeleteAllMessagesClicked), _mailCount.Grows()),
            Page(BattlesTab, _combatList, _emptyBattleLog,
                _showCombatButton.OnClick(OnViewCombatLogClicked), _fortressRevengeButton.OnClick(OnRevengeAttackFortressClicked),
                _combatDelete.Tip("mail_forget_fight").OnClick(OnDeleteCombatLogClicked), _combatCount.Tip("mail_pinned").Grows()),
            Page(FriendsTab, _friendList, _emptyFriends,
                _friendMailWrite.OnClick(OnNewMailToFriendClicked), Flow.Spring(), _friendRemoveButton.OnClick(OnRemoveFriend)));
        return new Stage(
            _scene,
            new Signboard(Sign.Mail, "mail_title"),
            new ExitButton(),
            _tabs.OnChange(OnTabClicked).At(630, 172, 880, 92),
            panel.OnColumns(0, 6, top: 248));
    }

    /// <summary>Upright, a row opens its letter or its menu and the rest is in the bar, so the list takes the room of its buttons.</summary>
    private Group Page(int tab, Component list, EmptyNote empty, params ReadOnlySpan<Node> buttons) => _pages[tab].Fill().With(
        list.At(Inset, Inset, ListWidth, ScreenManager.IsPortrait ? FootTop + FootHeight - Inset : ListHeight),
        empty.At(Inset + 80, Inset, ListWidth - 160, ListHeight),
        new Line(buttons).Apart(Gap.Sign).At(Inset, FootTop, ListWidth - Gap.Sign, FootHeight).WideOnly());
}
