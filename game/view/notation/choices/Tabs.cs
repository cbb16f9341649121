namespace VantorGames.HarnockAndZindle.View;

/// <summary>Two to five pages. Tabs stand 76 above the panel that they belong to and reach 16 behind it, so they come before it.</summary>
public sealed class Tabs : TabController, IGround
{
    public const float Height = 92, Behind = 16;

    private const float Beside = 30, Overlap = 6;

    private readonly Segment[] _tabs;

    public Tabs(params string[] textIDs)
    {
        TabButtons = _tabs = [.. textIDs.Select((textID, i) => new Segment(textID, i, textIDs.Length, size: 34, Overlap))];
        TabTexts = [.. _tabs.Select(tab => tab.Caption)];
        foreach (var tab in _tabs) Node.AddChild(tab);
        Tab = 0;
    }

    public Roles Roles => Roles.OnWood;

    /// <summary>One before the words of each tab.</summary>
    public Tabs WithSigns(params ReadOnlySpan<Sign> signs)
    {
        for (int i = 0; i < signs.Length; i++)
        {
            string sign = Artwork.InText(signs[i]);
            _tabs[i].Caption.PostProcess = words => $"{sign} {words}";
            _tabs[i].Caption.Localize();
        }
        return this;
    }

    /// <summary>The tabs on top of the ground that shows their pages.</summary>
    public Column Over(Ground ground) =>
        new Column(new Column(this.High(Height)) { Padding = new(Gap.Group, 0, Gap.Group, 0) }, ground).Apart(-Behind);

    public Tabs OnChange(Action<int> handler)
    {
        OnTabChanged.Bind(handler);
        return this;
    }

    /// <summary>For tabs whose names are not fixed.</summary>
    public void Name(int index, string text)
    {
        _tabs[index].Caption.Text = text;
        ShareWidth();
    }

    /// <summary>Called every frame while something waits on a page. At its faintest a name must not look like that of a closed page.</summary>
    public void Pulse(int index) => SetTabTextAlpha(index, Wave.Between(index == Tab ? 0.75f : 0.6f, 1, speed: 5));

    protected override void Show(int index, bool isActive)
    {
        base.Show(index, isActive);
        var tab = _tabs[index];
        tab.Caption.Tint = SKColors.White;
        // The open tab is of paper, so it is written in ink.
        (tab.Caption.Style, tab.Caption.Color) = isActive ? (TextStyle.Heading, Dye.Wine) : (TextStyle.Caption, Caption.Cream);
        tab.Look.Sprite = Artwork.Part(isActive ? "tab_active" : "tab");
        tab.Caption.Fill(Beside, 14, Beside, isActive ? 20 : 8);
        // The same words are wider in one hand than in the other.
        ShareWidth();
    }

    protected override void OnResized() => ShareWidth();

    /// <summary>The language may have changed since.</summary>
    protected override void OnShown() => ShareWidth();

    /// <summary>All are equally wide, unless a name is too long for that: then each gets room by the length of its name.</summary>
    private void ShareWidth()
    {
        float[] widths = [.. _tabs.Select(tab => tab.Caption.PreferredSize.X)];
        if (widths.Length == 0 || Rect.Width <= 0) return;
        float room = Rect.Width - widths.Length * (2 * Beside - Overlap), total = widths.Sum(), left = 0;
        bool isEqual = room <= 0 || widths.Max() * widths.Length <= room;
        foreach (var (tab, width) in _tabs.Zip(widths))
        {
            float wordsRoom = total > room ? width * room / total : width + (room - total) / widths.Length;
            float share = isEqual ? 1f / widths.Length : (wordsRoom + 2 * Beside - Overlap) / Rect.Width;
            (tab.Rect.AnchorMin, tab.Rect.AnchorMax) = (new(left, 0), new(left + share, 1));
            left += share;
        }
    }
}
