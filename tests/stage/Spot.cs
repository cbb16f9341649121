using System.Numerics;
using VantorGames.Engine.Scene;

namespace VantorGames.Tests;

/// <summary>Something to point at: a component, an object, a text that is shown, or a point in layout units from the middle of the window.</summary>
public readonly struct Spot
{
    private readonly string? _text;
    private readonly Vector2 _point;

    private Spot(Node? node, string? text, Vector2 point) => (Node, _text, _point) = (node, text, point);

    internal Node? Node { get; }

    public static implicit operator Spot(Component component) => new(component.Node, null, default);
    public static implicit operator Spot(Node node) => new(node, null, default);
    public static implicit operator Spot(string text) => new(null, text, default);
    public static implicit operator Spot(Vector2 point) => new(null, null, point);

    internal Spot On(TestStage stage) => _text == null ? this : new(stage.Find(_text), null, default);

    internal Vector2 Point => Node is { Rect: var rect } ? rect.LocalToWorld(rect.Center) : _point;
}
