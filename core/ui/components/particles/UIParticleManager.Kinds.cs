/*
 * Picks random speed, fade, colour and size for each kind of particle and lends it out through the
 * manager's CreateParticle or CreateAnimatedParticle. Most kinds go through Throw, and falling
 * ones then pass through Drop. From there on the manager's Frame moves and fades them. Without a
 * manager each spawn method returns null, so callers have to expect that.
 */
using static VantorGames.Core.Tools.Scatter;

namespace VantorGames.Core.UI.Components;

public sealed partial class UIParticleManager
{
    private static Random Chance => GameLoop.Current.Chance;

    /// <summary>
    /// An alpha of 0.5 to 0.9 that loses 0.2 to 0.4 a second lasts from about 1.25 to 4.5 seconds.
    /// </summary>
    public static UIParticle? SpawnDust(Node parent, Vector2 position, bool glow = false) => Throw(
        manager => manager.Dust, parent, position, glow, velocity: Around(0.3f, 0.15f), fade: Between(0.2f, 0.4f),
        Grey(Between(0.65f, 0.85f), Between(0.5f, 0.9f)), size: new(Between(40, 60), Between(40, 60)));

    /// <summary>
    /// Next leaves out its upper bound, so each part of the velocity is -2, -1, 0 or 1 before Throw
    /// multiplies it by World.
    /// </summary>
    public static UIParticle? SpawnFallingRocks(Node parent, Vector2 position, bool glow = false) => Drop(Throw(
        manager => manager.Glow, parent, position, glow, velocity: new(Chance.Next(-2, 2), Chance.Next(-2, 2)), fade: Between(0.4f, 0.9f),
        Grey(Between(0.65f, 0.95f), Between(0.9f, 1.2f)), size: new(Between(10, 20), Between(10, 20))));

    public static UIParticle? SpawnFallingWood(Node parent, Vector2 position)
    {
        float light = Between(0.7f, 1);
        return Drop(Throw(
            manager => manager.Glow, parent, position, glow: false, velocity: new(Chance.Next(-2, 2), Chance.Next(-2, 2)), fade: Between(0.4f, 0.9f),
            new(light, 0.6f * light, 0.1f * light, Between(0.9f, 1.2f)), size: new(Between(15, 50), Between(10, 15))));
    }

    public static UIParticle? SpawnGlow(Node parent, Vector2 position) => Throw(
        manager => manager.Glow, parent, position, glow: true, velocity: new(0, Between(0.5f, 1.1f)), fade: Between(0.4f, 0.9f),
        new(Between(0.5f, 0.7f), 1, 0.5f, Between(1, 1.2f)), size: new(Between(20, 50)));

    public static UIParticle? SpawnSparkle(Node parent, Vector2 position)
    {
        var sparkle = Instance?.CreateAnimatedParticle(parent, position, Instance.Sparkle);
        // CreateParticle does not reset the size of a reused particle, so it has to be set here.
        sparkle?.Rect.SizeDelta = new(Between(60, 100) * (ScreenManager.IsPortrait ? 1.75f : 1));
        return sparkle;
    }

    /// <summary>One of several that light up one after the other.</summary>
    public static UIParticle? SpawnRisingSparkle(Node parent, Vector2 position)
    {
        if (SpawnSparkle(parent, position) is not { } sparkle) return null;
        sparkle.Velocity = new Vector2(0, Between(0.3f, 0.9f)) * World;
        sparkle.FrameDuration *= Between(1.2f, 2);
        // A start at -14 takes 14 picture changes to reach picture 0, about 0.7 seconds at 0.05
        // each. It already moves meanwhile, and ShowFrame makes it visible at 0. This has to come
        // after SpawnSparkle, as setting Frames resets the counter.
        sparkle.CurrentFrame -= Chance.Next(15);
        sparkle.Shown = sparkle.CurrentFrame >= 0;
        return sparkle;
    }

    /// <param name="headStart">Seconds of its way that it has behind it.</param>
    public static UIParticle? SpawnStar(Node parent, Vector2 position, Vector2 velocity, float headStart, float sizeMin, float sizeMax)
    {
        // The head start only shifts the place: velocity (1, 0) and 0.5 seconds give 72 units,
        // while the fading starts in full.
        var star = Throw(manager => OneOf(manager.Stars), parent, position + velocity * World * headStart, glow: true,
            velocity, fade: Between(0.4f, 0.9f), SKColors.White, size: new(Between(sizeMin, sizeMax)));
        star?.RotationSpeed *= 2;
        return star;
    }

    /// <param name="velocity">Units of <see cref="World"/> a second.</param>
    /// <param name="fade">Shares of the opacity a second.</param>
    private static UIParticle? Throw(Func<UIParticleManager, Sprite> picture, Node parent, Vector2 position, bool glow,
        Vector2 velocity, float fade, SKColorF color, Vector2 size)
    {
        // The picture is asked for only once a manager is known, so the lambdas need no check of
        // their own.
        if (Instance is not { } manager) return null;
        var particle = manager.CreateParticle(parent, position, picture(manager), glow);
        (particle.Velocity, particle.AlphaFadeoutSpeed, particle.Color) = (velocity * World, fade, color);
        (particle.Rect.SizeDelta, particle.RotationSpeed) = (size, Between(-30, 30));
        return particle;
    }

    private static UIParticle? Drop(UIParticle? particle)
    {
        // CreateParticle turns gravity off for each reused particle, so this has to follow it.
        particle?.Gravity = true;
        return particle;
    }

    private static SKColorF Grey(float light, float alpha) => new(light, light, light, alpha);
}
