/*
 * Paints the props that stand about on the battlefields, such as the laundry, the nest, the tents
 * and the siege tower. The methods keep no state: each takes the ink and a place on the ground,
 * and because y grows downwards, heights are subtracted from the foot. Later paint covers earlier
 * paint, so shadows come first and the nearest parts last. The settings of the same class call
 * them from their painting callbacks, and Tent can be called from the whole assembly.
 */
using static VantorGames.Art.ClassicDungeons.Setting;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Battlefields;

/// <summary>What stands about on the battlefields.</summary>
internal static partial class Battlegrounds
{
    private static void WashingLine(Ink ink, SKPoint left, SKPoint right)
    {
        // The left post gets the denim band and the right one the brick band, so the caller
        // decides by the order of the points whose camp each post belongs to.
        foreach (var (post, cloth) in new[] { (left, Palette.Denim), (right, Palette.Brick) })
        {
            ink.CastShadow(post.X, post.Y, 40, 8);
            BuildingParts.Beam(ink, post.X, post.Y, post.X, post.Y - 210, 9);
            ink.Paint(Form.Box(post.X - 13, post.Y - 190, post.X + 13, post.Y - 160, 4), cloth, Fine);
        }
        // The line is tied 10 below the post tops, and its middle point lies 36 lower than a
        // straight line would. With posts at y 880 and 850 the ends are at 680 and 650 and the
        // middle is at 701 instead of 665.
        var line = Form.Line(left.X, left.Y - 200, (left.X + right.X) / 2, (left.Y + right.Y) / 2 - 164, right.X, right.Y - 200);
        ink.Stroke(line, 4, null, 1, 1);
        for (int i = 1; i < 9; i++)
        {
            // The fractions run from 1/9 to 8/9, so nothing hangs on a post. The pose ends with
            // each turn of the loop, which keeps one garment's tilt from carrying over to the
            // next.
            var (at, angle) = line.Along(i / 9f);
            using var _ = ink.Posed(at.X, at.Y, angle + ink.Dice.Around(0, 8), 1.1f);
            // Threes are tested before twos, so 6 is linen although it is even: 3 and 6 are linen,
            // 2, 4 and 8 brick, 1, 5 and 7 denim.
            SKColor cloth = i % 3 == 0 ? Palette.Linen : i % 2 == 0 ? Palette.Brick : Palette.Denim;
            if (i is 3 or 6)
                ink.Paint(Form.Poly(-34, 0, -12, 0, 0, 8, 12, 0, 34, 0, 52, 30, 32, 38, 28, 84, -28, 84, -32, 38, -52, 30), cloth, Fine);
            else
            {
                ink.Paint(Form.Blob(-11, 0, -11, 0, 11, 0, 11, 0, 11, 44, 34, 54, 36, 68, -2, 70, -12, 56), cloth, Fine);
                ink.Stroke(Form.Line(-10, 13, 10, 13), 6, Palette.Cream, 1, 1);
            }
        }
    }

    private static void Nest(Ink ink, float x, float y)
    {
        ink.CastShadow(x, y + 20, 280, 30);
        // The middle egg stands last in the list and so covers the edges of the other two. The
        // crack and the eyes below are placed on it.
        foreach (var (aside, half, lean) in new[] { (-90f, 62f, -9f), (96f, 66f, 8f), (6f, 78f, 0f) })
            using (ink.Posed(x + aside, y - 60, lean))
            {
                var egg = Form.Blob(0, -half * 1.5f, half * 0.8f, -half * 0.4f, half * 0.8f, half * 0.5f, 0, half, -half * 0.8f, half * 0.5f,
                    -half * 0.8f, -half * 0.4f);
                ink.Paint(egg, Palette.Hex(0xA8C49A), Large);
                ink.Spots(egg, 7, half * 0.2f, Palette.Hex(0x4E7A62));
            }
        // The first one has noticed something.
        ink.Paint(Form.Poly(x - 40, y - 100, x - 16, y - 120, x + 4, y - 98, x + 26, y - 122, x + 48, y - 100, x + 44, y - 66, x - 36, y - 66),
            Palette.InkNight, Fine);
        foreach (int side in Sides)
            ink.Eye(x + 4 + side * 17, y - 84, 12, Palette.Fel, Palette.InkNight, 0.1f);
        for (int i = 0; i < 44; i++)
        {
            // The square bends the rim: the foot is at y + 20 in the middle and rises to y - 10 at
            // both ends.
            float along = ink.Dice.Range(-1, 1), foot = y + 20 - 30 * along * along;
            ink.AddStroke(Form.Line(x + along * 210 - 60, foot - ink.Dice.Range(-20, 34), x + along * 210, foot - ink.Dice.Range(0, 20),
                x + along * 210 + 66, foot - ink.Dice.Range(-10, 40)), 13, 0.4f, 0.2f);
            // A flush gives the strokes gathered so far one colour. It falls on 10, 21, 32 and 43,
            // in turn oak and walnut, and 43 is the last index, so no stroke is left waiting; keep
            // the count a multiple of 11.
            if (i % 11 == 10)
                ink.FlushStrokes(i % 2 == 0 ? Palette.Oak : Palette.Walnut);
        }
    }

    /// <summary>A board that forbids bathing, with a bite in it.</summary>
    private static void Notice(Ink ink, float x, float y)
    {
        ink.CastShadow(x, y, 70, 12);
        BuildingParts.Beam(ink, x, y, x + 8, y - 250, 12, Palette.Walnut);
        ink.Paint(Form.Poly(x - 120, y - 300, x + 60, y - 312, x + 66, y - 276, x + 92, y - 262, x + 86, y - 226, x + 118, y - 212, x + 122, y - 160,
            x - 112, y - 150), Palette.Pine, Large);
        GameIcon.On(ink, Sign.Raid, x - 20, y - 228, 110);
        // The bar crosses the icon and therefore has to be painted after it.
        ink.Stroke(Form.Line(x - 90, y - 170, x + 40, y - 290), 13, Palette.Brick, 1, 1);
    }

    private static void Telescope(Ink ink, float x, float y)
    {
        ink.CastShadow(x, y, 150, 20);
        // The leg at 10 is the one nearest the viewer, so its foot is 26 lower on the picture. All
        // three meet at y - 230, just under the tube.
        foreach (float foot in new[] { -110f, 120, 10 })
            BuildingParts.Beam(ink, x + foot, y + (foot == 10 ? 26 : 0), x, y - 230, 9, Palette.Walnut);
        // From here on the tube is drawn level around its own origin, and the pose tilts it as a
        // whole.
        using var _ = ink.Posed(x, y - 250, -24);
        ink.Metal(Form.Box(-170, -24, 20, 24, 6), Palette.Brass, Medium);
        ink.Metal(Form.Box(10, -34, 230, 34, 6), Palette.Brass, Large);
        // The two gold rings come last because they hide the tube's ends at 230 and -170.
        ink.Metal(Form.Box(216, -44, 250, 44, 8), Palette.Gold, Medium);
        ink.Metal(Form.Box(-190, -32, -160, 32, 8), Palette.Gold, Medium);
    }

    /// <summary>
    /// The tip of the cloth is 0.86 of size above y. Callers fix a flag at 0.84, just inside the
    /// tip, so the two figures belong together.
    /// </summary>
    internal static void Tent(Ink ink, float x, float y, float size, Tone cloth)
    {
        ink.CastShadow(x, y, size * 0.62f, size * 0.08f, 0.5f);
        var body = Form.Blob(x - size * 0.5f, y, x - size * 0.5f, y, x - size * 0.34f, y - size * 0.42f, x, y - size * 0.86f, x, y - size * 0.86f,
            x + size * 0.34f, y - size * 0.42f, x + size * 0.5f, y, x + size * 0.5f, y);
        ink.Paint(body, cloth, Large);
        // The four stripes start above the tip and end below the hem, and the clip trims them to
        // the cloth. Their left edges lie at -0.46, -0.20, 0.06 and 0.32 of size.
        using (ink.Within(body))
            for (int i = 0; i < 4; i++)
                ink.Fill(Form.Poly(x, y - size * 0.88f, x - size * (0.46f - i * 0.26f), y + 4, x - size * (0.34f - i * 0.26f), y + 4),
                    Palette.Fade(Palette.Cream, 0.8f));
        // The stripes run up to the edge, so the outline is drawn again on top of them.
        ink.Contour(body, 6);
        ink.Paint(Form.Blob(x - size * 0.11f, y, x - size * 0.11f, y, x + size * 0.02f, y - size * 0.5f, x + size * 0.02f, y - size * 0.5f,
            x + size * 0.13f, y, x + size * 0.13f, y), Palette.Hex(0x3A2830), Medium);
        ink.Paint(Form.Oval(x, y - size * 0.88f, size * 0.035f, size * 0.035f), Palette.Gold, Fine);
    }

    private static void Rampart(Ink ink, float x0, float x1, float top, float foot, Tone stone)
    {
        // One course for each full 62 of height, and at least one for a very low wall: 130 gives
        // 2.
        ink.Masonry(new(new(x0, top), new(x1, top), new(x1, foot), new(x0, foot)), stone, Math.Max(1, (int)((foot - top) / 62)), 130, Medium);
        // Only the left edge is tested against x1, so the last merlon may reach up to 74 beyond
        // it. Each one dips 8 into the wall, which leaves no seam.
        for (float x = x0 + 20; x < x1; x += 128)
            ink.Paint(Form.Box(x, top - 56, x + 74, top + 8, 5), stone.Lighter(0.12f), Medium);
    }

    private static void Logs(Ink ink, float x, float y)
    {
        foreach (var (turn, tone) in new[] { (-16f, Palette.Walnut), (14f, Palette.Leather) })
            ink.Paint(Form.Box(x - 80, y - 14, x + 80, y + 12, 10).Turn(turn, x, y), tone, Medium);
        for (int i = 0; i < 7; i++)
            ink.Paint(Form.Oval(x - 96 + i * 32, y + 22 + i % 2 * 6, 20, 13), Palette.Stone, Fine);
    }

    /// <summary>Three floors on wheels, seen from behind, where one climbs in.</summary>
    private static void SiegeTower(Ink ink, float x, float foot)
    {
        const float half = 122, storey = 160;
        Tone timber = Palette.Oak;
        ink.CastShadow(x, foot, half * 1.4f, 26);
        for (int floor = 0; floor < 3; floor++)
        {
            // The floors go up from foot - 60. With the foot at 1060 their lower edges are at
            // 1000, 840 and 680, and the parapet of 62 leaves 98 of the dark inside open.
            float low = foot - 60 - floor * storey;
            ink.Paint(Form.Box(x - half + 10, low - storey, x + half - 10, low), Palette.Hex(0x4E3830), Medium);
            ink.Board(new(new(x - half, low - 62), new(x + half, low - 62), new(x + half, low), new(x - half, low)),
                timber.Lighter(floor * 0.12f), Medium, 4, 3, 1);
        }
        float top = foot - 60 - 3 * storey;
        foreach (int side in Sides)
            BuildingParts.Beam(ink, x + side * half, foot - 40, x + side * half, top - 30, 13, Palette.Walnut);
        foreach (int side in Sides)
            BuildingParts.Beam(ink, x + side * 30, foot - 20, x + side * 30, top + 10, 7, Palette.Pine);
        // The rungs stop more than 20 below the top, where the middle merlon, painted afterwards,
        // closes off the ladder.
        for (float rung = foot - 50; rung > top + 20; rung -= 42)
            BuildingParts.Beam(ink, x - 36, rung, x + 36, rung, 6, Palette.Pine);
        foreach (float left in new[] { x - 128, x - 40, x + 48 })
            ink.Board(new(new(left, top - 58), new(left + 80, top - 58), new(left + 80, top + 10), new(left, top + 10)),
                timber.Lighter(0.3f), Medium, 2);
        foreach (var (aside, floor, cloth) in new[] { (78f, 1, Palette.Ochre), (-78f, 2, Palette.Royal) })
        {
            // This is 32 above the lower edge of the floor, about the middle of its parapet.
            float y = foot - 92 - floor * storey;
            ink.Paint(Form.Oval(x + aside, y, 38, 38), cloth, Medium);
            ink.Rivet(x + aside, y, 12, Palette.Iron);
        }
        foreach (int side in Sides)
        {
            ink.Paint(Form.Oval(x + side * 100, foot - 34, 56, 56), Palette.Walnut, Large);
            ink.Paint(Form.Oval(x + side * 100, foot - 34, 36, 36), timber.Lighter(0.2f), Medium);
            ink.Rivet(x + side * 100, foot - 34, 13, Palette.Iron);
        }
        House.Flag(ink, x + half, top - 20, 120, Palette.Royal, 0.08f);
    }
}
