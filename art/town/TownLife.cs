namespace VantorGames.Art.Town;

/// <summary>What moves in the town, as short sequences: "flag_1/0", "flag_1/1" and so on. Each frame knows its place in the scene.</summary>
internal static class TownLife
{
    private sealed record Sequence(SKRectI Area, int Frames, Action<Ink, int> Paint);

    private static readonly Dictionary<string, Sequence> Sequences = new()
    {
        ["guard_1_idle"] = Guard(1118, 1036, 1, "stand", "breathe"), ["guard_1_reaction"] = Guard(1118, 1036, 1, "cheer", "stand", "cheer", "stand"),
        ["guard_2_idle_day"] = Guard(1434, 1014, 2, "stand", "breathe"),
        ["guard_2_reaction_day"] = Guard(1434, 1014, 2, "hurt", "ready", "ready2", "stand"),
        ["guard_2_idle_night"] = Guard(1434, 1014, 2, "breathe", "stand"),
        ["guard_2_reaction_night"] = Guard(1434, 1014, 2, "dodge", "hurt", "ready", "stand"),
        ["guard_3_idle"] = Guard(1862, 1092, 3, "stand", "breathe"), ["guard_3_reaction"] = Guard(1862, 1092, 3, "ready", "windup", "ready", "stand"),
        ["flag_1"] = new(new(740, 170, 830, 270), 8, (ink, frame) => Waving(ink, 758, 262, 46, Palette.Brick, frame)),
        ["flag_2"] = new(new(530, 190, 610, 290), 8, (ink, frame) => Waving(ink, 544, 284, 46, Palette.Ochre, frame)),
        ["chimney_smoke"] = new(new(1270, 340, 1490, 620), 12, Smoke),
        ["blacksmith_fire"] = new(new(1240, 760, 1350, 860), 8, Forge),
        ["yellow_portal_frame"] = new(SKRectI.Create(TownScene.PortalX - 80, TownScene.PortalY - 240, 160, 228), 8,
            (ink, frame) => Street.Swirl(ink, frame * MathF.Tau / 8)),
        ["floating_gems"] = new(new(690, 1210, 880, 1370), 1, Gems),
        ["guard_fire"] = new(new(1884, 962, 1974, 1078), 8, Brazier)
    };

    public static IEnumerable<string> Names =>
        Sequences.SelectMany(part => part.Value.Frames == 1 ? [part.Key] : Enumerable.Range(0, part.Value.Frames).Select(i => $"{part.Key}/{i}"));

    public static Picture? Find(string name)
    {
        string[] parts = name.Split('/');
        if (!Sequences.TryGetValue(parts[0], out var sequence))
            return null;
        int frame = parts.Length > 1 && int.TryParse(parts[1], out int number) ? number : 0;
        return Picture.Part(sequence.Area, TownScene.Width, TownScene.Height,
            () => Studio.Layer(sequence.Area, 5, Palette.Hex(0x8A8276), ink => sequence.Paint(ink, frame),
                light => light.Lamp(1280, 400, 2000, Palette.Hex(0xB89A68), 0.3f)));
    }

    private static Sequence Guard(int x, int y, int number, params string[] poses) => new(new(x - 100, y - 140, x + 100, y + 14), poses.Length,
        (ink, frame) => HeroFigure.Place(ink.Canvas, Cast.Guard(number), HeroPose.Of(poses[frame % poses.Length]), x, y, number == 3 ? 150 : 124,
            number != 2, hand => WeaponIcon.InHand(hand, WeaponKind.Axe, 24, 0.9f)));

    private static void Waving(Ink ink, float x, float y, float size, Tone cloth, int frame)
    {
        float phase = frame * MathF.Tau / 8;
        ink.Stroke(Form.Line(x, y, x, y - size * 1.6f), 6, null, 1, 1);
        var (upper, lower) = (new List<float> { x + 2, y - size * 1.52f, x + 2, y - size * 1.52f }, new List<float>
        {
            x + 2, y - size * 0.94f, x + 2, y - size * 0.94f
        });
        for (int i = 1; i <= 4; i++)
        {
            float dx = i / 4f * size * 1.1f, dy = MathF.Sin(phase - i * 1.2f) * size * 0.035f * i;
            upper.AddRange([x + dx, y - size * (1.5f - i * 0.01f) + dy]);
            lower.InsertRange(0, [x + dx, y - size * (0.96f + i * 0.02f) + dy]);
        }
        ink.Paint(Form.Blob([.. upper, upper[^2], upper[^1], .. lower[..2], .. lower]), cloth, new(4.4f, 8, 3, 0));
    }

    /// <summary>Puffs that are one plume, and thin out as they rise.</summary>
    private static void Smoke(Ink ink, int frame)
    {
        const float Foot = 594, Rise = 190;
        using var plume = new SKAutoCanvasRestore(ink.Canvas, doSave: false);
        ink.Canvas.SaveLayer();
        for (int i = 0; i < 5; i++)
        {
            float t = (i + frame / 12f) / 5, r = 12 * Math.Min(1, t * 8) + 34 * t;
            // The wind keeps it off the door of the hall behind.
            ink.Fill(Form.Oval(1296 + 120 * MathF.Sqrt(t) + 5 * MathF.Sin(t * 9), Foot - Rise * t, r, r * 0.8f).Tufts(i + 3, 22, 6, round: true),
                Palette.Hex(0xEAE0D0));
        }
        using var thinner = SKShader.CreateLinearGradient(new(0, Foot), new(0, Foot - Rise),
            [Palette.Fade(SKColors.White, 0.7f), SKColors.Transparent], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = thinner, BlendMode = SKBlendMode.DstIn };
        ink.Canvas.DrawPaint(paint);
    }

    private static void Forge(Ink ink, int frame)
    {
        float flicker = MathF.Sin(frame * MathF.Tau / 8), lean = MathF.Sin(frame * MathF.Tau / 4);
        using (ink.Bent(p => new(p.X + lean * (838 - p.Y) * 0.08f, p.Y)))
            ink.Flames(1292, 838, 44 + 3 * lean, 50 + 7 * flicker);
    }

    private static void Brazier(Ink ink, int frame)
    {
        const float X = 1930, Y = 1066;
        float flicker = MathF.Sin(frame * MathF.Tau / 8), lean = MathF.Sin(frame * MathF.Tau / 4);
        foreach (int side in Sides)
            ink.Stroke(Form.Line(X + side * 6, Y - 30, X + side * 20, Y), 6, null, 1, 1);
        using (ink.Bent(p => new(p.X + lean * (Y - 40 - p.Y) * 0.08f, p.Y)))
            ink.Flames(X, Y - 38, 42, 50 + 6 * flicker);
        ink.Paint(Form.Poly(X - 26, Y - 46, X + 26, Y - 46, X + 15, Y - 24, X - 15, Y - 24), Palette.Iron, new(4, 6, 2, 0));
    }

    private static void Gems(Ink ink, int frame)
    {
        using var _ = ink.Posed(-1270, -12);
        foreach (var (x, y, r, c) in new[]
        {
            (2014f, 1322f, 22f, Palette.Witch), (2058f, 1280f, 30f, Palette.Arcane), (2098f, 1328f, 20f, Palette.Witch),
            (2052f, 1348f, 15f, Palette.Fel)
        })
            ink.Gem(x, y, r, c, 1.4f, x % 40 - 20);
        foreach (var (x, y) in new[] { (1992f, 1262f), (2116f, 1266f), (2082f, 1240f) })
            ink.Spark(x, y, 15, Palette.Hex(0xF6DCFF));
    }
}
