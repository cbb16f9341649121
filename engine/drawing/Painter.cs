namespace VantorGames.Engine.Drawing;

/// <summary>
/// What a graphic draws with: a canvas whose origin is the upper left corner of its rectangle, y downwards, in layout units.
/// Clips that are set have to be taken back.
/// </summary>
public readonly ref struct Painter
{
    private readonly Graphic _graphic;
    private readonly AwaitedPixels? _awaited;

    internal Painter(Graphic graphic, SKCanvas canvas, Brush brush, AwaitedPixels? awaited, SKSize size, float alpha, float pixelsPerUnit) =>
        (_graphic, _awaited, Canvas, Brush, Size, Alpha, PixelsPerUnit) = (graphic, awaited, canvas, brush, size, alpha, pixelsPerUnit);

    public SKCanvas Canvas { get; }
    public SKSize Size { get; }
    public SKRect Area => new(0, 0, Size.Width, Size.Height);
    /// <summary>What the groups above leave of the opacity.</summary>
    public float Alpha { get; }
    /// <summary>Pixels of the picture for one unit here, whatever scales lie between.</summary>
    public float PixelsPerUnit { get; }

    internal Brush Brush { get; }
    /// <summary>The same canvas is drawn on again and again, without a graphics card.</summary>
    internal bool KeepsDrawings { get; init; }

    /// <summary>Nothing inside a layer.</summary>
    internal Blitter? Blitter { get; init; }
    /// <summary>The saves of the canvas before the graphic began. After more of them it may be in a layer of the graphic's own.</summary>
    internal int Saved { get; init; }

    /// <summary>The picture is made of a material or texture that may change by itself; it is drawn anew then.</summary>
    public void Uses(Ingredient ingredient) => ingredient.ShowOn(_graphic);

    /// <summary>A sprite over an area, in its own colours times a colour.</summary>
    public void Draw(Sprite sprite, SKRect area, SKColorF color)
    {
        if (PixelsOf(sprite.Texture, new(sprite.Area, area)) is not { } pixels) return;
        Canvas.DrawImage(pixels, sprite.Texture.PartOf(pixels, sprite.Area), area, Image.Sampling,
            Brush.ForPicture(color, SKBlendMode.SrcOver, isSmooth: true));
    }

    /// <summary>The pixels for drawing such a piece. Nothing while they are made; the graphic is drawn anew when they come.</summary>
    internal SKImage? PixelsOf(Texture texture, in Piece piece)
    {
        Uses(texture);
        float detail = PixelsPerUnit * Math.Min(Math.Abs(piece.To.Width / piece.From.Width), Math.Abs(piece.To.Height / piece.From.Height));
        return _awaited == null ? texture.Await(detail) : _awaited.Look(texture, detail, _graphic.Node);
    }
}
