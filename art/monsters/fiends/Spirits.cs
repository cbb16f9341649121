/*
 * Paints seven monsters, one static method for each, in fixed coordinates where y grows downwards.
 * Colours are settled first, mostly through b.Pick and b.Other; then comes a shadow, and the
 * figure is built from back to front, as a rule with the far limbs in a darker tone, then body and
 * head, then what is held in front. Posed and Within are opened with using and have to end before
 * the next part, since they govern what is drawn inside them. b.Variant and b.Mood switch details,
 * and the methods share no state of their own.
 */
namespace VantorGames.Art.Monsters;

/// <summary>Demons, spirits and enchanted things.</summary>
internal static class Spirits
{
    /// <summary>
    /// The darker wing, arm and leg on the left are the far ones and go first, so the body covers
    /// their roots. Head, fork and near arm follow in that order, which puts the fork before the
    /// body and the fist before the fork.
    /// </summary>
    public static void Imp(Ink ink, Beast b)
    {
        Tone skin = b.Pick(Palette.Hex(0xC4523E), Palette.Hex(0x8A5A96), Palette.Hex(0xD08A3C), Palette.Hex(0x5A7E9A)),
            horn = b.Other(Palette.Bone, Palette.Soot);
        ink.CastShadow(262, 470, 130, 20, 0.5f);
        // Width and height are scaled apart here: -0.62 flips the wing over to the left and 0.62
        // keeps it upright.
        using (ink.Posed(188, 246, 0, -0.62f, 0.62f))
            ink.Wing(skin.Darker(0.35f), 200);
        using (ink.Posed(336, 246, 0, 0.7f))
            ink.Wing(skin.Darker(0.2f), 200);
        ink.Paint(Form.Ribbon(Form.Line(316, 380, 390, 430, 450, 400, 440, 340), _ => 9), skin, new(5, 6, 3, 0));
        // The barb covers the end of the tail at (440, 340), so the two have to be moved together.
        ink.Paint(Form.Blob(440, 290, 440, 290, 468, 334, 468, 334, 444, 344, 418, 336, 418, 336), skin, new(5, 7, 3, 0));
        ink.Limb(skin.Darker(0.3f), 22, 16, 4, 196, 264, 130, 282, 98, 236);
        ink.Fist(92, 226, 32, skin.Darker(0.25f), 50);
        ink.Limb(skin.Darker(0.3f), 30, 18, 3, 222, 370, 184, 410, 206, 452);
        ink.Paw(210, 470, 46, skin.Darker(0.25f), horn);
        ink.Limb(skin, 32, 19, 3, 292, 370, 330, 410, 302, 454);
        ink.Paw(312, 470, 52, skin, horn);
        ink.Paint(Form.Blob(184, 260, 220, 226, 300, 226, 340, 264, 340, 340, 306, 392, 222, 396, 182, 350), skin, new(6, 28, 6, 0.5f));
        ink.Fill(Form.Blob(196, 290, 236, 276, 280, 300, 280, 350, 236, 378, 204, 350), Palette.Fade(skin.Light, 0.5f));
        foreach (int side in Sides)
        {
            // Each horn has its own points because the head is half turned, and a mirrored pair
            // would look wrong on it.
            ink.Horn(side < 0 ? Form.Line(182, 92, 160, 44, 176, 4) : Form.Line(308, 86, 346, 40, 334, -6), side < 0 ? 18 : 22, horn, 4);
            // The ears are mirrored around x 252: for sides -1 and 1 they begin at x 168 and 336
            // and reach out to 84 and 420. The head is painted after them and covers the inner
            // ends.
            ink.Paint(Form.Blob(252 + side * 84, 140, 252 + side * 84, 140, 252 + side * 154, 92, 252 + side * 168, 96, 252 + side * 140, 158,
                252 + side * 90, 180), skin.Darker(side < 0 ? 0.2f : 0), new(5.5f, 10, 4, 0));
        }
        ink.Paint(Form.Blob(138, 150, 150, 92, 206, 64, 276, 64, 334, 96, 346, 156, 320, 206, 250, 242, 184, 224), skin, new(6.5f, 26, 7, 0.5f));
        b.Eye(ink, 190, 142, 25, skin, Palette.Ochre, -1, 0.3f, 18, true);
        b.Eye(ink, 268, 142, 33, skin, Palette.Ochre, 1, 0.3f, 18, true);
        b.Mouth(ink, Form.Blob(166, 184, 166, 184, 220, 196, 310, 176, 310, 176, 280, 216, 230, 226, 190, 212), 6, 2, 14);
        ink.Paint(Form.Blob(214, 222, 214, 222, 244, 232, 260, 220, 260, 220, 240, 272, 240, 272), Palette.Soot, new(4.6f, 6, 2, 0));
        // The fork is regulation issue.
        using (ink.Posed(394, 300, 16))
        {
            // Inside the tilted pose the shaft runs from y -190 to 160. The prongs come second, to
            // cover its upper end, and reach up to -292.
            ink.Paint(Form.Box(-8, -190, 8, 160, 4), Palette.Iron, new(5, 7, 3, 0));
            ink.Paint(Form.Blob(-8, -180, -44, -190, -50, -260, -50, -260, -24, -214, -8, -208, -8, -280, 0, -292, 8, -280, 8, -208, 24, -214,
                50, -260, 50, -260, 44, -190, 8, -180), Palette.Iron, new(5, 9, 4, 0));
        }
        // The fist at (398, 326) lies just below the origin of the fork's pose at (394, 300), so
        // it closes over the shaft. Move the two together.
        ink.Limb(skin, 24, 17, 5, 330, 272, 396, 300, 398, 330);
        ink.Fist(398, 326, 34, skin, 10);
    }

    /// <summary>
    /// Built in the same order as the imp, from the far wing to the near hand. The near hand is
    /// painted after the head and belly, so it can rest in front of the chest.
    /// </summary>
    public static void Dragon(Ink ink, Beast b)
    {
        Tone scale = b.Pick(Palette.Hex(0x5F9A5A), Palette.Hex(0xB5493A), Palette.Hex(0x4F76A6), Palette.Hex(0x8A6AA0), Palette.Hex(0xC99A3A)),
            belly = Palette.Hex(0xEBD79C), spike = b.Other(Palette.Ochre, Palette.Bone, Palette.Wine);
        ink.CastShadow(268, 470, 200, 26, 0.55f);
        using (ink.Posed(214, 210, 0, -0.86f, 0.86f))
            ink.Wing(scale.Darker(0.4f), 210);
        using (ink.Posed(338, 214, 0, 0.92f))
            ink.Wing(scale.Darker(0.15f), 210);
        // The width falls evenly from 46 at the body to 4.6 at the end, with 25.3 halfway. The
        // spike painted next hides that thin end.
        ink.Paint(Form.Ribbon(Form.Line(330, 400, 420, 450, 492, 410, 478, 330, 440, 320).Resample(26), t => 46 * (1 - t * 0.9f)), scale,
            new(6, 16, 5, 0.5f));
        ink.Paint(Form.Blob(440, 340, 440, 340, 404, 316, 428, 286, 428, 286, 452, 308, 452, 308), spike, new(5, 7, 3, 0));
        ink.Limb(scale.Darker(0.3f), 26, 18, 4, 200, 270, 138, 290, 118, 248);
        ink.Hand(110, 236, 34, scale.Darker(0.25f), 40, Palette.Bone);
        ink.Paint(Form.Oval(204, 424, 52, 46), scale.Darker(0.3f), new(5.5f, 14, 4, 0));
        ink.Paw(214, 470, 58, scale.Darker(0.25f), Palette.Bone);
        // Five spikes follow the back, from (344, 186) at 30 degrees to (392, 378) at 78 degrees.
        // They go down before the body, which then covers their bases.
        for (int i = 0; i < 5; i++)
            using (ink.Posed(344 + i * 12, 186 + i * 48, 30 + i * 12))
                ink.Paint(Form.Blob(-20, 14, -20, 14, 10, -40, 10, -40, 24, 14, 24, 14), spike, new(5, 8, 3, 0));
        ink.Paint(Form.Blob(178, 260, 206, 196, 290, 176, 356, 220, 384, 320, 366, 410, 300, 448, 214, 444, 172, 392, 166, 320), scale,
            new(6.5f, 36, 7, 0.6f));
        // The belly is kept in a variable because it serves twice, as the painted shape and as the
        // limit for the stripes.
        var front = Form.Blob(182, 262, 230, 226, 282, 260, 300, 340, 280, 420, 222, 434, 182, 390, 174, 320);
        ink.Paint(front, belly, new(4.6f, 12, 0, 0));
        // The stripes run from x 160 to 310, wider than the belly, and are cut off at its edge.
        // The using has to end before the near leg is painted, or the leg would be cut off too.
        using (ink.Within(front))
            for (int i = 0; i < 6; i++)
                ink.Stroke(Form.Line(160, 276 + i * 28, 230, 288 + i * 28, 310, 272 + i * 28), 4.6f, Palette.Fade(belly.Dark, 0.9f), 1, 1);
        ink.Paint(Form.Oval(318, 420, 62, 50), scale, new(5.5f, 16, 5, 0.4f));
        ink.Paw(332, 470, 66, scale, Palette.Bone);
        foreach (int side in Sides)
            ink.Horn(side < 0 ? Form.Line(206, 78, 210, 34, 190, 6) : Form.Line(284, 76, 322, 40, 356, 44), side < 0 ? 15 : 19, Palette.Bone, 4);
        // The horns are already in place, so the head hides their roots.
        ink.Paint(Form.Blob(72, 160, 90, 130, 150, 118, 176, 82, 234, 60, 294, 78, 320, 130, 306, 184, 256, 222, 160, 224, 92, 206), scale,
            new(6.5f, 24, 7, 0.5f));
        ink.Paint(Form.Blob(90, 142, 104, 116, 130, 118, 134, 140), scale, new(5, 7, 4, 0));
        ink.Fill(Form.Oval(112, 138, 8, 6), Palette.Ink);
        ink.Maw(Form.Blob(80, 182, 80, 182, 150, 180, 256, 168, 256, 168, 226, 208, 150, 214, 100, 204), 7, 4, 14);
        b.Eye(ink, 176, 120, 20, scale, Palette.Ochre, -1, 0.28f, 14, true);
        b.Eye(ink, 242, 116, 27, scale, Palette.Ochre, 1, 0.28f, 14, true);
        ink.Scales(Form.Oval(336, 300, 30, 90), 22, scale);
        ink.Limb(scale, 30, 20, 5, 336, 272, 372, 330, 312, 346);
        ink.Hand(296, 350, 38, scale, -6, Palette.Bone);
        // Even variants get a small flame at x 44, just left of the jaw, which begins at x 80. Odd
        // ones go without.
        if (b.Variant % 2 == 0)
        {
            ink.Flames(44, 196, 56, 60);
        } // a cough
    }

    /// <summary>
    /// The fire is one shape painted four times, smaller and paler each time. Face, arms and sparks
    /// then borrow from the same colours, so hot and cold differ in the list of layers and in the
    /// irises.
    /// </summary>
    public static void Blaze(Ink ink, Beast b)
    {
        bool cold = b.Variant % 2 == 1;
        // Ordered from the outer layer to the inner one. The code below reads entries 1 and 2 by
        // number, so both lists need at least three colours. A span cannot be captured by a lambda
        // or local function, so a helper has to be handed the colour itself.
        ReadOnlySpan<SKColor> layers = cold
            ? [Palette.Hex(0x3E6C9A), Palette.Hex(0x5C9EC0), Palette.Hex(0x93CFDC), Palette.Hex(0xD8F0EC)]
            : [Palette.Hex(0xB43C28), Palette.Hex(0xE0682A), Palette.Hex(0xF2A03A), Palette.Hex(0xF9D57A)];
        ink.CastShadow(262, 470, 130, 20, 0.4f);
        for (int i = 0; i < layers.Length; i++)
        {
            // The scale goes 1, 0.81, 0.62, 0.43. A sixth layer would bring it down to 0.05, and a
            // seventh would turn it negative and the shapes inside out.
            float k = 1 - i * 0.19f;
            // Builds one flame from its foot at (x, y) to a tip h higher, swaying against the lean
            // on the way. The sine gives about 0.39 of w at the foot, the full w a little before
            // the middle, and almost nothing at the tip, where its argument comes to 3.14.
            Form Tongue(float x, float y, float h, float w, float lean) =>
                Form.Ribbon(Form.Line(x, y, x + lean * 0.4f, y - h * 0.4f, x - lean * 0.3f, y - h * 0.75f, x + lean, y - h).Resample(18),
                    t => w * MathF.Sin(0.4f + t * 2.74f));
            foreach (var (x, h, w, lean) in new[]
            {
                (160f, 250f, 46f, -30f), (370f, 270f, 48f, 34f), (214f, 360f, 60f, -16f), (318f, 350f, 60f, 22f), (262f, 440f, 74f, 10f)
            })
            {
                // Tongues shrink towards x 262 but keep their foot at y 440, so the layers nest
                // from the ground up. The one at x 160 stands at about 218 in the innermost layer,
                // and the tallest tip sinks from y 0 to about 251.
                var tongue = Tongue(262 + (x - 262) * k, 440, h * k, w * k, lean * k);
                // An outline on the inner layers would draw hard lines through the glow, so the
                // outermost layer alone gets one.
                if (i == 0)
                    ink.Contour(tongue, 11);
                ink.Fill(tongue, layers[i]);
            }
            // Here k narrows the width alone and the heights stay put. The left edge moves from x
            // 128 in the first layer to about 204 in the last.
            var body = Form.Blob(262 - 134 * k, 390, 262 - 116 * k, 310, 262, 270, 262 + 120 * k, 310, 262 + 138 * k, 390, 262 + 90 * k, 450,
                262, 462, 262 - 92 * k, 450);
            if (i == 0)
                ink.Contour(body, 11);
            ink.Fill(body, layers[i]);
        }
        // Taken from the layers so that the skin around the eyes matches the fire behind it.
        Tone skin = layers[2], arm = layers[1];
        ink.Limb(arm, 24, 16, 3, 150, 340, 84, 330, 70, 258);
        ink.Hand(66, 240, 36, arm, 74);
        ink.Limb(arm, 26, 17, 3, 378, 340, 444, 322, 452, 250);
        ink.Hand(454, 232, 40, arm, 104);
        b.Eye(ink, 214, 322, 30, skin, cold ? Palette.Royal : Palette.Brick, -1, 0.28f, 20);
        b.Eye(ink, 300, 320, 39, skin, cold ? Palette.Royal : Palette.Brick, 1, 0.28f, 20);
        b.Mouth(ink, Form.Blob(198, 376, 198, 376, 252, 390, 340, 370, 340, 370, 310, 420, 250, 428, 214, 410), 5, 3, 16);
        // Sparks are drawn out upwards: with r 9 at y 120 one reaches from y 102 to 129.
        foreach (var (x, y, r) in new[] { (150f, 120f, 9f), (390f, 150f, 11f), (340f, 56f, 7f), (196f, 50f, 6f) })
            ink.Fill(Form.Blob(x, y - r * 2, x + r, y, x, y + r, x - r, y), layers[2]);
    }

    /// <summary>
    /// Lower cover, pages and ruled lines make the lower jaw, the maw goes over them, and the upper
    /// cover closes the book from above. Eyes and metal sit on the upper cover and therefore come
    /// after it.
    /// </summary>
    public static void Grimoire(Ink ink, Beast b)
    {
        Tone cover = b.Pick(Palette.Hex(0x7A3340), Palette.Hex(0x3E5C84), Palette.Hex(0x5A6E3C), Palette.Hex(0x6A4A80)), page = Palette.Hex(0xEBDCB4),
            metal = Palette.Brass;
        ink.CastShadow(262, 470, 150, 20, 0.4f);
        foreach (var (x, dark) in new[] { (200f, 0.2f), (330f, 0f) })
        {
            // Here dark is added to a base of 0.4, so the far leg is darkened by 0.6 and the near
            // one by 0.4.
            ink.Limb(cover.Darker(0.4f + dark), 13, 11, 0, x, 380, x - 8, 420, x + 4, 452);
            ink.Boot(x + 10, 470, 46, Palette.Leather);
        }
        ink.Paint(Form.Blob(70, 300, 70, 300, 96, 398, 96, 398, 420, 388, 420, 388, 458, 286, 458, 286), cover.Darker(0.2f), new(6, 18, 5, 0));
        ink.Paint(Form.Blob(86, 286, 86, 286, 108, 374, 108, 374, 410, 364, 410, 364, 440, 274, 440, 274), page, new(5, 12, 4, 0));
        // Lower lines are shorter, from x 100 to 426 at the top and 109 to 408 at the bottom,
        // because the page tapers downwards.
        for (int i = 0; i < 4; i++)
            ink.Stroke(Form.Line(100 + i * 3, 310 + i * 15, 262, 326 + i * 14, 426 - i * 6, 298 + i * 15), 3.4f, Palette.Fade(page.Dark, 0.9f), 1, 1);
        ink.Maw(Form.Blob(66, 236, 66, 236, 200, 226, 462, 214, 462, 214, 448, 296, 300, 330, 110, 312), 9, 8, 28);
        // a bookmark, or a tongue
        ink.Paint(Form.Ribbon(Form.Line(280, 306, 230, 330, 150, 318, 96, 370, 104, 424).Resample(22), t => 26 - 6 * t),
            b.Other(Palette.Brick, Palette.Ochre, Palette.Teal), new(5, 11, 4, 0));
        // The four corners run from top left clockwise. Corner pieces and frame are placed by
        // fractions of this patch, so they follow when the cover is reshaped; the eyes have fixed
        // coordinates and do not.
        var top = new Patch(new(84, 76), new(420, 50), new(470, 216), new(58, 240));
        ink.Paint(Form.Blob(66, 214, 66, 214, 262, 226, 466, 196, 466, 196, 470, 222, 470, 222, 262, 250, 60, 244, 60, 244), page, new(5, 8, 3, 0));
        ink.Paint(top.Form.Wobble(b.Variant, 3, 40), cover, new(6.5f, 30, 7, 0.5f));
        foreach (var (u, v) in new[] { (0f, 0f), (1f, 0f), (0f, 1f), (1f, 1f) })
        {
            // Both steps lead inwards from the corner, whichever it is. For (1, 0) the triangle
            // has its points at (1, 0), (0.8, 0) and (1, 0.34).
            SKPoint p = top.At(u, v), q = top.At(u + (u > 0 ? -0.2f : 0.2f), v), r = top.At(u, v + (v > 0 ? -0.34f : 0.34f));
            ink.Paint(Form.Poly(p.X, p.Y, q.X, q.Y, r.X, r.Y), metal, new(4.6f, 8, 3, 0));
        }
        ink.Contour(top.Part(0.08f, 0.1f, 0.92f, 0.9f).Form, 4, Palette.Fade(metal.Light, 0.8f));
        b.Eye(ink, 200, 146, 34, cover, Palette.Arcane, -1, 0.26f, 14);
        b.Eye(ink, 312, 138, 44, cover, Palette.Arcane, 1, 0.26f, 14);
        // Runes stand 130 apart and alternate between y 34 and 18. Their numbers rise by three, so
        // variant 5 shows 5, 8, 11 and 14.
        for (int i = 0; i < 4; i++)
            ink.Rune(60 + i * 130, 34 - i % 2 * 16, 34, b.Variant + i * 3, Palette.Mix(Palette.Arcane, Palette.Cream, 0.4f), Palette.Arcane);
    }

    /// <summary>
    /// Nobody is inside, so the gaps matter as much as the plates: a dark collar and a dark visor,
    /// both lit by glow. The collar goes down after the breastplate and before the helmet, which
    /// then seems to float above it.
    /// </summary>
    public static void Armour(Ink ink, Beast b)
    {
        Tone steel = b.Pick(Palette.Hex(0x98A2A6), Palette.Hex(0x5E6278), Palette.Hex(0xB08A4A), Palette.Hex(0x8A5A4A)),
            plume = b.Other(Palette.Brick, Palette.Royal, Palette.Fir, Palette.Plum);
        SKColor glow = b.Other(Palette.Arcane, Palette.Ember, Palette.Fel);
        ink.CastShadow(262, 470, 160, 24, 0.55f);
        ink.Metal(Form.Ribbon(Form.Line(168, 226, 116, 270, 112, 320), t => 30 - 5 * t), steel.Darker(0.25f), new(5.5f, 12, 4, 0));
        ink.Paint(Form.Blob(36, 250, 36, 250, 100, 230, 172, 256, 172, 256, 168, 350, 104, 420, 104, 420, 40, 350), plume, new(6.5f, 24, 5, 0.4f));
        // The steel rim repeats the outline of the shield a few units further in, with points set
        // by hand. A new shield shape needs a new rim.
        ink.Contour(Form.Blob(46, 258, 46, 258, 101, 241, 162, 264, 162, 264, 158, 344, 103, 405, 103, 405, 50, 344), 9, steel.Base);
        GameIcon.On(ink, b.Pick(Sign.Tavern, Sign.Mushroom, Sign.Constitution, Sign.HallOfFame), 102, 318, 78);
        foreach (var (x, dark) in new[] { (206f, 0.3f), (320f, 0f) })
        {
            // Shin, knee and foot go in this order so that each plate overlaps the one above it.
            ink.Metal(Form.Ribbon(Form.Line(x + 4, 372, x, 456), _ => 31), steel.Darker(dark), new(5.5f, 14, 4, 0));
            ink.Metal(Form.Oval(x, 410, 31, 22), steel.Darker(dark), new(5, 9, 4, 0));
            ink.Metal(Form.Blob(x - 76, 470, x - 76, 470, x - 60, 446, x - 20, 436, x + 36, 436, x + 38, 470, x + 38, 470), steel.Darker(dark),
                new(5.5f, 12, 4, 0));
        }
        ink.Metal(Form.Blob(160, 196, 210, 168, 320, 166, 374, 194, 374, 270, 340, 330, 346, 392, 300, 404, 262, 392, 222, 404, 182, 390, 190, 330,
            162, 270), steel, new(6.5f, 34, 7, 0.5f));
        ink.Stroke(Form.Line(262, 182, 254, 260, 262, 330), 5.5f);
        ink.Paint(Form.Ribbon(Form.Line(186, 334, 262, 348, 344, 332), _ => 11), Palette.Leather, new(5, 7, 3, 0));
        ink.Paint(Form.Ribbon(Form.Line(216, 166, 268, 152, 322, 164), _ => 20), Palette.Hex(0x241B2E), new(5.5f, 0, 0, 0));
        ink.Fill(Form.Oval(266, 156, 44, 12), Palette.Fade(glow, 0.6f));
        // The helmet hovers, and the plume thinks it is a tail.
        ink.Paint(Form.Blob(256, 30, 256, 30, 300, -14, 376, -6, 420, 60, 424, 130, 424, 130, 380, 96, 330, 66, 280, 60)
            .Tufts(b.Variant, 34, 12, 0.4f, 0.4f, p => p.X > 300), plume, new(5.5f, 14, 5, 0.4f));
        ink.Metal(Form.Blob(158, 130, 164, 70, 214, 30, 278, 28, 330, 66, 338, 136, 338, 136, 270, 154, 190, 152, 158, 142), steel,
            new(6.5f, 26, 7, 0));
        ink.Fill(Form.Blob(160, 88, 160, 88, 240, 84, 300, 86, 300, 86, 292, 112, 292, 112, 160, 114, 160, 114), Palette.Hex(0x1E1626));
        // When the beast is hurt no lights are painted, and the visor stays dark.
        if (b.Mood != Mood.Hurt)
            foreach (var (x, r) in new[] { (188f, 9f), (248f, 12f) })
            {
                // A wide faint halo goes under a smaller bright core: for r 12 they measure 18 by
                // 12 and 12 by 8.4.
                ink.Fill(Form.Oval(x, 100, r * 1.5f, r), Palette.Fade(glow, 0.5f));
                ink.Fill(Form.Oval(x, 100, r, r * 0.7f), Palette.Mix(glow, Palette.Cream, 0.5f));
            }
        for (int i = 0; i < 4; i++)
            ink.Fill(Form.Oval(180 + i * 18, 134, 5, 7), Palette.Ink);
        ink.Metal(Form.Oval(366, 214, 50, 42), steel, new(5.5f, 14, 5, 0));
        ink.Metal(Form.Ribbon(Form.Line(380, 230, 426, 284, 394, 336), t => 28 - 5 * t), steel, new(5.5f, 12, 4, 0));
        // The remainder is taken after the multiplication and before the 22 is added, so variants
        // from 0 up give 22 to 81. Variant 4 gives 52 + 22 = 74, and variant 5 wraps round to 27.
        using (ink.Posed(388, 344, 14))
            WeaponIcon.InHand(ink, b.Pick(WeaponKind.Sword, WeaponKind.Mace, WeaponKind.Axe), 22 + b.Variant * 13 % 60, 0.8f);
        // The gauntlet comes after the weapon, so that it closes over the grip.
        ink.Fist(390, 340, 40, steel, 20);
    }

    /// <summary>
    /// Wings and tentacles go behind the ball, the small eyes on their stalks in front of it.
    /// </summary>
    public static void Watcher(Ink ink, Beast b)
    {
        Tone skin = b.Pick(Palette.Hex(0x9A6AA0), Palette.Hex(0x6E9A8A), Palette.Hex(0xC07A4E), Palette.Hex(0x7A82B0));
        SKColor iris = b.Other(Palette.Ochre, Palette.Leaf, Palette.Brick, Palette.Denim);
        ink.CastShadow(262, 474, 110, 16, 0.35f);
        using (ink.Posed(140, 230, 0, -0.72f, 0.72f))
            ink.Wing(skin.Darker(0.35f), 210);
        using (ink.Posed(386, 230, 0, 0.72f))
            ink.Wing(skin.Darker(0.15f), 210);
        // Tentacles start at y 360, inside the ball, which reaches down to 386 and later hides
        // their upper ends. The middle point is pushed 14 to the right to bend them, and the width
        // falls from 17 to 4.25.
        foreach (var (x, ex, ey) in new[] { (220f, 180f, 420f), (262f, 256f, 450f), (306f, 340f, 424f) })
            ink.Paint(Form.Ribbon(Form.Line(x, 360, (x + ex) / 2 + 14, 400, ex, ey).Resample(14), t => 17 * (1 - t * 0.75f)),
                skin.Darker(0.15f), new(5, 8, 3, 0));
        var ball = Form.Oval(262, 240, 150, 146);
        ink.Paint(ball.Tufts(b.Variant, 60, 5, round: true), skin, new(6.5f, 40, 9, 0.6f));
        // The patch of spots reaches beyond the lower right edge of the ball, so it has to be
        // clipped to it.
        using (ink.Within(ball))
            ink.Spots(Form.Oval(360, 310, 40, 60), 6, 14, Palette.Fade(skin.Dark, 0.5f));
        b.Eye(ink, 232, 208, 82, skin, iris, 1, 0.2f, 0, b.Variant % 2 == 0);
        b.Mouth(ink, Form.Blob(150, 310, 150, 310, 230, 322, 336, 296, 336, 296, 300, 356, 230, 372, 180, 352), 6, 5, 18);
        foreach (var (x, ex, ey) in new[] { (190f, 150f, 44f), (262f, 262f, 16f), (330f, 366f, 50f) })
        {
            // The stalk stops 14 below the centre of its eye. The eye has a radius of 17 and is
            // painted next, so it hides the end.
            ink.Paint(Form.Ribbon(Form.Line(x, 112, (x + ex) / 2, 80, ex, ey + 14), _ => 9), skin, new(5, 6, 3, 0));
            // This call is not handed the beast as b.Eye is, so the mood has to be read here. The
            // last value comes to -11.2, 0 and 10.4, which turns the outer two eyes in opposite
            // directions.
            ink.Eye(ex, ey, 17, iris, skin, b.Mood == Mood.Hurt ? 0.9f : 0.2f, (ex - 262) * 0.1f);
        }
    }

    /// <summary>
    /// Tiers are stacked from the bottom up, and candles and sprinkles follow. The face spans both
    /// tiers, with the eyes on the upper and the mouth on the lower one, so it has to wait for
    /// both.
    /// </summary>
    public static void Cake(Ink ink, Beast b)
    {
        Tone icing = b.Pick(Palette.Hex(0xE6A0A8), Palette.Hex(0xA8D0C0), Palette.Hex(0xF0D68A), Palette.Hex(0xB8A4D8)),
            dough = Palette.Hex(0xC48A50), cream = Palette.Hex(0xFAEED2);
        ink.CastShadow(262, 470, 190, 26, 0.55f);
        ink.Limb(dough.Darker(0.25f), 26, 18, 3, 130, 330, 70, 320, 56, 250);
        ink.Hand(52, 234, 36, dough.Darker(0.2f), 74);
        foreach (var (x, dark) in new[] { (206f, 0.2f), (350f, 0f) })
            ink.Paw(x, 472, 58, dough.Darker(dark));
        // The lower tier comes first. The upper one ends at y 318, below the lower one's top at
        // 300, and covers the seam.
        foreach (var (l, r, top, bottom) in new[] { (104f, 424f, 300f, 450f), (146f, 380f, 180f, 318f) })
        {
            ink.Paint(Form.Blob(l, top + 20, l, top + 20, (l + r) / 2, top + 40, r, top + 20, r, top + 20, r - 6, bottom - 10, r - 6, bottom - 10,
                (l + r) / 2, bottom + 14, l + 6, bottom - 10, l + 6, bottom - 10), dough, new(6, 30, 6, 0.5f));
            ink.Stroke(Form.Line(l + 4, (top + bottom) / 2 + 24, (l + r) / 2, (top + bottom) / 2 + 46, r - 4, (top + bottom) / 2 + 24),
                12, cream.Base, 1, 1);
            // A flat list of x and y in turn, holding the upper edge of the icing from left to
            // right. The loop below adds the dripping lower edge.
            var drip = new List<float>
            {
                l - 12, top + 10, l - 12, top + 10, l, top - 18, (l + r) / 2, top - 32, r, top - 18, r + 12, top + 10, r + 12, top + 10
            };
            // One drip for about 40 units of width, rounded down: the lower tier of 320 gives 8
            // and the upper one of 234 gives 5. A tier has to be at least 40 wide, because the
            // loop divides by this number.
            int drops = (int)((r - l) / 40);
            // Counts down so that the lower edge runs from right to left and carries on where the
            // upper edge stopped. Counting up would make the outline cross itself.
            for (int i = drops; i >= 0; i--)
            {
                float x = l + (r - l) * i / drops;
                // Three points make one drip: two at its foot and one in the notch to its left.
                // The remainder gives lengths of 0, 18 or 36 extra. Numbers have to be added in
                // pairs, or x and y change places from there on.
                drip.AddRange([x + 8, top + 40 + (i % 3) * 18, x - 10, top + 42 + (i % 3) * 18, x - 20, top + 26]);
            }
            ink.Paint(Form.Blob([.. drip]), icing, new(6, 18, 6, 0));
        }
        for (int i = 0; i < 3; i++)
        {
            float x = 196 + i * 66;
            // The colour is looked up by i, so three candles need three entries. The middle one
            // stands 12 higher, and its flame rises with it.
            ink.Paint(Form.Box(x - 9, 90 + i % 2 * -12, x + 9, 164, 3), new[] { Palette.Brick, Palette.Denim, Palette.Leaf }[i], new(4.6f, 7, 3, 0));
            ink.Flames(x, 88 + i % 2 * -12, 30, 44);
        }
        for (int i = 0; i < 16; i++)
        {
            float x = 130 + i * 19;
            // Multiplying by 37 and taking the remainder by 22 scatters the heights without dice:
            // 0, 15, 8, 1 and so on. The first two and last two sprinkles lie near or beyond the
            // ends of the upper tier, so 130 drops them onto the lower one. Both ends need the
            // same offset to keep the slant.
            ink.Stroke(Form.Line(x, 176 + (i * 37) % 22 + (i is < 2 or > 13 ? 130 : 0), x + 9, 170 + (i * 37) % 22 + (i is < 2 or > 13 ? 130 : 0)), 6,
                new[] { Palette.Brick, Palette.Denim, Palette.Leaf, Palette.Cream }[i % 4], 1, 1);
        }
        b.Eye(ink, 208, 252, 28, dough, Palette.Brick, -1, 0.26f);
        b.Eye(ink, 292, 250, 36, dough, Palette.Brick, 1, 0.26f);
        b.Mouth(ink, Form.Blob(158, 354, 158, 354, 250, 372, 370, 346, 370, 346, 330, 416, 250, 430, 190, 408), 6, 4, 20);
        ink.Limb(dough, 28, 20, 3, 398, 330, 462, 310, 468, 244);
        ink.Fist(468, 232, 36, dough, 90);
        // The pose has the same origin as the fist, so the fork turns about the hand. It is
        // painted after the fist and lies on top of it.
        using (ink.Posed(468, 232, -14))
        {
            ink.Paint(Form.Box(-7, -60, 7, 50, 4), Palette.Silver, new(4.6f, 6, 3, 0));
            foreach (int i in new[] { -1, 0, 1 })
                ink.Paint(Form.Box(i * 15 - 5, -130, i * 15 + 5, -66, 4), Palette.Silver, new(4.4f, 5, 2, 0));
            // The crossbar comes last, to cover the lower ends of the tines at y -66 and the top
            // of the handle at -60.
            ink.Paint(Form.Box(-21, -82, 21, -58, 6), Palette.Silver, new(4.4f, 5, 2, 0));
        }
    }
}
