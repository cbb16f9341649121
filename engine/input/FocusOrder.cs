namespace VantorGames.Engine.Input;

/// <summary>The order in which the keyboard goes through what can be chosen.</summary>
public static class FocusOrder
{
    /// <summary>All that can be chosen in an area, or anywhere, in reading order.</summary>
    public static List<IFocusTarget> Targets(Node? area) => Read(area.Alive() ?? GameLoop.Current.Scene.Root).Targets;

    /// <summary>The nearest one in a direction.</summary>
    public static IFocusTarget? Next(IFocusTarget from, Vector2 direction, Node? area = null)
    {
        var start = Middle(from);
        IFocusTarget? nearest = null;
        float least = float.MaxValue;
        foreach (var target in Targets(area))
        {
            var way = Middle(target) - start;
            float along = Vector2.Dot(way, direction), across = (way - along * direction).Length();
            // What lies more to the side than ahead belongs to another direction.
            if (target == from || along < 1 || across > along * 2 || along + across * 2 >= least) continue;
            (nearest, least) = (target, along + across * 2);
        }
        return nearest;
    }

    /// <summary>Row by row from the top left. What lies in one part of the screen stays together.</summary>
    private static Part Read(Node node)
    {
        List<IFocusTarget> targets = node.Get<IFocusTarget>() is { TakesFocus: true } own ? [own] : [];
        List<Part> parts =
        [
            .. node.Children.Where(child => child.ActiveSelf).Select(Read).Where(part => part.Targets.Count > 0).OrderByDescending(part => part.Top)
        ];
        while (parts.Count > 0)
        {
            // What reaches beside the uppermost part belongs to its row.
            float foot = parts[0].Bottom;
            var row = parts.FindAll(part => part == parts[0] || part.Middle > foot);
            parts.RemoveAll(row.Contains);
            foreach (var part in row.OrderBy(part => part.Left)) targets.AddRange(part.Targets);
        }
        return new(targets);
    }

    private static Vector2 Middle(IFocusTarget target) => target.Node.Rect.LocalToWorld(target.Node.Rect.Center);

    private sealed class Part(List<IFocusTarget> targets)
    {
        public List<IFocusTarget> Targets => targets;
        public float Left { get; } = targets.Count == 0 ? 0 : targets.Min(target => FocusOrder.Middle(target).X);
        public float Top { get; } = targets.Count == 0 ? 0 : targets.Max(target => target.Node.Rect.LocalToWorld(target.Node.Rect.Max).Y);
        public float Bottom { get; } = targets.Count == 0 ? 0 : targets.Min(target => target.Node.Rect.LocalToWorld(target.Node.Rect.Min).Y);
        public float Middle => (Top + Bottom) / 2;
    }
}
