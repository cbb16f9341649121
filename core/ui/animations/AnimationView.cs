namespace VantorGames.Core.UI.Animations;

/// <summary>An element with a queue of steps. Its <see cref="AnimationController"/> tells it when the next one begins.</summary>
public class AnimationView : Component
{
    private readonly Queue<AVantorAnimation> _animations = new();

    /// <summary>Plays the clips of the element, if it has any.</summary>
    public Animator? Animator { get; init; }
    /// <summary>The picture that can be mirrored, if there is one.</summary>
    public Image? Mirror { get; init; }
    /// <summary>The others go on before it has finished.</summary>
    public bool DontWaitForFinish { get; set; }

    /// <summary>Where it will be after the steps that were queued so far; whoever queues them keeps it.</summary>
    public Vector2 CurrentPosition { get; set; }

    public AVantorAnimation? Current { get; private set; }
    public int AnimationCount => _animations.Count;
    public bool AllTerminated => DontWaitForFinish || Current == null && _animations.Count == 0;
    public bool Ready => DontWaitForFinish || Current is not { AnimationEnded: false };

    public bool Flippable
    {
        get => Mirror?.IsMirrored ?? false;
        set => Mirror?.IsMirrored = value;
    }

    /// <summary>For the steps that still wait in the queue.</summary>
    public float SpeedModifier
    {
        set
        {
            foreach (var step in _animations) step.SetSpeedModifier(value);
        }
    }

    public void AddAnimation(AVantorAnimation animation) => _animations.Enqueue(animation);

    /// <summary>Nothing when the queue is empty.</summary>
    public AVantorAnimation? NextAnimation() => Current = _animations.TryDequeue(out var next) ? next : null;

    public void ClearAnimations()
    {
        Current = null;
        _animations.Clear();
    }
}

public static class AnimationHelper
{
    public static void AddHideAnimation(this AnimationView view) => view.AddAnimation(new HideAnimation(view));
    public static void AddShowAtAnimation(this AnimationView view, Vector2 position) => view.AddAnimation(new ShowAtAnimation(view, position));
    public static void AddWaitAnimation(this AnimationView view, string? soundPathOnStart = null) =>
        view.AddAnimation(new WaitAnimation(soundPathOnStart));
    public static void AddMoveAnimation(this AnimationView view, Vector2 target, int speed) =>
        view.AddAnimation(new MoveAnimation(view, target, speed));
    public static void AddMoveAndWaitAnimation(this AnimationView view, Vector2 target, int speed) =>
        view.AddAnimation(new MoveAndWaitAnimation(view, target, speed));
}
