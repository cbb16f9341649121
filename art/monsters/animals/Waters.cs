/*
 * Draws five water animals onto the given Ink, one per public method, with no calls between them.
 * Unlike figures built around x = 0, these use absolute coordinates roughly 0 to 510 wide, with
 * the ground at y 470 where the shadow is cast first. Far limbs, body, face and near limbs mostly
 * follow in that order, since later paint covers earlier paint. The Beast chooses the colours
 * through Pick and Other, and its Variant also decides the turtle's load and the crocodile's
 * sword. The three Finish values are the only shared state, and they are read-only.
 */
namespace VantorGames.Art.Monsters;

/// <summary>Animals of rivers, ponds and seas, upright on two legs.</summary>
internal static class Waters
{
    /// <summary>
    /// Full goes on the main body or shell, Half mostly on limbs and larger parts, and Fine on
    /// small props. Shapes that need something between them, such as the shark's head, build their
    /// own Finish in place.
    /// </summary>
    private static readonly Finish Full = new(6.5f, 34, 8, 0.5f), Half = new(5.5f, 14, 4, 0), Fine = new(4.6f, 7, 3, 0);

    public static void Shark(Ink ink, Beast b)
    {
        // The belly is mixed from the chosen skin, so it follows whichever colour Pick returns.
        Tone skin = b.Pick(Palette.Hex(0x6E8CA4), Palette.Hex(0x6A6A84), Palette.Hex(0x7E9A8C), Palette.Hex(0x4E6A8E)),
            belly = skin.Toward(Palette.Cream, 0.75f), trunks = b.Other(Palette.Brick, Palette.Ochre, Palette.Fir);
        ink.CastShadow(262, 470, 160, 24, 0.55f);
        ink.Paint(Form.Blob(360, 360, 420, 370, 500, 300, 500, 300, 476, 376, 504, 440, 504, 440, 420, 430, 360, 420), skin.Darker(0.15f), Half);
        // The second value darkens the leg on the far side; the near one keeps the plain skin. The
        // trunks painted later cover the tops of both legs at y 400.
        foreach (var (x, d) in new[] { (210f, 0.25f), (326f, 0f) })
        {
            ink.Limb(skin.Darker(d), 36, 26, 2, x, 400, x + 2, 430, x, 450);
            ink.Paw(x + 16, 470, 62, skin.Darker(d));
        }
        ink.Paint(Form.Blob(350, 150, 350, 150, 420, 60, 436, 60, 436, 60, 424, 170, 404, 250, 404, 250), skin.Darker(0.15f), Half);
        ink.Paint(Form.Blob(150, 330, 130, 220, 170, 120, 262, 60, 350, 90, 400, 200, 408, 320, 370, 410, 260, 430, 176, 404), skin, Full);
        ink.Fill(Form.Blob(150, 330, 160, 262, 240, 250, 290, 300, 300, 380, 250, 420, 180, 396), Palette.Fade(belly.Base, 0.9f));
        ink.Paint(Form.Blob(164, 372, 262, 392, 392, 360, 392, 360, 390, 420, 340, 446, 262, 430, 200, 440, 170, 410), trunks, Half);
        for (int i = 0; i < 3; i++)
            ink.Fill(Form.Oval(210 + i * 66, 406, 11, 11), Palette.Fade(Palette.Cream, 0.9f));
        // The mouth goes before the head, whose lower edge then overlaps the upper lip.
        ink.Maw(Form.Blob(92, 214, 92, 214, 180, 196, 300, 190, 300, 190, 300, 262, 230, 310, 140, 296), 9, 7, 26, 6);
        ink.Paint(Form.Blob(48, 172, 90, 120, 180, 76, 262, 62, 330, 90, 350, 160, 310, 200, 200, 200, 110, 210), skin, new(6.5f, 24, 8, 0.4f));
        for (int i = 0; i < 3; i++)
            ink.Stroke(Form.Line(344 + i * 18, 210, 352 + i * 16, 240, 346 + i * 16, 270), 7, Palette.Fade(Palette.Ink, 0.8f), 0.6f, 0.3f);
        // The eye on side -1 is smaller than its partner, 18 against 24, which turns the face to
        // three-quarter view. The other animals here do the same.
        b.Eye(ink, 176, 130, 18, skin, Palette.Ink, -1, 0.34f, 20);
        b.Eye(ink, 254, 124, 24, skin, Palette.Ink, 1, 0.34f, 20);
        foreach (float x in new[] { 78f, 104 })
            ink.Fill(Form.Oval(x, 168, 6, 5), Palette.Ink);
        ink.Limb(skin.Darker(0.2f), 26, 18, 2, 160, 310, 100, 330, 84, 380);
        ink.Hand(80, 386, 34, skin.Darker(0.15f), -70);
        ink.Limb(skin, 32, 22, 3, 386, 290, 440, 310, 436, 246);
        // The trident is drawn in its own tilted frame with the origin at the grip. The crossbar
        // comes last because it hides the prong ends at -126 and the shaft top at -130. The fist
        // follows outside the frame, so that it closes over the shaft.
        using (ink.Posed(438, 246, 10))
        {
            ink.Paint(Form.Box(-7, -130, 7, 60, 4), Palette.Silver, Fine);
            foreach (int s in new[] { -1, 0, 1 })
                ink.Paint(Form.Box(s * 17 - 5, -186, s * 17 + 5, -126, 3), Palette.Silver, Fine);
            ink.Paint(Form.Box(-24, -134, 24, -120, 4), Palette.Silver, Fine);
        }
        ink.Fist(436, 240, 36, skin, 80);
    }

    public static void Turtle(Ink ink, Beast b)
    {
        Tone skin = b.Pick(Palette.Hex(0x8AA45A), Palette.Hex(0x7A9A8E), Palette.Hex(0xB09A5E)),
            shell = b.Other(Palette.Hex(0x7A5A34), Palette.Hex(0x4E7050), Palette.Hex(0x7E4A4A), Palette.Hex(0x506488));
        ink.CastShadow(270, 470, 200, 26, 0.55f);
        // Using 1.1 rather than 1 leaves the tail a width value of 1.5 at its tip instead of zero;
        // it starts at 16.5.
        ink.Paint(Form.Ribbon(Form.Line(420, 420, 470, 430, 500, 404), t => 15 * (1.1f - t)), skin, Fine);
        foreach (var (x, d) in new[] { (200f, 0.3f), (392f, 0.15f) })
            ink.Paw(x, 470, 70, skin.Darker(d), Palette.Bone);
        // Kept in a variable because the same outline is painted and then used to confine the
        // plates.
        var dome = Form.Blob(130, 400, 150, 280, 230, 180, 330, 170, 430, 260, 460, 390, 460, 390, 300, 424);
        ink.Paint(dome, shell, Full);
        // Plates reach 44 to each side of their centre, so those near the edge overrun the shell:
        // the one at x 432 extends to 476, while the dome ends near 460. Within holds them to the
        // outline, and the rim painted next covers the lower edge.
        using (ink.Within(dome))
            foreach (var (x, y) in new[]
            {
                (300f, 230f), (220f, 300f), (300f, 330f), (384f, 300f), (170f, 370f), (258f, 400f), (350f, 404f), (432f, 370f)
            })
                ink.Paint(Form.Poly(x - 44, y, x - 24, y - 42, x + 24, y - 42, x + 44, y, x + 24, y + 42, x - 24, y + 42), shell.Lighter(0.2f),
                    new(5, 10, 4, 0.3f));
        ink.Paint(Form.Blob(112, 392, 200, 424, 330, 434, 478, 396, 470, 430, 330, 460, 190, 450, 116, 420), shell.Toward(Palette.Cream, 0.5f), Half);
        // The neck must follow the shell and rim, because it comes out in front of them; the head
        // then covers its upper end.
        ink.Limb(skin, 46, 42, 4, 160, 400, 100, 350, 118, 260);
        ink.Paint(Form.Blob(44, 230, 70, 160, 140, 130, 204, 166, 210, 236, 160, 286, 90, 284, 50, 262), skin, new(6.5f, 22, 7, 0.5f));
        ink.Stroke(Form.Line(56, 254, 100, 262, 160, 244), 7, null, 0.7f, 0.4f);
        foreach (float y in new[] { 300f, 324, 348 })
            ink.Stroke(Form.Line(84, y, 116, y + 8, 146, y), 4.6f, Palette.Fade(skin.Dark, 0.9f));
        b.Eye(ink, 94, 196, 21, skin, Palette.Brick, -1, 0.46f, -6);
        b.Eye(ink, 158, 192, 27, skin, Palette.Brick, 1, 0.46f, -6);
        ink.Paint(Form.Blob(60, 140, 110, 116, 160, 112, 200, 134, 160, 128, 110, 132), Palette.Linen, Fine); // brows to hide behind
        ink.Paw(250, 472, 78, skin, Palette.Bone);
        // Even variants, zero included, carry a flag and a box. The box is painted second and
        // covers the flag's anchor at (300, 184).
        if (b.Variant % 2 == 0)
        {
            House.Flag(ink, 300, 184, 84, Palette.Brick);
            ink.Paint(Form.Box(268, 150, 336, 190, 4), Palette.Oak, Half);
        }
    }

    public static void Penguin(Ink ink, Beast b)
    {
        Tone coat = b.Pick(Palette.Hex(0x3E4256), Palette.Hex(0x4A5E7E), Palette.Hex(0x5A4250)), front = Palette.Hex(0xEDE6D6),
            orange = Palette.Hex(0xE09A3A);
        ink.CastShadow(262, 470, 150, 24, 0.55f);
        foreach (var (x, d) in new[] { (206f, 0.25f), (320f, 0f) })
            ink.Paint(Form.Blob(x - 70, 470, x - 70, 470, x - 50, 440, x + 10, 432, x + 36, 452, x + 36, 470, x + 36, 470),
                ((Tone)orange).Darker(d), Half);
        // The far flipper goes before the body, which hides its root; the near one is painted
        // after the body, further down.
        ink.Paint(Form.Blob(170, 250, 120, 290, 70, 380, 70, 380, 120, 370, 180, 330), coat.Darker(0.2f), Half);
        ink.Paint(Form.Blob(150, 330, 140, 200, 170, 100, 262, 50, 350, 96, 384, 200, 396, 330, 360, 430, 262, 456, 180, 430), coat, Full);
        ink.Paint(Form.Blob(160, 340, 166, 240, 220, 216, 290, 226, 320, 300, 306, 400, 240, 440, 184, 418), front, Half);
        ink.Fill(Form.Blob(150, 150, 180, 106, 240, 110, 250, 160, 240, 210, 180, 220, 150, 190), front.Base);
        ink.Fill(Form.Blob(250, 150, 262, 110, 310, 112, 326, 160, 306, 206, 262, 206), front.Base);
        b.Eye(ink, 196, 148, 22, front, Palette.Denim, -1, 0.32f, 18);
        b.Eye(ink, 280, 146, 28, front, Palette.Denim, 1, 0.32f, 18);
        // Painted after both face patches and eyes, so the beak overlaps the place where the
        // patches meet.
        ink.Paint(Form.Blob(100, 190, 100, 190, 180, 166, 244, 170, 248, 200, 200, 216, 150, 208), orange, Half);
        ink.Stroke(Form.Line(108, 192, 170, 196, 240, 188), 5);
        foreach (int s in Sides)
            ink.Paint(Form.Blob(230, 250, 230, 250, 230 + s * 44, 228, 230 + s * 44, 228, 230 + s * 44, 276, 230 + s * 44, 276),
                b.Other(Palette.Brick, Palette.Ochre), Fine);
        ink.Paint(Form.Oval(230, 252, 10, 12), Palette.Wine, Fine);
        ink.Paint(Form.Box(196, 10, 312, 78, 4), Palette.Soot, Half);
        ink.Paint(Form.Box(160, 66, 350, 86, 8), Palette.Soot, Half);
        // The band is inset by 3 on each side of the crown, which leaves the crown's outline
        // visible, and it stops at y 64, just above the brim at 66.
        ink.Fill(Form.Box(199, 48, 309, 64), Palette.Brick);
        ink.Paint(Form.Blob(360, 220, 420, 240, 476, 200, 476, 200, 466, 266, 400, 310, 370, 300), coat, Half);
        // The cane comes after the near flipper, so it passes in front. Its knob is drawn last and
        // covers the top of the shaft.
        using (ink.Posed(464, 220, 20))
        {
            ink.Paint(Form.Box(-6, -120, 6, 190, 4), Palette.Walnut, Fine);
            ink.Paint(Form.Oval(0, -124, 15, 15), Palette.Gold, Fine);
        }
    }

    public static void Crocodile(Ink ink, Beast b)
    {
        Tone skin = b.Pick(Palette.Hex(0x6E8E4A), Palette.Hex(0x5E7E7A), Palette.Hex(0x9A8A4E)), belly = skin.Toward(Palette.Cream, 0.6f);
        ink.CastShadow(280, 470, 180, 24, 0.55f);
        // One resampled centre line serves both the tail and its spikes, so reshaping it moves
        // them together.
        var tail = Form.Line(350, 380, 430, 420, 500, 380, 490, 310).Resample(20);
        ink.Paint(Form.Ribbon(tail, t => 44 * (1.02f - t)), skin.Darker(0.1f), Half);
        // Seven spikes sit at 0.2 to 0.8 of the tail's length, each turned to the local angle.
        // Their bases move inwards as the tail thins: from -29.2 at i = 2 to -8.8 at i = 8, while
        // the tail's width value falls from about 36.1 to 9.7.
        for (int i = 2; i < 9; i++)
        {
            var (p, a) = tail.Along(i / 10f);
            using (ink.Posed(p.X, p.Y, a))
                ink.Paint(Form.Poly(-11, -36 + i * 3.4f, 0, -62 + i * 4, 11, -36 + i * 3.4f), skin.Darker(0.4f), Fine);
        }
        ink.Limb(skin.Darker(0.3f), 28, 20, 3, 200, 270, 140, 300, 120, 350);
        ink.Hand(112, 358, 36, skin.Darker(0.25f), -60, Palette.Bone);
        foreach (var (x, d) in new[] { (240f, 0.25f), (350f, 0f) })
        {
            ink.Limb(skin.Darker(d), 42, 28, 3, x, 390, x - 12, 430, x, 452);
            ink.Paw(x + 12, 472, 66, skin.Darker(d), Palette.Bone);
        }
        ink.Paint(Form.Blob(200, 240, 260, 190, 350, 200, 400, 280, 404, 370, 350, 420, 250, 420, 200, 370, 186, 300), skin, Full);
        var front = Form.Blob(200, 260, 250, 240, 300, 280, 310, 360, 270, 414, 216, 392, 196, 330);
        ink.Fill(front, belly.Base);
        // The stripes run from x 180 to 320, wider than the belly, and rely on Within to trim them
        // to its curved edge.
        using (ink.Within(front))
            for (int i = 0; i < 6; i++)
                ink.Stroke(Form.Line(180, 274 + i * 25, 250, 284 + i * 25, 320, 270 + i * 25), 4.6f, Palette.Fade(belly.Dark, 0.9f), 1, 1);
        // Lower jaw, mouth and upper head are stacked in this order, so the snout overlaps the top
        // of the mouth.
        ink.Paint(Form.Blob(40, 214, 40, 214, 110, 236, 220, 244, 300, 220, 300, 220, 280, 262, 180, 272, 80, 250), skin.Darker(0.2f), Half);
        ink.Maw(Form.Blob(20, 166, 20, 166, 130, 180, 290, 170, 290, 170, 290, 220, 200, 246, 90, 236, 30, 206), 11, 10, 19);
        ink.Paint(Form.Blob(10, 150, 24, 122, 70, 120, 150, 134, 200, 92, 280, 80, 340, 120, 344, 190, 290, 196, 180, 180, 80, 178, 26, 176), skin,
            new(6.5f, 20, 7, 0.5f));
        ink.Fill(Form.Oval(38, 134, 8, 5), Palette.Ink);
        ink.Fill(Form.Oval(62, 134, 8, 5), Palette.Ink);
        ink.Spots(Form.Oval(240, 150, 90, 40), 9, 9, Palette.Fade(skin.Dark, 0.7f));
        b.Eye(ink, 206, 92, 21, skin, Palette.Ochre, -1, 0.34f, 16, true);
        b.Eye(ink, 276, 88, 28, skin, Palette.Ochre, 1, 0.34f, 16, true);
        ink.Limb(skin, 32, 22, 4, 386, 260, 440, 290, 420, 336);
        // Multiplication comes before the remainder, so variant 1 gives sword 13 and variant 5
        // gives 65 % 60 = 5. For non-negative variants that do not overflow, the number stays
        // within 0 to 59, and 60 variants in a row give 60 different numbers. The fist is painted
        // afterwards to cover the grip.
        using (ink.Posed(420, 340, 30))
            WeaponIcon.InHand(ink, WeaponKind.Sword, b.Variant * 13 % 60, 0.62f);
        ink.Fist(420, 338, 36, skin, 30);
    }

    public static void Walrus(Ink ink, Beast b)
    {
        Tone skin = b.Pick(Palette.Hex(0x9A7060), Palette.Hex(0x7A7A90), Palette.Hex(0xA88E70)), belly = skin.Lighter(0.35f);
        ink.CastShadow(270, 470, 210, 28, 0.6f);
        ink.Paint(Form.Blob(380, 430, 440, 400, 506, 410, 506, 410, 480, 440, 500, 470, 500, 470, 400, 470), skin.Darker(0.25f), Half);
        ink.Paint(Form.Blob(120, 440, 110, 330, 140, 200, 200, 110, 300, 90, 370, 160, 410, 300, 440, 430, 400, 470, 400, 470, 160, 470, 160, 470),
            skin, Full);
        ink.Fill(Form.Blob(140, 440, 140, 350, 200, 300, 280, 320, 300, 400, 280, 460, 160, 462), Palette.Fade(belly.Base, 0.7f));
        // Side mirrors one flipper outline: the tips land at x 54 and 466, and the inner edge
        // moves 24 the opposite way.
        foreach (var (x, side, d) in new[] { (124f, -1, 0.25f), (396f, 1, 0f) })
            ink.Paint(Form.Blob(x, 300, x + side * 50, 350, x + side * 70, 440, x + side * 70, 440, x + side * 10, 420, x - side * 24, 370),
                skin.Darker(d), Half);
        // Tusks start at y 230, above the muzzle's lower edge, and are painted first so that the
        // muzzle hides their roots.
        foreach (float x in new[] { 176f, 250 })
            ink.Paint(Form.Blob(x - 17, 230, x - 17, 230, x + 17, 230, x + 17, 230, x + 8, 330, x - 6, 372, x - 6, 372, x - 17, 320),
                Palette.Bone, Half);
        ink.Paint(Form.Blob(110, 210, 150, 160, 212, 176, 270, 156, 320, 200, 310, 250, 262, 262, 212, 246, 160, 264, 116, 250), belly, Half);
        // Seven whiskers per side are only collected here; FlushStrokes below paints them together
        // in one colour. The flush must stay before the nose, or the whiskers would lie over it.
        for (int i = 0; i < 7; i++)
            foreach (int s in Sides)
                ink.AddStroke(Form.Line(212 + s * (30 + i * 8), 196 + i * 7, 212 + s * (80 + i * 9), 210 + i * 10,
                    212 + s * (110 + i * 6), 246 + i * 8), 6, 0.9f, 0.2f);
        ink.FlushStrokes(Palette.Hex(0x5A4034));
        ink.Paint(Form.Blob(180, 166, 212, 150, 246, 164, 230, 188, 196, 188), Palette.Soot, Fine);
        b.Eye(ink, 170, 134, 16, skin, Palette.Ochre, -1, 0.36f);
        b.Eye(ink, 252, 130, 21, skin, Palette.Ochre, 1, 0.36f);
        // The cap is closed off by the two shapes after it: the band covers its lower edge, and
        // the bobble covers its top near y 24.
        ink.Paint(Form.Blob(190, 92, 190, 92, 210, 30, 290, 24, 312, 90, 312, 90, 250, 76), b.Other(Palette.Denim, Palette.Brick, Palette.Fir), Half);
        ink.Paint(Form.Ribbon(Form.Line(180, 96, 250, 78, 322, 92), _ => 12), Palette.Linen, Fine);
        ink.Paint(Form.Oval(252, 20, 19, 18), Palette.Linen, Fine);
    }
}
