/*
 * Turns samples into energy per frequency bin and condenses the bins into single figures. At
 * windows a stretch of sound and hands it to Transform; Average adds such windows along the whole
 * clip, and Share and Evenness read its result. Bin i stands for i * Audio.Rate / size Hz, which
 * both recover from the array's length, so a spectrum must be passed on whole.
 */
namespace VantorGames.Art.Sound.Checks;

/// <summary>What frequencies a sound is made of.</summary>
internal static class Spectrum
{
    /// <summary>The energy in every bin of a window around a sample; the window is <paramref name="size"/> samples, a power of two.</summary>
    public static double[] At(ReadOnlySpan<float> samples, int centre, int size)
    {
        double[] real = new double[size], imaginary = new double[size];
        for (int i = 0; i < size; i++)
        {
            int at = centre - size / 2 + i;
            // Places outside the sound stay zero, so the centre may lie at or beyond either end.
            // The raised cosine fades the window from 0 at its edge to 1 at its middle, which
            // limits the smearing of a tone into other bins.
            if (at >= 0 && at < samples.Length)
                real[i] = samples[at] * (0.5 - 0.5 * Math.Cos(2 * Math.PI * i / size));
        }
        Transform(real, imaginary);
        return [.. Enumerable.Range(0, size / 2).Select(i => (real[i] * real[i] + imaginary[i] * imaginary[i]) / size)];
    }

    /// <summary>The average over a whole clip.</summary>
    public static double[] Average(Clip clip, int size = 4096)
    {
        var middle = Middle(clip);
        var sum = new double[size / 2];
        // Windows normally overlap by half; in long clips the hop grows instead, which holds the
        // work to about 400 windows.
        int hop = Math.Max(size / 2, clip.Length / 400);
        for (int centre = 0; centre < clip.Length + size / 2; centre += hop)
        {
            var part = At(middle, centre, size);
            for (int i = 0; i < sum.Length; i++)
                sum[i] += part[i];
        }
        // The sum is not divided by the number of windows. Share and Evenness form ratios, in
        // which that factor cancels.
        return sum;
    }

    /// <summary>The share of the energy between two frequencies, in dB of the whole.</summary>
    public static float Share(double[] spectrum, float low, float high)
    {
        double bin = Audio.Rate / 2.0 / spectrum.Length, inside = 0, all = 1e-20;
        // Starting at 1 leaves out the constant offset. The upper bound is exclusive, so a bin on
        // an edge counts in one band only; the result never falls below -90 dB.
        for (int i = 1; i < spectrum.Length; i++)
        {
            all += spectrum[i];
            if (i * bin >= low && i * bin < high)
                inside += spectrum[i];
        }
        return (float)(10 * Math.Log10(Math.Max(inside / all, 1e-9)));
    }

    /// <summary>How evenly the energy between two frequencies is spread: near 1 for hiss, near 0 for what rings there.</summary>
    public static float Evenness(double[] spectrum, float low, float high)
    {
        double bin = Audio.Rate / 2.0 / spectrum.Length;
        double[] inside = [.. spectrum.Where((_, i) => i * bin >= low && i * bin < high).Select(energy => energy + 1e-20)];
        // Geometric mean over arithmetic mean: energies 1 and 1 give 1, while 1 and 100 give 10 /
        // 50.5, about 0.2. The range must hold at least one bin, or Average throws.
        return (float)(Math.Exp(inside.Average(Math.Log)) / inside.Average());
    }

    public static float[] Middle(Clip clip)
    {
        var middle = new float[clip.Length];
        for (int i = 0; i < middle.Length; i++)
            middle[i] = 0.5f * (clip.Left[i] + clip.Right[i]);
        return middle;
    }

    /// <summary>
    /// A Fourier transform in place; the length must be a power of two.
    /// </summary>
    private static void Transform(double[] real, double[] imaginary)
    {
        int size = real.Length;
        // Puts the values in bit-reversed order, j counting up from its highest bit. For size 8, j
        // runs 4, 2, 6, 1 and so on; the test i < j swaps each pair once, not back again.
        for (int i = 1, j = 0; i < size; i++)
        {
            int bit = size >> 1;
            for (; (j & bit) != 0; bit >>= 1)
                j ^= bit;
            j ^= bit;
            if (i < j)
            {
                (real[i], real[j]) = (real[j], real[i]);
                (imaginary[i], imaginary[j]) = (imaginary[j], imaginary[i]);
            }
        }
        // Joins transforms of half the length into whole ones, doubling until one is left. x and y
        // must be taken first, since element j is overwritten before element i.
        for (int length = 2; length <= size; length <<= 1)
        {
            int half = length / 2;
            for (int k = 0; k < half; k++)
            {
                var (sin, cos) = Math.SinCos(-2 * Math.PI * k / length);
                for (int i = k; i < size; i += length)
                {
                    int j = i + half;
                    double x = real[j] * cos - imaginary[j] * sin, y = real[j] * sin + imaginary[j] * cos;
                    (real[j], imaginary[j]) = (real[i] - x, imaginary[i] - y);
                    (real[i], imaginary[i]) = (real[i] + x, imaginary[i] + y);
                }
            }
        }
    }
}
