/*
 * Paints the pieces a town is built from: timbered houses, round towers, signs, flags, trees,
 * bushes and crates. A HouseLook carries the sizes and switches of one house, and Paint turns it
 * into shapes from back to front, so each step covers the edges left by the one before. Paint
 * calls Window, Chimney, Shingles and Board for its parts, and the public ones among these also
 * serve other scenes. Paint and Tower move the origin to the base, where up is negative y; the
 * other methods work in the caller's coordinates. Shingles and Tower take random numbers from
 * ink.Dice, which they share with whatever else paints on that Ink.
 */
namespace VantorGames.Art.Places;

/// <summary>
/// What tells one house from another. Sizes are in picture units; <see cref="Side"/> is 1 when the long side runs off to the right, -1 to the left.
/// </summary>
internal sealed record HouseLook(float Width, float Height, SKColor Wall, SKColor Roof)
{
    /// <summary>
    /// Height of the gable as a share of Width: a house 222 wide gets 0.62 x 222, about 138, on top
    /// of Height.
    /// </summary>
    public float Gable { get; init; } = 0.62f;
    /// <summary>
    /// Paint turns this into a slanted offset, 0.86 of it sideways and 0.3 of it up, so 120 gives
    /// 103.2 and 36. Only above 90 does the long side get windows.
    /// </summary>
    public float Depth { get; init; } = 120;
    public int Side { get; init; } = 1;
    /// <summary>
    /// Must be 1 or more, because Paint divides the wall height by it. From 2 on the house also
    /// gets a chimney.
    /// </summary>
    public int Storeys { get; init; } = 1;
    public bool Timber { get; init; } = true;
    public bool Lit { get; init; }
    /// <summary>
    /// Brings a chimney even to a house of one storey.
    /// </summary>
    public bool Smokes { get; init; }
    /// <summary>
    /// Positive leans to the right. The shift grows with height by 0.14 of this value: at 0.7 a
    /// point 100 up moves 9.8.
    /// </summary>
    public float Lean { get; init; }
    public Sign? Sign { get; init; }
    public SKColor Door { get; init; } = Palette.Leather;
    /// <summary>0 near, 1 in the mist.</summary>
    public float Haze { get; init; }
}

/// <summary>Crooked houses, towers, trees and what else makes a town. x, y is always the middle of the base.</summary>
internal static class House
{
    private static readonly Finish Large = new(6, 14, 4, 0), Medium = new(4.6f, 9, 3, 0), Fine = new(3.4f, 6, 2, 0);
    /// <summary>
    /// The colour that things fade to as their haze grows.
    /// </summary>
    private static readonly SKColor Air = Palette.Hex(0xC9D2C4);

    private static Tone Far(SKColor color, float haze) => Palette.Mix(color, Air, haze);

    /// <summary>
    /// Expects look.Storeys of at least 1. The steps must keep their order, since nothing is
    /// clipped and later shapes hide the joints of earlier ones.
    /// </summary>
    public static void Paint(Ink ink, float x, float y, HouseLook look)
    {
        // w is half the width, so the front runs from -w to w, and the tip of the gable is at -h -
        // g. For 222 x 190 that is w = 111 and a tip near -328.
        float w = look.Width / 2, h = look.Height, g = look.Width * look.Gable, d = look.Depth, s = look.Side;
        using var _ = ink.Posed(x, y);
        // Walls lean, and bulge where the upper storey rests on the lower.
        using var bent = ink.Bent(p => new(p.X + look.Lean * (-p.Y) * 0.14f + 5 * MathF.Sin(p.Y / 90), p.Y + 4 * MathF.Sin(p.X / 70)));
        Tone wall = Far(look.Wall, look.Haze), roof = Far(look.Roof, look.Haze), beam = Far(Palette.Hex(0x6E4529), look.Haze),
            stone = Far(Palette.Hex(0x9C8C7C), look.Haze);
        // Leads from a front corner to the back corner of the long side: Depth 70 to the right
        // gives (60.2, -21). Side posts, side windows, chimney and roof are all placed by
        // fractions of it, so they follow when the depth changes.
        SKPoint o = new(d * 0.86f * s, -d * 0.3f);
        ink.CastShadow(d * 0.4f * s, 0, w + d * 0.7f, 30, 0.45f);

        // The long side, in the shadow when it looks to the right.
        Tone side = s > 0 ? wall.Darker(0.42f) : wall.Darker(0.12f);
        // Goes before the front, whose edge then covers the seam at the corner.
        ink.Paint(Form.Poly(w * s, 0, w * s + o.X, o.Y, w * s + o.X, o.Y - h, w * s, -h), side, Medium);
        // Posts stand at 0, 0.45 and 0.91 of the depth; dividing by 2.2 and not 2 keeps the last
        // one short of the far corner.
        if (look.Timber) for (int i = 0; i <= 2; i++) ink.Stroke(Form.Line((w + 4) * s + o.X * i / 2.2f, o.Y * i / 2.2f, (w + 4) * s + o.X * i / 2.2f,
            o.Y * i / 2.2f - h), 9, beam.Darker(0.3f).Base, 1, 1);
        // The depth test sits in the loop condition, so a side of 90 or less gets no windows.
        // Otherwise they stand at 0.32 and 0.72 of the way back.
        for (int i = 0; i < 2 && d > 90; i++) Window(ink, (w + 0) * s + o.X * (0.32f + i * 0.4f), o.Y * (0.32f + i * 0.4f) - h * 0.52f, 24, 40, look, beam);

        // The front: stone below, plaster between beams above.
        var front = Form.Poly(-w, 0, w, 0, w, -h, 0, -h - g, -w, -h);
        ink.Paint(front, wall, Large);
        // The stone foot takes 26% of the wall but at most 58: a wall of 190 gives 49.4, one of
        // 238 would give 61.9 and is cut to 58. Beams, storeys and windows are all measured from
        // its top.
        float foot = MathF.Min(h * 0.26f, 58);
        ink.Masonry(new(new(-w, -foot), new(w, -foot), new(w, 0), new(-w, 0)), stone, foot > 40 ? 2 : 1, 46, Fine);
        if (look.Timber)
        {
            float b = MathF.Max(8, w * 0.085f);
            // The loop includes Storeys itself, which gives one beam more than there are floors.
            // With h = 190 and two storeys they lie at -49.4, -119.7 and -190, so the first caps
            // the stone and the last marks the eaves.
            for (int i = 0; i <= look.Storeys; i++)
            {
                float by = -foot - (h - foot) * i / look.Storeys;
                ink.Paint(Form.Box(-w - 5, by - b, w + 5, by + b * 0.4f, 2), beam, Fine);
            }
            // Set in by the same 0.6 b that is half a post's width, which keeps its outer edge
            // flush with the wall.
            foreach (float bx in new[] { -w + b * 0.6f, w - b * 0.6f }) ink.Paint(Form.Box(bx - b * 0.6f, -h, bx + b * 0.6f, -foot, 2), beam, Fine);
            ink.Paint(Form.Box(-b * 0.5f, -h - g + b * 2, b * 0.5f, -h, 1), beam, Fine);
            // At 0.36 w from the middle the gable is 0.64 g high, so braces that end at 0.52 g
            // stay under the roof line.
            foreach (int k in new[] { -1, 1 }) ink.Paint(Form.Ribbon(Form.Line(k * w * 0.78f, -h - 2, k * w * 0.36f, -h - g * 0.52f), _ => b * 0.42f), beam,
                Fine);
        }
        // Windows stand in rows, the door below them.
        for (int i = 0; i < look.Storeys; i++)
        {
            // The half puts each row in the middle of its storey: for h = 190 and two storeys,
            // -84.6 and -154.9.
            float wy = -foot - (h - foot) * (i + 0.5f) / look.Storeys;
            // On the ground floor of a house 130 wide or less there are no windows, as the door
            // needs the room. Upper floors get theirs at any width.
            foreach (int k in new[] { -1, 1 }) if (i > 0 || look.Width > 130) Window(ink, k * w * 0.56f, wy, w * 0.3f, MathF.Min(58, (h - foot)
                / look.Storeys * 0.56f), look, beam);
        }
        if (g > 60) Window(ink, 0, -h - g * 0.34f, w * 0.24f, g * 0.3f, look, beam);
        // dw is half the door's width. The lower limit of 20 keeps doors at least 40 wide on
        // narrow houses, and the cap of 96 stops them growing with tall walls.
        float dw = MathF.Max(20, w * 0.26f), dh = MathF.Min(96, h * 0.56f);
        ink.Paint(Form.Blob(-dw, 0, -dw, 0, -dw, -dh * 0.7f, 0, -dh * 1.06f, dw, -dh * 0.7f, dw, 0, dw, 0), Far(look.Door, look.Haze), Medium);
        ink.Stroke(Form.Line(0, -4, 0, -dh), 3, Palette.Fade(Palette.Ink, 0.7f), 1, 1);
        ink.Fill(Form.Oval(dw * 0.5f, -dh * 0.42f, 4, 4), Palette.Gold);

        // Comes before the roof plane, which then hides the chimney's foot. Half of o puts it
        // midway between the front and back of the house.
        if (look.Smokes || look.Storeys > 1) Chimney(ink, (w * 0.5f * s) + o.X * 0.5f, -h - g * 0.52f + o.Y * 0.5f, g * 0.55f + 20, stone, look.Smokes);
        // The roof plane, then the boards along the gable.
        float over = MathF.Max(12, w * 0.16f), slope = g / w;
        // The eave point carries the gable's slope on past the wall, so the roof edge stays
        // straight. With w = 111 the overhang is 17.8 and the eave drops 22 below the wall top, to
        // about -168.
        SKPoint e = new((w + over) * s, -h + over * slope), p0 = new(0, -h - g - 5);
        // Corners run ridge front, ridge back, eave back, eave front. This is the same turn as top
        // left, top right, bottom right, bottom left in the other patches, and it makes the
        // shingle rows run along the ridge. The factor 1.1 lets the roof jut out at the back.
        var plane = new Patch(p0, new(p0.X + o.X * 1.1f, p0.Y + o.Y * 1.1f), new(e.X + o.X * 1.1f, e.Y + o.Y * 1.1f), e);
        Shingles(ink, plane, s > 0 ? roof.Darker(0.1f) : roof.Lighter(0.12f), (int)(g / 24) + 3);
        // The boards follow the shingles because they cover the front edge of the roof plane.
        foreach (int k in new[] { -1, 1 })
        {
            var board = Form.Ribbon(Form.Line(0, -h - g - 8, k * (w + over) * 0.5f, -h - g * 0.46f, k * (w + over), -h + over * slope, k * (w + over + 10),
                -h + over * slope - 3), t => 9 + w * 0.05f);
            ink.Paint(board, k < 0 ? roof.Lighter(0.1f) : roof, Medium);
        }
        // Hangs on the side away from the long wall, and the negated Side makes the arm point
        // outwards. A Side of 0 would place it on the left.
        if (look.Sign is { } sign) Board(ink, sign, -(w + over * 0.4f) * (s == 0 ? 1 : s), -h * 0.62f, MathF.Max(66, w * 0.62f), -look.Side);
    }

    /// <summary>A board with the sign of the house on an iron arm; the same signs stand in the menu.</summary>
    public static void Board(Ink ink, Sign sign, float x, float y, float size, int side)
    {
        // The board is one size wide, so a centre 0.56 of it from the wall leaves a gap of 0.06.
        // For size 84 that is a gap of about 5.
        float cx = x + side * size * 0.56f;
        ink.Stroke(Form.Line(x, y - size * 0.62f, cx + side * size * 0.5f, y - size * 0.62f), 6, null, 1, 1);
        // The hangers reach 0.04 of the size below the board's top edge, and the board painted
        // next hides their ends.
        foreach (float k in new[] { -0.3f, 0.3f }) ink.Stroke(Form.Line(cx + k * size, y - size * 0.62f, cx + k * size, y - size * 0.42f), 3.6f, null, 1, 1);
        ink.Paint(Form.Box(cx - size * 0.5f, y - size * 0.46f, cx + size * 0.5f, y + size * 0.5f, 8), Palette.Hex(0x7A4E30), Medium);
        ink.Contour(Form.Box(cx - size * 0.42f, y - size * 0.38f, cx + size * 0.42f, y + size * 0.42f, 5), 3, Palette.Brass);
        GameIcon.On(ink, sign, cx, y + size * 0.02f, size * 0.74f);
    }

    /// <summary>
    /// Expects v to run from ridge to eave in the patch and u along the rows. Strokes are gathered
    /// first and painted in one go by FlushStrokes, then loose flecks of colour go on top.
    /// </summary>
    public static void Shingles(Ink ink, Patch plane, Tone roof, int rows)
    {
        ink.Paint(plane.Form, roof, Large);
        float width = SKPoint.Distance(plane.At(0, 1), plane.At(1, 1));
        // About one shingle for each 30 units of the lower edge, but never fewer than 3: an eave
        // 200 long gets 6.
        int count = Math.Max(3, (int)(width / 30));
        // Row 0 is left out, since its line would fall on the ridge itself.
        for (int row = 1; row < rows; row++)
            for (int i = 0; i < count; i++)
            {
                // Odd rows move half a shingle along. With 6 in a row the last odd one starts at
                // 0.917 and would end at 1.083, so u1 is held at 1 to stay on the roof.
                float u0 = (i + row % 2 * 0.5f) / count, u1 = Math.Min(1, u0 + 1f / count), v = row / (float)rows;
                // Skips slivers at the far edge and about one shingle in five. The dice are not
                // rolled for a sliver, because the first test already decides.
                if (u0 > 0.98f || !ink.Dice.Chance(0.8f)) continue;
                SKPoint a = plane.At(u0, v), b = plane.At((u0 + u1) / 2, v + 0.34f / rows), c = plane.At(u1, v);
                ink.AddStroke(Form.Line(a.X, a.Y, b.X, b.Y, c.X, c.Y), 3.6f, 0.6f, 0.4f);
            }
        ink.FlushStrokes(Palette.Fade(roof.Dark, 0.95f));
        for (int i = 0; i < rows; i++)
        {
            SKPoint a = plane.At(ink.Dice.Range(0.05f, 0.9f), (i + 0.4f) / rows);
            ink.Fill(Form.Oval(a.X, a.Y, 13, 7), Palette.Fade(ink.Dice.Chance(0.5f) ? roof.Light : roof.Dark, 0.4f));
        }
    }

    /// <summary>
    /// Unlike the houses, x and y are the middle of the window here, while w and h are its full
    /// size.
    /// </summary>
    private static void Window(Ink ink, float x, float y, float w, float h, HouseLook look, Tone beam)
    {
        // Keeps panes readable on small houses, where a share of the wall would come out too
        // narrow.
        w = MathF.Max(w, 15); h = MathF.Max(h, 20);
        var pane = Form.Box(x - w / 2, y - h / 2, x + w / 2, y + h / 2, 3);
        // A lit pane does not go through Far, so its light stays strong on a house in the mist.
        ink.Paint(pane, look.Lit ? Palette.Hex(0xFFCF5E) : Far(Palette.Hex(0x5B7480), look.Haze), Finish.Bare);
        if (!look.Lit) ink.Fill(Form.Poly(x - w / 2, y + h * 0.2f, x + w * 0.2f, y - h / 2, x + w / 2, y - h / 2, x - w / 2, y + h / 2),
            Palette.Fade(Palette.Cream, 0.35f));
        // The bars run to the pane's edge; the frame drawn after them covers their ends.
        ink.Stroke(Form.Line(x, y - h / 2, x, y + h / 2), 3, null, 1, 1);
        ink.Stroke(Form.Line(x - w / 2, y, x + w / 2, y), 3, null, 1, 1);
        ink.Contour(pane, 7, beam.Base); ink.Contour(pane.Grow(3), 3);
    }

    public static void Chimney(Ink ink, float x, float y, float height, Tone stone, bool smoke)
    {
        // The stack goes 20 below y, so a roof painted afterwards has something to cover and no
        // gap shows.
        ink.Paint(Form.Box(x - 17, y - height, x + 17, y + 20, 2), stone, Medium);
        ink.Paint(Form.Box(x - 23, y - height - 12, x + 23, y - height + 4, 3), stone.Lighter(0.2f), Fine);
        for (int i = 0; i < 3; i++) ink.Stroke(Form.Line(x - 14, y - height * (0.3f + i * 0.22f), x + 10, y - height * (0.3f + i * 0.22f)), 3,
            Palette.Fade(stone.Dark, 0.9f), 1, 0.4f);
        if (!smoke) return;
        for (int i = 0; i < 5; i++)
        {
            // Puffs grow from 15 to 51 in radius and drift by the square of i: 0, 5, 20, 45, 80.
            // Opacity falls by 0.11 each time, from 0.6 to 0.16, so more than six puffs would take
            // it below zero.
            float r = 15 + i * 9;
            ink.Fill(Form.Oval(x + 6 + i * i * 5, y - height - 26 - i * 34, r, r * 0.8f).Tufts(i + 3, 22, 6, round: true), Palette.Fade(Palette.Hex(0xE8DCC8),
                0.6f - i * 0.11f));
        }
    }

    /// <summary>A round tower under a pointed roof, or with battlements when the roof is left out.</summary>
    public static void Tower(Ink ink, float x, float y, float width, float height, Tone stone, SKColor? roof, float lean = 0, bool lit = false, float haze = 0)
    {
        float w = width / 2;
        using var _ = ink.Posed(x, y);
        using var bent = ink.Bent(p => new(p.X + lean * (-p.Y) * 0.12f + 4 * MathF.Sin(p.Y / 110), p.Y));
        stone = Far(stone.Base, haze);
        ink.CastShadow(w * 0.4f, 0, w * 1.6f, w * 0.34f, 0.45f);
        ink.Paint(Form.Blob(-w * 1.12f, 0, -w * 1.12f, 0, -w, -height * 0.3f, -w * 0.94f, -height, -w * 0.94f, -height, w * 0.94f, -height, w * 0.94f, -height,
            w, -height * 0.3f, w * 1.12f, 0, w * 1.12f, 0, 0, w * 0.2f),
            stone, new(6, w * 0.55f, 5, 0));
        for (int i = 0; i < (int)(height / 17); i++)
        {
            // Each mark is 0.3 w long, so a start no further than 0.62 w ends at 0.92 w, inside
            // the wall, which is 0.94 w at its narrowest.
            float sx = ink.Dice.Range(-w * 0.8f, w * 0.62f), sy = -ink.Dice.Range(8, height - 8);
            ink.AddStroke(Form.Line(sx, sy, sx + w * 0.14f, sy + 3, sx + w * 0.3f, sy), 4, 0.8f, 0.5f);
        }
        ink.FlushStrokes(Palette.Fade(stone.Dark, 0.8f));
        // One window for each started 150 of height: 250 gives two, 126 gives one. They go down
        // from 0.72 of the height in steps of 118 and swap sides.
        for (int i = 0; i < MathF.Max(1, height / 150); i++)
        {
            float wy = -height * 0.72f + i * 118, wx = (i % 2 == 0 ? -0.16f : 0.24f) * w;
            ink.Paint(Form.Blob(wx - 12, wy + 24, wx - 12, wy + 24, wx - 12, wy - 12, wx, wy - 26, wx + 12, wy - 12, wx + 12, wy + 24, wx + 12, wy + 24), lit
                ? Palette.Hex(0xFFCF5E) : Far(Palette.Hex(0x3F4A5C), haze), Fine);
        }
        ink.Paint(Form.Blob(-w * 1.16f, -height + 4, -w * 1.16f, -height + 4, 0, -height + w * 0.24f, w * 1.16f, -height + 4, w * 1.16f, -height + 4,
            w * 1.16f, -height - 26, w * 1.16f, -height - 26, 0,
            -height - 26 + w * 0.22f, -w * 1.16f, -height - 26, -w * 1.16f, -height - 26), stone.Lighter(0.2f), Medium);
        if (roof is { } tone)
        {
            Tone t = Far(tone, haze);
            var cone = Form.Blob(-w * 1.4f, -height - 14, -w * 1.4f, -height - 14, -w * 0.55f, -height - width * 0.62f, 0, -height - width * 1.34f, 0,
                -height - width * 1.34f, w * 0.62f, -height - width * 0.6f, w * 1.4f,
                -height - 14, w * 1.4f, -height - 14, 0, -height + w * 0.2f);
            ink.Paint(cone, t, new(6, w * 0.6f, 5, 0));
            // The shingle rows are equally wide from eave to tip, so they need the cone as a mask.
            // FlushStrokes has to stay inside this block, because that is where the gathered
            // strokes are painted.
            using (ink.Within(cone))
            {
                for (int row = 0; row < 7; row++)
                    for (int i = -4; i <= 4; i++) ink.AddStroke(Form.Line(i * w * 0.36f + row % 2 * 14 - 13, -height - 30 - row * width * 0.17f,
                        i * w * 0.36f + row % 2 * 14, -height - 20 - row * width * 0.17f,
                        i * w * 0.36f + row % 2 * 14 + 13, -height - 30 - row * width * 0.17f), 3.4f, 0.5f, 0.4f);
                ink.FlushStrokes(Palette.Fade(t.Dark, 0.9f));
            }
            return;
        }
        // Reached only without a roof. Lower edges hang deepest in the middle, by 0.1 w, which
        // follows the curve of the round rim.
        for (int i = -2; i <= 2; i++) ink.Paint(Form.Box(i * w * 0.54f - w * 0.17f, -height - 26 - w * 0.34f + MathF.Abs(i) * -3, i * w * 0.54f + w * 0.17f,
            -height - 20 + (2 - MathF.Abs(i)) * w * 0.05f, 3), stone.Lighter(0.15f), Medium);
    }

    /// <summary>
    /// x, y is the foot of the pole. The wave lifts only the middle of the cloth, by size x wave,
    /// and leaves the pole side and the tips in place.
    /// </summary>
    public static void Flag(Ink ink, float x, float y, float size, SKColor cloth, float wave = 0)
    {
        ink.Stroke(Form.Line(x, y, x, y - size * 1.5f), 6, null, 1, 1);
        ink.Paint(Form.Blob(x + 2, y - size * 1.46f, x + 2, y - size * 1.46f, x + size * 0.5f, y - size * (1.4f + wave), x + size, y - size * 1.5f, x + size,
            y - size * 1.5f, x + size * 0.8f, y - size * 1.24f, x + size,
            y - size * 1.0f, x + size, y - size * 1.0f, x + size * 0.5f, y - size * (0.9f + wave), x + 2, y - size * 0.96f, x + 2, y - size * 0.96f), cloth,
                Medium);
    }

    /// <summary>
    /// The size is not the full height: the crown reaches about 1.15 of it, a fir's tip 1.26.
    /// </summary>
    public static void Tree(Ink ink, float x, float y, float size, SKColor leaf, bool fir = false, float haze = 0)
    {
        ink.CastShadow(x + size * 0.1f, y, size * 0.5f, size * 0.1f, 0.45f);
        ink.Paint(Form.Blob(x - size * 0.11f, y, x - size * 0.11f, y, x - size * 0.045f, y - size * 0.12f, x - size * 0.05f, y - size * 0.6f, x + size * 0.05f,
            y - size * 0.6f, x + size * 0.05f, y - size * 0.12f, x + size * 0.12f,
            y, x + size * 0.12f, y, x, y - size * 0.03f), Far(Palette.Walnut, haze), Medium);
        if (fir)
            for (int i = 0; i < 3; i++)
            {
                // Tiers go from the bottom up, each 0.26 higher and 0.1 narrower, so an upper one
                // overlaps the one below.
                float top = y - size * (0.62f + i * 0.26f), w = size * (0.42f - i * 0.1f);
                // The tree's x goes into the tufts, so firs side by side get different edges. The
                // filter keeps the tufts to the lower hem.
                ink.Paint(Form.Blob(x - w, top + size * 0.4f, x - w, top + size * 0.4f, x - w * 0.3f, top + size * 0.1f, x, top - size * 0.12f, x,
                    top - size * 0.12f, x + w * 0.3f, top + size * 0.1f, x + w, top + size * 0.4f, x + w,
                    top + size * 0.4f, x, top + size * 0.33f).Tufts(i + (int)x, size * 0.13f, size * 0.035f, 0, 0.6f, p => p.Y > top + size * 0.3f), Far(leaf,
                        haze), Large);
            }
        else
        {
            // Clumps, the far ones first; each is lit on its own.
            Tone tone = Far(leaf, haze);
            // Each entry holds offset, height, radius and shade, as shares of the size. The last
            // has shade 0, which picks the lighter tone for the front clump.
            foreach (var (dx, dy, r, shade) in new[] { (0.22f, 0.62f, 0.25f, 0.35f), (-0.24f, 0.6f, 0.26f, 0.25f), (0.02f, 0.94f, 0.25f, 0.12f), (0.18f, 0.8f,
                0.25f, 0.1f), (-0.16f, 0.78f, 0.27f, 0f) })
                ink.Foliage(Form.Oval(x + dx * size, y - dy * size, r * size, r * size * 0.84f), shade > 0 ? tone.Darker(shade) : tone.Lighter(0.08f),
                    Math.Max(9, size * 0.1f), size > 200 ? Medium : Fine);
        }
    }

    /// <summary>
    /// The oval's centre is 0.3 of the size up and its half height 0.34, so the bush sinks slightly
    /// below y and does not seem to float.
    /// </summary>
    public static void Bush(Ink ink, float x, float y, float size, SKColor leaf) => ink.Foliage(Form.Oval(x, y - size * 0.3f, size * 0.6f, size * 0.34f), leaf,
        size * 0.24f, Medium);

    public static void Crate(Ink ink, float x, float y, float size, Tone wood)
    {
        ink.CastShadow(x, y, size * 0.7f, size * 0.12f, 0.5f);
        ink.Board(new(new(x - size / 2, y - size * 0.86f), new(x + size / 2, y - size * 0.86f), new(x + size / 2, y), new(x - size / 2, y)), wood, Medium, 5);
        ink.Contour(Form.Box(x - size * 0.4f, y - size * 0.76f, x + size * 0.4f, y - size * 0.1f, 2), 4, Palette.Fade(wood.Dark, 0.95f));
        ink.Paint(Form.Ribbon(Form.Line(x - size * 0.38f, y - size * 0.12f, x + size * 0.38f, y - size * 0.74f), _ => size * 0.06f), wood.Lighter(0.2f), Fine);
    }
}
