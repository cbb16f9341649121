namespace VantorGames.App.Tour;

/// <summary>Rectangles in the coordinates of the scene. Its y grows upwards, so a rectangle's Top is its lower edge.</summary>
internal static class Areas
{
    public static SKRect Of(Node node) => Of(node, new SKRect(0, 0, node.Rect.Width, node.Rect.Height));

    /// <param name="box">From the upper left corner of the object, y downwards.</param>
    public static SKRect Of(Node node, SKRect box)
    {
        var rect = node.Rect;
        var one = rect.LocalToWorld(new(rect.Min.X + box.Left, rect.Max.Y - box.Top));
        var other = rect.LocalToWorld(new(rect.Min.X + box.Right, rect.Max.Y - box.Bottom));
        return new SKRect(one.X, one.Y, other.X, other.Y).Standardized;
    }

    /// <summary>Neither lies over the other on purpose, as a menu does.</summary>
    public static bool AreInOneLayer(Node one, Node other) => one.GetAbove<CanvasOrder>() == other.GetAbove<CanvasOrder>();

    /// <summary>What the window and the masks above an object leave for it.</summary>
    public static SKRect InSight(Node node) => node.Parent switch
    {
        null => Of(node),
        var parent when parent.Get<Mask>() is { Enabled: true, Inverted: false } => SKRect.Intersect(InSight(parent), Of(parent)),
        var parent => InSight(parent)
    };
}
