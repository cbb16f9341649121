using VantorGames.Engine.Window;

namespace VantorGames.Art.Assets;

/// <summary>A texture that is read from the disk, or painted when it is not there.</summary>
internal sealed class PaintedTexture(string name, string path, Picture picture, TextureStore store, PictureFiles? files) : LazyTexture(name, store)
{
    public override int Width => picture.Width;
    public override int Height => picture.Height;

    protected override SKImage Make(int shrink)
    {
        string file = $"{path}/{shrink}";
        if (files?.Read(file, picture.SizeAt(shrink)) is { } kept)
            return kept;
        // A busy machine makes no picture worth more.
        double start = ThreadTime.Milliseconds;
        var image = picture.PaintAt(shrink);
        if (files != null && files.IsWorthKeeping(ThreadTime.Milliseconds - start))
            files.Write(file, image, picture.IsOpaque, isStretched: !picture.Edges.IsEmpty);
        return image;
    }
}
