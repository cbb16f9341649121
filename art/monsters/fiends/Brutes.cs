/*
 * Paints four large brutes straight in canvas coordinates, without the shared standing frame. Each
 * method takes its colours from the Beast, casts a shadow, and then layers shapes from back to
 * front: darkened far limbs, the trunk, clothing, and the head and near arm on top. Ogre hands its
 * head to OgreHead and Troll its growths to Mushroom, while small local poses carry a club,
 * spikes, an axe or a mushroom. Variant alters outlines and extras, so one method yields several
 * individuals. Moving a statement can change what hides what, even where no coordinate changes.
 */
namespace VantorGames.Art.Monsters;

/// <summary>Big people with bad manners. 512 units high, feet at 470, looking to the left.</summary>
internal static class Brutes
{
    /// <summary>A belly with arms. The head is there to feed it.</summary>
    public static void Ogre(Ink ink, Beast b)
    {
        // Skin is chosen once and passed on to OgreHead, which keeps the head and the body in one
        // colour.
        Tone skin = b.Pick(Palette.Hex(0xC9A06E), Palette.Hex(0x9FA860), Palette.Hex(0xB98577), Palette.Hex(0x8FA39A), Palette.Hex(0xC58F55));
        Tone cloth = b.Other(Palette.Brick, Palette.Denim, Palette.Plum, Palette.Moss), club = Palette.Walnut;
        ink.CastShadow(262, 470, 190, 26, 0.55f);
        // The far arm reaches for dinner.
        ink.Limb(skin.Darker(0.25f), 34, 24, 5, 160, 240, 92, 262, 60, 318);
        ink.Hand(52, 330, 44, skin.Darker(0.2f), -40);
        ink.Limb(skin.Darker(0.3f), 46, 34, 4, 206, 400, 190, 430, 196, 456);
        ink.Paw(206, 468, 62, skin.Darker(0.25f));
        // A club that was a tree until breakfast.
        using (ink.Posed(430, 300, 24))
        {
            // Inside this pose the club is drawn around its own origin, handle down and head up,
            // so it can be moved or turned as a whole. The fist is painted separately in canvas
            // coordinates and has to be moved with it.
            ink.Paint(Form.Blob(-16, 90, 16, 90, 20, -40, 44, -150, 36, -206, -6, -220, -44, -196, -40, -130, -18, -40), club, new(6, 20, 5, 0.6f));
            ink.Grain(new(new(-34, -200), new(34, -200), new(12, 80), new(-12, 80)), club, 0);
            // Each spike gets a pose inside that of the club. Its angle grows with its distance
            // from the middle, x * 1.6, so the spike at -40 turns by -64 and the one at 40 by 64,
            // and both lean outwards.
            foreach (var (x, y) in new[] { (-40f, -150f), (40f, -176f), (-8f, -216f), (30f, -110f) })
                using (ink.Posed(x, y, x * 1.6f))
                    ink.Paint(Form.Blob(-9, 6, -9, 6, 0, -32, 0, -32, 9, 6, 9, 6), Palette.Iron, new(4.4f, 5, 2, 0));
        }
        var belly = Form.Blob(136, 268, 152, 200, 216, 158, 310, 156, 384, 200, 408, 286, 392, 376, 340, 424, 246, 436, 158, 408, 124, 344);
        ink.Paint(belly, skin, new(6, 36, 7, 0.6f));
        ink.Fill(Form.Blob(150, 310, 190, 262, 250, 258, 276, 300, 256, 360, 190, 372), Palette.Fade(skin.Light, 0.35f));
        ink.Stroke(Form.Line(176, 344, 184, 352, 190, 342), 7, null, 0.8f, 0.4f);
        ink.Stroke(Form.Line(150, 232, 196, 256, 236, 240), 6, Palette.Fade(skin.Dark, 0.9f));
        // Nine hairs fall into three staggered rows, as i % 3 * 12 gives 0, 12, 24 and then 0
        // again. AddStroke takes a width but no colour; the FlushStrokes call after the loop
        // supplies one colour for them all, so the two belong together.
        for (int i = 0; i < 9; i++)
            ink.AddStroke(Form.Line(214 + i * 9, 268 + i % 3 * 12, 210 + i * 9, 280 + i % 3 * 12), 4);
        ink.FlushStrokes(Palette.Fade(Palette.Bog, 0.7f));
        // Trousers held up by hope.
        ink.Limb(cloth.Darker(0.1f), 54, 40, 4, 318, 392, 318, 426, 322, 450);
        ink.Paint(Form.Blob(126, 366, 126, 366, 190, 394, 280, 398, 398, 350, 398, 350, 392, 400, 350, 440, 246, 452, 160, 426), cloth,
            new(6, 20, 4, 0.4f));
        ink.Paint(Form.Ribbon(Form.Line(124, 362, 200, 392, 300, 390, 400, 346), _ => 11), Palette.Leather, new(5, 8, 3, 0));
        ink.Paint(Form.Poly(292, 412, 330, 408, 334, 438, 296, 442), cloth.Toward(Palette.Linen, 0.5f), new(4, 6, 2, 0));
        ink.Paw(332, 470, 70, skin);
        // The near arm rests on the club.
        ink.Limb(skin, 42, 26, 7, 362, 216, 424, 266, 440, 336);
        // The fist comes after both the club and the arm, so it closes over the handle and hides
        // the wrist.
        ink.Fist(438, 344, 44, skin, 64);
        OgreHead(ink, b, skin);
    }

    /// <summary>
    /// Builds the head from the ear forwards: the skull covers the root of the ear, the brow lies
    /// over the eyes, the jaw over the mouth, and the tusks over the jaw. It runs last in Ogre, so
    /// it also overlaps the shoulders.
    /// </summary>
    private static void OgreHead(Ink ink, Beast b, Tone skin)
    {
        ink.Paint(Form.Blob(248, 112, 248, 112, 276, 88, 300, 92, 296, 122, 268, 138), skin, new(5, 9, 3, 0));
        ink.Paint(Form.Blob(112, 150, 118, 104, 150, 66, 208, 58, 250, 82, 264, 130, 262, 184, 224, 216, 158, 222, 108, 202, 98, 174), skin,
            new(6, 22, 6, 0.5f));
        // One brow over both eyes.
        b.Eye(ink, 140, 128, 17, skin, Palette.Ochre, -1);
        // The near eye is larger, 21 against 17, which turns the face to the left.
        b.Eye(ink, 194, 126, 21, skin, Palette.Ochre, 1);
        ink.Paint(Form.Blob(112, 112, 150, 96, 172, 108, 216, 90, 232, 104, 176, 120, 146, 112, 116, 122), Palette.Bog, new(4, 4, 0, 0));
        ink.Paint(Form.Blob(150, 136, 166, 130, 178, 148, 174, 168, 142, 172, 130, 158), skin.Toward(Palette.Brick, 0.2f), new(5, 10, 4, 0));
        // The jaw painted next covers the lower edge of this mouth, so changing the height of one
        // means checking the other.
        ink.Maw(Form.Blob(108, 186, 108, 186, 160, 178, 232, 180, 232, 180, 214, 204, 150, 212, 116, 202), 3, 0, 12);
        ink.Paint(Form.Blob(98, 196, 130, 206, 200, 206, 246, 186, 246, 186, 240, 226, 186, 242, 128, 234), skin, new(5, 12, 3, 0));
        // Tusks root at about y 206, on the jaw, and rise to 168 across the mouth. They must
        // follow both.
        foreach (float x in new[] { 126f, 204f })
            ink.Paint(Form.Blob(x - 12, 206, x - 12, 206, x - 3, 168, x - 3, 168, x + 12, 204, x + 12, 204), Palette.Bone, new(4.4f, 7, 2, 0));
        // A hat on the beast replaces the ogre's own headgear, so everything below is skipped.
        // This method does not draw that hat.
        if (b.Hat is not null)
            return;
        // The remainder picks the headgear: Variant 3 gives the iron cap, 4 a tuft of hair, and 5
        // three loose strands. The strands start 12 apart and end 16 apart, so they spread.
        if (b.Variant % 3 == 0) // a hat that belonged to somebody smaller
            ink.Paint(Form.Blob(158, 64, 158, 64, 166, 30, 196, 22, 220, 34, 226, 66, 226, 66), Palette.Iron, new(5, 10, 4, 0));
        else if (b.Variant % 3 == 1)
            ink.Paint(Form.Blob(150, 70, 166, 34, 200, 22, 238, 44, 252, 90, 226, 76, 190, 72).Tufts(b.Variant, 26, 12, 0.5f, -0.4f, p => p.Y < 70),
                Palette.Rust, new(5, 9, 3, 0));
        else
            foreach (int i in new[] { 0, 1, 2 })
                ink.Stroke(Form.Line(176 + i * 12, 62, 172 + i * 16, 40, 186 + i * 16, 26), 6, Palette.Bog, 0.9f, 0.1f);
    }

    /// <summary>All nose and elbows, and something grows on him.</summary>
    public static void Troll(Ink ink, Beast b)
    {
        // Other picks the hair colour, which the tip of the tail and the hair on the head share.
        Tone skin = b.Pick(Palette.Hex(0x7F9468), Palette.Hex(0x8C8AA0), Palette.Hex(0xA28C66), Palette.Hex(0x6E938F)), moss = Palette.Leaf,
            hair = b.Other(Palette.Rust, Palette.Soot, Palette.Linen, Palette.Fir);
        ink.CastShadow(270, 470, 170, 24, 0.55f);
        ink.Limb(skin.Darker(0.3f), 30, 22, 5, 196, 220, 120, 280, 92, 372);
        ink.Hand(82, 392, 42, skin.Darker(0.25f), -70, Palette.Bone);
        ink.Limb(skin.Darker(0.3f), 36, 26, 4, 232, 370, 196, 412, 214, 454);
        ink.Paw(222, 468, 60, skin.Darker(0.25f), Palette.Bone);
        // The tail thins from 13 at t = 0 to 3.9 at t = 1, and the tuft of hair then covers its
        // tip.
        ink.Paint(Form.Ribbon(Form.Line(366, 360, 430, 380, 470, 340, 458, 296), t => 13 * (1 - t * 0.7f)), skin.Darker(0.2f), new(5, 8, 3, 0));
        ink.Paint(Form.Blob(446, 306, 440, 268, 468, 250, 484, 280, 474, 306), hair, new(5, 8, 3, 0));
        ink.Limb(skin, 46, 32, 5, 336, 350, 290, 408, 320, 456);
        // A back bent by many low bridges.
        var body = Form.Blob(176, 226, 200, 160, 270, 118, 356, 136, 408, 214, 404, 310, 372, 384, 290, 404, 214, 388, 192, 310);
        ink.Paint(body, skin, new(6, 34, 7, 0.7f));
        ink.Fill(Form.Blob(200, 270, 236, 250, 262, 290, 254, 360, 220, 372), Palette.Fade(skin.Light, 0.4f));
        // Moss goes on after the body, and the mushrooms after the moss, so they seem to grow out
        // of it.
        ink.Foliage(Form.Blob(286, 122, 340, 112, 396, 160, 420, 226, 392, 220, 350, 172), moss, 20, new(4.6f, 9, 3, 0));
        // Even variants grow three mushrooms. Each step moves 34 right and 36 down and turns 18
        // further, from (330, 118) at 18 to (398, 190) at 54, so they follow the curve of the
        // back.
        if (b.Variant % 2 == 0)
            for (int i = 0; i < 3; i++)
                using (ink.Posed(330 + i * 34, 118 + i * 36, 18 + i * 18, 0.34f))
                    Mushroom(ink, b.Other(Palette.Brick, Palette.Ochre, Palette.Plum));
        // The ragged cloth covers the top of the near leg; the foot waits until after it.
        ink.Paint(Form.Blob(196, 352, 196, 352, 290, 388, 392, 344, 392, 344, 384, 408, 350, 396, 330, 430, 296, 402, 268, 434, 246, 400, 216, 416)
            .Wobble(b.Variant, 4, 14), Palette.Leather, new(5.5f, 14, 4, 0.4f));
        ink.Paw(330, 470, 68, skin, Palette.Bone);
        // The head hangs forward, so the nose arrives first.
        ink.Paint(Form.Ribbon(Form.Line(222, 112, 288, 60, 346, 74), t => 24 * MathF.Sin(0.5f + t * 2.5f)), skin.Darker(0.08f), new(5, 10, 4, 0));
        ink.Paint(Form.Blob(110, 166, 124, 112, 172, 84, 226, 92, 256, 134, 254, 190, 216, 230, 160, 234, 120, 212), skin, new(6, 22, 6, 0.5f));
        ink.Paint(Form.Blob(148, 100, 160, 58, 204, 40, 256, 56, 288, 110, 284, 170, 262, 150, 240, 112, 196, 96)
            .Tufts(b.Variant + 3, 36, 18, 0.3f, 0.5f), hair, new(5, 12, 4, 0));
        b.Eye(ink, 142, 140, 17, skin, Palette.Hex(0xE9C24A), -1, 0.34f);
        b.Eye(ink, 196, 138, 22, skin, Palette.Hex(0xE9C24A), 1, 0.34f);
        ink.Maw(Form.Blob(128, 204, 128, 204, 180, 208, 236, 184, 236, 184, 224, 214, 184, 230, 146, 224), 3, 4, 14);
        // The nose is painted after the eyes and the mouth because it hangs over part of the
        // mouth. The shine, the nostril and the wart at (92, 184) lie on it and have to follow.
        ink.Paint(Form.Blob(158, 130, 176, 132, 184, 160, 172, 196, 122, 222, 76, 232, 48, 212, 60, 186, 104, 174, 144, 156),
            skin.Toward(Palette.Brick, 0.16f), new(5.5f, 15, 6, 0.3f));
        ink.Fill(Form.Oval(78, 200, 15, 8), Palette.Fade(Palette.Cream, 0.6f));
        ink.Fill(Form.Oval(126, 210, 9, 6), Palette.Ink);
        foreach (var (x, y) in new[] { (92f, 184f), (230f, 206f) })
            ink.Paint(Form.Oval(x, y, 8, 7), skin.Toward(Palette.Brick, 0.4f), new(3.6f, 4, 2, 0));
        // The near arm comes last of all and passes in front of the body and the cloth.
        ink.Limb(skin, 38, 24, 6, 366, 216, 414, 290, 380, 366);
        ink.Hand(368, 390, 48, skin, -64, Palette.Bone);
    }

    /// <summary>
    /// Draws around its own origin at the foot of the stem, at full size; the caller sets place,
    /// angle and scale. At the troll's 0.34 the height of about 122 units shrinks to roughly 41.
    /// The cap follows the stem to hide its top, and the spots follow the cap.
    /// </summary>
    private static void Mushroom(Ink ink, Tone cap)
    {
        ink.Paint(Form.Blob(-16, 10, -16, 10, -12, -50, 12, -50, 16, 10, 16, 10), Palette.Linen, new(5, 7, 2, 0));
        ink.Paint(Form.Blob(-62, -40, -62, -40, -44, -90, 0, -112, 44, -90, 62, -40, 62, -40, 0, -32), cap, new(5, 14, 4, 0));
        foreach (var (x, y) in new[] { (-26f, -66f), (8f, -88f), (28f, -58f) })
            ink.Fill(Form.Oval(x, y, 10, 8), Palette.Cream);
    }

    /// <summary>
    /// Far arm, rock and far leg lie behind the chest; the near arm and then the head are painted
    /// over it.
    /// </summary>
    public static void Cyclops(Ink ink, Beast b)
    {
        Tone skin = b.Pick(Palette.Hex(0xD09A70), Palette.Hex(0x88A2A8), Palette.Hex(0xB0A05E), Palette.Hex(0xA97F96)),
            fur = b.Other(Palette.Leather, Palette.Slate, Palette.Linen);
        ink.CastShadow(262, 470, 180, 26, 0.55f);
        // The far arm holds up a rock.
        ink.Limb(skin.Darker(0.25f), 34, 26, 6, 172, 216, 104, 200, 84, 128);
        ink.Fist(84, 116, 42, skin.Darker(0.2f), 90);
        // The rock comes after the fist and covers its upper part, so the hand seems to hold it
        // from below.
        ink.Paint(Form.Blob(22, 76, 34, 30, 84, 8, 134, 22, 152, 66, 128, 104, 70, 112, 36, 102).Wobble(b.Variant, 4, 20), Palette.Stone,
            new(6, 22, 6, 0.8f));
        ink.Stroke(Form.Line(60, 40, 82, 58, 76, 82), 5, Palette.Fade(Palette.Ink, 0.7f));
        ink.Limb(skin.Darker(0.3f), 44, 32, 4, 204, 380, 184, 420, 194, 452);
        ink.Paw(204, 468, 64, skin.Darker(0.25f));
        var chest = Form.Blob(132, 200, 190, 168, 300, 164, 392, 196, 416, 254, 380, 330, 352, 384, 190, 386, 160, 330, 128, 262);
        ink.Paint(chest, skin, new(6, 34, 7, 0.6f));
        ink.Stroke(Form.Line(160, 266, 200, 290, 244, 282), 7, Palette.Fade(skin.Dark, 0.95f));
        ink.Stroke(Form.Line(252, 282, 300, 294, 350, 270), 7, Palette.Fade(skin.Dark, 0.95f));
        ink.Stroke(Form.Line(248, 230, 248, 330, 244, 366), 5, Palette.Fade(skin.Dark, 0.8f));
        for (int i = 0; i < 2; i++)
            ink.Stroke(Form.Line(196, 318 + i * 26, 244, 324 + i * 26, 300, 316 + i * 26), 4.6f, Palette.Fade(skin.Dark, 0.7f));
        ink.Limb(skin.Darker(0.05f), 54, 36, 5, 312, 384, 322, 420, 318, 452);
        // Only points below y 390 are tufted. The hem gets its fringe while the waist stays smooth
        // for the belt painted over it.
        ink.Paint(Form.Blob(150, 356, 150, 356, 250, 376, 366, 350, 366, 350, 382, 420, 300, 442, 230, 436, 160, 424)
            .Tufts(b.Variant, 34, 16, 0, 0.7f, p => p.Y > 390), fur, new(5.5f, 16, 4, 0.5f));
        ink.Paint(Form.Ribbon(Form.Line(146, 354, 250, 378, 370, 346), _ => 12), Palette.Bog, new(5, 8, 3, 0));
        ink.Paw(330, 470, 72, skin);
        ink.Limb(skin, 44, 28, 9, 386, 226, 448, 280, 416, 350);
        ink.Fist(408, 362, 48, skin, 40);
        // The head is mostly eye.
        foreach (int side in Sides)
            ink.Paint(Form.Blob(236 + side * 76, 100, 236 + side * 76, 100, 236 + side * 112, 78, 236 + side * 106, 116, 236 + side * 74, 134),
                skin, new(5, 8, 3, 0));
        ink.Paint(Form.Blob(152, 118, 162, 66, 208, 36, 262, 38, 306, 70, 316, 128, 294, 182, 236, 200, 176, 186), skin, new(6, 24, 6, 0.5f));
        ink.Horn(Form.Line(232, 44, 228, 14, 240, -12), 18, Palette.Bone, 3);
        // A single eye of radius 42 takes the place of the usual pair, and its colour is picked
        // separately from skin and fur.
        b.Eye(ink, 216, 102, 42, skin, b.Pick(Palette.Leaf, Palette.Denim, Palette.Brick), 1, 0.22f, 0);
        ink.Paint(Form.Blob(160, 70, 206, 50, 268, 62, 274, 76, 214, 70, 168, 84), Palette.Bog, new(4, 5, 0, 0));
        b.Mouth(ink, Form.Blob(168, 158, 168, 158, 214, 164, 276, 150, 276, 150, 262, 178, 216, 188, 180, 180), 5, 2, 12);
    }

    /// <summary>
    /// The head hangs low in front of the shoulders, so the mane and horns are painted before it
    /// and the muzzle after.
    /// </summary>
    public static void Bull(Ink ink, Beast b)
    {
        Tone hide = b.Pick(Palette.Hex(0x8A5236), Palette.Hex(0x4E4650), Palette.Hex(0xB99468), Palette.Hex(0x7A3E3A)),
            muzzle = hide.Toward(Palette.Linen, 0.45f);
        ink.CastShadow(270, 470, 180, 26, 0.55f);
        ink.Paint(Form.Ribbon(Form.Line(388, 360, 448, 350, 476, 410), _ => 8), hide, new(5, 6, 2, 0));
        ink.Paint(Form.Blob(462, 400, 492, 406, 488, 446, 470, 452), Palette.Soot, new(5, 8, 2, 0));
        ink.Limb(hide.Darker(0.3f), 34, 26, 8, 170, 232, 108, 280, 126, 346);
        ink.Fist(128, 356, 42, hide.Darker(0.25f), 60);
        // The far leg comes first, darker and with its hoof 4 units higher, which sets it further
        // back.
        foreach (var (x, y, dark) in new[] { (212f, 466f, 0.3f), (330f, 470f, 0f) })
        {
            ink.Limb(hide.Darker(dark), 48, 24, 4, x + 6, 372, x + 22, 412, x, 444);
            // The hoof begins at y - 38, which is 428 or 432, above the leg's end at 444, so it
            // covers the ankle. The stroke after it marks the cleft.
            ink.Paint(Form.Blob(x - 40, y, x - 40, y, x - 34, y - 34, x - 24, y - 38, x + 22, y - 38, x + 28, y - 34, x + 30, y, x + 30, y),
                Palette.Soot, new(5, 10, 4, 0));
            ink.Stroke(Form.Line(x - 12, y - 36, x - 14, y), 4.4f, null, 0.9f, 0.9f);
        }
        ink.Paint(Form.Blob(134, 206, 196, 160, 306, 152, 402, 190, 424, 254, 380, 336, 346, 394, 200, 392, 168, 332, 132, 266), hide,
            new(6, 36, 7, 0.6f));
        ink.Stroke(Form.Line(166, 282, 210, 304, 256, 294, 304, 306, 356, 282), 7, Palette.Fade(hide.Dark, 0.95f));
        ink.Paint(Form.Ribbon(Form.Line(160, 352, 250, 384, 372, 342), _ => 17), Palette.Leather, new(5, 9, 3, 0));
        ink.Metal(Form.Oval(246, 382, 27, 25), Palette.Brass, new(5, 8, 3, 0));
        // The cloth follows the belt and the buckle and covers the lower part of the buckle, which
        // reaches down to 407.
        ink.Paint(Form.Blob(190, 392, 190, 392, 312, 392, 312, 392, 320, 446, 250, 456, 196, 446), b.Other(Palette.Wine, Palette.Royal, Palette.Fir),
            new(5, 12, 4, 0.3f));
        // A mane between the shoulders, and the head low before it.
        ink.Paint(Form.Blob(150, 150, 210, 84, 300, 90, 366, 150, 376, 216, 300, 232, 200, 232).Tufts(b.Variant, 40, 20, -0.1f, 0.7f),
            hide.Darker(0.45f), new(5.5f, 14, 4, 0));
        // The horns are written out separately, since the turned head rules out a plain mirror
        // image. The near one is thicker, 24 against 20. They go over the mane and under the head,
        // which hides their roots.
        foreach (int side in Sides)
            ink.Horn(side < 0 ? Form.Line(146, 122, 92, 108, 62, 66, 80, 22) : Form.Line(250, 108, 310, 86, 330, 34, 300, -2),
                side < 0 ? 20 : 24, Palette.Bone, 4);
        ink.Paint(Form.Blob(254, 128, 254, 128, 296, 118, 316, 136, 290, 154, 256, 152), hide, new(5, 9, 3, 0));
        ink.Paint(Form.Blob(136, 128, 152, 96, 208, 84, 256, 104, 264, 158, 238, 214, 196, 250, 128, 248, 100, 216, 116, 172), hide,
            new(6, 22, 6, 0.5f));
        ink.Paint(Form.Blob(92, 212, 116, 184, 168, 182, 206, 202, 204, 244, 164, 264, 110, 258), muzzle, new(5.5f, 14, 5, 0));
        foreach (float x in new[] { 116f, 158f })
            ink.Fill(Form.Oval(x, 212, 10, 8), Palette.Ink);
        // The ring hangs over the muzzle just below the nostrils, so it comes after both.
        ink.Hoop(Form.Oval(134, 238, 22, 24), 11, 5.5f, Palette.Gold);
        b.Eye(ink, 146, 150, 16, hide, Palette.Brick, -1, 0.36f, 20);
        b.Eye(ink, 208, 148, 21, hide, Palette.Brick, 1, 0.36f, 20);
        ink.Paint(Form.Blob(150, 106, 184, 78, 230, 82, 236, 116, 208, 122, 196, 108, 178, 126, 168, 110).Tufts(b.Variant + 1, 22, 8, 0, 0.6f),
            hide.Darker(0.5f), new(4.6f, 8, 3, 0));
        ink.Limb(hide, 46, 28, 9, 388, 222, 452, 282, 408, 350);
        // The axe lies between the arm and the fist, so the fist closes over its handle; pose and
        // fist share x = 402 and should move together. The angle is 14 plus the remainder of
        // Variant * 7 by 50: Variant 3 gives 35, and 8 gives 14 + 6 = 20. For variants from zero
        // up it stays between 14 and 63.
        using (ink.Posed(402, 366, 2))
            WeaponIcon.InHand(ink, WeaponKind.Axe, 14 + b.Variant * 7 % 50, 0.72f);
        ink.Fist(402, 362, 46, hide, 30);
    }
}
