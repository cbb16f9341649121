using System.Runtime.InteropServices;
using VantorGames.Engine.Sound;
using VantorGames.Engine.Storage;

namespace VantorGames.Art.Sound;

/// <summary>Keeps sounds on the disk: short ones as they are, longer ones packed to a quarter. The first byte of a file tells which.</summary>
internal sealed class SoundStore(string? folder)
{
    // All short sounds and the last few loops; another is made again in under a second.
    private const long LimitBytes = 24 << 20;
    private const int MostPlainSamples = 2 * SoundClip.Rate, LeastLoopSamples = 5 * 2 * SoundClip.Rate;
    private const byte Plain = 0, Packed = 1;

    private readonly CacheFolder? _cache = folder == null ? null : new(folder, typeof(SoundStore).Module, LimitBytes);

    public SoundTake Fetch(string name, Func<short[]> make)
    {
        if (Read(name) is { } kept)
            return kept;
        short[] samples = make();
        if (samples.Length <= MostPlainSamples)
        {
            _cache?.Write(name, [Plain, .. MemoryMarshal.AsBytes(samples.AsSpan())]);
            return new PlainSound(samples);
        }
        var packed = PackedSound.Pack(samples);
        _cache?.Write(name, [Packed, .. packed.Bytes]);
        // A loop is made in buffers many times its own size.
        if (samples.Length >= LeastLoopSamples)
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        return packed;
    }

    private SoundTake? Read(string name)
    {
        try
        {
            using var file = _cache?.Open(name);
            if (file is not { Length: > 0 })
                return null;
            bool isPlain = file.ReadByte() == Plain;
            byte[] bytes = new byte[file.Length - 1];
            file.ReadExactly(bytes);
            return isPlain ? new PlainSound(MemoryMarshal.Cast<byte, short>(bytes).ToArray()) : PackedSound.FromBytes(bytes);
        }
        catch (IOException)
        {
            return null;
        }
    }
}
