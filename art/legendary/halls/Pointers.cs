/*
 * Keeps the pictures for the pointer by name. Painted lays each one out on a design square of 512
 * and asks for a picture of 160, so coordinates here run to 512.
 */
namespace VantorGames.Art.Legendary;

/// <summary>What the pointer turns into in the legendary dungeon.</summary>
internal static class Pointers
{
    private const int Size = 160;
    private static readonly Finish Bold = new(14, 30, 12, 0);

    public static readonly Dictionary<string, Picture> All = new()
    {
        ["arrow"] = Painted(ink =>
            ink.Paint(Form.Poly(40, 256, 250, 70, 240, 186, 466, 170, 430, 256, 466, 342, 240, 326, 250, 442), Palette.Cream, Bold)),
        ["interact"] = Painted(ink => ink.Hand(290, 300, 112, Palette.Linen, 60)),
        ["map_interact"] = Painted(ink =>
        {
            // The limb goes first, so that the fist lies over its end at 216, 300.
            ink.Limb(Palette.Linen, 44, 36, 0, 216, 300, 200, 70);
            ink.Fist(270, 330, 120, Palette.Linen, 80);
        }),
    };

    private static Picture Painted(Action<Ink> paint) => Picture.Square(Size, size => Studio.Figure(size, 2, paint, 512, 14));
}
