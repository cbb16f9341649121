using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>What a part asks of the <see cref="Column"/> or <see cref="Line"/> that it lies in.</summary>
public static class Flow
{
    /// <summary>Empty room that pushes what follows to the far end.</summary>
    public static LayoutSize Spring() => new() { Preferred = new(0), Flexible = new(1) };

    /// <summary>Takes the room that the others leave, and gives way first where there is too little.</summary>
    public static T Grows<T>(this T part) where T : Component
    {
        var size = part.Node.GetOrAdd<LayoutSize>();
        (size.Preferred, size.Flexible) = (size.Preferred with { X = 0 }, new(1));
        return part;
    }

    public static T Wide<T>(this T part, float width) where T : Component
    {
        var size = part.Node.GetOrAdd<LayoutSize>();
        size.Preferred = size.Preferred with { X = width };
        return part;
    }

    /// <summary>For a list, and for a text that changes while its neighbours must stay where they are.</summary>
    public static T High<T>(this T part, float height) where T : Component
    {
        var size = part.Node.GetOrAdd<LayoutSize>();
        size.Preferred = size.Preferred with { Y = height };
        if (part is Scroller) size.Minimum = size.Minimum with { Y = Math.Min(height, Scroller.Lowest) };
        return part;
    }

    /// <summary>Keeps the place that it was given, and takes no room from the others.</summary>
    public static T Floating<T>(this T part) where T : Component
    {
        part.Node.GetOrAdd<LayoutSize>().IsIgnored = true;
        return part;
    }

    /// <summary>Floats at the middle of its parent's upper edge, and reaches this far above it.</summary>
    public static T AtUpperEdge<T>(this T part, float rise, float width, float height) where T : Component
    {
        var rect = part.Rect;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (new(0.5f, 1), new(0.5f, 1), new(0.5f, 1));
        (rect.SizeDelta, rect.Position) = (new(width, height), new(0, rise));
        return part.Floating();
    }

    /// <summary>A picture, or several over each other, in the middle of a column.</summary>
    public static SideBySide InMiddle(float width, float height, params ReadOnlySpan<Component> layers)
    {
        var picture = new Group().Sized(width, height);
        foreach (var layer in layers) picture.With(layer.Fill());
        return new SideBySide(picture);
    }

    /// <param name="gap">One of <see cref="Gap"/>.</param>
    public static T Apart<T>(this T stack, float gap) where T : Stack
    {
        stack.Spacing = gap;
        return stack;
    }

    /// <summary>The things of a line begin at its upper edge.</summary>
    public static Line AtTop(this Line line)
    {
        line.Across = Align.Start;
        return line;
    }

    /// <summary>Sets things below each other inside the frame. A ground without a place of its own is as high as they are.</summary>
    public static T Holding<T>(this T ground, params ReadOnlySpan<Node> children) where T : Ground =>
        ground.Holding(new Edges(ground.Inset, ground.Inset, ground.Inset, ground.Inset), children);

    /// <summary>With other distances from the outer edge, such as room for a ribbon.</summary>
    public static T Holding<T>(this T ground, Edges insets, params ReadOnlySpan<Node> children) where T : Ground
    {
        foreach (var own in ground.Node.Children) own.GetOrAdd<LayoutSize>().IsIgnored = true;
        ground.Node.Add(new Column { Padding = insets });
        return ground.With(children);
    }
}
