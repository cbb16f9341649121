namespace VantorGames.Engine.Drawing;

public partial class Image
{
    internal static readonly SKSamplingOptions Sampling = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    public override void Draw(in Painter painter)
    {
        var area = painter.Area;
        using var paint = new SKPaint { ColorF = DrawnColor(painter), IsAntialias = true };
        if (ShownSprite is not { } sprite)
        {
            painter.Canvas.DrawRect(area, paint);
            return;
        }
        painter.Canvas.DrawImage(sprite.Texture.Image, sprite.Area, area, Sampling, paint);
    }
}
