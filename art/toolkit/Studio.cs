namespace VantorGames.Art.Toolkit;

/// <summary>The glow of magic things.</summary>
internal readonly record struct Aura(SKColor Color, float Radius, float Strength);

/// <summary>Turns painters into finished pictures: silhouette line, light, grain.</summary>
internal static partial class Studio
{
    private static readonly ThreadLocal<HalfOrder?> Order = new();

    private sealed class HalfOrder(SKSizeI size)
    {
        public SKSizeI Size => size;
        public bool IsTaken { get; set; }
        public SKImage? Result { get; set; }
    }

    /// <summary>
    /// Runs a painter. When its picture is a background as it comes from here, that is painted at half the size, in a third of the time;
    /// any other picture comes at its full size.
    /// </summary>
    public static SKImage HalfIfBackground(SKSizeI size, Func<SKImage> paint)
    {
        var order = Order.Value = new HalfOrder(size);
        SKImage picture;
        try
        {
            picture = paint();
        }
        finally
        {
            Order.Value = null;
        }
        if (!order.IsTaken || picture == order.Result)
            return picture;
        // The painter has gone on working with the background, and counted on its full size.
        picture.Dispose();
        return paint();
    }

    /// <summary>For laying a finished picture into another, which may be painted at half its size.</summary>
    public static SKSamplingOptions SamplingFor(SKCanvas canvas) =>
        Math.Abs(canvas.TotalMatrix.ScaleX) < 0.99f ? new(SKFilterMode.Linear) : SKSamplingOptions.Default;

    // Bgra and premultiplied, without a colour space: everything else is many times slower on the CPU.
    private static SKImageInfo Layout(int width, int height) => new(width, height, SKColorType.Bgra8888, SKAlphaType.Premul);

    /// <summary>
    /// A figure, portrait or icon on a transparent ground. The painter works in units of
    /// <paramref name="design"/> and does not care for the final size; a thick silhouette line is laid round the whole.
    /// Magic things get an aura behind the line and glints, which have no line, on top.
    /// </summary>
    public static SKImage Figure(int size, int seed, Action<Ink> paint, float design = 512, float outline = 5, Aura? aura = null,
        Action<Ink>? glints = null)
        => Figure(size, size, seed, paint, design, outline, aura, glints);

    /// <param name="ambient">The light it stands in, if that is not the day's; what shines in it stays bright.</param>
    public static SKImage Figure(int width, int height, int seed, Action<Ink> paint, float design, float outline, Aura? aura = null,
        Action<Ink>? glints = null, bool grain = true, SKColor? ambient = null)
    {
        IReadOnlyList<Form> lights = [];
        using var bitmap = new SKBitmap(Layout(width, height));
        using (var canvas = new SKCanvas(bitmap))
        using (var ink = new Ink(canvas, seed))
        {
            canvas.Clear(SKColors.Transparent);
            canvas.Scale(width / design);
            ink.PixelScale = width / design;
            ink.IsOutlined = outline > 0;
            paint(ink);
            lights = ink.Lights;
        }
        var pixels = bitmap.GetPixelSpan();
        if (outline > 0)
            Silhouette(pixels, width, height, Math.Max(1.2f, outline * width / design), Palette.Ink);
        if (ambient is { } dusk)
        {
            using var light = new LightMap(width, height, dusk, width / design);
            light.Shine(lights);
            light.DevelopFigure(pixels);
        }
        if (grain)
            Paper.Grain(pixels, width);
        bitmap.SetImmutable();
        var figure = SKImage.FromBitmap(bitmap);
        if (aura is not { } glow)
            return figure;
        using (figure)
            return WithAura(figure, glow, width / design, seed, glints);
    }

    /// <summary>An opaque square picture of a figure before a backdrop, both in a 512-unit space.</summary>
    public static SKImage Portrait(int size, int seed, Action<Ink> backdrop, Action<Ink> figure, float outline = 6)
    {
        using var front = Figure(size, seed, figure, 512, outline);
        using var surface = SKSurface.Create(Layout(size, size));
        using var ink = new Ink(surface.Canvas, seed) { PixelScale = size / 512f };
        surface.Canvas.Save();
        surface.Canvas.Scale(size / 512f);
        backdrop(ink);
        surface.Canvas.Restore();
        Paper.Grain(surface.Canvas, new(0, 0, size, size));
        surface.Canvas.DrawImage(front, 0, 0, SKSamplingOptions.Default);
        return surface.Snapshot();
    }

    /// <summary>The picture with a line of light round it: what the pointer is on. Takes the picture over.</summary>
    public static SKImage Haloed(SKImage figure, SKColor color)
    {
        using (figure)
            return WithAura(figure, new(color, 9, 1), 1, 0, null);
    }

    /// <summary>A glow that follows the silhouette, behind the figure.</summary>
    private static SKImage WithAura(SKImage figure, Aura aura, float scale, int seed, Action<Ink>? glints)
    {
        using var surface = SKSurface.Create(Layout(figure.Width, figure.Height));
        surface.Canvas.Clear(SKColors.Transparent);
        foreach (var (radius, strength) in new[] { (aura.Radius, aura.Strength * 0.8f), (aura.Radius * 0.35f, aura.Strength) })
        {
            using var tint = SKColorFilter.CreateBlendMode(Palette.Fade(aura.Color, strength), SKBlendMode.SrcIn);
            using var blur = SKImageFilter.CreateBlur(radius * scale, radius * scale);
            using var paint = new SKPaint { ColorFilter = tint, ImageFilter = blur };
            surface.Canvas.DrawImage(figure, 0, 0, SKSamplingOptions.Default, paint);
        }
        surface.Canvas.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
        if (glints != null)
        {
            using var ink = new Ink(surface.Canvas, seed) { PixelScale = scale };
            surface.Canvas.Scale(scale);
            glints(ink);
        }
        return surface.Snapshot();
    }

    /// <summary>A part of a scene, in the coordinates of its painter.</summary>
    public static SKImage Background(SKRectI area, int seed, SKColor ambient, Action<Ink, LightMap> paint) =>
        Background(area.Width, area.Height, seed, ambient, paint, area.Width, area.Top);

    /// <summary>
    /// An opaque background of <paramref name="design"/> units in width; the light is laid over it when the painting is done.
    /// </summary>
    /// <param name="top">Where it begins in the coordinates of its painter.</param>
    public static SKImage Background(int width, int height, int seed, SKColor ambient, Action<Ink, LightMap> paint, float design = 2560,
        float top = 0)
    {
        // The light is laid over eight pixels at a time.
        var order = Order.Value is { IsTaken: false } open && open.Size == new SKSizeI(width, height) && width % 16 == 0 && height % 2 == 0
            ? open
            : null;
        order?.IsTaken = true;
        int shrink = order == null ? 1 : 2;
        (width, height) = (width / shrink, height / shrink);
        float scale = width / design;
        using var bitmap = new SKBitmap(Layout(width, height));
        using var light = new LightMap(width, height, ambient, scale);
        using var canvas = new SKCanvas(bitmap);
        using (var ink = new Ink(canvas, seed) { PixelScale = scale * shrink, IsScene = true })
        {
            canvas.Scale(scale);
            canvas.Translate(0, -top);
            light.LookAt(0, top);
            paint(ink, light);
        }
        light.Develop(bitmap.GetPixelSpan());
        canvas.ResetMatrix();
        Paper.Grain(canvas, new(0, 0, width, height), shrink, top * scale * shrink);
        bitmap.SetImmutable();
        var background = SKImage.FromBitmap(bitmap);
        order?.Result = background;
        return background;
    }

    /// <summary>
    /// A part of a background as a picture of its own, on a transparent ground, in the light of the whole scene. It is painted in the
    /// coordinates of the scene.
    /// </summary>
    public static SKImage Layer(SKRectI area, int seed, SKColor ambient, Action<Ink> paint, Action<LightMap> light)
    {
        using var bitmap = new SKBitmap(Layout(area.Width, area.Height));
        using (var canvas = new SKCanvas(bitmap))
        using (var ink = new Ink(canvas, seed))
        {
            canvas.Clear(SKColors.Transparent);
            canvas.Translate(-area.Left, -area.Top);
            paint(ink);
        }
        using (var map = new LightMap(area.Width, area.Height, ambient))
        {
            map.LookAt(area.Left, area.Top);
            light(map);
            map.DevelopFigure(bitmap.GetPixelSpan());
        }
        Paper.Grain(bitmap.GetPixelSpan(), area.Width);
        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);
    }

    /// <summary>Lays an ink line behind everything painted so far, thicker at the lower right.</summary>
    private static void Silhouette(Span<byte> pixels, int width, int height, float radius, SKColor color)
    {
        // Grown one pixel at a time, by a cross and a box in turn: that makes an octagon without holes.
        int steps = (int)MathF.Round(radius), margin = steps + 2, stride = width + 2 * margin, rows = height + 2 * margin;
        byte[] grown = new byte[stride * rows + 64], next = new byte[grown.Length];
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
                grown[(y + margin) * stride + x + margin] = pixels[4 * (y * width + x) + 3];
        for (int step = 0; step < steps; step++)
        {
            for (int i = stride + 1; i < stride * (rows - 1); i += Vector<byte>.Count)
            {
                var across = Vector.Max(Vector.Max(new Vector<byte>(grown, i - 1), new Vector<byte>(grown, i + 1)), new Vector<byte>(grown, i));
                var along = Vector.Max(new Vector<byte>(grown, i - stride), new Vector<byte>(grown, i + stride));
                if (step % 2 == 1)
                    along = Vector.Max(along, Vector.Max(Vector.Max(new Vector<byte>(grown, i - stride - 1), new Vector<byte>(grown, i - stride + 1)),
                        Vector.Max(new Vector<byte>(grown, i + stride - 1), new Vector<byte>(grown, i + stride + 1))));
                Vector.Max(across, along).CopyTo(next, i);
            }
            (grown, next) = (next, grown);
        }
        // The grown edge is a staircase; blurred and made steep again it is a brush line.
        for (int pass = 0; pass < Math.Min(3, steps / 2); pass++)
        {
            for (int i = stride + 1; i < stride * (rows - 1); i += Vector<byte>.Count)
            {
                Vector.Widen(new Vector<byte>(grown, i), out var low, out var high);
                low *= 4;
                high *= 4;
                foreach (int at in (ReadOnlySpan<int>)[i - 1, i + 1, i - stride, i + stride])
                {
                    Vector.Widen(new Vector<byte>(grown, at), out var a, out var b);
                    low += a;
                    high += b;
                }
                Vector.Narrow(Vector.ShiftRightLogical(low, 3), Vector.ShiftRightLogical(high, 3)).CopyTo(next, i);
            }
            (grown, next) = (next, grown);
        }
        // Moved a little down and to the right: heavier on the shadow side.
        int shiftX = margin - (int)MathF.Round(radius * 0.22f), shiftY = margin - (int)MathF.Round(radius * 0.28f);
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
            {
                int ink = steps < 2
                    ? grown[(y + shiftY) * stride + x + shiftX]
                    : Math.Clamp((grown[(y + shiftY) * stride + x + shiftX] - 64) * 2, 0, 255), i = 4 * (y * width + x), room = 255 - pixels[i + 3];
                if (ink == 0 || room == 0)
                    continue;
                int a = ink * room / 255;
                pixels[i] = (byte)(pixels[i] + color.Blue * a / 255);
                pixels[i + 1] = (byte)(pixels[i + 1] + color.Green * a / 255);
                pixels[i + 2] = (byte)(pixels[i + 2] + color.Red * a / 255);
                pixels[i + 3] = (byte)(pixels[i + 3] + a);
            }
    }

    public static void Save(SKImage image, string path)
    {
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        using var file = File.Create(path);
        data.SaveTo(file);
    }
}
