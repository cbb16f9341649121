/*
 * Runs the tab of all guilds: it lays out rows and bracket bands, asks the ranking for entries and
 * searches in it. OnGuildsClicked sets up the list and then scrolls by way of the search.
 * UpdateGuildsTab first renews the cached row offsets if the brackets have changed, then places
 * the bands, then redraws the rows, since both read those offsets. List indices count from 0 and
 * places from 1, so each crossing adds or takes one.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The tab of all guilds: a list of any length under the bands of the brackets, whose rows ask for their entries as they come.</summary>
public sealed partial class GuildTournamentRankingScreen
{
    private const int ChecksWithoutKeysAfterSearch = 5;

    private readonly List<GuildTournamentBracketItem> _bracketItems = [];
    // The top of every row that belongs to a bracket.
    private float[]? _guildOffsets;
    /// <summary>
    /// The number of brackets when _guildOffsets was filled. Together with the length of the array
    /// it tells UpdateGuildsTab whether the cache is stale.
    /// </summary>
    private int _bracketsInOffsets;

    private static GTRankingSprites RankingSprites => ContentManager.GetContent<GTRankingSprites>()!;
    /// <summary>
    /// The list reaches at least to the last place with a reward: 40 guilds and brackets up to
    /// place 50 make 50 rows, the last ten vacant.
    /// </summary>
    private int GuildCount => (int)Math.Max(Ranking.HasForeignSize ? 0 : Ranking.MaxRank, Tournament.HighestBracketRank);
    /// <summary>
    /// The one more is the band over the guilds that get nothing.
    /// </summary>
    private float AllHeaders => GuildTournamentBracketItem.Height * (Tournament.Brackets.Count + 1);

    public void OnGuildsClicked()
    {
        SetupGuildsList();
        if (!Ranking.HasForeignSize) OnSearchClicked();
        else Ranking.Renew(Tournament.Rank, _ =>
        {
            // The answer may come after the player has left the screen or changed the tab, and
            // must not scroll then.
            if (Visible && _tabController.Tab == GuildsTab) OnSearchClicked();
        });
    }

    public void SetupGuildsList()
    {
        (_guildList.GetCount, _guildList.GetY, _guildList.GetListHeight) = (() => GuildCount, GuildListGetY, GuildListGetHeight);
        _guildList.GetData = index =>
        {
            // An entry that has grown old is shown until the new one is there.
            Ranking.TryGetRank(index + 1, null, out var entry);
            // May be null while the entry is awaited. The list renders null entries, so UpdateItem
            // still gets the row and can show dots.
            return entry;
        };
        _guildList.UpdateItemAction = (index, row, entry) =>
            ((GuildTournamentGuildItem)row).UpdateItem(index + 1, (GuildTournamentRank?)entry, GameModel);
        UpdateGuildsTab();
    }

    public void UpdateGuildsTab()
    {
        // The brackets may come with the first page of the ranking.
        if (_guildOffsets?.Length != Tournament.HighestBracketRank || _bracketsInOffsets != Tournament.Brackets.Count) CacheGuildBracketData();
        SetupGuildBrackets();
        _guildList.ForceUpdateList();
        // Whoever has left his guild knows its place for a while.
        long rank = HasOwnGuild ? Tournament.Rank : 0;
        var bracket = Tournament.GetBracketOfRank((int)rank);
        _ownRewardIcon.Shown = bracket != null;
        // A rank of 0, or one below all rewards, may have no bracket; the icon is then hidden and
        // its sprite left alone.
        if (bracket != null) _ownRewardIcon.Sprite = RankingSprites.GetBracketIcon(bracket.Number);
        _titleText.Text = rank > 0 ? LocaProvider.Localize("gt_own_rank", rank.ToNumberString()) : LocaProvider.Localize("gt_unranked");
        // Reads whether the icon is shown, so it has to come after that is settled.
        PlaceHead();
    }

    public void CacheGuildBracketData()
    {
        // The walk below needs the brackets in order of RankStart, as it stops at the first one
        // that starts later.
        var brackets = Tournament.Brackets;
        (_guildOffsets, _bracketsInOffsets) = (new float[Tournament.HighestBracketRank], brackets.Count);
        for (int row = 0, headers = 0; row < _guildOffsets.Length; row++)
        {
            while (headers < brackets.Count && brackets[headers].RankStart <= row + 1) headers++;
            // Each row is pushed down by the bands above it. With brackets from places 1, 2 and 4
            // and a row height h, the tops are 78, h + 156, 2h + 156 and 3h + 234.
            _guildOffsets[row] = _guildList.ItemHeight * row + GuildTournamentBracketItem.Height * headers;
        }
    }

    /// <summary>
    /// Rows below the brackets, or all rows while nothing is cached, have every band above them.
    /// With three brackets up to place 50, index 50 lies at 50h + 312. An index of -1 gives -h,
    /// which SetupGuildBrackets needs when there are no brackets.
    /// </summary>
    public float GuildListGetY(int index) => index < 0 ? _guildList.ItemHeight * index
        : index < _guildOffsets?.Length ? _guildOffsets[index]
        : _guildList.ItemHeight * index + AllHeaders;

    public float GuildListGetHeight() => _guildList.ItemHeight * GuildCount + AllHeaders;

    public void SetupGuildBrackets()
    {
        var brackets = Tournament.Brackets;
        // Makes one band more than there are brackets, for the end. Bands are kept for reuse, and
        // those left over are hidden at the bottom of this method.
        while (_bracketItems.Count <= brackets.Count)
        {
            _bracketItems.Add(new GuildTournamentBracketItem());
            _guildList.Content.AddChild(_bracketItems[^1]);
        }
        // Each band sits 78 above the first row of its bracket, so the first one lies at 0.
        for (int i = 0; i < brackets.Count; i++)
            _bracketItems[i].Setup(brackets[i], GuildListGetY(brackets[i].RankStart - 1) - GuildTournamentBracketItem.Height, RankingSprites);
        bool hasEnd = Tournament.HighestBracketRank < Ranking.MaxRank;
        // Directly under the last row with a reward: in the example of 50 places at 50h + 234,
        // with row 50 following 78 lower. Without brackets it comes to -h + h = 0, the top of the
        // list.
        if (hasEnd) _bracketItems[brackets.Count].SetupEnd(GuildListGetY(Tournament.HighestBracketRank - 1) + _guildList.ItemHeight, RankingSprites);
        for (int i = 0; i < _bracketItems.Count; i++) _bracketItems[i].Shown = i < brackets.Count + (hasEnd ? 1 : 0);
    }

    /// <summary>For a place, a name, or without either for the own guild.</summary>
    public void OnSearchClicked()
    {
        InputHandler.IgnoreKeysTimer = ChecksWithoutKeysAfterSearch;
        // Blanks alone count as empty. A whole number from 1 up is a place; everything else, "0"
        // included, is looked up as a name.
        string text = _guildSearchInput.Value.Trim();
        if (text.Length == 0)
        {
            ScrollToOwnGuild();
            // The list has already moved to the rank known so far, and moves again when the answer
            // comes. A rank of 0 asks for the first place.
            Ranking.TryGetRank(Math.Max(1, Tournament.Rank), _ => ScrollToOwnGuild(), out _);
        }
        else if (long.TryParse(text, out long rank) && rank >= 1)
        {
            // With 40 guilds a search for 900 ends at 40. While MaxRank is still 0 there is
            // nothing to limit by, and the number goes out as typed.
            Ranking.TryGetRank(Ranking.MaxRank > 0 ? Math.Min(rank, Ranking.MaxRank) : rank, ScrollToRank, out var known);
            ScrollToRank(known);
        }
        else if (Ranking.TryGetRank(text, OnGuildFound, out var known)) ScrollToRank(known);
    }

    public void ScrollToRank(GuildTournamentRank? entry)
    {
        // Null means not known yet or not found. Callers pass on whatever they have, and the list
        // then stays where it is.
        if (entry == null) return;
        _guildSearchInput.Found();
        _guildList.ScrollToIndex((int)entry.Rank - 1);
    }

    /// <summary>The field raises the keyboard of a phone.</summary>
    public void StartMobileSearch()
    {
        _guildSearchInput.SetSilently("");
        _guildSearchInput.FocusInstantly();
    }

    public void OnRewardClicked() => Ask(new GroupTournamentPreviewRequest(), OnRewardPreviewReceived);

    private static void OnRewardPreviewReceived(Response response)
    {
        if (response.Success)
            new OpenDialogAction<NullScreenProperties>(ScreenType.GuildTournamentRewardPreview, NullScreenProperties.Properties).Execute();
    }

    private void OnGuildFound(GuildTournamentRank? entry)
    {
        // Says nothing if the player has left the page meanwhile. A lost answer does not prove
        // that the guild is missing, so the floating text is held back, though the field is still
        // marked.
        if (entry == null && _guildsPage.IsShown)
        {
            if (!Ranking.IsAnswerLost)
                FloatingTextManager.CreateLocalized(_guildList, "gt_guild_not_found")?.Text.Color = ColorProvider.FontColors.Error;
            _guildSearchInput.NotFound();
        }
        ScrollToRank(entry);
    }

    private void ScrollToOwnGuild() => _guildList.ScrollToIndex((int)Math.Max(0, Tournament.Rank - 1));

    private void OnGuildRankingChanged()
    {
        // Nothing is lost on the other tab, as OnGuildsClicked draws the whole list anew.
        if (_tabController.Tab == GuildsTab) UpdateGuildsTab();
    }
}
