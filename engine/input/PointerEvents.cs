namespace VantorGames.Engine.Input;

/// <summary>Brings what the pointer does to the objects below it.</summary>
public sealed class PointerEvents
{
    /// <summary>Where the pointer is, in layout units of the window, y upwards from its middle.</summary>
    public Vector2 Position { get; private set; }

    internal void Dispatch(GameLoop loop)
    {
        var half = loop.Scene.Root.Rect.Size / 2;
        var point = loop.Input.Pointer / loop.PixelsPerUnit;
        Position = new(point.X - half.X, half.Y - point.Y);
    }
}
