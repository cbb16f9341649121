using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using VantorGames.Engine.Storage;

namespace VantorGames.Art.Sound;

/// <summary>Keeps sounds on the disk, as plain samples.</summary>
internal sealed class SoundStore(string? folder)
{
    private readonly string? _folder = folder == null ? null : BuildFolder.Open(folder, typeof(SoundStore).Module);

    public short[] Fetch(string name, Func<short[]> make)
    {
        if (_folder == null)
            return make();
        string file = Path.Combine(_folder, Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(name)).AsSpan(0, 16)));
        if (Read(file) is { } kept)
            return kept;
        short[] samples = make();
        ThreadPool.QueueUserWorkItem(_ => WholeFile.Write(file, MemoryMarshal.AsBytes(samples.AsSpan())));
        return samples;
    }

    private static short[]? Read(string path)
    {
        try
        {
            if (!File.Exists(path))
                return null;
            using var file = File.OpenRead(path);
            short[] samples = new short[file.Length / sizeof(short)];
            file.ReadExactly(MemoryMarshal.AsBytes(samples.AsSpan()));
            return samples;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }
}
