namespace VantorGames.HarnockAndZindle.View;

/// <summary>One of several buttons that stand side by side and share the width.</summary>
internal sealed class Segment : VantorButton
{
    public Segment(string textID, int index, int count, float size, float overlap = 0)
    {
        Transition = Transition.None;
        Text = Caption = new Caption(textID, size);
        Node.Add(Look);
        Node.AddChild(Caption);
        (Rect.AnchorMin, Rect.AnchorMax, Rect.SizeDelta) = (new((float)index / count, 0), new((index + 1f) / count, 1), new(overlap, 0));
    }

    public Image Look { get; } = new() { Kind = ImageKind.Sliced };
    public Caption Caption { get; }
}
