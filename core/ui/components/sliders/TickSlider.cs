using VantorGames.Engine.Widgets;

namespace VantorGames.Core.UI.Components;

/// <summary>A slider with as many marks as it is told to have. Only the gallery uses it.</summary>
public class TickSlider : Slider
{
    public Func<Node> TickTemplate { get; init; } = () => new Image();
    public Node? TickContainer { get; set; }
    public Image? GradientImage { get; set; }
    public Material? GradientMaterial => GradientImage?.Material;

    /// <summary>The largest value; there is a mark for each one.</summary>
    public int Ticks
    {
        get => (int)Max;
        set
        {
            Max = value;
            TickContainer?.DestroyChildren();
            for (int i = 0; i <= value - (int)Min && value > Min; i++)
            {
                var tick = TickTemplate();
                tick.Rect.AnchorMin = tick.Rect.AnchorMax = new(i / (value - Min), 0.5f);
                TickContainer?.AddChild(tick);
            }
        }
    }
}
