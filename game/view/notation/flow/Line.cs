using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// Things beside each other from the left, on one centre line. What is marked with <see cref="Flow.Grows"/> takes the room left over.
/// </summary>
public class Line : Stack
{
    public Line(params ReadOnlySpan<Node> children) : base(Axis.Horizontal, children) => Spacing = Gap.Row;
}
