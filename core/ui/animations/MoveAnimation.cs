/*
 * Starting only sets a flag; each later Animate call then goes one step by the clock's delta, and
 * after arrival counts the wait, until AnimationEnded lets the controller begin the next step.
 */
namespace VantorGames.Core.UI.Animations;

/// <summary>Moves an element straight to a place.</summary>
/// <param name="speed">Layout units a second.</param>
public class MoveAnimation(Node element, Vector2 target, int speed) : AVantorAnimation
{
    private const float Tolerance = 0.05f;

    private bool _started, _ended, _arrived;
    private float _waited;

    public override bool IsAnimating => _started && !_ended;
    public override bool AnimationEnded => _started && _ended;

    /// <summary>Seconds that it stays at the target before it has ended.</summary>
    protected float WaitTime { get; init; }

    public override void StartAnimation() => _started = true;

    public override void Animate()
    {
        if (!IsAnimating) return;
        float passed = GameLoop.Current.Clock.Delta;
        // Waiting counts from the frame after arrival; with a WaitTime of 0 the step ends in the
        // very frame that arrives.
        if (_arrived) _waited += passed;
        else Approach(speed * passed);
        _ended = _arrived && _waited >= WaitTime;
    }

    public override void SetSpeedModifier(float speedModifier) => Log.Warning("Speed modifier not supported!");

    private void Approach(float step)
    {
        var way = target - element.Rect.LocalPosition;
        // A step that would reach or pass the target lands on it: at speed 300 and 0.02 seconds,
        // any distance up to 6. This also keeps a zero vector from Normalize, which would yield
        // NaN.
        _arrived = way.Length() <= Math.Max(step, Tolerance);
        element.Rect.LocalPosition = _arrived ? target : element.Rect.LocalPosition + Vector2.Normalize(way) * step;
    }
}

public sealed class MoveAndWaitAnimation : MoveAnimation
{
    public MoveAndWaitAnimation(Node element, Vector2 target, int speed) : base(element, target, speed) => WaitTime = 0.2f;
}
