namespace VantorGames.App.Tour;

/// <summary>The display of the tour. The game draws only while it is switched on, and files are written beside the game.</summary>
internal sealed class TourCamera(SKSizeI size) : IDisplay, IDisposable
{
    private static readonly SKPngEncoderOptions Quick = new(SKPngEncoderFilterFlags.Sub, 1);

    private readonly BitmapDisplay _bitmap = new(size.Width, size.Height);
    private readonly List<Task> _writing = [];

    public bool IsVisible { get; set; }
    public SKSizeI PixelSize => _bitmap.PixelSize;
    public bool NeedsPicture => _bitmap.NeedsPicture;

    public SKCanvas Begin() => _bitmap.Begin();
    public void End(ReadOnlySpan<SKRectI> changed) => _bitmap.End(changed);

    /// <summary>For a new game, which knows nothing of what the last one has drawn.</summary>
    public void Clear() => _bitmap.Resize(size.Width, size.Height);

    public void Save(string file)
    {
        var picture = _bitmap.Picture();
        _writing.Add(Task.Run(() => Write(picture, file)));
    }

    public void Dispose()
    {
        Task.WaitAll(_writing);
        _bitmap.Dispose();
    }

    private static void Write(SKImage picture, string file)
    {
        using (picture)
        {
            using var pixels = picture.PeekPixels();
            using var data = pixels.Encode(Quick);
            File.WriteAllBytes(file, data!.AsSpan());
        }
    }
}
