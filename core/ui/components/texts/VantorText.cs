using VantorGames.Engine.Text;

namespace VantorGames.Core.UI.Components;

/// <summary>A text field of the game.</summary>
public class VantorText : TextBlock
{
    /// <summary>The rectangle follows the text.</summary>
    public bool ResizeToContent { get; set; }

    /// <summary>For a preview, or what players write: the tour does not count it as a fault when this text is cut.</summary>
    public bool MayEndInDots { get; set; }

    public string Text
    {
        get => Value;
        set
        {
            Value = value;
            UpdateText();
        }
    }

    public virtual void UpdateText()
    {
        if (ResizeToContent) Rect.Size = PreferredSize;
    }

    public void SetFontSizeRange(float minSize, float maxSize) => (MinSize, Size) = (minSize, maxSize);
}
