/*
 * Paints the far layers of a landscape: a range of mountains, then chains of hills with what
 * stands on them. Mountains chooses places and sizes and leaves each shape to Mountain. Hills
 * fills one chain and then has Field, Village and Wood draw on it. These take their heights from
 * Crest, so they must get the same y, rise and seed as the outline, or they would float above the
 * slope or sink into it. Strokes are gathered with AddStroke and painted in one colour by
 * FlushStrokes, so a flush has to come before strokes of another colour are added.
 */
namespace VantorGames.Art.Quests;

/// <summary>
/// What lies behind a place: mountains with a lit and a shaded side, hills with woods, fields and a village. Nothing here takes much time to
/// paint.
/// </summary>
internal static class Distance
{
    private const float Width = 2560, Step = 130;

    /// <summary>How high a chain of hills is at x.</summary>
    private static float Crest(float x, float y, float rise, int seed)
    {
        // Two sine waves, about 1522 and 652 units long, give a line that strays from y by at most
        // 1.45 * rise: with a rise of 40, no more than 58 up or down.
        float t = (x + 30) / 218;
        return y + rise * MathF.Sin(t * 0.9f + seed) + rise * 0.45f * MathF.Sin(t * 2.1f + seed * 2);
    }

    public static void Mountains(Ink ink, float foot, float height, Tone rock, bool snow, int seed)
    {
        int count = 7 + seed % 3;
        // Even places are painted first. With 7 mountains the order is 0, 2, 4, 6, 1, 3, 5, as the
        // remainder turns odd by itself; with 8 the even places would come twice, so 1 is added in
        // the second half. The first count / 2 are lighter and look further off.
        for (int i = 0; i < count; i++)
        {
            // Every second one stands in front of its neighbours.
            int place = i * 2 % count + (count % 2 == 0 && i * 2 >= count ? 1 : 0);
            float x = Width * (place + ink.Dice.Range(0.2f, 0.8f)) / count, h = height * ink.Dice.Range(0.6f, 1.15f),
                left = h * ink.Dice.Range(1.3f, 2.1f), right = h * ink.Dice.Range(1.3f, 2.1f);
            Mountain(ink, x, foot, h, left, right, i < count / 2 ? rock.Lighter(0.16f) : rock, snow);
        }
    }

    private static void Mountain(Ink ink, float x, float foot, float h, float left, float right, Tone rock, bool snow)
    {
        const int Steps = 6;
        var outline = new List<float>();
        var spur = new List<float> { x, foot - h }; // the edge between light and shade
        // Left slope, from the foot to the peak. The power hollows it: half way in, it has reached
        // 0.42 of the height. Foot and peak get no vertical jitter, so the height stays exact.
        for (int i = 0; i <= Steps; i++)
        {
            float t = i / (float)Steps;
            outline.AddRange([x - left * (1 - t) + ink.Dice.Around(0, h * 0.04f), foot - h * MathF.Pow(t, 1.25f)
                + (i is > 0 and < Steps ? ink.Dice.Around(0, h * 0.05f) : 0)]);
        }
        for (int i = 1; i <= Steps; i++)
        {
            float t = 1 - i / (float)Steps;
            outline.AddRange([x + right * (1 - t) + ink.Dice.Around(0, h * 0.04f), foot - h * MathF.Pow(t, 1.25f)
                + (i < Steps ? ink.Dice.Around(0, h * 0.05f) : 0)]);
        }
        // Swings out and back on the way down, wider towards the foot: 0.112 * h at i = 1, 0.036 *
        // h at i = 2, 0.24 * h at i = 5.
        for (int i = 1; i <= Steps; i++)
            spur.AddRange([x + h * (i % 2 == 0 ? 0.04f : 0.16f) * (0.5f + i * 0.2f), foot - h * (1 - i / (float)Steps)]);
        var form = Form.Poly([.. outline]);
        ink.Paint(form, rock, new(3, 0, 0, 0));
        // Index of the peak's x in the flat list, after six points of two numbers. The shade runs
        // down the spur and back up the right slope, hence the reversed order.
        int peak = Steps * 2;
        ink.Fill(Form.Poly([.. spur, .. Enumerable.Range(1, Steps).Reverse()
            .SelectMany(i => new[] { outline[peak + 2 * i], outline[peak + 2 * i + 1] })]), Palette.Fade(rock.Dark, 0.36f));
        for (int i = 0; i < 5; i++)
        {
            float t = ink.Dice.Range(0.25f, 0.8f), px = x - left * t * ink.Dice.Range(0.1f, 0.6f), py = foot - h * (1 - t);
            ink.AddStroke(Form.Line(px, py, px - h * 0.05f, py + h * 0.1f, px - h * 0.03f, py + h * 0.19f), h * 0.018f);
        }
        ink.FlushStrokes(Palette.Fade(rock.Dark, 0.5f));
        if (!snow)
            return;
        // The lower edge of the snow zigzags from right to left between 0.83 and 0.68 of the
        // height. Cap and bluish shade reach past the slopes, so both are clipped to the mountain.
        var cap = new List<float> { x, foot - h - 2 };
        for (int i = 0; i <= 6; i++)
            cap.AddRange([x + right * 0.2f - i * (left + right) * 0.2f / 6, foot - h * (i % 2 == 0 ? 0.83f : 0.68f)]);
        using (ink.Within(form))
        {
            ink.Fill(Form.Poly([.. cap]), Palette.Hex(0xF6F2EC));
            ink.Fill(Form.Poly(x, foot - h, x + h * 0.1f, foot - h * 0.82f, x + h * 0.06f, foot - h * 0.7f, x + right * 0.3f, foot - h * 0.6f,
                x + right * 0.5f, foot - h), Palette.Fade(Palette.Hex(0x8E98BC), 0.5f));
        }
    }

    /// <summary>A chain of hills; near ones have fields and houses, all have woods.</summary>
    public static void Hills(Ink ink, float y, float rise, Tone grass, Tone wood, int seed, float near, bool fertile, bool snow)
    {
        var outline = new List<float> { -30, y + 400, -30, y + 400 };
        for (float x = -30; x <= Width + 60; x += Step)
            outline.AddRange([x, Crest(x, y, rise, seed)]);
        outline.AddRange([Width + 60, y + 400, Width + 60, y + 400]);
        ink.Paint(Form.Blob([.. outline]), grass, new(2.4f + near, 0, 4, 0));
        if (fertile)
            for (int i = 0; i < 4; i++)
                Field(ink, i * 700 + ink.Dice.Range(-200, 260), y, rise, seed, near, grass);
        // For a seed of zero or more the remainder keeps the first house between 300 and 2199:
        // seed 10 gives 300 + 770 = 1070.
        if (fertile && seed % 2 == 0)
            Village(ink, 300 + seed * 457 % 1900, y, rise, seed, 22 + 16 * near);
        for (int i = 0; i < 7; i++)
            Wood(ink, ink.Dice.Range(-100, Width), y, rise, seed, 26 + 34 * near, wood, i % 3 != 0, snow);
    }

    private static void Wood(Ink ink, float left, float y, float rise, int seed, float size, Tone leaf, bool pointed, bool snow)
    {
        int count = ink.Dice.Whole(5, 15);
        Span<(float X, float Y, float Height)> trees = stackalloc (float, float, float)[count];
        for (int i = 0; i < count; i++)
        {
            // The sine makes the middle of a wood taller than its ends: among 5 trees the factor
            // is about 0.75 for the first and 1.1 for the third.
            float x = left + i * size * 0.55f + ink.Dice.Around(0, size * 0.2f),
                h = size * ink.Dice.Range(0.7f, 1.25f) * (0.6f + 0.5f * MathF.Sin((i + 0.5f) / count * MathF.PI));
            trees[i] = (x, Crest(x, y, rise, seed) + 6 + i * 5 % 3 * size * 0.14f, h);
        }
        // Draws the whole wood in one colour, so each layer lies over a complete one: a broad dark
        // one that shows as an outline, the leaf colour, then a narrow light one moved to the
        // left. The trees are a parameter because a local function cannot capture a span.
        void Layer(ReadOnlySpan<(float X, float Y, float Height)> all, SKColor colour, float broad, float aside, float low)
        {
            foreach (var (x, foot, h) in all)
                ink.AddStroke(Form.Line(x - aside * h, foot - h * low, x - aside * h, foot - h).Resample(7), h * broad * (pointed ? 0.62f : 0.86f),
                    pointed ? 0.7f : 0.4f, pointed ? 0.04f : 0.36f);
            ink.FlushStrokes(colour);
        }
        Layer(trees, Palette.Fade(Palette.Mix(leaf.Dark, Palette.Ink, 0.35f), 0.9f), 1.22f, 0, -0.05f);
        Layer(trees, leaf.Base, 1, 0, 0.02f);
        Layer(trees, snow ? Palette.Hex(0xF0F2F6) : leaf.Light, 0.42f, 0.1f, 0.36f);
    }

    private static void Field(Ink ink, float left, float y, float rise, int seed, float near, Tone grass)
    {
        float wide = ink.Dice.Range(220, 420), top = 16 + 20 * near, deep = top + 34 + 34 * near, lean = ink.Dice.Around(0, 90);
        // Measures down from the crest, so the edges of the field bend with the hill.
        float At(float x, float down) => Crest(x, y, rise, seed) + down;
        Tone crop = ink.Dice.Pick(Palette.Mix(grass.Base, Palette.Ochre, 0.45f), Palette.Mix(grass.Base, Palette.Clay, 0.22f), grass.Light,
            Palette.Mix(grass.Base, Palette.Leaf, 0.4f));
        float right = left + wide, middle = left + wide / 2;
        var field = Form.Blob(left, At(left, top), left, At(left, top), middle, At(middle, top - 4), right, At(right, top), right, At(right, top),
            right + lean, At(right + lean, deep), right + lean, At(right + lean, deep), middle + lean, At(middle + lean, deep + 5),
            left + lean, At(left + lean, deep), left + lean, At(left + lean, deep));
        ink.Fill(field, Palette.Fade(crop.Base, 0.85f));
        for (int i = 1; i < 9; i++)
        {
            float x = left + wide * i / 9;
            ink.AddStroke(Form.Line(x, At(x, top), x + lean, At(x + lean, deep)), 3 + 2 * near, 0.8f, 1);
        }
        ink.FlushStrokes(Palette.Fade(crop.Dark, 0.35f));
        foreach (float edge in new[] { left, right })
            ink.AddStroke(Form.Line(edge, At(edge, top), edge + lean, At(edge + lean, deep)).Resample(12).Wobble((int)edge, 3, 9),
                4.5f + 3 * near, 0.7f, 1);
        ink.AddStroke(Form.Line(left, At(left, top), middle, At(middle, top - 4), right, At(right, top)).Resample(40).Wobble((int)left, 3, 9),
            3.5f + 2.5f * near, 0.8f, 0.8f);
        ink.FlushStrokes(grass.Dark);
    }

    private static void Village(Ink ink, float left, float y, float rise, int seed, float size)
    {
        for (int i = 0; i < 5; i++)
        {
            bool church = i == 2;
            // The church is narrow and tall: wall and roof make 2.6 * size, against at most 1.25 *
            // size for a house. Odd houses stand 0.3 * size lower.
            float x = left + i * size * 1.25f, w = size * (church ? 0.3f : ink.Dice.Range(0.42f, 0.56f)),
                h = size * (church ? 1.5f : ink.Dice.Range(0.5f, 0.7f)), foot = Crest(x, y, rise, seed) + 16 + i % 2 * size * 0.3f;
            SKColor roof = ink.Dice.Pick(Palette.Hex(0xA85C48), Palette.Hex(0x8A5A6A), Palette.Hex(0x6A6E8A));
            // A dark shape slightly larger than the walls goes first and is left showing as an
            // outline.
            ink.Fill(Form.Poly(x - w - 2, foot, x - w - 2, foot - h, x, foot - h - size * (church ? 1.1f : 0.55f) - 3, x + w + 2, foot - h,
                x + w + 2, foot), Palette.Fade(Palette.Ink, 0.75f));
            ink.Fill(Form.Box(x - w, foot - h, x + w, foot - 2), Palette.Hex(0xE0CAA2));
            ink.Fill(Form.Box(x + w * 0.3f, foot - h, x + w, foot - 2), Palette.Fade(Palette.Hex(0x8A7488), 0.5f));
            ink.Fill(Form.Poly(x - w * 1.2f, foot - h, x, foot - h - size * (church ? 1.1f : 0.55f), x + w * 1.2f, foot - h), roof);
            ink.Fill(Form.Box(x - w * 0.5f, foot - h * 0.66f, x - w * 0.1f, foot - h * 0.3f), Palette.Hex(0x5A4048));
        }
    }
}
