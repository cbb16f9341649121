namespace VantorGames.Engine.Window;

/// <summary>Draws into a window: on the graphics card, or without one where that does not work or is not wanted.</summary>
public sealed unsafe class WindowDisplay : IDisplay, IDisposable
{
    private readonly GameWindow _window;
    private IWindowCanvas _canvas;

    /// <param name="waitsForDisplay">Pictures change between two scans of the display, so that none is torn.</param>
    public WindowDisplay(GameWindow window, bool usesGraphicsCard = true, bool waitsForDisplay = true)
    {
        _window = window;
        _canvas = (usesGraphicsCard ? OpenGlCanvas.Make(window.Handle, waitsForDisplay) : null) as IWindowCanvas ?? new MemoryCanvas(window.Handle);
        if (usesGraphicsCard && !UsesGraphicsCard) Log.Warning("OpenGL does not work here; the game is drawn without the graphics card.");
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
    public bool NeedsPicture { get; private set; } = true;
    public bool UsesGraphicsCard => _canvas is OpenGlCanvas;

    public SKCanvas Begin()
    {
        if (_canvas.Begin(PixelSize) is { } canvas) return canvas;
        GiveUpGraphicsCard();
        return _canvas.Begin(PixelSize)!;
    }

    public void End()
    {
        NeedsPicture = false;
        if (_canvas.End()) return;
        GiveUpGraphicsCard();
        NeedsPicture = true;
    }

    public void Dispose() => _canvas.Dispose();

    private void GiveUpGraphicsCard()
    {
        if (!UsesGraphicsCard) return;
        Log.Warning("The graphics card does not answer any more; the game is drawn without it from now on.");
        _canvas.Dispose();
        _canvas = new MemoryCanvas(_window.Handle);
    }
}
