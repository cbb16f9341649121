/*
 * Builds the page that the halls of fame share: tabs above one panel with headings, lists, search
 * and foot button. BuildLayout gets the tabs from the subclass through MakeTabs and keeps them in
 * _pages, by whose order ShowTab and ActiveController later find a list. The lists lie on one
 * another in the same place, and ShowTab leaves one of them shown.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public abstract partial class AHallOfFameScreen
{
    private const float ListLeft = 48, ListTop = 96, FootTop = 1016, FootHeight = 88, ButtonWidth = 330, TabWidth = 180;

    private readonly Image _place = new();
    private readonly Choice _worlds = new("halloffame_this_world", "halloffame_all_worlds");
    private readonly Note _numberHeading = new Note().ToRight();
    private readonly SearchField _search = new("halloffame_search");
    /// <summary>
    /// Empty until BuildLayout has run. ActiveController indexes it, so asking for the open list
    /// earlier would throw.
    /// </summary>
    private RankingTab[] _pages = [];
    private Tabs _tabs = new();

    /// <summary>Stands beside the search in a wide window.</summary>
    protected abstract Component FootButton();

    protected override Node BuildLayout()
    {
        _place.Node.Add(new PictureCache());
        _pages = MakeTabs();
        _tabs = new Tabs([.. _pages.Select(page => page.TitleID)]);
        // Button and page are paired by position. OnTabClicked puts the mark back on the open tab
        // before it calls the page's own action.
        foreach (var (button, page) in _tabs.TabButtons.Zip(_pages)) button.Clicked.Bind(() => OnTabClicked(page));

        // The list of all worlds opens nobody beside it, so a wide window gives it more room.
        var (first, columns) = IsGlobal && ScreenManager.IsLandscape ? (2, 8) : (0, 6);
        float width = StageGrid.Span(columns) - 2 * ListLeft;
        // Upright, the field keeps 4 free on either side. Wide, the 118 covers what stands before
        // the foot button: the tool begins at searchWidth + 14 and takes 88, which leaves a gap of
        // 16.
        float searchWidth = ScreenManager.IsPortrait ? width - 8 : width - ButtonWidth - 118;
        var panel = new Panel(
            Heading(new Note("halloffame_rank"), RankColumns.Rank, RankColumns.Name),
            Heading(new Note("halloffame_name"), RankColumns.Name, RankColumns.Number - 100),
            Heading(_numberHeading, RankColumns.Number - 100, RankColumns.Honour),
            Heading(new Note("halloffame_honour").ToRight(), RankColumns.Honour, RankColumns.End),
            _search.At(ListLeft + 4, FootTop, searchWidth, FootHeight),
            new Tool(Sign.Search, FootHeight).Tip("lists_search").OnClick(OnSearchClicked).At(ListLeft + searchWidth + 14, FootTop).WideOnly(),
            FootButton().At(ListLeft + width - ButtonWidth, FootTop - 6, ButtonWidth, 100).WideOnly());
        // Upright, to leave the field is to search, and there would be no way out of it.
        if (ScreenManager.IsLandscape) foreach (var page in _pages) (page.List.OnFound, page.List.OnNotFound) = (_search.Found, _search.NotFound);
        foreach (var page in _pages) panel.With(page.List.At(ListLeft, ListTop, width, RankColumns.ListHeight));
        return new Stage(
            new Backdrop(_place.Fill()) { Picture = { Color = SKColors.Transparent }, Shade = 0.2f },
            new Signboard(Sign.HallOfFame, "halloffame_title"),
            _worlds.OnChange(_ => HOFSwitchButtonClicked()).At(1740, 46, 600, 88).WideOnly(),
            new ExitButton(),
            _tabs.At(StageGrid.X(first) + 30, 172, TabWidth * _pages.Length, Tabs.Height),
            panel.OnColumns(first, columns, top: 248));

        Note Heading(Note note, float from, float to)
        {
            // The columns count from the edge of the list, so ListLeft is added below to place
            // them in the panel.
            var column = RankColumns.Between(from, to, width - ScrollRail.Room);
            return note.At(ListLeft + column.Left, 46, column.Width, 44);
        }
    }
}
