namespace VantorGames.Art.Assets;

/// <summary>A picture that can be painted at any time, always the same: its size in pixels and its painter.</summary>
internal sealed record Picture(int Width, int Height, Func<SKImage> Paint)
{
    /// <summary>It fills its whole rectangle.</summary>
    public bool IsOpaque { get; init; }
    /// <summary>What keeps its size when the picture is stretched.</summary>
    public Edges Edges { get; init; }
    /// <summary>The point of it that is placed, as fractions, y upwards.</summary>
    public Vector2 Pivot { get; init; } = new(0.5f);

    /// <summary>So much more of a scene is painted above it and below it, for windows that are higher.</summary>
    public const int Beyond = 1200;

    public Picture? Above { get; private init; }
    public Picture? Below { get; private init; }

    /// <summary>A background that goes on above and below what a wide window shows.</summary>
    /// <param name="paint">Gets the part of the scene that is wanted.</param>
    public static Picture Scene(SKRectI area, Func<SKRectI, SKImage> paint)
    {
        return Of(area) with
        {
            Above = Of(area with { Top = area.Top - Beyond, Bottom = area.Top + Sprite.Overlap }),
            Below = Of(area with { Top = area.Bottom - Sprite.Overlap, Bottom = area.Bottom + Beyond })
        };

        Picture Of(SKRectI part) => new(part.Width, part.Height, () => paint(part)) { IsOpaque = true };
    }

    public static Picture Square(int size, Func<int, SKImage> paint) => new(size, size, () => paint(size));

    /// <summary>A part of a scene; its pivot is the middle of the scene.</summary>
    public static Picture Part(SKRectI area, int sceneWidth, int sceneHeight, Func<SKImage> paint) =>
        new(area.Width, area.Height, paint)
        {
            Pivot = new((sceneWidth / 2f - area.Left) / area.Width, 1 - (sceneHeight / 2f - area.Top) / area.Height)
        };

    public SKSizeI SizeAt(int shrink) => new((Width + shrink - 1) / shrink, (Height + shrink - 1) / shrink);

    /// <summary>The same with its width and height divided by 1, 2 or 4.</summary>
    public SKImage PaintAt(int shrink)
    {
        var (image, size) = (shrink == 1 ? Paint() : Studio.HalfIfBackground(new(Width, Height), Paint), SizeAt(shrink));
        if (shrink == 1 || image.Info.Size == size)
            return image;
        using (image)
        {
            using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
            // At half the size, plain smoothing already takes the mean of four pixels.
            var sampling = new SKSamplingOptions(SKFilterMode.Linear, image.Width > 2 * size.Width ? SKMipmapMode.Nearest : SKMipmapMode.None);
            surface.Canvas.DrawImage(image, SKRect.Create(size.Width, size.Height), sampling);
            return surface.Snapshot();
        }
    }
}
