using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Things beside each other in the middle of their room, each as wide as it needs to be. Those that are hidden leave no gap.</summary>
public sealed class SideBySide : Stack
{
    public SideBySide(params ReadOnlySpan<Node> children) : base(Axis.Horizontal, children) => (Spacing, Along) = (Gap.Group, Align.Center);
}
