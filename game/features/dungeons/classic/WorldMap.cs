/*
 * Draws the scrolling map of one world and scrolls it to a chosen dungeon. The constructor lays
 * the sky, the painted pieces, the ship, the shore and the dungeon buttons on one tall node, the
 * sea, which moves behind a masked view. SetSprites dresses these nodes for a world and can be
 * called again for another one. The places of the isles come from PlaceOf, which counts upwards
 * from the shore.
 */
using System.Numerics;
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The isles of one world, a dungeon on each, from the shore up to the horizon. It is far higher than its view.</summary>
internal sealed class WorldMap : Component
{
    private const int Pieces = 8;
    // Measured on the painting.
    private const float Width = LeftHalf.Width, PieceHeight = 1000, FirstIsle = 370, Step = 270, LeftIsles = 258, RightIsles = 742;
    /// <summary>
    /// This makes 8 * 1000 + 420 - 100 = 8320. The sky begins 100 above that and the shore ends 100
    /// below, so there is still something painted when the map is pulled past its ends.
    /// </summary>
    private const float SkyHeight = 420, ShoreHeight = 260, PulledTooFar = 100, Height = Pieces * PieceHeight + SkyHeight - PulledTooFar;

    private readonly Image[] _backgroundImages = [.. Enumerable.Range(0, Pieces).Select(_ => new Image())];
    private readonly Image _skyParallaxUnderlay = new(), _bottomParallaxOverlay = new(), _ship = new() { IsMirrored = true }, _hellHand = new();
    private readonly FloatingThing _sailing;
    private readonly DungeonButton[] _buttons;

    public WorldMap(DungeonsScreen screen)
    {
        var sea = new Node { Name = "sea" };
        // In a window of another size the isle in view stays there, also the first one, which is never in the middle.
        (sea.Rect.AnchorMin, sea.Rect.AnchorMax, sea.Rect.Pivot) = (new(0, 0.25f), new(1, 0.25f), new(0.5f, 1));
        sea.Rect.SizeDelta = new(0, Height);
        // The sky ends at 322 and the highest piece begins at 320. Such an overlap of 2 also lies
        // between the pieces, so that no gap shows at a seam.
        sea.AddChild(_skyParallaxUnderlay.At(0, -PulledTooFar, Width, SkyHeight + 2));
        // The lowest piece comes first in the bundle.
        for (int i = 0; i < Pieces; i++) sea.AddChild(_backgroundImages[i].At(0, Height - (i + 1) * PieceHeight, Width, PieceHeight + 2));
        sea.AddChild((_sailing = new FloatingThing(_ship, new(26, 8), 2.5f)).At(680, Height - 370, 200, 200));
        sea.AddChild(_bottomParallaxOverlay.At(0, Height + PulledTooFar - ShoreHeight, Width, ShoreHeight));
        // The hand hangs on the isle of Hell and is added before the buttons, so it stands behind
        // them.
        var hell = PlaceOf(DungeonType.Hell);
        sea.AddChild(new FloatingThing(_hellHand, new(4, 8), 1.4f).At(hell.X + 80, hell.Y + 200, 150, 150));
        // Both names mean the same array. Its order matters, because SetSprites gives out the
        // landmarks by index.
        DungeonButtons = _buttons = [.. DungeonHelper.MapTypes.OrderBy(type => type.ToOrderNumber()).Select(type => new DungeonButton(type, screen))];
        // What is nearer stands before what is further away.
        foreach (var button in DungeonButtons.Reverse())
            sea.AddChild(button.At(PlaceOf(button.Type).X - DungeonButton.Width / 2, PlaceOf(button.Type).Y - DungeonButton.Ground));

        var view = new Node { Name = "view" };
        view.Add(new Mask());
        view.Rect.Pivot = new(0.5f, 1);
        view.Rect.Stretch();
        view.AddChild(sea);
        ScrollRect = new ScrollRectLimitedElasticity(view, sea) { ElasticityLimits = new(0, PulledTooFar), WheelSensitivity = 200 };
        ScrollRect.Node.AddChild(view);
        this.With(ScrollRect.Fill()).Fill();
    }

    /// <summary>In the order of their numbers.</summary>
    public IReadOnlyList<DungeonButton> DungeonButtons { get; }
    public ScrollRectLimitedElasticity ScrollRect { get; }

    public void SetSprites(DungeonSprites things, DungeonWorldSprites world, bool isShadow)
    {
        for (int i = 0; i < Pieces; i++) _backgroundImages[i].Sprite = world.BackgroundSprites.At(i);
        for (int i = 0; i < DungeonButtons.Count; i++) DungeonButtons[i].Landmark = world.Landmarks.At(i);
        (_skyParallaxUnderlay.Sprite, _bottomParallaxOverlay.Sprite) = (world.SkyUnderlay, world.BottomOverlay);
        (_ship.Sprite, _hellHand.Sprite) = (things.GetShip(isShadow), things.HellHand);
        // Only the ship of the shadow world is enlarged, and this also resets it when the world
        // changes back.
        _sailing.Rect.Scale = new(isShadow ? 1.34f : 1);
    }

    /// <summary>
    /// Glides to a dungeon with the given speed, or jumps there; the speed has no effect on a jump.
    /// </summary>
    public void GoTo(DungeonButton dungeon, bool atOnce, float speed = 2)
    {
        var goal = ScrollRect.GetContentScrollGoal(dungeon.Node);
        ScrollRect.StopMovement();
        if (!atOnce)
        {
            ScrollRect.SetScrollGoal(goal, speed);
            return;
        }
        // A glide from an earlier call would otherwise carry the map away from the place set next.
        ScrollRect.StopAutoScroll();
        // The position counts from 1 at the top to 0 at the bottom. With a view 1440 high the
        // range is 6880, so a goal of 3440 gives 0.5. The lower limit of 1 prevents a division by
        // zero when the view is as high as the map.
        ScrollRect.VerticalNormalizedPosition = 1 - goal.Y / Math.Max(1, Height - ScrollRect.Viewport.Rect.Height);
    }

    public void MakeRoomFor(Engine.Layout.LayoutRect sign)
    {
        foreach (var button in _buttons) button.MakeRoomFor(sign);
    }

    private static Vector2 PlaceOf(DungeonType type)
    {
        // Number 1 becomes 0 and lies left at (258, 7950), number 2 lies right at (742, 7680).
        // Each further one is 270 higher, on the other side.
        int number = type.ToOrderNumber() - 1;
        return new(number % 2 == 0 ? LeftIsles : RightIsles, Height - FirstIsle - number * Step);
    }
}
