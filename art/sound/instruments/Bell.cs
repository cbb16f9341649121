namespace VantorGames.Art.Sound.Instruments;

/// <summary>Cast bells and chimes. The note is the pitch one sings back, not the lowest partial.</summary>
internal sealed class Bell : Instrument
{
    /// <summary>The bell of the town: hum, prime, minor third, fifth, octave, and the shimmer above.</summary>
    public static readonly Bell Church = new()
    {
        Range = (48, 76),
        Ring = 7,
        Partials = [(0.5f, 0.3f, 1.4f), (1, 0.5f, 0.8f), (1.19f, 0.7f, 0.65f), (1.5f, 0.3f, 0.45f), (2, 1, 0.42f), (2.51f, 0.35f, 0.22f),
            (2.66f, 0.25f, 0.2f), (3.01f, 0.4f, 0.17f), (4.17f, 0.3f, 0.11f), (5.43f, 0.16f, 0.08f)],
    };

    /// <summary>Small bars of bronze: rewards and magic.</summary>
    public static readonly Bell Chime = new()
    {
        Range = (67, 96),
        Ring = 1.8f,
        Partials = [(1, 1, 1), (1.003f, 0.35f, 1.2f), (2.756f, 0.28f, 0.35f), (5.404f, 0.09f, 0.12f), (0.5f, 0.12f, 0.5f)],
    };

    /// <summary>Seconds the prime needs to fall by 60 dB.</summary>
    public required float Ring { get; init; }

    /// <summary>Ratio to the note, strength, and ringing time as a share of <see cref="Ring"/>.</summary>
    public required (float Ratio, float Strength, float Ring)[] Partials { get; init; }

    public override float Tail => Ring;

    public override void Play(Span<float> output, ReadOnlySpan<Tone> phrase, Dice dice)
    {
        foreach (var tone in phrase)
        {
            var sound = output[Audio.Samples(tone.Start)..];
            float high = 0.35f + 0.65f * tone.Force;
            for (int i = 0; i < Partials.Length; i++)
            {
                var (ratio, strength, ring) = Partials[i];
                float dull = ratio > 1 ? MathF.Pow(high, 0.6f * ratio) : 1;
                Partial.Add(sound, tone.Frequency * ratio, 0.2f * tone.Force * strength * dull * dice.Around(1, 0.12f), Ring * ring);
            }
        }
    }
}
