/*
 * Lets a picture drift along a flat figure of eight by setting its position and tilt from the game
 * time, in 15 steps a second.
 */
using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Something in a painting that goes to and fro.</summary>
internal sealed class FloatingThing : Component, IFrameStep
{
    private const int StepsPerSecond = 15;

    private readonly Image _picture;
    private readonly Vector2 _reach;
    private readonly float _seconds;
    private int _step;

    /// <param name="seconds">From one end to the other.</param>
    public FloatingThing(Image picture, Vector2 reach, float seconds)
    {
        (_picture, _reach, _seconds) = (picture, reach, seconds);
        this.With(picture.Fill());
    }

    public void Frame()
    {
        int step = (int)(Clock.GameTime * StepsPerSecond);
        if (step == _step) return;
        _step = step;
        // The angle grows by half a turn in _seconds, which must be above 0. With 2 seconds, step
        // 15 gives a quarter turn: the height is at its full reach and the sideways shift at about
        // 0.71, since it swings half as fast.
        float angle = step * MathF.PI / (StepsPerSecond * _seconds);
        _picture.Rect.Position = _reach * new Vector2(MathF.Sin(angle / 2), MathF.Sin(angle));
        _picture.Rect.Turn = 2 * MathF.Sin(angle + 1);
    }
}
