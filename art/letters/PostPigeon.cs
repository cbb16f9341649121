/*
 * Draws a pigeon with a post bag in two scenes: standing on scattered envelopes, and flying away.
 * Paint and PaintLeaving are the two ways in, and both build her from Trunk, Bag, Head and
 * Envelope, whose coordinates belong to one common drawing. The standing bird adds legs and a
 * folded wing, the flying one two raised wings inside a pose that moves and tilts the whole of
 * her. What is drawn later lies on top, so the order of calls decides what hides what.
 */
namespace VantorGames.Art.Letters;

/// <summary>She brings the post, and takes it away again.</summary>
internal static class PostPigeon
{
    private static readonly Finish Full = new(6, 20, 5, 0.5f), Fine = new(4, 10, 3, 0);
    private static readonly Tone Feathers = Palette.Lit(Palette.Mix(Palette.Stone, Palette.Denim, 0.35f), 0.3f);

    /// <summary>She has brought all of it, and is out of breath.</summary>
    public static void Paint(Ink ink)
    {
        ink.CastShadow(400, 548, 330, 30);
        // The last envelope lies over the other four, and the legs come after all five, so she
        // stands on the heap.
        foreach (var (x, y, degrees, seal) in new[]
        {
            (150f, 500f, -14f, Palette.Leaf), (640, 496, 12, Palette.Brick), (270, 520, 6, Palette.Plum), (520, 526, -7, Palette.Denim),
            (400, 478, 2, Palette.Brick)
        })
            Envelope(ink, x, y, degrees, 1, seal);
        Legs(ink);
        Bird(ink);
        Bag(ink);
        Head(ink);
        // Drawn after the head, at the tip of the beak near 160, 176, so that she seems to hold
        // it. PaintLeaving repeats the same numbers, and both must follow if the beak moves.
        Envelope(ink, 128, 236, -16, 0.72f, Palette.Brick);
    }

    /// <summary>She is off, faster than all of her feathers.</summary>
    public static void PaintLeaving(Ink ink)
    {
        using (ink.Posed(392, 372, 12, 0.82f))
        {
            // The two poses work together: this one brings 400, 300 of the common drawing to the
            // origin, and the outer one sets that point at 392, 372, where it is also the pivot of
            // the tilt and the scaling.
            using var _ = ink.Posed(-400, -300);
            // The far wing goes behind the trunk and is darker; the near one follows after the
            // head.
            Wing(ink, -30, -24, Feathers.Darker(0.45f));
            Trunk(ink);
            Bag(ink);
            Head(ink);
            Wing(ink, 0, 0, Feathers.Darker(0.2f));
            Envelope(ink, 128, 236, -16, 0.72f, Palette.Brick);
        }
        // Each streak falls by a quarter of its length, about 14 degrees, which nearly matches her
        // tilt of 12. The first runs from 672, 290 to 772, 315.
        foreach (var (x, y, length) in new[] { (672f, 290f, 100f), (696, 344, 80), (662, 236, 70) })
            ink.Stroke(Form.Line(x, y, x + length, y + length * 0.25f), 7, null, 0.2f, 0.2f);
        LostFeather(ink, 540, 548, -20, 0.8f);
        LostFeather(ink, 380, 552, 30, 0.6f);
    }

    /// <summary>Raised for the next stroke.</summary>
    private static void Wing(Ink ink, float aside, float degrees, Tone feathers)
    {
        // The origin becomes the shoulder, so the wing swings about the place where it joins the
        // trunk.
        using var _ = ink.Posed(430 + aside, 310, degrees);
        ink.Paint(Form.Blob(-86, 0, -60, -120, 20, -240, 120, -330, 232, -380, 232, -380, 240, -310, 206, -262, 206, -262, 240, -236, 190, -176,
            190, -176, 222, -144, 160, -94, 160, -94, 180, -58, 110, -8, 40, 36, -50, 36), feathers, Full);
        // The lines between the feathers begin at three of the points that stand twice in the
        // outline, its notches, and run back towards the shoulder. If a notch moves, its pair here
        // must move too. The first goes from 206, -262 to about 62, -157.
        foreach (var (x, y) in new[] { (206f, -262f), (190, -176), (160, -94) })
            ink.Stroke(Form.Line(x, y, x * 0.62f, y * 0.86f - 6, x * 0.3f, y * 0.6f), 5);
    }

    private static void LostFeather(Ink ink, float x, float y, float degrees, float scale)
    {
        using var _ = ink.Posed(x, y, degrees, scale);
        ink.Paint(Form.Blob(-70, 4, -30, -22, 40, -20, 78, 0, 40, 18, -30, 20), Feathers, Fine);
        // The quill begins at -98, outside the vane, which starts at -70.
        ink.Stroke(Form.Line(-98, 10, -40, 2, 60, 0), 5);
    }

    private static void Envelope(Ink ink, float x, float y, float degrees, float scale, Tone seal)
    {
        // The box is even about 0, 0, so x and y name the middle of the envelope.
        using var _ = ink.Posed(x, y, degrees, scale);
        ink.Paint(Form.Box(-104, -58, 104, 58, 8), Palette.Linen, Full);
        ink.Stroke(Form.Line(-98, 52, -30, 2), 3.5f);
        ink.Stroke(Form.Line(98, 52, 30, 2), 3.5f);
        // The flap covers the upper part of the box, and its tip at 0, 22 lies under the seal.
        ink.Paint(Form.Poly(-100, -55, 100, -55, 0, 22), Palette.Lit(Palette.Linen, 0.2f), Fine);
        ink.Paint(Form.Oval(0, 16, 19, 18), seal, Fine);
    }

    /// <summary>
    /// Must be drawn before the trunk, whose belly covers the tops of the legs at 390.
    /// </summary>
    private static void Legs(Ink ink)
    {
        foreach (float x in new[] { 366f, 436f })
        {
            ink.Paint(Form.Box(x - 7, 390, x + 7, 446, 5), Palette.Brick, Fine);
            foreach (float toe in new[] { -34f, -4, 24 })
                ink.Paint(Form.Ribbon(Form.Line(x, 440, x + toe * 0.6f, 446, x + toe, 456), _ => 7), Palette.Brick, Fine);
        }
    }

    private static void Bird(Ink ink)
    {
        Trunk(ink);
        // The folded wing belongs only to the standing bird, which is why it is kept out of Trunk.
        var wing = Form.Blob(356, 262, 440, 240, 560, 258, 664, 300, 560, 330, 470, 358, 386, 336);
        ink.Paint(wing, Feathers.Darker(0.28f), Full);
        foreach (float at in new[] { 0f, 1, 2 })
            ink.Stroke(Form.Line(430 + at * 44, 322 - at * 8, 490 + at * 42, 314 - at * 6, 540 + at * 34, 300 - at * 2), 5);
    }

    private static void Trunk(Ink ink)
    {
        // The tail first, then all that is one piece of feathers.
        foreach (var (lean, length) in new[] { (16f, 190f), (4, 206), (-8, 190) })
            using (ink.Posed(540, 270, lean))
                ink.Paint(Form.Blob(-40, -22, length - 30, -24, length, 0, length - 30, 24, -40, 22), Feathers.Darker(0.2f), Full);
        // Covers the roots of the tail at 540, 270. Body and neck go into one Merge, so they are
        // finished as one shape.
        ink.Merge(Feathers, Full,
            Form.Blob(256, 250, 250, 340, 310, 406, 420, 414, 530, 360, 594, 284, 560, 244, 440, 232, 340, 214),
            Form.Blob(244, 130, 236, 230, 262, 330, 350, 320, 372, 230, 352, 130));
        // The neck shines in two colours.
        foreach (var (y, color) in new[] { (232f, Palette.Leaf), (262f, Palette.Plum) })
            ink.Fill(Form.Blob(256, y, 300, y + 16, 352, y + 2, 350, y + 24, 302, y + 40, 258, y + 24), Palette.Fade(color, 0.55f));
    }

    private static void Bag(Ink ink)
    {
        // The strap comes first because its lower end, at 404, 336, has to vanish under the bag.
        ink.Paint(Form.Ribbon(Form.Line(272, 226, 330, 290, 404, 336), _ => 9), Palette.Walnut, Fine);
        using var _ = ink.Posed(430, 352, 8);
        // The letter stands 28 higher than the bag, whose body then hides its lower part.
        ink.Paint(Form.Box(-6, -62, 60, 0, 6), Palette.Linen, Fine);
        ink.Paint(Form.Box(-62, -34, 62, 56, 14), Palette.Lit(Palette.Walnut, 0.2f), Full);
        ink.Paint(Form.Blob(-64, -38, 64, -38, 58, 8, 0, 26, -58, 8), Palette.Walnut, Full);
        ink.Rivet(0, 10, 9, Palette.Gold);
    }

    private static void Head(Ink ink)
    {
        ink.Merge(Feathers, Full, Form.Oval(292, 138, 74, 68));
        ink.Paint(Form.Blob(232, 132, 190, 150, 160, 176, 196, 180, 236, 172), Palette.Ochre, Full);
        ink.Fill(Form.Oval(232, 132, 14, 9), Palette.Hex(0xF8EED6));
        ink.Eye(276, 132, 25, Palette.Brick, Feathers, 0.36f, 8, -0.2f, 0.2f);
        // Her cap belongs to somebody larger.
        ink.Paint(Form.Blob(220, 96, 224, 44, 292, 14, 366, 38, 380, 96, 300, 84), Palette.Denim, Full);
        // The brim goes over the lower edge of the crown, so it has to follow it.
        ink.Paint(Form.Blob(176, 104, 214, 76, 300, 74, 384, 92, 372, 112, 290, 98, 216, 110), Palette.Shade(Palette.Denim, 0.4f), Full);
        ink.Rivet(284, 54, 15, Palette.Gold);
    }
}
