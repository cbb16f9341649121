using VantorGames.Engine.Storage;

namespace VantorGames.Art.Sound;

/// <summary>Keeps sounds on the disk, packed to a quarter.</summary>
internal sealed class SoundStore(string? folder)
{
    private const long LimitBytes = 128 << 20;

    private readonly CacheFolder? _cache = folder == null ? null : new(folder, typeof(SoundStore).Module, LimitBytes);

    public short[] Fetch(string name, Func<short[]> make)
    {
        if (Read(name) is { } kept)
            return kept;
        short[] samples = make();
        if (_cache != null)
            ThreadPool.QueueUserWorkItem(_ => _cache.Write(name, PackedSound.Pack(samples)));
        return samples;
    }

    private short[]? Read(string name)
    {
        try
        {
            using var file = _cache?.Open(name);
            return file == null ? null : PackedSound.Unpack(file);
        }
        catch (IOException)
        {
            return null;
        }
    }
}
