/*
 * Paints snakes and dragons on an Ink canvas, one public static method to a picture, with nothing
 * stored between calls. Two of those methods only pass a flag to the shared Wyrm, and the folded
 * dragon takes its creases from Fold. Where a tail is a ribbon, its width is a function of t,
 * which runs from 0 at the root to 1 at the tip. Shapes are laid from back to front, so that a
 * body or head hides the roots of what was drawn before it. The scope opened by Standing must last
 * until the final shape is down.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>Snakes and dragons that are more than one of many.</summary>
internal static class Serpents
{
    /// <summary>Monster 1338: "Snake Fails".</summary>
    public static void Knot(Ink ink, Beast b)
    {
        Tone skin = Hex(0xC09848);
        using var _ = Standing(ink, 210);
        ink.Paint(Form.Ribbon(Form.Line(10, 410, 50, 446, 120, 452, 190, 440, 232, 400).Resample(20), t => 25 * (1.03f - t)), skin, Detail);
        foreach (int side in Sides)
        {
            var loop = Form.Line(side * 8, 372, side * 70, 300, side * 150, 276, side * 204, 320, side * 180, 384, side * 100, 404, side * 8, 392)
                .Resample(50);
            ink.Paint(Form.Ribbon(loop, _ => 24), skin.Darker(side < 0 ? 0.15f : 0), Mass);
            // Starting at 0.14 and stopping before 0.9 gives seven marks, the last near 0.86. The
            // ends of the loop stay bare, since the knot will cover them.
            for (float t = 0.14f; t < 0.9f; t += 0.12f)
            {
                var (at, angle) = loop.Along(t);
                // The diamond is built around 0, 0, turned there to follow the loop and only then
                // moved into place. Moved first, it would swing around the origin and away from
                // the loop.
                ink.Fill(Form.Poly(0, -11, 10, 0, 0, 11, -10, 0).Turn(angle, 0, 0).Move(at.X, at.Y), Fade(skin.Dark, 0.7f));
            }
        }
        ink.Limb(skin, 26, 26, 0, -4, 370, 34, 300, -20, 230, -40, 140);
        // The knot is painted over the starts of tail and neck and both ends of each loop, which
        // lie between y 370 and 410. Drawn earlier, it would leave those ends showing.
        ink.Paint(Form.Blob(-44, 350, 0, 338, 44, 350, 50, 390, 40, 426, 0, 434, -40, 426, -50, 390), skin.Lighter(0.15f), Mass);
        foreach (int x in Sides)
            ink.Stroke(Form.Line(x * 16, 354, x * 20, 388, x * 14, 420), 5, skin.Dark, 0.7f, 0.7f);
        using var head = ink.Posed(0, -40);
        ink.Limb(Brick, 5, 4, 0, -130, 150, -170, 170, -196, 156);
        ink.Paint(Form.Blob(-150, 130, -100, 70, -20, 50, 50, 90, 44, 150, -30, 180, -120, 172), skin.Lighter(0.15f), Mass);
        Eyes(ink, b, -34, 96, 29, skin, Brick);
        ink.Stroke(Form.Line(-140, 150, -80, 148, -20, 160), 6, null, 0.7f, 0.4f);
        Wear(ink, b, 4, 60, 0.85f);
    }

    /// <summary>Monster 545: "The Dragon of Small Print".</summary>
    public static void PaperDragon(Ink ink, Beast b)
    {
        Tone paper = Parchment;
        using var _ = Standing(ink, 210);
        foreach (float x in new[] { 174f, 10, 130, -40 })
        {
            // The legs at 174 and 10 are the far pair, listed first and painted darker. The
            // pattern compares x exactly, so a far leg that moves must be changed both here and in
            // the list. Brick is cast so that Darker can be called on a Tone.
            Tone leg = ((Tone)Brick).Darker(x is 174 or 10 ? 0.35f : 0);
            ink.Limb(leg, 14, 11, 0, x, 400, x + 8, 430, x, 456);
            ink.Paw(x - 8, 470, 52, leg, Gold);
        }
        ink.Paint(Form.Poly(190, 340, 236, 270, 226, 230, 256, 262, 248, 330, 206, 392), Brick, Detail);
        // He is folded like a leaflet, and printed on every side.
        for (int i = 0; i < 9; i++)
        {
            // Nine leaves join ten crease points. Leaves 0 to 4 make the body and drop 124
            // straight down; from 5 on they climb the neck and reach sideways by 76, 26 instead.
            // Alternate leaves are darker, which sets the folds apart.
            var (from, to) = (Fold(i), Fold(i + 1));
            bool isNeck = i >= 5;
            SKPoint side = isNeck ? new(76, 26) : new(0, 124);
            var leaf = Form.Poly(from.X, from.Y, to.X, to.Y, to.X + side.X, to.Y + side.Y, from.X + side.X, from.Y + side.Y);
            ink.Paint(leaf, paper.Darker(i % 2 == 0 ? 0 : 0.35f), Detail);
            // The body alone is printed, with six lines from 18 to 108, above the leaf's lower
            // edge at 124. The ends are drawn in by 9 of the 52 across, and the mix of 0.16 and
            // 0.84 shifts y by about the same share, so the print stays nearly parallel to the
            // leaf's upper edge.
            for (float y = 18; y < 110 && !isNeck; y += 18)
                ink.Stroke(Form.Line(from.X - 9, from.Y * 0.84f + to.Y * 0.16f + y, to.X + 9, from.Y * 0.16f + to.Y * 0.84f + y), 4, InkSoft,
                    0.8f, 0.6f);
        }
        ink.Horn(Form.Line(-60, 70, -10, 30, 40, 40), 15, Gold, 3);
        ink.Horn(Form.Line(-110, 60, -90, 10, -50, -4), 13, Gold, 3);
        ink.Maw(Form.Blob(-230, 170, -230, 170, -140, 160, -50, 170, -50, 170, -70, 214, -160, 226), 6, 5, 19);
        ink.Paint(Form.Poly(-244, 170, -226, 120, -150, 110, -130, 56, -50, 50, -20, 110, -40, 180, -110, 166), paper.Lighter(0.2f), Mass);
        ink.Fill(Form.Oval(-220, 142, 7, 5), Palette.Ink);
        for (int i = 0; i < 4; i++)
            ink.Paint(Form.Poly(-20 + i * 6, 90 + i * 26, 50 + i * 5, 84 + i * 30, -24 + i * 6, 116 + i * 26), i % 2 == 0 ? Brick : Ochre, Detail);
        Eyes(ink, b, -98, 104, 25, paper, Brick);
    }

    /// <summary>
    /// Gives crease i, counted from the tail end. Up to 5 the points step left by 52 and zigzag
    /// between y 290 and 314; after that they climb by 42 and zigzag between x -74 and -100. So
    /// Fold(5) is -64, 314 and Fold(6) is -74, 248. PaperDragon asks for 0 to 9.
    /// </summary>
    private static SKPoint Fold(int i) => i <= 5 ? new(196 - i * 52, 290 + i % 2 * 24) : new(-74 - i % 2 * 26, 290 - (i - 5) * 42);

    /// <summary>Monster 1134: "Sneezing Siegfried".</summary>
    public static void Sneezer(Ink ink, Beast b)
    {
        Tone hide = Hex(0x70A070), belly = Hex(0xECD8A0);
        using var _ = Standing(ink, 200);
        ink.Paint(Form.Ribbon(Form.Line(80, 380, 180, 440, 236, 380, 200, 310).Resample(24), t => 46 * (1.04f - t)), hide, Mass);
        using (ink.Posed(90, 290, 20))
            ink.Wing(hide.Darker(0.35f), 130);
        ink.Paint(Form.Blob(-40, 230, 60, 200, 130, 280, 130, 400, 50, 456, -60, 446, -90, 350), hide, Mass);
        ink.Fill(Form.Blob(-60, 270, 0, 290, 20, 360, -10, 430, -60, 420, -80, 350), belly.Base);
        foreach (int side in Sides)
            ink.Paw(20 + side * 62, 472, 84, hide, Bone);
        // Out of the nose, and not into the sleeve.
        using (ink.Posed(-146, 250, -104))
            ink.Flames(0, 0, 100, 130);
        ink.Paint(Form.Blob(-170, 220, -150, 150, -60, 110, 20, 96, 80, 150, 76, 230, 10, 280, -90, 286, -156, 268), hide, Mass);
        foreach (int side in Sides)
            ink.Horn(Form.Line(20 + side * 34, 110, 54 + side * 36, 70, 60 + side * 36, 30), 14, Ochre, 2);
        ink.Paint(Form.Oval(-146, 204, 46, 41), Brick, Detail);
        ink.Fill(Form.Oval(-160, 212, 9, 12), Palette.Ink);
        // The temper is set to Worried on a copy, whatever b holds; Wear still gets b itself.
        Eyes(ink, b with { Temper = Temper.Worried }, -34, 166, 30, hide, Ochre);
        ink.Maw(Form.Oval(-56, 246, 38, 21), 3, 0, 13);
        ink.Paint(Form.Blob(-60, 290, -60, 290, 20, 300, 90, 250, 90, 250, 104, 290, 20, 340, -60, 326), Royal, Detail);
        ink.Paint(Form.Blob(10, 316, 10, 316, 56, 310, 70, 396, 70, 396, 24, 400), Royal, Detail);
        ink.Limb(hide, 24, 17, 2, 70, 300, 60, 370, -20, 350);
        // The handkerchief goes between arm and hand, so that the hand seems to hold it.
        ink.Paint(Form.Poly(-90, 300, -10, 316, -24, 400, -80, 380).Wobble(2, 6, 26), Cream, Detail);
        ink.Hand(-24, 344, 36, hide, 20, Bone);
        Wear(ink, b, 20, 100, 0.85f);
    }

    /// <summary>Monster 1132: "Goldbelly".</summary>
    public static void Goldbelly(Ink ink, Beast b)
    {
        Tone hide = Hex(0xA05878);
        using var _ = Standing(ink, 220);
        foreach (int side in Sides)
            using (ink.Posed(side * 90, 250, side * 10, side, 1))
                ink.Wing(hide.Darker(0.35f), 130);
        ink.Paint(Form.Ribbon(Form.Line(110, 420, 200, 450, 246, 400, 230, 340).Resample(24), t => 34 * (1.05f - t)), hide, Mass);
        ink.Paint(Form.Oval(0, 332, 186, 134), hide, Mass);
        var paunch = Form.Oval(-10, 344, 146, 112);
        ink.Metal(paunch, Gold, Mass);
        // The belly outline serves twice: at full size for the metal and shrunk by 18 for the
        // scales, which leaves a plain rim.
        ink.Scales(paunch.Grow(-18), 40, Gold);
        foreach (var (x, y) in new[] { (-80f, 300f), (40f, 280f), (70f, 380f), (-30f, 410f) })
            ink.Gem(x, y, 15, x < 0 ? Brick : Arcane);
        foreach (int side in Sides)
        {
            ink.Paw(side * 126, 472, 96, hide, Bone);
            ink.Limb(hide, 24, 19, 2, side * 120, 230, side * 176, 290, side * 110, 330);
            // No pose is flipped here, so the angle does the mirroring: 180 - (-10) is 190.
            ink.Hand(side * 104, 332, 40, hide, side < 0 ? -10 : 190, Bone);
            ink.Horn(Form.Line(side * 50, 90, side * 96, 60, side * 96, 14), 16, Ochre, 2);
        }
        ink.Paint(Form.Blob(-110, 170, -90, 96, 0, 66, 90, 96, 106, 170, 70, 230, -20, 244, -90, 222), hide, Mass);
        ink.Paint(Form.Oval(-24, 196, 76, 36), hide.Lighter(0.4f), Detail);
        Nostrils(ink, -24, 184, 26, 7, 6);
        Eyes(ink, b, -8, 134, 30, hide, Ochre);
        ink.Stroke(Form.Line(-74, 206, -24, 218, 30, 202), 6, null, 0.6f, 0.6f);
        Wear(ink, b, 0, 78, 0.9f);
    }

    /// <summary>
    /// Paints a long-tongued lizard from the side, in one of two skins chosen by b.Pick. The tongue
    /// is laid over the body and the head over the tongue's root, so those three must keep their
    /// order.
    /// </summary>
    public static void Chameleon(Ink ink, Beast b)
    {
        Tone skin = b.Pick(Hex(0x74A054), Hex(0x5C9C88));
        using var _ = Standing(ink, 200);
        ink.Paint(Form.Ribbon(Form.Line(120, 330, 196, 300, 232, 370, 190, 420, 146, 390, 164, 352, 190, 368).Resample(40), t => 26 - 17 * t),
            skin, Mass);
        foreach (var (x, shade) in new[] { (84f, 0.35f), (-70f, 0.35f), (40f, 0f), (-114f, 0f) })
        {
            ink.Limb(skin.Darker(shade), 24, 14, 2, x, 350, x + 36, 400, x, 452);
            ink.Paw(x - 6, 470, 44, skin.Darker(shade), null, 2);
        }
        var body = Form.Blob(-140, 300, -90, 230, 0, 180, 96, 220, 150, 310, 110, 386, 0, 410, -110, 386);
        // The predicate accepts points with y under 290, so the tufts run along the back and the
        // belly stays smooth.
        ink.Paint(body.Tufts(2, 24, 11, 0, -1, p => p.Y < 290), skin, Mass);
        using (ink.Within(body))
            for (int i = 0; i < 4; i++)
                ink.Stroke(Form.Line(-70 + i * 52, 190, -50 + i * 52, 290, -70 + i * 52, 380), 17, i % 2 == 0 ? Ochre : Teal, 0.6f, 0.3f);
        Tone tongue = Rose;
        ink.Limb(tongue, 11, 9, 0, -140, 286, -190, 300, -226, 270);
        // The prongs leave the tip of the tongue together, near -224, 270, and spread to y 216,
        // 262 and 302, which turns it into a fork.
        foreach (float y in new[] { -46f, 0, 40 })
            ink.Horn(Form.Line(-224, 270, -248, 270 + y * 0.7f, -292, 262 + y), 9, Steel, 0);
        ink.Paint(Form.Blob(-196, 274, -160, 214, -110, 176, -40, 90, -40, 90, -20, 220, -50, 300, -120, 322), skin.Lighter(0.15f), Mass);
        ink.Stroke(Form.Line(-190, 276, -130, 288, -70, 262), 7, null, 0.7f, 0.4f);
        ink.Paint(Form.Oval(-104, 218, 50, 47), skin.Lighter(0.4f), Detail);
        b.Eye(ink, -110, 216, 29, skin, Brick, 1, 0.24f);
        Brows(ink, b, -144, 214, 24, Palette.Ink);
        Wear(ink, b, -70, 150, 0.8f);
    }

    /// <summary>Monster 575: "Tyrant Doris".</summary>
    public static void Tyrannosaur(Ink ink, Beast b)
    {
        Tone hide = Hex(0x7C9C64), belly = Hex(0xE4D4A0);
        using var _ = Standing(ink, 200);
        ink.Paint(Form.Ribbon(Form.Line(40, 350, 150, 420, 230, 380, 250, 290).Resample(26), t => 62 * (1.02f - t)), hide, Mass);
        ink.Limb(hide.Darker(0.3f), 52, 24, 2, 0, 360, -50, 410, -20, 456);
        ink.Paw(-30, 470, 80, hide.Darker(0.3f), Bone);
        ink.Paint(Form.Blob(-70, 220, 40, 180, 120, 260, 130, 360, 60, 430, -50, 420, -100, 330), hide, Mass);
        ink.Fill(Form.Blob(-78, 250, -20, 260, 10, 330, -20, 410, -60, 400, -94, 330), belly.Base);
        ink.Limb(hide, 60, 27, 3, 84, 370, 50, 424, 90, 458);
        ink.Paw(78, 472, 92, hide, Bone);
        foreach (var (x, y) in new[] { (-70f, 290f), (20f, 304f) })
        {
            ink.Limb(hide, 15, 10, 0, x, y, x - 34, y + 26, x - 58, y + 8);
            ink.Hand(x - 62, y + 2, 22, hide, 40, Bone, 2);
        }
        // Seven beads hang in half a sine wave: 0.52 is about a sixth of pi, so y goes from 234 at
        // the first to 264 at the fourth and back to about 235 at the last.
        for (int i = 0; i < 7; i++)
            ink.Rivet(-84 + i * 27, 234 + MathF.Sin(i * 0.52f) * 30, 14, Cream);
        ink.Maw(Form.Blob(-206, 172, -206, 172, -90, 156, 30, 150, 30, 150, 0, 226, -100, 238, -190, 224), 9, 7, 30, 6);
        ink.Paint(Form.Blob(-200, 220, -200, 220, -100, 214, 10, 190, 50, 170, 40, 236, -40, 262, -150, 258), hide.Darker(0.1f), Detail);
        ink.Paint(Form.Blob(-222, 150, -206, 92, -130, 84, -90, 36, 10, 26, 76, 80, 84, 160, 40, 196, -20, 168, -120, 176, -206, 180), hide, Mass);
        ink.Fill(Form.Oval(-196, 116, 8, 6), Palette.Ink);
        Eyes(ink, b, -56, 92, 27, hide, Ochre);
        Wear(ink, b, -20, 38, 0.95f);
    }

    /// <summary>Monsters 208 and 1138: "The Guild's Old Dragon" and "Great-Great-Grandfather".</summary>
    public static void OldWyrm(Ink ink, Beast b) => Wyrm(ink, b, isBrooding: false);

    /// <summary>Monster 609: "Grandmother Dragon".</summary>
    public static void BroodingWyrm(Ink ink, Beast b) => Wyrm(ink, b, isBrooding: true);

    /// <summary>
    /// Both old dragons are painted here. isBrooding decides one thing, what is laid over the
    /// finished head: two eggs or a long beard. The hide is left to b.Pick, whichever caller it
    /// was.
    /// </summary>
    private static void Wyrm(Ink ink, Beast b, bool isBrooding)
    {
        Tone hide = b.Pick(Hex(0x74845C), Hex(0x8C6478), Hex(0x6484A0), Hex(0x9C7048)), belly = Hex(0xE0CC9C);
        using var _ = Standing(ink, 236);
        using (ink.Posed(76, 280, 24, 1, 0.9f))
            ink.Wing(hide.Darker(0.3f), 150);
        var back = Form.Blob(-60, 400, -70, 300, 10, 210, 120, 200, 206, 280, 226, 400, 190, 460, 0, 464);
        for (int i = 0; i < 6; i++)
        {
            // The six spikes follow the arch of the back: y is about 230 for the first, 186 for
            // the third and 235 for the last. Each is turned about its own centre, from -24 to 36.
            // The back is painted next and hides their bases.
            var (x, y) = (-40 + i * 46, 250 - MathF.Sin((i + 0.6f) * 0.52f) * 66);
            ink.Paint(Form.Poly(x - 21, y + 34, x + 4, y - 34, x + 26, y + 34).Turn(-24 + i * 12, x, y), Ochre, Detail);
        }
        ink.Paint(back, hide, Mass);
        ink.Scales(Form.Oval(110, 300, 74, 50), 26, hide);
        ink.Paint(Form.Ribbon(Form.Line(200, 380, 236, 440, 130, 452, 30, 440, -40, 456).Resample(30), t => 42 - 34 * t), hide.Lighter(0.1f), Mass);
        ink.Paint(Form.Poly(-70, 452, -30, 424, -24, 470), Ochre, Detail);
        ink.Limb(hide, 34, 26, 2, -20, 400, -70, 440, -120, 448);
        ink.Paw(-140, 470, 80, hide, Bone);
        foreach (int side in Sides)
            ink.Horn(Form.Line(-60 + side * 34, 216, -20 + side * 44, 160, 24 + side * 42, 150), 17, Bone, 3);
        ink.Paint(Form.Blob(-236, 370, -226, 326, -160, 316, -120, 240, -40, 210, 20, 250, 30, 340, -20, 400, -120, 420, -216, 412), hide, Mass);
        if (isBrooding)
            foreach (var (x, size) in new[] { (40f, 0.46f), (-30f, 0.58f) })
                Put(ink, Belongings.Egg, x, 478, size, x * 0.2f);
        else
            ink.Paint(Form.Blob(-216, 396, -120, 400, -30, 384, 10, 350, -10, 410, -60, 470, -60, 470, -100, 436, -130, 476, -130, 476, -160, 430),
                Cream, Detail);
        ink.Stroke(Form.Line(-220, 384, -130, 392, -40, 366), 7, null, 0.7f, 0.4f);
        foreach (float x in new[] { -214f, -186 })
            ink.Fill(Form.Oval(x, 342, 7, 6), Palette.Ink);
        Puff(ink, -226, 286, 20, Cream);
        Eyes(ink, b, -80, 288, 31, hide, Ochre);
        Wear(ink, b, -50, 222, 0.95f);
    }

    /// <summary>Monster 1130: "Little Huff".</summary>
    public static void Whelp(Ink ink, Beast b)
    {
        Tone hide = b.Pick(Hex(0x8C74B0), Hex(0x7CA060)), belly = Hex(0xF0DCA8);
        using var _ = Standing(ink, 140);
        ink.Paint(Form.Ribbon(Form.Line(60, 420, 140, 440, 170, 390, 150, 350).Resample(20), t => 30 * (1.1f - t)), hide, Mass);
        foreach (int side in Sides)
            using (ink.Posed(side * 80, 350, side * 16, side, 1))
                ink.Wing(hide.Darker(0.35f), 120);
        ink.Paint(Form.Oval(0, 390, 100, 76), hide, Mass);
        ink.Fill(Form.Oval(-10, 402, 62, 54), belly.Base);
        foreach (int side in Sides)
        {
            ink.Paw(side * 56, 472, 62, hide, Bone);
            ink.Limb(hide, 17, 14, 0, side * 70, 350, side * 104, 372, side * 66, 388);
            ink.Horn(Form.Line(side * 104, 150, side * 136, 116, side * 128, 74), 19, Ochre, 2);
        }
        // The head is wider than the body, 308 against 200, and goes on after the horns so that it
        // covers their roots.
        ink.Paint(Form.Blob(-154, 230, -120, 130, 0, 96, 124, 132, 154, 230, 110, 320, 0, 344, -120, 322), hide, Mass);
        ink.Paint(Form.Oval(-24, 284, 92, 46), hide.Lighter(0.5f), Detail);
        Nostrils(ink, -24, 264, 30, 8, 6);
        Eyes(ink, b, -12, 206, 42, hide, Brick);
        ink.Maw(Form.Oval(-26, 300, 30, 17), 2, 0, 12);
        // The second puff is higher, further left and larger, so the smoke seems to drift away
        // from the mouth.
        foreach (var (x, y, r) in new[] { (-176f, 300f, 19f), (-212f, 268f, 26f) })
            Puff(ink, x, y, r, Slate);
        Wear(ink, b, 0, 110, 0.85f);
    }
}
