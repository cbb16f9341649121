using System.Runtime.CompilerServices;

namespace VantorGames.Art.Sound.Synthesis;

/// <summary>Noise through one moving resonance: air, cloth, breath, steam, surf.</summary>
internal static class Hiss
{
    private const int Step = 32;
    private const float Inaudible = 1e-6f;

    /// <summary>
    /// Adds noise around <paramref name="centre"/>. A <paramref name="sharpness"/> of 0.5 is a broad wash, 8 nearly a whistle.
    /// The level is the loudness (RMS) whatever the colour.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Add(Span<float> output, uint seed, Shape level, Shape centre, float sharpness)
    {
        Span<float> noise = stackalloc float[Step];
        float low = 0, band = 0, soft = 0, before = 0, damping = 1 / sharpness;
        for (int at = 0; at < output.Length; at += Step)
        {
            float seconds = (float)at / Audio.Rate;
            float after = level(seconds + (float)Step / Audio.Rate);
            int count = Math.Min(Step, output.Length - at);
            if (before < Inaudible && after < Inaudible)
                continue;
            float frequency = Math.Clamp(centre(seconds), 20, 18000);
            float gain = damping * Loudness(frequency, sharpness);
            // The resonance as two numbers that feed each other, written so that both advance at once.
            float g = MathF.Tan(MathF.PI * frequency / Audio.Rate), a1 = 1 / (1 + g * (g + damping)), a2 = 2 * g * a1, a3 = g * a2;
            float keepBand = 2 * a1 - 1, keepLow = 1 - a3;
            float amount = before * gain, change = (after - before) * gain / Step;
            float cover = 1 - MathF.Exp(-2 * MathF.PI * 2.5f * frequency / Audio.Rate); // takes the edge off what lies far above
            Noise.Fill(noise, seed + (uint)at);
            for (int i = 0; i < count; i++)
            {
                float x = noise[i];
                float nextBand = float.MultiplyAddEstimate(keepBand, band, a2 * x) - a2 * low;
                low = float.MultiplyAddEstimate(keepLow, low, a3 * x) + a2 * band;
                float middle = 0.5f * (nextBand + band);
                band = nextBand;
                soft += cover * (middle * (amount + change * i) - soft);
                output[at + i] += soft;
            }
            before = after;
        }
    }

    /// <summary>Adds one burst: a tick, a slap, a puff.</summary>
    public static void AddBurst(Span<float> output, uint seed, float attack, float t60, float level, float centre, float sharpness)
    {
        int heard = Math.Min(output.Length, Audio.WholeTicks(Audio.Samples(attack + 1.5f * t60)));
        Add(output[..heard], seed, Shapes.Strike(attack, t60, level), Shapes.Steady(centre), sharpness);
    }

    /// <summary>What brings band-limited white noise back to an RMS of one.</summary>
    private static float Loudness(float frequency, float sharpness) =>
        1.732f * MathF.Sqrt(Audio.Rate * sharpness / (MathF.PI * frequency));
}
