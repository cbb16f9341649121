namespace VantorGames.Engine.Input;

/// <summary>
/// What a pointer does. There is one for each button, and it keeps its press until that ends; handlers read it and do not keep it.
/// Points are layout units of the window, y upwards from its middle.
/// </summary>
public sealed class PointerEvent(PointerButton button)
{
    public PointerButton Button => button;
    public Vector2 Position { get; internal set; }
    /// <summary>Since the last event.</summary>
    public Vector2 Delta { get; internal set; }
    public Vector2 PressPosition { get; internal set; }
    /// <summary>Notches of the wheel; positive is away from the player and to the right.</summary>
    public Vector2 Wheel { get; internal set; }
    /// <summary>The object that the pointer is over.</summary>
    public Node? Under { get; internal set; }
    /// <summary>The object that was pressed and has not been released.</summary>
    public Node? Pressed { get; internal set; }
    /// <summary>The object that is being dragged.</summary>
    public Node? Dragged { get; internal set; }
    /// <summary>The release will be a click. A handler may take that away.</summary>
    public bool CanClick { get; set; }
    /// <summary>2 for the second click of a double click.</summary>
    public int ClickCount { get; internal set; }
    /// <summary>One of several quick clicks, on something that has come under the pointer since the first. It clicks nothing.</summary>
    public bool IsStray { get; internal set; }
    public bool IsTouch { get; internal set; }
    /// <summary>The press ends because it was taken away, by a key, the system or another press, and not because the player has let go.</summary>
    public bool IsCancelled { get; internal set; }

    internal Node? ClickTarget { get; set; }
    internal Node? DragTarget { get; set; }
    internal bool IsDown { get; set; }
}
