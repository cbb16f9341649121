/*
 * Paints five farm animals, one method for each, on a ground at y 470 and looking to the left. A
 * method takes its colours from the Beast, casts the shadow, and then paints from back to front,
 * so the order of its statements decides which part hides another. Where limbs come in pairs, the
 * far one is painted first and in a darker tone. The Beast also draws the eyes once the head is
 * there to carry them. The methods do not call one another and share nothing but three finishes,
 * so one animal can be changed without touching the rest.
 */
namespace VantorGames.Art.Monsters;

/// <summary>Animals that have left their farm.</summary>
internal static class Farmyard
{
    /// <summary>
    /// Full goes on the bodies, Half on middling parts and Fine on small ones, with the first three
    /// numbers falling in that order. Heads build a Finish of their own in place, so a change here
    /// does not reach them.
    /// </summary>
    private static readonly Finish Full = new(6, 30, 7, 0.5f), Half = new(5.5f, 14, 4, 0), Fine = new(4.6f, 7, 3, 0);

    public static void Rooster(Ink ink, Beast b)
    {
        Tone feather = b.Pick(Palette.Hex(0xB4562E), Palette.Hex(0xE2D6C0), Palette.Hex(0x54505E), Palette.Hex(0xC8963C)),
            tail = b.Other(Palette.Fir, Palette.Royal, Palette.Wine, Palette.Plum), leg = Palette.Ochre;
        ink.CastShadow(262, 470, 150, 20, 0.55f);
        // The six tail feathers start at one point and fan out downwards: the tip's y goes from
        // 150 at i = 0 to 380 at i = 5. The width follows a sine whose angle runs from 0.25 to
        // 3.10, just short of pi, so it swells to 27 near the middle and stays above zero at both
        // ends.
        for (int i = 0; i < 6; i++)
            ink.Paint(Form.Ribbon(Form.Line(336, 310, 372 + i * 14, 190 + i * 8, 420 + i * 13, 104 + i * 34, 496, 150 + i * 46).Resample(22),
                t => 27 * MathF.Sin(0.25f + t * 2.85f)), i % 2 == 0 ? tail : tail.Lighter(0.25f), Half);
        foreach (var (x, d) in new[] { (226f, 0.3f), (310f, 0f) })
        {
            ink.Limb(leg.Darker(d), 15, 11, 0, x, 390, x + 10, 424, x, 460);
            // Three toes end at x - 60, x - 34 and x - 8, spread forward from the same ankle. The
            // 1.2 in the width keeps the tip at 1.8 instead of letting it shrink to nothing.
            for (int i = -1; i <= 1; i++)
                ink.Paint(Form.Ribbon(Form.Line(x, 458, x - 34 + i * 26, 470), t => 9 * (1.2f - t)), leg.Darker(d), Fine);
            ink.Horn(Form.Line(x + 8, 440, x + 30, 432, x + 40, 414), 8, Palette.Bone, 0);
        }
        // The test given to Tufts picks out the points below y 330, which is the belly, since y
        // grows downwards.
        ink.Paint(Form.Blob(146, 280, 190, 208, 290, 196, 372, 250, 392, 320, 346, 396, 250, 412, 170, 376)
            .Tufts(b.Variant, 40, 10, 0.5f, 0.5f, p => p.Y > 330), feather, Full);
        // Points written twice in a row, like 420, 360 here, mark the tips and corners of an
        // outline. They recur in beaks, ears and feet, so do not tidy them away as duplicates.
        ink.Paint(Form.Blob(236, 262, 310, 246, 370, 290, 420, 360, 420, 360, 360, 350, 366, 380, 366, 380, 300, 364, 262, 340),
            feather.Darker(0.3f), Half);
        ink.Paint(Form.Blob(150, 290, 128, 190, 150, 110, 214, 84, 262, 120, 258, 220, 250, 320, 180, 336)
            .Tufts(b.Variant + 2, 36, 18, 0, 0.9f, p => p.Y > 250), feather.Lighter(0.25f), new(6, 22, 6, 0.4f));
        // The comb has four lobes, 26 apart. i % 2 * 14 is worked out before the subtraction, so
        // lobes 1 and 3 stand 14 higher than 0 and 2.
        for (int i = 0; i < 4; i++)
            ink.Paint(Form.Blob(166 + i * 26, 100, 160 + i * 26, 60 - i % 2 * 14, 184 + i * 26, 44 - i % 2 * 14, 200 + i * 26, 96),
                Palette.Hex(0xC83C34), Half);
        // The mouth goes down first, and the two halves of the beak then cover its upper and lower
        // edges, which leaves a dark gap between them.
        ink.Maw(Form.Blob(56, 176, 56, 176, 110, 168, 160, 166, 160, 166, 150, 200, 100, 204), 0, 0, 0);
        ink.Paint(Form.Blob(40, 172, 40, 172, 90, 134, 160, 130, 160, 130, 170, 170, 170, 170, 100, 164), leg, Half);
        ink.Paint(Form.Blob(70, 206, 70, 206, 110, 188, 160, 184, 160, 184, 150, 212, 110, 220), leg.Darker(0.2f), Fine);
        ink.Paint(Form.Blob(126, 214, 166, 206, 170, 260, 146, 284, 122, 258), Palette.Hex(0xC83C34), Half);
        b.Eye(ink, 160, 132, 16, feather, Palette.Brick, -1, 0.28f, 18);
        b.Eye(ink, 216, 130, 22, feather, Palette.Brick, 1, 0.28f, 18);
    }

    public static void Hare(Ink ink, Beast b)
    {
        Tone fur = b.Pick(Palette.Hex(0xE8E0D2), Palette.Hex(0xA88A68), Palette.Hex(0x6E6A78), Palette.Hex(0xC8A084)),
            vest = b.Other(Palette.Denim, Palette.Brick, Palette.Fir);
        ink.CastShadow(262, 470, 150, 22, 0.5f);
        // The tail and the far arm come before the body, which hides where they join it. The near
        // arm has to wait until the end of the method for the opposite reason.
        ink.Paint(Form.Oval(388, 404, 44, 42).Tufts(b.Variant, 20, 10), SKColors.White, Half);
        ink.Limb(fur.Darker(0.2f), 27, 19, 3, 190, 296, 130, 300, 106, 350);
        ink.Hand(98, 360, 34, fur.Darker(0.15f), -60);
        foreach (var (x, y, lean, d) in new[] { (206f, 130f, -50f, 0.2f), (288f, 124f, 34f, 0f) })
        {
            // The lean moves the tip by its full amount and the middle of the ear by about half,
            // so the ear bends instead of slanting. With x = 206 and a lean of -50, the tip lands
            // at x 156.
            ink.Paint(Form.Blob(x - 26, y, x - 30 + lean * 0.4f, y - 90, x + lean, y - 170, x + 34 + lean * 0.5f, y - 84, x + 28, y + 6),
                fur.Darker(d), new(6, 16, 5, 0));
            ink.Fill(Form.Blob(x - 9, y - 20, x - 10 + lean * 0.4f, y - 84, x + lean * 0.9f, y - 140, x + 14 + lean * 0.5f, y - 80, x + 10, y - 16),
                Palette.Fade(Palette.Rose, 0.75f));
        }
        ink.Paint(Form.Blob(186, 280, 240, 244, 320, 252, 366, 310, 384, 392, 346, 444, 250, 452, 190, 420, 172, 350), fur, Full);
        // The vest's front edge climbs to 262, 300 and falls again, which leaves the fur of the
        // belly painted above showing beneath it.
        ink.Paint(Form.Blob(184, 290, 240, 250, 318, 254, 362, 300, 366, 390, 366, 390, 310, 396, 286, 330, 262, 300, 232, 330, 214, 400, 214, 400,
            178, 384), vest, Half);
        for (int i = 0; i < 3; i++)
            ink.Rivet(296 + i * 6, 330 + i * 26, 6, Palette.Gold);
        foreach (var (x, d) in new[] { (210f, 0.2f), (336f, 0f) })
            ink.Paint(Form.Blob(x - 84, 470, x - 84, 470, x - 88, 442, x - 20, 432, x + 40, 430, x + 50, 470, x + 50, 470), fur.Darker(d), Half);
        ink.Paint(Form.Blob(142, 186, 156, 132, 226, 104, 306, 118, 342, 176, 322, 236, 250, 268, 174, 252), fur, new(6.5f, 24, 7, 0.4f));
        ink.Paint(Form.Blob(132, 206, 170, 190, 222, 200, 228, 240, 180, 256, 140, 242), fur.Lighter(0.5f), Fine);
        ink.Paint(Form.Blob(150, 190, 172, 186, 186, 196, 170, 210), Palette.Rose, Fine);
        ink.Maw(Form.Blob(146, 232, 146, 232, 190, 238, 244, 224, 244, 224, 226, 258, 182, 264), 0, 3, 10);
        // The teeth reach from 154 to 175 and from 176 to 197, so a gap of one unit parts them.
        // They must follow the mouth, or it would cover them.
        foreach (float x in new[] { 164f, 186 })
            ink.Paint(Form.Box(x - 10, 228, x + 11, 268, 4), Palette.Cream, Fine);
        b.Eye(ink, 188, 160, 21, fur, Palette.Brick, -1, 0.3f, 18);
        b.Eye(ink, 262, 158, 28, fur, Palette.Brick, 1, 0.3f, 18);
        ink.Limb(fur, 30, 20, 4, 354, 306, 410, 320, 408, 262);
        // The weapon is drawn round the origin of this pose, which lies in the hand. The fist is
        // painted after the pose has ended, so that the fingers close over the shaft. Variant * 11
        // % 60 keeps the number below 60; a Variant of 7 gives 17.
        using (ink.Posed(408, 262, 16))
            WeaponIcon.InHand(ink, WeaponKind.Mace, b.Variant * 11 % 60, 0.6f);
        ink.Fist(408, 256, 32, fur, 70);
    }

    public static void Ram(Ink ink, Beast b)
    {
        Tone wool = b.Pick(Palette.Hex(0xE4DAC4), Palette.Hex(0x6A6270), Palette.Hex(0xB89068)),
            face = b.Other(Palette.Hex(0x4A4048), Palette.Hex(0xA8785A), Palette.Hex(0x7A6E66)), horn = Palette.Hex(0xC8A878);
        ink.CastShadow(270, 470, 190, 24, 0.55f);
        foreach (var (x, d) in new[] { (220f, 0.35f), (400f, 0.35f), (176f, 0f), (350f, 0f) })
        {
            ink.Limb(face.Darker(d), 26, 17, 2, x, 370, x - 4, 420, x, 446);
            ink.Paint(Form.Blob(x - 22, 470, x - 22, 470, x - 14, 438, x + 18, 438, x + 22, 470, x + 22, 470), Palette.Soot, Fine);
        }
        ink.Paint(Form.Blob(150, 290, 190, 200, 300, 170, 410, 200, 456, 290, 430, 376, 320, 406, 200, 392).Tufts(b.Variant, 44, 17, round: true),
            wool, Full);
        for (int i = 0; i < 13; i++)
        {
            // The multiplications and remainders scatter thirteen curls without a random source,
            // so they stay put from one drawing to the next. x stays within 230 to 419 and y
            // within 220 to 359; i = 4 gives 284, 268.
            float x = 230 + i * 61 % 190, y = 220 + i * 47 % 140;
            ink.AddStroke(Form.Line(x - 12, y, x, y + 9, x + 12, y), 6);
        }
        // The strokes gathered in the loop get their colour here, in one go. Without this call
        // they would still be waiting when the horns add theirs.
        ink.FlushStrokes(Palette.Fade(wool.Dark, 0.8f));
        ink.Paint(Form.Blob(76, 236, 104, 170, 170, 140, 236, 168, 244, 240, 200, 296, 140, 360, 90, 352, 66, 300), face, new(6.5f, 24, 7, 0.4f));
        ink.Paint(Form.Blob(130, 160, 150, 110, 210, 96, 262, 130, 250, 176, 190, 172).Tufts(b.Variant + 1, 30, 13, round: true), wool, Half);
        foreach (var (x, s, d) in new[] { (128f, 0.86f, 0.25f), (214f, 1.1f, 0f) })
            using (ink.Posed(x, 190, 0, s))
            {
                // The same curl serves as the spine of the horn and as the path its ridges follow,
                // so the two stay together if its points are moved.
                var curl = Form.Line(-10, -40, 56, -66, 112, -20, 100, 56, 40, 76, 4, 40, 24, 4, 52, 14).Resample(34);
                ink.Paint(Form.Ribbon(curl, t => 33 * (1.05f - t)), horn.Base is var c ? ((Tone)c).Darker(d) : horn, new(6, 14, 5, 0));
                for (int i = 1; i < 9; i++)
                {
                    var (p, a) = curl.Along(i * 0.09f);
                    // The ridge shrinks along with the horn: at i = 1 it is 27.3 to either side
                    // where the ribbon has about 31.7, and at i = 8 it is 8.4 against 10.9.
                    float w = 30 * (1 - i * 0.09f);
                    using (ink.Posed(p.X, p.Y, a))
                        ink.AddStroke(Form.Line(0, -w, 5, 0, 0, w), 4.6f, 0.6f, 0.6f);
                }
                ink.FlushStrokes(Palette.Fade(Palette.Ink, 0.6f));
            }
        b.Eye(ink, 112, 232, 16, face, Palette.Ochre, -1, 0.36f, 20, true);
        b.Eye(ink, 172, 228, 21, face, Palette.Ochre, 1, 0.36f, 20, true);
        foreach (float x in new[] { 86f, 116 })
            ink.Fill(Form.Oval(x, 322, 8, 6), Palette.Ink);
        ink.Stroke(Form.Line(84, 342, 112, 350, 144, 338), 6, null, 0.7f, 0.5f);
        ink.Hoop(Form.Oval(100, 340, 14, 15), 10, 5, Palette.Gold);
    }

    public static void Hedgehog(Ink ink, Beast b)
    {
        Tone spine = b.Pick(Palette.Hex(0x6A4A38), Palette.Hex(0x50506A), Palette.Hex(0x7A6A3A), Palette.Hex(0x8A4444)),
            face = b.Other(Palette.Hex(0xD8B088), Palette.Hex(0xC8C0A8));
        ink.CastShadow(262, 470, 190, 24, 0.55f);
        // The rows hold 17, 14 and 11 spines on radii of 150, 116 and 82. The outermost row is
        // painted first, so that the inner ones cover its roots.
        for (int layer = 0; layer < 3; layer++)
            for (int i = 0; i < 17 - layer * 3; i++)
            {
                // Spines sit in the middle of equal slots over 214 degrees, starting at -196, and
                // -90 is straight up. Spine 8 of the outer row comes to about -89 degrees, near
                // 303, 179.
                float a = (-196 + (i + 0.5f) * 214f / (17 - layer * 3)) * MathF.PI / 180, r = 150 - layer * 34, x = 300 + MathF.Cos(a) * r,
                    y = 320 + MathF.Sin(a) * r * 0.94f;
                // The spine is modelled pointing up, so 90 is added to the angle, back in degrees,
                // to make it point away from the centre.
                using (ink.Posed(x, y, a * 180 / MathF.PI + 90))
                    ink.Paint(Form.Poly(-19, 20, 0, -76 + layer * 8, 19, 20),
                        layer == 1 ? spine.Lighter(0.3f) : spine.Darker(0.3f - layer * 0.15f), new(5, 8, 3, 0));
            }
        // The body has to follow the spines, because it hides the roots of the innermost row.
        ink.Paint(Form.Blob(150, 330, 190, 270, 300, 250, 410, 290, 434, 380, 390, 440, 250, 452, 170, 420), spine, Full);
        ink.Paint(Form.Blob(58, 344, 90, 300, 150, 262, 226, 262, 262, 320, 246, 400, 180, 426, 110, 400, 70, 372), face, new(6, 22, 6, 0.4f));
        ink.Paint(Form.Oval(58, 340, 22, 20), Palette.Soot, Half);
        ink.Paint(Form.Oval(222, 262, 30, 30), face.Darker(0.2f), Half);
        ink.Maw(Form.Blob(90, 374, 90, 374, 140, 380, 206, 362, 206, 362, 180, 404, 134, 408), 4, 3, 12);
        b.Eye(ink, 132, 314, 18, face, Palette.Ink, -1, 0.34f, 20);
        b.Eye(ink, 190, 310, 24, face, Palette.Ink, 1, 0.34f, 20);
        foreach (var (x, d) in new[] { (170f, 0.2f), (260f, 0f), (370f, 0.1f) })
            ink.Paw(x, 470, 46, face.Darker(d), Palette.Bone);
        ink.Paint(Form.Oval(330, 210, 38, 36), Palette.Brick, Half);
        ink.Stroke(Form.Line(332, 176, 340, 156), 6, Palette.Walnut, 1, 0.6f);
        ink.Fill(Form.Oval(318, 198, 9, 7), Palette.Fade(Palette.Cream, 0.8f)); // lunch
    }

    public static void Goose(Ink ink, Beast b)
    {
        Tone white = b.Pick(Palette.Hex(0xF0EADC), Palette.Hex(0x8E8E9A), Palette.Hex(0xC8B088)), orange = Palette.Hex(0xE0883A);
        ink.CastShadow(270, 470, 170, 22, 0.55f);
        foreach (var (x, d) in new[] { (250f, 0.25f), (330f, 0f) })
        {
            ink.Limb(orange.Base is var o ? ((Tone)o).Darker(d) : orange, 14, 11, 0, x, 400, x + 4, 440, x, 460);
            ink.Paint(Form.Poly(x + 20, 470, x - 50, 470, x - 40, 454, x - 10, 446), orange, Fine);
        }
        using (ink.Posed(330, 290, -14))
            ink.Paint(Form.Blob(-40, 20, -10, -60, 60, -130, 170, -170, 170, -170, 150, -110, 168, -96, 168, -96, 130, -50, 140, -32, 140, -32,
                60, 30), white.Darker(0.25f), new(6, 22, 6, 0.4f));
        ink.Paint(Form.Blob(170, 330, 210, 270, 310, 250, 400, 290, 476, 300, 476, 300, 440, 376, 340, 424, 220, 416), white, Full);
        using (ink.Posed(270, 320, 8))
            ink.Paint(Form.Blob(-70, 10, -40, -50, 40, -60, 130, -20, 170, 30, 170, 30, 110, 24, 120, 50, 120, 50, 20, 56),
                white.Darker(0.12f), Half);
        // The neck narrows from 44 at the breast to 32 under the head, and the head is painted
        // later to cover its upper end.
        ink.Paint(Form.Ribbon(Form.Line(222, 350, 250, 240, 210, 170, 176, 110).Resample(24), t => 44 - 12 * t), white, new(6, 18, 6, 0.4f));
        ink.Maw(Form.Blob(34, 126, 34, 126, 100, 122, 160, 118, 160, 118, 150, 156, 90, 160), 9, 8, 9);
        ink.Paint(Form.Blob(120, 100, 140, 56, 200, 44, 240, 80, 232, 130, 180, 150, 140, 138), white, new(6, 18, 6, 0));
        ink.Paint(Form.Blob(22, 116, 40, 92, 100, 84, 150, 84, 156, 122, 156, 122, 90, 122), orange, Half);
        ink.Paint(Form.Blob(50, 160, 50, 160, 100, 146, 160, 138, 160, 138, 150, 166, 90, 176), orange.Darker(0.2f), Fine);
        b.Eye(ink, 156, 84, 15, white, Palette.Denim, -1, 0.34f, 22);
        b.Eye(ink, 204, 82, 20, white, Palette.Denim, 1, 0.34f, 22);
        // The letter is drawn flat round its own middle, and the pose tilts the paper, the flap
        // and the seal as one.
        using (ink.Posed(80, 210, -10))
        {
            ink.Paint(Form.Box(-48, -30, 48, 32, 3), Palette.Cream, Half);
            ink.Stroke(Form.Line(-46, -28, 0, 8, 46, -28), 5, null, 1, 1);
            ink.Paint(Form.Oval(0, 6, 11, 10), Palette.Brick, Fine);
        }
        // Back in the goose's own coordinates, this ties the beak to the upper edge of the tilted
        // letter. If the pose above moves, its end at 84, 184 must move too.
        ink.Stroke(Form.Line(90, 160, 84, 184), 5);
    }
}
