using VantorGames.Engine.Input;
using VantorGames.Engine.Widgets;

namespace VantorGames.Core.UI.Components;

/// <summary>A view that stops at the ends of its content, and can glide sideways to a place by itself until a finger takes over.</summary>
public abstract class GlidingScrollView : ScrollView, IFrameStep
{
    // Each second the glide covers all but a seventh of what is left.
    private const float GlideRate = 2, CloseEnough = 1;

    protected GlidingScrollView(Node content) : base(content) => Movement = ScrollMovement.Clamped;
    protected GlidingScrollView(Node viewport, Node content) : base(viewport, content) => Movement = ScrollMovement.Clamped;

    /// <summary>Of the content.</summary>
    public Vector2 Position { get => Content.Rect.Position; set => base.SetContentAnchoredPosition(value); }
    /// <summary>Where the last glide was to bring the content.</summary>
    public float ScrollTargetX { get; protected set; }
    public bool IsGliding { get; protected set; }

    protected virtual float GlideGoal => ScrollTargetX;

    public virtual void AutoScroll(float targetX) => (IsGliding, ScrollTargetX, Velocity) = (true, targetX, Vector2.Zero);

    public override void OnScroll(PointerEvent pointer)
    {
        IsGliding = false;
        base.OnScroll(pointer);
    }

    public virtual void Frame()
    {
        if (!IsGliding) return;
        float rest = GlideGoal - Position.X;
        IsGliding = !IsDragged && Math.Abs(rest) > CloseEnough;
        if (IsGliding) SetContentAnchoredPosition(Position + new Vector2(rest * Math.Min(1, GlideRate * Clock.UnscaledDelta), 0));
    }
}
