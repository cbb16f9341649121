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
    public virtual SKImage Image => _image ?? throw new ObjectDisposedException(Name);
    /// <summary>Looking at it takes no time.</summary>
    public virtual bool IsReady => true;
    public virtual int Width => Image.Width;
    public virtual int Height => Image.Height;

    internal override bool CanChange => false;

    public virtual void Dispose()
    {
        _image?.Dispose();
        GC.SuppressFinalize(this);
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
