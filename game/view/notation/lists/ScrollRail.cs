namespace VantorGames.HarnockAndZindle.View;

/// <summary>Shows which part of something long is in view. It stands on the right edge, clear of the frame beside it.</summary>
public sealed class ScrollRail : ScrollBar
{
    /// <summary>What a view that it narrows gives up.</summary>
    public const float Room = Overlap + Gap.Sign;
    private const float Width = 24, Overlap = 22;

    public ScrollRail() : base(Engine.Layout.Axis.Vertical, Artwork.Frame("scrollbar_thumb"))
    {
        Node.Add(Artwork.Frame("scrollbar"));
        Node.AddChild(Handle).Rect.Stretch();
        Transition = Transition.None;
        (Rect.AnchorMin, Rect.AnchorMax, Rect.Pivot) = (new(1, 0), new(1, 1), new(0, 0.5f));
        (Rect.SizeDelta, Rect.Position) = (new(Width, 0), new(-Overlap, 0));
    }

    /// <summary>The view gives up room while the rail is shown.</summary>
    public Node? Narrows { get; init; }

    protected override void OnShown()
    {
        base.OnShown();
        Narrows?.Rect.Stretch(right: Room);
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        if (!Shown) Narrows?.Rect.Stretch();
    }
}
