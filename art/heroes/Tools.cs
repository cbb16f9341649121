/*
 * Draws what a figure can carry straight onto the ink it is given, and keeps nothing between
 * calls. The fist is at 0, 0 and y grows downwards, so whatever stands above the hand has a
 * negative y. Parts painted later cover earlier ones. Most drawings fit an Action<Ink> as they
 * stand; Hammer takes its two tones first and returns such an action.
 */
namespace VantorGames.Art.Heroes;

/// <summary>What townsfolk hold. The hand closes round 0, 0, and a shaft runs upwards.</summary>
internal static class Tools
{
    private static readonly Finish Line = new(5, 8, 3, 0);

    public static void Fork(Ink ink)
    {
        ink.Paint(Form.Box(-8, -230, 8, 230, 4), Palette.Oak, Line);
        // The prongs spring from 0, -220, just inside the shaft that ends at -230. With i = -1 the
        // tip is at -36, -330, and the width falls from 8 to 4 on the way.
        foreach (int i in new[] { -1, 0, 1 })
            ink.Paint(Form.Ribbon(Form.Line(0, -220, i * 34, -250, i * 36, -330), t => 8 - 4 * t), Palette.Steel, Line);
    }

    public static void Halberd(Ink ink)
    {
        ink.Paint(Form.Box(-8, -330, 8, 310, 4), Palette.Oak, Line);
        ink.Paint(Form.Poly(-15, -330, 0, -420, 15, -330), Palette.Steel, Line);
        ink.Metal(Form.Blob(30, -300, 30, -300, -30, -306, -66, -340, -66, -340, -86, -286, -66, -230, -66, -230, -30, -268, 10, -270, 10, -270),
            Palette.Steel, Line);
    }

    public static Action<Ink> Hammer(Tone head, Tone shaft) => ink =>
    {
        ink.Paint(Form.Box(-9, -110, 9, 50, 5), shaft, Line);
        ink.Metal(Form.Box(-54, -150, 54, -88, 10), head, Line);
    };

    /// <summary>They reach forwards, with a blade that still glows.</summary>
    public static void Tongs(Ink ink)
    {
        // The blade goes first, because the jaws must close over it: it starts at x = -90 and they
        // reach -116.
        ink.Paint(Form.Poly(-90, 2, -220, 6, -250, 18, -220, 28, -90, 26), Palette.Ember, Line);
        foreach (int side in Sides)
            ink.Paint(Form.Ribbon(Form.Line(40, side * 12, -60, 8, -84, 12 - side * 18, -116, 14 - side * 10), _ => 6), Palette.Iron, Line);
    }

    public static void Mug(Ink ink) => Props.Mug(ink, -62, 48, 110, Palette.Pine);

    public static void Rag(Ink ink) =>
        ink.Paint(Form.Blob(-20, -40, 44, -44, 60, 10, 40, 84, 40, 84, 10, 60, -26, 90, -26, 90, -34, 20), Palette.Cream, Line);

    public static void Bucket(Ink ink)
    {
        ink.Stroke(Form.Line(-46, 60, -30, 10, 0, 0, 30, 10, 46, 60), 8, null, 1, 1);
        // Painted before the staves, which start at 58, so only the upper part looks out.
        ink.Paint(Form.Oval(0, 56, 44, 20).Tufts(2, 14, 8), Palette.Ochre, Line);
        ink.Paint(Form.Poly(-50, 58, 50, 58, 38, 140, -38, 140), Palette.Oak, Line);
        ink.Stroke(Form.Line(-45, 88, 0, 94, 45, 88), 9, Palette.Iron, 1, 1);
    }

    public static void Cane(Ink ink)
    {
        ink.Paint(Form.Box(-7, -90, 7, 150, 4), Palette.Soot, Line);
        ink.Paint(Form.Oval(0, -100, 22, 22), Palette.Gold, Line);
    }

    public static void Flask(Ink ink) => Props.Bottle(ink, 0, 30, 170, Palette.Fel, 1);

    public static void Map(Ink ink) => ink.Sheet(new(new(0, -110), new(130, -130), new(140, 10), new(0, 20)), 5, Line);
}
