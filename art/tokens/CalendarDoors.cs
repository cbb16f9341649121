/*
 * Builds a table of calendar pictures: the door closed, ready to open and opened, a tick, a star,
 * and the day numbers. Shut and Open both begin with Frame and paint over its middle, so the wood
 * or the hole leaves a rim of 9 units around it.
 */
using static VantorGames.Art.Tokens.Token;

namespace VantorGames.Art.Tokens;

/// <summary>The little doors of the calendar.</summary>
internal static class CalendarDoors
{
    private const int Numbers = 31, Size = 220;

    /// <summary>
    /// The keys count from zero but the lettering from one: door_numbers/00 shows 1 and
    /// door_numbers/30 shows 31. Two digits are lettered at 84 instead of 96 to fit the same width.
    /// ToDictionary throws if a key occurs twice.
    /// </summary>
    public static readonly Dictionary<string, Picture> All = new Dictionary<string, Picture>
    {
        ["door_closed"] = Painted(Size, ink => Shut(ink, Palette.Oak)), ["door_can_open"] = Painted(Size, ink => Shut(ink, Palette.Brick)),
        ["door_opened"] = Painted(Size, Open),
        ["opened_checkmark"] = Plain(Sign.Check, 120), ["star"] = Painted(60, ink => Star(ink, 64, 66, 54, Palette.Gold, Large))
    }.Concat(Enumerable.Range(1, Numbers)
        .Select(number => KeyValuePair.Create($"door_numbers/{number - 1:00}",
            Painted(110, ink => Lettering.Caption(ink, $"{number}", 64, 94, number > 9 ? 84 : 96, Palette.Candle))))).ToDictionary();

    private static void Frame(Ink ink) => ink.Paint(Form.Box(6, 6, 122, 122, 5), Palette.Walnut, Large);

    private static void Shut(Ink ink, Tone wood)
    {
        Frame(ink);
        ink.Board(new Patch(new(15, 15), new(113, 15), new(113, 113), new(15, 113)).Turned, wood, Medium, 4);
        // Seams at x 39.5, 64 and 88.5 cut the 98 units of wood into four equal planks.
        for (int i = 1; i < 4; i++)
            ink.Stroke(Form.Line(15 + i * 24.5f, 16, 15 + i * 24.5f, 112), 2.4f, Palette.Fade(Palette.Ink, 0.5f), 1, 1);
        foreach (float y in new[] { 32f, 96f })
            ink.Paint(Form.Box(12, y - 6, 66, y + 6, 5), Palette.Brass, Tiny);
        ink.Rivet(100, 66, 7, Palette.Gold);
    }

    private static void Open(Ink ink)
    {
        Frame(ink);
        ink.Paint(Form.Box(15, 15, 113, 113, 2), Palette.Hex(0x4A3038), new(3, 0, 0, 0));
        ink.Fill(Form.Oval(66, 60, 40, 38), Palette.Fade(Palette.Candle, 0.25f));
        // The open leaf, seen nearly edge-on: its free side at x 31 hangs 9 units lower than the
        // hinged one.
        ink.Paint(Form.Poly(15, 15, 31, 24, 31, 122, 15, 113), Palette.Oak, Medium);
        foreach (float y in new[] { 38f, 100f })
            ink.Paint(Form.Box(15, y - 5, 29, y + 5, 2), Palette.Brass, Tiny);
    }
}
