using System.Numerics;
using VantorGames.Engine.Layout;
using VantorGames.Engine.Scene;
using VantorGames.Engine.Text;
using VantorGames.Engine.Widgets;

namespace VantorGames.Road.Tests;

/// <summary>Something in the scene, and a point at which a pointer reaches it.</summary>
internal readonly record struct Target(Node Node, Vector2 Point)
{
    private const int NamesTold = 4;

    public override string ToString()
    {
        string caption = Node.GetBelow<TextBlock>()?.Letters.Split('\n')[0] ?? "";
        return $"{string.Join('/', Node.Path.Split('/').TakeLast(NamesTold))} \"{caption}\" at {Point.X:0},{Point.Y:0}";
    }
}

/// <summary>Finds in the scene what a pointer can reach, and prefers what has seldom been tried. It knows no screen.</summary>
internal sealed class Targets(GameLoop loop, Random chance)
{
    private const int PointsTried = 8;
    // What is switched off must bear a click too, but leads nowhere.
    private const double DisabledWeight = 0.1;

    private readonly Dictionary<Node, int> _tries = [];

    /// <summary>Something with a component that matches, or nothing when all of them are covered.</summary>
    public Target? Pick(Func<Component, bool> matches)
    {
        // Sorted by this key, the first is drawn by weight, and so is the first of the rest.
        var order = loop.Scene.Root.GetAllBelow<Component>().Where(component => component.IsShown && matches(component))
            .Select(component => component.Node).Distinct()
            .OrderBy(node => -Math.Log(1 - chance.NextDouble()) / WeightOf(node));
        foreach (var node in order)
        {
            if (PointOn(node) is not { } point) continue;
            _tries[node] = _tries.GetValueOrDefault(node) + 1;
            return new(node, point);
        }
        return null;
    }

    public Vector2 Anywhere() => PointIn(loop.Scene.Root.Rect);

    private double WeightOf(Node node)
    {
        double weight = 1 / Math.Pow(1 + _tries.GetValueOrDefault(node), 2);
        return node.Get<Selectable>() is { IsInteractable: false } ? weight * DisabledWeight : weight;
    }

    private Vector2? PointOn(Node node)
    {
        var window = loop.Scene.Root.Rect;
        foreach (var point in PointsOn(node))
        {
            if (!window.Contains(point) || loop.Pointer.TopAt(point) is not { } top) continue;
            if (IsWithin(top, node)) return point;
            // Under a dialog's veil no other point is free either.
            if (top.Rect.Width >= window.Width && !IsWithin(node, top)) return null;
        }
        return null;
    }

    private IEnumerable<Vector2> PointsOn(Node node)
    {
        var rect = node.Rect;
        if (node.Get<Selectable>() == null && node.Get<TextBlock>() is { } text)
        {
            if (text.Links.Count == 0) yield break;
            var link = text.Links[chance.Next(text.Links.Count)];
            foreach (var box in text.BoxesOf(link.First, link.Length))
                yield return rect.LocalToWorld(new(rect.Min.X + box.MidX, rect.Max.Y - box.MidY));
        }
        for (int i = 0; i < PointsTried; i++) yield return PointIn(rect);
    }

    private Vector2 PointIn(LayoutRect rect) => rect.LocalToWorld(rect.Min + rect.Size * new Vector2(chance.NextSingle(), chance.NextSingle()));

    private static bool IsWithin(Node? node, Node other) => node != null && (node == other || IsWithin(node.Parent, other));
}
