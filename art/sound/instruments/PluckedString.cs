using System.Numerics;
using System.Runtime.CompilerServices;

namespace VantorGames.Art.Sound.Instruments;

/// <summary>
/// A string that is drawn aside and let go. The wave runs round a delay line; one bell-shaped average per round
/// both tunes the string exactly and wears its high partials away faster than its low ones, as gut does.
/// </summary>
internal sealed record PluckedString
{
    private const int Taps = 16;

    /// <summary>Seconds for the A below middle C to lose 60 dB; higher strings die sooner.</summary>
    public float Ring { get; init; } = 3;

    /// <summary>Seconds for partials around 3 kHz to lose 60 dB.</summary>
    public float Shine { get; init; } = 0.35f;

    /// <summary>Where the finger meets the string, as a share of its length.</summary>
    public float PluckPoint { get; init; } = 0.18f;

    /// <summary>Seconds the string needs to leave the finger: 0.0002 is a nail, 0.001 a thumb.</summary>
    public float Softness { get; init; } = 0.0005f;

    /// <summary>How far apart the two strings of a course are tuned, in cents. Zero is a single string.</summary>
    public float Course { get; init; }

    public void Add(Span<float> output, float frequency, float force, Dice dice)
    {
        float point = dice.Around(PluckPoint, 0.12f);
        if (Course == 0)
        {
            // One string still swings in two directions, which die at different speeds.
            AddString(output, frequency, 0.7f * force, point, force, 1);
            AddString(output, frequency * 1.0003f, 0.3f * force, point, force, 1.8f);
            return;
        }
        float apart = float.Exp2(dice.Around(Course, 0.3f) / 1200);
        int late = Audio.Samples(dice.Between(0.0002f, 0.0008f));
        AddString(output, frequency, 0.66f * force, point, force, 1);
        AddString(output[Math.Min(late, output.Length)..], frequency * apart, 0.34f * force, point, force, 1.15f);
    }

    private void AddString(Span<float> output, float frequency, float gain, float point, float force, float ringing)
    {
        float period = Audio.Rate / frequency;
        int delay = (int)(period - 7);
        int lead = delay + Taps + Lanes.Width;
        if (output.Length < Audio.Tick || delay < Lanes.Width)
            return;
        using var line = new Scratch(lead + output.Length + Lanes.Width);
        var wave = line.Span;
        Pluck(wave[lead..], period, point, Softness / (0.5f + 0.8f * force));
        float ring = Ring * ringing * MathF.Sqrt(220 / frequency);
        var taps = Kernel(period - delay, frequency, ring);
        int unused = 0; // a narrow bell needs only its middle
        while (unused < 5 && taps[unused] < 1e-5f && taps[^(unused + 1)] < 1e-5f)
            unused++;
        Circulate(wave, lead, output.Length, delay + unused, taps.AsSpan(unused..^unused));
        Lanes.AddScaled(output, wave[lead..], gain);
    }

    /// <summary>The force on the bridge during the first round: a pulse as long as the short side of the string.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Pluck(Span<float> wave, float period, float point, float softness)
    {
        float rise = MathF.Max(4, softness * Audio.Rate);
        int length = Math.Min(wave.Length, (int)(period + rise) + 1);
        for (int i = 0; i < length; i++)
        {
            float start = Shapes.Ease(i / rise);
            float back = Shapes.Ease((i - period * point) / rise);
            float round = Shapes.Ease((i - period) / rise);
            wave[i] = start - back - point * (start - round);
        }
    }

    private float[] Kernel(float centre, float frequency, float ring)
    {
        const float bright = 3000;
        float turn = 2 * MathF.PI * bright / Audio.Rate;
        float loss = MathF.Max(0, Audio.DecayRate(Shine) - Audio.DecayRate(ring)) / frequency;
        float width = Math.Clamp(MathF.Sqrt(2 * loss) / turn, 0.6f, 2.4f);
        var taps = new float[Taps];
        float sum = 0;
        for (int k = 0; k < Taps; k++)
        {
            float away = (k - centre) / width;
            sum += taps[k] = MathF.Exp(-0.5f * away * away);
        }
        float keep = MathF.Exp(-Audio.DecayRate(ring) / frequency) / sum;
        for (int k = 0; k < Taps; k++)
            taps[k] *= keep;
        return taps;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Circulate(Span<float> wave, int start, int length, int delay, ReadOnlySpan<float> taps)
    {
        for (int at = start; at < start + length; at += Lanes.Width)
        {
            Vector<float> even = Lanes.Load(wave, at), odd = default;
            for (int k = 0; k < taps.Length; k += 2)
            {
                even = Vector.MultiplyAddEstimate(Vector.Create(taps[k]), Lanes.Load(wave, at - delay - k), even);
                odd = Vector.MultiplyAddEstimate(Vector.Create(taps[k + 1]), Lanes.Load(wave, at - delay - k - 1), odd);
            }
            Lanes.Store(even + odd, wave, at);
        }
    }
}
