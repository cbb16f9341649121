namespace VantorGames.Engine.Drawing;

/// <summary>
/// What a graphic draws with: a canvas whose origin is the upper left corner of its rectangle, y downwards, in layout units.
/// Clips that are set have to be taken back.
/// </summary>
public readonly ref struct Painter
{
    private readonly Graphic _graphic;

    internal Painter(Graphic graphic, SKCanvas canvas, Brush brush, SKSize size, float alpha, float pixelsPerUnit) =>
        (_graphic, Canvas, Brush, Size, Alpha, PixelsPerUnit) = (graphic, canvas, brush, size, alpha, pixelsPerUnit);

    public SKCanvas Canvas { get; }
    public SKSize Size { get; }
    public SKRect Area => new(0, 0, Size.Width, Size.Height);
    /// <summary>What the groups above leave of the opacity.</summary>
    public float Alpha { get; }
    /// <summary>Pixels of the picture for one unit here, whatever scales lie between.</summary>
    public float PixelsPerUnit { get; }

    internal Brush Brush { get; }

    /// <summary>The picture is made of a material or texture that may change by itself; it is drawn anew then.</summary>
    public void Uses(Ingredient ingredient) => ingredient.ShowOn(_graphic);

    /// <summary>A sprite over an area, in its own colours times a colour.</summary>
    public void Draw(Sprite sprite, SKRect area, SKColorF color)
    {
        Uses(sprite.Texture);
        Canvas.DrawImage(sprite.Texture.Image, sprite.Area, area, Image.Sampling, Brush.ForPicture(color, SKBlendMode.SrcOver, isSmooth: true));
    }
}
