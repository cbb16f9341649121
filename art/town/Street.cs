/*
 * Draws the props of the town square onto an Ink, one public method per prop, at coordinates
 * written into the method. Y is mostly the line where the prop meets the ground, and parts above
 * it are given as Y minus something. Shapes are painted back to front, so the order of calls
 * decides what covers what. The methods keep no state between calls; the public ones take an Hour,
 * whose Winter adds snow or pales the leaves, except Swirl, which takes a turn. Swirl fills the
 * opening that Portal paints and shares its centre, so it belongs after Portal.
 */
namespace VantorGames.Art.Town;

/// <summary>What stands in the square: stalls, the well, and people who sell things that nobody needs.</summary>
internal static class Street
{
    /// <summary>
    /// The numbers fall together from Large to Fine (7, 5, 3.6, then 14, 10, 6, then 4, 3, 2), so
    /// large bodies take Large and small fittings Fine.
    /// </summary>
    private static readonly Finish Large = new(7, 14, 4, 0), Medium = new(5, 10, 3, 0), Fine = new(3.6f, 6, 2, 0);

    public static void Well(Ink ink, Hour hour)
    {
        const float X = 1294, Y = 1030;
        ink.CastShadow(X + 10, Y, 116, 24, 0.5f);
        // The posts end at Y - 20 and begin at Y - 156, because the masonry and the roof painted
        // later cover both ends. A shorter wall or a higher roof would bare them.
        foreach (float px in new[] { -66f, 66 })
            ink.Paint(Form.Box(X + px - 8, Y - 156, X + px + 8, Y - 20, 2), Palette.Leather, Medium);
        // This oval reaches from Y - 83 down to Y - 41, but the masonry painted next starts at Y -
        // 60, so just the far part of the shaft's mouth is seen.
        ink.Paint(Form.Oval(X, Y - 62, 82, 21), Palette.Hex(0x3E5A6A), Medium);
        ink.Masonry(new(new(X - 84, Y - 60), new(X + 84, Y - 60), new(X + 76, Y + 6), new(X - 76, Y + 6)), Palette.Hex(0xA79C90), 3, 40, Fine);
        ink.Paint(Form.Ribbon(Form.Line(X - 84, Y - 58, X, Y - 42, X + 84, Y - 58), _ => 9), Palette.Hex(0xBDB2A4), Fine);
        ink.Paint(Form.Box(X - 74, Y - 128, X + 96, Y - 116, 5), Palette.Oak, Fine);
        ink.Paint(Form.Ribbon(Form.Line(X + 94, Y - 122, X + 108, Y - 110, X + 108, Y - 94), _ => 5), Palette.Iron, Fine); // the crank
        // Five slanted strokes, 7 apart, overshoot the roller (Y - 128 to Y - 116) by 2 above and
        // below, which makes them look wound round it.
        for (int i = 0; i < 5; i++)
            ink.Stroke(Form.Line(X - 16 + i * 7, Y - 130, X - 12 + i * 7, Y - 114), 4, Palette.ParchmentDark, 0.9f, 0.9f);
        // The corners of a Patch run from upper left to upper right, lower right and lower left.
        // The patch is kept in a variable so that the snow lies on exactly the shape that was
        // shingled.
        var roof = new Patch(new(X - 58, Y - 216), new(X + 58, Y - 216), new(X + 106, Y - 144), new(X - 106, Y - 144));
        House.Shingles(ink, roof, Palette.Hex(0xB4533A), 4);
        if (hour.Winter)
            House.SnowOn(ink, roof);
        ink.Stroke(Form.Line(X, Y - 118, X, Y - 86), 3, null, 1, 1);
        // In these Blob outlines a sharp corner is written as the same point twice and a rounded
        // bend once, as with the bucket's rim and its bottom. Move both copies of a pair together.
        // The bucket comes after the rope and hides the rope's end.
        ink.Paint(Form.Blob(X - 16, Y - 90, X - 16, Y - 90, X + 16, Y - 90, X + 16, Y - 90, X + 11, Y - 62, X - 11, Y - 62), Palette.Oak, Fine);
        Frog(ink, X - 40, Y - 64);
    }

    /// <summary>
    /// The point (x, y) is the middle of the frog's underside, and the body rises 17 above it. Well
    /// draws it last, so that it sits in front of the rim.
    /// </summary>
    private static void Frog(Ink ink, float x, float y)
    {
        ink.Paint(Form.Blob(x - 15, y, x - 12, y - 13, x, y - 17, x + 13, y - 12, x + 15, y), Palette.Leaf, Fine);
        foreach (int s in Sides)
        {
            // The whites are shifted 2 to the left and the pupils 3, so the frog looks left.
            ink.Paint(Form.Oval(x + s * 7 - 2, y - 17, 5, 5), Palette.Cream, new(2.6f, 0, 0, 0));
            ink.Fill(Form.Oval(x + s * 7 - 3, y - 17, 2, 2.4f), Palette.Ink);
        }
    }

    /// <summary>A nest with doors. The tenants pay in feathers.</summary>
    public static void Nest(Ink ink, Hour hour)
    {
        const float X = 1036, Y = 1200;
        Tone bark = Palette.Hex(0x8A6240);
        ink.CastShadow(X, Y, 96, 18, 0.5f);
        ink.Paint(Form.Blob(X - 92, Y, X - 92, Y, X - 56, Y - 26, X - 52, Y - 104, X - 60, Y - 128, X - 60, Y - 128, X + 58, Y - 130, X + 58, Y - 130,
            X + 52, Y - 100, X + 58, Y - 26, X + 96, Y, X + 96, Y, X + 30, Y - 8, X - 30, Y - 6), bark, Large);
        // AddStroke takes no colour: the strokes wait until FlushStrokes gives them one, so flush
        // before collecting strokes of another colour. The remainder staggers the bark: i = 3 runs
        // from (X + 20, Y - 70) to (X + 21, Y - 100).
        for (int i = 0; i < 5; i++)
            ink.AddStroke(Form.Line(X - 40 + i * 20, Y - 30 - i % 2 * 40, X - 42 + i * 21, Y - 70 - i % 2 * 30), 4.4f);
        ink.FlushStrokes(Palette.Fade(bark.Dark, 0.85f));
        // A door is r wide to either side of its middle, ends r below it and arches to 1.3 r
        // above. The first spans X - 42 to X + 2 and Y - 68.6 to Y - 18.
        foreach (var (dx, dy, r, c) in new[] { (-20f, -40f, 22f, Palette.Brick), (26f, -82f, 15f, Palette.Denim) })
        {
            ink.Paint(Form.Blob(X + dx - r, Y + dy + r, X + dx - r, Y + dy + r, X + dx - r, Y + dy - r * 0.4f, X + dx, Y + dy - r * 1.3f,
                X + dx + r, Y + dy - r * 0.4f, X + dx + r, Y + dy + r, X + dx + r, Y + dy + r), c, Fine);
            ink.Fill(Form.Oval(X + dx + r * 0.5f, Y + dy + r * 0.2f, 3, 3), Palette.Gold);
        }
        // The nest is built in three layers: this back rim, then the three spotted shapes, then
        // the straw in front. Their feet at Y - 134 lie below the straw's upper edge, so they seem
        // to sit inside.
        ink.Paint(Form.Oval(X, Y - 140, 76, 15).Tufts(2, 12, 4), Palette.Walnut, Fine);
        foreach (var (dx, c) in new[] { (-36f, Palette.Hex(0xE8CC6A)), (0f, Palette.Hex(0x8FB0C4)), (38f, Palette.Hex(0xD98C6A)) })
        {
            ink.Paint(Form.Blob(X + dx, Y - 184, X + dx + 20, Y - 154, X + dx + 17, Y - 134, X + dx - 17, Y - 134, X + dx - 20, Y - 154),
                Palette.Mix(c, Palette.Linen, 0.3f), Fine);
            ink.Fill(Form.Oval(X + dx - 4, Y - 156, 5, 6), Palette.Fade(c, 0.9f));
            ink.Fill(Form.Oval(X + dx + 8, Y - 146, 4, 4), Palette.Fade(c, 0.9f));
        }
        Tone straw = Palette.Hex(0xD6B055);
        ink.Paint(Form.Blob(X - 80, Y - 146, X - 80, Y - 146, X, Y - 138, X + 80, Y - 146, X + 80, Y - 146, X + 58, Y - 118,
            X, Y - 110, X - 58, Y - 118)
            .Tufts(5, 13, 4), straw, Fine);
        // The remainder by 3 puts the straws in three rows 5 apart, and the far end climbs by 0.6
        // per straw: i = 7 runs from (X - 1, Y - 129) to (X + 25, Y - 129.2).
        for (int i = 0; i < 12; i++)
            ink.AddStroke(Form.Line(X - 64 + i * 9, Y - 134 + i % 3 * 5, X - 38 + i * 9, Y - 130 + i % 3 * 5 - i * 0.6f), 2.6f);
        ink.FlushStrokes(straw.Dark);
        if (hour.Winter)
            foreach (float dx in new[] { -62f, 60 })
                ink.Paint(Form.Oval(X + dx, Y - 134, 24, 9), House.Snowy, Fine);
    }

    /// <summary>A fortune-teller's waggon with the wheel on its side.</summary>
    public static void Waggon(Ink ink, Hour hour)
    {
        const float X = 1640, Y = 1200;
        Tone body = Palette.Hex(0x9C3F46), roof = Palette.Hex(0x3F7A70);
        ink.CastShadow(X + 10, Y, 190, 30, 0.5f);
        ink.Paint(Form.Ribbon(Form.Line(X - 160, Y - 40, X - 184, Y - 22, X - 186, Y + 6), _ => 7), Palette.Leather, Fine);
        ink.Paint(Form.Blob(X - 146, Y - 44, X - 146, Y - 44, X - 160, Y - 186, X - 160, Y - 186, X + 152, Y - 186, X + 152, Y - 186, X + 138, Y - 44,
            X + 138, Y - 44), body, Large);
        // The joints stand 50 apart at the top and 48 at the bottom, because the body narrows
        // downward. The first leans right going down (X - 106 to X - 100), the last leans left (X
        // + 94 to X + 92).
        for (int i = 1; i < 6; i++)
            ink.Stroke(Form.Line(X - 156 + i * 50, Y - 180, X - 148 + i * 48, Y - 50), 4, Palette.Fade(Palette.Ink, 0.45f), 1, 1);
        // Eight flaps of 39 make 312, the width of the body's top from X - 160 to X + 152. Change
        // the count and the step together.
        for (int i = 0; i < 8; i++)
            ink.Paint(Form.Blob(X - 160 + i * 39, Y - 186, X - 160 + i * 39, Y - 186, X - 121 + i * 39, Y - 186, X - 121 + i * 39, Y - 186,
                X - 124 + i * 39, Y - 166, X - 140 + i * 39, Y - 158, X - 157 + i * 39, Y - 166), i % 2 == 0 ? Palette.Ochre : Palette.Cream, Fine);
        ink.Paint(Form.Blob(X - 184, Y - 178, X - 184, Y - 178, X - 156, Y - 232, X - 6, Y - 258, X + 146, Y - 232, X + 176, Y - 178,
            X + 176, Y - 178, X, Y - 194), roof, Large);
        for (int i = -2; i <= 2; i++)
            ink.Stroke(Form.Line(X + i * 62, Y - 192, X + i * 50, Y - 248), 4, Palette.Fade(roof.Dark, 0.9f), 0.9f, 0.6f);
        if (hour.Winter)
            ink.Paint(Form.Blob(X - 160, Y - 216, X - 6, Y - 266, X + 150, Y - 220, X + 90, Y - 226, X + 30, Y - 212, X - 50, Y - 228,
                X - 110, Y - 208), House.Snowy, Fine);
        ink.Paint(Form.Box(X + 90, Y - 284, X + 106, Y - 232, 2), Palette.Iron, Fine);
        ink.Paint(Form.Box(X - 156, Y - 60, X + 148, Y - 38, 4), Palette.Gold, Fine);
        GameIcon.On(ink, Sign.Wheel, X - 40, Y - 118, 142);
        ink.Paint(Form.Blob(X + 62, Y - 60, X + 62, Y - 60, X + 62, Y - 130, X + 92, Y - 154, X + 122, Y - 130, X + 122, Y - 60, X + 122, Y - 60),
            Palette.Hex(0x5A3A56), Medium);
        // Both halves hang from the middle of the doorway, X + 92, and are mirrored by s. Their
        // inner edges stay 12 to 16 from the middle, which leaves the dark gap between them.
        foreach (int s in Sides)
            // a curtain, always moving
            ink.Paint(Form.Blob(X + 92, Y - 148, X + 92 + s * 26, Y - 130, X + 92 + s * 28, Y - 62, X + 92 + s * 28, Y - 62, X + 92 + s * 16, Y - 62,
                X + 92 + s * 16, Y - 62, X + 92 + s * 12, Y - 110), Palette.Plum, Fine);
        // A step is 12 high and the next lies 14 lower and 5 wider on either side. The third ends
        // at Y, so another step would sink into the ground.
        for (int i = 0; i < 3; i++)
            ink.Paint(Form.Box(X + 66 - i * 5, Y - 40 + i * 14, X + 118 + i * 5, Y - 28 + i * 14, 2), Palette.Leather, Fine);
        // The last argument is true at every hour here, while the stall's lantern gets hour.Night.
        House.Lantern(ink, X - 132, Y - 140, 10, true);
        foreach (float wx in new[] { -96f, 30 })
        {
            ink.Hoop(Form.Oval(X + wx, Y - 32, 38, 38), 21, 12, Palette.Oak);
            // A stroke crosses the whole wheel, so four of them at 45 degrees make eight spokes.
            // They reach 34 of the rim's 38, and the rivet painted afterwards covers the crossing.
            // SinCos returns the sine first.
            for (int i = 0; i < 4; i++)
            {
                var (s, c) = MathF.SinCos(i * MathF.PI / 4);
                ink.Stroke(Form.Line(X + wx - c * 34, Y - 32 - s * 34, X + wx + c * 34, Y - 32 + s * 34), 7, Palette.Leather, 1, 1);
            }
            ink.Rivet(X + wx, Y - 32, 10, Palette.Gold);
        }
    }

    /// <summary>A stall with mushrooms.</summary>
    public static void Stall(Ink ink, Hour hour)
    {
        const float X = 2050, Y = 1376;
        ink.CastShadow(X, Y + 2, 160, 26, 0.5f);
        foreach (float px in new[] { -120f, 120 })
            ink.Paint(Form.Box(X + px - 8, Y - 250, X + px + 8, Y, 2), Palette.Leather, Fine);
        // The image is disposed as soon as it is drawn. 95 is half of the 190 asked for and
        // centres it; the counter and the awning come later and cover its lower and upper parts.
        using (var dealer = Dealer.Bust(190))
            ink.Canvas.DrawImage(dealer, X - 95, Y - 252, ink.Sampling);
        ink.Board(new(new(X - 140, Y - 72), new(X + 140, Y - 72), new(X + 132, Y), new(X - 132, Y)), Palette.Oak, Large, 6);
        ink.Board(new(new(X - 150, Y - 84), new(X + 150, Y - 84), new(X + 146, Y - 66), new(X - 146, Y - 66)), Palette.Pine, Fine, 2);
        // Raising the middle by 0.36 of the size keeps large and small mushrooms standing on the
        // same line: size 42 goes to Y - 97.1, size 60 to Y - 103.6.
        foreach (var (mx, s) in new[] { (-112f, 58f), (80f, 42f), (114f, 60f) })
            GameIcon.On(ink, Sign.Mushroom, X + mx, Y - 82 - s * 0.36f, s);
        ink.Paint(Form.Box(X - 40, Y - 58, X + 40, Y - 12, 3), Palette.Parchment, Fine);
        GameIcon.On(ink, Sign.Mushroom, X - 16, Y - 35, 32);
        GameIcon.On(ink, Sign.Plus, X + 18, Y - 35, 26);
        // Stripes step by 37 at the top and 43.5 at the hem, so the awning spreads. The right hem
        // of one stripe is the left hem of the next: i = 2 hangs from X - 56.5 to X - 13, where i
        // = 3 begins.
        for (int i = 0; i < 7; i++)
            ink.Paint(Form.Blob(X - 130 + i * 37, Y - 298, X - 130 + i * 37, Y - 298, X - 93 + i * 37, Y - 298, X - 93 + i * 37, Y - 298,
                X - 100 + i * 43.5f, Y - 236, X - 100 + i * 43.5f, Y - 236, X - 122 + i * 43.5f, Y - 218,
                X - 143.5f + i * 43.5f, Y - 236, X - 143.5f + i * 43.5f, Y - 236), i % 2 == 0 ? Palette.Brick : Palette.Cream, Medium);
        if (hour.Winter)
            ink.Paint(Form.Blob(X - 134, Y - 292, X, Y - 312, X + 134, Y - 292, X + 70, Y - 280, X, Y - 288, X - 70, Y - 278), House.Snowy, Fine);
        House.Lantern(ink, X + 148, Y - 208, 10, hour.Night);
    }

    /// <summary>
    /// Paints the dark opening, then thirteen stones round it, then a footing over the lowest ones.
    /// The stones stand on an ellipse of 90 by 122 and reach 20 inward, which leaves the 70 by 102
    /// that Swirl fills; change these sizes together.
    /// </summary>
    public static void Portal(Ink ink, Hour hour)
    {
        const float X = TownScene.PortalX, Y = TownScene.PortalY;
        Tone stone = Palette.Hex(0x8C8496);
        ink.CastShadow(X, Y, 120, 24, 0.5f);
        ink.Paint(Form.Oval(X, Y - 126, 76, 108), Palette.Hex(0x3A3450), Medium); // what is in it comes and goes
        for (int i = 0; i < 13; i++)
        {
            var (s, c) = MathF.SinCos(i * MathF.Tau / 13 + 0.2f);
            // Inside the pose the origin is the stone's middle and x points outward, so stone and
            // rune use small local numbers. The place is reckoned in radians and the tilt in
            // degrees: 0.2 radians is about 11.5 degrees, matched by the 12.
            using (ink.Posed(X + c * 90, Y - 126 + s * 122, i * 360f / 13 + 12))
            {
                ink.Paint(Form.Blob(-20, -26, 20, -26, 22, 26, -20, 26).Wobble(i, 3, 14), stone.Lighter(i % 3 * 0.15f), Fine);
                if (i % 3 == 0)
                    ink.Rune(0, 0, 24, i, Palette.Mix(Palette.Arcane, Palette.Cream, 0.4f), Palette.Arcane);
            }
        }
        ink.Paint(Form.Blob(X - 122, Y + 4, X - 100, Y - 18, X - 40, Y - 8, X + 40, Y - 10, X + 104, Y - 20, X + 124, Y + 4, X + 60, Y + 22,
            X - 56, Y + 24), stone.Darker(0.2f), Medium);
    }

    /// <summary>What fills the frame of the portal while it leads somewhere.</summary>
    /// <param name="turn">A whole turn brings the first picture back.</param>
    public static void Swirl(Ink ink, float turn)
    {
        // Both scopes last to the end of the method and close in reverse, the clip before the
        // pose. The centre must stay the one Portal uses, Y - 126.
        using var _ = ink.Posed(TownScene.PortalX, TownScene.PortalY - 126);
        ink.Fill(Form.Oval(0, 0, 70, 102), Palette.Hex(0x5A4AA8));
        using var inside = ink.Within(Form.Oval(0, 0, 70, 102));
        for (int arm = 0; arm < 5; arm++)
        {
            // Holds eight points as x, y pairs. Point 0 lies in the centre, and point 7 lies on an
            // ellipse of 91 by 126, beyond the opening, so the clip cuts the arms at the frame.
            // The pale oval at the end covers where they meet.
            var spine = new float[16];
            for (int i = 0; i < 8; i++)
            {
                var (s, c) = MathF.SinCos(turn / 5 + arm * MathF.Tau / 5 + i * 0.55f);
                (spine[i * 2], spine[i * 2 + 1]) = (c * i * 13, s * i * 18);
            }
            ink.Paint(Form.Ribbon(Form.Line(spine), t => 3 + 12 * t), arm % 2 == 0 ? Palette.Hex(0xC4ACF4) : Palette.Arcane, Finish.Bare);
        }
        ink.Fill(Form.Oval(0, 0, 16, 22), Palette.Cream);
    }

    public static void Notices(Ink ink, Hour hour)
    {
        const float X = 1346, Y = 1226;
        ink.CastShadow(X, Y, 104, 18, 0.5f);
        foreach (float px in new[] { -76f, 76 })
            ink.Paint(Form.Box(X + px - 8, Y - 154, X + px + 8, Y, 2), Palette.Leather, Fine);
        ink.Board(new(new(X - 94, Y - 150), new(X + 94, Y - 146), new(X + 94, Y - 44), new(X - 94, Y - 48)), Palette.Hex(0x9A6A3D), Large, 5);
        var roof = new Patch(new(X - 84, Y - 180), new(X + 84, Y - 178), new(X + 102, Y - 150), new(X - 102, Y - 152));
        House.Shingles(ink, roof, Palette.Hex(0x7A8A46), 2);
        if (hour.Winter)
            House.SnowOn(ink, roof, 0.6f);
        // The tilt moves the left side alone, while the right side hangs 2 below sy. The first
        // sheet thus has its left corner at Y - 133 and its right at Y - 134.
        foreach (var (sx, sy, w, tilt) in new[] { (-82f, -136f, 48f, 3f), (-22f, -134f, 44f, -2f), (34f, -138f, 48f, 1f) })
            ink.Sheet(new(new(X + sx, Y + sy + tilt), new(X + sx + w, Y + sy + 2), new(X + sx + w, Y + sy + 72), new(X + sx, Y + sy + 70 + tilt)), 4,
                Fine);
        // These offsets are the middles of the sheets (-82 + 48 / 2 = -58, then 0 and 58), so a
        // moved sheet needs its pin moved too.
        foreach (float r in new[] { -58f, 0, 58 })
            ink.Rivet(X + r, Y - 132, 5, Palette.Brick);
    }

    /// <summary>He sells frames by wearing one.</summary>
    public static void FrameSeller(Ink ink, Hour hour)
    {
        const float X = 1740, Y = 1412;
        HeroFigure.Place(ink.Canvas, Rooms.FrameSeller.Look, HeroPose.Of("serve"), X, Y, 330, false, null, Guests.Hat(3, 4, 5, 3));
        // One outline serves the gilding and both contours, 7 outside it and 8 inside. The corner
        // rivets repeat its numbers and must follow a change. The figure is placed first, so that
        // the frame hangs before him.
        var frame = Form.Box(X - 92, Y - 228, X + 88, Y - 62, 4);
        ink.Hoop(frame, 31, 22, Palette.Gold);
        ink.Contour(frame.Grow(7), 4, Palette.Hex(0xFFE9A0));
        ink.Contour(frame.Grow(-8), 4, Palette.Hex(0xA86A34));
        foreach (var (x, y) in new[] { (X - 92, Y - 228), (X + 88, Y - 228), (X - 92, Y - 62), (X + 88, Y - 62) })
            ink.Rivet(x, y, 14, Palette.Gold);
        foreach (var (x, y) in new[] { (X - 100, Y - 250), (X + 104, Y - 200) })
            ink.Spark(x, y, 15, Palette.Cream);
    }

    /// <summary>The near corner: crates that nobody ordered, and a cat that nobody owns.</summary>
    public static void Crates(Ink ink, Hour hour)
    {
        Tone dark = Palette.Hex(0x6E5236);
        SKColor leaf = hour.Winter ? Palette.Hex(0x8A9C8E) : Palette.Hex(0x5E7A3C);
        // One bush stands behind the crates and the other, painted last, before them. The cat
        // follows the crate it lies on.
        Plants.Bush(ink, 90, 1450, 260, leaf, hour.Winter);
        House.Crate(ink, 346, 1432, 150, dark);
        House.Crate(ink, 470, 1448, 116, dark.Lighter(0.1f));
        House.Crate(ink, 368, 1306, 108, dark.Lighter(0.15f));
        Props.SleepingCat(ink, 370, 1212, 96, Palette.Pumpkin);
        GameIcon.On(ink, Sign.Mushroom, 346, 1372, 56);
        Plants.Bush(ink, 232, 1456, 200, leaf, hour.Winter);
    }

    public static void Lamp(Ink ink, Hour hour)
    {
        const float X = 1485, Y = 1040;
        ink.CastShadow(X, Y, 30, 8, 0.5f);
        ink.Paint(Form.Poly(X - 15, Y, X - 10, Y - 12, X - 8, Y - 38, X - 4, Y - 46, X - 4, Y - 150, X + 4, Y - 150, X + 4, Y - 46, X + 8, Y - 38,
            X + 10, Y - 12, X + 15, Y), Palette.Iron, Fine);
        ink.Paint(Form.Box(X - 19, Y - 136, X + 19, Y - 130, 3), Palette.Iron, Fine);
        ink.Paint(Form.Box(X - 10, Y - 48, X + 10, Y - 40, 3), Palette.Brass, Fine);
        // The outline is kept for the shine. The bar and the roof come afterwards, and the roof, 6
        // wider on either side, closes the upper edge.
        var glass = Form.Poly(X - 17, Y - 190, X + 17, Y - 190, X + 11, Y - 150, X - 11, Y - 150);
        ink.Paint(glass, Palette.Hex(0xFFD980), Fine);
        ink.Shine(glass);
        ink.Stroke(Form.Line(X, Y - 190, X, Y - 150), 3, null, 1, 1);
        ink.Paint(Form.Poly(X - 23, Y - 190, X, Y - 216, X + 23, Y - 190), Palette.Iron, Fine);
    }
}
