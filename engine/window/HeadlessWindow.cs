namespace VantorGames.Engine.Window;

/// <summary>Stands for the window where there is none: it remembers what it is told, and the one who runs the game decides what it reports.</summary>
public sealed class HeadlessWindow(IDisplay display) : IWindow, IClipboard
{
    public string Title { get; set; } = "";
    public SKSizeI Size => display.PixelSize;
    public SKSizeI DisplaySize { get; set; } = new(1920, 1080);
    public float DotsPerInch { get; set; } = 96;
    public int VideoMemory => 0;
    public (string Api, string Version) Graphics => ("Software", "-");
    public bool IsFullScreen { get; private set; }
    public bool HasFocus
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            FocusChanged?.Invoke(value);
        }
    } = true;
    public bool IsMinimized { get; set; }
    public float FrameRate { get; set; } = 60;
    public bool KeepsAwake { get; set; }
    public Cursor Cursor { get; set; } = Cursor.Default;
    public bool IsCursorVisible { get; set; } = true;
    public IClipboard Clipboard => this;
    public string Text { get; set; } = "";
    public bool TakesText { get; private set; }
    public string? OpenedAddress { get; private set; }
    public bool IsClosed { get; private set; }
    public List<string> Reminders { get; } = [];

    public event Action<bool>? FocusChanged;
    public event Action? LowMemory;
    public event Action<string>? LinkOpened;
    public Func<bool> MayClose { get; set; } = () => true;

    public void SetMode(SKSizeI size, bool fullScreen)
    {
        IsFullScreen = fullScreen;
        (display as BitmapDisplay)?.Resize(size.Width, size.Height);
    }

    public void StartTextInput(SKRectI area) => TakesText = true;
    public void StopTextInput() => TakesText = false;
    public void OpenAddress(string address) => OpenedAddress = OutsideAddress.IsSafe(address) ? address : OpenedAddress;
    public void Remind(string title, string text) => Reminders.Add($"{title} {text}");
    public void Close() => IsClosed = true;

    /// <summary>What the system does when its memory is short.</summary>
    public void AskForMemory() => LowMemory?.Invoke();

    /// <summary>What the system does with a link that belongs to the game.</summary>
    public void HandOver(string link) => LinkOpened?.Invoke(link);
}
