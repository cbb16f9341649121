using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View;

public enum AccordionState { NoneOpen, FirstOpen, AllOpen }

/// <summary>Tabs below one another. When one of them opens, those below make room, and the whole is as high as all of them.</summary>
public class AccordionMenu : Component
{
    private readonly List<AccordionTab> _tabs = [];

    public IReadOnlyList<AccordionTab> Tabs => _tabs;

    /// <summary>Hangs it at the top of its parent. A menu without tabs takes those that lie below it.</summary>
    public void UpdateLayout()
    {
        Rect.SetAnchors(new(0, 1), new(1, 1));
        Rect.Pivot = new(0.5f, 1);
        Rect.SetWidth(0);
        if (_tabs.Count > 0) return;
        foreach (var child in Node.Children.ToArray())
            if (child.Get<AccordionTab>() is { Shown: true, Enabled: true } tab) AddTab(tab, collapse: true);
    }

    public void AddTab(AccordionTab tab, bool collapse)
    {
        Node.AddChild(tab);
        tab.Shown = true;
        _tabs.Add(tab);
        tab.OnSizeChange += Restack;
        if (collapse) tab.Collapse(instantly: true);
        else tab.Expand(instantly: true);
    }

    public AccordionTab RemoveTab(AccordionTab tab) => RemoveTab(_tabs.IndexOf(tab));

    public AccordionTab RemoveTab(int index)
    {
        var tab = _tabs[index];
        _tabs.RemoveAt(index);
        tab.OnSizeChange -= Restack;
        tab.Shown = false;
        if (_tabs.Count > 0) Restack(tab);
        return tab;
    }

    public void SetAccordionState(AccordionState state)
    {
        for (int i = 0; i < _tabs.Count; i++)
        {
            if (state == AccordionState.AllOpen || state == AccordionState.FirstOpen && i == 0) _tabs[i].Expand(instantly: true);
            else _tabs[i].Collapse(instantly: true);
        }
    }

    protected override void OnCreated() => UpdateLayout();

    private void Restack(AccordionTab changed)
    {
        float height = 0;
        foreach (var tab in _tabs)
        {
            tab.Rect.Position = new(0, -height);
            height += tab.Rect.Height;
        }
        Rect.SetHeight(height);
    }
}

/// <summary>A menu that makes its own tabs and uses them again.</summary>
public sealed class PoolingAccordionMenu : AccordionMenu
{
    private readonly Pool<AccordionTab> _tabPool;

    public PoolingAccordionMenu() => _tabPool = new(() => new AccordionTab(), tab => AddTab(tab, collapse: true), Release);

    /// <summary>Adds a closed tab below the others.</summary>
    public AccordionTab CreateTab() => _tabPool.Get();

    public void ReleaseAll() => _tabPool.ReturnAll();

    private void Release(AccordionTab tab)
    {
        if (Tabs.Contains(tab)) RemoveTab(tab);
    }
}
