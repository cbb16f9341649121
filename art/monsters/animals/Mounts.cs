/*
 * Paints eight saddled mounts and tells where a rider sits on them. Render hands Paint to the
 * studio, and Paint casts the shadow, sets a scale and calls the painter found in the table All.
 * SeatOf repeats the arithmetic of that scale on the table Saddles, so the two tables and Paint
 * must change together. The painters work from back to front: far legs, trunk, near feet, saddle
 * and then the head, mostly in a pose of its own. They share small helpers for legs, feet, wings,
 * saddles and talons, and poses are undone when their scope is disposed.
 */
namespace VantorGames.Art.Monsters;

/// <summary>Animals that carry heroes: four for good ones, four for the others. They look to the left, 512 units wide, on a ground at 470.</summary>
internal static class Mounts
{
    /// <summary>
    /// Part is for middling shapes, Small for details and Trunk for the body with its near legs.
    /// The heads bring finishes of their own.
    /// </summary>
    private static readonly Finish Part = new(5.5f, 14, 4, 0.4f), Small = new(4.6f, 8, 3, 0), Trunk = new(6, 24, 6, 0.4f);

    /// <summary>The dearer, the larger.</summary>
    private static readonly (Action<Ink> Paint, float Size)[] All =
        [(Cow, 0.84f), (Horse, 0.87f), (Tiger, 0.9f), (Griffin, 0.94f), (Pig, 0.78f), (Wolf, 0.88f), (Raptor, 0.92f), (Dragon, 0.93f)];

    // The middles of their saddles.
    private static readonly SKPoint[] Saddles =
        [new(296, 220), new(310, 226), new(300, 248), new(338, 286), new(306, 190), new(322, 234), new(292, 218), new(304, 284)];

    /// <summary>
    /// The number of different mounts. Saddles needs an entry at the same index for each of them,
    /// or SeatOf would run off its end or seat the rider on the wrong animal.
    /// </summary>
    public static int Count => All.Length;

    /// <summary>Where a rider has his hips, seen from the ground below the middle of the picture.</summary>
    public static SKPoint SeatOf(int number)
    {
        // Numbers past the end start again from the top, so 9 is the horse, like 1. The number
        // must not be negative, since the remainder would be negative too and is no index.
        var (saddle, size) = (Saddles[number % All.Length], All[number % All.Length].Size);
        // Paint scales about 256, 470 and then puts that point at 248, which explains the 8; the
        // seat lies 30 above the middle of the saddle before scaling. For the horse, (310 - 256) *
        // 0.87 - 8 is about 39, and (226 - 30 - 470) * 0.87 is about -238. Negative y means above
        // the ground.
        return new((saddle.X - 256) * size - 8, (saddle.Y - 30 - 470) * size);
    }

    /// <summary>
    /// Paint wraps the number itself, while the studio gets it unwrapped: 0 and 8 both show the cow
    /// but pass on 3 and 11.
    /// </summary>
    public static SKImage Render(int number, int size) => Studio.Figure(size, number + 3, ink => Paint(ink, number), 512, 6);

    public static void Paint(Ink ink, int number)
    {
        // The shadow is cast before the scale is set, so it has the same size under all mounts.
        ink.CastShadow(270, 470, 190, 24, 0.55f);
        var (paint, size) = All[number % All.Length];
        // The pivot lies on the ground line and both points have y 470, so a mount shrinks towards
        // the ground and its feet stay on it. The scope lasts to the end of the method and so
        // covers the painter's call.
        using var _ = Moved(ink, new(256, 470), new(248, 470), 0, size);
        paint(ink);
    }

    /// <summary>Turns and scales what follows round a pivot, and puts the pivot somewhere else.</summary>
    private static Ink.Scope Moved(Ink ink, SKPoint pivot, SKPoint to, float degrees, float size = 1)
    {
        // A pose scales, turns and then shifts, so the shift must be the target less the pivot
        // already scaled and turned. For the cow's head, 126, 200 turned by 10 degrees comes to
        // about 89.4, 218.8; to bring it to 104, 256 the shift is 14.6, 37.2. The caller owns the
        // scope returned and must dispose it, or the pose stays on.
        var turned = SKMatrix.CreateRotationDegrees(degrees).MapPoint(pivot.X * size, pivot.Y * size);
        return ink.Posed(to.X - turned.X, to.Y - turned.Y, degrees, size);
    }

    /// <summary>A leg through its joints, from a round thigh to a slim ankle.</summary>
    private static Form Leg(float thigh, float ankle, params ReadOnlySpan<float> joints) => Form.Ribbon(Form.Line(joints).Resample(30),
        t => (ankle + (thigh - ankle) * MathF.Pow(1 - t, 2)) * MathF.Sqrt(Math.Min(1, 0.1f + t * 8)));

    private static void Hooves(Ink ink, params ReadOnlySpan<(float X, float Y, float Degrees)> ankles)
    {
        // The hoof reaches 24 below the ankle, so an ankle at 446 sets it on the ground at 470.
        // The degrees turn it round the ankle, for legs that are off the ground. Call this after
        // the legs are painted, as the hoof covers their ends.
        foreach (var (x, y, degrees) in ankles)
            using (ink.Posed(x, y, degrees))
                ink.Paint(Form.Blob(-25, 24, -25, 24, -15, -6, 15, -6, 19, 24, 19, 24), Palette.Soot, Small);
    }

    private static void Paws(Ink ink, Tone fur, params ReadOnlySpan<(float X, float Y, float Degrees)> ankles)
    {
        foreach (var (x, y, degrees) in ankles)
            using (ink.Posed(x, y, degrees))
                ink.Paw(2, 24, 36, fur, Palette.Bone);
    }

    /// <summary>A bird's wing, spread upwards from 0, 0 of the present pose.</summary>
    private static void Pinion(Ink ink, Tone feather)
    {
        // Three rows of eight feathers lie over one another, from the long dark one to the short
        // pale one; the shorter must come later or they would vanish. Counting down paints the
        // topmost feather last in its row. Feather 0 stands at -78 degrees in full length, and
        // feather 7 lies at 6 degrees with a factor of 0.685. The final 1 leaves the width alone,
        // so short feathers do not get thin.
        foreach (var (length, tone) in new[] { (1f, feather.Darker(0.35f)), (0.68f, feather), (0.4f, feather.Lighter(0.9f)) })
            for (int i = 7; i >= 0; i--)
                using (ink.Posed(14 - i, -84 + i * 11, -78 + i * 12, length * (1 - i * 0.045f), 1))
                    ink.Paint(Form.Blob(-10, -14, 110, -24, 196, -8, 196, -8, 140, 18, -10, 16), tone, Small);
    }

    /// <summary>
    /// The x and y passed by the painters are the same numbers as in Saddles; move one without the
    /// other and the rider no longer sits on the saddle. The size works on top of the mount's own
    /// scale: 0.9 on the cow ends up as about 0.76, and 0.66 on the griffin as 0.62.
    /// </summary>
    private static void Saddle(Ink ink, float x, float y, Tone cloth, float size = 1)
    {
        using var _ = ink.Posed(x, y, 0, size);
        // The cloth lies at the bottom, then its trim, the strap and the stirrup. The leather seat
        // comes last because it hides the upper end of the strap.
        ink.Paint(Form.Blob(-62, -14, -62, -14, 0, -2, 66, -18, 66, -18, 74, 92, 74, 92, 4, 108, -66, 94, -66, 94), cloth, Part);
        ink.Stroke(Form.Line(-62, 78, 4, 92, 70, 76), 8, Palette.Ochre, 1, 1);
        ink.Stroke(Form.Line(4, 20, -4, 78), 9, null, 1, 1);
        ink.Contour(Form.Oval(-5, 92, 13, 14), 8, Palette.Brass);
        ink.Paint(Form.Blob(-58, 0, -74, -44, -50, -52, -24, -22, 20, -20, 48, -62, 74, -58, 66, 0, 40, 22, -30, 22), Palette.Leather, Part);
    }

    /// <summary>Slow, kind, and always in the way.</summary>
    private static void Cow(Ink ink)
    {
        Tone hide = Palette.Hex(0xF0E6D2), patch = Palette.Hex(0x7A4A34), pink = Palette.Hex(0xE0A298);
        ink.Limb(hide, 8, 6, 0, 440, 196, 484, 220, 480, 290, 500, 330);
        ink.Paint(Form.Oval(500, 346, 15, 28).Tufts(1, 16, 7), patch, Small);
        // Far legs are darker and come before the trunk. Leg(36, 14) does not start at 36: the
        // root in its formula begins at about 0.32, giving 11.4, and reaches 1 a ninth of the way
        // down, which rounds off the thigh. From there the width falls to 14 at the ankle.
        ink.Merge(hide.Darker(0.35f), Part, Leg(36, 14, 220, 310, 214, 390, 240, 446), Leg(40, 14, 370, 300, 384, 384, 356, 446));
        ink.Paint(Form.Oval(340, 392, 42, 30).Tufts(1, 28, 14, 0, 1, p => p.Y > 400, true), pink, Small);
        // The outline is kept in a variable because it is used twice, to paint the hide and to
        // hold the patches inside it.
        var body = Form.Blob(126, 270, 176, 190, 280, 218, 380, 186, 410, 166, 452, 206, 446, 300, 380, 366, 280, 402, 190, 372, 136, 340);
        ink.Merge(hide, Trunk, body, Leg(42, 16, 180, 290, 186, 390, 160, 448), Leg(52, 16, 410, 250, 410, 340, 440, 390, 432, 448));
        Hooves(ink, (240, 442, 0), (356, 442, 0), (160, 446, 0), (432, 446, 0));
        using (ink.Within(body))
            foreach (var (x, y, w, h) in new[] { (300f, 210f, 70f, 46f), (430f, 300f, 50f, 60f), (210f, 330f, 44f, 40f) })
                ink.Fill(Form.Oval(x, y, w, h).Wobble((int)x, 14, 50), patch.Base);
        Saddle(ink, 296, 220, Palette.Denim, 0.9f);
        // The head is laid out upright and then turned by 10 degrees and lowered, with its point
        // 126, 200 going to 104, 256. The variable is there to keep the pose on until the method
        // ends, so the collar and the bell tilt with the head.
        using var head = Moved(ink, new(126, 200), new(104, 256), 10);
        foreach (int s in Sides)
            ink.Horn(Form.Line(124 + s * 44, 122, 124 + s * 84, 108, 124 + s * 88, 62), 15, Palette.Bone, 3);
        foreach (var (x, a, d) in new[] { (64f, 160f, 0.3f), (186f, 20f, 0f) })
            using (ink.Posed(x, 146, a))
                ink.Paint(Form.Blob(0, -14, 40, -24, 66, 0, 40, 22, 0, 14), patch.Darker(d), Small);
        ink.Paint(Form.Blob(78, 130, 96, 104, 160, 104, 178, 140, 172, 220, 156, 268, 90, 270, 74, 220), hide, new(6, 20, 6, 0.3f));
        ink.Fill(Form.Blob(136, 108, 170, 112, 178, 150, 160, 200, 138, 170), Palette.Fade(patch.Base, 0.95f));
        ink.Paint(Form.Blob(58, 250, 80, 222, 150, 222, 176, 252, 164, 292, 120, 306, 72, 292), pink, new(5.5f, 12, 5, 0));
        foreach (float x in new[] { 88f, 138f })
            ink.Fill(Form.Oval(x, 250, 9, 7), Palette.Ink);
        ink.Stroke(Form.Line(80, 280, 116, 290, 152, 278), 5);
        ink.Eye(94, 168, 14, Palette.Walnut, hide, 0.35f, 0, 0);
        // This eye lies on the dark patch painted above, so it is given the colour of the patch,
        // where the other one gets that of the hide.
        ink.Eye(146, 168, 17, Palette.Walnut, patch, 0.35f, 0, 0);
        GameIcon.On(ink, Sign.Luck, 60, 300, 54);
        ink.Paint(Form.Box(110, 312, 174, 328, 6), Palette.Wine, Small);
        ink.Paint(Form.Blob(128, 322, 152, 322, 162, 350, 172, 368, 172, 368, 108, 368, 108, 368, 118, 350), Palette.Gold, Small);
    }

    private static void Horse(Ink ink)
    {
        Tone hide = Palette.Hex(0xA66A3E), mane = Palette.Hex(0x4A3030);
        // The tail is 9 wide at its root, about 29 halfway and 12 at its end; the sine's angle
        // stops at 3, before it would turn negative.
        ink.Paint(Form.Ribbon(Form.Line(416, 240, 456, 196, 492, 240, 490, 340), t => 9 + 20 * MathF.Sin(t * 3)).Tufts(2, 34, 12, 0.3f, 0.6f), mane,
            Part);
        ink.Merge(hide.Darker(0.35f), Part, Leg(34, 12, 214, 290, 206, 376, 210, 446), Leg(44, 12, 376, 280, 350, 350, 376, 390, 344, 446));
        // The trunk, the neck, the raised foreleg and the near hind leg go into one call, so they
        // have to share a tone. The foreleg ends at 116, 376, and its hoof below is turned by -34
        // degrees to match.
        ink.Merge(hide, Trunk, Form.Blob(156, 250, 200, 196, 296, 224, 380, 210, 432, 250, 414, 316, 350, 320, 270, 336, 186, 322),
            Form.Blob(160, 290, 150, 230, 158, 170, 140, 110, 200, 70, 236, 130, 250, 210, 236, 290),
            Leg(36, 13, 206, 274, 140, 296, 96, 306, 98, 346, 116, 376), Leg(54, 13, 388, 244, 390, 330, 436, 380, 444, 446));
        Hooves(ink, (210, 444, 0), (344, 444, 0), (116, 374, -34), (444, 446, 0));
        Saddle(ink, 310, 226, Palette.Fir, 0.82f);
        // The mane covers the back of the neck, and the ear and the head then cover the front of
        // the mane. The forelock is left until the end, since it falls over the forehead.
        ink.Paint(Form.Blob(170, 48, 214, 60, 246, 110, 262, 190, 262, 260, 232, 232, 226, 150, 196, 96).Tufts(4, 34, 14, 0.7f, 0.6f), mane, Part);
        ink.Paint(Form.Blob(150, 80, 150, 80, 166, 14, 166, 14, 190, 78, 190, 78), hide, Small);
        ink.Paint(Form.Blob(196, 86, 190, 130, 160, 160, 110, 196, 66, 218, 38, 208, 34, 176, 66, 148, 110, 98, 148, 66, 182, 64), hide,
            new(6, 18, 6, 0.3f));
        ink.Fill(Form.Blob(118, 104, 140, 84, 130, 120, 84, 168, 66, 172), Palette.Fade(Palette.Cream, 0.9f));
        ink.Paint(Form.Blob(34, 176, 60, 156, 84, 178, 80, 208, 50, 218, 32, 204), hide.Darker(0.35f), Small);
        ink.Fill(Form.Oval(50, 182, 6, 8), Palette.Ink);
        Beast.Grin(ink, Form.Blob(38, 200, 38, 200, 66, 196, 98, 176, 98, 176, 92, 202, 60, 220), 4);
        ink.Eye(148, 114, 23, Palette.Walnut, hide, 0, 0, -0.3f, 0.3f);
        ink.Stroke(Form.Line(84, 148, 100, 178, 106, 200), 8, Palette.Wine, 1, 1);
        ink.Stroke(Form.Line(92, 162, 170, 148), 8, Palette.Wine, 1, 1);
        // The reins run from the head back towards the saddle. They can be given in plain numbers
        // because this is the one mount whose head has no pose of its own.
        ink.Stroke(Form.Line(98, 186, 190, 232, 270, 212), 6, Palette.Wine, 1, 1);
        ink.Rivet(94, 164, 8, Palette.Gold);
        ink.Paint(Form.Blob(150, 66, 150, 66, 130, 92, 106, 106, 106, 106, 120, 74, 160, 48), mane, Small);
    }

    private static void Tiger(Ink ink)
    {
        Tone fur = Palette.Hex(0xE8923C), white = Palette.Hex(0xFBEFD6);
        var tail = Form.Ribbon(Form.Line(424, 260, 480, 230, 474, 150, 430, 112, 404, 140).Resample(30), _ => 15);
        ink.Paint(tail, fur, Part);
        ink.Hatch(tail, 20, 36, 12, Palette.Ink);
        ink.Merge(fur.Darker(0.35f), Part, Leg(40, 22, 220, 320, 256, 390, 240, 448), Leg(48, 19, 380, 300, 336, 370, 372, 410, 346, 448));
        Paws(ink, fur.Darker(0.35f), (240, 444, 0), (346, 444, 0));
        // The body and the haunch are named because their outlines are needed again below to bound
        // the stripes.
        var body = Form.Blob(120, 290, 190, 208, 290, 246, 390, 218, 444, 260, 424, 330, 350, 338, 260, 378, 160, 374);
        var haunch = Leg(60, 20, 398, 246, 400, 340, 466, 384, 478, 448);
        ink.Merge(fur, Trunk, body, Leg(52, 23, 206, 280, 176, 380, 96, 446), haunch);
        Paws(ink, white, (94, 446, 0), (478, 446, 0));
        // The stripes start at y 200, above the dip in the back, and are cut off at the outline.
        // Their lower ends alternate between 316 and 338. They come before the saddle, which must
        // lie over them.
        using (ink.Within(body))
            for (int i = 0; i < 7; i++)
                ink.Stroke(Form.Line(196 + i * 38, 200, 210 + i * 38, 264, 198 + i * 38, 316 + i % 2 * 22), 17, null, 1, 0.05f);
        using (ink.Within(haunch))
            for (int i = 0; i < 3; i++)
                ink.Stroke(Form.Line(450 + i * 24, 330 + i * 34, 410 + i * 26, 350 + i * 32), 14, null, 1, 0.05f);
        Saddle(ink, 300, 248, Palette.Plum, 0.8f);
        using var lowered = Moved(ink, new(136, 170), new(108, 258), -8, 0.94f);
        foreach (var (x, d) in new[] { (66f, 0.25f), (206f, 0f) })
        {
            ink.Paint(Form.Oval(x, 96, 30, 30), fur.Darker(d), Small);
            ink.Fill(Form.Oval(x, 100, 15, 15), Palette.Rose);
        }
        var head = Form.Blob(44, 170, 60, 106, 136, 78, 212, 106, 232, 172, 208, 236, 136, 262, 66, 236).Tufts(3, 40, 14, 0, 0.5f, p => p.Y > 180);
        ink.Paint(head, fur, new(6, 24, 6, 0.3f));
        using (ink.Within(head))
        {
            ink.Fill(Form.Oval(76, 226, 50, 34), white.Base);
            ink.Fill(Form.Oval(160, 230, 60, 38), white.Base);
            foreach (float x in new[] { 108f, 136f, 164f })
                ink.Fill(Form.Poly(x - 8, 74, x + 8, 74, 136 + (x - 136) * 0.6f, 134), Palette.Ink);
            foreach (int s in Sides)
                for (int i = 0; i < 2; i++)
                    ink.Fill(Form.Poly(136 + s * 100, 150 + i * 34, 136 + s * 100, 168 + i * 34, 136 + s * 62, 164 + i * 32), Palette.Ink);
        }
        ink.Paint(Form.Blob(78, 206, 110, 186, 150, 188, 180, 210, 168, 238, 120, 246, 84, 236), white, Small);
        ink.Paint(Form.Blob(100, 186, 126, 178, 146, 188, 124, 208), Palette.Rose, Small);
        ink.Paint(Form.Blob(134, 226, 134, 226, 180, 216, 180, 216, 186, 250, 168, 268, 148, 256), Palette.Rose, Small);
        // The lines of the mouth follow the tongue, so that they run over its upper edge.
        ink.Stroke(Form.Line(124, 208, 122, 224, 98, 230, 78, 216), 4.6f);
        ink.Stroke(Form.Line(122, 224, 156, 228, 190, 208), 4.6f);
        foreach (int s in Sides)
            for (int i = 0; i < 2; i++)
                ink.Stroke(Form.Line(126 + s * 34, 216 + i * 10, 126 + s * 96, 206 + i * 22), 3, Palette.Fade(Palette.Ink, 0.8f));
        ink.Eye(88, 156, 21, Palette.Fel, fur, 0.1f, 14, -0.3f, 0.1f);
        ink.Eye(166, 154, 26, Palette.Fel, fur, 0.1f, -14, -0.3f, 0.1f);
    }

    /// <summary>An eagle in front and a lion behind, rearing.</summary>
    private static void Griffin(Ink ink)
    {
        Tone feather = Palette.Cream, lion = Palette.Hex(0xD9A050), gold = Palette.Gold;
        // Both wings, the near one too, come before the trunk, which covers their roots and leaves
        // the saddle free.
        using (ink.Posed(226, 236, -22, 0.92f))
            Pinion(ink, Palette.Oak);
        using (ink.Posed(284, 266, 14, 1.08f))
            Pinion(ink, Palette.Pine);
        ink.Limb(lion, 11, 8, 0, 410, 370, 470, 400, 496, 350, 482, 310);
        ink.Paint(Form.Blob(482, 322, 460, 292, 484, 250, 484, 250, 504, 294).Tufts(2, 18, 6), Palette.Rust, Small);
        ink.Merge(lion.Darker(0.35f), Part, Leg(50, 20, 340, 330, 280, 386, 316, 420, 284, 448));
        Paws(ink, lion.Darker(0.35f), (284, 444, 0));
        // The far foreleg is painted before the trunk and the near one after the breast, so the
        // body stands between them. Each takes its shoulder, knee and ankle in that order.
        Foreleg(ink, gold.Darker(0.3f), feather.Darker(0.3f), new(190, 262), new(112, 282), new(66, 250));
        ink.Merge(lion, Trunk, Form.Blob(160, 260, 220, 214, 310, 268, 400, 300, 428, 366, 380, 404, 290, 366, 200, 348),
            Leg(66, 22, 392, 306, 362, 384, 422, 414, 406, 448));
        Paws(ink, lion, (406, 446, 0));
        Saddle(ink, 338, 286, Palette.Wine, 0.66f);
        // The feathered breast covers the front of the lion's trunk, so it has to come after it.
        ink.Paint(Form.Blob(126, 260, 150, 180, 230, 176, 274, 250, 250, 330, 190, 364, 146, 330).Tufts(5, 36, 15, 0.3f, 0.6f), feather, Part);
        ink.Scales(Form.Oval(180, 260, 40, 36), 24, feather);
        Foreleg(ink, gold, feather, new(214, 304), new(128, 362), new(74, 374));
        using var head = Moved(ink, new(170, 220), new(172, 216), 10, 0.86f);
        // The test leaves out the upper left of the head, so the face stays smooth where the beak
        // and the eye go.
        ink.Paint(Form.Blob(110, 210, 96, 130, 130, 62, 200, 48, 242, 90, 246, 180, 230, 250, 160, 262)
            .Tufts(7, 36, 14, 0.7f, 0.6f, p => p.X > 180 || p.Y > 200), feather, new(6, 22, 6, 0.3f));
        ink.Paint(Form.Poly(204, 70, 262, 10, 240, 92).Wobble(2, 4, 20), feather.Darker(0.2f), Small);
        ink.Paint(Form.Blob(120, 110, 120, 110, 82, 104, 36, 136, 26, 186, 26, 186, 52, 168, 90, 172, 128, 166, 128, 166), gold, new(6, 14, 5, 0));
        ink.Stroke(Form.Line(128, 150, 84, 150, 48, 160), 5);
        ink.Fill(Form.Oval(92, 126, 7, 5), Palette.Ink);
        ink.Eye(158, 116, 25, Palette.Ember, feather, 0.2f, -20, -0.3f, 0.1f);
        // The brow crosses the top of the eye and must therefore be painted after it.
        ink.Paint(Form.Ribbon(Form.Line(116, 112, 150, 88, 204, 72), t => 6 + 6 * t), feather.Darker(0.6f), Small);
    }

    /// <summary>An eagle's leg that strikes forward: a feathered thigh out of the breast, a bare shin, and talons.</summary>
    private static void Foreleg(Ink ink, Tone skin, Tone feather, SKPoint shoulder, SKPoint knee, SKPoint ankle)
    {
        // The shin and the talons come first, so that the feathers of the thigh can fall over the
        // knee.
        ink.Limb(skin, 17, 13, 0, knee.X, knee.Y, ankle.X, ankle.Y);
        Talons(ink, ankle, 24, 0.86f, skin, Palette.Bone);
        // The thigh's middle point is pushed 12 down to make it sag: between 214, 304 and 128, 362
        // it lies at 171, 345. The width starts at about 33, swells to 44 and ends at 21 on the
        // knee.
        ink.Paint(Form.Ribbon(Form.Line(shoulder.X, shoulder.Y, (shoulder.X + knee.X) / 2, (shoulder.Y + knee.Y) / 2 + 12, knee.X, knee.Y),
            t => 21 + 28 * (1 - t) * MathF.Sqrt(Math.Min(1, 0.2f + t * 5))).Tufts(4, 24, 7, -0.5f, 0.2f), feather, Part);
    }

    /// <summary>Three toes that curl to the left and down, and one against them.</summary>
    private static void Talons(Ink ink, SKPoint ankle, float degrees, float size, Tone skin, Tone claw)
    {
        // The first toe is the one set against the others. Its negative flip mirrors it, so that
        // it curls the other way, and makes it a fifth smaller; MathF.Abs keeps the mirroring to
        // one axis.
        foreach (var (turn, flip) in new[] { (-84f, -0.8f), (38, 1), (4, 1), (-30, 1) })
        {
            // This scope ends with each turn of the loop, so the toes do not add up their angles.
            using var _ = ink.Posed(ankle.X, ankle.Y, degrees + turn, size * MathF.Abs(flip), size * flip);
            // Finish.Small belongs to the Finish type and is not the Small of this class, which
            // the next line uses. The claw goes first, and the toe covers its root.
            ink.Paint(Form.Blob(-40, -14, -62, -2, -68, 28, -68, 28, -54, 10, -38, 4), claw, Finish.Small);
            ink.Paint(Form.Blob(6, -8, -22, -17, -48, -13, -48, 5, -22, 4, 4, 10), skin, Small);
        }
    }

    private static void Pig(Ink ink)
    {
        Tone hide = Palette.Hex(0xE2968C), dark = hide.Darker(0.3f);
        ink.Stroke(Form.Line(442, 262, 476, 244, 484, 276, 462, 284, 470, 248), 11, hide.Base, 1, 0.7f);
        ink.Merge(dark, Part, Leg(36, 16, 220, 350, 206, 410, 226, 446), Leg(40, 16, 370, 350, 386, 410, 360, 446));
        // The near legs are flung forwards and backwards, off the ground, while the far ones
        // stand. That is why two of the hooves below are turned by 80 and -70 degrees.
        ink.Merge(hide, Trunk, Form.Blob(116, 290, 150, 200, 270, 174, 390, 190, 452, 264, 444, 350, 380, 400, 260, 416, 160, 398, 120, 350),
            Leg(42, 17, 190, 340, 130, 386, 80, 392), Leg(54, 17, 390, 300, 440, 384, 488, 400));
        Hooves(ink, (226, 444, 0), (360, 444, 0), (80, 392, 80), (486, 400, -70));
        ink.Spots(Form.Blob(330, 220, 440, 240, 430, 380, 320, 390), 5, 26, Palette.Fade(Palette.Hex(0x8A5450), 0.6f));
        Saddle(ink, 306, 190, Palette.Soot);
        // As with the cow, the pose lasts to the end of the method, so the ears, the tusks and the
        // ring are all tilted by 14 degrees.
        using var snoutInTheWind = Moved(ink, new(140, 230), new(124, 222), 14);
        foreach (var (x, d) in new[] { (72f, 0.25f), (194f, 0f) })
            ink.Paint(Form.Blob(x - 26, 160, x - 26, 160, x - 36, 96, x - 30, 80, x + 20, 110, x + 32, 168, x + 32, 168), hide.Darker(d), Part);
        ink.Paint(Form.Blob(44, 220, 64, 150, 140, 126, 216, 156, 230, 236, 196, 300, 120, 318, 58, 290), hide, new(6, 24, 7, 0.3f));
        ink.Paint(Form.Blob(40, 256, 60, 226, 120, 222, 144, 254, 130, 292, 86, 304, 48, 290), dark, new(5.5f, 12, 5, 0));
        foreach (float x in new[] { 70f, 108f })
            ink.Fill(Form.Oval(x, 262, 9, 13), Palette.Ink);
        ink.Stroke(Form.Line(76, 306, 140, 314, 184, 290, 198, 258), 5);
        // The tusks start at the line of the mouth and rise over the snout, so they need to follow
        // both.
        foreach (float x in new[] { 72f, 152f })
            ink.Horn(Form.Line(x, 306, x - 14, 284, x - 10, 262), 10, Palette.Bone, 0);
        ink.Eye(80, 196, 19, Palette.Denim, hide, 0, 0, -0.3f, -0.2f);
        ink.Eye(154, 188, 27, Palette.Denim, hide, 0, 0, 0.1f, 0.2f);
        ink.Contour(Form.Oval(90, 300, 15, 12), 6, Palette.Gold);
    }

    private static void Wolf(Ink ink)
    {
        Tone fur = Palette.Hex(0x5E6478), pale = Palette.Hex(0xB8BCC8);
        ink.Paint(Form.Ribbon(Form.Line(410, 250, 456, 230, 484, 180, 486, 120), t => 10 + 22 * MathF.Sin(t * 3)).Tufts(3, 36, 14, 0.4f, -0.4f),
            fur, Part);
        ink.Merge(fur.Darker(0.35f), Part, Leg(34, 15, 220, 310, 232, 386, 196, 448), Leg(44, 15, 380, 280, 346, 356, 392, 396, 368, 448));
        Paws(ink, fur.Darker(0.35f), (196, 444, 0), (368, 444, 0));
        ink.Merge(fur, Trunk, Form.Blob(150, 280, 200, 210, 300, 226, 390, 222, 432, 262, 404, 310, 340, 306, 260, 360, 180, 360),
            Leg(42, 16, 214, 300, 150, 374, 70, 388), Leg(52, 16, 392, 244, 404, 330, 466, 360, 494, 430));
        // Both near paws are off the ground and turned outwards by 24 degrees, in line with the
        // stretched legs.
        Paws(ink, pale, (70, 386, 24), (494, 436, -24));
        Saddle(ink, 322, 234, Palette.Wine, 0.76f);
        // The ruff belongs to the head's pose as well and hides the seam where the turned head
        // meets the trunk.
        using var lunging = Moved(ink, new(200, 220), new(176, 252), -8, 0.88f);
        ink.Paint(Form.Blob(120, 210, 150, 110, 230, 96, 282, 170, 284, 260, 240, 330, 170, 346, 130, 290).Tufts(11, 46, 24, 0.5f, 0.7f),
            fur.Darker(0.15f), Part);
        ink.Fill(Form.Blob(130, 260, 170, 230, 220, 260, 210, 330, 170, 340).Tufts(12, 30, 12, 0, 1), Palette.Fade(pale.Base, 0.8f));
        foreach (var (x, d) in new[] { (132f, 0.3f), (206f, 0f) })
        {
            ink.Paint(Form.Blob(x - 26, 116, x - 26, 116, x - 4, 30, x - 4, 30, x + 34, 104, x + 34, 104), fur.Darker(d), Part);
            ink.Fill(Form.Poly(x - 10, 106, x - 2, 56, x + 16, 100), Palette.Fade(Palette.Rose, 0.5f));
        }
        // The mouth lies under the head, whose lower edge then serves as the upper jaw.
        ink.Maw(Form.Blob(44, 212, 44, 212, 110, 204, 178, 196, 178, 196, 166, 236, 110, 250, 66, 240), 6, 5, 15);
        var head = Form.Blob(20, 186, 34, 168, 84, 156, 118, 116, 176, 96, 228, 116, 246, 170, 226, 214, 170, 206, 100, 214, 40, 212);
        ink.Paint(head, fur, new(6, 18, 6, 0.4f));
        // The pale shape is drawn wider than the muzzle and is held inside the outline of the
        // head, which is why that outline is kept.
        ink.ShadeInside(head, Form.Blob(16, 200, 100, 184, 176, 184, 240, 210, 240, 230, 16, 226), Palette.Fade(pale.Base, 0.9f));
        ink.Paint(Form.Blob(12, 184, 26, 166, 48, 172, 46, 194, 26, 202), Palette.Soot, Small);
        ink.Eye(116, 150, 17, Palette.Gold, fur, 0.3f, 28, -0.3f, 0.2f, true);
        ink.Eye(172, 148, 23, Palette.Gold, fur, 0.3f, -28, -0.3f, 0.2f, true);
        ink.Paint(Form.Ribbon(Form.Line(176, 238, 230, 250, 278, 216), _ => 12), Palette.Leather, Small);
        // The four spikes stand 24 apart and are 20 wide at the base, so the last ends at x 276,
        // just before the collar does at 278.
        for (int i = 0; i < 4; i++)
            ink.Paint(Form.Poly(184 + i * 24, 236, 196 + i * 24, 214, 204 + i * 24, 238), Palette.Steel, Small);
    }

    private static void Raptor(Ink ink)
    {
        Tone skin = Palette.Hex(0x7FA048), belly = Palette.Hex(0xE6D89A), stripe = Palette.Hex(0xB4452F);
        ink.Merge(skin.Darker(0.35f), Part, Leg(46, 14, 270, 310, 196, 350, 216, 392, 160, 400));
        Paws(ink, skin.Darker(0.35f), (160, 400, 16));
        // The tail borrows the shape of a leg, thick at the hip and down to 5 at its tip. It is
        // named because the stripes below are bounded by it.
        var tail = Leg(62, 5, 310, 280, 410, 276, 474, 226, 504, 140);
        ink.Merge(skin, Trunk, tail, Form.Blob(170, 290, 180, 220, 260, 206, 350, 226, 380, 290, 340, 340, 270, 356, 200, 344),
            Leg(62, 16, 320, 270, 300, 366, 376, 400, 356, 448));
        Paws(ink, skin, (356, 446, 0));
        ink.Horn(Form.Line(330, 446, 312, 416, 286, 424), 10, Palette.Bone, 0);
        using (ink.Within(tail))
            for (int i = 0; i < 5; i++)
                ink.Stroke(Form.Line(366 + i * 24, 236 - i * i * 5, 388 + i * 28, 300 - i * i * 7), 15, stripe.Base, 1, 0.1f);
        ink.Fill(Form.Blob(180, 320, 220, 300, 250, 350, 230, 364, 196, 350), Palette.Fade(belly.Base, 0.9f));
        Saddle(ink, 292, 218, Palette.Royal, 0.72f);
        // The pivot is the root of the neck, which is also the first point of the limb below. The
        // neck can therefore lean by -10 degrees and still stay joined to the body.
        using var leaning = Moved(ink, new(210, 270), new(214, 268), -10, 0.94f);
        ink.Limb(skin, 44, 36, 0, 210, 270, 180, 200, 190, 130);
        // The plates of the crest go over the neck but under the head, which covers the front of
        // the uppermost.
        for (int i = 0; i < 5; i++)
            ink.Paint(Form.Blob(204 + i * 2, 60 + i * 34, 204 + i * 2, 60 + i * 34, 250 + i * 4, 46 + i * 36, 250 + i * 4, 46 + i * 36,
                222 + i * 3, 92 + i * 34, 222 + i * 3, 92 + i * 34), stripe, Small);
        ink.Maw(Form.Blob(26, 152, 26, 152, 100, 150, 176, 138, 176, 138, 160, 184, 100, 198, 50, 188), 8, 6, 15);
        ink.Paint(Form.Blob(28, 184, 28, 184, 90, 190, 150, 176, 194, 140, 194, 140, 196, 184, 130, 214, 60, 210), skin.Darker(0.1f), Small);
        ink.Paint(Form.Blob(16, 124, 40, 104, 96, 98, 130, 62, 186, 52, 222, 80, 222, 134, 180, 152, 100, 154, 30, 156), skin, new(6, 18, 6, 0.4f));
        for (int i = 0; i < 3; i++)
            ink.Fill(Form.Poly(172 + i * 18, 52 + i * 6, 184 + i * 18, 56 + i * 6, 174 + i * 14, 96), Palette.Fade(stripe.Base, 0.8f));
        ink.Fill(Form.Oval(36, 120, 6, 5), Palette.Ink);
        ink.Eye(148, 92, 28, Palette.Ember, skin, 0, 0, 0.34f, -0.1f, true);
        // The near arm is painted while the lean is still on, so its position depends on that pose
        // as well. Its talons sit just above the end of the limb, to cover it.
        ink.Limb(skin, 18, 12, 2, 200, 290, 150, 310, 140, 280);
        Talons(ink, new(140, 276), -10, 0.62f, skin, Palette.Bone);
    }

    private static void Dragon(Ink ink)
    {
        Tone skin = Palette.Hex(0x7A4A8E), belly = Palette.Hex(0xE2B070), wing = Palette.Hex(0xA8483C);
        using (ink.Posed(236, 250, -24, 0.92f))
            ink.Wing(wing.Darker(0.35f), 220, 4);
        using (ink.Posed(292, 272, -8, 0.88f, 1.04f))
            ink.Wing(wing, 220, 4);
        ink.Merge(skin.Darker(0.35f), Part, Leg(40, 20, 200, 310, 130, 340, 96, 310), Leg(50, 22, 340, 350, 296, 400, 316, 448));
        Paws(ink, skin.Darker(0.35f), (316, 444, 0));
        Talons(ink, new(94, 304), 0, 0.8f, skin.Darker(0.35f), Palette.Bone);
        // This line is the middle of the neck, from the breast up. The spines, the neck itself and
        // the plates of the belly all take their places from it, so moving its points carries them
        // along.
        var neck = Form.Line(216, 330, 176, 260, 206, 190, 186, 116);
        for (int i = 2; i < 7; i++)
        {
            // The f matters: i / 6 in whole numbers would give 0 for 2 to 5. The spines go from a
            // third of the way up to the top, and their roots are covered when the neck is
            // painted.
            var at = neck.Along(i / 6f).Point;
            ink.Horn(Form.Line(at.X + 20, at.Y, at.X + 52, at.Y - 6, at.X + 70, at.Y - 26), 15, Palette.Gold, 0);
        }
        // The spike on the tail is painted before the trunk's call, so the tail, which ends at
        // 486, 300, covers its base.
        ink.Paint(Form.Poly(462, 306, 490, 244, 510, 310), Palette.Gold, Small);
        var body = Form.Blob(146, 310, 200, 248, 300, 276, 390, 300, 424, 366, 370, 410, 270, 404, 180, 386);
        ink.Merge(skin, Trunk, Leg(52, 8, 370, 370, 450, 420, 496, 380, 486, 300), body, Form.Ribbon(neck.Resample(24), t => 56 - 26 * t),
            Leg(46, 22, 216, 320, 206, 396, 170, 448), Leg(64, 23, 384, 310, 364, 390, 418, 416, 408, 448));
        ink.Scales(Form.Oval(330, 346, 90, 46), 24, skin);
        for (int i = 0; i < 7; i++)
        {
            var at = neck.Along(i / 8f).Point;
            // The plates move from 34 to 16 left of the middle line and shrink from 22 to 16,
            // because the neck narrows from 56 to 30. They stop at three quarters of the way,
            // below the head.
            ink.Paint(Form.Oval(at.X - 34 + i * 3, at.Y, 22 - i, 18, 0.3f), belly, Small);
        }
        Paws(ink, skin, (170, 446, 0), (408, 446, 0));
        Saddle(ink, 304, 284, Palette.Gold, 0.68f);
        using var head = Moved(ink, new(180, 130), new(184, 112), 6, 0.8f);
        foreach (var (x, d) in new[] { (150f, 0.3f), (196f, 0f) })
            ink.Horn(Form.Line(x, 80, x + 36, 48, x + 50, 4), 15, Palette.Bone.WithAlpha(255), 4);
        ink.Maw(Form.Blob(30, 168, 30, 168, 100, 162, 180, 150, 180, 150, 164, 198, 104, 212, 54, 204), 7, 5, 15);
        ink.Paint(Form.Blob(34, 200, 34, 200, 94, 206, 154, 190, 200, 152, 200, 152, 204, 196, 134, 230, 64, 226), skin.Darker(0.1f), Small);
        ink.Paint(Form.Blob(14, 136, 34, 112, 92, 112, 126, 74, 186, 62, 226, 92, 226, 148, 182, 166, 104, 168, 28, 170), skin, new(6, 18, 6, 0.4f));
        ink.Fill(Form.Oval(34, 130, 8, 6), Palette.Ink);
        ink.Eye(150, 104, 31, Palette.Fel, skin, 0, 0, -0.25f, 0, true);
        // Its cheek rises with its smile.
        using (ink.Within(Form.Oval(150, 104, 32, 31)))
            ink.Paint(Form.Oval(152, 154, 50, 34), skin, Small);
        ink.Stroke(Form.Line(176, 152, 194, 146, 200, 128), 5);
        // The fire is drawn from the origin of a pose set in the mouth. Turning by -150 degrees
        // makes what points up in that pose point down and to the left, away from the jaws. It
        // comes last, so it lies over the head, and shares the head's tilt and scale.
        using (ink.Posed(46, 188, -150, 0.9f))
            ink.Flames(0, 0, 66, 120);
    }
}
