using System.Numerics;
using System.Runtime.CompilerServices;

namespace VantorGames.Art.Sound.Mixing;

/// <summary>The last hand on every sound: no rumble, a given loudness, rounded peaks.</summary>
internal sealed record Finish(float Loudness)
{
    public static readonly Finish Effect = new(-17);
    public static readonly Finish Loop = new(-25);

    private const float Ceiling = 0.84f; // -1.5 dB, a little below what is allowed
    private const float Inaudible = 0.004f; // -48 dB below the peak
    private const int Block = 32;

    public Clip Apply(Clip clip)
    {
        HighPass.Run(clip.Left, clip.Right, 32, clip.Loops);
        if (!clip.Loops)
            clip = Trim(clip);
        // Limiting sharp peaks costs loudness, so a spiky sound is leaned on a second and a third time.
        bool limited = true;
        for (int pass = 0; pass < 3 && limited; pass++)
        {
            float now = clip.Loops ? Mixing.Loudness.Integrated(clip) : Mixing.Loudness.Effect(clip);
            Saturate(clip, Audio.Gain(Loudness - now));
            limited = Limit(clip);
        }
        return clip;
    }

    /// <summary>Cuts the silence after an effect and lets its last moment fade.</summary>
    private static Clip Trim(Clip clip)
    {
        float floor = Inaudible * MathF.Max(Lanes.Peak(clip.Left), Lanes.Peak(clip.Right));
        int end = clip.Length;
        while (end > Block && MathF.Max(Lanes.Peak(clip.Left.AsSpan(end - Block, Block)), Lanes.Peak(clip.Right.AsSpan(end - Block, Block))) < floor)
            end -= Block;
        int fade = Math.Min(end / 4, Audio.Samples(0.04f));
        Lanes.Ramp(clip.Left.AsSpan(end - fade, fade), 1, 0);
        Lanes.Ramp(clip.Right.AsSpan(end - fade, fade), 1, 0);
        return new Clip(clip.Left[..end], clip.Right[..end], false);
    }

    /// <summary>Applies a gain, leans gently on what comes near full scale, and gives back the energy this has cost.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Saturate(Clip clip, float gain)
    {
        Vector<float> before = default, after = default;
        foreach (var side in (float[][])[clip.Left, clip.Right])
        {
            for (int at = 0; at < side.Length; at += Lanes.Width)
            {
                var x = gain * Lanes.Load(side, at);
                var square = x * x;
                var y = x / Vector.SquareRoot(Vector.MultiplyAddEstimate(square, Vector.Create(0.7f), Vector<float>.One));
                Lanes.Store(y, side, at);
                before += square;
                after = Vector.MultiplyAddEstimate(y, y, after);
            }
        }
        float cost = MathF.Sqrt(Vector.Sum(before) / MathF.Max(Vector.Sum(after), 1e-12f));
        Lanes.Scale(clip.Left, cost);
        Lanes.Scale(clip.Right, cost);
    }

    /// <summary>Turns the level down around true peaks, early enough and slowly enough not to be heard. Tells whether there were any.</summary>
    private static bool Limit(Clip clip)
    {
        var peaks = Peaks.Highest(clip, Block, Ceiling);
        if (peaks.Max() <= Ceiling)
            return false;
        // A gain for every border between two blocks, never more than either of them allows.
        var gains = new float[peaks.Length + 1];
        for (int i = 0; i < gains.Length; i++)
            gains[i] = MathF.Min(1, Ceiling / MathF.Max(peaks[Math.Max(0, i - 1)], peaks[Math.Min(i, peaks.Length - 1)]));
        const float rise = 1.012f, fall = 1.12f;
        for (int round = 0; round < (clip.Loops ? 2 : 1); round++)
        {
            if (clip.Loops) // the end and the beginning are the same moment
                gains[0] = gains[^1] = MathF.Min(gains[0], gains[^1]);
            for (int i = 1; i < gains.Length; i++)
                gains[i] = MathF.Min(gains[i], gains[i - 1] * rise);
            for (int i = gains.Length - 2; i >= 0; i--)
                gains[i] = MathF.Min(gains[i], gains[i + 1] * fall);
        }
        for (int i = 0; i < peaks.Length; i++)
        {
            int start = i * Block, count = Math.Min(Block, clip.Length - start);
            if (gains[i] == 1 && gains[i + 1] == 1)
                continue;
            Lanes.Ramp(clip.Left.AsSpan(start, count), gains[i], gains[i + 1]);
            Lanes.Ramp(clip.Right.AsSpan(start, count), gains[i], gains[i + 1]);
        }
        return true;
    }
}
