/*
 * Draws a pointed cloth on a rod as a picture that can be stretched. Cloth gives the size and the
 * edges that keep their shape, Paint the drawing, and the two must agree.
 */
namespace VantorGames.Art.Arms;

/// <summary>The cloth on the wall of a guild that its arms are pinned to. It grows longer between its rod and its fringe.</summary>
internal static class GuildHanging
{
    private const int Width = 436, Height = 536, RodHeight = 70, FringeHeight = 120;
    private const float Side = 26, RodTop = 18;

    public static Picture Cloth => new(Width, Height, () => Studio.Figure(Width, Height, 91, Paint, Width, 4))
    {
        Edges = new(60, RodHeight, 60, FringeHeight)
    };

    private static void Paint(Ink ink)
    {
        const float right = Width - Side, foot = Height - 66, tip = Height - 12, middle = Width / 2f;
        ink.Drape(Form.Blob(Side, 30, Side, 30, right, 30, right, 30, right, foot, right, foot, middle, tip, middle, tip, Side, foot, Side, foot),
            Palette.Royal, Form.Line(Side + 22, 40, Side + 20, foot), Form.Line(right - 22, 40, right - 20, foot), 7, new(5, 20, 6, 0));
        // Both seams follow the cloth's outline. The inner one lies 54 from the side, just within
        // the 60 that are not stretched.
        foreach (var (inset, width) in new[] { (15f, 9f), (28f, 3f) })
            ink.Contour(Form.Poly(Side + inset, 34, right - inset, 34, right - inset, foot - inset * 0.7f, middle, tip - inset * 1.1f,
                Side + inset, foot - inset * 0.7f), width, Palette.Ochre);
        // The rod covers y 18 to 38 and so hides the upper edges of cloth and seams.
        ink.Metal(Form.Box(10, RodTop, Width - 10, RodTop + 20, 8), Palette.Brass, new(4, 8, 3, 0));
        foreach (float x in new[] { 14f, Width - 14f })
            ink.Paint(Form.Oval(x, RodTop + 10, 13, 17), Palette.Gold, new(4, 6, 3, 0));
    }
}
