using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>How a part of a door moves while it waits. All are the reaches of one swing round the pivot of its sprite.</summary>
/// <param name="Speed">In radians a second.</param>
internal sealed record Stir(float Speed, float Turn = 0, float Aside = 0, float Up = 0, float Wider = 0, float Higher = 0, bool Blinks = false);

/// <summary>A picture of a door or a trap that never stands still.</summary>
internal sealed class Stirring : Image, IFrameStep
{
    private const int StepsPerSecond = 20;
    private const float BlinkEvery = 3.1f, BlinkSeconds = 0.2f;

    private Stir _stir = new(0);
    private float _phase;
    private long _step;

    /// <summary>1 when it is shaken or springs, and back to 0 by itself.</summary>
    public float Excitement { get; set; }

    /// <summary>Call it when the sprite is set.</summary>
    public void Start(Stir stir)
    {
        (_stir, _phase, _step, Excitement) = (stir, Scatter.Between(0, MathF.Tau), -1, 0);
        Rect.Pivot = Sprite?.Pivot ?? new(0.5f);
        Rect.Stretch();
    }

    public void Frame()
    {
        long step = (long)(Clock.GameTime * StepsPerSecond);
        if (step == _step && Excitement == 0 || Pace.IsCovered(this)) return;
        _step = step;
        Excitement = Math.Max(0, Excitement - 1.6f * Clock.Delta);
        float swing = Wave.Sine(_stir.Speed, _phase) + 2.5f * Excitement * Wave.Sine(34);
        bool isShut = _stir.Blinks && (Clock.GameTime + _phase) % BlinkEvery < BlinkSeconds;
        Rect.Turn = _stir.Turn * swing;
        Rect.Position = new Vector2(_stir.Aside, _stir.Up) * swing;
        Rect.Scale = new(1 + _stir.Wider * swing, isShut ? 0.08f : 1 + _stir.Higher * swing);
    }
}
