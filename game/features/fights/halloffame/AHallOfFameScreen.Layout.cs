namespace VantorGames.HarnockAndZindle.View.Screens;

public abstract partial class AHallOfFameScreen
{
    private const float ListLeft = 48, ListTop = 96;

    private readonly Image _place = new();
    private readonly HallOfFame[] _halls;
    private readonly Tabs _tabs;
    private readonly Choice _worlds = new("halloffame_this_world", "halloffame_all_worlds");
    private readonly Note _otherHeading = new(), _numberHeading = new Note().ToRight();
    private readonly Field _search = new("halloffame_search");
    private readonly bool _isGlobal;

    protected AHallOfFameScreen(HallOfFame[] halls, bool isGlobal)
    {
        (_halls, _isGlobal, Active) = (halls, isGlobal, halls[0]);
        _tabs = new Tabs([.. halls.Select(hall => hall.TabID)]);
    }

    protected override Node BuildLayout()
    {
        _place.Node.Add(new PictureCache());
        _worlds.SetSelectionOption(_isGlobal ? 1 : 0);
        // Beside the best of all worlds there is nobody to be looked at, so they have more room.
        var (first, columns) = _isGlobal ? (2, 8) : (0, 6);
        float width = StageGrid.Span(columns) - 2 * ListLeft;
        var panel = new Panel(
            Heading(new Note("halloffame_rank"), RankView.Rank, RankView.Flag),
            Heading(new Note("halloffame_name"), RankView.Flag + 10, RankView.Other),
            Heading(_numberHeading, RankView.Number - 30, RankView.Honour),
            Heading(new Note("halloffame_honour").ToRight(), RankView.Honour, RankView.End + 10),
            _search.OnSubmit(_ => OnSearchClicked()).At(ListLeft + 4, 1016, width - 448, 84),
            new Tool(Sign.Search, 84).Tip("lists_search").OnClick(OnSearchClicked).At(ListLeft + width - 434, 1016),
            Foot().At(ListLeft + width - 330, 1008, 330, 100));
        foreach (var hall in _halls) panel.With(hall.List.At(ListLeft, ListTop, width, 11 * RankView.Height));
        return new Stage(
            new Backdrop(_place.Fill()) { Picture = { Color = SKColors.Transparent }, Shade = 0.2f },
            new Signboard(Sign.HallOfFame, "halloffame_title"),
            _worlds.OnChange(_ => Switch()).At(1740, 46, 600, 88),
            new CloseButton().OnClick(OnCloseClicked),
            _tabs.OnChange(OnTabClicked).At(StageGrid.X(first) + 30, 172, 180 * _halls.Length, 92), panel.OnColumns(first, columns, top: 248));

        Note Heading(Note note, float from, float to)
        {
            RankView.Put(note, width, from, to, 0, 44);
            return note.At(note.Rect.Position.X - note.Rect.Width / 2 + ListLeft, 46);
        }
    }

    /// <summary>What can be done with the list besides searching.</summary>
    protected virtual Component Foot() => new WoodButton("halloffame_find_me").OnClick(FindMe);
}
