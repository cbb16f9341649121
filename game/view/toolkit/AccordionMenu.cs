/*
 * Stacks pooled tabs from the top down and keeps its own height equal to their sum. Each tab in
 * use reports size changes to Stack, which places them all again, so opening one moves those below
 * it.
 */
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View;

public enum AccordionState { NoneOpen, FirstOpen, AllOpen }

/// <summary>Tabs below one another. When one of them opens, those below make room, and the whole is as high as all of them.</summary>
public sealed class AccordionMenu : Component
{
    private readonly List<AccordionTab> _tabs = [];
    private readonly Pool<AccordionTab> _pool;

    public AccordionMenu()
    {
        // Add prepares a tab that is taken from the pool, and Remove undoes that when it is
        // returned.
        _pool = new(() => new AccordionTab(), Add, Remove);
        (Rect.AnchorMin, Rect.AnchorMax, Rect.Pivot, Rect.SizeDelta) = (new(0, 1), new(1, 1), new(0.5f, 1), default);
    }

    public IReadOnlyList<AccordionTab> Tabs => _tabs;

    /// <summary>A closed one below the others.</summary>
    public AccordionTab CreateTab() => _pool.Get();

    public void ReleaseTab(AccordionTab tab) => _pool.Return(tab);
    public void ReleaseAll() => _pool.ReturnAll();

    public void SetAccordionState(AccordionState state)
    {
        for (int i = 0; i < _tabs.Count; i++)
        {
            if (state == AccordionState.AllOpen || state == AccordionState.FirstOpen && i == 0) _tabs[i].Expand(instantly: true);
            else _tabs[i].Collapse(instantly: true);
        }
    }

    private void Add(AccordionTab tab)
    {
        Node.AddChild(tab);
        tab.Shown = true;
        _tabs.Add(tab);
        tab.OnSizeChange += Stack;
        // Comes last, so that a size change it reports already finds the tab in the list and
        // stacks it.
        tab.Collapse(instantly: true);
    }

    private void Remove(AccordionTab tab)
    {
        tab.OnSizeChange -= Stack;
        tab.Shown = false;
        _tabs.Remove(tab);
        // Runs after the tab has left the list, so the others close the gap.
        Stack(tab);
    }

    /// <summary>
    /// Which tab changed does not matter. Heights of 40, 100 and 40 give positions 0, -40 and -140,
    /// and a total of 180.
    /// </summary>
    private void Stack(AccordionTab changed)
    {
        float height = 0;
        foreach (var tab in _tabs)
        {
            tab.Rect.Position = new(0, -height);
            height += tab.Rect.Height;
        }
        Rect.SizeDelta = new(0, height);
    }
}
