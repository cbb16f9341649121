/*
 * Wraps the clips of a cup's Animator as steps that an AnimationView can queue. Starting a step
 * triggers its clip, and the step counts as running for as long as the animator's state bears the
 * clip's name. The names must therefore be those under which Cup registers its clips.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Plays one clip of a cup, and lasts as long as the clip.</summary>
public abstract class ACupAnimation(Animator? animator, string clip, string? sound) : AVantorAnimation
{
    public override bool IsAnimating => animator?.State == clip;
    /// <summary>
    /// Without an animator the state is null and matches no clip, so the step has ended at once,
    /// though its sound still plays.
    /// </summary>
    public override bool AnimationEnded => !IsAnimating;

    public override void StartAnimation()
    {
        animator?.SetTrigger(clip);
        if (sound != null) SoundPlayer.LoadAndPlay(sound, SoundType.Effect, singleInstance: true);
    }

    public override void SetSpeedModifier(float speedModifier) => animator?.Speed = speedModifier;
}

public sealed class UpAnimation(Animator? animator, bool playSound) : ACupAnimation(animator, Clip, playSound ? SoundPaths.CupUp : null)
{
    public const string Clip = "CupUpClip";
}

public sealed class DownAnimation(Animator? animator, bool playSound) : ACupAnimation(animator, Clip, playSound ? SoundPaths.CupDown : null)
{
    public const string Clip = "CupDownClip";
}

public static class CupAnimationHelper
{
    public static void AddUpAnimation(this AnimationView view, bool playSound) => view.AddAnimation(new UpAnimation(view.Animator, playSound));
    public static void AddDownAnimation(this AnimationView view, bool playSound) => view.AddAnimation(new DownAnimation(view.Animator, playSound));
}
