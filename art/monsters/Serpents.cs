/*
 * Paints six reptile and frog monsters, one public method each, straight onto the Ink the caller
 * hands in. Nothing is kept between calls: Fold and Pretzel work out points from their arguments
 * alone. Each picture is built from back to front, so the order of statements decides what hides
 * what. Poses are opened with using and undone when their scope ends, so coordinates count from
 * the innermost pose still open. Where Wear is called it comes last, on top of the finished
 * figure.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>Scaly kin, caught at a bad moment.</summary>
internal static class Serpents
{
    /// <summary>He only wanted to see his own tail from the front.</summary>
    public static void Knot(Ink ink, Beast b)
    {
        Tone skin = Hex(0xC09848);
        using var _ = Standing(ink, 190);
        // The width falls from 27 * 1.03, about 27.8, at the body to about 0.8 at the tip, so the
        // tail begins as thick as the coils and never shrinks to nothing.
        ink.Paint(Form.Ribbon(Form.Line(20, 156, 90, 120, 150, 140, 190, 100).Resample(16), t => 27 * (1.03f - t)), skin, Detail);
        // It goes under and over in turn: first what lies below.
        foreach (int i in new[] { 1, 3, 5, 0, 2, 4 })
        {
            // Six pieces of a third of pi make up the loop. Pieces 1, 3 and 5 are painted first,
            // so 0, 2 and 4 lie over them at the crossings.
            const float Third = MathF.PI / 3;
            // The limits leave the loop open at the top, where tail and neck go off: piece 0
            // starts at pi + 0.2 and piece 5 ends at pi + 5.9 instead of pi + 6.28.
            float from = MathF.PI + Math.Max(i * Third, 0.2f), to = MathF.PI + Math.Min((i + 1) * Third, 5.9f);
            // The extra 0.02 at both ends makes neighbours overlap, so no gap shows at a seam.
            var piece = Pretzel(from - 0.02f, to + 0.02f);
            ink.Paint(Form.Ribbon(piece, _ => 27), skin, Mass);
            // Five marks, at 0.1 to 0.9 of the piece, so none sits on a seam. They are painted
            // along with their piece, so a coil that comes later covers them too.
            for (float t = 0.1f; t < 1; t += 0.2f)
            {
                var (at, angle) = piece.Along(t);
                ink.Fill(Form.Poly(0, -13, 10, 0, 0, 13, -10, 0).Turn(angle, 0, 0).Move(at.X, at.Y + 8), Fade(skin.Dark, 0.7f));
            }
        }
        ink.Limb(skin, 27, 27, 0, -30, 160, -56, 140, -46, 100);
        // Everything from the tongue to Wear is lifted by 40 together. The neck was painted before
        // this pose, and the head hides its upper end.
        using var head = ink.Posed(0, -40);
        ink.Limb(Brick, 5, 4, 0, -130, 150, -170, 170, -196, 156);
        ink.Paint(Form.Blob(-150, 130, -100, 70, -20, 50, 50, 90, 44, 150, -30, 180, -120, 172), skin.Lighter(0.15f), Mass);
        Eyes(ink, b, -34, 96, 29, skin, Brick);
        ink.Stroke(Form.Line(-140, 150, -80, 148, -20, 160), 6, null, 0.7f, 0.4f);
        Wear(ink, b, 4, 60, 0.85f);
    }

    /// <summary>A piece of the line that a pretzel follows.</summary>
    private static Form Pretzel(float from, float to) => Form.Of([.. Enumerable.Range(0, 25).Select(i => from + (to - from) * i / 24)
        .Select(t => new SKPoint((MathF.Sin(t) + 2 * MathF.Sin(2 * t)) * 62, 316 + (MathF.Cos(t) - 2 * MathF.Cos(2 * t)) * 56))], false);

    /// <summary>Paragraph by paragraph he gets longer, and nobody has ever reached the end.</summary>
    public static void PaperDragon(Ink ink, Beast b)
    {
        Tone paper = Parchment;
        using var _ = Standing(ink, 210);
        // The far legs, at 174 and 10, come first and are darkened. The test below compares floats
        // exactly, so a position changed here must be changed there as well.
        foreach (float x in new[] { 174f, 10, 130, -40 })
        {
            Tone leg = ((Tone)Brick).Darker(x is 174 or 10 ? 0.35f : 0);
            ink.Limb(leg, 14, 11, 0, x, 400, x + 8, 430, x, 456);
            ink.Paw(x - 8, 470, 52, leg, Gold);
        }
        ink.Paint(Form.Poly(190, 340, 236, 270, 226, 230, 256, 262, 248, 330, 206, 392), Brick, Detail);
        // He is folded like a leaflet, and printed on every side.
        for (int i = 0; i < 9; i++)
        {
            // Nine leaves need the ten folds 0 to 9; each leaf starts where the last one ended,
            // which keeps the strip joined.
            var (from, to) = (Fold(i), Fold(i + 1));
            bool isNeck = i >= 5;
            // Body leaves hang 124 straight down. Neck leaves reach 76 to the right instead,
            // because from fold 5 on the line climbs.
            SKPoint side = isNeck ? new(76, 26) : new(0, 124);
            var leaf = Form.Poly(from.X, from.Y, to.X, to.Y, to.X + side.X, to.Y + side.Y, from.X + side.X, from.Y + side.Y);
            ink.Paint(leaf, paper.Darker(i % 2 == 0 ? 0 : 0.35f), Detail);
            // Six lines of print, 18 apart, on body leaves only. They stop 9 short of both folds,
            // and the 0.84 and 0.16 mix of the two heights makes them slope with the paper.
            for (float y = 18; y < 110 && !isNeck; y += 18)
                ink.Stroke(Form.Line(from.X - 9, from.Y * 0.84f + to.Y * 0.16f + y, to.X + 9, from.Y * 0.16f + to.Y * 0.84f + y), 4, InkSoft,
                    0.8f, 0.6f);
        }
        ink.Horn(Form.Line(-60, 70, -10, 30, 40, 40), 15, Gold, 3);
        ink.Horn(Form.Line(-110, 60, -90, 10, -50, -4), 13, Gold, 3);
        ink.Maw(Form.Blob(-230, 170, -230, 170, -140, 160, -50, 170, -50, 170, -70, 214, -160, 226), 6, 5, 19);
        // Painted after the mouth, so that the upper jaw covers its top edge.
        ink.Paint(Form.Poly(-244, 170, -226, 120, -150, 110, -130, 56, -50, 50, -20, 110, -40, 180, -110, 166), paper.Lighter(0.2f), Mass);
        ink.Fill(Form.Oval(-220, 142, 7, 5), Palette.Ink);
        // Each spike starts 26 lower than the one before, which is just the height of its base (90
        // to 116), so they follow on without a gap.
        for (int i = 0; i < 4; i++)
            ink.Paint(Form.Poly(-20 + i * 6, 90 + i * 26, 50 + i * 5, 84 + i * 30, -24 + i * 6, 116 + i * 26), i % 2 == 0 ? Brick : Ochre, Detail);
        Eyes(ink, b, -98, 104, 25, paper, Brick);
    }

    /// <summary>
    /// Up to 5 the folds run left in steps of 52, with odd ones 24 lower: fold 1 is (144, 314).
    /// After that they climb by 42, with odd ones 26 further left: fold 7 is (-100, 206).
    /// </summary>
    private static SKPoint Fold(int i) => i <= 5 ? new(196 - i * 52, 290 + i % 2 * 24) : new(-74 - i % 2 * 26, 290 - (i - 5) * 42);

    /// <summary>The village has moved twice on his account. He always says sorry.</summary>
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
        // The head comes after the flames and, with the nose, hides the place where they begin.
        ink.Paint(Form.Blob(-170, 220, -150, 150, -60, 110, 20, 96, 80, 150, 76, 230, 10, 280, -90, 286, -156, 268), hide, Mass);
        foreach (int side in Sides)
            ink.Horn(Form.Line(20 + side * 34, 110, 54 + side * 36, 70, 60 + side * 36, 30), 14, Ochre, 2);
        ink.Paint(Form.Oval(-146, 204, 46, 41), Brick, Detail);
        ink.Fill(Form.Oval(-160, 212, 9, 12), Palette.Ink);
        // The with expression makes a worried copy for the eyes alone; b itself is unchanged, and
        // Wear still gets it as it came.
        Eyes(ink, b with { Temper = Temper.Worried }, -34, 166, 30, hide, Ochre);
        ink.Maw(Form.Oval(-56, 246, 38, 21), 3, 0, 13);
        ink.Paint(Form.Blob(-60, 290, -60, 290, 20, 300, 90, 250, 90, 250, 104, 290, 20, 340, -60, 326), Royal, Detail);
        ink.Paint(Form.Blob(10, 316, 10, 316, 56, 310, 70, 396, 70, 396, 24, 400), Royal, Detail);
        ink.Limb(hide, 24, 17, 2, 70, 300, 60, 370, -20, 350);
        // Arm, cloth, hand: in this order the fingers lie over the cloth and seem to hold it.
        ink.Paint(Form.Poly(-90, 300, -10, 316, -24, 400, -80, 380).Wobble(2, 6, 26), Cream, Detail);
        ink.Hand(-24, 344, 36, hide, 20, Bone);
        Wear(ink, b, 20, 100, 0.85f);
    }

    /// <summary>It all went to the middle.</summary>
    public static void Goldbelly(Ink ink, Beast b)
    {
        Tone hide = Hex(0xA05878);
        using var _ = Standing(ink, 220);
        // Passing side as the horizontal scale mirrors the wing, so one drawing serves for both.
        foreach (int side in Sides)
            using (ink.Posed(side * 90, 250, side * 10, side, 1))
                ink.Wing(hide.Darker(0.35f), 130);
        ink.Paint(Form.Ribbon(Form.Line(110, 420, 200, 450, 246, 400, 230, 340).Resample(24), t => 34 * (1.05f - t)), hide, Mass);
        ink.Paint(Form.Oval(0, 332, 186, 134), hide, Mass);
        var paunch = Form.Oval(-10, 344, 146, 112);
        ink.Metal(paunch, Gold, Mass);
        // Shrinking the same oval by 18 keeps the scales off the rim of the metal.
        ink.Scales(paunch.Grow(-18), 40, Gold);
        foreach (var (x, y) in new[] { (-80f, 300f), (40f, 280f), (70f, 380f), (-30f, 410f) })
            ink.Gem(x, y, 15, x < 0 ? Brick : Arcane);
        // Paws and hands go on after the belly so that they rest against it, while the horns must
        // come before the head, which covers their roots.
        foreach (int side in Sides)
        {
            ink.Paw(side * 126, 472, 96, hide, Bone);
            ink.Limb(hide, 24, 19, 2, side * 120, 230, side * 176, 290, side * 110, 330);
            ink.Hand(side * 104, 332, 40, hide, side < 0 ? -10 : 190, Bone);
            ink.Horn(Form.Line(side * 50, 90, side * 96, 60, side * 96, 14), 16, Ochre, 2);
        }
        ink.Paint(Form.Blob(-110, 170, -90, 96, 0, 66, 90, 96, 106, 170, 70, 230, -20, 244, -90, 222), hide, Mass);
        ink.Paint(Form.Oval(-24, 196, 76, 36), hide.Lighter(0.4f), Detail);
        foreach (int side in Sides)
            ink.Fill(Form.Oval(-24 + side * 26, 184, 7, 6), Palette.Ink);
        Eyes(ink, b, -8, 134, 30, hide, Ochre);
        ink.Stroke(Form.Line(-74, 206, -24, 218, 30, 202), 6, null, 0.6f, 0.6f);
        Wear(ink, b, 0, 78, 0.9f);
    }

    /// <summary>Nobody has measured how far he jumps. They were under it.</summary>
    public static void Leaper(Ink ink, Beast b)
    {
        Tone skin = b.Pick(Hex(0x6CA05C), Hex(0xB07C48)), belly = Hex(0xE8DCA4);
        // Laid down before any pose, in plain canvas coordinates, so the shadow stays on the
        // ground and does not tilt with the body.
        ink.CastShadow(262, 470, 150, 18, 0.4f);
        using var _ = ink.Posed(256, 0);
        // The far leg is 24 higher and darker, the near one 16 lower and plain; far comes first so
        // that the near one overlaps it. The arms below work the same way.
        foreach (var (dy, shade) in new[] { (-24f, 0.35f), (16f, 0f) })
        {
            ink.Limb(skin.Darker(shade), 38, 15, 3, 80, 280 + dy, 180, 240 + dy, 150, 340 + dy, 236, 386 + dy);
            for (int toe = -1; toe <= 1; toe++)
                ink.Limb(skin.Darker(shade), 9, 12, 0, 230, 386 + dy, 256 + toe * 3, 402 + dy + toe * 21);
        }
        foreach (var (dy, shade) in new[] { (-40f, 0.3f), (20f, 0f) })
        {
            ink.Limb(skin.Darker(shade), 21, 14, 2, -110, 250 + dy, -176, 260 + dy, -226, 210 + dy);
            ink.Hand(-232, 196 + dy, 34, skin.Darker(shade), 50);
        }
        // Only what follows is tilted by 18. The limbs above keep upright coordinates, so changing
        // this pose means fitting them to the trunk again.
        using var flight = ink.Posed(0, 220, 18);
        ink.Paint(Form.Blob(-186, 0, -150, -90, -40, -116, 80, -80, 140, 10, 110, 80, 0, 104, -130, 84), skin, Mass);
        ink.Fill(Form.Blob(-168, 30, -60, 50, 70, 40, 120, 30, 96, 76, 0, 96, -120, 78), belly.Base);
        ink.Spots(Form.Blob(20, -70, 90, -40, 110, 10, 40, 0), 6, 12, skin.Dark);
        // The lid is drawn from the eye's own radius, 39 by 37.8 for a radius of 30, so it keeps a
        // rim around the eye if the radius changes.
        foreach (var (x, radius, side) in new[] { (-132f, 30f, -1), (-44f, 37f, 1) })
        {
            ink.Paint(Form.Oval(x, -100, radius * 1.3f, radius * 1.26f), skin, Mass);
            b.Eye(ink, x - 4, -104, radius, skin, Ochre, side, 0.24f, 6, true);
        }
        ink.Maw(Form.Blob(-182, -14, -182, -14, -100, -8, 20, -20, 20, -20, -30, 40, -120, 46), 0, 0, 0);
        Wear(ink, b, -84, -134, 0.9f);
    }

    /// <summary>He has stood like this since Tuesday. Nobody knows which one.</summary>
    public static void OneLegged(Ink ink, Beast b)
    {
        Tone skin = Hex(0x7C9C4C), belly = Hex(0xE4D8A0);
        using var _ = Standing(ink, 110);
        ink.Limb(skin, 30, 15, 2, 20, 330, 46, 390, 10, 452);
        ink.Paint(Form.Blob(60, 472, 60, 472, 40, 440, -10, 446, -76, 472, -76, 472), skin, Detail);
        ink.Limb(skin.Darker(0.25f), 32, 16, 2, -40, 330, -130, 330, -90, 400);
        ink.Paint(Form.Blob(-80, 380, -70, 420, -110, 452, -130, 430, -110, 400), skin.Darker(0.25f), Detail);
        foreach (int side in Sides)
        {
            ink.Limb(skin.Darker(side < 0 ? 0.2f : 0), 19, 13, 2, side * 90, 220, side * 160, 180, side * 196, 100);
            ink.Hand(side * 204, 92, 36, skin, side < 0 ? -20 : 200);
        }
        // The trunk is painted over the upper ends of both legs and arms, which hides where they
        // join.
        ink.Paint(Form.Blob(-110, 200, 0, 150, 110, 200, 120, 290, 70, 366, -70, 366, -120, 290), skin, Mass);
        ink.Fill(Form.Oval(-8, 300, 84, 54), belly.Base);
        ink.Paint(Form.Ribbon(Form.Line(-104, 330, 0, 354, 104, 330), _ => 13), Soot, Detail);
        foreach (var (x, radius, side) in new[] { (-60f, 34f, -1), (48f, 40f, 1) })
        {
            ink.Paint(Form.Oval(x, 130, radius * 1.3f, radius * 1.26f), skin, Mass);
            b.Eye(ink, x - 4, 128, radius, skin, Ochre, side, 0.3f, 6, true);
        }
        ink.Maw(Form.Blob(-98, 206, -98, 206, 0, 216, 98, 200, 98, 200, 50, 246, -50, 250), 0, 0, 0);
        Wear(ink, b, -2, 110, 1.05f);
    }
}
