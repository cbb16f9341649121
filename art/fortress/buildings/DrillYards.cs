/*
 * Draws the two training buildings of the fortress at a given stage. FortressBuildings picks a
 * public painter from its table and hands it an Ink posed for the building; the private methods
 * add single props. The foot lies at 0 and heights are negative, so a smaller y is higher. Nothing
 * is stored between calls: later paint covers earlier paint, so the order of calls decides what
 * stands in front.
 */
using static VantorGames.Art.Fortress.BuildingParts;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Fortress;

/// <summary>Where troops are trained: the archery range and the barracks.</summary>
internal static class DrillYards
{
    public static void Archery(Ink ink, BuildStage stage)
    {
        // The cast makes the stage 0, 1 or 2, so the upper floor lies at -112, -128 or -144. All
        // that stands on it is measured from here and rises with it.
        float floor = -112 - 16 * (int)stage;
        if (stage == BuildStage.Grand)
            Awning(ink, -10, 200, -150);
        else
            Palisade(ink, -10, 190, -14, 70);
        if (stage == BuildStage.Timber)
        {
            foreach (int side in Sides)
            {
                // For a side of 1 the brace runs from -14 at the foot to -106 at the floor, past
                // the middle at -66, so that braces from opposite sides cross.
                Beam(ink, -66 + side * 52, -10, -66 - side * 40, floor, 4);
                Beam(ink, -66 + side * 56, 4, -66 + side * 42, floor, 7);
            }
            Ladder(ink, -66, 8, floor, 0);
        }
        else
        {
            Wall(ink, -122, -8, 0, floor, stage);
            Gate(ink, -76, 22, 70, stage);
        }
        if (stage == BuildStage.Grand)
        {
            // The post ends at floor - 28, just above the wall's top at floor - 24, so the
            // battlements have to come later to stand before its foot.
            Crossbow(ink, -62, floor - 78);
            Wall(ink, -134, 4, floor, floor - 24, stage);
            Battlements(ink, -134, 4, floor - 24, WallOf(stage));
            Hanging(ink, -76, floor - 6, 58, Palette.Leaf);
        }
        else
        {
            foreach (float x in new[] { -120f, -12 })
                Beam(ink, x, floor, x, floor - 84, 5);
            // Timber is passed even on a stone base. The wall stops at floor - 34 and the eaves
            // are at floor - 76, which leaves an opening 42 high; the posts run 8 past the eaves,
            // behind the roof.
            Wall(ink, -128, -4, floor, floor - 34, BuildStage.Timber);
            Roof(ink, -152, 20, floor - 76, floor - 136, 76, stage == BuildStage.Timber ? Straw : Palette.Leaf);
        }
        Target(ink, 62, 40);
        if (stage != BuildStage.Timber)
            Target(ink, 156, 34);
    }

    public static void Barracks(Ink ink, BuildStage stage)
    {
        // The camp shares no walls with the later stages, so it is painted and left at once. The
        // farther tent comes first, smaller and 16 higher than the nearer one.
        if (stage == BuildStage.Timber)
        {
            Palisade(ink, -170, 190, -20, 80);
            Tent(ink, 40, -14, 0.72f, Palette.Denim);
            Tent(ink, -84, 2, 1, Palette.Brick);
            StrawMan(ink, 150);
            return;
        }
        var stone = WallOf(stage);
        bool isGrand = stage == BuildStage.Grand;
        float tower = isGrand ? -186 : -176;
        Roof(ink, -80, 196, -124, isGrand ? -232 : -222, 44, Palette.Wine);
        Wall(ink, -70, 186, -14, -118, stage);
        if (isGrand)
            Battlements(ink, -70, 186, -118, stone);
        for (int i = 0; i < 4; i++)
        {
            ink.Paint(Form.Oval(-28 + i * 46, -76, 18, 18), i % 2 == 0 ? Palette.Brick : Palette.Ochre, Fine);
            ink.Rivet(-28 + i * 46, -76, 6, Palette.Steel);
        }
        // Begins a new body in front of the hall: the tower reaches 16 past the hall's left edge
        // at -70 and covers the joint.
        Wall(ink, -184, -54, 2, tower, stage);
        // -119 is the middle of the tower, from -184 to -54. The flag goes before the battlements,
        // so that they are painted over the foot of its pole.
        if (isGrand)
            Helmet(ink, -119, tower);
        else
        {
            House.Flag(ink, -120, tower - 20, 48, Palette.Brick);
            Battlements(ink, -184, -54, tower, stone);
        }
        Gate(ink, -132, 30, 88, stage);
        Pane(ink, -132, -124);
        Spears(ink, -16);
        StrawMan(ink, 160);
    }

    private static void Target(Ink ink, float x, float radius)
    {
        // The disc hangs 22 clear of the ground at any radius: for 40 its centre is at -62. The
        // legs start at that centre, which the disc then hides.
        float y = -radius - 22;
        foreach (int side in Sides)
            Beam(ink, x, y, x + side * radius * 0.8f, 10, 5);
        ink.Paint(Form.Oval(x, y, radius, radius).Tufts(3, 9, 3), Straw, Fine);
        // The largest ring goes first, as each covers the middle of the one before: 0.78, 0.51 and
        // 0.24 of the radius, in brick, cream and brick.
        for (int ring = 0; ring < 3; ring++)
            ink.Paint(Form.Oval(x, y, radius * (0.78f - ring * 0.27f), radius * (0.78f - ring * 0.27f)), ring == 1 ? Palette.Cream : Palette.Brick,
                new(2, 0, 0, 0));
        ink.Stroke(Form.Line(x + 12, y - 14, x - 22, y - 36), 4, null, 1, 1);
        ink.Paint(Form.Poly(x - 16, y - 32, x - 24, y - 48, x - 36, y - 34), Palette.Leaf, Finish.Flat);
    }

    private static void Awning(Ink ink, float left, float right, float top)
    {
        Wall(ink, left, right, -16, top + 30, BuildStage.Stone);
        Beam(ink, right, 4, right, top + 30);
        // Seven stripes give both ends the same colour; from -10 to 200 each is 30 wide.
        float step = (right - left) / 7;
        for (int i = 0; i < 7; i++)
        {
            float x = left + i * step;
            ink.Paint(Form.Blob(x, top - 14, x, top - 14, x + step, top - 14, x + step, top - 14, x + step + 14, top + 34,
                x + step / 2 + 14, top + 46, x + 14, top + 34), i % 2 == 0 ? Palette.Leaf : Palette.Cream, Fine);
        }
    }

    private static void Crossbow(Ink ink, float x, float y)
    {
        Beam(ink, x, y, x, y + 50, 9);
        // The post is already painted upright; from here to the end of the method all is drawn in
        // the turned frame of the bow.
        using var _ = ink.Posed(x, y - 8, -22);
        Rope(ink, 22, -56, -40, 0, -40, 0, 22, 50);
        Beam(ink, -66, 0, 64, 0, 8);
        ink.Paint(Form.Ribbon(Form.Line(20, -58, 44, -30, 52, 0, 44, 28, 20, 52), t => 3 + 6 * MathF.Sin(t * MathF.PI)), Palette.Brass, Fine);
        ink.Metal(Form.Poly(64, -13, 100, 0, 64, 13), Palette.Steel, Fine);
    }

    private static void Tent(Ink ink, float x, float y, float size, SKColor stripe)
    {
        using var _ = ink.Posed(x, y, 0, size);
        House.Flag(ink, 0, -180, 32, stripe);
        for (int i = 0; i < 6; i++)
        {
            // Edges are counted from -3 to 3 about the pole, so panel 0 spans -96 to -64 at the
            // ground and panel 5 spans 64 to 96. The sides darken from 0.15 at the left to 0.45 at
            // the right.
            float a = i - 3, b = i - 2;
            Tone cloth = i % 2 == 0 ? stripe : Palette.Linen;
            ink.Paint(Form.Poly(a * 27, -92, b * 27, -92, b * 32, 0, a * 32, 0), cloth.Darker(0.15f + i * 0.06f), Fine);
            ink.Paint(Form.Blob(0, -186, 0, -186, b * 16, -130, b * 31, -96, b * 31, -96, (a + b) * 15.5f, -80, a * 31, -96,
                a * 31, -96, a * 16, -130), cloth, Fine);
        }
        ink.Paint(Form.Blob(-30, 0, -30, 0, -10, -36, 0, -76, 0, -76, 10, -36, 30, 0, 30, 0), Hollow, Fine);
    }

    /// <summary>The roof of the tower, with visor and plume.</summary>
    private static void Helmet(Ink ink, float x, float y)
    {
        // The plume goes first, for the dome has to cover its root.
        ink.Paint(Form.Blob(x - 4, y - 84, x - 6, y - 122, x + 40, y - 132, x + 84, y - 96, x + 90, y - 56, x + 50, y - 88).Tufts(4, 16, 6),
            Palette.Brick, Medium);
        Dome(ink, x, y, 70, 96, Palette.Steel);
        ink.Metal(Form.Poly(x - 78, y - 56, x + 44, y - 50, x + 44, y - 22, x - 60, y - 10), Palette.Silver, Medium);
        for (int i = 0; i < 5; i++)
            ink.Fill(Form.Box(x - 56 + i * 17, y - 46, x - 49 + i * 17, y - 24, 3), Hollow);
        ink.Rivet(x + 40, y - 36, 9, Palette.Gold);
    }

    private static void Spears(Ink ink, float left)
    {
        for (int i = 0; i < 4; i++)
        {
            float x = left + i * 20;
            Beam(ink, x, 12, x + 4, -44, 3, Palette.Pine);
            ink.Paint(Form.Poly(x - 3, -42, x + 5, -66, x + 11, -42), Palette.Silver, Finish.Flat);
        }
        // Painted last to run in front of the shafts, and 12 longer than the row at either end.
        Beam(ink, left - 12, -16, left + 76, -16, 4);
    }

    private static void StrawMan(Ink ink, float x)
    {
        Beam(ink, x, 14, x, -60, 5);
        Beam(ink, x - 40, -64, x + 40, -54, 4);
        ink.Paint(Form.Oval(x, -46, 20, 28).Tufts(5, 10, 4), Straw, Fine);
        ink.Paint(Form.Oval(x, -86, 15, 15), Palette.Linen, Fine);
        ink.Metal(Form.Poly(x - 19, -86, x - 11, -112, x + 15, -108, x + 17, -90), Palette.Steel, Fine);
        ink.Paint(Form.Oval(x - 36, -56, 15, 17), Palette.Denim, Fine);
    }
}
