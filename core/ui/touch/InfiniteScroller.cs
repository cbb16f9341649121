using VantorGames.Engine.Widgets;

namespace VantorGames.Core.UI.Components;

/// <summary>
/// A row without an end. Its content holds the row three times and hangs at the left edge of the view; before an end comes into
/// sight it jumps by one row, which nobody sees. The row must be wider than the view.
/// </summary>
public class InfiniteScroller : GlidingScrollView
{
    public const int Copies = 3;

    private const float EndDistance = 100;

    public InfiniteScroller(Node content) : base(content)
    {
        (Horizontal, Vertical, WheelSensitivity) = (true, false, 50);
        content.Rect.AnchorMin = content.Rect.AnchorMax = content.Rect.Pivot = new(0, 0.5f);
    }

    /// <summary>After each jump; true when the content has jumped to the left.</summary>
    public Action<bool>? OnWrap { get; set; }
    public Action? OnAfterLateUpdate { get; set; }
    public float Width => 2 * Rect.Width;

    /// <param name="targetX">Minus the place in the content that comes to the middle of the view.</param>
    public void AutoScrollCenter(float targetX) => AutoScroll(Viewport.Rect.Width / 2 + targetX);

    public void AutoScrollPercent(float targetPercent) => AutoScroll(Math.Clamp(targetPercent, 0, 1) * -Width / 2);

    public void Center() => SetPositionWithWrapCheck((Viewport.Rect.Width - Content.Rect.Width) / 2, 0);

    public void SetPositionWithWrapCheck(float x, float y)
    {
        float width = Content.Rect.Width, row = width / Copies;
        float jump = x >= -EndDistance ? -row : x <= Viewport.Rect.Width - width + EndDistance ? row : 0;
        Position = new(x + jump, y);
        if (jump == 0) return;
        ScrollTargetX += jump;
        NoteJump(new(jump, 0));
        OnWrap?.Invoke(jump < 0);
    }

    public override void LateFrame()
    {
        base.LateFrame();
        OnAfterLateUpdate?.Invoke();
    }

    protected override void SetContentAnchoredPosition(Vector2 position) => SetPositionWithWrapCheck(position.X, position.Y);
}
