namespace VantorGames.Art.Rooms;

/// <summary>What only a high window shows of a room: the floor before the viewer's feet, and the ceiling over his head.</summary>
internal static class CloseBy
{
    /// <summary>So near is what lies at the lower edge of the highest window.</summary>
    private const float Nearest = 1.2f;
    private const float Highest = 1.9f;

    private static readonly Finish Large = new(7, 14, 4, 0), Close = new(8, 22, 6, 0);

    /// <summary>A floor board runs on, and ends at another one.</summary>
    /// <param name="from">How far away it was when it went out of sight.</param>
    /// <param name="tint">How much lighter it is than the floor, or darker.</param>
    /// <param name="gap">The colour between the boards.</param>
    public static void Board(Ink ink, Perspective eye, Tone wood, float left, float right, float from, float tint, SKColor gap)
    {
        float joint = ink.Dice.Range(1.75f, 2.6f);
        foreach (var (far, near, shade) in new[] { (from, joint, tint), (joint, Nearest, ink.Dice.Around(0, 1)) })
        {
            var board = eye.Flat(left, right, 0, far, near);
            ink.Fill(board.Form, Palette.Fade(shade > 0 ? wood.Light : wood.Dark, MathF.Abs(shade) * 0.34f));
            ink.Grain(board.Turned, wood, 4, ink.Dice.Chance(0.25f) ? 1 : 0);
        }
        var whole = eye.Flat(left, right, 0, from, Nearest);
        ink.AddStroke(Form.Line(whole.A.X, whole.A.Y, whole.D.X, whole.D.Y), 8, 0.85f, 1);
        SKPoint a = eye.At(left, 0, joint), b = eye.At(right, 0, joint);
        ink.AddStroke(Form.Line(a.X, a.Y, b.X, b.Y), 7, 0.9f, 0.9f);
        ink.FlushStrokes(gap);
        foreach (float u in new[] { 0.14f, 0.86f })
            ink.Fill(Form.Oval(a.X + (b.X - a.X) * u, a.Y + 20, 6, 4.5f), gap);
    }

    /// <summary>Planks on beams.</summary>
    /// <param name="from">How far away the ceiling was when it went out of sight.</param>
    public static void Ceiling(Ink ink, Perspective eye, float half, float height, float from, Tone wood)
    {
        for (float x = -half; x <= half; x += 0.9f)
        {
            SKPoint a = eye.At(x, height, from), b = eye.At(x, height, Highest);
            ink.AddStroke(Form.Line(a.X, a.Y, b.X, b.Y), 8, 0.6f, 1);
        }
        ink.FlushStrokes(Palette.Ink);
        // The first of them is wholly out of sight in a wide window.
        const float thick = 0.3f, outOfSight = -34;
        float first = eye.Lens * (height - 0.38f - eye.EyeHeight) / (eye.Horizon - outOfSight) - thick;
        foreach (float z in new[] { first, 0.72f * first, 0.5f * first })
        {
            ink.Board(eye.Flat(-half - 2, half + 2, height - 0.38f, z + thick, z), wood.Darker(0.8f), Large, 3);
            ink.Board(eye.Facing(-half - 2, half + 2, height - 0.38f, height + 0.05f, z), wood, Close, 7, 4, 5);
        }
    }

    /// <summary>The roof of a cave, with rocks that are larger and darker the nearer they hang.</summary>
    /// <param name="foot">None hangs lower.</param>
    public static void Rocks(Ink ink, Tone rock, float foot)
    {
        const float longest = 200, step = 118;
        float size = 1.5f;
        for (int row = 0; row < 3; row++, size *= 1.45f)
        {
            float root = foot - longest * size, top = -Picture.Beyond - 60;
            Tone tone = rock.Darker(0.75f + row * 0.2f);
            var edge = new List<float> { -300, top };
            var sides = new List<(Form Lit, Form Dark)>();
            for (float x = -260; x < 2900; x += step * size * ink.Dice.Range(0.85f, 1.15f))
            {
                float length = size * ink.Dice.Range(70, longest), y = root - ink.Dice.Range(0, 34) * size;
                edge.AddRange([x - 58 * size, y, x - 28 * size, y + length * 0.46f, x + 4 * size, y + length, x + 26 * size, y + length * 0.5f]);
                sides.Add((Form.Poly(x - 40 * size, y - 50 * size, x - 6 * size, y - 10 * size, x - 4 * size, y + length * 0.5f, x + 2 * size,
                    y + length * 0.9f, x - 24 * size, y + length * 0.44f, x - 50 * size, y + 4), Form.Poly(x + 20 * size, y - 30 * size,
                    x + 52 * size, y, x + 24 * size, y + length * 0.5f, x + 6 * size, y + length * 0.94f, x + 6 * size, y + length * 0.4f)));
            }
            edge.AddRange([2900, top]);
            ink.Paint(Form.Poly([.. edge]), tone, Close with { Rim = 0 });
            foreach (var (lit, dark) in sides)
            {
                ink.Fill(lit, Palette.Fade(tone.Light, 0.16f));
                ink.Fill(dark, Palette.Fade(tone.Dark, 0.5f));
            }
            foot = root + 30 * size;
        }
    }
}
