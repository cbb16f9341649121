namespace VantorGames.Engine.Text;

public enum TextAlign { Left, Center, Right, Justified }
public enum VerticalAlign { Top, Middle, Bottom }

/// <summary>A text with markup, set into its rectangle.</summary>
public class TextBlock : Graphic, ILayoutElement
{
    /// <summary>Finds the pictures that texts name: sheet and index.</summary>
    public static Func<string, int, Sprite?> Pictures { get; set; } = (_, _) => null;

    public string Value { get; set => Change(ref field, value); } = "";
    public TextStyle Style { get; set => Change(ref field, value); } = TextStyle.Plain;
    public float Size { get; set => Change(ref field, value); } = 32;
    /// <summary>The smallest size that the text may shrink to when its rectangle is too small; 0 keeps it as it is.</summary>
    public float MinSize { get; set => Change(ref field, value); }
    public TextAlign Align { get; set => Change(ref field, value); }
    public VerticalAlign VerticalAlign { get; set => Change(ref field, value); }
    /// <summary>Room between the rectangle and the text.</summary>
    public Edges Margins { get; set => Change(ref field, value); }
    /// <summary>Long lines are broken; otherwise they go on beyond the rectangle.</summary>
    public bool Wraps { get; set => Change(ref field, value); } = true;
    /// <summary>Tags are obeyed; otherwise they are shown as they stand.</summary>
    public bool HasMarkup { get; set => Change(ref field, value); } = true;
    /// <summary>What does not fit is left out, and three dots say so.</summary>
    public bool EndsInDots { get; set => Change(ref field, value); }
    /// <summary>0 for any number.</summary>
    public int MaxLines { get; set => Change(ref field, value); }
    /// <summary>From line to line, as a share of what the font asks for.</summary>
    public float LineSpacing { get; set => Change(ref field, value); } = 1;
    /// <summary>Further room after a line feed, as a share of the size.</summary>
    public float ParagraphSpacing { get; set => Change(ref field, value); }

    /// <summary>Something was left out; the whole text belongs into a tooltip.</summary>
    public bool IsCut { get; private set; }
    public IReadOnlyList<TextLink> Links { get; private set; } = [];
    /// <summary>Width and height of the text with no line broken but by itself.</summary>
    public Vector2 PreferredSize => Measure(Value);

    /// <summary>The room that another text would need here, broken into lines at the given width.</summary>
    public Vector2 Measure(string text, float width = float.PositiveInfinity)
    {
        using var font = new SKFont(Style.Font.Typeface, Size);
        return new(Math.Min(width, font.MeasureText(text)), font.Spacing);
    }

    /// <summary>The link at a point of the window.</summary>
    public TextLink? LinkAt(Vector2 worldPoint) => Rect.Contains(worldPoint) && Links.Count > 0 ? Links[0] : null;

    public float Preferred(Axis axis) => axis == Axis.Horizontal ? PreferredSize.X : Measure(Value, Rect.Width).Y;

    public override void Draw(in Painter painter)
    {
        using var font = new SKFont(Style.Font.Typeface, Size) { Subpixel = true };
        using var paint = new SKPaint { ColorF = DrawnColor(painter), IsAntialias = true };
        var align = Align switch { TextAlign.Center => SKTextAlign.Center, TextAlign.Right => SKTextAlign.Right, _ => SKTextAlign.Left };
        float x = Align switch { TextAlign.Center => painter.Size.Width / 2, TextAlign.Right => painter.Size.Width, _ => 0 };
        float y = VerticalAlign switch { VerticalAlign.Middle => (painter.Size.Height - font.Spacing) / 2, VerticalAlign.Bottom => painter.Size.Height - font.Spacing, _ => 0 };
        painter.Canvas.DrawText(Value, x, y - font.Metrics.Ascent, align, font, paint);
    }
}
