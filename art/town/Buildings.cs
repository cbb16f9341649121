/*
 * Paints the buildings of the town, one public method for each, straight onto the Ink that the
 * caller passes. They sit at fixed coordinates of one shared scene, mostly as offsets from a local
 * X and Y at the foot of the building, so a house can be moved by changing those two. Hour decides
 * on lit windows and snow. Nothing is remembered between calls except what is on the ink, and
 * later paint covers earlier paint; the caller's order therefore decides which building stands in
 * front. Statue, Crowd and Horse are helpers for parts of the larger scenes.
 */
namespace VantorGames.Art.Town;

/// <summary>The houses that one can enter, each in its place.</summary>
internal static class Buildings
{
    /// <summary>
    /// The first three values fall together from Large to Fine, and the shapes below choose among
    /// them roughly by their size. Changing one of these alters nearly every building here.
    /// </summary>
    private static readonly Finish Large = new(7, 14, 4, 0), Medium = new(5, 10, 3, 0), Fine = new(3.6f, 6, 2, 0);

    public static void CityWall(Ink ink, Hour hour)
    {
        Tone stone = Palette.Hex(0xB8A890);
        ink.Masonry(new(new(820, 552), new(1760, 560), new(1760, 660), new(820, 660)), stone, 4, 62, Fine);
        // Battlements 36 wide with gaps of 28. The last, at i = 14, spans 1724 to 1760 and so ends
        // flush with the wall; another count or step needs the wall's corners changed too. The
        // snow cap juts out 4 units on either side.
        for (int i = 0; i < 15; i++)
        {
            ink.Paint(Form.Box(828 + i * 64, 524, 864 + i * 64, 560, 3), stone.Lighter(0.15f), Fine);
            if (hour.Winter)
                ink.Paint(Form.Blob(824 + i * 64, 530, 846 + i * 64, 512, 868 + i * 64, 530, 846 + i * 64, 536), House.Snowy, new(2.8f, 3, 0, 0));
        }
        // The towers come after the battlements and cover those behind them. The test against 1000
        // merely tells left from right, so that the two get opposite signs.
        foreach (float x in new[] { 902f, 1700f })
            House.Tower(ink, x, 668, 96, 190, Palette.Hex(0xB3A38C), Palette.Hex(0xA2503C), x > 1000 ? 0.2f : -0.2f, hour.Night, 0.06f, hour.Winter);
        foreach (float x in new[] { 990f, 1620f }) // banners of a town that has won something once
            ink.Drape(Form.Blob(x - 26, 560, x - 26, 560, x + 26, 560, x + 26, 560, x + 24, 640, x + 24, 640, x, 624, x - 24, 640, x - 24, 640),
                Palette.Brick, Form.Line(x - 20, 566, x - 20, 630), Form.Line(x + 20, 566, x + 20, 630), 4, Fine);
    }

    /// <summary>Climbing plants before the wall.</summary>
    public static void WallFlowers(Ink ink, Hour hour)
    {
        // Both bushes stand within the width of the steps of HallOfFame, which run from 1060 to
        // 1532. Paint them after the hall, or the steps will cover whatever overlaps.
        foreach (var (x, y, s) in new[] { (1104f, 676f, 46f), (1484f, 676f, 50f) })
            Plants.Bush(ink, x, y, s, hour.Winter ? Palette.Hex(0x8A9C8E) : Palette.Hex(0x6E8A44), hour.Winter);
        // The blossoms are placed by hand, two around the bush at 1104 and three around the one at
        // 1484, and do not follow if a bush is moved.
        if (!hour.Winter)
            foreach (var (x, y) in new[] { (1096f, 654f), (1112f, 660f), (1476f, 652f), (1492f, 660f), (1486f, 644f) })
                ink.Paint(Form.Oval(x, y, 6, 5), Palette.Rose, new(2.6f, 2, 1, 0));
    }

    public static void HallOfFame(Ink ink, Hour hour)
    {
        const float X = 1296, Y = 566;
        Tone marble = Palette.Hex(0xDDD1B8), gold = new(Palette.Hex(0xE2B24A), Palette.Hex(0xFFE9A0), Palette.Hex(0xA86A34));
        // Four steps from the bottom up, each 18 narrower on either side and 22 higher. They are
        // 26 tall, so each overlaps the one before by 4 and no gap shows. The top one spans X -
        // 182 to X + 182, a little wider than the wall of 172 that stands on it.
        for (int i = 0; i < 4; i++)
            ink.Paint(Form.Box(X - 236 + i * 18, Y + 62 - i * 22, X + 236 - i * 18, Y + 88 - i * 22, 3), marble.Darker(0.1f), Fine);
        ink.Paint(Form.Box(X - 172, Y - 150, X + 172, Y, 2), Palette.Hex(0x7A6470), Medium);
        var door = CutStone.Opening(X, Y, 34, 108);
        ink.Paint(door, hour.Night ? Palette.Hex(0xE0983C) : Palette.Hex(0x3A2430), Fine);
        // By day the opening is just dark. At night it glows, and the sign and the block beneath
        // it are painted after the shine so that they stand out against the light.
        if (hour.Night)
        {
            ink.Shine(door);
            GameIcon.On(ink, Sign.HallOfFame, X, Y - 52, 40);
            ink.Paint(Form.Box(X - 13, Y - 32, X + 13, Y, 2), marble.Darker(0.5f), Fine);
        }
        // Columns in mirrored pairs. The inner ones reach to 94 - 26 = 68 from the middle, which
        // keeps the doorway clear.
        foreach (float cx in new[] { -154f, -94, 94, 154 })
        {
            ink.Paint(Form.Blob(X + cx - 20, Y, X + cx - 20, Y, X + cx - 16, Y - 70, X + cx - 17, Y - 146, X + cx - 17, Y - 146, X + cx + 17, Y - 146,
                X + cx + 17, Y - 146, X + cx + 16, Y - 70, X + cx + 20, Y, X + cx + 20, Y), marble, new(4.6f, 14, 3, 0));
            // Three grooves, 8 apart. They run down to Y - 12, past the top of the base at Y - 14,
            // and the base painted next hides their ends.
            for (int i = -1; i <= 1; i++)
                ink.Stroke(Form.Line(X + cx + i * 8, Y - 138, X + cx + i * 8, Y - 12), 2.8f, Palette.Fade(marble.Dark, 0.8f), 0.9f, 0.9f);
            foreach (float gy in new[] { -150f, -6 })
                ink.Paint(Form.Box(X + cx - 26, Y + gy - 8, X + cx + 26, Y + gy + 8, 3), marble.Lighter(0.3f), Fine);
        }
        foreach (int side in Sides)
            Statue(ink, X + side * 212, Y + 10, side, marble, gold);
        ink.Paint(Form.Blob(X - 92, Y - 226, X - 92, Y - 226, X - 80, Y - 300, X, Y - 344, X + 80, Y - 300, X + 92, Y - 226, X + 92, Y - 226), gold,
            Large);
        // The ribs start 60 apart at the foot of the dome and meet in one point at Y - 344, the
        // height of its top. Change that height here and in the dome together.
        for (int i = -1; i <= 1; i++)
            ink.Stroke(Form.Line(X + i * 60, Y - 228, X + i * 42, Y - 300, X, Y - 344), 4.6f, Palette.Fade(gold.Dark, 0.9f), 0.9f, 0.4f);
        if (hour.Winter)
            ink.Paint(Form.Blob(X - 70, Y - 290, X, Y - 350, X + 70, Y - 290, X + 30, Y - 300, X, Y - 286, X - 30, Y - 302), House.Snowy, Fine);
        // The gable goes on after the dome and the snow, so its peak at Y - 240 stands before the
        // dome's foot at Y - 226.
        ink.Paint(Form.Poly(X - 214, Y - 158, X + 214, Y - 158, X + 150, Y - 206, X, Y - 240, X - 150, Y - 206), marble, Large);
        ink.Paint(Form.Poly(X - 150, Y - 172, X + 150, Y - 172, X + 96, Y - 200, X, Y - 222, X - 96, Y - 200), marble.Darker(0.2f), Fine);
        GameIcon.On(ink, Sign.HallOfFame, X, Y - 188, 58);
        // The stem begins at Y - 338, 6 units below the top of the dome, so that the ball above it
        // does not seem to float.
        ink.Paint(Form.Box(X - 8, Y - 360, X + 8, Y - 338, 3), gold, Fine);
        ink.Paint(Form.Oval(X, Y - 364, 12, 12), gold, Fine);
    }

    /// <summary>A knight in marble on his plinth, with a gilt sword raised on the side that faces outwards.</summary>
    private static void Statue(Ink ink, float x, float y, int side, Tone marble, Tone gold)
    {
        Finish carved = new(2.8f, 4, 1.5f, 0);
        // Mirrors first, then moves. The parts are given around 0, 0 with the sword at x = 30; for
        // side = -1 it lands at x - 30, for side = 1 at x + 30. Moved first, the figure would be
        // mirrored across the whole scene instead of in its place.
        void Carve(Form form, Tone tone) => ink.Paint(form.Scale(side, 1, 0, 0).Move(x, y), tone, carved);

        ink.Paint(Form.Box(x - 26, y, x + 26, y + 44, 3), marble, Fine);
        Carve(Form.Box(-14, 14, 14, 28, 2), gold);
        Carve(Form.Poly(-14, -72, 14, -72, 25, -8, -25, -8), marble.Darker(0.4f));
        // The legs mirror each other within the figure, and Carve then mirrors the pair again with
        // the rest, which changes nothing in the outcome for a symmetrical pair.
        foreach (int leg in Sides)
            Carve(Form.Poly(leg * 1, -38, leg * 14, -38, leg * 15, -8, leg * 22, 0, leg * 5, 0), marble);
        Carve(Form.Poly(-18, -74, 18, -74, 12, -48, 17, -32, -17, -32, -12, -48), marble);
        Carve(Form.Ribbon(Form.Line(14, -68, 27, -62, 30, -80), _ => 6), marble);
        // Blade and guard are both centred on x = 30, where the raised arm ends. Move the three
        // together.
        Carve(Form.Poly(25, -88, 25, -126, 30, -136, 35, -126, 35, -88), gold);
        Carve(Form.Box(19, -92, 41, -85, 2), gold);
        Carve(Form.Blob(2, -100, 2, -114, -14, -116, -22, -102, -10, -104), gold);
        Carve(Form.Oval(0, -87, 14, 16, 0.3f), marble);
        // This line and the rivet below do not pass through Carve, so they add x and y themselves.
        // The line is symmetrical and needs no side.
        ink.Stroke(Form.Line(x - 9, y - 89, x + 9, y - 89), 4, null, 1, 1);
        Carve(Form.Poly(-32, -66, -4, -66, -5, -44, -18, -30, -31, -44), marble.Lighter(0.4f));
        // The boss of the shield: the shield spans -32 to -4 before mirroring, so its middle is at
        // -18, and side has to be applied by hand.
        ink.Rivet(x - side * 18, y - 52, 5, gold);
    }

    /// <summary>A hall between two towers.</summary>
    public static void Guild(Ink ink, Hour hour)
    {
        SKColor stone = Palette.Hex(0xB7A892), slate = Palette.Hex(0x4F6F9A);
        // The order puts the hall between the towers in depth as well: it covers part of this
        // tower where they overlap, and the tower at 350 is painted after it and covers part of
        // the hall.
        House.Tower(ink, 612, 822, 92, 250, stone, slate, 0.15f, hour.Night, 0, hour.Winter);
        House.Paint(ink, 478, 842, new(236, 214, Palette.Hex(0xD2B68C), slate)
        {
            Depth = 70, Storeys = 2, Jetty = 8, Stone = 0.36f, Beams = Beams.Herringbone, Lit = hour.Night, Snow = hour.Winter, Lean = -0.2f,
            Door = Palette.Hex(0x4A5C86), Chimney = false, Ivy = true
        });
        House.Tower(ink, 350, 836, 74, 176, stone, slate, -0.25f, hour.Night, 0, hour.Winter);
        ink.Drape(Form.Blob(397, 720, 397, 720, 431, 720, 431, 720, 430, 800, 430, 800, 414, 786, 398, 800, 398, 800),
            Palette.Royal, Form.Line(401, 724, 401, 790), Form.Line(427, 724, 427, 790), 3, Fine);
        House.Board(ink, Sign.Guild, 540, 742, 76, 1);
    }

    /// <summary>The largest house, and the only one that nobody passes.</summary>
    public static void Tavern(Ink ink, Hour hour)
    {
        const float X = 792, Y = 892;
        // Lit is true whatever the hour, and so are the lanterns on the porch: the tavern is open
        // by day too. Of the hour only Winter counts here, for the snow and for the flowers it
        // takes away.
        House.Paint(ink, X, Y, new(290, 264, Palette.Hex(0xE2C48E), Palette.Hex(0xB4533A))
        {
            Depth = 150, Storeys = 2, Jetty = 13, Beams = Beams.Crossed, Lit = true, Snow = hour.Winter, Dormers = 2, Lean = 0.2f,
            Door = Palette.Hex(0x6E3A2A), Shutters = Palette.Hex(0x3F6B52), Flowers = !hour.Winter, SideWindows = 0
        });
        House.Board(ink, Sign.Tavern, X + 164, Y - 155, 78, 1);
        // A porch on posts that have been leaned against a lot.
        foreach (float x in new[] { X - 84, X + 88 })
            ink.Paint(Form.Box(x - 7, Y - 128, x + 7, Y + 4, 3), Palette.Leather, Fine);
        // The roof covers the tops of the posts, which end at Y - 128 while its lower edge lies
        // near Y - 121. The snow repeats the same four corners, so change both lists together.
        House.Shingles(ink, new(new(X - 76, Y - 162), new(X + 82, Y - 160), new(X + 108, Y - 120), new(X - 102, Y - 122)), Palette.Hex(0xA04A36), 2);
        if (hour.Winter)
            House.SnowOn(ink, new(new(X - 76, Y - 162), new(X + 82, Y - 160), new(X + 108, Y - 120), new(X - 102, Y - 122)), 0.6f);
        foreach (float x in new[] { X - 60, X + 62 })
            House.Lantern(ink, x, Y - 102, 9, true);
        Props.Barrel(ink, X + 190, Y + 12, 62, 74, Palette.Oak);
        Props.Barrel(ink, X + 234, Y + 20, 56, 66, Palette.Oak);
        // The third barrel lies on the other two, at 212, midway between 190 and 234. It is
        // painted after them and casts no shadow, since it does not touch the ground.
        Props.Barrel(ink, X + 212, Y - 44, 52, 58, Palette.Pine, shadow: false);
        // a bench, and what was forgotten on it
        ink.Board(new(new(X - 196, Y - 8), new(X - 120, Y - 10), new(X - 120, Y + 4), new(X - 196, Y + 6)), Palette.Oak, Fine, 2);
        // The legs begin at Y + 4, where the seat ends, and stay within its span from X - 196 to X
        // - 120.
        foreach (float x in new[] { X - 186, X - 130 })
            ink.Paint(Form.Box(x - 4, Y + 4, x + 4, Y + 26, 1), Palette.Walnut, Fine);
        Props.Mug(ink, X - 168, Y - 6, 26, Palette.Oak);
    }

    /// <summary>Stone, since the wares are tried out inside.</summary>
    public static void WeaponShop(Ink ink, Hour hour)
    {
        const float X = 1128, Y = 824;
        House.Paint(ink, X, Y, new(206, 156, Palette.Hex(0xB9A58E), Palette.Hex(0x6E5A72))
        {
            Depth = 104, Stone = 0.62f, Gable = 0.7f, Beams = Beams.Plain, Lit = hour.Night, Snow = hour.Winter, Lean = -0.15f,
            Door = Palette.Hex(0x5A3C30), Shutters = Palette.Hex(0x6A4A3C)
        });
        House.Board(ink, Sign.WeaponShop, X + 20, Y - 118, 72, 1);
        // A rack outside, for people in a hurry.
        foreach (float x in new[] { X - 148, X - 88 })
            ink.Paint(Form.Box(x - 4, Y - 66, x + 4, Y + 8, 1), Palette.Leather, Fine);
        // The rails stick out 8 units past the middle of either post and are painted over them.
        foreach (float y in new[] { Y - 58, Y - 18 })
            ink.Paint(Form.Box(X - 156, y - 5, X - 80, y + 5, 2), Palette.Leather, Fine);
        // The weapons stand at X - 140, X - 118 and X - 96, all between the posts, and are turned
        // by 6, 0 and -6 so that they fan out. A fourth at X - 74 would miss the rack.
        foreach (var (i, kind) in new[] { (0, WeaponKind.Axe), (1, WeaponKind.Sword), (2, WeaponKind.Mace) })
            using (ink.Posed(X - 140 + i * 22, Y - 34, 6 - i * 6))
                WeaponIcon.InHand(ink, kind, 20 + i * 13, 0.24f);
    }

    /// <summary>A tower that has grown in the wrong direction, and another that grew out of it.</summary>
    public static void MagicShop(Ink ink, Hour hour)
    {
        SKColor plaster = Palette.Hex(0xBCA8BA), tile = Palette.Hex(0x6A4A8C);
        // The windows are lit by day as well; the hour is asked only about winter. The small tower
        // comes first, so that the main one overlaps it.
        House.Tower(ink, 1582, 824, 84, 130, plaster, tile, -0.5f, true, 0, hour.Winter);
        House.Tower(ink, 1492, 826, 142, 268, plaster, tile, 0.5f, true, 0, hour.Winter);
        using (ink.Posed(1412, 640, 0, 0.5f)) // a turret that holds on by will alone
        {
            // The bracket goes on first and reaches up to 80, and the tower's foot at 84 covers
            // its upper edge. In this pose everything is halved, so the tower's width of 96 comes
            // out as 48.
            ink.Paint(Form.Blob(-40, 80, -40, 80, 0, 150, 60, 80, 60, 80), Palette.Hex(0x9A889A), Medium);
            // The turret hangs in the air and must not throw a shadow as if it stood on the
            // ground.
            ink.CastsShadows = false;
            House.Tower(ink, 10, 84, 96, 110, plaster, tile, -0.6f, true, 0, hour.Winter);
            // Without this, whatever is painted on the same ink afterwards would lose its shadow
            // too. It sets true rather than a remembered value, so the method expects shadows to
            // be on when it is called.
            ink.CastsShadows = true;
        }
        House.Doorway(ink, 1494, 830, 30, 96, Palette.Hex(0x5A3F7A), Palette.Hex(0xA898A8), true);
        House.Board(ink, Sign.MagicShop, 1458, 642, 72, 1);
        using (ink.Posed(1600, 640, -32))
        {
            ink.Paint(Form.Box(-12, -50, 12, 30, 4), Palette.Brass, Fine);
            ink.Paint(Form.Box(-16, -66, 16, -46, 4), Palette.Brass, Fine);
            ink.Paint(Form.Box(-9, 28, 9, 46, 3), Palette.Brass, Fine);
        } // looks at stars, mostly
        foreach (var (x, y, s) in new[] { (1440f, 420f, 15f), (1486f, 330f, 11f), (1580f, 380f, 13f), (1624f, 470f, 10f), (1410f, 520f, 12f) })
            ink.Spark(x, y, s, Palette.Hex(0xF6DCFF));
    }

    /// <summary>It shares a wall with the weapon shop.</summary>
    public static void Blacksmith(Ink ink, Hour hour)
    {
        const float X = 1330, Y = 856;
        Tone stone = Palette.Hex(0x8F8480);
        ink.CastShadow(X + 6, Y, 110, 20, 0.5f);
        // The chimney goes before the hearth, whose top at Y - 112 covers the chimney's foot at Y
        // - 110.
        ink.Masonry(new(new(X - 58, Y - 250), new(X - 14, Y - 250), new(X - 6, Y - 110), new(X - 70, Y - 110)), stone, 7, 26, Fine);
        ink.Paint(Form.Box(X - 64, Y - 262, X - 8, Y - 246, 3), stone.Lighter(0.2f), Fine);
        ink.Masonry(new(new(X - 78, Y - 112), new(X + 2, Y - 112), new(X + 2, Y), new(X - 78, Y)), stone, 4, 30, Fine);
        ink.Contour(Form.Box(X - 78, Y - 112, X + 2, Y), 5);
        // The opening is painted over the masonry and the flames over the opening. They burn at
        // every hour.
        ink.Paint(Form.Blob(X - 64, Y - 16, X - 64, Y - 16, X - 64, Y - 60, X - 38, Y - 84, X - 12, Y - 60, X - 12, Y - 16, X - 12, Y - 16),
            Palette.Hex(0x3A1F1C), Fine);
        ink.Flames(X - 38, Y - 18, 44, 50);
        foreach (float px in new[] { 22f, 92 })
            ink.Paint(Form.Box(X + px - 6, Y - 122, X + px + 6, Y, 2), Palette.Leather, Fine);
        ink.Paint(Form.Box(X + 30, Y - 26, X + 74, Y, 4), Palette.Walnut, Fine); // a block, and on it the anvil
        ink.Paint(Form.Blob(X + 14, Y - 56, X + 14, Y - 56, X + 92, Y - 56, X + 92, Y - 56, X + 74, Y - 42, X + 66, Y - 26, X + 66, Y - 26,
            X + 38, Y - 26, X + 38, Y - 26, X + 32, Y - 42), Palette.Hex(0x6A6E7C), Medium);
        ink.Paint(Form.Ribbon(Form.Line(X + 56, Y - 67, X + 100, Y - 61), _ => 4), Palette.Pine, Fine);
        // The hammer's head ends at Y - 56, the height of the anvil's face, so it rests on it. It
        // follows the handle to cover the end of it.
        ink.Paint(Form.Box(X + 40, Y - 80, X + 58, Y - 56, 3), Palette.Silver, Fine);
        // The roof has to come after the hearth and the posts, as it hides the top of both: the
        // posts reach to Y - 122, and its lower edge runs from Y - 112 to Y - 104. The snow below
        // uses the same corners.
        House.Shingles(ink, new(new(X - 66, Y - 152), new(X + 92, Y - 144), new(X + 112, Y - 104), new(X - 92, Y - 112)), Palette.Hex(0x6E5A72), 3);
        if (hour.Winter)
            House.SnowOn(ink, new(new(X - 66, Y - 152), new(X + 92, Y - 144), new(X + 112, Y - 104), new(X - 92, Y - 112)), 0.5f);
        GameIcon.On(ink, Sign.Stable, X + 58, Y - 96, 30);
    }

    public static void Arena(Ink ink, Hour hour)
    {
        const float X = 1840, Y = 880;
        Tone stone = Palette.Hex(0xD2BA92);
        ink.CastShadow(X + 30, Y + 4, 300, 46, 0.45f);
        var drum = Form.Blob(X - 248, Y - 30, X - 248, Y - 30, X - 240, Y - 216, X - 240, Y - 216, X + 240, Y - 216, X + 240, Y - 216,
            X + 248, Y - 30, X + 248, Y - 30, X + 120, Y + 20, X - 120, Y + 20);
        ink.Paint(drum, stone, new(7, 60, 6, 0));
        ink.Paint(Form.Oval(X, Y - 216, 242, 58), stone.Lighter(0.25f), Large);
        if (hour.Winter)
            ink.Contour(Form.Oval(X, Y - 220, 232, 52), 14, House.Snowy.Base);
        // The ring follows the snow on the rim. Its near edge at Y - 164 covers most of the snow
        // there, around Y - 168, while its far edge at Y - 248 leaves the snow around Y - 272 in
        // view.
        ink.Paint(Form.Oval(X, Y - 206, 200, 42), Palette.Hex(0x8A6A50), Medium);
        Crowd(ink, X, Y - 206);
        for (int row = 0; row < 2; row++)
        {
            // Each storey has a ledge made of one curve drawn twice, light and then dark 8 units
            // lower. The middle hangs 30 below the start of it, as the rim of a round building
            // does when seen from above.
            float cornice = Y - 172 + row * 78;
            ink.Stroke(Form.Line(X - 246, cornice - 8, X - 120, cornice + 22, X, cornice + 30, X + 120, cornice + 22, X + 246, cornice - 8), 9,
                stone.Light, 0.9f, 0.9f);
            ink.Stroke(Form.Line(X - 246, cornice, X - 120, cornice + 30, X, cornice + 38, X + 120, cornice + 30, X + 246, cornice), 4,
                Palette.Fade(stone.Dark, 0.9f), 0.9f, 0.9f);
            for (int i = -4; i <= 4; i++)
            {
                // The gate takes the place of the middle arch in the lower row.
                if (row == 1 && Math.Abs(i) < 1)
                    continue;
                // The arches sit at equal angles of 0.31 around the drum and are seen from the
                // front: the sine places them and the cosine narrows them. At i = 0 the half width
                // is 21 at X; at i = 4 it is about 7 at X + 223, and the arch sits 24 higher to
                // follow the curve.
                float ax = X + 236 * MathF.Sin(i * 0.31f), ay = Y - 96 + row * 76 - MathF.Abs(i * i) * 1.5f, aw = 21 * MathF.Cos(i * 0.31f);
                ink.Paint(Form.Blob(ax - aw - 5, ay + 3, ax - aw - 5, ay + 3, ax - aw - 5, ay - 34, ax, ay - 55, ax + aw + 5, ay - 34,
                    ax + aw + 5, ay + 3, ax + aw + 5, ay + 3), stone.Lighter(0.3f), Fine);
                var arch = Form.Blob(ax - aw, ay, ax - aw, ay, ax - aw, ay - 32, ax, ay - 48, ax + aw, ay - 32, ax + aw, ay, ax + aw, ay);
                // At night every third arch is a darker orange, shifted by one between the rows:
                // -3, 0 and 3 above, -4, -1 and 2 below. A negative remainder in C# does no harm,
                // as it is only compared with 0.
                ink.Fill(arch, !hour.Night ? Palette.Hex(0x5A4048) : (i + row) % 3 == 0 ? Palette.Hex(0xD88438) : Palette.Hex(0xEEB450));
                if (hour.Night)
                    ink.Shine(arch);
            }
        }
        // The gate, with shields of those who were sure.
        ink.Paint(Form.Blob(X - 52, Y + 20, X - 52, Y + 20, X - 52, Y - 50, X, Y - 90, X + 52, Y - 50, X + 52, Y + 20, X + 52, Y + 20),
            stone.Lighter(0.2f), Medium);
        ink.Paint(Form.Blob(X - 38, Y + 20, X - 38, Y + 20, X - 38, Y - 44, X, Y - 72, X + 38, Y - 44, X + 38, Y + 20, X + 38, Y + 20),
            Palette.Hex(0x3E2824), Medium);
        // The bars follow the arch of the gate: the middle one starts at Y - 58, the next at Y -
        // 53 and the outer ones at Y - 38.
        for (int i = -2; i <= 2; i++)
            ink.Stroke(Form.Line(X + i * 13, Y - 58 + i * i * 5, X + i * 13, Y + 16), 4, Palette.Iron, 1, 1);
        for (int i = 0; i < 2; i++)
            ink.Stroke(Form.Line(X - 36, Y - 30 + i * 26, X + 36, Y - 30 + i * 26), 4, Palette.Iron, 1, 1);
        foreach (int side in Sides)
        {
            ink.Drape(Form.Blob(X + side * 92 - 20, Y - 96, X + side * 92 - 20, Y - 96, X + side * 92 + 20, Y - 96, X + side * 92 + 20, Y - 96,
                X + side * 92 + 18, Y + 6, X + side * 92 + 18, Y + 6, X + side * 92, Y - 10, X + side * 92 - 18, Y + 6, X + side * 92 - 18, Y + 6),
                side < 0 ? Palette.Brick : Palette.Ochre, Form.Line(X + side * 92 - 15, Y - 90, X + side * 92 - 15, Y - 4),
                Form.Line(X + side * 92 + 15, Y - 90, X + side * 92 + 15, Y - 4), 4, Fine);
        }
        // Flags and drapes share their colours: brick on the left, ochre on the right.
        foreach (float fx in new[] { -196f, -70, 70, 196 })
            House.Flag(ink, X + fx, Y - 236, 40, fx < 0 ? Palette.Brick : Palette.Ochre, 0.05f);
        House.Board(ink, Sign.Arena, X - 158, Y - 22, 78, -1);
    }

    /// <summary>Two rows of spectators on the far side of the ring, and the sand below them.</summary>
    private static void Crowd(Ink ink, float x, float y)
    {
        Finish tiny = new(2.2f, 2, 0, 0);
        // The far row has 19 seats and the near one 17. Adding row to the offset keeps both
        // centred, with places from -9 to 9 and from -8 to 8.
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < 19 - row * 2; i++)
            {
                float across = (i - 9 + row) * 19.5f + ink.Dice.Around(0, 3);
                // Seats follow the far edge of an oval 200 wide: in the middle the row is raised
                // by 36, at the ends by about 17. The outermost seat is at 175.5, so the scatter
                // must stay under 24.5, or the root is taken of a negative number and the seat
                // becomes NaN.
                float seat = y + 4 + row * 19 - 36 * MathF.Sqrt(1 - across * across / (200 * 200));
                SKColor skin = ink.Dice.Pick(Palette.Hex(0xDDA679), Palette.Hex(0xEEC4A0), Palette.Hex(0x9A6644), Palette.Moss);
                // Some raise an arm: 0, 4, 8, 12 and 16 in the far row, 1, 5, 9 and 13 in the near
                // one, so they do not line up. The arm goes before the body, which covers its
                // lower end.
                if (i % 4 == row)
                    ink.Paint(Form.Ribbon(Form.Line(x + across + 7, seat + 4, x + across + 12, seat - 17), _ => 3), skin, tiny);
                ink.Paint(Form.Box(x + across - 9, seat - 2, x + across + 9, seat + 15, 6),
                    ink.Dice.Pick(Palette.Brick, Palette.Ochre, Palette.Cream, Palette.Denim, Palette.Plum), tiny);
                ink.Paint(Form.Oval(x + across, seat - 6, 6.5f, 7), skin, tiny);
            }
        // Both ovals reach far below the ring, and the clip cuts them to its shape. The brick one
        // starts 12 units higher than the sand, which leaves a barrier in view, and that in turn
        // hides the feet of the near row.
        using (ink.Within(Form.Oval(x, y, 198, 40)))
        {
            ink.Paint(Form.Oval(x, y + 44, 196, 48), Palette.Brick, Fine);
            ink.Paint(Form.Oval(x, y + 52, 186, 44), Palette.Hex(0xE2C48E), Fine);
        }
    }

    /// <summary>A house like a hat, on chicken legs.</summary>
    public static void Witch(Ink ink, Hour hour)
    {
        const float X = 392, Y = 1130;
        Tone wall = Palette.Hex(0x9C8C9A), hat = Palette.Hex(0x4E5A48), leg = Palette.Ochre;
        ink.CastShadow(X + 6, Y + 6, 120, 20, 0.5f);
        // The legs go on before the house. They start at Y - 96 and its wall comes down to Y - 86,
        // so the joints are hidden.
        foreach (int side in Sides)
        {
            ink.Paint(Form.Ribbon(Form.Line(X + side * 38, Y - 96, X + side * 60, Y - 52, X + side * 44, Y - 8), _ => 9), leg, Fine);
            // Three toes from one ankle, each tapering from 8 to 4. The extra -4 pushes both feet
            // the same way, so they are not mirror images.
            foreach (int toe in new[] { -1, 0, 1 })
                ink.Paint(Form.Ribbon(Form.Line(X + side * 44, Y - 10, X + side * 44 + toe * 28 - 4, Y + 8), t => 8 - 4 * t), leg, Fine);
        }
        ink.Paint(Form.Blob(X - 84, Y - 86, X - 84, Y - 86, X - 78, Y - 200, X - 78, Y - 200, X + 80, Y - 200, X + 80, Y - 200, X + 86, Y - 86,
            X + 86, Y - 86, X, Y - 74), wall, Large);
        foreach (float x in new[] { X - 76, X + 78 })
            ink.Paint(Form.Box(x - 8, Y - 200, x + 8, Y - 84, 2), Palette.Hex(0x5E4232), Fine);
        // Door and window are lit at every hour.
        House.Doorway(ink, X - 18, Y - 84, 22, 72, Palette.Hex(0x6A4A8C), Palette.Hex(0x8A7E8E), true, lamp: false);
        var window = Form.Oval(X + 46, Y - 140, 19, 20);
        ink.Paint(window, Palette.Hex(0xFFCF5E), Fine);
        ink.Shine(window);
        ink.Stroke(Form.Line(X + 46, Y - 160, X + 46, Y - 120), 3.4f, null, 1, 1);
        ink.Stroke(Form.Line(X + 27, Y - 140, X + 65, Y - 140), 3.4f, null, 1, 1);
        // The roof is a hat, and it has been rained on.
        ink.Paint(Form.Blob(X - 150, Y - 184, X - 90, Y - 214, X + 20, Y - 222, X + 110, Y - 206, X + 160, Y - 176, X + 70, Y - 178, X - 20, Y - 186,
            X - 90, Y - 176), hat.Darker(0.2f), Large);
        // The crown follows the brim and stands on it; the ochre band then covers the seam, and
        // the buckle the band.
        var crown = Form.Blob(X - 92, Y - 200, X - 92, Y - 200, X - 66, Y - 270, X - 30, Y - 306, X + 26, Y - 324, X + 96, Y - 304, X + 96, Y - 304,
            X + 66, Y - 278, X + 74, Y - 240, X + 100, Y - 196, X + 100, Y - 196, X, Y - 210);
        ink.Paint(crown, hat, new(7, 22, 5, 0.5f));
        ink.Paint(Form.Ribbon(Form.Line(X - 90, Y - 208, X, Y - 220, X + 98, Y - 204), _ => 9), Palette.Ochre, Fine);
        ink.Paint(Form.Box(X - 16, Y - 234, X + 16, Y - 206, 4), Palette.Brass, Fine);
        // The cast on the first entry gives the array Tone as its type for t, and the second
        // colour is converted to match.
        foreach (var (x, y, t) in new[] { (X - 34, Y - 262, (Tone)Palette.Hex(0x7A6A8C)), (X + 40, Y - 250, Palette.Hex(0x8A5A4A)) })
        {
            ink.Paint(Form.Poly(x - 18, y - 14, x + 16, y - 18, x + 20, y + 14, x - 14, y + 18), t, Fine);
            // Three stitches, 10 apart, across the left edge of the patch only.
            for (int i = 0; i < 3; i++)
                ink.Stroke(Form.Line(x - 22, y - 8 + i * 10, x - 12, y - 8 + i * 10), 2.6f);
        }
        if (hour.Winter)
            ink.Paint(Form.Blob(X - 60, Y - 272, X - 20, Y - 318, X + 30, Y - 332, X + 96, Y - 310, X + 40, Y - 300, X - 6, Y - 286), House.Snowy,
                Fine);
        ink.Paint(Form.Box(X - 74, Y - 300, X - 54, Y - 236, 2), Palette.Clay, Fine);
        // Puffs of smoke drift up and to the left by 9 each. They grow from 11 to 15 in width
        // while their strength falls from 0.8 to 0.4.
        for (int i = 0; i < 3; i++)
            ink.Fill(Form.Oval(X - 66 - i * 9, Y - 314 - i * 9, 11 + i * 2, 9 + i * 2).Tufts(i, 9, 3, round: true),
                Palette.Fade(Palette.Fel, 0.8f - i * 0.2f));
        // Soup of the day, every day.
        ink.Paint(Form.Blob(X + 84, Y + 26, X + 84, Y + 26, X + 148, Y + 26, X + 148, Y + 26, X + 154, Y + 56, X + 116, Y + 74, X + 78, Y + 56),
            Palette.Hex(0x4E4A58), Medium);
        // The soup is 34 to either side of the middle and the pot's rim 32, so it covers the edge
        // and looks full to the brim.
        ink.Paint(Form.Oval(X + 116, Y + 26, 34, 9), Palette.Fel, Fine);
        // These are offsets from X and Y, unlike the patches above, which hold finished positions.
        foreach (var (x, y, r) in new[] { (108f, 10f, 7f), (124f, -2f, 5f), (114f, -14f, 4f) })
            ink.Fill(Form.Oval(X + x, Y + y, r, r), Palette.Fade(Palette.Fel, 0.9f));
        ink.Paint(Form.Oval(X - 84, Y + 40, 26, 22), Palette.Pumpkin, Fine);
        ink.Stroke(Form.Line(X - 84, Y + 20, X - 88, Y + 40, X - 84, Y + 60), 3, Palette.Fade(Palette.Rust, 0.9f));
        ink.Stroke(Form.Line(X - 84, Y + 20, X - 78, Y + 10), 5, Palette.Moss, 0.9f, 0.6f);
    }

    public static void Stables(Ink ink, Hour hour)
    {
        // The pose below shrinks everything around the point X, Y and then shifts it by -14 and
        // 12: x = 716 becomes 716 * 0.14 - 14 + 716 * 0.86 = 702, and y = 1176 becomes 1188. The
        // method can therefore go on using X and Y as if at full size. The pose lasts until the
        // method returns.
        const float X = 716, Y = 1176, Size = 0.86f;
        // Low enough to leave the tavern's door free.
        using var _ = ink.Posed(X * (1 - Size) - 14, Y * (1 - Size) + 12, 0, Size);
        Tone boards = Palette.Hex(0xB97A4A), straw = Palette.Hex(0xD6B055);
        House.Paint(ink, X, Y, new(262, 142, boards.Base, Palette.Hex(0x9A8E46))
        {
            Depth = 156, Gable = 0.52f, Stone = 0.14f, Beams = Beams.Curved, Lit = hour.Night, Snow = hour.Winter, Lean = 0.12f, Sign = Sign.Stable,
            Chimney = false, Door = Palette.Hex(0x6A4428)
        });
        // The door is open at the top, for conversation.
        ink.Paint(Form.Box(X - 58, Y - 128, X + 58, Y, 6), Palette.Hex(0x3A2620), Medium);
        // Only the lower half of the opening is closed, up to Y - 56, with two crossed braces on
        // it.
        ink.Board(new(new(X - 58, Y - 56), new(X + 58, Y - 56), new(X + 58, Y), new(X - 58, Y)), Palette.Hex(0x8A5632), Medium, 4);
        foreach (int side in Sides)
            ink.Stroke(Form.Line(X - side * 50, Y - 52, X + side * 50, Y - 6), 9, Palette.Hex(0x6E4529), 1, 1);
        ink.Paint(Form.Box(X - 68, Y - 138, X + 68, Y - 122, 3), Palette.Hex(0x6E4529), Fine);
        // Comes after the door, because the head hangs over it: the muzzle reaches down to Y - 31,
        // while the neck stops at Y - 58, just above the door's upper edge.
        Horse(ink, X + 4, Y - 66);
        foreach (var (x, y, s) in new[] { (X + 186, Y + 20, 1f), (X + 128, Y + 28, 0.8f) }) // hay
        {
            // The filter lets tufts grow only where the outline is more than 10 above the ground,
            // which keeps the foot of the heap even.
            ink.Paint(Form.Blob(x - 52 * s, y, x - 44 * s, y - 44 * s, x, y - 62 * s, x + 46 * s, y - 40 * s, x + 54 * s, y)
                .Tufts((int)x, 16, 6, 0, -0.3f, p => p.Y < y - 10), straw, Medium);
            for (int i = 0; i < 9; i++)
                ink.AddStroke(Form.Line(x + ink.Dice.Around(0, 40) * s, y - 8, x + ink.Dice.Around(0, 36) * s, y - 40 * s), 3);
            // The gathered straws are painted inside the loop, before the next heap. After the
            // loop, those of the first heap would lie on top of the second.
            ink.FlushStrokes(Palette.Fade(straw.Dark, 0.8f));
        }
        ink.Paint(Form.Poly(X - 176, Y + 2, X - 92, Y + 2, X - 100, Y + 30, X - 168, Y + 30), Palette.Oak, Fine);
        ink.Fill(Form.Box(X - 170, Y + 3, X - 98, Y + 11, 2), Palette.Hex(0x7FA6B0));
    }

    /// <summary>It hangs its head over the door.</summary>
    private static void Horse(Ink ink, float x, float y)
    {
        // With the 4 that the caller adds, the head is centred on the stable door again. This pose
        // lies within that of Stables, so the horse shrinks with the building.
        using var _ = ink.Posed(x - 4, y);
        Tone coat = Palette.Hex(0xE6D6B8), mane = Palette.Hex(0x8A4A2C);
        ink.Paint(Form.Poly(0, -36, 30, -34, 46, 8, -4, 8), coat.Darker(0.25f), Fine);
        ink.Paint(Form.Poly(14, -46, 36, -42, 34, -32, 47, -24, 42, -16, 53, -4, 48, 8, 36, 6), mane, Fine);
        foreach (int side in Sides)
            ink.Paint(Form.Blob(side * 8, -44, side * 14, -60, side * 25, -70, side * 25, -70, side * 27, -54, side * 20, -38), coat, Fine);
        // The head covers the roots of the ears and the inner edge of neck and mane, so these have
        // to come first.
        ink.Paint(Form.Blob(0, -52, 20, -44, 24, -22, 16, 2, 14, 22, -16, 22, -17, 2, -24, -22, -20, -44), coat, Fine);
        ink.Paint(Form.Oval(-1, 19, 22, 16), Palette.Hex(0xD09C88), Fine);
        ink.Paint(Form.Ribbon(Form.Line(-18, 1, -1, -3, 17, 1), _ => 3), Palette.Brick, new(2.4f, 0, 0, 0));
        foreach (int side in Sides)
        {
            ink.Eye(side * 12, -23, 8, Palette.Walnut, coat, 0.35f);
            ink.Fill(Form.Oval(side * 9 - 1, 15, 3, 4), Palette.Ink);
        }
        ink.Stroke(Form.Line(-12, 25, -1, 28, 10, 25), 3);
        // The forelock is last, since it falls over the brow between the eyes and hides the top of
        // the head, which begins at -52.
        ink.Paint(Form.Poly(-13, -50, 0, -60, 14, -50, 10, -37, 4, -43, -2, -32, -7, -42, -14, -37), mane, Fine);
    }
}
