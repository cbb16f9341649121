/*
 * Builds the wall, the scrolling row and the stage that carry the overview's cards. BuildLayout
 * fills the nodes held in fields and assigns _scroll; the cards are added to _row later, when
 * CreateCards makes them. Decorate gives the scribbles their sprites once those are loaded, and
 * Place sets a card by its CardIndex, which therefore has to be current before the call.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class DungeonsOverviewScreen
{
    private const int CardCount = 6;
    /// <summary>
    /// The row can scroll by Row - View = 5 * Step, exactly one Step for each move from card 0 to
    /// card 5. CardCount has to match the number of cards created, or the last ones could not reach
    /// the middle.
    /// </summary>
    private const float View = 1968, Step = DungeonsOverviewCard.Width + StageGrid.Gutter, Row = View + (CardCount - 1) * Step;

    private readonly Image _place = new();
    private readonly Node _row = new() { Name = "row" };
    private readonly Image _swordsMan = Scribble(), _runner = Scribble(), _dragon = Scribble(), _rabbit = Scribble(), _heart = Scribble(),
        _iWasHere = Scribble();
    private readonly Group _cards = new();
    private VantorScrollRect _scroll = null!;

    protected override VantorScrollRect CardScroll => _scroll;
    protected override Tool LeftArrow { get; } = new(Sign.Previous);
    protected override Tool RightArrow { get; } = new(Sign.Next);

    /// <summary>A row of six cards before a wall that others have passed before; three of them are in view.</summary>
    protected override Node BuildLayout()
    {
        _place.Node.Add(new PictureCache());
        var view = new Node { Name = "view" };
        view.Add(new Mask());
        view.Rect.Stretch();
        (_row.Rect.AnchorMin, _row.Rect.AnchorMax, _row.Rect.Pivot, _row.Rect.SizeDelta) = (new(0, 0), new(0, 1), new(0, 0.5f), new(Row, 0));
        // Invisible, but it takes hits, so the pointer also finds the row between the cards.
        var behind = new Image { Color = SKColors.Transparent, TakesHits = true };
        _row.AddChild(behind.Fill());
        // What stands before the first card and behind the last.
        foreach (var scribble in (Node[])[
            _iWasHere.At(120, 250, 330, 132), _heart.At(470, 260, 90, 90), new FloatingThing(_runner, new(40, 12), 0.6f).At(60, 880, 240, 240),
            new FloatingThing(_swordsMan, new(50, 12), 0.7f).At(330, 870, 260, 260),
            new FloatingThing(_dragon, new(10, 8), 1.6f).At(Row - 570, 700, 460, 460),
            new FloatingThing(_rabbit, new(0, 26), 0.4f).At(Row - 300, 330, 170, 170)]) _row.AddChild(scribble);
        view.AddChild(_row);
        _scroll = new VantorScrollRect(view, _row) { Horizontal = true, Vertical = false, HasInertia = false, WheelSensitivity = Step / 3 };
        _scroll.Node.AddChild(view);
        // CardScroll returns _scroll, which is null until the assignment above, so the row is
        // bound only now.
        BindRow();
        return new Stage(
            new Backdrop(_place.Fill()) { Shade = 0.2f },
            _cards.Fill().With(_scroll.At(StageGrid.Middle - View / 2, 160, View, 1260), LeftArrow.At(2088, 40), RightArrow.At(2192, 40)),
            new Signboard(Sign.Dungeons, "dungeons_overview_title"),
            new ExitButton().OnClick(OnCloseClicked));
    }

    private static Image Scribble() => new() { PreserveAspect = true };

    private void Decorate(DungeonsOverviewSprites sprites)
    {
        (_swordsMan.Sprite, _runner.Sprite, _dragon.Sprite) = (sprites.RunningSwordsMan, sprites.RunningMan, sprites.Dragon);
        (_rabbit.Sprite, _heart.Sprite, _iWasHere.Sprite) = (sprites.Rabbit, sprites.Heart, sprites.IWasHere);
        _swordsMan.IsMirrored = _runner.IsMirrored = true;
    }

    /// <summary>
    /// Card 0 is centred at scroll position 0, and card n after scrolling n * Step.
    /// </summary>
    private static void Place(DungeonsOverviewCard card) => card.At((View - DungeonsOverviewCard.Width) / 2 + card.CardIndex * Step, 20);
}
