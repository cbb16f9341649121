namespace VantorGames.Art.Items;

/// <summary>A part of a drawing, which can be placed, repeated and clipped before it is painted.</summary>
internal delegate void Layer(Ink ink);

/// <summary>The words in which a <see cref="Design"/> is written. Shadows and contours follow the size of each form.</summary>
internal static class Layers
{
    public static Layer All(params Layer[] layers) => ink =>
    {
        foreach (var layer in layers)
            layer(ink);
    };

    public static Layer At(this Layer layer, float x, float y, float size = 1, float degrees = 0) => ink =>
    {
        using var _ = ink.Posed(x, y, degrees, size);
        layer(ink);
    };

    public static Layer Stretched(this Layer layer, float x, float y) => ink =>
    {
        using var _ = ink.Posed(0, 0, 0, x, y);
        layer(ink);
    };

    /// <summary>On the left and on the right.</summary>
    public static Layer Paired(this Layer layer) => All(layer.Stretched(-1, 1), layer);

    /// <summary>Below and above.</summary>
    public static Layer Flipped(this Layer layer) => All(layer.Stretched(1, -1), layer);

    public static Layer Inside(this Layer layer, Form form) => ink =>
    {
        using var _ = ink.Within(form);
        layer(ink);
    };

    /// <summary>Turned round 0, 0 in even steps.</summary>
    public static Layer Around(this Layer layer, int count) => Each(count, i => layer.At(0, 0, 1, i * 360f / count));

    /// <summary>Spread to both sides of upright, the middle one on top.</summary>
    public static Layer Fanned(this Layer layer, int count, float step) =>
        All([.. Enumerable.Range(0,
            count).Select(i => (i - (count - 1) / 2f) * step).OrderByDescending(Math.Abs).Select(a => layer.At(0, 0, 1, a))]);

    /// <summary>Its x axis follows the line.</summary>
    public static Layer Along(this Layer layer, Form line, int count) => Each(count, i =>
    {
        var (point, angle) = line.Along((i + 0.5f) / count);
        return layer.At(point.X, point.Y, 1, angle);
    });

    /// <summary>Once at each x, y pair.</summary>
    public static Layer Strewn(this Layer layer, params float[] xy) => Each(xy.Length / 2, i => layer.At(xy[2 * i], xy[2 * i + 1]));

    /// <summary>In staggered rows over the whole picture, the upper ones on top.</summary>
    public static Layer Tiled(this Layer layer, float step)
    {
        int count = (int)(440 / step) + 1;
        return Each(count * count, i => layer.At((i % count - count / 2 + i / count % 2 * 0.5f) * step, 230 - i / count * step));
    }

    public static Layer Each(int count, Func<int, Layer> layer) => All([.. Enumerable.Range(0, count).Select(layer)]);

    public static Layer Solid(Tone tone, Form form) => ink => ink.Paint(form, tone, FinishOf(form));

    /// <summary>A form with a pattern on it, under its contour.</summary>
    public static Layer Solid(Tone tone, Form form, params Layer[] pattern) =>
        All(Solid(tone, form), All(pattern).Inside(form), ink => ink.Contour(form, 5));

    public static Layer Plated(Tone tone, Form form) => ink => ink.Metal(form, tone, FinishOf(form) with { Hatch = 0 });
    public static Layer Furry(Tone tone, Form form) => Solid(tone, form.Tufts(3, 34, 14, 0, 0.4f));
    public static Layer Woolly(Tone tone, Form form) => Solid(tone, form.Tufts(2, 44, 13, round: true));
    public static Layer Blob(Tone tone, params ReadOnlySpan<float> xy) => Solid(tone, Form.Blob(xy));
    public static Layer Poly(Tone tone, params ReadOnlySpan<float> xy) => Solid(tone, Form.Poly(xy));
    public static Layer Twin(Tone tone, params float[] xy) => Solid(tone, Mirrored(xy));
    public static Layer Oval(Tone tone, float x, float y, float rx, float ry) => Solid(tone, Form.Oval(x, y, rx, ry));
    public static Layer Ball(Tone tone, float x, float y, float radius) => Oval(tone, x, y, radius, radius);

    public static Layer Box(Tone tone, float left, float top, float right, float bottom, float radius = 8) =>
        Solid(tone, Form.Box(left, top, right, bottom, radius));

    public static Layer Rod(Tone tone, float halfWidth, params ReadOnlySpan<float> xy) => Band(tone, halfWidth, _ => halfWidth, xy);

    /// <summary>A horn, root or tail that runs out to a point.</summary>
    public static Layer Taper(Tone tone, float halfWidth, params ReadOnlySpan<float> xy) =>
        Band(tone, halfWidth, t => 1 + halfWidth * (1 - t * t), xy);

    public static Layer Hoop(Tone tone, float x, float y, float rx, float ry, float width) => ink =>
    {
        var line = Form.Oval(x, y, rx, ry).Resample(20 + (int)(rx + ry) / 5);
        ink.Hoop(line, width + 10, width, tone.Base);
        ink.Contour(line.Move(-width * 0.12f, -width * 0.14f), width * 0.25f, tone.Light);
    };

    /// <summary>A brush line, in ink unless it has a colour.</summary>
    public static Layer Line(SKColor? color, float width, params ReadOnlySpan<float> xy)
    {
        var line = Form.Line(xy);
        return ink => ink.Stroke(line, width, color, 0.8f, 0.7f);
    }

    public static Layer Stain(SKColor color, Form form) => ink => ink.Fill(form, color);
    public static Layer Dot(SKColor color, float x, float y, float radius) => Stain(color, Form.Oval(x, y, radius, radius));
    public static Layer Gem(SKColor color, float x, float y, float radius, float stretch = 1.1f) => ink => ink.Gem(x, y, radius, color, stretch);
    public static Layer Stud(Tone metal, float radius) => ink => ink.Rivet(0, 0, radius, metal);
    public static Layer Glint(SKColor color, float size) => ink => ink.Spark(0, 0, size, color);

    public static Layer Stripes(SKColor color, float step, float degrees = 0) =>
        Each((int)(600 / step) + 1, i => Stain(color, Form.Box(-320, i * step - 300, 320, (i + 0.45f) * step - 300))).At(0, 0, 1, degrees);

    /// <summary>A smooth form from its right half, given from the top to the bottom.</summary>
    public static Form Mirrored(params float[] xy) =>
        Form.Blob([.. xy, .. xy.Chunk(2).Reverse().Where(point => point[0] != 0).SelectMany(point => new[] { -point[0], point[1] })]);

    private static Layer Band(Tone tone, float thickest, Func<float, float> halfWidth, ReadOnlySpan<float> xy)
    {
        var form = Form.Ribbon(Form.Line(xy).Resample(12 + 4 * xy.Length), halfWidth);
        return ink => ink.Paint(form, tone, new(4.6f, Math.Min(16, thickest * 0.6f), 3, 0));
    }

    private static Finish FinishOf(Form form) => Math.Min(form.Bounds.Width, form.Bounds.Height) switch
    {
        > 190 => new(5.5f, 24, 6, 0.5f),
        > 70 => new(5, 13, 4, 0),
        _ => new(4.2f, 6, 2.5f, 0)
    };
}
