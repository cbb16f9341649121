using System.Diagnostics;
using VantorGames.Engine.Storage;

namespace VantorGames.Art.Assets;

/// <summary>Keeps painted pictures: the latest in memory up to a limit, and those that took time to paint in a folder.</summary>
/// <param name="folder">Without it nothing outlives the program.</param>
internal sealed class PictureStore(string? folder)
{
    private const long MemoryLimit = 160 << 20;
    private const int SlowMilliseconds = 4, GraceMilliseconds = 3000;

    private readonly Lock _lock = new();
    private readonly List<PaintedTexture> _shown = [];
    // Other painters paint other pictures.
    private readonly string? _folder = folder == null ? null : BuildFolder.Open(folder, typeof(PictureStore).Module);
    private long _bytes;

    public SKImage Fetch(PaintedTexture texture)
    {
        var image = PictureFiles.Read(_folder, texture) ?? Paint(texture);
        lock (_lock)
        {
            _shown.Add(texture);
            _bytes += Size(texture);
            if (_bytes > MemoryLimit)
                GiveBack();
        }
        return image;
    }

    public void Release(PaintedTexture texture)
    {
        lock (_lock)
            if (_shown.Remove(texture))
                Drop(texture);
    }

    private SKImage Paint(PaintedTexture texture)
    {
        long start = Stopwatch.GetTimestamp();
        var image = texture.Picture.Paint();
        if (_folder != null && Stopwatch.GetElapsedTime(start).TotalMilliseconds > SlowMilliseconds)
            PictureFiles.Write(_folder, texture, image);
        return image;
    }

    private void GiveBack()
    {
        long now = Environment.TickCount64;
        _shown.Sort((a, b) => a.LastSeen.CompareTo(b.LastSeen));
        int gone = 0;
        while (gone < _shown.Count && _bytes > MemoryLimit * 3 / 4 && now - _shown[gone].LastSeen > GraceMilliseconds)
            Drop(_shown[gone++]);
        _shown.RemoveRange(0, gone);
        // The pixels may still be on their way to the screen or to the disk, so only the collector knows when they can go.
        if (gone > 0)
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }

    private void Drop(PaintedTexture texture)
    {
        _bytes -= Size(texture);
        texture.Forget();
    }

    private static long Size(PaintedTexture texture) => 4L * texture.Width * texture.Height;
}
