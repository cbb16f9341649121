using System.Numerics;
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// The map of one world from the sea up to the clouds, with all its dungeons along the road. It is far higher than its frame.
/// </summary>
internal sealed class WorldMap : Component
{
    private const int Pieces = 5;
    // The painting and its road, measured on the painting itself.
    private const float PaintedWidth = 1000, PieceHeight = 1040, FirstPlace = 230, Step = 172;
    private const float Width = 868, Scale = Width / PaintedWidth, Height = Pieces * PieceHeight * Scale, PulledTooFar = 120;

    private readonly Image[] _pieces = [.. Enumerable.Range(0, Pieces).Select(_ => new Image())];
    private readonly Image _sky = new(), _shore = new(), _ship = new() { PreserveAspect = true }, _hand = new() { PreserveAspect = true };
    private readonly FloatingThing _sailing;

    public WorldMap()
    {
        var country = new Node { Name = "country" };
        (country.Rect.AnchorMin, country.Rect.AnchorMax, country.Rect.Pivot) = (new(0, 1), new(1, 1), new(0.5f, 1));
        country.Rect.SizeDelta = new(0, Height);
        country.AddChild(_sky.At(0, -PieceHeight * Scale + 2, Width, PieceHeight * Scale));
        // The lowest piece comes first in the bundle.
        for (int i = 0; i < Pieces; i++) country.AddChild(_pieces[i].At(0, Height - (i + 1) * PieceHeight * Scale, Width, PieceHeight * Scale + 1));
        country.AddChild((_sailing = new FloatingThing(_ship, new(26, 8), 2.5f)).At(70, Height - 250, 210, 210));
        country.AddChild(_shore.At(0, Height - 110, Width, 191));
        Buttons =
        [
            .. DungeonHelper.MapTypes.OrderBy(type => type.ToOrderNumber()).Select((type, i) => new DungeonButton(type, PlaceOf(i).X > Width / 2))
        ];
        country.AddChild(new FloatingThing(_hand, new(6, 18), 1.4f).At(PlaceOf(HellPlace).X - 320, PlaceOf(HellPlace).Y - 40, 130, 130));
        for (int i = 0; i < Buttons.Count; i++)
            country.AddChild(Buttons[i].At(PlaceOf(i).X - DungeonButton.Side / 2, PlaceOf(i).Y - DungeonButton.Side / 2));

        var view = new Node { Name = "view" };
        view.Add(new Mask());
        view.Rect.Pivot = new(0.5f, 1);
        view.Rect.Stretch();
        view.AddChild(country);
        Scroll = new ScrollRectLimitedElasticity(view, country) { ElasticityLimits = new(0, PulledTooFar), WheelSensitivity = 160 };
        Scroll.Node.AddChild(view);
        var catcher = new Image { Color = SKColors.Transparent, TakesHits = true };
        country.AddChild(catcher.Fill()).ToBack();
        this.With(Scroll.Fill(40), Artwork.Frame("picture").Fill());
    }

    /// <summary>In the order of their numbers.</summary>
    public IReadOnlyList<DungeonButton> Buttons { get; }
    public ScrollRectLimitedElasticity Scroll { get; }

    private static int HellPlace => DungeonType.Hell.ToOrderNumber() - 1;

    public DungeonButton this[DungeonType type] => Buttons[Math.Clamp(type.ToOrderNumber() - 1, 0, Buttons.Count - 1)];

    public void Paint(DungeonSprites things, DungeonWorldSprites world, bool isShadow)
    {
        for (int i = 0; i < Pieces; i++) _pieces[i].Sprite = world.BackgroundSprites.At(i);
        (_sky.Sprite, _shore.Sprite, _ship.Sprite, _hand.Sprite) =
            (world.SkyUnderlay, world.BottomOverlay, things.GetShip(isShadow), things.HellHand);
        _ship.IsMirrored = true;
        _sailing.Rect.Scale = new(isShadow ? 1.34f : 1);
    }

    public void GoTo(DungeonButton dungeon, bool atOnce, float speed = 2, float beyond = 0)
    {
        var goal = Scroll.GetContentScrollGoal(dungeon.Node, new(0, beyond));
        Scroll.StopMovement();
        if (!atOnce)
        {
            Scroll.SetScrollGoal(goal, speed);
            return;
        }
        Scroll.StopAutoScroll();
        Scroll.VerticalPosition = 1 - goal.Y / Math.Max(1, Height - Scroll.Viewport.Rect.Height);
    }

    private static Vector2 PlaceOf(int number) =>
        new Vector2(500 + 290 * MathF.Sin(number * 0.95f + 0.4f), Pieces * PieceHeight - FirstPlace - number * Step) * Scale;
}

/// <summary>Something in a painting that goes to and fro.</summary>
internal sealed class FloatingThing : Component, IFrameStep
{
    private const int StepsPerSecond = 15;

    private readonly Image _picture;
    private readonly Vector2 _reach;
    private readonly float _seconds;
    private int _step;

    /// <param name="seconds">From one end to the other.</param>
    public FloatingThing(Image picture, Vector2 reach, float seconds)
    {
        (_picture, _reach, _seconds) = (picture, reach, seconds);
        this.With(picture.Fill());
    }

    public void Frame()
    {
        int step = (int)(Clock.GameTime * StepsPerSecond);
        if (step == _step) return;
        _step = step;
        float angle = step * MathF.PI / (StepsPerSecond * _seconds);
        _picture.Rect.Position = _reach * new Vector2(MathF.Sin(angle / 2), MathF.Sin(angle));
        _picture.Rect.Turn = 2 * MathF.Sin(angle + 1);
    }
}
