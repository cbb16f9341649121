namespace VantorGames.Engine.Text;

public enum TextAlign { Left, Center, Right, Justified }
public enum VerticalAlign { Top, Middle, Bottom }

/// <summary>A text with markup, set into its rectangle.</summary>
public class TextBlock : Graphic
{
    public string Value { get; set => Change(ref field, value); } = "";
    public float Size { get; set => Change(ref field, value); } = 32;
    public TextAlign Align { get; set => Change(ref field, value); }
    public VerticalAlign VerticalAlign { get; set => Change(ref field, value); }

    public override void Draw(in Painter painter)
    {
        using var font = new SKFont(SKTypeface.Default, Size);
        using var paint = new SKPaint { Color = Color, IsAntialias = true };
        painter.Canvas.DrawText(Value, 0, Size, SKTextAlign.Left, font, paint);
    }
}
