/*
 * Draws monsters born of fire, smoke and the kitchen, one public method to a monster, with Lump as
 * the shared helper for pieces of coal. Each public method first opens a Standing frame that lasts
 * until it returns, and then works with x 0 as the middle and y growing downwards. Painting goes
 * from back to front: smoke, flames and limbs that belong behind come before the body, and the
 * face and worn things come after it. Where a pattern must stop at an outline, the same shape is
 * painted and then used as a clip.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>What burns, smokes or has been left on the stove.</summary>
internal static class Hearth
{
    /// <summary>Monster 515: "Ashmodai the Breathless".</summary>
    public static void Bellows(Ink ink, Beast b)
    {
        Tone wood = Oak, hide = Wine;
        using var _ = Standing(ink, 140);
        foreach (var (x, y, r) in new[] { (-22f, 34f, 22f), (-62f, 8f, 31f), (-122f, 22f, 24f) })
            Puff(ink, x, y, r, Cream);
        foreach (int side in Sides)
            ink.Paint(Form.Blob(side * 14, 400, side * 60, 400, side * 76, 450, side * 70, 474, side * 40, 474, side * 30, 450),
                wood.Darker(0.3f), Mass);
        ThinArms(ink, b, 124, 330, wood);
        var board = Form.Blob(-24, 140, 24, 140, 60, 190, 134, 270, 120, 380, 0, 432, -120, 380, -134, 270, -60, 190);
        // Counts down so that the farthest fold is painted first and each nearer one overlaps it.
        // Fold 5 is shifted by 80, -15 and serves as the dark back board; fold 1 is shifted by
        // only 16, -3, just behind the front board.
        for (int fold = 5; fold > 0; fold--)
            ink.Paint(board.Move(fold * 16, -fold * 3), fold == 5 ? wood.Darker(0.4f) : fold % 2 == 0 ? hide : hide.Darker(0.5f), Detail);
        ink.Metal(Form.Poly(-30, 156, -14, 56, 14, 56, 34, 156), Brass, Detail);
        ink.Paint(board, wood, Mass);
        for (int i = 0; i < 14; i++)
        {
            // The half step spaces the 14 rivets evenly from 0.5/14 to 13.5/14 of the way round,
            // so none falls on the start or end of the outline. Growing by -15 moves them in from
            // the board's edge.
            var (at, _) = board.Grow(-15).Along((i + 0.5f) / 14);
            ink.Rivet(at.X, at.Y, 6, Brass);
        }
        Face(ink, b, -8, 276, 32, wood, Denim);
    }

    /// <summary>Monster 535: "Charcoal Charlotte".</summary>
    public static void Grill(Ink ink, Beast b)
    {
        Tone iron = Hex(0x7A3444);
        using var _ = Standing(ink, 170);
        // The darkened leg comes first because it stands behind the other two. Tops are at 0.7 of
        // the foot's x, so a foot at 120 starts from 84 and the legs splay outwards.
        foreach (var (x, shade) in new[] { (20f, 0.5f), (-104f, 0f), (120f, 0f) })
            Rod(ink, ((Tone)Iron).Darker(shade), 10, x * 0.7f, 360, x, 468);
        ThinArms(ink, b, 150, 270, Iron, Gear.Fork);
        // Lit before the bowl is painted, so that the bowl's rim at y 210 hides the foot of the
        // fire.
        ink.Flames(10, 214, 210, 90);
        ink.Metal(Form.Blob(-164, 210, -164, 210, 164, 210, 164, 210, 150, 320, 70, 396, -70, 396, -150, 320), iron, Mass);
        for (int i = 0; i < 3; i++)
            ink.Limb(Clay, 15, 15, 2, -110 + i * 76, 196, -84 + i * 76, 182, -56 + i * 76, 192);
        Rod(ink, Steel, 9, -176, 212, 176, 212);
        Face(ink, b, -10, 274, 33, iron, Ember);
        // The lid is tipped back like a hat.
        using var lid = ink.Posed(54, 136, 17);
        ink.Metal(Form.Blob(-150, 0, -150, 0, -124, -74, 0, -116, 124, -74, 150, 0, 150, 0), iron, Mass);
        Rod(ink, Bog, 10, -34, -112, -30, -136, 30, -136, 34, -112);
        Wear(ink, b, -50, -84, 0.9f);
    }

    /// <summary>Monster 555: "Scorched Ernest".</summary>
    public static void Toast(Ink ink, Beast b)
    {
        Tone crumb = Hex(0xD89E54), crust = Hex(0x5C3826);
        using var _ = Standing(ink, 150);
        foreach (var (x, y, r) in new[] { (90f, 44f, 20f), (116f, 6f, 28f) })
            Puff(ink, x, y, r, Slate);
        ThinLegs(ink, 62, 420, crust);
        ThinArms(ink, b, 138, 310, crust, Gear.Cleaver);
        var slice = Form.Blob(-120, 430, -120, 430, -126, 230, -168, 170, -130, 88, 0, 76, 130, 84, 168, 170, 126, 230, 122, 430, 122, 430);
        // A copy of the slice, pushed right and slightly up, shows past the front one as the
        // thickness of the bread.
        ink.Paint(slice.Move(20, -5), crust, Mass);
        ink.Paint(slice, crust.Lighter(0.2f), Mass);
        // Pulling the outline in by 19 leaves a band of crust all round. The result is also the
        // clip below, so the burnt patches may overshoot it freely.
        var inside = slice.Grow(-19).Wobble(3, 4);
        ink.Fill(inside, crumb.Base);
        using (ink.Within(inside))
        {
            ink.Fill(Form.Blob(10, 60, 60, 150, 110, 180, 190, 190, 190, 40), Fade(Soot, 0.9f));
            ink.Fill(Form.Blob(-150, 440, -130, 350, -80, 386, -40, 450), Fade(Soot, 0.75f));
            ink.Spots(inside, 18, 7, crumb.Dark);
        }
        // Turned about -66, 150, which is almost the middle of the box (-66, 149), so the pat
        // tilts without sliding away.
        ink.Paint(Form.Box(-104, 120, -28, 178, 12).Turn(-9, -66, 150), Candle, Detail);
        Face(ink, b, -6, 246, 35, crumb, Brick);
        Wear(ink, b, 10, 86);
    }

    /// <summary>Monster 591: "The Marquis of Matches".</summary>
    public static void Matchbox(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 170);
        ThinLegs(ink, 76, 430, Soot);
        ThinArms(ink, b, 144, 330, Walnut);
        for (int i = -4; i <= 4; i++)
        {
            // The remainder scatters the heights without randomness: i = 1 gives 37 % 5 = 2 and a
            // top of 122, i = 2 gives 4 and 160. Abs is needed because a negative i yields a
            // negative remainder, so i = -1 also ends at 122.
            float x = i * 29, top = 84 + Math.Abs(i * 37 % 5) * 19;
            Rod(ink, Pine, 8, x, 240, x + i * 5, top);
            // The single burning match. Its flames go in before its head, which is then painted
            // over them in soot.
            if (i == 2)
                ink.Flames(x + i * 5, top + 14, 62, 100);
            ink.Paint(Form.Oval(x + i * 5, top, 16, 21), i == 2 ? Soot : Brick, Trim);
        }
        // The tray's top edge at y 214 hides the lower ends of the matches at 240, and the sleeve
        // painted next covers most of the tray in turn.
        ink.Paint(Form.Poly(-130, 214, 134, 214, 130, 300, -126, 300), Linen, Mass);
        var sleeve = Form.Poly(-152, 250, 152, 244, 146, 436, -146, 440);
        ink.Paint(sleeve, Hex(0x4C6C94), Mass);
        ink.Paint(Form.Poly(108, 246, 152, 244, 146, 436, 106, 438), Hex(0x6A4438), Detail);
        ink.Contour(Form.Box(-134, 266, 92, 422, 12), 5, Gold);
        // Face is given the tone of the surface it sits on, so this value has to follow the
        // sleeve's colour above.
        Face(ink, b, -22, 318, 30, Hex(0x4C6C94), Candle);
        Wear(ink, b, -66, 106, 0.7f);
    }

    /// <summary>Monster 521: "Heartburn".</summary>
    public static void Heartburn(Ink ink, Beast b)
    {
        Tone red = Hex(0xCC4440);
        using var _ = Standing(ink, 130);
        ink.Flames(10, 200, 260, 200);
        ThinLegs(ink, 34, 420, red);
        ThinArms(ink, b, 130, 270, red, Gear.Held(Belongings.Potion));
        // The notch at 0, 176 and the tip at 0, 440 are each listed twice, as corners are in other
        // Blob outlines here. Move both copies together.
        var heart = Form.Blob(0, 176, 0, 176, 76, 120, 164, 170, 150, 296, 0, 440, 0, 440, -150, 296, -164, 170, -76, 120);
        ink.Paint(heart, red, Mass);
        // The inner fire is set at y 452, below the tip at 440, and the clip fits it to the heart.
        using (ink.Within(heart))
            ink.Flames(0, 452, 210, 90);
        ink.Stroke(Form.Line(-132, 236, -130, 190, -94, 164), 15, Fade(Cream, 0.8f), 0.7f, 0.7f);
        Face(ink, b, -10, 236, 34, red, Ochre);
    }

    /// <summary>Monster 228: "Cinder Sigismund".</summary>
    public static void Volcano(Ink ink, Beast b)
    {
        Tone rock = Hex(0x74585C);
        using var _ = Standing(ink, 220);
        foreach (var (x, y, r) in new[] { (60f, 30f, 48f), (-50f, 10f, 58f), (14f, -30f, 56f) })
            Puff(ink, x, y, r, Slate);
        ink.Flames(0, 130, 170, 150);
        foreach (int side in Sides)
        {
            ink.Limb(rock, 32, 34, 5, side * 130, 260, side * 210, 320, side * 206, 390);
            ink.Fist(side * 204, 416, 46, rock, side * 90);
        }
        // Painted after the arms, whose shoulders at x 130 and y 260 start behind the slope.
        ink.Paint(Form.Blob(-84, 106, -84, 106, 0, 124, 88, 100, 88, 100, 130, 240, 196, 380, 236, 470, 236, 470, -236, 470, -236, 470, -190, 370,
            -126, 236), rock, Mass);
        foreach (var (x, reach) in new[] { (-62f, 104f), (64f, 190f), (4f, 74f), (96f, 120f) })
        {
            // The crater oval painted below spans x -86 to 90 and y 89 to 127, so it hides streams
            // that start at 116. The one at x 96 lies beyond it and therefore starts lower, out on
            // the slope.
            float top = x > 90 ? 150 : 116;
            ink.Paint(Form.Blob(x - 20, top, x + 20, top - 4, x + 17, top + reach * 0.6f, x + 15, top + reach, x - 8, top + reach + 10, x - 15,
                top + reach * 0.5f), Ember, Trim);
        }
        ink.Paint(Form.Oval(2, 108, 88, 19), Candle, Detail);
        Face(ink, b, -14, 270, 42, rock, Ember);
    }

    /// <summary>Monster 238: "Her Scorching Majesty".</summary>
    public static void Sun(Ink ink, Beast b)
    {
        Tone gold = Hex(0xF4B83C);
        using var _ = Standing(ink, 170);
        ThinLegs(ink, 44, 430, Ember);
        // Eighteen rays at 20 degrees make the full turn, and an even count keeps straight and
        // wavy ones alternating where the ring closes. Their bases, 140 from the centre, vanish
        // under the disc painted later with radii of 154 and 152.
        for (int i = 0; i < 18; i++)
            using (ink.Posed(0, 250, i * 20))
                ink.Paint(i % 2 == 0 ? Form.Poly(-30, -140, 0, -226, 30, -140) : Form.Blob(-20, -140, -26, -172, 6, -210, 6, -210, 20, -140),
                    i % 2 == 0 ? Ember : Brick, Detail);
        ThinArms(ink, b, 150, 300, Ember, Gear.Vanity);
        ink.Paint(Form.Oval(0, 250, 154, 152), gold, Mass);
        foreach (int side in Sides)
        {
            ink.Fill(Form.Oval(side * 96 - 8, 290, 28, 20), Fade(Brick, 0.6f));
            // The -8 matches the x passed to Face, so the lashes mirror about the middle of the
            // face and not about the disc. Change the two together.
            for (int i = 0; i < 3; i++)
                ink.Stroke(Form.Line(-8 + side * (62 + i * 13), 212 + i * 9, -8 + side * (92 + i * 15), 190 + i * 15), 8, null, 1, 0.2f);
        }
        Face(ink, b, -8, 232, 38, gold, Brick);
        Wear(ink, b, 0, 114, 1.15f);
    }

    /// <summary>Monster 541: "Sparks".</summary>
    public static void Rocket(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 110);
        Rod(ink, Pine, 8, 66, 300, 66, 468);
        ink.Limb(Soot, 6, 4, 0, 0, 400, -14, 420, 8, 436);
        foreach (var (x, y, size) in new[] { (-4f, 438f, 30f), (-44f, 432f, 22f), (38f, 426f, 20f), (-22f, 410f, 15f) })
            ink.Spark(x, y, size, Candle);
        // The inner edges at 80 and 74 lie within the tube's half width of 88, so the tube covers
        // them and the fins look attached.
        foreach (int side in Sides)
            ink.Paint(Form.Poly(side * 80, 300, side * 150, 396, side * 74, 384), Royal, Detail);
        ThinArms(ink, b, 86, 260, Royal);
        var tube = Form.Box(-88, 130, 88, 400, 12);
        ink.Paint(tube, Brick, Mass);
        // The stripes run out to 100 on both sides and slant by 40. The second crosses the tube's
        // bottom at y 400, so the clip cuts away its left half.
        using (ink.Within(tube))
            foreach (float y in new[] { 350f, 400 })
                ink.Stroke(Form.Line(-100, y + 20, 100, y - 20), 19, Cream, 1, 1);
        ink.Paint(Form.Poly(-108, 146, 0, 6, 108, 146), Gold, Mass);
        ink.Spark(0, 92, 30, Cream);
        Face(ink, b, -4, 212, 30, Brick, Ochre);
    }

    /// <summary>Monster 501: "Scald".</summary>
    public static void Kettle(Ink ink, Beast b)
    {
        Tone copper = Hex(0xC07848);
        using var _ = Standing(ink, 180);
        ink.Flames(0, 468, 260, 110);
        foreach (int side in Sides)
            Rod(ink, Iron, 9, side * 110, 410, side * 140, 470);
        Rod(ink, Iron, 9, -140, 418, 140, 418);
        foreach (var (x, y, r) in new[] { (-206f, 170f, 22f), (-226f, 120f, 30f), (-190f, 70f, 36f) })
            Puff(ink, x, y, r, Cream);
        // Both ends of the handle, at y 220, fall inside the body, which is painted after handle
        // and spout and hides where they join.
        Rod(ink, Iron, 12, -104, 220, -116, 110, 0, 60, 116, 110, 104, 220);
        ink.Metal(Form.Blob(-110, 340, -170, 320, -180, 250, -220, 220, -220, 220, -186, 196, -186, 196, -140, 224, -110, 280), copper, Mass);
        ink.Metal(Form.Blob(-140, 416, -140, 416, -150, 300, -96, 196, 0, 176, 96, 196, 150, 300, 140, 416, 140, 416), copper, Mass);
        ink.Metal(Form.Blob(-66, 190, -66, 190, 0, 156, 66, 190, 66, 190, 0, 204), copper.Lighter(0.3f), Detail);
        ink.Rivet(0, 154, 17, Bog);
        Face(ink, b, 0, 282, 36, copper, Teal);
    }

    /// <summary>Monster 509: "Clinker".</summary>
    public static void Clinker(Ink ink, Beast b)
    {
        Tone coal = Hex(0x4C4450);
        using var _ = Standing(ink, 220);
        ink.Flames(0, 120, 250, 150);
        // The small lumps are laid down first so that the large one overlaps them and the heap
        // reads as one figure.
        foreach (var (x, y, size, seed) in new[] { (-130f, 420f, 92f, 1), (140f, 416f, 96f, 2), (-176f, 300f, 56f, 3), (184f, 296f, 58f, 4) })
            Lump(ink, coal, x, y, size, seed);
        Lump(ink, coal, 0, 270, 172, 5);
        foreach (int side in Sides)
        {
            ink.Stroke(Form.Line(side * 150, 200, side * 106, 230, side * 106, 230, side * 126, 282, side * 126, 282, side * 84, 320), 13, Ember,
                1, 0.2f);
            // A thinner, brighter core over the ember crack. It stops at y 282, one stretch short,
            // so the lowest part stays ember only.
            ink.Stroke(Form.Line(side * 150, 200, side * 106, 230, side * 106, 230, side * 126, 282), 5, Candle, 1, 0.3f);
        }
        Face(ink, b, -8, 232, 42, coal, Ember);
    }

    /// <summary>
    /// Builds one piece of coal from a fixed outline of about one unit. The seed feeds no random
    /// generator: it only sets the angle, so seed 1 turns the piece by 37 degrees and seed 5 by
    /// 185.
    /// </summary>
    private static void Lump(Ink ink, Tone coal, float x, float y, float radius, int seed)
    {
        // Scaling and turning work about 0, 0 and must come before Move; turned afterwards, the
        // lump would swing away from x, y.
        var lump = Form.Poly(-1, -0.4f, -0.5f, -0.94f, 0.3f, -1, 0.94f, -0.5f, 1, 0.3f, 0.5f, 0.9f, -0.4f, 1, -0.96f, 0.46f)
            .Scale(radius, radius * 0.94f, 0, 0).Turn(seed * 37, 0, 0).Move(x, y);
        ink.Paint(lump, coal, Mass);
        // The highlight is scaled and moved but not turned, so the light falls from the upper left
        // on lumps of any seed.
        ink.Fill(Form.Poly(-0.5f, -0.6f, 0.2f, -0.74f, 0, -0.4f).Scale(radius, radius, 0, 0).Move(x, y), Fade(coal.Light, 0.8f));
    }

    /// <summary>Monster 218: "Furnace Felicity".</summary>
    public static void TileStove(Ink ink, Beast b)
    {
        Tone tile = Hex(0x5C9478);
        using var _ = Standing(ink, 190);
        Rod(ink, Iron, 24, 70, 80, 70, 0, 130, -20, 190, -16);
        foreach (int side in Sides)
        {
            ink.Paw(side * 110, 472, 76, Brass);
            ink.Limb(tile, 21, 18, 2, side * 110, 230, side * 190, 260, side * 196, 190);
            ink.Paint(Form.Blob(side * 170, 196, side * 164, 140, side * 196, 110, side * 232, 140, side * 226, 196), Brick, Detail);
        }
        ink.Masonry(Area(-154, 300, 154, 450), tile, 3, 62, Mass);
        ink.Masonry(Area(-116, 90, 116, 300), tile, 4, 58, Mass);
        // The three ledges cover the raw edges of the tilework: this one the join at y 300, the
        // next the top at 90, the last the bottom at 450. Each is wider than the tiles it caps.
        ink.Paint(Form.Box(-172, 284, 172, 316, 8), tile.Lighter(0.4f), Detail);
        ink.Paint(Form.Box(-134, 62, 134, 96, 10), tile.Lighter(0.4f), Detail);
        ink.Paint(Form.Box(-168, 436, 168, 462, 6), tile.Lighter(0.4f), Detail);
        // Only eyes are drawn, since the fire door below serves as the mouth.
        Eyes(ink, b, -4, 180, 36, tile, Ember);
        ink.Metal(Form.Box(-94, 326, 94, 428, 12), Iron, Detail);
        var mouth = Form.Box(-76, 340, 76, 418, 8);
        ink.Fill(mouth, Wine);
        using (ink.Within(mouth))
        {
            ink.Flames(0, 424, 150, 80);
            // Seven teeth in front of the flames. They start at 336, above the opening's top at
            // 340, and the outer two reach 84 against its 76, so the clip makes them grow from the
            // frame.
            for (int i = -3; i <= 3; i++)
                ink.Paint(Form.Poly(i * 24 - 12, 336, i * 24 + 12, 336, i * 24, 372), Steel, Trim);
        }
        Wear(ink, b, -30, 70);
    }

    /// <summary>Monster 571: "The Candle at Both Ends".</summary>
    public static void BothEnds(Ink ink, Beast b)
    {
        Tone wax = Hex(0xE8D4A8);
        using var _ = Standing(ink, 200);
        ThinLegs(ink, 70, 410, wax.Darker(0.2f));
        // Opened after the legs, which therefore stay upright while the candle leans. Later
        // coordinates are relative to the candle's middle, so a negative y is its upper half.
        using var tilt = ink.Posed(0, 290, -7);
        foreach (int side in Sides)
        {
            ink.Stroke(Form.Line(side * 176, 0, side * 206, -14, side * 214, -30), 10, null, 1, 1);
            ink.Flames(side * 216, -22, 76, 120);
        }
        ink.Paint(Form.Box(-182, -84, 182, 90, 24).Wobble(2, 4, 50), wax, Mass);
        // Drips begin at y 60, inside the candle whose lower edge is at 90, and end at 84 +
        // length: 150 for the first, 114 for the second.
        foreach (var (x, length) in new[] { (-166f, 66f), (-138f, 30f), (166f, 80f), (136f, 40f) })
            ink.Paint(Form.Blob(x - 15, 60, x + 15, 60, x + 14, 70 + length, x, 84 + length, x - 14, 70 + length), wax.Lighter(0.3f), Trim);
        foreach (int side in Sides)
            ink.Paint(Form.Oval(side * 178, 0, 20, 80), wax.Lighter(0.3f), Detail);
        Face(ink, b, -4, -22, 35, wax, Brick);
        Wear(ink, b, 0, -78);
    }
}
