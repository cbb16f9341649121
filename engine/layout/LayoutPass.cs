namespace VantorGames.Engine.Layout;

public enum Axis { Horizontal, Vertical }

/// <summary>
/// Knows how large it would like to be: asked first for its width, then, at the width it got, for its height.
/// A negative answer means that it does not mind.
/// </summary>
public interface ILayoutElement
{
    float Preferred(Axis axis);
    /// <summary>What it can shrink to. Texts wrap, so widths give way and heights do not.</summary>
    float Minimum(Axis axis) => axis == Axis.Horizontal ? 0 : Preferred(axis);
    /// <summary>Its share of the room that is left over.</summary>
    float Flexible(Axis axis) => 0;
}

/// <summary>Gives its children their sizes and places along one axis.</summary>
public interface ILayoutGroup
{
    /// <summary>Adds up what the children want. They have already been asked.</summary>
    void Gather(Axis axis) { }
    void Place(Axis axis);
}

/// <summary>
/// Finds sizes and places again for all that was marked: gathers the widths from below, places from above, then the same
/// for the heights. Components hear of their new size afterwards, and what they change in answer is laid out at once.
/// </summary>
public sealed class LayoutPass
{
    // Groups that answer each other's sizes settle after a few rounds; those that never do must not hold up the frame.
    private const int MostRounds = 8;

    private readonly List<Node> _marked = [], _resized = [];

    public bool IsNeeded => _marked.Count > 0 || _resized.Count > 0;

    /// <summary>The size or the wishes of an object have changed: all groups that depend on it are laid out again.</summary>
    public void Mark(Node node)
    {
        var top = IsArranged(node) ? node : null;
        for (var above = node.Parent; above != null && PlacesChildren(above); above = above.Parent) top = above;
        if (top == null || top.Rect.IsMarked) return;
        top.Rect.IsMarked = true;
        _marked.Add(top);
    }

    /// <summary>Lays an object out at once, so that its size can be read.</summary>
    public void Rebuild(Node node)
    {
        Mark(node);
        Run();
    }

    public void Run()
    {
        for (int round = 0; round < MostRounds && IsNeeded; round++)
        {
            for (int i = 0; i < _marked.Count; i++)
            {
                var node = _marked[i];
                node.Rect.IsMarked = false;
                if (!node.IsGone) Faults.Guard(node, Arrange, node);
            }
            _marked.Clear();
            int count = _resized.Count;
            for (int i = 0; i < count; i++) _resized[i].Rect.ReportSize();
            _resized.RemoveRange(0, count);
        }
    }

    internal void Resized(Node node) => _resized.Add(node);

    internal static bool PlacesChildren(Node node)
    {
        var components = node.Components;
        for (int i = 0; i < components.Count; i++)
            if (components[i] is ILayoutGroup && components[i].Enabled) return true;
        return false;
    }

    private static bool IsArranged(Node node) => PlacesChildren(node) || node.Get<ContentSize>() is { Enabled: true };

    private static void Arrange(Node node)
    {
        for (var axis = Axis.Horizontal; axis <= Axis.Vertical; axis++)
        {
            Gather(node, axis);
            Place(node, axis);
        }
    }

    private static void Gather(Node node, Axis axis)
    {
        if (!node.ActiveSelf || !IsArranged(node)) return;
        var children = node.Children;
        for (int i = 0; i < children.Count; i++) Gather(children[i], axis);
        var components = node.Components;
        for (int i = 0; i < components.Count; i++)
            if (components[i] is ILayoutGroup group && components[i].Enabled) group.Gather(axis);
    }

    private static void Place(Node node, Axis axis)
    {
        if (!node.ActiveSelf || !IsArranged(node)) return;
        var components = node.Components;
        // The object's own size comes first: its children are placed into it.
        node.Get<ContentSize>()?.Follow(axis);
        for (int i = 0; i < components.Count; i++)
            if (components[i] is ILayoutGroup group && components[i].Enabled) group.Place(axis);
        node.Rect.NoteArranged();
        var children = node.Children;
        for (int i = 0; i < children.Count; i++) Place(children[i], axis);
    }
}
