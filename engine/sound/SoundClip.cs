namespace VantorGames.Engine.Sound;

/// <summary>A finished sound: stereo samples, left and right in turn, at <see cref="Rate"/>.</summary>
/// <param name="takes">What is heard often may come in several takes, each a little different. They take turns.</param>
public sealed class SoundClip(string name, IReadOnlyList<SoundTake> takes)
{
    public const int Rate = 48000;

    private int _turn = -1;

    public SoundClip(string name, params short[][] takes) : this(name, [.. takes.Select(take => new PlainSound(take))]) { }

    public string Name => name;
    /// <summary>How much louder it plays than its samples say. Quiet samples leave room for their peaks.</summary>
    public float Gain { get; init; } = 1;
    public float Seconds => takes[0].Count / 2f / Rate;

    /// <summary>A copy of the first take.</summary>
    public short[] GetSamples() => takes[0].ToArray();

    /// <summary>The samples for the next time that it plays.</summary>
    internal SoundTake NextTake() => takes[(int)((uint)Interlocked.Increment(ref _turn) % takes.Count)];
}
