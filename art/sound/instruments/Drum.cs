namespace VantorGames.Art.Sound.Instruments;

/// <summary>A skin on a wooden ring, played by hand. The note number names the stroke.</summary>
internal sealed class Drum : Instrument
{
    public const int Dum = 0, Tak = 1, Ka = 2;

    /// <summary>Large and shallow, with a soft low voice.</summary>
    public static readonly Drum Frame = new() { Range = (Dum, Ka), Pitch = 88, Ring = 0.55f, Slap = 1500 };

    /// <summary>Smaller and drier; it talks rather than booms.</summary>
    public static readonly Drum Hand = new() { Range = (Dum, Ka), Pitch = 142, Ring = 0.3f, Slap = 2100 };

    /// <summary>A broad war drum for fanfares and the arena.</summary>
    public static readonly Drum Great = new() { Range = (Dum, Ka), Pitch = 62, Ring = 0.9f, Slap = 700 };

    public required float Pitch { get; init; }

    public required float Ring { get; init; }

    /// <summary>Where the noise of the hand on the skin sits, in Hz.</summary>
    public required float Slap { get; init; }

    public override float Tail => Ring * 1.2f;

    public override void Play(Span<float> output, ReadOnlySpan<Tone> phrase, Dice dice)
    {
        foreach (var tone in phrase)
            Strike(output[Audio.Samples(tone.Start)..], (int)tone.Note, tone.Force, dice);
    }

    private void Strike(Span<float> output, int stroke, float force, Dice dice)
    {
        float pitch = dice.Around(Pitch, 0.012f), level = 0.7f * force;
        // The middle of the skin moves most air; the rim wakes the higher modes.
        float middle = stroke == Dum ? 1 : stroke == Tak ? 0.16f : 0.12f;
        float rim = stroke == Dum ? 0.1f : stroke == Tak ? 0.34f : 0.26f;
        float ring = stroke == Ka ? 0.4f * Ring : Ring;
        float slap = stroke == Dum ? 0.07f : stroke == Tak ? 0.24f : 0.2f;

        Partial.AddSliding(output, pitch * (1 + 0.22f * force), pitch, 0.03f, Shapes.Strike(0.003f, ring, level * middle));
        for (int mode = 0; mode < Modes.Length; mode++)
        {
            float frequency = pitch * Modes[mode] * (1 + dice.Wobble(0.01f));
            float strength = level * rim * dice.Between(0.6f, 1.1f) / (1 + 0.25f * mode * (1.3f - force));
            Partial.Add(output, frequency, strength, 0.6f * ring / (1 + 0.35f * mode));
        }
        Hiss.AddBurst(output, dice.Seed(), 0.0015f, 0.045f, level * slap, Slap * (0.7f + 0.5f * force), 0.9f);
    }

    private static readonly float[] Modes = [1.594f, 2.136f, 2.296f, 2.653f, 2.918f, 3.156f, 3.501f, 4.06f, 4.6f];
}
