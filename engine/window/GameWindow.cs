using SDL;
using static SDL.SDL3;

namespace VantorGames.Engine.Window;

/// <summary>A window of the desktop.</summary>
public sealed unsafe partial class GameWindow : IWindow, IDisposable
{
    /// <summary>The rest of the display is left to the window's title and the system's bars.</summary>
    private const float ShareOfDisplay = 0.9f;

    private readonly SDL_Window* _window;

    private GameWindow(SDL_Window* window)
    {
        _window = window;
        FrameRate = DisplayMode is { refresh_rate: > 0 } mode ? mode.refresh_rate : 60;
    }

    /// <summary>Opens a window in the middle of the display; nothing when there is none, and the log says why.</summary>
    /// <param name="fitsDisplay">It is as large as the display shows other things, but no larger than that has room for.</param>
    public static GameWindow? Open(string title, SKSizeI size, SKSizeI smallest, DrawingPath path = DrawingPath.Best, bool fitsDisplay = false)
    {
        SDL_SetHint(SDL_HINT_QUIT_ON_LAST_WINDOW_CLOSE, "0"u8);
        // Without a graphics card the pixels go to the window as they are.
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
        // The game makes a pointer of the first finger itself.
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        // A pen is reported as a mouse, and would press a second time as a finger.
        SDL_SetHint(SDL_HINT_PEN_TOUCH_EVENTS, "0"u8);
        SDL_SetAppMetadata(title, null, null);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
        {
            Log.Error(SystemLibraries.HaveX11
                ? $"There is no display: {SDL_GetError()}."
                : "The system's libX11 or libXext is missing (libxext6 on Debian brings both).");
            return null;
        }
        if (fitsDisplay) size = FitDisplay(size);
        smallest = new(Math.Min(smallest.Width, size.Width), Math.Min(smallest.Height, size.Height));
        OpenGlCanvas.Prepare();
        const SDL_WindowFlags flags = SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        // Only to load a software driver takes a hundred megabytes and slows the start.
        if (path == DrawingPath.Best && !OpenGlCanvas.MayHaveCard) path = DrawingPath.Memory;
        var window = path == DrawingPath.Memory ? null : SDL_CreateWindow(title, size.Width, size.Height, flags | SDL_WindowFlags.SDL_WINDOW_OPENGL);
        if (window == null) window = SDL_CreateWindow(title, size.Width, size.Height, flags);
        if (window == null)
        {
            Log.Error($"No window could be opened: {SDL_GetError()}.");
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
            return null;
        }
        SDL_SetWindowMinimumSize(window, smallest.Width, smallest.Height);
        return new GameWindow(window) { Path = path };
    }

    /// <summary>A window that no display shows, for measuring where there is none.</summary>
    public static GameWindow? OpenUnseen(SKSizeI size)
    {
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "dummy"u8);
        return Open("", size, size, DrawingPath.Memory);
    }

    public string Title
    {
        get => field ??= SDL_GetWindowTitle(_window) ?? "";
        set => SDL_SetWindowTitle(_window, field = value);
    }

    public SKSizeI Size
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(_window, &width, &height);
            return new(width, height);
        }
    }

    public SKSizeI DisplaySize =>
        DisplayMode is { } mode ? new((int)(mode.w * mode.pixel_density), (int)(mode.h * mode.pixel_density)) : Size;

    public float DotsPerInch => 96 * Math.Max(SDL_GetWindowDisplayScale(_window), 1);
    public int VideoMemory => 0;

    public (string Api, string Version) Graphics
    {
        get
        {
            if (SDL_GL_GetCurrentContext() == null) return ("Software", "-");
            const uint version = 0x1F02;
            var getString = (delegate* unmanaged<uint, nint>)SDL_GL_GetProcAddress("glGetString");
            return ("OpenGL", getString == null ? "-" : System.Runtime.InteropServices.Marshal.PtrToStringUTF8(getString(version)) ?? "-");
        }
    }

    public bool IsFullScreen => Has(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN);
    public bool HasFocus => Has(SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS);
    public bool IsMinimized => Has(SDL_WindowFlags.SDL_WINDOW_MINIMIZED);
    public float FrameRate { get; set; }

    public bool KeepsAwake
    {
        get => !SDL_ScreenSaverEnabled();
        set => _ = value ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver();
    }

    internal SDL_Window* Handle => _window;
    internal DrawingPath Path { get; private init; }

    public void SetMode(SKSizeI size, bool fullScreen)
    {
        var points = new SKSizeI((int)MathF.Round(size.Width / Density), (int)MathF.Round(size.Height / Density));
        if (fullScreen)
        {
            SDL_DisplayMode mode;
            // The display's own size needs no change of its mode.
            bool isOther = size != DisplaySize
                && SDL_GetClosestFullscreenDisplayMode(SDL_GetDisplayForWindow(_window), points.Width, points.Height, 0, true, &mode);
            SDL_SetWindowFullscreenMode(_window, isOther ? &mode : null);
        }
        SDL_SetWindowFullscreen(_window, fullScreen);
        SDL_SyncWindow(_window);
        if (!fullScreen) Resize(points);
        SDL_SyncWindow(_window);
    }

    public void OpenAddress(string address)
    {
        if (OutsideAddress.IsSafe(address) && !SDL_OpenURL(address)) Log.Warning($"The browser did not open: {SDL_GetError()}");
    }

    public void Dispose()
    {
        foreach (var cursor in _cursors.Values) SDL_DestroyCursor((SDL_Cursor*)cursor);
        SDL_DestroyWindow(_window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    /// <summary>Pixels for one point of the system's own measure.</summary>
    private float Density => Math.Max(SDL_GetWindowPixelDensity(_window), 0.1f);

    private SDL_DisplayMode? DisplayMode => SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(_window)) is var mode && mode != null ? *mode : null;

    private static SKSizeI FitDisplay(SKSizeI size)
    {
        SDL_Rect room;
        var display = SDL_GetPrimaryDisplay();
        bool isKnown = SDL_GetDisplayUsableBounds(display, &room);
        return FitDisplay(size, SDL_GetDisplayContentScale(display), isKnown ? new(room.w, room.h) : SKSizeI.Empty);
    }

    /// <summary>On a display at 200 % a window has twice the size. Where that has no room it keeps its shape.</summary>
    /// <param name="room">Empty when it is not known.</param>
    public static SKSizeI FitDisplay(SKSizeI size, float scale, SKSizeI room)
    {
        scale = Math.Max(scale, 1);
        if (!room.IsEmpty) scale = Math.Min(scale, ShareOfDisplay * Math.Min((float)room.Width / size.Width, (float)room.Height / size.Height));
        return new((int)MathF.Round(size.Width * scale), (int)MathF.Round(size.Height * scale));
    }

    /// <summary>A window that the display has no room for keeps its shape, and one that would reach beyond it moves to its middle.</summary>
    private void Resize(SKSizeI points)
    {
        SDL_Rect display;
        int x, y;
        bool isKnown = SDL_GetDisplayBounds(SDL_GetDisplayForWindow(_window), &display) & SDL_GetWindowPosition(_window, &x, &y);
        float room = isKnown ? Math.Min((float)display.w / points.Width, (float)display.h / points.Height) : 1;
        var (width, height) = room < 1
            ? ((int)(points.Width * room * ShareOfDisplay), (int)(points.Height * room * ShareOfDisplay))
            : (points.Width, points.Height);
        SDL_SetWindowSize(_window, width, height);
        if (isKnown && (x < display.x || y < display.y || x + width > display.x + display.w || y + height > display.y + display.h))
            SDL_SetWindowPosition(_window, display.x + (display.w - width) / 2, display.y + (display.h - height) / 2);
    }

    private bool Has(SDL_WindowFlags flag) => (SDL_GetWindowFlags(_window) & flag) != 0;
}
