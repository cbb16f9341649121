/*
 * Stretches one whole copy of the texture so that the chosen part fills the rectangle, and lets
 * the copies repeat around it. The blitter is tried first; a repeating shader draws whatever it
 * does not take.
 */
namespace VantorGames.Engine.Drawing;

/// <summary>Shows any part of a texture; what lies beyond its borders repeats it.</summary>
public class RawImage : Graphic
{
    public Texture? Texture
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            MarkShape();
        }
    }

    /// <summary>The lower left corner of the shown part, as fractions of the texture, y upwards.</summary>
    public Vector2 UvPosition { get; set => Change(ref field, value); }
    public Vector2 UvSize { get; set => Change(ref field, value); } = Vector2.One;

    public override void Draw(in Painter painter)
    {
        var color = DrawnColor(painter);
        if (Texture == null || color.Alpha <= 0) return;
        painter.Uses(DrawMaterial);
        float width = painter.Size.Width / UvSize.X, height = painter.Size.Height / UvSize.Y;
        // Without pixels nothing is drawn this time; PixelsOf has registered the graphic to be
        // drawn anew.
        if (painter.PixelsOf(Texture, new(SKRect.Create(Texture.Width, Texture.Height), SKRect.Create(width, height))) is not { } pixels) return;
        // Scales by the size of the pixels received, which may differ from the texture's. Y is
        // flipped: with UvPosition.Y 0 and UvSize.Y 0.5, a copy is twice the area's height and
        // moves up by half of itself, showing its lower half.
        var matrix = SKMatrix.CreateScaleTranslation(width / pixels.Width, height / pixels.Height,
            -UvPosition.X * width, -(1 - UvPosition.Y - UvSize.Y) * height);
        var piece = new Piece(matrix.Invert().MapRect(painter.Area), painter.Area);
        // More saves than at the start may mean a layer, which the blitter would miss.
        if (DrawMaterial.ChangesNothing && painter.Canvas.SaveCount == painter.Saved
            && painter.Blitter?.TryDraw(painter.Canvas, pixels, piece, color, DrawMaterial.Blend, repeats: true) == true) return;
        using var picture = pixels.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, Image.Sampling, matrix);
        using var changed = DrawMaterial.ChangesNothing ? null : DrawMaterial.Shader(picture, painter.Size);
        var paint = painter.Brush.ForPicture(color, DrawMaterial.Blend, isSmooth: true);
        paint.Shader = changed ?? picture;
        painter.Canvas.DrawRect(painter.Area, paint);
    }
}
