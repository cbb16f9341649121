using VantorGames.Core.UI.Animations;
using VantorGames.Engine.Input;
using VantorGames.Engine.Layout;

namespace VantorGames.Core.UI.Components;

/// <summary>An open book whose sheets curl as they are turned: by a drag, or by themselves. The spine is its middle.</summary>
public sealed class Book : Component, IPointerDrag, IPointerClick, ILateStep
{
    private const float TurnSeconds = 0.5f, CornerLift = 0.13f;
    // A sheet that is let go after this share of its way falls over, and so does one that is flicked.
    private const float TippingPoint = 0.3f, FlickSeconds = 0.3f;

    private readonly PageCurl _curl = new() { Shown = false };
    private readonly List<Node> _shown = [];
    // 1 while a sheet goes forward, -1 while it goes back.
    private int _direction;
    private bool _isLifted, _isDragged;
    private float _heldAt;
    private double _heldSince;
    private Vector2 _way;
    private Sequence? _fall;

    public Book()
    {
        Node.AddChild(Pages).Rect.Stretch();
        Node.AddChild(_curl).Rect.Stretch();
    }

    /// <summary>After each turn.</summary>
    public event Action? Flipped;

    /// <summary>With 1 for the right side and -1 for the left.</summary>
    public event Action<int>? PageClicked;

    /// <summary>Where the provider puts its pages, each over one half.</summary>
    public Node Pages { get; } = new() { Name = "pages" };

    public IPageProvider? PageProvider { get; set; }

    /// <summary>Only the right side is in sight: a finger has half the room, and a click near the spine means the left.</summary>
    public bool ShowsOneSide { get; init; }

    public int StartFlippingPaper { get; set; }

    public int EndFlippingPaper { get; set; }

    /// <summary>The sheet whose front lies open at the right.</summary>
    public int CurrentPaper
    {
        get;
        set
        {
            field = Math.Clamp(value, StartFlippingPaper, EndFlippingPaper + 1);
            UpdatePages();
        }
    }

    public bool IsTurning => _direction != 0;

    /// <summary>The sheet that is turned.</summary>
    private Paper Turned => PageProvider![_direction > 0 ? CurrentPaper : CurrentPaper - 1];

    /// <summary>Shows the two open pages, and ends a turn where it began.</summary>
    public void UpdatePages()
    {
        _fall?.Stop();
        (_direction, _isDragged, _isLifted, _curl.Shown) = (0, false, false, false);
        Show(PageProvider?[CurrentPaper - 1].Back, PageProvider?[CurrentPaper].Front);
    }

    /// <summary>Turns one sheet by itself: 1 forward, -1 back.</summary>
    public void Flip(int direction)
    {
        if (!TryLift(direction, heldAt: 1)) return;
        _fall = this.Move(TurnSeconds, Ease.InOutSine, passed => Pull(new(passed, -CornerLift * Ease.Arc(passed)), isOver: passed >= 1));
    }

    /// <summary>A sheet that is being dragged falls back at once.</summary>
    public void ReleasePage()
    {
        if (IsTurning) UpdatePages();
    }

    public bool TakesDrag(Axis axis) => axis == Axis.Horizontal;

    public void OnBeginDrag(PointerEvent pointer)
    {
        float heldAt = (Rect.Max.Y - Rect.WorldToLocal(pointer.PressPosition).Y) / Rect.Height;
        if (pointer.Button != PointerButton.Left || !TryLift(pointer.Position.X < pointer.PressPosition.X ? 1 : -1, heldAt)) return;
        (_isDragged, _heldSince, pointer.CanClick) = (true, Clock.RealTime, false);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (!_isDragged) return;
        var way = (Rect.WorldToLocal(pointer.PressPosition) - Rect.WorldToLocal(pointer.Position)) / Rect.Size;
        Pull(new(Math.Clamp(way.X * _direction * (ShowsOneSide ? 2 : 1), 0, 1), way.Y), isOver: false);
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        if (!_isDragged) return;
        _isDragged = false;
        bool fallsOver = !pointer.IsCancelled && (_way.X > TippingPoint || _way.X > 0 && Clock.RealTime - _heldSince < FlickSeconds);
        var (from, to) = (_way, fallsOver ? Vector2.UnitX : Vector2.Zero);
        _fall = this.Move(TurnSeconds * (0.3f + 0.6f * Math.Abs(to.X - from.X)), Ease.OutQuad, passed =>
        {
            Pull(Vector2.Lerp(from, to, passed), isOver: fallsOver && passed >= 1);
            if (!fallsOver && passed >= 1) UpdatePages();
        });
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        float fromSpine = (Rect.WorldToLocal(pointer.Position).X - Rect.Center.X) / Rect.Width;
        if (pointer.Button == PointerButton.Left) PageClicked?.Invoke(fromSpine > (ShowsOneSide ? 0.15f : 0) ? 1 : -1);
    }

    /// <summary>The two sides of a sheet are pictured once they are laid out, and before anything of them is drawn.</summary>
    public void LateFrame()
    {
        if (!IsTurning || _isLifted) return;
        _isLifted = _curl.Shown = true;
        var (upper, lower) = _direction > 0 ? (Turned.Front!, Turned.Back!) : (Turned.Back!, Turned.Front!);
        _curl.Lift(upper, lower, _direction, GameLoop.Current.PixelsPerUnit * Rect.ToWorld.M22);
        _curl.Pull(_heldAt, _way);
        Show([.. _shown.Except([upper, lower])]);
    }

    private bool TryLift(int direction, float heldAt)
    {
        int sheet = direction > 0 ? CurrentPaper : CurrentPaper - 1;
        if (IsTurning || PageProvider is not { } sheets || sheet < StartFlippingPaper || sheet > EndFlippingPaper) return false;
        (_direction, _heldAt, _way) = (direction, Math.Clamp(heldAt, 0, 1), default);
        Show(sheets[sheet - 1].Back, sheets[sheet].Front, sheets[sheet].Back, sheets[sheet + 1].Front);
        return true;
    }

    private void Pull(Vector2 way, bool isOver)
    {
        if (!IsTurning) return;
        _curl.Pull(_heldAt, _way = way);
        if (!isOver) return;
        CurrentPaper += _direction;
        Flipped?.Invoke();
    }

    private void Show(params Node?[] pages)
    {
        foreach (var page in _shown.Except(pages)) page!.SetActive(false);
        _shown.Clear();
        _shown.AddRange(pages.OfType<Node>());
        foreach (var page in _shown) page.SetActive(true);
    }
}
