using System.Runtime.InteropServices;

namespace VantorGames.Engine.Drawing;

/// <summary>A picture in memory. Its owner disposes it; sprites only look at it.</summary>
public class Texture : Ingredient, IDisposable
{
    private SKImage? _image;

    public Texture(string name, SKImage image) : this(name) => _image = image;

    /// <summary>For pictures that are made when somebody looks at them.</summary>
    protected Texture(string name) => Name = name;

    public string Name { get; }
    /// <summary>All its pixels; waits until they are made. They may be fewer than its width and height say.</summary>
    public virtual SKImage Image => _image ?? throw new ObjectDisposedException(Name);
    /// <summary>Looking at it takes no time.</summary>
    public virtual bool IsReady => true;
    public virtual int Width => Image.Width;
    public virtual int Height => Image.Height;

    internal override bool CanChange => false;

    /// <summary>Gets it ready for drawing. Beside the game this waits for the pixels; on the game's thread it only orders them.</summary>
    public virtual void Prepare() { }

    /// <summary>Finds something out from the pixels that it is drawn with, which may be fewer than its width and height say.</summary>
    public virtual T Read<T>(Func<SKImage, T> read) => read(Image);

    public virtual void Dispose()
    {
        _image?.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>The pixels that it has now.</summary>
    internal virtual SKImage? Look() => Image;

    /// <summary>Pixels that are fine enough, however long they take.</summary>
    /// <param name="detail">Pixels of the picture for one of the texture.</param>
    internal virtual SKImage Await(float detail = 0) => Image;

    /// <summary>Orders pixels that are fine enough; nothing when it has them.</summary>
    internal virtual Task? Improve(float detail) => null;

    /// <summary>It is still in use.</summary>
    internal virtual void Touch() { }

    /// <summary>Where a part of it lies in these pixels.</summary>
    internal SKRect PartOf(SKImage pixels, SKRect area)
    {
        float across = pixels.Width / (float)Width, down = pixels.Height / (float)Height;
        return new(area.Left * across, area.Top * down, area.Right * across, area.Bottom * down);
    }

    private protected void Change(SKImage next)
    {
        var last = _image;
        _image = next;
        Changed();
        last?.Dispose();
    }
}

/// <summary>A texture whose picture changes while the game runs: painted pixel by pixel, or a film.</summary>
public sealed class PixelTexture(string name, int width, int height)
    : Texture(name, SKImage.FromPixelCopy(Info(width, height), new byte[width * height * 4]))
{
    private readonly SKColor[] _pixels = new SKColor[width * height];

    /// <summary>From the lower left corner, y upwards. Shows after <see cref="Apply"/>.</summary>
    public SKColor this[int x, int y]
    {
        get => _pixels[(height - 1 - y) * width + x];
        set => _pixels[(height - 1 - y) * width + x] = value;
    }

    internal override bool CanChange => true;

    public void Fill(SKColor color) => Array.Fill(_pixels, color);

    public void Apply() => Replace(SKImage.FromPixelCopy(Info(width, height), MemoryMarshal.AsBytes<SKColor>(_pixels)));

    /// <summary>Shows another picture, and takes it over.</summary>
    public void Replace(SKImage next) => Change(next);

    private static SKImageInfo Info(int width, int height) => new(width, height, SKColorType.Bgra8888, SKAlphaType.Unpremul);
}
