/*
 * Builds the ranking screen: one panel that holds the head with title and time, and both pages on
 * top of each other. GuildsPage and OwnGuildPage fill the stages kept in the fields, so that the
 * other parts of the class can ask which one is shown. The head is shared, and its place depends
 * on page, cup and time. Whoever changes one of these has to call PlaceHead afterwards.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class GuildTournamentRankingScreen
{
    /// <summary>
    /// Both lists start at ListTop. The guilds end at 994, 16 above the search field; the members
    /// end at 690, 12 above the heading of the chests.
    /// </summary>
    private const float Inset = 50, Inner = 848, PanelTop = 248, ListTop = 162;

    private readonly Backdrop _scene = new() { Shade = 0.5f };
    private readonly Tabs _tabController = new Tabs("gt_tab_guilds", "gt_tab_own_guild").WithSigns(Sign.List, Sign.Guild);
    private readonly Caption _titleText = new Caption("", 42).ToLeft();
    private readonly Note _timeRemainingText = new Note("time_remaining").After(Sign.Clock);

    private readonly Stage _guildsPage = new();
    private readonly Image _ownRewardIcon = new();
    /// <summary>
    /// Null entries are rendered so that places without a known guild still get a row. Rows are put
    /// before the bands among the children, so that the bands cover them as they pass.
    /// </summary>
    private readonly RowList<GuildTournamentGuildItem> _guildList = new(makesRoomForRail: true)
    {
        RenderNullEntries = true, AddItemsAsFirstSibling = true
    };
    private readonly SearchField _guildSearchInput = new("lists_search");

    private readonly Stage _ownGuildPage = new();
    private readonly Caption _scoreText = new Caption("", Sizes.Ribbon).ToRight();
    private readonly RowList<GuildTournamentMemberItem> _memberList = new(makesRoomForRail: true);
    /// <summary>
    /// The index is the type of the chest, and the loops over this array pass it on as such.
    /// </summary>
    private readonly GuildTournamentDailyChest[] _chests = [new(), new(), new()];
    /// <summary>
    /// Takes a share from 0 to 1, not points; UpdateDailyProgressBar does the division.
    /// </summary>
    private readonly Bar _progressBar = new(Dye.Ochre) { Max = 1 };
    private readonly Image _rewardImage = new();
    private readonly WoodButton _claimDailyRewardButton = new("gt_collect");

    protected override StagePage UprightPage => StagePage.Left;

    protected override Node BuildLayout() => new Stage(
        _scene,
        new Signboard(Sign.Tournament, "event_name_gt"),
        _tabController.At(StageGrid.X(0) + 60, PanelTop - 76, 700, Tabs.Height).OnChange(OnTabChanged),
        new Panel(_titleText, _timeRemainingText, GuildsPage(), OwnGuildPage()).OnColumns(0, 6, PanelTop),
        new ExitButton());

    private Stage GuildsPage() => _guildsPage.With(
        _ownRewardIcon.At(Inset, 56, 92, 92),
        new SmallButton("gt_rewards", Sign.Chest).At(638, 58, 260, 88).OnClick(OnRewardClicked),
        _guildList.At(Inset, ListTop, Inner, 832),
        _guildSearchInput.Searches(OnSearchClicked).At(Inset, 1010, 744, 88),
        new Tool(Sign.Search).At(810, 1010).Tip("lists_search").OnClick(OnSearchClicked));

    private Stage OwnGuildPage()
    {
        // Both tooltips are given the method and not a finished text, so that they can tell the
        // points and rewards of the moment.
        _progressBar.Node.Add(new ToolTip { GetText = GetDailyBarTooltip });
        _rewardImage.Node.Add(new ToolTip { GetText = GetNextRewardTooltip });
        return _ownGuildPage.With(
            _scoreText.At(630, 54, 260, 96),
            _memberList.At(Inset, ListTop, Inner, 528),
            new Heading("gt_todays_chests").At(Inset, 702, Inner, 50),
            new Columns(_chests[0], _chests[1], _chests[2]).At(Inset, 758, Inner, GuildTournamentDailyChest.Height),
            _progressBar.At(Inset, 1018, 470, 58),
            _rewardImage.At(490, 996, 108, 92),
            _claimDailyRewardButton.At(618, 998, 280, 100).OnClick(OnClaimDailyRewardClicked));
    }

    /// <summary>The title makes room for the cup before it and for the time below it.</summary>
    private void PlaceHead()
    {
        // The title starts at 158 beside the cup (50 + 92 and a gap of 16), else at 58. The width
        // makes up for it, 466 or 566, so that it ends at 624 either way, short of the rewards
        // button at 638 and the score at 630.
        float left = _guildsPage.Shown && _ownRewardIcon.Shown ? 158 : Inset + 8, width = 624 - left;
        // With the time shown the title fills 54 to 110, where the time begins; alone it moves 20
        // down.
        _titleText.At(left, _timeRemainingText.Shown ? 54 : 74, width, 56);
        _timeRemainingText.At(left, 110, width, 40);
    }
}
