using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Room for a text, or anything else that knows its height, which may be longer and is scrolled then.</summary>
public sealed class Scroller : VantorScrollRect
{
    public Scroller(Component content) : base(new Node(content) { Name = "view" }, content)
    {
        content.Node.GetOrAdd<ContentSize>().Horizontal = false;
        content.Rect.Stretch();
        (content.Rect.AnchorMin, content.Rect.Pivot) = (new(0, 1), new(0.5f, 1));
        Viewport.Add(new Mask());
        Viewport.Rect.Stretch();
        VerticalBar = new ScrollRail();
        BarVisibility = BarVisibility.WhenNeeded;
        Node.AddChild(Viewport);
        Node.AddChild(VerticalBar);
    }

    /// <summary>Also before another text has taken its room.</summary>
    public void ScrollToTop() => (Velocity, Content.Rect.Position) = (default, default);
}
