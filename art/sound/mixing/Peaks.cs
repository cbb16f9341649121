/*
 * Estimates how high a clip's wave rises, block by block, so that Finish.Limit can set its gains.
 * Highest takes the plain sample peak of a block first and calls Exact only where the wave between
 * the samples could matter. Exact weighs twelve neighbouring samples with Kernel, filled once by
 * MakeKernel, to get three points between each sample and the next.
 */
using System.Numerics;
using System.Runtime.CompilerServices;

namespace VantorGames.Art.Sound.Mixing;

/// <summary>True peaks: what the wave reaches between its samples, found at four times the rate.</summary>
internal static class Peaks
{
    private const int Taps = 12, Between = 3;
    private static readonly Vector<float>[] Kernel = MakeKernel();

    /// <summary>
    /// A floor of 0 sends every block through Exact. The clip must hold a sample, since Max throws
    /// on an empty array.
    /// </summary>
    public static float Highest(Clip clip) => Highest(clip, 1024, 0).Max();

    /// <summary>The highest peak of either side in every block. Blocks that cannot reach the floor are only looked at roughly.</summary>
    public static float[] Highest(Clip clip, int block, float floor)
    {
        var peaks = new float[(clip.Length + block - 1) / block];
        foreach (var side in (float[][])[clip.Left, clip.Right])
        {
            for (int i = 0; i < peaks.Length; i++)
            {
                int start = i * block, end = Math.Min(start + block, side.Length);
                float rough = Lanes.Peak(side.AsSpan(start, end - start));
                // With a floor of 0.84, a block whose samples stay below 0.6 keeps its rough
                // value, which is still under the floor. Exact looks only between samples, so
                // rough stays in the maximum.
                peaks[i] = MathF.Max(peaks[i], 1.4f * rough < floor ? rough : MathF.Max(rough, Exact(side, start, end)));
            }
        }
        return peaks;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static float Exact(float[] side, int start, int end)
    {
        Span<float> around = stackalloc float[end - start + Taps + Lanes.Width];
        around.Clear();
        // Index 0 of around stands for sample start - 5. At the start of a clip the copy begins at
        // index 5, and the cleared places before it count as silence.
        int from = Math.Max(0, start - Taps / 2 + 1), to = Math.Min(side.Length, end + Taps / 2);
        side.AsSpan(from, to - from).CopyTo(around[(from - (start - Taps / 2 + 1))..]);
        var highest = Vector<float>.Zero;
        for (int at = 0; at < end - start; at += Lanes.Width)
        {
            Vector<float> early = default, middle = default, late = default;
            for (int tap = 0; tap < Taps; tap++)
            {
                var sample = Lanes.Load(around, at + tap);
                early = Vector.MultiplyAddEstimate(sample, Kernel[tap], early);
                middle = Vector.MultiplyAddEstimate(sample, Kernel[Taps + tap], middle);
                late = Vector.MultiplyAddEstimate(sample, Kernel[2 * Taps + tap], late);
            }
            highest = Vector.Max(highest, Vector.Max(Vector.Abs(early), Vector.Max(Vector.Abs(middle), Vector.Abs(late))));
        }
        float peak = 0;
        for (int lane = 0; lane < Lanes.Width; lane++)
            peak = MathF.Max(peak, highest[lane]);
        return peak;
    }

    /// <summary>The weights for the three points between two samples.</summary>
    private static Vector<float>[] MakeKernel()
    {
        var kernel = new Vector<float>[Between * Taps];
        for (int phase = 0; phase < Between; phase++)
        {
            for (int tap = 0; tap < Taps; tap++)
            {
                // The distance in samples from the wanted point to the tap. The quarters keep it
                // off 0, so the division below holds: in phase 0, tap 5 gives -0.25 and tap 6
                // gives 0.75.
                double x = tap - (Taps / 2 - 1) - (phase + 1) / 4.0;
                double window = Math.Cos(Math.PI * x / (Taps + 1));
                kernel[phase * Taps + tap] = Vector.Create((float)(Math.Sin(Math.PI * x) / (Math.PI * x) * window * window));
            }
        }
        return kernel;
    }
}
