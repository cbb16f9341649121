namespace VantorGames.Art.Sound.Instruments;

/// <summary>Lute and harp: strings that ring until their length is over and are then stopped by the hand.</summary>
internal sealed class Plucked : Instrument
{
    public static readonly Plucked Lute = new()
    {
        String = new() { Ring = 2.6f, Shine = 0.33f, PluckPoint = 0.15f, Softness = 0.0003f, Course = 1.3f },
        Range = (43, 81),
        Body = new(0.55f, (118, 7, 0), (205, 8, 0), (310, 8, -2), (430, 9, -3), (610, 8, -2), (900, 6, 0), (1500, 4, 1), (2500, 3, 0)),
        Knock = 0.05f,
        Lift = 0.16f,
    };

    public static readonly Plucked Harp = new()
    {
        String = new() { Ring = 4.5f, Shine = 0.45f, PluckPoint = 0.29f, Softness = 0.0006f },
        Range = (40, 91),
        Body = new(0.65f, (165, 3, -3), (240, 6, -2), (380, 7, -1), (560, 8, 0), (820, 6, 0), (1200, 4, 0), (1900, 3, 0), (3000, 2, -2)),
        Knock = 0.02f,
        Lift = 0.7f,
        Level = 0.36f,
    };

    public required PluckedString String { get; init; }

    /// <summary>How much of the finger's touch on the wood is heard.</summary>
    public float Knock { get; init; }

    /// <summary>Seconds in which a released string falls silent.</summary>
    public float Lift { get; init; }

    /// <summary>Brings every instrument to the same loudness.</summary>
    public float Level { get; init; } = 0.6f;

    public override float Tail => Lift + 0.05f;

    public override void Play(Span<float> output, ReadOnlySpan<Tone> phrase, Dice dice)
    {
        foreach (var tone in phrase)
        {
            int start = Audio.Samples(tone.Start), held = Audio.Samples(tone.Length);
            using var note = new Scratch(Math.Min(held + Audio.Samples(Lift), output.Length - start));
            var sound = note.Span;
            String.Add(sound, tone.Frequency, tone.Force, dice);
            Hiss.AddBurst(sound, dice.Seed(), 0.001f, 0.02f, Knock * tone.Force, 1400, 1);
            held = Math.Min(held, sound.Length);
            Lanes.Ramp(sound[held..], 1, 0);
            // Thin strings carry less; the hand makes up for it.
            Lanes.AddScaled(output[start..], sound, Level * MathF.Pow(tone.Frequency / 220, 0.45f));
        }
    }
}
