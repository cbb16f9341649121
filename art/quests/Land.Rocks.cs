/*
 * Paints pieces of scenery with static methods that read no property of the record. Each builds on
 * numbers or a form from the caller, varies them with ink.Dice, and lays light, shade and lines
 * over the base colour. Crag and SnowOn take a ready form and clip to it, so both can work on the
 * same rock, the snow after the stone. Rock, Water and Fence make their own forms.
 */
namespace VantorGames.Art.Quests;

/// <summary>Rocks, water and fences, for any landscape.</summary>
internal sealed partial record Land
{
    /// <summary>
    /// x and y mark the middle of the foot, and the stone is about 1.2 * size wide.
    /// </summary>
    public static void Rock(Ink ink, float x, float y, float size, Tone stone, bool snow = false)
    {
        ink.CastShadow(x + size * 0.1f, y, size * 0.7f, size * 0.11f, 0.5f);
        // Heights of the two upper corners. The lit face, the shaded face, the crack and the snow
        // use them again, so a change to the outline must be carried through to these.
        float a = ink.Dice.Range(0.5f, 0.8f), b = ink.Dice.Range(0.6f, 0.95f);
        var rock = Form.Blob(x - size * 0.5f, y + size * 0.02f, x - size * 0.61f, y - size * 0.1f, x - size * 0.52f, y - size * 0.34f,
            x - size * 0.3f, y - size * a, x - size * 0.3f, y - size * a, x + size * 0.06f, y - size * b, x + size * 0.06f, y - size * b,
            x + size * 0.4f, y - size * 0.5f, x + size * 0.4f, y - size * 0.5f, x + size * 0.6f, y - size * 0.12f, x + size * 0.5f, y + size * 0.02f,
            x, y + size * 0.05f);
        ink.Paint(rock, stone, size > 160 ? new(6, 22, 6, 0.5f) : Medium);
        // The upper side catches the light, and the right one is in the shade.
        ink.Fill(Form.Poly(x - size * 0.28f, y - size * (a - 0.03f), x + size * 0.05f, y - size * (b - 0.03f), x + size * 0.16f,
            y - size * (b * 0.62f), x - size * 0.14f, y - size * (a * 0.66f)), Palette.Fade(stone.Light, 0.6f));
        ink.Fill(Form.Poly(x + size * 0.06f, y - size * b, x + size * 0.4f, y - size * 0.5f, x + size * 0.57f, y - size * 0.1f, x + size * 0.48f, y,
            x + size * 0.1f, y, x + size * 0.16f, y - size * (b * 0.62f)), Palette.Fade(stone.Dark, 0.45f));
        ink.Stroke(Form.Line(x - size * 0.14f, y - size * a * 0.66f, x - size * 0.2f, y - size * 0.28f, x - size * 0.12f, y - size * 0.12f),
            Math.Max(3, size * 0.022f), Palette.Fade(stone.Dark, 0.8f));
        // A generator of its own, seeded by position: a rock at the same place keeps the same
        // chips, and drawing them does not move ink.Dice on.
        var chips = new Dice((int)(x * 7 + y));
        for (int i = chips.Whole(0, 4); i > 0; i--)
        {
            float half = size * chips.Range(0.05f, 0.13f), aside = chips.Pick(-1, 1) * size * chips.Range(0.45f, 0.85f);
            ink.Paint(Form.Oval(x + aside, y + size * chips.Range(0, 0.09f), half, half * 0.6f), stone, Fine);
        }
        if (snow)
            ink.Paint(Form.Blob(x - size * 0.36f, y - size * a * 0.86f, x - size * 0.28f, y - size * a - 6, x + size * 0.06f, y - size * b - 8,
                x + size * 0.4f, y - size * 0.5f, x + size * 0.1f, y - size * b * 0.76f, x - size * 0.14f, y - size * a * 0.74f), House.Snowy, Fine);
    }

    /// <summary>A wall of rock: pillars with a lit and a shaded side, cracks, ledges and what grows on them.</summary>
    public static void Crag(Ink ink, Form outline, Tone stone, Tone? moss = null, float size = 1)
    {
        ink.Paint(outline, stone, new(7, 40, 8, 0.4f));
        SKRect b = outline.Bounds;
        using (ink.Within(outline))
        {
            // Starts left of the bounds, because leaning pillars could leave the edge bare. Pillar
            // width and block height drive the two loops forward, and both scale with size, so
            // size must be above zero.
            for (float x = b.Left - 60 * size; x < b.Right;)
            {
                // The lean is chosen once for a pillar, but each block starts again at x, so a
                // stack does not drift sideways.
                float w = size * ink.Dice.Range(70, 190), y = b.Top - 20, lean = ink.Dice.Around(0, 26 * size);
                while (y < b.Bottom)
                {
                    // Every pillar is broken into blocks that stand out by turns.
                    float h = size * ink.Dice.Range(90, 330), cut = ink.Dice.Range(0.45f, 0.75f), step = ink.Dice.Range(8, 30) * size;
                    ink.Fill(Form.Poly(x + w * cut, y + step * 0.4f, x + w, y - step * 0.3f, x + w + lean, y + h,
                        x + w * cut + lean, y + h + step * 0.6f), Palette.Fade(stone.Dark, ink.Dice.Range(0.28f, 0.5f)));
                    ink.Fill(Form.Poly(x, y + step, x + w * cut, y + step * 0.4f, x + w, y - step * 0.3f, x + w * 0.6f, y - step),
                        Palette.Fade(stone.Light, 0.75f));
                    if (ink.Dice.Chance(0.4f))
                        ink.Fill(Form.Poly(x + w * 0.06f, y + step, x + w * cut * 0.6f, y + step * 0.6f, x + w * cut * 0.5f + lean, y + h * 0.9f,
                            x + w * 0.1f + lean, y + h * 0.8f), Palette.Fade(stone.Light, 0.35f));
                    // Only gathered here; the flush after the last pillar puts these cracks on top
                    // of the fills.
                    ink.AddStroke(Form.Line(x, y + step, x + w * cut, y + step * 0.4f, x + w, y - step * 0.3f), 5 * size, 0.4f, 0.4f);
                    ink.AddStroke(Form.Line(x + w, y, x + w + lean * 0.4f, y + h * 0.5f, x + w + lean, y + h), 7 * size, 0.8f, 0.6f);
                    y += h;
                }
                x += w;
            }
            ink.FlushStrokes(Palette.Fade(Palette.Mix(stone.Dark, Palette.Ink, 0.5f), 0.75f));
            if (moss is { } green)
                for (int i = 0; i < 12; i++)
                {
                    float x = ink.Dice.Range(b.Left, b.Right), y = ink.Dice.Range(b.Top + 40, b.Bottom), r = ink.Dice.Range(26, 70) * size;
                    // It hangs over a ledge in strands, and grass stands on top.
                    foreach (var (colour, longest, width) in new[] { (green.Dark, 2.1f, 12f), (green.Base, 1.2f, 11f), (green.Light, -0.5f, 7f) })
                    {
                        for (float aside = -1; aside <= 1; aside += 0.17f)
                        {
                            // Strands are longest in the middle, where the factor is 1.1, and
                            // shortest at the ends, where it is about 0.1. A negative longest
                            // turns them upwards into grass.
                            float foot = x + aside * r * 1.3f, length = longest * r * (1.1f - aside * aside) * ink.Dice.Range(0.35f, 1);
                            ink.AddStroke(Form.Line(foot, y, foot + ink.Dice.Around(0, r * 0.12f), y + length * 0.5f, foot, y + length),
                                width * size, 1, 0.2f);
                        }
                        ink.FlushStrokes(colour);
                    }
                }
        }
        // The blocks were painted over the line along the edge, so it is drawn again, now outside
        // the clip.
        ink.Contour(outline, 7);
    }

    /// <summary>What lies on the upper edge of a rock, in tongues.</summary>
    /// <param name="snowline">Below it the slope is bare.</param>
    public static void SnowOn(Ink ink, Form rock, float depth, float snowline = 2000)
    {
        SKRect b = rock.Bounds;
        var edge = new List<float> { b.Left, b.Top - 20 };
        for (float x = b.Left; x <= b.Right; x += depth * 0.45f)
        {
            // Kept 1 unit inside the bounds. Math.Clamp throws when its lower limit exceeds the
            // upper, so the rock must be at least 2 units wide.
            float top = rock.Edge(Math.Clamp(x, b.Left + 1, b.Right - 1), true);
            // Snow thins out towards the snowline: 60 above it the factor is 0.5, on it 0. Further
            // down it turns negative and lifts the edge off the rock, where the clip cuts it away.
            edge.AddRange([x, top + depth * ink.Dice.Range(0.3f, 1) * Math.Clamp((snowline - top) / 120, -1, 1)]);
        }
        edge.AddRange([b.Right, b.Top - 20, b.Right, b.Top - 20]);
        using (ink.Within(rock))
            ink.Paint(Form.Blob([.. edge]), House.Snowy, new(4, 14, 0, 0));
    }

    /// <summary>Water between two heights; far edge first.</summary>
    public static void Water(Ink ink, float top, float bottom, Tone water, float left = -30, float right = 2590)
    {
        ink.Fill(Form.Box(left, top, right, bottom), water.Light, water.Base, new(0, top), new(0, bottom));
        // t sets place and size together: a ripple at the far edge is 40 long and 3 thick, at the
        // near one 220 and 7.
        for (int i = 0; i < 60; i++)
        {
            float t = ink.Dice.Unit(), y = top + (bottom - top) * t, w = 20 + 90 * t;
            float x = ink.Dice.Range(left, right);
            ink.AddStroke(Form.Line(x - w, y, x - w * 0.3f, y - w * 0.08f, x + w * 0.4f, y + w * 0.04f, x + w, y), 3 + 4 * t);
        }
        ink.FlushStrokes(Palette.Fade(Palette.Cream, 0.42f));
        ink.Stroke(Form.Line(left, top, right, top), 3, Palette.Fade(Palette.Ink, 0.7f), 1, 1);
    }

    public static void Fence(Ink ink, float x0, float x1, float y, float height, Tone wood)
    {
        // The last post may fall short of x1: from 0 to 400 at height 100 they stand at 0, 150 and
        // 300, while the rails run on to 410. The height must be above zero for the loop to end.
        for (float x = x0; x <= x1; x += height * 1.5f)
            ink.Paint(Form.Box(x - height * 0.07f, y - height, x + height * 0.07f, y + 4, 2).Turn(ink.Dice.Around(0, 4), x, y), wood, Fine);
        foreach (float v in new[] { 0.34f, 0.74f })
            ink.Paint(Form.Ribbon(Form.Line(x0 - 10, y - height * v, (x0 + x1) / 2, y - height * v + 7, x1 + 10, y - height * v - 3),
                _ => height * 0.06f), wood.Lighter(0.12f), Fine);
    }
}
