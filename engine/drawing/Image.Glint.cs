namespace VantorGames.Engine.Drawing;

/// <summary>
/// A glint without glitter is a gradient in the shape of the picture. It moves in every frame, and this way it needs no program,
/// which a processor runs slowly and which would have to be set up anew for each place of the band.
/// </summary>
public partial class Image
{
    // In widths of the picture, from the place of the band.
    private const float BandLeft = -0.17f, BandRight = 0.245f, Slant = 0.35f;

    private static readonly SKShader Band = SKShader.CreateLinearGradient(new(BandLeft, 0), new(BandRight, 0),
        [Light(0), Light(0.55f), Light(0.55f), Light(0), Light(0.3f), Light(0)], [0, 0.36f, 0.46f, 0.78f, 0.89f, 1], SKShaderTileMode.Clamp);

    private bool HasPlainGlint => DrawMaterial.Effect == Effects.Glint && DrawMaterial.GetFloat("_Width") == 0;

    private static SKColor Light(float alpha) => new(255, 246, 212, (byte)(255 * alpha));

    private void DrawBand(in Painter painter, Sprite sprite, SKImage pixels, float alpha)
    {
        var (canvas, size) = (painter.Canvas, painter.Size);
        float place = DrawMaterial.GetFloat("_ShineLocation") * size.Width, lean = Slant * Math.Min(size.Height, 1.5f * size.Width);
        var strip = new SKRect(place + BandLeft * size.Width - lean / 2, 0, place + BandRight * size.Width + lean / 2, size.Height);
        strip = SKRect.Intersect(strip, _pieces is [var whole] ? whole.Place(sprite.PaintedArea(pixels)) : painter.Area);
        if (strip.IsEmpty) return;
        int saved = canvas.Save();
        canvas.ClipRect(strip);
        canvas.SaveLayer();
        var paint = painter.Brush.ForPicture(new(1, 1, 1, alpha), SKBlendMode.SrcOver, isSmooth: _pieces.Count == 1);
        foreach (var piece in _pieces) canvas.DrawImage(pixels, sprite.Texture.PartOf(pixels, piece.From), piece.To, Sampling, paint);
        canvas.Concat(new SKMatrix(size.Width, -lean, place + lean / 2, 0, size.Height, 0, 0, 0, 1));
        paint = painter.Brush.ForPicture(SKColors.White, SKBlendMode.SrcIn, isSmooth: false);
        paint.Shader = Band;
        canvas.DrawPaint(paint);
        canvas.RestoreToCount(saved);
    }
}
