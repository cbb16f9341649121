namespace VantorGames.Art.Sound.Instruments;

/// <summary>A double reed on a wooden cone: nasal, proud and a little ridiculous.</summary>
internal sealed class Shawm : Sustained
{
    public static readonly Shawm Treble = new() { Range = (60, 84), Throat = 1150, Level = 0.1f };

    /// <summary>The low, bumbling one that comments on failures.</summary>
    public static readonly Shawm Bass = new() { Range = (36, 62), Throat = 480, Level = 0.07f };

    /// <summary>The same after a long day: it slips into notes and sags out of them.</summary>
    public static readonly Shawm Tired = new() { Range = (36, 62), Throat = 480, Level = 0.07f, Scoop = 170, Release = 0.4f, Glide = 0.03f };

    public Shawm()
    {
        (Attack, Release, Glide) = (0.028f, 0.05f, 0.008f);
        (VibratoRate, VibratoCents, Scoop) = (5.4f, 10, 35);
    }

    /// <summary>The region in which the cone answers best, in Hz.</summary>
    public float Throat { get; init; }

    public float Level { get; init; }

    protected override int Harmonics => 22;

    protected override void Colour(Span<float> strengths, in Moment now)
    {
        float level = Level * now.Pressure, edge = MathF.Exp(-now.Frequency / (900 + 1700 * now.Pressure));
        float roll = 1;
        for (int k = 0; k < strengths.Length; k++, roll *= edge)
        {
            float frequency = now.Frequency * (k + 1);
            float first = (frequency - Throat) / (0.55f * Throat), second = (frequency - 2.6f * Throat) / (0.5f * Throat);
            strengths[k] = level * roll * (0.25f + 1 / (1 + first * first) + 0.35f / (1 + second * second));
        }
    }
}
