/*
 * Turns outlines and open lines into filled shapes of uneven width. Contour poses a form and fills
 * a band along it at once, while AddStroke only adds a posed ring to _builder until FlushStrokes
 * fills what has gathered in one colour. Both ways share _builder, so gathered strokes must be
 * flushed before a contour or a Stroke, or they are filled along with it in its colour.
 */
namespace VantorGames.Art.Toolkit;

/// <summary>Contours and brush strokes: none is quite even.</summary>
internal sealed partial class Ink
{
    /// <summary>Closed contour: thin where the light falls, thick in the shadow, never quite even.</summary>
    public void Contour(Form form, float width, SKColor? color = null) => DrawContour(Pose(form), width, color ?? LineColor);

    private void DrawContour(Form form, float width, SKColor color)
    {
        var p = form.Points;
        int n = p.Length, salt = ++_serial;
        if (n < 3)
            return;
        // Keeps the line at least 1.3 pixels wide when the picture is small: at a PixelScale of
        // 0.5 that is 2.6 units.
        width = Math.Max(width, 1.3f / PixelScale);
        float outward = form.Outward, walked = 0;
        Span<SKPoint> outer = n <= 512 ? stackalloc SKPoint[n] : new SKPoint[n];
        Span<SKPoint> inner = n <= 512 ? stackalloc SKPoint[n] : new SKPoint[n];
        for (int i = 0; i < n; i++)
        {
            var (nx, ny) = form.Normal(i);
            nx *= outward;
            ny *= outward;
            if (i > 0)
                walked += SKPoint.Distance(p[i], p[i - 1]);
            float facing = Math.Clamp(nx * LightX + ny * LightY, -1, 1);
            // Before the tremble a width of 5 becomes 5.7 where facing is 1 and 1.7 where it is
            // -1. Distance walked drives the tremble, so the spacing of the points does not.
            float w = width * (0.74f + 0.40f * facing) * (1 + 0.22f * Dice.Tremble(salt, walked / 27f));
            outer[i] = new(p[i].X + nx * w * 0.55f, p[i].Y + ny * w * 0.55f);
            // The inner ring is written backwards so that it winds against the outer one and
            // leaves the middle of the form unfilled.
            inner[n - 1 - i] = new(p[i].X - nx * w * 0.45f, p[i].Y - ny * w * 0.45f);
        }
        _builder.AddPoly(outer, true);
        _builder.AddPoly(inner, true);
        using var path = _builder.Detach();
        FillPath(path, color);
    }

    /// <summary>One open brush line that swells in the middle and runs out at both ends.</summary>
    public void Stroke(Form line, float width, SKColor? color = null, float startWidth = 0.12f, float endWidth = 0.05f)
    {
        AddStroke(line, width, startWidth, endWidth);
        FlushStrokes(color ?? LineColor);
    }

    /// <summary>Collects strokes; <see cref="FlushStrokes"/> fills them in one go, which is much faster.</summary>
    public void AddStroke(Form line, float width, float startWidth = 0.12f, float endWidth = 0.05f)
    {
        // The pose is applied now, so a caller may end it before the flush.
        line = Pose(line);
        var p = line.Points;
        int n = p.Length, salt = ++_serial;
        if (n < 2)
            return;
        Span<SKPoint> ring = 2 * n <= 512 ? stackalloc SKPoint[2 * n] : new SKPoint[2 * n];
        for (int i = 0; i < n; i++)
        {
            float t = i / (float)(n - 1);
            // Both branches meet at full width at t = 0.4. With a startWidth of 0.12, t = 0.2
            // gives 0.12 + 0.88 * 0.5 = 0.56.
            float swell = t < 0.4f ? startWidth + (1 - startWidth) * Ease(t / 0.4f) : endWidth + (1 - endWidth) * Ease((1 - t) / 0.6f);
            float w = width * 0.5f * swell * (1 + 0.2f * Dice.Tremble(salt, i * 0.37f));
            var (nx, ny) = line.Normal(i);
            ring[i] = new(p[i].X + nx * w, p[i].Y + ny * w);
            ring[2 * n - 1 - i] = new(p[i].X - nx * w, p[i].Y - ny * w);
        }
        _builder.AddPoly(ring, true);
    }

    public void FlushStrokes(SKColor color)
    {
        using var path = _builder.Detach();
        FillPath(path, color);
    }

    private static float Ease(float t)
    {
        t = Math.Clamp(t, 0, 1);
        return t * t * (3 - 2 * t);
    }
}
