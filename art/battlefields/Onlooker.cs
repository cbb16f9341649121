namespace VantorGames.Art.Battlefields;

/// <summary>
/// One of many who watch, in profile and in the shade of the stands, so that the fighters stay the brightest figures. 0, 0 is where he is cut
/// off by what stands before him.
/// </summary>
internal static class Onlooker
{
    private const float ArenaMiddle = 1280;
    private static readonly SKColor Shade = Palette.Hex(0x4A3444);
    private static readonly SKColor[] Skins =
    [
        Palette.Hex(0xE8BC94), Palette.Hex(0xC48C62), Palette.Hex(0x8FA858), Palette.Hex(0xA394B8), Palette.Hex(0xC0604A), Palette.Hex(0xB0805C)
    ];
    private static readonly SKColor[] Coats =
    [
        Palette.Brick, Palette.Ochre, Palette.Denim, Palette.Leaf, Palette.Plum, Palette.Leather, Palette.Teal
    ];
    private static readonly SKColor[] Hair = [Palette.Walnut, Palette.Rust, Palette.Soot, Palette.Pine, Palette.Stone];

    private static readonly Form Shoulders = Form.Blob(-44, 40, -44, 40, -38, -30, 6, -58, 46, -36, 52, 40, 52, 40);
    private static readonly Form Ear = Form.Blob(8, -92, 54, -112, 54, -112, 16, -70);
    private static readonly Form[] Headgear =
    [
        Form.Blob(-32, -106, -22, -132, 12, -136, 36, -108, 30, -70, 14, -98), // hair
        Form.Blob(-54, -104, -54, -104, -26, -118, 16, -172, 16, -172, 30, -114, 50, -96, 50, -96, 0, -104), // a pointed hat
        Form.Blob(-44, -104, -44, -104, -24, -134, 6, -142, 32, -126, 44, -94, 44, -94), // an iron hat
        Form.Blob(-32, -108, -10, -140, 30, -134, 60, -116, 60, -116, 42, -92, 38, -48, 4, -46, 4, -96), // a hood
        Form.Blob(-52, -106, -52, -106, -24, -132, 24, -138, 38, -106, 0, -108) // a cap
    ];

    /// <param name="joy">0 sits and looks, 1 has both arms in the air.</param>
    /// <param name="plain">From afar nobody has a face.</param>
    public static void Paint(Ink ink, float x, float y, float size, int who, float joy, bool plain = false)
    {
        // Most look towards the fight; some talk to a neighbour.
        bool looksLeft = x > ArenaMiddle != (who % 9 == 4);
        using var _ = ink.Posed(x, y, who % 7 - 3, (looksLeft ? size : -size) / 100, size / 100);
        Finish finish = plain ? new(3, 0, 0, 0) : new(3.2f, 6, 0, 0);
        float dim = plain ? 0.62f : 0.5f;
        SKColor skin = Palette.Mix(Skins[who % Skins.Length], Shade, dim), coat = Palette.Mix(Coats[who * 5 / 3 % Coats.Length], Shade, dim + 0.1f);
        if (joy > 0)
            foreach (int side in who % 3 == 0 ? [-1] : (int[])[-1, 1])
            {
                float top = -80 - 80 * joy;
                ink.Paint(Form.Ribbon(Form.Line(side * 30, -30, side * 58, top * 0.55f, side * 54, top), t => 13 - 4 * t), coat, finish);
                ink.Paint(Form.Oval(side * 54, top, 13, 14), skin, finish);
            }
        ink.Paint(Shoulders, coat, finish);
        ink.Paint(Profile(nose: 44 + who % 4 * 5), skin, finish);
        if (who % 6 is 2 or 3)
            ink.Paint(Ear, skin, finish);
        var hair = Palette.Mix(Hair[who / 2 % Hair.Length], Shade, dim);
        if (who % 4 == 1)
            ink.Paint(Form.Blob(-32, -70, -6, -72, 12, -80, 6, -46, -30, -26, -30, -26), hair, finish); // a beard
        if (!plain)
            ink.Fill(Form.Oval(-16, -94, 3.5f, 4.5f), Palette.Ink);
        ink.Paint(Headgear[who % 5], who % 5 == 0 ? hair : Palette.Mix(Coats[(who + 3) % Coats.Length], Shade, dim + 0.1f), finish);
    }

    private static Form Profile(float nose) =>
        Form.Blob(-29, -98, -29, -98, -22, -122, 4, -128, 30, -106, 26, -68, 0, -50, -26, -52, -29, -73, -29, -73, -nose, -78);
}
