/*
 * Paints the gems of fate, one for each sign in Enclosed, whose order sets their index. Of picks
 * the colour and the cut from that index, fills the facets by how they face the light, and then
 * lays the flat table with its sign over the middle.
 */
namespace VantorGames.Art.Legendary;

/// <summary>The gems of fate. Neighbours differ in cut and colour, and each encloses what its name tells of.</summary>
internal static class FateGems
{
    private const int Size = 400;
    private const float Table = 0.62f;

    private static readonly Sign[] Enclosed =
    [
        Sign.Compare, Sign.Speed, Sign.Key, Sign.Hourglass, Sign.Dexterity, Sign.Strength, Sign.Tavern, Sign.Help, Sign.Friend, Sign.Workshop,
        Sign.Life, Sign.Pet, Sign.Dice, Sign.Intelligence, Sign.Damage, Sign.Luck, Sign.Raid, Sign.Evasion, Sign.Lure, Sign.Stone, Sign.Gold,
        Sign.Warning, Sign.Catapult
    ];

    /// <summary>
    /// Six colours against five cuts: a pair returns only after 30 gems, so the 23 here all differ.
    /// </summary>
    private static readonly uint[] Colours = [0x9A5AC0, 0x3E86CC, 0xCC3E4E, 0x3E9E58, 0xE08A2E, 0x30A8A4];

    /// <summary>
    /// Corners as x, y pairs in order round 0, 0. The last one joins the first.
    /// </summary>
    private static readonly float[][] Cuts =
    [
        [-70, -164, 70, -164, 156, -72, 156, 72, 70, 164, -70, 164, -156, 72, -156, -72],
        [-96, -140, 96, -140, 178, -30, 96, 96, 0, 178, -96, 96, -178, -30],
        [0, -184, 84, -84, 146, 20, 132, 112, 56, 172, -56, 172, -132, 112, -146, 20, -84, -84],
        [0, -180, 152, -88, 152, 88, 0, 180, -152, 88, -152, -88],
        [0, -176, 108, -140, 172, -52, 172, 52, 108, 140, 0, 176, -108, 140, -172, 52, -172, -52, -108, -140]
    ];

    public static int Count => Enclosed.Length;

    public static Picture Of(int index) => Picture.Square(Size, size => Studio.Figure(size, index, ink =>
    {
        using var _ = ink.Posed(Size / 2, Size / 2);
        SKColor colour = Palette.Hex(Colours[index % Colours.Length]);
        float[] cut = Cuts[index % Cuts.Length];
        var outline = Form.Poly(cut);
        ink.Fill(outline, colour);
        for (int i = 0; i < cut.Length; i += 2)
        {
            // The remainder leads the last corner back to the first: with 16 numbers, i = 14 takes
            // its next corner from 0 and 1.
            float ax = cut[i], ay = cut[i + 1], bx = cut[(i + 2) % cut.Length], by = cut[(i + 3) % cut.Length], mx = (ax + bx) / 2,
                my = (ay + by) / 2;
            // How far the side is turned from the light, from its middle's direction. Above 0 it
            // is shaded, below 0 lit.
            float away = (mx * Ink.LightX + my * Ink.LightY) / MathF.Sqrt(mx * mx + my * my);
            var face = Form.Poly(ax, ay, bx, by, bx * Table, by * Table, ax * Table, ay * Table);
            ink.Fill(face, Turned(away));
            ink.Fill(Form.Poly(mx, my, bx * Table, by * Table, ax * Table, ay * Table), Turned(away - 0.4f));
            ink.Contour(face, 3, Palette.Shade(colour, 1.6f));
        }
        var table = outline.Scale(Table, Table, 0, 0);
        ink.Fill(table, Palette.Shade(colour, 0.7f), Palette.Lit(colour, 0.9f), new(-70, -90), new(70, 100));
        GameIcon.On(ink, Enclosed[index], 0, 4, 156);
        // A thin coat of the gem's colour over the sign makes it seem to lie inside.
        ink.Fill(table, Palette.Fade(colour, 0.16f));
        using (ink.Within(table))
            ink.Fill(Form.Poly(-130, 20, 20, -130, 64, -130, -130, 64), Palette.Fade(Palette.Cream, 0.26f));
        ink.Contour(table, 4, Palette.Lit(colour, 1.6f));
        ink.Contour(outline, 6);
        ink.Spark(-78, -78, 40, Palette.Cream);

        SKColor Turned(float away) => away > 0 ? Palette.Shade(colour, away) : Palette.Lit(colour, -away * 1.1f);
    }, Size, 5));
}
