/*
 * Paints cartoon creatures by sending a fixed sequence of shapes to an Ink canvas, one method to a
 * creature. The calls run from back to front, the ground shadow first, so a later shape covers an
 * earlier one and the order of statements is the depth of the picture. Coordinates are absolute,
 * with y growing downward and the feet near 470, except inside a Posed scope, which has its own
 * origin, turn and scale. The Beast supplies what varies: colours through Pick and Other, Variant
 * for outlines and props, Hat to decide on built-in headgear, and the eyes and mouths. The methods
 * share no state and can be called in any order.
 */
namespace VantorGames.Art.Monsters;

/// <summary>Those who live at the edge of the map, and those who were cast out of the sea.</summary>
internal static class Folk
{
    /// <summary>
    /// Built in three layers: the torch arm and legs, then the clothed body and head, then the
    /// weapon arm, which has to come last to pass in front of the body.
    /// </summary>
    public static void Goblin(Ink ink, Beast b)
    {
        // Both tones are chosen once and then darkened part by part, so arms, ears and head stay
        // in one colour family whichever entry comes up.
        Tone skin = b.Pick(Palette.Hex(0x8FA84E), Palette.Hex(0xB0944A), Palette.Hex(0x6F9A7C), Palette.Hex(0xA8785A)),
            cloth = b.Other(Palette.Leather, Palette.Hex(0x6E4A5E), Palette.Hex(0x4E5E74), Palette.Hex(0x7A3A32));
        ink.CastShadow(262, 470, 130, 20, 0.5f);
        ink.Limb(skin.Darker(0.25f), 22, 16, 3, 200, 280, 140, 290, 108, 244);
        ink.Fist(102, 234, 32, skin.Darker(0.2f), 50);
        // Inside this scope 0, 0 means 100, 226 on the canvas and everything is tilted by 24
        // degrees, so handle and flames lean as one piece. Leaving the scope restores the canvas
        // for the legs.
        using (ink.Posed(100, 226, -24))
        {
            ink.Paint(Form.Box(-7, -40, 7, 60, 4), Palette.Walnut, new(4.6f, 6, 3, 0));
            ink.Flames(0, -34, 50, 74);
        }
        ink.Limb(cloth.Darker(0.35f), 26, 20, 2, 226, 380, 208, 420, 210, 450);
        ink.Boot(216, 470, 42, Palette.Bog);
        ink.Limb(cloth.Darker(0.1f), 28, 20, 2, 294, 380, 312, 420, 310, 452);
        ink.Boot(322, 470, 46, Palette.Bog);
        // Variant feeds the wobble, so the outline of the body depends on the variant while its
        // place does not; the belt and buckle at fixed coordinates still fit.
        ink.Paint(Form.Blob(188, 272, 230, 246, 296, 246, 336, 276, 344, 344, 334, 400, 310, 424, 280, 400, 250, 430, 224, 402, 196, 414, 186, 350)
            .Wobble(b.Variant, 3, 18), cloth, new(6, 24, 6, 0.5f));
        ink.Paint(Form.Ribbon(Form.Line(188, 346, 262, 362, 340, 344), _ => 10), Palette.Walnut, new(5, 7, 3, 0));
        ink.Paint(Form.Box(232, 340, 266, 378, 5), Palette.Brass, new(4.6f, 7, 3, 0));
        // Three claws hang from the belt, each 14 to the right, 3 lower and 6 degrees further
        // round than the last: 290, 372 upright, then 304, 375 and 318, 378.
        for (int i = 0; i < 3; i++)
            using (ink.Posed(290 + i * 14, 372 + i * 3, i * 6))
                ink.Paint(Form.Blob(-6, -4, 6, -4, 4, 18, 0, 26, 0, 26, -5, 16), Palette.Bone, new(3.8f, 4, 2, 0));
        // The ears mirror around x 250: sides of -1 and 1 put the roots at 166 and 334 and the
        // tips at 38 and 462. They come before the head, whose outline covers the roots, and the
        // left one is darker because it is the far one.
        foreach (int side in Sides)
            ink.Paint(Form.Blob(250 + side * 84, 150, 250 + side * 84, 150, 250 + side * 150, 110, 250 + side * 212, 108, 250 + side * 212, 108,
                250 + side * 178, 156, 250 + side * 180, 170, 250 + side * 180, 170, 250 + side * 130, 188, 250 + side * 84, 196),
                skin.Darker(side < 0 ? 0.2f : 0), new(5.5f, 12, 4, 0.3f));
        ink.Paint(Form.Blob(134, 160, 150, 110, 206, 82, 282, 84, 334, 116, 344, 172, 306, 222, 236, 250, 176, 230), skin, new(6.5f, 26, 7, 0.5f));
        // The far eye has radius 25 and the near one 33, which gives the head its three-quarter
        // turn. Both must follow the head shape, or it would cover them.
        b.Eye(ink, 184, 160, 25, skin, Palette.Brick, -1, 0.26f, 10);
        b.Eye(ink, 264, 158, 33, skin, Palette.Brick, 1, 0.26f, 10);
        ink.Paint(Form.Blob(210, 162, 226, 166, 226, 194, 186, 216, 144, 212, 160, 194), skin.Toward(Palette.Brick, 0.16f), new(5.2f, 10, 5, 0));
        b.Mouth(ink, Form.Blob(186, 218, 186, 218, 240, 222, 300, 200, 300, 200, 276, 232, 230, 242), 3, 2, 11);
        // The pot with its rim and handle takes up the crown of the head, so it is drawn only when
        // the beast has no Hat to put there.
        if (b.Hat is null)
        {
            // somebody's stew pot
            ink.Metal(Form.Blob(150, 118, 150, 118, 158, 50, 200, 26, 282, 24, 326, 46, 336, 110, 336, 110, 240, 96), Palette.Hex(0x6E6E78),
                new(6, 20, 6, 0.4f));
            ink.Paint(Form.Ribbon(Form.Line(140, 120, 240, 98, 346, 112), _ => 9), Palette.Iron, new(5, 6, 3, 0));
            ink.Paint(Form.Ribbon(Form.Line(330, 66, 400, 52, 432, 66), t => 9 + 3 * t), Palette.Leather, new(5, 6, 3, 0));
        }
        ink.Limb(skin, 24, 17, 4, 328, 284, 386, 326, 380, 360);
        using (ink.Posed(380, 366, 20))
            WeaponIcon.InHand(ink, b.Pick(WeaponKind.Sword, WeaponKind.Axe, WeaponKind.Mace), 3 + b.Variant * 7 % 40, 0.66f);
        // Painted after the weapon and almost on its origin at 380, 366, so the fingers close over
        // the grip.
        ink.Fist(380, 362, 33, skin, 24);
    }

    /// <summary>
    /// The dress, shawl, hair and face are stacked first, and the broom and both arms go on top,
    /// because the hands are held in front of the body.
    /// </summary>
    public static void Hag(Ink ink, Beast b)
    {
        Tone skin = b.Pick(Palette.Hex(0xB7B07A), Palette.Hex(0xC99E84), Palette.Hex(0x94A89A)),
            dress = b.Other(Palette.Hex(0x5B456E), Palette.Hex(0x3E4A5E), Palette.Hex(0x6A3C44), Palette.Hex(0x44583E)),
            hair = b.Pick(Palette.Linen, Palette.Hex(0x9A5A34), Palette.Slate);
        ink.CastShadow(268, 470, 160, 22, 0.55f);
        ink.Paint(Form.Blob(196, 220, 250, 176, 330, 186, 376, 250, 398, 360, 430, 466, 430, 466, 300, 476, 130, 466, 130, 466, 170, 340), dress,
            new(6.5f, 36, 7, 0.6f));
        // The folds run between the left and right edge lines of the dress. They must sit between
        // the dress and the linen apron, which hides the folds that pass behind it.
        ink.Strands(Form.Line(200, 300, 176, 400, 150, 460), Form.Line(366, 290, 390, 400, 414, 460), 9, 8, Palette.Fade(dress.Dark, 0.8f));
        ink.Paint(Form.Blob(196, 300, 196, 300, 290, 320, 300, 440, 300, 440, 186, 446, 186, 446), Palette.Linen, new(5, 12, 4, 0));
        ink.Fill(Form.Oval(240, 390, 20, 14), Palette.Fade(Palette.Fel, 0.8f));
        // a shawl
        ink.Paint(Form.Blob(180, 226, 230, 190, 330, 190, 386, 250, 372, 290, 300, 300, 214, 290).Tufts(b.Variant, 30, 12, 0, 0.7f, p => p.Y > 260),
            b.Pick(Palette.Brick, Palette.Moss, Palette.Denim), new(5.5f, 16, 5, 0.4f));
        // Variant + 1 keeps the hair from being tufted with the same number as the shawl. It is
        // painted before the face, which overlaps its left side.
        ink.Paint(Form.Blob(262, 70, 320, 80, 360, 140, 352, 230, 330, 260, 300, 220, 280, 160).Tufts(b.Variant + 1, 34, 14, 0.2f, 0.6f), hair,
            new(5.5f, 14, 4, 0.4f));
        ink.Paint(Form.Blob(146, 150, 158, 104, 210, 76, 270, 90, 300, 140, 286, 196, 236, 236, 190, 250, 162, 226, 158, 190), skin,
            new(6, 22, 6, 0.5f));
        b.Eye(ink, 178, 144, 16, skin, Palette.Leaf, -1, 0.34f, 8);
        b.Eye(ink, 236, 140, 23, skin, Palette.Leaf, 1, 0.34f, 8);
        ink.Maw(Form.Blob(170, 206, 170, 206, 210, 210, 262, 192, 262, 192, 240, 218, 200, 226), 1, 1, 10);
        // The nose runs out to x 84, well beyond the face edge at about 146, and it crosses the
        // mouth, so it has to follow both.
        ink.Paint(Form.Blob(196, 140, 212, 144, 208, 176, 176, 196, 110, 198, 92, 222, 92, 222, 84, 188, 120, 166, 166, 160),
            skin.Toward(Palette.Brick, 0.14f), new(5.5f, 12, 5, 0));
        ink.Paint(Form.Oval(130, 168, 9, 8), skin.Toward(Palette.Brick, 0.4f), new(4, 4, 2, 0));
        // Brim, cone and band are one hat, painted in that order so that the band covers the seam;
        // a beast with a Hat of its own skips all three.
        if (b.Hat is null)
        {
            ink.Paint(Form.Blob(84, 104, 84, 104, 190, 84, 320, 92, 376, 120, 376, 120, 280, 118, 180, 112), Palette.Hex(0x3E3446), new(6, 12, 4, 0));
            ink.Paint(Form.Blob(154, 96, 154, 96, 200, 20, 270, -20, 350, -14, 350, -14, 300, 20, 306, 104, 306, 104, 230, 96), Palette.Hex(0x4A4054),
                new(6, 18, 6, 0.5f));
            ink.Paint(Form.Ribbon(Form.Line(158, 92, 230, 86, 306, 98), _ => 9), b.Other(Palette.Ochre, Palette.Fel, Palette.Rose),
                new(4.6f, 6, 3, 0));
        }
        // The broom is drawn around 110, 330. A point 40 up the tilted stick lands near y 291,
        // which is where the fist is painted afterwards, so moving one means moving the other.
        using (ink.Posed(110, 330, -10))
        {
            ink.Paint(Form.Box(-8, -170, 8, 60, 4), Palette.Walnut, new(5, 7, 3, 0));
            ink.Paint(Form.Blob(-14, 50, -14, 50, 14, 50, 14, 50, 44, 140, 44, 140, 0, 130, -44, 140, -44, 140), Palette.Hex(0xD2A653),
                new(5.5f, 12, 4, 0.4f));
            // Five bristle lines fan out from the binding: they start at x -8 to 8 in steps of 4
            // and end at -30 to 30 in steps of 15.
            for (int i = -2; i <= 2; i++)
                ink.Stroke(Form.Line(i * 4, 62, i * 15, 132), 3.6f, Palette.Fade(Palette.Bog, 0.7f));
        }
        ink.Limb(dress.Darker(0.1f), 28, 20, 3, 200, 254, 150, 290, 122, 288);
        ink.Fist(112, 290, 30, skin, 60);
        ink.Limb(dress, 32, 22, 3, 366, 250, 420, 260, 432, 200);
        ink.Hand(434, 184, 38, skin, 96, Palette.Soot);
        // The glowing ball floats above the open hand; the cream spot is set 6 left and 6 up from
        // its centre so that it reads as a highlight.
        ink.Fill(Form.Oval(446, 120, 26, 26), Palette.Fade(Palette.Fel, 0.9f));
        ink.Fill(Form.Oval(440, 114, 12, 11), Palette.Cream);
    }

    /// <summary>
    /// The far arm and the legs go under the big body shape, then come belly fur, horns and face,
    /// and the raised arm is painted last, over the body's right edge.
    /// </summary>
    public static void Yeti(Ink ink, Beast b)
    {
        Tone fur = b.Pick(Palette.Hex(0xE8E6E0), Palette.Hex(0xC9D8E2), Palette.Hex(0xC08A5A), Palette.Hex(0xB4A0C4)),
            skin = b.Other(Palette.Hex(0x6E88A8), Palette.Hex(0xA8746A), Palette.Hex(0x7E7A8C));
        ink.CastShadow(262, 470, 200, 28, 0.55f);
        // The ribbon narrows from 46 at the shoulder to 38 at the wrist, as t runs from 0 to 1
        // along the line.
        ink.Paint(Form.Ribbon(Form.Line(150, 220, 84, 270, 80, 350), t => 46 - 8 * t).Tufts(b.Variant, 34, 12, -0.2f, 0.6f), fur.Darker(0.25f),
            new(6, 16, 5, 0.3f));
        ink.Hand(80, 384, 46, skin.Darker(0.2f), -78);
        // One body of code draws both legs; the left is darkened by 0.25 as the far one. The paw
        // is shifted 14 to the right of the leg so that the toes point the way the figure faces.
        foreach (var (x, dark) in new[] { (200f, 0.25f), (330f, 0f) })
        {
            ink.Paint(Form.Blob(x - 50, 380, x + 50, 380, x + 54, 440, x, 456, x - 56, 440).Tufts(b.Variant + 3, 30, 10, 0, 0.7f),
                fur.Darker(dark), new(6, 16, 5, 0));
            ink.Paw(x + 14, 472, 66, skin.Darker(dark));
        }
        ink.Paint(Form.Blob(120, 230, 160, 120, 250, 70, 340, 110, 400, 220, 400, 340, 350, 410, 250, 424, 160, 400, 122, 320)
            .Tufts(b.Variant + 4, 50, 20, 0.1f, 0.6f), fur, new(6.5f, 38, 8, 0.5f));
        // Scatters fur strokes along a spiral around 270, 300: the angle grows by 2.4 radians a
        // step and the distance from 60 to 152.4, with the height flattened to 0.8. Points at y
        // 240 or above are dropped to leave the head area bare; step 10, for instance, lands near
        // y 225 and is skipped.
        for (int i = 0; i < 22; i++)
        {
            float a = i * 2.4f, d = 60 + i * 4.4f, x = 270 + MathF.Cos(a) * d, y = 300 + MathF.Sin(a) * d * 0.8f;
            if (y > 240)
                ink.AddStroke(Form.Line(x, y - 12, x + 5, y + 4, x - 3, y + 20), 6);
        }
        // The loop only collects strokes; this call gives them their colour and paints them
        // together. It belongs before the horns and face, otherwise the fur would lie over them.
        ink.FlushStrokes(Palette.Fade(fur.Dark, 0.7f));
        foreach (int side in Sides)
            ink.Horn(Form.Line(244 + side * 66, 96, 244 + side * 112, 80, 244 + side * 124, 34, 244 + side * 96, 8),
                side < 0 ? 18 : 22, Palette.Bone, 4);
        ink.Paint(Form.Blob(140, 176, 156, 128, 220, 106, 290, 116, 320, 160, 306, 220, 240, 250, 172, 236), skin, new(6, 20, 6, 0.4f));
        b.Eye(ink, 196, 158, 22, skin, Palette.Arcane, -1, 0.24f, 10);
        b.Eye(ink, 266, 154, 29, skin, Palette.Arcane, 1, 0.24f, 10);
        ink.Paint(Form.Blob(206, 176, 226, 170, 240, 186, 222, 198, 202, 192), skin.Darker(0.3f), new(4.6f, 6, 3, 0));
        b.Mouth(ink, Form.Blob(170, 202, 170, 202, 220, 210, 290, 194, 290, 194, 266, 230, 220, 238, 186, 226), 4, 3, 14);
        ink.Paint(Form.Blob(340, 206, 384, 214, 408, 190, 408, 140, 482, 140, 500, 220, 470, 288, 396, 296, 346, 270)
            .Tufts(b.Variant + 5, 34, 12, 0.2f, 0.5f), fur, new(6, 16, 5, 0.3f));
        ink.Fist(444, 136, 48, skin, 100);
        // The wobble takes a constant 3 rather than Variant, so the snowball has the same outline
        // for all variants.
        ink.Paint(Form.Oval(440, 84, 40, 38).Wobble(3, 4, 18), Palette.Hex(0xF4F4EE), new(6, 14, 5, 0)); // a snowball with somebody's name on it
    }

    /// <summary>
    /// The far claw is painted before the shell and the near one after it, which places one behind
    /// the body and the other in front.
    /// </summary>
    public static void Crab(Ink ink, Beast b)
    {
        // The belly is mixed halfway from the shell colour to linen, so it follows whichever shell
        // was picked.
        Tone shell = b.Pick(Palette.Hex(0xC9573C), Palette.Hex(0x4E86A0), Palette.Hex(0xC79A44), Palette.Hex(0x8A5A8E)),
            belly = shell.Toward(Palette.Linen, 0.5f);
        ink.CastShadow(262, 470, 210, 26, 0.55f);
        // Draws three pairs of legs mirrored around x 262. With each pair the knee moves 22
        // outward and 20 down while the foot rises by 12, from 462 to 450 to 438; each leg thins
        // from 14 to 2.8.
        for (int i = 0; i < 3; i++)
            foreach (int side in Sides)
                ink.Paint(Form.Ribbon(Form.Line(262 + side * 110, 380, 262 + side * (180 + i * 22), 346 + i * 20, 262 + side * (176 + i * 30),
                    462 - i * 12).Resample(14), t => 14 * (1 - t * 0.8f)), shell.Darker(side < 0 ? 0.35f : 0.1f), new(5, 7, 3, 0));
        // Draws a claw around its own origin at x, y. The side must be -1 or 1, since it both
        // flips the shape through a negative horizontal scale and reverses the 8 degree tilt: side
        // -1 at size 0.9 scales by -0.9 and 0.9. The pose lasts until the function returns, so the
        // spots are flipped along with the claw.
        void Claw(float x, float y, int side, float size, float dark)
        {
            using var _ = ink.Posed(x, y, side * -8, side * size, size);
            ink.Paint(Form.Blob(-30, 20, 10, 50, 70, 30, 96, -30, 84, -96, 84, -96, 56, -50, 40, -44, 40, -44, 20, -70, 28, -130, 28, -130, -30, -90,
                -52, -30), shell.Darker(dark), new(6, 22, 6, 0.5f));
            for (int i = 0; i < 3; i++)
                ink.Fill(Form.Oval(-10 + i * 24, -10 + i * 8, 8, 7), Palette.Fade(belly.Base, 0.6f));
        }
        ink.Limb(shell.Darker(0.25f), 24, 20, 3, 150, 320, 90, 300, 84, 240);
        Claw(80, 206, -1, 0.9f, 0.2f);
        ink.Paint(Form.Blob(72, 330, 110, 250, 200, 210, 330, 208, 420, 250, 452, 330, 420, 400, 330, 440, 190, 440, 100, 400), shell,
            new(6.5f, 38, 8, 0.6f));
        ink.Paint(Form.Blob(106, 358, 190, 384, 330, 382, 420, 352, 396, 406, 320, 434, 200, 434, 126, 404), belly, new(5, 16, 4, 0));
        foreach (var (x, y, r) in new[] { (300f, 240f, 14f), (350f, 262f, 18f), (396f, 300f, 12f), (246f, 236f, 9f) })
            ink.Paint(Form.Oval(x, y, r, r * 0.8f), shell.Lighter(0.25f), new(4.4f, 6, 3, 0));
        // Each stalk stops at y 190 and the eye is centred at 162, so radii of 31 and 39 reach
        // down to 193 and 201 and cover the stalk's end. A smaller radius would leave a gap.
        foreach (var (x, r, side) in new[] { (196f, 31f, -1), (292f, 39f, 1) })
        {
            ink.Limb(shell.Lighter(0.1f), 13, 13, 0, x, 250, x - 4, 190);
            b.Eye(ink, x - 4, 162, r, shell, Palette.Leaf, side, 0.28f);
        }
        b.Mouth(ink, Form.Blob(160, 306, 160, 306, 240, 324, 340, 300, 340, 300, 306, 352, 240, 368, 190, 348), 5, 4, 16);
        ink.Limb(shell, 28, 22, 3, 390, 310, 446, 290, 440, 220);
        Claw(440, 180, 1, 1.16f, 0);
        // The hat needs both a free head and an even Variant, so odd variants go bareheaded even
        // when Hat is null.
        if (b.Hat is null && b.Variant % 2 == 0)
        {
            ink.Paint(Form.Blob(330, 190, 330, 190, 350, 120, 410, 116, 424, 196, 424, 196), Palette.Hex(0x3E3A46), new(5.5f, 12, 4, 0));
            ink.Paint(Form.Ribbon(Form.Line(300, 204, 376, 194, 452, 210), _ => 8), Palette.Hex(0x3E3A46), new(5, 6, 3, 0));
            GameIcon.On(ink, Sign.Raid, 382, 156, 44);
        }
    }

    /// <summary>
    /// The shell doubles as a house: chimney, door and window are laid on it after the rings, and
    /// the neck follows so that it passes in front.
    /// </summary>
    public static void Snail(Ink ink, Beast b)
    {
        Tone skin = b.Pick(Palette.Hex(0xC9A46A), Palette.Hex(0x9AA86A), Palette.Hex(0xA88CA0)),
            shell = b.Other(Palette.Hex(0xB5653C), Palette.Hex(0x5E7A9A), Palette.Hex(0x8A9A44), Palette.Hex(0xA04E62));
        ink.CastShadow(270, 470, 210, 24, 0.5f);
        ink.Paint(Form.Blob(36, 440, 60, 410, 110, 400, 200, 420, 330, 410, 440, 420, 500, 462, 500, 462, 300, 474, 80, 472), skin,
            new(6, 20, 6, 0.4f));
        var spiral = Form.Oval(312, 290, 152, 146);
        ink.Paint(spiral.Wobble(b.Variant, 4, 40), shell, new(6.5f, 40, 9, 0.6f));
        // The coil is suggested by three nested ovals, not a true spiral. The radii shrink from
        // 112 by 106 to 76 by 72 and 40 by 38, the centre drifts right and down, and the line
        // thins from 9 to 7 to 5. A fourth pass would give a width of only 4 and be barely
        // visible.
        for (int i = 0; i < 3; i++)
            ink.Contour(Form.Oval(312 + i * 9, 296 + i * 8, 112 - i * 36, 106 - i * 34), 9 - i * 2, Palette.Fade(shell.Dark, 0.95f));
        ink.Paint(Form.Box(270, 60, 300, 158, 3), Palette.Hex(0x9C6A50), new(5.5f, 9, 4, 0));
        ink.Paint(Form.Box(262, 50, 308, 74, 4), Palette.Hex(0xB07C5E), new(5, 7, 3, 0));
        ink.Paint(Form.Blob(330, 330, 330, 330, 330, 270, 354, 250, 378, 270, 378, 330, 378, 330), Palette.Walnut, new(5.5f, 9, 4, 0));
        ink.Fill(Form.Oval(368, 300, 4, 4), Palette.Gold);
        // The lit window is a disc of radius 30, and the two strokes cross at its centre and span
        // its full width, so all three have to move together.
        ink.Paint(Form.Oval(262, 250, 30, 30), Palette.Candle, new(5.5f, 0, 0, 0));
        ink.Stroke(Form.Line(232, 250, 292, 250), 5, null, 1, 1);
        ink.Stroke(Form.Line(262, 220, 262, 280), 5, null, 1, 1);
        ink.Limb(skin, 48, 50, 4, 130, 440, 96, 380, 118, 310);
        // The middle joint is halfway between the stalk's foot and the eye, 79 for the left one,
        // which bends the stalk evenly. It ends 16 below the eye's centre, inside both radii, so
        // the eye hides the tip.
        foreach (var (x, ex, ey, r, side) in new[] { (92f, 66f, 190f, 25f, -1), (144f, 168f, 176f, 32f, 1) })
        {
            ink.Limb(skin, 14, 12, 0, x, 290, (x + ex) / 2, 240, ex, ey + 16);
            b.Eye(ink, ex, ey, r, skin, Palette.Brick, side, 0.34f, 8);
        }
        b.Mouth(ink, Form.Blob(70, 316, 70, 316, 110, 326, 160, 308, 160, 308, 144, 344, 106, 352), 3, 2, 11);
    }

    /// <summary>
    /// The body is finished, gears included, before the neck and head are set on it, and the arm
    /// with the mace closes the sequence.
    /// </summary>
    public static void Clockwork(Ink ink, Beast b)
    {
        Tone metal = b.Pick(Palette.Hex(0xB98A4A), Palette.Hex(0x8E9AA0), Palette.Hex(0xA86A50), Palette.Hex(0x6E8A84)), dark = Palette.Hex(0x4A4650);
        ink.CastShadow(262, 470, 170, 24, 0.55f);
        ink.Paint(Form.Ribbon(Form.Line(160, 240, 92, 250, 74, 320), _ => 14), dark, new(5.5f, 8, 4, 0));
        ink.Hoop(Form.Oval(70, 346, 32, 34), 20, 11, metal.Base);
        foreach (var (x, d) in new[] { (206f, 0.3f), (320f, 0f) })
        {
            ink.Paint(Form.Box(x - 13, 380, x + 13, 440, 4), dark, new(5, 8, 3, 0));
            ink.Metal(Form.Blob(x - 60, 470, x - 60, 470, x - 52, 436, x + 30, 428, x + 42, 470, x + 42, 470), metal.Darker(d), new(6, 14, 5, 0));
        }
        ink.Metal(Form.Blob(150, 200, 150, 200, 370, 192, 370, 192, 388, 300, 364, 394, 364, 394, 164, 398, 164, 398, 136, 300), metal,
            new(6.5f, 38, 8, 0.5f));
        // Four rows of rivets sit at y 220, 272, 324 and 376. The two middle rows move 12 outward,
        // to 154 and 368, to follow the bulge of the body; the test against 200 only tells left
        // from right.
        for (int i = 0; i < 4; i++)
            foreach (float x in new[] { 166f, 356f })
                ink.Rivet(x + (i is 1 or 2 ? (x > 200 ? 12 : -12) : 0), 220 + i * 52, 8, metal.Lighter(0.3f));
        ink.Paint(Form.Oval(256, 300, 62, 60), Palette.Hex(0x2A2230), new(6, 0, 0, 0));
        // Clips the gears to an oval 4 smaller each way than the dark opening, so that teeth
        // reaching past the edge are cut off and a dark rim remains.
        using (ink.Within(Form.Oval(256, 300, 58, 56)))
            foreach (var (x, y, r, tone) in new[]
            {
            (236f, 290f, 34f, Palette.Brass), (286f, 320f, 28f, Palette.Steel), (280f, 268f, 18f, Palette.Bronze)
        })
            {
                // Eight teeth at 45 degree steps complete the circle, and adding r to the angle
                // turns each gear differently. A tooth stands 7 beyond the radius and reaches 6
                // inside it, where the disc painted next hides its root.
                for (int i = 0; i < 8; i++)
                    using (ink.Posed(x, y, i * 45 + r))
                        ink.Paint(Form.Box(-6, -r - 7, 6, -r + 6, 1), tone, new(3.4f, 0, 0, 0));
                ink.Paint(Form.Oval(x, y, r, r), tone, new(4, 7, 3, 0));
                ink.Fill(Form.Oval(x, y, r * 0.3f, r * 0.3f), Palette.Ink);
            }
        using (ink.Posed(410, 270))
        {
            ink.Paint(Form.Box(-24, -9, 30, 9, 3), dark, new(5, 6, 3, 0));
            foreach (int s in Sides)
                ink.Hoop(Form.Oval(48, s * 30, 22, 26), 18, 10, Palette.Brass);
        }
        // The neck overlaps the top of the body and is itself overlapped by the head, so it must
        // come between the two.
        ink.Paint(Form.Box(236, 160, 284, 204, 4), dark, new(5.5f, 8, 3, 0));
        ink.Metal(Form.Blob(152, 70, 152, 70, 262, 52, 350, 66, 350, 66, 360, 168, 360, 168, 256, 180, 146, 172, 146, 172), metal,
            new(6.5f, 26, 7, 0.4f));
        ink.Paint(Form.Box(244, 6, 254, 58, 2), dark, new(4.6f, 5, 2, 0));
        ink.Paint(Form.Oval(249, 4, 15, 15), b.Other(Palette.Brick, Palette.Fel, Palette.Arcane), new(5, 7, 4, 0));
        b.Eye(ink, 202, 106, 27, metal, Palette.Ember, -1, 0.2f, 6);
        b.Eye(ink, 288, 102, 35, metal, Palette.Ember, 1, 0.2f, 6);
        ink.Paint(Form.Box(176, 142, 326, 166, 6), Palette.Hex(0x2A2230), new(5, 0, 0, 0));
        for (int i = 0; i < 7; i++)
            ink.Stroke(Form.Line(194 + i * 19, 144, 194 + i * 19, 164), 5, metal.Base, 1, 1);
        ink.Paint(Form.Ribbon(Form.Line(370, 230, 438, 250, 436, 330), _ => 15), dark, new(5.5f, 8, 4, 0));
        // The remainder applies to Variant * 10 before 22 is added, so variants of zero or more
        // give just 22, 32, 42, 52 or 62: variant 7 makes 70 % 50 = 20 and thus 42.
        using (ink.Posed(436, 336, 12))
            WeaponIcon.InHand(ink, WeaponKind.Mace, 22 + b.Variant * 10 % 50, 0.7f);
        ink.Fist(436, 336, 36, metal, 20);
    }

    /// <summary>
    /// Wings, feet and ears are painted first so that the round body covers the places where they
    /// join.
    /// </summary>
    public static void Bat(Ink ink, Beast b)
    {
        Tone fur = b.Pick(Palette.Hex(0x6A4E74), Palette.Hex(0x7A5540), Palette.Hex(0x4A5670), Palette.Hex(0x8A4446)), wing = fur.Darker(0.4f);
        ink.CastShadow(262, 474, 120, 16, 0.35f);
        // One Wing drawing serves both sides: a horizontal scale of -0.86 against a vertical 0.86
        // mirrors it for the left, which is also darker as the far wing.
        using (ink.Posed(176, 280, 0, -0.86f, 0.86f))
            ink.Wing(wing.Darker(0.15f), 220, 4);
        using (ink.Posed(350, 280, 0, 0.86f))
            ink.Wing(wing, 220, 4);
        foreach (var (x, d) in new[] { (226f, 0.2f), (306f, 0f) })
            ink.Paw(x + 12, 452, 38, fur.Darker(0.3f + d), Palette.Bone);
        foreach (int side in Sides)
        {
            ink.Paint(Form.Blob(262 + side * 40, 170, 262 + side * 40, 170, 262 + side * 60, 60, 262 + side * 96, 36, 262 + side * 96, 36,
                262 + side * 124, 130, 262 + side * 112, 200), fur.Darker(side < 0 ? 0.2f : 0), new(6, 14, 5, 0));
            ink.Fill(Form.Blob(262 + side * 60, 160, 262 + side * 74, 90, 262 + side * 92, 70, 262 + side * 104, 140),
                Palette.Fade(Palette.Rose, 0.55f));
        }
        ink.Paint(Form.Oval(262, 292, 128, 144).Tufts(b.Variant, 44, 18, 0, 0.7f), fur, new(6.5f, 36, 8, 0.5f));
        ink.Fill(Form.Blob(190, 350, 250, 330, 320, 344, 330, 400, 262, 426, 200, 404), Palette.Fade(fur.Light, 0.45f));
        b.Eye(ink, 212, 238, 33, fur, Palette.Ochre, -1, 0.26f, 12);
        b.Eye(ink, 302, 234, 42, fur, Palette.Ochre, 1, 0.26f, 12);
        ink.Paint(Form.Blob(230, 262, 250, 254, 268, 268, 250, 284, 232, 280), fur.Darker(0.5f), new(4.6f, 5, 3, 0));
        b.Mouth(ink, Form.Blob(176, 300, 176, 300, 250, 314, 350, 290, 350, 290, 316, 340, 250, 354, 204, 336), 2, 0, 26);
        // The bow tie depends on an even Variant alone, without asking about Hat, as it sits below
        // the face. The knot comes last to cover the point at x 256 where both loops meet.
        if (b.Variant % 2 == 0)
        {
            foreach (int s in Sides)
                ink.Paint(Form.Blob(256, 398, 256, 398, 256 + s * 46, 376, 256 + s * 46, 376, 256 + s * 46, 424, 256 + s * 46, 424),
                    Palette.Brick, new(5, 9, 3, 0));
            ink.Paint(Form.Oval(256, 400, 11, 13), Palette.Brick, new(4.6f, 5, 3, 0));
        }
    }

    /// <summary>
    /// Four arms go down before the head and two after it, so the creature seems to reach both
    /// behind and in front of itself.
    /// </summary>
    public static void Kraken(Ink ink, Beast b)
    {
        Tone skin = b.Pick(Palette.Hex(0xB05A78), Palette.Hex(0x5A7AA8), Palette.Hex(0x8A9A50), Palette.Hex(0xC07A44)),
            cup = skin.Toward(Palette.Linen, 0.55f);
        ink.CastShadow(262, 470, 210, 24, 0.5f);
        // The joints are read as x, y pairs, so pass an even count, starting at the body: the
        // ribbon tapers from the full width there to 18 percent at the tip.
        void Arm(float width, float dark, params float[] joints)
        {
            var line = Form.Line(joints).Resample(30);
            ink.Paint(Form.Ribbon(line, t => width * (1 - t * 0.82f)), skin.Darker(dark), new(5.5f, width * 0.4f, 5, 0.3f));
            // Suckers run from 2/13 to 12/13 of the arm, leaving root and tip free. The radius
            // repeats the ribbon's 0.82 taper, so change both together; at width 30 it falls from
            // about 8.9 to 2.5. Posing at the arm's own angle and shifting by 1.3 radii keeps them
            // along one edge.
            for (int i = 2; i < 13; i++)
            {
                var (p, a) = line.Along(i / 13f);
                float r = width * (1 - i / 13f * 0.82f) * 0.34f;
                using (ink.Posed(p.X, p.Y, a))
                    ink.Paint(Form.Oval(0, r * 1.3f, r, r * 0.8f), cup, new(2.8f, 2, 0, 0));
            }
        }
        Arm(30, 0.3f, 190, 330, 100, 320, 50, 220, 90, 150, 50, 110);
        Arm(30, 0.25f, 340, 330, 430, 320, 470, 220, 430, 160, 476, 130);
        Arm(34, 0.15f, 200, 370, 120, 420, 50, 400, 20, 450);
        Arm(34, 0.1f, 330, 370, 400, 420, 470, 396, 500, 452);
        ink.Paint(Form.Blob(146, 300, 130, 190, 176, 90, 262, 50, 350, 90, 396, 190, 380, 300, 340, 370, 262, 390, 186, 370), skin,
            new(6.5f, 40, 9, 0.6f));
        foreach (var (x, y, r) in new[] { (320f, 110f, 17f), (356f, 160f, 12f), (286f, 84f, 10f), (190f, 130f, 9f), (364f, 210f, 15f) })
            ink.Fill(Form.Oval(x, y, r, r * 0.84f), Palette.Fade(skin.Dark, 0.5f));
        b.Eye(ink, 206, 226, 31, skin, Palette.Ochre, -1, 0.3f, 10, true);
        b.Eye(ink, 300, 222, 40, skin, Palette.Ochre, 1, 0.3f, 10, true);
        b.Mouth(ink, Form.Blob(196, 290, 196, 290, 250, 304, 330, 284, 330, 284, 304, 330, 250, 344), 4, 2, 14);
        Arm(36, 0, 230, 370, 190, 440, 110, 450, 100, 400, 130, 390);
        Arm(38, 0, 300, 370, 340, 446, 420, 446, 426, 396, 396, 388);
        // The cap appears only on even variants without a Hat; the sign is painted after the cap
        // and its band so that it stays readable.
        if (b.Hat is null && b.Variant % 2 == 0)
        {
            ink.Paint(Form.Blob(180, 96, 180, 96, 196, 30, 262, 10, 330, 30, 350, 96, 350, 96, 262, 76), Palette.Hex(0x2F3E5E), new(6, 16, 5, 0));
            ink.Paint(Form.Ribbon(Form.Line(160, 100, 262, 74, 372, 98), _ => 11), Palette.Cream, new(5, 6, 3, 0));
            GameIcon.On(ink, Sign.Honour, 258, 48, 46);
        }
    }
}
