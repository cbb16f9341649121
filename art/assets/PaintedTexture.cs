namespace VantorGames.Art.Assets;

/// <summary>A texture whose pixels come and go: painted or read when somebody looks, given back when nobody has looked for long.</summary>
internal sealed class PaintedTexture(string name, string path, Picture picture, PictureStore store) : Texture(name)
{
    private readonly Lock _painting = new();
    private SKImage? _image;

    public string Path => path;
    public Picture Picture => picture;
    public override int Width => picture.Width;
    public override int Height => picture.Height;
    public override bool IsReady => _image != null;
    /// <summary>Milliseconds since the start of the machine.</summary>
    public long LastSeen { get; private set; }

    public override SKImage Image
    {
        get
        {
            LastSeen = Environment.TickCount64;
            if (_image is { } ready)
                return ready;
            lock (_painting)
                return _image ??= store.Fetch(this);
        }
    }

    public void Forget() => _image = null;

    public override void Dispose()
    {
        store.Release(this);
        base.Dispose();
    }
}
