using System.Numerics;
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>The templates that screens hand to a <see cref="ParticleEffectManager"/>.</summary>
public static class ParticleEffects
{
    private const float World = UIParticleManager.World;

    private static readonly SKColorF[] Festive =
        [new(1, 0.35f, 0.3f), new(1, 0.8f, 0.25f), new(0.45f, 0.9f, 0.4f), new(0.4f, 0.7f, 1), new(0.95f, 0.5f, 0.95f)];
    private static readonly SKColorF[] Fiery = [new(1, 0.45f, 0.2f), new(1, 0.62f, 0.2f), new(1, 0.8f, 0.3f)];

    /// <summary>A ball of sparks of one colour.</summary>
    public static Emitter Firework()
    {
        var color = Scatter.OneOf(Festive);
        return new(perSecond: 900, sky => Spark(sky, color)) { Count = 64 };
    }

    /// <summary>A handful of paper, thrown up.</summary>
    public static Emitter Confetti() => new(perSecond: 150, Paper) { Count = 40 };

    /// <summary>Runs effects over a bar for as long as the bar is shown.</summary>
    public static T WithEffects<T>(this T bar, params Func<LiquidBar, Emitter>[] templates) where T : LiquidBar
    {
        var manager = new ParticleEffectManager().Fill();
        bar.With(manager);
        bar.Text.Node.ToFront();
        foreach (var template in templates) manager.Spawn(new([manager.Node], [() => template(bar)]) { Lifetime = 0 });
        return bar;
    }

    /// <summary>Bubbles that rise in the filled part of a bar.</summary>
    public static Emitter Bubbles(LiquidBar bar) => new(perSecond: 7, parent =>
    {
        if (bar.Share <= 0 || Make(parent, bar.PointAt(Scatter.Between(0, bar.Share), height: 0.1f), "glow", glow: true) is not { } bubble) return;
        (bubble.Velocity, bubble.AlphaFadeoutSpeed) = (new(0, Scatter.Between(14, 26)), 0.6f);
        (bubble.Color, bubble.Rect.SizeDelta) = (new(1, 1, 0.85f, 0.75f), new(Scatter.Between(7, 14)));
    });

    /// <summary>Sparks from the end of the filled part of a bar.</summary>
    public static Emitter Embers(LiquidBar bar) => new(perSecond: 9, parent =>
    {
        if (UIParticleManager.SpawnGlow(parent, bar.PointAt(bar.Share, Scatter.Between(0, 1))) is not { } ember) return;
        (ember.Velocity, ember.AlphaFadeoutSpeed) = (new(Scatter.Around(30), Scatter.Between(30, 80)), 1.1f);
        (ember.Color, ember.Rect.SizeDelta) = (Scatter.OneOf(Fiery), new(Scatter.Between(9, 18)));
    });

    /// <summary>A thread of smoke from the end of the filled part of a bar.</summary>
    public static Emitter Smoke(LiquidBar bar) => new(perSecond: 2.5f, parent =>
    {
        if (UIParticleManager.SpawnDust(parent, bar.PointAt(bar.Share, height: 1)) is not { } puff) return;
        (puff.Velocity, puff.ScaleSpeed, puff.Rect.SizeDelta) = (new(Scatter.Around(10), 36), 18, new(20));
        puff.SetAlpha(0.5f);
    });

    private static void Spark(Node sky, SKColorF color)
    {
        if (Make(sky, sky.Rect.WorldPosition, "glow", glow: true) is not { } spark) return;
        var (sin, cos) = MathF.SinCos(Scatter.Between(0, MathF.Tau));
        spark.Velocity = new Vector2(cos, sin) * MathF.Sqrt(Scatter.Between(0.1f, 1)) * 1.9f * World;
        (spark.Gravity, spark.GravityFactors, spark.AlphaFadeoutSpeed) = (true, new(0.3f, 0.6f), Scatter.Between(0.6f, 0.9f));
        (spark.Color, spark.Rect.SizeDelta, spark.ScaleSpeed) = (color, new(26), -10);
    }

    private static void Paper(Node sky)
    {
        if (Make(sky, sky.Rect.WorldPosition, "confetti", glow: false) is not { } paper) return;
        paper.Velocity = new Vector2(Scatter.Around(1.6f), Scatter.Between(0.2f, 1.6f)) * World;
        (paper.Gravity, paper.GravityFactors, paper.RotationSpeed) = (true, new(0.5f, 1.1f), Scatter.Around(400));
        // An opacity above 1 lets it fall for a while before it begins to fade.
        (paper.Color, paper.AlphaFadeoutSpeed) = (Scatter.OneOf(Festive).WithAlpha(3), 0.85f);
        paper.Rect.SizeDelta = new(Scatter.Between(26, 38));
    }

    private static UIParticle? Make(Node parent, Vector2 position, string picture, bool glow) =>
        UIParticleManager.Instance?.CreateParticle(parent, position, Artwork.Particle(picture), glow);
}
