namespace VantorGames.Core.Helper;

/// <summary>A hump with soft ends: up to 1 in the middle of a length, and back.</summary>
/// <param name="borderTolerance">How much of the curve is left out at both ends, so that it does not begin at 0.</param>
public sealed class SinusSmoothing(float length, float borderTolerance)
{
    private readonly float _factor = MathF.PI / (length + 2 * borderTolerance);

    public float Evaluate(float place) => MathF.Sin(_factor * (borderTolerance + place));
}
