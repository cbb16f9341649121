/*
 * Paints the air above a place from back to front, later things covering earlier ones: gradient,
 * stars, sun or moon, veils, cloud banks, single clouds, birds. The ready-made skies are shared
 * values that Paint reads for its colours and for what to hang up, leaving the larger shapes to
 * the private methods. Most places and sizes are rolled from ink.Dice, so one roll more or less
 * changes whatever is rolled after it. Ridge stands apart: it reads no Sky and shapes its hills
 * from its arguments alone.
 */
namespace VantorGames.Art.Scenery;

/// <summary>The air over a place: two colours, and what hangs in it.</summary>
internal sealed record Sky(SKColor High, SKColor Low)
{
    public SKColor Cloud { get; init; } = Palette.Hex(0xFFF8E6);
    public SKColor CloudShade { get; init; } = Palette.Hex(0xD3C4B4);
    /// <summary>
    /// Null leaves out the disc, its glow and the spots of a moon. The point is absolute and does
    /// not move with the horizon or width given to Paint.
    /// </summary>
    public SKPoint? Sun { get; init; }
    public SKColor SunColor { get; init; } = Palette.Hex(0xFFF0BE);
    /// <summary>
    /// Beside adding sparks, this keeps birds away and thins the veils and the light on the clouds:
    /// 0.16 instead of 0.34, 0.3 instead of 0.7.
    /// </summary>
    public bool Stars { get; init; }
    public bool Moon { get; init; }

    public static readonly Sky Noon = new(Palette.Hex(0x7FB6C4), Palette.Hex(0xF3E6BE)) { Sun = new(1010, 170) };
    public static readonly Sky Evening = new(Palette.Hex(0x6E5A94), Palette.Hex(0xF6A878))
    {
        Cloud = Palette.Hex(0xF8C0A0), CloudShade = Palette.Hex(0xA87A94), Sun = new(900, 420), SunColor = Palette.Hex(0xFFD890)
    };
    public static readonly Sky Night = new(Palette.Hex(0x232A5E), Palette.Hex(0x7E70AA))
    {
        Cloud = Palette.Hex(0x7870A8), CloudShade = Palette.Hex(0x4C4880), Sun = new(1010, 170), SunColor = Palette.Hex(0xF5ECC8),
        Stars = true, Moon = true
    };
    public static readonly Sky Winter = new(Palette.Hex(0x9AB4C8), Palette.Hex(0xECE6DC))
    {
        Cloud = Palette.Hex(0xF6F4F0), CloudShade = Palette.Hex(0xC0C4D0), Sun = new(1010, 190)
    };
    public static readonly Sky Storm = new(Palette.Hex(0x4A5468), Palette.Hex(0xA8A69A))
    {
        Cloud = Palette.Hex(0x8A8C98), CloudShade = Palette.Hex(0x5C5E72)
    };
    public static readonly Sky Morning = new(Palette.Hex(0x8EB8CC), Palette.Hex(0xFAD8A8))
    {
        Cloud = Palette.Hex(0xFFEBD0), CloudShade = Palette.Hex(0xE0B8A0), Sun = new(860, 330), SunColor = Palette.Hex(0xFFF2C4)
    };

    /// <summary>Down to the horizon.</summary>
    public void Paint(Ink ink, float horizon, int clouds = 6, float width = 2560)
    {
        // The gradient starts with High at y 0, where the one in Heights ends with High, so the
        // two meet without a seam. Low is reached at 92 % of the horizon.
        ink.Fill(Form.Box(-20, -100, width + 20, horizon + 60), High, Low, new(0, 0), new(0, horizon * 0.92f));
        ink.Above(() => Heights(ink, width));
        if (Stars)
            for (int i = 0; i < 80; i++)
                ink.Spark(ink.Dice.Range(0, width), ink.Dice.Range(8, horizon * 0.7f), ink.Dice.Range(3, 11),
                    Palette.Fade(Palette.Cream, ink.Dice.Range(0.4f, 1)));
        if (Sun is { } sun)
        {
            foreach (var (r, fade) in new[] { (150f, 0.1f), (108f, 0.16f) })
                ink.Fill(Form.Oval(sun.X, sun.Y, r, r), Palette.Fade(SunColor, fade));
            ink.Fill(Form.Oval(sun.X, sun.Y, 66, 66), SunColor);
            if (Moon)
                foreach (var (x, y, r) in new[] { (-20f, -14f, 14f), (18f, 10f, 18f), (-8f, 28f, 9f), (26f, -26f, 8f) })
                    ink.Fill(Form.Oval(sun.X + x, sun.Y + y, r, r), Palette.Fade(Palette.Hex(0xC9BE9C), 0.6f));
        }
        Streaks(ink, horizon, width);
        Bank(ink, ink.Dice.Range(0, width), horizon - 60, horizon * 0.5f);
        Bank(ink, ink.Dice.Range(0, width), horizon - 30, horizon * 0.36f);
        // Steps of 0.618 modulo 1 scatter the depths: before the dice, clouds 0 to 3 get 0, 0.62,
        // 0.24 and 0.85. Across, each cloud is rolled within its own slot of the width. With no
        // clouds the loop never starts, so nothing is divided by zero.
        for (int i = 0; i < clouds; i++)
        {
            // Far clouds lie low and are small and flat.
            float depth = (i * 0.618f + ink.Dice.Range(0, 0.2f)) % 1, x = width * ((i + ink.Dice.Range(0.2f, 0.8f)) / clouds),
                y = 70 + depth * horizon * 0.58f;
            // With the moon at x 1010, a cloud at 1100 goes to 1440 and one at 1000 to 660. A sun
            // by day may be covered.
            if (Moon && Sun is { } moon && MathF.Abs(x - moon.X) < 300 && MathF.Abs(y - moon.Y) < 150)
                x += MathF.CopySign(340, x - moon.X); // a moon behind a cloud lights nothing
            Puff(ink, x, y, 1.35f - depth * 0.85f);
            if (ink.Dice.Chance(0.35f))
                Puff(ink, x + ink.Dice.Pick(-1, 1) * 120, y + 34, 0.8f - depth * 0.5f);
        }
        if (!Stars)
            Birds(ink, ink.Dice.Range(300, width - 300), horizon * ink.Dice.Range(0.3f, 0.6f));
    }

    /// <summary>The clouds right over the viewer are few and large.</summary>
    private void Heights(Ink ink, float width)
    {
        const float top = -Picture.Beyond;
        ink.Fill(Form.Box(-20, top - 20, width + 20, 1), Palette.Shade(High, 0.3f), High, new(0, top), new(0, 0));
        if (Stars)
            for (int i = 0; i < 130; i++)
                ink.Spark(ink.Dice.Range(0, width), ink.Dice.Range(top, -12), ink.Dice.Range(3, 12),
                    Palette.Fade(Palette.Cream, ink.Dice.Range(0.4f, 1)));
        for (int i = 0; i < 8; i++)
        {
            float x = ink.Dice.Range(-200, width), y = ink.Dice.Range(top, -60), length = ink.Dice.Range(400, 900);
            ink.AddStroke(Form.Line(x, y, x + length * 0.5f, y - 14, x + length, y + 10), ink.Dice.Range(14, 32), 0.05f, 0.05f);
        }
        ink.FlushStrokes(Palette.Fade(Cloud, Stars ? 0.16f : 0.34f));
        // Places are reckoned, not rolled, so the clouds cannot crowd together: across they fall
        // at 0.62, 0, 0.38, 0.77, 0.15 and 0.53 of the width.
        for (int i = 0; i < 6; i++)
            Puff(ink, width * ((i * 0.382f + 0.62f) % 1), -230 - i * 190, ink.Dice.Range(1.5f, 1.9f));
    }

    /// <summary>Thin veils high up.</summary>
    private void Streaks(Ink ink, float horizon, float width)
    {
        for (int i = 0; i < 9; i++)
        {
            float x = ink.Dice.Range(-200, width), y = horizon * ink.Dice.Range(0.04f, 0.62f), length = ink.Dice.Range(240, 720);
            ink.AddStroke(Form.Line(x, y, x + length * 0.5f, y - 12, x + length, y + 8), ink.Dice.Range(8, 26), 0.05f, 0.05f);
        }
        ink.FlushStrokes(Palette.Fade(Cloud, Stars ? 0.16f : 0.34f));
    }

    /// <summary>A mountain of cloud that stands behind the hills.</summary>
    private const int Heaps = 13;

    private void Bank(Ink ink, float x, float foot, float height)
    {
        Span<(float X, float Y, float R)> heap = stackalloc (float, float, float)[Heaps + 4];
        for (int i = 0; i < Heaps; i++)
        {
            // t runs from -1 to 1, and rise is 0 at both ends whatever the dice say. With height
            // 200 the end balls have radius 32 and are centred on the foot, while the middle one
            // has at most 72 and lies at most 140 above it.
            float t = i / (Heaps - 1f) * 2 - 1, rise = (1 - t * t) * ink.Dice.Range(0.6f, 1), r = height * (0.16f + 0.2f * rise);
            heap[i] = (x + t * height * 1.5f, foot - rise * height * 0.7f, r);
        }
        // Both ends run down to the horizon.
        for (int i = 0; i < 4; i++)
        {
            // Needs the first and last ball from the loop above. Each gets two more of its size,
            // one and two steps away, a step being 0.6 of the radius outwards and 26 down.
            var (end, side, down) = (i < 2 ? heap[0] : heap[Heaps - 1], i < 2 ? -1 : 1, i % 2 + 1);
            heap[Heaps + i] = (end.X + side * end.R * 0.6f * down, foot + 26 * down, end.R);
        }
        SKColor shade = Palette.Mix(CloudShade, Low, 0.5f), body = Palette.Mix(Cloud, Low, 0.4f), light = Palette.Mix(Cloud, Low, 0.1f);
        // Each layer goes over the whole heap before the next begins; ball by ball, the shade of
        // one would cover the light of its neighbour. The boxes fill what is open below the balls.
        foreach (var (cx, cy, r) in heap)
            ink.Fill(Form.Box(cx - r, cy, cx + r, foot + 60), shade);
        foreach (var (cx, cy, r) in heap)
            ink.Fill(Form.Oval(cx, cy, r, r * 0.94f), shade);
        foreach (var (cx, cy, r) in heap)
            ink.Fill(Form.Oval(cx - r * 0.14f, cy - r * 0.12f, r * 0.88f, r * 0.82f), body);
        foreach (var (cx, cy, r) in heap)
            ink.Fill(Form.Oval(cx - r * 0.3f, cy - r * 0.34f, r * 0.54f, r * 0.42f), light);
    }

    private static void Birds(Ink ink, float x, float y)
    {
        // Dice of their own, seeded from x: however many birds there are, ink.Dice is not moved on
        // by them.
        var flock = new Dice((int)x);
        for (int i = flock.Whole(2, 8); i > 0; i--)
        {
            float bx = x + flock.Around(0, 150), by = y + flock.Around(0, 50), s = flock.Range(9, 21);
            ink.AddStroke(Form.Line(bx - s, by - s * 0.5f, bx - s * 0.4f, by - s * 0.6f, bx, by), 4.4f, 0.2f, 0.9f);
            ink.AddStroke(Form.Line(bx, by, bx + s * 0.5f, by - s * 0.7f, bx + s * 1.1f, by - s * 0.4f), 4.4f, 0.9f, 0.1f);
        }
        ink.FlushStrokes(Palette.Fade(Palette.InkSoft, 0.8f));
    }

    private void Puff(Ink ink, float x, float y, float s)
    {
        int heaps = ink.Dice.Whole(5, 9);
        float half = 34 * s * heaps * 0.6f, floor = y + 16 * s;
        Span<(float X, float Y, float R)> heap = stackalloc (float, float, float)[heaps];
        for (int i = 0; i < heaps; i++)
        {
            // With s 1 and five heaps, t goes from -0.8 to 0.8, and the radius is 31 at the ends
            // and 53 in the middle before the dice. Each ball hangs below floor, its middle being
            // only 0.62 of its radius above; the outline set below cuts that off.
            float t = (i + 0.5f) / heaps * 2 - 1, r = 46 * s * (1.15f - 0.75f * t * t) * ink.Dice.Range(0.78f, 1.2f);
            heap[i] = (x + t * half * 1.2f, floor - r * 0.62f, r);
        }
        // Clouds float on a level of their own: flat below, heaped above.
        using var _ = ink.Within(Form.Blob(x - half * 2, floor - 200 * s, x - half * 2, floor - 200 * s, x + half * 2, floor - 200 * s,
            x + half * 2, floor - 200 * s, x + half * 2, floor, x, floor + 6 * s, x - half * 2, floor));
        foreach (var (cx, cy, r) in heap)
            ink.Fill(Form.Oval(cx, cy, r, r * 0.92f), CloudShade);
        foreach (var (cx, cy, r) in heap)
            ink.Fill(Form.Oval(cx - r * 0.12f, cy - r * 0.2f, r * 0.94f, r * 0.82f), Cloud);
        foreach (var (cx, cy, r) in heap)
            if (r > 34 * s)
                ink.Fill(Form.Oval(cx - r * 0.3f, cy - r * 0.42f, r * 0.46f, r * 0.3f), Palette.Fade(Palette.Lit(Cloud, 0.6f), Stars ? 0.3f : 0.7f));
    }

    /// <summary>A chain of hills: a height for every seed, darker and greener the nearer it is.</summary>
    public static void Ridge(Ink ink, float y, float rise, Tone tone, int seed, float bottom, float width = 2560, bool rocky = false, float line = 3)
    {
        var xy = new List<float> { -30, bottom, -30, bottom };
        int steps = rocky ? 26 : 12;
        for (int i = 0; i <= steps; i++)
        {
            // t covers 0 to 12 in either case, so rocky samples the same waves more finely, about
            // every 101 instead of 218 at the default width, and then adds teeth of alternating
            // sign. y grows downwards, so a negative h is a peak.
            float t = i / (float)steps * 12, h = rise * MathF.Sin(t * 1.3f + seed) + rise * 0.45f * MathF.Sin(t * 2.9f + seed * 2);
            if (rocky)
                h += (i % 2 == 0 ? -1 : 1) * rise * (0.35f + 0.3f * Dice.Tremble(seed, i));
            xy.AddRange([-30 + i * (width + 60) / steps, y + h]);
            if (rocky)
                xy.AddRange([-30 + i * (width + 60) / steps, y + h]);
        }
        xy.AddRange([width + 30, bottom, width + 30, bottom]);
        ink.Paint(Form.Blob([.. xy]), tone, new(line, 0, 4, 0));
    }
}
