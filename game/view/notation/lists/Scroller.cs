using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// Room for a text, or anything else that knows its height, which may be longer and is scrolled then.
/// In a column it asks for the height of its content, and gives way where that does not fit.
/// </summary>
public sealed class Scroller : VantorScrollRect, ILayoutGroup, ILayoutElement
{
    internal const float Lowest = 90;

    public Scroller(Component content) : base(new Node(content) { Name = "view" }, content)
    {
        content.Node.GetOrAdd<ContentSize>().Horizontal = false;
        content.Floating().Rect.Stretch();
        (content.Rect.AnchorMin, content.Rect.Pivot) = (new(0, 1), new(0.5f, 1));
        Viewport.Add(new Mask());
        Viewport.Add(new Relay());
        Viewport.Rect.Stretch();
        VerticalBar = new ScrollRail { Narrows = Viewport }.Hidden();
        BarVisibility = BarVisibility.WhenNeeded;
        Node.AddChild(Viewport);
        Node.AddChild(VerticalBar);
    }

    /// <summary>Also before another text has taken its room.</summary>
    public void ScrollToTop() => (Velocity, Content.Rect.Position) = (default, default);

    public float Preferred(Axis axis) => LayoutWish.Of(Content, axis).Preferred;
    public float Minimum(Axis axis) => axis == Axis.Horizontal ? 0 : Math.Min(Preferred(axis), Lowest);
    public void Place(Axis axis) { }

    /// <summary>Places nothing, but lets a change of the content reach the groups above.</summary>
    private sealed class Relay : Component, ILayoutGroup
    {
        public void Place(Axis axis) { }
    }
}
