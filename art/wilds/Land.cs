namespace VantorGames.Art.Wilds;

/// <summary>The colours of a landscape and the light in it.</summary>
internal sealed record Land(Sky Sky, SKColor Far, SKColor Near, SKColor Path)
{
    public SKColor Ambient { get; init; } = Palette.Hex(0x867C74);
    public SKColor Light { get; init; } = Palette.Hex(0xB08C60);
    public SKColor Leaf { get; init; } = Palette.Hex(0x5E8246);
    public float Horizon { get; init; } = 640;
    public bool Snow { get; init; }

    private static readonly Finish Medium = new(5, 10, 3, 0), Fine = new(3.6f, 6, 2, 0);

    public Tone Between(float near) => Palette.Mix(Far, Near, near);

    /// <summary>Sky and hills, then the ground on which things happen: an open stage in front, so that people can stand there.</summary>
    public void Country(Ink ink, int seed, bool rocky = false, int clouds = 6)
    {
        Sky.Paint(ink, Horizon, clouds);
        Sky.Ridge(ink, Horizon - 130, 66, Between(0), seed, 1100, rocky: true);
        Sky.Ridge(ink, Horizon - 56, 50, Between(0.34f), seed + 3, 1100, rocky: rocky);
        Sky.Ridge(ink, Horizon + 24, 34, Between(0.66f), seed + 7, 1100);
    }

    public void Ground(Ink ink, float top = 800, bool grass = true)
    {
        Tone near = Near;
        ink.Paint(Form.Blob(-30, 1470, -30, 1470, -30, top, -30, top, 500, top - 16, 1280, top - 4, 2000, top - 18, 2590, top, 2590, top, 2590, 1470, 2590, 1470), near, new(4, 0, 5, 0));
        for (int i = 0; i < 30; i++)
            ink.Fill(Form.Oval(ink.Dice.Range(0, 2560), ink.Dice.Range(top + 20, 1420), ink.Dice.Range(60, 220), ink.Dice.Range(12, 34)).Tufts(i, 46, 7, round: true), Palette.Fade(ink.Dice.Chance(0.5f) ? near.Light : near.Dark, 0.26f));
        if (grass && !Snow) Plants.Meadow(ink, new(20, top + 20, 2540, 1430), 90, near, 20);
    }

    /// <summary>Trodden earth in the middle of the picture.</summary>
    public void Stage(Ink ink, float y = 1130, float radiusX = 980, float radiusY = 186)
    {
        Tone path = Path;
        int seed = ink.Dice.Whole(0, 99);
        var stage = Form.Oval(1280 + ink.Dice.Around(0, 60), y, radiusX, radiusY).Wobble(seed, 34, 210).Wobble(seed + 1, 9, 60);
        ink.Paint(stage, path, new(4, 0, 6, 0));
        using (ink.Within(stage))
        {
            for (int i = 0; i < 70; i++)
            {
                float px = ink.Dice.Range(280, 2280), py = ink.Dice.Range(y - radiusY, y + radiusY), r = ink.Dice.Range(8, 24);
                ink.Fill(Form.Oval(px, py, r * 1.5f, r * 0.5f), Palette.Fade(ink.Dice.Chance(0.6f) ? path.Dark : path.Light, 0.3f));
            }
            ink.Cuts(new(420, y - radiusY, 2140, y + radiusY), 22, 44, Palette.Fade(path.Dark, 0.35f));
        }
    }

    /// <summary>A road from the lower edge to a far point.</summary>
    public void Road(Ink ink, float x, float y)
    {
        Tone path = Path;
        ink.Paint(Form.Blob(700, 1470, 700, 1470, 900, 1240, 1240, 1080, 1330, 960, x - 60, 860, x - 16, y, x - 16, y, x + 14, y, x + 14, y, x + 60, 850, 1560, 940, 1700, 1100, 1900, 1280, 2060, 1470, 2060, 1470), path, new(4, 0, 5, 0));
        for (int i = 0; i < 40; i++) { float t = ink.Dice.Unit(), py = 900 + t * 540, px = 1380 + ink.Dice.Around(0, 160 + t * 340); ink.Fill(Form.Oval(px, py, 10 + 14 * t, 4 + 6 * t), Palette.Fade(path.Dark, 0.35f)); }
    }

    /// <summary>Trees in a row behind the stage.</summary>
    public void Trees(Ink ink, float y, ReadOnlySpan<(float X, float Size, TreeKind Kind)> trees, float haze = 0.12f)
    {
        foreach (var (x, size, kind) in trees) Plants.Tree(ink, x, y + size * 0.05f, size, Leaf, kind, haze, Snow);
    }

    /// <summary>Large dark plants at the lower corners: they give depth and carry no detail.</summary>
    public void Verge(Ink ink, bool leaves = true)
    {
        Tone dark = Palette.Shade(leaves ? Leaf : Near, 0.75f);
        foreach (var (x, s) in new[] { (60f, 300f), (300f, 210f), (2270f, 220f), (2510f, 310f) })
            if (leaves) Plants.Bush(ink, x, 1480, s, dark.Base, Snow); else Rock(ink, x, 1480, s, dark);
        foreach (float x in new[] { 420f, 520f, 2080f, 2170f })
            for (int i = -3; i <= 3; i++) ink.Paint(Form.Ribbon(Form.Line(x + i * 6, 1460, x + i * 20, 1390, x + i * 40, 1348 + MathF.Abs(i) * 14), t => 9 * (1 - t)), dark.Lighter(0.12f), Fine);
    }

    public void Air(LightMap light, float dark = 0.55f)
    {
        if (Sky.Sun is { } sun) { light.Lamp(sun.X, sun.Y, 1500, Light, 0.6f); light.Haze(sun.X, sun.Y, 560, Sky.SunColor, 0.16f); }
        else light.Lamp(1280, 300, 1700, Light, 0.5f);
        light.Lamp(1280, 1110, 1050, Light, 0.42f, 0.5f);
        light.Gloom(60, 1480, 900, dark); light.Gloom(2500, 1480, 900, dark); light.Gloom(1280, 1600, 1500, 0.4f, 0.3f);
    }

    public static void Rock(Ink ink, float x, float y, float size, Tone stone, bool snow = false)
    {
        ink.CastShadow(x + size * 0.1f, y, size * 0.6f, size * 0.1f, 0.4f);
        float a = ink.Dice.Range(0.5f, 0.8f), b = ink.Dice.Range(0.6f, 0.95f);
        var rock = Form.Blob(x - size * 0.55f, y, x - size * 0.55f, y, x - size * 0.5f, y - size * 0.3f, x - size * 0.3f, y - size * a, x - size * 0.3f, y - size * a, x + size * 0.06f, y - size * b, x + size * 0.06f, y - size * b, x + size * 0.4f, y - size * 0.5f,
            x + size * 0.4f, y - size * 0.5f, x + size * 0.58f, y, x + size * 0.58f, y);
        ink.Paint(rock, stone, size > 160 ? new(6, 22, 6, 0.5f) : Medium);
        ink.Fill(Form.Poly(x + size * 0.06f, y - size * b, x + size * 0.4f, y - size * 0.5f, x + size * 0.56f, y - 4, x + size * 0.14f, y - 4, x - size * 0.04f, y - size * 0.4f), Palette.Fade(stone.Dark, 0.4f));
        ink.Stroke(Form.Line(x - size * 0.26f, y - size * a * 0.8f, x - size * 0.16f, y - size * 0.4f, x - size * 0.24f, y - size * 0.16f), Math.Max(3, size * 0.02f), Palette.Fade(stone.Dark, 0.8f));
        if (snow) ink.Paint(Form.Blob(x - size * 0.36f, y - size * a * 0.86f, x - size * 0.28f, y - size * a - 6, x + size * 0.06f, y - size * b - 8, x + size * 0.4f, y - size * 0.5f, x + size * 0.1f, y - size * b * 0.76f, x - size * 0.14f, y - size * a * 0.74f), House.Snowy, Fine);
    }

    /// <summary>A wall of rock with planes, ledges and moss.</summary>
    public static void Crag(Ink ink, Form outline, Tone stone, Tone? moss = null, float size = 1)
    {
        ink.Paint(outline, stone, new(7, 40, 8, 0.4f));
        SKRect b = outline.Bounds;
        using (ink.Within(outline))
        {
            for (float x = b.Left - 40; x < b.Right; x += 150 * size * ink.Dice.Range(0.7f, 1.4f))
            {
                float w = 120 * size * ink.Dice.Range(0.6f, 1.3f), lean = ink.Dice.Around(0, 60 * size), y = b.Top + (b.Height * ink.Dice.Range(0, 0.4f));
                for (int i = 0; i < 5; i++)
                {
                    float h = b.Height * ink.Dice.Range(0.14f, 0.3f);
                    bool lit = ink.Dice.Chance(0.42f);
                    var plane = Form.Poly(x, y, x + w, y - 14 * size, x + w + lean * 0.4f, y + h * 0.86f, x + w * 0.42f, y + h, x - w * 0.1f, y + h * 0.7f);
                    ink.Fill(plane, Palette.Fade(lit ? stone.Light : stone.Dark, lit ? 0.5f : 0.34f));
                    if (lit) ink.AddStroke(Form.Line(x, y, x + w * 0.5f, y - 9 * size, x + w, y - 14 * size), 6 * size);
                    else ink.AddStroke(Form.Line(x + w, y - 10 * size, x + w + lean * 0.4f, y + h * 0.86f, x + w * 0.42f, y + h), 6 * size);
                    y += h * ink.Dice.Range(0.8f, 1.3f);
                    x += lean * 0.3f;
                }
            }
            ink.FlushStrokes(Palette.Fade(Palette.Mix(stone.Dark, Palette.Ink, 0.5f), 0.7f));
            if (moss is { } green)
                for (int i = 0; i < 9; i++)
                {
                    float x = ink.Dice.Range(b.Left, b.Right), y = ink.Dice.Range(b.Top + 40, b.Bottom), r = ink.Dice.Range(26, 70) * size;
                    ink.Fill(Form.Oval(x, y, r * 1.4f, r * 0.5f).Tufts(i, 26 * size, 7 * size, round: true), Palette.Fade(green.Base, 0.75f));
                }
        }
        ink.Contour(outline, 7);
    }

    /// <summary>Water between two heights; far edge first.</summary>
    public static void Water(Ink ink, float top, float bottom, Tone water, float left = -30, float right = 2590)
    {
        ink.Fill(Form.Box(left, top, right, bottom), water.Light, water.Base, new(0, top), new(0, bottom));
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
        for (float x = x0; x <= x1; x += height * 1.5f) ink.Paint(Form.Box(x - height * 0.07f, y - height, x + height * 0.07f, y + 4, 2).Turn(ink.Dice.Around(0, 4), x, y), wood, Fine);
        foreach (float v in new[] { 0.34f, 0.74f }) ink.Paint(Form.Ribbon(Form.Line(x0 - 10, y - height * v, (x0 + x1) / 2, y - height * v + 7, x1 + 10, y - height * v - 3), _ => height * 0.06f), wood.Lighter(0.12f), Fine);
    }
}
