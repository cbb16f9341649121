namespace VantorGames.Engine.Input;

/// <summary>Finds what lies under a point. It goes through the objects in the order of their drawing, as the renderer does.</summary>
internal sealed class HitTest
{
    private readonly List<Raised> _raised = [];

    private readonly record struct Raised(Node Node, int Order);

    /// <summary>The uppermost object comes first.</summary>
    public void Find(Node root, Vector2 point, List<Node> hits)
    {
        hits.Clear();
        _raised.Clear();
        // Panels that have been pushed out of the window still lie beside it.
        if (!root.Rect.Contains(point)) return;
        CollectCanvas(root, point, hits);
        hits.Reverse();
    }

    /// <summary>What has an order of its own lies above the rest of the canvas that it belongs to.</summary>
    private void CollectCanvas(Node node, Vector2 point, List<Node> hits)
    {
        int first = _raised.Count;
        Collect(node, point, hits);
        while (_raised.Count > first)
        {
            int lowest = first;
            for (int i = first + 1; i < _raised.Count; i++)
                if (_raised[i].Order < _raised[lowest].Order) lowest = i;
            var next = _raised[lowest].Node;
            _raised.RemoveAt(lowest);
            CollectCanvas(next, point, hits);
        }
    }

    private void Collect(Node node, Vector2 point, List<Node> hits)
    {
        bool isHit = false, showsChildren = true;
        var components = node.Components;
        for (int i = 0; i < components.Count; i++)
        {
            var component = components[i];
            if (!component.Enabled) continue;
            if (component is Group { TakesHits: false }) return;
            if (component is Mask mask) showsChildren &= mask.Shows(point);
            isHit = isHit || IsHit(component, point);
        }
        if (isHit) hits.Add(node);
        if (!showsChildren) return;
        var children = node.Children;
        for (int i = 0; i < children.Count; i++)
        {
            var child = children[i];
            if (!child.ActiveSelf) continue;
            if (CanvasOrder.Of(child) is not { } order) Collect(child, point, hits);
            else if (order == 0) CollectCanvas(child, point, hits);
            else _raised.Add(new(child, order));
        }
    }

    private static bool IsHit(Component component, Vector2 point)
    {
        if (component is IHitArea area && area.IsHit(point)) return true;
        if (component is not Graphic { TakesHits: true } graphic || !graphic.Rect.Contains(point)) return false;
        var local = graphic.Rect.WorldToLocal(point);
        return graphic.IsHit(new(local.X - graphic.Rect.Min.X, graphic.Rect.Max.Y - local.Y));
    }
}
