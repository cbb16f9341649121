namespace VantorGames.Engine.Widgets;

public enum ScrollMovement
{
    Unrestricted = 0,
    /// <summary>Can be pulled past the ends and springs back.</summary>
    Elastic = 1,
    Clamped = 2
}

public enum BarVisibility { Permanent = 0, WhenNeeded = 1 }

/// <summary>Shows a part of something larger, which is moved by dragging, with the wheel and with scroll bars.</summary>
public partial class ScrollView : Component, IHitArea, IPointerDrag, IPointerScroll, ILateStep, IReveals
{
    private Vector2 _dragStart, _pointerStart;
    private bool _isDragged, _isPlaced;

    /// <summary>Puts the content on its object, which cuts off what is outside.</summary>
    public ScrollView(Node content)
    {
        Content = content;
        Viewport = Node;
        Node.AddChild(content);
        Node.Add(new Mask());
    }

    /// <summary>For a content that already lies in its viewport.</summary>
    public ScrollView(Node viewport, Node content) => (Viewport, Content) = (viewport, content);

    public Node Viewport { get; }
    public Node Content { get; }
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;
    public ScrollMovement Movement { get; set; } = ScrollMovement.Elastic;
    /// <summary>Goes on after it is let go.</summary>
    public bool HasInertia { get; set; } = true;
    /// <summary>Layout units for a notch of the wheel.</summary>
    public float WheelSensitivity { get; set; } = 120;
    /// <summary>Layout units a second.</summary>
    public Vector2 Velocity { get; set; }
    /// <summary>The position, each time it has changed.</summary>
    public Signal<Vector2> Changed { get; } = new();

    protected bool IsDragged => _isDragged;

    public virtual bool IsHit(Vector2 worldPoint) => Viewport.Rect.Contains(worldPoint);

    public virtual void OnInitializePotentialDrag(PointerEvent pointer) => Velocity = Vector2.Zero;

    public bool TakesDrag(Axis axis) => axis == Axis.Horizontal ? Horizontal : Vertical;

    public virtual void OnBeginDrag(PointerEvent pointer)
    {
        _isDragged = true;
        (_pointerStart, _dragStart) = (Viewport.Rect.WorldToLocal(pointer.Position), Content.Rect.Position);
    }

    public virtual void OnDrag(PointerEvent pointer)
    {
        // Two fingers pinch; they do not pull.
        if (GameLoop.Current.Input.Touches.Count > 1) _isDragged = false;
        if (!_isDragged) return;
        SetContentAnchoredPosition(_dragStart + Allowed(Viewport.Rect.WorldToLocal(pointer.Position) - _pointerStart));
        if (Movement == ScrollMovement.Unrestricted || Overhang is var over && over == Vector2.Zero) return;
        if (Movement == ScrollMovement.Elastic) over -= new Vector2(Stretched(over.X, Viewport.Rect.Width), Stretched(over.Y, Viewport.Rect.Height));
        SetContentAnchoredPosition(Content.Rect.Position + over);
    }

    public virtual void OnEndDrag(PointerEvent pointer) => _isDragged = false;

    public virtual void OnScroll(PointerEvent pointer)
    {
        var notches = pointer.Wheel;
        // A view with one axis follows the stronger one of the wheel: a plain wheel has only one, and a touchpad never keeps to one.
        if (Horizontal != Vertical)
            notches = Math.Abs(notches.Y) > Math.Abs(notches.X) ? new(-notches.Y, notches.Y) : new(notches.X, -notches.X);
        SetContentAnchoredPosition(Content.Rect.Position - Allowed(notches) * WheelSensitivity);
        if (Movement != ScrollMovement.Unrestricted) SetContentAnchoredPosition(Content.Rect.Position + Overhang);
        Velocity = Vector2.Zero;
    }

    public void StopMovement() => Velocity = Vector2.Zero;

    protected override void OnHidden()
    {
        _isDragged = false;
        Velocity = Vector2.Zero;
    }

    /// <summary>The content has jumped without being seen to move: a drag goes on from there, and the jump counts as no speed.</summary>
    protected void NoteJump(Vector2 jump) => (_dragStart, _seenContent) = (_dragStart + jump, _seenContent + jump);

    /// <summary>Every movement of the content passes here.</summary>
    protected virtual void SetContentAnchoredPosition(Vector2 position)
    {
        _isPlaced = true;
        Content.Rect.Position = position;
    }
}
