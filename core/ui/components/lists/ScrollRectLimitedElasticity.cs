using VantorGames.Engine.Input;
using VantorGames.Engine.Widgets;

namespace VantorGames.Core.UI.Components;

/// <summary>Can be pulled past its ends only so far, and glides to a place when it is told to.</summary>
public class ScrollRectLimitedElasticity : VantorScrollRect
{
    private Vector2 _scrollTarget;
    private float _scrollFactor;
    private bool _autoScroll;

    public ScrollRectLimitedElasticity(Node content) : base(content) { }

    public ScrollRectLimitedElasticity(Node viewport, Node content) : base(viewport, content) { }

    /// <summary>In the units of the content.</summary>
    public Vector2 ElasticityLimits { get; set; }

    /// <param name="target">Where the content shall be, seen from the viewport.</param>
    /// <param name="factor">The share of the way that it goes in a second.</param>
    public void SetScrollGoal(Vector2 target, float factor) => (_scrollTarget, _scrollFactor, _autoScroll) = (target, factor, true);

    public void StopAutoScroll() => _autoScroll = false;

    public override void OnDrag(PointerEvent pointer)
    {
        base.OnDrag(pointer);
        Limit();
    }

    public override void OnScroll(PointerEvent pointer)
    {
        base.OnScroll(pointer);
        Limit();
    }

    public override void LateFrame()
    {
        // A frame without time would look like the arrival.
        if (_autoScroll && Clock.Delta > 0) Glide();
        base.LateFrame();
    }

    private void Limit()
    {
        _autoScroll = false;
        var hidden = Content.Rect.Size - Viewport.Rect.Size;
        if (Movement != ScrollMovement.Elastic || hidden.X <= 0 && hidden.Y <= 0) return;
        var (limit, place) = (ElasticityLimits / Vector2.Max(hidden, Vector2.One), NormalizedPosition);
        var allowed = Vector2.Clamp(place, -limit, Vector2.One + limit);
        if (!Horizontal || hidden.X <= 0) allowed.X = place.X;
        if (!Vertical || hidden.Y <= 0) allowed.Y = place.Y;
        if (allowed != place) NormalizedPosition = allowed;
    }

    private void Glide()
    {
        var way = _scrollTarget - Content.Rect.LocalPosition;
        if (!Horizontal || Math.Abs(way.X) <= 1) way.X = 0;
        if (!Vertical || Math.Abs(way.Y) <= 1) way.Y = 0;
        var step = way * Math.Min(1, Clock.Delta * _scrollFactor);
        if (step.Length() > 0.01f) SetContentAnchoredPosition(Content.Rect.Position + step);
        else _autoScroll = false;
    }
}
