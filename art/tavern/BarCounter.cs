/*
 * Paints the wide, low picture of the bar, from the back wall with its casks and shelves to the
 * things on the counter. The barkeeper comes between the two.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Tavern;

/// <summary>The barkeeper as a guest sees him from a stool.</summary>
internal static class BarCounter
{
    private const int Width = 960, Height = 336;

    public static Picture Picture =>
        new(Width, Height, () => Studio.Background(Width, Height, 21, Palette.Hex(0x7C7078), Paint, Width)) { IsOpaque = true };

    private static void Paint(Ink ink, LightMap light)
    {
        ink.Paint(Form.Box(-20, -20, Width + 20, Height + 20), Palette.Hex(0xC79C62), Finish.Bare);
        foreach (float x in (float[])[80, 226, 734, 880])
            Props.Cask(ink, x, 66, 62, Palette.Oak);
        // The shelves stop at 320 and start again at 640, which leaves the gap for the barkeeper.
        Shelf(ink, -20, 320, 132, Palette.Walnut);
        Shelf(ink, 640, Width + 20, 132, Palette.Walnut);
        (Guests.Barkeeper with { X = 460, Y = 474, Height = 600 }).Place(ink);
        // His foot is at 474, far below the picture, so the counter must come after him.
        ink.Board(new(new(-20, 286), new(Width + 20, 282), new(Width + 20, Height + 20), new(-20, Height + 20)), Palette.Hex(0x9A6236), Large, 3);
        Props.Bottle(ink, 62, 304, 130, Palette.Fir, 1);
        Props.Bottle(ink, 130, 308, 100, Palette.Plum, 2);
        var flame = Props.Candle(ink, 236, 312, 120);
        Props.Mug(ink, 760, 310, 110, Palette.Iron);
        Props.Mug(ink, 876, 316, 120, Palette.Pine);
        light.Lamp(400, 170, 620, Palette.Hex(0xC08448), 0.6f);
        // Candle returns where its flame is, so the glow follows when the candle is moved.
        light.Haze(flame.X, flame.Y, 110, Palette.Candle, 0.3f);
    }
}
