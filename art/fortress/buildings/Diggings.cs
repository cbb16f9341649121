/*
 * Paints the quarry and the gem mine, each growing with the building stage. Both follow the order
 * of depth: what rises behind the rock, then the rock itself, then entrance, blocks, rails or
 * machines in front. The quarry squeezes its hill and terraces in height for lower stages but
 * keeps everything else in plain units. Helpers for blocks, picks, frames and carts take a
 * position, so that they can be stacked or placed on the ground by their numbers.
 */
using static VantorGames.Art.Fortress.BuildingParts;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Fortress;

/// <summary>The quarry and the gem mine.</summary>
internal static class Diggings
{
    /// <summary>
    /// Terraces, loose blocks and the stone head share this tone, so they look cut from the same
    /// rock.
    /// </summary>
    private static readonly Tone Limestone = Palette.Hex(0xD0C4AE), OreRock = Palette.Hex(0x857894);

    public static void Quarry(Ink ink, BuildStage stage)
    {
        // Only the height is scaled: a stage number of 0 gives 0.74, and 2 gives the full 1. The
        // pose ends before the head and blocks, which would otherwise be squashed as well.
        using (ink.Posed(0, 0, 0, 1, 0.74f + 0.13f * (int)stage))
        {
            var hill = Form.Poly(-176, -10, -160, -120, -128, -150, -112, -226, -50, -262, 10, -246, 60, -256, 112, -196, 150, -170, 182, -10);
            Plants.Tree(ink, 128, -170, 104, Palette.Fir, TreeKind.Fir);
            Land.Crag(ink, hill, Palette.Hex(0x94806C), Palette.Moss, 0.4f);
            ink.Paint(Form.Blob(-120, -216, -54, -268, 10, -254, 62, -262, 108, -204, 50, -228, -40, -234).Tufts(2, 16, 6), Palette.Moss, Fine);
            // From the highest step to the lowest. Steps are 62 apart but 64 high, so the tread of
            // each lower one covers the foot of the one above. The feet are at -124, -62 and 0,
            // and the right edge goes from 92 to 160.
            for (int step = 2; step >= 0; step--)
                Terrace(ink, -70 - step * 4, 160 - step * 34, -step * 62);
        }
        if (stage == BuildStage.Grand)
            Colossus(ink, 34, -128);
        else
            Ladder(ink, 70, -44, -130, -12);
        CutBlock(ink, 112, 12, 44);
        CutBlock(ink, 52, 16, 34);
        if (stage == BuildStage.Timber)
        {
            CutBlock(ink, -110, 10, 50);
            Pick(ink, -104, -44);
            return;
        }
        // Lies on the block at 112, whose top is at about -21.
        CutBlock(ink, 116, -22, 34);
        Crane(ink, stage == BuildStage.Grand ? -290 : -250);
        // The centre is raised by about the radius, so the wheel touches the ground at both sizes:
        // -46 with 46, -26 with 24.
        Wheel(ink, -136, stage == BuildStage.Grand ? -46 : -26, stage == BuildStage.Grand ? 46 : 24, Palette.Pine);
    }

    public static void Mine(Ink ink, BuildStage stage)
    {
        // Comes before the rock, so that the hill hides the feet of the frame.
        if (stage != BuildStage.Timber)
            Headframe(ink, 78, stage == BuildStage.Grand ? Palette.Brass : Palette.Oak);
        // The tallest crystal stands behind the hill and only its upper part shows, while the two
        // below are painted over the rock and grow with the stage.
        if (stage == BuildStage.Grand)
            Setting.Crystal(ink, -62, -146, 124, Palette.Witch);
        Land.Crag(ink, Form.Poly(-160, 0, -146, -70, -120, -88, -108, -150, -64, -172, -40, -200, 0, -164, 44, -156, 70, -118, 124, -100, 160, 0),
            OreRock, null, 0.34f);
        Setting.Crystal(ink, -108, -4, 52 + 16 * (int)stage, Palette.Arcane);
        Setting.Crystal(ink, 70, -100, 36 + 10 * (int)stage, Palette.Fel);
        // The entrance spans -62 to 30 and goes up to -102. Props, pillars and arch are placed by
        // these numbers.
        ink.Paint(CutStone.Opening(-16, 2, 46, 104), Hollow, Medium);
        ink.Glow(-16, -34, 40, Palette.Witch, 0.7f);
        if (stage == BuildStage.Timber)
        {
            // The props lean inwards, from 52 beside the middle at the foot to 44 at the top, and
            // the beam across covers their heads.
            foreach (int side in Sides)
                Beam(ink, -16 + side * 52, 4, -16 + side * 44, -100, 9);
            Beam(ink, -82, -98, 50, -106, 10);
            Pick(ink, 84, -44);
        }
        else
        {
            // Each pillar is 20 wide, so the inner edges fall exactly on the sides of the
            // entrance, -62 and 30.
            foreach (float x in new[] { -72f, 40 })
                CutStone.Lay(ink, new(new(x - 10, -58), new(x + 10, -58), new(x + 11, 3), new(x - 11, 3)), WallOf(stage), Bond.Ashlar, 20);
            // The centre is 46 - 104 + 2, so the arch follows the round top of the opening.
            CutStone.Arch(ink, -16, -56, 46, 20, WallOf(stage));
        }
        House.Lantern(ink, -16, -76, 8, true);
        // The rails come after the pillars, as they run out of the entrance and down to the right.
        // At 92 this one is at a height of 8, the position given to the cart.
        Beam(ink, -36, -8, 140, 14, 3, Palette.Iron);
        Beam(ink, -48, 2, 130, 22, 3, Palette.Iron);
        if (stage != BuildStage.Timber)
            Cart(ink, 92, 8);
    }

    /// <summary>A step that has been cut into the hill.</summary>
    private static void Terrace(Ink ink, float left, float right, float foot)
    {
        // The tread is a strip 18 high that narrows towards the back, lighter than the face below
        // because it lies open to the sky.
        ink.Paint(Form.Poly(left, foot - 46, left + 14, foot - 64, right - 8, foot - 64, right, foot - 46), Limestone.Lighter(0.7f), Finish.Flat);
        CutStone.Lay(ink, new(new(left, foot - 46), new(right, foot - 46), new(right + 3, foot), new(left, foot)), Limestone.Darker(0.2f),
            Bond.Giant, 44);
        // The wedges that will split off the next block.
        float seam = right - 54 + foot * 0.3f;
        // The crack bends at foot - 46, where the tread meets the face. Its place depends on foot,
        // so it doesn't line up from step to step: 106 on the lowest, about 1 on the highest.
        ink.Stroke(Form.Line(seam + 8, foot - 62, seam, foot - 46, seam, foot - 46, seam + 5, foot - 24, seam - 2, foot - 4), 4);
        foreach (float x in new[] { seam - 30, seam + 3 })
            ink.Paint(Form.Poly(x - 5, foot - 70, x + 5, foot - 70, x, foot - 50), Palette.Iron, Finish.Flat);
        // The cuts end 20 before the crack, so they don't run into it.
        ink.Cuts(new(left + 10, foot - 38, seam - 20, foot - 10), 3, 12, Limestone.Dark);
    }

    private static void CutBlock(Ink ink, float x, float foot, float size)
    {
        // For a size of 50 the front reaches from 30 left of x to 20 right and is 38 high; the
        // depth of 13 goes up and to the right. That makes the whole block nearly centred on x.
        float left = x - size * 0.6f, right = x + size * 0.4f, top = foot - size * 0.76f, back = size * 0.26f;
        ink.Paint(Form.Poly(right, top, right + back, top - back, right + back, foot - back, right, foot), Limestone.Darker(0.7f), Finish.Flat);
        ink.Paint(Form.Poly(left, top, left + back, top - back, right + back, top - back, right, top), Limestone.Lighter(1), Finish.Flat);
        ink.Paint(Form.Box(left, top, right, foot), Limestone, Fine);
    }

    private static void Pick(Ink ink, float x, float y)
    {
        Beam(ink, x - 16, y + 46, x + 6, y - 22, 4, Palette.Pine);
        // The sine gives the head pointed tips of 1 and a middle of 7.
        ink.Paint(Form.Ribbon(Form.Line(x - 28, y - 18, x + 6, y - 22, x + 36, y), t => 1 + 6 * MathF.Sin(t * MathF.PI)), Palette.Steel, Fine);
    }

    private static void Crane(Ink ink, float top)
    {
        // Everything hangs on top, but x is fixed with the mast at -136. The rope ends at top + 96
        // and the block begins at about top + 98, so size and foot of the block must change with
        // the rope.
        Beam(ink, -136, top + 90, -84, top + 16, 5);
        Beam(ink, -136, 6, -136, top, 8);
        Beam(ink, -164, top + 26, -46, top + 6, 7);
        Rope(ink, -58, top + 10, -58, top + 96);
        CutBlock(ink, -58, top + 128, 40);
        ink.Rivet(-58, top + 10, 9, Palette.Iron);
    }

    /// <summary>The head of the owner, half freed from the rock.</summary>
    private static void Colossus(Ink ink, float x, float chin)
    {
        // The origin is the chin, so the face is measured upwards from it.
        using var _ = ink.Posed(x, chin);
        var marble = Limestone.Lighter(0.6f);
        ink.Paint(Form.Blob(-44, 0, -52, -60, -44, -110, 44, -110, 52, -60, 42, 0, 0, 14), marble, Large);
        ink.Paint(Form.Poly(-48, -100, -54, -146, -26, -124, 0, -154, 26, -124, 54, -146, 48, -100), marble, Medium);
        foreach (float eye in new[] { -26f, 18 })
            ink.Eye(eye, -72, 11, Palette.Stone, marble, 0.5f);
        ink.Paint(Form.Blob(-6, -74, -26, -40, -8, -30, 10, -40), marble, Fine);
        ink.Stroke(Form.Line(-26, -12, -4, -18, 22, -10), 5);
    }

    private static void Headframe(Ink ink, float x, Tone wheel)
    {
        Wheel(ink, x, -228, 32, wheel);
        Beam(ink, x - 24, -150, x + 40, -150, 4);
        Beam(ink, x - 36, -100, x, -228);
        // The right leg reaches farther down than the left, to -60, because the hill falls away on
        // that side.
        Beam(ink, x + 60, -60, x, -228);
        // With the wheel's radius of 32 the rope drops just outside its right rim.
        Rope(ink, x + 35, -226, x + 35, -96);
    }

    public static void Cart(Ink ink, float x, float y)
    {
        // The middle gem comes last and lies over its neighbours. The body is painted afterwards
        // and hides their lower parts, so they seem to lie inside.
        foreach (var (aside, colour) in new[] { (-22f, Palette.Arcane), (22f, Palette.Brick), (0f, Palette.Witch) })
            ink.Gem(x + aside, y - 52, 14, colour, 1.3f, aside);
        ink.Metal(Form.Poly(x - 42, y - 48, x + 42, y - 44, x + 32, y - 4, x - 32, y - 8), Palette.Rust, Medium);
        foreach (int side in Sides)
            ink.Rivet(x + side * 20, y - 2 + side * 2, 11, Palette.Iron);
    }
}
