/*
 * Paints the title board, two crossed weapons behind two planks with lettering, and in winter snow
 * and icicles on top. Of passes Paint as a callback to Studio.Figure. Paint works from back to
 * front, so the order of its calls is the layering. Snow serves Paint with one drift for each
 * plank edge or part of one.
 */
namespace VantorGames.Art.Frames;

/// <summary>The two names on a board, with what each of them believes in behind it. In winter somebody forgot to sweep.</summary>
internal static class Logo
{
    private const int Width = 1000, Height = 610;
    private static readonly Finish Large = new(6, 18, 5, 0.4f), Medium = new(5, 10, 3, 0);

    public static Picture Of(bool winter) => new(Width, Height, () => Studio.Figure(Width, Height, 12, ink => Paint(ink, winter), Width, 8));

    private static void Paint(Ink ink, bool winter)
    {
        // Shifts all that follows 56 down, so the heights below are not canvas heights: the
        // longest icicle ends at 524, which is 580 of 610.
        ink.Canvas.Translate(0, 56);
        using (ink.Posed(244, 226, -34))
            WeaponIcon.InHand(ink, WeaponKind.Axe, 54, 0.6f);
        using (ink.Posed(766, 226, 32))
            WeaponIcon.InHand(ink, WeaponKind.Staff, 50, 0.62f);
        foreach (int side in Sides)
            using (ink.Posed(500, 0, 0, side, 1))
                ink.Paint(Form.Blob(300, 372, 300, 372, 470, 360, 470, 360, 436, 420, 474, 476, 474, 476, 300, 486, 300, 486),
                    Palette.Shade(Palette.Wine, 0.4f), Large);
        ink.Board(new(new(110, 128), new(880, 108), new(896, 300), new(122, 318)), Palette.Walnut, Large, 7, 3, 3);
        ink.Board(new(new(156, 300), new(850, 290), new(842, 466), new(164, 474)), Palette.Oak, Large, 7, 3, 2);
        foreach (var (x, y) in new[] { (142f, 158f), (858f, 140f), (868f, 270f), (150f, 288f), (188f, 440f), (816f, 434f) })
            ink.Rivet(x, y, 12, Palette.Brass);
        Lettering.Caption(ink, "Harnock", 500, 272, 176, Palette.Gold);
        Lettering.Caption(ink, "Zindle", 560, 446, 160, Palette.Hex(0x9AD0C8));
        ink.Paint(Form.Oval(262, 384, 62, 60), Palette.Brick, Large);
        ink.Contour(Form.Oval(262, 384, 48, 46), 4, Palette.Candle);
        Lettering.Caption(ink, "&", 262, 416, 92, Palette.Cream, 0.12f);
        if (!winter)
            return;
        // The slope matches the upper plank, whose top edge rises 20 over a width of 770.
        Snow(ink, 110, 880, 124, -0.026f);
        Snow(ink, 156, 300, 300, 0);
        Snow(ink, 760, 850, 292, 0);
        for (int i = 0; i < 9; i++)
        {
            float x = 150 + i * 86;
            // The remainder binds before the sum, so the tips lie between 498 and 524 in an uneven
            // row.
            ink.Paint(Form.Poly(x - 9, 466, x + 9, 466, x + 1, 498 + i * 13 % 30), Palette.Hex(0xC8E6F4), new(3.4f, 4, 2, 0));
        }
    }

    private static void Snow(Ink ink, float x0, float x1, float y, float slope)
    {
        // One closed outline: along the top from left to right, then back along the bottom.
        // Relative to the slope the top stays within -28 to -12 and the bottom within 2 to 26, so
        // the two never cross.
        var edge = new List<float>();
        for (float x = x0; x <= x1; x += 34)
            edge.AddRange([x, y + (x - x0) * slope - 20 + 8 * MathF.Sin(x / 50)]);
        for (float x = x1; x >= x0; x -= 26)
            edge.AddRange([x, y + (x - x0) * slope + 14 + 12 * MathF.Sin(x / 21)]);
        ink.Paint(Form.Blob([.. edge]), House.Snowy, Medium);
    }
}
