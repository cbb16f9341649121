namespace VantorGames.Art.Sound.Synthesis;

/// <summary>How a level or a frequency moves over time, in seconds from the start of its layer.</summary>
internal delegate float Shape(float seconds);

internal static class Shapes
{
    public static Shape Steady(float value) => _ => value;

    /// <summary>Rises smoothly, then dies away: every blow, pluck and pop.</summary>
    public static Shape Strike(float attack, float t60, float level = 1)
    {
        float rate = Audio.DecayRate(t60);
        return t => t < attack
            ? level * Ease(t / attack)
            : level * MathF.Exp(-rate * (t - attack));
    }

    /// <summary>Grows to its peak and falls back to nothing: a swing, a breath, a gust.</summary>
    public static Shape Swell(float length, float peakAt, float level = 1, float sharpness = 1) =>
        t => t <= 0 || t >= length
            ? 0
            : level * MathF.Pow(t < peakAt ? Ease(t / peakAt) : Ease((length - t) / (length - peakAt)), sharpness);

    /// <summary>Smooth travel through the given points; it stays at the first before and at the last after.</summary>
    public static Shape Path(params (float Time, float Value)[] points) => t =>
    {
        if (t <= points[0].Time)
            return points[0].Value;
        for (int i = 1; i < points.Length; i++)
        {
            if (t < points[i].Time)
            {
                var (time, value) = points[i - 1];
                return value + (points[i].Value - value) * Ease((t - time) / (points[i].Time - time));
            }
        }
        return points[^1].Value;
    };

    public static Shape Times(this Shape shape, Shape other) => t => shape(t) * other(t);

    public static Shape Times(this Shape shape, float factor) => t => shape(t) * factor;

    public static float Ease(float x) => x <= 0 ? 0 : x >= 1 ? 1 : x * x * (3 - 2 * x);
}
