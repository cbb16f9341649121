/*
 * Gives the replay three kinds of step behind one base class: a clip triggered on an Animator, an
 * action followed by a wait, and a ready-made sequence. StartAnimation sets a step going, and its
 * state is then polled through IsAnimating and AnimationEnded. Before the start they differ: a
 * delay already counts as ended, a sequence does not, and a clip answers by the state of its
 * Animator.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Plays a clip of a view. Those who fight alike share their clips.</summary>
public sealed class FightAnimation(Animator? animator, Class character, Action? startAction = null) : AVantorAnimation
{
    /// <summary>
    /// Without an animator the step counts as ended at once, so nobody waits for a clip that cannot
    /// play.
    /// </summary>
    public override bool IsAnimating => animator != null && animator.State != Animator.Idle;
    public override bool AnimationEnded => !IsAnimating;

    public static string TriggerOf(Class character) => character switch
    {
        Class.Warrior or Class.Assassin or Class.Warlock or Class.Berserker or Class.Druid => "PlayWarrior",
        Class.Scout or Class.DemonHunter => "PlayScout",
        Class.Mage or Class.Bard => "PlayMage",
        _ => "Play"
    };

    public override void StartAnimation()
    {
        animator?.SetTrigger(TriggerOf(character));
        // Runs even when there is no animator.
        startAction?.Invoke();
    }

    public override void StopAnimation() => animator?.SetTrigger(Animator.Stop);

    /// <summary>Holds for the whole view, also for a clip that plays already.</summary>
    public override void SetSpeedModifier(float speedModifier) => animator?.Speed = speedModifier;
}

/// <summary>Does something and then waits, in real time.</summary>
public sealed class FightDelayAnimation(float delay, Action? startAction, float speedModifier) : AVantorAnimation
{
    private float _speed = speedModifier;
    /// <summary>
    /// Null before the start and after a stop; IsOver is only asked when it is set.
    /// </summary>
    private double? _start;

    public override bool IsAnimating => _start != null && !IsOver;
    public override bool AnimationEnded => _start == null || IsOver;

    /// <summary>
    /// A new speed counts for the whole delay, also for the part already waited: at 0.6 of 2
    /// seconds, a change from speed 1 to 4 makes the limit 0.5 and ends it.
    /// </summary>
    private bool IsOver => Now - _start >= delay / _speed;
    private static double Now => GameLoop.Current.Clock.RealTime;

    public override void StartAnimation()
    {
        _start = Now;
        startAction?.Invoke();
    }

    public override void StopAnimation() => _start = null;
    public override void SetSpeedModifier(float speedModifier) => _speed = speedModifier;
}

/// <summary>Plays a sequence that was made for this one round.</summary>
public sealed class FightTweenAnimation(Component owner, Sequence sequence) : AVantorAnimation
{
    /// <summary>
    /// Tells a sequence that has finished from one that has not begun, as neither is playing.
    /// </summary>
    private bool _wasPlayed;

    public override bool IsAnimating => sequence.IsPlaying;
    public override bool AnimationEnded => _wasPlayed && !sequence.IsPlaying;

    public override void StartAnimation()
    {
        _wasPlayed = true;
        sequence.Play(owner);
    }

    public override void StopAnimation() => sequence.Complete();
    public override void SetSpeedModifier(float speedModifier) => sequence.TimeScale = speedModifier;
}
