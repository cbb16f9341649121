namespace VantorGames.Engine.Scene;

/// <summary>What the renderer wants to know of an object: whether it has changed, and where it was.</summary>
public sealed partial class Node
{
    /// <summary>Counts every change of the picture at or below this object.</summary>
    public int DrawingVersion { get; private set; }

    /// <summary>The version that was drawn last.</summary>
    internal int DrawnVersion { get; set; } = -1;
    /// <summary>It has changed itself since then, not only something below it.</summary>
    internal bool HasChanged { get; set; }
    /// <summary>The pixels that it covered with all below it.</summary>
    internal SKRect DrawnArea { get; set; }
    /// <summary>It was drawn over the kept picture of an <see cref="Underlay"/>, not into it.</summary>
    internal bool WasAboveVeil { get; set; }

    /// <summary>What is drawn here, or where, has changed.</summary>
    public void Redraw()
    {
        HasChanged = true;
        CountChange();
    }

    private void CountChange()
    {
        for (var node = this; node != null; node = node.Parent)
        {
            node.DrawingVersion++;
            if (!node.ActiveSelf) return;
        }
        Scene?.MarkPicture();
    }

    /// <summary>A child has left or is hidden: only its place has to be painted anew.</summary>
    private void Vacate(Node child)
    {
        if (!child.DrawnArea.IsEmpty) Scene?.Vacated.Add(child.DrawnArea);
        child.DrawnArea = SKRect.Empty;
        CountChange();
    }
}
