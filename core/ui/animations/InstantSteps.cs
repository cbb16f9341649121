using VantorGames.Core.Sounds;

namespace VantorGames.Core.UI.Animations;

/// <summary>A step that is over as soon as it has begun.</summary>
public abstract class AInstantAnimation : AVantorAnimation
{
    private bool _started;

    public sealed override bool IsAnimating => _started;
    public sealed override bool AnimationEnded => _started;

    public sealed override void StartAnimation()
    {
        _started = true;
        Do();
    }

    protected abstract void Do();
}

public sealed class HideAnimation(Node element) : AInstantAnimation
{
    protected override void Do() => element.SetActive(false);
}

/// <summary>Shows an element at a place; it keeps the height it had when the step was made.</summary>
public sealed class ShowAtAnimation(Node element, Vector2 position) : AInstantAnimation
{
    public Vector2 Position { get; } = new(position.X, element.Rect.LocalPosition.Y);

    protected override void Do()
    {
        element.SetActive(true);
        element.Rect.LocalPosition = Position;
    }
}

/// <summary>Fills a row of the queue, with a sound when it has one.</summary>
public sealed class WaitAnimation(string? soundPathOnStart = null) : AInstantAnimation
{
    protected override void Do() => SoundPlayer.LoadAndPlay(soundPathOnStart, SoundType.Effect, singleInstance: true);
}
