/*
 * Translates SDL's key codes and modifier bits into the engine's own Key and KeyModifiers values.
 * Find computes letters, digits, F1 to F12 and keypad 1 to 9 from their distance to the start of
 * their run, and looks the rest up in a table. Modifiers works apart from it, on the held bits
 * alone.
 */
using SDL;

namespace VantorGames.Engine.Window;

/// <summary>The keys of the keyboard by what is printed on them.</summary>
internal static class KeyMap
{
    /// <summary>
    /// Two codes may share one Key, as both Enter keys do. Keypad 0 stands here because SDL numbers
    /// it after keypad 9, outside the run that Find computes.
    /// </summary>
    private static readonly Dictionary<SDL_Keycode, Key> Keys = new()
    {
        [SDL_Keycode.SDLK_SPACE] = Key.Space,
        [SDL_Keycode.SDLK_RETURN] = Key.Return,
        [SDL_Keycode.SDLK_KP_ENTER] = Key.Return,
        [SDL_Keycode.SDLK_ESCAPE] = Key.Escape,
        [SDL_Keycode.SDLK_TAB] = Key.Tab,
        [SDL_Keycode.SDLK_BACKSPACE] = Key.Backspace,
        [SDL_Keycode.SDLK_DELETE] = Key.Delete,
        [SDL_Keycode.SDLK_INSERT] = Key.Insert,
        [SDL_Keycode.SDLK_HOME] = Key.Home,
        [SDL_Keycode.SDLK_END] = Key.End,
        [SDL_Keycode.SDLK_PAGEUP] = Key.PageUp,
        [SDL_Keycode.SDLK_PAGEDOWN] = Key.PageDown,
        [SDL_Keycode.SDLK_LEFT] = Key.Left,
        [SDL_Keycode.SDLK_RIGHT] = Key.Right,
        [SDL_Keycode.SDLK_UP] = Key.Up,
        [SDL_Keycode.SDLK_DOWN] = Key.Down,
        [SDL_Keycode.SDLK_LSHIFT] = Key.LeftShift,
        [SDL_Keycode.SDLK_RSHIFT] = Key.RightShift,
        [SDL_Keycode.SDLK_LCTRL] = Key.LeftControl,
        [SDL_Keycode.SDLK_RCTRL] = Key.RightControl,
        [SDL_Keycode.SDLK_LALT] = Key.LeftAlt,
        [SDL_Keycode.SDLK_RALT] = Key.RightAlt,
        [SDL_Keycode.SDLK_MODE] = Key.RightAlt,
        [SDL_Keycode.SDLK_MINUS] = Key.Minus,
        [SDL_Keycode.SDLK_PLUS] = Key.Plus,
        [SDL_Keycode.SDLK_COMMA] = Key.Comma,
        [SDL_Keycode.SDLK_PERIOD] = Key.Period,
        [SDL_Keycode.SDLK_SLASH] = Key.Slash,
        [SDL_Keycode.SDLK_BACKSLASH] = Key.Backslash,
        [SDL_Keycode.SDLK_KP_0] = Key.Keypad0
    };

    /// <summary>
    /// The sums hold only while Key lists each run in SDL's order without gaps: SDLK_C lies 2 after
    /// SDLK_A and gives Key.A + 2. A code that is in no run and not in the table gives the default
    /// Key, not an exception.
    /// </summary>
    public static Key Find(SDL_Keycode code) => code switch
    {
        >= SDL_Keycode.SDLK_A and <= SDL_Keycode.SDLK_Z => Key.A + (int)(code - SDL_Keycode.SDLK_A),
        >= SDL_Keycode.SDLK_0 and <= SDL_Keycode.SDLK_9 => Key.D0 + (int)(code - SDL_Keycode.SDLK_0),
        >= SDL_Keycode.SDLK_F1 and <= SDL_Keycode.SDLK_F12 => Key.F1 + (int)(code - SDL_Keycode.SDLK_F1),
        >= SDL_Keycode.SDLK_KP_1 and <= SDL_Keycode.SDLK_KP_9 => Key.Keypad1 + (int)(code - SDL_Keycode.SDLK_KP_1),
        _ => Keys.GetValueOrDefault(code)
    };

    public static KeyModifiers Modifiers(SDL_Keymod held)
    {
        var modifiers = KeyModifiers.None;
        // The SDL mask holds the left and the right bit, so a test for non-zero accepts either
        // side.
        if ((held & SDL_Keymod.SDL_KMOD_SHIFT) != 0) modifiers |= KeyModifiers.Shift;
        // A Mac copies and pastes with its command key.
        var (control, system) = OperatingSystem.IsMacOS()
            ? (SDL_Keymod.SDL_KMOD_GUI, SDL_Keymod.SDL_KMOD_CTRL)
            : (SDL_Keymod.SDL_KMOD_CTRL, SDL_Keymod.SDL_KMOD_GUI);
        // Command gives Control on macOS, where Ctrl gives System; elsewhere it is the other way
        // round.
        if ((held & control) != 0) modifiers |= KeyModifiers.Control;
        if ((held & system) != 0) modifiers |= KeyModifiers.System;
        if ((held & SDL_Keymod.SDL_KMOD_ALT) != 0) modifiers |= KeyModifiers.Alt;
        return modifiers;
    }
}
