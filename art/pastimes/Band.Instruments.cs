/*
 * Draws the band's instruments, one method to an instrument, each showing the single moment of
 * music that its Beat describes. The hands in the beat place what is held, and Stroke and Sway
 * turn, bend or squeeze the rest; nothing is kept from one call to the next. Later shapes cover
 * earlier ones, so the order of calls in a method runs from back to front. Inside a Posed block
 * the coordinates count from that pose's origin.
 */
namespace VantorGames.Art.Pastimes;

internal static partial class Band
{
    /// <summary>
    /// The numbers in through are x and y in turn, so they must come in pairs. The width function
    /// returns the same half all along, which makes a half of 8 a rod 16 wide.
    /// </summary>
    private static void Rod(Ink ink, Tone tone, float half, params ReadOnlySpan<float> through) =>
        ink.Paint(Form.Ribbon(Form.Line(through), _ => half), tone, Fine);

    private static void Triangle(Ink ink, Beat beat)
    {
        using (ink.Posed(beat.Left.X, beat.Left.Y, -9 * beat.Stroke))
        {
            ink.Stroke(Form.Line(0, 10, 0, 54), 5, null, 1, 1);
            Rod(ink, Palette.Silver, 8, 0, 50, -66, 170);
            Rod(ink, Palette.Silver, 8, -68, 168, 68, 168);
            Rod(ink, Palette.Silver, 8, 0, 50, 58, 150);
        }
        using (ink.Posed(beat.Right.X, beat.Right.Y, 16 * beat.Stroke))
            Rod(ink, Palette.Gold, 6, 6, 2, -114, -14);
    }

    private static void Comb(Ink ink, Beat beat)
    {
        // Only the sideways place comes from the hand. The heights below are absolute, so the comb
        // never moves up or down.
        using var _ = ink.Posed(beat.Left.X - 150, 0);
        for (float x = 176; x < 340; x += 14)
            ink.Paint(Form.Box(x, 244, x + 8, 292, 3), Palette.Brick, new(2.6f, 0, 0, 0));
        ink.Paint(Form.Box(160, 232, 352, 254, 8), Palette.Brick, Part);
        // Shifts only the lower corners of the paper, by 18 at a Stroke of 1, while its upper edge
        // stays put on the comb.
        float blown = -18 * beat.Stroke;
        ink.Paint(Form.Poly(222, 228, 292, 228, 302 + blown, 324, 278 + blown, 312, 256 + blown, 330, 216 + blown, 316), Palette.Cream, Part);
    }

    private static void Spoons(Ink ink, Beat beat)
    {
        foreach (int side in Sides)
        {
            var hand = side < 0 ? beat.Left : beat.Right;
            // Because side is part of the spread, one pair opens as the other closes: at a Stroke
            // of 1 the right spoons stand 22 either side of 4, the left ones 4 either side of -4.
            foreach (int spoon in Sides)
                using (ink.Posed(hand.X, hand.Y + 10, side * 4 + spoon * (13 + 9 * side * beat.Stroke)))
                {
                    Rod(ink, Palette.Silver, 7, 0, 44, 0, -84);
                    ink.Metal(Form.Oval(0, -108, 24, 36), Palette.Silver, Part);
                }
        }
    }

    private static void Recorder(Ink ink, Beat beat)
    {
        using var _ = ink.Posed(256, 240, 22 + 5 * beat.Sway);
        ink.Paint(Form.Poly(-9, 0, 9, 0, 17, 40, 15, 200, 32, 240, -32, 240, -15, 200, -17, 40), Palette.Hex(0xE8C890), Part);
        foreach (float y in (float[])[42, 198])
            ink.Paint(Form.Box(-20, y - 6, 20, y + 6, 4), Palette.Walnut, Fine);
        foreach (float y in (float[])[116, 184])
            ink.Fill(Form.Oval(0, y, 6, 6), Palette.Ink);
    }

    private static void Cowbell(Ink ink, Beat beat)
    {
        using (ink.Posed(beat.Left.X, beat.Left.Y + 14, 14 * beat.Stroke))
        {
            // The clapper goes first, so that the bell and its rim hide its upper part.
            ink.Paint(Form.Oval(36 * beat.Stroke, 150, 18, 18), Palette.Iron, Part);
            ink.Metal(Form.Blob(-36, 0, 36, 0, 52, 50, 68, 138, 68, 138, -68, 138, -68, 138, -52, 50), Horn, Body);
            ink.Paint(Form.Box(-72, 126, 72, 144, 8), Palette.Bronze, Part);
        }
        using var _ = ink.Posed(beat.Right.X, beat.Right.Y, 8 - 20 * beat.Stroke);
        Rod(ink, Palette.Pine, 9, 0, 40, 0, -124);
        ink.Paint(Form.Oval(0, -130, 20, 20), Palette.Pine, Part);
    }

    private static void Fiddle(Ink ink, Beat beat)
    {
        using (ink.Posed(300, 312, 4))
        {
            var belly = Form.Blob(-76, 0, -60, -46, -18, -44, 0, -28, 22, -40, 58, -32, 68, 0, 58, 32, 22, 40, 0, 28, -18, 44, -60, 46);
            ink.Paint(belly, Palette.Hex(0xC8682C), Body with { Hatch = 0 });
            ink.Paint(Form.Box(-44, -9, 176, 9, 5), Palette.Bog, Fine);
            ink.Paint(Form.Oval(182, -6, 17, 17), Palette.Hex(0xC8682C), Fine);
            ink.Stroke(Form.Line(-50, 0, 170, 0), 3, Palette.Cream, 1, 1);
            // The string that gave up.
            ink.Stroke(Form.Line(170, -8, 176, -50, 152, -62, 160 + 10 * beat.Stroke, -84, 186 + 14 * beat.Stroke, -86), 4, Palette.Cream, 1, 1);
        }
        using (ink.Posed(beat.Left.X, beat.Left.Y))
            Rod(ink, Palette.Pine, 6, -20, 20, 80, -78, 202, -174);
    }

    private static void Bagpipes(Ink ink, Beat beat)
    {
        foreach (var (x, y, way) in (ReadOnlySpan<(float, float, float)>)[(412, 104, 12), (456, 166, -12), (474, 250, 12)])
        {
            // Pipe and end piece share the shifted height and so stay joined. The middle one moves
            // against the others: at a Stroke of 1 they stand at 116, 154 and 262.
            Rod(ink, Palette.Walnut, 10, 340, 350, x, y + way * beat.Stroke);
            ink.Paint(Form.Oval(x, y + way * beat.Stroke, 20, 15), Palette.Bone, Part);
        }
        Rod(ink, Palette.Walnut, 10, 220, 340, 140, 470);
        Rod(ink, Palette.Walnut, 8, 256, 246, 290, 330);
        // Squeezed about (300, 376): a Stroke of 1 leaves 94 percent of the width and 86 of the
        // height. Both hatches take this scaled shape.
        var bag = Form.Blob(200, 344, 280, 312, 380, 318, 410, 390, 350, 446, 250, 420)
            .Scale(1 - 0.06f * beat.Stroke, 1 - 0.14f * beat.Stroke, 300, 376);
        ink.Paint(bag, Palette.Brick, Body);
        ink.Hatch(bag, 20, 38, 11, Palette.Fade(Palette.Fir, 0.7f));
        ink.Hatch(bag, 110, 38, 5, Palette.Fade(Palette.Gold, 0.8f));
        ink.Eye(304, 372, 20 + 4 * beat.Stroke, Palette.Teal, Palette.Brick, 0.3f - 0.3f * beat.Stroke, -16);
        ink.Eye(350, 372, 22 + 4 * beat.Stroke, Palette.Teal, Palette.Brick, 0.3f - 0.3f * beat.Stroke, 16);
    }

    private static void Tuba(Ink ink, Beat beat)
    {
        Rod(ink, Horn, 8, 256, 246, 262, 300, 260, 370);
        var bow = Form.Line(256, 330, 256, 420, 320, 466, 392, 420, 402, 300, 400, 150).Resample(40);
        // The ninth power keeps the flare to the very end: half the width is 18 at the start,
        // about 29 halfway and 92 at the mouth.
        ink.Metal(Form.Ribbon(bow, t => 18 + 22 * t + 52 * MathF.Pow(t, 9)), Horn, Body with { Hatch = 0 });
        for (int valve = 0; valve < 3; valve++)
            Rod(ink, Palette.Silver, 8, 300 + valve * 24, 332 + Sides[valve % 2] * 12 * beat.Stroke, 300 + valve * 24, 424);
        ink.Paint(Form.Oval(400, 144, 90, 46), Horn, Part);
        ink.Fill(Form.Oval(400, 142, 72, 32), Palette.InkNight);
        // Whoever lives in it is blown half out with every second note.
        float blown = 54 * Math.Max(0, beat.Sway);
        // The body is left out when it would hardly rise, but the eyes are drawn regardless and
        // look out of the dark mouth.
        if (blown > 1)
            ink.Paint(Form.Blob(358, 160, 356, 130 - blown, 400, 104 - blown, 444, 130 - blown, 442, 160, 400, 170), Palette.Plum, Part);
        foreach (float x in (float[])[382, 418])
            ink.Eye(x, 142 - blown, 15, Palette.Fel, Palette.InkNight, 0);
    }

    private static void Drum(Ink ink, Beat beat)
    {
        float boom = 5 * Math.Abs(beat.Stroke);
        ink.Paint(Form.Oval(256, 386, 130 + boom, 112 - boom), Palette.Royal, Body);
        ink.Paint(Form.Oval(256, 386, 108 + boom, 92 - boom), Palette.Linen, Part);
        // The rivets sit midway between the two ovals, 119 between 130 and 108, and boom moves all
        // three alike.
        for (int i = 0; i < 10; i++)
            ink.Rivet(256 + (119 + boom) * MathF.Cos(i * MathF.Tau / 10), 386 + (102 - boom) * MathF.Sin(i * MathF.Tau / 10), 8, Palette.Gold);
        Token.Star(ink, 256, 390, 60 + 2 * boom, Palette.Ochre, Fine, points: 10, inner: 0.62f);
        foreach (int side in Sides)
        {
            var hand = side < 0 ? beat.Left : beat.Right;
            // Lets one stick strike at a time: at a Stroke of -1 the right one gets 1 and turns to
            // -102, while the left gets 0 and rests at -10.
            float strikes = Math.Max(0, -side * beat.Stroke);
            using (ink.Posed(hand.X, hand.Y, side * (10 - 112 * strikes)))
            {
                Rod(ink, Palette.Pine, 8, 0, 30, 0, -96);
                ink.Paint(Form.Oval(0, -108, 32, 32), Palette.Cream, Part);
            }
        }
    }

    private static void Baton(Ink ink, Beat beat)
    {
        using var _ = ink.Posed(beat.Left.X, beat.Left.Y, -10 - 26 * beat.Stroke);
        Rod(ink, Palette.Cream, 6, 0, 20, 0, -160);
    }
}
