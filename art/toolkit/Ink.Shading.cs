/*
 * Shades forms: ticks and hatching are gathered as wedges in the shared _builder and painted by
 * FlushStrokes, while light and ground shadow are radial gradients drawn through the shared _fill.
 * PathOf empties the same _builder, so gathered strokes must be flushed before another form is
 * filled or clipped. The gradient methods hand _fill back without a shader and in SrcOver, because
 * later fills rely on that. They also bypass FillPath and so leave Reach as it was.
 */
namespace VantorGames.Art.Toolkit;

internal sealed partial class Ink
{
    /// <summary>Woodcut ticks: wedges that grow out of the contour on the shadow side and point into the form.</summary>
    private void DrawTicks(Form form, float length, float spacing, SKColor color)
    {
        // An edge gets ticks only if its outward normal lies within about 70 degrees of the
        // light's direction. Length grows from nothing at 0.35 to full at 1, so a facing of 0.675
        // gives half, before the tremble.
        const float from = 0.35f;
        var p = form.Points;
        // Carry is the distance from the start of an edge to the next tick; the remainder passes
        // on, so corners do not upset the spacing. With spacing 6 and edges of 4, ticks fall at 3
        // on the first edge and at 1 on the third. Doubled points give a step of 0, which no tick
        // enters, so nothing is divided by it.
        float outward = form.Outward, carry = spacing * 0.5f;
        int salt = ++_serial, tick = 0;
        for (int i = 0; i < p.Length; i++)
        {
            SKPoint a = p[i], b = p[(i + 1) % p.Length];
            float step = SKPoint.Distance(a, b);
            var (nx, ny) = form.Normal(i);
            nx *= outward;
            ny *= outward;
            float facing = nx * LightX + ny * LightY;
            while (carry < step)
            {
                if (facing > from)
                {
                    float f = carry / step, x = a.X + (b.X - a.X) * f, y = a.Y + (b.Y - a.Y) * f;
                    float reach = length * (facing - from) / (1 - from) * (0.72f + 0.45f * Dice.Tremble(salt, tick * 0.71f));
                    // Between the normal and the light: reads as one engraver's direction.
                    float dx = -(nx * 0.55f + LightX * 0.45f), dy = -(ny * 0.55f + LightY * 0.45f);
                    // Thickness is 0 where this direction leads out at once, which flattens the
                    // wedge to nothing.
                    reach = Math.Min(reach, 0.7f * Thickness(p, i, dx, dy));
                    float half = spacing * 0.24f;
                    _builder.MoveTo(x - dy * half, y + dx * half);
                    _builder.LineTo(x + dx * reach, y + dy * reach);
                    _builder.LineTo(x + dy * half, y - dx * half);
                    _builder.Close();
                }
                // Ticks left out on lit edges count too, so a tick's tremble depends on its place
                // along the contour.
                tick++;
                carry += spacing;
            }
            carry -= step;
        }
        FlushStrokes(color);
    }

    /// <summary>Parallel tapered strokes that fill a form; for deep shadow and flat grounds.</summary>
    public void Hatch(Form form, float degrees, float spacing, float width, SKColor color)
    {
        using var inside = Within(form);
        var box = Pose(form).Bounds;
        // Half the diagonal reaches the corners at any angle: a box of 30 by 40 gives 25. The box
        // is posed but the angle is not, so hatching does not turn with the form.
        float reach = 0.5f * MathF.Sqrt(box.Width * box.Width + box.Height * box.Height);
        var (s, c) = MathF.SinCos(degrees * MathF.PI / 180);
        int salt = ++_serial;
        // Spacing must be above zero, or the loop never ends.
        for (float d = -reach; d < reach; d += spacing)
        {
            float t0 = -reach * (0.75f + 0.25f * Dice.Tremble(salt, d * 0.31f)), t1 = reach * (0.75f + 0.25f * Dice.Tremble(salt + 1, d * 0.37f));
            float x0 = box.MidX + c * t0 - s * d, y0 = box.MidY + s * t0 + c * d, x1 = box.MidX + c * t1 - s * d, y1 = box.MidY + s * t1 + c * d;
            float mx = (x0 + x1) / 2, my = (y0 + y1) / 2, w = width / 2;
            // A thin lozenge: both ends are points, and the full width is reached only in the
            // middle.
            _builder.MoveTo(x0, y0);
            _builder.LineTo(mx - s * w, my + c * w);
            _builder.LineTo(x1, y1);
            _builder.LineTo(mx + s * w, my - c * w);
            _builder.Close();
        }
        FlushStrokes(color);
    }

    /// <summary>Strokes that lie between two guide lines: hair, folds, wood grain. Rooted ones all begin at the start of the guides.</summary>
    public void Strands(Form first, Form last, int count, float width, SKColor color, bool rooted = false)
    {
        // Points are paired by index, so both guides must run the same way.
        SKPoint[] a = first.Resample(20).Points, b = last.Resample(20).Points;
        for (int i = 0; i < count; i++)
        {
            // Before the jitter, four strands lie at 0.125, 0.375, 0.625 and 0.875 of the way
            // between the guides.
            float t = (i + 0.5f + Dice.Around(0, 0.35f)) / count;
            // The two ranges lie apart, so even the shortest loose strand spans the middle of the
            // guides.
            int from = rooted ? 0 : Dice.Whole(0, 7), to = Dice.Whole(13, 21);
            var line = new SKPoint[to - from];
            for (int k = from; k < to; k++)
                line[k - from] = new(a[k].X + (b[k].X - a[k].X) * t, a[k].Y + (b[k].Y - a[k].Y) * t);
            AddStroke(Form.Of(line, false), width * Dice.Range(0.7f, 1.2f), rooted ? 0.8f : 0.12f);
        }
        FlushStrokes(color);
    }

    /// <summary>A shadow that another thing throws on this form.</summary>
    public void ShadeInside(Form form, Form shadow, SKColor color)
    {
        // FillPath ignores clipped fills, so a shadow larger than the form does not widen Reach.
        using (Within(form))
            Fill(shadow, color);
    }

    /// <summary>Soft round light; additive, so it never greys what lies below.</summary>
    public void Glow(float x, float y, float radius, SKColor color, float strength = 1, float squash = 1)
    {
        SKColor inner = Palette.Fade(color, 0.75f * strength), middle = Palette.Fade(color, 0.26f * strength);
        using var shader = SKShader.CreateRadialGradient(new(0, 0), radius, [inner, middle, Palette.Fade(color, 0)], [0, 0.4f, 1],
            SKShaderTileMode.Clamp);
        // Only the centre is posed; a scaled pose moves the glow but does not resize it.
        var centre = Pose(x, y);
        canvas.Save();
        canvas.Translate(centre.X, centre.Y);
        canvas.Scale(1, squash);
        _fill.Shader = shader;
        // The paint's alpha also applies to a shader, so a faded colour left by an earlier fill
        // would dim the light.
        _fill.Color = SKColors.Black;
        _fill.BlendMode = SKBlendMode.Screen;
        canvas.DrawRect(-radius, -radius, 2 * radius, 2 * radius, _fill);
        _fill.BlendMode = SKBlendMode.SrcOver;
        _fill.Shader = null;
        canvas.Restore();
    }

    /// <summary>Soft dark pool under things that stand on the ground.</summary>
    public void CastShadow(float x, float y, float radiusX, float radiusY, float strength = 0.6f)
    {
        if (!CastsShadows)
            return;
        SKColor dark = Palette.Hex(0x1E1024);
        // A circle of radius 1, which the canvas scale below stretches into the ellipse. The last
        // stop is clear, so the corners of the square stay unpainted.
        using var shader = SKShader.CreateRadialGradient(new(0, 0), 1,
            [Palette.Fade(dark, strength), Palette.Fade(dark, strength * 0.85f), Palette.Fade(dark, 0)], [0, 0.55f, 1], SKShaderTileMode.Clamp);
        var centre = Pose(x, y);
        canvas.Save();
        canvas.Translate(centre.X, centre.Y);
        canvas.Scale(radiusX, radiusY);
        _fill.Shader = shader;
        _fill.Color = SKColors.Black;
        canvas.DrawRect(-1, -1, 2, 2, _fill);
        // Must come off the shared paint before the shader is disposed at the end of the method.
        _fill.Shader = null;
        canvas.Restore();
    }
}
