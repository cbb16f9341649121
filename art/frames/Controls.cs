/*
 * Paints the controls that are switched, chosen, typed into or filled, along with slots, rows and
 * bars. Most painters measure from the board's edges and work from back to front: a hollow, the
 * shade in it, then a rim that covers the hollow's edge. Knob, Tick and Seal have fixed sizes
 * instead. Only Seal, Slot and the two liquids read the board's tint; the others use set colours.
 * States come in as arguments or have a painter of their own, and nothing is kept between calls.
 */
namespace VantorGames.Art.Frames;

/// <summary>What is switched, chosen, typed into or filled.</summary>
internal static class Controls
{
    /// <summary>
    /// Lays only the ground colour, with all finishing values at 0. Callers add shade and rim
    /// afterwards, since this would cover them.
    /// </summary>
    private static void Well(Ink ink, float x0, float y0, float x1, float y1, float radius, SKColor color) =>
        ink.Paint(Form.Box(x0, y0, x1, y1, radius), color, new(0, 0, 0, 0));

    public static void Tab(Board board, bool active)
    {
        var (ink, w, h, _) = board;
        float top = active ? 8 : 18;
        // Both shapes run 20 past the lower edge of the board, so their foot is cut off and the
        // tab seems to go on into what lies below. An inactive tab starts 10 lower than the active
        // one.
        ink.Paint(Form.Blob(10, h + 20, 10, h + 20, 14, top + 26, 34, top, 34, top, w - 34, top, w - 34, top, w - 14, top + 26,
            w - 10, h + 20, w - 10, h + 20), Palette.Brass, new(4, 6, 3, 0));
        ink.Paint(Form.Blob(20, h + 20, 20, h + 20, 23, top + 30, 39, top + 9, 39, top + 9, w - 39, top + 9, w - 39, top + 9, w - 23, top + 30,
            w - 20, h + 20, w - 20, h + 20), active ? Palette.Hex(0xE6CF9F) : Palette.Hex(0x6B452C), new(3.4f, 0, 3, 0));
        if (!active)
            ink.Fill(Form.Box(18, h - 12, w - 18, h), Palette.Fade(Palette.Ink, 0.35f));
    }

    public static void Choice(Board board)
    {
        var (ink, w, h, _) = board;
        Well(ink, 6, 6, w - 6, h - 6, 14, Palette.Hex(0x33201B));
        ink.Fill(Form.Box(12, 9, w - 12, 19, 5), Palette.Fade(Palette.Ink, 0.5f));
        Panels.BrassRim(ink, 8, 8, w - 8, h - 8, 12, Palette.Brass, 3.4f);
    }

    /// <summary>
    /// Paints the mark alone, without a well or a rim. It begins 14 from the sides, which keeps it
    /// clear of the rim that Choice draws at 8.
    /// </summary>
    public static void ChoiceOn(Board board)
    {
        var (ink, w, h, _) = board;
        ink.Paint(Form.Box(14, 13, w - 14, h - 14, 8), Palette.Hex(0x8A5A32), new(3, 5, 3, 0));
        ink.Contour(Form.Box(14, 13, w - 14, h - 14, 8), 3.4f, Palette.Gold);
    }

    public static void Field(Board board, bool focus)
    {
        var (ink, w, h, _) = board;
        Well(ink, 6, 6, w - 6, h - 6, 8, Palette.Hex(0xF0DFB6));
        ink.Fill(Form.Poly(8, 8, w - 8, 8, w - 12, 15, 15, 15, 15, h - 12, 8, h - 8), Palette.Fade(Palette.Hex(0x6B4A30), 0.35f));
        ink.Contour(Form.Box(6, 6, w - 6, h - 6, 8), focus ? 6 : 3.6f, focus ? Palette.Gold : Palette.Leather);
    }

    public static void Switch(Board board, bool on)
    {
        var (ink, w, h, _) = board;
        Well(ink, 7, 10, w - 7, h - 10, 20, on ? Palette.Hex(0x5E8A3C) : Palette.Hex(0x3B2620));
        ink.Fill(Form.Box(12, 13, w - 12, 21, 6), Palette.Fade(Palette.Ink, 0.45f));
        Panels.BrassRim(ink, 8, 11, w - 8, h - 11, 18, Palette.Brass, 3.2f);
        // The knob's centre keeps 28 from the end it rests at: x 28 or 84 on a board 112 wide.
        // With a radius of 23 it is taller than the well and must be painted after the rim it
        // overlaps.
        ink.Paint(Form.Oval(on ? w - 28 : 28, h / 2, 23, 23), on ? Palette.Gold : Palette.Hex(0x9C948A), new(3.4f, 7, 3, 0));
    }

    public static void Checkbox(Board board)
    {
        var (ink, w, h, _) = board;
        Well(ink, 7, 7, w - 7, h - 7, 9, Palette.Hex(0xF0DFB6));
        ink.Fill(Form.Poly(10, 10, w - 10, 10, w - 14, 17, 17, 17, 17, h - 14, 10, h - 10), Palette.Fade(Palette.Hex(0x6B4A30), 0.4f));
        Panels.BrassRim(ink, 8, 8, w - 8, h - 8, 9, Palette.Brass, 3.4f);
    }

    /// <summary>Wax in which a signet has left its hollow.</summary>
    public static void Seal(Board b)
    {
        Tone wax = b.Tint ?? Palette.Brick;
        // The radii are fixed and only the centre follows the board, so a board much smaller than
        // 84 would cut the wax off.
        b.Ink.Paint(Form.Oval(b.W / 2, b.H / 2, 37, 36).Wobble(5, 3.4f, 17), wax, new(3.5f, 8, 3, 0));
        b.Ink.Paint(Form.Oval(b.W / 2 + 1, b.H / 2 + 1, 27, 26), wax.Darker(0.22f), new(2.4f, 0, 2, 0));
    }

    public static void Socket(Board board)
    {
        var (ink, w, h, _) = board;
        ink.Paint(Form.Oval(w / 2, h / 2, w / 2 - 6, h / 2 - 6), Palette.Brass, new(0, 7, 3, 0));
        ink.Fill(Form.Oval(w / 2, h / 2, w / 2 - 14, h / 2 - 14), Palette.Hex(0x2A1815));
        // Set 2 to the right and 4 down, so the dark hollow shows mostly at the upper left. On a
        // board of 56 it leaves 9 dark above and 1 below.
        ink.Fill(Form.Oval(w / 2 + 2, h / 2 + 4, w / 2 - 18, h / 2 - 19), Palette.Hex(0x4A3024));
    }

    public static void Eddy(Board board)
    {
        var (ink, w, h, _) = board;
        ink.Paint(Form.Oval(w / 2, h / 2, w / 2 - 8, h / 2 - 8), Palette.Hex(0xA89CA4), new(0, 9, 4, 0));
        // Nine turns of 40 degrees close the circle, so the joints are evenly spaced. Each line
        // starts at the centre; the water painted afterwards hides all but the outer 15, and has
        // to come after the loop.
        for (int stone = 0; stone < 9; stone++)
            using (ink.Posed(w / 2, h / 2, stone * 40))
                ink.Stroke(Form.Line(0, 0, 0, h / 2 - 8), 3.4f, null, 1, 1);
        ink.Paint(Form.Oval(w / 2, h / 2, w / 2 - 23, h / 2 - 23), Palette.Hex(0x2C64AC), new(5, 0, 0, 0));
    }

    public static void Rail(Board board)
    {
        var (ink, w, h, _) = board;
        Well(ink, 6, 9, w - 6, h - 9, 7, Palette.Hex(0x2A1815));
        ink.Contour(Form.Box(6, 9, w - 6, h - 9, 7), 2.8f, Palette.Brass);
    }

    public static void Knob(Board board)
    {
        var ink = board.Ink;
        // These coordinates are set for a board of 56 by 60 with its middle at x 28. A change of
        // that size in the table needs new ones here and in the notches below.
        ink.Paint(Form.Blob(28, 7, 28, 7, 47, 18, 47, 18, 47, 44, 28, 54, 9, 44, 9, 18, 9, 18), Palette.Brass, new(3.4f, 7, 3, 0));
        for (int i = -1; i <= 1; i++)
            ink.Stroke(Form.Line(28 + i * 8, 24, 28 + i * 8, 40), 3, Palette.Fade(Palette.Ink, 0.7f), 1, 1);
    }

    /// <summary>A stud below the rail of a slider.</summary>
    public static void Tick(Board board, bool isReached) =>
        board.Ink.Paint(Form.Oval(8, 8, 5.5f, 5.5f), isReached ? Palette.Gold : Palette.Hex(0x8F7B63), new(1.6f, 2, 1, 0));

    /// <summary>The more arrowheads, the faster.</summary>
    public static void Pace(Board board, int arrows)
    {
        // Arrowheads get narrower as their number grows, so that the row fits. Three are 44 wide
        // and 34 apart, 112 in all; on a board of 128 they start at 8 + 4 = 12 and end at 124. The
        // 4 shifts the row right of the middle.
        float width = 74 - 10 * arrows, step = 34, left = (board.W - width - (arrows - 1) * step) / 2 + 4;
        // Runs from right to left so that each tip lies over the base of the next arrowhead. With
        // three, the first ends at 56 and the second begins at 46.
        for (int i = arrows - 1; i >= 0; i--)
        {
            float x = left + i * step;
            board.Ink.Paint(Form.Poly(x, 24, x + width, 64, x, 104), Palette.Cream, new(5, 7, 3, 0));
        }
    }

    public static void ScrollRail(Board board)
    {
        var (ink, w, h, _) = board;
        Well(ink, 7, 5, w - 7, h - 5, 7, Palette.Hex(0x2A1815));
        ink.Contour(Form.Box(7, 5, w - 7, h - 5, 7), 2.2f, Palette.Fade(Palette.Brass, 0.7f));
    }

    public static void ScrollThumb(Board board)
    {
        var (ink, w, h, _) = board;
        ink.Paint(Form.Box(5, 5, w - 5, h - 5, 9), Palette.Brass, new(0, 5, 3, 0));
        for (int i = -1; i <= 1; i++)
            ink.Stroke(Form.Line(9, h / 2 + i * 7, w - 9, h / 2 + i * 7), 2.6f, Palette.Fade(Palette.Ink, 0.65f), 1, 1);
    }

    public static void Row(Board board, Look look)
    {
        var (ink, w, h, _) = board;
        // Only Hover is told apart; any other look gives the plain row.
        bool hover = look == Look.Hover;
        ink.Fill(Form.Box(3, 3, w - 3, h - 3, 9), hover ? Palette.Fade(Palette.Hex(0x7A4E30), 0.6f) : Palette.Fade(Palette.Hex(0x2A1815), 0.5f));
        if (hover)
            ink.Contour(Form.Box(4, 4, w - 4, h - 4, 9), 2.6f, Palette.Fade(Palette.Brass, 0.8f));
    }

    public static void RowSelected(Board board)
    {
        var (ink, w, h, _) = board;
        ink.Paint(Form.Box(6, 6, w - 6, h - 6, 9), Palette.Hex(0x684126), new(0, 5, 3, 0));
        ink.Contour(Form.Box(6, 6, w - 6, h - 6, 9), 3.6f, Palette.Gold);
        // Comes after the contour, so that the gold bar covers its left edge.
        ink.Paint(Form.Box(6, 10, 17, h - 10, 4), Palette.Gold, new(2.6f, 3, 0, 0));
    }

    /// <summary>A hollow for one thing; its rim and rivets tell how rare the thing is.</summary>
    public static void Slot(Board board, bool hover)
    {
        var (ink, w, h, tint) = board;
        SKColor rarity = tint ?? Palette.Hex(0xB39B7C);
        const float A = 10;
        var well = Form.Box(A, A, w - A, h - A, 12);
        ink.Fill(well, Palette.Mix(hover ? Palette.Hex(0xC4A87C) : Palette.Hex(0xA48660), rarity, 0.14f));
        // The shade has square corners while the well's are round, so it is clipped to the well.
        // The clip ends before the rim is drawn, which would otherwise lose what lies outside the
        // well.
        using (ink.Within(well))
            ink.Fill(Form.Poly(A, A, w - A, A, w - A, A + 9, A + 9, A + 9, A + 9, h - A, A, h - A), Palette.Fade(Palette.Ink, 0.35f));
        Panels.BrassRim(ink, A, A, w - A, h - A, 12, rarity, 4.4f);
    }

    /// <summary>A place where nothing lies: a hollow in the wood, quieter than any that is filled.</summary>
    /// <summary>A pocket with a leather lining.</summary>
    public static void EmptySlot(Board board)
    {
        var (ink, w, h, _) = board;
        const float A = 9, Seam = 23, Stitch = 12, Thread = 4;
        var well = Form.Box(A, A, w - A, h - A, 12);
        ink.Fill(well, Palette.Fade(Palette.Hex(0x4A3125), 0.86f));
        using (ink.Within(well))
        {
            ink.Fill(Form.Poly(A, A, w - A, A, w - A, A + 12, A + 12, A + 12, A + 12, h - A, A, h - A), Palette.Fade(Palette.Ink, 0.7f));
            ink.Fill(Form.Box(A, h - A - 5, w - A, h - A, 0), Palette.Fade(Palette.Leather, 0.6f));
        }
        var thread = Palette.Fade(Palette.Hex(0xD9A56C), 0.32f);
        // The run is measured from w and used both across and down, so it expects a square board.
        // At 160 the stitches start at 30, 51.6, 73.2, 94.8 and 116.4; the next would pass the
        // seam at 137. Taking off Thread on the far side keeps both seams 23 from their edges.
        for (float at = Seam + 7; at + Stitch < w - Seam; at += 1.8f * Stitch)
            foreach (float side in new[] { Seam, w - Seam - Thread })
            {
                ink.Fill(Form.Box(at, side, at + Stitch, side + Thread, 1), thread);
                ink.Fill(Form.Box(side, at, side + Thread, at + Stitch, 1), thread);
            }
        ink.Contour(well, 3.6f, Palette.Fade(Palette.Hex(0xC28756), 0.45f));
    }

    public static void Trough(Board board)
    {
        var (ink, w, h, _) = board;
        ink.Paint(Form.Box(8, 8, w - 8, h - 8, 14), Palette.Hex(0x4A3024), new(0, 0, 2, 0));
        ink.Fill(Form.Box(17, 14, w - 17, h - 14, 9), Palette.Hex(0x241613));
        ink.Fill(Form.Box(20, h - 19, w - 20, h - 16, 1), Palette.Fade(Palette.Oak, 0.5f));
        Panels.BrassRim(ink, 15, 13, w - 15, h - 13, 9, Palette.Brass, 3.4f);
        // The ornament is drawn once for the left end, and a horizontal scale of -1 mirrors it
        // from the right edge: on a board 200 wide the gems sit at x 17 and 183. Both cover the
        // rim, so they come last.
        foreach (int side in new[] { 1, -1 })
            using (ink.Posed(side > 0 ? 0 : w, h / 2, 0, side, 1))
            {
                ink.Paint(Form.Blob(4, 0, 10, -22, 26, -24, 36, -12, 30, 0, 36, 12, 26, 24, 10, 22), Palette.Brass, new(3.4f, 6, 2.5f, 0));
                ink.Gem(17, 0, 8, Palette.Brick, 1.15f);
            }
    }

    public static void Liquid(Board board) => Fill(board, 7, 0.34f, 2.4f);

    public static void SmallLiquid(Board board) => Fill(board, 5, 0.36f, 0);

    /// <summary>
    /// Lays the base, then a dark lower part, then a light strip. At a height of 32, Liquid is dark
    /// from 19.2 down and light from 3.5 to 10.9. The strip's corners take 2.5 off the radius, so
    /// radius must not be smaller than that. A line of 0 means no contour.
    /// </summary>
    private static void Fill(Board board, float radius, float light, float line)
    {
        var (ink, w, h, tint) = board;
        Tone tone = tint ?? Palette.Brick;
        ink.Fill(Form.Box(1, 1, w - 1, h - 1, radius), tone.Base);
        ink.Fill(Form.Box(1, h * 0.6f, w - 1, h - 1, radius - 1), Palette.Fade(tone.Dark, 0.7f));
        ink.Fill(Form.Box(3.5f, 3.5f, w - 3.5f, h * light, radius - 2.5f), Palette.Fade(tone.Light, 0.85f));
        if (line > 0)
            ink.Contour(Form.Box(1, 1, w - 1, h - 1, radius), line, Palette.Fade(Palette.Ink, 0.8f));
    }

    public static void Stripes(Board board)
    {
        var (ink, w, h, _) = board;
        // Each stripe leans to the right by the full height, so the loop starts at -h to fill the
        // left corner. The stripes repeat every 22, and the tile joins without a seam only if its
        // width is a multiple of that, as 88 is.
        for (float x = -h; x < w + h; x += 22)
            ink.Fill(Form.Poly(x, h, x + 10, h, x + 10 + h, 0, x + h, 0), Palette.Fade(Palette.Hex(0x6B3A20), 0.5f));
    }

    public static void SmallBar(Board board)
    {
        var (ink, w, h, _) = board;
        Well(ink, 5, 5, w - 5, h - 5, 9, Palette.Hex(0x241613));
        Panels.BrassRim(ink, 7, 7, w - 7, h - 7, 7, Palette.Brass, 2.6f);
    }
}
