namespace VantorGames.Engine.Drawing;

/// <summary>The edges of a picture that keep their size when it is stretched, in its pixels.</summary>
public readonly record struct Edges(float Left, float Top, float Right, float Bottom)
{
    public bool IsEmpty => Left + Top + Right + Bottom <= 0;
}

/// <summary>A part of a texture with the size it has in the layout.</summary>
public sealed class Sprite
{
    /// <summary>By so much <see cref="Above"/> and <see cref="Below"/> reach into it, so that no hairline shows between them.</summary>
    public const int Overlap = 8;

    private bool? _hasMiddle;
    private SKRect? _painted;

    public Sprite(string name, Texture texture, SKRect? area = null)
    {
        Name = name;
        Texture = texture;
        Area = area ?? new SKRect(0, 0, texture.Width, texture.Height);
    }

    /// <summary>All of a texture.</summary>
    public Sprite(Texture texture) : this(texture.Name, texture) { }

    public string Name { get; }
    public Texture Texture { get; }
    /// <summary>Its part of the texture, in pixels, y downwards.</summary>
    public SKRect Area { get; }
    /// <summary>The point of it that is placed, as fractions, y upwards.</summary>
    public Vector2 Pivot { get; init; } = new(0.5f);
    public Edges Edges { get; init; }
    /// <summary>The colour of a place, for what stands before its painting.</summary>
    public SKColor? Accent { get; init; }
    /// <summary>What is painted above it and below it, for windows that have room for that.</summary>
    public Sprite? Above { get; init; }
    public Sprite? Below { get; init; }
    /// <summary>Layout units for one pixel of the texture at its full size.</summary>
    public float UnitsPerPixel { get; init; } = 1;
    /// <summary>Size in layout units.</summary>
    public Vector2 Size => new Vector2(Area.Width, Area.Height) * UnitsPerPixel;
    /// <summary>Its part of the texture in fractions: left, top, right, bottom.</summary>
    public Vector4 UvArea => new(Area.Left / Texture.Width, Area.Top / Texture.Height, Area.Right / Texture.Width, Area.Bottom / Texture.Height);

    /// <summary>False for a frame with nothing between its edges.</summary>
    internal bool HasMiddle(SKImage image) => _hasMiddle ??= Edges.IsEmpty || Texture.CanChange || IsPaintedBetweenEdges(image);

    /// <summary>The part of the texture outside which it is empty, in its pixels.</summary>
    internal SKRect PaintedArea(SKImage image) => _painted ??= Texture.CanChange ? Area : FindPainted(image);

    private SKRect FindPainted(SKImage image)
    {
        using var pixels = image.PeekPixels();
        if (pixels is not { BytesPerPixel: 4 }) return Area;
        var painted = SKRect.Empty;
        for (int y = 0; y < pixels.Height; y++)
        {
            var row = pixels.GetPixelSpan().Slice(y * pixels.RowBytes, 4 * pixels.Width);
            // Smoothing reaches a pixel further.
            if (row.IndexOfAnyExcept((byte)0) is >= 0 and var first)
                painted = painted.With(new SKRect(first / 4 - 1, y - 1, row.LastIndexOfAnyExcept((byte)0) / 4 + 2, y + 2));
        }
        return SKMatrix.CreateScale((float)Texture.Width / pixels.Width, (float)Texture.Height / pixels.Height).MapRect(painted);
    }

    private bool IsPaintedBetweenEdges(SKImage image)
    {
        using var pixels = image.PeekPixels();
        if (pixels is not { BytesPerPixel: 4 }) return true;
        var between = new SKRect(Area.Left + Edges.Left, Area.Top + Edges.Top, Area.Right - Edges.Right, Area.Bottom - Edges.Bottom);
        var middle = SKRectI.Intersect(SKRectI.Ceiling(Texture.PartOf(image, between), outwards: true), pixels.Rect);
        for (int y = middle.Top; y < middle.Bottom; y++)
            if (pixels.GetPixelSpan().Slice(y * pixels.RowBytes + 4 * middle.Left, 4 * middle.Width).ContainsAnyExcept((byte)0)) return true;
        return false;
    }
}
