using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Battlefields;

/// <summary>One of many who watch: a head, shoulders and an opinion. 0, 0 is where he is cut off by what stands before him.</summary>
internal static class Onlooker
{
    private static readonly SKColor[] Skins =
    [
        Palette.Hex(0xE8BC94), Palette.Hex(0xC48C62), Palette.Hex(0x8FA858), Palette.Hex(0xA394B8), Palette.Hex(0xC0604A), Palette.Hex(0x8E6248)
    ],
        Coats = [Palette.Brick, Palette.Ochre, Palette.Denim, Palette.Leaf, Palette.Plum, Palette.Leather, Palette.Teal, Palette.Linen], Hair =
        [
            Palette.Walnut, Palette.Rust, Palette.Soot, Palette.Candle, Palette.Silver
        ];

    /// <param name="joy">0 sits and looks, 1 has both arms in the air.</param>
    /// <param name="plain">From afar nobody has a face.</param>
    public static void Paint(Ink ink, float x, float y, float size, int who, float joy, bool plain = false)
    {
        using var _ = ink.Posed(x, y, who % 7 - 3, size / 100);
        Finish finish = plain ? new(3.4f, 0, 0, 0) : new(3.6f, 6, 0, 0);
        var skin = Skins[who % Skins.Length];
        var coat = Coats[who * 5 / 3 % Coats.Length];
        if (joy > 0)
            foreach (int s in who % 3 == 0 ? [1] : (int[])[-1, 1])
            {
                float lift = 40 + 90 * joy;
                ink.Stroke(Form.Line(s * 38, -44, s * 58, -40 - lift * 0.5f, s * (40 + who % 3 * 8), -40 - lift), 22, null, 1, 0.8f);
                ink.Stroke(Form.Line(s * 38, -44, s * 58, -40 - lift * 0.5f, s * (40 + who % 3 * 8), -40 - lift), 14,
                    s * who % 2 == 0 ? skin : coat, 1, 0.8f);
            }
        ink.Paint(Form.Blob(-50, 40, -50, 40, -46, -38, 0, -56, 46, -38, 50, 40, 50, 40), coat, finish);
        int ears = who % 6;
        if (ears is 2 or 5)
            foreach (int s in new[] { -1, 1 })
                ink.Paint(Form.Blob(s * 24, -78, s * 64, -108, s * 64, -108, s * 28, -64), skin, finish);
        if (ears == 4)
            foreach (int s in new[] { -1, 1 })
                ink.Paint(Form.Blob(s * 10, -112, s * 34, -150, s * 34, -150, s * 30, -104), Palette.Bone, finish);
        ink.Paint(Form.Blob(-32, -92, -24, -122, 0, -128, 24, -122, 32, -92, 26, -58, 0, -46, -26, -58), skin, finish);
        if (!plain)
        {
            foreach (int s in new[] { -1, 1 })
                ink.Fill(Form.Oval(s * 12, -88, 5, 6), Palette.Ink);
            if (joy > 0 || who % 3 == 0)
                ink.Fill(Form.Blob(-12, -70, 0, -73, 12, -70, 0, -52), Palette.Hex(0x5A2028));
        }
        var top = Hair[who / 2 % Hair.Length];
        switch (who % 5)
        {
            case 0:
                ink.Paint(Form.Blob(-36, -96, -32, -132, 0, -142, 32, -132, 36, -96, 20, -112, -20, -110), top, finish);
                break;
            case 1:
                ink.Paint(Form.Blob(-46, -104, -46, -104, -26, -116, 6, -180, 6, -180, 28, -114, 46, -102, 46, -102, 0, -96),
                    Coats[(who + 3) % Coats.Length], finish);
                break;
            case 2:
                ink.Paint(Form.Blob(-38, -100, -38, -100, -30, -136, 0, -146, 30, -136, 38, -100, 38, -100), Palette.Iron, finish);
                break;
            case 3:
                ink.Paint(Form.Blob(-38, -56, -42, -116, 0, -144, 42, -116, 38, -56, 30, -100, 0, -118, -30, -100), top, finish);
                break;
        }
    }
}
