/*
 * Paints the stretchable grounds of the interface, from frames and cards to ribbons, chains and
 * lights, each onto the Board it is given. A painter takes ink, width and height from the board,
 * and some let its tint replace their own colour. The framed ones share a fixed order: Sides fills
 * the whole area with wood, then Field or a plain fill covers the middle, and the brass goes last
 * to hide the seam. Measures are mostly fixed distances from the edges, so a board must be large
 * enough to hold them.
 */
namespace VantorGames.Art.Frames;

/// <summary>Grounds that texts and things lie on, and plates that carry names.</summary>
internal static class Panels
{
    /// <summary>
    /// The wood starts 6 from the edge. The field of a panel starts at 40, that of a board at 26,
    /// and everything that must line up with the wood uses these insets.
    /// </summary>
    private const float Edge = 6, FrameInset = Edge + 34, BoardInset = 26;

    private static readonly Tone Wood = Palette.Hex(0x5F3D28);
    // Pale, since the colour of the place where it stands is multiplied into it.
    private static readonly Tone BareWood = Palette.Hex(0x7B5155);
    private static readonly SKColor BareField = Palette.Hex(0x60404C);

    /// <summary>A field in a wooden frame.</summary>
    public static void Panel(Board board)
    {
        Sides(board, FrameInset, BareWood);
        Field(board, BareField, 0.13f);
        Rim(board);
    }

    /// <summary>The same frame with nothing in it.</summary>
    public static void Picture(Board board)
    {
        Sides(board, FrameInset, Wood);
        // Sides has filled the middle too, so the hole is cut after it and before the shadow,
        // which must survive on the empty ground.
        board.Ink.Cut(Inside(board, FrameInset, 7));
        // Transparent makes Field skip its fill and lay only the shadow over the hole.
        Field(board, SKColors.Transparent, 0.1f);
        Rim(board);
        Corners(board, isLower: false);
        Corners(board, isLower: true);
    }

    /// <summary>What lies in the frame of a panel to make it one of parchment.</summary>
    public static void Parchment(Board board)
    {
        // Draws no wood. It uses the same inset as Panel, so laid over one it covers that field
        // exactly, and the rim is drawn again because the fill touches it.
        Field(board, Palette.Hex(0xE6CF9F), 0.1f);
        Rim(board);
    }

    /// <summary>The brass round the field of a panel. It lies over the wood, which takes on the colour of its place.</summary>
    public static void Rim(Board board) =>
        BrassRim(board.Ink, FrameInset, FrameInset, board.W - FrameInset, board.H - FrameInset, 7, Palette.Brass);

    /// <summary>The plates on the two upper corners of a panel, or on the lower ones.</summary>
    public static void Corners(Board board, bool isLower)
    {
        // Corner knows only the upper left plate. The origin moves to the wanted corner and a
        // scale of -1 mirrors the plate inwards.
        foreach (int side in new[] { 1, -1 })
            using (board.Ink.Posed(side > 0 ? 0 : board.W, isLower ? board.H : 0, 0, side, isLower ? -1 : 1))
                Corner(board.Ink, Palette.Brass);
    }

    /// <summary>A panel for bars and small things: thinner sides, rivets instead of plates.</summary>
    public static void Board(Board board)
    {
        var (ink, w, h, _) = board;
        const float A = BoardInset;
        Sides(board, A, BareWood);
        ink.Fill(Inside(board, A, 6), BareField);
        // The shadow of the frame as one L-shaped strip, 8 wide, along the upper and left side of
        // the field.
        ink.Fill(Form.Poly(A, A, w - A, A, w - A, A + 8, A + 8, A + 8, A + 8, h - A, A, h - A), Palette.Fade(Palette.Hex(0x2A1512), 0.4f));
        BoardBrass(board);
    }

    /// <summary>
    /// The metal of a board without its wood, so it can also be painted alone over wood that takes
    /// on another colour. The rivets sit 17 in, about the middle of the wood between 6 and 26.
    /// </summary>
    public static void BoardBrass(Board board)
    {
        var (ink, w, h, _) = board;
        BrassRim(ink, BoardInset, BoardInset, w - BoardInset, h - BoardInset, 6, Palette.Brass, 3.6f);
        Rivets(ink, w, h, 17, 8);
    }

    public static void Card(Board board)
    {
        var (ink, w, h, tint) = board;
        ink.Paint(Form.Box(7, 6, w - 7, h - 8, 7).Wobble(5, 1.1f, 18), tint ?? Palette.Hex(0xE6CF9F), new(0, 5, 3, 0));
    }

    /// <summary>A hollow cut into the wood.</summary>
    public static void Tray(Board board)
    {
        var (ink, w, h, _) = board;
        ink.Fill(Form.Box(3, 3, w - 3, h - 3, 12), Palette.Hex(0x422B39));
        // Shadow along the upper and left edge, the reverse of Sides, which makes the surface look
        // sunken instead of raised.
        ink.Fill(Form.Poly(6, 4, w - 6, 4, w - 12, 13, 13, 13, 13, h - 12, 4, h - 6), Palette.Fade(Palette.Ink, 0.65f));
        ink.Contour(Form.Box(3, 3, w - 3, h - 3, 12), 3.4f, Palette.Fade(Palette.Hex(0x9E6D72), 0.85f));
    }

    public static void Tooltip(Board board)
    {
        var (ink, w, h, _) = board;
        ink.Paint(Form.Box(8, 8, w - 8, h - 8, 10), Palette.Hex(0x2F2130), new(0, 0, 0, 0));
        BrassRim(ink, 9, 9, w - 9, h - 9, 9, Palette.Brass, 3.6f);
        ink.Contour(Form.Box(17, 17, w - 17, h - 17, 5), 1.8f, Palette.Fade(Palette.Brass, 0.4f));
    }

    public static void Speech(Board board)
    {
        var (ink, w, h, tint) = board;
        // The bubble ends at foot, and the lowest 38 are kept for the tail at the left. With a
        // height of 120 the body ends at 82 and the tail at 112.
        float foot = h - 38;
        ink.Paint(Form.Blob(8, 30, 12, 10, 34, 8, w - 34, 8, w - 12, 10, w - 8, 30, w - 8, foot - 22, w - 12, foot - 3, w - 34, foot, 56, foot,
            56, foot, 40, foot + 18, 14, h - 8, 14, h - 8, 24, foot + 8, 26, foot - 2, 26, foot - 2, 12, foot - 4, 8, foot - 22),
            tint ?? Palette.Hex(0xF3E2B8), new(0, 5, 3, 0));
    }

    public static void Shadow(Board board)
    {
        var (ink, w, h, _) = board;
        using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 16);
        using var paint = new SKPaint { Color = Palette.Fade(Palette.Hex(0x160A12), 0.55f), MaskFilter = filter, IsAntialias = true };
        // The rectangle stands 44 in at the sides, 50 at the top and 42 at the bottom. That leaves
        // the blur room to thin out before the canvas ends and sets the shadow slightly low.
        ink.Canvas.DrawRoundRect(SKRect.Create(44, 50, w - 88, h - 92), 18, 18, paint);
    }

    /// <summary>The proscenium: a narrow frame round the stage, so that every scene looks like a picture in the same book.</summary>
    public static void SceneBorder(Board board)
    {
        var (ink, w, h, _) = board;
        // The boxes reach past the canvas, so their outer edges fall outside and only a strip of
        // 14 shows on each side.
        foreach (var side in new[]
        {
            Form.Box(-4, -8, w + 4, 14), Form.Box(-8, -4, 14, h + 4), Form.Box(w - 14, -8, w + 8, h + 8), Form.Box(-4, h - 14, w + 4, h + 8)
        })
            ink.Paint(side, Wood, new(4, 4, 2, 0));
        ink.Contour(Form.Box(18, 18, w - 18, h - 18), 4, Palette.Brass);
    }

    public static void Rope(Board board)
    {
        var (ink, w, h, _) = board;
        ink.Paint(Form.Box(4, 6, w - 4, h - 6, 6), Palette.Hex(0xB08A52), new(0, 4, 2, 0));
        // A strand leans from x - 4 at the bottom to x + 5 at the top. That is the step of 9, so
        // each ends straight above the foot of the next and the twist looks unbroken.
        for (float x = 9; x < w - 8; x += 9)
            ink.AddStroke(Form.Line(x - 4, h - 7, x, h / 2, x + 5, 7), 2.6f, 0.7f, 0.7f);
        // AddStroke only collects; the colour is given here, once for the whole batch.
        ink.FlushStrokes(Palette.Fade(Palette.Bog, 0.85f));
    }

    /// <summary>A ribbon for headlines, its ends folded back.</summary>
    public static void Ribbon(Board board)
    {
        var (ink, w, h, tint) = board;
        Tone cloth = tint ?? Palette.Wine;
        // The ends come first because the cloth, which starts at 60, must cover their inner part
        // up to 92. One end is drawn and the other is its mirror image.
        foreach (int side in new[] { 1, -1 })
            using (ink.Posed(side > 0 ? 0 : w, 0, 0, side, 1))
            {
                ink.Paint(Form.Blob(8, 30, 8, 30, 92, 30, 92, 30, 92, h - 8, 92, h - 8, 8, h - 8, 8, h - 8, 32, h * 0.62f, 32, h * 0.62f),
                    cloth.Darker(0.3f), new(4, 8, 2, 0));
                // The triangle hangs below the lower edge of the cloth at h - 24 and reads as the
                // dark inside of the fold.
                ink.Fill(Form.Poly(62, h - 24, 92, h - 24, 92, h - 8), Palette.Ink);
            }
        ink.Paint(Form.Box(60, 8, w - 60, h - 24, 4), cloth, new(4.4f, 7, 3, 0));
        foreach (float y in new[] { 17f, h - 34 })
            ink.Stroke(Form.Line(66, y, w - 66, y), 3.4f, Palette.Ochre, 1, 1);
    }

    public static void Sign(Board board)
    {
        var (ink, w, h, _) = board;
        ink.Paint(Form.Blob(8, 18, 8, 18, 20, 8, 20, 8, w - 20, 8, w - 20, 8, w - 8, 18, w - 8, 18, w - 8, h - 20, w - 8, h - 20, w - 20, h - 9,
            w - 20, h - 9, 20, h - 9, 20, h - 9, 8, h - 20, 8, h - 20), Palette.Hex(0x6B452C), new(0, 9, 4, 0));
        // Five lines of grain at fixed heights from 22 to 82, each bowing 2 lower in the middle.
        // They do not follow the height of the sign.
        for (int i = 0; i < 5; i++)
            ink.AddStroke(Form.Line(22, 22 + i * 15, w / 2, 24 + i * 15, w - 22, 22 + i * 15), 2.4f, 0.4f, 0.4f);
        ink.FlushStrokes(Palette.Fade(Palette.Bog, 0.6f));
        BrassRim(ink, 18, 18, w - 18, h - 19, 6, Palette.Brass, 3.4f);
        // The height is passed one smaller so that the lower rivets lie at h - 20, one inside the
        // rim at h - 19, just as the upper ones lie at 19 inside 18.
        Rivets(ink, w, h - 1, 19, 6.4f);
    }

    public static void Chain(Board board)
    {
        var (ink, w, h, _) = board;
        int link = 0;
        // Links are 14 tall but only 11 apart, so neighbours overlap by 3. Wide bright and narrow
        // dark ones alternate, as if each second link were seen from its edge.
        for (float y = 8; y < h - 6; y += 11, link++)
            ink.Contour(Form.Oval(w / 2, y, link % 2 == 0 ? 5 : 3, 7), 3.4f, link % 2 == 0 ? Palette.Brass : Palette.Shade(Palette.Brass));
    }

    /// <summary>A slip of parchment in a brass holder.</summary>
    public static void Label(Board board)
    {
        var (ink, w, h, tint) = board;
        // The slip lies 4 further in than the holder, which leaves that much brass showing around
        // it.
        ink.Paint(Form.Box(5, 5, w - 5, h - 5, 5), Palette.Brass, new(0, 3, 3, 0));
        ink.Paint(Form.Box(9, 9, w - 9, h - 9, 2), tint ?? Palette.Parchment, new(2.4f, 0, 0, 0));
    }

    public static void Badge(Board board)
    {
        var (ink, w, h, tint) = board;
        ink.Paint(Form.Oval(w / 2, h / 2, w / 2 - 6, h / 2 - 6, 0.1f), tint ?? Palette.Brick, new(0, 6, 3, 0));
        ink.Contour(Form.Oval(w / 2, h / 2, w / 2 - 6, h / 2 - 6, 0.1f), 3.4f, Palette.Cream);
    }

    public static void Plate(Board board)
    {
        var (ink, w, h, tint) = board;
        ink.Paint(Form.Box(6, 6, w - 6, h - 6, 14), tint ?? Palette.Hex(0x3B2620), new(0, 0, 0, 0));
        ink.Fill(Form.Box(12, 8, w - 12, 15, 4), Palette.Fade(Palette.Ink, 0.4f));
        BrassRim(ink, 8, 8, w - 8, h - 8, 12, Palette.Brass, 2.8f);
    }

    /// <summary>A thin strip of worn brass round a field, lit from the upper left.</summary>
    internal static void BrassRim(Ink ink, float x0, float y0, float x1, float y1, float radius, Tone brass, float thick = 5)
    {
        // The coordinates are those of the field's edge, and the rim is drawn along that line.
        // Callers therefore pass the same inset as for the fill and paint the rim after it.
        var rim = Form.Box(x0, y0, x1, y1, radius);
        ink.Hoop(rim, thick + 5, thick, brass.Base);
        // The two lines of light stop a radius short of the corners, where the rim bends away from
        // a straight line.
        ink.Stroke(Form.Line(x0 - 1, y1 - radius, x0 - 1, y0 + radius), thick * 0.55f, brass.Light, 0.9f, 0.9f);
        ink.Stroke(Form.Line(x0 + radius, y0 - 1, x1 - radius, y0 - 1), thick * 0.55f, brass.Light, 0.9f, 0.9f);
    }

    internal static void Rivets(Ink ink, float w, float h, float inset, float radius, Tone? metal = null)
    {
        foreach (var (x, y) in new[] { (inset, inset), (w - inset, inset), (inset, h - inset), (w - inset, h - inset) })
            ink.Rivet(x, y, radius, metal ?? Palette.Brass);
    }

    private static Form Inside(Board board, float inset, float radius) => Form.Box(inset, inset, board.W - inset, board.H - inset, radius);

    /// <summary>The frame throws its shadow on it.</summary>
    private static void Field(Board board, SKColor color, float shadow)
    {
        var ink = board.Ink;
        // Tied to the inset of panels; Board has the smaller one and paints its own field.
        float a = FrameInset, b = board.W - a, c = board.H - a;
        // A colour without opacity means that the ground stays as it is, be it wood or a hole.
        if (color.Alpha > 0)
            ink.Fill(Inside(board, a, 7), color);
        // Five L-shaped layers, 5, 9, 13, 17 and 21 wide, lie over each other, so the shadow is
        // deepest at the frame and fades in steps. At 0.13 the innermost strip, covered five
        // times, comes to about half opacity.
        for (int i = 0; i < 5; i++)
            ink.Fill(Form.Poly(a, a, b, a, b, a + 5 + i * 4, a + 5 + i * 4, a + 5 + i * 4, a + 5 + i * 4, c, a, c),
                Palette.Fade(Palette.Hex(0x2A1512), shadow));
    }

    /// <summary>Sides of a frame with grain that runs along each of them, so that it may be stretched.</summary>
    private static void Sides(Board board, float inset, Tone wood)
    {
        // Fills the whole box, not just a ring, so each caller has to cover or cut the middle
        // afterwards.
        var ink = board.Ink;
        // The width of the wood: 34 for a panel, 20 for a board.
        float x0 = Edge, y0 = Edge, x1 = board.W - Edge, y1 = board.H - Edge, thick = inset - Edge;
        ink.Paint(Form.Box(x0, y0, x1, y1, 12), wood, new(0, 0, 0, 0));
        for (int i = 0; i < 4; i++)
        {
            // Grain at 24, 43, 62 and 81 hundredths of that width; for a panel the first line runs
            // about 8 in and the last about 28.
            float d = thick * (0.24f + i * 0.19f);
            foreach (var line in new[] { Form.Line(x0 + d, y0 + d, x1 - d, y0 + d), Form.Line(x0 + d, y1 - d, x1 - d, y1 - d),
                Form.Line(x0 + d, y0 + d, x0 + d, y1 - d), Form.Line(x1 - d, y0 + d, x1 - d, y1 - d) })
                ink.AddStroke(line, 2.4f, 0.9f, 0.9f);
            // Flushed in each round, since dark and light lines alternate and a batch has one
            // colour.
            ink.FlushStrokes(i % 2 == 0 ? Palette.Fade(wood.Dark, 0.8f) : Palette.Fade(wood.Light, 0.35f));
        }
        // Light along the upper and left edge, shadow along the others.
        ink.Fill(Form.Poly(x0 + 3, y0 + 3, x1 - 3, y0 + 3, x1 - 8, y0 + 7, x0 + 7, y0 + 7, x0 + 7, y1 - 8, x0 + 3, y1 - 3),
            Palette.Fade(wood.Light, 0.6f));
        ink.Fill(Form.Poly(x1 - 2, y0 + 3, x1 - 2, y1 - 2, x0 + 3, y1 - 2, x0 + 9, y1 - 9, x1 - 9, y1 - 9, x1 - 9, y0 + 9),
            Palette.Fade(wood.Dark, 0.9f));
    }

    /// <summary>A brass corner plate: two leaves that curl away from a boss.</summary>
    private static void Corner(Ink ink, Tone brass)
    {
        ink.Paint(Form.Blob(2, 2, 2, 2, 62, 3, 94, 12, 94, 12, 84, 24, 68, 27, 60, 38, 60, 38, 50, 30, 40, 40, 30, 50, 38, 60, 38, 60, 27, 68, 24, 84,
            12, 94, 12, 94, 3, 62), brass, new(3.6f, 7, 2.6f, 0));
        // This vein and the next swap x and y, as the plate is symmetrical about its diagonal.
        ink.Stroke(Form.Line(40, 14, 62, 11, 84, 15), 3.2f, Palette.Fade(brass.Dark, 0.95f));
        ink.Stroke(Form.Line(14, 40, 11, 62, 15, 84), 3.2f, Palette.Fade(brass.Dark, 0.95f));
        ink.Rivet(24, 24, 9.5f, brass.Lighter(0.4f));
        for (int i = 0; i < 4; i++) // wear
            ink.AddStroke(Form.Line(ink.Dice.Range(8, 50), ink.Dice.Range(8, 16), ink.Dice.Range(20, 70), ink.Dice.Range(10, 22)), 1.6f);
        ink.FlushStrokes(Palette.Fade(Palette.Cream, 0.5f));
    }

    /// <summary>Light behind a face, in white, for any colour.</summary>
    public static void Halo(Board b)
    {
        // An opaque grey ground under white light. A colour multiplied into it stays full near the
        // face and darkens towards the corners.
        b.Ink.Fill(Form.Box(0, 0, b.W, b.H), new SKColor(0xFF8A8A8A));
        // On a square board the lower corners are about 0.74 widths from the centre, so the light
        // has just run out there.
        using var light = SKShader.CreateRadialGradient(new(b.W / 2, b.H * 0.46f), b.W * 0.72f, [SKColors.White, SKColors.White.WithAlpha(0)],
            SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = light };
        b.Ink.Canvas.DrawRect(0, 0, b.W, b.H, paint);
    }

    /// <summary>White with these shares of opacity, from the top to the bottom.</summary>
    public static void Fading(Board b, params float[] opacity)
    {
        // The shares are spread evenly over the height: 0, 1, 0 is clear at both ends and full in
        // the middle. They must lie between 0 and 1 to fit the byte; 0.5 becomes 127.
        using var light = SKShader.CreateLinearGradient(default, new(0, b.H),
            [.. opacity.Select(share => SKColors.White.WithAlpha((byte)(255 * share)))], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = light };
        b.Ink.Canvas.DrawRect(0, 0, b.W, b.H, paint);
    }
}
