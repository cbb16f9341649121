namespace VantorGames.Core.UI.Components;

/// <summary>Shakes its object, or moves it out and back.</summary>
public sealed class Shake : Component, IFrameStep
{
    private Vector2 _start, _delta;
    private float _shake, _duration, _passed;
    private bool _isMoving;

    /// <summary>How far it goes to both sides at a strength of 1.</summary>
    public Vector2 ShakePower { get; set; } = new(5);
    /// <summary>Strength that is lost in a second.</summary>
    public float ReductionSpeed { get; set; } = 1;

    public void StartShake(float strength) => _shake = strength;

    /// <summary>Goes there and comes back.</summary>
    public void Move(Vector2 delta, float duration) => (_delta, _duration, _passed, _isMoving) = (delta, duration, 0, true);

    public void StopShake()
    {
        (_shake, _isMoving) = (0, false);
        if (Node.Scene != null) Rect.Position = _start;
    }

    public void Frame()
    {
        if (_isMoving) Advance();
        else if (_shake > 0)
        {
            Rect.Position = _start + _shake * Scatter.Around(ShakePower.X, ShakePower.Y);
            _shake = Math.Max(0, _shake - ReductionSpeed * Clock.SmoothDelta);
            if (_shake == 0) Rect.Position = _start;
        }
    }

    protected override void OnCreated() => _start = Rect.Position;

    private void Advance()
    {
        _passed += Clock.Delta;
        if (_passed >= _duration)
        {
            StopShake();
            return;
        }
        _shake = 0;
        Rect.Position = _start + _delta * (1 - Math.Abs(1 - 2 * _passed / _duration));
    }
}
