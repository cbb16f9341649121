using VantorGames.Engine.Widgets;

namespace VantorGames.Core.UI.Components;

public partial class VantorScrollList
{
    private int _selectedIndex = -1, _scrollToIndex = -1;
    private bool _hasSelectionChanged;

    /// <summary>Comes once a frame, however often the selection has changed.</summary>
    public Signal OnItemSelected { get; } = new();

    /// <summary>-1 for none. It stays when the entries change.</summary>
    public int SelectedIndex
    {
        get => _selectedIndex;
        set
        {
            SelectIndexSilently(value);
            _hasSelectionChanged = true;
        }
    }

    public void SelectIndexSilently(int index)
    {
        _selectedIndex = index;
        foreach (var row in _items) row.IsSelected = row.Index == index && index >= 0;
    }

    public void Deselect(bool silently)
    {
        if (silently) SelectIndexSilently(-1);
        else SelectedIndex = -1;
    }

    /// <summary>Without a selection the last entry.</summary>
    public void SelectPrevious(bool clickOnEntry) => Step(SelectedIndex < 0 ? ItemCount - 1 : SelectedIndex - 1, clickOnEntry);

    /// <summary>Without a selection the first entry.</summary>
    public void SelectNext(bool clickOnEntry) => Step(SelectedIndex + 1, clickOnEntry);

    public void ClickSelected()
    {
        ScrollToSelection();
        RowOf(SelectedIndex)?.OnClick();
    }

    /// <summary>Brings an entry into the middle, as soon as there are so many.</summary>
    public void ScrollToIndex(int index) => _scrollToIndex = index;
    public void ScrollToTop() => ScrollToIndex(0);
    public void ScrollToBottom() => ScrollToIndex(ItemCount - 1);

    /// <summary>Moves as little as brings the selected entry into view.</summary>
    public void ScrollToSelection()
    {
        float top = TopOf(SelectedIndex);
        if (Vertical && SelectedIndex >= 0) ScrollTo(Math.Min(top, Math.Max(Offset, top + ItemHeight - ViewHeight)));
        ForceUpdateList(immediate: true);
    }

    private void Step(int index, bool clickOnEntry)
    {
        if (index < 0 || index >= ItemCount) return;
        SelectedIndex = index;
        ScrollToSelection();
        if (clickOnEntry) RowOf(index)?.OnClick();
    }

    private void ReportSelection()
    {
        if (!_hasSelectionChanged) return;
        _hasSelectionChanged = false;
        OnItemSelected.Raise();
    }

    private void ScrollToRequest()
    {
        if (_scrollToIndex < 0 || _scrollToIndex >= ItemCount || !Vertical) return;
        ScrollTo(TopOf(_scrollToIndex) + (ItemHeight - ViewHeight) / 2);
        _scrollToIndex = -1;
    }

    private void ScrollTo(float offset)
    {
        float hidden = Content.Rect.Height - ViewHeight;
        StopMovement();
        VerticalNormalizedPosition = hidden > 0 ? 1 - Math.Clamp(offset / hidden, 0, 1) : 1;
    }
}
