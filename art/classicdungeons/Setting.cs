using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.ClassicDungeons;

/// <summary>A place to fight in, 2560 x 1440: who stands there decides what it is for.</summary>
internal sealed record Setting(int Seed, SKColor Ambient, Action<Ink, LightMap> Paint)
{
    public const int Width = 2560, Height = 1440;

    public Picture Whole => Of(Width, Height);
    /// <summary>The same with an eighth more pixels, for a screen that shows it from nearer by.</summary>
    public Picture Near => Of(Width * 9 / 8, Height * 9 / 8);

    /// <summary>At half its size, with nothing painted outside of this part.</summary>
    public SKImage HalfOf(SKRect part)
    {
        var whole = Paint;
        return (this with
        {
            Paint = (ink, light) =>
            {
                ink.Canvas.ClipRect(SKRect.Inflate(part, 4, 4));
                whole(ink, light);
            }
        }).Whole.PaintAt(2);
    }

    private Picture Of(int width, int height) =>
        new(width, height, () => Studio.Background(width, height, Seed, Ambient, Paint)) { IsOpaque = true };

    /// <summary>A room of this kind with things in it.</summary>
    public static Setting Inside(int seed, SKColor ambient, Chamber chamber, Action<Ink> things, Action<LightMap> lamps) =>
        new(seed, ambient, (ink, light) =>
    {
        using (ink.Bent(chamber.Bend))
        {
            chamber.Paint(ink);
            things(ink);
        }
        chamber.Air(light);
        lamps(light);
    });

    /// <summary>
    /// A room with a corner, a passage and a dark foreground. The things are painted about the middle and moved aside with their lamps.
    /// </summary>
    public static Setting Vaulted(int seed, SKColor ambient, Interior interior, Action<Ink> things, Action<LightMap> lamps) =>
        new(seed, ambient, (ink, light) =>
    {
        using (ink.Bent(Interior.Bend))
        {
            interior.Paint(ink);
            // Statues and other finished pictures follow the canvas, not the pose.
            ink.Canvas.Translate(interior.Shift, 0);
            things(ink);
            ink.Canvas.Translate(-interior.Shift, 0);
            interior.PaintForeground(ink);
        }
        light.LookAt(-interior.Shift, 0);
        lamps(light);
        light.LookAt(interior.Shift, 0);
        interior.Air(light);
    });

    public static Setting Outside(int seed, Land land, Action<Ink> things, Action<LightMap>? lamps = null, bool rocky = false, float ground = 800,
        bool stage = true, Road? road = null) => new(seed, land.Ambient, (ink, light) =>
    {
        land.Country(ink, seed, rocky);
        land.Ground(ink, ground, !rocky);
        road?.Paint(ink, land);
        things(ink);
        if (stage && road == null)
            land.Foreground(ink, 1200, 940, 150);
        land.Verge(ink, !rocky);
        land.Air(light);
        lamps?.Invoke(light);
    });

    /// <summary>Lamps at places, with their glow.</summary>
    public static void Burn(LightMap light, SKColor colour, float radius, params ReadOnlySpan<(float X, float Y)> places)
    {
        foreach (var (x, y) in places)
        {
            light.Lamp(x, y, radius, colour, 0.8f);
            light.Haze(x, y, radius * 0.22f, Palette.Lit(colour, 1.4f), 0.35f);
        }
    }

    public static void Arch(Ink ink, float x, float foot, float width, float height, SKColor dark, Tone? stone = null)
    {
        float w = width / 2;
        if (stone is { } tone)
            ink.Paint(Form.Blob(x - w - 40, foot, x - w - 40, foot, x - w - 40, foot - height * 0.7f, x, foot - height - 50,
                x + w + 40, foot - height * 0.7f, x + w + 40, foot, x + w + 40, foot), tone, Large);
        ink.Paint(Form.Blob(x - w, foot, x - w, foot, x - w, foot - height * 0.66f, x, foot - height, x + w, foot - height * 0.66f, x + w, foot,
            x + w, foot), dark, Large);
    }

    /// <summary>A building seen over its corner: the front, and a side in the shade that runs into the depth.</summary>
    /// <param name="side">How wide that side looks; less than 0 for one at the left.</param>
    public static void Block(Ink ink, float left, float right, float top, float foot, float side, Tone stone, Bond bond, float course)
    {
        const float horizon = 640, shrink = 0.84f;
        float corner = side > 0 ? right : left;
        CutStone.Lay(ink, new(new(corner, top), new(corner + side, float.Lerp(horizon, top, shrink)),
            new(corner + side, float.Lerp(horizon, foot, shrink)), new(corner, foot)), stone.Darker(0.6f), bond, course);
        CutStone.Lay(ink, new(new(left, top), new(right, top), new(right, foot), new(left, foot)), stone, bond, course);
    }

    /// <summary>An opening with a round head of wedge-shaped stones.</summary>
    public static void Gate(Ink ink, float x, float foot, float half, float height, SKColor inside, Tone stone)
    {
        float spring = foot - height + half, jamb = half * 0.3f + 6;
        ink.Paint(CutStone.Opening(x, foot, half, height), inside, Large);
        foreach (float left in new[] { x - half - jamb, x + half })
            CutStone.Lay(ink, new(new(left, spring), new(left + jamb, spring), new(left + jamb, foot), new(left, foot)), stone,
                Bond.Ashlar, jamb * 1.4f);
        CutStone.Arch(ink, x, spring, half, jamb, stone);
    }

    /// <summary>A throne with spikes wherever one would lean or sit, round the middle of its foot.</summary>
    public static void SpikedChair(Ink ink, Tone cushion, Tone frame)
    {
        foreach (int side in Sides)
        {
            ink.Metal(Form.Box(side * 116 - 16, -400, side * 116 + 16, -100, 6), frame, Medium);
            ink.Rivet(side * 116, -416, 26, frame);
        }
        ink.Metal(Form.Poly(-104, -120, -104, -380, -52, -410, 0, -470, 52, -410, 104, -380, 104, -120), frame, Large);
        ink.Paint(CutStone.Opening(0, -130, 76, 260), cushion, Large);
        ink.Metal(Form.Box(-130, -96, 130, 0, 8), frame, Large);
        ink.Paint(Form.Box(-124, -146, 124, -86, 24), cushion, Large);
        foreach (int side in Sides)
            ink.Metal(Form.Box(side * 144 - 24, -210, side * 144 + 24, 0, 18), frame, Large);
        foreach (var (x, y) in new[] { (-30f, -300f), (32f, -270f), (-20f, -220f), (-74f, -124f), (0f, -116f), (72f, -124f) })
            ink.Metal(Form.Poly(x - 14, y, x, y - 58, x + 14, y), Palette.Silver, Fine);
    }

    public static void Skull(Ink ink, float x, float y, float size)
    {
        using var _ = ink.Posed(x, y, 0, size / 100);
        ink.Paint(Form.Blob(-44, -34, -36, -78, 0, -94, 36, -78, 44, -34, 24, -16, 22, 0, 22, 0, -22, 0, -22, 0, -24, -16), Palette.Bone, Medium);
        foreach (int s in Sides)
            ink.Fill(Form.Oval(s * 18, -44, 11, 13), Palette.Ink);
        ink.Fill(Form.Poly(0, -30, 6, -20, -6, -20), Palette.Ink);
        for (int i = -1; i <= 1; i++)
            ink.Stroke(Form.Line(i * 10, -12, i * 10, -2), 3.4f, null, 1, 1);
    }

    public static void Coffin(Ink ink, float x, float y, float size, bool open)
    {
        ink.CastShadow(x, y, size * 0.3f, size * 0.06f, 0.6f);
        var box = Form.Poly(x - size * 0.15f, y - size, x + size * 0.15f, y - size, x + size * 0.26f, y - size * 0.7f, x + size * 0.16f, y,
            x - size * 0.16f, y, x - size * 0.26f, y - size * 0.7f);
        ink.Paint(box, open ? Palette.Hex(0x34222A) : Palette.Hex(0x7A5038), Large);
        ink.Contour(box.Scale(0.86f, 0.92f, x, y - size / 2), 6, Palette.Fade(Palette.Brass, 0.9f));
        if (!open)
        {
            GameIcon.On(ink, Sign.Raid, x, y - size * 0.66f, size * 0.24f);
            return;
        }
        foreach (int s in Sides)
            ink.Fill(Form.Oval(x + s * size * 0.06f, y - size * 0.72f, 11, 9), Palette.Candle);
    }

    public static void Crystal(Ink ink, float x, float y, float size, SKColor colour)
    {
        ink.CastShadow(x + size * 0.1f, y, size * 0.6f, size * 0.08f);
        using (ink.Within(Form.Box(x - size * 1.2f, y - size * 1.2f, x + size * 1.2f, y)))
            foreach (int i in new[] { 0, 4, 1, 3, 2 })
                Shard(ink, x + (i - 2) * size * 0.13f, y + size * 0.04f, size * (1 - MathF.Abs(i - 2) * 0.2f), size * 0.13f, (i - 2) * 20, colour);
        // Broken pieces lie round its foot.
        foreach (var (aside, height, degrees) in new[] { (-0.42f, 0.26f, -34f), (0.3f, 0.3f, 18f), (-0.12f, 0.2f, -8f), (0.52f, 0.18f, 52f) })
            Shard(ink, x + aside * size, y + size * 0.03f, size * height, size * 0.07f, degrees, Palette.Shade(colour, 0.2f));
    }

    private static void Shard(Ink ink, float x, float y, float height, float half, float degrees, SKColor colour)
    {
        using var _ = ink.Posed(x, y, degrees);
        ink.Paint(Form.Poly(-half * 0.8f, 0, -half, -height * 0.74f, 0, -height, half, -height * 0.74f, half * 0.8f, 0), colour, Medium);
        ink.Fill(Form.Poly(-half * 0.8f, 0, -half, -height * 0.74f, 0, -height, -half * 0.15f, -height * 0.7f, 0, 0),
            Palette.Fade(SKColors.White, 0.32f));
    }

    /// <summary>A heap of gold with what heroes left behind.</summary>
    public static void Hoard(Ink ink, float x, float y, float width)
    {
        float h = width * 0.3f;
        ink.Paint(Form.Blob(x - width / 2, y, x - width / 2, y, x - width * 0.2f, y - h * 0.8f, x + width * 0.04f, y - h,
            x + width * 0.26f, y - h * 0.6f, x + width / 2, y, x + width / 2, y), Palette.Gold, Large);
        for (int i = 0; i < width / 12; i++)
        {
            float u = ink.Dice.Around(0, 0.9f), v = ink.Dice.Unit() * (1 - MathF.Abs(u));
            ink.Paint(Form.Oval(x + u * width * 0.48f, y - v * h * 0.9f, 17, 9),
                ink.Dice.Chance(0.7f) ? Palette.Hex(0xF6CE58) : Palette.Silver, Fine);
        }
        for (int i = 0; i < 4; i++)
            ink.Gem(x - width * 0.3f + i * width * 0.2f, y - h * (0.3f + i % 2 * 0.3f), 20,
                new[] { Palette.Brick, Palette.Arcane, Palette.Leaf, Palette.Witch }[i], 1.1f, i * 20);
        using (ink.Within(Form.Box(x - width, y - h * 3, x + width, y - h * 0.6f)))
        using (ink.Posed(x + width * 0.1f, y - h * 1.15f, 190))
            WeaponIcon.InHand(ink, WeaponKind.Sword, 52, MathF.Min(0.8f, width * 0.0013f));
    }

    public static void Web(Ink ink, float x, float y, float size, int side)
    {
        for (int i = 0; i < 5; i++)
        {
            var (s, c) = MathF.SinCos(i * 0.39f);
            ink.AddStroke(Form.Line(x, y, x + side * c * size, y + s * size), 4, 1, 0.6f);
        }
        for (int ring = 1; ring < 5; ring++)
            for (int i = 0; i < 4; i++)
            {
                var (s, c) = MathF.SinCos(i * 0.39f);
                var (s2, c2) = MathF.SinCos((i + 1) * 0.39f);
                float r = size * ring * 0.22f;
                ink.AddStroke(Form.Line(x + side * c * r, y + s * r, x + side * (c + c2) * r * 0.46f, y + (s + s2) * r * 0.46f, x + side * c2 * r,
                    y + s2 * r), 3.4f, 1, 1);
            }
        ink.FlushStrokes(Palette.Fade(Palette.Cream, 0.55f));
    }

    /// <summary>A monster that watches from the back, as a picture of its own.</summary>
    public static void Statue(Ink ink, int monster, float x, float y, int size, SKColor stone)
    {
        using var figure = Bestiary.Render(monster, size);
        float r = stone.Red / 255f * 0.45f, g = stone.Green / 255f * 0.45f, b = stone.Blue / 255f * 0.45f;
        using var grey = SKColorFilter.CreateColorMatrix([0.2f, 0.3f, 0.1f, 0, r, 0.2f, 0.3f, 0.1f, 0, g, 0.2f, 0.3f, 0.1f, 0, b, 0, 0, 0, 1, 0]);
        using var paint = new SKPaint { ColorFilter = grey };
        ink.Canvas.DrawImage(figure, x - size / 2f, y - size * 0.92f, ink.Sampling, paint);
    }
}
