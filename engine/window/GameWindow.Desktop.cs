/*
 * Connects the window to the desktop through SDL: cursor, clipboard, text input and reminders.
 * Setting Cursor makes a native cursor the first time a value is used and takes it from _cursors
 * afterwards. The clipboard's Text is implemented explicitly, so callers reach it through
 * Clipboard.
 */
using System.ComponentModel;
using System.Diagnostics;
using SDL;
using static SDL.SDL3;

namespace VantorGames.Engine.Window;

/// <summary>The mouse cursor, the clipboard and the keyboard's text.</summary>
public sealed unsafe partial class GameWindow : IClipboard
{
    /// <summary>
    /// Cursor is a record, so equal values share one entry. A 0 records that making it failed, and
    /// it is not tried again.
    /// </summary>
    private readonly Dictionary<Cursor, nint> _cursors = [];

    public Cursor Cursor
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (!_cursors.TryGetValue(value, out nint known)) _cursors[value] = known = (nint)Make(value);
            // A cursor that could not be made falls back to the system's default.
            SDL_SetCursor(known == 0 ? SDL_GetDefaultCursor() : (SDL_Cursor*)known);
        }
    } = Cursor.Default;

    public bool IsCursorVisible
    {
        get => SDL_CursorVisible();
        set => _ = value ? SDL_ShowCursor() : SDL_HideCursor();
    }

    public IClipboard Clipboard => this;

    string IClipboard.Text
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    /// <summary>
    /// The area comes in pixels, while SDL wants window coordinates: at a Density of 2, a left edge
    /// of 600 becomes 300.
    /// </summary>
    public void StartTextInput(SKRectI area)
    {
        var points = new SDL_Rect
        {
            x = (int)(area.Left / Density), y = (int)(area.Top / Density), w = (int)(area.Width / Density), h = (int)(area.Height / Density)
        };
        SDL_SetTextInputArea(_window, &points, 0);
        SDL_StartTextInput(_window);
    }

    public void StopTextInput() => SDL_StopTextInput(_window);

    public void Remind(string title, string text)
    {
        SDL_FlashWindow(_window, SDL_FlashOperation.SDL_FLASH_UNTIL_FOCUSED);
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            // The "--" ends the options, so a title that begins with a dash is still read as text.
            // Disposing only lets go of the handle; nothing waits for the program to finish.
            using var sent = Process.Start(new ProcessStartInfo("notify-send") { ArgumentList = { "--", title, text } });
        }
        catch (Win32Exception)
        {
            // Without that program the flashing has to do.
        }
    }

    private static SDL_Cursor* Make(Cursor cursor)
    {
        if (cursor.Picture is not { } sprite) return SDL_CreateSystemCursor(SystemShape(cursor.Shape));
        // SDL wants colours not multiplied by alpha. Bgra8888 names the bytes in memory order,
        // which on little-endian machines is SDL's ARGB8888.
        var info = new SKImageInfo((int)sprite.Area.Width, (int)sprite.Area.Height, SKColorType.Bgra8888, SKAlphaType.Unpremul);
        byte[] pixels = new byte[info.BytesSize];
        fixed (byte* first = pixels)
        {
            if (!sprite.Texture.Image.ReadPixels(info, (nint)first, info.RowBytes, (int)sprite.Area.Left, (int)sprite.Area.Top)) return null;
            // The surface borrows the pixels instead of copying them, so the array must stay
            // pinned until the cursor is made and the surface destroyed.
            var surface = SDL_CreateSurfaceFrom(info.Width, info.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, (nint)first, info.RowBytes);
            var made = SDL_CreateColorCursor(surface, (int)cursor.HotSpot.X, (int)cursor.HotSpot.Y);
            SDL_DestroySurface(surface);
            return made;
        }
    }

    private static SDL_SystemCursor SystemShape(CursorShape shape) => shape switch
    {
        CursorShape.Hand => SDL_SystemCursor.SDL_SYSTEM_CURSOR_POINTER,
        CursorShape.Text => SDL_SystemCursor.SDL_SYSTEM_CURSOR_TEXT,
        CursorShape.Grab => SDL_SystemCursor.SDL_SYSTEM_CURSOR_GRAB,
        CursorShape.Grabbing => SDL_SystemCursor.SDL_SYSTEM_CURSOR_GRABBING,
        CursorShape.NotAllowed => SDL_SystemCursor.SDL_SYSTEM_CURSOR_NOT_ALLOWED,
        _ => SDL_SystemCursor.SDL_SYSTEM_CURSOR_DEFAULT
    };
}
