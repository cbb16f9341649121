/*
 * Paints a horned lift attendant onto the ink it is given, straight from fixed coordinates.
 * LiftBoy works from back to front, so a later call covers an earlier one and the order of the
 * lines decides what is in front. Height is negative y, since y grows downwards from the feet. The
 * head and the cap get frames of their own, nested in one another and left open until the method
 * returns.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Tournament;

/// <summary>The staff of the shaft. 0, 0 is between the feet.</summary>
internal static class Imps
{
    private static readonly Tone Skin = Palette.Hex(0xD4604A), Coat = Palette.Royal;

    /// <summary>He is 760 high, has seen it all, and shows the way to the right.</summary>
    public static void LiftBoy(Ink ink)
    {
        ink.CastShadow(0, 0, 190, 34);
        ink.Paint(Form.Ribbon(Form.Line(-50, -190, -170, -130, -240, -210, -200, -310), t => 15 - 8 * t), Skin, Medium);
        ink.Paint(Form.Poly(-236, -296, -180, -370, -168, -284), Skin.Darker(0.3f), Medium);
        foreach (int side in (int[])[-1, 1])
        {
            ink.Limb(Coat.Darker(0.4f), 36, 24, 2, side * 46, -200, side * 62, -110, side * 52, -36);
            ink.Paint(Form.Blob(side * 24, 0, side * 24, 0, side * 26, -46, side * 80, -48, side * 122, -4, side * 122, -4), Palette.Soot, Medium);
        }
        // The pointing arm comes before the coat, which hides its root at the shoulder; the other
        // arm comes after the coat and lies across the belly.
        ink.Limb(Coat, 32, 26, 2, 76, -390, 170, -330, 260, -370);
        ink.Hand(286, -384, 44, Palette.Cream, 64);
        ink.Paint(Form.Blob(-104, -180, -104, -180, -116, -300, -86, -410, 0, -436, 88, -410, 118, -300, 106, -180, 106, -180, 0, -164),
            Coat, new(7, 26, 6, 0.3f));
        // Rows are 52 apart, at -376, -324, -272 and -220, with a button at either end of the
        // braid.
        for (int row = 0; row < 4; row++)
        {
            ink.Stroke(Form.Line(-34, -376 + row * 52, 14, -368 + row * 52, 60, -376 + row * 52), 7, Palette.Gold, 1, 1);
            foreach (float x in (float[])[-36, 62])
                ink.Rivet(x, -376 + row * 52, 11, Palette.Gold);
        }
        ink.Limb(Coat, 32, 26, 2, -84, -386, -160, -300, -104, -240);
        ink.Fist(-92, -236, 32, Palette.Cream);
        ink.Paint(Form.Oval(-88, -410, 44, 18).Tufts(2, 14, 14, 0, 1), Palette.Gold, Fine);
        using var head = ink.Posed(6, -530, 5);
        foreach (int side in (int[])[-1, 1])
        {
            ink.Horn(Form.Line(side * 70, -70, side * 122, -104, side * 118, -170), 22, Palette.Bone);
            ink.Paint(Form.Blob(side * 94, -20, side * 190, -30, side * 190, -30, side * 146, 30, side * 96, 44), Skin.Darker(0.15f), Medium);
        }
        ink.Paint(Form.Blob(-108, -10, -76, -84, 0, -104, 78, -84, 110, -10, 96, 70, 20, 122, -84, 76), Skin, new(7, 22, 6, 0));
        ink.Paint(Form.Poly(0, 112, 44, 108, 30, 168), Palette.Soot, Fine);
        ink.Eye(-34, -10, 29, Palette.Ochre, Skin.Darker(0.3f), 0.52f, -4, 0.5f);
        ink.Eye(54, -12, 26, Palette.Ochre, Skin.Darker(0.3f), 0.52f, 4, 0.5f);
        ink.Stroke(Form.Line(-72, -50, -36, -54, -4, -46), 9);
        ink.Stroke(Form.Line(28, -56, 58, -72, 88, -56), 9);
        ink.Maw(Form.Blob(-40, 66, -40, 66, 14, 72, 72, 52, 72, 52, 46, 90, -6, 92), 3, 0, 15);
        ink.Paint(Form.Blob(4, 0, 40, 14, 66, 40, 36, 52, 2, 40), Skin.Lighter(0.2f), Fine);
        // Nested in the head's frame, the cap ends up tilted by 5 - 12 = -7 degrees and moves
        // along if the head does. Disposal runs in reverse, the cap first.
        using var cap = ink.Posed(-14, -92, -12);
        ink.Paint(Form.Blob(-62, 4, -62, 4, -56, -74, -56, -74, 0, -84, 56, -74, 56, -74, 62, 4, 62, 4, 0, 14), Coat, Large);
        ink.Stroke(Form.Line(-58, -14, 0, -4, 58, -14), 13, Palette.Gold, 1, 1);
        ink.Rivet(0, -46, 13, Palette.Gold);
    }
}
