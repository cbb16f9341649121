using VantorGames.Core.UI.Components;
using VantorGames.Engine.Layout;

namespace VantorGames.Core.UI.Layouts;

/// <summary>An icon and a text side by side, together in the middle. A long text is cut to what the padding leaves.</summary>
public sealed class CenterIconText(Image icon, VantorText text) : Component, ILayoutGroup
{
    public float Spacing { get; set; } = 5;
    /// <summary>Stays free at both ends.</summary>
    public float Padding { get; set; } = 20;
    public bool IsTextFirst { get; init; }
    public Image Icon => icon;

    public void Setup(Sprite newIcon, string newText, float spacing, float padding)
    {
        icon.Sprite = newIcon;
        (text.Text, Spacing, Padding) = (newText, spacing, padding);
        UpdateLayout();
    }

    public void Place(Axis axis)
    {
        if (axis == Axis.Horizontal) UpdateLayout();
    }

    public void UpdateLayout()
    {
        float iconWidth = icon.Node.ActiveSelf ? icon.Rect.Width : 0, textWidth = text.Node.ActiveSelf ? text.PreferredSize.X : 0;
        float gap = iconWidth > 0 && textWidth > 0 ? Spacing : 0;
        textWidth = Math.Min(textWidth, Rect.Width - 2 * Padding - iconWidth - gap);
        float half = (iconWidth + gap + textWidth) / 2;
        Put(icon.Rect, IsTextFirst ? half - iconWidth : -half, iconWidth);
        Put(text.Rect, IsTextFirst ? -half : half - textWidth, textWidth);
    }

    protected override void OnCreated()
    {
        Node.AddChild(icon);
        Node.AddChild(text);
    }

    private static void Put(LayoutRect rect, float left, float width)
    {
        rect.Pivot = rect.Pivot with { X = 0 };
        rect.Position = rect.Position with { X = left };
        if (width > 0) rect.Width = width;
    }
}
