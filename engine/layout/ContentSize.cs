/*
 * Sets the object's size on each switched-on axis to the largest preferred size among its enabled
 * layout elements; being shown or switched marks the layout.
 */
namespace VantorGames.Engine.Layout;

/// <summary>Makes its object as large as its text or its children want to be. Inside a group, the group decides.</summary>
public sealed class ContentSize : Component
{
    public bool Horizontal { get; set => Set(ref field, value); } = true;
    public bool Vertical { get; set => Set(ref field, value); } = true;

    internal bool IsFollowing(Axis axis) => Enabled && (axis == Axis.Horizontal ? Horizontal : Vertical);

    internal void Follow(Axis axis)
    {
        if (!IsFollowing(axis)) return;
        // A child that the layout does not count still follows its own wish, even under a parent
        // that places children.
        if (Node.Parent is { } parent && LayoutWish.Counts(Node) && LayoutPass.PlacesChildren(parent)) return;
        var components = Node.Components;
        // Below any real wish: 40 and 60 give 60, 0 still applies, and with no enabled element the
        // size stays.
        float wish = -1;
        for (int i = 0; i < components.Count; i++)
            if (components[i] is ILayoutElement element && components[i].Enabled) wish = Math.Max(wish, element.Preferred(axis));
        if (wish >= 0) Rect.Follow(axis, wish);
    }

    protected override void OnShown() => MarkLayout();

    private void Set(ref bool field, bool value)
    {
        if (field == value) return;
        field = value;
        MarkLayout();
    }
}
