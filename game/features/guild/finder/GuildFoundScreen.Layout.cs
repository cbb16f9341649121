/*
 * Builds the guild finder: headings, list, search, language picker and the tray for founding a
 * guild. The column constants are shared by the headings and by GuildRow, so moving one shifts
 * both together. BuildLayout also connects the controls to the handlers in the other half of the
 * class, which fills the list through GuildRow.Show and decides when the empty note appears.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class GuildFoundScreen
{
    /// <summary>
    /// The vertical values depend on each other: the list ends at 96 + 704 = 800, which leaves 16
    /// before the search row at 816. Changing one means checking the other.
    /// </summary>
    private const float Left = 48, Width = 852, ListTop = 96, ListHeight = 704, SearchTop = 816;
    // The columns of the list, each up to the next.
    private const float Rank = 14, Names = 128, Members = 496, Honour = 640, End = 806;

    private readonly Backdrop _scene = new() { Shade = 0.2f };
    private readonly RowList<GuildRow> _guildList = new(makesRoomForRail: true);
    private readonly EmptyNote _noMatchingGuildInfo = new(Sign.Guild, "guild_none_open");
    private readonly SearchField _guildSearchInput = new("guild_search");
    private readonly Field _guildNameInput = new("guild_name_hint") { WaitsForButton = true };
    private readonly MainButton _okButton = new("guild_found");
    private readonly LanguagePicker _language = new(AnyLanguage, opensLeft: true);

    protected override StagePage UprightPage => StagePage.Left;

    /// <summary>
    /// The list and the empty note take the same rectangle, and OnOpenScreen shows the note only
    /// when there are no guilds. The language handler is added with +=, so a second call on the
    /// same screen would make it run twice per choice.
    /// </summary>
    protected override Node BuildLayout()
    {
        _guildList.OnItemSelected.Bind(OnGuildClicked);
        _language.Changed += OnLanguageSelected;
        return new Stage(
            _scene, new Signboard(Sign.Guild, "guild_finder_title"), new ExitButton(),
            new Panel(
                Headings().At(Left, 48, Width, 44),
                _guildList.At(Left, ListTop, Width, ListHeight), _noMatchingGuildInfo.At(Left, ListTop, Width, ListHeight),
                _guildSearchInput.Searches(OnSearchClicked).At(Left, SearchTop, 616, 88),
                new Tool(Sign.Search).Tip("lists_search").OnClick(OnSearchClicked).At(Left + 630, SearchTop),
                _language.At(Left + Width - 120, SearchTop - 6),
                Founding().At(Left, 928, Width, 272)).OnColumns(0, 6));
    }

    /// <summary>
    /// The alignment follows the rows: members and honour are set to the right so that titles and
    /// numbers end at the same edge.
    /// </summary>
    private static TableHeader Headings()
    {
        VantorText[] titles =
        [
            InColumn(new Note(), Rank, Names), InColumn(new Note(), Names, Members), InColumn(new Note().ToRight(), Members, Honour),
            InColumn(new Note().ToRight(), Honour, End)
        ];
        return new TableHeader("guild_list_header", titles).With([.. titles]);
    }

    /// <summary>
    /// Leaves Gap.Sign free before the next column. The names column, from 128 to 496, gives a text
    /// 368 wide less that gap.
    /// </summary>
    private static T InColumn<T>(T text, float from, float to, float top = 0) where T : LocaText => text.At(from, top, to - from - Gap.Sign, 44);

    private Tray Founding() => new(
        new Caption("guild_found_title").ToLeft().At(28, 18, 796, 54),
        new Note("guild_found_text").At(28, 72, 796, 44),
        _guildNameInput.OnChange(OnGuildNameChanged).Submits(_okButton).At(28, 146, 420, 92),
        _okButton.OnClick(OnFoundClicked).At(464, 132, 364, 120));

    /// <summary>
    /// One guild in the list, with its name above its leader. Rows are filled again through Show,
    /// so Show has to set each text.
    /// </summary>
    private sealed class GuildRow : VantorMultiTextItem, IGround
    {
        private const float NameSize = 34, SignSize = 38, MembersWidth = 104;

        public GuildRow()
        {
            Row.Dress(this, 84);
            // The members cell starts at 640 - 104 = 536, not at the heading's 496, which gives
            // guild and leader names 40 more.
            float members = Honour - MembersWidth;
            // The order here is the contract with Show: rank, guild, leader, members, honour.
            Texts =
            [
                InColumn(new Caption("", Sizes.Body), Rank, Names - Gap.Sign, 19), InColumn(new Label("", NameSize), Names, members, 0),
                InColumn(new Note(), Names, members, 38), InColumn(new Label().ToRight(), members, Honour, 20),
                InColumn(new Label().ToRight(), Honour, End, 20)
            ];
            this.With(Artwork.Frame("plate").At(Rank, 12, Names - Rank - Gap.Row, 58), new Icon(Sign.Members, SignSize).At(members, 23),
                new Icon(Sign.Honour, SignSize).At(Honour + Gap.Sign, 23)).With([.. Texts]);
        }

        public Roles Roles => Roles.OnWood;

        public void Show(Guild guild)
        {
            // A guild without a known leader still fills its cell, so no name from an earlier
            // guild stays in the row.
            string leader = guild.Leader?.Name ?? "???";
            string[] cells = [guild.Rank.ToNumberString(), guild.Name, leader, guild.MemberCount.ToNumberString(), guild.Honor.ToNumberString()];
            // Pairs by position and stops at the shorter side, so a new column needs an entry both
            // here and in Texts.
            foreach (var (text, cell) in Texts.Zip(cells)) text.Text = cell;
        }
    }
}
