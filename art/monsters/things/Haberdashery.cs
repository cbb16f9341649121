/*
 * Draws four monsters made of clothes, yarn and furniture, one public method to a monster. A
 * method paints from back to front, so later shapes hide the joints and loose ends of earlier
 * ones, and the order of calls is part of the picture. Three methods open with Standing and FurHat
 * shifts the frame itself; either way x 0 is the monster's middle, y grows downwards, and loops
 * over Sides mirror the paired parts. A using declaration holds that frame until the method
 * returns.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>Clothes and other soft things that have come alive.</summary>
internal static class Haberdashery
{
    /// <summary>Monster 527: "Many-Sleeved Muriel".</summary>
    public static void Jumper(Ink ink, Beast b)
    {
        Tone wool = Hex(0x5C84A8), stripe = Hex(0xE0A24C);
        using var _ = Standing(ink, 170);
        ThinLegs(ink, 50, 430, Walnut);
        foreach (int side in Sides)
            for (int i = 0; i < 4; i++)
            {
                Tone sleeve = wool.Darker(side < 0 ? 0.25f : 0);
                float degrees = 42 + i * 30;
                // For i from 0 to 3 the shoulders sit at y 210, 250, 290 and 330 and the angles
                // are 42, 72, 102 and 132 degrees, so the upper two sleeves are raised and the
                // lower two droop.
                using var arm = ink.Posed(side * 84, 210 + i * 40, side * degrees);
                ink.Limb(sleeve, 30, 25, 0, 0, 0, side * -12, -70, 0, -136);
                // Opened inside the arm's frame, so the cuff follows the sleeve's far end at -136.
                // Both frames close after each pass, cuff first.
                using var cuff = ink.Posed(0, -140);
                ink.Paint(Form.Box(-29, -10, 29, 18, 8), stripe, Detail);
                ink.Fill(Form.Oval(0, -9, 21, 7), Palette.Ink);
            }
        ink.Cord(Form.Line(0, 150, 0, 104, 30, 84, 26, 52, -10, 52), 15, 8, Steel);
        var body = Form.Blob(-60, 150, -60, 150, 60, 150, 60, 150, 118, 186, 112, 420, 112, 420, -112, 420, -112, 420, -118, 186);
        ink.Paint(body, wool, Mass);
        // The zigzags run from -130 to 130, wider than the body, and rely on this clip to end at
        // its edge.
        using (ink.Within(body))
            foreach (float y in new[] { 348f, 378 })
                ink.Stroke(Form.Line(-130, y, -104, y + 16, -78, y, -52, y + 16, -26, y, 0, y + 16, 26, y, 52, y + 16, 78, y, 104, y + 16, 130, y),
                    9, stripe.Base, 1, 1);
        ink.Paint(Form.Box(-114, 402, 114, 436, 10), stripe, Detail);
        for (int i = -5; i <= 5; i++)
            ink.Stroke(Form.Line(i * 20, 408, i * 20, 430), 4, stripe.Dark, 1, 1);
        ink.Paint(Form.Oval(0, 152, 68, 21), stripe, Detail);
        ink.Fill(Form.Oval(0, 149, 46, 10), Palette.Ink);
        Face(ink, b, -6, 244, 32, wool, Brick);
        Wear(ink, b, 2, 140, 0.85f);
    }

    public static void YarnBall(Ink ink, Beast b)
    {
        Tone yarn = Hex(0xB85C74);
        using var _ = Standing(ink, 190);
        foreach (int side in Sides)
        {
            // The inner ends at y 230 lie inside the ball painted later, so the needles seem stuck
            // into it.
            Rod(ink, Pine, 9, side * 30, 230, side * 170, 40);
            ink.Rivet(side * 176, 32, 19, side < 0 ? Teal : Gold);
        }
        var loose = Form.Line(90, 420, 160, 470, 226, 440, 210, 396, 170, 420, 206, 462, 250, 470);
        ink.Stroke(loose, 22, null, 1, 0.9f);
        // Same path again, but 12 wide instead of 22, which leaves a rim of 5 showing on each
        // side.
        ink.Stroke(loose, 12, yarn.Base, 1, 0.9f);
        var ball = Form.Oval(0, 300, 168, 166).Wobble(4, 5, 40);
        ink.Paint(ball, yarn, Mass);
        // Each bundle turns about the ball's centre at 0, 300. Its strands lie 17 apart and are 15
        // wide, so a sliver of the ball shows between them, and the clip trims their ends.
        using (ink.Within(ball))
            foreach (var (turn, from) in new[] { (24f, -170f), (-58f, -150f), (80f, 40f), (-16f, 70f) })
                using (ink.Posed(0, 300, turn))
                    for (int i = 0; i < 6; i++)
                    {
                        var strand = Form.Line(-170, from + i * 17 + 30, 0, from + i * 17, 170, from + i * 17 + 30);
                        ink.Stroke(strand, 15, yarn.Dark, 1, 1);
                        ink.Stroke(strand, 8, i % 2 == 0 ? yarn.Light : yarn.Base, 1, 1);
                    }
        ThinArms(ink, b, 158, 330, yarn);
        Face(ink, b, -10, 262, 42, yarn, Ochre);
        Wear(ink, b, 0, 146, 1.15f);
    }

    /// <summary>Monster 567: "The Embrace".</summary>
    public static void Armchair(Ink ink, Beast b)
    {
        Tone cloth = Hex(0xB25A58);
        using var _ = Standing(ink, 210);
        foreach (int side in Sides)
        {
            ink.Limb(Walnut, 19, 11, 0, side * 116, 420, side * 126, 440, side * 120, 462);
            ink.Rivet(side * 120, 464, 13, Brass);
        }
        ink.Paint(Form.Blob(-122, 320, -122, 320, -150, 150, -110, 74, 0, 54, 110, 74, 150, 150, 122, 320, 122, 320), cloth, Mass);
        foreach (var (x, y) in new[] { (-74f, 106f), (0f, 92f), (74f, 106f) })
            ink.Rivet(x, y, 8, Gold);
        Face(ink, b, -4, 172, 37, cloth, Ochre);
        ink.Paint(Form.Box(-126, 376, 126, 440, 18), cloth.Darker(0.3f), Mass);
        ink.Paint(Form.Box(-116, 312, 116, 388, 34), cloth.Lighter(0.4f), Mass);
        foreach (int side in Sides)
        {
            // The rests reach out for whoever comes near.
            Tone rest = cloth.Darker(side < 0 ? 0.2f : 0);
            ink.Paint(Form.Box(side * 144 - 32, 304, side * 144 + 32, 438, 20), rest, Mass);
            // Arm and hand test the mood separately and must change together: the hand sits 24
            // above the arm's end in both cases, 166 over 190 when calm and 126 over 150
            // otherwise.
            ink.Limb(rest, 36, 29, 0, side * 144, 306, side * 208, 262, side * 196, b.Mood == Mood.Calm ? 190 : 150);
            ink.Hand(side * 194, b.Mood == Mood.Calm ? 166 : 126, 40, Linen, side < 0 ? 74 : 106);
        }
        Wear(ink, b, 0, 62);
    }

    /// <summary>Monster 443: "The Flying Fur Hat".</summary>
    public static void FurHat(Ink ink, Beast b)
    {
        Tone fur = Hex(0x8C5C48), lining = Hex(0xC8A07C);
        // Drawn before the frame is shifted, so its x is absolute. The fur ends near y 390, well
        // above this shadow, which makes the hat hover.
        ink.CastShadow(262, 470, 110, 18, 0.4f);
        using var _ = ink.Posed(256, 0);
        foreach (int side in Sides)
        {
            Tone flap = fur.Darker(side < 0 ? 0.25f : 0);
            ink.Paint(Form.Blob(side * 90, 250, side * 150, 130, side * 226, 96, side * 244, 170, side * 200, 270, side * 110, 330)
                .Tufts(side + 3, 28, 13), flap, Mass);
            ink.Paint(Form.Blob(side * 120, 250, side * 166, 160, side * 214, 136, side * 216, 180, side * 180, 256, side * 130, 300), lining,
                Detail);
            ink.Stroke(Form.Line(side * 226, 120, side * 250, 70, side * 230, 40), 7, Wine, 1, 0.6f);
        }
        var crown = Form.Blob(-136, 250, -136, 250, -140, 140, -90, 76, 0, 64, 90, 76, 140, 140, 136, 250, 136, 250);
        ink.Paint(crown, Wine, Mass);
        foreach (float x in new[] { -76f, 76 })
            ink.Stroke(Form.Line(x * 0.3f, 68, x, 130, x * 1.1f, 230), 6, Palette.Ink, 0.7f, 0.7f);
        ink.Rivet(0, 62, 14, Wine);
        // Comes after flaps and crown because it covers the crown's lower edge at y 250 and the
        // flaps' inner ends.
        ink.Paint(Form.Blob(-150, 230, 0, 200, 150, 230, 154, 340, 90, 380, 0, 390, -90, 380, -154, 340).Tufts(2, 34, 15, 0, 0.3f), fur, Mass);
        ink.Gem(0, 166, 21, Brick);
        Face(ink, b, -6, 268, 37, fur, Ochre);
    }
}
