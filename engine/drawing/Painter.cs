namespace VantorGames.Engine.Drawing;

/// <summary>What a graphic draws with: a canvas whose origin is the upper left corner of its rectangle, y downwards, in layout units.</summary>
public readonly ref struct Painter(SKCanvas canvas, SKSize size, float alpha, float pixelsPerUnit)
{
    public SKCanvas Canvas => canvas;
    public SKSize Size => size;
    public SKRect Area => new(0, 0, size.Width, size.Height);
    /// <summary>What the groups above leave of the opacity.</summary>
    public float Alpha => alpha;
    /// <summary>Pixels of the picture for one unit here, whatever scales lie between.</summary>
    public float PixelsPerUnit => pixelsPerUnit;
}
