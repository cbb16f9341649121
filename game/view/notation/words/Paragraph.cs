namespace VantorGames.HarnockAndZindle.View;

/// <summary>Sentences, from the top of their room. They keep their size, and links in them can be clicked.</summary>
public sealed class Paragraph : Label
{
    public Paragraph(string textID = "", float size = Sizes.Body) : base(textID, size)
    {
        (MinSize, Wraps, VerticalAlign) = (0, true, VerticalAlign.Top);
        Node.Add(new LinkText(this));
    }
}
