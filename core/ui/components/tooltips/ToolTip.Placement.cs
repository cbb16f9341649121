using VantorGames.Engine.Layout;

namespace VantorGames.Core.UI.Components;

public partial class ToolTip
{
    private const float FingerHeight = 120;

    /// <summary>The point of the window that is placed.</summary>
    public Vector2 ToolTipPivot { get; set; } = new(0.5f);
    /// <summary>From the pointer or the middle of the element.</summary>
    public Vector2 Offset { get; set; } = new(0, 15);
    public ToolTipOffsetMode OffsetMode { get; set; } = ToolTipOffsetMode.Border;
    /// <summary>Follows the pointer; otherwise it stays at the element.</summary>
    public bool DynamicMode { get; set; } = true;
    /// <summary>Which edge lies at the point, where one does.</summary>
    public bool Left { get; set; } = true;
    public bool Top { get; set; } = true;

    public void SetPivotAndOffset(Vector2 toolTipPivot, Vector2 offset) => (ToolTipPivot, Offset) = (toolTipPivot, offset);
    public void SetOffsetMode(ToolTipOffsetMode mode) => OffsetMode = mode;

    /// <param name="direct">Otherwise it goes half of the way.</param>
    public void UpdatePosition(bool direct)
    {
        if (_window.Alive() is not { } window || FrameOf(ToolTipCanvas) is not { } frame) return;
        var point = frame.Rect.WorldToLocal(DynamicMode ? GameLoop.Current.Pointer.Position : Rect.LocalToWorld(Rect.Center));
        var target = GetTooltipPosition(window.Rect, frame.Rect, point, Offset, ToolTipPivot, OffsetMode, DynamicMode, Left, Top);
        window.Rect.LocalPosition = direct ? target : Vector2.Lerp(window.Rect.LocalPosition, target, 0.5f);
    }

    /// <summary>
    /// Where a window has to be in its frame. It goes to the other side of the point where it has no room, and never beyond the frame.
    /// </summary>
    public static Vector2 GetTooltipPosition(LayoutRect window, LayoutRect frame, Vector2 point, Vector2 offset, Vector2 pivot,
        ToolTipOffsetMode mode, bool dynamicMode, bool left, bool top)
    {
        window.Pivot = pivot;
        if (dynamicMode && DeviceInfo.IsMobile) offset.Y += FingerHeight;
        var (size, before, after) = (window.Size, window.Size * pivot, window.Size * (Vector2.One - pivot));
        if (mode == ToolTipOffsetMode.ToolTipPivot) offset += new Vector2(left ? before.X : -after.X, top ? -before.Y : -after.Y);
        else offset += new Vector2(Clear(offset.X, before.X, after.X), Clear(offset.Y, before.Y, after.Y));
        return new(Place(point.X, offset.X, size.X, before.X, frame.Min.X, frame.Max.X),
            Place(point.Y, offset.Y, size.Y, before.Y, frame.Min.Y, frame.Max.Y));
    }

    /// <summary>What brings the edge of the window, not its pivot, to the offset.</summary>
    private static float Clear(float offset, float before, float after) => offset > 0 ? before : offset < 0 ? -after : 0;

    private static float Place(float point, float offset, float size, float before, float min, float max)
    {
        float place = point + offset;
        if (place + size / 2 >= max || place - size / 2 <= min) place = point - offset;
        return Math.Max(min + before, Math.Min(place, max - size + before));
    }
}
