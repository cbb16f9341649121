/*
 * Draws three armoured insects and their kin, one per public method, each straight onto the given
 * Ink in canvas coordinates. Colours come from the Beast first, then shapes are painted mostly
 * from back to front, so a call's position decides what it covers: tails, wings and far legs go
 * under the body, and the near arm and what it holds come last. The methods share three finishes
 * and no changing state. Where markings must not spill over a shape, its outline is kept in a
 * variable and used as a clip.
 */
namespace VantorGames.Art.Monsters;

/// <summary>Scorpions, bees and beetles.</summary>
internal static class Crawlers
{
    /// <summary>
    /// Three weights of finish, from large masses through medium parts to small details; the first
    /// three values fall together from one to the next. They are shared by the three creatures, so
    /// changing one alters them all.
    /// </summary>
    private static readonly Finish Full = new(6.5f, 32, 8, 0.5f), Half = new(5.5f, 14, 4, 0), Fine = new(4.6f, 7, 3, 0);

    public static void Scorpion(Ink ink, Beast b)
    {
        Tone shell = b.Pick(Palette.Hex(0xA85A34), Palette.Hex(0x4E4A62), Palette.Hex(0xB8964A), Palette.Hex(0x5E7E58));
        SKColor venom = b.Other(Palette.Fel, Palette.Ember, Palette.Witch);
        ink.CastShadow(270, 470, 210, 26, 0.55f);
        var tail = Form.Line(400, 350, 490, 300, 480, 160, 380, 70, 280, 76).Resample(30);
        // Eight plates are threaded along the tail line, each turned to the line's angle there.
        // Dividing by 7.4 puts the last at about 0.95 of the way, just short of the end where the
        // sting takes over. Radii shrink from 43 to 22, and i % 2 darkens every second plate by
        // 0.16 so the joints show.
        for (int i = 0; i < 8; i++)
        {
            var (p, a) = tail.Along(i / 7.4f);
            float r = 43 - i * 3;
            using (ink.Posed(p.X, p.Y, a))
                ink.Paint(Form.Oval(0, 0, r, r * 0.86f, 0.15f), shell.Darker(i % 2 * 0.16f), Half);
        }
        ink.Paint(Form.Blob(300, 50, 260, 36, 214, 70, 196, 140, 196, 140, 236, 120, 290, 110), venom, Half);
        ink.Paint(Form.Blob(192, 150, 192, 150, 206, 176, 192, 192, 178, 176), venom, Fine);
        // Four pairs of legs, with hips at x = 210 to 282 on the left and 330 to 402 on the right.
        // The width factor of 1.05 - t takes them from 14.7 to 0.7, so the tip never quite reaches
        // zero. The body painted next covers the hips.
        for (int i = 0; i < 4; i++)
            foreach (int s in Sides)
            {
                float x = 270 + s * 60 + i * 24;
                ink.Paint(Form.Ribbon(Form.Line(x, 400, x + s * 66, 350 + i * 9, x + s * 104, 466 - i * 5).Resample(14), t => 14 * (1.05f - t)),
                    shell.Darker(s < 0 ? 0.35f : 0.15f), Fine);
            }
        ink.Paint(Form.Blob(130, 380, 180, 310, 290, 284, 400, 320, 440, 390, 380, 440, 240, 446, 150, 424), shell, Full);
        for (int i = 0; i < 3; i++)
            ink.Stroke(Form.Line(310 + i * 38, 296 + i * 12, 324 + i * 40, 360, 306 + i * 38, 430), 6, Palette.Fade(shell.Dark, 0.9f));
        // Draws a pincer around its wrist at (x, y). A side of -1 flips the shape through the
        // horizontal scale and reverses the tilt, so one outline serves both arms. The far claw is
        // used before the head and the near one at the very end.
        void Claw(float x, float y, int side, float size, float dark)
        {
            using var _ = ink.Posed(x, y, side * -30, side * size, size);
            ink.Paint(Form.Blob(-24, 30, 20, 50, 70, 16, 96, -50, 80, -120, 80, -120, 56, -60, 44, -50, 44, -50, 22, -76, 22, -136, 22, -136,
                -30, -90, -46, -20), shell.Darker(dark), Full);
        }
        ink.Limb(shell.Darker(0.25f), 22, 18, 3, 160, 370, 90, 380, 70, 320);
        Claw(66, 296, -1, 0.8f, 0.2f);
        ink.Paint(Form.Blob(110, 350, 130, 290, 200, 262, 270, 290, 280, 360, 230, 410, 150, 402), shell.Lighter(0.1f), Full);
        b.Eye(ink, 158, 318, 23, shell, Palette.Ochre, -1, 0.3f, 18, true);
        b.Eye(ink, 230, 314, 30, shell, Palette.Ochre, 1, 0.3f, 18, true);
        ink.Maw(Form.Blob(140, 366, 140, 366, 190, 374, 252, 360, 252, 360, 228, 394, 180, 400), 4, 3, 12);
        ink.Limb(shell, 26, 20, 3, 290, 400, 350, 440, 396, 400);
        Claw(398, 380, 1, 0.86f, 0);
    }

    public static void Bee(Ink ink, Beast b)
    {
        Tone stripe = b.Pick(Palette.Hex(0xEDB83C), Palette.Hex(0xD8703A), Palette.Hex(0x9AC05A), Palette.Hex(0xC88AC0)),
            dark = Palette.Hex(0x4A3A40);
        ink.CastShadow(262, 476, 110, 14, 0.35f);
        // The wings share one outline, and each row gives position, turn and scale. They are
        // painted before the body so that their roots at the pose's origin are hidden by it.
        foreach (var (x, y, turn, s, d) in new[] { (300f, 170f, 24f, 1f, 0f), (340f, 200f, 56f, 0.8f, 0f), (230f, 170f, -16f, 0.86f, 0.2f) })
            using (ink.Posed(x, y, turn, s))
            {
                ink.Paint(Form.Blob(0, 30, -50, -70, -10, -170, 60, -150, 66, -40), Palette.Hex(0xD0E4EA), Half);
                ink.Stroke(Form.Line(6, 10, 0, -60, 14, -130), 5, Palette.Fade(Palette.Denim, 0.6f));
                ink.Stroke(Form.Line(6, -20, 36, -70, 46, -110), 4, Palette.Fade(Palette.Denim, 0.6f));
            }
        ink.Paint(Form.Poly(400, 370, 486, 436, 384, 410), dark, Fine);
        // This outline is used three times: for the fill, to clip the stripes, and for the
        // contour.
        var body = Form.Blob(200, 300, 240, 210, 340, 210, 420, 290, 424, 380, 350, 430, 250, 410);
        ink.Paint(body, stripe, Full);
        using (ink.Within(body))
            for (int i = 0; i < 3; i++)
                ink.Stroke(Form.Line(296 + i * 44, 190 + i * 16, 322 + i * 40, 310, 256 + i * 48, 446), 25, dark.Base, 1, 1);
        // The stripes run beyond the body and are cut at its outline, which leaves them lying over
        // the inner half of the painted edge. Drawing the contour again restores it, at 6.5, the
        // same number that opens Full.
        ink.Contour(body, 6.5f);
        foreach (var (x, d) in new[] { (220f, 0f), (262f, 0.1f), (304f, 0f) })
            ink.Paint(Form.Ribbon(Form.Line(x, 400, x - 10, 434, x - 24, 452), t => 9 - 3 * t), dark, Fine);
        ink.Paint(Form.Blob(150, 240, 180, 200, 262, 200, 290, 260, 262, 330, 190, 330).Tufts(b.Variant, 30, 16),
            stripe.Toward(Palette.Cream, 0.4f), Half);
        // The lean moves the tip sideways and the bend by 0.4 of that: for x = 150 and lean -56
        // the tip is at 94 and the bend at 127.6. The head comes afterwards and covers the roots
        // at y = 160.
        foreach (var (x, lean) in new[] { (150f, -56f), (210f, 10f) })
        {
            ink.Paint(Form.Ribbon(Form.Line(x, 160, x + lean * 0.4f, 100, x + lean, 76), _ => 5.5f), dark, Fine);
            ink.Paint(Form.Oval(x + lean, 72, 13, 13), stripe, Fine);
        }
        ink.Paint(Form.Blob(70, 230, 90, 160, 170, 130, 250, 160, 266, 230, 220, 300, 130, 304), dark.Lighter(0.15f), Full);
        b.Eye(ink, 122, 206, 33, dark, Palette.Brick, -1, 0.32f, 20);
        b.Eye(ink, 206, 202, 41, dark, Palette.Brick, 1, 0.32f, 20);
        ink.Maw(Form.Blob(110, 256, 110, 256, 164, 266, 224, 250, 224, 250, 200, 284, 150, 288), 3, 2, 11);
        ink.Paint(Form.Ribbon(Form.Line(300, 320, 240, 380, 170, 380), t => 13 - 4 * t), dark, Fine);
        // The spear is drawn upright around the grip and turned as a whole. The metal tip starts
        // at -128 and the shaft ends at -130, an overlap of 2 that leaves no gap between them.
        using (ink.Posed(160, 384, -70))
        {
            ink.Paint(Form.Box(-6, -130, 6, 70, 3), Palette.Pine, Fine);
            ink.Metal(Form.Poly(-17, -128, 0, -196, 17, -128), Palette.Steel, Half);
        }
    }

    public static void Beetle(Ink ink, Beast b)
    {
        Tone wing = b.Pick(Palette.Hex(0x3E6E7E), Palette.Hex(0x6E3E5E), Palette.Hex(0x4E7A3E), Palette.Hex(0x8A6A2E)), body = Palette.Hex(0x3A343E);
        ink.CastShadow(262, 470, 190, 26, 0.55f);
        ink.Paint(Form.Oval(404, 390, 84, 82).Wobble(4, 7, 26), Palette.Hex(0x8A6440), Full);
        foreach (var (x, y, r) in new[] { (380f, 360f, 16f), (430f, 400f, 20f), (396f, 430f, 12f) })
            ink.Fill(Form.Oval(x, y, r, r * 0.8f), Palette.Fade(Palette.Bog, 0.5f));
        // Each row holds a hip and a foot, and the knee is worked out as their midpoint moved 10
        // left and 30 up. From (170, 330) to (90, 300) the midpoint is (130, 315), so the knee
        // bends at (120, 285).
        foreach (var (x, y, ex, ey) in new[] { (170f, 330f, 90f, 300f), (180f, 370f, 80f, 390f), (200f, 410f, 130f, 466f), (310f, 420f, 330f, 468f) })
            ink.Paint(Form.Ribbon(Form.Line(x, y, (x + ex) / 2 - 10, (y + ey) / 2 - 30, ex, ey).Resample(14), t => 13 - 7 * t), body, Fine);
        ink.Paint(Form.Blob(160, 290, 190, 190, 270, 150, 350, 190, 384, 300, 350, 410, 262, 440, 180, 400), wing, Full);
        ink.Stroke(Form.Line(270, 154, 284, 290, 264, 436), 7, null, 0.9f, 0.7f);
        ink.Fill(Form.Blob(190, 290, 206, 220, 240, 190, 230, 240, 210, 310), Palette.Fade(Palette.Cream, 0.45f));
        ink.Spots(Form.Oval(330, 300, 40, 90), 5, 13, Palette.Fade(wing.Dark, 0.7f));
        // Both horns are rooted inside the head's outline and painted before it, so the head hides
        // where they begin.
        ink.Horn(Form.Line(170, 160, 120, 100, 130, 30, 190, 6), 27, body, 4);
        ink.Horn(Form.Line(150, 120, 110, 90, 84, 40), 13, body, 0);
        ink.Paint(Form.Blob(96, 210, 120, 150, 200, 130, 270, 160, 280, 230, 230, 280, 140, 276), body, Full);
        b.Eye(ink, 146, 192, 24, body, Palette.Ochre, -1, 0.3f, 16);
        b.Eye(ink, 224, 188, 31, body, Palette.Ochre, 1, 0.3f, 16);
        ink.Maw(Form.Blob(134, 236, 134, 236, 184, 244, 240, 232, 240, 232, 218, 262, 172, 266), 3, 2, 11);
        // The last leg reaches from the wing case to (400, 330), on top of the ball that was
        // painted first, so the beetle seems to be holding it.
        ink.Paint(Form.Ribbon(Form.Line(330, 320, 380, 320, 400, 330), t => 14 - 4 * t), body, Fine);
    }
}
