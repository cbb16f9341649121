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

    /// <summary>The number of a canvas; nothing for an object that belongs to the canvas of its parent.</summary>
    internal static int? Of(Node node)
    {
        int? order = null;
        var components = node.Components;
        for (int i = 0; i < components.Count; i++)
            if (components[i] is CanvasOrder { Enabled: true } canvas) return canvas.Order;
            // What is kept as one picture cannot rise out of it.
            else if (components[i] is PictureCache { Enabled: true }) order = 0;
        return order;
    }
}
