namespace VantorGames.Engine.Widgets;

/// <summary>Shows which part of something long is in view, and moves it.</summary>
public class ScrollBar : Selectable, IPointerDrag
{
    private float _value = 1, _size = 1, _grip;

    /// <summary>The handle runs in its parent.</summary>
    public ScrollBar(Axis axis, Node handle)
    {
        (Axis, Handle) = (axis, handle);
        Target = handle.Get<Graphic>();
        Place();
    }

    public Axis Axis { get; }
    public Node Handle { get; }
    public Signal<float> Changed { get; } = new();

    /// <summary>From 0 at the left or the bottom to 1.</summary>
    public float Value { get => _value; set => Set(value, sendCallback: true); }

    /// <summary>The share of the whole that is in view.</summary>
    public float Size
    {
        get => _size;
        set
        {
            _size = Math.Clamp(value, 0, 1);
            Place();
        }
    }

    /// <summary>Its length on the bar stays large enough to be caught.</summary>
    public float SmallestHandle { get; set; } = 40;

    public void SetSilently(float value) => Set(value, sendCallback: false);

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        if (pointer.Button != PointerButton.Left) return;
        // Beside the handle, its middle comes to the pointer.
        bool isOnHandle = Handle.Rect.Contains(pointer.Position);
        _grip = isOnHandle ? (Handle.Rect.WorldToLocal(pointer.Position) - Handle.Rect.Min).Along(Axis) : HandleLength / 2;
        Follow(pointer);
    }

    public virtual void OnBeginDrag(PointerEvent pointer) { }
    public virtual void OnDrag(PointerEvent pointer) => Follow(pointer);
    public virtual void OnEndDrag(PointerEvent pointer) { }

    public override bool TakesFocus => false;

    protected override void OnResized() => Place();

    protected virtual void Set(float value, bool sendCallback)
    {
        value = Math.Clamp(value, 0, 1);
        if (value == _value) return;
        _value = value;
        Place();
        if (sendCallback) Changed.Raise(value);
    }

    private LayoutRect Track => (Handle.Parent ?? Node).Rect;
    private float HandleLength => Math.Max(Track.Size.Along(Axis) * _size, Math.Min(SmallestHandle, Track.Size.Along(Axis)));

    private void Follow(PointerEvent pointer)
    {
        float room = Track.Size.Along(Axis) - HandleLength;
        if (IsInteractable && room > 0) Value = ((Track.WorldToLocal(pointer.Position) - Track.Min).Along(Axis) - _grip) / room;
    }

    private void Place()
    {
        float length = Track.Size.Along(Axis), share = length > 0 ? HandleLength / length : 1, start = _value * (1 - share);
        var rect = Handle.Rect;
        (rect.AnchorMin, rect.AnchorMax) = (Vector2.Zero.With(Axis, start), Vector2.One.With(Axis, start + share));
        (rect.SizeDelta, rect.Position) = (Vector2.Zero, Vector2.Zero);
    }
}
