/*
 * Lets particles, effects and a flying picture loose over one tray, called sky. The managers that
 * the effects need sit on sky itself, and most buttons go through Play, which gives the
 * ParticleEffectManager a target and a factory. The key's button calls Flight directly instead.
 */
using VantorGames.Core.Tools;
using VantorGames.Core.UI.Components;
using VantorGames.HarnockAndZindle.View;
using static VantorGames.App.Gallery.Props;

namespace VantorGames.App.Gallery;

/// <summary>What flies: particles, the effects made of them, and pictures on their way.</summary>
internal static class ParticlesPage
{
    private static readonly (string Name, Func<Node, Vector2, UIParticle?> Spawn)[] Kinds =
    [
        ("Dust", (sky, place) => UIParticleManager.SpawnDust(sky, place)),
        ("Rocks", (sky, place) => UIParticleManager.SpawnFallingRocks(sky, place)),
        ("Wood", UIParticleManager.SpawnFallingWood), ("Glow", UIParticleManager.SpawnGlow), ("Sparkles", UIParticleManager.SpawnRisingSparkle)
    ];

    public static Node Build()
    {
        var sky = Picture("tray").Sized(1600, 520);
        var chest = new Image(Sign("chest")).At(1420, 340, 140, 140);
        // Lies over the whole tray and is captured by Play below, so it has to exist before a
        // button can be clicked.
        var effects = new ParticleEffectManager().Filling();
        sky.With(chest, effects).Having(
            Sparks.Manager(sky), new FlyingImageManager { Screen = sky },
            new ParticleController(at => UIParticleManager.SpawnStar(at, at.Rect.WorldCenter, Scatter.Around(2, 2), headStart: 0, 20, 64)));
        var kinds = Row();
        // Each click makes a new Emitter, as Play is given a factory and not an instance. At 60 a
        // second, its 20 particles are out in a third of a second.
        foreach (var (name, spawn) in Kinds)
            kinds.With(Trigger(name).OnClick(() => Play(() => new Emitter(perSecond: 60, at => spawn(at, Near(at))) { Count = 20 })));
        // Flight.To may return null. Then the assignment is skipped, and the picture of the key is
        // not even looked up.
        return Column(
            Section("Kinds (the A key throws stars)", kinds),
            Section("Effects, and a flight", Row(
                Trigger("Firework").OnClick(() => Play(ParticleEffects.Firework)),
                Trigger("Confetti").OnClick(() => Play(ParticleEffects.Confetti)),
                Trigger("Key").OnClick(() =>
                    Flight.To(chest, sky.Rect.WorldCenter - new Vector2(650, 150), 160, 60, turns: 1)?.Image.Sprite = Sign("key")))),
            sky,
            Row(new Bar(Dye.Ochre) { Value = 0.7f }.WithEffects(ParticleEffects.Bubbles).Sized(780, 58),
                new Bar(Dye.Leaf) { Value = 0.4f }.WithEffects(ParticleEffects.Smoke, ParticleEffects.Embers).Sized(780, 58)));

        void Play(Func<Component> template) => effects.Spawn(new([sky.Node], [template]));
    }

    /// <summary>
    /// Reads the centre at each call, so particles start around the place where the emitter is at
    /// that moment.
    /// </summary>
    private static Vector2 Near(Node place) => place.Rect.WorldCenter + Scatter.Around(60, 40);
}
