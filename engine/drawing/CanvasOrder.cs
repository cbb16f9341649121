namespace VantorGames.Engine.Drawing;

/// <summary>
/// Draws a subtree above the rest, higher numbers over lower ones; 0 leaves it in its place. The numbers below a canvas count only
/// among themselves, so nothing in a screen rises above the dialog that covers the screen.
/// </summary>
public sealed class CanvasOrder : Component
{
    public int Order
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Redraw();
        }
    }
}
