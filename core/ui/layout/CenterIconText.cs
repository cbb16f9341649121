using VantorGames.Core.UI.Components;
using VantorGames.Engine.Layout;

namespace VantorGames.Core.UI.Layouts;

/// <summary>
/// An icon and a text side by side, together in the middle. A long text is cut to what the padding leaves. Only the gallery uses it.
/// </summary>
public sealed class CenterIconText : Stack
{
    private readonly VantorText _text;

    /// <param name="icon">Has a size of its own.</param>
    /// <param name="text">Has no width of its own.</param>
    public CenterIconText(Image icon, VantorText text, bool isTextFirst = false) : base(Axis.Horizontal, icon, text)
    {
        (Icon, _text, Along, Spacing, Padding) = (icon, text, Align.Center, 5, Beside(20));
        text.Node.GetOrAdd<LayoutSize>().Minimum = new(0, -1);
        if (isTextFirst) text.Node.ToBack();
    }

    public Image Icon { get; }

    /// <param name="padding">Stays free at both ends.</param>
    public void Setup(Sprite newIcon, string newText, float spacing, float padding) =>
        (Icon.Sprite, _text.Text, Spacing, Padding) = (newIcon, newText, spacing, Beside(padding));

    private static Edges Beside(float padding) => new(padding, 0, padding, 0);
}
