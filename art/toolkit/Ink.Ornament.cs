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
            new(Math.Max(2.4f, r * 0.16f),
            r * 0.42f, 0, 0));
        Fill(Form.Poly(0, -0.78f * h, 0.38f * r, -0.3f * h, -0.1f * r, 0.15f * h, -0.58f * r, -0.05f * h, -0.55f * r, -0.4f * h),
            Palette.Fade(Palette.Cream, 0.5f));
        Fill(Form.Oval(-0.22f * r, -0.36f * h, 0.17f * r, 0.13f * h), Palette.Fade(SKColors.White, 0.95f));
    }

    /// <summary>A round-headed nail or rivet.</summary>
    public void Rivet(float x, float y, float radius, Tone metal)
    {
        Paint(Form.Oval(x, y, radius, radius), metal, new(Math.Max(2, radius * 0.3f), radius * 0.5f, 0, 0));
        Fill(Form.Oval(x - radius * 0.3f, y - radius * 0.35f, radius * 0.28f, radius * 0.24f), Palette.Fade(Palette.Cream, 0.8f));
    }

    /// <summary>Letters of an alphabet of our own, as strokes on a 3 x 3 grid of points numbered like a keypad from the top left.</summary>
    private static readonly string[] Runes =
        ["28 24 26", "28 57 59", "28 16 49", "24 26 48 86", "28 15 53", "34 46 67", "28 24 26 79", "28 42 26 48 86", "19 37 28",
        "28 34 67"];

    /// <summary>A made-up letter that glows when a light is given.</summary>
    public void Rune(float x, float y, float size, int kind, SKColor color, SKColor? light = null)
    {
        string[] strokes = Runes[kind % Runes.Length].Split(' ');
        for (int pass = light is null ? 1 : 0; pass < 2; pass++)
        {
            foreach (string stroke in strokes)
            {
                int a = stroke[0] - '1', b = stroke[1] - '1';
                AddStroke(Form.Line(x + (a % 3 - 1) * size * 0.3f, y + (a / 3 - 1) * size * 0.5f, x + (b % 3 - 1) * size * 0.3f,
                    y + (b / 3 - 1) * size * 0.5f),
                    size * (pass == 0 ? 0.42f : 0.16f), 1, 1);
            }
            FlushStrokes(pass == 0 ? Palette.Fade(light!.Value, 0.4f) : color);
        }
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

    /// <summary>Bites a piece out of what is painted so far; only for figures on a transparent ground.</summary>
    public void Cut(Form form)
    {
        _fill.BlendMode = SKBlendMode.Clear;
        Fill(form, SKColors.Black);
        _fill.BlendMode = SKBlendMode.SrcOver;
    }
}
