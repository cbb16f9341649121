namespace VantorGames.Core.UI.Components;

/// <summary>A text on a background, as large as the text needs.</summary>
public class ToolTipWindow : Component
{
    public ToolTipWindow(Image background, LocaText text)
    {
        (Background, Text) = (background, text);
        Node.AddChild(background);
        Node.AddChild(text);
        Node.Add(Group);
    }

    public Image Background { get; }
    public LocaText Text { get; }
    public Group Group { get; } = new() { TakesHits = false };

    /// <summary>After each change of the text.</summary>
    public virtual void FitText() => Rect.SizeDelta = Text.PreferredSize;
}
