namespace VantorGames.Engine.Drawing;

/// <summary>
/// What a graphic draws with: a canvas whose origin is the upper left corner of its rectangle, y downwards, in layout units.
/// Clips that are set have to be taken back.
/// </summary>
public readonly ref struct Painter
{
    private readonly SceneRenderer _renderer;

    internal Painter(SceneRenderer renderer, SKCanvas canvas, SKSize size, float alpha, float pixelsPerUnit) =>
        (_renderer, Canvas, Size, Alpha, PixelsPerUnit) = (renderer, canvas, size, alpha, pixelsPerUnit);

    public SKCanvas Canvas { get; }
    public SKSize Size { get; }
    public SKRect Area => new(0, 0, Size.Width, Size.Height);
    /// <summary>What the groups above leave of the opacity.</summary>
    public float Alpha { get; }
    /// <summary>Pixels of the picture for one unit here, whatever scales lie between.</summary>
    public float PixelsPerUnit { get; }

    internal Brush Brush => _renderer.Brush;

    /// <summary>The picture holds a material or texture, which may change by itself.</summary>
    public void Uses(Ingredient ingredient) => _renderer.Note(ingredient);

    /// <summary>A sprite over an area, in its own colours times a colour.</summary>
    public void Draw(Sprite sprite, SKRect area, SKColorF color)
    {
        Uses(sprite.Texture);
        Canvas.DrawImage(sprite.Texture.Image, sprite.Area, area, Image.Sampling, Brush.ForPicture(color, SKBlendMode.SrcOver, isSmooth: true));
    }
}
