/*
 * Draws toad and frog characters onto the given Ink, painting from back to front so that later
 * shapes hide the joints of earlier ones. Every public method opens a Standing scope, builds its
 * figure in coordinates centred near x = 0 with feet near y = 470, and ends with Wear so that it
 * lies on top. Bulges supplies the raised eyes for all of them but Astonished, which puts its eyes
 * on stalks. Foot serves BigPrince alone, and no state is changed between calls.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>Toads and frogs that are more than one of many.</summary>
internal static class Toads
{
    private static readonly SKColor Belly = Hex(0xE4D8A0);

    /// <summary>Monster 1104: "The Class Toad".</summary>
    public static void Pupil(Ink ink, Beast b)
    {
        Tone skin = Hex(0xB08450), blazer = Wine;
        using var _ = Standing(ink, 200);
        ink.Paint(Form.Box(70, 230, 176, 350, 16), Leather, Mass);
        ink.Paint(Form.Box(80, 246, 184, 290, 10), ((Tone)Leather).Lighter(0.3f), Detail);
        // The sleeve ends at y 170 and the bare wrist starts at 176, inside it, so no gap shows.
        // The body painted later covers the shoulder end.
        ink.Limb(blazer, 26, 20, 0, 84, 280, 150, 250, 164, 170);
        ink.Limb(skin, 14, 12, 0, 164, 176, 166, 130);
        ink.Hand(166, 112, 36, skin, 94);
        foreach (int side in Sides)
            ink.Paw(side * 70, 472, 66, skin);
        ink.Paint(Form.Blob(-116, 250, 0, 220, 116, 250, 134, 390, 0, 430, -134, 390), blazer, Mass);
        ink.Paint(Form.Poly(-70, 226, 50, 226, -8, 330), Cream, Detail);
        ink.Paint(Form.Poly(-22, 242, 6, 242, 10, 320, -8, 344, -26, 320), Ochre, Trim);
        ink.Paint(Form.Blob(-156, 200, -120, 136, 0, 118, 116, 136, 150, 200, 90, 250, 0, 260, -100, 250), skin, Mass);
        Bulges(ink, b, -4, 118, 1, skin);
        ink.Maw(Form.Blob(-132, 194, -132, 194, -20, 200, 122, 188, 122, 188, 60, 236, -60, 240), 0, 0, 0);
        // Arm, desk and hand must stay in this order: the board covers the end of the sleeve, and
        // the hand, painted after it, rests on top.
        ink.Limb(blazer, 24, 19, 0, -96, 290, -130, 330, -84, 350);
        ink.Board(Area(-196, 352, 190, 384), Oak, Detail);
        foreach (int side in Sides)
            Rod(ink, Walnut, 11, side * 164, 386, side * 178, 468);
        ink.Hand(-80, 348, 34, skin, 170);
        ink.Paint(Form.Poly(56, 352, 64, 314, 100, 314, 108, 352), Denim, Trim);
        Wear(ink, b, -2, 92, 0.95f);
    }

    /// <summary>Monster 1111: "Frog, Two Left".</summary>
    public static void LeftHanded(Ink ink, Beast b)
    {
        Tone skin = Hex(0xA86480), hand = Hex(0xECC0A0);
        using var _ = Standing(ink, 150);
        foreach (int side in Sides)
        {
            ink.Limb(skin.Darker(side < 0 ? 0.2f : 0), 40, 18, 2, side * 60, 360, side * 150, 370, side * 96, 452);
            ink.Paw(side * 104, 472, 74, skin.Darker(side < 0 ? 0.2f : 0));
        }
        ink.Paint(Form.Blob(-104, 240, 0, 190, 104, 240, 120, 350, 60, 430, -60, 430, -120, 350), skin, Mass);
        ink.Fill(Form.Oval(-8, 350, 80, 62), Belly);
        foreach (int side in Sides)
        {
            ink.Limb(skin.Darker(side < 0 ? 0.2f : 0), 21, 15, 2, side * 88, 270, side * 156, 290, side * 186, 210);
            // The thumb is on the same side of both.
            using var wrist = ink.Posed(side * 188, 196, side * 8);
            // The finger offsets are not multiplied by side, so the thumb points to positive x on
            // both hands; only the tilt of 8 degrees is mirrored. Every finger starts inside the
            // palm oval of radius 40 around (0, -40), for example (-27, -56) at a distance of
            // about 31, so the merged shape has no gaps.
            ink.Merge(hand, Detail, Finger(-27, -56, -44, -112), Finger(-9, -60, -13, -132), Finger(10, -60, 16, -128), Finger(25, -54, 42, -108),
                Finger(14, -30, 76, -52), Form.Oval(0, -40, 40, 40));
            foreach (int s in Sides)
                ink.Paint(Form.Poly(0, -6, s * 32, -24, s * 32, 14), Teal, Trim);
            ink.Rivet(0, -5, 10, Teal);
        }
        ink.Paint(Form.Blob(-128, 196, -96, 140, 0, 124, 92, 140, 122, 196, 70, 240, 0, 250, -80, 240), skin, Mass);
        Bulges(ink, b, -4, 124, 0.92f, skin);
        ink.Maw(Form.Blob(-106, 194, -106, 194, -10, 204, 100, 188, 100, 188, 50, 232, -50, 234), 0, 0, 0);
        Wear(ink, b, -2, 96, 0.9f);

        // The width value stays near 12 for most of the length and drops late: about 11.98 at t =
        // 0.5 and 4.6 at the tip. Capping t at 0.98 keeps the tip from shrinking to nothing and
        // the square root from going negative.
        static Form Finger(float x, float y, float tipX, float tipY) => Form.Ribbon(Form.Line(x, y, tipX, tipY).Resample(16),
            t => 12 * MathF.Sqrt(1 - MathF.Pow(Math.Min(t, 0.98f), 8)));
    }

    /// <summary>Monster 1161: "Master Croak".</summary>
    public static void OnATwig(Ink ink, Beast b)
    {
        Tone skin = Hex(0x8C8448), robe = Hex(0xC86C38);
        using var _ = Standing(ink, 170);
        ink.Paint(Form.Ribbon(Form.Line(190, 476, 176, 440, 110, 428, 0, 438, -110, 408).Resample(30), t => 19 - 12 * t), Walnut, Detail);
        // Each leaf is shaped with its stem at the origin, turned there and only then moved.
        // Moving first would swing it around the origin, away from the twig.
        foreach (var (x, y, turn) in new[] { (-116f, 406f, -30f), (110f, 420f, 30f) })
            ink.Paint(Form.Blob(0, 0, 0, 0, 14, -22, 0, -48, 0, -48, -14, -22).Turn(turn, 0, 0).Move(x, y), Leaf, Trim);
        // The standing leg and its foot are drawn before the lift below, so they stay on the twig.
        // The robe's lower edge ends up at 248 + 118 - 38 = 328, which still covers the hip at y
        // 290.
        ink.Limb(skin, 30, 14, 2, 20, 290, 40, 350, 6, 412);
        ink.Paint(Form.Blob(36, 430, 36, 430, 14, 402, -20, 404, -64, 426, -64, 426), skin, Detail);
        // Raises everything drawn from here to the end of the method by 38. It nests inside the
        // Standing scope and is released before it.
        using var aloft = ink.Posed(0, -38);
        ink.Limb(skin.Darker(0.25f), 34, 17, 2, -60, 320, -160, 340, -150, 372);
        ink.Paint(Form.Blob(-130, 366, -150, 394, -196, 392, -190, 366), skin.Darker(0.25f), Trim);
        ink.Paint(Form.Oval(0, 248, 184, 118), robe, Mass);
        ink.Fill(Form.Blob(-80, 170, 70, 166, 30, 250, -20, 300, -50, 240), Belly);
        ink.Paint(Form.Ribbon(Form.Line(-168, 296, -60, 326, 80, 324, 172, 286).Resample(20), _ => 13), Wine, Detail);
        foreach (int side in Sides)
        {
            ink.Limb(robe.Darker(side < 0 ? 0.2f : 0), 29, 27, 0, side * 140, 200, side * 196, 240, side * 214, 190);
            ink.Hand(side * 216, 166, 33, skin, 90);
        }
        ink.Paint(Form.Blob(-146, 144, -110, 84, 0, 66, 106, 84, 140, 144, 84, 192, 0, 204, -94, 192), skin, Mass);
        // Only the copy passed to Bulges gets the sleepy temper, and only in a calm mood;
        // otherwise the beast's own temper stays. Wear below still receives the unchanged b.
        Bulges(ink, b with { Temper = b.Mood == Mood.Calm ? Temper.Sleepy : b.Temper }, -4, 66, 0.95f, skin);
        ink.Stroke(Form.Line(-122, 138, -10, 152, 116, 132), 8, null, 0.6f, 0.6f);
        ink.Paint(Form.Blob(-46, 156, -46, 156, -4, 148, 40, 154, 40, 154, 26, 220, -8, 268, -8, 268, -36, 214), Cream, Detail);
        Wear(ink, b, -2, 40, 0.9f);
    }

    /// <summary>Monster 1326: "The Toad Reacts".</summary>
    public static void Astonished(Ink ink, Beast b)
    {
        Tone skin = Hex(0xB88444);
        using var _ = Standing(ink, 190);
        foreach (int side in Sides)
        {
            ink.Paint(Form.Blob(side * 70, 420, side * 110, 340, side * 180, 350, side * 196, 420, side * 150, 458, side * 90, 462),
                skin.Darker(side < 0 ? 0.25f : 0), Mass);
            ink.Paw(side * 130, 472, 72, skin.Darker(side < 0 ? 0.25f : 0));
        }
        ink.Paint(Form.Blob(-136, 250, 0, 190, 136, 250, 156, 360, 96, 452, -96, 452, -156, 360), skin, Mass);
        ink.Paint(Form.Blob(-150, 230, -110, 160, 0, 140, 106, 160, 146, 230, 110, 340, 60, 410, -70, 410, -120, 340), skin, Detail);
        // The stalks lean outwards: each starts at 0.8 of x, reaches x at y 120, and carries an
        // eyeball at 1.08 of x, so -76 gives about -61, -76 and -82. The pair is slightly uneven,
        // so side is listed separately instead of mirroring one x.
        foreach (var (x, side) in new[] { (-76f, -1), (72f, 1) })
        {
            ink.Limb(skin.Darker(side < 0 ? 0.12f : 0), 27, 23, 0, x * 0.8f, 190, x, 120);
            ink.Paint(Form.Oval(x * 1.08f, 84, 58, 57), skin, Mass);
            b.Eye(ink, x * 1.08f - 3, 81, 46, skin, Ochre, side, 0.05f, 4);
        }
        ink.Maw(Form.Oval(-6, 306, 78, 92), 0, 0, 0);
        // Starts at (0, 350), inside the mouth oval, and is painted after it, so the tongue hangs
        // out over the body. Its width value narrows from 30 to 19.
        ink.Paint(Form.Ribbon(Form.Line(0, 350, -14, 400, -50, 440, -116, 456, -150, 436).Resample(24), t => 30 - 11 * t), Rose, Detail);
        foreach (int side in Sides)
        {
            ink.Limb(skin.Darker(side < 0 ? 0.2f : 0), 20, 14, 2, side * 136, 350, side * 190, 320, side * 138, 270);
            ink.Hand(side * 122, 256, 42, skin, 90 - side * 22);
        }
        Wear(ink, b, -2, 150, 0.8f);
    }

    /// <summary>Monster 1178: "The Prince, Grown".</summary>
    public static void BigPrince(Ink ink, Beast b)
    {
        Tone skin = Hex(0x6CA050);
        using var _ = Standing(ink, 190);
        // This leg and foot go under the cloak and body. The other leg is drawn after the belly,
        // so it crosses in front; swapping the two would undo the pose.
        ink.Limb(skin, 42, 24, 3, 50, 340, 110, 390, 84, 446);
        Foot(ink, 84, 470, 0, skin);
        ink.Drape(Form.Blob(-80, 180, 90, 176, 176, 300, 206, 430, 206, 430, 120, 416, 30, 430, 30, 430), Wine, Form.Line(10, 200, 50, 420),
            Form.Line(84, 190, 190, 424), 5, Mass);
        ink.Paint(Form.Blob(-96, 210, 0, 160, 100, 210, 122, 310, 60, 386, -50, 386, -112, 310), skin, Mass);
        ink.Fill(Form.Oval(-12, 300, 84, 66), Belly);
        ink.Limb(skin, 42, 24, 3, -50, 340, -130, 280, -150, 350);
        Foot(ink, -146, 382, 14, skin);
        foreach (int side in Sides)
        {
            ink.Limb(skin.Darker(side < 0 ? 0.2f : 0), 21, 15, 2, side * 84, 230, side * 156, 230, side * 186, 170);
            // The two angles mirror each other around 90, at 50 degrees to either side.
            ink.Hand(side * 194, 158, 36, skin, side < 0 ? 40 : 140);
        }
        ink.Paint(Form.Blob(-142, 160, -104, 96, 0, 80, 100, 96, 136, 160, 80, 210, 0, 222, -90, 210), skin, Mass);
        Bulges(ink, b, -4, 82, 1, skin);
        ink.Maw(Form.Blob(-120, 152, -120, 152, -10, 164, 112, 146, 112, 146, 56, 200, -56, 202), 0, 0, 0);
        Wear(ink, b, -2, 58, 0.8f);
    }

    /// <summary>
    /// Draws a foot pointing towards negative x, whichever leg it belongs to, with (x, y) as the
    /// origin and degrees as the tilt.
    /// </summary>
    private static void Foot(Ink ink, float x, float y, float degrees, Tone skin)
    {
        using var _ = ink.Posed(x, y, degrees);
        // Toe tips fall at x -122, -95 and -68, each toe overlapping the one before. The instep
        // comes last because it hides their roots.
        for (int toe = 0; toe < 3; toe++)
            ink.Paint(Form.Blob(-20 - toe * 10, -30, -60 - toe * 9, -36 + toe * 8, -122 + toe * 27, -12, -112 + toe * 27, 4, -40 + toe * 20, 4), skin,
                Detail);
        ink.Paint(Form.Blob(-62, 2, -62, 2, -40, -40, 14, -50, 50, -30, 52, 2, 52, 2), skin, Detail);
    }

    /// <summary>Two eyes that sit on the head like buns on a tray.</summary>
    private static void Bulges(Ink ink, Beast b, float x, float y, float size, Tone skin)
    {
        // The right eye is larger and sits closer in, which makes the face uneven. Size scales
        // offsets and radii, but not the small shift of 4 and 3 that places the eye off the
        // bulge's centre. With x = -4 and size 1 the bulges centre on -66 and 52. Callers paint
        // the head first and pass a y close to its top edge, so the bulges rise above it.
        foreach (var (at, radius, side) in new[] { (-62f, 34f, -1), (56f, 41f, 1) })
        {
            ink.Paint(Form.Oval(x + at * size, y, radius * 1.3f * size, radius * 1.26f * size), skin, Mass);
            b.Eye(ink, x + at * size - 4, y - 3, radius * size, skin, Ochre, side, 0.3f, 6, true);
        }
    }
}
