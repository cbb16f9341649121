using System.Numerics;
using VantorGames.Core.Tools;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What flies about when something happens in a room. Each takes the place in the window where it does.</summary>
internal static class RoomEffects
{
    private const float World = UIParticleManager.World;

    private static readonly SKColorF Smoke = new(0.86f, 0.82f, 0.9f, 1.3f), Ember = new(1, 0.6f, 0.2f, 1.5f);

    /// <summary>A cloud that bursts outwards.</summary>
    /// <param name="size">1 for a monster.</param>
    public static void Puff(Vector2 place, float size) => Spawn(10, (sky, way) =>
    {
        if (UIParticleManager.SpawnDust(sky, place + way * 150 * size) is not { } cloud) return;
        (cloud.Velocity, cloud.Color, cloud.AlphaFadeoutSpeed) = (way * 2.4f * World * size, Smoke, Scatter.Between(2, 2.8f));
        (cloud.Rect.SizeDelta, cloud.ScaleSpeed) = (new(Scatter.Between(200, 300) * size), 160);
    });

    public static void Stars(Vector2 place, int count) =>
        Spawn(count, (sky, way) => UIParticleManager.SpawnStar(sky, place, way * 5, headStart: 0.1f, 60, 120)?.AlphaFadeoutSpeed = 1.8f);

    /// <summary>Sparkles that light up one after the other.</summary>
    public static void Glitter(Vector2 place, int count = 12) =>
        Spawn(count, (sky, way) => UIParticleManager.SpawnRisingSparkle(sky, place + way * 300));

    public static void Embers(Vector2 place) => Spawn(18, (sky, way) =>
    {
        if (UIParticleManager.SpawnGlow(sky, place + way * new Vector2(500, 60)) is not { } ember) return;
        (ember.Velocity, ember.Color, ember.AlphaFadeoutSpeed) = (new(way.X * World, Scatter.Between(3, 8) * World), Ember, 2);
    });

    /// <summary>A coin rises from the hero's hand, and dwindles as it falls to its goal.</summary>
    public static void TossCoin(Vector2 goal, float seconds)
    {
        const float pull = 18, size = 190, sizeAtGoal = 40;
        if (UIParticleManager.Instance is not { Screen: { } sky } manager) return;
        var hand = goal + new Vector2(-260, -300);
        var coin = manager.CreateParticle(sky, hand, Artwork.Of(Sign.Gold), glow: false);
        coin.Velocity = (goal - hand) / seconds + new Vector2(0, pull * World * seconds / 2);
        (coin.Gravity, coin.GravityFactors, coin.RotationSpeed) = (true, new(0, pull), 900);
        (coin.Rect.SizeDelta, coin.ScaleSpeed) = (new(size), (sizeAtGoal - size) / seconds);
        // An opacity far above 1 keeps it whole until it is nearly there.
        (coin.Color, coin.AlphaFadeoutSpeed) = (new(1, 1, 1, 10), 10 / seconds);
    }

    /// <param name="spawn">Gets a direction of up to one unit; together they go once round.</param>
    private static void Spawn(int count, Action<Node, Vector2> spawn)
    {
        if (UIParticleManager.Instance?.Screen is not { } sky) return;
        for (int i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos((i + Scatter.Around(0.4f)) * MathF.Tau / count);
            spawn(sky, new Vector2(cos, sin) * Scatter.Between(0.4f, 1));
        }
    }
}
