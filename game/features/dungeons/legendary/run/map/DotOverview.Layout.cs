/*
 * Builds the two layouts of the map and places its cards, glows and chains. CreateCards makes them
 * for a number of floors, and HangCards then derives each place and size from RowPosition, so it
 * has to run again whenever that moves. The scroll view moves only the empty _row; the cards are
 * not its children but follow its position through HangCards. Upright and wide screens share the
 * same parts and differ in their arrangement.
 */
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// Each floor hangs deeper than the last, and the one that is looked at is larger. Upright, that one is in the middle and the finger pulls
/// the chain.
/// </summary>
public sealed partial class DotOverview
{
    private const float CardsTop = 190, FootTop = 1128, Link = 48, Descent = 70, LowCard = 690, Widening = 144, Halo = 240;
    private const float UprightCard = 640, UprightStep = UprightCard + 70, UprightCardsTop = 166, UprightStatsTop = 902, UprightFootTop = 1240;

    private readonly Backdrop _ground = new(Drift.Fireflies());
    private readonly Signboard _subTitle = new(Sign.Dungeons);
    private readonly GemOfFateBar _gemOfFateBar = new(OnGemOfFateClicked);
    private readonly DungeonMapStats _stats = new();
    private readonly Image _modeIcon = new();
    private readonly Caption _modeName = new();
    private readonly MainButton _enterButton = new(DotLocaConstants.DOT_ENTER);
    private readonly WoodButton _phantomButton = new("dot_map_back");
    private readonly Stage _chainLayer = new(), _cardContainer = new();
    private readonly Node _row = new() { Name = "row" };
    private readonly VantorScrollRect _cardScrollRect;
    private Image[] _chains = [];

    public DotOverview()
    {
        // The order sets what covers what: the transparent image takes hits behind the cards, and
        // the chain layer lies between it and the cards.
        var view = new Stage(_row, new Image { Color = SKColors.Transparent, TakesHits = true }.Fill(), _chainLayer, _cardContainer);
        (_row.Rect.AnchorMin, _row.Rect.AnchorMax, _row.Rect.Pivot) = (new(0, 0), new(0, 1), new(0, 0.5f));
        // Only an upright screen can be dragged; on a wide one all the cards fit side by side.
        _cardScrollRect = new VantorScrollRect(view, _row) { Horizontal = ScreenManager.IsPortrait, Vertical = false, HasInertia = false }.With(view);
    }

    protected override VantorScrollRect CardScroll => _cardScrollRect;
    protected override Tool LeftArrow { get; } = new(Sign.Previous, ScreenManager.IsPortrait ? 96 : 72);
    protected override Tool RightArrow { get; } = new(Sign.Next, ScreenManager.IsPortrait ? 96 : 72);

    protected override Node BuildLayout()
    {
        BindRow();
        var mode = new SideBySide(_modeIcon.Sized(76, 76), _modeName).Apart(Gap.Sign);
        var wayOn = new Column(_enterButton.OnClick(OnEnterButtonClicked), _phantomButton.OnClick(OnPhantomButtonClicked)) { Along = Align.Center };
        if (ScreenManager.IsPortrait)
            return new Stage(
                _ground, _cardScrollRect.At(StageGrid.Middle - Upright.Width / 2, UprightCardsTop, Upright.Width,
                    UprightStatsTop - UprightCardsTop - 12),
                RunHead.Of(Artwork.Frame("plate").With(mode.Fill()).Sized(300, RunHead.Height), Flow.Spring(), _gemOfFateBar),
                _stats.OnPage(UprightStatsTop, UprightStatsTop + DungeonMapStats.UprightHeight),
                new Board(new Line(LeftArrow, wayOn.Grows(), RightArrow).Fill(36, 24, 36, 24)).OnPage(UprightFootTop, StageGrid.Bottom + 8));
        return new Stage(
            _ground, _cardScrollRect.OnColumns(0, 12, CardsTop, FootTop - StageGrid.Gutter), _subTitle,
            RunHead.Of(_gemOfFateBar, new Tool(Sign.Info).Tip("dot_explain").OnClick(OnShowTutorialDialog)),
            new ExitButton(),
            _stats.OnColumns(0, 8, FootTop),
            new Board().Holding(new Column(new Line(LeftArrow, mode.Grows(), RightArrow), wayOn.High(120)).Apart(4)).OnColumns(8, 4, FootTop));
    }

    /// <summary>
    /// Both layers are emptied because the glow of a card hangs in the chain layer, not in the
    /// card, and would otherwise outlive it.
    /// </summary>
    private void CreateCards(int count)
    {
        _cardContainer.Node.DestroyChildren();
        _chainLayer.Node.DestroyChildren();
        OverviewCards = [.. Enumerable.Range(0, count).Select(index => new DotOverviewCard(OnCardClicked, OnGemOfFateClicked) { CardIndex = index })];
        // Two chains join each pair of neighbours, so 4 cards need 6. The Max keeps the number
        // from going negative when there are no floors.
        _chains = [.. Enumerable.Range(0, 2 * Math.Max(0, count - 1)).Select(_ => new Image())];
        foreach (var card in OverviewCards)
        {
            _cardContainer.With(card);
            _chainLayer.With(card.GlowBack);
        }
        // The chains are added after the glows so that they lie over the light.
        foreach (var chain in _chains) _chainLayer.With(chain);
        // The row is wider than the view by one step of 710 for each card after the first, so 4
        // cards give 2130 to scroll.
        _row.Rect.SizeDelta = new(_cardScrollRect.Rect.Width + Math.Max(0, count - 1) * UprightStep, 0);
    }

    private void HangCards()
    {
        var room = _cardScrollRect.Rect.Size;
        // Narrow cards, the links between them and one Widening fill the room exactly. With 1200
        // and 4 cards: (1200 - 144 + 48) / 4 - 48 = 228, and 4 * 228 + 3 * 48 + 144 = 1200.
        float narrow = (room.X - Widening + Link) / OverviewCards.Length - Link, left = 0;
        foreach (var (i, card) in OverviewCards.Index())
        {
            // The focus is 1 on the card looked at and falls to 0 one card away. At RowPosition
            // 1.25, card 1 has 0.75 and card 2 has 0.25; the sum stays 1 between two cards, so the
            // row keeps its width while it moves.
            float focus = Math.Max(0, 1 - Math.Abs(RowPosition - i));
            // Upright, a card out of focus loses 30 at the top and 30 at the bottom. On a wide
            // screen the Min keeps the foot of a low card in the room: at a height of 900, card 4
            // would start at 280 but is held at 210, and 210 + 690 = 900.
            if (ScreenManager.IsPortrait)
                card.At((room.X - UprightCard) / 2 + (i - RowPosition) * UprightStep, 30 * (1 - focus), UprightCard, room.Y - 60 * (1 - focus));
            else
                card.At(left, Math.Min(i * Descent, room.Y - LowCard) * (1 - focus), narrow + Widening * focus, float.Lerp(LowCard, room.Y, focus));
            // The glow has another parent than the card, so it must be moved along by hand.
            // OffsetMax.Y is negated because At counts downwards.
            card.GlowBack.At(card.Rect.OffsetMin.X - Halo, -card.Rect.OffsetMax.Y - Halo, card.Rect.Width + 2 * Halo, card.Rect.Height + 2 * Halo);
            card.IsLookedAt = focus >= 0.5f;
            left += card.Rect.Width + Link;
            if (i == 0) continue;
            // Card i owns the chains 2 * (i - 1) and the one after, which lead to it from the card
            // before. Each starts 150 left of the card and ends 90 behind it.
            for (int side = 0; side < 2; side++) _chains[2 * (i - 1) + side].At(card.Rect.OffsetMin.X - 150, 250 + side * 300, 240, 44);
        }
    }
}
