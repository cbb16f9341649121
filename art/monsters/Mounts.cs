/*
 * Paints the eight animals that can be ridden, each by a method of its own over two shared
 * helpers, Legs and Saddle. Render sets up the picture and calls Paint, which casts the shadow,
 * sets a common pose and picks the animal by its number. The animals are built from back to front:
 * tail, far legs, near legs, body, saddle, then neck and head with the eyes. Since a later shape
 * covers the open end of an earlier one, moving a call changes what is hidden.
 */
namespace VantorGames.Art.Monsters;

/// <summary>Animals that carry heroes: four for good ones, four for the others. They look to the left, 512 units wide, on a ground at 470.</summary>
internal static class Mounts
{
    /// <summary>
    /// Part is for middling pieces such as manes, ears and saddles, Small for details with a finer
    /// line. Bodies and most heads bring a finish of their own.
    /// </summary>
    private static readonly Finish Part = new(5.5f, 14, 4, 0.4f), Small = new(4.6f, 8, 3, 0);

    /// <summary>
    /// The position is the mount's number, and MonsterFamily calls the first half good and the
    /// second evil. "good/1" is the horse and "evil/0" the pig, so a new order changes which
    /// picture an asset gets, and an added animal shifts the middle.
    /// </summary>
    private static readonly Action<Ink>[] All = [Cow, Horse, Tiger, Griffin, Pig, Wolf, Raptor, Dragon];

    /// <summary>
    /// MonsterFamily halves this to tell good mounts from evil ones, so it should stay even.
    /// </summary>
    public static int Count => All.Length;

    /// <summary>
    /// The seed depends on the number alone, so the size asked for does not change it.
    /// </summary>
    public static SKImage Render(int number, int size) => Studio.Figure(size, number + 3, ink => Paint(ink, number), 512, 6);

    /// <summary>
    /// Numbers past the end start again: 9 is the horse, like 1. The ink must measure 512 units
    /// across, as Render sets it up.
    /// </summary>
    public static void Paint(Ink ink, int number)
    {
        // The shadow is cast before the pose, so its place and size are in the picture's own units
        // and not shrunk with the animal.
        ink.CastShadow(270, 470, 190, 24, 0.55f);
        // The offsets go with the scale: 470 * 0.9 + 47 = 470, so the feet stay on the ground
        // while the animal shrinks around x 220. Whoever changes 0.9 must change 47 too, or the
        // feet leave the shadow.
        using var _ = ink.Posed(22, 47, 0, 0.9f);
        All[number % All.Length](ink);
    }

    /// <summary>
    /// Paints the legs in the order given, so the far ones, with the larger dark, come first. X is
    /// the foot's place and Knee an offset from it. Call it before the body, which covers the tops
    /// of the legs; hip is the height where they start.
    /// </summary>
    private static void Legs(Ink ink, Tone skin, float thick, ReadOnlySpan<(float X, float Knee, float Dark)> legs, Tone foot,
        bool paws = false, float hip = 320)
    {
        foreach (var (x, knee, dark) in legs)
        {
            // The leg thins to 62 percent on its way down, from 34 to about 21. For (410, 8, 0.3)
            // it runs from the hip at (416, 320) by the knee at (418, 392) to the ankle at (410,
            // 440), and the foot below reaches the ground at 470.
            ink.Limb(skin.Darker(dark), thick, thick * 0.62f, 3, x + 6, hip, x + knee, 392, x, 440);
            // Paws take the leg's own colour and sit 14 further right. The foot tone counts for
            // hooves alone.
            if (paws)
                ink.Paw(x + 14, 470, 50, skin.Darker(dark), Palette.Bone);
            else
                ink.Paint(Form.Blob(x - 22, 470, x - 22, 470, x - 15, 438, x + 15, 438, x + 20, 470, x + 20, 470), foot.Darker(dark), Small);
        }
    }

    /// <summary>
    /// The saddle is drawn around its own origin and then placed and scaled, so a smaller back
    /// needs a smaller size and no new shape. The cloth's colour is what differs between animals;
    /// leather and trimmings are the same.
    /// </summary>
    private static void Saddle(Ink ink, float x, float y, Tone cloth, float size = 1)
    {
        using var _ = ink.Posed(x, y, 0, size);
        ink.Paint(Form.Blob(-62, -14, -62, -14, 0, -2, 66, -18, 66, -18, 74, 92, 74, 92, 4, 108, -66, 94, -66, 94), cloth, Part);
        // The trimmings follow the cloth's lower edge, so they must come after the cloth.
        ink.Stroke(Form.Line(-62, 78, 4, 92, 70, 76), 8, Palette.Ochre, 1, 1);
        ink.Stroke(Form.Line(4, 20, -4, 78), 9, null, 1, 1);
        ink.Contour(Form.Oval(-5, 92, 13, 14), 8, Palette.Brass);
        // The leather seat comes last and covers the cloth's upper edge and the top of the strap,
        // which starts at y 20.
        ink.Paint(Form.Blob(-58, 0, -74, -44, -50, -52, -24, -22, 20, -20, 48, -62, 74, -58, 66, 0, 40, 22, -30, 22), Palette.Leather, Part);
    }

    /// <summary>Slow, kind, and always in the way.</summary>
    private static void Cow(Ink ink)
    {
        Tone hide = Palette.Hex(0xF0E6D2), patch = Palette.Hex(0x7A4A34), pink = Palette.Hex(0xE0A298);
        // The tail starts at (440, 240), inside the body's outline, so that the body hides where
        // it begins; the tuft then covers its lower end.
        ink.Stroke(Form.Line(440, 240, 478, 270, 470, 360), 11, patch.Base, 1, 1);
        ink.Paint(Form.Blob(458, 350, 482, 350, 478, 400, 458, 404), patch, Small);
        // Far legs first, darkened by 0.3, then the near pair in the plain hide.
        Legs(ink, hide, 34, [(214, 0, 0.3f), (410, 8, 0.3f), (168, 0, 0), (366, 8, 0)], Palette.Soot);
        // The udder is painted ahead of the body, which leaves just its lower part showing.
        ink.Paint(Form.Oval(330, 382, 40, 26), pink, Small);
        var body = Form.Blob(126, 260, 160, 190, 260, 184, 380, 180, 446, 220, 450, 310, 400, 376, 280, 386, 180, 372, 134, 330);
        ink.Paint(body, hide, new(6, 34, 7, 0.6f));
        // The patches reach over the edge of the body and are clipped to it. Each one's x is also
        // the seed of its ragged edge, so moving a patch sideways reshapes it.
        using (ink.Within(body))
            foreach (var (x, y, w, h) in new[] { (300f, 210f, 70f, 46f), (430f, 300f, 50f, 60f), (210f, 330f, 44f, 40f) })
                ink.Fill(Form.Oval(x, y, w, h).Wobble((int)x, 14, 50), patch.Base);
        // The patches have covered the inner half of the body's outline, so it is drawn again,
        // after the clip has ended; inside it the outer half would be cut off.
        ink.Contour(body, 6);
        Saddle(ink, 300, 196, Palette.Denim);
        // Both horns are one shape mirrored around x 124, the middle of the head: the roots are at
        // 80 and 168, the tips at 36 and 212.
        foreach (int s in new[] { -1, 1 })
            ink.Horn(Form.Line(124 + s * 44, 122, 124 + s * 84, 108, 124 + s * 88, 62), 15, Palette.Bone, 3);
        // One ear shape points right from its origin. Turned by 160 degrees it becomes the far ear
        // on the left, by 20 the near one on the right. The head follows and covers both roots.
        foreach (var (x, a, d) in new[] { (64f, 160f, 0.3f), (186f, 20f, 0f) })
            using (ink.Posed(x, 146, a))
                ink.Paint(Form.Blob(0, -14, 40, -24, 66, 0, 40, 22, 0, 14), patch.Darker(d), Small);
        ink.Paint(Form.Blob(78, 130, 96, 104, 160, 104, 178, 140, 172, 220, 156, 268, 90, 270, 74, 220), hide, new(6, 20, 6, 0.3f));
        // This patch surrounds the right eye, which is why that eye is given the patch's tone
        // below and the left one the hide's.
        ink.Fill(Form.Blob(136, 108, 170, 112, 178, 150, 160, 200, 138, 170), Palette.Fade(patch.Base, 0.95f));
        ink.Paint(Form.Blob(58, 250, 80, 222, 150, 222, 176, 252, 164, 292, 120, 306, 72, 292), pink, new(5.5f, 12, 5, 0));
        foreach (float x in new[] { 88f, 138f })
            ink.Fill(Form.Oval(x, 250, 9, 7), Palette.Ink);
        ink.Stroke(Form.Line(80, 280, 116, 290, 152, 278), 5);
        ink.Eye(94, 168, 14, Palette.Walnut, hide, 0.35f, 0, 0);
        ink.Eye(146, 168, 17, Palette.Walnut, patch, 0.35f, 0, 0);
        GameIcon.On(ink, Sign.Luck, 60, 300, 54);
        ink.Paint(Form.Box(110, 312, 174, 328, 6), Palette.Wine, Small);
        ink.Paint(Form.Blob(124, 330, 156, 330, 168, 368, 112, 368), Palette.Gold, Small);
    }

    private static void Horse(Ink ink)
    {
        Tone hide = Palette.Hex(0xA66A3E), mane = Palette.Hex(0x4A3030);
        // The sine makes the tail full in the middle: its width is 12 at the root, 36 near halfway
        // and about 15 at the end.
        ink.Paint(Form.Ribbon(Form.Line(424, 226, 462, 250, 466, 340, 446, 420), t => 12 + 24 * MathF.Sin(t * 3)).Tufts(2, 34, 12, 0, 0.8f), mane,
            Part);
        // Front knees are moved to the left and hind ones to the right, which gives the legs their
        // bend; the cow's front legs have 0 and stand straight.
        Legs(ink, hide, 30, [(224, -8, 0.3f), (412, 14, 0.3f), (176, -10, 0), (372, 14, 0)], Palette.Soot);
        ink.Paint(Form.Blob(150, 250, 190, 196, 290, 210, 380, 190, 440, 224, 444, 300, 392, 352, 280, 346, 190, 362, 152, 320), hide,
            new(6, 32, 7, 0.6f));
        Saddle(ink, 306, 214, Palette.Fir, 0.95f);
        // The neck is painted after the saddle and the body, so it lies over their front edges.
        ink.Paint(Form.Blob(150, 330, 140, 260, 150, 180, 130, 110, 200, 70, 236, 130, 240, 210, 236, 300, 190, 344), hide, new(6, 26, 6, 0.3f));
        // The mane goes between neck and head: it lies on the neck, while the cheek and forehead
        // cover its front edge.
        ink.Paint(Form.Blob(170, 48, 214, 60, 246, 110, 262, 190, 262, 260, 232, 232, 226, 150, 196, 96).Tufts(4, 34, 14, 0.7f, 0.6f), mane, Part);
        ink.Paint(Form.Blob(150, 80, 150, 80, 158, 22, 178, 24, 190, 78, 190, 78), hide, Small);
        ink.Paint(Form.Blob(196, 86, 190, 130, 160, 160, 110, 196, 66, 218, 38, 208, 34, 176, 66, 148, 110, 98, 148, 66, 182, 64), hide,
            new(6, 18, 6, 0.3f));
        ink.Fill(Form.Blob(118, 104, 140, 84, 130, 120, 84, 168, 66, 172), Palette.Fade(Palette.Cream, 0.9f));
        ink.Paint(Form.Blob(34, 176, 60, 156, 84, 178, 80, 208, 50, 218, 32, 204), hide.Darker(0.35f), Small);
        ink.Fill(Form.Oval(50, 182, 6, 8), Palette.Ink);
        ink.Stroke(Form.Line(42, 206, 66, 202, 82, 194), 4.6f);
        ink.Eye(146, 112, 16, Palette.Walnut, hide, 0.25f);
        // The bridle comes after the head, because its straps lie on top of the face. They are
        // three separate strokes: around the nose, along the cheek, and the rein back towards the
        // saddle.
        ink.Stroke(Form.Line(84, 148, 100, 178, 106, 200), 8, Palette.Wine, 1, 1);
        ink.Stroke(Form.Line(92, 162, 170, 148), 8, Palette.Wine, 1, 1);
        ink.Stroke(Form.Line(98, 186, 190, 232, 270, 212), 6, Palette.Wine, 1, 1);
        // The rivet sits where the cheek strap meets the nose strap and hides the joint.
        ink.Rivet(94, 164, 8, Palette.Gold);
        // The forelock is painted last, so that it falls over the root of the ear and the brow.
        ink.Paint(Form.Blob(150, 66, 150, 66, 130, 92, 106, 106, 106, 106, 120, 74, 160, 48), mane, Small);
    }

    private static void Tiger(Ink ink)
    {
        Tone fur = Palette.Hex(0xE8923C), white = Palette.Hex(0xFBEFD6);
        ink.Limb(fur, 20, 15, 2, 430, 270, 480, 250, 484, 180, 458, 150);
        // Rings for the upright stretch of the tail, at heights 190, 220 and 250; they are painted
        // right after it, since they are not clipped to its shape.
        foreach (float t in new[] { 190f, 220f, 250f })
            ink.Stroke(Form.Line(468, t, 494, t - 6), 10, null, 0.8f, 0.8f);
        Legs(ink, fur, 36, [(230, -6, 0.3f), (412, 10, 0.3f), (178, -8, 0), (366, 10, 0)], fur, true);
        var body = Form.Blob(140, 270, 180, 206, 290, 204, 390, 196, 444, 240, 440, 320, 380, 366, 270, 368, 180, 368, 142, 330);
        ink.Paint(body, fur, new(6, 32, 7, 0.6f));
        // Pale belly and stripes both run past the body's edge and rely on this clip.
        using (ink.Within(body))
        {
            ink.Fill(Form.Blob(160, 350, 260, 336, 400, 346, 380, 380, 180, 384), Palette.Fade(white.Base, 0.9f));
            // Eight wedges, 34 apart, that taper downwards. The remainders vary them: odd ones
            // lean 8 to the right, and the tips end at 290, 306 and 322 in turn. The one with i =
            // 4 spans 326 to 346 at the top and ends at (340, 306).
            for (int i = 0; i < 8; i++)
                ink.Fill(Form.Poly(190 + i * 34, 186, 210 + i * 34, 186, 204 + i * 34 + i % 2 * 8, 290 + i % 3 * 16), Palette.Ink);
        }
        // Restores the outline where belly and stripes ran over it.
        ink.Contour(body, 6);
        Saddle(ink, 312, 214, Palette.Plum, 0.9f);
        foreach (var (x, d) in new[] { (66f, 0.25f), (206f, 0f) })
        {
            ink.Paint(Form.Oval(x, 96, 30, 30), fur.Darker(d), Small);
            ink.Fill(Form.Oval(x, 100, 15, 15), Palette.Rose);
        }
        // The condition limits the tufts to points below y 180, so the cheeks are shaggy and the
        // crown, where the ears join, stays smooth.
        var head = Form.Blob(44, 170, 60, 106, 136, 78, 212, 106, 232, 172, 208, 236, 136, 262, 66, 236).Tufts(3, 40, 14, 0, 0.5f, p => p.Y > 180);
        ink.Paint(head, fur, new(6, 24, 6, 0.3f));
        using (ink.Within(head))
        {
            ink.Fill(Form.Oval(76, 226, 50, 34), white.Base);
            ink.Fill(Form.Oval(160, 230, 60, 38), white.Base);
            // The three stripes on the brow draw together: their lower ends keep 40 percent of the
            // distance from x 136, so 108 ends at 124.8 and 164 at 147.2.
            foreach (float x in new[] { 108f, 136f, 164f })
                ink.Fill(Form.Blob(x - 8, 74, x + 8, 74, 136 + (x - 136) * 0.4f, 128), Palette.Ink);
            // Two stripes on each cheek, mirrored around x 136, point inwards from 100 to 62 units
            // away. Their outer ends are cut by the clip to the head.
            foreach (int s in new[] { -1, 1 })
                for (int i = 0; i < 2; i++)
                    ink.Fill(Form.Blob(136 + s * 100, 150 + i * 34, 136 + s * 100, 168 + i * 34, 136 + s * 62, 164 + i * 32), Palette.Ink);
        }
        ink.Paint(Form.Blob(78, 206, 110, 186, 150, 188, 180, 210, 168, 238, 120, 246, 84, 236), white, Small);
        ink.Paint(Form.Blob(100, 186, 126, 178, 146, 188, 124, 208), Palette.Rose, Small);
        ink.Stroke(Form.Line(124, 208, 122, 224, 100, 232), 4.6f);
        ink.Stroke(Form.Line(122, 224, 150, 232), 4.6f);
        // The whiskers fan out from x 126: the upper one rises by 10, the lower one falls by 2.
        foreach (int s in new[] { -1, 1 })
            for (int i = 0; i < 2; i++)
                ink.Stroke(Form.Line(126 + s * 34, 216 + i * 10, 126 + s * 96, 206 + i * 22), 3, Palette.Fade(Palette.Ink, 0.8f));
        ink.Eye(92, 158, 17, Palette.Fel, fur, 0.3f, 10, 0, 0, true);
        ink.Eye(166, 158, 20, Palette.Fel, fur, 0.3f, -10, 0, 0, true);
    }

    /// <summary>The front half wants to fly, the rear half wants gold.</summary>
    private static void Griffin(Ink ink)
    {
        Tone feather = Palette.Hex(0xE8D2A0), scale = Palette.Hex(0x4E8A78), gold = Palette.Ochre;
        ink.Limb(scale, 34, 9, 3, 410, 290, 470, 330, 496, 260, 470, 200);
        ink.Paint(Form.Poly(452, 214, 468, 150, 494, 206), gold, Small);
        // The wing is painted ahead of the body, which covers its root. The braces end its pose
        // before the legs are drawn in the common one.
        using (ink.Posed(290, 216, 4, 0.8f))
            ink.Wing(feather, 230);
        // Two calls, because the animal is made of two: thick legs in the tail's colour behind,
        // thin golden ones in front. Each pair still goes from far to near.
        Legs(ink, scale, 38, [(416, 12, 0.3f), (366, 12, 0)], scale, true);
        Legs(ink, gold, 24, [(226, -6, 0.3f), (176, -8, 0)], gold, true);
        var body = Form.Blob(138, 256, 170, 200, 280, 206, 380, 206, 440, 250, 430, 330, 370, 366, 270, 360, 180, 364, 140, 320);
        ink.Paint(body, scale, new(6, 30, 7, 0.4f));
        // Scales cover the rear half from x 280 on. The feathers painted next reach to about x 290
        // and so hide the edge where the scales begin.
        ink.Scales(Form.Blob(280, 210, 440, 220, 430, 350, 270, 356), 26, scale);
        ink.Paint(Form.Blob(134, 260, 160, 180, 240, 176, 290, 230, 270, 310, 220, 360, 160, 360).Tufts(5, 36, 15, 0.5f, 0.6f), feather, Part);
        Saddle(ink, 328, 220, Palette.Wine, 0.8f);
        // The condition keeps tufts to the back of the head and the throat. The front of the face
        // stays smooth, where the beak has to fit against it.
        ink.Paint(Form.Blob(110, 210, 96, 130, 130, 62, 200, 48, 242, 90, 246, 180, 230, 250, 160, 262)
            .Tufts(7, 36, 14, 0.7f, 0.6f, p => p.X > 180 || p.Y > 200), feather, new(6, 22, 6, 0.3f));
        ink.Paint(Form.Poly(204, 70, 262, 10, 240, 92).Wobble(2, 4, 20), feather.Darker(0.2f), Small);
        ink.Paint(Form.Blob(120, 110, 120, 110, 82, 104, 36, 136, 26, 186, 26, 186, 52, 168, 90, 172, 128, 166, 128, 166), gold, new(6, 14, 5, 0));
        ink.Stroke(Form.Line(128, 150, 84, 150, 48, 160), 5);
        ink.Fill(Form.Oval(92, 126, 7, 5), Palette.Ink);
        ink.Eye(156, 116, 20, Palette.Ember, feather, 0.34f, 12, -0.3f, 0.1f, true);
        // The brow comes after the eye and lies above it, thinning from 8 to 3 towards the back.
        ink.Paint(Form.Ribbon(Form.Line(120, 88, 158, 84, 188, 104), t => 8 - 5 * t), feather.Darker(0.6f), Small);
    }

    private static void Pig(Ink ink)
    {
        // The darker hide is for the snout, which would not stand out from the face in the plain
        // one.
        Tone hide = Palette.Hex(0xE2968C), dark = hide.Darker(0.3f);
        ink.Stroke(Form.Line(442, 262, 476, 244, 484, 276, 462, 284, 470, 248), 11, hide.Base, 1, 0.7f);
        // The belly hangs lower than on the other animals, down to about 416, so the legs start at
        // 350 instead of 320.
        Legs(ink, hide, 34, [(220, 0, 0.3f), (404, 4, 0.3f), (172, 0, 0), (362, 4, 0)], Palette.Soot, hip: 350);
        var body = Form.Blob(116, 290, 150, 200, 270, 174, 390, 190, 452, 264, 448, 350, 380, 408, 260, 416, 160, 398, 120, 350);
        ink.Paint(body, hide, new(6, 38, 8, 0.6f));
        ink.Spots(Form.Blob(330, 220, 440, 240, 430, 380, 320, 390), 5, 26, Palette.Fade(Palette.Hex(0x8A5450), 0.6f));
        Saddle(ink, 306, 190, Palette.Soot);
        // The ears come ahead of the head, which covers their lower ends at y 168.
        foreach (var (x, d) in new[] { (72f, 0.25f), (194f, 0f) })
            ink.Paint(Form.Blob(x - 26, 160, x - 26, 160, x - 36, 96, x - 30, 80, x + 20, 110, x + 32, 168, x + 32, 168), hide.Darker(d), Part);
        ink.Paint(Form.Blob(44, 220, 64, 150, 140, 126, 216, 156, 230, 236, 196, 300, 120, 318, 58, 290), hide, new(6, 24, 7, 0.3f));
        ink.Paint(Form.Blob(40, 256, 60, 226, 120, 222, 144, 254, 130, 292, 86, 304, 48, 290), dark, new(5.5f, 12, 5, 0));
        foreach (float x in new[] { 70f, 108f })
            ink.Fill(Form.Oval(x, 262, 9, 13), Palette.Ink);
        ink.Stroke(Form.Line(76, 306, 130, 314, 178, 290), 5);
        // The tusks rise from y 306 to 262, in front of snout and mouth, so they must follow both.
        foreach (float x in new[] { 72f, 152f })
            ink.Horn(Form.Line(x, 306, x - 14, 284, x - 10, 262), 10, Palette.Bone, 0);
        ink.Eye(86, 200, 15, Palette.Brick, hide, 0.4f, 18);
        ink.Eye(158, 196, 19, Palette.Brick, hide, 0.4f, -18);
        ink.Contour(Form.Oval(90, 300, 15, 12), 6, Palette.Gold);
    }

    private static void Wolf(Ink ink)
    {
        Tone fur = Palette.Hex(0x5E6478), pale = Palette.Hex(0xB8BCC8);
        // A bushy tail: the width is 16 at the root, swells to 44 just past the middle and is
        // still about 23 at the end.
        ink.Paint(Form.Ribbon(Form.Line(414, 260, 454, 280, 462, 350, 442, 410), t => 16 + 28 * MathF.Sin(t * 2.9f)).Tufts(3, 36, 16, 0.2f, 0.7f),
            fur, Part);
        Legs(ink, fur, 34, [(230, -8, 0.3f), (410, 16, 0.3f), (180, -10, 0), (368, 16, 0)], fur, true);
        ink.Paint(Form.Blob(140, 270, 170, 200, 280, 200, 390, 200, 440, 250, 420, 330, 360, 340, 270, 366, 180, 376, 142, 330)
            .Tufts(9, 44, 14, 0.5f, 0.7f), fur, new(6, 32, 7, 0.4f));
        Saddle(ink, 334, 214, Palette.Wine, 0.85f);
        // The ruff reaches to about x 284 and the scaled saddle begins near 271, so the fur falls
        // over the saddle's front edge. Painted earlier, it would be cut off there.
        ink.Paint(Form.Blob(120, 210, 150, 110, 230, 96, 282, 170, 284, 260, 240, 330, 170, 346, 130, 290).Tufts(11, 46, 24, 0.5f, 0.7f),
            fur.Darker(0.15f), Part);
        ink.Fill(Form.Blob(130, 260, 170, 230, 220, 260, 210, 330, 170, 340).Tufts(12, 30, 12, 0, 1), Palette.Fade(pale.Base, 0.8f));
        foreach (var (x, d) in new[] { (132f, 0.3f), (206f, 0f) })
        {
            ink.Paint(Form.Blob(x - 26, 116, x - 26, 116, x - 4, 30, x - 4, 30, x + 34, 104, x + 34, 104), fur.Darker(d), Part);
            ink.Fill(Form.Poly(x - 10, 106, x - 2, 56, x + 16, 100), Palette.Fade(Palette.Rose, 0.5f));
        }
        // The open mouth goes behind the head, whose lower edge covers the top of it and leaves
        // the rest showing below.
        ink.Maw(Form.Blob(44, 212, 44, 212, 110, 204, 178, 196, 178, 196, 166, 236, 110, 250, 66, 240), 6, 5, 15);
        var head = Form.Blob(20, 186, 34, 168, 84, 156, 118, 116, 176, 96, 228, 116, 246, 170, 226, 214, 170, 206, 100, 214, 40, 212);
        ink.Paint(head, fur, new(6, 18, 6, 0.4f));
        // The pale underside is larger than the muzzle and is kept inside the head's shape, so it
        // needs no exact edge.
        ink.ShadeInside(head, Form.Blob(16, 200, 100, 184, 176, 184, 240, 210, 240, 230, 16, 226), Palette.Fade(pale.Base, 0.9f));
        ink.Paint(Form.Blob(12, 184, 26, 166, 48, 172, 46, 194, 26, 202), Palette.Soot, Small);
        ink.Eye(118, 152, 14, Palette.Brick, fur, 0.38f, 20, -0.3f, 0, true);
        ink.Eye(170, 150, 18, Palette.Brick, fur, 0.38f, -20, -0.3f, 0, true);
        ink.Paint(Form.Ribbon(Form.Line(176, 238, 230, 250, 278, 216), _ => 12), Palette.Leather, Small);
        // Four spikes, 24 apart, stand on the collar. The last base ends at x 276, just short of
        // the collar's end at 278, so a longer row needs a longer collar.
        for (int i = 0; i < 4; i++)
            ink.Paint(Form.Poly(184 + i * 24, 236, 196 + i * 24, 214, 204 + i * 24, 238), Palette.Steel, Small);
    }

    private static void Raptor(Ink ink)
    {
        Tone skin = Palette.Hex(0x7FA048), belly = Palette.Hex(0xE6D89A), stripe = Palette.Hex(0xB4452F);
        ink.Limb(skin, 44, 8, 4, 340, 290, 420, 310, 474, 260, 498, 180);
        // It walks on two legs that bend back and forth, which the straight legs of the shared
        // helper cannot show. The far one, at x 300 and darker, comes first.
        foreach (var (x, d) in new[] { (300f, 0.3f), (252f, 0f) })
        {
            ink.Limb(skin.Darker(d), 56, 24, 6, x + 20, 320, x - 26, 380, x + 34, 420, x + 8, 452);
            ink.Paw(x + 22, 470, 66, skin.Darker(d), Palette.Bone);
        }
        var body = Form.Blob(170, 290, 180, 220, 260, 196, 350, 220, 392, 280, 360, 350, 270, 370, 200, 350);
        ink.Paint(body, skin, new(6, 30, 7, 0.5f));
        ink.Fill(Form.Blob(180, 320, 220, 300, 250, 350, 230, 364, 196, 350), Palette.Fade(belly.Base, 0.9f));
        Saddle(ink, 292, 216, Palette.Royal, 0.85f);
        // The neck is painted after body and saddle, so it stands in front of both; the crest and
        // the head then cover its back and its upper end.
        ink.Limb(skin, 44, 36, 0, 210, 270, 180, 200, 190, 130);
        // Five plates down the back of the neck, about 34 apart and each a little further right
        // than the one above, to follow the neck's slope.
        for (int i = 0; i < 5; i++)
            ink.Paint(Form.Blob(204 + i * 2, 60 + i * 34, 204 + i * 2, 60 + i * 34, 250 + i * 4, 46 + i * 36, 250 + i * 4, 46 + i * 36,
                222 + i * 3, 92 + i * 34, 222 + i * 3, 92 + i * 34), stripe, Small);
        // The mouth is the filling between two jaws: the lower one is painted over its bottom
        // edge, the upper head over its top edge.
        ink.Maw(Form.Blob(26, 152, 26, 152, 100, 150, 176, 138, 176, 138, 160, 184, 100, 198, 50, 188), 8, 6, 15);
        ink.Paint(Form.Blob(28, 184, 28, 184, 90, 190, 150, 176, 194, 140, 194, 140, 196, 184, 130, 214, 60, 210), skin.Darker(0.1f), Small);
        ink.Paint(Form.Blob(16, 124, 40, 104, 96, 98, 130, 62, 186, 52, 222, 80, 222, 134, 180, 152, 100, 154, 30, 156), skin, new(6, 18, 6, 0.4f));
        for (int i = 0; i < 3; i++)
            ink.Fill(Form.Poly(172 + i * 18, 52 + i * 6, 184 + i * 18, 56 + i * 6, 174 + i * 14, 96), Palette.Fade(stripe.Base, 0.8f));
        ink.Fill(Form.Oval(36, 120, 6, 5), Palette.Ink);
        ink.Eye(146, 94, 20, Palette.Ember, skin, 0.34f, -16, -0.3f, 0, true);
        // The small arm is left to the end because it hangs in front of the chest; the hand then
        // covers the wrist at (140, 280).
        ink.Limb(skin, 18, 12, 2, 200, 290, 150, 310, 140, 280);
        ink.Hand(132, 276, 28, skin, 10, Palette.Bone);
    }

    private static void Dragon(Ink ink)
    {
        Tone skin = Palette.Hex(0x7A4A8E), belly = Palette.Hex(0xE2B070), wing = Palette.Hex(0xA8483C);
        ink.Limb(skin, 38, 8, 3, 400, 300, 466, 350, 498, 280, 470, 220);
        ink.Paint(Form.Poly(448, 232, 466, 170, 496, 222), wing, Small);
        // As with the griffin, the wing comes ahead of the body and its pose ends at once.
        using (ink.Posed(290, 220, 4, 0.8f))
            ink.Wing(wing, 240);
        Legs(ink, skin, 38, [(232, -8, 0.3f), (410, 14, 0.3f), (182, -10, 0), (366, 14, 0)], skin, true);
        var body = Form.Blob(140, 276, 170, 210, 280, 204, 380, 206, 436, 256, 424, 336, 360, 370, 270, 374, 180, 372, 142, 330);
        ink.Paint(body, skin, new(6, 32, 7, 0.5f));
        ink.Scales(Form.Blob(260, 214, 420, 220, 420, 340, 270, 350), 28, skin);
        // Six belly plates, each 54 wide and 44 further on, so a plate overlaps the one before it
        // by 10. They reach below the body and are clipped to it.
        using (ink.Within(body))
            for (int i = 0; i < 6; i++)
                ink.Paint(Form.Blob(130 + i * 44, 350, 150 + i * 44, 334, 184 + i * 44, 348, 184 + i * 44, 392, 130 + i * 44, 392), belly, Small);
        // Drawn again because the plates were painted over the body's lower outline.
        ink.Contour(body, 6);
        Saddle(ink, 320, 220, Palette.Soot, 0.85f);
        ink.Limb(skin, 54, 36, 0, 190, 290, 156, 220, 176, 140);
        // Spikes down the back of the neck. The tips stay at x 258 while the bases move left with
        // the neck, so the lower ones are longer.
        for (int i = 0; i < 4; i++)
            ink.Paint(Form.Poly(214 - i * 4, 130 + i * 42, 258, 130 + i * 44, 216 - i * 2, 172 + i * 42), belly, Small);
        // Both horns have their roots where the head will be, and the head painted below covers
        // them.
        foreach (var (x, d) in new[] { (150f, 0.3f), (196f, 0f) })
            ink.Horn(Form.Line(x, 80, x + 36, 48, x + 50, 4), 15, Palette.Bone.WithAlpha(255), 4);
        // Mouth, lower jaw and upper head are layered as on the raptor.
        ink.Maw(Form.Blob(30, 168, 30, 168, 100, 162, 180, 150, 180, 150, 164, 198, 104, 212, 54, 204), 7, 5, 15);
        ink.Paint(Form.Blob(34, 200, 34, 200, 94, 206, 154, 190, 200, 152, 200, 152, 204, 196, 134, 230, 64, 226), skin.Darker(0.1f), Small);
        ink.Paint(Form.Blob(14, 136, 34, 112, 92, 112, 126, 74, 186, 62, 226, 92, 226, 148, 182, 166, 104, 168, 28, 170), skin, new(6, 18, 6, 0.4f));
        ink.Fill(Form.Oval(34, 130, 8, 6), Palette.Ink);
        ink.Eye(146, 108, 20, Palette.Fel, skin, 0.36f, -18, -0.3f, 0, true);
        // Three puffs of smoke above the nostril. Each is 26 higher, 3 larger and fainter than the
        // last: the heights are 104, 78 and 52, the opacities 0.6, 0.45 and 0.3.
        for (int i = 0; i < 3; i++)
            ink.Fill(Form.Oval(20 - i * 2, 104 - i * 26, 9 + i * 3, 8 + i * 3), Palette.Fade(Palette.Cream, 0.6f - i * 0.15f));
    }
}
