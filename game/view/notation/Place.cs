using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// Where the parts of a screen are. Places are measured as on a drawing: from the upper left corner of the parent, downwards.
/// </summary>
public static class Place
{
    public static T At<T>(this T part, float left, float top) where T : Component => part.At(left, top, part.Rect.Width, part.Rect.Height);

    public static T At<T>(this T part, float left, float top, float width, float height) where T : Component
    {
        part.Rect.PlaceAt(left, top, width, height);
        return part;
    }

    /// <summary>Keeps its distance from the right edge of a row or a card, which is narrower while its list has a rail.</summary>
    public static T AtRight<T>(this T part, float right, float top, float width, float height) where T : Component
    {
        var rect = part.Rect;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (new(1, 1), new(1, 1), new(0.5f));
        (rect.SizeDelta, rect.Position) = (new(width, height), new(-right - width / 2, -top - height / 2));
        return part;
    }

    /// <summary>
    /// On the twelve columns of the stage, from the head to the foot. Two panes take (0, 6) and (6, 6), a list with its detail (0, 7) and (7, 5),
    /// three cards four columns each, and a pane alone (2, 8). With tabs above it, a panel begins at 248.
    /// </summary>
    public static T OnColumns<T>(this T part, int first, int count, float top = StageGrid.Top, float bottom = StageGrid.Bottom) where T : Component =>
        part.At(StageGrid.X(first), top, StageGrid.Span(count), bottom - top);

    /// <summary>A board at the foot of a scene, on the same columns.</summary>
    public static T AtFoot<T>(this T board, int first, int count, float top) where T : Component =>
        board.OnColumns(first, count, top).WithScene(top);

    /// <summary>
    /// For the board at the foot of a scene, and for who stands above it: in a high window the ground is further down. Comes after the place.
    /// </summary>
    /// <param name="top">Of the board.</param>
    public static T WithScene<T>(this T part, float top) where T : Component
    {
        if (!ScreenManager.IsPortrait) part.Node.Add(new FollowsScene(top));
        return part;
    }

    /// <summary>The tool that closes a panel covers the metal on the corner where it stands.</summary>
    public static Tool OnCorner(this Tool close)
    {
        (close.Rect.AnchorMin, close.Rect.AnchorMax, close.Rect.Position) = (new(1, 1), new(1, 1), new(-52, -50));
        return close;
    }

    /// <summary>A square with its middle at this point.</summary>
    public static T Around<T>(this T part, float x, float y, float size) where T : Component => part.At(x - size / 2, y - size / 2, size, size);

    public static T Sized<T>(this T part, float width, float height) where T : Component
    {
        part.Rect.SizeDelta = new(width, height);
        return part;
    }

    /// <summary>As large as the parent, less this much on every side.</summary>
    public static T Fill<T>(this T part, float inset = 0) where T : Component => part.Fill(inset, inset, inset, inset);

    public static T Fill<T>(this T part, float left, float top, float right, float bottom) where T : Component
    {
        part.Rect.Stretch(left, top, right, bottom);
        return part;
    }

    /// <summary>A part of a painting, where it was painted. Its pivot is the middle of the whole.</summary>
    public static T AsPainted<T>(this T image) where T : Image
    {
        if (image.Sprite == null) return image;
        image.AdjustSizeAndPivotToMatchSprite();
        image.Rect.Position = default;
        return image;
    }

    /// <summary>Not shown until somebody shows it.</summary>
    public static T Hidden<T>(this T part) where T : Component
    {
        part.Shown = false;
        return part;
    }

    /// <summary>Puts more on a part that has its own look: a badge on a button, a picture in a slot.</summary>
    public static T With<T>(this T part, params ReadOnlySpan<Node> children) where T : Component
    {
        foreach (var child in children) part.Node.AddChild(child);
        return part;
    }

    /// <summary>Explains the part when the pointer rests on it.</summary>
    public static T Tip<T>(this T part, string textID) where T : Component
    {
        part.Node.GetOrAdd<ToolTip>().ToolTipTextID = textID;
        return part;
    }
}
