namespace VantorGames.Engine.Drawing;

/// <summary>A picture in memory. Its owner disposes it; sprites only look at it.</summary>
public class Texture(string name, SKImage image) : Ingredient, IDisposable
{
    public string Name => name;
    public SKImage Image { get; private set; } = image;
    public int Width => Image.Width;
    public int Height => Image.Height;

    public virtual void Dispose()
    {
        Image.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Another picture of the same size, as a film shows them one after the other.</summary>
    public void Replace(SKImage next)
    {
        var last = Image;
        Image = next;
        Changed();
        last.Dispose();
    }
}

/// <summary>A texture that is painted pixel by pixel while the game runs. Nothing shows before <see cref="Apply"/>.</summary>
public sealed class PixelTexture(string name, int width, int height)
    : Texture(name, SKImage.Create(Info(width, height)))
{
    private readonly SKColor[] _pixels = new SKColor[width * height];

    /// <summary>From the lower left corner, y upwards.</summary>
    public SKColor this[int x, int y]
    {
        get => _pixels[(Height - 1 - y) * Width + x];
        set => _pixels[(Height - 1 - y) * Width + x] = value;
    }

    public void Fill(SKColor color) => Array.Fill(_pixels, color);

    public void Apply() =>
        Replace(SKImage.FromPixelCopy(Info(Width, Height), System.Runtime.InteropServices.MemoryMarshal.AsBytes<SKColor>(_pixels)));

    private static SKImageInfo Info(int width, int height) => new(width, height, SKColorType.Bgra8888, SKAlphaType.Unpremul);
}
