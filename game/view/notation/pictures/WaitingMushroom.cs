/*
 * Tilts and scales a mushroom anew on each frame from the real time alone, so it keeps no state
 * between frames.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>Sways while somebody waits for a server.</summary>
public sealed class WaitingMushroom : Component, IFrameStep
{
    private const float Speed = 2.5f, Degrees = 15, Growth = 0.12f;

    private readonly Icon _mushroom;

    public WaitingMushroom(float size) => this.Sized(size, size).With(_mushroom = new Icon(Sign.Mushroom, size));

    public void Frame()
    {
        float time = (float)Clock.RealTime * Speed;
        _mushroom.Rect.Turn = MathF.Sin(time) * Degrees;
        // Runs twice per sway: 1.12 when upright, 0.88 at either full tilt.
        _mushroom.Rect.Scale = new(1 + Growth * MathF.Cos(2 * time));
    }
}
