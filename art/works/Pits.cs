/*
 * Paints the buildings of the underworld, with the building number choosing the painter and the
 * level setting size and detail. Paint turns the picture's size into a half width w and a height
 * h, shrinks both for low levels and hands them on. The painters place nearly everything as
 * fractions of the two, with x = 0 in the middle and negative y going up. Later strokes lie over
 * earlier ones, so the order of statements is also the order of depth. Level 0 leaves early with a
 * building site and gets neither painter nor trimmings.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Works;

/// <summary>What one builds under a fortress: the better the level, the more horns, fires and gold.</summary>
internal static class Pits
{
    private static readonly Tone Rock = Palette.Hex(0x7A6274), Bone = Palette.Bone, Dark = Palette.Hex(0x2A1624);

    /// <summary>0, 0 is the middle of the foot; what is built keeps inside width and height.</summary>
    public static void Paint(Ink ink, int building, int level, float width, float height)
    {
        // w is half the width, h the whole height. For 947 by 577 they are 449.5 and 527, which
        // leaves 24 free at each side.
        float w = width / 2 - 24, h = height - 50;
        ink.CastShadow(0, 0, w, 26, 0.5f);
        // This comes before the shrinking, so the site and the shadow use the unshrunk measures.
        if (level == 0) { Site(ink, w, h); return; }
        // Level 1 gives 0.7945 and level 15 gives 0.9975, just under full height.
        float grow = 0.78f + level * 0.0145f;
        // The width runs 0.06 ahead of the height and is capped at full size, which it reaches at
        // level 12 (0.954 + 0.06). Without the cap it would grow into the side margin.
        w *= MathF.Min(1, grow + 0.06f); h *= grow;
        switch (building)
        {
            case 1: Heart(ink, w, h, level); break;
            case 2: Gate(ink, w, h, level); break;
            case 3: ink.Paint(Form.Oval(0, -h * 0.2f, w, h * 0.24f), Rock, Large); ink.Paint(Form.Oval(0, -h * 0.22f, w * 0.82f, h * 0.17f), Dark, Medium); Setting.Hoard(ink, 0, -h * 0.16f, w * (0.9f + level * 0.05f)); break;
            case 4: Extractor(ink, w, h, level); break;
            // Even levels show monster 1, odd levels monster 41.
            case 5: Pit(ink, w, h, level, level % 2 == 0 ? 1 : 41); break;
            case 6: Chamber(ink, w, h, level); break;
            case 7: Arena(ink, w, h, level); break;
            case 8: Cells(ink, w, h, level); break;
            case 9: Clock(ink, w, h, level); break;
            default: Den(ink, w, h, level); break;
        }
        // Comes after the building so that it stands in front, and takes the shrunken w and h so
        // that it moves outwards with the walls.
        Trimmings(ink, w, h, level);
    }

    private static void Site(Ink ink, float w, float h)
    {
        ink.Paint(Form.Oval(0, -h * 0.1f, w * 0.8f, h * 0.12f), Rock.Darker(0.4f), Medium);
        // The remainder varies the rocks without chance: i * 17 % 30 gives 0, 17, 4, 21, 8, hence
        // 46, 63, 50, 67, 54. Odd ones sit 14 higher.
        for (int i = 0; i < 5; i++) Land.Rock(ink, (i - 2) * w * 0.33f, -h * 0.04f - i % 2 * 14, 46 + i * 17 % 30, Rock);
        ink.Paint(Form.Box(-7, -h * 0.5f, 7, -h * 0.06f, 3), Palette.Walnut, Fine); ink.Paint(Form.Box(-66, -h * 0.54f, 66, -h * 0.32f, 4), Palette.Oak, Medium); GameIcon.On(ink, Sign.Hammer, 0, -h * 0.43f, 44);
    }

    /// <summary>
    /// The steps add up: a building of level 12 has the fires of level 4 and the skulls of level 8
    /// as well as its gold.
    /// </summary>
    private static void Trimmings(Ink ink, float w, float h, int level)
    {
        // s mirrors the bowl to both sides. The flames start at -54, just inside the rim at -56,
        // and grow with the level.
        if (level >= 4) foreach (int s in new[] { -1, 1 }) { ink.Paint(Form.Poly(s * w * 0.92f - 20, -56, s * w * 0.92f + 20, -56, s * w * 0.92f + 9, 0, s * w * 0.92f - 9, 0), Palette.Iron, Medium); ink.Flames(s * w * 0.92f, -54, 40 + level, 56 + level * 2); }
        if (level >= 8) foreach (int s in new[] { -1, 1 }) Setting.Skull(ink, s * w * 0.66f, 4, 50);
        if (level >= 12) for (int i = 0; i < 6; i++) ink.Paint(Form.Oval((i - 2.5f) * w * 0.2f, 6, 15, 8), Palette.Gold, Fine);
    }

    private static void Heart(Ink ink, float w, float h, int level)
    {
        ink.Paint(Form.Blob(-w, 0, -w, 0, -w * 0.8f, -h * 0.26f, -w * 0.3f, -h * 0.3f, 0, -h * 0.22f, w * 0.3f, -h * 0.3f, w * 0.8f, -h * 0.26f, w, 0, w, 0), Rock, Large);
        // Horns come in pairs: s is -1 for even i and 1 for odd, and the whole-number division i /
        // 2 gives both of a pair the same reach, 1, then 0.76, then 0.52. The 0.01 per horn keeps
        // the tips from being level.
        for (int i = 0; i < 6; i++) { int s = i % 2 * 2 - 1; float reach = 1 - i / 2 * 0.24f; ink.Horn(Form.Line(s * w * 0.72f * reach, -h * 0.2f, s * w * 0.84f * reach, -h * 0.6f, s * w * 0.36f * reach, -h * (0.86f + i * 0.01f)), 30 + level, Bone, 5); }
        // Within this pose the heart has its own units, about 200 high. Its lowest point, 100,
        // becomes 0.34 h, so it ends at -0.56 h + 0.34 h = -0.22 h, just where the middle of the
        // rock begins.
        using (ink.Posed(0, -h * 0.56f, 0, h * 0.0034f))
        {
            ink.Paint(Form.Blob(0, 100, 0, 100, -96, 10, -90, -66, -36, -88, 0, -46, 0, -46, 36, -88, 90, -66, 96, 10), Palette.Hex(0x9A2438), new(7, 30, 8, 0.5f));
            foreach (var (x, y, x2, y2) in new[] { (-50f, -30f, -20f, 40f), (40f, -40f, 30f, 30f), (0f, -20f, 0f, 70f) }) ink.Stroke(Form.Line(x, y, (x + x2) / 2 + 12, (y + y2) / 2, x2, y2), 8, Palette.Fade(Palette.Ember, 0.9f));
            ink.Paint(Form.Ribbon(Form.Line(0, -50, 20, -100, 60, -116), _ => 17), Palette.Hex(0x7A1E30), Medium);
        }
    }

    private static void Gate(Ink ink, float w, float h, int level)
    {
        Setting.Arch(ink, 0, 0, w * 1.2f, h * 0.78f, Palette.Mix(Palette.Witch, Dark.Base, 0.4f), Rock);
        // Five arms, 1.26 apart, make about one full turn. The last point is pushed sideways by -s
        // and c, which bends each arm into a swirl. The sine makes it thin at both ends: about 2.8
        // at t = 0, 14 at 0.5 and 2 at 1.
        for (int i = 0; i < 5; i++) { var (s, c) = MathF.SinCos(i * 1.26f); ink.Fill(Form.Ribbon(Form.Line(0, -h * 0.36f, c * w * 0.24f, -h * 0.36f + s * h * 0.12f, c * w * 0.4f - s * 30, -h * 0.36f + s * h * 0.26f + c * 20).Resample(14), t => 14 * MathF.Sin(0.2f + t * 2.8f)), Palette.Fade(Palette.Hex(0xE8B0FF), 0.8f)); }
        foreach (int s in new[] { -1, 1 }) ink.Horn(Form.Line(s * w * 0.4f, -h * 0.84f, s * w * 0.8f, -h * 0.86f, s * w * 0.86f, -h * 1.04f), 24 + level, Bone, 5);
        Setting.Skull(ink, 0, -h * 0.78f, 74 + level * 3);
    }

    private static void Extractor(Ink ink, float w, float h, int level)
    {
        ink.Metal(Form.Blob(-w * 0.9f, 0, -w * 0.9f, 0, -w * 0.84f, -h * 0.3f, w * 0.84f, -h * 0.3f, w * 0.9f, 0, w * 0.9f, 0), Palette.Hex(0x5E5668), Large); for (int i = 0; i < 9; i++) ink.Rivet(-w * 0.8f + i * w * 0.2f, -h * 0.06f, 8, Palette.Brass);
        // Two jars up to level 4, then one more every five levels: 3 from level 5, 5 at level 15.
        int jars = 2 + level / 5;
        for (int i = 0; i < jars; i++)
        {
            // The jars spread evenly from -0.62 w to 0.62 w. Their width stays 0.34 w, so at five
            // jars, 0.31 w apart, each slightly covers the one before.
            float x = -w * 0.62f + i * w * 1.24f / Math.Max(1, jars - 1), r = w * 0.17f;
            ink.Paint(Form.Blob(x - r, -h * 0.28f, x - r, -h * 0.28f, x - r, -h * 0.7f, x, -h * 0.86f, x + r, -h * 0.7f, x + r, -h * 0.28f, x + r, -h * 0.28f), Palette.Hex(0x8AB8C0), Large); GameIcon.On(ink, Sign.Soul, x, -h * 0.5f, r * 1.3f);
            ink.Paint(Form.Box(x - r * 1.1f, -h * 0.32f, x + r * 1.1f, -h * 0.24f, 5), Palette.Brass, Medium); ink.Paint(Form.Box(x - r * 0.4f, -h * 0.92f, x + r * 0.4f, -h * 0.82f, 5), Palette.Brass, Medium);
            // Each jar but the first draws the pipe back to its neighbour, arching up to -h half
            // way. i > 0 also means at least two jars, so the division is never by zero.
            if (i > 0) ink.Paint(Form.Ribbon(Form.Line(x - w * 1.24f / (jars - 1), -h * 0.9f, x - w * 0.62f / (jars - 1), -h, x, -h * 0.9f), _ => 10), Palette.Bronze, Medium);
        }
    }

    /// <summary>
    /// Painted from back to front: rim, dark hole, monsters, and last the near lip, which has to
    /// come out before them.
    /// </summary>
    private static void Pit(Ink ink, float w, float h, int level, int monster)
    {
        ink.Paint(Form.Oval(0, -h * 0.2f, w, h * 0.24f), Rock, Large); ink.Paint(Form.Oval(0, -h * 0.24f, w * 0.8f, h * 0.17f), Dark, Medium);
        int heads = 1 + level / 4;
        // Subtracting half of heads - 1 centres the row: four monsters, from level 12, stand at
        // -0.63, -0.21, 0.21 and 0.63 w.
        for (int i = 0; i < heads; i++) Guest(ink, monster, (i - (heads - 1) / 2f) * w * 0.42f, -h * 0.16f, h * 0.9f);
        ink.Paint(Form.Blob(-w, -h * 0.18f, -w, -h * 0.18f, -w * 0.5f, -h * 0.04f, 0, 0, w * 0.5f, -h * 0.04f, w, -h * 0.18f, w, -h * 0.18f, w * 0.8f, 6, 0, 16, -w * 0.8f, 6), Rock.Lighter(0.1f), Large);
    }

    /// <summary>Somebody who lives there. He is a picture, so the canvas has to know where the building is.</summary>
    private static void Guest(Ink ink, int monster, float x, float foot, float size)
    {
        using var beast = Bestiary.Render(monster, (int)size);
        // The feet are taken to be 92% down the picture, so for size 200 and foot -10 its top goes
        // to -194.
        ink.DrawHere(beast, x - size / 2, foot - size * 0.92f);
    }

    private static void Chamber(Ink ink, float w, float h, int level)
    {
        ink.Masonry(new(new(-w * 0.94f, -h * 0.7f), new(w * 0.94f, -h * 0.7f), new(w, 0), new(-w, 0)), Rock, 4, 90, Medium); ink.Paint(Form.Box(-w * 0.84f, -h * 0.58f, w * 0.84f, -h * 0.08f, 12), Dark, Large);
        ink.Stroke(Form.Line(-w * 0.56f, -h * 0.6f, -w * 0.56f, -h * 0.48f), 7); for (int i = -2; i <= 2; i++) ink.Stroke(Form.Line(-w * 0.56f + i * 15, -h * 0.48f, -w * 0.56f + i * 22, -h * 0.3f, -w * 0.56f + i * 15, -h * 0.14f), 7, Palette.Iron, 1, 1); Setting.Skull(ink, -w * 0.56f, -h * 0.16f, 50);
        // The narrower oak ring over the wider one leaves a border of 5 on both sides. Four lines
        // through the middle, 45 degrees apart, make eight spokes.
        ink.Contour(Form.Oval(0, -h * 0.32f, h * 0.2f, h * 0.2f), 24); ink.Contour(Form.Oval(0, -h * 0.32f, h * 0.2f, h * 0.2f), 14, Palette.Oak); for (int i = 0; i < 4; i++) { var (s, c) = MathF.SinCos(i * MathF.PI / 4); ink.Stroke(Form.Line(-c * h * 0.2f, -h * 0.32f - s * h * 0.2f, c * h * 0.2f, -h * 0.32f + s * h * 0.2f), 8, Palette.Oak, 1, 1); }
        // From 2 weapons to 5 at level 15, with i % 3 going round the same three kinds.
        for (int i = 0; i < 2 + level / 4; i++) using (ink.Posed(w * (0.34f + i * 0.1f), -h * 0.3f, 180)) WeaponIcon.InHand(ink, (WeaponKind)(i % 3), i * 11, 0.32f);
        for (int i = 0; i < 9; i++) ink.Paint(Form.Poly(-w * 0.92f + i * w * 0.23f, -h * 0.68f, -w * 0.88f + i * w * 0.23f, -h * 0.9f, -w * 0.8f + i * w * 0.23f, -h * 0.68f), Palette.Iron, Medium);
    }

    private static void Arena(Ink ink, float w, float h, int level)
    {
        ink.Paint(Form.Oval(0, -h * 0.2f, w, h * 0.22f), Palette.Hex(0xB08A60), Large);
        // The angles run from pi to two pi, where the sine is not positive, so the posts follow
        // only the far half of the ring and leave the front open.
        for (int i = 0; i < 13; i++) { var (s, c) = MathF.SinCos(MathF.PI + i * MathF.PI / 12); ink.Paint(Form.Box(c * w * 0.94f - 13, -h * 0.62f + s * h * 0.14f, c * w * 0.94f + 13, -h * 0.16f + s * h * 0.14f, 3), Palette.Walnut, Fine); }
        Guest(ink, level > 7 ? 35 : 5, -w * 0.32f, -h * 0.1f, h * 0.86f); ink.Paint(Form.Box(w * 0.36f - 9, -h * 0.56f, w * 0.36f + 9, -h * 0.12f, 3), Palette.Oak, Medium); ink.Paint(Form.Oval(w * 0.36f, -h * 0.5f, 54, 60), Palette.Hex(0xD2A653), Large); GameIcon.On(ink, Sign.Critical, w * 0.36f, -h * 0.5f, 70);
        for (int i = 0; i < 1 + level / 5; i++) House.Flag(ink, -w * 0.8f + i * w * 0.5f, -h * 0.5f, 60, i % 2 == 0 ? Palette.Brick : Palette.Ochre);
    }

    private static void Cells(Ink ink, float w, float h, int level)
    {
        ink.Masonry(new(new(-w, -h * 0.86f), new(w, -h * 0.86f), new(w, 0), new(-w, 0)), Rock.Lighter(0.1f), 5, 90, Medium);
        int cells = level > 7 ? 3 : 2;
        for (int i = 0; i < cells; i++)
        {
            // Both measures are divided by the number of cells, so the row fits either way: two
            // cells have their middles at -0.475 and 0.475 w and are 0.74 w wide.
            float x = (i - (cells - 1) / 2f) * w * 1.9f / cells, half = w * 0.74f / cells;
            ink.Paint(Form.Blob(x - half, -10, x - half, -10, x - half, -h * 0.5f, x, -h * 0.7f, x + half, -h * 0.5f, x + half, -10, x + half, -10), Dark, Large);
            // The bars come after the prisoner to stand before him. k * k * 9 lowers the outer
            // ones by 36, following the pointed arch.
            Guest(ink, 20, x, -4, h * 0.62f); for (int k = -2; k <= 2; k++) ink.Stroke(Form.Line(x + k * half * 0.42f, -h * 0.64f + k * k * 9, x + k * half * 0.42f, -10), 9, Palette.Iron, 1, 1);
        }
    }

    private static void Clock(Ink ink, float w, float h, int level)
    {
        ink.Paint(Form.Poly(-w * 0.8f, 0, -w * 0.6f, -h * 0.3f, w * 0.6f, -h * 0.3f, w * 0.8f, 0), Palette.Hex(0x6A5248), Large); Halls.Gear(ink, -w * 0.52f, -h * 0.5f, h * 0.2f, 9, Palette.Bronze); Halls.Gear(ink, w * 0.54f, -h * 0.44f, h * 0.16f, 8, Palette.Steel);
        ink.Paint(Form.Oval(0, -h * 0.62f, h * 0.36f, h * 0.36f), Palette.Brass, Large); ink.Paint(Form.Oval(0, -h * 0.62f, h * 0.28f, h * 0.28f), Palette.Hex(0xC8E4E0), Medium);
        // Twelve marks, 30 degrees apart. The long hand points straight up and the short one right
        // and down, at about four o'clock.
        for (int i = 0; i < 12; i++) { var (s, c) = MathF.SinCos(i * MathF.PI / 6); ink.Stroke(Form.Line(c * h * 0.22f, -h * 0.62f + s * h * 0.22f, c * h * 0.26f, -h * 0.62f + s * h * 0.26f), 6, null, 1, 1); } ink.Stroke(Form.Line(0, -h * 0.62f, 0, -h * 0.82f), 10, Palette.Brick, 1, 0.4f); ink.Stroke(Form.Line(0, -h * 0.62f, h * 0.13f, -h * 0.54f), 10, null, 1, 0.4f);
        // None below level 3. Steps of 2.4, about 137 degrees, scatter the sparks round the dial
        // without two falling together.
        for (int i = 0; i < level / 3; i++) ink.Spark(MathF.Cos(i * 2.4f) * w * 0.6f, -h * 0.62f + MathF.Sin(i * 2.4f) * h * 0.34f, 20, Palette.Arcane);
    }

    private static void Den(Ink ink, float w, float h, int level)
    {
        Land.Crag(ink, Form.Poly(-w, 0, -w * 0.86f, -h * 0.5f, -w * 0.4f, -h * 0.92f, w * 0.2f, -h, w * 0.7f, -h * 0.66f, w, 0).Wobble(level, 8, 40), Rock, null, 0.6f); Setting.Arch(ink, 0, 0, w * 0.9f, h * 0.72f, Dark.Base);
        // Three bones at first and eight at level 15, when the last lies at 0.88 w, still inside
        // the crag's foot.
        Guest(ink, level > 7 ? 40 : 39, 0, 0, h * 0.84f); for (int i = 0; i < 3 + level / 3; i++) Stables.Bone(ink, -w * 0.8f + i * w * 0.24f, -6, 60, i * 43);
    }
}
