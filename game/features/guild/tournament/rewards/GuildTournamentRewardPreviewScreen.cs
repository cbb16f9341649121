/*
 * Lists the tournament's brackets with their rewards and brings the own guild's into view.
 * OnOpenScreen computes it all from the current rank, and nothing is listened to, so an open list
 * stays as it was.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What each bracket gets in the end. That of the own guild is lit, and stands in the middle.</summary>
public sealed class GuildTournamentRewardPreviewScreen : AHZScreen<NullScreenProperties>
{
    private const float MostHeight = 780;

    private readonly RowList<GuildTournamentRewardPreviewItem> _items = new(makesRoomForRail: true);

    public override ScreenType Type => ScreenType.GuildTournamentRewardPreview;

    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentManager.IdentifierHelper(typeof(GTRankingSprites))];

    protected override Node BuildLayout()
    {
        var dialog = Dialog.Middle("gt_rewards", [new Paragraph("gt_rewards_text").Centered(), new Board().Holding(_items)]).OfScene();
        dialog.Width = StageGrid.Span(8);
        return dialog;
    }

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        var tournament = GameModel.GuildTournament;
        GuildTournamentBracket[] brackets = [.. tournament.Brackets];
        // Turns the bracket number, counted from 1, into an index from 0: bracket 3 gives 2, which
        // needs the brackets to be in order of their numbers. Without a bracket the result is -1,
        // which lights no row and, by the Math.Max below, scrolls to the top.
        int own = tournament.GetBracketOfRank((int)tournament.Rank)?.Number - 1 ?? -1;
        var sprites = ContentManager.GetContent<GTRankingSprites>()!;
        // As high as its rows, but at most 780; what is beyond that has to be scrolled to.
        _items.High(Math.Min(_items.ItemHeight * brackets.Length, MostHeight));
        _items.Show(brackets.Length, (item, index) => item.Setup(brackets[index], sprites, isHighlighted: index == own));
        _items.ScrollToIndex(Math.Max(0, own));
    }
}
