/*
 * Builds the fixed part of the dungeon overview: a horizontally scrolling row with room for six
 * cards, and the backdrop, arrows, title and exit button around it. BuildLayout creates the row
 * and its scroll view, and Place later puts a card into the row by its CardIndex, so the index has
 * to be assigned first. Decorate fills in the pictures once the sprites are there. Step, View and
 * Row tie the sizes together: changing one moves the cards, the scroll range and the decorations.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class DungeonsOverview
{
    /// <summary>
    /// Has to equal the number of cards CreateCards makes, since the row's width, the caption and
    /// the end of the next button are reckoned from it.
    /// </summary>
    private const int CardCount = 6;
    private const float Step = DungeonsOverviewCard.Width + 32, ViewHeight = 1296, UprightScale = 1.1f;

    private readonly Image _place = new();
    private readonly Node _row = new() { Name = "row" };
    private readonly Image _swordsMan = Scribble(), _runner = Scribble(), _dragon = Scribble(), _rabbit = Scribble(), _heart = Scribble(),
        _iWasHere = Scribble();
    private VantorScrollRect _scroll = null!;

    /// <summary>
    /// Upright, the scroll view is enlarged by UprightScale, so its width is divided by the same
    /// factor and fills Upright.Width once scaled.
    /// </summary>
    private static float View => ScreenManager.IsPortrait ? Upright.Width / UprightScale : StageGrid.Width - 16;
    /// <summary>
    /// One view plus five steps of 648, that is View + 3240: the first and the last card can both
    /// stand in the middle, with (View - 616) / 2 free beside them.
    /// </summary>
    private static float Row => View + (CardCount - 1) * Step;

    protected override VantorScrollRect CardScroll => _scroll;
    protected override Tool LeftArrow { get; } = new(Sign.Previous);
    protected override Tool RightArrow { get; } = new(Sign.Next);

    /// <summary>A row of six cards before a wall that others have passed before; three of them are in view, upright one.</summary>
    protected override Node BuildLayout()
    {
        _place.Node.Add(new PictureCache());
        var view = new Node { Name = "view" };
        view.Add(new Mask());
        view.Rect.Stretch();
        (_row.Rect.AnchorMin, _row.Rect.AnchorMax, _row.Rect.Pivot, _row.Rect.SizeDelta) = (new(0, 0), new(0, 1), new(0, 0.5f), new(Row, 0));
        // Transparent yet open to hits, so the pointer also meets the row in the gaps between
        // cards.
        var behind = new Image { Color = SKColors.Transparent, TakesHits = true };
        _row.AddChild(behind.Fill());
        // What stands before the first card and behind the last, where a wide window has room for it.
        foreach (var scribble in ScreenManager.IsPortrait ? [] : (Node[])[
            _iWasHere.At(120, 250, 330, 132), _heart.At(470, 260, 90, 90), new FloatingThing(_runner, new(40, 12), 0.6f).At(60, 880, 240, 240),
            new FloatingThing(_swordsMan, new(50, 12), 0.7f).At(330, 870, 260, 260),
            new FloatingThing(_dragon, new(10, 8), 1.6f).At(Row - 570, 700, 460, 460),
            new FloatingThing(_rabbit, new(0, 26), 0.4f).At(Row - 300, 330, 170, 170)]) _row.AddChild(scribble);
        view.AddChild(_row);
        _scroll = new VantorScrollRect(view, _row) { Horizontal = true, Vertical = false, HasInertia = false, WheelSensitivity = Step / 3 };
        _scroll.Node.AddChild(view);
        BindRow();
        return new Stage(
            new Backdrop(_place.Fill()) { Shade = 0.2f },
            _scroll.At(StageGrid.Middle - View / 2, 132, View, ViewHeight), LeftArrow.At(2088, 40).WideOnly(), RightArrow.At(2192, 40).WideOnly(),
            new Signboard(Sign.Dungeons, "dungeons_overview_title").WideOnly(),
            new SwipeIndicator("dungeons_overview").At(StageGrid.Middle - 170, 590),
            new ExitButton());
    }

    protected override void LayOutUpright(Node stage) =>
        _scroll.At(StageGrid.Middle - View / 2, (StageGrid.Height - ViewHeight) / 2 - 10).Rect.Scale = new(UprightScale);

    protected override void SetBottomContent(FramePanel framePanel)
    {
        framePanel.AddBottomButton(Artwork.Of(Sign.Previous), PreviousCard, interactable: CurrentCardIndex > 0);
        framePanel.AddBottomCaption(LocaProvider.Localize("dungeon_card_of", $"{CurrentCardIndex + 1}", $"{CardCount}"), null);
        framePanel.AddBottomButton(Artwork.Of(Sign.Next), NextCard, interactable: CurrentCardIndex < CardCount - 1);
    }

    private static Image Scribble() => new() { PreserveAspect = true };

    private void Decorate(DungeonsOverviewSprites sprites)
    {
        (_swordsMan.Sprite, _runner.Sprite, _dragon.Sprite) = (sprites.RunningSwordsMan, sprites.RunningMan, sprites.Dragon);
        (_rabbit.Sprite, _heart.Sprite, _iWasHere.Sprite) = (sprites.Rabbit, sprites.Heart, sprites.IWasHere);
        _swordsMan.IsMirrored = _runner.IsMirrored = true;
    }

    /// <summary>
    /// Index 0 stands in the middle of the first view and index 2 stands 1296 further right; the
    /// top margin is (1296 - 1200) / 2 = 48.
    /// </summary>
    private static void Place(DungeonsOverviewCard card) =>
        card.At((View - DungeonsOverviewCard.Width) / 2 + card.CardIndex * Step, (ViewHeight - DungeonsOverviewCard.Height) / 2);
}
