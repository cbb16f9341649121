namespace VantorGames.Art.Tokens;

/// <summary>What some flags bear and what takes more than a few shapes.</summary>
internal static class Emblems
{
    /// <summary>
    /// Two halves of a circle that reach into each other along the flag's diagonal, and the signs of heaven, water, fire and earth around them.
    /// </summary>
    public static void Taeguk(Ink ink, float x, float y, SKColor red, SKColor blue)
    {
        const float Radius = 20, Tilt = 33.7f, Distance = 39;
        ink.Fill(Form.Oval(x, y, Radius - 0.3f, Radius - 0.3f), blue);
        var edge = Arc(0, 0, Radius, 180, 360).Concat(Arc(Radius / 2, 0, Radius / 2, 360, 180)).Concat(Arc(-Radius / 2, 0, Radius / 2, 0, 180));
        ink.Fill(Form.Of([.. edge], true).Turn(Tilt, 0, 0).Move(x, y), red);
        foreach (var (angle, broken) in new[] { (180 + Tilt, "---"), (-Tilt, ":-:"), (180 - Tilt, "-:-"), (Tilt, ":::") })
            for (int i = 0; i < 3; i++)
            {
                float across = Distance + (i - 1) * 5.8f;
                foreach (var (from, to) in broken[i] == '-' ? new[] { (-10f, 10f) } : [(-10f, -1.6f), (1.6f, 10f)])
                    ink.Fill(Form.Box(across - 1.9f, from, across + 1.9f, to).Turn(angle, 0, 0).Move(x, y), Palette.Ink);
            }
    }

    private static IEnumerable<SKPoint> Arc(float x, float y, float radius, float from, float to)
    {
        for (int i = 0; i <= 24; i++)
        {
            var (s, c) = MathF.SinCos((from + (to - from) * i / 24) * MathF.PI / 180);
            yield return new(x + c * radius, y + s * radius);
        }
    }

    /// <summary>A palm above two crossed swords.</summary>
    public static void Palm(Ink ink, SKColor colour)
    {
        ink.Fill(Form.Poly(58.4f, 24, 61.6f, 24, 63, 47, 57, 47), colour);
        foreach (int s in Sides)
        {
            foreach (var (dx, dy, lift) in new[] { (7f, -13f, -8f), (17f, -5f, -9f), (20f, 6f, -5f), (12f, 13f, 0f) })
                ink.Fill(Form.Ribbon(Form.Line(60, 24, 60 + s * dx * 0.55f, 24 + dy * 0.5f + lift * 0.5f, 60 + s * dx, 24 + dy),
                    t => 0.7f + 2.4f * MathF.Sin(t * MathF.PI)), colour);
            ink.Fill(Form.Ribbon(Form.Line(60 - s * 26, 68, 60, 62, 60 + s * 20, 53, 60 + s * 32, 42), t => 2.3f * MathF.Sqrt(1.02f - t)), colour);
            ink.Fill(Form.Ribbon(Form.Line(60 - s * 21, 61, 60 - s * 19, 72), _ => 1.3f), colour);
            ink.Fill(Form.Oval(60 - s * 27, 68.5f, 2.8f, 2.8f), colour);
        }
    }
}
