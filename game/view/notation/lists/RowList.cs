namespace VantorGames.HarnockAndZindle.View;

/// <summary>Rows for any number of entries.</summary>
public sealed class RowList<TRow> : VantorScrollList where TRow : VantorListItem, new()
{
    /// <param name="makesRoomForRail">For rows that are written on up to their right edge.</param>
    public RowList(bool makesRoomForRail = false) : base(() => new TRow())
    {
        VerticalBar = new ScrollRail { Narrows = makesRoomForRail ? Viewport : null };
        BarVisibility = BarVisibility.WhenNeeded;
        Node.AddChild(VerticalBar);
    }

    /// <summary>Shows so many entries, and each of them when it comes into view.</summary>
    public void Show(int count, Action<TRow, int> show)
    {
        GetCount = () => count;
        GetData = index => index;
        UpdateItemAction = (index, row, _) => show((TRow)row, index);
        ForceUpdateList();
    }
}
