/*
 * Paints the gingerbread house scene in layers from back to front, since later paint covers
 * earlier paint. Paint starts with hills, pavement and lollipops, which are placed in scene
 * coordinates. It then moves the origin to the foot of the door, so House, Cane and the scattered
 * sweets measure from there, with negative y going up. Left and right halves come from one set of
 * numbers multiplied by the side. Sweet draws around 0, 0 and relies on its caller to pose it, as
 * Paint does for the trail to the door.
 */
using static VantorGames.Art.Legendary.Entrance;
using static VantorGames.Art.Legendary.Stonework;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>A house of gingerbread on very old stones. It is hungry.</summary>
internal static class SweetHouse
{
    private static readonly Tone Dough = Palette.Hex(0xB87438), Icing = Palette.Hex(0xFFF0E4), Chocolate = Palette.Hex(0x5A342C);
    /// <summary>
    /// Indexes into this wrap by its length, so a fifth lollipop gets the first colour again.
    /// </summary>
    private static readonly SKColor[] Sugar = [Palette.Hex(0xE04858), Palette.Hex(0x68C070), Palette.Hex(0xF0B838), Palette.Hex(0xB878E0)];

    public static void Paint(Ink ink, LightMap light)
    {
        Hills(ink, Palette.Hex(0x584068));
        Pavement(ink, Palette.Hex(0x7A6070));
        foreach (var (i, (x, high)) in new[] { (130f, 520f), (1420, 440), (1720, 620), (2060, 480), (2380, 640) }.Index())
            Lollipop(ink, x, high, Sugar[i % Sugar.Length]);
        // The pose ends with this block; Sconces below is called without it.
        using (ink.Posed(Door, Foot))
        {
            House(ink);
            foreach (int s in Sides)
                Cane(ink, s);
            // The trail zigzags and grows towards the viewer: x runs -40, 54, -72, 22, -104 while
            // y goes from 110 to 358 and the scale from 0.5 to 0.74. It starts just below the
            // tongue, which ends at 92.
            for (int i = 0; i < 5; i++)
                using (ink.Posed(i % 2 * 110 - 40 - i * 16, 110 + i * 62, i * 50, 0.5f + i * 0.06f))
                    Sweet(ink, i);
            using (ink.Posed(360, 70, 14))
                Regalia.Skull(ink, 0.5f, Palette.Bone, Palette.Ink);
            using (ink.Posed(420, 96, -40, 0.6f))
                Sweet(ink, 0);
        }
        Sconces(ink);
    }

    /// <summary>
    /// A negative kind would give a negative remainder and so an index outside Sugar; callers must
    /// count from zero.
    /// </summary>
    public static void Sweet(Ink ink, int kind)
    {
        SKColor colour = Sugar[kind % Sugar.Length];
        // The wrapper ends go first, because their inner corners at 30 must vanish under the body,
        // which reaches 48.
        foreach (int s in Sides)
            ink.Paint(Form.Poly(s * 30, 0, s * 84, -34, s * 74, 0, s * 84, 34), Palette.Lit(colour, 0.8f), Medium);
        var body = Form.Oval(0, 0, 48, 38);
        ink.Paint(body, colour, Medium);
        // The stripes overshoot the body and are clipped to it. They also run over its edge, which
        // is why the contour is drawn again afterwards.
        using (ink.Within(body))
            foreach (float x in new[] { -22f, 14 })
                ink.Stroke(Form.Line(x + 14, -40, x, 0, x - 4, 40), 12, Icing.Base, 1, 1);
        ink.Contour(body, 5);
    }

    private static void House(Ink ink)
    {
        ink.Paint(Form.Poly(190, -640, 196, -880, 306, -890, 300, -560), Chocolate, Large);
        ink.Paint(Form.Box(176, -912, 326, -862, 22).Tufts(2, 34, 14, 0, 1, round: true), Icing, Medium);
        var wall = Form.Poly(-360, 0, -390, -520, 0, -860, 390, -520, 360, 0);
        ink.Paint(wall, Dough, new(7, 30, 6, 0.4f));
        ink.Spots(wall, 70, 7, Dough.Dark);
        // The mapping turns u from 0 to 4 into x from -400 to 400 and v from 0 to 0.75 into y from
        // -150 to 0, so the stones stick out 40 beyond the wall's foot on both sides.
        Blocks(ink, (u, v) => new(-400 + u * 200, -150 + v * 200), new(4, 0.75f), new(0.66f, 0.38f), _ => Palette.Hex(0x7E7A88));
        foreach (int s in Sides)
        {
            Watcher(ink, s * 150, -548, 62, Icing, Palette.Hex(0xE04858), 0.34f, -s * 18);
            ink.Paint(Form.Ribbon(Form.Line(s * 54, -596, s * 140, -650, s * 232, -640), _ => 15), Palette.Soot, Medium);
            ink.Paint(Form.Poly(0, -950, s * 480, -520, s * 430, -456, 0, -836), Chocolate, Large);
            var eaves = Form.Line(0, -944, s * 240, -730, s * 478, -516);
            ink.Paint(Form.Ribbon(eaves, _ => 26).Tufts(s + 2, 52, 26, 0, 1, round: true), Icing, Medium);
            // These sit along the slope: the first at 82, -902 and the last at 410, -606, both
            // about 24 above the roof's edge. The colour index starts at 0 on side -1 and at 2 on
            // side 1, so facing sweets differ.
            for (int i = 1; i < 6; i++)
                ink.Paint(Form.Oval(s * i * 82, -976 + i * 74, 24, 24), Sugar[(i + s + 4) % Sugar.Length], Medium);
        }
        ink.Paint(Form.Oval(0, -476, 40, 34), Sugar[0], Large);
        ink.Paint(Form.Oval(0, -968, 38, 38), Sugar[0], Large);
        var mouth = Opening(180, 400);
        // The larger opening is painted before the passage, which leaves its margin visible as
        // lips.
        ink.Paint(Opening(214, 432), Palette.Hex(0xE88AA0), Large);
        Passage(ink, mouth, new(0, -170), Palette.Hex(0xFF8A4A));
        for (int i = -2; i <= 2; i++)
        {
            // The squared term bends the row of teeth along the arch: tops lie at -404 in the
            // middle, then -387, then -336. The outermost pair is 150 long instead of 84 and
            // becomes the fangs.
            float x = i * 66, top = -404 + i * i * 17, length = Math.Abs(i) == 2 ? 150 : 84;
            ink.Paint(Form.Blob(x - 34, top, x - 34, top, x + 34, top, x + 34, top, x + 18, top + length * 0.6f, x, top + length, x, top + length,
                x - 20, top + length * 0.6f), Icing, Medium);
        }
        // The tongue comes after teeth and passage, because it has to lie over the threshold, from
        // -50 inside to 92 outside.
        ink.Paint(Form.Blob(-80, -50, -80, -50, 80, -50, 80, -50, 160, 20, 140, 76, 0, 92, -140, 76, -160, 20), Palette.Hex(0xD05868), Large);
        ink.Stroke(Form.Line(0, -40, 4, 20, 0, 66), 8, Palette.Wine);
    }

    private static void Cane(Ink ink, int side)
    {
        var spine = Form.Line(side * 430, 40, side * 436, -240, side * 446, -340, side * 500, -376, side * 548, -336, side * 548, -290);
        var cane = Form.Ribbon(spine, _ => 22);
        ink.Paint(cane, Icing, Large);
        // Nine stripes fit, from t = 0.04 to 0.92. A stripe is turned around 0, 0 first and moved
        // to the spine afterwards; the other order would swing it away from the cane.
        using (ink.Within(cane))
            for (float t = 0.04f; t < 1; t += 0.11f)
            {
                var (at, angle) = spine.Along(t);
                ink.Fill(Form.Box(-15, -40, 15, 40).Turn(angle + 24, 0, 0).Move(at.X, at.Y), Sugar[0]);
            }
        ink.Contour(cane, 6);
    }

    private static void Lollipop(Ink ink, float x, float high, SKColor colour)
    {
        // The top of the head ends up exactly high above Foot. For 520 the radius is 104 and the
        // centre lies 416 above it. The stick begins at that centre, so the head painted next
        // hides its upper end.
        float radius = high * 0.2f, y = Foot - high + radius;
        ink.Paint(Form.Box(x - 11, y, x + 11, Foot + 20, 6), Palette.Linen, Medium);
        ink.Paint(Form.Oval(x, y, radius, radius), colour, Large);
        // A spiral of 30 points, 0.6 radians apart, which makes nearly three turns. It ends at
        // 29/34 of the radius, and with half the stroke's width added it reaches about 0.93, still
        // inside the disc.
        ink.Stroke(Form.Line([.. Enumerable.Range(0, 30).SelectMany(k =>
            new[] { x + MathF.Cos(k * 0.6f) * radius * k / 34, y + MathF.Sin(k * 0.6f) * radius * k / 34 })]), radius * 0.16f,
            Icing.Base, 0.5f, 0.5f);
    }
}
