using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>A drawer on a rope. A click on the rope opens or shuts it, a pull moves it, and a thing in the hand opens it for a while.</summary>
public sealed class SlidablePanel : Component, IPointerOver, IFrameStep
{
    public const float MinValue = 0;

    private const int MaxSlotRows = 4;
    private const float NearlyOpen = 0.9f, BlockedSeconds = 0.3f, MovingSeconds = 0.18f;

    private readonly float _wholeWay;
    private readonly Action<float> _place;
    private double _lastRopeClickedTime = double.NegativeInfinity;
    private float _value, _shown;
    private bool _isOpenedByThing;

    /// <param name="place">Gets how far the drawer is pulled up, in layout units.</param>
    public SlidablePanel(float rowHeight, Action<float> place)
    {
        (_wholeWay, _place) = ((MaxSlotRows - 1) * rowHeight, place);
        Rope = new RopeHandle(this) { Transition = Transition.None }.OnClick(OnRopeClicked).Hidden();
    }

    /// <summary>Its owner paints and places it.</summary>
    public VantorButton Rope { get; }

    /// <summary>How many rows it has. Those in view while it is shut count as one.</summary>
    public int SlotRows { get; set => Change(ref field, value); } = 1;
    /// <summary>Without its rope it is always open.</summary>
    public bool ShowSlider { get; set => Change(ref field, value); }

    public float MaxValue => (Math.Clamp(SlotRows, 1, MaxSlotRows) - 1f) / (MaxSlotRows - 1);
    public float SliderValue { get => _value; set => OnSliderChanged(value); }

    private bool IsOpen => _value >= NearlyOpen * MaxValue;

    public void OnSliderChanged(float value)
    {
        StopRoutines();
        Show(_value = Math.Clamp(value, MinValue, MaxValue));
    }

    public void OnRopeClicked()
    {
        _lastRopeClickedTime = Clock.GameTime;
        Glide(IsOpen ? MinValue : MaxValue);
    }

    public void OnPointerEnter(PointerEvent pointer)
    {
        if (IsOpen || DraggableItemHelper.GetDraggableItem(pointer) == null) return;
        _isOpenedByThing = true;
        Glide(MaxValue);
    }

    public void OnPointerExit(PointerEvent pointer) { }

    public void Frame()
    {
        if (!_isOpenedByThing || GameLoop.Current.Pointer.Dragged != null) return;
        _isOpenedByThing = false;
        Glide(MinValue);
    }

    protected override void OnShown() => _lastRopeClickedTime = double.NegativeInfinity;

    protected override void OnHidden() => Show(_value);

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Rope.Shown = ShowSlider && SlotRows > 1;
        SliderValue = ShowSlider ? _value : MaxValue;
    }

    private void Glide(float value)
    {
        float from = _shown;
        _value = value;
        StopRoutines();
        this.Move(MovingSeconds, Ease.OutCubic, passed => Show(float.Lerp(from, value, passed)));
    }

    private void Show(float value) => _place((_shown = value) * _wholeWay);

    private sealed class RopeHandle(SlidablePanel panel) : VantorButton, IPointerDrag
    {
        private float _grip;

        public void OnBeginDrag(PointerEvent pointer) => _grip = pointer.Position.Y - panel._shown * panel._wholeWay;

        // The hand that has just clicked is still moving, and must not pull by accident.
        public void OnDrag(PointerEvent pointer)
        {
            if (Clock.GameTime - panel._lastRopeClickedTime > BlockedSeconds) panel.SliderValue = (pointer.Position.Y - _grip) / panel._wholeWay;
        }

        public void OnEndDrag(PointerEvent pointer) { }
    }
}
