namespace VantorGames.Engine.Layout;

/// <summary>Where things go in more room than they need: left or top, middle, right or bottom.</summary>
public enum Align { Start, Center, End }

/// <summary>Places the children of its object. What it wants itself follows from what they want.</summary>
public abstract class LayoutGroup : Component, ILayoutGroup, ILayoutElement
{
    private LayoutWish _width, _height;

    protected LayoutGroup(params ReadOnlySpan<Node> children)
    {
        foreach (var child in children) Node.AddChild(child);
    }

    public Edges Padding { get; set => Change(ref field, value); }

    public virtual void Gather(Axis axis)
    {
        if (axis == Axis.Horizontal) _width = Wish(axis);
        else _height = Wish(axis);
    }

    public abstract void Place(Axis axis);

    public float Minimum(Axis axis) => Gathered(axis).Minimum;
    public float Preferred(Axis axis) => Gathered(axis).Preferred;
    public float Flexible(Axis axis) => Gathered(axis).Flexible;

    /// <summary>All children together, with the padding. Those that are hidden or ignored take no room.</summary>
    protected abstract LayoutWish Wish(Axis axis);

    protected override void OnShown() => MarkLayout();
    protected override void OnHidden() => MarkLayout();

    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        MarkLayout();
    }

    /// <summary>Fills a list with the children that take room.</summary>
    protected void ListPlaced(List<Node> placed)
    {
        placed.Clear();
        var children = Node.Children;
        for (int i = 0; i < children.Count; i++)
            if (LayoutWish.Counts(children[i])) placed.Add(children[i]);
    }

    private protected static float Offset(Align align, float room) => align switch { Align.Start => 0, Align.Center => room / 2, _ => room };

    private LayoutWish Gathered(Axis axis) => axis == Axis.Horizontal ? _width : _height;
}
