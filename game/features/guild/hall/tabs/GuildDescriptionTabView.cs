/*
 * Shows a guild's description, which the leader of the own guild may edit, and its tournament
 * standing below it. Setup is the way in: it stores the guild, sets the field's rights and text,
 * and hands over to SetGuildTournament, which chooses between a rank button, a final rank and
 * neither, then calls Place. Ranks and icons can arrive after Setup has returned, so their
 * callbacks check that the view still exists before they draw.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What the guild says about itself, and its place in the tournament.</summary>
public sealed class GuildDescriptionTabView : Component
{
    private const float Frame = 24, Inset = 28, RankHeight = 88, ToolSize = 88, LettersSize = 34, LineHeight = 46.3f, BelowLines = 8;

    // The best first.
    private static readonly GuildSpecialFlags[] Brackets =
        [GuildSpecialFlags.GuildTournamentGold, GuildSpecialFlags.GuildTournamentSilver, GuildSpecialFlags.GuildTournamentBronze];

    private readonly Field _description = new("guild_words_hint") { IsMultiLine = true, MaxLength = Writing.LongestText };
    private readonly ScrollRail _rail = new();
    private readonly Board _sheet;
    private readonly WoodButton _rankButton = new("", Sign.Tournament);
    private readonly Tray _finalRank = new();
    private readonly Image _finalRankBanner = new(), _finalRankIcon = new();
    private readonly Caption _finalRankText = new();
    private readonly Tool _write = new(Sign.Write);

    private Guild? _guild;

    public GuildDescriptionTabView()
    {
        _description.BackgroundImage!.Enabled = false;
        _description.Margins = new(Gap.Sign, 0, 30, 0);
        _description.VerticalBar = _rail;
        _description.EndedEdit.Bind(OnDescriptionEndEdit);
        _finalRank.With(_finalRankBanner.Fill(), _finalRankIcon.At(28, -10, 104, 104), _finalRankText.Fill(150, 0, 70, 4));
        _description.Label.Size = _description.Placeholder.Size = LettersSize;
        this.With(_sheet = new Board(new Card(_description.With(_rail.Hidden()), _rankButton.OnClick(OnRankClicked), _finalRank,
            _write.Tip("guild_words_write").OnClick(_description.FocusInstantly)).Fill(Frame)));
    }

    private static GameModel GameModel => GameModelManager.CurrentGameModel;

    public void Setup(Guild guild)
    {
        // A refresh of the same guild keeps the reader's place in the text.
        if (_guild != guild) _description.ResetScrollPosition();
        _guild = guild;
        bool canWrite = guild is { IsOwnGuild: true, OwnMember.Rank: GuildRankType.Leader };
        _description.IsReadOnly = !canWrite;
        // What others read begins behind the first mark, and a second one is theirs.
        _description.Paint = guild.IsOwnGuild ? PaintMark : null;
        _description.HintID = canWrite ? "guild_words_hint" : "guild_words_none";
        _write.Shown = canWrite;
        // Nobody's words vanish under his pen because somebody else has paid into the treasure.
        if (!_description.IsEditing)
            _description.SetSilently(TagStripper.StripBadTags(guild.IsOwnGuild ? guild.Description : guild.PublicDescription.TrimStart()));
        SetGuildTournament(guild);
    }

    protected override void OnResized() => Place();

    private void OnDescriptionEndEdit(string text)
    {
        // Checked again because the rank may have changed since Setup opened the field for
        // writing.
        if (_guild is { IsOwnGuild: true, OwnMember.Rank: GuildRankType.Leader }) new GuildChangeDescriptionCommand(text).TryExecute();
    }

    private void SetGuildTournament(Guild guild)
    {
        var tournament = GameModel.GuildTournament;
        bool isOn = tournament.IsActive || tournament.IsInClaimPhase;
        // The first flag in the list wins: silver alone gives index 1 and so bracket 2. While the
        // tournament runs or prizes are claimed it stays -1, so button and final rank are never
        // shown together.
        int bracket = isOn ? -1 : Array.FindIndex(Brackets, flag => guild.SpecialFlags.HasFlag(flag));
        _rankButton.Shown = isOn;
        _finalRank.Shown = bracket >= 0;
        if (bracket >= 0) ShowFinalRank(bracket + 1);
        // Needed here because Place reads which of the two is shown, and before the return so that
        // it runs in both cases.
        Place();
        if (!isOn) return;
        SetRankText("...");
        // A rank at hand is shown at once; otherwise the dots stay until Show is called with the
        // answer.
        if (GameModel.Ranking.GuildTournament.TryGetRank(guild.Name, Show, out var known)) Show(known);

        void Show(GuildTournamentRank? entry)
        {
            // By the time of the answer the view may show another guild or the tournament may be
            // over; _guild is read now, so a late rank of the former guild is dropped.
            if (entry != null && !IsGone && entry.GuildName == _guild?.Name && (tournament.IsActive || tournament.IsInClaimPhase))
                SetRankText(entry.Rank.ToNumberString());
        }
    }

    /// <summary>The mark before what everybody may read is no word of the guild's, so it is quiet. On a line of its own it parts the two.</summary>
    private static string PaintMark(string words)
    {
        int mark = words.IndexOf(Guild.PublicMark, StringComparison.Ordinal), end = mark + Guild.PublicMark.Length;
        if (mark < 0) return words;
        // With ab, a line break, the mark and another line break, the mark is at 3 and both
        // neighbours are breaks, so it is centred; inside a line it is only coloured. The tests
        // for start and end keep the index in range.
        bool isAlone = (mark == 0 || words[mark - 1] == '\n') && (end == words.Length || words[end] == '\n');
        string quiet = $"<color=#{Roles.OnParchment.Quiet:X6}70>{Guild.PublicMark}</color>";
        return $"{words[..mark]}{(isAlone ? $"<align=\"center\">{quiet}</align>" : quiet)}{words[end..]}";
    }

    private void ShowFinalRank(int bracket)
    {
        // Several guilds can share a cup, and only the best of them stands where its number says.
        _finalRankText.Text = GameModel.GuildTournament.Brackets.Find(known => known.Number == bracket) is { Size: > 1 } shared
            ? LocaProvider.Localize("gt_rank_among", shared.RankEnd.ToNumberString())
            : LocaProvider.Localize("gt_rank_final", bracket.ToNumberString());
        var showIcon = _finalRankIcon.Expect();
        ContentManager.LoadContent<GTRankingSprites>(() =>
        {
            // Loading can outlast the view or end without sprites; then the banner stays as it
            // was.
            if (IsGone || ContentManager.GetContent<GTRankingSprites>() is not { } sprites) return;
            _finalRankBanner.Sprite = sprites.RankingFinalBanner;
            showIcon(sprites.GetBracketIcon(bracket));
        });
    }

    private void SetRankText(string rank) =>
        _rankButton.Show(GameModel.GuildTournament.IsActive ? "gt_rank_current" : "gt_rank_final", rank.MakeYellow());

    private void OnRankClicked() => new StartGuildTournamentCommand(showGuild: _guild?.Name ?? "").Execute();

    /// <summary>The place in the tournament stands at the foot, beside the pen.</summary>
    private void Place()
    {
        bool hasRank = _rankButton.Shown || _finalRank.Shown;
        float width = Rect.Width - 2 * (Frame + Inset), pen = _write.Shown ? ToolSize + Gap.Row : 0, height = Rect.Height;
        _sheet.At(0, 0, Rect.Width, height);
        float foot = height - 2 * Frame - Inset;
        // No line is cut in two above the rank.
        float lines = MathF.Floor((foot - RankHeight - Gap.Row) / LineHeight);
        // With 520 left above the rank, 520 / 46.3 gives 11 whole lines, so the field is 11 * 46.3
        // + 8 = 517.3 high. It keeps the full width, as the pen then stands beside the rank.
        if (hasRank) _description.At(Inset, Gap.Row, width, lines * LineHeight + BelowLines);
        else _description.At(Inset, Inset, width - pen, foot - Inset);
        _rankButton.At(Inset, foot - RankHeight, width - pen, RankHeight);
        _finalRank.At(Inset, foot - RankHeight, width - pen, RankHeight);
        _write.At(Inset + width - ToolSize, foot - ToolSize);
    }
}
