using System.Numerics;
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>A picture on its way to where it belongs. It starts and ends softly, and a streak follows it.</summary>
public sealed class FlyingImage : Component
{
    // In units of UIParticleManager.World.
    private const float Near = 0.01f, SlowestSpeed = 0.001f, SoftEnd = 0.2f;
    private const float StreakSeconds = 0.07f, StreakWidth = 0.4f;

    private static readonly SKColorF StreakColor = new(1, 0.85f, 0.45f, 0.5f);

    public FlyingImage() => this.With(TrailRenderer, Image.Fill());

    public Image Image { get; } = new() { PreserveAspect = true };
    public Image TrailRenderer { get; } = new(Artwork.Particle("glow")) { Color = StreakColor };
    public float TrailWidthMultiplier { get; set; } = 1;
    /// <summary>How far the way bends upwards, as a share of its length; 0 is straight, and below 0 it bends downwards.</summary>
    public float Bow { get; set; }

    /// <param name="goalPosition">In the window, as <see cref="Engine.Layout.LayoutRect.WorldPosition"/> gives it. It is not followed.</param>
    /// <param name="maxSpeed">Units of <see cref="UIParticleManager.World"/> a second, half-way.</param>
    /// <param name="onAnimationUpdate">Gets the length of the whole way and of what was left of it before the step.</param>
    public void FlyTowards(Vector2 goalPosition, float maxSpeed, Action? onDone, Action<FlyingImage, float, float>? onAnimationUpdate)
    {
        Rect.Scale = Vector2.One;
        TrailRenderer.Rect.SizeDelta = Vector2.Zero;
        Shown = true;
        Run(Fly(goalPosition, maxSpeed, onDone, onAnimationUpdate));
    }

    private IEnumerator<Wait> Fly(Vector2 goal, float maxSpeed, Action? onDone, Action<FlyingImage, float, float>? onAnimationUpdate)
    {
        var way = goal - Rect.WorldPosition;
        var upwards = new Vector2(-way.Y, way.X) * (way.X < 0 ? -1 : 1);
        float total = way.Length() / UIParticleManager.World, left = total;
        var smoothing = new SinusSmoothing(total, SoftEnd);
        while (left > Near)
        {
            float speed = Math.Max(smoothing.Evaluate(left) * maxSpeed, SlowestSpeed), step = Clock.Delta * speed;
            if (left <= step)
            {
                Rect.WorldPosition = goal;
                break;
            }
            float share = (left - step) / total;
            MoveTo(goal - way * share + upwards * Bow * Ease.Arc(share), speed);
            onAnimationUpdate?.Invoke(this, total, left);
            left -= step;
            yield return Wait.Frame;
        }
        onDone?.Invoke();
    }

    private void MoveTo(Vector2 place, float speed)
    {
        var step = place - Rect.WorldPosition;
        Rect.WorldPosition = place;
        if (step == Vector2.Zero) return;
        float length = speed * StreakSeconds * UIParticleManager.World;
        var streak = TrailRenderer.Rect;
        streak.SizeDelta = new(2.5f * length, Rect.Height * StreakWidth * TrailWidthMultiplier);
        streak.Turn = float.RadiansToDegrees(MathF.Atan2(step.Y, step.X));
        streak.Position = -Vector2.Normalize(step) * length * 0.8f;
    }
}
