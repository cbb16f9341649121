/*
 * Reads and writes single values of a LayoutRect, whose edges are kept as two corners: OffsetMin
 * for left and bottom, OffsetMax for right and top. The setters for one edge or coordinate copy
 * the vector, change one part and assign it back, so the other part survives.
 * GetWorldPositionWithPivotOffset changes nothing: in a 200 by 100 rectangle with its pivot in the
 * middle, pivot (0, 0) lies at (-100, -50) before the conversion to the window.
 */
using VantorGames.Engine.Layout;

namespace VantorGames.Core.Helper;

/// <summary>Changes to one edge or one coordinate of a rectangle.</summary>
public static class RectTransformExtensions
{
    public static void AnchorAtCenter(this LayoutRect rect)
    {
        rect.SetAnchors(new(0.5f), new(0.5f));
        rect.Pivot = new(0.5f);
    }

    public static void SetAnchors(this LayoutRect rect, Vector2 min, Vector2 max) => (rect.AnchorMin, rect.AnchorMax) = (min, max);

    /// <summary>The distances from the anchors inwards.</summary>
    public static void SetPadding(this LayoutRect rect, float left, float top, float right, float bottom) =>
        (rect.OffsetMin, rect.OffsetMax) = (new(left, bottom), new(-right, -top));

    public static void SetLeftPadding(this LayoutRect rect, float left) => rect.OffsetMin = rect.OffsetMin with { X = left };
    public static float GetLeftPadding(this LayoutRect rect) => rect.OffsetMin.X;
    public static void SetBottomPadding(this LayoutRect rect, float bottom) => rect.OffsetMin = rect.OffsetMin with { Y = bottom };
    /// <summary>
    /// The upper corner moves inwards by going down, hence the sign: a padding of 20 is stored as
    /// -20.
    /// </summary>
    public static void SetTopPadding(this LayoutRect rect, float top) => rect.OffsetMax = rect.OffsetMax with { Y = -top };

    public static void SetX(this LayoutRect rect, float x) => rect.Position = rect.Position with { X = x };
    public static void SetY(this LayoutRect rect, float y) => rect.Position = rect.Position with { Y = y };

    /// <summary>Beyond what the anchors span, as is <see cref="SetHeight"/>.</summary>
    public static void SetWidth(this LayoutRect rect, float width) => rect.SizeDelta = rect.SizeDelta with { X = width };
    /// <summary>
    /// With anchors 100 apart, 20 makes the rectangle 120 high.
    /// </summary>
    public static void SetHeight(this LayoutRect rect, float height) => rect.SizeDelta = rect.SizeDelta with { Y = height };

    /// <summary>Where another pivot would lie in the window.</summary>
    public static Vector2 GetWorldPositionWithPivotOffset(this LayoutRect rect, Vector2 otherPivot) =>
        rect.LocalToWorld((otherPivot - rect.Pivot) * rect.Size);
}
