/*
 * Adds single sine tones to what a buffer already holds. Add handles a fixed frequency by turning
 * and shrinking a pair of vectors, with no sine computed per sample. AddSliding and AddGliding go
 * tick by tick, read their shapes once per tick and let AddTick draw the samples, carrying phase
 * and level over so that the joins do not click. Whole vectors are written, so buffers should be
 * whole ticks long.
 */
using System.Numerics;
using System.Runtime.CompilerServices;

namespace VantorGames.Art.Sound.Synthesis;

/// <summary>Single dying tones, the grains of which bells, boards and drums are made.</summary>
internal static class Partial
{
    /// <summary>
    /// This is -100 dB, the same floor that Reach reckons with.
    /// </summary>
    private const float Inaudible = 1e-5f;

    /// <summary>Adds a tone that starts at zero and loses 60 dB in <paramref name="t60"/> seconds.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Add(Span<float> output, float frequency, float amplitude, float t60)
    {
        // Tones from 21,600 Hz up are left out, as they come close to half the sample rate, beyond
        // which they would fold back as false lower tones.
        if (frequency >= 0.45f * Audio.Rate || MathF.Abs(amplitude) < 1e-6f)
            return;
        // An amplitude of 1 with a T60 of 2 seconds gives 100 / 60 * 2, about 3.33 seconds or
        // 160,000 samples; quieter tones stop sooner.
        int length = Math.Min(output.Length, Audio.Samples(t60 * Reach(amplitude)));
        double turn = 2 * Math.PI * frequency / Audio.Rate, fade = Audio.DecayRate(t60) / Audio.Rate;
        int width = Lanes.Width;
        Span<float> sine = stackalloc float[width], cosine = stackalloc float[width];
        for (int lane = 0; lane < width; lane++)
        {
            // Each lane starts at its own sample, already turned and faded by that much, so one
            // step for the whole vector suits them all.
            double size = amplitude * Math.Exp(-fade * lane);
            (sine[lane], cosine[lane]) = ((float)(size * Math.Sin(turn * lane)), (float)(size * Math.Cos(turn * lane)));
        }
        double shrink = Math.Exp(-fade * width);
        var turnCos = Vector.Create((float)(shrink * Math.Cos(turn * width)));
        var turnSin = Vector.Create((float)(shrink * Math.Sin(turn * width)));
        Vector<float> y = Lanes.Load(sine, 0), x = Lanes.Load(cosine, 0);
        for (int at = 0; at <= length - width; at += width)
        {
            Lanes.Store(Lanes.Load(output, at) + y, output, at);
            // The sum rule for sines moves the pair on by Width samples. The new sine waits in
            // next because the cosine line still needs the old one.
            var next = Vector.MultiplyAddEstimate(y, turnCos, x * turnSin);
            x = Vector.MultiplyAddEstimate(x, turnCos, -(y * turnSin));
            y = next;
        }
    }

    /// <summary>Adds a tone that slides from one frequency to another as it dies: skins, thumps, drops, bubbles.</summary>
    public static void AddSliding(Span<float> output, float from, float to, float slideSeconds, Shape level)
    {
        // Phase counts in turns and is cut back to 0 to 1 after each tick, so that it keeps its
        // precision when AddTick turns it into a float.
        double phase = 0;
        float before = level(0);
        for (int at = 0; at < output.Length; at += Audio.Tick)
        {
            float seconds = (float)at / Audio.Rate;
            // After slideSeconds about 37% of the way is left: from 200 to 100 Hz, it stands near
            // 137.
            float frequency = to + (from - to) * MathF.Exp(-seconds / slideSeconds);
            float after = level(seconds + Audio.TickSeconds);
            AddTick(output.Slice(at, Math.Min(Audio.Tick, output.Length - at)), phase, frequency, before, after);
            phase += (double)frequency * Audio.Tick / Audio.Rate;
            phase -= Math.Floor(phase);
            // The level must also be falling, or a tone that starts from silence would end before
            // its attack.
            if (after < Inaudible && before > after)
                return;
            before = after;
        }
    }

    /// <summary>Adds a tone whose frequency and level follow any shape: birds, whistles, sparks.</summary>
    public static void AddGliding(Span<float> output, Shape frequency, Shape level)
    {
        double phase = 0;
        float before = level(0);
        for (int at = 0; at < output.Length; at += Audio.Tick)
        {
            float seconds = (float)at / Audio.Rate;
            // Pitch is read mid-tick to stand for the whole tick, level at the end, where the next
            // tick takes over.
            float pitch = frequency(seconds + 0.5f * Audio.TickSeconds), after = level(seconds + Audio.TickSeconds);
            // Silent ticks are skipped but do not end the tone, since the shape may rise again;
            // the phase moves on regardless.
            if (before != 0 || after != 0)
                AddTick(output.Slice(at, Math.Min(Audio.Tick, output.Length - at)), phase, pitch, before, after);
            phase += (double)pitch * Audio.Tick / Audio.Rate;
            phase -= Math.Floor(phase);
            before = after;
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void AddTick(Span<float> output, double phase, float frequency, float from, float to)
    {
        var steps = Lanes.Steps;
        // Dividing by the full tick rather than the span's length keeps the slope right when the
        // last piece is shorter.
        float turn = frequency / Audio.Rate, change = (to - from) / Audio.Tick;
        for (int at = 0; at <= output.Length - Lanes.Width; at += Lanes.Width)
        {
            var place = steps + Vector.Create((float)at);
            var sine = Lanes.Sine(Vector.MultiplyAddEstimate(place, Vector.Create(turn), Vector.Create((float)phase)));
            var level = Vector.MultiplyAddEstimate(place, Vector.Create(change), Vector.Create(from));
            Lanes.Store(Vector.MultiplyAddEstimate(sine, level, Lanes.Load(output, at)), output, at);
        }
    }

    /// <summary>After this share of its T60 a partial is below a hundred-thousandth and can be left out.</summary>
    private static float Reach(float amplitude) => Math.Clamp((100 + Audio.Decibels(MathF.Abs(amplitude))) / 60, 0.1f, 1.7f);
}
