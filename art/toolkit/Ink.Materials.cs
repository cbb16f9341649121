/*
 * Paints materials mostly as a base form with random detail laid over it: strokes, ovals or
 * smaller forms. Boards, masonry and sheets work on a Patch, whose At turns shares from 0 to 1
 * across and down into points, so the detail follows the shape of the patch. Strokes wait in the
 * builder that contours use too, so they are flushed before anything is drawn over them. Dice and
 * _serial advance in painting order, so a change in one call alters the detail of later ones.
 */
namespace VantorGames.Art.Toolkit;

/// <summary>Wood, stone, metal, cloth, parchment, leaves and fire.</summary>
internal sealed partial class Ink
{
    /// <summary>A board or beam whose grain runs from the left edge of the patch to the right.</summary>
    public void Board(Patch patch, Tone wood, Finish finish, int grain = 5, float wobble = 2, int knots = 0)
    {
        Paint(patch.Form.Wobble(++_serial, wobble, 90), wood, finish);
        Grain(patch, wood, grain, knots);
    }

    /// <summary>Grain, and now and then a knot, on wood that is already painted.</summary>
    public void Grain(Patch patch, Tone wood, int grain, int knots = 0)
    {
        // The line width is a twentieth of the board's height, measured halfway along: a height of
        // 60 gives 3, while very thin or thick boards stop at 2.2 and 5.
        float height = SKPoint.Distance(patch.At(0.5f, 0), patch.At(0.5f, 1)), width = Math.Clamp(height * 0.05f, 2.2f, 5);
        for (int i = 0; i < grain; i++)
        {
            float v = (i + 0.5f + Dice.Around(0, 0.4f)) / grain, from = Dice.Range(0, 0.55f), to = Math.Min(0.99f, from + Dice.Range(0.25f, 0.6f)),
                sag = Dice.Around(0, 0.05f);
            // The middle point may sag off the line, but the clamp keeps it within 0.03 and 0.97
            // of the patch, so the grain does not bend over the edge there.
            SKPoint a = patch.At(from, v), m = patch.At((from + to) / 2, Math.Clamp(v + sag, 0.03f, 0.97f)), b = patch.At(to, v);
            AddStroke(Form.Line(a.X, a.Y, m.X, m.Y, b.X, b.Y), width);
        }
        // This has to come before the knots, because their Contour would otherwise take the
        // waiting grain into its own fill.
        FlushStrokes(Palette.Fade(wood.Dark, 0.75f));
        for (int i = 0; i < knots; i++)
        {
            var p = patch.At(Dice.Range(0.1f, 0.9f), Dice.Range(0.3f, 0.7f));
            float r = Math.Min(height * Dice.Range(0.09f, 0.14f), 11);
            Fill(Form.Oval(p.X, p.Y, r * 1.5f, r), Palette.Fade(wood.Dark, 0.85f));
            Contour(Form.Oval(p.X, p.Y, r * 2.5f, r * 1.7f), width, Palette.Fade(wood.Dark, 0.8f));
        }
    }

    /// <summary>Plate and blade: a dark reflection low down, bright bars across, a few scratches.</summary>
    public void Metal(Form form, Tone metal, Finish finish)
    {
        Paint(form, metal, finish with { Contour = 0 });
        var box = form.Bounds;
        float w = box.Width, h = box.Height, slant = h * 0.3f;
        using (Within(form))
        {
            Fill(Form.Blob(box.Left - 4, box.Top + h * 0.66f, box.MidX, box.Top + h * 0.58f, box.Right + 4, box.Top + h * 0.68f,
                box.Right + 4, box.Top + h * 0.8f, box.MidX, box.Top + h * 0.7f, box.Left - 4, box.Top + h * 0.78f), Palette.Fade(metal.Dark, 0.4f));
            // Each bar leans to the right at the top by slant and to the left at the bottom by the
            // same amount. In a box of 100 by 50 the first one runs from 35 to 45 above and from 5
            // to 15 below.
            foreach (var (at, width) in new[] { (0.2f, 0.1f), (0.36f, 0.035f) })
                Fill(Form.Poly(box.Left + w * at + slant, box.Top, box.Left + w * (at + width) + slant, box.Top,
                    box.Left + w * (at + width) - slant, box.Bottom, box.Left + w * at - slant, box.Bottom), Palette.Fade(metal.Light, 0.55f));
            for (int i = 0; i < 5; i++)
            {
                float x = Dice.Range(box.Left, box.Right), y = Dice.Range(box.Top, box.Bottom), l = w * Dice.Range(0.06f, 0.16f);
                AddStroke(Form.Line(x, y, x + l, y - l * 0.4f), 2.2f);
            }
            // Scratches can run past the form, so they are filled while the clip is still open.
            FlushStrokes(Palette.Fade(metal.Dark, 0.7f));
        }
        // The test is needed because a contour is raised to a minimum width, so a width of 0 would
        // still draw a line. It comes last to lie over the reflections and bars.
        if (finish.Contour > 0)
            Contour(form, finish.Contour);
    }

    /// <summary>Rough masonry: rows of stones, each a little different, in a bed of mortar.</summary>
    public void Masonry(Patch patch, Tone stone, int rows, float stoneWidth, Finish finish, Func<SKPoint, bool>? leaveOut = null)
    {
        // The whole patch is painted dark first; whatever the stones leave bare shows as mortar.
        Paint(patch.Form, stone.Darker(0.75f), new(finish.Contour, 0, 0, 0));
        float width = SKPoint.Distance(patch.At(0, 0.5f), patch.At(1, 0.5f));
        for (int row = 0; row < rows; row++)
        {
            // Here u is a share of the patch width. Odd rows start half a stone to the left, so
            // that the joints of neighbouring rows do not line up.
            float u = row % 2 == 0 ? 0 : -0.5f * stoneWidth / width;
            while (u < 1)
            {
                float next = u + stoneWidth / width * Dice.Range(0.7f, 1.45f);
                // A remainder under 0.4 of a stone is joined to this one, so that no sliver is
                // left at the end. With stones of 100 in a width of 500 that means less than 0.08.
                if (1 - next < 0.4f * stoneWidth / width)
                    next = 1;
                float l = Math.Max(0, u), r = Math.Min(1, next);
                // Moves on before the test below, because its continue would otherwise repeat the
                // same stone for ever.
                u = next;
                var middle = patch.At((l + r) / 2, (row + 0.5f) / rows);
                // Slivers under a tenth of a stone, which the cut at the left edge can leave, are
                // dropped. The callback gets the middle of the stone and returns true to leave
                // bare mortar there.
                if (r - l < 0.1f * stoneWidth / width || leaveOut?.Invoke(middle) == true)
                    continue;
                Stone(patch.Part(l, row / (float)rows, r, (row + 1f) / rows),
                    Dice.Chance(0.3f) ? stone.Darker(Dice.Range(0.1f, 0.35f)) : stone.Lighter(Dice.Range(0, 0.4f)), finish);
            }
        }
    }

    /// <summary>
    /// Eight points run clockwise from the upper left, and each is jittered inward. The sides keep
    /// at least 5 percent of the cell free, so in a cell 100 wide the leftmost point lies between 5
    /// and 12, and mortar shows on all sides.
    /// </summary>
    private void Stone(Patch cell, Tone tone, Finish finish)
    {
        const float In = 0.05f;
        float j() => Dice.Range(0, 0.07f);
        SKPoint a = cell.At(In + j(), In + 0.1f + j()), b = cell.At(0.18f + j(), In + j()), c = cell.At(0.84f - j(), In + j()),
            d = cell.At(1 - In - j(), 0.2f + j()),
            e = cell.At(1 - In - j(), 0.82f - j()), f = cell.At(0.8f - j(), 1 - In - j()), g = cell.At(0.2f + j(), 1 - In - j()),
            h = cell.At(In + j(), 0.8f - j());
        Paint(Form.Blob(a.X, a.Y, b.X, b.Y, c.X, c.Y, d.X, d.Y, e.X, e.Y, f.X, f.Y, g.X, g.Y, h.X, h.Y), tone, finish);
    }

    /// <summary>Loose bunches of short parallel cuts that give life to large plain walls and grounds.</summary>
    public void Cuts(SKRect area, int bunches, float length, SKColor color)
    {
        for (int i = 0; i < bunches; i++)
        {
            float x = Dice.Range(area.Left, area.Right), y = Dice.Range(area.Top, area.Bottom);
            int count = Dice.Whole(3, 7);
            for (int k = 0; k < count; k++)
            {
                // Cuts stand a fifth of length apart around the chosen point: four cuts of length
                // 50 get -20, -10, 0 and 10. Only that point is held to the area, so the cuts
                // themselves may reach outside it.
                float reach = length * Dice.Range(0.5f, 1), at = (k - count / 2f) * length * 0.2f;
                AddStroke(Form.Line(x + at - reach * 0.3f, y + at * 0.5f + reach * 0.36f, x + at + reach * 0.3f, y + at * 0.5f - reach * 0.36f),
                    length * 0.075f);
            }
        }
        FlushStrokes(color);
    }

    /// <summary>A sheet of parchment with a rough edge and lines that look like writing.</summary>
    public void Sheet(Patch patch, int lines, Finish finish, Tone? paper = null)
    {
        Tone tone = paper ?? Palette.Parchment;
        Paint(patch.Form.Wobble(++_serial, 3, 12), tone, finish);
        for (int i = 0; i < lines; i++)
        {
            // Five lines fall at 0.2, 0.36, 0.52, 0.68 and 0.84 of the height. The last one stops
            // halfway like the end of a paragraph, and Math.Max avoids a division by zero for a
            // single line.
            float v = 0.2f + 0.64f * i / Math.Max(1, lines - 1), end = i == lines - 1 ? 0.5f : Dice.Range(0.72f, 0.88f);
            SKPoint a = patch.At(0.13f, v), b = patch.At(end, v);
            AddStroke(Form.Line(a.X, a.Y, b.X, b.Y), Math.Max(1.6f, finish.Contour * 0.6f), 0.8f, 0.6f);
        }
        FlushStrokes(Palette.Fade(Palette.InkSoft, 0.75f));
    }

    /// <summary>Leaves in clumps, dark below and light where the sun finds them. No two masses have the same clumps.</summary>
    public void Foliage(Form mass, Tone leaf, float size, Finish finish)
    {
        Paint(mass.Tufts(++_serial, size, size * 0.27f, round: true), leaf.Darker(0.45f), finish);
        var box = mass.Bounds;
        float rx = box.Width * 0.5f, ry = box.Height * 0.5f;
        // The number follows the area measured in clumps, but stays between 3 and 16 to bound the
        // work. Half extents of 100 and 60 with a size of 30 give 7 + 2 = 9.
        int clumps = Math.Clamp((int)(rx * ry / (size * size) * 1.1f) + 2, 3, 16);
        for (int layer = 0; layer < 2; layer++)
            for (int i = 0; i < clumps; i++)
            {
                // A golden-angle spiral fills the mass evenly; the light pulls it to the upper left.
                float a = i * 2.4f + Dice.Range(-0.4f, 0.4f), d = MathF.Sqrt((i + 0.5f) / clumps) * (0.74f - layer * 0.24f),
                    r = size * Dice.Range(0.75f, 1.25f) * (1 - layer * 0.3f);
                // The second layer is moved further to the upper left than the first, by 0.2 rx
                // and 0.28 ry against 0.1 and 0.12, so darker leaves stay in sight below.
                float x = box.MidX + MathF.Cos(a) * d * rx - rx * 0.1f * (layer + 1),
                    y = box.MidY + MathF.Sin(a) * d * ry - ry * (0.12f + 0.16f * layer);
                // In the lower layer only clumps below the middle darken: one halfway down to the
                // bottom is mixed a quarter of the way to Dark.
                var tone = layer == 0
                    ? Palette.Mix(leaf.Base, leaf.Dark, Math.Clamp((y - box.MidY) / ry * 0.5f, 0, 0.5f))
                    : Palette.Mix(leaf.Base, leaf.Light, Dice.Range(0.35f, 0.75f));
                Fill(Form.Oval(x, y, r * 1.25f, r * 0.9f).Tufts(++_serial, size * 0.6f, size * 0.16f, round: true), tone);
            }
        for (int i = 0; i < (int)(box.Width * box.Height / (size * size * 1.9f)); i++)
        {
            float x = Dice.Range(box.Left + size, box.Right - size), y = Dice.Range(box.Top + size, box.Bottom - size * 0.6f);
            AddStroke(Form.Line(x - size * 0.26f, y, x, y + size * 0.15f, x + size * 0.26f, y - size * 0.04f), size * 0.1f);
        }
        FlushStrokes(Palette.Fade(leaf.Dark, 0.7f));
    }

    /// <summary>An open fire whose base is at y: red tongues outside, light ones inside, sparks above.</summary>
    public void Flames(float x, float y, float width, float height)
    {
        ReadOnlySpan<SKColor> colors = [Palette.Hex(0xC4452C), Palette.Hex(0xE8752C), Palette.Hex(0xF2A63C), Palette.Hex(0xF7CF74)];
        for (int layer = 0; layer < colors.Length; layer++)
        {
            // Each layer has one tongue fewer and is narrower and lower, so the darker colours
            // remain as a rim around the lighter ones painted over them.
            int tongues = 6 - layer;
            float spread = width * (1 - layer * 0.22f), tall = height * (1 - layer * 0.23f);
            for (int i = 0; i < tongues; i++)
            {
                // Six tongues put u at -0.83 to 0.83. The outermost lose about 38 percent of their
                // height, and odd ones are cut to 0.74, which gives the fire a ragged peak.
                float u = (i + 0.5f) / tongues * 2 - 1, foot = x + u * spread * 0.4f,
                    rise = tall * (1 - 0.55f * u * u) * (i % 2 == 0 ? 1 : 0.74f) * Dice.Range(0.9f, 1.1f);
                float lick = (i % 2 == 0 ? 1 : -1) * width * 0.045f, half = spread / tongues * 0.86f;
                var spine = Form.Line(foot, y, foot - lick, y - rise * 0.34f, foot + lick * 0.9f - u * spread * 0.07f, y - rise * 0.68f,
                    foot - lick * 0.5f - u * spread * 0.14f, y - rise);
                // The sine starts at 0.35 of the half width, is widest at about t = 0.44 and
                // closes to almost nothing at the tip.
                var tongue = Form.Ribbon(spine, t => half * MathF.Sin(0.36f + t * 2.78f));
                // Only the outer layer gets a line, drawn before its fill so that the tongue
                // covers the inner half.
                if (layer == 0)
                    Contour(tongue, Math.Max(3, width * 0.03f), Palette.Hex(0x6E1F1C));
                Fill(tongue, colors[layer]);
            }
            Fill(Form.Oval(x, y - height * 0.02f, spread * 0.46f, tall * 0.13f), colors[layer]);
        }
        Shine(Form.Oval(x, y - height * 0.4f, width * 0.42f, height * 0.56f));
        // No sparks are drawn and no dice are rolled for them while IsOutlined is true.
        for (int i = 0; i < (IsOutlined ? 0 : 9); i++)
            Fill(Form.Oval(x + Dice.Around(0, width * 0.45f), y - height * Dice.Range(0.85f, 1.4f), width * 0.011f, width * 0.018f), Palette.Candle);
    }

    /// <summary>Cloth that hangs: folds run from the upper edge of the patch to the lower.</summary>
    public void Drape(Form cloth, Tone tone, Form firstFold, Form lastFold, int folds, Finish finish)
    {
        Paint(cloth, tone, finish);
        // Fold width comes from the length of the first fold: 200 gives light strands of 10 and
        // dark ones of 15. The light ones go on top at half the number, rounded down, so a single
        // fold gets none.
        float width = firstFold.Length * 0.05f;
        Strands(firstFold, lastFold, folds, width * 1.5f, Palette.Fade(tone.Dark, 0.8f), rooted: true);
        Strands(firstFold, lastFold, folds / 2, width, Palette.Fade(tone.Light, 0.5f), rooted: true);
    }
}
