using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace VantorGames.Engine.Window;

/// <summary>Draws on the graphics card.</summary>
internal sealed unsafe class OpenGlCanvas : IWindowCanvas
{
    private const int Rgba8 = 0x8058;
    private const int StencilBits = 8;
    private const uint RendererName = 0x1F01;
    // Uploaded pictures of a few full screens; more only fills the card.
    private const long CacheBytesPerPixel = 72, MostCacheBytes = 256L << 20;

    private static readonly string[] SoftwareDrivers = ["llvmpipe", "softpipe", "SwiftShader", "GDI Generic", "Basic Render", "Software R"];
    private static readonly string[] CardDevices = ["/dev/dri", "/dev/nvidiactl", "/dev/dxg", "/dev/mali0"];

    private readonly SDL_Window* _handle;
    private readonly SDL_GLContextState* _context;
    private readonly GRContext _skia;
    private readonly SKPaint _copying = new() { BlendMode = SKBlendMode.Src };
    private readonly delegate* unmanaged<uint> _getError;
    private GRBackendRenderTarget? _target;
    // Windows forget their picture when it is shown, so it is drawn beside them and copied.
    private SKSurface? _window, _picture;

    private OpenGlCanvas(SDL_Window* window, SDL_GLContextState* context, GRContext skia)
    {
        _handle = window;
        _context = context;
        _skia = skia;
        _getError = (delegate* unmanaged<uint>)SDL_GL_GetProcAddress("glGetError"u8);
        var getString = (delegate* unmanaged<uint, nint>)SDL_GL_GetProcAddress("glGetString"u8);
        Name = $"OpenGL, {Marshal.PtrToStringUTF8(getString(RendererName))}";
    }

    /// <summary>On Linux every graphics card has a device; other systems have to be asked through their driver.</summary>
    public static bool MayHaveCard => !OperatingSystem.IsLinux() || CardDevices.Any(Path.Exists);

    public string Name { get; }
    /// <summary>
    /// The driver only acts as a graphics card. It copies the whole window for each picture, which costs more than drawing in memory.
    /// </summary>
    public bool IsSoftware => SoftwareDrivers.Any(driver => Name.Contains(driver, StringComparison.OrdinalIgnoreCase));

    public long CachedBytes
    {
        get
        {
            _skia.GetResourceCacheUsage(out _, out long bytes);
            return bytes;
        }
    }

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
        if (_skia.IsAbandoned || !SDL_GL_MakeCurrent(_handle, _context)) return null;
        if (_target?.Size == size) return _picture?.Canvas;
        Forget();
        _skia.SetResourceCacheLimit(Math.Min(MostCacheBytes, CacheBytesPerPixel * size.Width * size.Height));
        _target = new GRBackendRenderTarget(size.Width, size.Height, 0, StencilBits, new GRGlFramebufferInfo(0, Rgba8));
        _window = SKSurface.Create(_skia, _target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        _picture = SKSurface.Create(_skia, true, new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        return _window == null ? null : _picture?.Canvas;
    }

    public bool End(ReadOnlySpan<SKRectI> changed)
    {
        _window!.Canvas.DrawSurface(_picture!, 0, 0, SKSamplingOptions.Default, _copying);
        _skia.Flush();
        return _getError() == 0 && SDL_GL_SwapWindow(_handle);
    }

    public void Dispose()
    {
        Forget();
        _copying.Dispose();
        if (SDL_GL_MakeCurrent(_handle, _context)) _skia.AbandonContext(releaseResources: true);
        else _skia.AbandonContext();
        _skia.Dispose();
        SDL_GL_DestroyContext(_context);
    }

    private void Forget()
    {
        _picture?.Dispose();
        _window?.Dispose();
        _target?.Dispose();
    }
}
