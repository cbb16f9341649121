using System.Globalization;
using System.Runtime.InteropServices;

namespace VantorGames.Engine.Text;

public enum TextAlign { Left, Center, Right, Justified }
public enum VerticalAlign { Top, Middle, Bottom }

/// <summary>A text with markup, set into its rectangle.</summary>
public partial class TextBlock : Graphic, ILayoutElement
{
    /// <summary>Finds the pictures that texts name, by sheet and index.</summary>
    public static Func<string, int, Sprite?> Pictures { get; set; } = (_, _) => null;
    /// <summary>Whose capital letters are used where a text asks for them.</summary>
    public static CultureInfo Culture { get; set; } = CultureInfo.InvariantCulture;

    public string Value { get; set => Set(ref field, value); } = "";
    public TextStyle Style { get; set => Set(ref field, value); } = TextStyle.Plain;
    public float Size { get; set => Set(ref field, value); } = 32;
    /// <summary>The smallest size that the text may shrink to when its rectangle is too small; 0 keeps it as it is.</summary>
    public float MinSize { get; set => Set(ref field, value); }
    public TextAlign Align { get; set => Set(ref field, value); }
    public VerticalAlign VerticalAlign { get; set => Set(ref field, value); }
    /// <summary>Room between the rectangle and the text.</summary>
    public Edges Margins { get; set => Set(ref field, value); }
    /// <summary>Long lines are broken; otherwise they go on beyond the rectangle.</summary>
    public bool Wraps { get; set => Set(ref field, value); } = true;
    /// <summary>Tags are obeyed; otherwise they are shown as they stand.</summary>
    public bool HasMarkup { get; set => Set(ref field, value); } = true;
    /// <summary>What does not fit is left out, and three dots say so.</summary>
    public bool EndsInDots { get; set => Set(ref field, value); }
    /// <summary>0 for any number.</summary>
    public int MaxLines { get; set => Set(ref field, value); }
    /// <summary>From line to line, as a share of what the font asks for.</summary>
    public float LineSpacing { get; set => Set(ref field, value); } = 1;
    /// <summary>Further room between paragraphs, as a share of the size.</summary>
    public float ParagraphSpacing { get; set => Set(ref field, value); }
    /// <summary>How much of the room that justified lines have over goes between letters; the rest goes between words.</summary>
    public float LetterShare { get; set => Set(ref field, value); }

    /// <summary>What the text asks for when no line is broken but by itself.</summary>
    public Vector2 PreferredSize => Measure(Read(), float.PositiveInfinity);
    /// <summary>Something was left out; the whole text belongs into a tooltip.</summary>
    public bool IsCut => SetText().IsCut;
    /// <summary>The size that the text has in its rectangle.</summary>
    public float FittedSize => SetText().FontSize;
    public IReadOnlyList<TextLink> Links => Read().Links;

    /// <summary>The room that another text would need here, its lines broken at the given width.</summary>
    public Vector2 Measure(string text, float width = float.PositiveInfinity) => Measure(Read(text, OtherFlow), width);

    public float Preferred(Axis axis) => axis == Axis.Horizontal ? PreferredSize.X : Measure(Read(), Rect.Width).Y;

    /// <summary>The link at a point of the window.</summary>
    public TextLink? LinkAt(Vector2 worldPoint)
    {
        var layout = SetText();
        return layout.LinkAt(FromCorner(worldPoint) - Origin(layout)) is { } link ? Links[link] : null;
    }

    /// <summary>Draws a link darker or lighter than its colour, which is 1.</summary>
    public void TintLink(TextLink link, float brightness)
    {
        int index = Read().Links.IndexOf(link);
        if (index < 0 || _lights[index] == brightness) return;
        _lights[index] = brightness;
        Redraw();
    }

    /// <summary>Where letters stand, one box for each line, from the upper left corner of the rectangle, y downwards.</summary>
    public List<SKRect> BoxesOf(int first, int length)
    {
        var boxes = SetText().BoxesOf(first, first + length);
        foreach (ref var box in CollectionsMarshal.AsSpan(boxes)) box = Placed(box);
        return boxes;
    }
}
