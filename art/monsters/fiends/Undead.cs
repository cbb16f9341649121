/*
 * Paints a skeleton, a zombie, a ghost and a mummy, one method for each, and a skull that can also
 * be called by itself. Skeleton is put together from LongBone, Skull and Helmet, while Mummy has
 * two local functions that paint a form and wind bandages over it. Work goes from back to front,
 * so moving a call changes what covers what. Apart from the shared bone colour, what varies comes
 * from the Beast.
 */
namespace VantorGames.Art.Monsters;

/// <summary>Those who did not stay where they were put.</summary>
internal static class Undead
{
    /// <summary>
    /// Inside this class the plain name means this tone, not Palette.Bone. Helmet asks for the
    /// palette's own for its horn.
    /// </summary>
    private static readonly Tone Bone = Palette.Hex(0xE3D7B4);

    /// <summary>A skull that looks to the left; x, y is the middle of the cheekbone.</summary>
    public static void Skull(Ink ink, Beast b, float x, float y, float size, SKColor glow)
    {
        // Everything below is relative to (x, y) and scaled by size. The pose ends on return, so
        // what a caller adds to the head afterwards is neither moved nor scaled with it.
        using var _ = ink.Posed(x, y, 0, size);
        // The jaw goes first, and the skull then overlaps its upper edge.
        ink.Paint(Form.Blob(-52, 34, -52, 34, 34, 26, 34, 26, 30, 70, 2, 86, -44, 82, -58, 60), Bone.Darker(0.15f), new(5, 10, 3, 0)); // jaw
        ink.Paint(Form.Blob(-70, 20, -74, -20, -66, -70, -16, -100, 46, -92, 84, -44, 76, 8, 46, 34, 40, 52, 40, 52, -50, 56, -50, 56, -54, 34), Bone,
            new(6, 20, 5, 0.5f));
        // The left socket is the narrower one because the head is turned that way. A hurt skull
        // keeps its sockets but loses the glow in them.
        foreach (var (ex, w) in new[] { (-42f, 18f), (16f, 25f) })
        {
            ink.Fill(Form.Oval(ex, -12, w, 24, 0.1f), Palette.Ink);
            if (b.Mood != Mood.Hurt)
                ink.Fill(Form.Oval(ex - 3, -8, w * 0.36f, 9), glow);
            // The ends swap heights with the sign of ex: the left brow runs from y -32 to -22 and
            // the right one from -22 to -32. Both dip towards the nose, which makes the scowl.
            ink.Stroke(Form.Line(ex - w, -38 + (ex < 0 ? 6 : 16), ex, -42, ex + w, -38 + (ex < 0 ? 16 : 6)), 6);
        }
        ink.Fill(Form.Poly(-22, 12, -12, 32, -32, 32), Palette.Ink);
        for (int i = 0; i < 6; i++)
            ink.Stroke(Form.Line(-44 + i * 15, 42, -44 + i * 15, 62), 3.6f, null, 0.8f, 0.8f);
        ink.Stroke(Form.Line(-52, 52, 38, 52), 4, null, 0.8f, 0.8f);
        ink.Stroke(Form.Line(40, -84, 30, -60, 42, -46), 4);
    }

    /// <summary>
    /// Draws a straight bone with thick ends. Halfway along it is 0.72 of width and at the ends
    /// 1.52, so 11 gives about 7.9 and 16.7. The cube keeps the shaft thin for longer: a quarter of
    /// the way along the factor is still 0.82.
    /// </summary>
    private static void LongBone(Ink ink, float x0, float y0, float x1, float y1, float width)
    {
        ink.Paint(Form.Ribbon(Form.Line(x0, y0, (x0 + x1) / 2, (y0 + y1) / 2, x1, y1),
            t => width * (0.72f + 0.8f * MathF.Pow(MathF.Abs(t - 0.5f) * 2, 3))), Bone, new(5, 7, 3, 0));
    }

    /// <summary>
    /// Variant is read twice: odd or even decides between hand and shield, and the remainder by 3
    /// decides the headgear. For a beast without a Hat, variant 4 has shield and crown, and variant
    /// 3 has an open hand and the helmet.
    /// </summary>
    public static void Skeleton(Ink ink, Beast b)
    {
        SKColor glow = b.Pick(Palette.Ember, Palette.Arcane, Palette.Fel);
        Tone rag = b.Other(Palette.Wine, Palette.Royal, Palette.Fir, Palette.Plum);
        ink.CastShadow(262, 470, 150, 22, 0.5f);
        LongBone(ink, 176, 226, 108, 262, 11);
        LongBone(ink, 108, 262, 82, 210, 10);
        if (b.Variant % 2 == 0) // a shield that did not help him last time either
        {
            // The shield is laid over the forearm just painted, so no hand is needed on this side.
            ink.Paint(Form.Oval(92, 232, 72, 78), Palette.Oak, new(6, 20, 5, 0.5f));
            ink.Contour(Form.Oval(92, 232, 64, 70), 9, Palette.Iron);
            ink.Metal(Form.Oval(90, 230, 22, 23), Palette.Steel, new(5, 8, 3, 0));
            ink.Stroke(Form.Line(52, 176, 76, 206, 66, 224), 5);
        }
        else
            ink.Hand(78, 196, 36, Bone.Darker(0.1f), 60, Bone);
        LongBone(ink, 222, 352, 186, 408, 13);
        LongBone(ink, 186, 408, 204, 456, 11);
        ink.Paw(214, 468, 48, Bone.Darker(0.15f));
        LongBone(ink, 296, 352, 318, 410, 14);
        LongBone(ink, 318, 410, 306, 458, 12);
        ink.Paw(322, 470, 54, Bone);
        ink.Paint(Form.Blob(196, 336, 196, 336, 256, 322, 322, 336, 322, 336, 316, 372, 262, 386, 204, 372), Bone, new(5, 12, 4, 0));
        // The rag hangs over the hip bone and the tops of both thighs, so it has to follow them.
        ink.Paint(Form.Blob(192, 346, 192, 346, 260, 366, 330, 344, 330, 344, 338, 412, 300, 400, 284, 430, 256, 404, 226, 424, 204, 398)
            .Wobble(b.Variant, 4, 16), rag, new(5, 14, 4, 0.4f));
        // Backbone and ribs.
        for (int i = 0; i < 5; i++)
            ink.Paint(Form.Box(244, 226 + i * 24, 276, 246 + i * 24, 7), Bone.Darker(0.2f), new(4.4f, 6, 2, 0));
        for (int i = 0; i < 4; i++)
        {
            // Ribs get shorter on the way down, 76, 67, 58 and 49, and sit 27 apart. Both halves
            // curl back to the breastbone, but with different curves, since the chest is half
            // turned.
            float w = 76 - i * 9, y = 200 + i * 27;
            ink.Paint(Form.Ribbon(Form.Line(252 - w * 0.2f, y - 4, 252 - w, y + 8, 252 - w * 0.8f, y + 24, 240, y + 26), _ => 8),
                Bone, new(5, 6, 3, 0));
            ink.Paint(Form.Ribbon(Form.Line(262, y - 4, 262 + w, y + 4, 262 + w * 0.86f, y + 24, 262, y + 26), _ => 8.5f), Bone, new(5, 6, 3, 0));
        }
        ink.Paint(Form.Ribbon(Form.Line(164, 206, 250, 192, 350, 204), t => 11), Bone, new(5, 7, 3, 0));
        LongBone(ink, 258, 196, 250, 160, 12);
        Skull(ink, b, 226, 110, 0.92f, glow);
        // A Hat set on the beast rules out both helmet and crown. Without one, remainder 0 gives
        // the helmet, 1 the crown, and the rest stay bareheaded. Both are placed for a skull at
        // (226, 110), so they have to move with it.
        if (b.Hat is null && b.Variant % 3 == 0)
            Helmet(ink, 236, 66);
        else if (b.Hat is null && b.Variant % 3 == 1) // still wears the crown; nobody told him
            ink.Paint(Form.Poly(178, 40, 170, -4, 196, 16, 212, -14, 232, 14, 258, -12, 266, 20, 292, 2, 288, 42, 234, 52),
                Palette.Gold, new(5, 9, 4, 0));
        LongBone(ink, 346, 210, 396, 274, 13);
        LongBone(ink, 396, 274, 352, 324, 11);
        // For variants from 0 up the number runs from 6 to 55: variant 5 gives 55, which wraps to
        // 5, and so 11. The fist follows, to cover the grip.
        using (ink.Posed(344, 336, 34))
            WeaponIcon.InHand(ink, b.Pick(WeaponKind.Sword, WeaponKind.Axe, WeaponKind.Mace), 6 + b.Variant * 11 % 50, 0.74f);
        ink.Fist(346, 334, 34, Bone, 20);
    }

    /// <summary>
    /// Here x and y mark the middle of the brow, with the bronze band passing 4 above it. The band
    /// goes over the lower edge of the iron, and the horn is on the right side alone.
    /// </summary>
    private static void Helmet(Ink ink, float x, float y)
    {
        ink.Metal(Form.Blob(x - 82, y + 14, x - 82, y + 14, x - 74, y - 42, x - 6, y - 66, x + 62, y - 46, x + 80, y + 6, x + 80, y + 6, x, y - 6),
            Palette.Iron, new(6, 16, 5, 0));
        ink.Paint(Form.Ribbon(Form.Line(x - 90, y + 14, x, y - 4, x + 88, y + 6), _ => 10), Palette.Bronze, new(5, 7, 3, 0));
        ink.Horn(Form.Line(x + 50, y - 36, x + 86, y - 54, x + 92, y - 92), 17, Palette.Bone, 3);
    }

    /// <summary>
    /// Far arm and legs go behind the coat. Shirt, tie and bare ribs lie on it, and the near arm
    /// then crosses in front of them all.
    /// </summary>
    public static void Zombie(Ink ink, Beast b)
    {
        Tone skin = b.Pick(Palette.Hex(0x9DAE7C), Palette.Hex(0x8FA3A6), Palette.Hex(0xB1A586)),
            coat = b.Other(Palette.Hex(0x5D5668), Palette.Hex(0x6B4E3A), Palette.Hex(0x4C6258), Palette.Hex(0x7A4A48));
        ink.CastShadow(262, 470, 150, 22, 0.5f);
        ink.Limb(coat.Darker(0.3f), 30, 22, 3, 190, 226, 130, 232, 92, 210);
        ink.Hand(70, 204, 42, skin.Darker(0.2f), 14, Bone);
        ink.Limb(coat.Darker(0.45f), 36, 26, 3, 224, 360, 200, 410, 206, 446);
        ink.Boot(214, 468, 52, Palette.Bog);
        ink.Limb(coat.Darker(0.2f), 38, 28, 3, 296, 360, 316, 410, 312, 452);
        ink.Paw(328, 470, 58, skin);
        ink.Paint(Form.Blob(180, 206, 232, 176, 306, 178, 356, 216, 350, 300, 360, 392, 330, 380, 300, 408, 268, 384, 236, 404, 204, 384, 190, 300)
            .Wobble(b.Variant, 3, 18), coat, new(6, 28, 6, 0.6f));
        ink.Paint(Form.Poly(212, 190, 262, 184, 262, 296, 226, 282), Palette.Hex(0xCFC4A2), new(4.6f, 9, 3, 0));
        // the tie still sits
        ink.Paint(Form.Blob(240, 206, 248, 230, 242, 282, 230, 262), b.Other(Palette.Brick, Palette.Plum, Palette.Teal), new(4, 6, 2, 0));
        for (int i = 0; i < 3; i++)
            // a rib or three
            ink.Paint(Form.Ribbon(Form.Line(286, 250 + i * 20, 318, 246 + i * 20, 340, 252 + i * 20), _ => 5), Bone, new(3.6f, 3, 0, 0));
        // The near arm bends back across the chest to x 212, so it must come after the shirt and
        // the tie.
        ink.Limb(coat, 34, 25, 3, 336, 222, 300, 262, 212, 262);
        ink.Hand(188, 262, 48, skin, 0, Bone);
        // A head on a stalk, tilted, as if listening.
        ink.Limb(skin.Darker(0.25f), 26, 26, 0, 258, 190, 250, 150);
        // The pose tilts the whole head by -12 around (242, 112), so the coordinates inside are
        // small offsets from there. The neck is painted before it, outside the pose, and the face
        // hides its upper end.
        using (ink.Posed(242, 112, -12))
        {
            ink.Paint(Form.Blob(68, -16, 68, -16, 92, -30, 98, -6, 72, 12), skin, new(5, 8, 3, 0));
            ink.Paint(Form.Blob(-70, 10, -72, -40, -46, -78, 8, -88, 62, -66, 76, -16, 64, 40, 30, 74, -30, 78, -62, 50), skin, new(6, 22, 6, 0.5f));
            ink.Paint(Form.Blob(-8, -86, 20, -104, 62, -70, 40, -58, 10, -66), Palette.Rose, new(5, 9, 3, 0)); // fresh air for the mind
            ink.Stroke(Form.Line(6, -82, 20, -74, 34, -82, 46, -70), 4, Palette.Wine);
            // The two eyes are given different sizes and openings on purpose of the drawing: 0.16
            // here and 0.4 on the near side, so the face looks uneven.
            b.Eye(ink, -36, -12, 19, skin, Palette.Hex(0xB9B68A), -1, 0.16f, -12);
            b.Eye(ink, 18, -8, 27, skin, Palette.Hex(0xB9B68A), 1, 0.4f, -10);
            ink.Paint(Form.Blob(-30, 6, -18, 0, -6, 18, -20, 30, -38, 24), skin.Darker(0.15f), new(4.6f, 8, 3, 0));
            ink.Maw(Form.Blob(-48, 42, -48, 42, -10, 36, 36, 44, 36, 44, 20, 70, -24, 72), 3, 2, 10);
            // Three short strokes at y 4, 16 and 28 cross the long one below, which makes a
            // stitched scar.
            for (int i = 0; i < 3; i++)
                ink.Stroke(Form.Line(44, 4 + i * 12, 62, 1 + i * 12), 4);
            ink.Stroke(Form.Line(54, -2, 50, 36), 3.6f);
        }
    }

    /// <summary>
    /// The left hand is painted before the shroud and the right one after it, so one arm reaches
    /// from behind and the other from the front.
    /// </summary>
    public static void Ghost(Ink ink, Beast b)
    {
        Tone veil = b.Pick(Palette.Hex(0xDDE6E0), Palette.Hex(0xC7D0E8), Palette.Hex(0xE8D7E4), Palette.Hex(0xD8E6C4));
        ink.CastShadow(262, 472, 110, 16, 0.35f);
        // For sides -1 and 1 the arms start at x 160 and 352. Both starts lie inside the shroud,
        // which hides them.
        foreach (int side in Sides)
            ink.Limb(veil.Darker(side < 0 ? 0.2f : 0f), 30, 20, 3, 256 + side * 96, 220, 256 + side * 168, 190, 256 + side * 176, 120);
        ink.Hand(78, 104, 40, veil.Darker(0.12f), 70);
        var shroud = Form.Blob(116, 190, 136, 96, 206, 42, 300, 44, 372, 110, 390, 220, 384, 320, 414, 400, 402, 448, 402, 448, 364, 420, 340, 456,
            340, 456, 300, 420, 262, 460, 262, 460, 226, 416, 188, 444, 188, 444, 168, 400, 130, 416, 130, 416, 132, 320);
        ink.Paint(shroud, veil, new(6, 36, 8, 0.4f));
        ink.Strands(Form.Line(150, 240, 156, 330, 150, 396), Form.Line(366, 230, 364, 330, 384, 420), 9, 8, Palette.Fade(veil.Dark, 0.55f));
        ink.Hand(434, 104, 46, veil, 110);
        // Nine links hang along a sine wave that sinks by 4 with each link. The third sits at
        // about (204, 370). Widths of 16 and 10 alternate, as if the links were seen from the
        // front and from the side.
        if (b.Variant % 3 == 0) // a chain, out of habit
            for (int i = 0; i < 9; i++)
                ink.Contour(Form.Oval(150 + i * 27, 336 + MathF.Sin(i * 0.8f) * 26 + i * 4, i % 2 == 0 ? 16 : 10, 10), 6, Palette.Iron);
        // Two holes and a long complaint.
        if (b.Mood == Mood.Hurt)
        {
            // A hurt ghost gets proper eyes from b.Eye at almost the same places, in place of the
            // dark holes with a light in them.
            b.Eye(ink, 188, 158, 30, veil, Palette.Ink, -1);
            b.Eye(ink, 264, 158, 34, veil, Palette.Ink, 1);
        }
        else
            foreach (var (x, w) in new[] { (186f, 23f), (262f, 31f) })
            {
                ink.Fill(Form.Blob(x - w, 156, x - w * 0.3f, 122, x + w, 140, x + w * 0.8f, 186, x - w * 0.5f, 192), Palette.Hex(0x2D2440));
                ink.Fill(Form.Oval(x - 4, 160, w * 0.34f, 10), b.Pick(Palette.Arcane, Palette.Witch, Palette.Ember));
            }
        ink.Fill(Form.Blob(190, 216, 220, 202, 250, 214, 256, 268, 224, 298, 196, 270), Palette.Hex(0x2D2440));
        ink.Fill(Form.Oval(224, 278, 17, 13), Palette.Fade(Palette.Plum, 0.9f));
        // The chain needs remainder 0 and the cap remainder 1, so a ghost never has both. As with
        // the skeleton, a Hat on the beast takes precedence.
        if (b.Hat is null && b.Variant % 3 == 1) // nightcap
        {
            ink.Paint(Form.Blob(150, 96, 150, 96, 190, 20, 270, -6, 360, 30, 430, 90, 430, 90, 350, 78, 350, 110, 350, 110, 250, 60),
                b.Other(Palette.Denim, Palette.Brick, Palette.Moss), new(5.5f, 16, 5, 0.4f));
            ink.Paint(Form.Oval(436, 100, 20, 20).Tufts(3, 12, 5, round: true), Palette.Linen, new(5, 7, 3, 0));
        }
    }

    /// <summary>
    /// Each limb is painted and wrapped before the next, so that the bandages of a near part cover
    /// those of a far one.
    /// </summary>
    public static void Mummy(Ink ink, Beast b)
    {
        Tone linen = b.Pick(Palette.Hex(0xDCCBA0), Palette.Hex(0xC9C0AC), Palette.Hex(0xD6B98C));
        SKColor dark = Palette.Hex(0x5B4433);
        ink.CastShadow(262, 470, 150, 22, 0.5f);
        // Winds bandage lines over an area from top to bottom. Step has to be above 0, or the loop
        // would not end.
        void Wraps(Form area, float step)
        {
            var box = area.Bounds;
            using var _ = ink.Within(area);
            // The loop runs 20 past the bottom because the right end of a line may lie up to 16
            // above y, which would leave a bare corner. An area 100 tall with step 21 gets six
            // lines, the last at 105.
            for (float y = box.Top; y < box.Bottom + 20; y += step)
                ink.AddStroke(Form.Line(box.Left - 6, y + ink.Dice.Range(-6, 14), box.MidX, y + 8, box.Right + 6, y + ink.Dice.Range(-16, 2)), 5,
                    0.8f, 0.8f);
            // The lines were gathered by AddStroke and are painted here in one colour. This has to
            // happen before the method returns, while the clip to the area still holds.
            ink.FlushStrokes(Palette.Fade(linen.Dark, 0.95f));
        }
        // Paints a form and wraps it at once. With shade 0 the linen is used as it is, otherwise a
        // darker tone, but the bandage lines keep the same colour either way.
        void Part(Form form, float shade = 0)
        {
            ink.Paint(form, shade > 0 ? linen.Darker(shade) : linen, new(6, 20, 5, 0));
            Wraps(form, 21);
        }
        Part(Form.Ribbon(Form.Line(188, 224, 118, 196, 86, 130), t => 31 - 8 * t), 0.25f);
        ink.Hand(80, 106, 42, linen.Darker(0.2f), 70);
        Part(Form.Ribbon(Form.Line(218, 360, 196, 420, 200, 470), t => 36 - 6 * t), 0.3f);
        Part(Form.Ribbon(Form.Line(304, 360, 322, 420, 316, 472), t => 40 - 6 * t));
        Part(Form.Blob(174, 206, 230, 170, 310, 174, 364, 214, 356, 300, 350, 388, 260, 404, 184, 384, 180, 300));
        // an end that somebody stepped on
        ink.Paint(Form.Ribbon(Form.Line(346, 330, 400, 372, 392, 430, 430, 462), t => 11 - 3 * t), linen, new(5, 7, 3, 0));
        ink.Metal(Form.Blob(196, 220, 258, 244, 330, 216, 330, 216, 318, 266, 262, 284, 208, 264), Palette.Gold, new(5, 11, 4, 0));
        ink.Gem(260, 258, 15, b.Other(Palette.Teal, Palette.Brick, Palette.Plum));
        Part(Form.Ribbon(Form.Line(346, 226, 414, 244, 440, 178), t => 33 - 8 * t));
        ink.Hand(446, 152, 46, linen, 100);
        // The head bypasses Part because it has its own shading and a slightly closer step of 20,
        // so it must call Wraps itself.
        var head = Form.Blob(158, 124, 162, 68, 210, 30, 272, 34, 316, 78, 314, 136, 284, 184, 222, 192, 172, 172);
        ink.Paint(head, linen, new(6, 22, 6, 0));
        Wraps(head, 20);
        // The slot for the eyes comes after the wrapping, or bandage lines would run across it.
        ink.Fill(Form.Blob(160, 104, 200, 90, 280, 92, 290, 110, 276, 140, 200, 142, 164, 134), dark);
        // The slot's colour is passed where the other monsters pass their skin, so that whatever
        // surrounds the eye blends into the dark.
        b.Eye(ink, 190, 116, 17, dark, Palette.Ember, -1, 0.2f);
        b.Eye(ink, 242, 116, 22, dark, Palette.Ember, 1, 0.2f);
        ink.Fill(Form.Blob(184, 162, 220, 156, 262, 158, 250, 172, 200, 176), dark);
    }
}
