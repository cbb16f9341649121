using System.Numerics;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Sends what the player has won, in a curve, to where it belongs.</summary>
public static class Flight
{
    private const float Speed = 15, Bow = 0.18f;
    private const float RewardSize = 84, RewardSizeAtHome = 50;
    /// <summary>Greater heaps look no greater.</summary>
    private const int MostPieces = 40;

    /// <summary>One picture on its way to a goal. It never arrives when the goal is hidden meanwhile.</summary>
    /// <param name="from">In the window, as <see cref="Engine.Layout.LayoutRect.WorldCenter"/> gives it.</param>
    /// <param name="turns">How often it spins round on its way.</param>
    /// <returns>The image, which still needs its sprite. Where nothing can fly there is none, and it has arrived already.</returns>
    public static FlyingImage? To(Node goal, Vector2 from, float size, float sizeAtGoal, Action? onArrival = null, float speed = Speed,
        int turns = 0)
    {
        var to = goal.Rect.WorldCenter;
        var flying = FlyingImageManager.Create(to, speed, size, Arrive, FlyingImageManager.OffsetOf(from), Step);
        if (flying == null) onArrival?.Invoke();
        // Towards a goal in the upper half it swings below the straight way, so that it stays in the window.
        flying?.Bow = to.Y > 0 ? -Bow : Bow;
        return flying;

        void Step(FlyingImage image, float total, float left)
        {
            float share = 1 - left / total;
            image.Rect.SizeDelta = new(float.Lerp(size, sizeAtGoal, share));
            image.Image.Rect.Turn = -360 * turns * share;
            image.Shown = goal.ActiveInTree;
        }

        void Arrive()
        {
            if (!goal.ActiveInTree) return;
            if (UIParticleManager.Instance?.Screen is { } sky) UIParticleManager.SpawnSparkle(sky, to);
            onArrival?.Invoke();
        }
    }

    /// <summary>A handful of a good, from the middle of a control to its purse.</summary>
    public static void Reward(Sign kind, Component from, int pieces) => Reward(Artwork.Of(kind), kind, from.Rect.WorldCenter, pieces);

    /// <param name="kind">Tells where it belongs. What has no purse of its own goes to the hero.</param>
    public static void Reward(Sprite picture, Sign kind, Vector2 from, int pieces = 1)
    {
        if (PanelManager.Instance?.StatsPanel is not { StatsVisible: true } stats) return;
        var home = stats.HomeOf(kind);
        // The speed grows with the way, so that every reward takes about the same time; each further piece is a little slower.
        float speed = 3 + 2.6f * Vector2.Distance(from, home.Rect.WorldCenter) / UIParticleManager.World;
        for (int i = 0; i < Math.Min(pieces, MostPieces); i++)
        {
            if (To(home, from, RewardSize, RewardSizeAtHome, speed: speed / (1 + 0.07f * i)) is not { } piece) return;
            piece.Image.Sprite = picture;
            piece.Bow *= 1 + 0.4f * ((i + 1) % 3 - 1);
        }
    }
}
