/*
 * Spawns glows and dust where a weapon, a projectile or a shield is while a fight clip plays. The
 * sequences of FightSide take the public methods as callbacks, and Build there hands over the
 * nodes. These methods differ in which node they pass on; LaunchOrImpactFx and LaunchFlyFx then
 * choose the particles by the LaunchEffect of the weapon, and Shine and Puff spawn them. Without
 * ShowFx, the node or, for weapons, an effect entry, a callback does nothing.
 */
using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The clips of a fight call these at their key moments, and some weapons shine then.</summary>
public sealed class FightAnimationEvents : Component
{
    // From here on, in units of the particles, something is in the right half of the window.
    private const float RightHalf = 2;

    public Node? MainObject { get; set; }
    /// <summary>The thing that flies.</summary>
    public Node? SubObject { get; set; }
    public Item? Weapon { get; set; }
    public bool ShowFx { get; set; }
    /// <summary>
    /// Looked up at each read, so a change of Weapon counts from the next callback on.
    /// </summary>
    public FightFx? WeaponFightFx => Weapon == null ? null : FightFxProvider.GetFightFx(Weapon.Identifier);

    /// <summary>
    /// The events sit on the node of a view, whose parent takes the particles; the node itself
    /// serves while it has no parent.
    /// </summary>
    private Node FxContainer => Node.Parent ?? Node;

    public void ShieldImpact()
    {
        if (!ShowFx || MainObject == null) return;
        Shine(MainObject, Near(0.4f), new(1, 1, 1, Scatter.Between(0.8f, 1)));
    }

    public void WarriorLaunch() => LaunchOrImpactFx(MainObject);
    public void WarriorFly() => LaunchFlyFx(MainObject);
    public void WarriorImpact() => LaunchOrImpactFx(MainObject);
    public void MageLaunch() => LaunchOrImpactFx(SubObject);
    public void MageFly() => LaunchFlyFx(SubObject);
    public void MageImpact() => LaunchOrImpactFx(SubObject);
    public void ScoutLaunch() => LaunchOrImpactFx(SubObject);
    public void ScoutFly() => LaunchFlyFx(SubObject);
    public void ScoutImpact() => LaunchOrImpactFx(SubObject);

    private void LaunchOrImpactFx(Node? place)
    {
        if (!ShowFx || place == null || WeaponFightFx is not { } fx) return;
        switch (fx.LaunchEffect)
        {
            case FightEffect.Glow:
                // The glow is moved one world unit towards the middle: at x = 3 units it appears
                // at 2, at x = -3 it appears at -2.
                Shine(place, new(place.Rect.WorldPosition.X > RightHalf * UIParticleManager.World ? -1 : 1, 0), Pick(fx.Color));
                break;
            case FightEffect.GlowAndSparkles:
                Shine(place, Near(0.3f), Pick(fx.Color));
                break;
            case FightEffect.Smoke:
                // Three puffs overlap, each with its own place, size and colour; in flight a
                // single smaller one is left behind.
                for (int i = 0; i < 3; i++) Puff(place, Pick(fx.Color), 100, 120);
                break;
        }
    }

    private void LaunchFlyFx(Node? place)
    {
        if (!ShowFx || place == null || WeaponFightFx is not { } fx) return;
        switch (fx.LaunchEffect)
        {
            case FightEffect.Smoke:
                Puff(place, Pick(fx.Color), 40, 60);
                break;
            // Smoke is taken by the case above, so this one serves the glowing effects. If no
            // particle is to be had, the pattern fails and nothing happens.
            case not FightEffect.None when UIParticleManager.SpawnGlow(FxContainer, place.Rect.WorldPosition) is { } spark:
                var (sin, cos) = MathF.SinCos(Scatter.Between(0, MathF.Tau));
                (spark.Color, spark.Rect.SizeDelta, spark.Gravity, spark.AlphaFadeoutSpeed) =
                    (Pick(fx.Color), new(Scatter.Between(30, 100)), true, Scatter.Between(1, 2));
                // The root spreads the points evenly over a disc: a chance of 0.25 gives radius
                // 0.5, within which lies a quarter of the area.
                spark.Velocity = new Vector2(cos, sin) * MathF.Sqrt(Scatter.Between(0, 1)) * Scatter.Between(1, 3) * UIParticleManager.World;
                break;
        }
    }

    /// <summary>A light that grows quickly and is gone.</summary>
    private void Shine(Node place, Vector2 offset, SKColorF color)
    {
        if (UIParticleManager.SpawnGlow(FxContainer, place.Rect.WorldPosition + offset * UIParticleManager.World) is not { } glow) return;
        (glow.Color, glow.Rect.SizeDelta, glow.Velocity) = (color, new(Scatter.Between(80, 100)), default);
        (glow.ScaleSpeed, glow.AlphaFadeoutSpeed) = (Scatter.Between(2000, 2300), Scatter.Between(1.6f, 1.8f));
    }

    private void Puff(Node place, SKColorF color, float least, float most)
    {
        if (UIParticleManager.SpawnDust(FxContainer, place.Rect.WorldPosition + Near(0.4f) * UIParticleManager.World) is not { } puff) return;
        (puff.Color, puff.Rect.SizeDelta) = (color, new(Scatter.Between(least, most), Scatter.Between(least, most)));
    }

    /// <summary>A colour of the weapon, from anywhere between the first and the last.</summary>
    private static SKColorF Pick(SKColorF[] colors)
    {
        float place = Scatter.Between(0, colors.Length - 1);
        // The cap keeps first + 1 inside the array when place reaches its upper end. With three
        // colours, place 2 gives first 1 and a share of 1, which is the last colour. The array
        // must hold at least two.
        int first = Math.Min((int)place, colors.Length - 2);
        return colors[first].Mix(colors[first + 1], place - first);
    }

    private static Vector2 Near(float reach) => Scatter.Around(reach, reach);
}
