/*
 * Draws three buildings where guards live: a pit of huts on struts, a stack of flats, and a lodge
 * with its keeper in the doorway. The public methods paint straight into the given ink and keep
 * nothing between calls; the level sets the sizes and decides which extras appear. Heights run
 * negative upwards from a ground near zero. Later paint covers earlier paint, so the order of
 * calls is the depth of the picture. The private methods are parts, placed by their arguments or
 * by a pose that ends with its using.
 */
using static VantorGames.Art.Fortress.BuildingParts;
using static VantorGames.Art.Fortress.PitParts;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Fortress;

/// <summary>Where the guards of the underworld live.</summary>
internal static class Dwellings
{
    /// <summary>The huts of the goblins in the order of their building, each with the level that brings it.</summary>
    private static readonly (int Level, float X, float Foot, float Half, float Tilt, SKColor Roof)[] Huts =
    [
        (1, -34, -70, 66, -3, Palette.Brick), (3, 108, -64, 48, 5, Palette.Teal), (5, 8, -176, 56, 6, Palette.Ochre),
        (8, -136, -150, 44, -8, Palette.Plum), (11, -30, -276, 46, -7, Palette.Teal), (13, 132, -190, 40, 9, Palette.Brick)
    ];

    public static void GoblinPit(Ink ink, int level)
    {
        Drum(ink, 0, -18, 164 + level * 3, 22, Rock, 22);
        ink.Paint(Form.Oval(0, -40, 142 + level * 3, 26), Palette.Fel, new(4, 8, 0, 0));
        var huts = Huts.Where(hut => hut.Level <= level).ToArray();
        // The struts of all huts come before the first hut, so that none crosses a wall. They lean
        // inwards as they rise: for the first hut (X -34, Half 66) the right one runs from x 38.6
        // up to 18.8.
        foreach (var hut in huts)
            foreach (float side in new[] { -0.8f, 1 })
                Beam(ink, hut.X + side * hut.Half * 1.1f, -44, hut.X + side * hut.Half * 0.8f, hut.Foot - 10, 6, Palette.Walnut);
        if (level >= 15)
            House.Flag(ink, -26, -384, 32, Palette.Fel);
        // The highest foot is the most negative and is painted first, so lower huts overlap those
        // behind them. At level 5 the order is -176, -70, -64, which is not the order of the
        // table.
        foreach (var hut in huts.OrderBy(hut => hut.Foot))
            using (ink.Posed(hut.X, hut.Foot, hut.Tilt))
                Hut(ink, hut.Half, hut.Roof);
        if (level >= 6)
            Ladder(ink, 62, -36, -186, -6);
        if (level >= 9)
            Washing(ink, Form.Line(-206, -128, -170, -96, -104, -104), [Palette.Linen, Palette.Rose]);
        if (level >= 4)
            Lamp(ink, -112, -132, Palette.Fel);
        foreach (var (x, y, size) in new[] { (-84f, -34f, 9f), (96f, -30f, 7f), (116f, -38f, 5f) })
            ink.Paint(Form.Oval(x, y, size, size), Palette.Lit(Palette.Fel), new(2.4f, 0, 0, 0));
        if (level < 2)
            return;
        // The clip cuts the face off below -26, so that it seems to look out of the pit. It holds
        // until the method returns, so anything added after it would be clipped too.
        using var _ = ink.Within(Form.Box(-100, -140, 100, -26));
        Face(ink, 14, -38, 0.8f, Guards.GoblinSkin, ears: 66);
    }

    public static void Flats(Ink ink, int level)
    {
        const float storey = 92;
        // Whole-number division: levels 1 to 3 give one storey, 4 to 7 two, and 15 gives four.
        int storeys = 1 + level / 4;
        Slab(ink, 176 + level * 3);
        if (level >= 6)
            Annex(ink, level);
        for (int floor = 0; floor < storeys; floor++)
        {
            // Storeys are shifted and tilted in turn, to x 6 and -1.5 degrees, then x 20 and 1.5
            // degrees. The pose ends with each pass, so every floor is placed from the ground and
            // not from the floor below.
            using var _ = ink.Posed(floor % 2 * 14 + 6, -12 - floor * storey, floor % 2 * 3 - 1.5f);
            Block(ink, -108, 112, 0, -storey + 10, floor % 2 == 0 ? PitParts.Wall : Palette.Hex(0x8C94A0), 52);
            ink.Paint(Form.Poly(128, -32, 128, -66, 150, -75, 150, -41), Palette.Ember, Finish.Flat);
            foreach (int side in Sides)
                Window(ink, side * 52, floor, isLeft: side < 0, level);
            Box(ink, -118, 120, -storey + 12, -storey, Iron, 54);
        }
        // Ten above the top of the last storey, which lies at -12 - storeys * 92; two storeys end
        // at -196 and give -206. What stands on the roof is placed from here.
        float roof = -22 - storeys * storey;
        Drum(ink, 96, roof, 15, 36, Palette.Brick, 14);
        if (level >= 3)
            ink.Foliage(Form.Oval(-40, roof - 4, 30 + level * 2, 15), Palette.Leaf, 14, Fine);
        if (level >= 14)
            Setting.Crystal(ink, 36, roof + 2, 44, Palette.Arcane);
        if (level >= 2)
            Props.Barrel(ink, 166, 8, 46, 56, Iron, shadow: false);
    }

    public static void Lodge(Ink ink, int level)
    {
        Slab(ink, 170 + level * 4);
        float top = -212 - level * 2;
        if (level >= 10)
            Tower(ink, 180, -40, 150 + level * 8);
        if (level >= 8)
        {
            float attic = top - 30 - level * 4;
            Block(ink, -52, 56, top, attic, Rock, 32);
            Roof(ink, -72, 104, attic + 2, attic - 56, 70, Iron.Base);
            Opening(ink, 0, attic + 46, 14, 34, Palette.Candle);
        }
        Block(ink, -126, 106, -10, top, PitParts.Wall, 46);
        Box(ink, -136, 114, top + 8, top - 10, Iron, level >= 8 ? 14 : 48);
        // Two spikes at level 1, six from level 8 on. The spacing below divides by spikes - 1, so
        // there must be at least two; they spread from x -122 to 104 and their tips lean outwards
        // by 6 percent.
        int spikes = Math.Min(6, 2 + level / 2);
        for (int i = 0; i < spikes; i++)
        {
            float x = -122 + 226f * i / (spikes - 1);
            ink.Horn(Form.Line(x, top - 8, x * 1.06f, top - 48), 12, level >= 13 ? Palette.Gold : Palette.Bone, 0);
        }
        Opening(ink, -10, -10, 82, 178, Palette.Ember);
        CutStone.Arch(ink, -10, -106, 82, 22, Rock.Lighter(0.3f));
        // The keeper is drawn with his feet about (256, 470). The inner pose brings that point to
        // zero, and the outer one shrinks him to 0.4 and stands him in the door at (-10, 2). The
        // level serves directly as his rank.
        using (ink.Posed(-10, 2, 0, 0.4f))
        using (ink.Posed(-256, -470))
            Guards.Keeper(ink, new Beast(level, Mood.Calm, ink.Dice));
        if (level >= 5)
            Tower(ink, -172, -14, 130 + level * 8);
        if (level >= 3)
            Brazier(ink, 134, 10, 0.8f);
    }

    private static void Hut(Ink ink, float half, Tone roof)
    {
        // The top of the wall, from which door and roof are measured: -79 for a half width of 66.
        // The door keeps its upper edge 12 below it, and the face shrinks with the hut, here to 66
        // / 92 or about 0.72.
        float high = -half * 0.5f - 46;
        ink.Board(new Patch(new(half, high), new(half + 26, high - 11), new(half + 22, -11), new(half - 4, 0)).Turned,
            ((Tone)Palette.Oak).Darker(1), Fine, 2);
        ink.Board(new Patch(new(-half, high), new(half, high), new(half - 4, 0), new(4 - half, 0)).Turned, Palette.Oak, Medium, 6);
        Beam(ink, -half - 8, 0, half + 8, 0, 6, Palette.Pine);
        Opening(ink, -2, -8, half * 0.5f, -high - 20, Palette.Candle);
        Face(ink, 0, -28, half / 92, Guards.GoblinSkin, ears: 64);
        Roof(ink, -half - 16, half + 38, high + 4, high - 36, 26, roof.Base);
    }

    private static void Washing(Ink ink, Form line, ReadOnlySpan<SKColor> cloths)
    {
        ink.Stroke(line, 3, Palette.ParchmentDark, 1, 1);
        for (int i = 0; i < cloths.Length; i++)
        {
            // Divides the line into one more part than there are cloths, so that none hangs at an
            // end: two cloths hang at 1/3 and 2/3. An empty span leaves the bare line.
            var (x, y) = (line.Along((i + 1f) / (cloths.Length + 1)).Point.X, line.Along((i + 1f) / (cloths.Length + 1)).Point.Y);
            ink.Paint(Form.Poly(x - 13, y, x + 13, y, x + 16, y + 28, x + 3, y + 28, x, y + 14, x - 3, y + 28, x - 16, y + 28),
                cloths[i], Finish.Flat);
        }
    }

    /// <summary>The door, or a window with a troll or his washing in it.</summary>
    private static void Window(Ink ink, float x, int floor, bool isLeft, int level)
    {
        if (floor == 0 && isLeft)
        {
            Gate(ink, x, 28, 68, BuildStage.Stone);
            return;
        }
        // Reads as (floor % 2 == 0) != isLeft, which makes a chequered pattern: right on the
        // ground floor, left on the first, right on the second.
        bool isHome = floor % 2 == 0 != isLeft;
        Opening(ink, x, -14, 32, 60, isHome ? Palette.Candle : Palette.Ember);
        if (isHome)
            Face(ink, x + 2, -38, 0.76f, Guards.TrollSkin, ears: 46, nose: 20);
        Box(ink, x - 40, x + 36, -6, -16, Palette.Walnut, 8);
        // A storey appears at level floor * 4 and its washing one level later: the first floor
        // comes at 4, the washing at 5. The ground floor never gets here with an empty window,
        // since its left side is the door.
        if (!isHome && level > floor * 4)
            Washing(ink, Form.Line(x - 44, -44, x, -36, x + 44, -44), [Palette.Linen, floor == 1 ? Palette.Rose : Palette.Sky]);
    }

    /// <summary>A piece of bridge, for those who cannot sleep without one over them.</summary>
    private static void Annex(Ink ink, int level)
    {
        float top = level >= 10 ? -206 : -116;
        Block(ink, -212, -96, -24, top, Rock, 30);
        Opening(ink, -160, -24, 36, 70, Palette.Teal);
        foreach (int side in Sides)
            ink.Eye(-156 + side * 11, -58, 8, Palette.Brick, Guards.TrollSkin);
        if (level >= 10)
            Opening(ink, -158, -132, 18, 46, Palette.Candle);
        // Five posts, from x -206 to -110, carry the rail below. They stand on top, so the railing
        // rises with the wall when level 10 adds the upper room.
        for (float x = -206; x < -100; x += 24)
            Beam(ink, x, top, x, top - 30, 4, PitParts.Wall);
        Beam(ink, -216, top - 32, -96, top - 32, 6, PitParts.Wall);
    }

    private static void Tower(Ink ink, float x, float foot, float height)
    {
        Drum(ink, x, foot, 42, height, Rock, 26);
        Opening(ink, x - 6, foot - height + 76, 12, 44, Palette.Candle);
        Spire(ink, x, foot - height, 54, 104, Palette.Wine);
        GameIcon.On(ink, Sign.Key, x - 4, foot - height * 0.36f, 54);
    }
}
