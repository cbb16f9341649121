/*
 * Builds and places what the reward screen shows: the shrine, the banner, up to three cards and
 * the buttons below them. The constructor makes the cards and their scroll view, and BuildLayout
 * gives that view its place and width. LayOutCards reads this width to spread the cards by the
 * number of finds, so it must run after BuildLayout and again at each opening. PopIn and TurnRays
 * only move what already stands.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A card for each find with its two fates, and below them the same for all at once. Upright, three cards are leafed through.</summary>
public sealed partial class DotMultiRewardScreen
{
    private const int CardCount = 3, RaySteps = 10;
    private const float CardWidth = 560, CardTop = 366, CardHeight = 816, FootTop = 1200, Step = CardWidth + StageGrid.Gutter;

    private readonly Backdrop _shrine = new() { Shade = 0.15f };
    private readonly Image _rays = new() { Color = Dye.Pale(Dye.Ochre) };
    private readonly DotModeBanner _banner = new(titleSize: 68);
    private readonly NarratorStrip _description = new();
    private readonly BackpackButton _backpack = new(ScreenType.DotMultiReward);
    private readonly WoodButton _sellAllButton = new() { Destroys = true, NeedsConfirmation = true };
    private readonly MainButton _pocketAllButton = new("dot_take_all");
    private readonly Board _footBoard = new();
    private readonly Stage _dialogContainer = new();
    private readonly Node _cardContainer = new() { Name = "cards" };
    private readonly VantorScrollRect _cardScrollRect;
    private readonly WordButton[] _confirmedButtons;

    public DotMultiRewardScreen()
    {
        // Each card calls back into Pocket and PartWith with itself as the argument. CardIndex is
        // both its place in the row and the index of its reward.
        OverviewCards = [.. Enumerable.Range(0, CardCount).Select(index => new DotMultiRewardEntry(Pocket, PartWith) { CardIndex = index })];
        _confirmedButtons = [_sellAllButton, .. OverviewCards.Select(card => card.PartButton)];
        // The anchors set below pin the row to the left edge of its parent and stretch it over the
        // full height. Its width therefore comes from SizeDelta alone, which LayOutCards sets to
        // (row, 0).
        foreach (var card in OverviewCards) _cardContainer.AddChild(card);
        (_cardContainer.Rect.AnchorMin, _cardContainer.Rect.AnchorMax, _cardContainer.Rect.Pivot) = (new(0, 0), new(0, 1), new(0, 0.5f));
        var view = new Stage(_cardContainer);
        _cardScrollRect = new VantorScrollRect(view, _cardContainer) { Vertical = false, HasInertia = false }.With(view);
    }

    protected override VantorScrollRect CardScroll => _cardScrollRect;
    protected override Tool LeftArrow { get; } = new(Sign.Previous);
    protected override Tool RightArrow { get; } = new(Sign.Next);

    protected override Node BuildLayout()
    {
        BindRow();
        // The pivot lies on the middle of the stage, so that PopIn grows the dialog from there and
        // not from a corner.
        _dialogContainer.Rect.Pivot = new(StageGrid.Middle / StageGrid.Right, 0.5f);
        float width = ScreenManager.IsPortrait ? Upright.Pane : CardCount * Step - StageGrid.Gutter, left = StageGrid.Middle - width / 2;
        float bannerWidth = Math.Min(1060, width + 40);
        _sellAllButton.OnClick(OnSellAllClicked);
        _pocketAllButton.OnClick(OnPocketAllClicked);
        _shrine.Picture.With(new OpenFire(420, 560), new OpenFire(2140, 560), _rays.Around(1280, 300, 1300));
        return new Stage(
            new Veil { SparesCabinet = true }, _shrine,
            _dialogContainer.With(
                _description.At(StageGrid.Middle - 393, 240, 786, 100), _banner.At(StageGrid.Middle - bannerWidth / 2, 128, bannerWidth, 140),
                _cardScrollRect.At(left, CardTop, width, CardHeight),
                LeftArrow.At(left, CardTop + 240), RightArrow.At(left + width - RightArrow.Rect.Width, CardTop + 240),
                ScreenManager.IsPortrait ? UprightFoot() : WideFoot()),
            new ExitButton());
    }

    protected override void LayOutUpright(Node stage) { }

    private Node WideFoot() =>
        new Stage(_footBoard, new SideBySide(_backpack.Button, _sellAllButton, _pocketAllButton.Wide(520)).Apart(Gap.Section)
            .At(StageGrid.Left, FootTop + 24, StageGrid.Width, StageGrid.Bottom - FootTop - 48));

    /// <summary>A large sum needs the whole width, so the buttons stand above each other. The backpack is in the bar.</summary>
    private Node UprightFoot() => new Stage(
        _backpack.Button, new Column(_sellAllButton.High(96), _pocketAllButton.High(116)).Apart(4).OnPage(FootTop - 4, FootTop + 212));

    private void LayOutCards()
    {
        int count = Math.Max(1, AmountOfCards);
        bool isCarousel = ScreenManager.IsPortrait && count > 2;
        // Outside the carousel the cards shrink when they would not fit: the view holds count
        // cards with count - 1 gutters, hence the added gutter before dividing.
        float view = _cardScrollRect.Rect.Width, step = isCarousel ? Step : Math.Min(Step, (view + StageGrid.Gutter) / count);
        // With one find on the wide stage, view is 3 * Step - Gutter, so first comes to Step and
        // the card takes the middle of three places; with three finds first is 0. In the carousel
        // first is (view - 560) / 2, which centres the first card, and each scroll by Step centres
        // the next.
        float row = isCarousel ? view + (count - 1) * step : view, first = (row - count * step + StageGrid.Gutter) / 2;
        _cardScrollRect.Horizontal = LeftArrow.Shown = RightArrow.Shown = isCarousel;
        (_cardContainer.Rect.SizeDelta, _cardContainer.Rect.Position) = (new(row, 0), default);
        foreach (var card in OverviewCards) card.At(first + card.CardIndex * step, 0, step - StageGrid.Gutter, CardHeight);
        // Beside a single find only the way to the backpack is left, and needs no board.
        _footBoard.At(StageGrid.Middle - view / 2, FootTop, view, StageGrid.Bottom - FootTop).Shown = count > 1;
        // PopIn may have been cut short at a smaller scale, and not every opening plays it again.
        _dialogContainer.Rect.Scale = new(1);
    }

    /// <summary>
    /// Grows from 0.4 to 1. OutBack runs a little past its end first, so the scale is above 1 for a
    /// moment.
    /// </summary>
    private void PopIn() => this.Move(0.45f, Ease.OutBack, passed => _dialogContainer.Rect.Scale = new(0.4f + 0.6f * passed));

    /// <summary>
    /// Ten steps a second of 0.6 degrees each, so 6 degrees a second: at 1.23 s, Floor(12.3) is 12
    /// and the turn is 7.2.
    /// </summary>
    private void TurnRays() => _rays.Rect.Turn = MathF.Floor((float)Clock.GameTime * RaySteps) * 6 / RaySteps;
}
