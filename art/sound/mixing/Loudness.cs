using System.Runtime.CompilerServices;

namespace VantorGames.Art.Sound.Mixing;

/// <summary>Loudness as EBU R 128 measures it, in LUFS.</summary>
internal static class Loudness
{
    private const int Step = Audio.Rate / 10, Momentary = 4, ShortTerm = 30;
    private const float Silence = -70;

    /// <summary>The gated average over a whole piece.</summary>
    public static float Integrated(Clip clip)
    {
        var steps = Energies(clip);
        var windows = new List<double>();
        for (int i = 0; i + Momentary <= steps.Length; i++)
            windows.Add((steps[i] + steps[i + 1] + steps[i + 2] + steps[i + 3]) / Momentary);
        windows.RemoveAll(energy => Level(energy) < Silence);
        if (windows.Count == 0)
            return Silence;
        double gate = windows.Average() / 10;
        return Level(windows.Where(energy => energy >= gate).Average());
    }

    /// <summary>
    /// The loudest three seconds. An effect shorter than that is heard again and again without a pause,
    /// so that a click and a fanfare can be compared.
    /// </summary>
    public static float Effect(Clip clip)
    {
        if (clip.Length < ShortTerm * Step)
            return Level(Weigh(clip.Left, clip.Right, 0, clip.Length, new Ear()) / clip.Length);
        var steps = Energies(clip);
        double loudest = 0;
        for (int i = 0; i + ShortTerm <= steps.Length; i++)
            loudest = Math.Max(loudest, steps.AsSpan(i, ShortTerm).ToArray().Average());
        return Level(loudest);
    }

    /// <summary>The loudness of every stretch of the given number of tenths of a second, to see a piece breathe.</summary>
    public static float[] Curve(Clip clip, int tenths) =>
        [.. Energies(clip).Chunk(tenths).Select(part => Level(part.Average()))];

    private static float Level(double energy) => (float)(-0.691 + 10 * Math.Log10(Math.Max(energy, 1e-12)));

    private static double[] Energies(Clip clip)
    {
        var ear = new Ear();
        var steps = new double[clip.Length / Step];
        for (int i = 0; i < steps.Length; i++)
            steps[i] = Weigh(clip.Left, clip.Right, i * Step, Step, ear) / Step;
        return steps;
    }

    /// <summary>The energy of both sides after the two filters of the standard, which hear like a head does.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static double Weigh(float[] left, float[] right, int start, int count, Ear ear)
    {
        double sum = 0;
        var (l1, l2, l3, l4, r1, r2, r3, r4) = ear.State;
        for (int i = start; i < start + count; i++)
        {
            double x = left[i], y = 1.53512485958697 * x + l1;
            l1 = -2.69169618940638 * x + 1.69065929318241 * y + l2;
            l2 = 1.19839281085285 * x - 0.73248077421585 * y;
            double z = y + l3;
            l3 = -2 * y + 1.99004745483398 * z + l4;
            l4 = y - 0.99007225036621 * z;
            sum += z * z;

            x = right[i];
            y = 1.53512485958697 * x + r1;
            r1 = -2.69169618940638 * x + 1.69065929318241 * y + r2;
            r2 = 1.19839281085285 * x - 0.73248077421585 * y;
            z = y + r3;
            r3 = -2 * y + 1.99004745483398 * z + r4;
            r4 = y - 0.99007225036621 * z;
            sum += z * z;
        }
        ear.State = (l1, l2, l3, l4, r1, r2, r3, r4);
        return sum;
    }

    private sealed class Ear
    {
        public (double, double, double, double, double, double, double, double) State;
    }
}
