using SDL;
using static SDL.SDL3;

namespace VantorGames.Engine.Window;

/// <summary>Draws on the graphics card.</summary>
internal sealed unsafe class OpenGlCanvas : IWindowCanvas
{
    private const int Rgba8 = 0x8058;
    private const int StencilBits = 8;
    // Uploaded pictures of a few full screens; more only fills the card.
    private const long CacheBytes = 256L << 20;

    private readonly SDL_Window* _window;
    private readonly SDL_GLContextState* _context;
    private readonly GRContext _skia;
    private readonly delegate* unmanaged<uint> _getError;
    private GRBackendRenderTarget? _target;
    private SKSurface? _surface;

    private OpenGlCanvas(SDL_Window* window, SDL_GLContextState* context, GRContext skia)
    {
        _window = window;
        _context = context;
        _skia = skia;
        _getError = (delegate* unmanaged<uint>)SDL_GL_GetProcAddress("glGetError"u8);
        skia.SetResourceCacheLimit(CacheBytes);
    }

    public string Name => "OpenGL";

    /// <summary>Has to be called before the window is made.</summary>
    public static void Prepare()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, StencilBits);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DOUBLEBUFFER, 1);
    }

    /// <summary>Nothing, when the window has no working driver.</summary>
    public static OpenGlCanvas? Make(SDL_Window* window, bool waitsForDisplay)
    {
        var context = SDL_GL_CreateContext(window);
        if (context == null) return null;
        SDL_GL_SetSwapInterval(waitsForDisplay ? 1 : 0);
        // Skia would take functions of the wrong kind for this context when it finds any of EGL.
        using var functions = GRGlInterface.Create(name =>
            name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name));
        if (functions != null && GRContext.CreateGl(functions) is { } skia) return new OpenGlCanvas(window, context, skia);
        SDL_GL_DestroyContext(context);
        return null;
    }

    public SKCanvas? Begin(SKSizeI size)
    {
        if (_skia.IsAbandoned || !SDL_GL_MakeCurrent(_window, _context)) return null;
        if (_target?.Size != size)
        {
            _surface?.Dispose();
            _target?.Dispose();
            _target = new GRBackendRenderTarget(size.Width, size.Height, 0, StencilBits, new GRGlFramebufferInfo(0, Rgba8));
            _surface = SKSurface.Create(_skia, _target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        }
        return _surface?.Canvas;
    }

    public bool End()
    {
        _skia.Flush();
        return _getError() == 0 && SDL_GL_SwapWindow(_window);
    }

    public void Dispose()
    {
        _surface?.Dispose();
        _target?.Dispose();
        if (SDL_GL_MakeCurrent(_window, _context)) _skia.AbandonContext(releaseResources: true);
        else _skia.AbandonContext();
        _skia.Dispose();
        SDL_GL_DestroyContext(_context);
    }
}
