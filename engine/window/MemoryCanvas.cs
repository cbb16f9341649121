/*
 * Keeps one Skia surface that Begin hands out for drawing, while End copies the changed rectangles
 * to SDL's window surface and shows them. The picture lasts from frame to frame until the size
 * changes.
 */
using SDL;
using static SDL.SDL3;

namespace VantorGames.Engine.Window;

/// <summary>Draws in memory and copies the pixels into the window, which needs no driver at all.</summary>
internal sealed unsafe class MemoryCanvas(SDL_Window* window) : IWindowCanvas
{
    private SKSurface? _picture;
    private SKPixmap? _pixels;
    private SKSizeI _size;

    public string Name => "memory";

    public SKCanvas? Begin(SKSizeI size)
    {
        if (_picture != null && _size == size) return _picture.Canvas;
        // Frees the surface of the old size; the new one starts without its picture, so everything
        // has to be drawn again.
        Dispose();
        (_picture, _size) = (SKSurface.Create(new SKImageInfo(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Premul)), size);
        _pixels = _picture.PeekPixels();
        return _picture.Canvas;
    }

    public bool End(ReadOnlySpan<SKRectI> changed)
    {
        var shown = SDL_GetWindowSurface(window);
        if (shown == null || _pixels == null) return false;
        // Wraps Skia's pixels without copying them. Bgra8888 bytes read as XRGB on a little-endian
        // machine, and without alpha the blit overwrites instead of blending.
        var drawn = SDL_CreateSurfaceFrom(_size.Width, _size.Height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888, _pixels.GetPixels(), _pixels.RowBytes);
        var areas = stackalloc SDL_Rect[changed.Length];
        bool isCopied = true;
        for (int i = 0; i < changed.Length; i++)
        {
            areas[i] = new() { x = changed[i].Left, y = changed[i].Top, w = changed[i].Width, h = changed[i].Height };
            isCopied &= SDL_BlitSurface(drawn, areas + i, shown, areas + i);
        }
        // Frees only the wrapper; the pixels still belong to _picture.
        SDL_DestroySurface(drawn);
        return isCopied && SDL_UpdateWindowSurfaceRects(window, areas, changed.Length);
    }

    public void Dispose()
    {
        _pixels?.Dispose();
        _picture?.Dispose();
        (_picture, _pixels) = (null, null);
    }
}
