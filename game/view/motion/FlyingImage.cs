using System.Numerics;
using VantorGames.Core.Helper;
using VantorGames.Core.UI.Components;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>A picture on its way to where it belongs. It starts and ends softly, and a streak follows it.</summary>
public sealed class FlyingImage : Component
{
    // In units of UIParticleManager.World.
    private const float Near = 0.01f, SlowestStep = 0.001f, SoftEnd = 0.2f;
    private const float StreakSeconds = 0.12f;

    private readonly Image _streak = new(Artwork.Particle("glow"));

    public FlyingImage() => this.With(_streak, Image.Fill());

    public Image Image { get; } = new() { PreserveAspect = true };

    /// <param name="goal">In the window, as <see cref="Engine.Layout.LayoutRect.WorldPosition"/> gives it. It is not followed when it moves.</param>
    /// <param name="maxSpeed">Units of <see cref="UIParticleManager.World"/> a second, half-way.</param>
    /// <param name="onStep">Gets the length of the whole way and of what was left of it before the step.</param>
    public void FlyTowards(Vector2 goal, float maxSpeed, Action onDone, Action<FlyingImage, float, float>? onStep)
    {
        Rect.Scale = Vector2.One;
        _streak.SetAlpha(0);
        Node.SetActive(true);
        Run(Fly(goal, maxSpeed, onDone, onStep));
    }

    private IEnumerator<Wait> Fly(Vector2 goal, float maxSpeed, Action onDone, Action<FlyingImage, float, float>? onStep)
    {
        var way = (goal - Rect.WorldPosition) / UIParticleManager.World;
        float total = way.Length(), left = total;
        var direction = total > 0 ? way / total : Vector2.Zero;
        var speed = new SinusSmoothing(total, SoftEnd);
        while (left > Near)
        {
            float step = Math.Max(Clock.Delta * speed.Evaluate(left) * maxSpeed, SlowestStep);
            if (left <= step)
            {
                Rect.WorldPosition = goal;
                break;
            }
            Rect.WorldPosition += direction * step * UIParticleManager.World;
            Trail(direction, speed.Evaluate(left) * maxSpeed);
            onStep?.Invoke(this, total, left);
            left = Vector2.Distance(goal, Rect.WorldPosition) / UIParticleManager.World;
            yield return Wait.Frame;
        }
        onDone();
    }

    private void Trail(Vector2 direction, float speed)
    {
        float length = speed * StreakSeconds * UIParticleManager.World;
        _streak.Rect.SizeDelta = new(length * 2, Rect.Height * 0.6f);
        _streak.Rect.Turn = MathF.Atan2(direction.Y, direction.X) * 180 / MathF.PI;
        _streak.Rect.Position = -direction * length;
        _streak.SetAlpha(0.5f);
    }
}
