/*
 * Paints the labourers' three buildings. The table in FortressBuildings calls a public painter
 * with a stage, and that puts its scene together from the private props, such as a shed on posts,
 * a furnace or a pile of logs. Nothing is remembered between calls, and the order of painting
 * stands in for depth: what comes later hides what came earlier. Timber also serves as the plan on
 * an empty plot, so it has to work by itself.
 */
using static VantorGames.Art.Fortress.BuildingParts;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Fortress;

/// <summary>Where the labourers live and work: their quarters, the sawmill and the forge.</summary>
internal static class Workshops
{
    public static void Quarters(Ink ink, BuildStage stage)
    {
        // First at every stage, so that the house stands in front of the rope's right end.
        Washing(ink);
        switch (stage)
        {
            case BuildStage.Timber:
                // Painted before the roof, which hides the chimney's foot at -150.
                House.Chimney(ink, 96, -150, 40, Palette.Stone);
                Wall(ink, -70, 160, 0, -84, stage);
                Roof(ink, -98, 186, -80, -176, 74, Straw);
                Gate(ink, -14, 22, 66, stage);
                Pane(ink, 56, -26, 12);
                break;
            case BuildStage.Stone:
                House.Paint(ink, 10, 0, new(170, 120, Palette.Plaster, Palette.Clay) { Depth = 120, Lit = true, Stone = 0.4f, Flowers = true });
                break;
            default:
                House.Paint(ink, -14, 0, new(130, 190, Palette.Linen, Palette.Clay)
                {
                    Depth = 60, Storeys = 2, Jetty = 12, Lit = true, Beams = Beams.Crossed, Lean = -0.3f, Gable = 0.7f, Chimney = false
                });
                House.Paint(ink, 124, 6, new(116, 140, Palette.Rose, Palette.Teal)
                {
                    Depth = 56, Storeys = 2, Jetty = 8, Lit = true, Lean = 0.3f, Gable = 0.6f, Flowers = true
                });
                break;
        }
    }

    public static void Sawmill(Ink ink, BuildStage stage)
    {
        if (stage == BuildStage.Timber)
        {
            Plants.Tree(ink, -84, -24, 230, Palette.Leaf, TreeKind.Fir);
            Shed(ink, -70, 90, -100, Straw);
            Logs(ink, -40, 3);
            Stump(ink, 150);
            return;
        }
        // When grand, the house gets its roof at once and the shed is painted over it. In stone
        // the roof waits until the shed stands, because it lies over the shed's roof where the two
        // overlap, from -34 to 10.
        if (stage == BuildStage.Grand)
        {
            Wall(ink, -110, 10, 0, -196, stage);
            Roof(ink, -130, 30, -194, -284, 62, Palette.Leaf);
            Pane(ink, -44, -146, 12);
        }
        else
        {
            Wall(ink, -120, -10, 0, -140, stage);
            Gate(ink, -76, 22, 72, stage);
        }
        Shed(ink, stage == BuildStage.Grand ? 0 : -10, 170, -146, Palette.Leaf);
        if (stage == BuildStage.Stone)
            Roof(ink, -142, 10, -138, -250, 50, Palette.Leaf);
        Saw(ink, 84, -58);
        Logs(ink, 190, stage == BuildStage.Grand ? 3 : 2);
        // The wheel comes last to turn in front of the wall, at -76, where the stone stage has its
        // gate.
        if (stage == BuildStage.Grand)
            MillWheel(ink, -76, -62);
    }

    public static void Forge(Ink ink, BuildStage stage)
    {
        float eaves = stage == BuildStage.Timber ? -116 : -136, stack = -206 - 44 * (int)stage;
        if (stage == BuildStage.Grand)
        {
            // This furnace stands behind the shed and must be painted before it. Being right of 0,
            // it gets no lower body.
            Furnace(ink, 70, -270, 0.7f);
            Halls.Gear(ink, 150, -160, 42, 10, Palette.Brass);
        }
        Shed(ink, -60, stage == BuildStage.Timber ? 116 : 150, eaves, stage == BuildStage.Timber ? Straw : Palette.Slate);
        ink.Glow(-10, -50, 110, Palette.Ember, 0.5f, 0.45f);
        // Two blades hang here in timber, three in stone and four when grand, 30 apart. Each has
        // its own frame, closed at the end of the pass, or the shifts would add up.
        for (int i = 0; i <= (int)stage + 1; i++)
            using (ink.Posed(18 + i * 30, eaves + 26))
            {
                ink.Paint(Form.Poly(-5, 12, 5, 12, 5, 46, 0, 56, -5, 46), Palette.Silver, Finish.Flat);
                Beam(ink, -10, 11, 10, 11, 3, Palette.Brass);
                Beam(ink, 0, -4, 0, 9, 3, Palette.Leather);
            }
        // The main furnace stands before the shed. Mouth, flames, arch and hearth follow in that
        // order at fixed places, while the stage changes only the furnace's stack and breadth.
        Furnace(ink, -92, stack, stage == BuildStage.Timber ? 0.85f : 1);
        ink.Paint(CutStone.Opening(-92, -22, 38, 78), Palette.Wine, Medium);
        ink.Flames(-92, -24, 62, 66);
        CutStone.Arch(ink, -92, -62, 38, 15, WallOf(BuildStage.Stone), 7);
        ink.Paint(Form.Box(-146, -26, -38, -10, 3), WallOf(BuildStage.Stone), Fine);
        ink.Paint(Form.Box(14, -22, 66, 12, 6), Palette.Oak, Fine);
        GameIcon.On(ink, Sign.Hammer, 74, -58, 44);
        ink.Metal(Form.Poly(-14, -58, 72, -60, 72, -46, 52, -40, 52, -32, 64, -20, 16, -20, 28, -32, 26, -42, 6, -46), Palette.Steel, Fine);
        Props.Barrel(ink, 116, 10, 42, 48, Palette.Oak, shadow: false);
    }

    /// <summary>A roof on posts, open to the yard.</summary>
    private static void Shed(Ink ink, float left, float right, float eaves, SKColor roof)
    {
        // The boards stop at -8 and the posts go down to 4, which sets this wall back into the
        // shed. The roof comes last, over the tops of the posts.
        ink.Board(new Patch(new(left, eaves), new(right, eaves), new(right, -8), new(left, -8)).Turned, Palette.Bog, Fine, 8);
        // The factor inward points to the middle: with left at -60 and eaves at -136 the brace
        // climbs from -60, -92 to -22, -136.
        foreach (var (x, inward) in new[] { (left, 1), (right, -1) })
        {
            Beam(ink, x, eaves + 44, x + inward * 38, eaves, 5);
            Beam(ink, x, 4, x, eaves, 8);
        }
        Roof(ink, left - 24, right + 26, eaves, eaves - 80, 42, roof);
    }

    private static void Furnace(Ink ink, float x, float top, float size)
    {
        // Size changes the breadth but not the heights: the shoulder lies between -160 and -100,
        // so top has to be a number below -160.
        float foot = 66 * size, neck = 24 * size;
        // The farthest and largest puff goes first, and nearer ones overlap it.
        for (int i = 2; i >= 0; i--)
            ink.Paint(Form.Oval(x + i * 20, top - 14 - i * 12, 15 + i * 4, 11 + i * 2).Tufts(i, 14, 4, round: true), Palette.Linen, Finish.Small);
        CutStone.Lay(ink, new(new(x - neck, top), new(x + neck, top), new(x + neck + 5, -160), new(x - neck - 5, -160)), Palette.Clay, Bond.Brick,
            14);
        CutStone.Lay(ink, new(new(x - neck - 5, -160), new(x + neck + 5, -160), new(x + foot, -100), new(x - foot, -100)), Palette.Clay,
            Bond.Brick, 14);
        // The sign of x tells the two uses apart: the furnace at -92 needs a body down to the
        // ground, while the one at 70 has that part behind the shed.
        if (x < 0)
            CutStone.Lay(ink, new(new(x - foot, -100), new(x + foot, -100), new(x + foot, 2), new(x - foot - 4, 2)), Palette.Clay, Bond.Brick, 14);
        ink.Paint(Form.Box(x - neck - 7, top - 6, x + neck + 7, top + 10, 3), Palette.Stone, Fine);
    }

    private static void Saw(Ink ink, float x, float y)
    {
        var teeth = Enumerable.Range(0, 36).SelectMany(i =>
        {
            // i / 2 is a whole number, so two points share each of 18 angles: points 0 and 1 lie
            // at 0 degrees with radius 52 and 41, point 2 at 20 degrees with 52 again. Each tooth
            // thus has one radial and one slanting edge.
            var (s, c) = MathF.SinCos(i / 2 * MathF.Tau / 18);
            float radius = i % 2 == 0 ? 52 : 41;
            return new[] { x + c * radius, y + s * radius };
        });
        ink.Metal(Form.Poly([.. teeth]), Palette.Silver, Fine);
        ink.Rivet(x, y, 8, Palette.Iron);
        // The table follows y, but the legs end at 6 on the ground, so they stretch when the saw
        // is raised.
        foreach (float leg in new[] { -56f, 56 })
            Beam(ink, x + leg, y + 30, x + leg * 1.1f, 6);
        Beam(ink, x - 76, y + 30, x + 76, y + 30, 7, Palette.Pine);
        ink.Paint(Form.Box(x + 24, y - 8, x + 116, y + 24, 12), Palette.Leather, Fine);
        LogEnd(ink, x + 110, y + 8);
        ink.Paint(Form.Blob(x - 40, 8, x - 40, 8, x - 6, -14, x + 30, 8, x + 30, 8), Palette.Parchment, Fine);
    }

    private static void MillWheel(Ink ink, float x, float y)
    {
        ink.Paint(Form.Oval(x, 4, 76, 15), Palette.Sky, Fine);
        // Twelve paddles, 30 degrees apart, fill the circle. They start at 48, inside the wheel of
        // 52 that is painted over them, and with y at -62 the lowest reaches 10, into the pool.
        for (int i = 0; i < 12; i++)
            using (ink.Posed(x, y, i * 30))
                ink.Paint(Form.Box(48, -6, 72, 6, 2), Palette.Pine, Fine);
        Wheel(ink, x, y, 52, Palette.Oak);
        ink.Paint(Form.Ribbon(Form.Line(x - 30, y - 80, x - 62, y - 50, x - 70, 0), t => 6 + 4 * t), Palette.Arcane, Finish.Small);
        Beam(ink, x - 40, y - 78, x + 10, y - 86, 8);
        ink.Paint(Form.Oval(x - 58, 2, 24, 9).Tufts(2, 10, 4, round: true), Palette.Cream, Finish.Flat);
    }

    private static void Logs(Ink ink, float left, int rows)
    {
        // Each row has one log fewer and starts half a log's distance farther right, so that logs
        // rest between those below: 3 rows make 3 + 2 + 1 = 6 logs, and 0 rows draw nothing.
        for (int row = 0; row < rows; row++)
            for (int i = 0; i < rows - row; i++)
                LogEnd(ink, left + i * 32 + row * 16, -10 - row * 27);
    }

    private static void LogEnd(Ink ink, float x, float y)
    {
        ink.Paint(Form.Oval(x, y, 17, 16), Palette.Leather, Finish.Flat);
        ink.Fill(Form.Oval(x, y, 12, 11), Palette.Lit(Palette.Pine));
        ink.Contour(Form.Oval(x, y, 6, 5), 2.4f, Palette.Oak);
    }

    private static void Stump(Ink ink, float x)
    {
        ink.Paint(Form.Poly(x - 38, 6, x - 26, -10, x - 26, -40, x + 26, -40, x + 26, -10, x + 40, 6), Palette.Leather, Medium);
        ink.Paint(Form.Oval(x, -40, 26, 9), Palette.Lit(Palette.Pine), Finish.Flat);
        // The handle goes first, so that the axe's head covers its end.
        Beam(ink, x - 6, -66, x + 62, -106, 4.4f, Palette.Pine);
        ink.Metal(Form.Poly(x - 10, -78, x + 6, -84, x + 22, -42, x - 14, -40), Palette.Steel, Fine);
    }

    private static void Washing(Ink ink)
    {
        Beam(ink, -186, 4, -190, -112, 5);
        // The rope sags to -88 between its ends, and the clothes have fixed tops near -92, so a
        // change here means moving them too.
        Rope(ink, -188, -102, -130, -88, -66, -100);
        foreach (var (x, cloth) in new[] { (-160f, Palette.Cream), (-118f, Palette.Denim) })
            ink.Paint(Form.Poly(x - 20, -93, x + 20, -91, x + 22, -76, x + 12, -76, x + 13, -48, x - 13, -50, x - 12, -76, x - 22, -78), cloth, Fine);
    }
}
