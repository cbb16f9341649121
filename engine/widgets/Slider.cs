namespace VantorGames.Engine.Widgets;

/// <summary>A value between two others, chosen on a track. Bars that only show a value are sliders that are not interactable.</summary>
public class Slider : Selectable, IPointerDrag, IPointerClick
{
    private float _min, _max = 1, _value;

    public Signal<float> Changed { get; } = new();

    public float Min { get => _min; set => SetRange(value, _max); }
    public float Max { get => _max; set => SetRange(_min, value); }

    public bool WholeNumbers
    {
        get;
        set
        {
            field = value;
            Set(_value);
        }
    }

    public float Value { get => _value; set => Set(value); }
    /// <summary>Where the value lies between the ends, from 0 to 1.</summary>
    public float Share => _max > _min ? (_value - _min) / (_max - _min) : 0;

    public Axis Axis { get; init; }

    /// <summary>Reaches from the start of its parent to the value.</summary>
    public Node? Fill { get; set => Attach(out field, value); }
    /// <summary>Stands on its parent where the value is.</summary>
    public Node? Handle { get; set => Attach(out field, value); }

    public void SetValueSilently(float value) => Set(value, sendCallback: false);

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        // A finger may have come down here only to scroll; it sets the value when it pulls along or is lifted.
        if (!pointer.IsTouch) Follow(pointer);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.IsTouch) Follow(pointer);
    }

    public bool TakesDrag(Axis axis) => axis == Axis;
    public virtual void OnBeginDrag(PointerEvent pointer) { }
    public virtual void OnDrag(PointerEvent pointer) => Follow(pointer);
    public virtual void OnEndDrag(PointerEvent pointer) { }

    public override bool OnKey(RawInput.KeyDown key)
    {
        bool isAcross = Axis == Axis.Horizontal;
        int direction = key.Key == (isAcross ? Key.Right : Key.Up) ? 1 : key.Key == (isAcross ? Key.Left : Key.Down) ? -1 : 0;
        if (direction != 0) Value += direction * (WholeNumbers ? 1 : (_max - _min) / 20);
        else if (key.Key == Key.Home) Value = _min;
        else if (key.Key == Key.End) Value = _max;
        else return false;
        return true;
    }

    /// <summary>Every change passes here.</summary>
    protected virtual void Set(float input, bool sendCallback = true)
    {
        float value = Math.Clamp(WholeNumbers ? MathF.Round(input, MidpointRounding.AwayFromZero) : input, _min, Math.Max(_min, _max));
        if (value == _value) return;
        _value = value;
        ShowValue();
        if (sendCallback) Changed.Raise(value);
    }

    private void SetRange(float min, float max)
    {
        if (min == _min && max == _max) return;
        (_min, _max) = (min, max);
        Set(_value);
        ShowValue();
    }

    private void Attach(out Node? field, Node? value)
    {
        field = value;
        ShowValue();
    }

    private void ShowValue()
    {
        if (Fill?.Get<Image>() is { Kind: ImageKind.Filled } image) image.FillAmount = Share;
        else if (Fill != null) Fill.Rect.AnchorMax = Fill.Rect.AnchorMax.With(Axis, Share);
        if (Handle == null) return;
        Handle.Rect.AnchorMin = Handle.Rect.AnchorMin.With(Axis, Share);
        Handle.Rect.AnchorMax = Handle.Rect.AnchorMax.With(Axis, Share);
    }

    private void Follow(PointerEvent pointer)
    {
        if (pointer.Button != PointerButton.Left || !IsInteractable) return;
        var track = ((Handle ?? Fill)?.Parent ?? Node).Rect;
        float length = track.Size.Along(Axis);
        if (length <= 0) return;
        Value = _min + (_max - _min) * Math.Clamp((track.WorldToLocal(pointer.Position) - track.Min).Along(Axis) / length, 0, 1);
    }
}
