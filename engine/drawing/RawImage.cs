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
        if (Texture == null) return;
        using var paint = new SKPaint { ColorF = DrawnColor(painter), IsAntialias = true };
        painter.Canvas.DrawImage(Texture.Image, painter.Area, Image.Sampling, paint);
    }
}
