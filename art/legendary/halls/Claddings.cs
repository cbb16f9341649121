/*
 * Covers walls, vaults and floors with patterns measured in metres. A cladding is given at, which
 * turns a place on the surface into a point of the picture, and toneAt, which gives the colour
 * there. Cells cuts the surface into pieces, and Quad, Cushion and Dot send their outlines through
 * at, so the pattern bends with the surface. Hewn, Bricks and Boards go to Blocks instead, by way
 * of Laid. Cells hands out its rows from the top down, so lower pieces are painted over upper
 * ones.
 */
using static VantorGames.Art.Legendary.Stonework;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>Covers a wall, a vault or a floor. Measures are metres on it: u along, v downwards or towards the eye.</summary>
internal delegate void Cladding(Ink ink, Func<float, float, SKPoint> at, SKSize surface, Func<float, float, Tone> toneAt);

/// <summary>What the floors of the legendary dungeon are built of.</summary>
internal static class Claddings
{
    private static readonly Finish Thin = new(3, 7, 3, 0), Inlaid = new(2.6f, 0, 0, 0);
    private static readonly SKColor[] Sweets = [Palette.Hex(0xE87898), Palette.Linen, Palette.Ochre, Palette.Hex(0x78B8A8)];
    private static readonly SKColor[] Bindings =
    [
        Palette.Wine, Palette.Teal, Palette.Ochre, Palette.Denim, Palette.Leather, Palette.Plum, Palette.Moss
    ];

    public static readonly Cladding Hewn = Laid(0.86f, 0.49f), Bricks = Laid(0.58f, 0.29f), Boards = Laid(2.6f, 0.36f);

    public static void Biscuits(Ink ink, Func<float, float, SKPoint> at, SKSize surface, Func<float, float, Tone> toneAt)
    {
        foreach (var (cell, _) in Cells(surface, 1.05f, 0.7f, isStaggered: true))
        {
            var tone = toneAt(cell.Left, cell.Top).Darker(ink.Dice.Range(0, 0.4f));
            ink.Fill(Quad(at, cell), tone.Toward(Palette.Cream, 0.55f).Base);
            ink.Paint(Cushion(at, cell, 0.04f), tone, Thin);
            // i % 3 picks the column and i / 3, a whole division, the row, which gives two rows of
            // three holes. They are placed by shares of the cell, so a cut biscuit has six as
            // well.
            for (int i = 0; i < 6; i++)
                ink.Fill(Dot(at, cell.Left + cell.Width * (0.26f + i % 3 * 0.24f), cell.Top + cell.Height * (0.34f + i / 3 * 0.32f), 0.03f),
                    tone.Dark);
        }
    }

    public static void Liquorice(Ink ink, Func<float, float, SKPoint> at, SKSize surface, Func<float, float, Tone> toneAt)
    {
        foreach (var (cell, _) in Cells(surface, 0.8f, 0.55f, isStaggered: true))
        {
            var (tone, piece) = (toneAt(cell.Left, cell.Top), Cushion(at, cell, 0.015f));
            ink.Paint(piece, tone.Darker(ink.Dice.Range(0, 0.5f)), Thin);
            // The sweet is picked even when it stays unused. About 30 of 100 pieces get a band,
            // and a fifth of the rest a dot if wider than 0.5; the half piece that starts a
            // staggered row is 0.4 and gets none.
            var filling = tone.Toward(ink.Dice.Pick<SKColor>(Sweets), 0.55f);
            if (ink.Dice.Chance(0.3f))
                ink.Paint(Quad(at, new(cell.Left + 0.03f, cell.Top + cell.Height * 0.36f, cell.Right - 0.03f, cell.Top + cell.Height * 0.64f)),
                    filling, Inlaid);
            else if (cell.Width > 0.5f && ink.Dice.Chance(0.2f))
                ink.Paint(Dot(at, cell.MidX, cell.MidY, 0.15f), filling, Thin);
        }
    }

    public static void Toffee(Ink ink, Func<float, float, SKPoint> at, SKSize surface, Func<float, float, Tone> toneAt)
    {
        foreach (var (cell, _) in Cells(surface, 0.9f, 0.8f, isStaggered: true))
        {
            var tone = toneAt(cell.Left, cell.Top).Darker(ink.Dice.Range(0, 0.5f));
            ink.Paint(Cushion(at, cell, 0.01f), tone, new(3.6f, 16, 5, 0));
            ink.Stroke(Through(at(cell.Left + 0.13f, cell.MidY), at(cell.Left + 0.16f, cell.Top + 0.15f), at(cell.MidX, cell.Top + 0.11f)), 7,
                tone.Light);
        }
    }

    public static void Chequered(Ink ink, Func<float, float, SKPoint> at, SKSize surface, Func<float, float, Tone> toneAt)
    {
        foreach (var (cell, parity) in Cells(surface, 0.7f, 0.525f, isStaggered: false))
            ink.Paint(Quad(at, cell), parity == 0 ? toneAt(cell.Left, cell.Top).Lighter(0.45f) : toneAt(cell.Left, cell.Top).Darker(0.9f), Inlaid);
    }

    /// <summary>Striped paper above, panels below.</summary>
    public static void Wallpaper(Ink ink, Func<float, float, SKPoint> at, SKSize surface, Func<float, float, Tone> toneAt)
    {
        // The panels take the lowest 1.3, so the surface has to be higher than that for stripes to
        // remain. A height of rail gives Cells a single row, and parity then alternates from
        // stripe to stripe.
        float rail = surface.Height - 1.3f;
        foreach (var (cell, parity) in Cells(new(surface.Width, rail), 0.35f, rail, isStaggered: false))
        {
            var tone = toneAt(cell.Left, 0);
            ink.Fill(Quad(at, cell), (parity == 0 ? tone : tone.Darker(0.45f)).Base);
            for (float v = 0.3f; parity == 0 && v < rail; v += 0.5f)
                ink.Fill(Form.Of([at(cell.MidX, v - 0.12f), at(cell.MidX + 0.08f, v), at(cell.MidX, v + 0.12f), at(cell.MidX - 0.08f, v)], true),
                    tone.Light);
        }
        // The height of 1 merely makes one row; the panels take theirs from rail. Painted after
        // the stripes, they cover diamonds that hang over it.
        foreach (var (cell, _) in Cells(new(surface.Width, 1), 0.7f, 1, isStaggered: false))
        {
            var wood = toneAt(cell.Left, rail).Toward(Palette.Bog, 0.6f);
            ink.Paint(Quad(at, new(cell.Left, rail, cell.Right, surface.Height)), wood, Inlaid);
            ink.Paint(Quad(at, new(cell.Left + 0.1f, rail + 0.26f, cell.Right - 0.1f, surface.Height - 0.2f)), wood.Lighter(0.25f), Thin);
            ink.Paint(Quad(at, new(cell.Left, rail - 0.04f, cell.Right, rail + 0.09f)), wood.Toward(Palette.Brass, 0.5f), Inlaid);
        }
    }

    public static void Books(Ink ink, Func<float, float, SKPoint> at, SKSize surface, Func<float, float, Tone> toneAt)
    {
        foreach (var (shelf, _) in Cells(surface, surface.Width, 0.8f, isStaggered: false))
        {
            ink.Fill(Quad(at, shelf), toneAt(0, shelf.Top).Darker(1.8f).Base);
            for (float u = 0.02f, width; u < surface.Width - 0.2f; u += width)
            {
                // The width is set before the continue, so a skipped book leaves a gap of its own
                // width. The test of top rejects a book that would be under 0.22 high, which can
                // happen on shelves lower than 0.56.
                width = ink.Dice.Range(0.13f, 0.24f);
                var (tone, top) = (toneAt(u, shelf.Top).Toward(ink.Dice.Pick<SKColor>(Bindings), 0.55f), shelf.Top + ink.Dice.Range(0.06f, 0.26f));
                if (ink.Dice.Chance(0.07f) || top > shelf.Bottom - 0.3f)
                    continue;
                ink.Paint(Quad(at, new(u, top, u + width, shelf.Bottom - 0.08f)), tone, Inlaid);
                ink.Fill(Quad(at, new(u + 0.02f, top + 0.08f, u + width - 0.02f, top + 0.13f)), tone.Light);
                if (ink.Dice.Chance(0.06f))
                    foreach (float side in new[] { 0.27f, 0.73f })
                    {
                        ink.Paint(Dot(at, u + width * side, top + 0.24f, 0.05f), Palette.Cream, Inlaid);
                        ink.Fill(Dot(at, u + width * side, top + 0.25f, 0.02f), Palette.Ink);
                    }
            }
            ink.Paint(Quad(at, shelf with { Top = shelf.Bottom - 0.1f }), toneAt(0, shelf.Top), Thin);
        }
    }

    /// <summary>Glass, and the green that presses against it from outside.</summary>
    public static void Panes(Ink ink, Func<float, float, SKPoint> at, SKSize surface, Func<float, float, Tone> toneAt)
    {
        foreach (var (cell, _) in Cells(surface, 0.7f, 0.96f, isStaggered: false))
        {
            var (tone, pane) = (toneAt(cell.Left, cell.Top).Lighter(ink.Dice.Range(0, 0.4f)), Quad(at, cell));
            ink.Fill(pane, tone.Base);
            using (ink.Within(pane))
                ink.Fill(Dot(at, cell.Left + ink.Dice.Unit() * 0.7f, cell.Bottom, ink.Dice.Range(0.2f, 0.6f)).Tufts(2, 26, 10),
                    tone.Darker(0.7f).Base);
            ink.Stroke(Through(at(cell.Left + 0.12f, cell.MidY), at(cell.MidX, cell.Top + 0.14f)), 6, Palette.Fade(Palette.Cream, 0.35f));
            ink.Contour(pane, 8, Palette.Mix(Palette.Fir, Gloom, 0.5f));
        }
    }

    public static void Sponge(Ink ink, Func<float, float, SKPoint> at, SKSize surface, Func<float, float, Tone> toneAt)
    {
        foreach (var (layer, _) in Cells(surface, surface.Width, 1.2f, isStaggered: false))
        {
            var tone = toneAt(0, layer.Top);
            ink.Fill(Quad(at, layer), tone.Base);
            for (int i = 0; i < layer.Width * 9; i++)
                ink.Fill(Dot(at, ink.Dice.Unit() * layer.Width, ink.Dice.Range(layer.Top, layer.Bottom), ink.Dice.Range(0.02f, 0.05f)),
                    tone.Darker(0.5f).Base);
            ink.Paint(Quad(at, layer with { Bottom = layer.Top + 0.36f }), tone.Toward(Palette.Brick, 0.7f), Inlaid);
            // Dots 0.36 wide every 0.3 overlap into one wavy band. They reach 0.08 above the
            // layer, over the one painted before, and leave some of the filling free below.
            for (float u = 0.15f; u < layer.Width; u += 0.3f)
                ink.Paint(Dot(at, u, layer.Top + 0.1f, 0.18f), tone.Toward(Palette.Cream, 0.7f), Thin);
        }
    }

    /// <summary>
    /// The height is fitted to the surface when the pattern is used, so one cladding serves
    /// surfaces of different heights. The tone is asked for at u = 0 and so depends on v alone.
    /// </summary>
    private static Cladding Laid(float width, float height) =>
        (ink, at, surface, toneAt) => Blocks(ink, at, surface, new(width, Course(surface, height)), v => toneAt(0, v));

    /// <summary>About this high, so that the last course is as high as the others.</summary>
    private static float Course(SKSize surface, float height) => surface.Height / MathF.Max(1, MathF.Round(surface.Height / height));

    private static IEnumerable<(SKRect Cell, int Parity)> Cells(SKSize surface, float width, float height, bool isStaggered)
    {
        // Fits whole rows: 0.49 on a height of 2.2 gives 4 rows of 0.55. The Max in Course keeps
        // at least one row, so a low surface gets a single one of its full height.
        height = Course(surface, height);
        for (int row = 0; row * height < surface.Height - 0.05f; row++)
            for (int column = 0; (column - 0.5f) * width < surface.Width; column++)
            {
                // Every second row starts half a piece to the left and is cut at 0, which is why
                // columns run on for half a width more. With 0.8 on a width of 2.2 such a row
                // starts pieces at -0.4, 0.4, 1.2 and 2, and the last would be missing otherwise.
                // Strips of 0.1 or less are left out.
                float left = (column - (isStaggered ? row % 2 * 0.5f : 0)) * width;
                var cell = SKRect.Intersect(SKRect.Create(left, row * height, width, height), SKRect.Create(surface));
                if (cell.Width > 0.1f)
                    yield return (cell, (row + column) % 2);
            }
    }

    /// <summary>Its upright sides follow a vault.</summary>
    private static Form Quad(Func<float, float, SKPoint> at, SKRect cell)
    {
        // One part more for each full 0.4 of height: a cell of 0.7 gets 3 points a side, at 0,
        // 0.35 and 0.7. Going down the right and back up the left keeps the outline from crossing
        // itself.
        int parts = 1 + (int)(cell.Height / 0.4f);
        var heights = Enumerable.Range(0, parts + 1).Select(i => cell.Top + cell.Height * i / parts).ToArray();
        return Form.Of([.. heights.Select(v => at(cell.Right, v)), .. heights.Reverse().Select(v => at(cell.Left, v))], true);
    }

    /// <summary>
    /// Built in centimetres and divided by 100 again on the way through at, so the corner radius is
    /// in centimetres too: 13, or 9 for a piece 0.3 high. The joint is taken off on each side, so
    /// neighbours are two joints apart.
    /// </summary>
    private static Form Cushion(Func<float, float, SKPoint> at, SKRect cell, float joint) =>
        Form.Box(100 * (cell.Left + joint), 100 * (cell.Top + joint), 100 * (cell.Right - joint), 100 * (cell.Bottom - joint),
            Math.Min(13, 30 * Math.Min(cell.Width, cell.Height))).Warp(p => at(p.X / 100, p.Y / 100));

    /// <summary>
    /// Fourteen points go through at one by one, so the circle is bent like the surface under it.
    /// </summary>
    private static Form Dot(Func<float, float, SKPoint> at, float u, float v, float radius) => Form.Of(
        [.. Enumerable.Range(0, 14).Select(i => at(u + radius * MathF.Cos(i * MathF.Tau / 14), v + radius * MathF.Sin(i * MathF.Tau / 14)))], true);
}
