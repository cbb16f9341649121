/*
 * Paints the Heart and the Gate, each from a level that Pits.Paint keeps within 1 to 15. Both lay
 * out the surroundings in the building's own coordinates, then pose the ink at a scale that grows
 * with the level and hand over to Organ or Head, which draw the living part in fixed coordinates
 * of their own. Parts are added at level thresholds, and the order of painting decides what stands
 * in front.
 */
using static VantorGames.Art.Fortress.PitParts;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Fortress;

/// <summary>The two buildings that are alive: the heart and the gate.</summary>
internal static class Shrines
{
    private static readonly Tone Flesh = Palette.Hex(0xB83048), Bone = Palette.Bone;

    public static void Heart(Ink ink, int level)
    {
        // One step up to level 4, and four at level 15. Each is 17 high, from -24 upwards, so top,
        // where the basin and the heart rest, goes from -41 to -92.
        int steps = 1 + level / 5;
        float size = 0.62f + level * 0.017f, top = -24 - steps * 17;
        if (level >= 10)
            foreach (int side in Sides)
                using (ink.Posed(side * 56, top - 196, side * -16, side, 1))
                    ink.Wing(Palette.Plum, 58 + level * 2);
        // Counting down paints the outer ribs, which are lower and darker, behind the inner ones.
        // Level 15 has four pairs, the outermost 0.4 times as high as the innermost.
        foreach (int side in Sides)
            for (int rib = level / 4; rib >= 0; rib--)
            {
                float reach = 104 + rib * 18 + level, high = (230 + level * 8) * (1 - rib * 0.2f);
                ink.Horn(Form.Line(side * (reach - 14), -36, side * (reach + 34), -30 - high * 0.5f, side * (reach + rib * 12 - 6), -30 - high),
                    13 + level * 0.3f, Bone.Darker(rib * 0.2f), 4);
            }
        for (int step = 0; step < steps; step++)
            Drum(ink, 0, -24 - step * 17, RadiusOf(step, steps), 17, step % 2 == 0 ? Rock : Wall, 17);
        float basin = RadiusOf(steps - 1, steps) - 30;
        ink.Paint(Form.Oval(0, top, basin, basin * Flat * 0.9f), Palette.Ember, new(4, 0, 0, 0));
        ink.Fill(Form.Oval(0, top + 2, basin * 0.7f, basin * 0.11f).Wobble(2, 3, 20), Palette.Candle);
        if (level >= 7)
            foreach (int side in Sides)
                Chain(ink, Form.Line(side * 70, top - 150, side * 108, top - 60, side * (basin + 22), top));
        using (ink.Posed(0, top, 0, size))
            Organ(ink, level);
        float rim = RadiusOf(0, steps) - 10;
        for (int i = 0; i < level; i++)
        {
            // The candles go left and right in turn, from the ends of the lowest step towards its
            // front. The integer i / 2 gives both of a pair the same angle. The last one at level
            // 15 is at 1.25 radians, still 0.32 of the rim aside, so the middle stays free.
            float aside = (i % 2 * 2 - 1) * rim * MathF.Cos(0.2f + i / 2 * 0.15f);
            Candle(ink, aside, -38 + Bulge(aside, rim), 16 + i * 7 % 16);
        }
    }

    public static void Gate(Ink ink, int level)
    {
        Slab(ink, 170 + level * 4);
        if (level >= 8)
            Turret(ink, -176, 170 + level * 4);
        if (level >= 11)
            Turret(ink, 182, 140 + level * 4);
        using (ink.Posed(0, -14, 0, 0.72f + level * 0.014f))
            Head(ink, level);
        if (level >= 5)
            foreach (int side in Sides)
                Brazier(ink, side * 156, 6, 0.9f);
        if (level >= 2)
            Setting.Skull(ink, 108, 10, 36);
    }

    /// <summary>
    /// Steps are numbered from the bottom. Four of them measure 222, 198, 174 and 150, and a single
    /// one 150: a further step widens the foot and leaves the top, and with it the basin, as it
    /// was.
    /// </summary>
    private static float RadiusOf(int step, int steps) => 126 + (steps - step) * 24;

    private static void Organ(Ink ink, int level)
    {
        foreach (float x in new[] { -62f, 70, -20 })
            ink.Paint(Form.Ribbon(Form.Line(x * 0.3f, -110, x * 1.15f, -56, x, 2), t => 9 + t * t * 9), Flesh.Darker(0.6f), Fine);
        (float X, float Y, SKColor Colour)[] vessels = [(4, -366, Flesh.Base), (-80, -340, Palette.Denim), (82, -334, Palette.Plum)];
        // One vessel up to level 2, two from 3 and three from 6; beyond that Take just stops at
        // the end of the array. Reversing paints the middle one last, in front of the others.
        foreach (var (x, y, colour) in vessels.Take(1 + level / 3).Reverse())
        {
            Pipe(ink, Form.Line(x * 0.4f, -230, x * 0.6f + 12, -300, x, y), 23, colour);
            using var _ = ink.Posed(x, y, x * 0.4f);
            ink.Paint(Form.Oval(0, 4, 30, 15), Palette.Brass, Fine);
            ink.Fill(Form.Oval(0, 1, 20, 7), Palette.Ember);
            if (level >= 12)
                ink.Flames(0, 2, 36, 44);
        }
        var heart = Form.Blob(22, -34, -52, -78, -122, -162, -118, -250, -58, -286, 0, -262, 0, -262, 64, -292, 124, -250, 122, -152, 78, -74);
        ink.Paint(heart, Flesh, new(6, 34, 8, 0.5f));
        using (ink.Within(heart))
        {
            ink.Fill(Form.Oval(-62, -232, 44, 34).Turn(-30, -62, -232), Palette.Fade(Flesh.Light, 0.55f));
            foreach (var vein in (Form[])[Form.Line(0, -264, -10, -240, 2, -222), Form.Line(-122, -190, -86, -170, -74, -126),
                Form.Line(-88, -172, -70, -190), Form.Line(112, -262, 84, -222, 98, -168), Form.Line(86, -226, 62, -232),
                Form.Line(26, -36, 34, -80, 8, -112), Form.Line(32, -76, 64, -108)])
            {
                ink.Stroke(vein, 13, Flesh.Dark, 1, 0.1f);
                ink.Stroke(vein, 6, Palette.Ember, 1, 0.1f);
            }
        }
        ink.Stroke(Form.Line(-96, -230, -82, -256, -56, -266), 9, Palette.Cream);
        // It wakes up as it grows.
        ink.Eye(0, -172, 46, Palette.Gold, Flesh.Darker(0.3f), 0.56f - level * 0.022f, 0, 0, 0.2f, slit: true);
        // Equality is enough here, because Pits.Paint caps the level at TopLevel.
        if (level == Pits.TopLevel)
            using (ink.Posed(-2, -244, -4, 0.66f))
                Hats.Crown(ink);
    }

    private static void Turret(Ink ink, float x, float height)
    {
        Drum(ink, x, -40, 36, height, Wall, 24);
        Opening(ink, x - 4, -height + 24, 11, 36, Palette.Witch);
        Spire(ink, x, -40 - height, 48, 84, Palette.Plum);
    }

    private static void Head(Ink ink, int level)
    {
        foreach (int side in Sides)
            ink.Horn(Form.Line(side * 90 + 8, -300, side * (130 + level * 3) + 8, -326 - level, side * (122 + level * 2) + 8, -360 - level * 6),
                20 + level * 0.7f, Bone, 5);
        // The darker crag reaches farther right than the one painted over it, and what still shows
        // of it is the side of the head.
        Land.Crag(ink, Form.Poly(40, -10, 10, -366, 110, -362, 176, -280, 204, -150, 200, -30), Rock.Darker(0.9f), size: 0.5f);
        Land.Crag(ink, Form.Poly(-170, 0, -178, -130, -146, -250, -112, -336, -20, -370, 84, -344, 134, -260, 160, -140, 158, 0), Rock, size: 0.6f);
        var mouth = CutStone.Opening(-6, 0, 104, 226);
        // The clip keeps the rings and the floor of the throat inside the mouth. The tongue is
        // painted after it has ended, so that it can hang out over the lower edge.
        using (ink.Within(mouth))
        {
            // A throat: each ring lies farther back and is brighter.
            for (int ring = 0; ring < 6; ring++)
                ink.Paint(CutStone.Opening(-6 + ring * 5, -ring * 12, 104 - ring * 15, 226 - ring * 33),
                    Palette.Mix(Palette.Hex(0x48206C), ring > 3 ? Palette.Cream : Palette.Hex(0xD8A0F8), ring * 0.19f),
                    new(ring < 4 ? 3 : 0, 0, 0, 0));
            ink.Fill(Form.Poly(-110, 0, -8, -62, 46, -62, 98, 0), Palette.Hex(0x5A3068));
        }
        ink.Contour(mouth, 7);
        ink.Paint(Form.Blob(0, -62, 0, -62, 38, -62, 38, -62, 52, -12, 40, 22, -20, 28, -66, 14, -46, -22), Palette.Rose, Medium);
        ink.Stroke(Form.Line(16, -56, 2, -24, -10, 8), 5, Palette.Wine);
        // Gives three teeth up to level 3, five from 4 and seven from 8.
        int teeth = 1 + Math.Min(2, level / 4);
        // The squares lower the outer teeth along the arch of the mouth. The last term is worked
        // out from left to right as ((tooth % 2) * tooth) % 2 * 8, which is 8 for odd teeth on
        // both sides: for -3 it is -1 * -3 = 3, then 1, then 8. Even teeth get 0 and so end
        // higher.
        for (int tooth = -teeth; tooth <= teeth; tooth++)
            ink.Horn(Form.Line(tooth * 29 - 6, -232 + tooth * tooth * 6.4f, tooth * 27 - 6, -192 + tooth * tooth * 8 + tooth % 2 * tooth % 2 * 8),
                13, Bone, 0);
        foreach (int side in Sides)
        {
            if (level >= 6)
                ink.Horn(Form.Line(side * 92 - 6, 4, side * 96 - 6, -36, side * 82 - 6, -76), 17, Bone, 0);
            ink.Eye(side * 58 - 10, -282, 26, Palette.Witch, Rock, level < 3 ? 0.6f : 0.3f, side * -18, 0, slit: true);
            ink.Paint(Form.Poly(side * 22 - 10, -298, side * 96 - 10, -330, side * 100 - 10, -308, side * 30 - 10, -286), Rock.Lighter(0.4f), Fine);
            ink.Fill(Form.Oval(side * 11 - 10, -250, 6, 9), Dark);
        }
        if (level >= 13)
            ink.Gem(-10, -336, 22, Palette.Witch, 1.2f);
    }
}
