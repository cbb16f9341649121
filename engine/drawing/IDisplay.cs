namespace VantorGames.Engine.Drawing;

/// <summary>Where the picture goes: a window, with or without a graphics card, or a bitmap without any window.</summary>
public interface IDisplay
{
    SKSizeI PixelSize { get; }
    /// <summary>Somebody can see a picture.</summary>
    bool IsVisible => true;
    /// <summary>Somebody watches in real time, so the game must not stand still until a picture is painted.</summary>
    bool IsWatched => false;
    /// <summary>The last picture is lost or has another size than the window has now.</summary>
    bool NeedsPicture { get; }
    /// <summary>The last picture is still on the canvas, unless it <see cref="NeedsPicture"/>.</summary>
    SKCanvas Begin();
    /// <summary>Shows the picture; it differs from the last one only in these areas.</summary>
    void End(ReadOnlySpan<SKRectI> changed);
}

/// <summary>A display that nobody looks at until its picture is taken.</summary>
public sealed class BitmapDisplay(int width, int height) : IDisplay, IDisposable
{
    private SKSurface _surface = Make(width, height);

    public SKSizeI PixelSize { get; private set; } = new(width, height);
    public bool NeedsPicture { get; private set; } = true;
    /// <summary>Nothing is drawn while this is off.</summary>
    public bool IsVisible { get; set; } = true;

    public SKCanvas Begin() => _surface.Canvas;

    public void End(ReadOnlySpan<SKRectI> changed) => NeedsPicture = false;

    public void Resize(int newWidth, int newHeight)
    {
        _surface.Dispose();
        _surface = Make(newWidth, newHeight);
        PixelSize = new(newWidth, newHeight);
        NeedsPicture = true;
    }

    public SKImage Picture() => _surface.Snapshot();

    public void Dispose() => _surface.Dispose();

    private static SKSurface Make(int width, int height) =>
        SKSurface.Create(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));
}
