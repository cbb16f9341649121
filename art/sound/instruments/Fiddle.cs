namespace VantorGames.Art.Sound.Instruments;

/// <summary>A bowed string: a saw-shaped wave whose edge sharpens with the bow's pressure, on a box that makes vibrato shimmer.</summary>
internal sealed class Fiddle : Sustained
{
    public static readonly Fiddle Treble = new() { Range = (55, 88) };

    /// <summary>Deep held strings under a melody.</summary>
    public static readonly Fiddle Low = new() { Range = (36, 62), Attack = 0.12f, Release = 0.2f, VibratoCents = 6, Arc = 0.25f, Bite = 0.3f };

    /// <summary>Strings that only hold: no vibrato, and a bow that never quite stops. Write two notes at once.</summary>
    public static readonly Fiddle Drone = new()
    {
        Range = (36, 67), Attack = 0.25f, Release = 0.35f, VibratoCents = 0, Arc = 0.1f, Bite = 0.2f,
        Restless = 0.2f
    };

    public Fiddle()
    {
        (Attack, Release, Glide) = (0.045f, 0.09f, 0.014f);
        (VibratoRate, VibratoCents, Scoop) = (5.6f, 14, 12);
        Body = new(0.6f, (275, 6, -1), (460, 8, -3), (545, 9, -1), (880, 6, 1), (1180, 6, 1), (1700, 5, 0), (2450, 3.5f, 2), (3100, 4, 0));
    }

    /// <summary>How much the bow scratches as it catches the string.</summary>
    public float Bite { get; init; } = 1;

    protected override int Harmonics => 32;

    protected override void Colour(Span<float> strengths, in Moment now)
    {
        float bite = 1 + 0.5f * Bite * MathF.Exp(-now.SinceAttack / 0.05f);
        float edge = MathF.Exp(-now.Frequency / ((1500 + 3400 * now.Pressure) * bite));
        float roll = 0.18f * now.Pressure;
        for (int k = 0; k < strengths.Length; k++, roll *= edge)
            strengths[k] = roll / (k + 1) * (1 - 0.55f * Comb[k]);
    }

    protected override void AddAir(Span<float> output, Shape pressure, ReadOnlySpan<Tone> phrase, Dice dice)
    {
        float start = phrase[0].Start;
        Shape scratch = t => t < start ? 0 : 1 + 5 * Bite * MathF.Exp(-(t - start) / 0.03f);
        Hiss.Add(output, dice.Seed(), pressure.Times(scratch).Times(0.009f), Shapes.Steady(2600), 0.7f);
    }

    /// <summary>The bow sits at a ninth of the string and robs the harmonics that would have a node there.</summary>
    private static readonly float[] Comb = [.. Enumerable.Range(1, 32).Select(k => MathF.Pow(MathF.Cos(MathF.PI * k / 9), 6))];
}
