namespace VantorGames.Art.Sound.Instruments;

/// <summary>One note: when it starts and how long it is held (seconds), its note number, and how hard it is played (0.3 soft, 0.7 normal, 1
/// loud).</summary>
internal readonly record struct Tone(float Start, float Length, float Note, float Force)
{
    public float End => Start + Length;

    public float Frequency => Audio.Frequency(Note);
}

/// <summary>Something a musician plays. At force 0.7 every instrument is about equally loud.</summary>
internal abstract class Instrument
{
    /// <summary>The comfortable range, as note numbers.</summary>
    public required (int Low, int High) Range { get; init; }

    /// <summary>How long it sounds on after its last note.</summary>
    public abstract float Tail { get; }

    /// <summary>The box it is built on, heard on the whole track.</summary>
    public Resonances? Body { get; init; }

    /// <summary>Adds a phrase: tones that follow each other under one breath, bow or hand.</summary>
    public abstract void Play(Span<float> output, ReadOnlySpan<Tone> phrase, Dice dice);
}
