namespace VantorGames.Art.Sound.Instruments;

/// <summary>A wooden pipe blown through a beak: nearly a pure tone, with a spit of air at its start.</summary>
internal sealed class Recorder : Sustained
{
    public static readonly Recorder Alto = new() { Range = (65, 91), Breathiness = 0.05f };

    /// <summary>Lower, slower and full of breath, for the night.</summary>
    public static readonly Recorder LowPipe = new()
    {
        Range = (57, 81),
        Breathiness = 0.11f,
        Attack = 0.09f,
        Release = 0.16f,
        VibratoCents = 10,
        VibratoRate = 4.4f,
        Glide = 0.02f,
        Arc = 0.3f,
    };

    public Recorder()
    {
        (Attack, Release, Glide) = (0.035f, 0.07f, 0.006f);
        (VibratoRate, VibratoCents, Scoop) = (4.8f, 9, 22);
    }

    public float Breathiness { get; init; }

    protected override int Harmonics => Partials.Length;

    protected override void Colour(Span<float> strengths, in Moment now)
    {
        // Blown harder, a pipe grows brighter faster than it grows louder; the tongue wakes the second and third partial first.
        float blow = now.Pressure, chiff = 1 + 2.5f * MathF.Exp(-now.SinceAttack / 0.018f);
        strengths[0] = Level * blow;
        for (int k = 1; k < strengths.Length; k++)
            strengths[k] = Level * Partials[k] * blow * blow * (k < 3 ? chiff : blow);
    }

    protected override void AddAir(Span<float> output, Shape pressure, ReadOnlySpan<Tone> phrase, Dice dice)
    {
        float pitch = phrase[0].Frequency;
        Hiss.Add(output, dice.Seed(), pressure.Times(Level * Breathiness), Shapes.Steady(2.1f * pitch), 1.2f);
        // The tongue lets go with a little spit.
        var start = output[Math.Min(output.Length, Audio.Samples(phrase[0].Start))..];
        Hiss.AddBurst(start, dice.Seed(), Attack, 0.07f, 0.12f * Level * phrase[0].Force, 3.1f * pitch, 2.5f);
    }

    private const float Level = 0.155f;
    private static readonly float[] Partials = [1, 0.13f, 0.2f, 0.035f, 0.05f, 0.012f, 0.015f, 0.004f, 0.004f];
}
