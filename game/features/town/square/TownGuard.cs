/*
 * Plays a guard's idle frames and, when the pointer comes over him, his reaction. Dress hands him
 * both sets of frames and starts the idle one. The pointer only sets a flag, which is read and
 * cleared when an animation ends, so a reaction does not cut a breath short.
 */
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A guard who stands about, and notices whoever points at him as soon as he has breathed out.</summary>
internal sealed class TownGuard : Image, IPointerOver
{
    private const float Breath = 0.9f, Gesture = 0.22f;

    private readonly SpriteFrameAnimation _motion = new() { SpeedModifier = 1, AutoPlay = false };
    private Sprite[] _idle = [], _reaction = [];
    private bool _hasNoticed;

    public TownGuard()
    {
        (TakesHits, HitAlpha) = (true, 0.5f);
        Node.Add(_motion);
        _motion.OnAnimationEnded += OnGuardAnimationEnded;
    }

    public void Dress(Sprite[] idle, Sprite[] reaction)
    {
        // Compares the arrays themselves, not their contents, so dressing him again in the same
        // frames does not restart his breath.
        if (_idle == idle) return;
        (_idle, _reaction) = (idle, reaction);
        Play(idle, Breath);
        this.AsPainted();
    }

    public void OnPointerEnter(PointerEvent pointer) => TryPlayGuardReaction();
    public void OnPointerExit(PointerEvent pointer) { }

    private void TryPlayGuardReaction()
    {
        _hasNoticed = true;
        // On the first frame nothing has visibly begun, so he may react at once; later the flag
        // waits for the end.
        if (_motion.CurrentAnimationFrame == 0) OnGuardAnimationEnded();
    }

    private void OnGuardAnimationEnded()
    {
        if (_hasNoticed) Play(_reaction, Gesture);
        else if (_motion.AnimationSprites != _idle) Play(_idle, Breath);
        _hasNoticed = false;
    }

    private void Play(Sprite[] frames, float seconds)
    {
        (_motion.AnimationSprites, _motion.TimePerSprite) = (frames, seconds);
        _motion.PlayFromStart();
    }
}
