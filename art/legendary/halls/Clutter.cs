/*
 * Draws small props and drifting particles straight onto the Ink it is given. Props build up from
 * the floor at y 0 into negative y, and what lies behind is painted first, so the order of calls
 * is also the order of depth. The particles share one signature, a variant number and a glow
 * colour, so a caller can swap one for another.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>What stands about on the floors and drifts through their air. Things stand on 0, 0 and are about 200 high; motes fill 64.</summary>
internal static class Clutter
{
    private static readonly SKColor[] Colours = [Palette.Rose, Palette.Candle, Palette.Arcane];

    public static void Cookies(Ink ink)
    {
        // The lowest cookie comes first, so each next one, 36 higher and 7 smaller in radius,
        // overlaps it: i = 3 sits at 12, -132 with radius 71.
        for (int i = 0; i < 4; i++)
        {
            var cookie = Form.Oval(i % 2 * 12, -24 - i * 36, 92 - i * 7, 27).Wobble(i, 3, 18);
            ink.Paint(cookie, Palette.Hex(0xC8904C), Medium);
            ink.Spots(cookie, 6, 9, Palette.Bog);
        }
    }

    public static void Cane(Ink ink)
    {
        var line = Form.Line(0, 0, 0, -170, 14, -236, 66, -244, 86, -190);
        var cane = Form.Ribbon(line, _ => 17);
        ink.Paint(cane, Palette.Cream, Medium);
        using (ink.Within(cane))
            for (int i = 0; i < 9; i++)
            {
                var (point, angle) = line.Along((i + 0.4f) / 9);
                using (ink.Posed(point.X, point.Y, angle + 24))
                    ink.Fill(Form.Box(-9, -24, 9, 24), Palette.Brick);
            }
        // The stripes cover the inner part of the outline, so it is drawn again once the clip has
        // ended.
        ink.Contour(cane, 5);
    }

    public static void Lollipop(Ink ink)
    {
        ink.Paint(Form.Box(-6, -130, 6, 0), Palette.Linen, Fine);
        ink.Paint(Form.Oval(0, -176, 66, 66), Palette.Cream, Medium);
        // Twenty-four points wind outwards by 0.7 radians and 2.5 units each. The last, at radius
        // 57.5 after about two and a half turns, still lies inside the disc's 66.
        ink.Stroke(Form.Line([.. Enumerable.Range(0, 24)
            .SelectMany(i => new[] { MathF.Cos(i * 0.7f) * i * 2.5f, MathF.Sin(i * 0.7f) * i * 2.5f - 176 })]),
            13, Palette.Hex(0xD8507C), 0.6f, 0.8f);
    }

    public static void Gumdrops(Ink ink)
    {
        // Scaling is about the foot at y 0, so each size stays on the floor.
        foreach (var (x, size, colour) in new[] { (-10f, 1.3f, Palette.Brick), (-66, 0.8f, Palette.Leaf), (62, 0.9f, Palette.Ochre) })
            using (ink.Posed(x, 0, 0, size))
            {
                var drop = Form.Blob(-50, 0, -50, 0, -38, -70, 0, -100, 38, -70, 50, 0, 50, 0);
                ink.Paint(drop, colour, Medium);
                ink.Spots(drop, 14, 4, Palette.Cream);
            }
    }

    public static void HatPile(Ink ink)
    {
        foreach (var (y, lean, hat) in new (float, float, Action<Ink>)[] { (-8, 0, Hats.TopHat), (-84, -9, Hats.Bowler), (-136, 10, Hats.Fez) })
            using (ink.Posed(0, y, lean))
                hat(ink);
    }

    /// <summary>A plant that has been left alone for too long.</summary>
    public static void Snapper(Ink ink)
    {
        ink.Limb(Palette.Leaf, 10, 8, 0, 0, -60, 24, -120, 0, -180);
        ink.Paint(Form.Blob(8, -84, 8, -84, -40, -130, -84, -110, -84, -110, -40, -86), Palette.Leaf, Medium);
        ink.Paint(Form.Oval(-6, -196, 58, 46), Palette.Hex(0xB8487C), Medium);
        ink.Maw(Form.Blob(-56, -206, -56, -206, 34, -204, 34, -204, 6, -170, -36, -174), 4, 3, 14, 4);
        // The pot comes last because it hides the foot of the stem, which starts at y 0.
        ink.Paint(Form.Poly(-52, -66, 52, -66, 38, 0, -38, 0), Palette.Clay, Medium);
    }

    public static void Crumb(Ink ink, int kind, SKColor glow) =>
        ink.Fill(Form.Oval(32, 32, 6 + kind, 5).Wobble(kind, 2, 6), Palette.Fade(Palette.Lit(glow), 0.7f));

    public static void Twinkle(Ink ink, int kind, SKColor glow)
    {
        ink.Glow(32, 32, 30, glow, 0.5f);
        ink.Spark(32, 32, 12 + kind * 4, Palette.Lit(glow, 1.5f));
    }

    public static void Drop(Ink ink, int kind, SKColor glow) =>
        ink.Fill(Form.Blob(32, 6 + kind * 4, 32, 6 + kind * 4, 40, 46, 32, 56, 24, 46), Palette.Fade(Palette.Lit(glow), 0.8f));

    public static void Page(Ink ink, int kind, SKColor _) =>
        ink.Sheet(new(new(12, 8 + kind * 3), new(50, 6), new(54, 56), new(14, 58)), 4, new(2, 0, 0, 0));

    public static void Leaf(Ink ink, int kind, SKColor glow) =>
        ink.Paint(Form.Blob(8, 40, 8, 40, 28, 18, 56, 22, 56, 22, 38, 44), kind == 0 ? glow : Palette.Leaf, new(2, 4, 0, 0));

    /// <summary>
    /// The table holds three colours, so a kind outside 0 to 2 throws.
    /// </summary>
    public static void Confetti(Ink ink, int kind, SKColor _) => ink.Fill(Form.Poly(20, 22, 44, 18, 42, 36, 22, 42), Colours[kind]);
}
