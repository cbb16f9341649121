/*
 * Draws seven things that have come alive, each in a method of its own that takes the ink and the
 * beast and leaves no state behind. Colours are settled first, then the shadow, and then shapes
 * from back to front, so moving a statement changes what hides what. Clips and poses last only for
 * their using block, and details that must stay inside an outline are drawn within one. Branch,
 * Stone and Straw are local functions for parts that repeat within one creature and take their
 * colour from the method around them. The beast's Variant, often by being odd or even, decides on
 * extras such as a boot, a bird or a weapon.
 */
namespace VantorGames.Art.Monsters;

/// <summary>Plants, stones and other things that have come alive.</summary>
internal static class Oddities
{
    /// <summary>
    /// The things the slime has swallowed are painted after the body but in faded colours, so the
    /// goo seems to lie over them. The shine, drips and face come after the clip has ended.
    /// </summary>
    public static void Slime(Ink ink, Beast b)
    {
        Tone goo = b.Pick(Palette.Hex(0x8FBF4A), Palette.Hex(0x5FA7B0), Palette.Hex(0xC56E9A), Palette.Hex(0xE0A83C), Palette.Hex(0x8A74C0));
        ink.CastShadow(262, 468, 210, 24, 0.5f);
        var body = Form.Blob(40, 462, 60, 420, 104, 400, 112, 300, 130, 190, 196, 120, 280, 104, 350, 150, 392, 240, 404, 340, 430, 400, 484, 430,
            490, 466, 360, 474, 260, 466, 150, 476);
        ink.Paint(body, goo, new(6, 40, 9, 0));
        // Everything in this block is cut off at the edge of the body; the boot and the lighter
        // core could otherwise be moved out of it unnoticed.
        using (ink.Within(body))
        {
            // The core is the body's own outline at about four fifths, shrunk towards (250, 400),
            // so it follows any change to the body.
            ink.Fill(body.Scale(0.78f, 0.8f, 250, 400), Palette.Fade(goo.Light, 0.35f));
            // Earlier visitors.
            using (ink.Posed(336, 330, 24, 0.5f))
                ink.Paint(Form.Blob(-60, -10, -60, -10, -80, -30, -60, -46, -44, -22, 44, -22, 60, -46, 80, -30, 60, -10, 80, 10, 60, 26, 44, 4,
                    -44, 4, -60, 26, -80, 10), Palette.Fade(Palette.Linen, 0.75f), new(5, 0, 0, 0));
            // An even Variant adds a boot.
            if (b.Variant % 2 == 0)
                using (ink.Posed(178, 396, -30, 0.42f))
                    ink.Paint(Form.Blob(-60, -60, -60, -60, 30, -64, 30, -64, 40, 10, 90, 30, 90, 60, 90, 60, -60, 60, -60, 60),
                        Palette.Fade(Palette.Leather, 0.75f), new(5, 0, 0, 0));
            foreach (var (x, y, r) in new[]
            {
                (300f, 200f, 13f), (350f, 260f, 9f), (150f, 330f, 15f), (280f, 420f, 11f), (376f, 404f, 14f), (230f, 380f, 7f)
            })
                ink.Contour(Form.Oval(x, y, r, r), 4, Palette.Fade(Palette.Cream, 0.75f));
        }
        ink.Fill(Form.Blob(142, 270, 150, 196, 200, 144, 212, 156, 176, 206, 164, 280), Palette.Fade(Palette.Cream, 0.7f));
        // h is the length of a drip below y: the first goes from 280 to 376 and the second from
        // 300 to 380. As they are painted over the finished body, their outlines show on it.
        foreach (var (x, y, h) in new[] { (118f, 300f, 76f), (392f, 320f, 60f) })
            ink.Paint(Form.Blob(x - 18, y - 20, x + 18, y - 20, x + 16, y + h * 0.6f, x, y + h, x - 16, y + h * 0.6f), goo, new(5, 9, 4, 0));
        b.Eye(ink, 186, 224, 30, goo, Palette.Brick, -1, 0.2f);
        b.Eye(ink, 272, 214, 40, goo, Palette.Brick, 1, 0.2f);
        b.Mouth(ink, Form.Blob(160, 290, 160, 290, 230, 304, 326, 276, 326, 276, 296, 340, 236, 360, 186, 338), 3, 3, 20);
    }

    /// <summary>
    /// The far arm and the feet go behind the stem, and the cap comes after the stem and the frill,
    /// so that it hides their upper edges. The near arm is painted after the face and passes in
    /// front of it.
    /// </summary>
    public static void Toadstool(Ink ink, Beast b)
    {
        Tone cap = b.Pick(Palette.Hex(0xC9482F), Palette.Hex(0x7C5FA0), Palette.Hex(0xD99A38), Palette.Hex(0x4F8A7A), Palette.Hex(0x7E5A3E)),
            stem = Palette.Hex(0xEADBB8);
        ink.CastShadow(262, 470, 150, 24, 0.55f);
        ink.Limb(stem.Darker(0.25f), 24, 18, 2, 196, 320, 130, 340, 96, 292);
        ink.Hand(86, 276, 36, stem.Darker(0.2f), 46);
        ink.Paw(220, 470, 54, stem.Darker(0.25f));
        ink.Paw(330, 470, 60, stem);
        ink.Paint(Form.Blob(178, 220, 178, 220, 350, 220, 350, 220, 346, 320, 366, 410, 330, 454, 200, 454, 164, 410, 184, 320), stem,
            new(6, 32, 6, 0.5f));
        ink.Paint(Form.Blob(160, 250, 160, 250, 264, 274, 370, 246, 370, 246, 386, 296, 340, 284, 320, 306, 288, 286, 250, 310, 226, 288, 190, 302,
            174, 280), Palette.Linen, new(5, 10, 4, 0));
        var hat = Form.Blob(34, 236, 50, 150, 130, 70, 250, 34, 370, 56, 462, 130, 492, 230, 492, 230, 380, 262, 250, 270, 120, 262, 34, 236);
        ink.Paint(hat, cap, new(6.5f, 40, 9, 0.7f));
        // Spots near the rim reach past the cap and are cut off here. The squeeze to 0.74 of their
        // width makes them lie on a slope, and passing x to Wobble gives each spot its own number.
        using (ink.Within(hat))
            foreach (var (x, y, r) in new[]
            {
                (130f, 150f, 32f), (226f, 92f, 38f), (330f, 120f, 30f), (420f, 180f, 34f), (260f, 186f, 24f), (70f, 220f, 22f),
                (356f, 222f, 20f), (170f, 224f, 16f)
            })
                ink.Paint(Form.Oval(x, y, r, r * 0.74f).Wobble((int)x, 3, 16), Palette.Cream, new(0, 6, 0, 0));
        // The spots at the edge have covered part of the outline, so it is drawn again on its own.
        ink.Contour(hat, 6);
        b.Eye(ink, 214, 332, 25, stem, Palette.Leaf, -1);
        b.Eye(ink, 286, 332, 32, stem, Palette.Leaf, 1);
        b.Mouth(ink, Form.Blob(204, 384, 204, 384, 250, 390, 316, 376, 316, 376, 296, 416, 240, 424), 4, 2, 12);
        ink.Limb(stem, 26, 19, 3, 348, 320, 410, 340, 424, 392);
        ink.Fist(422, 400, 34, stem, 60);
        // An odd Variant carries a mace. The remainder is taken before the 8 is added: Variant 9
        // gives 63 % 50, which is 13, and so 21.
        if (b.Variant % 2 == 1)
            using (ink.Posed(422, 400, 26))
                WeaponIcon.InHand(ink, WeaponKind.Mace, 8 + b.Variant * 7 % 50, 0.55f);
    }

    /// <summary>
    /// One branch and two darker crowns stand behind the trunk, and a crown and the other branch in
    /// front of it. That is why Branch is called twice so far apart, and why the call with the
    /// stronger darkening has to stay first.
    /// </summary>
    public static void Treant(Ink ink, Beast b)
    {
        Tone bark = b.Pick(Palette.Hex(0x86603E), Palette.Hex(0x6F6A60), Palette.Hex(0xA57C55), Palette.Hex(0x5E4A4A)),
            leaf = b.Other(Palette.Leaf, Palette.Hex(0xC98A38), Palette.Hex(0x9A4A38), Palette.Hex(0x6E9A6A));
        ink.CastShadow(262, 470, 170, 26, 0.55f);
        // Draws a limb through three points and three twigs at its end. The limb keeps 45 percent
        // of its width, so 32 becomes 14.4. The twigs rise 44 above the end and spread to 38 left,
        // 4 left and 30 right of it.
        void Branch(float x, float y, float mx, float my, float ex, float ey, float w, float dark)
        {
            ink.Paint(Form.Ribbon(Form.Line(x, y, mx, my, ex, ey).Resample(20), t => w * (1 - t * 0.55f)).Wobble((int)ex, 3, 24), bark.Darker(dark),
                new(5.5f, 12, 4, 0.5f));
            for (int i = -1; i <= 1; i++)
                ink.Paint(Form.Ribbon(Form.Line(ex, ey, ex + i * 20 - 6, ey - 24, ex + i * 34 - 4, ey - 44), t => 9 * (1 - t * 0.9f)),
                    bark.Darker(dark), new(4.6f, 5, 2, 0));
        }
        Branch(190, 240, 110, 244, 74, 170, 28, 0.25f);
        ink.Foliage(Form.Oval(214, 70, 90, 56), leaf.Darker(0.3f), 34, new(5.5f, 14, 4, 0));
        ink.Foliage(Form.Oval(330, 74, 84, 54), leaf.Darker(0.15f), 34, new(5.5f, 14, 4, 0));
        var trunk = Form.Blob(128, 470, 128, 470, 166, 430, 176, 340, 164, 230, 176, 140, 176, 140, 230, 112, 300, 110, 352, 142, 352, 142, 362, 240,
            350, 340, 372, 430, 412, 470, 412, 470, 340, 456, 310, 472, 264, 452, 214, 474, 180, 456);
        ink.Paint(trunk.Wobble(b.Variant, 4, 30), bark, new(6.5f, 40, 8, 0.8f));
        using (ink.Within(trunk))
        {
            // Spaced by 16, the marks of the bark cover x 178 to 354, while their heights come
            // from ink.Dice. Each one is 110 long, so a low start may run on past the face.
            for (int i = 0; i < 12; i++)
            {
                float x = 178 + i * 16, y = ink.Dice.Range(130, 330);
                ink.AddStroke(Form.Line(x, y, x - 4, y + 50, x + 6, y + 110), 5);
            }
            // AddStroke only gathers the lines; the colour is given here. This must happen before
            // the using ends, or the bark would not be clipped to the trunk.
            ink.FlushStrokes(Palette.Fade(bark.Dark, 0.85f));
        }
        // Covers the top edge of the trunk, and comes before the face so that no leaves fall over
        // the eyes.
        ink.Foliage(Form.Oval(266, 88, 116, 50), leaf, 36, new(6, 16, 5, 0));
        b.Eye(ink, 212, 218, 24, bark, Palette.Fel, -1, 0.34f, 18);
        b.Eye(ink, 288, 216, 32, bark, Palette.Fel, 1, 0.34f, 18);
        // The brow is painted after the eyes and lies across their upper part.
        ink.Paint(Form.Blob(170, 184, 220, 188, 238, 206, 270, 186, 340, 176, 330, 196, 262, 206, 238, 224, 214, 206, 176, 204),
            bark.Darker(0.35f), new(5, 6, 2, 0));
        ink.Paint(Form.Blob(232, 232, 246, 236, 244, 276, 200, 290, 212, 262), bark.Lighter(0.1f), new(5, 9, 4, 0)); // a nose with a twig
        ink.Paint(Form.Ribbon(Form.Line(206, 280, 160, 272, 132, 284), t => 8 * (1 - t * 0.7f)), bark, new(4.6f, 5, 2, 0));
        b.Mouth(ink, Form.Blob(196, 322, 196, 322, 240, 306, 316, 310, 316, 310, 322, 350, 276, 374, 218, 366), 4, 3, 20);
        Branch(346, 250, 424, 280, 446, 200, 32, 0);
        // An even Variant has a bird, placed after the near branch so that it sits in front of it.
        if (b.Variant % 2 == 0)
            using (ink.Posed(386, 150))
            {
                ink.Paint(Form.Oval(0, 0, 26, 20), Palette.Hex(0x5A7C96), new(5, 9, 4, 0));
                ink.Paint(Form.Poly(-22, -4, -44, 4, -22, 8), Palette.Ochre, new(4, 4, 0, 0));
                ink.Fill(Form.Oval(-10, -6, 4, 4), Palette.Ink);
            }
    }

    /// <summary>
    /// Heaped up from single stones: the far arm, both legs, the torso, the near arm and then the
    /// head. The rune goes on straight after the torso, so that arm and head can still overlap its
    /// light.
    /// </summary>
    public static void Golem(Ink ink, Beast b)
    {
        Tone rock = b.Pick(Palette.Hex(0x9C9384), Palette.Hex(0x6E7486), Palette.Hex(0xB98A5E), Palette.Hex(0x8A9A86));
        SKColor glow = b.Other(Palette.Arcane, Palette.Ember, Palette.Fel);
        ink.CastShadow(262, 470, 200, 28, 0.6f);
        // Paints one stone from a flat list of x and y pairs and adds a crack. The list must not
        // be empty, as its first number is read.
        void Stone(float dark, params ReadOnlySpan<float> xy)
        {
            // The first x doubles as the number for Wobble, so stones that start at different
            // places do not share one; moving a stone's first point also changes that number.
            var form = Form.Blob(xy).Wobble((int)xy[0], 3, 26);
            ink.Paint(form, rock.Darker(dark), new(6, 24, 7, 0.7f));
            // The crack is laid out from the bounds, so it fits a stone of any size: in one 100
            // wide it runs from 20 left of the middle to 16 right of it.
            var box = form.Bounds;
            ink.Stroke(Form.Line(box.MidX - box.Width * 0.2f, box.Top + 14, box.MidX - 4, box.MidY - 8, box.MidX + box.Width * 0.16f, box.MidY + 10),
                4.4f, Palette.Fade(Palette.Ink, 0.55f));
        }
        // Three stones from shoulder to fist make the far arm. The darkening of 0.25 to 0.3 keeps
        // it behind the torso, while the near arm further down has none.
        Stone(0.3f, 122, 190, 170, 180, 186, 226, 160, 262, 116, 256, 104, 218);
        Stone(0.3f, 72, 262, 120, 250, 142, 292, 124, 342, 74, 344, 56, 300);
        Stone(0.25f, 50, 348, 118, 336, 142, 376, 124, 418, 66, 418, 42, 384);
        Stone(0.35f, 176, 386, 240, 380, 246, 430, 236, 470, 236, 470, 158, 470, 158, 470, 160, 420);
        Stone(0.05f, 278, 386, 352, 380, 364, 430, 358, 472, 358, 472, 268, 472, 268, 472, 266, 420);
        Stone(0, 140, 210, 190, 160, 330, 150, 400, 196, 410, 280, 366, 366, 280, 396, 196, 380, 146, 300);
        // The soft glow and the rune share the centre (262, 280); move them together.
        ink.Fill(Form.Oval(262, 280, 52, 56), Palette.Fade(glow, 0.28f));
        ink.Rune(262, 280, 74, b.Variant + 2, Palette.Mix(glow, Palette.Cream, 0.4f), glow);
        Stone(0, 368, 176, 428, 164, 456, 214, 428, 258, 376, 250);
        Stone(0, 396, 262, 452, 252, 474, 300, 452, 350, 396, 348);
        Stone(0, 382, 354, 460, 340, 486, 384, 462, 432, 396, 430, 372, 394);
        Stone(0, 180, 96, 216, 58, 292, 56, 330, 96, 324, 160, 268, 186, 196, 172);
        ink.Paint(Form.Blob(176, 96, 226, 82, 330, 84, 340, 108, 262, 112, 180, 122), rock.Lighter(0.15f), new(5.5f, 9, 4, 0));
        foreach (var (x, r) in new[] { (212f, 12f), (270f, 15f) })
        {
            ink.Fill(Form.Oval(x, 126, r * 1.5f, r * 1.1f), Palette.Ink);
            // The sockets are always filled, but their light is left out when the golem is hurt,
            // so the eyes go dark.
            if (b.Mood != Mood.Hurt)
            {
                ink.Fill(Form.Oval(x, 126, r, r * 0.8f), glow);
                ink.Fill(Form.Oval(x - 3, 124, r * 0.4f, r * 0.4f), Palette.Cream);
            }
        }
        ink.Stroke(Form.Line(204, 156, 240, 162, 288, 152), 8, null, 0.8f, 0.8f);
        // An even Variant has moss on the shoulder, painted last so that it lies over the stones.
        if (b.Variant % 2 == 0)
            ink.Foliage(Form.Blob(340, 160, 390, 170, 414, 204, 380, 200), Palette.Leaf, 16, new(4.4f, 7, 3, 0));
    }

    /// <summary>
    /// Leaves and stem come before the pot, which hides where they start. The head is built as
    /// lower jaw, maw and upper jaw, each covering the edge of the last, and the eyes sit on the
    /// upper jaw.
    /// </summary>
    public static void Flytrap(Ink ink, Beast b)
    {
        Tone stem = Palette.Hex(0x6E9A48), head = b.Pick(Palette.Hex(0xB8456A), Palette.Hex(0x7A4E96), Palette.Hex(0xC87A30), Palette.Hex(0x4F8E7E)),
            pot = b.Other(Palette.Clay, Palette.Hex(0x5E7A96), Palette.Hex(0x8A8A7A));
        ink.CastShadow(262, 470, 150, 22, 0.55f);
        foreach (var (x1, y1, x2, y2, dark) in new[]
        {
            (150f, 330f, 66f, 372f, 0.3f), (370f, 320f, 462f, 352f, 0f), (140f, 280f, 60f, 230f, 0.2f), (390f, 270f, 470f, 206f, 0.05f)
        })
        {
            // Up to t 0.2 the leaf is a stalk 6 wide; it then swells to 36 near t 0.6 and closes
            // to under 7 at the tip. Without Max the sine would be negative near the root, and the
            // width at t 0 would be about -15.
            var leaf = Form.Ribbon(Form.Line(256, 368, x1, y1, x2, y2).Resample(24), t => 6 + 30 * MathF.Sin(MathF.Max(0, t - 0.2f) * 3.9f));
            ink.Paint(leaf, stem.Darker(dark), new(5.5f, 12, 4, 0.4f));
            // The vein uses the same three points as the leaf; change them in both or it leaves
            // the middle.
            ink.Stroke(Form.Line(256, 368, x1, y1, x2, y2), 4.4f, Palette.Fade(stem.Dark, 0.9f));
        }
        ink.Limb(stem, 22, 26, 2, 262, 380, 320, 300, 290, 210);
        // t only shifts a thorn up the stem and slightly to the left: 0.3 starts it at (303, 280),
        // 0.55 at (300.5, 230).
        foreach (float t in new[] { 0.3f, 0.55f })
            ink.Horn(Form.Line(306 - t * 10, 340 - t * 200, 340, 330 - t * 200), 9, stem.Lighter(0.2f), 0);
        ink.Paint(Form.Blob(166, 366, 166, 366, 360, 366, 360, 366, 336, 470, 336, 470, 190, 470, 190, 470), pot, new(6, 26, 6, 0.5f));
        // The rim overlaps the top of the pot and goes over it, so that it also covers the pot's
        // upper edge.
        ink.Paint(Form.Box(152, 348, 374, 386, 10), pot.Lighter(0.2f), new(6, 10, 5, 0));
        ink.Stroke(Form.Line(206, 392, 222, 420, 212, 446), 4.4f);
        // Two halves of a smile.
        ink.Paint(Form.Blob(122, 214, 122, 214, 170, 262, 260, 280, 350, 250, 396, 190, 396, 190, 300, 200, 200, 216), head.Darker(0.15f),
            new(6, 18, 5, 0.4f));
        ink.Maw(Form.Blob(86, 176, 86, 176, 200, 172, 392, 156, 392, 156, 380, 216, 280, 246, 170, 236), 7, 7, 26);
        ink.Paint(Form.Blob(74, 184, 74, 184, 70, 120, 130, 62, 230, 36, 340, 60, 404, 120, 410, 178, 410, 178, 300, 160, 180, 166), head,
            new(6.5f, 28, 8, 0.6f));
        foreach (var (x, y, r) in new[] { (330f, 96f, 15f), (366f, 138f, 10f), (290f, 64f, 9f), (108f, 118f, 10f) })
            ink.Fill(Form.Oval(x, y, r, r * 0.8f), Palette.Fade(head.Light, 0.75f));
        b.Eye(ink, 170, 96, 25, head, Palette.Leaf, -1, 0.26f);
        b.Eye(ink, 248, 88, 32, head, Palette.Leaf, 1, 0.26f);
    }

    /// <summary>
    /// Works from the inside out: the dark hollow and the gold first, then the front boards, the
    /// tongue, the lid with its metal, and the teeth over both edges of the mouth. The eyes are
    /// last, on the lid.
    /// </summary>
    public static void Mimic(Ink ink, Beast b)
    {
        Tone wood = b.Pick(Palette.Hex(0x8F5F38), Palette.Hex(0x5E6E8A), Palette.Hex(0x7C4058), Palette.Hex(0x6E7A4A)),
            metal = b.Other(Palette.Brass, Palette.Iron, Palette.Silver);
        ink.CastShadow(262, 470, 200, 26, 0.6f);
        foreach (var (x, dark) in new[] { (150f, 0.2f), (390f, 0f) })
            ink.Paw(x, 470, 58, Palette.Hex(0xB98A6A), Palette.Bone);
        // These four corners are also points of the lid's outline painted further down. Grain and
        // metal bands are placed by this patch, so both must be moved together.
        var lid = new Patch(new(96, 96), new(410, 66), new(442, 210), new(72, 226));
        ink.Paint(Form.Blob(96, 222, 96, 222, 262, 236, 430, 208, 430, 208, 436, 300, 436, 300, 96, 306, 96, 306),
            Palette.Hex(0x4A1822), new(6, 0, 0, 0));
        foreach (var (x, y) in new[] { (140f, 292f), (190f, 280f), (360f, 284f), (400f, 292f), (320f, 276f) })
            ink.Paint(Form.Oval(x, y, 23, 18), Palette.Gold, new(4.4f, 7, 3, 0));
        ink.Paint(Form.Ribbon(Form.Line(260, 290, 220, 330, 130, 340, 78, 400, 96, 440).Resample(24), t => 36 - 14 * t), Palette.Rose,
            new(5.5f, 15, 6, 0));
        ink.Stroke(Form.Line(252, 296, 214, 334, 130, 346, 84, 400), 5, Palette.Fade(Palette.Wine, 0.7f));
        ink.Board(new(new(84, 300), new(444, 292), new(426, 452), new(104, 456)), wood, new(6.5f, 26, 6, 0.5f), 5, 2, 1);
        // The front boards have just gone over the first tongue. This second one, a little
        // narrower and on nearly the same path, is the one that hangs out over the wood.
        ink.Paint(Form.Ribbon(Form.Line(260, 290, 220, 330, 136, 342, 88, 396, 98, 438).Resample(24), t => 34 - 14 * t), Palette.Rose,
            new(5.5f, 15, 6, 0));
        ink.Stroke(Form.Line(252, 300, 214, 336, 136, 348, 92, 396), 5, Palette.Fade(Palette.Wine, 0.7f));
        ink.Paint(Form.Blob(96, 96, 96, 96, 180, 40, 340, 30, 410, 66, 410, 66, 442, 210, 442, 210, 72, 226, 72, 226), wood, new(6.5f, 28, 7, 0.6f));
        ink.Grain(lid, wood, 5, 1);
        foreach (float u in new[] { 0.14f, 0.86f })
        {
            // The second number runs from the top edge of the patch at 0 to the bottom at 1. The
            // lid bulges above its corners, so the band starts at -0.18 to reach over the curve.
            SKPoint a = lid.At(u, -0.18f), m = lid.At(u, 0.5f), c = lid.At(u, 1);
            ink.Paint(Form.Ribbon(Form.Line(a.X, a.Y, m.X, m.Y, c.X, c.Y), _ => 19), metal, new(5, 9, 4, 0));
            ink.Rivet(m.X, m.Y - 30, 7, metal);
            ink.Rivet(c.X, c.Y - 24, 7, metal);
            // The lower half of each band lies on the chest, which is not part of the patch, so
            // its x is worked out from u alone: 0.14 gives 153.4 at the top and 156 at the bottom.
            ink.Paint(Form.Ribbon(Form.Line(110 + u * 310, 300, 114 + u * 300, 452), _ => 19), metal, new(5, 9, 4, 0));
        }
        for (int i = 0; i < 8; i++)
        {
            // Each tooth starts 2 higher than the last, because the lower edge of the lid rises
            // from y 226 on the left to 210 on the right. Every second tooth is 10 longer.
            float x = 86 + i * 44, y = 224 - i * 2;
            ink.Paint(Form.Blob(x, y - 6, x, y - 6, x + 18, y + 46 + i % 2 * 10, x + 18, y + 46 + i % 2 * 10, x + 38, y - 8, x + 38, y - 8),
                Palette.Bone, new(4.8f, 8, 3, 0));
        }
        // Positions 2 and 3, at x 200 and 246, stay empty to let the tongue through. The brackets
        // are needed: without them the pattern would mean not 2, or 3, and would let 3 pass.
        for (int i = 0; i < 7; i++)
            if (i is not (2 or 3))
            {
                float x = 108 + i * 46, y = 306;
                ink.Paint(Form.Blob(x, y, x, y, x + 16, y - 36, x + 16, y - 36, x + 34, y, x + 34, y), Palette.Bone, new(4.8f, 8, 3, 0));
            }
        b.Eye(ink, 196, 126, 31, wood, Palette.Ochre, -1, 0.28f, 14, true);
        b.Eye(ink, 294, 118, 40, wood, Palette.Ochre, 1, 0.28f, 14, true);
    }

    /// <summary>
    /// The pole, the crossbar and the straw come before the coat, which covers their inner ends.
    /// The head follows with its lit holes, and the hat comes last.
    /// </summary>
    public static void Scarecrow(Ink ink, Beast b)
    {
        Tone coat = b.Pick(Palette.Hex(0x5E6A4A), Palette.Hex(0x6A4A5A), Palette.Hex(0x8A5A34), Palette.Hex(0x44566E)),
            gourd = b.Other(Palette.Hex(0xDD8430), Palette.Hex(0xC7A23C), Palette.Hex(0xB8603A)), straw = Palette.Hex(0xDDB85C);
        ink.CastShadow(262, 470, 120, 20, 0.5f);
        ink.Paint(Form.Box(250, 380, 276, 470, 4), Palette.Walnut, new(5.5f, 10, 4, 0));
        ink.Paint(Form.Ribbon(Form.Line(40, 250, 262, 226, 486, 244), _ => 11), Palette.Walnut, new(5, 8, 3, 0));
        // Draws a bundle of seven stalks that points left, turned by the angle around its root.
        // The pose ends when the function returns.
        void Straw(float x, float y, float angle)
        {
            using var _ = ink.Posed(x, y, angle);
            // Stalks fan out from 5 apart at the root to 16 at the ends, and the outer ones are
            // shorter: the middle one reaches -62, the outermost -47.
            for (int i = -3; i <= 3; i++)
                ink.Paint(Form.Ribbon(Form.Line(0, i * 5, -34, i * 10, -62 + Math.Abs(i) * 5, i * 16), t => 6 * (1 - t * 0.8f)),
                    straw, new(4, 4, 2, 0));
        }
        // Angle 0 points out of the left sleeve and 180 out of the right one; -70 and -110 both
        // hang down, leaning a little to the left and to the right.
        Straw(66, 250, 0);
        Straw(462, 246, 180);
        Straw(226, 420, -70);
        Straw(300, 424, -110);
        ink.Paint(Form.Blob(60, 218, 60, 218, 180, 192, 262, 186, 350, 190, 470, 214, 470, 214, 476, 276, 476, 276, 370, 282, 356, 340, 372, 428,
            340, 404, 312, 434, 280, 404, 246, 436, 218, 404, 176, 424, 176, 340, 166, 288, 56, 284, 56, 284).Wobble(b.Variant, 3, 20), coat,
            new(6.5f, 28, 6, 0.6f));
        ink.Paint(Form.Ribbon(Form.Line(172, 330, 260, 346, 362, 330), _ => 10), Palette.ParchmentDark, new(5, 7, 3, 0));
        foreach (var (x, y, tone) in new[] { (200f, 264f, Palette.Brick), (318f, 380f, Palette.Denim), (410f, 240f, Palette.Ochre) })
        {
            ink.Paint(Form.Poly(x, y, x + 36, y - 4, x + 38, y + 30, x + 2, y + 34), tone, new(4.4f, 6, 2, 0));
            // Three stitches, 10 apart, cross the left edge of the patch from 5 outside it to 7
            // inside.
            for (int i = 0; i < 3; i++)
                ink.Stroke(Form.Line(x - 5, y + 6 + i * 10, x + 7, y + 6 + i * 10), 3.4f);
        }
        // A pumpkin with its own candle.
        var head = Form.Blob(142, 130, 152, 74, 196, 50, 262, 44, 330, 52, 374, 82, 380, 136, 350, 186, 262, 202, 174, 186);
        ink.Paint(head, gourd, new(6.5f, 28, 7, 0));
        // k places a rib between the left side and the right. The factors 60, 118 and 70 make it
        // bulge at the middle: -0.72 gives x 218.8, 177 and 211.6 on the way down.
        foreach (float k in new[] { -0.72f, -0.36f, 0.02f, 0.4f, 0.76f })
            ink.Stroke(Form.Line(262 + k * 60, 50, 262 + k * 118, 120, 262 + k * 70, 198), 5.5f, Palette.Fade(gourd.Dark, 0.95f), 0.5f, 0.5f);
        // Two eyes, a nose and a mouth, each as a flat list of x and y pairs, so every list needs
        // an even count.
        foreach (float[] hole in new float[][]
        {
            [188, 128, 206, 92, 230, 130], [256, 130, 288, 88, 316, 126], [232, 150, 242, 132, 254, 150],
            [176, 152, 214, 170, 232, 162, 250, 172, 280, 162, 302, 170, 340, 146, 312, 188, 262, 194, 206, 186]
        })
        {
            // The hole is first filled 4 larger in a dark colour, so that a rim is left when the
            // light goes over it.
            ink.Fill(Form.Poly(hole).Grow(4), Palette.Ink);
            // The mood shows only in the colour of the light, since this face has no b.Eye and no
            // b.Mouth.
            ink.Fill(Form.Poly(hole), b.Mood == Mood.Hurt ? Palette.Ember : Palette.Candle);
        }
        // The battered hat is drawn only for a beast without a hat; when b.Hat is set, this method
        // puts nothing on the head.
        if (b.Hat is null)
        {
            ink.Paint(Form.Blob(120, 72, 120, 72, 196, 52, 330, 46, 412, 66, 412, 66, 330, 78, 200, 84), Palette.Hex(0x5A4236), new(5.5f, 10, 4, 0));
            ink.Paint(Form.Blob(190, 62, 190, 62, 204, -4, 250, -30, 330, -20, 346, 0, 346, 0, 322, 16, 332, 56, 332, 56, 262, 70),
                Palette.Hex(0x6E5242),
                new(5.5f, 16, 5, 0.4f));
            ink.Paint(Form.Ribbon(Form.Line(192, 54, 262, 60, 330, 48), _ => 9), b.Pick(Palette.Brick, Palette.Ochre, Palette.Teal),
                new(4.6f, 6, 3, 0));
        }
    }

    /// <summary>A cauldron whose contents have been left alone for too long.</summary>
    public static void Soup(Ink ink, Beast b)
    {
        ink.CastShadow(262, 478, 200, 26, 0.55f);
        Tone soup = b.Pick(Palette.Hex(0xC9772E), Palette.Hex(0x8FA845), Palette.Hex(0x9C4A3C), Palette.Hex(0xC9A24E)), iron = Palette.Hex(0x4E4A58);
        // Arms of soup: one swings a ladle, one shakes a fist.
        ink.Paint(Form.Ribbon(Form.Line(380, 210, 446, 190, 470, 120, 440, 84), t => 27 - 8 * t), soup.Darker(0.2f), new(5.5f, 14, 4, 0));
        ink.Paint(Form.Oval(438, 76, 36, 32).Wobble(3, 5, 18), soup.Darker(0.1f), new(5.5f, 13, 4, 0));
        // The feet go in before the pot, which covers their upper part from y 430 on.
        foreach (float x in new[] { 150f, 366f })
            ink.Paint(Form.Blob(x - 26, 430, x - 26, 430, x + 26, 430, x + 26, 430, x + 18, 486, x + 18, 486, x - 18,
            486, x - 18, 486), iron.Darker(0.4f), new(5.5f, 12, 3, 0));
        // The head that rises from the pot.
        var head = Form.Blob(104, 250, 84, 170, 120, 84, 170, 60, 200, 88, 236, 40, 290, 34, 318, 72, 366, 78, 410, 150, 404, 250, 260, 284);
        ink.Paint(head, soup, new(6, 32, 8, 0.5f));
        ink.Fill(Form.Blob(128, 170, 140, 112, 172, 90, 160, 130, 146, 190), Palette.Fade(Palette.Cream, 0.5f));
        // The last value chooses the shape: 0 is a round slice with a ring in it, 1 a leaf and 2 a
        // bone.
        foreach (var (x, y, kind) in new[] { (330f, 118f, 0), (360f, 190f, 1), (262f, 74f, 2), (130f, 226f, 0) })
            if (kind == 0)
            {
                ink.Paint(Form.Oval(x, y, 22, 22), Palette.Pumpkin, new(4, 6, 2, 0));
                ink.Contour(Form.Oval(x, y, 11, 11), 3, Palette.Fade(Palette.Brick, 0.8f));
            }
            else if (kind == 1)
                ink.Paint(Form.Blob(x - 26, y, x, y - 16, x + 26, y + 4, x, y + 14), Palette.Leaf, new(4, 6, 2, 0));
            else
            {
                ink.Paint(Form.Ribbon(Form.Line(x - 6, y + 24, x + 4, y - 20, x - 6, y - 58), t => 9), Palette.Bone, new(4.4f, 5, 2, 0));
                // The knob of the bone is two ovals, 18 apart, around its upper end: for x 262
                // they lie at 245 and 263.
                foreach (int s in Sides)
                    ink.Paint(Form.Oval(x - 8 + s * 9, y - 62, 11, 10), Palette.Bone, new(4.4f, 5, 2, 0));
            }
        b.Eye(ink, 176, 158, 34, soup, Palette.Brick, -1, 0.3f, 18, true);
        b.Eye(ink, 264, 160, 42, soup, Palette.Brick, 1, 0.3f, 18, true);
        ink.Maw(Form.Blob(140, 216, 140, 216, 214, 226, 300, 210, 300, 210, 282, 262, 214, 276, 158, 262), 6, 4, 22);
        // The pot, and what runs over its rim.
        var pot = Form.Blob(74, 262, 74, 262, 446, 262, 446, 262, 470, 350, 420, 440, 260, 472, 100, 440, 50, 350);
        // Painted over the head and the maw, so that the creature appears to stand in the pot. The
        // rim follows and covers the upper edge.
        ink.Metal(pot, iron, new(6.5f, 34, 7, 0.6f));
        ink.Paint(Form.Blob(56, 246, 56, 246, 260, 268, 464, 246, 464, 246, 468, 286, 468, 286, 260, 310, 52, 286, 52, 286),
            iron.Lighter(0.2f), new(6, 12, 4, 0));
        // Each drip starts at y 250, above the rim, and ends at 296 + drop, so 60 reaches 356 and
        // 96 reaches 392. They must come after the pot and the rim to run down over them.
        foreach (var (x, drop) in new[] { (110f, 60f), (214f, 96f), (330f, 50f), (402f, 88f) })
            ink.Paint(Form.Blob(x - 30, 250, x + 30, 250, x + 22, 286, x + 16, 280 + drop, x, 296 + drop, x - 16, 280 + drop, x - 22, 286), soup,
                new(5, 10, 4, 0));
        foreach (float x in new[] { 84f, 436f })
            ink.Hoop(Form.Oval(x, 338, 26, 30), 16, 9, Palette.Brass);
        // The ladle everybody is looking for.
        using (ink.Posed(56, 196, -34))
        {
            // Handle and bowl are drawn upright around the hand at the origin; the pose tilts them
            // both.
            ink.Paint(Form.Box(-8, -120, 8, 92, 6), Palette.Silver, new(5, 7, 3, 0));
            ink.Metal(Form.Blob(-48, -118, -48, -118, 48, -118, 48, -118, 42, -168, 0, -186, -42, -168), Palette.Silver, new(5.5f, 14, 4, 0));
        }
        // The arm and its fist come after the ladle and end at the origin of its pose, near (56,
        // 204), so that the fist closes over the handle.
        ink.Paint(Form.Ribbon(Form.Line(120, 236, 76, 250, 56, 214), t => 26 - 5 * t), soup, new(5.5f, 13, 4, 0));
        ink.Paint(Form.Oval(56, 204, 31, 29).Wobble(5, 4, 16), soup, new(5.5f, 12, 4, 0));
    }
}
