namespace VantorGames.Art.Toolkit;

/// <summary>Small things that turn up everywhere: gems, rivets, runes, wrappings, sparks.</summary>
internal sealed partial class Ink
{
    /// <summary>A cut stone with a light facet and a glint.</summary>
    public void Gem(float x, float y, float radius, SKColor color, float stretch = 1, float degrees = 0)
    {
        using var _ = Posed(x, y, degrees);
        float r = radius, h = radius * stretch;
        Paint(Form.Poly(0, -h, 0.8f * r, -0.45f * h, 0.8f * r, 0.45f * h, 0, h, -0.8f * r, 0.45f * h, -0.8f * r, -0.45f * h), color,
            new(Math.Max(2.4f, r * 0.16f), r * 0.42f, 0, 0));
        Fill(Form.Poly(0, -0.78f * h, 0.38f * r, -0.3f * h, -0.1f * r, 0.15f * h, -0.58f * r, -0.05f * h, -0.55f * r, -0.4f * h),
            Palette.Fade(Palette.Cream, 0.5f));
        Fill(Form.Oval(-0.22f * r, -0.36f * h, 0.17f * r, 0.13f * h), Palette.Fade(SKColors.White, 0.95f));
    }

    /// <summary>A ring, a rim or a link: <paramref name="core"/> of its width is paint, the rest is its outline.</summary>
    public void Hoop(Form ring, float width, float core, SKColor color)
    {
        Contour(ring, width);
        Contour(ring, core, color);
    }

    /// <summary>A thread, a ribbon or a wire of even width: <paramref name="core"/> of it is paint, the rest is its outline.</summary>
    public void Cord(Form line, float width, float core, SKColor color)
    {
        Stroke(line, width, null, 1, 1);
        Stroke(line, core, color, 1, 1);
    }

    /// <summary>A round-headed nail or rivet.</summary>
    public void Rivet(float x, float y, float radius, Tone metal)
    {
        Paint(Form.Oval(x, y, radius, radius), metal, new(Math.Max(2, radius * 0.3f), radius * 0.5f, 0, 0));
        Fill(Form.Oval(x - radius * 0.3f, y - radius * 0.35f, radius * 0.28f, radius * 0.24f), Palette.Fade(Palette.Cream, 0.8f));
    }

    /// <summary>
    /// Signs of our own, as x, y pairs from -1 to 1: a lopsided pod with shoots growing from it. They have no staves, arrows or crosses
    /// and no symmetry, so that none resembles a real letter or emblem.
    /// </summary>
    private static readonly (float[] Pod, float[][] Shoots)[] Runes =
    [
        ([-1, 0.5f, 0, 0.2f, 0.9f, 0.7f, -0.2f, 1], [[-0.5f, 0.3f, -0.9f, -0.3f], [0, 0.2f, -0.1f, -1], [0.4f, 0.3f, 0.6f, -0.4f, 1.1f, -0.5f]]),
        ([-0.2f, -1, 0.9f, -0.8f, 0.6f, -0.2f, -0.5f, -0.3f],
            [[-0.5f, -0.3f, -1, 0.3f], [0, -0.2f, -0.3f, 0.5f, 0.2f, 1], [0.6f, -0.2f, 0.9f, 0.4f]]),
        ([-1, -0.6f, -0.2f, -0.3f, -0.2f, 0.5f, -1, 0.4f], [[-0.3f, -0.3f, 0.4f, -1], [-0.1f, 0, 1, -0.3f], [-0.2f, 0.5f, 0.6f, 0.5f, 0.7f, 1]]),
        ([-0.7f, -0.1f, 0.4f, -0.4f, 0.7f, 0.2f, -0.2f, 0.4f],
            [[-0.5f, -0.2f, -0.9f, -0.9f], [0.1f, -0.4f, 0, -1], [0.2f, 0.4f, 0.3f, 0.9f, -0.9f, 0.9f]]),
        ([0.1f, 0.2f, 1, 0.3f, 0.8f, 1, 0, 0.9f], [[0.6f, 0.2f, 0.4f, -0.5f, -0.4f, -1], [0.4f, -0.4f, 1, -0.8f], [0, 0.5f, -0.7f, 0.4f, -1, -0.2f]]),
        ([-1, -0.9f, 0, -0.9f, 0, -0.2f, -0.9f, -0.2f],
            [[0, -0.6f, 1, -0.5f], [-0.3f, -0.2f, 0.3f, 0.4f, 0.1f, 1], [0.2f, 0.2f, 1, 0.1f], [-0.9f, 0.4f, -0.6f, 0.8f]]),
        ([0.2f, -0.5f, 1, -0.7f, 1, 0.4f, 0.3f, 0.3f], [[0.2f, -0.4f, -0.6f, -0.5f, -0.9f, -1], [0.2f, 0, -1, 0.2f], [0.4f, 0.4f, -0.3f, 1]]),
        ([-0.9f, 0.2f, -0.1f, 0.3f, 0, 1, -0.9f, 0.9f],
            [[-0.6f, 0.2f, -0.5f, -0.6f, 0.9f, -0.9f], [0, -0.8f, 0.2f, -0.2f], [0, 0.6f, 0.7f, 0.6f, 1, 0]])
    ];

    /// <summary>A made-up sign that glows when a light is given.</summary>
    public void Rune(float x, float y, float size, int kind, SKColor color, SKColor? light = null)
    {
        var (pod, shoots) = Runes[kind % Runes.Length];
        float[] Placed(float[] pairs) => [.. pairs.Select((value, i) => i % 2 == 0 ? x + value * size * 0.34f : y + value * size * 0.48f)];

        void Write(float width, SKColor ink)
        {
            foreach (float[] shoot in shoots)
                AddStroke(Form.Line(Placed(shoot)), width, 0.9f, 0.3f);
            FlushStrokes(ink);
            Contour(Form.Blob(Placed(pod)), width * 0.75f, ink);
        }

        if (light is { } glow)
            Write(size * 0.36f, Palette.Fade(glow, 0.4f));
        Write(size * 0.14f, color);
    }

    /// <summary>Strips wound slantwise round a bar that runs from y0 to y1 at x = 0 of the present pose.</summary>
    public void Wrapping(float y0, float y1, float halfWidth, Tone tone, float pitch, float line = 3)
    {
        var bar = Form.Box(-halfWidth, y0, halfWidth, y1, halfWidth * 0.35f);
        Paint(bar, tone, new(line, halfWidth * 0.75f, 0, 0));
        for (float y = y0 + pitch * 0.4f; y < y1 - pitch * 0.3f; y += pitch)
            AddStroke(Form.Line(-halfWidth, y + pitch * 0.5f, 0, y + pitch * 0.12f, halfWidth, y), line * 1.05f, 0.8f, 0.8f);
        FlushStrokes(Palette.Fade(LineColor, 0.85f));
        for (float y = y0 + pitch * 0.4f; y < y1 - pitch * 0.5f; y += pitch)
            AddStroke(Form.Line(-halfWidth * 0.75f, y + pitch * 0.72f, halfWidth * 0.1f, y + pitch * 0.4f), line * 1.1f, 0.3f, 0.2f);
        FlushStrokes(Palette.Fade(tone.Light, 0.7f));
    }

    /// <summary>A four-pointed twinkle.</summary>
    public void Spark(float x, float y, float size, SKColor color)
    {
        float t = size * 0.13f;
        Fill(Form.Poly(x, y - size, x + t, y - t, x + size * 0.72f, y, x + t, y + t, x, y + size, x - t, y + t, x - size * 0.72f, y, x - t, y - t),
            color);
    }

    /// <summary>Bites a piece out of what is painted so far, down to a transparent ground. In a scene nothing lies behind, so all stays.</summary>
    public void Cut(Form form)
    {
        if (IsScene)
            return;
        _fill.BlendMode = SKBlendMode.Clear;
        Fill(form, SKColors.Black);
        _fill.BlendMode = SKBlendMode.SrcOver;
    }
}
