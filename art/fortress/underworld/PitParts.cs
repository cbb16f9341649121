/*
 * Draws the parts that buildings are assembled from: stone blocks, drums, roofs, openings, pipes,
 * lights and a face. Coordinates are those of the ink's current pose, with y growing downwards, so
 * a top is a smaller number than its foot. Later paint covers earlier paint, so the order of calls
 * in a method decides what lies in front. Bulge turns Flat into the curve of a round foot, and
 * other classes call it to set things along a drum's rim.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Fortress;

/// <summary>
/// What the buildings of the underworld are put together from. They are seen a little from above and from the right, so a block shows its top
/// and its right side, and whatever is round has an oval top.
/// </summary>
internal static class PitParts
{
    /// <summary>How much lower than wide a circle on the ground is, and how steeply a side recedes.</summary>
    public const float Flat = 0.22f, Rise = 0.42f;

    public static readonly Tone Rock = Palette.Hex(0x806884), Wall = Palette.Hex(0xC0A294), Iron = Palette.Hex(0x5A5468);
    public static readonly Tone Copper = Palette.Hex(0xC4703C), Glass = Palette.Hex(0x2E7884), Skin = Palette.Hex(0xE8B088);
    public static readonly SKColor Dark = Palette.Hex(0x2A1624);

    /// <summary>The rock that a building stands on.</summary>
    public static void Slab(Ink ink, float half)
    {
        ink.Paint(Form.Oval(0, -16, half, 36, 0.25f).Wobble((int)half, 4, 40), Rock.Darker(0.7f), Medium);
        ink.Paint(Form.Oval(0, -28, half - 4, 34, 0.25f).Wobble((int)half + 1, 4, 40), Rock.Lighter(0.25f), new(4, 6, 3, 0));
    }

    /// <summary>A house of cut stone; left and right are those of its front.</summary>
    public static void Block(Ink ink, float left, float right, float foot, float top, Tone stone, float depth = 44)
    {
        float rise = depth * Rise;
        // The side and the top go first, so that the front, painted last, covers the edges they
        // share with it. At the usual depth of 44 they recede upwards by 44 * 0.42 = 18.48.
        CutStone.Lay(ink, new(new(right, top), new(right + depth, top - rise), new(right + depth, foot - rise), new(right, foot)),
            stone.Darker(1), Bond.Ashlar, 26);
        ink.Paint(Form.Poly(left, top, left + depth, top - rise, right + depth, top - rise, right, top), stone.Lighter(0.6f), Finish.Flat);
        CutStone.Lay(ink, new(new(left, top), new(right, top), new(right, foot), new(left - 3, foot)), stone, Bond.Ashlar, 26);
    }

    /// <summary>The same with plain faces: a cornice, a chest, a bar of gold.</summary>
    public static void Box(Ink ink, float left, float right, float foot, float top, Tone tone, float depth = 44)
    {
        float rise = depth * Rise;
        ink.Paint(Form.Poly(right, top, right + depth, top - rise, right + depth, foot - rise, right, foot), tone.Darker(1), Finish.Flat);
        ink.Paint(Form.Poly(left, top, left + depth, top - rise, right + depth, top - rise, right, top), tone.Lighter(0.6f), Finish.Flat);
        // The second value of the finish is held to a quarter of the height, to stay in proportion
        // on a thin bar: 12 high gives 3, and from 24 on it is 6.
        ink.Paint(Form.Box(left, top, right, foot), tone, new(3.6f, Math.Min(6, (foot - top) / 4), 2, 0));
    }

    /// <summary>A cylinder whose foot has its middle at x, y.</summary>
    /// <param name="course">The height of its stones; 0 for a smooth one.</param>
    public static void Drum(Ink ink, float x, float y, float radius, float height, Tone tone, float course = 0)
    {
        var side = Round(x, y, radius, height);
        ink.Paint(side, tone, new(5, 0, 0, 0));
        // The shading strips are plain boxes taller than the drum, and only this clip gives them
        // its curved foot.
        using (ink.Within(side))
        {
            ink.Fill(Form.Box(x + radius * 0.4f, y - height - radius, x + radius, y + radius), Palette.Fade(tone.Dark, 0.85f));
            ink.Fill(Form.Box(x - radius * 0.8f, y - height - radius, x - radius * 0.5f, y + radius), Palette.Fade(tone.Light, 0.6f));
            if (course > 0)
                Courses(ink, x, y, radius, height, course, tone);
        }
        // The strips and courses have run over the inner part of the outline, so it is drawn
        // again; the lid then hides the straight top of the side.
        ink.Contour(side, 5);
        ink.Paint(Form.Oval(x, y - height, radius, radius * Flat), tone.Lighter(0.6f), new(4.4f, 0, 0, 0));
    }

    /// <summary>How far below the middle of a circle on the ground its near edge lies, at a distance from that middle.</summary>
    public static float Bulge(float aside, float radius) => Flat * MathF.Sqrt(Math.Max(0, radius * radius - aside * aside));

    /// <summary>A pointed roof with a crooked tip.</summary>
    public static void Spire(Ink ink, float x, float eaves, float radius, float height, Tone tone)
    {
        var roof = Form.Blob(x - radius, eaves, x - radius, eaves, x - radius * 0.38f, eaves - height * 0.42f, x + radius * 0.16f, eaves - height,
            x + radius * 0.16f, eaves - height, x + radius * 0.4f, eaves - height * 0.42f, x + radius, eaves, x + radius, eaves,
            x, eaves + radius * Flat);
        ink.Paint(roof, tone, new(5, radius * 0.36f, 4, 0));
        using (ink.Within(roof))
        {
            // Rows climb 18 at a time, and y % 36 / 2 switches between two values 9 apart, which
            // staggers the tiles by nearly half their width of 20. From y = -176 the shifts run
            // -16, -7, -16. Tiles that begin outside the roof are cut off by the clip.
            for (float y = eaves - 2; y > eaves - height; y -= 18)
                for (float tile = x - radius + y % 36 / 2; tile < x + radius; tile += 20)
                {
                    float sag = y + Bulge(tile + 10 - x, radius) * 0.6f;
                    ink.AddStroke(Form.Line(tile, sag - 6, tile + 10, sag, tile + 20, sag - 6), 3, 0.6f, 0.4f);
                }
            ink.FlushStrokes(tone.Dark);
        }
        ink.Contour(roof, 5);
    }

    /// <summary>A window or a door with a light behind it, and the thickness of the wall at its left.</summary>
    public static void Opening(Ink ink, float x, float foot, float half, float height, SKColor light)
    {
        var hole = CutStone.Opening(x, foot, half, height);
        ink.Fill(hole, Palette.Mix(light, Dark, 0.65f));
        using (ink.Within(hole))
        {
            // Moving the lit shape right and up inside the clip leaves a dark strip at the left
            // and the foot, which reads as the depth of the wall. For half = 42 the shift is 10.9
            // and 5.
            ink.Fill(CutStone.Opening(x + half * 0.26f, foot - half * 0.12f, half, height - half * 0.3f), light);
            ink.Fill(CutStone.Opening(x + half * 0.2f, foot - half * 0.12f, half * 0.5f, height * 0.56f), Palette.Lit(light, 1.3f));
        }
        ink.Contour(hole, 4.6f);
    }

    public static void Pipe(Ink ink, Form line, float half, Tone tone) =>
        ink.Paint(Form.Ribbon(line, _ => half), tone, new(4.2f, half * 0.6f, 3, 0));

    public static void Chain(Ink ink, Form line)
    {
        // One link for each 13 units, plus two so that even a very short line gets both its ends.
        var links = line.Resample((int)(line.Length / 13) + 2).Points;
        foreach (var (i, link) in links.Index())
            ink.Paint(Form.Oval(link.X, link.Y, i % 2 == 0 ? 8 : 5, i % 2 == 0 ? 8 : 5), Palette.Steel, new(3, 3, 0, 0));
    }

    public static void Brazier(Ink ink, float x, float foot, float scale = 1)
    {
        // From here on 0, 0 is the foot of the brazier. The bowl is painted last, so that it
        // stands in front of the embers and the flames.
        using var _ = ink.Posed(x, foot, 0, scale);
        ink.Paint(Form.Poly(-8, -44, 8, -44, 8, -12, 22, 0, -22, 0, -8, -12), Iron, Fine);
        ink.Paint(Form.Oval(0, -64, 32, 9), Palette.Ember, Finish.Flat);
        ink.Flames(0, -60, 50, 70);
        ink.Paint(Form.Blob(-32, -64, -32, -64, 0, -55, 32, -64, 32, -64, 18, -40, -18, -40), Iron, Fine);
    }

    public static void Candle(Ink ink, float x, float foot, float height)
    {
        ink.Paint(Form.Box(x - 6, foot - height, x + 6, foot, 3), Palette.Linen, new(2.8f, 4, 0, 0));
        ink.Paint(Form.Blob(x, foot - height - 20, x, foot - height - 20, x + 6, foot - height - 7, x, foot - height - 1, x - 6, foot - height - 7),
            Palette.Candle, new(2, 0, 0, 0));
    }

    public static void Lamp(Ink ink, float x, float y, SKColor light)
    {
        ink.Paint(Form.Oval(x, y + 14, 11, 14), light, new(3.4f, 0, 0, 0));
        ink.Fill(Form.Oval(x - 1, y + 15, 5, 8), Palette.Cream);
        ink.Paint(Form.Poly(x - 13, y + 5, x, y - 7, x + 13, y + 5), Iron, Finish.Flat);
    }

    /// <summary>Somebody who lives there and looks out.</summary>
    public static void Face(Ink ink, float x, float y, float scale, Tone skin, float ears, float nose = 9)
    {
        using var _ = ink.Posed(x, y, 0, scale);
        foreach (int side in Sides)
            ink.Paint(Form.Poly(side * 24, -14, side * ears, -24, side * 28, 12), skin.Darker(0.2f), Fine);
        ink.Paint(Form.Oval(0, 0, 34, 32), skin, Fine);
        foreach (int side in Sides)
            ink.Eye(side * 13, -9, 10, Palette.Brick, skin, 0.15f);
        ink.Maw(Form.Blob(-20, 10, -20, 10, 0, 13, 20, 10, 20, 10, 0, 27), 2, 0, 6, 3);
        ink.Paint(Form.Oval(0, nose * 0.4f, nose * 0.7f, nose * 0.8f), skin.Lighter(0.3f), Finish.Flat);
    }

    /// <summary>
    /// The outline of a drum without its lid: two upper corners joined by 21 points along the near
    /// half of the foot, from left to right. Even steps of angle bring the points closer together
    /// at the sides, where the curve is steepest. With radius 100, a point 60 aside lies 0.22 * 80
    /// = 17.6 below y.
    /// </summary>
    private static Form Round(float x, float y, float radius, float height) => Form.Of(
    [
        new(x - radius, y - height),
        .. Enumerable.Range(0, 21).Select(i => -radius * MathF.Cos(i * MathF.PI / 20))
            .Select(aside => new SKPoint(x + aside, y + Bulge(aside, radius))),
        new(x + radius, y - height)
    ], closed: true);

    /// <summary>
    /// Lays stones on the visible half of a drum, whose angle runs from 0 at the left to pi at the
    /// right. It relies on Drum's clip and on a course above 0; with 0 the step would be 0 and the
    /// loop over the angles would not end.
    /// </summary>
    private static void Courses(Ink ink, float x, float y, float radius, float height, float course, Tone stone)
    {
        // The rows are fitted to the height, so a stone need not be exactly course high: 147 with
        // a course of 26 gives 6 rows of 24.5.
        int rows = Math.Max(1, (int)MathF.Round(height / course));
        float step = course * 1.7f / radius;
        for (int row = 0; row < rows; row++)
        {
            float level = y - height * row / rows;
            // Even rows start half a stone before the left edge and odd rows at it, which staggers
            // the upright joints. The clamps below cut the end stones to the visible half.
            for (float angle = (row % 2 - 1) * step / 2; angle < MathF.PI; angle += step)
            {
                float from = -radius * MathF.Cos(Math.Max(0, angle)), to = -radius * MathF.Cos(Math.Min(MathF.PI, angle + step));
                float left = level + Bulge(from, radius), right = level + Bulge(to, radius), top = height / rows;
                if (ink.Dice.Chance(0.4f))
                    ink.Fill(Form.Poly(x + from, left, x + to, right, x + to, right - top, x + from, left - top),
                        Palette.Fade(ink.Dice.Chance(0.5f) ? stone.Light : stone.Dark, 0.35f));
                ink.AddStroke(Form.Line(x + from, left, x + to, right), 2.8f, 1, 1);
                ink.AddStroke(Form.Line(x + to, right, x + to, right - top), 2.8f, 1, 0.6f);
            }
        }
        ink.FlushStrokes(Palette.Fade(Palette.Mix(stone.Dark, ink.LineColor, 0.5f), 0.85f));
    }
}
