using System.Runtime.InteropServices;
using VantorGames.Engine.Sound;
using VantorGames.Engine.Storage;

namespace VantorGames.Art.Sound;

/// <summary>Keeps sounds on the disk: short ones as they are, longer ones packed to a quarter. The first byte of a file tells which.</summary>
internal sealed class SoundStore(string? folder)
{
    // All short sounds and the last half dozen loops; another is made again in under a second.
    private const long LimitBytes = 30 << 20;
    private const int MostPlainSamples = 2 * SoundClip.Rate, LeastLoopSamples = 5 * 2 * SoundClip.Rate;
    private const byte Plain = 0, Packed = 1;

    private readonly CacheFolder? _cache = folder == null ? null : new(folder, typeof(SoundStore).Module, LimitBytes);

    public short[] Fetch(string name, Func<short[]> make)
    {
        if (Read(name) is { } kept)
            return kept;
        short[] samples = make();
        if (samples.Length < LeastLoopSamples)
        {
            _cache?.Write(name, Encode(samples));
            return samples;
        }
        // Packing takes a while, and the loop can play meanwhile.
        if (_cache != null)
            ThreadPool.QueueUserWorkItem(_ => _cache.Write(name, Encode(samples)));
        // A loop is made in buffers many times its own size.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        return samples;
    }

    private static byte[] Encode(short[] samples) =>
        samples.Length > MostPlainSamples ? [Packed, .. PackedSound.Pack(samples)] : [Plain, .. MemoryMarshal.AsBytes(samples.AsSpan())];

    private short[]? Read(string name)
    {
        try
        {
            using var file = _cache?.Open(name);
            if (file == null)
                return null;
            if (file.ReadByte() != Plain)
                return PackedSound.Unpack(file);
            short[] samples = new short[(file.Length - 1) / sizeof(short)];
            file.ReadExactly(MemoryMarshal.AsBytes(samples.AsSpan()));
            return samples;
        }
        catch (IOException)
        {
            return null;
        }
    }
}
