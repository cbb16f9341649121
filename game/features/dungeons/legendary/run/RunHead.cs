namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Where the counters and tools stand in the head of the legendary dungeon's screens.</summary>
internal static class RunHead
{
    public const float Top = 42, Height = 88, LastTool = 2312;

    /// <summary>They end before the close tool, or at the right edge of an upright page. Those that are hidden leave no gap.</summary>
    public static Line Of(params ReadOnlySpan<Node> parts)
    {
        const float width = 1000;
        float right = ScreenManager.IsPortrait ? Upright.Left + Upright.Pane : LastTool + Height;
        return new Line(parts) { Along = Engine.Layout.Align.End }.At(right - (ScreenManager.IsPortrait ? Upright.Pane : width), Top,
            ScreenManager.IsPortrait ? Upright.Pane : width, Height);
    }
}
