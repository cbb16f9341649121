namespace VantorGames.Engine.Window;

/// <summary>The window that the game runs in. Sizes are pixels.</summary>
public interface IWindow
{
    string Title { get; set; }
    SKSizeI Size { get; }
    SKSizeI DisplaySize { get; }
    float DotsPerInch { get; }
    /// <summary>Megabytes of the graphics card; 0 when unknown.</summary>
    int VideoMemory { get; }
    /// <summary>What the window is drawn with.</summary>
    (string Api, string Version) Graphics { get; }
    bool IsFullScreen { get; }
    bool HasFocus { get; }
    bool IsMinimized { get; }
    /// <summary>How often a second the game moves on; the display's own rate at first.</summary>
    float FrameRate { get; set; }
    /// <summary>The display does not switch off while nobody touches anything.</summary>
    bool KeepsAwake { get; set; }
    Cursor Cursor { get; set; }
    bool IsCursorVisible { get; set; }
    IClipboard Clipboard { get; }

    event Action<bool>? FocusChanged;
    /// <summary>The system asks for memory back.</summary>
    event Action? LowMemory;
    /// <summary>The system hands a link to the running game, or somebody drops one on its window.</summary>
    event Action<string>? LinkOpened;
    /// <summary>Asked when the player wants to close the window; false keeps it open.</summary>
    Func<bool> MayClose { get; set; }

    void SetMode(SKSizeI size, bool fullScreen);

    /// <summary>Keys write text from now on; the input method shows its list beside the given area of the window.</summary>
    void StartTextInput(SKRectI area);
    void StopTextInput();

    /// <summary>Hands a web or mail address to the system.</summary>
    void OpenAddress(string address);

    /// <summary>Tells somebody who looks at another window what has happened here.</summary>
    void Remind(string title, string text);

    /// <summary>Ends the game after this frame without asking.</summary>
    void Close();
}
