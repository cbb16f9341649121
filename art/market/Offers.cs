/*
 * Draws the card behind an offer, the toadstools with their growing loads, and a pointing hand.
 * MarketFamily picks among them by name, and each works alone, sharing only the finishes.
 */
namespace VantorGames.Art.Market;

/// <summary>What offers are printed on, and the mushrooms that carry them.</summary>
internal static class Offers
{
    private static readonly Finish Large = new(6, 18, 5, 0.3f), Medium = new(5, 10, 3, 0);

    /// <summary>A label that can be stretched between its corners.</summary>
    public static Picture Card(bool special) => new(300, 300, () => Studio.Figure(300, 300, 4, ink =>
    {
        ink.Paint(Form.Box(10, 10, 290, 290, 18), special ? Palette.Gold : Palette.Brass, new(0, 10, 5, 0));
        ink.Paint(Form.Box(22, 22, 278, 278, 12), special ? Palette.Hex(0x7E3A44) : Palette.Hex(0x5A3E2C), new(3, 0, 0, 0));
        ink.Contour(Form.Box(34, 34, 266, 266, 8), 3, Palette.Fade(Palette.Candle, 0.6f));
        // The rivets end 37 from the outer edge, well inside the 60 that Edges keeps, so
        // stretching does not distort them.
        foreach (var (x, y) in new[] { (24f, 24f), (276f, 24f), (24f, 276f), (276f, 276f) }) ink.Rivet(x, y, 13, Palette.Brass);
    }, 300, 5)) { Edges = new(60, 60, 60, 60) };

    /// <summary>More mushrooms, more muscle: the last one needs a wheelbarrow and a friend.</summary>
    public static void Guy(Ink ink, int rank)
    {
        float size = 0.56f + rank * 0.05f, load = rank * 12;
        // Three mushrooms for each rank, in rows of four. The whole division i / 4 is the row: i =
        // 5 is in row 1, at 362, 348.
        for (int i = 0; i < rank * 3; i++) GameIcon.On(ink, Sign.Mushroom, 330 + i % 4 * 46 - i / 4 * 14, 400 - i / 4 * 52, 92);
        using (ink.Posed(190 + rank * 4, 470, 0, size))
        {
            // Puts 256, 470 of the toadstool on the pivot of the outer pose, so he grows from 0.56
            // to 0.81 upwards while his feet stay at 470.
            using var _ = ink.Posed(-256, -470);
            Oddities.Toadstool(ink, new(rank, Mood.Calm, new Dice(rank + 3)));
        }
        if (rank < 3) return;
        ink.Paint(Form.Poly(296, 420, 500, 404, 470, 466, 330, 472), Palette.Oak, Large);
        ink.Paint(Form.Oval(360, 474 - load * 0.1f, 30, 30), Palette.Iron, Medium); ink.Paint(Form.Oval(360, 474 - load * 0.1f, 9, 9), Palette.Brass, Medium);
    }

    public static void Finger(Ink ink)
    {
        ink.Paint(Form.Blob(330, 250, 330, 250, 500, 230, 500, 230, 500, 390, 500, 390, 330, 370, 330, 370), Palette.Wine, Large);
        // The fist comes last and covers both the root of the finger and the edge of the sleeve.
        using (ink.Posed(310, 310, 0, 2.6f)) { ink.Paint(Form.Blob(-96, -12, -40, -18, 4, -20, 4, 6, -40, 4, -96, 2), Palette.Hex(0x8A84B4), Medium); ink.Fist(0, 0, 30, Palette.Hex(0x8A84B4)); }
    }
}
