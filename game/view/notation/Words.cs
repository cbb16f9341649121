namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// One line of running text, in the middle of its height. A long one uses its room, then shrinks a little, then ends in dots and
/// tells the whole in a tooltip.
/// </summary>
public class Label : LocaText
{
    public Label(string textID = "", float size = Sizes.Body)
    {
        (Size, MinSize, Wraps, EndsInDots, VerticalAlign) = (size, Sizes.Note, false, true, VerticalAlign.Middle);
        TextID = textID;
        Node.Add(new WholeText(this));
    }

    public Role Role { get; set { field = value; TakeColor(); } }

    protected override void OnCreated() => TakeColor();

    private void TakeColor() => Color = (Node.GetAbove<IGround>()?.Roles ?? Roles.OnWood)[Role];
}

/// <summary>A label below or beside something: smaller and quieter.</summary>
public sealed class Note : Label
{
    public Note(string textID = "") : base(textID, Sizes.Note) => Role = Role.Quiet;
}

/// <summary>Sentences, from the top of their room. They keep their size, and links in them can be clicked.</summary>
public sealed class Paragraph : Label
{
    public Paragraph(string textID = "", float size = Sizes.Body) : base(textID, size)
    {
        (MinSize, Wraps, VerticalAlign) = (0, true, VerticalAlign.Top);
        Node.Add(new LinkText(this));
    }
}

/// <summary>The name of a thing, cut by hand. On parchment it is plain ink in wine.</summary>
public class Caption : LocaText
{
    public static readonly SKColor Cream = new(0xFFFBEBC6);

    public Caption(string textID = "", float size = Sizes.Heading)
    {
        (Style, Color, Size, MinSize, Wraps, EndsInDots) = (TextStyle.Caption, Cream, size, Sizes.Note, false, true);
        (Align, VerticalAlign) = (TextAlign.Center, VerticalAlign.Middle);
        TextID = textID;
        Node.Add(new WholeText(this));
    }

    protected override void OnCreated()
    {
        if (Node.GetAbove<IGround>()?.Roles != Roles.OnParchment) return;
        (Style, Color) = (TextStyle.Heading, Dye.Wine);
    }
}

/// <summary>Tells in a tooltip what has no room.</summary>
internal sealed class WholeText : ToolTip
{
    private readonly VantorText _text;

    public WholeText(VantorText text) => (_text, GetText) = (text, () => text.Text);

    public override bool IsHit(System.Numerics.Vector2 worldPoint) => _text.IsCut && base.IsHit(worldPoint);
}

public static class TextPlace
{
    public static T Centered<T>(this T text) where T : LocaText => text.Aligned(TextAlign.Center);

    /// <summary>Ends at the right edge, as numbers in a column do.</summary>
    public static T ToRight<T>(this T text) where T : LocaText => text.Aligned(TextAlign.Right);

    public static T ToLeft<T>(this T text) where T : LocaText => text.Aligned(TextAlign.Left);

    /// <summary>Begins with a sign, whatever the words are.</summary>
    public static T After<T>(this T text, Sign sign) where T : LocaText
    {
        text.Settings = new() { PartIndex = -1, PostProcess = words => $"{Artwork.InText(sign)} {words}" };
        return text;
    }

    private static T Aligned<T>(this T text, TextAlign align) where T : LocaText
    {
        text.Align = align;
        return text;
    }
}
