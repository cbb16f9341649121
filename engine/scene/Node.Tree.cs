namespace VantorGames.Engine.Scene;

/// <summary>The place of an object among the others. Later children are drawn over earlier ones.</summary>
public sealed partial class Node
{
    public Node? Parent { get; private set; }
    public IReadOnlyList<Node> Children => _children;

    public int SiblingIndex
    {
        get => Parent?._children.IndexOf(this) ?? 0;
        set
        {
            if (Parent == null) return;
            Parent._children.Remove(this);
            Parent._children.Insert(Math.Clamp(value, 0, Parent._children.Count), this);
            Redraw();
            Parent.Rect.MarkLayout();
        }
    }

    public void ToFront() => SiblingIndex = int.MaxValue;
    public void ToBack() => SiblingIndex = 0;

    public Node AddChild(Node child)
    {
        child.SetParent(this);
        return child;
    }

    /// <summary>Moves the object with all below it. It keeps its placement relative to the parent, or where it is on the screen.</summary>
    public void SetParent(Node? parent, bool keepPlace = false)
    {
        if (parent == Parent || IsGone || parent is { IsGone: true }) return;
        for (var above = parent; above != null; above = above.Parent)
            if (above == this) throw new InvalidOperationException($"{Path} cannot be put below itself.");
        var place = keepPlace ? Rect.ToWorld : default;
        Parent?.Remove(this);
        Parent = parent;
        parent?._children.Add(this);
        if (parent?.Scene != Scene) Enter(parent?.Scene);
        else UpdateShown();
        Rect.ParentChanged();
        if (keepPlace) Rect.MoveTo(place);
        Redraw();
        parent?.Rect.MarkLayout();
    }

    private void Remove(Node child)
    {
        _children.Remove(child);
        child.Parent = null;
        Vacate(child);
        Rect.MarkLayout();
    }

    /// <summary>Stays when the scene is replaced, with all below it.</summary>
    public bool IsKept { get; set; }
}
