namespace VantorGames.Core.UI.Animations;

/// <summary>One step in the queue of an <see cref="AnimationView"/>.</summary>
public abstract class AVantorAnimation
{
    public abstract bool IsAnimating { get; }
    public abstract bool AnimationEnded { get; }

    public abstract void StartAnimation();
    public virtual void StopAnimation() { }

    /// <summary>Once a frame while it is animating.</summary>
    public virtual void Animate() { }

    /// <summary>For steps whose speed can be changed while they run.</summary>
    public virtual void SetSpeedModifier(float speedModifier) { }
}
