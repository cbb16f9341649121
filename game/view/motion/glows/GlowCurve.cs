namespace VantorGames.HarnockAndZindle.View;

/// <summary>A value over time, for glows.</summary>
public sealed record GlowCurve(Func<float, float> Curve)
{
    /// <summary>Between -0.5 and 0.5, once in a unit of time.</summary>
    public static readonly GlowCurve Pulse = new(static time => 0.5f * MathF.Sin(MathF.Tau * time));
}
