/*
 * Paints two buildings, Chamber and Arena, each from a level that Pits.Paint keeps within 1 to 15.
 * The level sets the sizes and, at thresholds, adds parts; where a part stands in the method is
 * its place in depth, as later paint covers earlier paint. Positions hang on a few values worked
 * out first, such as eaves, radius and floor, so that parts move along as the building grows. The
 * private methods draw single fittings at a point given by the caller.
 */
using static VantorGames.Art.Fortress.BuildingParts;
using static VantorGames.Art.Fortress.PitParts;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Fortress;

/// <summary>The buildings of the underworld in which somebody learns where it hurts, or where it tickles.</summary>
internal static class Schools
{
    private static readonly Tone Sand = Palette.Hex(0xD4AC7C);
    private static readonly SKColor[] Plumes = [Palette.Rose, Palette.Linen, Palette.Witch, Palette.Ochre];

    public static void Chamber(Ink ink, int level)
    {
        Slab(ink, 186 + level * 3);
        // The main drum stands at -34, so eaves is the y of its top: -181 at level 1 and -279 at
        // level 15. The window, the face and the cage are placed from it.
        float height = 140 + level * 7, eaves = -34 - height;
        if (level >= 10)
        {
            // This tower stands at -60 and is 10 higher than the main one, which puts its top at
            // eaves - 36, where its roof begins. Being painted first, it stands behind the rest.
            Drum(ink, 34, -60, 44, height + 10, Rock, 24);
            Spire(ink, 34, eaves - 36, 56, 96, Palette.Plum);
        }
        if (level >= 5)
        {
            Block(ink, -20, 130, -44, -150, PitParts.Wall, 36);
            Roof(ink, -30, 178, -146, -200, 40, Palette.Wine);
        }
        if (level >= 8)
            Cage(ink, -196, eaves + 30);
        Drum(ink, -76, -34, 84, height, PitParts.Wall, 26);
        Spire(ink, -76, eaves, 104, 88 + level * 2, Palette.Wine);
        Opening(ink, -84, eaves + 124, 42, 84, Palette.Hex(0xFFA8B0));
        Face(ink, -80, eaves + 92, 0.9f, Skin, ears: 40);
        foreach (int side in Sides)
            ink.Stroke(Form.Line(-84 + side * 28, eaves + 52, -84 + side * 28, eaves + 124), 6, null, 1, 1);
        // By level 7 the window has risen clear of the door: its foot is at -99 and the door's top
        // at -70. At level 1 the window's foot is at -57, and the two would overlap.
        if (level >= 7)
            Opening(ink, -84, -18, 22, 52, Palette.Brick);
        FeatherWheel(ink, 124, -190, 2 + level * 2 / 5, 0.62f + level * 0.012f);
        Stocks(ink, 100, 4);
        if (level >= 13)
            House.Flag(ink, -60, eaves - 82 - level * 2, 24, Palette.Rose);
    }

    public static void Arena(Ink ink, int level)
    {
        // The floor is the top of the drum, at -70 with the low wall and at -106 with the high
        // one.
        float radius = 160 + level * 4, wall = level < 5 ? 40 : 76, floor = -30 - wall;
        if (level >= 10)
            Gallery(ink, radius - 8, floor, level);
        Drum(ink, 0, -30, radius, wall, level < 5 ? Palette.Oak : Sand, level < 5 ? 0 : 25);
        ink.Paint(Form.Oval(0, floor, radius - 18, radius * Flat - 9), Sand.Darker(0.9f), Finish.Flat);
        ink.Fill(Form.Oval(0, floor + 7, radius - 34, radius * Flat - 18), Palette.Hex(0xF4D898));
        for (int i = -3; i <= 3; i++)
        {
            // Seven places, 0.4 radians apart, round the front of the wall, with Bulge following
            // the curve of its foot. The openings narrow by the cosine as they turn away, the
            // outermost from 21 to 7.6. The middle one is 66 high, which fits the wall of 76 but
            // not that of 40.
            float x = MathF.Sin(i * 0.4f) * radius, foot = -32 + Bulge(x, radius);
            if (level < 5)
                Beam(ink, x, foot + 4, x, foot - wall - 14, 8, Palette.Walnut);
            else
                Opening(ink, x, foot, (i == 0 ? 28 : 21) * MathF.Cos(i * 0.4f), i == 0 ? 66 : 54, Palette.Ember);
        }
        if (level >= 3)
            Target(ink, -radius * 0.58f, floor + 6);
        if (level >= 7)
            GameIcon.On(ink, Sign.Arena, radius * 0.58f, floor - 34, 84);
        using (ink.Posed(0, floor + 12, 0, 0.74f + level * 0.02f))
            Gladiator(ink, level);
        if (level >= 2)
            GameIcon.On(ink, Sign.Defend, radius - 26, -16, 60);
        if (level >= 9)
            Brazier(ink, 14 - radius, 8, 0.75f);
    }

    private static void FeatherWheel(Ink ink, float x, float y, int feathers, float scale)
    {
        Beam(ink, x, -60, x, y, 8, Palette.Walnut);
        // The angles start at -24 and share the full turn evenly, so two feathers stand at -24 and
        // 156. The gear painted afterwards covers the ends of the quills.
        for (int i = 0; i < feathers; i++)
            Feather(ink, x, y, -24 + i * 360f / feathers, scale, i);
        Halls.Gear(ink, x, y, 24, 7, Palette.Brass);
    }

    /// <summary>Its quill ends at x, y.</summary>
    public static void Feather(Ink ink, float x, float y, float angle, float scale, int number)
    {
        using var _ = ink.Posed(x, y, angle, scale);
        // The number must not be negative, as its remainder is the index of the plume; from the
        // fifth feather on the colours repeat.
        ink.Paint(Form.Blob(0, -30, 0, -30, -24, -66, -22, -108, 4, -146, 4, -146, 26, -100, 22, -60).Tufts(number, 20, 6, 0, -1),
            Plumes[number % Plumes.Length], Fine);
        ink.Stroke(Form.Line(0, 0, -1, -70, 3, -126), 6, Palette.Cream, 1, 0.2f);
    }

    private static void Stocks(Ink ink, float x, float foot)
    {
        Box(ink, x - 72, x + 68, foot, foot - 66, Palette.Oak, 24);
        ink.Stroke(Form.Line(x - 72, foot - 30, x + 68, foot - 30), 3.4f, null, 1, 1);
        foreach (int side in Sides)
        {
            ink.Fill(Form.Oval(x + side * 30, foot - 28, 21, 19), Dark);
            // The negative width mirrors the left foot, so that both big toes lie towards the
            // middle. The toes are counted down to paint the largest, toe 0, over its neighbour.
            using var _ = ink.Posed(x + side * 30, foot - 14, side * 12, side * 0.8f, 0.8f);
            for (int toe = 3; toe >= 0; toe--)
                ink.Paint(Form.Oval(-17 + toe * 14, -98 + toe * 6, 13 - toe * 1.6f, 15 - toe * 2), Skin, Fine);
            ink.Paint(Form.Blob(0, 4, -20, -14, -16, -44, -28, -76, 0, -90, 30, -70, 22, -20), Skin, Medium);
        }
    }

    private static void Cage(Ink ink, float x, float top)
    {
        Beam(ink, x - 8, top, x + 50, top + 4, 6, Palette.Walnut);
        Chain(ink, Form.Line(x, top + 8, x, top + 30));
        var cage = CutStone.Opening(x, top + 112, 28, 78);
        ink.Paint(cage, Dark, Finish.Flat);
        Setting.Skull(ink, x, top + 106, 46);
        foreach (float bar in new[] { -14f, 0, 14 })
            ink.Stroke(Form.Line(x + bar * 0.4f, top + 36, x + bar, top + 66, x + bar, top + 112), 3.6f, Palette.Steel, 1, 1);
        Beam(ink, x - 31, top + 112, x + 31, top + 112, 5, Iron);
    }

    /// <summary>The far half of an upper storey, seen from within, with its onlookers and flags.</summary>
    private static void Gallery(Ink ink, float radius, float floor, int level)
    {
        float height = level >= 13 ? 168 : 96;
        // Needs level 10 or more, since at 9 the divisor is 0. Level 10 has two flags, at -0.9 and
        // 0.8 of the radius, and level 15 has seven. They are painted before the bend below is
        // set, which is why Bulge is subtracted here by hand.
        for (int i = 0; i < level - 8; i++)
        {
            float x = radius * (-0.9f + 1.7f * i / (level - 9));
            House.Flag(ink, x, floor - height - Bulge(x, radius), 36, i % 2 == 0 ? Palette.Brick : Palette.Ochre);
        }
        // The bend lifts the middle most and the ends hardly at all, which turns straight boxes
        // into the far side of a ring. The boxes are resampled to give their long edges points
        // that can be moved.
        using var _ = ink.Bent(p => new(p.X, p.Y - Bulge(p.X, radius + 2)));
        ink.Paint(Form.Box(-radius, floor - height, radius, floor + 6).Resample(120), Sand.Darker(0.55f), Medium);
        // A height of 96 allows one storey, as the next sill, at floor - 86, is already above the
        // limit of floor - 66; 168 allows two.
        for (float sill = floor - 12; sill > floor - height + 30; sill -= 74)
        {
            for (int i = -3; i <= 3; i++)
            {
                float x = MathF.Sin(i * 0.4f) * radius * 0.96f;
                Opening(ink, x, sill, 22 * MathF.Cos(i * 0.4f), 54, Palette.Brick);
                if (Math.Abs(i) is 1 or 2)
                    Face(ink, x + 2, sill - 16, 0.42f, Guards.GoblinSkin, ears: 60);
            }
            ink.Paint(Form.Box(-radius - 5, sill - 82, radius + 5, sill - 66).Resample(120), Sand.Lighter(0.4f), Fine);
        }
    }

    private static void Target(Ink ink, float x, float foot)
    {
        Beam(ink, x, foot, x, foot - 80, 5);
        Beam(ink, x - 34, foot - 58, x + 34, foot - 62, 4);
        ink.Paint(Form.Oval(x, foot - 46, 20, 26), Straw, Fine);
        ink.Paint(Form.Oval(x, foot - 86, 15, 15), Palette.Linen, Fine);
        ink.Rivet(x, foot - 46, 8, Palette.Brick);
    }

    /// <summary>Mostly helmet, belly and sticking plaster.</summary>
    private static void Gladiator(Ink ink, int level)
    {
        Tone metal = level >= 12 ? Palette.Gold : Palette.Brass;
        foreach (int side in Sides)
            ink.Limb(Skin, 12, 9, 2, side * 18, -44, side * 26, -20, side * 24, 2);
        ink.Limb(Skin, 12, 9, 2, -30, -104, -64, -100, -70, -134);
        ink.Paint(Form.Poly(-76, -140, -78, -204, -70, -218, -62, -204, -64, -140), Palette.Pine, Fine);
        Beam(ink, -88, -142, -52, -142, 4, Palette.Walnut);
        ink.Paint(Form.Oval(0, -76, 42, 44), Skin, Medium);
        ink.Paint(Form.Poly(-40, -54, 40, -54, 44, -24, 20, -30, 0, -20, -20, -30, -44, -24), Palette.Brick, Fine);
        // Turned 35 both ways about its own middle, the strip makes a crossed plaster.
        foreach (float turn in new[] { 35f, -35 })
            ink.Paint(Form.Box(-24, -82, 4, -74, 2).Turn(turn, -10, -78), Palette.Cream, new(2, 0, 0, 0));
        ink.Paint(Form.Oval(46, -78, 28, 32), Palette.Teal, Medium);
        ink.Rivet(46, -78, 9, metal);
        ink.Paint(Form.Blob(-40, -170, -26, -214, 20, -226, 56, -196, 60, -150, 60, -150, 10, -170).Tufts(4, 16, 7), Palette.Brick, Fine);
        ink.Metal(Form.Blob(-42, -108, -42, -108, -42, -160, 0, -192, 42, -160, 44, -108, 44, -108, 0, -102), metal, Medium);
        ink.Paint(Form.Poly(-34, -158, 26, -158, 24, -138, 4, -134, 3, -106, -12, -106, -13, -134, -32, -138), Dark, Finish.Flat);
        foreach (float x in new[] { -20f, 12 })
            ink.Fill(Form.Oval(x, -147, 7, 5), Palette.Candle);
    }
}
