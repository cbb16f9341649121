/*
 * Measures one clip and judges the figures against fixed limits. Of gathers them from the
 * spectrum, the peak and the loudness, and the record then keeps only numbers, so Remarks and
 * ToString need no clip. Seam doubles as the sign of a loop: it is 0 for a clip that plays once
 * and at least 0.001 for one that loops, and Remarks picks its limits by that.
 */
namespace VantorGames.Art.Sound.Checks;

/// <summary>The figures of one clip, and what is wrong with them.</summary>
internal sealed record Report(
    string Name, float Seconds, float Loudness, float Peak, float[] Balance, float Evenness, float Offset, float MonoLoss, float Seam,
    double Milliseconds)
{
    /// <summary>
    /// Seven edges make six bands, each edge paired with the next; Balance keeps this order, so
    /// Balance[0] is below 120 Hz and Balance[5] above 8000 Hz.
    /// </summary>
    private static readonly float[] Bands = [0, 120, 500, 2000, 5000, 8000, 24000];

    public const string Header =
        "sound                       seconds   LUFS  dBTP |  <120  <500   <2k   <5k   <8k   >8k | mono  seam |    ms | remarks";

    public static Report Of(string name, Clip clip, double milliseconds)
    {
        var spectrum = Spectrum.Average(clip);
        float loudness = Measure(clip);
        float[] middle = Spectrum.Middle(clip);
        // MonoLoss is the loudness with both sides replaced by their mix, less the real loudness.
        // It turns negative where left and right cancel.
        return new Report(name, clip.Seconds, loudness, Audio.Decibels(Peaks.Highest(clip)),
            [.. Bands.Zip(Bands.Skip(1), (low, high) => Spectrum.Share(spectrum, low, high))],
            Spectrum.Evenness(spectrum, 8000, 16000), middle.Average(),
            Measure(clip with { Left = middle, Right = middle }) - loudness, clip.Loops ? SeamOf(clip) : 0, milliseconds);
    }

    public IEnumerable<string> Remarks
    {
        get
        {
            bool loops = Seam > 0;
            var (low, high) = loops ? (-26f, -24f) : (-18.3f, -16f);
            if (Loudness < low || Loudness > high)
                yield return "loudness";
            if (Peak > -1)
                yield return "peak";
            // Metal rings up there, and may.
            if (Balance[5] > -18 && Evenness > 0.3f)
                yield return "hiss above 8 kHz";
            // -4 dB is about 40 percent of the energy.
            if (Balance[0] > -4)
                yield return "boomy";
            if (MathF.Abs(Offset) > 0.001f)
                yield return "offset";
            if (MonoLoss < -2)
                yield return "weak in mono";
            if (Seam > 1)
                yield return "seam";
            // A loop may take 7 ms per second of sound, so 60 seconds allow 420 ms; anything else
            // gets 30 ms in all.
            if (Milliseconds > (loops ? 7 * Seconds : 30))
                yield return "slow";
        }
    }

    public override string ToString()
    {
        string balance = string.Concat(Balance.Select(share => $" {share,5:f0}")), seam = Seam > 0 ? $"{Seam:f2}" : "";
        return $"{Name,-27} {Seconds,7:f2} {Loudness,6:f1} {Peak,5:f1} |{balance} "
            + $"| {MonoLoss,4:f1} {seam,5} | {Milliseconds,5:f1} | {string.Join(", ", Remarks)}";
    }

    private static float Measure(Clip clip) => clip.Loops ? Mixing.Loudness.Integrated(clip) : Mixing.Loudness.Effect(clip);

    /// <summary>The step from the last sample to the first, against the largest step in the twentieth of a second on either side.</summary>
    private static float SeamOf(Clip clip)
    {
        float worst = 0;
        foreach (var side in (float[][])[clip.Left, clip.Right])
        {
            // The tiny start avoids dividing by zero in silence. The loop below needs at least
            // Audio.Rate / 20 samples a side. With a largest usual step of 0.02, a jump of 0.05
            // across the seam gives 2.5.
            float usual = 1e-6f;
            for (int i = 1; i < Audio.Rate / 20; i++)
                usual = MathF.Max(usual, MathF.Max(MathF.Abs(side[i] - side[i - 1]), MathF.Abs(side[^i] - side[^(i + 1)])));
            worst = MathF.Max(worst, MathF.Abs(side[0] - side[^1]) / usual);
        }
        return MathF.Max(worst, 0.001f);
    }
}
