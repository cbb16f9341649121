namespace VantorGames.Engine.Window;

/// <summary>Draws into a window: on the graphics card, or without one where that does not work or is not wanted.</summary>
public sealed unsafe class WindowDisplay : IDisplay, IDisposable
{
    private readonly GameWindow _window;
    private IWindowCanvas _canvas;

    /// <param name="waitsForDisplay">Pictures change between two scans of the display, so that none is torn.</param>
    public WindowDisplay(GameWindow window, bool waitsForDisplay = true)
    {
        _window = window;
        _canvas = TryGraphicsCard(waitsForDisplay) as IWindowCanvas ?? new MemoryCanvas(window.Handle);
        window.Exposed += () => NeedsPicture = true;
    }

    public SKSizeI PixelSize
    {
        get
        {
            // Some systems report a minimised window as empty; the game keeps its size.
            var size = _window.Size;
            return size.Width > 0 && size.Height > 0 ? field = size : field;
        }
    } = new(1280, 720);

    public bool IsVisible => !_window.IsMinimized;
    public bool IsWatched => true;
    public bool NeedsPicture { get; private set; } = true;
    public bool UsesGraphicsCard => _canvas is OpenGlCanvas;
    /// <summary>The way of drawing, with the name of the driver.</summary>
    public string Name => _canvas.Name;
    /// <summary>What the graphics card holds for the game.</summary>
    public long CardBytes => (_canvas as OpenGlCanvas)?.CachedBytes ?? 0;

    public SKCanvas Begin()
    {
        if (_canvas.Begin(PixelSize) is { } canvas) return canvas;
        GiveUpGraphicsCard();
        return _canvas.Begin(PixelSize)!;
    }

    public void End(ReadOnlySpan<SKRectI> changed)
    {
        NeedsPicture = false;
        if (_canvas.End(changed)) return;
        GiveUpGraphicsCard();
        NeedsPicture = true;
    }

    public void Dispose() => _canvas.Dispose();

    private OpenGlCanvas? TryGraphicsCard(bool waitsForDisplay)
    {
        if (_window.Path == DrawingPath.Memory) return null;
        var card = OpenGlCanvas.Make(_window.Handle, waitsForDisplay);
        if (card == null) Log.Warning("OpenGL does not work here; the game is drawn without the graphics card.");
        if (card is not { IsSoftware: true } || _window.Path == DrawingPath.OpenGl) return card;
        card.Dispose();
        return null;
    }

    private void GiveUpGraphicsCard()
    {
        if (!UsesGraphicsCard) return;
        Log.Warning("The graphics card does not answer any more; the game is drawn without it from now on.");
        _canvas.Dispose();
        _canvas = new MemoryCanvas(_window.Handle);
    }
}
