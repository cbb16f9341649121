using System.Diagnostics;

namespace VantorGames.Art.Assets;

/// <summary>A texture that is read from the disk, or painted when it is not there.</summary>
internal sealed class PaintedTexture(string name, string path, Picture picture, TextureStore store, PictureFiles? files) : LazyTexture(name, store)
{
    private const int SlowMilliseconds = 4;

    public override int Width => picture.Width;
    public override int Height => picture.Height;

    protected override SKImage Make(int shrink)
    {
        string file = $"{path}/{shrink}";
        if (files?.Read(file, picture.SizeAt(shrink)) is { } kept)
            return kept;
        long start = Stopwatch.GetTimestamp();
        var image = picture.PaintAt(shrink);
        if (Stopwatch.GetElapsedTime(start).TotalMilliseconds > SlowMilliseconds)
            files?.Write(file, image, picture.IsOpaque);
        return image;
    }
}
