using VantorGames.Core.UI.Components;

namespace VantorGames.Core.UI;

/// <summary>The layers that tooltips and floating texts lie on. Each tooltip stays within its layer.</summary>
public sealed class ToolTipManager : SingletonBehaviour<ToolTipManager>
{
    public required Node ScreenToolTipCanvas { get; init; }
    public required Node LeftScreenToolTipCanvas { get; init; }
    public required Node RightScreenToolTipCanvas { get; init; }
    /// <summary>Over the navigation as well.</summary>
    public required Node ToolTipCanvas { get; init; }

    public Node For(ToolTipCanvasType type) => type switch
    {
        ToolTipCanvasType.LeftScreen => LeftScreenToolTipCanvas,
        ToolTipCanvasType.RightScreen => RightScreenToolTipCanvas,
        ToolTipCanvasType.Navigation => ToolTipCanvas,
        _ => ScreenToolTipCanvas
    };
}
