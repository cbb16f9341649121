using System.Buffers;

namespace VantorGames.Art.Sound.Synthesis;

/// <summary>A cleared mono buffer on loan. Its length is a whole number of ticks.</summary>
internal readonly struct Scratch : IDisposable
{
    // The shared pool would keep the long buffers of music for good. This one goes with the next collection after its last loan.
    private static readonly WeakReference<ArrayPool<float>?> Pool = new(null);

    private readonly ArrayPool<float> _lender;
    private readonly float[] _samples;
    private readonly int _length;

    public Scratch(int samples)
    {
        _length = Audio.WholeTicks(samples);
        if (!Pool.TryGetTarget(out var pool))
            Pool.SetTarget(pool = ArrayPool<float>.Create(1 << 23, 16));
        _lender = pool;
        _samples = pool.Rent(_length);
        Array.Clear(_samples, 0, _length);
    }

    public static Scratch Seconds(float seconds) => new(Audio.Samples(seconds));

    public Span<float> Span => _samples.AsSpan(0, _length);

    public void Dispose() => _lender.Return(_samples);
}
