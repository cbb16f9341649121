/*
 * Paints the nearer layers of the town: a middle row of shops with the arena, a front row, the
 * foreground and the corners. Bases move down the picture from about 822 in MiddleRow to 1470 in
 * Corners, so painting them in that order puts near things over far ones. House supplies
 * buildings, flags, signs and plants, while the small methods here build single objects around a
 * base point x, y. Places are fixed numbers, and many depend on a neighbour's size.
 */
namespace VantorGames.Art.Places;

internal static partial class TownScene
{
    /// <summary>
    /// Night lights the guild hall, the armourer and the arena. The tavern and the magic shop glow
    /// by day too.
    /// </summary>
    private static void MiddleRow(Ink ink, bool night)
    {
        // Guild hall: broad, with a banner on each side of the door.
        House.Paint(ink, 498, 842, new(222, 190, Palette.Hex(0xC8A87C), Palette.Hex(0x4F6F9A)) { Depth = 70, Side = 1, Storeys = 2, Lit = night, Lean = -0.3f,
            Sign = Sign.Guild });
        // The guild hall's gable ends at 842 - 190 - 222 x 0.62, about 514. A pole foot at 520
        // therefore starts just inside the roof and leaves no gap.
        House.Flag(ink, 498, 520, 64, Palette.Hex(0x3F6FA0), 0.06f);
        // Tavern: the largest house, and the only one that nobody passes.
        House.Paint(ink, 792, 880, new(290, 238, Palette.Hex(0xDDBD86), Palette.Hex(0xB4533A)) { Depth = 130, Storeys = 2, Lit = true, Smokes = true,
            Lean = 0.25f, Sign = Sign.Tavern });
        Props.Barrel(ink, 990, 902, 62, 74, Palette.Oak); Props.Barrel(ink, 1036, 910, 56, 66, Palette.Oak);
        // Armourer and smith share a roof, a fire and a headache.
        House.Paint(ink, 1150, 826, new(190, 150, Palette.Hex(0xB99C84), Palette.Hex(0x6E5A72)) { Depth = 110, Lit = night, Smokes = true, Lean = -0.2f,
            Sign = Sign.WeaponShop, Side = 1 });
        Forge(ink, 1302, 846);
        // Magic shop: a tower that has grown in the wrong direction.
        House.Tower(ink, 1496, 822, 138, 250, Palette.Hex(0xB9A5B4), Palette.Hex(0x6A4A8C), 0.5f, true);
        // Leans left while the big tower leans right, so the two tip towards each other. It is
        // painted second and stands in front where they overlap.
        House.Tower(ink, 1576, 822, 70, 126, Palette.Hex(0xB9A5B4), Palette.Hex(0x6A4A8C), -0.5f, true);
        ink.Paint(Form.Blob(1466, 826, 1466, 826, 1466, 766, 1492, 744, 1518, 766, 1518, 826, 1518, 826), Palette.Hex(0x5A3F7A), Medium);
        // The big tower's left side is near 1496 - 69 = 1427, and side -1 hangs the board outwards
        // from there.
        House.Board(ink, Sign.MagicShop, 1430, 740, 84, -1);
        for (int i = 0; i < 5; i++) ink.Spark(1450 + i * 46, 420 + i % 3 * 46, 15 - i, Palette.Hex(0xF6DCFF));
        // ArenaOutline holds the same place in fixed numbers: 1826 - 240 = 1586 and 880 - 30 = 850
        // are its left corner. Move the arena and the outline must be moved by hand.
        Arena(ink, 1826, 880, night);
    }

    /// <summary>
    /// Builds posts, hearth, fire and anvil in that order and lays the slanting roof over them
    /// last.
    /// </summary>
    private static void Forge(Ink ink, float x, float y)
    {
        foreach (float px in new[] { -54f, 54 }) ink.Paint(Form.Box(x + px - 7, y - 110, x + px + 7, y, 2), Palette.Leather, Fine);
        ink.Paint(Form.Box(x - 46, y - 66, x + 10, y, 4), Palette.Hex(0x8B7F80), Medium);
        ink.Paint(Form.Box(x - 36, y - 48, x, y - 14, 4), Palette.Hex(0x3A1F1C), Fine);
        // Rises from the lower edge of the dark opening, which runs from x - 36 to x, so x - 18 is
        // its middle.
        ink.Flames(x - 18, y - 14, 34, 40);
        ink.Paint(Form.Blob(x + 18, y - 40, x + 18, y - 40, x + 62, y - 40, x + 62, y - 40, x + 48, y - 24, x + 50, y, x + 50, y, x + 24, y, x + 24, y, x + 26,
            y - 24), Palette.Hex(0x6A6E7C), Fine);
        // Hides the upper ends of the posts, which stop at y - 110. The patch is uneven on purpose
        // of the slope: its right side lies 12 lower.
        ink.Board(new(new(x - 76, y - 142), new(x + 76, y - 130), new(x + 84, y - 98), new(x - 84, y - 110)), Palette.Hex(0x6E5A72), Medium, 3);
    }

    /// <summary>The arena as a whole, to light it up under the pointer.</summary>
    public static readonly Form ArenaOutline = Form.Blob(1586, 850, 1586, 850, 1588, 684, 1588, 684, 1680, 636, 1826, 626, 1972, 636, 2064, 684, 2064, 684,
        2066, 850, 2066, 850, 1946, 896, 1706, 896);

    /// <summary>
    /// Paints the drum first, then its open top with the crowd, then arches, gate and flags on the
    /// outside. Night changes only the colour of the arches.
    /// </summary>
    private static void Arena(Ink ink, float x, float y, bool night)
    {
        Tone stone = Palette.Hex(0xCDB48C);
        ink.CastShadow(x + 30, y + 4, 300, 46, 0.45f);
        ink.Paint(Form.Blob(x - 240, y - 30, x - 240, y - 30, x - 236, y - 196, x - 236, y - 196, x + 236, y - 196, x + 236, y - 196, x + 240, y - 30, x + 240,
            y - 30, x + 120, y + 16, x - 120, y + 16), stone, new(7, 60, 6, 0));
        ink.Paint(Form.Oval(x, y - 196, 238, 56), stone.Lighter(0.25f), Large);
        ink.Paint(Form.Oval(x, y - 188, 196, 40), Palette.Hex(0x8A6A50), Medium);
        // Keeps the crowd inside the opening, as the ends of the rows and the lower halves of the
        // heads may pass its edge. There are 44 heads in two rows of 22, the second 8 to the right
        // and 13 lower.
        using (ink.Within(Form.Oval(x, y - 188, 194, 38)))
            for (int i = 0; i < 44; i++) ink.Fill(Form.Oval(x - 190 + i % 22 * 18 + i / 22 * 8, y - 214 + i / 22 * 13 + 8 * MathF.Sin(i * 0.3f), 7, 8),
                ink.Dice.Pick(Palette.Brick, Palette.Ochre, Palette.Cream, Palette.Denim, Palette.Leaf, Palette.Hex(0xDDA679)));
        for (int row = 0; row < 2; row++)
            for (int i = -3; i <= 3; i++)
            {
                // Leaves out the middle arch of the lower row, where the gate goes. That makes 7
                // arches above and 6 below.
                if (row == 1 && i == 0) continue;
                // Bends the rows round the drum: the middle arch hangs 9 x 1.6 = 14.4 lower than
                // those at i = -3 and 3. Half widths shrink from 20 to 14 towards the sides, as on
                // a wall that turns away.
                float ax = x + i * 66 * (1 - MathF.Abs(i) * 0.02f), ay = y - 96 + row * 74 + (9 - i * i) * 1.6f, aw = 20 - MathF.Abs(i) * 2;
                ink.Paint(Form.Blob(ax - aw, ay, ax - aw, ay, ax - aw, ay - 34, ax, ay - 50, ax + aw, ay - 34, ax + aw, ay, ax + aw, ay), night
                    ? Palette.Hex(0xE0A84A) : Palette.Hex(0x5A4048), Fine);
            }
        ink.Paint(Form.Blob(x - 40, y + 18, x - 40, y + 18, x - 40, y - 46, x, y - 76, x + 40, y - 46, x + 40, y + 18, x + 40, y + 18), Palette.Hex(0x4A2E24),
            Medium);
        // The bars' tops follow the arch of the gate: y - 60 in the middle, y - 55 beside it and y
        // - 40 at the outer two.
        for (int i = -2; i <= 2; i++) ink.Stroke(Form.Line(x + i * 14, y - 60 + i * i * 5, x + i * 14, y + 14), 4, Palette.Iron, 1, 1);
        foreach (float fx in new[] { -190f, -70, 70, 190 }) House.Flag(ink, x + fx, y - 214, 40, fx < 0 ? Palette.Brick : Palette.Ochre, 0.05f);
        House.Board(ink, Sign.Arena, x - 70, y - 34, 82, -1);
    }

    /// <summary>
    /// Night reaches only the stable here, since the hut is lit by its own setting. Later calls
    /// paint over earlier ones where objects touch.
    /// </summary>
    private static void FrontRow(Ink ink, bool night)
    {
        Hut(ink, 380, 1196);
        // Stables with the pets' nest in the gable.
        House.Paint(ink, 724, 1176, new(250, 150, Palette.Hex(0xB97A4A), Palette.Hex(0x8A8A48)) { Depth = 150, Gable = 0.5f, Lit = night, Lean = 0.15f,
            Sign = Sign.Stable, Door = Palette.Hex(0x6A4428) });
        // i chooses the pet, as i * 4 + i gives 5, 15 and 20, and s is its size on the picture.
        // Subtracting s from 1184 sets all feet on one line, except that the second stands 14
        // lower. The pets are rendered at 200 and drawn at 70 to 90, hence the smooth sampling.
        foreach (var (i, x, s) in new[] { (1, 940f, 90f), (3, 1006f, 80f), (4, 1064f, 70f) })
            using (var pet = Bestiary.Render(i * 4 + i, 200)) ink.Canvas.DrawImage(pet, SKRect.Create(x - s / 2, 1184 - s + (i == 3 ? 14 : 0), s, s),
                new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        Well(ink, 1306, 1010);
        Wagon(ink, 1616, 1192);
        Stall(ink, 2012, 1188);
        Portal(ink, 2172, 972);
        Notices(ink, 1338, 1226);
        Person(ink, Guard(21), 1872, 1090, 150, false, WeaponKind.Axe, 24);
        Person(ink, Cast.Roll(8), 1120, 1040, 150, true, WeaponKind.Bow, 0);
        Person(ink, Cast.Roll(28), 1446, 1000, 142, false, WeaponKind.Bow, 0);
    }

    /// <summary>
    /// The remainder turns the seed into one of the first five races, so 21 gives race 1. The seed
    /// must not be negative, or the remainder could be negative too.
    /// </summary>
    private static HeroLook Guard(int seed) => new(HeroClass.Warrior, (HeroRace)(seed % 5), false, HeroFeatures.Roll(new Dice(seed)));

    /// <summary>
    /// Puts a standing figure with its feet at x, y. The weapon is passed as a function, so
    /// HeroFigure decides when it is drawn, and kind and index say which one.
    /// </summary>
    private static void Person(Ink ink, HeroLook look, float x, float y, int height, bool right, WeaponKind kind, int index) =>
        HeroFigure.Place(ink.Canvas, look, HeroPose.Of("stand"), x, y, height, right, weapon => WeaponIcon.InHand(weapon, kind, index, 0.9f));

    /// <summary>The witch lives on chicken legs; the rent is lower there.</summary>
    private static void Hut(Ink ink, float x, float y)
    {
        // Legs start at y - 110, 10 above the base of the house, which is painted after them and
        // covers the joint.
        foreach (int side in new[] { -1, 1 })
        {
            ink.Paint(Form.Ribbon(Form.Line(x + side * 34, y - 110, x + side * 54, y - 60, x + side * 40, y - 14), _ => 9), Palette.Ochre, Fine);
            // Three toes spread by 26 from each ankle and taper from 7 to 3 towards the tip.
            foreach (int toe in new[] { -1, 0, 1 }) ink.Paint(Form.Ribbon(Form.Line(x + side * 40, y - 16, x + side * 40 + toe * 26 - 4, y + 2),
                t => 7 - 4 * t), Palette.Ochre, Fine);
        }
        // The base is raised by 100 to stand on the legs, so everything House.Paint adds, its
        // shadow included, is up there as well.
        House.Paint(ink, x, y - 100, new(156, 104, Palette.Hex(0x9C8C9A), Palette.Hex(0x5A6A4A)) { Depth = 60, Gable = 0.9f, Lit = true, Lean = 0.7f,
            Door = Palette.Hex(0x6A4A8C), Side = 1 });
        ink.Paint(Form.Blob(x + 116, y - 34, x + 116, y - 34, x + 180, y - 34, x + 180, y - 34, x + 186, y - 8, x + 148, y + 8, x + 110, y - 8),
            Palette.Hex(0x4E4A58), Medium);
        // Lies over the rim of the cauldron, so the brew must come after the pot.
        ink.Paint(Form.Oval(x + 148, y - 36, 34, 9), Palette.Fel, Fine);
        // Bubbles shrink from 8 to 4 while rising 18 at a time; a fifth would have no size left.
        for (int i = 0; i < 3; i++) ink.Fill(Form.Oval(x + 140 + i * 12, y - 54 - i * 18, 8 - i * 2, 8 - i * 2), Palette.Fade(Palette.Fel, 0.9f));
    }

    private static void Well(Ink ink, float x, float y)
    {
        ink.CastShadow(x + 10, y, 110, 24, 0.5f);
        // The posts go down to y - 20, behind the wall of the well that begins at y - 58. Painting
        // them first makes them stand inside the ring.
        foreach (float px in new[] { -62f, 62 }) ink.Paint(Form.Box(x + px - 7, y - 150, x + px + 7, y - 20, 2), Palette.Leather, Medium);
        // Only the back half stays in view, for the masonry painted next covers what lies below y
        // - 58.
        ink.Paint(Form.Oval(x, y - 60, 78, 20), Palette.Hex(0x3E5A6A), Medium);
        ink.Masonry(new(new(x - 80, y - 58), new(x + 80, y - 58), new(x + 72, y + 6), new(x - 72, y + 6)), Palette.Hex(0xA79C90), 3, 40, Fine);
        ink.Paint(Form.Ribbon(Form.Line(x - 80, y - 56, x, y - 40, x + 80, y - 56), _ => 9), Palette.Hex(0xBDB2A4), Fine);
        // The roof is a trapezoid, 112 wide at the ridge and 200 at the eave. Shingles counts by
        // the lower edge, which gives 6 to a row.
        House.Shingles(ink, new(new(x - 56, y - 206), new(x + 56, y - 206), new(x + 100, y - 138), new(x - 100, y - 138)), Palette.Hex(0xB4533A), 4);
        // Ends 4 below the bucket's top edge, and the bucket is painted over that end.
        ink.Stroke(Form.Line(x, y - 138, x, y - 84), 3, null, 1, 1);
        ink.Paint(Form.Blob(x - 14, y - 88, x - 14, y - 88, x + 14, y - 88, x + 14, y - 88, x + 10, y - 62, x - 10, y - 62), Palette.Oak, Fine);
    }

    /// <summary>A fortune-teller's waggon with the wheel on its side.</summary>
    private static void Wagon(Ink ink, float x, float y)
    {
        ink.CastShadow(x + 10, y, 190, 30, 0.5f);
        ink.Paint(Form.Box(x - 150, y - 180, x + 140, y - 44, 8), Palette.Hex(0x9C3F46), Large);
        for (int i = 1; i < 6; i++) ink.Stroke(Form.Line(x - 150 + i * 48, y - 176, x - 150 + i * 48, y - 50), 4, Palette.Fade(Palette.Ink, 0.5f), 1, 1);
        // Follows the body and reaches past it on both sides, so it hides the top edge and the
        // upper ends of the plank lines.
        ink.Paint(Form.Blob(x - 176, y - 172, x - 176, y - 172, x - 150, y - 226, x - 6, y - 250, x + 140, y - 226, x + 166, y - 172, x + 166, y - 172, x,
            y - 190), Palette.Hex(0x3F7A70), Large);
        ink.Paint(Form.Box(x - 156, y - 60, x + 146, y - 40, 4), Palette.Gold, Fine);
        GameIcon.On(ink, Sign.Wheel, x - 34, y - 124, 138);
        ink.Paint(Form.Box(x + 62, y - 150, x + 118, y - 62, 6), Palette.Hex(0x6B452C), Medium);
        foreach (float wx in new[] { -96f, 92 })
        {
            // The wide ring in the default colour lies under a narrower one of oak, which leaves a
            // dark edge of 4.5 on each side.
            ink.Contour(Form.Oval(x + wx, y - 30, 36, 36), 20); ink.Contour(Form.Oval(x + wx, y - 30, 36, 36), 11, Palette.Oak);
            // Each line runs right through the hub, so four of them at steps of 45 degrees make
            // eight spokes. The rivet then covers the crossing.
            for (int i = 0; i < 4; i++) { var (s, c) = MathF.SinCos(i * MathF.PI / 4); ink.Stroke(Form.Line(x + wx - c * 32, y - 30 - s * 32, x + wx + c * 32,
                y - 30 + s * 32), 7, Palette.Leather, 1, 1); }
            ink.Rivet(x + wx, y - 30, 9, Palette.Gold);
        }
    }

    private static void Stall(Ink ink, float x, float y)
    {
        ink.CastShadow(x, y + 2, 160, 26, 0.5f);
        foreach (float px in new[] { -116f, 116 }) ink.Paint(Form.Box(x + px - 7, y - 196, x + px + 7, y, 2), Palette.Leather, Fine);
        // The seller comes before the counter, which hides everything below y - 84. The mushrooms
        // are set on that edge afterwards.
        Person(ink, Cast.Roll(18), x - 6, y - 20, 168, false, WeaponKind.Axe, 0);
        ink.Board(new(new(x - 134, y - 84), new(x + 134, y - 84), new(x + 128, y), new(x - 128, y)), Palette.Oak, Large, 6);
        // Each mushroom is lifted by 0.36 of its own size, so small and large ones all rest on the
        // counter's edge.
        foreach (var (mx, s) in new[] { (-92f, 56f), (-40f, 46f), (52f, 50f), (98f, 60f) }) GameIcon.On(ink, Sign.Mushroom, x + mx, y - 84 - s * 0.36f, s);
        // Strips are 36 wide at the top and 42.5 at the hem, which makes the awning flare. Both
        // steps must match these widths, or gaps open between the strips.
        for (int i = 0; i < 7; i++)
            ink.Paint(Form.Blob(x - 126 + i * 36, y - 250, x - 126 + i * 36, y - 250, x - 90 + i * 36, y - 250, x - 90 + i * 36, y - 250, x - 97 + i * 42.5f,
                y - 184, x - 97 + i * 42.5f, y - 184, x - 118 + i * 42.5f, y - 166,
                x - 139.5f + i * 42.5f, y - 184, x - 139.5f + i * 42.5f, y - 184), i % 2 == 0 ? Palette.Brick : Palette.Cream, Medium);
    }

    private static void Portal(Ink ink, float x, float y)
    {
        Tone stone = Palette.Hex(0x8C8496);
        ink.CastShadow(x, y, 120, 24, 0.5f);
        // The opening reaches 74 to each side, while the stones' inner edge is near 88 - 19 = 69.
        // The ring painted later therefore covers its border.
        ink.Paint(Form.Oval(x, y - 120, 74, 104), Palette.Hex(0x4E3A8C), Medium);
        // The ribbons run out to nothing, because their width is multiplied by 1 - t, and each
        // starts thinner than the last: 9, 7, 5.
        for (int i = 0; i < 3; i++) ink.Paint(Form.Ribbon(Form.Line(x, y - 120, x + 20 + i * 6, y - 150, x - 6 - i * 10, y - 176 - i * 4, x - 40 - i * 8,
            y - 130, x - 10, y - 70 + i * 8, x + 40 + i * 6, y - 92), t => (9 - i * 2) * (1 - t)), i % 2 == 0 ? Palette.Hex(0xB9A0F0) : Palette.Arcane,
            Finish.Bare);
        for (int i = 0; i < 13; i++)
        {
            var (s, c) = MathF.SinCos(i * MathF.Tau / 13 + 0.2f);
            // The position uses radians and the pose degrees. The start of 0.2 radians is about
            // 11.5 degrees, close to the 12 added here, so each stone points away from the middle.
            // Change one and the other has to follow.
            using (ink.Posed(x + c * 88, y - 120 + s * 118, i * 360f / 13 + 12)) ink.Paint(Form.Blob(-19, -25, 19, -25, 21, 25, -19, 25).Wobble(i, 3, 14),
                stone.Lighter(i % 3 * 0.15f), Fine);
        }
        for (int i = 0; i < 6; i++) ink.Spark(x - 90 + i * 36, y - 230 + i % 3 * 60, 11, Palette.Hex(0xD6C8FF));
    }

    private static void Notices(Ink ink, float x, float y)
    {
        ink.CastShadow(x, y, 110, 18, 0.5f);
        foreach (float px in new[] { -78f, 78 }) ink.Paint(Form.Box(x + px - 8, y - 150, x + px + 8, y, 2), Palette.Leather, Fine);
        ink.Board(new(new(x - 98, y - 162), new(x + 98, y - 156), new(x + 98, y - 44), new(x - 98, y - 50)), Palette.Hex(0x9A6A3D), Large, 5);
        foreach (var (sx, sy, w) in new[] { (-84f, -146f, 50f), (-22f, -142f, 46f), (34f, -146f, 50f) }) ink.Sheet(new(new(x + sx, y + sy), new(x + sx + w,
            y + sy + 2), new(x + sx + w, y + sy + 72), new(x + sx, y + sy + 70)), 4, Fine);
        // One pin above the middle of each sheet: -84 + 25 = -59, -22 + 23 = 1 and 34 + 25 = 59.
        // They must move with the sheets.
        foreach (float r in new[] { -59f, 1, 59 }) ink.Rivet(x + r, y - 144, 5, Palette.Brick);
    }

    /// <summary>In the foreground: a goose hunt, gems that forgot to fall, and a man who sells frames by wearing one.</summary>
    private static void Foreground(Ink ink)
    {
        // Size goes with nearness: the goose at y 1330 is drawn at 0.86, the one at 1402 at 1.06.
        foreach (var (x, y, s, right) in new[] { (1634f, 1380f, 1f, true), (1738f, 1330f, 0.86f, true), (1826f, 1402f, 1.06f, true) }) Goose(ink, x, y, s,
            right);
        HeroFigure.Place(ink.Canvas, Cast.Roll(10), HeroPose.Of("strike"), 1486, 1410, 262, true);
        // Painted before the frame, which is only an outline, so the man shows through it.
        HeroFigure.Place(ink.Canvas, Cast.Roll(43), HeroPose.Of("stand"), 1152, 1414, 284);
        var frame = Form.Box(1070, 1204, 1234, 1380, 4);
        // The layers go from wide to narrow: 31 in the default colour leaves a rim of 4.5 beside
        // the gold of 22, then a light line runs 7 outside the middle and a dark one 8 inside.
        ink.Contour(frame, 31); ink.Contour(frame, 22, Palette.Gold); ink.Contour(frame.Grow(7), 4, Palette.Hex(0xFFE9A0)); ink.Contour(frame.Grow(-8), 4,
            Palette.Hex(0xA86A34));
        // These are the corners of the frame above, written out again, so both must change
        // together.
        foreach (var (x, y) in new[] { (1070f, 1204f), (1234f, 1204f), (1070f, 1380f), (1234f, 1380f) }) ink.Rivet(x, y, 14, Palette.Gold);
        ink.CastShadow(2030, 1392, 90, 18, 0.5f);
        foreach (var (x, y, r, c) in new[] { (1992f, 1320f, 22f, Palette.Witch), (2036f, 1278f, 30f, Palette.Arcane), (2076f, 1326f, 20f, Palette.Witch),
            (2030f, 1346f, 15f, Palette.Fel) }) ink.Gem(x, y, r, c, 1.4f, x % 40 - 20);
        foreach (var (x, y) in new[] { (1970f, 1260f), (2094f, 1264f), (2060f, 1222f) }) ink.Spark(x, y, 15, Palette.Hex(0xF6DCFF));
    }

    private static void Goose(Ink ink, float x, float y, float size, bool right)
    {
        ink.CastShadow(x, y, 54 * size, 11 * size, 0.5f);
        // The goose is drawn looking left, with its feet at the origin, and a negative x scale
        // mirrors it to look right. The shadow is painted before this, which is why it multiplies
        // by size itself.
        using var _ = ink.Posed(x, y, 0, (right ? -1 : 1) * size, size);
        // Legs come first so that the body covers their upper ends.
        foreach (float f in new[] { -10f, 16 }) { ink.Stroke(Form.Line(f, -24, f - 4, -4), 6, Palette.Pumpkin, 1, 1); ink.Paint(Form.Poly(f - 20, 2, f + 4, 2,
            f - 2, -9), Palette.Pumpkin, Fine); }
        ink.Paint(Form.Blob(-46, -44, -20, -66, 30, -62, 72, -84, 72, -84, 58, -40, 20, -18, -26, -20), Palette.Linen, Medium);
        ink.Paint(Form.Blob(-10, -50, 22, -54, 52, -44, 20, -30, -4, -34), Palette.Cream, Fine);
        ink.Paint(Form.Ribbon(Form.Line(-34, -42, -52, -72, -44, -104, -56, -118), t => 13 - 3 * t), Palette.Linen, Medium);
        ink.Paint(Form.Oval(-58, -120, 17, 14), Palette.Linen, Medium);
        ink.Paint(Form.Poly(-70, -126, -100, -116, -70, -110), Palette.Pumpkin, Fine);
        ink.Fill(Form.Oval(-62, -124, 4, 4), Palette.Ink);
    }

    /// <summary>
    /// Many bases lie below 1440, the lower edge of the picture, so these things are cut off and
    /// frame the view.
    /// </summary>
    private static void Corners(Ink ink)
    {
        Tone dark = Palette.Hex(0x6E5236);
        House.Tree(ink, 30, 1300, 560, Palette.Hex(0x5E8246)); House.Tree(ink, 2520, 1280, 540, Palette.Hex(0x5E8246));
        // The third crate stands on the first, whose top is at 1430 - 0.86 x 150 = 1301; a base of
        // 1304 overlaps it slightly. Its own top is near 1215, where the cat lies at 1216.
        House.Crate(ink, 352, 1430, 150, dark); House.Crate(ink, 470, 1452, 120, dark.Lighter(0.1f)); House.Crate(ink, 372, 1304, 104, dark.Lighter(0.15f));
        Props.SleepingCat(ink, 372, 1216, 92, Palette.Pumpkin);
        House.Bush(ink, 220, 1450, 220, Palette.Hex(0x5E7A3C)); House.Bush(ink, 560, 1470, 120, Palette.Hex(0x6E8A44));
        Props.Barrel(ink, 2200, 1440, 140, 168, dark); Props.Barrel(ink, 2310, 1470, 150, 180, dark.Lighter(0.1f));
        // The last bushes go over the lower parts of the barrels beside them.
        House.Bush(ink, 2080, 1468, 130, Palette.Hex(0x6E8A44)); House.Bush(ink, 2440, 1450, 220, Palette.Hex(0x5E7A3C));
        
    }
}
