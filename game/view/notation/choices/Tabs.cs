namespace VantorGames.HarnockAndZindle.View;

/// <summary>Two to five pages. Tabs stand 76 above the panel that they belong to and reach 16 behind it, so they come before it.</summary>
public sealed class Tabs : TabController, IGround
{
    public const float Height = 92, Behind = 16;

    private readonly Segment[] _tabs;

    public Tabs(params string[] textIDs)
    {
        TabButtons = _tabs = [.. textIDs.Select((textID, i) => new Segment(textID, i, textIDs.Length, size: 34, overlap: 6))];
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
    public void Name(int index, string text) => _tabs[index].Caption.Text = text;

    /// <summary>Called every frame while something waits on a page. The open tab is light, so its name fades less.</summary>
    public void Pulse(int index) => SetTabTextAlpha(index, Wave.Between(index == Tab ? 0.75f : 0.2f, 1, speed: 5));

    protected override void Show(int index, bool isActive)
    {
        base.Show(index, isActive);
        var tab = _tabs[index];
        tab.Caption.Tint = SKColors.White;
        // The open tab is of paper, so it is written in ink.
        (tab.Caption.Style, tab.Caption.Color) = isActive ? (TextStyle.Heading, Dye.Wine) : (TextStyle.Caption, Caption.Cream);
        tab.Look.Sprite = Artwork.Part(isActive ? "tab_active" : "tab");
        tab.Caption.Fill(30, 14, 30, isActive ? 20 : 8);
    }
}
