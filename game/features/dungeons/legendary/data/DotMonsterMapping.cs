using System.Numerics;
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>How a monster stands in the room.</summary>
/// <param name="Type">Chooses its sounds.</param>
/// <param name="ZoomPoint">Where the camera looks at it, from the middle of the painting.</param>
/// <param name="AnchorPosition">Left, bottom, right and top of its picture, as shares of the painting.</param>
/// <param name="ShadowPosition">The same; all 0 without a shadow.</param>
public sealed record DotMonsterInfo(int Id, DungeonEnemyType Type, Vector2 ZoomPoint, Vector4 AnchorPosition, Vector4 ShadowPosition, bool IsFlying)
{
    public DotMonsterInfo(int id, DungeonEnemyType type, Vector2 zoomPoint, Vector2 anchorMin, Vector2 anchorMax,
        Vector4 shadowPosition, bool isFlying)
        : this(id, type, zoomPoint, new Vector4(anchorMin, anchorMax.X, anchorMax.Y), shadowPosition, isFlying) { }
}

/// <summary>The monsters of a theme by their numbers. One that is not in it has no size, and is not seen.</summary>
public sealed class DotMonsterMapping(DotMonsterInfo[] monsters)
{
    private const float UprightZoom = 0.75f;

    public DotMonsterInfo[] Monsters { get; private set; } = monsters;

    public Vector2 GetZoomPoint(int id) => Of(id).ZoomPoint * (ScreenManager.IsLandscape ? 1 : UprightZoom);
    public Vector4 GetAnchorPosition(int id) => Of(id).AnchorPosition;
    public Vector4 GetShadowPosition(int id) => Of(id).ShadowPosition;
    public bool IsFlying(int id) => Of(id).IsFlying;
    public DungeonEnemyType GetType(int id) => Of(id).Type;

    public void Clear() => Monsters = [];

    /// <summary>This and the next two keep only the monsters that they are given, and change one thing of each.</summary>
    public void SetZoomPositions(IReadOnlyDictionary<int, Vector2> points) => Rebuild(points, (info, point) => info with { ZoomPoint = point });

    public void SetPositions(IReadOnlyDictionary<int, LayoutRect> rects) =>
        Rebuild(rects, (info, rect) => info with { AnchorPosition = DotAnchors.Of(rect) });

    public void SetShadowPositions(IReadOnlyDictionary<int, LayoutRect> rects) =>
        Rebuild(rects, (info, rect) => info with { ShadowPosition = DotAnchors.Of(rect) });

    private DotMonsterInfo Of(int id) =>
        Array.Find(Monsters, monster => monster.Id == id) ?? new(id, DungeonEnemyType.Generic, default, default, default, false);

    private void Rebuild<T>(IReadOnlyDictionary<int, T> values, Func<DotMonsterInfo, T, DotMonsterInfo> change) =>
        Monsters = [.. values.OrderBy(entry => entry.Key).Select(entry => change(Of(entry.Key), entry.Value))];
}
