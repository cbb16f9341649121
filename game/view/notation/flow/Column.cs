using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Things below each other, each over the whole width and as high as it needs to be. Those that are hidden leave no gap.</summary>
public class Column : Stack
{
    public Column(params ReadOnlySpan<Node> children) : base(Axis.Vertical, children) => (Spacing, Stretch) = (Gap.Row, true);
}
