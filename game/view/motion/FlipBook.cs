/*
 * Plays a row of sprites over and over, each for the seconds given to the constructor.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>A part of a painting that moves without end.</summary>
internal sealed class FlipBook : Image
{
    private readonly SpriteFrameAnimation _motion;

    public FlipBook(float secondsForOne)
    {
        _motion = Node.Add(new SpriteFrameAnimation { TimePerSprite = secondsForOne, SpeedModifier = 1 });
    }

    public void Show(Sprite[] frames)
    {
        // The first frames stay; a later call neither swaps them nor restarts the motion.
        if (_motion.HasAnimationSprites) return;
        _motion.LoadAnimation(frames, play: true);
        this.AsPainted();
    }
}
