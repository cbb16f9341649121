using System.Numerics;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// In an upright window a scene is twice as wide as the page, and a finger pushes and pinches it. In a wide window it does nothing.
/// It joins the object of its scene, and takes its place in a layout.
/// </summary>
public sealed class HZScreenScroller : GlidingScrollView
{
    public const float MinZoom = 1, MaxZoom = 2;

    private const float IdleCrossingSeconds = 15, PinchPixels = 50, WheelZoom = 0.1f, OverFloor = 0.84f;

    private readonly Backdrop _scene;
    private float _zoom = MinZoom;
    private bool _isSized;
    // Which part of a scene that is higher than the view is seen at first, from 0 at the top to 1.
    private float _height = 0.5f;
    // Asked for its place in every frame, since its picture may still be on its way.
    private (Component Child, float Distance)? _focus;

    public HZScreenScroller(Backdrop scene) : base(scene.Node, new Node { Name = "panorama" })
    {
        _scene = scene;
        scene.Node.Add(this);
        Enabled = Horizontal = Vertical = ScreenManager.IsPortrait;
        if (!Enabled) return;
        Content.Rect.AnchorMin = Content.Rect.AnchorMax = Content.Rect.Pivot = new(0, 1);
        scene.HandPictureTo(Content);
    }

    /// <summary>How wide the scene is; more than two shows what a wide window cuts off too.</summary>
    public float Pages { get; init; } = 2;
    public bool CanZoom { get; init; }
    /// <summary>Shows what stands on the floor of the scene so much larger, and moves sideways only.</summary>
    public float Nearness
    {
        init
        {
            if (!Enabled) return;
            (_zoom, _height, Vertical) = (value, OverFloor, false);
        }
    }
    /// <summary>Drifts to and fro until <see cref="HasBeenUsed"/>.</summary>
    public bool AutoScrollUntilUsed { get; init; }
    public bool HasBeenUsed { get; set; }
    /// <summary>The player has moved it since it was last brought to something.</summary>
    public bool IsPushed { get; private set; }
    public bool CanScrollManually { get; set; } = true;
    /// <summary>The drifting view travels to the right.</summary>
    public bool LeftToRight { get; private set; } = true;
    /// <summary>Where it stands whenever it is shown, from 0 at the left to 1; without a value it stays where it was left.</summary>
    public float? OnEnableScrollPercent { get; set; }

    public float Zoom { get => _zoom; set => UpdateContentScale(value, new(0.5f)); }
    /// <summary>A higher window shows the painting larger.</summary>
    public float UnzoomedWidth => Pages * Rect.Width * _scene.Cover;

    protected override float GlideGoal =>
        Math.Clamp(_focus is var (child, distance) ? Centering(child, distance) : ScrollTargetX * _zoom,
            Math.Min(0, Rect.Width - Content.Rect.Width), 0);

    /// <summary>Ends the drifting of the scene that a part lies on.</summary>
    public static void Stop(Component part) => part.Node.GetAbove<HZScreenScroller>()?.HasBeenUsed = true;

    public override void AutoScroll(float targetX)
    {
        _focus = null;
        if (Enabled && !IsDragged) base.AutoScroll(targetX);
    }

    public void AutoScrollPercent(float targetPercent) => AutoScroll(Math.Clamp(targetPercent, 0, 1) * (Rect.Width - UnzoomedWidth));

    /// <summary>Brings something on the painting as near to the middle as the ends allow.</summary>
    /// <param name="distance">So much more is shown of what lies towards the middle of the scene.</param>
    public void FocusChild(Component child, float distance = 0, bool immediately = false)
    {
        if (!Enabled) return;
        HasBeenUsed = true;
        IsPushed = false;
        AutoScroll(0);
        _focus = (child, distance);
        if (immediately) (Position, IsGliding) = (Position with { X = GlideGoal }, false);
    }

    /// <summary>How far something is from where <see cref="FocusChild"/> would bring it.</summary>
    public float WayTo(Component child) => Math.Abs(Math.Clamp(Centering(child, 0), Math.Min(0, Rect.Width - Content.Rect.Width), 0) - Position.X);

    public override void OnBeginDrag(PointerEvent pointer)
    {
        if (!CanScrollManually) return;
        HasBeenUsed = IsPushed = true;
        base.OnBeginDrag(pointer);
    }

    /// <summary>The wheel stands in for a pinch.</summary>
    public override void OnScroll(PointerEvent pointer)
    {
        if (!CanScrollManually) return;
        HasBeenUsed = IsPushed = true;
        if (CanZoom) ZoomBy(pointer.Wheel.Y * WheelZoom, pointer.Position);
        else base.OnScroll(pointer);
    }

    public override void Frame()
    {
        if (IsGliding && GameLoop.Current.Input.WentDown(PointerButton.Left)) Halt();
        base.Frame();
        if (AutoScrollUntilUsed && !HasBeenUsed && !IsDragged && ScreenManager.Instance?.CurrentDialog == null) Drift();
        if (CanZoom && CanScrollManually && GameLoop.Current.Input.Touches is [var first, var second]) Pinch(first, second);
    }

    protected override void OnShown()
    {
        base.OnShown();
        UpdateContentScale(_zoom, new(0.5f));
        if (OnEnableScrollPercent is { } percent) HorizontalNormalizedPosition = percent;
    }

    protected override void OnResized()
    {
        base.OnResized();
        if (Enabled) UpdateContentScale(_zoom, new(0.5f));
    }

    /// <summary>
    /// Whoever presses something on a scene that glides wants it to stand still. It is clicked as well when the whole glide would leave it under the
    /// finger; anything else may have come there while the finger was on its way.
    /// </summary>
    private void Halt()
    {
        var pointer = GameLoop.Current.Pointer;
        var end = pointer.Position + new Vector2(Position.X - GlideGoal, 0);
        if (pointer.Clicked is { } pressed && pressed.GetAbove<HZScreenScroller>() == this
            && pointer.TopAt(end)?.GetAbove<IPointerClick>() != pressed.Get<IPointerClick>())
            pointer.CancelClick();
        IsGliding = false;
    }

    private float Centering(Component child, float distance)
    {
        float x = Content.Rect.WorldToLocal(child.Rect.WorldCenter).X, half = Rect.Width / 2;
        return half - x + (x > Content.Rect.Width - half ? distance : -distance);
    }

    private void Drift()
    {
        float end = Rect.Width - Content.Rect.Width;
        float x = Math.Clamp(Position.X + (LeftToRight ? end : -end) / IdleCrossingSeconds * Clock.SmoothDelta, end, 0);
        Position = Position with { X = x };
        if (x == (LeftToRight ? end : 0)) LeftToRight = !LeftToRight;
    }

    private void Pinch(Touch first, Touch second)
    {
        float before = Vector2.Distance(first.Point - first.Delta, second.Point - second.Delta);
        var middle = GameLoop.Current.InScene((first.Point + second.Point) / 2);
        // Two fingers on a dialog or in the chat mean nothing to what lies behind.
        if (GameLoop.Current.Pointer.TopAt(middle)?.GetAbove<HZScreenScroller>() != this) return;
        (HasBeenUsed, IsGliding) = (true, false);
        ZoomBy((Vector2.Distance(first.Point, second.Point) - before) / PinchPixels, middle);
    }

    private void ZoomBy(float step, Vector2 around)
    {
        var share = (Rect.WorldToLocal(around) - Rect.Min) / Rect.Size;
        UpdateContentScale(Math.Clamp(_zoom + step, MinZoom, MaxZoom), Vector2.Clamp(new(share.X, 1 - share.Y), Vector2.Zero, Vector2.One));
    }

    /// <param name="anchor">What stays where it is, as a share of the view from its upper left corner.</param>
    private void UpdateContentScale(float zoom, Vector2 anchor)
    {
        _zoom = zoom;
        var (before, size) = (Content.Rect.Size, new Vector2(UnzoomedWidth, Rect.Height) * zoom);
        var held = anchor * Rect.Size * new Vector2(1, -1);
        var start = AutoScrollUntilUsed ? Vector2.Zero : (Rect.Size - size) * new Vector2(0.5f, -_height);
        var position = _isSized ? held + (Position - held) * size / before : start;
        _isSized = true;
        Content.Rect.SizeDelta = size;
        _scene.Picture.Rect.Scale = new(_scene.Cover * zoom);
        Position = Vector2.Clamp(position, new(Math.Min(0, Rect.Width - size.X), 0), new(0, Math.Max(0, size.Y - Rect.Height)));
    }
}
