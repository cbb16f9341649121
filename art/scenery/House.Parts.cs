/*
 * Draws the parts that houses are put together from, and some that stand alone: windows, doors,
 * lamps, signs, roofing, chimneys, towers, flags and crates. Each takes a position and sizes and
 * paints straight onto the ink, with later shapes covering earlier ones, so the order of the calls
 * is the order of depth. Rows of tiles are clipped to their roof, and their gathered lines must be
 * flushed before the clip ends. The house painter calls many of these in its own posed and bent
 * frame; the tower sets up such a frame for itself and its cone.
 */
namespace VantorGames.Art.Scenery;

internal static partial class House
{
    public static readonly Tone Snowy = new(Palette.Hex(0xF1F1EC), SKColors.White, Palette.Hex(0xB4C0D8));
    private static readonly SKColor LitPane = Palette.Hex(0xFFCF5E);

    /// <summary>
    /// x, y is the middle of the pane, and w and h are its full size. Shutters come first and the
    /// sill last, so that the frame covers the one and is covered by the other.
    /// </summary>
    private static void Window(Ink ink, float x, float y, float w, float h, HouseLook look, Tone beam)
    {
        // Keeps the bars and the frame, whose strokes have fixed widths, from filling a tiny pane.
        w = MathF.Max(w, 15);
        h = MathF.Max(h, 20);
        if (look.Shutters is { } shutters)
            foreach (int k in Sides)
            {
                // Each shutter reaches from 0.55 to 1.09 of the width from the middle, just clear
                // of the pane's edge at 0.5. For a width of 40 that is 22 to 43.6.
                ink.Paint(Form.Box(x + k * w * 0.82f - w * 0.27f, y - h * 0.52f, x + k * w * 0.82f + w * 0.27f, y + h * 0.52f, 2),
                    Far(shutters, look.Haze), Fine);
                for (int i = -1; i <= 1; i++)
                    ink.Stroke(Form.Line(x + k * w * 0.82f - w * 0.2f, y + i * h * 0.24f, x + k * w * 0.82f + w * 0.2f, y + i * h * 0.24f), 2.6f,
                        Palette.Fade(Palette.Ink, 0.6f), 1, 1);
            }
        var pane = Form.Box(x - w / 2, y - h / 2, x + w / 2, y + h / 2, 3);
        // Haze dulls a dark pane, but a lit one keeps its full colour and shines through the mist.
        ink.Paint(pane, look.Lit ? LitPane : Far(Palette.Hex(0x5B7480), look.Haze), Finish.Bare);
        if (look.Lit)
            ink.Shine(pane);
        else
            ink.Fill(Form.Poly(x - w / 2, y + h * 0.2f, x + w * 0.2f, y - h / 2, x + w / 2, y - h / 2, x - w / 2, y + h / 2),
                Palette.Fade(Palette.Cream, 0.35f));
        ink.Stroke(Form.Line(x, y - h / 2, x, y + h / 2), 3, null, 1, 1);
        ink.Stroke(Form.Line(x - w / 2, y, x + w / 2, y), 3, null, 1, 1);
        // A thick line in the colour of the beams makes the frame, and the thin one 3 units
        // further out gives it an edge.
        ink.Contour(pane, 7, beam.Base);
        ink.Contour(pane.Grow(3), 3);
        // Snow wins over flowers: a look with both gets the snowy sill and no box.
        if (look.Snow)
            ink.Paint(Form.Blob(x - w * 0.7f, y + h * 0.5f, x, y + h * 0.4f, x + w * 0.7f, y + h * 0.5f, x + w * 0.6f, y + h * 0.62f,
                x - w * 0.6f, y + h * 0.62f), Snowy, new(2.6f, 3, 0, 0));
        else if (look.Flowers)
        {
            ink.Paint(Form.Box(x - w * 0.72f, y + h * 0.54f, x + w * 0.72f, y + h * 0.74f, 3), Palette.Leather, Fine);
            for (int i = 0; i < 6; i++)
            {
                // Six tufts from -0.62 to 0.63 of the width. The odd ones, three in all, carry a
                // bloom, which is painted after its leaves and a little higher.
                float fx = x - w * 0.62f + i * w * 0.25f;
                ink.Fill(Form.Oval(fx, y + h * 0.5f, w * 0.17f, w * 0.14f), i % 2 == 0 ? Palette.Leaf : Palette.Moss);
                if (i % 2 == 1)
                    ink.Fill(Form.Oval(fx - 2, y + h * 0.46f, w * 0.1f, w * 0.1f),
                        ink.Dice.Pick(Palette.Brick, Palette.Rose, Palette.Ochre, Palette.Cream));
            }
        }
    }

    /// <summary>A round-headed door on a step, with a lamp beside it.</summary>
    public static void Doorway(Ink ink, float x, float y, float w, float h, Tone wood, Tone stone, bool lit, bool lamp = true)
    {
        // w is half the width of the door leaf, not the whole, and y is its foot. With w 25 the
        // leaf is 50 wide, the stone frame 61 and the step 75. They are painted from the step
        // inwards, each over the last.
        ink.Paint(Form.Box(x - w * 1.5f, y - 7, x + w * 1.5f, y + 9, 4), stone.Lighter(0.2f), Fine);
        ink.Paint(Form.Blob(x - w * 1.22f, y, x - w * 1.22f, y, x - w * 1.22f, y - h * 0.7f, x, y - h * 1.16f, x + w * 1.22f, y - h * 0.7f,
            x + w * 1.22f, y, x + w * 1.22f, y), stone, Fine);
        var leaf = Form.Blob(x - w, y, x - w, y, x - w, y - h * 0.68f, x, y - h * 1.03f, x + w, y - h * 0.68f, x + w, y, x + w, y);
        ink.Paint(leaf, wood, Medium);
        // The joints of the boards run up to 1.1 of the height, past the top of the leaf at 1.03,
        // and the clip cuts them to its round head.
        using (ink.Within(leaf))
            for (int i = -1; i <= 1; i++)
                ink.Stroke(Form.Line(x + i * w * 0.5f, y, x + i * w * 0.5f, y - h * 1.1f), 3, Palette.Fade(wood.Dark, 0.95f), 1, 1);
        // Two iron bands start at the left edge, so the door hangs on that side and the knob sits
        // at the right.
        foreach (float v in new[] { 0.22f, 0.62f })
            ink.Stroke(Form.Line(x - w, y - h * v, x + w * 0.3f, y - h * v), 5, Palette.Iron, 1, 0.2f);
        ink.Rivet(x + w * 0.62f, y - h * 0.42f, MathF.Max(3, w * 0.1f), Palette.Gold);
        if (lamp)
            Lantern(ink, x + w * 1.8f, y - h * 0.92f, w * 0.36f, lit);
    }

    public static void Lantern(Ink ink, float x, float y, float size, bool lit)
    {
        // x, y is the middle of the glass, which reaches one size up and down. The arm comes from
        // the left, so whatever holds the lantern must stand on that side.
        ink.Stroke(Form.Line(x - size, y - size * 1.7f, x, y - size * 1.8f, x, y - size), 4, null, 0.9f, 0.9f);
        ink.Paint(Form.Poly(x - size * 0.8f, y - size, x + size * 0.8f, y - size, x + size * 0.6f, y + size, x - size * 0.6f, y + size),
            lit ? LitPane : Palette.Hex(0xB9C4B4), new(3.4f, 0, 0, 0));
        if (lit)
            ink.Shine(Form.Oval(x, y, size, size * 1.2f));
        // The roof of the lantern comes last, so that the shine of the glass doesn't wash over it.
        ink.Paint(Form.Poly(x - size, y - size, x, y - size * 1.7f, x + size, y - size), Palette.Iron, Fine);
    }

    /// <summary>A board with the sign of the house on an iron arm; the same signs stand in the menu.</summary>
    public static void Board(Ink ink, Sign sign, float x, float y, float size, int side)
    {
        // x is where the arm is fixed, and side, 1 or -1, is the way it points. The board is half
        // a size wide to either hand, so 0.06 of the size stays free beside the wall: 6 units for
        // a size of 100.
        float cx = x + side * size * 0.56f;
        ink.Stroke(Form.Line(x, y - size * 0.62f, cx + side * size * 0.5f, y - size * 0.62f), 6, null, 1, 1);
        ink.Stroke(Form.Line(x, y - size * 0.9f, x + side * size * 0.2f, y - size * 0.74f, x + side * size * 0.42f, y - size * 0.64f),
            4, null, 0.9f, 0.9f);
        // The hangers end a little below the board's top edge, and the board painted over them
        // hides their ends.
        foreach (float k in new[] { -0.3f, 0.3f })
            ink.Stroke(Form.Line(cx + k * size, y - size * 0.62f, cx + k * size, y - size * 0.42f), 3.6f, null, 1, 1);
        ink.Paint(Form.Box(cx - size * 0.5f, y - size * 0.46f, cx + size * 0.5f, y + size * 0.5f, 8), Palette.Hex(0x7A4E30), Medium);
        ink.Contour(Form.Box(cx - size * 0.42f, y - size * 0.38f, cx + size * 0.42f, y + size * 0.42f, 5), 3, Palette.Brass);
        GameIcon.On(ink, sign, cx, y + size * 0.02f, size * 0.74f);
    }

    /// <summary>Tiles in rows from the ridge down; some are newer than others, and some have moved.</summary>
    public static void Shingles(Ink ink, Patch plane, Tone roof, int rows)
    {
        // The plane must run from the ridge at 0 down to the eaves at 1, because rows are counted
        // that way and the tiles point towards 1.
        ink.Paint(plane.Form, roof, Large);
        // About 27 units to a tile, measured along the eaves, and at least 3. Eaves of 270 give
        // 10.
        int count = Math.Max(3, (int)(SKPoint.Distance(plane.At(0, 1), plane.At(1, 1)) / 27));
        // Tiles start one place before the edge and end one place after it, so that shifted rows
        // leave no gap; the clip cuts off what stands out.
        using (ink.Within(plane.Form))
        {
            for (int row = 0; row < rows; row++)
                for (int i = -1; i <= count; i++)
                {
                    // Fewer than half the tiles get a tint of their own, and the rest show the
                    // roof's plain colour.
                    if (!ink.Dice.Chance(0.42f))
                        continue;
                    // Odd rows shift by half a tile. The slip lowers a tile's foot by up to 0.12
                    // of a row, which makes it look loose.
                    float u = (i + row % 2 * 0.5f) / count, v = row / (float)rows, slip = ink.Dice.Range(0, 0.12f) / rows;
                    SKPoint a = plane.At(u, v), b = plane.At(u + 1f / count, v), c = plane.At(u + 0.92f / count, v + 0.94f / rows + slip),
                        m = plane.At(u + 0.5f / count, v + 1.16f / rows + slip), d = plane.At(u + 0.08f / count, v + 0.94f / rows + slip);
                    ink.Fill(Form.Poly(a.X, a.Y, b.X, b.Y, c.X, c.Y, m.X, m.Y, d.X, d.Y),
                        Palette.Fade(ink.Dice.Chance(0.5f) ? roof.Light : roof.Dark, ink.Dice.Range(0.12f, 0.42f)));
                }
            // Starts at 1, since no row ends at the ridge. One mark in ten or so is left out, so
            // that the lines look worn.
            for (int row = 1; row <= rows; row++)
                for (int i = -1; i <= count; i++)
                {
                    float u = (i + row % 2 * 0.5f) / count, v = row / (float)rows;
                    if (!ink.Dice.Chance(0.9f))
                        continue;
                    SKPoint a = plane.At(u, v), b = plane.At(u + 0.5f / count, v + 0.26f / rows), c = plane.At(u + 1f / count, v);
                    ink.AddStroke(Form.Line(a.X, a.Y, b.X, b.Y, c.X, c.Y), 3.4f, 0.7f, 0.4f);
                }
            // Flushed after the tints, so that they don't cover the lines, and inside the clip, so
            // that the lines stay on the roof.
            ink.FlushStrokes(Palette.Fade(roof.Dark, 0.95f));
        }
        // Outside the clip, which would cut away the outer half of the line.
        ink.Contour(plane.Form, 6);
    }

    /// <summary>Snow lies from the ridge down and hangs over a little.</summary>
    public static void SnowOn(Ink ink, Patch plane, float depth = 0.52f)
    {
        var edge = new List<float>();
        // The outline begins a little beyond the ridge, goes along it from left to right, and
        // comes back from right to left along the tongues, so that it closes without crossing
        // itself.
        SKPoint a = plane.At(-0.01f, -0.05f), b = plane.At(1.01f, -0.05f);
        edge.AddRange([a.X, a.Y, a.X, a.Y, b.X, b.Y, b.X, b.Y]);
        // On a narrow roof it has fewer tongues, and shorter ones.
        float along = SKPoint.Distance(plane.At(0, depth), plane.At(1, depth)), down = SKPoint.Distance(plane.At(0.5f, 0), plane.At(0.5f, 1));
        int tongues = Math.Clamp((int)(along / 24), 3, 10);
        // Shortens the tongues where they are crowded. With 240 along and 200 down there are 10 of
        // them at 0.96 of full length; with 60 along there are 3 at 0.8.
        float length = Math.Min(1, 1.6f * along / (tongues * down * 0.2f));
        for (int i = tongues; i >= 0; i--)
        {
            // Even points hang lower and odd ones draw back. At a depth of 0.52 and full length
            // they lie about 0.6 and 0.46 down the roof, before chance moves them.
            var p = plane.At((float)i / tongues, depth + length * (ink.Dice.Around(0, 0.12f) + (i % 2 == 0 ? 0.08f : -0.06f)));
            edge.AddRange([p.X, p.Y]);
        }
        ink.Paint(Form.Blob([.. edge]), Snowy, new(3.8f, 8, 0, 0));
    }

    public static void Chimney(Ink ink, float x, float y, float height, Tone stone, bool snow = false)
    {
        // The stack goes 20 units below y, so that a roof painted afterwards can cover its foot.
        // There is a row for each 18 units of height, and at least 3.
        ink.Masonry(new(new(x - 18, y - height), new(x + 18, y - height), new(x + 18, y + 20), new(x - 18, y + 20)), stone,
            Math.Max(3, (int)(height / 18)), 20, Fine);
        ink.Contour(Form.Box(x - 18, y - height, x + 18, y + 20), 4.6f);
        ink.Paint(Form.Box(x - 24, y - height - 12, x + 24, y - height + 4, 3), stone.Lighter(0.2f), Fine);
        ink.Paint(Form.Box(x - 9, y - height - 28, x + 9, y - height - 10, 2), Palette.Clay, Fine);
        // The snow comes after the pot and closes round its foot.
        if (snow)
            ink.Paint(Form.Blob(x - 26, y - height - 10, x, y - height - 22, x + 26, y - height - 10, x + 18, y - height - 4, x - 18, y - height - 4),
                Snowy, new(2.6f, 3, 0, 0));
    }

    private static void Ivy(Ink ink, float x, float y, float height, float side)
    {
        // x, y is the foot. A positive side bends the top to the right, a negative one to the
        // left.
        ink.Foliage(Form.Blob(x - 16, y, x + 16, y, x + 14 + side * 22, y - height * 0.4f, x + side * 4, y - height * 0.66f,
            x + side * 18, y - height, x - side * 14, y - height * 0.96f, x - 18, y - height * 0.5f), Palette.Leaf, 15, Fine);
    }

    /// <summary>A round tower under a pointed roof, or with battlements when the roof is left out.</summary>
    public static void Tower(Ink ink, float x, float y, float width, float height, Tone stone, SKColor? roof, float lean = 0, bool lit = false,
        float haze = 0, bool snow = false)
    {
        // width is the whole tower and w is half of it; most shapes below are measured in w.
        float w = width / 2;
        // From here the middle of the base is 0, 0 and up is negative. Both frames last until the
        // method ends, so the cone stands and leans with the wall.
        using var _ = ink.Posed(x, y);
        // The shift grows with height: at 200 up, a lean of 1 moves a point 24 to the right. The
        // sine adds a sway of up to 4 units to either side.
        using var bent = ink.Bent(p => new(p.X + lean * (-p.Y) * 0.12f + 4 * MathF.Sin(p.Y / 110), p.Y));
        // Just the base colour of the given tone is used; its own light and dark are dropped, even
        // without haze.
        stone = Far(stone.Base, haze);
        ink.CastShadow(w * 0.4f, 0, w * 1.6f, w * 0.34f, 0.45f);
        var wall = Form.Blob(-w * 1.12f, 0, -w * 1.12f, 0, -w, -height * 0.3f, -w * 0.94f, -height, -w * 0.94f, -height, w * 0.94f, -height,
            w * 0.94f, -height, w, -height * 0.3f, w * 1.12f, 0, w * 1.12f, 0, 0, w * 0.2f);
        ink.Paint(wall, stone, new(6, w * 0.55f, 5, 0));
        using (ink.Within(wall))
        {
            // A few stones show through the plaster.
            for (int i = 0; i < (int)(height * width / 2600) + 3; i++)
            {
                // Height must be more than 22, or the range for sy would be turned round.
                float sx = ink.Dice.Range(-w * 0.85f, w * 0.85f), sy = -ink.Dice.Range(10, height - 12), r = ink.Dice.Range(0.12f, 0.2f) * w;
                // One number serves both sides: stones on the left are lightened by up to 0.4,
                // those in the shadow darkened by 0.3 to 0.7.
                float light = ink.Dice.Range(0, 0.4f);
                // Those at the right are in the shadow of the wall.
                ink.Paint(Form.Oval(sx, sy, r * 1.3f, r * 0.72f, 0.3f).Wobble(i, 2, 9),
                    sx > w * 0.4f ? stone.Darker(0.7f - light) : stone.Lighter(light), new(2.8f, 4, 2, 0));
            }
        }
        ink.Contour(wall, 6);
        // There is one window even on the lowest tower. More follow downwards, 118 apart, while
        // the height allows them and they keep clear of the ground. A tower of 400 gets two, at
        // 288 and 170 up.
        for (int i = 0; i == 0 || (i < height / 150 && i * 118 < height * 0.72f - 60); i++)
        {
            float wy = -height * 0.72f + i * 118, wx = (i % 2 == 0 ? -0.16f : 0.24f) * w;
            ink.Paint(Form.Blob(wx - 15, wy + 26, wx - 15, wy + 26, wx - 15, wy - 12, wx, wy - 30, wx + 15, wy - 12, wx + 15, wy + 26,
                wx + 15, wy + 26), stone.Lighter(0.3f), Fine);
            var pane = Form.Blob(wx - 9, wy + 22, wx - 9, wy + 22, wx - 9, wy - 10, wx, wy - 22, wx + 9, wy - 10, wx + 9, wy + 22, wx + 9, wy + 22);
            ink.Fill(pane, lit ? LitPane : Far(Palette.Hex(0x3F4A5C), haze).Base);
            if (lit)
                ink.Shine(pane);
        }
        // This ring hides the top edge of the wall, and the cone or the battlements are then set
        // upon it.
        ink.Paint(Form.Blob(-w * 1.16f, -height + 4, -w * 1.16f, -height + 4, 0, -height + w * 0.24f, w * 1.16f, -height + 4, w * 1.16f, -height + 4,
            w * 1.16f, -height - 26, w * 1.16f, -height - 26, 0, -height - 26 + w * 0.22f, -w * 1.16f, -height - 26, -w * 1.16f,
            -height - 26), stone.Lighter(0.2f), Medium);
        // Without a roof, five blocks stand on the rim. The outer two start 6 units higher than
        // the middle one, and the feet hang lower towards the middle, which follows the curve of
        // the rim.
        if (roof is { } tone)
            Cone(ink, w, height, Far(tone, haze), snow);
        else
            for (int i = -2; i <= 2; i++)
                ink.Paint(Form.Box(i * w * 0.54f - w * 0.17f, -height - 26 - w * 0.34f + MathF.Abs(i) * -3, i * w * 0.54f + w * 0.17f,
                -height - 20 + (2 - MathF.Abs(i)) * w * 0.05f, 3), stone.Lighter(0.15f), Medium);
    }

    private static void Cone(Ink ink, float w, float height, Tone t, bool snow)
    {
        // Takes no position, because it counts on the frame of the tower: 0 is the middle and
        // -height the top of the wall. With w 50 and height 300 the tip is 434 up.
        float width = 2 * w;
        var cone = Form.Blob(-w * 1.4f, -height - 14, -w * 1.4f, -height - 14, -w * 0.55f, -height - width * 0.62f, 0, -height - width * 1.34f,
            0, -height - width * 1.34f, w * 0.62f, -height - width * 0.6f, w * 1.4f, -height - 14, w * 1.4f, -height - 14, 0, -height + w * 0.2f);
        ink.Paint(cone, t, new(6, w * 0.6f, 5, 0));
        // The rows don't narrow towards the tip; each has nine tiles, and the clip gives them the
        // shape of the cone.
        using (ink.Within(cone))
        {
            for (int row = 0; row < 8; row++)
                for (int i = -4; i <= 4; i++)
                {
                    float cx = i * w * 0.36f + row % 2 * w * 0.18f, cy = -height - 26 - row * width * 0.155f;
                    if (ink.Dice.Chance(0.3f))
                        ink.Fill(Form.Oval(cx, cy, w * 0.17f, w * 0.15f), Palette.Fade(ink.Dice.Chance(0.5f) ? t.Light : t.Dark, 0.3f));
                    ink.AddStroke(Form.Line(cx - w * 0.18f, cy - 6, cx, cy + 6, cx + w * 0.18f, cy - 6), 3.4f, 0.6f, 0.4f);
                }
            // Must come before the snow, or the lines of the tiles would be drawn on top of it.
            ink.FlushStrokes(Palette.Fade(t.Dark, 0.9f));
            if (snow)
                ink.Paint(Form.Blob(0, -height - width * 1.4f, -w * 0.7f, -height - width * 0.62f, -w * 0.9f, -height - width * 0.4f,
                    -w * 0.4f, -height - width * 0.5f, -w * 0.1f, -height - width * 0.3f, w * 0.3f, -height - width * 0.52f,
                    w * 0.8f, -height - width * 0.5f), Snowy, new(3.4f, 8, 0, 0));
        }
        ink.Contour(cone, 6);
    }

    public static void Flag(Ink ink, float x, float y, float size, SKColor cloth, float wave = 0)
    {
        // x, y is the foot of the pole. The cloth flies to the right and is notched at its end.
        // wave moves its middle and its corners opposite ways: with size 100 and wave 0.1 the
        // upper edge is 150 up in the middle and 140 at the corner.
        ink.Stroke(Form.Line(x, y, x, y - size * 1.5f), 6, null, 1, 1);
        ink.Paint(Form.Blob(x + 2, y - size * 1.46f, x + 2, y - size * 1.46f, x + size * 0.5f, y - size * (1.4f + wave),
            x + size, y - size * (1.5f - wave), x + size, y - size * (1.5f - wave), x + size * 0.8f, y - size * 1.24f, x + size,
            y - size * (1.0f - wave), x + size, y - size * (1.0f - wave), x + size * 0.5f, y - size * (0.9f + wave), x + 2, y - size * 0.96f,
            x + 2, y - size * 0.96f), cloth, Medium);
    }

    public static void Crate(Ink ink, float x, float y, float size, Tone wood)
    {
        ink.CastShadow(x, y, size * 0.7f, size * 0.12f, 0.5f);
        // x, y is the middle of the base, and the crate is a little lower than wide, 0.86 of the
        // size.
        ink.Board(new(new(x - size / 2, y - size * 0.86f), new(x + size / 2, y - size * 0.86f), new(x + size / 2, y), new(x - size / 2, y)), wood,
            Medium, 5);
        ink.Contour(Form.Box(x - size * 0.4f, y - size * 0.76f, x + size * 0.4f, y - size * 0.1f, 2), 4, Palette.Fade(wood.Dark, 0.95f));
        ink.Paint(Form.Ribbon(Form.Line(x - size * 0.38f, y - size * 0.12f, x + size * 0.38f, y - size * 0.74f), _ => size * 0.06f),
            wood.Lighter(0.2f), Fine);
    }
}
