using VantorGames.Core.AssetBundles;
using VantorGames.Engine.Sound;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// The rotor of the wheel of fortune. It winds up, runs and slows down until the field comes by that the server has chosen. A bird
/// with its beak between the pegs counts the fields.
/// </summary>
public sealed class WheelSpinner : Component, IFrameStep
{
    private const float IdleSpeed = 10, SpinSpeed = 500, StopSpeed = 100, MinSpeed = 50, PeakPitch = 2, WindUpSeconds = 0.5f;
    private const int OtherFood = 21, FoodField = 3;

    // How far the wheel is turned when each field lies under the beak.
    private static readonly float[] Ends = [346, 307.8f, 273.3f, 239.7f, 204.3f, 168.6f, 130.7f, 95.3f, 61.23f, 25.8f];

    private static SoundClip? _tick;

    private float _speed = IdleSpeed, _kick;
    private int _direction = 1;
    private double _started;
    private bool _isLaunching;

    /// <summary>Is pushed aside by every peg.</summary>
    public Component? Stopper { get; set; }
    /// <summary>Otherwise it only jumps to where it has to be.</summary>
    public bool IsAnimated { get; set; } = true;
    public bool IsSpinning { get; private set; }
    public Action? Stopped { get; set; }
    public int TargetIndex { get; private set; }

    public static float GetWheelEndPosition(int index) => Ends.ElementAtOrDefault(index == OtherFood ? FoodField : index);

    public static int GetIndexFromWheelPosition(float turn)
    {
        int nearest = 0;
        for (int i = 1; i < Ends.Length; i++)
            if (Apart(turn, Ends[i]) < Apart(turn, Ends[nearest])) nearest = i;
        return nearest;
    }

    public void SpinTowards(int index)
    {
        (TargetIndex, _speed, _started, _isLaunching, IsSpinning) = (index, -2, Clock.RealTime, true, true);
    }

    public void SetWheelTo(int index)
    {
        (TargetIndex, _speed, _isLaunching, IsSpinning) = (index, 0, false, false);
        Rect.Turn = GetWheelEndPosition(index);
    }

    /// <summary>Back to turning idly.</summary>
    public void Reset() => (_speed, _kick, _isLaunching, IsSpinning) = (IdleSpeed, 0, false, false);

    public void Frame()
    {
        if (IsAnimated) Spin(Clock.Delta);
        if (Stopper == null) return;
        Stopper.Rect.Turn = Wave.Sine(2) + _kick * _direction;
        _kick = Math.Max(0, _kick - 45 * Clock.SmoothDelta);
    }

    protected override void OnCreated()
    {
        if (_tick == null) AssetBundleManager.LoadAsset<SoundClip>(SoundPaths.WheelStep, clip => _tick = clip);
    }

    private void Spin(float seconds)
    {
        float target = GetWheelEndPosition(TargetIndex);
        if (_isLaunching) Launch(seconds, target);
        else if (IsSpinning)
        {
            _speed = Math.Max(MinSpeed, _speed - Math.Abs(seconds * _speed * 0.6f));
            if (_speed <= StopSpeed && Apart(Rect.Turn, target) <= 5)
            {
                (IsSpinning, _speed) = (false, 0);
                Stopped?.Invoke();
                return;
            }
        }
        if (_speed != 0) Turn(seconds);
    }

    private void Launch(float seconds, float target)
    {
        if (_speed <= 0)
        {
            _speed = Math.Max(-200, _speed - Math.Abs(seconds * _speed * 100));
            if (Clock.RealTime - _started >= WindUpSeconds) _speed = 30;
            return;
        }
        _speed = Math.Min(SpinSpeed, _speed + Math.Abs(seconds * _speed * 40));
        _isLaunching = _speed < SpinSpeed || Apart(Rect.Turn, target) > 40;
    }

    private void Turn(float seconds)
    {
        int before = GetIndexFromWheelPosition(Rect.Turn);
        Rect.Turn = (Rect.Turn - _speed * seconds + 360) % 360;
        if (GetIndexFromWheelPosition(Rect.Turn) == before) return;
        float pitch = _isLaunching && _speed < 0 ? PeakPitch : Math.Clamp(_speed / (SpinSpeed / PeakPitch), 1, PeakPitch);
        if (_tick != null && IsSpinning) SoundPlayer.Play(_tick, SoundType.Effect, 1, pitch);
        (_kick, _direction) = (Math.Min(Math.Abs(_speed) / 5, 8), _speed >= 0 ? 1 : -1);
    }

    private static float Apart(float a, float b)
    {
        float apart = Math.Abs(a - b) % 360;
        return Math.Min(apart, 360 - apart);
    }
}
