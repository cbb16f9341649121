using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Two things that share the width, and in an upright window stand below each other.</summary>
public sealed class Halves : Stack
{
    public Halves(Component first, Component second)
        : base(ScreenManager.IsPortrait ? Axis.Vertical : Axis.Horizontal, first.Grows(), second.Grows()) =>
        (Spacing, Stretch) = (ScreenManager.IsPortrait ? Gap.Row : Gap.Section, true);
}
