/*
 * Keeps a small pool of rows on the entries around the scroll offset. UpdateList works from
 * _renderedOffset, which must be set before it runs: it frees the rows that left the window and
 * fills them with the entries that came in. A row with Index -1 is free and gets hidden.
 */
namespace VantorGames.Core.UI.Components;

public partial class VantorScrollList
{
    private float TopOf(int entry) => GetY?.Invoke(entry) ?? entry * ItemHeight;

    private int TopIndex
    {
        get
        {
            if (!Vertical) return 0;
            if (GetY == null) return (int)(_renderedOffset / ItemHeight);
            // Halving the range needs tops that never fall from one entry to the next; an empty
            // list gives 0.
            int first = 0, last = ItemCount;
            while (last - first > 1)
            {
                int middle = (first + last) / 2;
                if (TopOf(middle) <= _renderedOffset) first = middle;
                else last = middle;
            }
            return first;
        }
    }

    private VantorListItem? RowOf(int entry) => _items.Find(row => row.Index == entry);

    private void UpdateList()
    {
        int top = TopIndex, count = ItemCount;
        // The spare rows cover a move of up to 2 entries; NothingRendered, at -1000, is far enough
        // away to force a pass.
        if (Math.Abs(top - _renderedTopIndex) <= UpdateDelta) return;
        int visible = Vertical ? (int)MathF.Ceiling(ViewHeight / ItemHeight) + 1 : count;
        // With top 10 and visible 6 the window runs from 8 up to, not including, 18.
        int first = top - ExtraItems / 2, end = first + visible + ExtraItems;
        while (_items.Count < Math.Min(count, visible) + ExtraItems) AddRow();
        foreach (var row in _items)
            if (_renderedTopIndex == NothingRendered || row.Index < first || row.Index >= Math.Min(end, count)) Clear(row);
        int free = 0;
        for (int entry = Math.Max(0, first); entry < Math.Min(end, count); entry++)
        {
            if (RowOf(entry) != null) continue;
            while (_items[free].Index >= 0) free++;
            Fill(_items[free], entry);
        }
        foreach (var row in _items) row.Shown = row.Index >= 0;
        _renderedTopIndex = top;
    }

    private void AddRow()
    {
        var row = ListItemTemplate();
        row.ParentList = this;
        row.Shown = false;
        Content.AddChild(row);
        if (AddItemsAsFirstSibling) row.Node.ToBack();
        _items.Add(row);
    }

    private static void Clear(VantorListItem row) => row.Index = -1;

    private void Fill(VantorListItem row, int entry)
    {
        var data = Data != null ? Data[entry] : GetData?.Invoke(entry);
        // A row refused here keeps Index -1, so the next entry can take it.
        if (data == null && !RenderNullEntries || UpdateItemAction == null) return;
        UpdateItemAction(entry, row, data);
        row.Index = entry;
        row.IsSelected = entry == SelectedIndex;
        if (Vertical) row.Rect.Position = row.Rect.Position with { Y = -TopOf(entry) };
    }
}
