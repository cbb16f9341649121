namespace VantorGames.Engine.Input;

public enum PointerButton { Left, Right, Middle }

[Flags]
public enum KeyModifiers
{
    None = 0, Shift = 1, Control = 2, Alt = 4,
    /// <summary>The key with which players speak to their system, and not to the game.</summary>
    System = 8
}

/// <summary>What the window reports, in the order in which it happened. Points are pixels of the window, y downwards.</summary>
public abstract record RawInput
{
    /// <summary>When it happened, in seconds. A slow frame hears of all that happened meanwhile at once, and only this tells it apart.</summary>
    public double? Time { get; init; }

    public sealed record Moved(Vector2 Point) : RawInput;
    public sealed record Pressed(Vector2 Point, PointerButton Button = PointerButton.Left, bool IsTouch = false) : RawInput;
    public sealed record Released(Vector2 Point, PointerButton Button = PointerButton.Left, bool IsTouch = false, bool IsCancelled = false)
        : RawInput;
    /// <summary>Notches; positive is away from the player and to the right.</summary>
    public sealed record Wheel(Vector2 Notches) : RawInput;
    /// <param name="IsCancelled">The system has taken the finger away, for a gesture of its own or because it was a palm.</param>
    public sealed record Touch(long Finger, Vector2 Point, bool IsDown, bool IsCancelled = false) : RawInput;
    public sealed record KeyDown(Key Key, KeyModifiers Modifiers = KeyModifiers.None, bool IsRepeat = false) : RawInput;
    public sealed record KeyUp(Key Key, KeyModifiers Modifiers = KeyModifiers.None) : RawInput;
    /// <summary>Finished text, as the keyboard layout and the input method make it.</summary>
    public sealed record Typed(string Text) : RawInput;
    /// <summary>Text that the input method is still working on; empty when it has ended.</summary>
    public sealed record Composing(string Text, int Caret) : RawInput;
    public sealed record FocusChanged(bool HasFocus) : RawInput;
}
