/*
 * Draws five living household objects, one public method to an object, in absolute coordinates
 * centred near x 262 with the ground shadow at y 470. Each method picks its main colour through
 * the beast, casts the shadow and then paints from back to front, so that bodies cover the roots
 * of limbs, handles and spouts. Eyes come as a pair, the left one smaller than the right. The
 * three finishes are shared by the whole class, and a Posed frame is opened only for tools held at
 * a slant.
 */
namespace VantorGames.Art.Monsters;

/// <summary>Household goods that have come alive.</summary>
internal static class Household
{
    /// <summary>
    /// Ordered from heavy to light: the first three numbers fall from Full to Half to Fine, and
    /// only Full has a last value above zero. Full goes on the large masses, Fine on small parts.
    /// </summary>
    private static readonly Finish Full = new(6.5f, 32, 8, 0.5f), Half = new(5.5f, 14, 4, 0), Fine = new(4.6f, 7, 3, 0);

    /// <summary>
    /// Draws one leg and boot for each x given, and nothing for an empty list. The boots are
    /// shifted by 8 in the same direction and not mirrored, so both feet point the same way. Call
    /// it before the body, which has to cover the leg tops at y 400.
    /// </summary>
    private static void Legs(Ink ink, Tone tone, params ReadOnlySpan<float> feet)
    {
        foreach (float x in feet)
        {
            ink.Limb(tone, 12, 11, 0, x, 400, x, 430, x, 456);
            ink.Boot(x + 8, 470, 36, Palette.Bog);
        }
    }

    public static void Teapot(Ink ink, Beast b)
    {
        Tone china = b.Pick(Palette.Hex(0xE8E0D0), Palette.Hex(0x8AA8C0), Palette.Hex(0xC88A80), Palette.Hex(0x9AB08A));
        SKColor print = b.Other(Palette.Denim, Palette.Brick, Palette.Fir);
        ink.CastShadow(262, 470, 170, 24, 0.55f);
        Legs(ink, Palette.Soot, 220, 312);
        // The handle's dark edge. The next stroke follows the same points but is narrower, so this
        // shows on both sides of it; change both lines together.
        ink.Contour(Form.Ribbon(Form.Line(384, 220, 470, 200, 480, 300, 390, 340), _ => 3), 40);
        ink.Stroke(Form.Line(384, 220, 470, 200, 480, 300, 390, 340), 30, china.Darker(0.1f).Base, 1, 1);
        ink.Paint(Form.Blob(150, 330, 110, 320, 90, 250, 60, 190, 20, 180, 20, 180, 60, 150, 110, 160, 130, 220, 170, 260), china, Half);
        // Steam above the spout: each puff is 40 higher, 4 further left and larger than the last,
        // from 17 by 15 up to 31 by 27.
        for (int i = 0; i < 3; i++)
            ink.Paint(Form.Oval(20 - i * 4, 140 - i * 40, 17 + i * 7, 15 + i * 6).Wobble(i, 4, 16), Palette.Fade(Palette.Cream, 0.75f), Finish.Bare);
        ink.Paint(Form.Blob(130, 280, 160, 180, 262, 150, 370, 180, 402, 280, 370, 390, 262, 420, 160, 390), china, Full);
        for (int i = 0; i < 6; i++)
        {
            float x = 160 + i * 44;
            ink.Fill(Form.Oval(x, 376, 13, 13), print);
            for (int k = 0; k < 4; k++)
            {
                // SinCos returns the sine first, hence s for y and c for x. Steps of 1.57 from
                // 0.78 are quarter turns starting at 45 degrees, so the first petal lies about 9
                // right of and 9 below the flower's centre.
                var (s, c) = MathF.SinCos(k * 1.57f + 0.78f);
                ink.Fill(Form.Oval(x + c * 13, 376 + s * 13, 7, 7), print);
            }
        }
        ink.Stroke(Form.Line(140, 346, 262, 362, 392, 342), 5, print, 0.9f, 0.9f);
        ink.Paint(Form.Blob(180, 166, 180, 166, 200, 120, 262, 100, 326, 118, 350, 164, 350, 164, 262, 178), china.Lighter(0.15f), Half);
        ink.Paint(Form.Oval(262, 92, 23, 21), print, Half);
        b.Eye(ink, 204, 240, 31, china, Palette.Brick, -1, 0.28f, 16);
        b.Eye(ink, 300, 236, 39, china, Palette.Brick, 1, 0.28f, 16);
        ink.Maw(Form.Blob(180, 296, 180, 296, 250, 310, 340, 288, 340, 288, 310, 332, 246, 344), 4, 3, 13);
    }

    public static void Candle(Ink ink, Beast b)
    {
        Tone wax = b.Pick(Palette.Hex(0xF0E2C0), Palette.Hex(0xC87870), Palette.Hex(0x8A90B8), Palette.Hex(0xA8B878)),
            metal = b.Other(Palette.Brass, Palette.Iron, Palette.Silver);
        ink.CastShadow(262, 470, 170, 24, 0.55f);
        ink.Metal(Form.Blob(90, 430, 170, 412, 350, 412, 434, 430, 400, 466, 262, 474, 124, 466), metal, Full);
        ink.Hoop(Form.Oval(446, 420, 28, 28), 24, 13, metal.Base);
        ink.Limb(wax.Darker(0.2f), 20, 15, 0, 190, 290, 130, 300, 110, 250);
        ink.Fist(104, 240, 30, wax.Darker(0.15f), 60);
        // Follows the raised arm so that its shoulder at x 190 disappears behind the wax.
        ink.Paint(Form.Blob(172, 430, 166, 300, 178, 180, 200, 150, 262, 164, 320, 146, 346, 180, 352, 300, 350, 430, 262, 444), wax, Full);
        // Each drip ends at y + l + 17, so the first reaches 170 + 90 + 17 = 277. They precede the
        // eyes, which must stay on top.
        foreach (var (x, y, l) in new[] { (190f, 170f, 90f), (236f, 166f, 50f), (330f, 170f, 120f), (296f, 160f, 60f) })
            ink.Paint(Form.Blob(x - 14, y, x + 14, y, x + 13, y + l, x, y + l + 17, x - 13, y + l), wax.Lighter(0.2f), Fine);
        ink.Stroke(Form.Line(262, 160, 266, 130), 9, null, 1, 1);
        ink.Flames(264, 146, 92, 130);
        b.Eye(ink, 214, 250, 27, wax, Palette.Ember, -1, 0.26f, 14);
        b.Eye(ink, 296, 246, 34, wax, Palette.Ember, 1, 0.26f, 14);
        ink.Maw(Form.Blob(200, 310, 200, 310, 254, 320, 324, 302, 324, 302, 300, 346, 250, 354), 4, 2, 13);
        ink.Limb(wax, 22, 16, 0, 346, 290, 410, 310, 420, 250);
        // The snuffer turns about 420, 244, the very point where the fist is drawn once this frame
        // has closed. The fist comes last so that it closes over the handle; move both points
        // together.
        using (ink.Posed(420, 244, 8))
        {
            ink.Paint(Form.Box(-5, -90, 5, 40, 3), Palette.Brass, Fine);
            ink.Paint(Form.Poly(-30, -96, 30, -96, 20, -150, -20, -150), Palette.Brass, Half);
        }
        ink.Fist(420, 244, 31, wax, 70); // the snuffer is in safe hands
    }

    public static void Cactus(Ink ink, Beast b)
    {
        Tone green = b.Pick(Palette.Hex(0x6E9E54), Palette.Hex(0x4E8A7E), Palette.Hex(0x9AA04A)),
            pot = b.Other(Palette.Clay, Palette.Hex(0x6E7E9E), Palette.Hex(0xA05E6E));
        ink.CastShadow(262, 470, 150, 22, 0.55f);
        // The arm on the left is darker and sits 40 lower. The width function stays at 40 up to t
        // = 0.8 and then follows a quarter circle down to 0, giving 34.6 at t = 0.9 and a round
        // tip. The outer Max keeps a rounding error from putting a negative number under the root.
        foreach (var (s, y, d) in new[] { (-1, 270f, 0.2f), (1, 230f, 0f) })
            ink.Paint(Form.Ribbon(Form.Line(262 + s * 60, y, 262 + s * 170, y + 10, 262 + s * 184, y - 40, 262 + s * 176, y - 120).Resample(24),
                t => 40 * MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow(MathF.Max(0, t - 0.8f) / 0.2f, 2)))), green.Darker(d), Full);
        ink.Paint(Form.Blob(170, 390, 164, 200, 190, 90, 262, 50, 336, 90, 362, 200, 354, 390), green, Full);
        // The factor (x - 262) bends the outer ribs away from the middle: the one at 210 passes
        // through 199.6 and 194.4 before it returns to 210, while the centre rib stays straight.
        foreach (float x in new[] { 210f, 262, 314 })
            ink.Stroke(Form.Line(x + (x - 262) * 0.2f, 100, x + (x - 262) * 0.3f, 240, x, 384), 6, Palette.Fade(green.Dark, 0.8f));
        for (int i = 0; i < 34; i++)
        {
            // A fixed scatter, the same on each drawing. The remainder is taken before the sum, so
            // x stays within 176 to 351 and y within 90 to 379; i = 3 gives 201, 249.
            float x = 176 + i * 67 % 176, y = 90 + i * 53 % 290;
            // Keeps spines off the area of eyes and mouth. The point 201, 249 is dropped, while
            // 243, 143 for i = 1 stays.
            if (y is > 150 and < 330 && x is > 190 and < 340)
                continue;
            foreach (int k in new[] { -1, 0, 1 })
                ink.AddStroke(Form.Line(x, y, x + k * 9, y - 15), 4, 1, 0.2f);
        }
        // Spines for the side arms, climbing 24 a step from y 240 to 120. The remainder shifts
        // them sideways by 0, 23, 46, 9, 32 and 55, so they don't form a line.
        foreach (int s in Sides)
            for (int i = 0; i < 6; i++)
                ink.AddStroke(Form.Line(262 + s * (150 + i * 23 % 60), 240 - i * 24, 262 + s * (170 + i * 23 % 60), 230 - i * 24), 4, 1, 0.2f);
        // AddStroke takes no colour; it is given here for the whole batch. This has to happen
        // before the eyes, mouth and pot are painted, or the spines would lie over them.
        ink.FlushStrokes(Palette.Cream);
        b.Eye(ink, 216, 200, 29, green, Palette.Ochre, -1, 0.3f, 18);
        b.Eye(ink, 304, 196, 37, green, Palette.Ochre, 1, 0.3f, 18);
        ink.Maw(Form.Blob(194, 262, 194, 262, 254, 274, 334, 252, 334, 252, 306, 304, 250, 314), 5, 4, 15);
        ink.Paint(Form.Blob(166, 384, 166, 384, 358, 384, 358, 384, 336, 470, 336, 470, 188, 470, 188, 470), pot, Full);
        // The rim hides the line where plant and pot meet, between y 384 and 390.
        ink.Paint(Form.Box(152, 366, 372, 400, 8), pot.Lighter(0.2f), Half);
        for (int k = 0; k < 6; k++)
        {
            // Six steps of 1.05 make 6.3, just about a full turn, so the petals close into a ring.
            var (s, c) = MathF.SinCos(k * 1.05f);
            ink.Paint(Form.Oval(286 + c * 22, 46 + s * 18, 17, 14), Palette.Rose, Fine);
        }
        // Inside this class the bare name Candle is the method above, so the colour needs its
        // Palette prefix.
        ink.Paint(Form.Oval(286, 46, 13, 12), Palette.Candle, Fine);
    }

    public static void Snowman(Ink ink, Beast b)
    {
        Tone snow = b.Pick(Palette.Hex(0xF0F0EC), Palette.Hex(0xCCDCEC), Palette.Hex(0xE8D8C8)),
            scarf = b.Other(Palette.Brick, Palette.Fir, Palette.Plum, Palette.Ochre), twig = Palette.Walnut;
        ink.CastShadow(262, 470, 180, 24, 0.5f);
        // The arm thins from 11 at the shoulder to 6 at the end. The twig fingers below start at
        // 60, 200, on the arm, and thin from 7 to 3.
        ink.Paint(Form.Ribbon(Form.Line(180, 290, 100, 250, 50, 180), t => 11 - 5 * t), twig, Fine);
        foreach (var (x, y) in new[] { (24f, 180f), (56f, 136f), (84f, 170f) })
            ink.Paint(Form.Ribbon(Form.Line(60, 200, x, y), t => 7 - 4 * t), twig, Fine);
        ink.Paint(Form.Blob(110, 400, 140, 320, 262, 296, 390, 324, 416, 400, 390, 464, 262, 476, 134, 464), snow, Full);
        ink.Paint(Form.Blob(150, 290, 170, 230, 262, 206, 352, 232, 374, 300, 340, 356, 262, 368, 180, 352), snow, Full);
        // At y 290, 330, 370 and 410 the buttons run over both lower balls, so both must be
        // painted already.
        for (int i = 0; i < 4; i++)
            ink.Paint(Form.Oval(256, 290 + i * 40, 13, 12), Palette.Soot, Fine);
        ink.Paint(Form.Blob(160, 140, 176, 80, 262, 56, 344, 84, 358, 150, 320, 214, 250, 228, 186, 202), snow, new(6.5f, 26, 7, 0));
        ink.Paint(Form.Ribbon(Form.Line(172, 216, 262, 240, 350, 212), _ => 21), scarf, Half);
        ink.Paint(Form.Blob(300, 226, 300, 226, 344, 220, 344, 220, 376, 330, 376, 330, 334, 340, 334, 340), scarf, Half);
        b.Eye(ink, 206, 124, 22, snow, Palette.Denim, -1, 0.3f, 18);
        b.Eye(ink, 288, 120, 29, snow, Palette.Denim, 1, 0.3f, 18);
        ink.Maw(Form.Blob(196, 178, 196, 178, 250, 188, 320, 172, 320, 172, 296, 204, 246, 210), 4, 0, 13);
        ink.Paint(Form.Blob(246, 140, 246, 140, 100, 178, 100, 178, 240, 172), Palette.Pumpkin, Half);
        foreach (float x in new[] { 150f, 190, 220 })
            ink.Stroke(Form.Line(x, 164, x + 8, 172), 4);
        ink.Metal(Form.Blob(170, 84, 170, 84, 186, 4, 186, 4, 336, 0, 336, 0, 350, 78, 350, 78, 262, 62), Palette.Hex(0x7E8A94), Full);
        ink.Contour(Form.Oval(262, -2, 70, 20), 11); // a bucket
        // This arm is left until now so that it lies over the body and the scarf, unlike the other
        // one, which starts behind them.
        ink.Paint(Form.Ribbon(Form.Line(350, 280, 420, 250, 440, 190), t => 12 - 5 * t), twig, Fine);
        using (ink.Posed(440, 210, 12))
        {
            ink.Paint(Form.Box(-7, -100, 7, 150, 4), Palette.Pine, Fine);
            // Seven bristles fan out from the top of the shaft to 51 on either side. The 1.1 keeps
            // the width from reaching zero: it falls from 8.8 to 0.8.
            for (int i = -3; i <= 3; i++)
                ink.Paint(Form.Ribbon(Form.Line(0, -96, i * 13, -150, i * 17, -190), t => 8 * (1.1f - t)), Palette.Hex(0xD2A653), Fine);
        }
    }

    public static void Shoe(Ink ink, Beast b)
    {
        Tone leather = b.Pick(Palette.Hex(0x8A5A38), Palette.Hex(0x5E5060), Palette.Hex(0x9A4840), Palette.Hex(0x4E6A5A)),
            sole = Palette.Hex(0x3E3030);
        ink.CastShadow(262, 470, 210, 24, 0.6f);
        // The mouth goes in first because it is the gap between sole and upper. Both are painted
        // over its edges, so what remains visible depends on their outlines as well as on this
        // one.
        ink.Maw(Form.Blob(36, 380, 36, 380, 130, 352, 300, 380, 300, 380, 290, 440, 150, 446, 50, 436), 9, 8, 24, 6);
        ink.Paint(Form.Blob(20, 440, 20, 440, 150, 430, 300, 436, 470, 420, 470, 420, 474, 466, 474, 466, 300, 472, 40, 472), sole, Half);
        for (int i = 0; i < 7; i++)
            ink.Paint(Form.Poly(330 + i * 20, 466, 338 + i * 20, 466, 334 + i * 20, 484), Palette.Iron, new(3, 2, 0, 0));
        ink.Paint(Form.Blob(26, 372, 40, 310, 110, 272, 200, 262, 250, 200, 250, 200, 256, 90, 256, 90, 440, 80, 440, 80, 446, 240, 470, 420,
            470, 420, 320, 436, 310, 380, 200, 356, 110, 360), leather, Full);
        ink.Paint(Form.Blob(244, 70, 244, 70, 340, 50, 452, 66, 452, 66, 450, 112, 450, 112, 340, 124, 250, 116, 250, 116),
            leather.Lighter(0.25f), Half);
        ink.Paint(Form.Blob(230, 120, 230, 120, 200, 90, 190, 40, 230, 20, 260, 70), leather.Darker(0.2f), Half);
        // Each lace sits 34 lower and 17 further left than the one above, following the slope of
        // the instep. The eyelet is placed just past the cord's end to cover it.
        for (int i = 0; i < 4; i++)
        {
            float x = 262 - i * 17, y = 150 + i * 34;
            ink.Cord(Form.Line(x, y, x + 60, y + 14), 9, 5, Palette.Linen);
            ink.Rivet(x + 62, y + 15, 7, Palette.Brass);
        }
        b.Eye(ink, 116, 292, 27, leather, Palette.Ochre, -1, 0.3f, 16);
        b.Eye(ink, 196, 284, 34, leather, Palette.Ochre, 1, 0.3f, 16);
        ink.Paint(Form.Poly(360, 210, 410, 206, 414, 256, 364, 260), leather.Toward(Palette.Ochre, 0.5f), Fine);
        // Stitches from x 354 to 368 straddle the patch's left edge, which runs from 360 to 364.
        for (int i = 0; i < 4; i++)
            ink.Stroke(Form.Line(354, 218 + i * 11, 368, 218 + i * 11), 4);
        for (int i = 0; i < 3; i++)
            // one can almost smell it
            ink.Stroke(Form.Line(330 + i * 34, 40, 322 + i * 34, 16, 336 + i * 34, -8), 7, Palette.Fade(Palette.Fel, 0.85f));
    }
}
