namespace VantorGames.Engine.Layout;

/// <summary>
/// What an object asks of the group it lies in, in place of its own size or that of its content. Negative values leave that as it is.
/// </summary>
public sealed class LayoutSize : Component
{
    public Vector2 Minimum { get; set => Set(ref field, value); } = new(-1);
    public Vector2 Preferred { get; set => Set(ref field, value); } = new(-1);
    /// <summary>Its share of the room that is left over.</summary>
    public Vector2 Flexible { get; set => Set(ref field, value); } = new(-1);
    /// <summary>The group leaves it where it is.</summary>
    public bool IsIgnored { get; set => Set(ref field, value); }

    private void Set<T>(ref T field, T value) where T : struct, IEquatable<T>
    {
        if (field.Equals(value)) return;
        field = value;
        MarkLayout();
    }
}

/// <summary>What an object wants along one axis.</summary>
public readonly record struct LayoutWish(float Minimum, float Preferred, float Flexible)
{
    private const float UnaskedSize = 100;

    public static bool Counts(Node child) => child.ActiveSelf && child.Get<LayoutSize>() is not { Enabled: true, IsIgnored: true };

    /// <summary>A size given by hand counts, unless the object follows its content; otherwise its components are asked.</summary>
    public static LayoutWish Of(Node node, Axis axis)
    {
        float minimum = -1, preferred = -1, flexible = 0, own = node.Rect.OwnSize.Along(axis);
        bool isGiven = own >= 0 && node.Get<ContentSize>()?.IsFollowing(axis) != true;
        var components = node.Components;
        for (int i = 0; i < components.Count; i++)
        {
            if (isGiven || components[i] is not ILayoutElement element || !components[i].Enabled) continue;
            minimum = Math.Max(minimum, element.Minimum(axis));
            preferred = Math.Max(preferred, element.Preferred(axis));
            flexible = Math.Max(flexible, element.Flexible(axis));
        }
        if (preferred < 0) minimum = preferred = own >= 0 ? own : UnaskedSize;
        if (node.Get<LayoutSize>() is { Enabled: true } size)
        {
            if (size.Preferred.Along(axis) >= 0) minimum = preferred = size.Preferred.Along(axis);
            if (size.Minimum.Along(axis) >= 0) minimum = size.Minimum.Along(axis);
            if (size.Flexible.Along(axis) >= 0) flexible = size.Flexible.Along(axis);
        }
        return new(Math.Max(minimum, 0), Math.Max(preferred, Math.Max(minimum, 0)), flexible);
    }
}

public static class AxisExtensions
{
    public static float Along(this Vector2 vector, Axis axis) => axis == Axis.Horizontal ? vector.X : vector.Y;

    public static Vector2 With(this Vector2 vector, Axis axis, float value) =>
        axis == Axis.Horizontal ? vector with { X = value } : vector with { Y = value };

    public static float Before(this Edges edges, Axis axis) => axis == Axis.Horizontal ? edges.Left : edges.Top;

    public static float Both(this Edges edges, Axis axis) => axis == Axis.Horizontal ? edges.Left + edges.Right : edges.Top + edges.Bottom;
}
