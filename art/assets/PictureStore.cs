using System.Diagnostics;

namespace VantorGames.Art.Assets;

/// <summary>Keeps painted pictures: the latest in memory up to a limit, and those that took time to paint in a folder.</summary>
internal sealed class PictureStore
{
    private const long MemoryLimit = 160 << 20;
    private const int SlowMilliseconds = 4, GraceMilliseconds = 3000;

    private readonly Lock _lock = new();
    private readonly List<PaintedTexture> _shown = [];
    private readonly string? _folder;
    private long _bytes;

    /// <summary>Without a folder nothing outlives the program.</summary>
    public PictureStore(string? folder)
    {
        if (folder == null) return;
        // Other painters paint other pictures: every build has a folder of its own.
        string version = typeof(PictureStore).Module.ModuleVersionId.ToString("N");
        _folder = Path.Combine(folder, version);
        try
        {
            if (!Directory.Exists(_folder) && Directory.Exists(folder)) Directory.Delete(folder, true);
            Directory.CreateDirectory(_folder);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Painted pictures cannot be kept in {folder}: {fault.Message}");
            _folder = null;
        }
    }

    public SKImage Fetch(PaintedTexture texture)
    {
        var image = PictureFiles.Read(_folder, texture) ?? Paint(texture);
        lock (_lock)
        {
            _shown.Add(texture);
            _bytes += Size(texture);
            if (_bytes > MemoryLimit) GiveBack();
        }
        return image;
    }

    public void Release(PaintedTexture texture)
    {
        lock (_lock)
            if (_shown.Remove(texture)) Drop(texture);
    }

    private SKImage Paint(PaintedTexture texture)
    {
        long start = Stopwatch.GetTimestamp();
        var image = texture.Picture.Paint();
        if (_folder != null && Stopwatch.GetElapsedTime(start).TotalMilliseconds > SlowMilliseconds) PictureFiles.Write(_folder, texture, image);
        return image;
    }

    private void GiveBack()
    {
        long now = Environment.TickCount64;
        _shown.Sort((a, b) => a.LastSeen.CompareTo(b.LastSeen));
        int gone = 0;
        while (gone < _shown.Count && _bytes > MemoryLimit * 3 / 4 && now - _shown[gone].LastSeen > GraceMilliseconds) Drop(_shown[gone++]);
        _shown.RemoveRange(0, gone);
        // The pixels may still be on their way to the screen or to the disk, so only the collector knows when they can go.
        if (gone > 0) GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }

    private void Drop(PaintedTexture texture)
    {
        _bytes -= Size(texture);
        texture.Forget();
    }

    private static long Size(PaintedTexture texture) => 4L * texture.Width * texture.Height;
}
