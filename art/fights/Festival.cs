/*
 * Paints two ropes hung with flags and lanterns for the arena's overlay. Paint lays out the ropes,
 * and Garland strokes each one first and then hangs the pieces over it, calling Lantern for some
 * of them.
 */
namespace VantorGames.Art.Fights;

/// <summary>Flags and lanterns over the arena. The other half is the same, mirrored.</summary>
internal static class Festival
{
    /// <summary>
    /// FightFamily takes the picture's size from here, and the ropes in Paint are measured for it:
    /// they run from -20 to 1290, so their ends lie outside.
    /// </summary>
    public const int Width = 1280, Height = 520;

    private static readonly Finish Fine = new(4, 9, 3, 0);

    public static void Paint(Ink ink)
    {
        Garland(ink, Form.Line(-20, 40, 300, 190, 680, 200, 1290, 60), 15, 0);
        // The shift of 2 moves the lanterns: they hang at 4, 9 and 14 on the first rope, at 2 and
        // 7 here.
        Garland(ink, Form.Line(-20, 170, 260, 330, 640, 300, 1000, 130, 1290, 60), 12, 2);
    }

    private static void Garland(Ink ink, Form rope, int count, int first)
    {
        ink.Stroke(rope, 7, Palette.Walnut, 1, 1);
        for (int i = 0; i < count; i++)
        {
            // Adding 0.6 keeps pieces off the rope's ends: with 15 of them the share runs from
            // 0.04 to about 0.97.
            var (point, _) = rope.Along((i + 0.6f) / count);
            using var _1 = ink.Posed(point.X, point.Y, ink.Dice.Around(0, 7));
            if ((i + first) % 5 == 4)
                Lantern(ink);
            else
                ink.Paint(Form.Poly(-30, 2, 30, 2, 0, 84),
                    new[] { Palette.Brick, Palette.Ochre, Palette.Denim, Palette.Linen, Palette.Leaf }[(i + first) % 5], Fine);
        }
    }

    private static void Lantern(Ink ink)
    {
        ink.Glow(0, 52, 96, Palette.Candle, 0.55f);
        ink.Paint(Form.Blob(-18, 10, 18, 10, 42, 48, 18, 92, -18, 92, -42, 48), Palette.Candle, Fine);
        foreach (float y in new[] { 30f, 52f, 74f })
            ink.Stroke(Form.Line(-36, y, 0, y + 7, 36, y), 3.4f, Palette.Fade(Palette.Ember, 0.8f), 1, 1);
        ink.Paint(Form.Box(-16, 2, 16, 14, 3), Palette.Brass, Fine);
    }
}
