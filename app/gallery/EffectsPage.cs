/*
 * Builds the gallery page for materials and light effects, one section for each family. Most
 * samples are a Thing picture with a component attached that changes its material as time passes.
 * Where a sample changes its material for itself alone it works on a copy; the others use the
 * shared materials of MaterialProvider or a pool. Effects that need a push each frame get it from
 * an EachFrame component.
 */
using VantorGames.Core.UI.Animations;
using VantorGames.Core.UI.Components;
using VantorGames.HarnockAndZindle.View;
using static VantorGames.App.Gallery.Props;

namespace VantorGames.App.Gallery;

/// <summary>What light and materials do to a picture.</summary>
internal static class EffectsPage
{
    private const float Size = 180;

    public static Node Build() => Column(
        Section("Glints: steady, slow, with glitter, and three with pauses of their own", Glints()),
        Section("Glows: an image, a group, a material that rests under the pointer, and ghosts of something fast", Glows()),
        Section("Two pictures: leading over, shining through, and tinted", Row(
            Mixing(new TextureFadeShaderHelper(), "mushroom"), Mixing(new ItemGlowShaderHelper(), "experience"),
            new MultiImage { Sprite = Sign("defend"), Sprite2 = Sign("attack"), Tint1 = Dye.Denim, Tint2 = Gold }.Sized(Size, Size))),
        Section("Without colours, a made circle, and what lies outside a mask", Row(
            new GrayscaleImage { Sprite = Sign("chest"), IsGrayscale = true }.Sized(Size, Size), Circle(), Keyhole())));

    private static Image Thing(string sign) => new Image(Sign(sign)).Sized(Size, Size);

    private static Stack Glints()
    {
        var glittering = Thing("chest").Having(new GlintShaderHelper(), new GlintUpdater());
        // A copy, so that what is set on this picture's material does not show on others that use
        // the shared glint.
        glittering.Material = MaterialProvider.Glint.Copy();
        // This one moves the shared material itself, so every picture that uses
        // GlintAlternativeUVs moves with it.
        var slow = Thing("chest").Having(new EachFrame(() => GlintHelper.UpdateGlintAlternativeUVs(MaterialProvider.GlintAlternativeUVs)));
        slow.Material = MaterialProvider.GlintAlternativeUVs;
        // The pool gives each of the three pictures its material, and is then attached to the row
        // so that it lives in the scene with them.
        var pool = new MaterialPool(MaterialProvider.Glint);
        Image[] pausing = [Thing("gem"), Thing("key"), Thing("defend")];
        Array.ForEach(pausing, pool.GetMaterial);
        return Row(Thing("chest").SetGlint(), slow, glittering, pausing[0], pausing[1], pausing[2]).Having(pool);
    }

    private static Stack Glows()
    {
        var bright = Thing("soul");
        // Must come before GlowHSV is made, which is handed this very material to change.
        bright.Material = MaterialProvider.HsvMaterial.Copy();
        var (pulse, hover) = (new GlowHSV(bright.Material, GlowCurve.Pulse), new HoverArea());
        // While the pointer is over the picture the factor is zero and the glow rests; leaving
        // sets it back to the usual factor.
        hover.PointerEntered.Bind(pulse.SetFactorZero);
        hover.PointerExited.Bind(() => pulse.ResetFactor(GlowHSV.UsualFactor));
        var runner = Thing("speed");
        // The ghost farther behind is fainter: 60 to the left at 0.2, 30 to the left at 0.4. They
        // are added before the runner, so it is drawn over them.
        Image[] ghosts = [Ghost(-60, 0.2f), Ghost(-30, 0.4f)];
        return Row(
            Thing("gem").Having(new ImageGlow()), Thing("gem").Having(new Group(), new CanvasGlow { PhaseOffset = 0.5f }),
            bright.Having(pulse, hover),
            new Group().Sized(Size + 120, Size).With(ghosts[0], ghosts[1], runner).Having(new SpeedEffect(runner, ghosts) { IsActive = true }));

        static Image Ghost(float x, float alpha) => new Image { Color = new(1, 1, 1, alpha), Rect = { Position = new(x, 0) } }.Sized(Size, Size);
    }

    /// <summary>
    /// The picture starts as gold and the helper's value swings between 0 and 1, which leads it to
    /// the target picture and back. The target is set before the first frame needs it.
    /// </summary>
    private static Image Mixing(ATextureShaderHelper helper, string target)
    {
        helper.TargetTexture = Sign(target);
        return Thing("gold").Having(helper, new EachFrame(() => helper.Value = Wave.Between(0, 1, speed: 2)));
    }

    private static Image Circle()
    {
        var circle = new Image { Color = Gold }.Sized(Size, Size);
        // The image has no sprite of its own; the generator gets the image so that it can make a
        // round one for it.
        return circle.Having(new CircleSpriteGenerator(circle, textureSize: 128));
    }

    /// <summary>
    /// The key is the mask, and the card inside it is drawn inverted: it fills the square but
    /// leaves out the shape of the key.
    /// </summary>
    private static Mask Keyhole() =>
        new Mask { Sprite = Sign("key") }.Sized(Size, Size).With(new InvertedMaskImage { Sprite = Part("card"), Kind = ImageKind.Sliced }.Filling());
}
