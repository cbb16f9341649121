namespace VantorGames.Core.UI.Animations;

/// <summary>
/// Lets several elements move in step: each begins its next animation when all have finished the one before.
/// </summary>
public class AnimationController : Component, IFrameStep
{
    public AnimationView[] AnimationViews { get; set; } = [];

    /// <summary>Nothing is left to do. Raised every frame until somebody adds steps or stops listening.</summary>
    public event Action? AllAnimationsEnded;

    public bool AllTerminated() => Array.TrueForAll(AnimationViews, static view => view.AllTerminated);
    public bool AllReady() => Array.TrueForAll(AnimationViews, static view => view.Ready);

    public virtual void Frame()
    {
        if (AllTerminated())
        {
            OnAnimationsEnded();
            return;
        }
        bool areReady = AllReady();
        foreach (var view in AnimationViews)
        {
            if (areReady) view.NextAnimation()?.StartAnimation();
            else if (view.Current is { IsAnimating: true } current) current.Animate();
        }
    }

    public void ClearAnimations()
    {
        foreach (var view in AnimationViews) view.ClearAnimations();
    }

    protected void OnAnimationsEnded() => AllAnimationsEnded?.Invoke();
}
