using System.Buffers;

namespace VantorGames.Art.Sound.Synthesis;

/// <summary>A cleared mono buffer on loan. Its length is a whole number of ticks.</summary>
internal readonly struct Scratch : IDisposable
{
    private readonly float[] _samples;
    private readonly int _length;

    public Scratch(int samples)
    {
        _length = Audio.WholeTicks(samples);
        _samples = ArrayPool<float>.Shared.Rent(_length);
        Array.Clear(_samples, 0, _length);
    }

    public static Scratch Seconds(float seconds) => new(Audio.Samples(seconds));

    public Span<float> Span => _samples.AsSpan(0, _length);

    public void Dispose() => ArrayPool<float>.Shared.Return(_samples);
}
