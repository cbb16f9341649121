using System.Numerics;
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One of the three cups. On its way to the right it passes before the others, on its way to the left behind them.</summary>
internal sealed class Cup : VantorButton, ILateStep
{
    private const float Size = 270, Lifted = 150, Depth = 26, DepthPerSecond = 9;

    // A lifted cup stays up long enough to look under it.
    private const float LiftSeconds = 0.22f, UpSeconds = 0.6f;

    private float _height, _nearness, _lastX;

    public Cup()
    {
        Transition = Transition.None;
        var animator = Node.Add(new Animator().With(UpAnimation.Clip, Lift(Lifted, UpSeconds)).With(DownAnimation.Clip, Lift(0, LiftSeconds)));
        View = Node.Add(new AnimationView { Animator = animator });
        this.With(Shadow.At(-10, Size - 112, Size + 44, 136), Picture.Fill()).Sized(Size, Size);
    }

    public Image Picture { get; } = new() { PreserveAspect = true, HitAlpha = 0.3f, TakesHits = true };
    public Image Shadow { get; } = new();
    public AnimationView View { get; }

    /// <summary>Stands there at once, lowered.</summary>
    public void PutAt(Vector2 place)
    {
        View.Animator!.SetTrigger(Animator.Stop);
        Rect.LocalPosition = View.CurrentPosition = place;
        (_height, _nearness, _lastX) = (0, 0, place.X);
    }

    public void LateFrame()
    {
        int direction = Math.Sign(Rect.LocalPosition.X - _lastX);
        if (direction > 0 && _nearness <= 0) Node.ToFront();
        _lastX = Rect.LocalPosition.X;
        _nearness += Math.Clamp(direction - _nearness, -DepthPerSecond * Clock.Delta, DepthPerSecond * Clock.Delta);
        Picture.Rect.SetY(_height - Depth * _nearness);
        Picture.Rect.Scale = new(1 + 0.1f * _nearness);
        Shadow.Rect.Scale = new(1 + 0.1f * _nearness - 0.25f * _height / Lifted);
        Shadow.SetAlpha(1 - 0.7f * _height / Lifted);
    }

    private Sequence Lift(float height, float seconds) => new Sequence().Change(
        0, seconds, passed => Ease.OutQuad(Math.Min(1, passed * seconds / LiftSeconds)), () => _height, now => _height = now, height);
}
