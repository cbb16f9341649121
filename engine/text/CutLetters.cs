namespace VantorGames.Engine.Text;

/// <summary>Letters that look cut by hand. They are painted once for each colour and scale, and drawn as a picture.</summary>
internal sealed class CutLetters(InkedGlyph[] glyphs, TextFlow flow, TextStyle style) : IDisposable
{
    // How letters lean (in degrees) and step out of line (as a share of the size). The same text always looks the same.
    private static readonly float[] Leans = [-0.9f, 0.8f, -0.2f, 1.4f, -1.3f];
    private static readonly float[] Steps = [0.006f, -0.010f, 0.012f, -0.004f, 0.009f, -0.013f, 0.003f, 0.011f, -0.007f];

    // Curves from the left end of a letter to the right one, as shares of its width and of the size: e, l, n, m and g.
    private static readonly float[][] Loops =
    [
        [0, -0.06f, 0.5f, -0.12f, 0.95f, -0.4f, 0.55f, -0.44f, 0.1f, -0.46f, 0.15f, 0.04f, 1, -0.06f],
        [0, -0.06f, 0.6f, -0.16f, 0.95f, -0.78f, 0.55f, -0.76f, 0.22f, -0.74f, 0.25f, 0.04f, 1, -0.06f],
        [0, -0.06f, 0.2f, -0.5f, 0.35f, -0.5f, 0.35f, 0, 0.4f, -0.5f, 0.7f, -0.54f, 0.68f, -0.16f, 0.68f, 0.02f, 0.85f, 0, 1, -0.06f],
        [0, -0.06f, 0.1f, -0.4f, 0.25f, -0.4f, 0.28f, 0, 0.3f, -0.4f, 0.55f, -0.42f, 0.58f, 0, 0.6f, -0.4f, 0.85f, -0.4f, 1, -0.06f],
        [0, -0.06f, 0.1f, -0.5f, 0.85f, -0.5f, 0.7f, -0.06f, 0.62f, 0.34f, 0.15f, 0.3f, 0.3f, 0.1f, 0.42f, -0.04f, 0.8f, -0.02f, 1, -0.06f]
    ];

    // Small letters need a thicker edge to be read.
    private const float SmallSize = 34, SmallEdge = 1.25f;
    private const float CapHeight = 0.72f, MostPixels = 4_000_000;

    private static readonly SKColorF Candle = new SKColor(0xFF, 0xEB, 0xBE), Violet = new(0.58f, 0.48f, 0.64f);

    private static readonly SKPaint Paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };

    private SKImage? _picture;
    private SKColorF _color;
    private SKRect _area;
    private float _scale;

    public void Draw(in Painter painter, SKColorF color, SKColorF tint)
    {
        float window = GameLoop.Current.PixelsPerUnit, zoom = painter.PixelsPerUnit / window;
        if (glyphs.Length == 0 || zoom < 0.01f) return;
        PaintPicture(color, window * Step(zoom));
        var (area, place) = (_area, painter.Canvas.TotalMatrix);
        // On whole pixels it stays as sharp as it was painted.
        if (place is { SkewX: 0, SkewY: 0 })
            area.Offset(ToPixel(place.TransX, place.ScaleX, area.Left), ToPixel(place.TransY, place.ScaleY, area.Top));
        var brush = painter.Brush.ForPicture(tint, SKBlendMode.SrcOver, isSmooth: true);
        painter.Canvas.DrawImage(_picture, area, new SKSamplingOptions(SKFilterMode.Linear), brush);
    }

    public void Dispose() => _picture?.Dispose();

    /// <summary>What swells only a little keeps its picture; larger zooms go in steps, so that a movement does not paint anew each frame.</summary>
    private static float Step(float zoom) => Math.Abs(zoom - 1) < 0.1f ? 1 : MathF.Pow(2, MathF.Ceiling(MathF.Log2(zoom) * 4) / 4);

    private static float ToPixel(float origin, float scale, float at) => (MathF.Round(origin + at * scale) - origin) / scale - at;

    private void PaintPicture(SKColorF color, float scale)
    {
        if (_picture != null && color == _color && scale == _scale) return;
        (_color, _scale) = (color, scale);
        var area = Bounds();
        scale = Math.Min(scale, MathF.Sqrt(MostPixels / (area.Width * area.Height)));
        var info = new SKImageInfo((int)(area.Width * scale) + 1, (int)(area.Height * scale) + 1, SKColorType.Bgra8888, SKAlphaType.Premul);
        using var surface = SKSurface.Create(info);
        surface.Canvas.Scale(scale);
        surface.Canvas.Translate(-area.Left, -area.Top);
        for (int i = 0; i < glyphs.Length && style.Edge > 0; i++) DrawEdge(surface.Canvas, i);
        for (int i = 0; i < glyphs.Length; i++)
        {
            var ink = flow.Formats[glyphs[i].Format].Color ?? color;
            if (style.Scrawl > 0) DrawLoop(surface.Canvas, i, ink);
            else DrawFill(surface.Canvas, i, ink);
        }
        _picture?.Dispose();
        _picture = surface.Snapshot();
        _area = SKRect.Create(area.Left, area.Top, info.Width / scale, info.Height / scale);
    }

    private SKRect Bounds()
    {
        var area = AreaOf(glyphs[0]);
        foreach (ref readonly var glyph in glyphs.AsSpan(1)) area.Union(AreaOf(glyph));
        return area;
    }

    /// <summary>Room for a letter with its accents, edge and shadow.</summary>
    private static SKRect AreaOf(in InkedGlyph letter) => new(letter.Point.X - letter.Size * 0.2f, letter.Point.Y - letter.Size * 1.2f,
        letter.Point.X + letter.Size * (letter.Glyph.Advance + 0.3f), letter.Point.Y + letter.Size * 0.45f);

    private void DrawEdge(SKCanvas canvas, int index)
    {
        float size = glyphs[index].Size;
        (Paint.Style, Paint.StrokeWidth) = (SKPaintStyle.Stroke, size * style.Edge * (size < SmallSize ? SmallEdge : 1));
        Paint.Color = style.EdgeColor;
        Draw(canvas, index, default);
        Draw(canvas, index, style.Shadow * size);
        Paint.Style = SKPaintStyle.Fill;
    }

    private void DrawFill(SKCanvas canvas, int index, SKColorF color)
    {
        using var shading = style.IsShaded ? Shading(color, glyphs[index].Size) : null;
        Paint.ColorF = color;
        Paint.Shader = shading;
        Draw(canvas, index, default);
        Paint.Shader = null;
    }

    /// <summary>What a hurried pen makes of a letter. It ends where the next one begins.</summary>
    private void DrawLoop(SKCanvas canvas, int index, SKColorF color)
    {
        var (glyph, point, size, _) = glyphs[index];
        float[] way = Loops[(glyph.Id + index) % Loops.Length];
        using var builder = new SKPathBuilder();
        builder.MoveTo(At(0));
        for (int i = 2; i < way.Length; i += 6) builder.CubicTo(At(i), At(i + 2), At(i + 4));
        using var path = builder.Detach();
        (Paint.Style, Paint.StrokeWidth, Paint.StrokeCap, Paint.ColorF) = (SKPaintStyle.Stroke, style.Scrawl * size, SKStrokeCap.Round, color);
        canvas.DrawPath(path, Paint);
        (Paint.Style, Paint.StrokeCap) = (SKPaintStyle.Fill, SKStrokeCap.Butt);

        SKPoint At(int i) => new(point.X + way[i] * glyph.Advance * size, point.Y + way[i + 1] * size * (1 + 9 * Steps[index % Steps.Length]));
    }

    /// <summary>One letter with its lean. As text and not as a shape it is far faster, since the same letters come again and again.</summary>
    private void Draw(SKCanvas canvas, int index, Vector2 shift)
    {
        var (glyph, point, size, format) = glyphs[index];
        float half = glyph.Advance * size / 2;
        int seed = index + glyphs.Length;
        canvas.Save();
        canvas.Translate(point.X + shift.X + half, point.Y + shift.Y + size * style.Tremble * Steps[seed % Steps.Length]);
        canvas.RotateDegrees(style.Tremble * Leans[seed % Leans.Length]);
        canvas.Translate(-half, 0);
        if (glyph.IsMissing) canvas.DrawRect(glyph.Box(size), Paint);
        else
        {
            using var builder = new SKTextBlobBuilder();
            builder.AddRun([glyph.Id], glyph.Font.Pen(size, flow.Formats[format].IsSlanted));
            using var letter = builder.Build();
            canvas.DrawText(letter, 0, 0, Paint);
        }
        canvas.Restore();
    }

    /// <summary>From candle light at the top to violet shadow at the foot.</summary>
    private static SKShader Shading(SKColorF color, float size)
    {
        SKColorF light = color.Mix(Candle, 0.42f), shade = color.Mix(color.Times(Violet), 0.45f);
        SKPoint top = new(0, -size * CapHeight), foot = new(0, 0);
        return SKShader.CreateLinearGradient(top, foot, [light, color, shade], null, [0, 0.55f, 1], SKShaderTileMode.Clamp);
    }
}
