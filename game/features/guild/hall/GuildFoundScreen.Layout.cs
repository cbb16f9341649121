/*
 * Lays out the screen for finding a guild and founding one. The upper part has the ranking with
 * its headings, a search field and a language picker; the tray below takes the name of a new
 * guild. BuildLayout also ties the controls to their handlers, and Heading puts the column titles
 * over the columns of RankView.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class GuildFoundScreen
{
    /// <summary>
    /// The list is exactly six rows high; the search row at 612 has to stay below its end.
    /// </summary>
    private const float Left = 48, Width = 852, ListTop = 96, ListHeight = 6 * RankView.Height;

    private readonly Image _place = new();
    private readonly RowList<RankView> _guildList = new();
    private readonly Image _noMatchingGuildInfo = new() { Enabled = false };
    private readonly Field _guildSearchInput = new("guild_search"), _guildNameInput = new("guild_name_hint") { MaxLength = 20 };
    private readonly MainButton _okButton = new("guild_found");
    private readonly LanguagePicker _language = new(AnyLanguage);

    protected override Node BuildLayout()
    {
        _place.Node.Add(new PictureCache());
        _guildList.ItemSelected.Bind(OnGuildClicked);
        // This adds a handler on each run, so building the layout twice would report one change of
        // language twice.
        _language.Changed += OnLanguageSelected;
        // It takes the same rectangle as the list and stands in for it. Both parts are centred in
        // the width of 852: 336 + 90 and 126 + 300 are both 426.
        _noMatchingGuildInfo.With(new Icon(Sign.Guild, 180) { IsFaded = true }.At(336, 60),
            new Paragraph("guild_none_open", 34) { Role = Role.Quiet }.Centered().At(126, 270, 600, 140));
        // Return in either field calls the same method as the button beside it. The members'
        // heading starts 60 early to have room for its word, and the last one adds 10 to cancel
        // the gap that Heading takes off.
        return new Stage(
            new Backdrop(_place.Fill()) { Picture = { Color = SKColors.Transparent }, Shade = 0.2f },
            new Signboard(Sign.Guild, "guild_finder_title"), new CloseButton().OnClick(OnCloseClicked),
            new Panel(
                Heading("halloffame_rank", RankView.Rank, RankView.Flag), Heading("halloffame_name", RankView.Flag, RankView.Other),
                Heading("halloffame_leader", RankView.Other, RankView.Number),
                Heading("halloffame_members", RankView.Number - 60, RankView.Honour, isNumber: true),
                Heading("halloffame_honour", RankView.Honour, RankView.End + 10, isNumber: true),
                _guildList.At(Left, ListTop, Width, ListHeight), _noMatchingGuildInfo.At(Left, ListTop, Width, ListHeight),
                _guildSearchInput.OnSubmit(_ => OnSearchClicked()).At(Left + 4, 612, 600, 84),
                new Tool(Sign.Search, 84).Tip("lists_search").OnClick(OnSearchClicked).At(Left + 618, 612), _language.At(Left + Width - 124, 604),
                new Tray(
                    new Caption("guild_found_title").ToLeft().At(32, 24, 780, 54),
                    new Paragraph("guild_found_text", 30) { Role = Role.Quiet }.At(32, 88, 788, 180),
                    _guildNameInput.OnChange(OnGuildNameChanged).OnSubmit(_ => OnFoundClicked()).At(32, 318, 440, 92),
                    _okButton.OnClick(OnFoundClicked).At(492, 302, 330, 120)).At(Left, 734, Width, 452)).OnColumns(0, 6));
    }

    /// <summary>
    /// Both edges are measured from the left of the list, as in RankView, and 10 is kept free
    /// before the next column. From 100 to 300 gives a heading at 148 that is 190 wide.
    /// </summary>
    private static Note Heading(string textID, float from, float to, bool isNumber = false)
    {
        var note = isNumber ? new Note(textID).ToRight() : new Note(textID);
        return note.At(Left + from, 46, to - from - 10, 44);
    }
}
