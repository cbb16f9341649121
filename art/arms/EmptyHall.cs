/*
 * Paints the guild's table as an opaque background of 880 by 440. Paint works from back to front:
 * wall and floor, window and banner, chairs and rat, then the table that hides their lower parts,
 * and last what stands on it. PlaceOf ties chair, banner, cups, mug and candle to the same seats.
 * The light is set at the end, because it needs the flame's position.
 */
using VantorGames.Art.Legendary;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Arms;

/// <summary>The table of a guild on its first day: one place is taken, and one more by somebody who was not asked.</summary>
internal static class EmptyHall
{
    /// <summary>
    /// Taken and Squatter are seat numbers counted from 0 at the left, so both must stay below
    /// Chairs.
    /// </summary>
    private const int Width = 880, Height = 440, Chairs = 7, Taken = 2, Squatter = 4;
    private const float TableTop = 300;

    public static Picture Table =>
        new(Width, Height, () => Studio.Background(Width, Height, 92, Palette.Hex(0x6C6078), Paint, Width)) { IsOpaque = true };

    private static void Paint(Ink ink, LightMap light)
    {
        CutStone.Lay(ink, new(new(-10, -10), new(890, -10), new(890, 290), new(-10, 290)), Palette.Hex(0x9C8490), Bond.Ashlar, 46);
        // The floor starts at 284 and the wall ends at 290; the overlap leaves no gap between
        // them.
        ink.Board(new(new(-10, 284), new(890, 284), new(890, 450), new(-10, 450)), Palette.Hex(0x7A5240), Fine, 6);
        Window(ink, 672, 88, 100, 130, night: true, Palette.Walnut);
        Banner(ink, PlaceOf(Taken), 20, 150, 190, Palette.Royal);
        for (int i = 0; i < Chairs; i++)
            Chair(ink, PlaceOf(i), isTaken: i == Taken);
        // Must come before the table top, which starts at 286 and covers what is below.
        ink.Rat(PlaceOf(Squatter), TableTop + 6, 92);
        Setting.Web(ink, 0, 0, 130, 1);
        Setting.Web(ink, 880, 0, 110, -1);
        ink.Board(new(new(44, TableTop - 14), new(836, TableTop - 14), new(866, TableTop + 36), new(14, TableTop + 36)), Palette.Oak, Medium, 5);
        ink.Board(new(new(14, TableTop + 36), new(866, TableTop + 36), new(862, TableTop + 62), new(18, TableTop + 62)), Palette.Walnut, Medium, 2);
        // The legs have fixed heights: 362 is TableTop + 62, the lower edge of the front board.
        // Whoever moves TableTop must move them too.
        foreach (float x in (float[])[90, 790])
            ink.Paint(Form.Blob(x - 20, 362, x - 20, 362, x + 20, 362, x + 20, 362, x + 10, 400, x + 24, 430, x + 24, 430, x - 24, 430, x - 24, 430,
                x - 10, 400), Palette.Walnut, Medium);
        // The rat's place gets a cup as well, as only the taken seat is left out, for its mug and
        // candle.
        for (int i = 0; i < Chairs; i++)
            if (i != Taken)
                Props.Cup(ink, PlaceOf(i), TableTop + 16, 34);
        Props.Mug(ink, PlaceOf(Taken) - 20, TableTop + 20, 62, Palette.Pine);
        var flame = Props.Candle(ink, PlaceOf(Taken) + 52, TableTop + 14, 74);
        light.Lamp(flame.X - 30, flame.Y, 330, Palette.Hex(0xE8A860), 0.9f);
        light.Haze(flame.X, flame.Y, 110, Palette.Candle, 0.35f);
        light.Haze(672, 88, 120, Palette.Arcane, 0.2f);
    }

    /// <summary>
    /// Seven seats run from 92 to 788. With 42 to either side the chairs span 50 to 830 and stay
    /// within the table's back edge, 44 to 836.
    /// </summary>
    private static float PlaceOf(int chair) => 92 + chair * 116;

    private static void Chair(Ink ink, float x, bool isTaken)
    {
        // The taken chair is 26 units higher, and its wood, cushion and rivets differ.
        var (wood, top) = isTaken ? (Palette.Oak, 150f) : (Palette.Hex(0x5E4038), 176f);
        ink.Paint(Form.Blob(x - 36, TableTop, x - 36, TableTop, x - 42, top, x - 42, top, x, top - 26, x + 42, top, x + 42, top, x + 36, TableTop,
            x + 36, TableTop), wood, Medium);
        ink.Paint(Form.Blob(x - 22, TableTop, x - 22, TableTop, x - 26, top + 18, x, top + 4, x + 26, top + 18, x + 22, TableTop, x + 22, TableTop),
            isTaken ? Palette.Brick : Palette.Hex(0x463040), Fine);
        foreach (int side in Sides)
            ink.Rivet(x + side * 42, top - 4, 9, isTaken ? Palette.Gold : Palette.Iron);
        if (!isTaken)
            return;
        using var _ = ink.Posed(x, top - 14, -8, 0.42f);
        Monsters.Hats.Crown(ink);
    }
}
