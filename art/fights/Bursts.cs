/*
 * Draws the flashes of a fight: jagged stars for hits, a sign of rage and the trail of a swing.
 * Critical, Blow and Arrow pile up stars made by Star, from large and dark to small and light, so
 * the order of the calls makes the glow. Star takes its unevenness from dice seeded by the caller,
 * so a burst looks the same each time it is drawn. Critical is laid out for 640 by 480, the others
 * for a square of 512.
 */
namespace VantorGames.Art.Fights;

/// <summary>Stars of pain.</summary>
internal static class Bursts
{
    private static readonly Finish Plain = new(4, 0, 0, 0);

    /// <summary>Behind the number of a critical hit.</summary>
    public static void Critical(Ink ink)
    {
        // The star is squeezed in height to fit the flat picture: a radius of 300 becomes 234,
        // just under the 240 there is above the middle.
        using var _ = ink.Posed(320, 240, 0, 1, 0.78f);
        ink.Paint(Star(3, 17, 300, 168), Palette.Hex(0xD9482B), Plain);
        // It shares seed and number of points with the layer below, so the spikes lie over each
        // other and leave an even rim. The next two layers have other seeds and break the pattern
        // up.
        ink.Fill(Star(3, 17, 252, 146), Palette.Hex(0xF2913C));
        ink.Fill(Star(4, 17, 204, 122), Palette.Hex(0xFFD36A));
        ink.Fill(Star(5, 17, 156, 100), Palette.Hex(0xFFF3CF));
    }

    public static void Blow(Ink ink, int seed)
    {
        using var _ = ink.Posed(256, 256);
        // Seeds 0 to 3 give 9, 10, 11 and 9 points. The first two layers must share the seed and
        // the count for their spikes to line up.
        ink.Paint(Star(seed + 20, 9 + seed % 3, 226, 96), Palette.Hex(0xF6A33E), Plain);
        ink.Fill(Star(seed + 20, 9 + seed % 3, 172, 76), Palette.Hex(0xFFE08A));
        ink.Fill(Star(seed + 21, 9 + seed % 3, 112, 54), Palette.Hex(0xFFFBEA));
        for (int i = 0; i < 5; i++)
        {
            // 1.256 is about a fifth of a full turn in radians, so the five balls stand evenly
            // round the star, and the seed turns the whole ring.
            var (sin, cos) = MathF.SinCos(i * 1.256f + seed);
            ink.Paint(Form.Oval(cos * 214, sin * 214, 13, 13), Palette.Cream, Plain);
        }
    }

    public static void Arrow(Ink ink)
    {
        using var _ = ink.Posed(256, 256);
        ink.Paint(Star(41, 8, 190, 74), Palette.Hex(0xFFD36A), Plain);
        ink.Fill(Star(41, 8, 116, 52), Palette.Hex(0xFFFBEA));
        // Painted over the star and ending at x 20, close to the middle, so the burst sits where
        // the arrow struck.
        ink.Paint(Form.Box(-210, -10, 20, 10, 4), Palette.Pine, new(5, 6, 2, 0));
        foreach (int side in Sides)
            ink.Paint(Form.Poly(-226, 0, -196, side * 40, -130, side * 40, -150, 0), Palette.Brick, new(5, 8, 2, 0));
    }

    /// <summary>Steam, and the sign that everybody knows who has ever been angry.</summary>
    public static void Rage(Ink ink)
    {
        using var _ = ink.Posed(256, 270);
        Tone red = Palette.Hex(0xD9382B);
        for (int i = 0; i < 4; i++)
            using (ink.Posed(0, 0, i * 90 + 8))
                ink.Paint(Form.Ribbon(Form.Line(40, -170, 44, -70, 70, -44, 170, -40), t => 12 + 18 * MathF.Sin(MathF.PI * t)),
                    red, new(6, 12, 4, 0));
    }

    /// <summary>The way of a weapon that went from behind the shoulder over the head to the right. The shoulder is the middle.</summary>
    public static void Swing(Ink ink)
    {
        const int Steps = 10;
        for (int layer = 0; layer < 4; layer++)
        {
            float[] xy = new float[2 * Steps];
            for (int i = 0; i < Steps; i++)
            {
                // Each layer ends at angle 0, on the right, but starts half a radian later than
                // the one before: at -2.5, -2, -1.5 and -1. The faint layers therefore overlap
                // more and more along the way, and the trail is weak at its start and strongest
                // near its end.
                var (sin, cos) = MathF.SinCos(-2.5f + layer * 0.5f + (2.5f - layer * 0.5f) * i / (Steps - 1));
                (xy[2 * i], xy[2 * i + 1]) = (256 + cos * 206, 256 + sin * 206);
            }
            ink.Fill(Form.Ribbon(Form.Line(xy), t => 42 * MathF.Sin(MathF.PI * t)), Palette.Fade(Palette.Hex(0xFFF9E8), 0.2f));
        }
    }

    /// <summary>
    /// Goes round in 2 * points corners, even ones on the outer radius and odd ones on the inner,
    /// with x and y side by side in xy. An outer corner can shrink to 0.74 of its radius and an
    /// inner one grow to 1.08, so keep inner below about 0.68 of outer, or notches may reach past
    /// spikes. The dice are thrown in a fixed order, angle before radius, and changing that changes
    /// the stars.
    /// </summary>
    public static Form Star(int seed, int points, float outer, float inner)
    {
        var dice = new Dice(Dice.Seed(17, seed));
        float[] xy = new float[points * 4];
        for (int i = 0; i < 2 * points; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / points + dice.Around(0, 0.05f));
            float radius = i % 2 == 0 ? outer * dice.Range(0.74f, 1) : inner * dice.Range(0.9f, 1.08f);
            (xy[2 * i], xy[2 * i + 1]) = (cos * radius, sin * radius);
        }
        return Form.Poly(xy);
    }
}
