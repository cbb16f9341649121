namespace VantorGames.HarnockAndZindle.View;

/// <summary>Shows which part of something long is in view. It stands at the right edge, outside.</summary>
public sealed class ScrollRail : ScrollBar
{
    public ScrollRail() : base(Engine.Layout.Axis.Vertical, Artwork.Frame("scrollbar_thumb"))
    {
        Node.Add(Artwork.Frame("scrollbar"));
        Node.AddChild(Handle).Rect.Stretch();
        Transition = Transition.None;
        (Rect.AnchorMin, Rect.AnchorMax, Rect.Pivot) = (new(1, 0), new(1, 1), new(0, 0.5f));
        (Rect.SizeDelta, Rect.Position) = (new(28, 0), new(6, 0));
    }
}
