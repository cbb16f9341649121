using VantorGames.Engine.Input;
using VantorGames.Engine.Widgets;

namespace VantorGames.Core.UI.Components;

/// <summary>A scroll view that knows what the player did with it last.</summary>
public class VantorScrollRect : ScrollView
{
    private const double WheelSeconds = 0.1;

    private double _lastScrollTime = double.NegativeInfinity;

    public VantorScrollRect(Node content) : base(content) { }

    public VantorScrollRect(Node viewport, Node content) : base(viewport, content) { }

    public bool IsDragging { get; private set; }
    /// <summary>How far the last drag went back, or the last step of the wheel.</summary>
    public Vector2 Delta { get; private set; }
    public bool HasUserInput => IsDragging || TimeSinceLastScroll < WheelSeconds;
    public double TimeSinceLastScroll => Clock.GameTime - _lastScrollTime;

    public override void OnBeginDrag(PointerEvent pointer)
    {
        base.OnBeginDrag(pointer);
        IsDragging = true;
    }

    public override void OnEndDrag(PointerEvent pointer)
    {
        base.OnEndDrag(pointer);
        IsDragging = false;
        Delta = pointer.PressPosition - pointer.Position;
    }

    public override void OnScroll(PointerEvent pointer)
    {
        base.OnScroll(pointer);
        var wheel = pointer.Wheel;
        // A wheel that turns the other way moves a list as well.
        if (Vertical && !Horizontal && Math.Abs(wheel.X) > Math.Abs(wheel.Y)) wheel.Y = wheel.X;
        if (Horizontal && !Vertical && Math.Abs(wheel.Y) > Math.Abs(wheel.X)) wheel.X = wheel.Y;
        Delta = wheel;
        _lastScrollTime = Clock.GameTime;
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        IsDragging = false;
    }
}
