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
        painter.Uses(Texture);
        float width = painter.Size.Width / UvSize.X, height = painter.Size.Height / UvSize.Y;
        var matrix = SKMatrix.CreateScaleTranslation(width / Texture.Width, height / Texture.Height,
            -UvPosition.X * width, -(1 - UvPosition.Y - UvSize.Y) * height);
        using var picture = Texture.Image.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, Image.Sampling, matrix);
        using var changed = DrawMaterial.ChangesNothing ? null : DrawMaterial.Shader(picture, painter.Size);
        var paint = painter.Brush.ForPicture(color, DrawMaterial.Blend, isSmooth: true);
        paint.Shader = changed ?? picture;
        painter.Canvas.DrawRect(painter.Area, paint);
    }
}
