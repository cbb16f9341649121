/*
 * Draws walls of squared stone, arches of wedge stones and the outline of a round-headed opening.
 * A wall is laid row by row in the patch's own coordinates, 0 to 1 along and down, so it follows a
 * slanting wall as well. Each stone is tinted at once, while its joints are only gathered and are
 * drawn together after the last row.
 */
namespace VantorGames.Art.Scenery;

/// <summary>How stones are laid: squared blocks, small bricks, long and thin courses in turn, or huge blocks with slanting joints.</summary>
internal enum Bond { Ashlar, Brick, Banded, Giant }

/// <summary>Walls of cut stone. Round field stones are <see cref="Ink.Masonry"/>.</summary>
internal static class CutStone
{
    /// <param name="course">The height of a row of stones.</param>
    public static void Lay(Ink ink, Patch wall, Tone stone, Bond bond, float course)
    {
        ink.Paint(wall.Form, stone, Finish.Bare);
        float width = SKPoint.Distance(wall.At(0, 0.5f), wall.At(1, 0.5f)), height = SKPoint.Distance(wall.At(0.5f, 0), wall.At(0.5f, 1));
        // Rounded to whole rows that fill the wall: a height of 200 with a course of 44 gives 5
        // rows of 40.
        int rows = Math.Max(1, (int)MathF.Round(height / course));
        float joint = Math.Clamp(course * 0.085f, 2.6f, 8), slant = bond == Bond.Giant ? course * 0.3f / width : 0;
        // Stone length as a share of the wall's width: a course of 40 on a width of 400 gives 0.18
        // for Ashlar.
        float length = course / width * bond switch { Bond.Brick => 2.5f, Bond.Banded => 2.3f, Bond.Giant => 1.35f, _ => 1.8f };
        for (int row = 0; row < rows; row++)
        {
            float top = Level(row), bottom = Level(row + 1), upper = 0, lower = 0;
            bool isBand = bond == Bond.Banded && row % 2 == 1;
            // Odd rows start with half a stone, so that the joints don't line up. Upper and lower
            // hold the two ends of the last joint, which differ when it slants.
            for (float u = length * (row % 2 == 0 ? 1 : 0.5f); upper < 1; u += length * ink.Dice.Range(0.75f, 1.25f))
            {
                float lean = ink.Dice.Around(0, slant);
                // A joint too near the end is moved onto it, which avoids a sliver and ends the
                // row. With a length of 0.2 that happens beyond 0.94.
                var (nextUpper, nextLower) = u > 1 - length * 0.3f ? (1, 1) : (u + lean, u - lean);
                var block = new Patch(wall.At(upper, top), wall.At(nextUpper, top), wall.At(nextLower, bottom), wall.At(lower, bottom));
                Block(ink, block, stone, isBand ? -1 : ink.Dice.Around(0, 1), joint);
                (upper, lower) = (nextUpper, nextLower);
            }
        }
        // Waits for all the blocks, so that no later tint covers a joint.
        ink.FlushStrokes(Palette.Fade(Palette.Mix(stone.Dark, ink.LineColor, 0.4f), 0.85f));
        ink.Contour(wall.Form, Math.Max(4, joint));

        // In a banded wall the top of each odd row sinks by 0.45 of a row, which makes that row
        // thin and the one above it tall. Four rows have their edges at 0, 0.3625, 0.5, 0.8625 and
        // 1. The last edge is left alone, or an odd number of rows would run past the wall.
        float Level(int row) => (row + (bond == Bond.Banded && row % 2 == 1 && row < rows ? 0.45f : 0)) / rows;
    }

    /// <summary>Wedge-shaped stones round the upper half of a circle, with a keystone.</summary>
    public static void Arch(Ink ink, float x, float y, float radius, float thickness, Tone stone, int stones = 9)
    {
        var finish = new Finish(Math.Clamp(thickness * 0.1f, 3, 6), thickness * 0.16f, thickness * 0.06f, 0);
        for (int i = 0; i < stones; i++)
        {
            // The stones run from left to right over the top. An odd count puts the keystone in
            // the middle; with 8, stone 4 sits right of it.
            float outer = radius + thickness * (i == stones / 2 ? 1.35f : i % 2 == 0 ? 1.08f : 0.94f);
            var (s0, c0) = MathF.SinCos(MathF.PI * i / stones);
            var (s1, c1) = MathF.SinCos(MathF.PI * (i + 1) / stones);
            ink.Paint(Form.Poly(x - c0 * radius, y - s0 * radius, x - c0 * outer, y - s0 * outer, x - c1 * outer, y - s1 * outer,
                x - c1 * radius, y - s1 * radius), stone.Lighter(i % 3 * 0.12f), finish);
        }
    }

    /// <summary>The shape of a door or window with a round head.</summary>
    public static Form Opening(float x, float foot, float half, float height)
    {
        // The head is a half circle, so height must be at least half. With foot 500, half 60 and
        // height 200 it springs at 360 and peaks at 300.
        float spring = foot - height + half, slope = half * 0.707f;
        return Form.Blob(x - half, foot, x - half, foot, x - half, spring, x - half, spring, x - slope, spring - slope, x, foot - height,
            x + slope, spring - slope, x + half, spring, x + half, spring, x + half, foot, x + half, foot);
    }

    private static void Block(Ink ink, Patch block, Tone stone, float tint, float joint)
    {
        if (MathF.Abs(tint) > 0.2f)
            ink.Fill(block.Form, Palette.Fade(tint > 0 ? stone.Light : stone.Dark, MathF.Abs(tint) * 0.55f));
        ink.Fill(block.Part(0.04f, 0.07f, ink.Dice.Range(0.5f, 0.95f), 0.17f).Form, Palette.Fade(stone.Light, 0.5f));
        SKPoint sag = block.At(0.5f, ink.Dice.Around(1, 0.05f));
        // Just the bottom and right edges; the others come from the neighbours and from the wall's
        // contour.
        ink.AddStroke(Form.Line(block.D.X, block.D.Y, sag.X, sag.Y, block.C.X, block.C.Y), joint, 0.6f, 1);
        ink.AddStroke(Form.Line(block.B.X, block.B.Y, block.C.X, block.C.Y), joint, 0.6f, 1);
        if (!ink.Dice.Chance(0.14f))
            return;
        SKPoint from = block.At(0.6f, 1), kink = block.At(0.48f, 0.66f), to = block.At(0.58f, 0.36f);
        ink.AddStroke(Form.Line(from.X, from.Y, kink.X, kink.Y, kink.X, kink.Y, to.X, to.Y), joint * 0.8f, 1, 0.1f);
    }
}
