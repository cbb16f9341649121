using System.Numerics;
using System.Runtime.CompilerServices;

namespace VantorGames.Art.Sound.Synthesis;

/// <summary>A low-pass filter as a bell-shaped average: no delay, no ringing, and many samples at once.</summary>
internal static class Blur
{
    private const int Reach = 8;

    /// <summary>Takes away what lies above the frequency (3 dB at it, ever more beyond).</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Run(Span<float> sound, float frequency)
    {
        float width = 0.1325f * Audio.Rate / frequency;
        Span<Vector<float>> weights = stackalloc Vector<float>[Reach + 1];
        float sum = 0;
        for (int away = -Reach; away <= Reach; away++)
            sum += MathF.Exp(-0.5f * away * away / (width * width));
        for (int away = 0; away <= Reach; away++)
            weights[away] = Vector.Create(MathF.Exp(-0.5f * away * away / (width * width)) / sum);

        using var copy = new Scratch(sound.Length + 2 * Reach + Lanes.Width);
        var source = copy.Span;
        sound.CopyTo(source[Reach..]);
        int needed = Math.Min(Reach, (int)(3.2f * width) + 1);
        for (int at = 0; at <= sound.Length - Lanes.Width; at += Lanes.Width)
        {
            int middle = at + Reach;
            var total = weights[0] * Lanes.Load(source, middle);
            for (int away = 1; away <= needed; away++)
                total = Vector.MultiplyAddEstimate(weights[away], Lanes.Load(source, middle - away) + Lanes.Load(source, middle + away), total);
            Lanes.Store(total, sound, at);
        }
    }
}
