/*
 * Turns the wheel frame by frame: idly, under a finger, or through a turn that ends on a chosen
 * field. SpinTowards starts a turn; Frame then takes it through UpdateWheel and Launch, from
 * winding up over speeding up to slowing down, and WheelStoppedEvent tells that it stands.
 * SetWheelTo jumps to a field and raises no event, so its caller has to go on by itself. Speeds
 * above zero make Rect.Turn smaller, which is why UpdateWheel hands TurnBy the negative. After a
 * turn the speed is 0 until Reset or the next SpinTowards.
 */
using VantorGames.Core.AssetBundles;
using VantorGames.Engine.Input;
using VantorGames.Engine.Layout;
using VantorGames.Engine.Sound;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// The rotor of a wheel of fortune. It winds up, runs and slows down until the field comes by that the server has chosen, and every field
/// kicks a stopper aside. Speeds are degrees a second, clockwise.
/// </summary>
public sealed class WheelSpinner : Component, IFrameStep, IPointerDrag
{
    public const int FieldCount = WheelFields.Count;

    private const float MinDeltaAngleForSpin = 30, WindUpSeconds = 0.5f, FastestWindUp = 200, RunUpSpeed = 30, DragTickSpeed = 20;

    // How far the wheel is turned when each field lies under the stopper.
    private static readonly float[] Ends = [346, 307.8f, 273.3f, 239.7f, 204.3f, 168.6f, 130.7f, 95.3f, 61.23f, 25.8f];

    private SoundClip? _tick;
    private LayoutRect? _stopper;
    private float _currentSpeed = 10, _stopperOffset, _dragStartRotation, _dragStartAngle;
    private int _stopperDirection = 1;
    private double _spinStart;
    private bool _isLaunching, _isDragging, _wasDragged;

    public event Action? WheelStoppedEvent;

    public float DefaultSpeed { get; init; } = 20;
    public float SpinSpeed { get; init; } = 500;
    /// <summary>It stops only when it is no faster than this.</summary>
    public float StopSpeed { get; init; } = 100;
    /// <summary>
    /// Must stay above zero, or the wheel could halt short of its field, and no higher than
    /// StopSpeed, or it would not get slow enough to stop.
    /// </summary>
    public float MinSpeed { get; init; } = 50;
    /// <summary>
    /// Must be at least 1, for Math.Clamp throws when its lower bound is above the upper.
    /// </summary>
    public float PeakPitch { get; init; } = 2;
    /// <summary>How fast and how many degrees the stopper sways by itself.</summary>
    public float BaseSpeed { get; init; } = 2;
    public float BaseStrength { get; init; } = 1;

    /// <summary>Otherwise it only jumps to where it has to be.</summary>
    public bool IsAnimated { get; set; } = true;
    public bool IsSpinning { get; private set; }
    public int TargetIndex { get; private set => field = value == WheelFields.KnownFruit ? WheelFields.Fruit : value; }
    public bool CanDrag => ScreenManager.IsPortrait && !IsSpinning;

    public static float GetWheelEndPosition(int index) => Ends.ElementAtOrDefault(index == WheelFields.KnownFruit ? WheelFields.Fruit : index);

    public static int GetIndexFromWheelPosition(float wheelAngle)
    {
        // Measures around the circle: at 5 degrees field 0 (346) is 19 away and field 9 (25.8) is
        // 20.8, so field 0 wins.
        int nearest = 0;
        for (int i = 1; i < Ends.Length; i++)
            if (Apart(wheelAngle, Ends[i]) < Apart(wheelAngle, Ends[nearest])) nearest = i;
        return nearest;
    }

    public void SetStopper(LayoutRect? rect) => _stopper = rect;

    /// <summary>A wheel that a finger has pushed needs no winding up.</summary>
    public void SpinTowards(int index)
    {
        (TargetIndex, _currentSpeed, _spinStart) = (index, _wasDragged ? RunUpSpeed : -2, Clock.RealTime);
        (IsSpinning, _isLaunching, _isDragging) = (true, true, false);
    }

    public void SetWheelTo(int index)
    {
        (TargetIndex, _currentSpeed, _isLaunching, IsSpinning) = (index, 0, false, false);
        Rect.Turn = GetWheelEndPosition(index);
    }

    /// <summary>Back to turning idly.</summary>
    public void Reset() => (_currentSpeed, IsSpinning, _isLaunching, _isDragging, _wasDragged) = (DefaultSpeed, false, false, false, false);

    public void Frame()
    {
        // A covered wheel rests, but a turn under way goes on to its stop.
        if (!IsSpinning && Pace.IsCovered(this)) return;
        if (IsAnimated && !_isDragging) UpdateWheel(Clock.Delta);
        if (_stopper == null) return;
        _stopper.Turn = BaseStrength * Wave.Sine(BaseSpeed) + _stopperOffset * _stopperDirection;
        // A kick fades by 45 degrees a second, so the largest, 8 degrees, is gone after about 0.18
        // seconds.
        _stopperOffset = Math.Max(0, _stopperOffset - 45 * Clock.SmoothDelta);
    }

    public void OnBeginDrag(PointerEvent pointer)
    {
        // Keeps the gap between finger and wheel, so that the wheel does not jump to the finger.
        if (CanDrag) (_dragStartRotation, _dragStartAngle, _isDragging) = (AngleOf(pointer) - Rect.Turn, Rect.Turn, true);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (!_isDragging) return;
        // The shortest way round: from 350 to 10 degrees is a step of 20, not -340.
        float step = MathF.IEEERemainder(AngleOf(pointer) - _dragStartRotation - Rect.Turn, 360);
        if (TurnBy(step)) PlayStopperFx(1, step > 0 ? -DragTickSpeed : DragTickSpeed);
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        if (!_isDragging) return;
        (_isDragging, _wasDragged) = (false, !pointer.IsCancelled);
        // Compares the start with the end, not the way covered: from 10 to 350 is only 20 and
        // starts nothing.
        if (_wasDragged && Apart(Rect.Turn, _dragStartAngle) >= MinDeltaAngleForSpin
            && Node.GetAbove<WheelScreen>() is { IsSpinButtonInteractbale: true } screen)
            screen.OnSpinClicked();
    }

    protected override void OnCreated() => AssetBundleManager.LoadAsset<SoundClip>(SoundPaths.WheelStep, clip => _tick = clip);

    /// <summary>
    /// UpdateWheel is left out during a drag, so one that stayed open would hold the wheel still.
    /// </summary>
    protected override void OnHidden() => _isDragging = false;

    private void UpdateWheel(float seconds)
    {
        // This counts to either side, so the stop window below is twice as wide as its limit. A
        // frame of 0.2 seconds at speed 100 moves 20 degrees, and 10 on each side cover that.
        float toTarget = Apart(Rect.Turn, GetWheelEndPosition(TargetIndex));
        if (_isLaunching) Launch(seconds, toTarget);
        else if (IsSpinning)
        {
            _currentSpeed = Math.Max(MinSpeed, _currentSpeed - Math.Abs(seconds * _currentSpeed * 0.6f));
            // A long frame must not carry it past its field.
            if (_currentSpeed <= StopSpeed && toTarget <= Math.Max(5, _currentSpeed * seconds / 2))
            {
                (IsSpinning, _currentSpeed, _wasDragged) = (false, 0, false);
                // The state is cleared first, so a handler meets a standing wheel. The angle is
                // not set to the exact end and may be off by as much as the window allowed.
                WheelStoppedEvent?.Invoke();
                return;
            }
        }
        // TurnBy does the turning inside this test; the return only leaves out the tick when no
        // new field has come by.
        if (_currentSpeed == 0 || !TurnBy(-_currentSpeed * seconds)) return;
        PlayStopperFx(_currentSpeed < 0 ? PeakPitch : Math.Clamp(_currentSpeed / (SpinSpeed / PeakPitch), 1, PeakPitch), _currentSpeed);
    }

    private void Launch(float seconds, float toTarget)
    {
        if (_currentSpeed <= 0)
        {
            // The speed grows from itself, so it has to start at -2 and not at 0. With frames of
            // 0.02 seconds it goes -2, -6, -18, -54.
            _currentSpeed = Math.Max(-FastestWindUp, _currentSpeed - Math.Abs(seconds * _currentSpeed * 100));
            if (Clock.RealTime - _spinStart >= WindUpSeconds) _currentSpeed = RunUpSpeed;
            return;
        }
        _currentSpeed = Math.Min(SpinSpeed, _currentSpeed + Math.Abs(seconds * _currentSpeed * 40));
        // Slowing down begins only at full speed and within 40 degrees of the target, so each
        // run-out starts near the same place relative to its field.
        _isLaunching = _currentSpeed < SpinSpeed || toTarget > 40;
    }

    /// <summary>Against the clock. Tells whether another field has come under the stopper.</summary>
    private bool TurnBy(float degrees)
    {
        int before = GetIndexFromWheelPosition(Rect.Turn);
        // Adding 360 keeps the angle from falling below zero for steps back of up to a full turn:
        // 5 - 8 becomes 357.
        Rect.Turn = (Rect.Turn + degrees + 360) % 360;
        return GetIndexFromWheelPosition(Rect.Turn) != before;
    }

    /// <summary>
    /// Silent until the clip has been loaded. The kick is a fifth of the speed, at most 8 degrees,
    /// so the 20 of a drag gives 4.
    /// </summary>
    private void PlayStopperFx(float soundPitch, float speed)
    {
        if (_tick != null) SoundPlayer.Play(_tick, SoundType.Effect, 1, soundPitch);
        (_stopperOffset, _stopperDirection) = (Math.Min(Math.Abs(speed) / 5, 8), speed >= 0 ? 1 : -1);
    }

    private float AngleOf(PointerEvent pointer)
    {
        var fromHub = pointer.Position - Rect.WorldPosition;
        return float.RadiansToDegrees(MathF.Atan2(fromHub.Y, fromHub.X));
    }

    private static float Apart(float one, float other) => Math.Abs(MathF.IEEERemainder(one - other, 360));
}
