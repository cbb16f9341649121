using SDL;
using static SDL.SDL3;

namespace VantorGames.Engine.Window;

/// <summary>Draws in memory and copies the pixels into the window, which needs no driver at all.</summary>
internal sealed unsafe class MemoryCanvas(SDL_Window* window) : IWindowCanvas
{
    private SKBitmap? _pixels;
    private SKCanvas? _canvas;

    public string Name => "no graphics card";

    public SKCanvas? Begin(SKSizeI size)
    {
        if (_pixels?.Info.Size == size) return _canvas;
        Dispose();
        _pixels = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        return _canvas = new SKCanvas(_pixels);
    }

    public bool End()
    {
        var shown = SDL_GetWindowSurface(window);
        if (shown == null || _pixels == null) return false;
        var drawn = SDL_CreateSurfaceFrom(_pixels.Width, _pixels.Height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888,
            _pixels.GetPixels(), _pixels.RowBytes);
        bool isCopied = SDL_BlitSurface(drawn, null, shown, null);
        SDL_DestroySurface(drawn);
        return isCopied && SDL_UpdateWindowSurface(window);
    }

    public void Dispose()
    {
        _canvas?.Dispose();
        _pixels?.Dispose();
        (_canvas, _pixels) = (null, null);
    }
}
