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

    public static Picture Square(int size, Func<int, SKImage> paint) => new(size, size, () => paint(size));

    /// <summary>A part of a scene; its pivot is the middle of the scene.</summary>
    public static Picture Part(SKRectI area, int sceneWidth, int sceneHeight, Func<SKImage> paint) =>
        new(area.Width, area.Height, paint)
        {
            Pivot = new((sceneWidth / 2f - area.Left) / area.Width, 1 - (sceneHeight / 2f - area.Top) / area.Height)
        };

    /// <summary>The same at half the size, for weak machines.</summary>
    public Picture Halved()
    {
        var half = new SKImageInfo(Math.Max(1, Width / 2), Math.Max(1, Height / 2), SKColorType.Bgra8888, SKAlphaType.Premul);
        return new(half.Width, half.Height, () =>
        {
            using var whole = Paint();
            using var surface = SKSurface.Create(half);
            surface.Canvas.DrawImage(whole, new SKRect(0, 0, half.Width, half.Height),
                new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            return surface.Snapshot();
        })
        { IsOpaque = IsOpaque, Edges = new(Edges.Left / 2, Edges.Top / 2, Edges.Right / 2, Edges.Bottom / 2), Pivot = Pivot };
    }
}
