using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Lets the opacity of a component of its object follow a curve.</summary>
public abstract class Glow<T> : Component, IFrameStep where T : Component
{
    public GlowCurve Curve { get; init; } = GlowCurve.Pulse;
    public float Factor { get; set; } = 1;
    /// <summary>In the time of the curve.</summary>
    public float PhaseOffset { get; set; }
    /// <summary>Time of the curve in a second.</summary>
    public float Speed { get; init; } = 0.25f;
    /// <summary>The opacity that the curve is added to.</summary>
    public float VerticalShift { get; init; } = 0.5f;

    protected T? Target => field ??= Node.Get<T>();

    public void Frame() => SetAlpha(VerticalShift + Factor * Curve.Curve((float)(Speed * Clock.GameTime) - PhaseOffset));

    protected abstract void SetAlpha(float alpha);
}

/// <summary>Lets a group pulse, with all that is in it. Only the gallery uses it.</summary>
public sealed class CanvasGlow : Glow<Group>
{
    protected override void SetAlpha(float alpha) => Target?.Alpha = alpha;
}

public sealed class ImageGlow : Glow<Image>
{
    protected override void SetAlpha(float alpha) => Target?.SetAlpha(alpha);
}
