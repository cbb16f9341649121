using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A monster's picture, and where the camera looks at it.</summary>
public sealed record MonsterZoomPointMapping(int Id, Image MonsterImage, LayoutRect ZoomPoint);

/// <summary>Where the camera goes in a room. It lies on the painting of a <see cref="DotView"/>.</summary>
public sealed class DungeonRoomZoomPoints : Component
{
    private const float Nearer = 1.5f;

    public DungeonRoomZoomPoints() =>
        this.Fill().With(Center, PassageZoomPoint, ContainerZoomPoint, FleeZoomPoint, HoleZoomPoint, SpecialRight, SpecialLeft, Well, BelowKeeper,
            BelowPlayer);

    public Marker Center { get; } = new(1280, 620);
    public Marker PassageZoomPoint { get; } = new(1280, 680);
    public Marker ContainerZoomPoint { get; } = new(1230, 860);
    /// <summary>The far end of the gallery.</summary>
    public Marker FleeZoomPoint { get; } = new(1740, 620);
    public Marker HoleZoomPoint { get; } = new(1280, 800);
    public Marker SpecialRight { get; } = new(1790, 680);
    public Marker SpecialLeft { get; } = new(1000, 630);
    public Marker Well { get; } = new(1000, 790);
    /// <summary>Upright, looking here lifts the face of a merchant above his panel.</summary>
    public Marker BelowKeeper { get; } = new(1010, 1300);
    /// <summary>The same for a player, whose panel is lower.</summary>
    public Marker BelowPlayer { get; } = new(1010, 1200);

    /// <summary>Aims the camera at the two choices of the room; all else stays as its reset has left it.</summary>
    /// <param name="monster">The point on whoever stands in the room.</param>
    public void SetZoom(GameModel model, IUICamera zoom, LayoutRect monster)
    {
        zoom.Scale = true;
        switch (DungeonRoomScreen.KindOf(model.Dungeons.FirstStep)?.Aim)
        {
            case RoomAim.Giant:
                Aim(zoom, PassageZoomPoint, FleeZoomPoint, leftFade: true, rightFade: true);
                (zoom.StartScale, zoom.TargetScale) = (1, Nearer);
                break;
            case RoomAim.Foe:
                Aim(zoom, monster, FleeZoomPoint);
                (zoom.StartPosition, zoom.StartScale, zoom.TargetScale) = (null, 1, Nearer);
                break;
            case RoomAim.Boss:
                zoom.TargetLeft = zoom.TargetRight = PassageZoomPoint;
                break;
            case RoomAim.Container:
                Aim(zoom, ContainerZoomPoint, FleeZoomPoint, leftFade: true);
                zoom.Translation = zoom.VerticalTranslation = true;
                break;
            case RoomAim.Sides:
                Aim(zoom, SpecialLeft, SpecialRight);
                (zoom.Translation, zoom.VerticalTranslation, zoom.StartScale, zoom.TargetScale) = (true, true, 1, Nearer);
                break;
            case RoomAim.Hole:
                zoom.TargetLeft = HoleZoomPoint;
                break;
            case RoomAim.Still:
                (zoom.Translation, zoom.VerticalTranslation) = (true, false);
                break;
            default:
                Aim(zoom, PassageZoomPoint, PassageZoomPoint, leftFade: true);
                (zoom.Translation, zoom.VerticalTranslation, zoom.TargetScale) = (false, false, Nearer);
                break;
        }
    }

    private static void Aim(IUICamera zoom, LayoutRect left, LayoutRect right, bool leftFade = false, bool rightFade = false) =>
        (zoom.TargetLeft, zoom.TargetRight, zoom.LeftFade, zoom.RightFade) = (left, right, leftFade, rightFade);
}
