/*
 * Paints the tavern window with the town behind it, both inside the whole room and as a separate
 * day layer. Window is called by Paint and works from back to front: Panes with View behind it,
 * frame, sill, the things on the sill, curtains and rail, then the light for the hour. DayWindow
 * reuses Panes, OnSill and Curtain, but cuts out the parts the room already shows. The shared
 * forms and pixel constants keep the two in line.
 */
namespace VantorGames.Art.Tavern;

/// <summary>The window with its curtains, and the town behind it.</summary>
internal static partial class TavernRoom
{
    /// <summary>
    /// Picture pixels before bending, not world units.
    /// </summary>
    private const float L = 1075, T = 318, R = 1405, B = 690, Mid = (L + R) / 2;

    /// <summary>
    /// Frame repeats the points of Opening as a line, so both lists must change together or the
    /// panes will no longer fill the frame.
    /// </summary>
    private static readonly Form Opening = Form.Blob(L, B, L, B, L, T + 90, Mid - 90, T + 8, Mid + 90, T + 8, R, T + 90, R, B, R, B),
        Frame = Form.Ribbon(Form.Line(L, B, L, B, L, T + 90, Mid - 90, T + 8, Mid + 90, T + 8, R, T + 90, R, B, R, B), _ => 17),
        Sill = Form.Box(L - 44, B - 8, R + 44, B + 30, 5).Wobble(3, 2), Rail = Form.Box(L - 84, T - 16, R + 84, T + 6, 9);

    /// <summary>The window by day, to be laid over that of the room, which is lit by its fires at any hour.</summary>
    public static Picture DayWindow
    {
        get
        {
            // Leaves 25 pixels on either side of the opening. Crooked moves a point by at most 15
            // sideways and 12 up or down, so the bent panes still fit.
            SKRectI area = new(1050, 290, 1430, 720);
            return Picture.Part(area, (int)Width, 1440, () => Studio.Layer(area, 3, Palette.Hex(0x8E867C), ink =>
            {
                using var _ = ink.Bent(Crooked);
                Panes(ink, isNight: false);
                // The order matters. Frame and sill are cut before OnSill paints, since bottle and
                // candle stand a few pixels below the sill's top edge and would lose their feet.
                // Curtains and rail are cut last because they hang in front of it all.
                ink.Cut(Frame.Grow(1));
                ink.Cut(Sill);
                using (ink.Within(Opening))
                    OnSill(ink, isLit: true);
                foreach (var before in new[] { Curtain(-1), Curtain(1), Rail })
                    ink.Cut(before);
            }, light => light.Lamp(Mid, 500, 560, Palette.Hex(0x988E78), 0.4f)));
        }
    }

    private static void Window(Ink ink, LightMap light, TavernLook look)
    {
        Panes(ink, look.Night);
        Tone oak = Palette.Hex(0x7A4C2C);
        ink.Paint(Frame, oak, Medium);
        ink.Paint(Sill, oak.Lighter(0.3f), Large);
        OnSill(ink, look.Night);
        foreach (int side in Sides)
        {
            float x = side < 0 ? L - 12 : R + 12;
            ink.Drape(Curtain(side), look.Cloth, Form.Line(x + side * 30, T + 16, x + side * 40, T + 200, x + side * 48, B),
                Form.Line(x - side * 76, T + 14, x - side * 40, T + 150, x + side * 18, T + 236), 7, Medium);
            // Min and Max put the edges in order for either side: on the left x is 1063, so side *
            // 2 gives 1061 and side * 58 gives 1005.
            ink.Paint(Form.Box(Math.Min(x + side * 2, x + side * 58), T + 222, Math.Max(x + side * 2, x + side * 58), T + 246, 6),
                Palette.Ochre, Fine);
        }
        ink.Paint(Rail, Palette.Brass, Medium);
        if (look.Night)
        {
            light.Lamp(Mid, 480, 380, Palette.Hex(0x6F86C0), 0.6f);
            light.Shaft(Form.Poly(1090, 960, 1390, 960, 1500, 1330, 960, 1330), Palette.Hex(0x5870B0), 0.35f, 34, false);
        }
        else
        {
            light.Lamp(Mid, 500, 560, Palette.Hex(0x988E78), 0.6f);
            light.Shaft(Form.Poly(L + 10, 350, R - 10, 336, 2010, 1210, 1400, 1370), Palette.Hex(0xFFE2A0), 0.2f, 9, true);
            // Two patches of sun on the floor, one for each wing. Each is 210 pixels wide at its
            // far edge and the step is 236, which leaves 26 dark for the post.
            for (int pane = 0; pane < 2; pane++)
                light.Shaft(Form.Poly(1392 + pane * 236, 1190 - pane * 30, 1602 + pane * 236, 1164 - pane * 30, 1770 + pane * 250, 1336 - pane * 42,
                    1530 + pane * 250, 1376 - pane * 42), Palette.Hex(0xFFD494), 0.6f, 5, false);
        }
    }

    /// <summary>Leaded diamonds, and a post between the wings.</summary>
    private static void Panes(Ink ink, bool isNight)
    {
        using (ink.Within(Opening))
        {
            View(ink, isNight);
            // Nine lines each way, dropping 402 pixels over 400, so they cross almost at right
            // angles. They start well outside the opening to reach its corners, and the clip trims
            // them.
            for (float d = -380; d < 400; d += 95)
            {
                ink.AddStroke(Form.Line(L + d, T - 10, L + d + 400, B + 20), 4.5f, 1, 1);
                ink.AddStroke(Form.Line(R - d, T - 10, R - d - 400, B + 20), 4.5f, 1, 1);
            }
            ink.FlushStrokes(isNight ? Palette.InkNight : Palette.InkSoft);
        }
        ink.Paint(Form.Box(Mid - 9, T + 4, Mid + 9, B, 2), Palette.Hex(0x7A4C2C), Medium);
    }

    /// <summary>
    /// Gets no light map, so a lit candle here adds no glow of its own. The foliage comes before
    /// the pot, whose rim hides its lower edge.
    /// </summary>
    private static void OnSill(Ink ink, bool isLit)
    {
        Props.Bottle(ink, L + 46, B - 6, 92, Palette.Teal, 2);
        Props.Candle(ink, R - 40, B - 4, 78, isLit);
        // A plant that has seen better days.
        ink.Foliage(Form.Oval(Mid + 62, B - 84, 44, 34), Palette.Moss, 22, Fine);
        ink.Paint(Form.Blob(Mid + 30, B - 52, Mid + 30, B - 52, Mid + 94, B - 52, Mid + 94, B - 52, Mid + 84, B - 6, Mid + 84, B - 6,
            Mid + 40, B - 6, Mid + 40, B - 6), Palette.Clay, Medium);
    }

    /// <summary>
    /// One outline serves both sides, with side as -1 or 1 to mirror it. It starts 12 pixels
    /// outside the opening, reaches in at the top and draws back beyond the edge at T + 238, where
    /// the band ties it.
    /// </summary>
    private static Form Curtain(int side)
    {
        float x = side < 0 ? L - 12 : R + 12;
        return Form.Blob(x + side * 40, T + 10, x + side * 40, T + 10, x - side * 88, T + 6, x - side * 88, T + 6, x - side * 56, T + 150,
            x + side * 6, T + 238, x + side * 14, B + 4, x + side * 14, B + 4, x + side * 60, B + 8, x + side * 60, B + 8, x + side * 52, T + 200);
    }

    /// <summary>The town outside: roofs, and a light in some of the windows.</summary>
    private static void View(Ink ink, bool isNight)
    {
        var (top, low) = isNight ? (Palette.Hex(0x2E3468), Palette.Hex(0x7C6FA6)) : (Palette.Hex(0x9CC8CC), Palette.Hex(0xF4E3B4));
        ink.Fill(Form.Box(L - 30, T - 30, R + 30, B + 20), top, low, new(L, T), new(L, B));
        float moonX = L + 96, moonY = T + 116;
        ink.Fill(Form.Oval(moonX, moonY, 42, 42), isNight ? Palette.Hex(0xF5ECC8) : Palette.Hex(0xFFF3C4));
        if (isNight)
        {
            // A disc in the colour of the sky turns the moon into a crescent. The mix of 0.3
            // matches the gradient at that height: 116 of 372 pixels down is 0.31. A moon moved up
            // or down needs another value.
            ink.Fill(Form.Oval(moonX + 17, moonY - 8, 34, 36), Palette.Mix(top, low, 0.3f));
            for (int i = 0; i < 14; i++)
                ink.Spark(ink.Dice.Range(L, R), ink.Dice.Range(T, T + 190), ink.Dice.Range(5, 10), Palette.Cream);
        }
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < 4; i++)
            {
                // The second row stands 40 pixels right and 70 lower and is painted over the
                // first, so it looks nearer. Houses may run past the opening, as Panes clips them.
                float x = L + 26 + i * 104 + row * 40, y = B - 176 + row * 70 + ink.Dice.Range(-22, 18), w = ink.Dice.Range(46, 58);
                Tone wall = isNight
                    ? Palette.Mix(Palette.Hex(0x45417A), Palette.Hex(0x2C2A58), row)
                    : Palette.Mix(Palette.Hex(0xCDB48C), Palette.Hex(0xB28C62), row);
                Tone roof = isNight
                    ? Palette.Mix(Palette.Hex(0x39356A), Palette.Hex(0x221F48), row)
                    : Palette.Mix(Palette.Hex(0xB5694C), Palette.Hex(0x8F4A3C), row);
                ink.Fill(Form.Box(x - w, y, x + w, B + 20), wall.Base);
                ink.Fill(Form.Blob(x - w * 1.25f, y + 12, x - w * 1.25f, y + 12, x - w * 0.3f, y - 40, x, y - 84, x, y - 84,
                    x + w * 0.4f, y - 36, x + w * 1.25f, y + 12, x + w * 1.25f, y + 12), roof.Base);
                foreach (float wx in new[] { x - 22, x + 10 })
                    if (ink.Dice.Chance(0.8f))
                        ink.Fill(Form.Box(wx, y + 22, wx + 15, y + 46, 4), isNight ? Palette.Hex(0xFFCF5E) : Palette.Hex(0x6C5A58));
            }
    }
}
