/*
 * Rows of buttons that share a width and have one of them lit: tabs for pages, and a choice
 * between views. Both classes build one segment per text, hand the array to their base class and
 * keep it themselves, then select the first entry at the end of the constructor. From then on
 * their overrides repaint the segments by index; a segment does not change its own look.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>One of several buttons that stand side by side and share the width.</summary>
internal sealed class Segment : VantorButton
{
    /// <summary>
    /// The anchors cut the parent into equal shares: index 1 of 4 runs from 0.25 to 0.5 of its
    /// width. The overlap is added to that share, so neighbours cover each other's edges.
    /// </summary>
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

/// <summary>Two to five pages. Tabs stand 76 above the panel that they belong to and reach 16 behind it, so they come before it.</summary>
public sealed class Tabs : TabController
{
    private static readonly SKColor Closed = new(0xFFE0C28E);

    private readonly Segment[] _tabs;

    public Tabs(params string[] textIDs)
    {
        TabButtons = _tabs = [.. textIDs.Select((textID, i) => new Segment(textID, i, textIDs.Length, size: 34, overlap: 6))];
        TabTexts = [.. _tabs.Select(tab => tab.Caption)];
        foreach (var tab in _tabs) Node.AddChild(tab);
        // Comes last, since Show needs _tabs and the captions.
        Tab = 0;
    }

    /// <summary>One before the words of each tab.</summary>
    public Tabs WithSigns(params ReadOnlySpan<Sign> signs)
    {
        for (int i = 0; i < signs.Length; i++)
        {
            // A lambda cannot capture a span, so each caption gets its own finished string. More
            // signs than tabs would run past the end of _tabs; with fewer, the last tabs stay
            // without.
            string sign = Artwork.InText(signs[i]);
            _tabs[i].Caption.PostProcess = words => $"{sign} {words}";
            _tabs[i].Caption.Localize();
        }
        return this;
    }

    public Tabs OnChange(Action<int> handler)
    {
        TabChanged.Bind(handler);
        return this;
    }

    /// <summary>For tabs whose names are not fixed.</summary>
    public void Name(int index, string text) => _tabs[index].Caption.Text = text;

    protected override void Show(int index, bool isActive)
    {
        base.Show(index, isActive);
        var tab = _tabs[index];
        tab.Caption.Tint = SKColors.White;
        tab.Look.Sprite = Artwork.Part(isActive ? "tab_active" : "tab");
        // With 20 below instead of 8, the middle of the active caption's box lies 6 higher than
        // that of a closed one.
        tab.Caption.Fill(30, 14, 30, isActive ? 20 : 8).Color = isActive ? Caption.Cream : Closed;
    }
}

/// <summary>One of two or three ways to see the same, 88 high.</summary>
public sealed class Choice : MultiSelectionList
{
    private static readonly SKColor Other = new(0xFFD9BE92);

    private readonly Segment[] _options;

    public Choice(params string[] textIDs)
    {
        Node.Add(Artwork.Frame("choice"));
        Buttons = _options = [.. textIDs.Select((textID, i) => new Segment(textID, i, textIDs.Length, size: 32))];
        foreach (var option in _options) Node.AddChild(option);
        SetSelectionOption(0);
    }

    public Choice OnChange(Action<int> handler)
    {
        OptionSelected.Bind(handler);
        return this;
    }

    public override void OnOptionSelected(int index, bool invokeEvent)
    {
        base.OnOptionSelected(index, invokeEvent);
        // Goes through all options, since the one chosen before must lose its light.
        for (int i = 0; i < _options.Length; i++)
        {
            _options[i].Look.Sprite = Artwork.Part("choice_on");
            _options[i].Look.Enabled = i == index;
            _options[i].Caption.Fill(20, 0, 20, 4).Color = i == index ? Caption.Cream : Other;
        }
    }
}
