/*
 * Draws one creature in a fixed pose per public method, straight onto the given Ink in canvas
 * coordinates with the ground near y = 470. Each method takes its colours from the Beast, casts a
 * shadow, then paints roughly from back to front: darker far limbs, body, head, face, and whatever
 * is held or worn in front. Statement order is therefore the layering, and moving a call changes
 * what covers what. Beast.Variant switches extras such as a scarf or a bib and also feeds the
 * tufting of fur. The class holds no state; Wolf hands its neckwear to Scarf, while Spider, Snake
 * and Vulture keep local functions for parts they draw more than once.
 */
namespace VantorGames.Art.Monsters;

/// <summary>What lives in woods, cellars and soup bowls.</summary>
internal static class Animals
{
    /// <summary>
    /// The wolf faces left in three-quarter view. Limbs on the far side are darkened by 0.25 to
    /// 0.35 and painted first, and the near eye is larger than the far one, 18 against 14. Keep
    /// both cues when moving parts, or the depth flattens.
    /// </summary>
    public static void Wolf(Ink ink, Beast b)
    {
        Tone fur = b.Pick(Palette.Hex(0x7C7F8E), Palette.Hex(0x9A6B45), Palette.Hex(0x55505C), Palette.Hex(0xCFC5B0)),
            belly = fur.Toward(Palette.Linen, 0.55f);
        ink.CastShadow(268, 470, 160, 22, 0.55f);
        // The width function makes the tail bushy in the middle: 14 at t = 0, about 44 near t =
        // 0.54 where the sine peaks, and about 21 at t = 1.
        ink.Paint(Form.Ribbon(Form.Line(356, 360, 424, 370, 468, 320, 470, 250), t => 14 + 30 * MathF.Sin(t * 2.9f))
            .Tufts(b.Variant, 34, 13, 0.2f, -0.4f), fur, new(5.5f, 14, 4, 0.4f));
        ink.Limb(fur.Darker(0.3f), 30, 20, 5, 190, 220, 126, 250, 100, 318);
        ink.Hand(92, 334, 40, fur.Darker(0.25f), -52, Palette.Bone);
        ink.Limb(fur.Darker(0.35f), 44, 22, 4, 226, 350, 178, 396, 214, 430, 206, 456);
        ink.Paw(212, 468, 54, fur.Darker(0.25f), Palette.Bone);
        ink.Limb(fur, 50, 24, 4, 318, 350, 282, 402, 330, 434, 322, 458);
        // The filter keeps tufts to the rump and the underside. A point such as (380, 270) passes
        // on X and (326, 392) passes on Y, while (306, 150) on the back fails both and stays
        // smooth. Each furred part adds its own offset to Variant, so no two parts pass the same
        // number.
        ink.Paint(Form.Blob(166, 200, 220, 150, 306, 150, 372, 196, 380, 270, 352, 350, 326, 392, 216, 392, 190, 330, 168, 262)
            .Tufts(b.Variant + 2, 44, 12, 0, 0.6f, p => p.X > 330 || p.Y > 370), fur, new(6, 32, 6, 0.6f));
        ink.Paint(Form.Blob(186, 214, 236, 196, 280, 220, 286, 300, 260, 366, 220, 360, 200, 290).Tufts(b.Variant + 3, 32, 10, -0.2f, 0.7f),
            belly, new(0, 8, 0, 0));
        ink.Paw(334, 470, 60, fur, Palette.Bone);
        // Ruff and head; the jaw does the talking.
        ink.Paint(Form.Blob(180, 150, 214, 84, 290, 66, 342, 110, 350, 186, 300, 232, 220, 228).Tufts(b.Variant + 4, 40, 20, 0.3f, 0.5f),
            fur.Darker(0.2f), new(5.5f, 14, 4, 0));
        // Each ear is built around x, from x - 26 to x + 34, and the darker far ear is listed
        // first because array order is paint order. The outline gives each point twice, so both
        // copies of a tip must move together.
        foreach (var (x, dark) in new[] { (196f, 0.3f), (270f, 0f) })
        {
            ink.Paint(Form.Blob(x - 26, 92, x - 26, 92, x - 6, 12, x - 6, 12, x + 34, 78, x + 34, 78), fur.Darker(dark), new(5.5f, 12, 4, 0));
            ink.Fill(Form.Poly(x - 12, 80, x - 2, 36, x + 16, 76), Palette.Fade(Palette.Rose, 0.6f));
        }
        // lower jaw
        ink.Paint(Form.Blob(96, 196, 96, 196, 120, 214, 170, 232, 232, 220, 250, 190, 250, 190, 190, 186), fur.Darker(0.15f), new(5.5f, 10, 3, 0));
        // The mouth goes between the two jaws: it covers the top of the lower jaw, and the head
        // painted next overlaps its upper edge as a lip. Painting it after the head would put the
        // mouth on top of the muzzle.
        ink.Maw(Form.Blob(70, 168, 70, 168, 140, 176, 230, 176, 230, 176, 210, 206, 150, 210, 100, 194), 6, 5, 15);
        // Kept in a variable because the paint and the shading below must use the same outline.
        // Edit the points here and both follow.
        var head = Form.Blob(48, 150, 60, 134, 120, 122, 160, 84, 224, 70, 274, 92, 288, 140, 262, 184, 262, 184, 200, 178, 120, 182, 66, 176);
        ink.Paint(head, fur, new(6, 18, 6, 0.5f));
        ink.ShadeInside(head, Form.Blob(40, 166, 120, 150, 190, 156, 270, 176, 270, 200, 40, 200), Palette.Fade(belly.Base, 0.75f));
        ink.Paint(Form.Blob(38, 148, 52, 132, 74, 138, 72, 158, 52, 166), Palette.Soot, new(4.6f, 7, 3, 0));
        b.Eye(ink, 166, 118, 14, fur, Palette.Ochre, -1, 0.3f, 20, true);
        b.Eye(ink, 216, 118, 18, fur, Palette.Ochre, 1, 0.3f, 20, true);
        ink.Limb(fur, 38, 22, 6, 352, 212, 392, 274, 330, 312);
        ink.Hand(312, 316, 48, fur, -10, Palette.Bone);
        if (b.Variant % 2 == 0)
            Scarf(ink, b.Other(Palette.Brick, Palette.Denim, Palette.Fir));
    }

    /// <summary>
    /// The points are fixed to the wolf's neck in canvas coordinates, so another animal could wear
    /// this only under a shifted pose. The wrap is painted first and the hanging end second, which
    /// lets the end lie over the wrap. Wolf calls it last, so the cloth covers the throat and the
    /// ruff.
    /// </summary>
    private static void Scarf(Ink ink, Tone cloth)
    {
        ink.Paint(Form.Blob(206, 214, 206, 214, 270, 236, 344, 190, 344, 190, 352, 222, 352, 222, 280, 268, 204, 246, 204, 246), cloth,
            new(5, 12, 4, 0.3f));
        ink.Paint(Form.Blob(236, 244, 236, 244, 276, 252, 276, 252, 262, 326, 262, 326, 226, 322, 226, 322), cloth, new(5, 10, 4, 0.3f));
    }

    public static void Bear(Ink ink, Beast b)
    {
        Tone fur = b.Pick(Palette.Hex(0x7A5136), Palette.Hex(0xA8774A), Palette.Hex(0x4B4148), Palette.Hex(0xE3DCCB)),
            muzzle = fur.Toward(Palette.Linen, 0.5f);
        ink.CastShadow(262, 470, 190, 26, 0.55f);
        ink.Limb(fur.Darker(0.25f), 44, 32, 4, 162, 226, 96, 190, 82, 118);
        ink.Hand(78, 100, 46, fur.Darker(0.2f), 62, Palette.Bone);
        ink.Paint(Form.Oval(204, 432, 56, 44), fur.Darker(0.3f), new(5.5f, 14, 4, 0));
        ink.Paw(222, 470, 64, fur.Darker(0.25f), Palette.Bone);
        ink.Paint(Form.Blob(132, 230, 190, 170, 320, 164, 396, 226, 418, 320, 392, 420, 300, 450, 190, 444, 136, 380, 116, 300)
            .Tufts(b.Variant, 54, 12, 0, 0.6f), fur, new(6, 38, 8, 0.6f));
        ink.Fill(Form.Blob(160, 270, 220, 236, 288, 264, 304, 340, 268, 408, 190, 404, 150, 340), Palette.Fade(muzzle.Base, 0.55f));
        ink.Paint(Form.Oval(338, 424, 64, 46), fur, new(5.5f, 14, 4, 0.3f));
        ink.Paw(350, 470, 74, fur, Palette.Bone);
        // The near arm and its hand follow the body so that the shoulder at (374, 230) lies on top
        // of the fur. The far arm was painted before the body, which hides its root instead.
        ink.Limb(fur, 50, 34, 6, 374, 230, 438, 214, 452, 140);
        ink.Hand(452, 118, 52, fur, 108, Palette.Bone);
        // Ears come before the head because the head outline has to cover their lower halves. The
        // left ear spans y = 38 to 102, and what lies inside the skull disappears under the next
        // shape.
        foreach (var (x, y) in new[] { (162f, 70f), (300f, 66f) })
        {
            ink.Paint(Form.Oval(x, y, 33, 32), fur, new(5.5f, 10, 4, 0));
            ink.Fill(Form.Oval(x, y + 4, 17, 16), Palette.Fade(Palette.Rose, 0.6f));
        }
        ink.Paint(Form.Blob(122, 130, 140, 74, 210, 46, 290, 62, 330, 120, 322, 184, 262, 226, 178, 222, 128, 184), fur, new(6, 26, 7, 0.5f));
        // Muzzle, nose and mouth build on each other in this order. The pale muzzle would wipe out
        // the other two if it were painted later.
        ink.Paint(Form.Blob(112, 158, 150, 128, 208, 132, 236, 168, 222, 212, 164, 226, 120, 204), muzzle, new(5, 13, 5, 0));
        ink.Paint(Form.Blob(124, 138, 156, 126, 182, 138, 172, 160, 148, 168, 130, 156), Palette.Soot, new(4.6f, 7, 3, 0));
        ink.Maw(Form.Blob(128, 184, 128, 184, 166, 178, 214, 180, 214, 180, 198, 208, 150, 210), 4, 2, 12);
        b.Eye(ink, 158, 110, 14, fur, Palette.Ochre, -1, 0.38f);
        b.Eye(ink, 228, 110, 18, fur, Palette.Ochre, 1, 0.38f);
        if (b.Variant % 2 == 0) // a bib, since he was at table
        {
            ink.Paint(Form.Blob(180, 220, 180, 220, 240, 238, 296, 212, 296, 212, 300, 296, 240, 320, 184, 296), Palette.Linen, new(5, 10, 4, 0));
            // The stripes are not clipped, so their spacing has to fit the cloth. The middle of
            // the last one is at 260 + 3 * 17 = 311, which leaves 9 above the hem at y = 320; a
            // fifth would land at 328, off the bib.
            for (int i = 0; i < 4; i++)
                ink.Stroke(Form.Line(186, 246 + i * 17, 240, 260 + i * 17, 298, 240 + i * 17), 4, Palette.Fade(Palette.Brick, 0.8f), 1, 1);
        }
    }

    public static void Boar(Ink ink, Beast b)
    {
        Tone hide = b.Pick(Palette.Hex(0x7D5A48), Palette.Hex(0x5B5660), Palette.Hex(0xC58A80), Palette.Hex(0x8C8058)), bristle = hide.Darker(0.55f);
        ink.CastShadow(268, 470, 200, 26, 0.55f);
        ink.Stroke(Form.Line(432, 250, 466, 236, 470, 268, 450, 262, 476, 226), 11, hide.Base, 0.9f, 0.5f);
        // The two far legs, darkened by 0.4, are listed before the two near ones so that the near
        // pair overlaps them. All four precede the body, which hides the leg tops at y = 350.
        foreach (var (x, dark) in new[] { (210f, 0.4f), (392f, 0.4f), (166f, 0f), (346f, 0f) })
        {
            ink.Limb(hide.Darker(dark), 34, 17, 4, x + 14, 350, x + 4, 410, x + 6, 440);
            // The sole runs along y = 470 but rises to 462 at x + 4, which cuts the notch of a
            // cloven hoof. For x = 210 the hoof spans 188 to 234 with the notch at 214.
            ink.Paint(Form.Blob(x - 22, 470, x - 22, 470, x - 14, 436, x + 20, 436, x + 24, 470, x + 24, 470, x + 4, 462, x, 470, x, 470),
                Palette.Soot, new(5, 8, 3, 0));
        }
        ink.Paint(Form.Blob(120, 280, 150, 190, 240, 146, 350, 158, 430, 220, 442, 312, 400, 384, 280, 404, 170, 390, 124, 340), hide,
            new(6, 38, 7, 0.7f));
        // The filter tufts just the upper ridge of the mane. Points above y = 190, such as (220,
        // 122), get bristles, while the rear end at (430, 214) stays plain and lies flat on the
        // hide.
        ink.Paint(Form.Blob(176, 178, 176, 178, 220, 122, 300, 112, 380, 150, 430, 214, 430, 214, 350, 176, 250, 172)
            .Tufts(b.Variant, 26, 22, 0.5f, -0.5f, p => p.Y < 190), bristle, new(5, 10, 3, 0));
        // Both ears are placed from one anchor each and painted before the head, which then covers
        // their bases. The far ear comes first and darker.
        foreach (var (x, y, dark) in new[] { (160f, 176f, 0.3f), (250f, 170f, 0f) })
            ink.Paint(Form.Blob(x - 20, y + 30, x - 20, y + 30, x - 14, y - 34, x + 16, y - 60, x + 16, y - 60, x + 32, y + 14, x + 32, y + 14),
                hide.Darker(dark), new(5.5f, 11, 4, 0));
        ink.Paint(Form.Blob(84, 276, 110, 210, 170, 172, 250, 186, 286, 250, 272, 324, 214, 372, 134, 374, 84, 340), hide, new(6, 24, 6, 0.6f));
        ink.Paint(Form.Blob(36, 314, 44, 274, 84, 258, 110, 276, 112, 330, 84, 358, 48, 350), hide.Toward(Palette.Rose, 0.4f), new(6, 14, 5, 0));
        foreach (float y in new[] { 296f, 328f })
            ink.Fill(Form.Oval(62, y, 8, 11), Palette.Ink);
        ink.Stroke(Form.Line(104, 352, 156, 356, 206, 336), 6, null, 0.6f, 0.3f);
        // The tusks follow the snout and the mouth line because they rise in front of both. The
        // near one is thicker, 18 against 13, and both tips end at y = 262.
        ink.Horn(Form.Line(170, 350, 150, 318, 122, 300, 116, 262), 18, Palette.Bone, 0);
        ink.Horn(Form.Line(108, 350, 86, 330, 70, 296, 74, 262), 13, Palette.Bone, 0);
        b.Eye(ink, 126, 244, 14, hide, Palette.Brick, -1, 0.38f, 22);
        b.Eye(ink, 190, 240, 19, hide, Palette.Brick, 1, 0.38f, 22);
        // A single heavy brow that thins from 9 at its left end to 3.6 at its right. It comes
        // after the eyes so that it can hang over them.
        ink.Paint(Form.Ribbon(Form.Line(158, 214, 196, 206, 226, 228), t => 9 * (1 - t * 0.6f)), bristle, new(4, 4, 0, 0));
    }

    public static void Rat(Ink ink, Beast b)
    {
        Tone fur = b.Pick(Palette.Hex(0x8D8078), Palette.Hex(0x6A6670), Palette.Hex(0xB58E62), Palette.Hex(0xD9D2C4)), pink = Palette.Hex(0xD79A8C);
        Tone coat = b.Other(Palette.Wine, Palette.Royal, Palette.Fir, Palette.Plum);
        ink.CastShadow(262, 470, 150, 22, 0.55f);
        // The tail narrows from 14 at the root to 2.1 at the tip. It is painted first, so the root
        // at (340, 420) vanishes behind the body and coat.
        ink.Paint(Form.Ribbon(Form.Line(340, 420, 420, 452, 474, 420, 462, 340, 486, 290), t => 14 * (1 - t * 0.85f)), pink, new(5, 7, 3, 0));
        ink.Limb(coat.Darker(0.3f), 28, 20, 3, 190, 246, 130, 262, 98, 226);
        ink.Fist(92, 214, 34, pink.Darker(0.15f), 40);
        // Inside the pose the wedge and its holes are drawn around their own origin, so the cheese
        // can be moved or tilted by changing these three numbers. The pose ends with the block,
        // and the paws after it are back in canvas coordinates.
        using (ink.Posed(86, 196, -16)) // a wedge of his wages
        {
            ink.Paint(Form.Poly(-62, 4, 54, -52, 66, 12, -58, 34), Palette.Hex(0xF0C24E), new(5.5f, 12, 4, 0.3f));
            foreach (var (x, y, r) in new[] { (-16f, 10f, 10f), (24f, -18f, 12f), (40f, 8f, 7f) })
                ink.Paint(Form.Oval(x, y, r, r * 0.8f), Palette.Hex(0xC98A34), new(3.4f, 0, 0, 0));
        }
        ink.Paw(224, 470, 62, pink.Darker(0.2f));
        ink.Paw(340, 470, 70, pink);
        ink.Paint(Form.Blob(176, 250, 220, 200, 306, 196, 362, 250, 380, 340, 366, 432, 300, 456, 210, 452, 172, 400, 164, 320), fur,
            new(6, 32, 6, 0.6f));
        // The lower edge climbs to (262, 268) between the two tails of the coat, which leaves the
        // front open and the fur painted before it showing. The doubled points at (372, 400) and
        // (220, 416) are the hem corners.
        ink.Paint(Form.Blob(176, 244, 226, 206, 306, 200, 356, 246, 364, 320, 372, 400, 372, 400, 310, 420, 290, 300, 262, 268, 230, 300, 220, 416,
            220, 416, 176, 400, 170, 310), coat, new(5.5f, 18, 5, 0.4f));
        // The buttons follow the slant of the coat's open edge, 3 to the right for every 34 down:
        // (300, 306), (303, 340), (306, 374). If the coat's front edge moves, this step has to
        // move with it.
        for (int i = 0; i < 3; i++)
            ink.Rivet(300 + i * 3, 306 + i * 34, 7, Palette.Gold);
        foreach (var (x, y, r, dark) in new[] { (190f, 88f, 44f, 0.2f), (314f, 94f, 54f, 0f) })
        {
            ink.Paint(Form.Oval(x, y, r, r * 1.05f), fur.Darker(dark), new(5.5f, 12, 4, 0));
            ink.Fill(Form.Oval(x - 2, y + 4, r * 0.66f, r * 0.7f), pink.Base);
        }
        ink.Paint(Form.Blob(64, 196, 90, 168, 150, 136, 190, 104, 256, 100, 306, 140, 312, 200, 266, 238, 180, 240, 100, 222), fur,
            new(6, 22, 6, 0.5f));
        ink.Paint(Form.Oval(66, 194, 19, 17), pink.Toward(Palette.Brick, 0.3f), new(5, 7, 4, 0));
        ink.Maw(Form.Blob(104, 216, 104, 216, 150, 214, 206, 202, 206, 202, 188, 232, 140, 240), 0, 0, 0);
        // The front teeth are one bone shape from x = 118 to 148, and the stroke after it at x =
        // 133, exactly halfway, splits it into two. The mouth must already be down, since the
        // teeth hang over it.
        ink.Paint(Form.Blob(118, 210, 118, 210, 148, 208, 148, 208, 146, 242, 120, 244), Palette.Bone, new(4.4f, 5, 2, 0));
        ink.Stroke(Form.Line(133, 212, 133, 240), 3);
        // One number spreads each whisker. At the snout it counts for 0.4, giving y = 192.8, 197.6
        // and 202.4, and at the tip it counts double, giving 190, 214 and 238, so the whiskers fan
        // out.
        foreach (float d in new[] { -8f, 4f, 16f })
            ink.Stroke(Form.Line(112, 196 + d * 0.4f, 70, 214 + d, 34, 206 + d * 2), 3.4f, Palette.Fade(Palette.Ink, 0.8f));
        b.Eye(ink, 162, 160, 16, fur, Palette.Brick, -1, 0.28f);
        b.Eye(ink, 224, 158, 21, fur, Palette.Brick, 1, 0.28f);
        ink.Limb(coat, 32, 22, 4, 350, 258, 400, 312, 372, 364);
        // The order sleeve, sword, fist makes the fingers close over the grip. The multiplication
        // runs before the remainder, so Variant 6 gives 54 % 50 = 4 and passes 16; for Variant
        // from zero up the result stays between 12 and 61.
        using (ink.Posed(368, 372, 24))
            WeaponIcon.InHand(ink, WeaponKind.Sword, 12 + b.Variant * 9 % 50, 0.62f);
        ink.Fist(370, 370, 36, pink, 50);
    }

    public static void Toad(Ink ink, Beast b)
    {
        Tone skin = b.Pick(Palette.Hex(0x7F9A4A), Palette.Hex(0xA9773F), Palette.Hex(0x5F8A86), Palette.Hex(0xA6617A)), belly = Palette.Hex(0xE2D59A);
        ink.CastShadow(262, 470, 210, 26, 0.55f);
        // The hind legs mirror about x = 262, so side -1 starts at 166 and side 1 at 358. The left
        // leg is darkened to look further away, and the body painted afterwards hides where both
        // join it.
        foreach (int side in Sides)
        {
            Tone leg = side < 0 ? skin.Darker(0.25f) : skin;
            ink.Paint(Form.Blob(262 + side * 96, 420, 262 + side * 130, 320, 262 + side * 200, 330, 262 + side * 222, 400, 262 + side * 190, 452,
                262 + side * 120, 462), leg, new(6, 20, 5, 0.5f));
            // Three toes stand 28 apart around the foot at 262 + side * 176. The shifts of -16 and
            // -12 are not multiplied by side, so the toes on both feet lean left, the way the toad
            // looks.
            for (int i = -1; i <= 1; i++)
                ink.Paint(Form.Blob(262 + side * 176 + i * 28, 450, 262 + side * 176 + i * 30, 470, 262 + side * 176 + i * 34 - 16, 474,
                    262 + side * 176 + i * 28 - 12, 448), leg, new(4.6f, 6, 3, 0));
        }
        ink.Paint(Form.Blob(88, 300, 110, 196, 190, 150, 330, 146, 416, 200, 440, 300, 414, 400, 330, 456, 190, 456, 110, 400), skin,
            new(6, 40, 8, 0.6f));
        ink.Paint(Form.Blob(120, 300, 200, 330, 330, 326, 408, 290, 400, 380, 330, 444, 196, 444, 130, 380), belly, new(5, 20, 4, 0.3f));
        foreach (var (x, y, r) in new[]
        {
            (360f, 190f, 18f), (396f, 244f, 13f), (300f, 168f, 12f), (164f, 186f, 11f), (418f, 330f, 15f), (332f, 214f, 9f)
        })
            ink.Paint(Form.Oval(x, y, r, r * 0.86f), skin.Toward(Palette.Ochre, 0.4f), new(4.4f, 6, 3, 0));
        // The dome is sized from the eye, about 1.3 times its radius, so a larger eye keeps its
        // lid of skin around it. An eye of 34 gets a dome about 45.6 wide to each side, one of 42
        // gets about 56.3.
        foreach (var (x, r, side) in new[] { (172f, 34f, -1), (298f, 42f, 1) })
        {
            ink.Paint(Form.Oval(x, 146, r * 1.34f, r * 1.3f), skin.Darker(side < 0 ? 0.12f : 0), new(6, 14, 5, 0));
            b.Eye(ink, x - 4, 140, r, skin, Palette.Ochre, side, 0.34f, 6, true);
        }
        ink.Maw(Form.Blob(92, 262, 92, 262, 180, 244, 320, 244, 432, 250, 432, 250, 390, 316, 260, 342, 140, 322), 0, 0, 0);
        if (b.Variant % 2 == 0) // the tongue has caught something
        {
            // The tongue starts at (240, 306), inside the mouth, so it must be painted after it.
            // It narrows from 24 to 16 and ends beside the fly, whose body and mirrored wings are
            // placed around x = 48.
            ink.Paint(Form.Ribbon(Form.Line(240, 306, 160, 336, 90, 300, 52, 240), t => 24 - 8 * t), Palette.Rose, new(5, 10, 5, 0));
            ink.Paint(Form.Oval(48, 222, 18, 22), Palette.Soot, new(4.4f, 5, 2, 0));
            foreach (int s in Sides)
                ink.Paint(Form.Blob(48, 214, 48 + s * 40, 180, 48 + s * 46, 208), Palette.Sky, new(4, 4, 2, 0));
        }
        // A crown is drawn just when no hat is set, so the two never share the head. The tongue
        // has its own test: Variant 2 gives the tongue, 3 the crown, and 6 both.
        if (b.Hat is null && b.Variant % 3 == 0) // not a prince, but nobody dares to say so
            ink.Paint(Form.Poly(196, 112, 184, 62, 212, 84, 234, 50, 254, 82, 284, 58, 278, 112), Palette.Gold, new(5, 9, 4, 0));
        // The front legs come last because they stand before the belly and chin.
        foreach (var (x, dark) in new[] { (176f, 0.1f), (322f, 0f) })
        {
            ink.Limb(skin.Darker(dark), 26, 20, 3, x, 380, x - 12, 424, x - 4, 452);
            ink.Paw(x + 8, 472, 44, skin.Darker(dark));
        }
    }

    public static void Spider(Ink ink, Beast b)
    {
        Tone hide = b.Pick(Palette.Hex(0x5C4660), Palette.Hex(0x4E4A42), Palette.Hex(0x7A4638), Palette.Hex(0x3F5A5E)),
            mark = b.Other(Palette.Brick, Palette.Ochre, Palette.Fel, Palette.Rose);
        ink.CastShadow(270, 470, 200, 24, 0.5f);
        // Draws the four legs of one side. It is called once before the body for the far side and
        // once at the end for the near side, so the body sits between the two sets.
        void Legs(int side, float dark)
        {
            for (int i = 0; i < 4; i++)
            {
                // Each leg runs from hip to knee to foot, and each side has its own spacing. Far
                // feet stand at x = 36, 82, 128 and 174, near feet at 306, 362, 418 and 474, and
                // the far row is raised by 16 to set it back on the ground.
                float x = side < 0 ? 190 + i * 14 : 276 + i * 12, foot = side < 0 ? 36 + i * 46 : 306 + i * 56,
                    knee = side < 0 ? 40 + i * 54 : 326 + i * 44, top = side < 0 ? 190 + i * 14 : 214 - i * 10;
                ink.Paint(Form.Ribbon(Form.Line(x, 300, knee, top, foot, 462 - (side < 0 ? 16 : 0)).Resample(24), t => 15 - 9 * t), hide.Darker(dark),
                    new(5, 8, 3, 0.4f));
                // Even variants wear boots, drawn around the foot's own origin. The + 4 in the
                // colour index matters: for side -1 and i = 0 the sum would be -1, and C# keeps
                // that sign through %, which is no valid index. With it, the first far boot takes
                // entry 3 and the first near boot entry 1.
                if (b.Variant % 2 == 0)
                    using (ink.Posed(foot, 450 - (side < 0 ? 16 : 0)))
                        ink.Paint(Form.Box(-10, -30, 12, 12, 6),
                            new[] { Palette.Brick, Palette.Sky, Palette.Ochre, Palette.Moss }[(i + side + 4) % 4], new(4, 5, 2, 0));
            }
        }
        Legs(-1, 0.35f);
        ink.Paint(Form.Blob(250, 240, 300, 150, 400, 140, 464, 216, 452, 312, 370, 360, 280, 334), hide, new(6, 36, 8, 0.7f));
        for (int i = 0; i < 3; i++)
            ink.Paint(Form.Blob(350 + i * 26, 190 + i * 30, 376 + i * 20, 170 + i * 30, 404 + i * 14, 196 + i * 28, 376 + i * 18, 222 + i * 28),
                mark, new(4, 7, 3, 0));
        ink.Paint(Form.Blob(118, 280, 132, 208, 200, 178, 280, 200, 306, 270, 280, 346, 200, 366, 138, 342).Tufts(b.Variant, 26, 7, 0.2f, 0.3f), hide,
            new(6, 26, 7, 0.5f));
        // Four small eyes sit above the two large ones. Each glint is shifted by 3 up and left and
        // scaled to 0.4 of the radius, so it stays inside even the smallest eye: radius 4 within
        // 10.
        foreach (var (x, y, r) in new[] { (150f, 232f, 10f), (186f, 212f, 12f), (228f, 216f, 13f), (262f, 240f, 10f) })
        {
            ink.Fill(Form.Oval(x, y, r, r), Palette.Ink);
            ink.Fill(Form.Oval(x - 3, y - 3, r * 0.4f, r * 0.4f), mark.Light);
        }
        b.Eye(ink, 166, 268, 23, hide, mark.Base, -1, 0.3f);
        b.Eye(ink, 234, 270, 29, hide, mark.Base, 1, 0.3f);
        ink.Maw(Form.Blob(152, 312, 152, 312, 200, 318, 254, 308, 254, 308, 232, 338, 176, 340), 3, 2, 8);
        ink.Horn(Form.Line(160, 330, 144, 362, 160, 396), 13, Palette.Bone, 0);
        ink.Horn(Form.Line(232, 334, 236, 370, 214, 400), 15, Palette.Bone, 0);
        Legs(1, 0);
    }

    public static void Snake(Ink ink, Beast b)
    {
        Tone skin = b.Pick(Palette.Hex(0x6F9A55), Palette.Hex(0xC28A3A), Palette.Hex(0x6B6FA0), Palette.Hex(0xB0574A)), belly = Palette.Hex(0xE8D9A4),
            mark = skin.Darker(0.7f);
        ink.CastShadow(270, 470, 200, 26, 0.55f);
        // Paints one loop of the body, centred on x = 270 and reaching rx to each side, then its
        // diamond pattern. The outline is kept because the pattern is clipped to it.
        void Coil(float y, float rx, float thick, float dark)
        {
            var coil = Form.Blob(270 - rx, y, 270 - rx * 0.7f, y - thick * 0.9f, 270, y - thick * 1.1f, 270 + rx * 0.7f, y - thick * 0.9f,
                270 + rx, y, 270 + rx * 0.7f, y + thick * 0.8f, 270, y + thick, 270 - rx * 0.7f, y + thick * 0.8f);
            ink.Paint(coil, skin.Darker(dark), new(6, 20, 6, 0.5f));
            // Diamonds are 34 wide and start every 44, leaving gaps of 10. With rx = 142 the last
            // one starts at 392 and would end at 426, past the loop's edge at 412, so the clip is
            // what trims it.
            using (ink.Within(coil))
                for (float x = 270 - rx; x < 270 + rx; x += 44)
                    ink.Fill(Form.Poly(x, y - 6, x + 16, y - thick * 0.7f, x + 34, y - 8, x + 16, y + thick * 0.5f), Palette.Fade(mark.Base, 0.55f));
        }
        ink.Paint(Form.Ribbon(Form.Line(420, 430, 480, 440, 500, 390, 484, 350), t => 20 * (1 - t * 0.8f)), skin, new(5.5f, 9, 4, 0));
        ink.Paint(Form.Oval(482, 338, 11, 16), Palette.Ochre, new(4.4f, 5, 2, 0));
        // The loops are stacked from the ground up, each narrower and painted over the one below.
        // The second reaches down to y = 402 while the first starts at 380, and that overlap hides
        // the back of the lower loop.
        Coil(424, 176, 40, 0.12f);
        Coil(366, 142, 36, 0.05f);
        Coil(314, 104, 32, 0);
        var neck = Form.Line(330, 306, 370, 240, 330, 170, 250, 140, 200, 120);
        // The sine makes the neck swell and then tighten: 40 at t = 0, about 48 near t = 0.31, and
        // about 24 at t = 1 where it meets the head. Its lower end starts on the top loop, so the
        // loops must come first.
        ink.Paint(Form.Ribbon(neck.Resample(30), t => 40 - 6 * t + 10 * MathF.Sin(t * 5)), skin, new(6, 20, 6, 0.4f));
        ink.Paint(Form.Blob(286, 290, 316, 240, 292, 190, 240, 170, 226, 190, 262, 216, 272, 256, 258, 296), belly, new(0, 8, 0, 0));
        for (int i = 0; i < 5; i++)
            ink.Stroke(Form.Line(256 + i * 3, 286 - i * 22, 280 + i * 3, 280 - i * 24, 302 - i, 268 - i * 22), 4, Palette.Fade(belly.Dark, 0.9f));
        // The hood goes after the neck and before the head, so it frames the head from behind.
        if (b.Variant % 2 == 0) // a hood for the grand entrance
            ink.Paint(Form.Blob(150, 196, 120, 120, 160, 44, 240, 20, 320, 50, 350, 124, 320, 200, 250, 224, 190, 220), skin.Darker(0.15f),
                new(6, 20, 5, 0.4f));
        ink.Paint(Form.Blob(66, 140, 90, 96, 160, 62, 236, 66, 280, 110, 268, 164, 200, 190, 120, 186, 76, 172), skin, new(6, 20, 7, 0.5f));
        ink.Stroke(Form.Line(70, 148, 130, 164, 220, 156, 250, 132), 6, null, 0.5f, 0.3f);
        foreach (float x in new[] { 104f, 168f })
            ink.Paint(Form.Blob(x - 8, 156, x - 8, 156, x, 196, x, 196, x + 10, 156, x + 10, 156), Palette.Bone, new(4.2f, 5, 2, 0));
        // The tongue forks at (44, 186), which is the middle point of this stroke and the start of
        // the next. Move one and the other has to follow, or the fork comes apart.
        ink.Stroke(Form.Line(78, 164, 44, 186, 24, 178), 7, Palette.Wine, 0.9f, 0.9f);
        ink.Stroke(Form.Line(44, 186, 28, 202), 6, Palette.Wine, 0.9f, 0.4f);
        b.Eye(ink, 140, 104, 17, skin, Palette.Ochre, -1, 0.32f, 16, true);
        b.Eye(ink, 204, 100, 22, skin, Palette.Ochre, 1, 0.32f, 16, true);
        ink.Scales(Form.Oval(236, 130, 40, 40), 18, skin);
    }

    public static void Vulture(Ink ink, Beast b)
    {
        Tone plume = b.Pick(Palette.Hex(0x4C4656), Palette.Hex(0x6E5142), Palette.Hex(0x48606A), Palette.Hex(0xD8D0C0)),
            skin = b.Other(Palette.Hex(0xD98C78), Palette.Hex(0xC8A05C), Palette.Hex(0xA88CA0));
        ink.CastShadow(270, 470, 130, 20, 0.5f);
        foreach (var (x, dark) in new[] { (226f, 0.25f), (304f, 0f) })
        {
            Tone leg = Palette.Hex(0xD7A046);
            leg = leg.Darker(dark);
            ink.Limb(leg, 12, 11, 0, x, 380, x - 4, 420, x, 454);
            // Three toes leave one ankle at (x, 446). Their tips fall at x - 52, x - 20 and x +
            // 12, so the foot points left like the beak.
            for (int i = -1; i <= 1; i++)
                ink.Paint(Form.Blob(x, 446, x, 446, x - 20 + i * 32, 474, x - 20 + i * 32, 474, x + 12 + i * 20, 468), leg, new(4.6f, 5, 3, 0));
        }
        // Draws one wing in its own space with the shoulder at the origin; a side of -1 mirrors it
        // through the horizontal scale. The pose lasts until the function returns, so the turned
        // pose of each feather stacks on top of it.
        void Feathers(float x, float y, int side, Tone tone)
        {
            using var _ = ink.Posed(x, y, 0, side, 1);
            // Counts down so that the longest, lightest feather ends on top. Feather 5 is turned
            // by 35, has length 131 and is darkened by 0.3; feather 0 is turned by -70, has length
            // 176 and keeps the plain tone.
            for (int i = 5; i >= 0; i--)
                using (ink.Posed(0, 0, 26 + i * 21 - 96))
                    ink.Paint(Form.Blob(20, -16, 20, -16, 120, -24, 176 - i * 9, -4, 176 - i * 9, -4, 130, 20, 20, 20),
                        tone.Darker(i * 0.06f), new(5, 10, 4, 0));
            ink.Paint(Form.Blob(-20, -30, 40, -52, 84, -30, 70, 14, 10, 34, -24, 14), tone.Lighter(0.12f), new(5, 12, 4, 0));
        }
        Feathers(176, 236, -1, plume.Darker(0.2f));
        Feathers(356, 236, 1, plume);
        ink.Paint(Form.Blob(176, 240, 216, 190, 310, 186, 364, 240, 362, 330, 310, 398, 228, 400, 178, 336).Tufts(b.Variant, 34, 10, 0, 0.7f), plume,
            new(6, 30, 6, 0.5f));
        // Lays 14 chest feathers in rows of five, five and four. Integer division gives the row,
        // which shifts x by 12 and y by 38: i = 7 is column 2 of row 1, at x = 278, y = 304.
        for (int i = 0; i < 14; i++)
        {
            float x = 210 + i % 5 * 28 + i / 5 * 12, y = 266 + i / 5 * 38;
            ink.AddStroke(Form.Line(x - 12, y, x, y + 13, x + 12, y), 4.4f);
        }
        // The loop's strokes carry no colour of their own; it is given here once for the whole
        // batch. The call has to follow the loop and come before the neck and ruff, which lie over
        // the chest.
        ink.FlushStrokes(Palette.Fade(plume.Dark, 0.9f));
        ink.Limb(skin, 26, 22, 0, 262, 212, 306, 156, 246, 110);
        // The ruff hides the root of the bare neck at (262, 212), so it must follow the neck. The
        // head then covers the neck's other end.
        ink.Paint(Form.Blob(190, 212, 220, 176, 300, 172, 344, 206, 330, 236, 260, 250, 200, 240).Tufts(b.Variant + 1, 24, 12, round: true),
            Palette.Linen, new(5, 12, 4, 0));
        ink.Paint(Form.Blob(160, 96, 178, 54, 232, 40, 284, 66, 292, 116, 254, 150, 196, 148), skin, new(6, 18, 6, 0.4f));
        ink.Paint(Form.Blob(196, 108, 196, 108, 140, 80, 76, 100, 50, 156, 50, 156, 96, 148, 150, 146, 200, 134), Palette.Hex(0xE2AE4A),
            new(5.5f, 12, 5, 0.3f));
        ink.Stroke(Form.Line(78, 138, 140, 128, 196, 124), 5);
        b.Eye(ink, 184, 82, 16, skin, Palette.Brick, -1, 0.36f, 18);
        b.Eye(ink, 234, 82, 21, skin, Palette.Brick, 1, 0.36f, 18);
        for (int i = 0; i < 3; i++)
            ink.Stroke(Form.Line(230 + i * 16, 46, 236 + i * 20, 20, 250 + i * 22, 10 + i * 8), 5, null, 0.9f, 0.1f);
    }
}
