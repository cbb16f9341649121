using VantorGames.Engine.Layout;

namespace VantorGames.Core.UI.Components;

/// <summary>Sways layers of a picture, the nearer ones further. Only the gallery uses it.</summary>
/// <param name="layers">Each with its depth.</param>
public sealed class Parallax(params (LayoutRect Layer, float Depth)[] layers) : Component, IFrameStep
{
    public float MaxChange { get; set; } = 10;

    public void Frame() => ChangeParallax((float)Math.Sin(Clock.RealTime));

    /// <param name="value">From -1 to 1.</param>
    public void ChangeParallax(float value)
    {
        foreach (var (layer, depth) in layers) layer.Position = layer.Position with { X = depth * MaxChange * value };
    }
}
