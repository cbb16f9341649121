/*
 * Draws sea creatures and living water, one per public method, mostly in coordinates centred on x
 * = 0 so that paired parts can be mirrored by multiplying with side. Each method opens a pose,
 * through Standing or, for Jellyfish, through Ink.Posed, and holds it with a using declaration, so
 * it covers everything drawn until the method returns. Inside it, shapes are painted mostly from
 * back to front, and call order is the layering. Colours are fixed for each creature here; the
 * Beast is passed on for eyes, mouths, faces and what is worn. Large outlines that carry markings
 * are kept in variables and reused as clips.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>Out of deep water, and some of the water itself.</summary>
internal static class Deeps
{
    /// <summary>Monster 547: "Leviathan's Nephew".</summary>
    public static void Whale(Ink ink, Beast b)
    {
        Tone skin = Hex(0x54789C), belly = Hex(0xD8DCD0);
        using var _ = Standing(ink, 200);
        foreach (int side in Sides)
            ink.Limb(Palette.Sky, 9, 15, 0, 20, 130, 20 + side * 14, 70, 20 + side * 50, 60, 20 + side * 56, 92);
        ink.Paint(Form.Blob(180, 190, 180, 190, 140, 130, 150, 80, 200, 120, 200, 120, 250, 70, 262, 130, 214, 196, 214, 196), skin.Darker(0.2f),
            Mass);
        // The outline serves both as the fill and as the clip for the belly. The tail flukes were
        // painted before it, so the body covers the place where they join.
        var body = Form.Blob(-210, 320, -190, 200, -90, 140, 50, 150, 120, 230, 170, 240, 176, 170, 176, 170, 222, 174, 222, 174, 232, 300, 170, 420,
            20, 462, -130, 452, -200, 400);
        ink.Paint(body, skin, Mass);
        using (ink.Within(body))
        {
            // The belly shape deliberately runs past the body, down to y = 490 and out to x =
            // -230. The clip trims it to the true outline, so its lower edge need not follow the
            // body's points.
            ink.Fill(Form.Blob(-230, 370, -100, 384, 40, 390, 160, 350, 190, 480, -230, 490), belly.Base);
            for (int i = 0; i < 6; i++)
                ink.Stroke(Form.Line(-180 + i * 46, 396, -160 + i * 46, 430, -130 + i * 46, 466), 6, belly.Dark, 0.8f, 0.5f);
        }
        Eyes(ink, b, -104, 262, 31, skin, Walnut);
        b.Mouth(ink, Form.Blob(-186, 336, -186, 336, -110, 346, -30, 328, -30, 328, -70, 376, -140, 380), 3, 2, 14);
        ink.Paint(Form.Blob(30, 350, 30, 350, 90, 340, 130, 400, 110, 460, 110, 460, 50, 420), skin.Darker(0.15f), Detail);
        Wear(ink, b, -90, 162, 0.95f);
    }

    /// <summary>Monster 196: "The Deep Toll Collector".</summary>
    public static void Angler(Ink ink, Beast b)
    {
        Tone skin = Hex(0x5C6C80);
        using var _ = Standing(ink, 200);
        ink.Paint(Form.Blob(150, 270, 150, 270, 200, 180, 246, 180, 246, 180, 226, 280, 250, 370, 250, 370, 190, 350), skin.Darker(0.25f), Mass);
        // Legs and feet go down before the body, which hides the hips at y = 400. The foot is
        // shifted 6 left on both sides, since that shift is not multiplied by side.
        foreach (int side in Sides)
        {
            ink.Limb(skin.Darker(0.3f), 24, 17, 2, side * 70, 400, side * 74, 430, side * 76, 452);
            ink.Paw(side * 76 - 6, 470, 62, Ochre);
        }
        ink.Paint(Form.Poly(0, 150, 40, 74, 80, 124, 116, 80, 134, 150, 160, 130, 160, 210).Wobble(2, 4, 20), skin.Darker(0.25f), Detail);
        ink.Paint(Form.Blob(-170, 190, -70, 116, 70, 122, 170, 200, 192, 300, 130, 410, 0, 440, -130, 430, -216, 390, -216, 390, -150, 310), skin,
            Mass);
        ink.Maw(Form.Blob(-196, 232, -196, 232, -90, 250, 40, 240, 76, 290, 30, 384, -80, 408, -204, 388, -204, 388, -176, 310), 9, 8, 56, 6);
        Eyes(ink, b, -40, 184, 32, skin, Fel);
        ink.Paint(Form.Blob(96, 300, 96, 300, 160, 290, 176, 340, 150, 380), skin.Darker(0.2f), Detail);
        // The lamp is built in three layers: stalk, bulb, cap. The bulb's top is at y = 68 and the
        // cap spans 60 to 80, so the cap covers both the top of the glass and the stalk's end at
        // (-190, 66).
        ink.Limb(skin, 11, 6, 0, -10, 126, -40, 40, -140, 10, -190, 66);
        ink.Paint(Form.Oval(-194, 100, 29, 32), Candle, Detail);
        ink.Metal(Form.Box(-214, 60, -174, 80, 5), Brass, Trim);
        Wear(ink, b, 36, 126, 1.05f);
    }

    /// <summary>Monster 537: "The Deep End".</summary>
    public static void Pool(Ink ink, Beast b)
    {
        Tone water = Hex(0x4C9CB4), tile = Hex(0xDCE4DC);
        using var _ = Standing(ink, 230);
        ink.Metal(Form.Box(150, 150, 166, 420, 5), Steel, Trim);
        ink.Board(new(new(220, 178), new(220, 156), new(40, 140), new(40, 162)), Pine, Detail, 2);
        // The water oval is 26 narrower on each side than the tile oval under it, and what is left
        // showing is the rim. The bather comes next, then the front wall.
        ink.Paint(Form.Oval(0, 306, 210, 54), tile, Mass);
        ink.Paint(Form.Oval(0, 308, 184, 40), water, Detail);
        ink.Paint(Form.Blob(-130, 316, -120, 200, -40, 150, 50, 190, 76, 316), water.Lighter(0.2f), Mass);
        ink.Paint(Form.Blob(-118, 214, -100, 150, -36, 132, 30, 160, 52, 218, -30, 206), Brick, Detail);
        ink.Stroke(Form.Line(-106, 184, -30, 170, 40, 190), 7, Cream, 1, 1);
        Eyes(ink, b, -36, 246, 30, water, Ochre);
        foreach (var (x, reach) in new[] { (-90f, 50f), (20f, 62f) })
            ink.Stroke(Form.Line(x - reach, 316, x, 326, x + reach, 316), 8, Cream, 0.3f, 0.3f);
        var wall = Form.Blob(-210, 308, -210, 308, -120, 352, 0, 362, 120, 352, 210, 308, 210, 308, 204, 440, 120, 468, -120, 468, -204, 440);
        ink.Paint(wall, tile, Mass);
        // One loop lays both sets of tile joints. Many of the 13 rows miss the wall, such as i =
        // 5, whose middle lies at 392 + 170 = 562 against a wall that ends at 468; the clip
        // discards them.
        using (ink.Within(wall))
            for (int i = -6; i <= 6; i++)
            {
                ink.Stroke(Form.Line(i * 38, 320, i * 36, 480), 4, tile.Dark, 1, 1);
                ink.Stroke(Form.Line(-220, 340 + i * 34, 0, 392 + i * 34, 220, 340 + i * 34), 4, tile.Dark, 1, 1);
            }
        ink.Maw(Form.Blob(-120, 386, -120, 386, 0, 402, 120, 386, 120, 386, 60, 444, -60, 444), 7, 5, 24);
        // Two ladder rails, with the rungs drawn during the first pass alone. A rung runs from 96
        // to 96 + 44 = 140, exactly the second rail, which is painted afterwards and covers the
        // rung ends. Change the gap between the rails and the 44 must change too.
        foreach (float x in new[] { 96f, 140 })
        {
            Rod(ink, Steel, 7, x, 420, x, 270, x + 18, 246, x + 34, 268);
            for (int i = 0; x == 96 && i < 2; i++)
                Rod(ink, Steel, 5, x, 296 + i * 30, x + 44, 296 + i * 30);
        }
    }

    /// <summary>Monster 577: "The Undertow".</summary>
    public static void Wave(Ink ink, Beast b)
    {
        Tone water = Hex(0x3E84A8), skin = Hex(0xE0A884);
        using var _ = Standing(ink, 210);
        var wave = Form.Blob(200, 430, 200, 430, 226, 270, 150, 110, 0, 46, -130, 90, -190, 190, -190, 190, -110, 150, -40, 180, -40, 230, -110, 300,
            -200, 430, -200, 430, 0, 440);
        ink.Paint(wave, water, Mass);
        // Four streaks follow the curl of the wave, each a little further inside than the last.
        // They start at y = 440, at the wave's foot, and the clip keeps them from leaving its
        // outline.
        using (ink.Within(wave))
            for (int i = 0; i < 4; i++)
                ink.Stroke(Form.Line(190 - i * 26, 440, 200 - i * 34, 280, 130 - i * 30, 150 + i * 12, 0, 92 + i * 14, -110, 124 + i * 10), 9,
                    Fade(water.Light, 0.8f), 0.9f, 0.3f);
        foreach (var (x, y, r) in new[] { (-180f, 190f, 30f), (-146f, 150f, 34f), (-100f, 96f, 30f), (-30f, 56f, 30f), (46f, 60f, 24f), (-196f,
            232f, 19f) })
            Puff(ink, x, y, r, Cream);
        Face(ink, b, 44, 254, 37, water, Ochre);
        // Foam hides the bottom of the wave. C# keeps the sign in i % 2, so odd puffs on the left
        // rise to y = 392, odd ones on the right sink to 408, and even ones stay at 400.
        for (int i = -3; i <= 3; i++)
            Puff(ink, i * 64, 400 + i % 2 * 8, 34, Cream);
        foreach (var (x, shade) in new[] { (120f, 0.2f), (-70f, 0f) })
        {
            ink.Paint(Form.Blob(x + 66, 470, x + 66, 470, x + 60, 410, x + 10, 396, x - 50, 436, x - 76, 470, x - 76, 470), skin.Darker(shade),
                Mass);
            // Toes are painted from the smallest to the largest so that the big toe overlaps its
            // neighbours. Radii grow from 17 at toe 3 to 23 at toe 0, and the centres step 30 to
            // the left.
            for (int toe = 3; toe >= 0; toe--)
                ink.Paint(Form.Oval(x - 80 + toe * 30, 452 + toe * 2, 23 - toe * 2, 21 - toe * 2), skin.Darker(shade), Detail);
        }
    }

    /// <summary>Monster 206: "Mother Undertow".</summary>
    public static void Jellyfish(Ink ink, Beast b)
    {
        Tone bell = Hex(0xA8608C), lace = Hex(0xE8B8C0);
        // The shadow is cast before the pose opens, so its 262 is a canvas coordinate. After the
        // next line x = 0 means canvas x = 256.
        ink.CastShadow(262, 470, 180, 24, 0.5f);
        using var _ = ink.Posed(256, 0);
        // The test runs left to right as ((i % 2) * i) % 2. For i = -3 that is -1 * -3 = 3, then
        // 1, so odd tentacles get 0.4 and even ones 0.1 on both sides of zero. The bell, painted
        // later, covers the roots at y = 250.
        for (int i = -4; i <= 4; i++)
            ink.Limb(bell.Darker(i % 2 * i % 2 == 0 ? 0.1f : 0.4f), 15, 5, 0, i * 40, 250, i * 46 + 20, 320, i * 40 - 18, 390, i * 50 + 14, 460);
        foreach (int side in Sides)
            ink.Paint(Form.Ribbon(Form.Line(side * 40, 260, side * 70, 330, side * 30, 390, side * 60, 456).Resample(26), t => 30 - 20 * t)
                .Tufts(side + 2, 22, 9, round: true), lace, Detail);
        ink.Paint(Form.Blob(-206, 262, -206, 262, -180, 120, -90, 44, 0, 30, 90, 44, 180, 120, 206, 262, 206, 262, 130, 290, 70, 266, 0, 292,
            -70, 266, -130, 290), bell, Mass);
        ink.Spots(Form.Box(-120, 56, 120, 100), 7, 13, bell.Light);
        Face(ink, b, -8, 160, 40, bell, Ochre);
        Wear(ink, b, 0, 52, 1.1f);
    }

    /// <summary>Monster 226: "Squid Pro Quo".</summary>
    public static void Squid(Ink ink, Beast b)
    {
        Tone skin = Hex(0x5C7CB4);
        using var _ = Standing(ink, 210);
        // Five pairs of arms go from the middle outwards, each pair rooted 17 further out and
        // ending 22 higher, from y = 430 up to 342. The mantle reaches down to y = 360 and is
        // painted later, which hides the roots at 340.
        for (int i = 0; i < 5; i++)
            foreach (int side in Sides)
                ink.Limb(skin.Darker(side < 0 ? 0.25f : 0.05f), 21, 7, 0, side * (14 + i * 17), 340, side * (40 + i * 34), 400 + i % 2 * 24,
                    side * (50 + i * 40), 456 - i * 12, side * (80 + i * 40), 430 - i * 22);
        foreach (int side in Sides)
        {
            ink.Limb(skin, 13, 9, 0, side * 90, 330, side * 170, 320, side * 196, 230);
            // The club is turned about its own centre, which is why the centre is given again to
            // Turn. Change one pair of numbers and the other has to match, or the club swings away
            // from the arm's end.
            ink.Paint(Form.Oval(side * 200, 206, 24, 36).Turn(side * 14, side * 200, 206), skin, Detail);
            ink.Paint(Form.Blob(side * 40, 20, side * 40, 20, side * 150, 70, side * 140, 130, side * 80, 170),
                skin.Darker(side < 0 ? 0.3f : 0.1f), Mass);
        }
        ink.Paint(Form.Blob(0, -30, 0, -30, 70, 50, 104, 160, 110, 290, 80, 360, -80, 360, -110, 290, -104, 160, -70, 50), skin, Mass);
        ink.Spots(Form.Poly(-30, 60, 40, 50, 70, 160, -66, 160), 9, 10, skin.Dark);
        Face(ink, b, -6, 246, 37, skin, Ochre);
        Wear(ink, b, 0, 178, 1.05f);
    }

    /// <summary>Monster 597: "The Prince of Puddles".</summary>
    public static void Puddle(Ink ink, Beast b)
    {
        Tone water = Hex(0x5C9CBC);
        using var _ = Standing(ink, 236);
        ink.Paint(Form.Blob(-236, 420, -180, 372, -60, 386, 40, 360, 150, 380, 236, 416, 200, 460, 60, 470, -90, 462, -200, 464), water, Mass);
        foreach (var (x, y, reach) in new[] { (-120f, 430f, 66f), (110f, 436f, 74f), (0f, 452f, 50f) })
            ink.Stroke(Form.Line(x - reach, y, x, y + 9, x + reach, y), 7, Fade(Cream, 0.85f), 0.2f, 0.2f);
        // Both arms rise from the puddle, mirrored by side. The hand angles 74 and 106 lie 16 to
        // either side of 90, so the hands mirror each other as well.
        foreach (int side in Sides)
        {
            ink.Limb(water, 17, 13, 0, side * 130, 404, side * 170, 340, side * 156, 280);
            ink.Hand(side * 156, 258, 36, water, side < 0 ? 74 : 106);
            // The drip is shaped around the origin and then moved into place, so its own points
            // need no mirroring.
            ink.Paint(Form.Blob(0, -17, 0, -17, 12, 6, 0, 16, -12, 6).Move(side * 206, 316), water, Detail);
        }
        // The head is painted over the puddle with its base inside it, between y = 400 and 420, so
        // it seems to rise from the water. Shine, face and headwear follow, as they lie on top.
        ink.Paint(Form.Blob(-110, 400, -96, 280, 0, 222, 96, 280, 114, 400, 60, 420, -60, 420), water.Lighter(0.15f), Mass);
        ink.Stroke(Form.Line(-78, 340, -72, 290, -40, 258), 13, Fade(Cream, 0.8f), 0.7f, 0.7f);
        Face(ink, b, -6, 316, 32, water, Brick);
        Wear(ink, b, 0, 238, 0.95f);
    }
}
