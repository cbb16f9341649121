namespace VantorGames.HarnockAndZindle.View.Screens;

public enum ListControllerType { None = 0, Player = 1, Guild = 2, Mail = 3, Battle = 4 }

/// <summary>A long list of which the player sees a part, and in which one entry is selected.</summary>
public abstract class AListController : Component
{
    private const int NoSelection = -1;

    protected AListController(VantorScrollList scroller)
    {
        Scroller = scroller;
        scroller.OnItemSelected.Bind(OnRowClicked);
        Node.AddChild(scroller.Fill());
    }

    public ListControllerType ListControllerType { get; protected init; } = ListControllerType.Player;
    public VantorScrollList Scroller { get; }
    public Action? OnSelectionChanged { get; set; }
    public Action? OnFound { get; set; }
    /// <summary>Whoever searched in vain may want to write another name.</summary>
    public Action? OnNotFound { get; set; }

    /// <summary>Counts from 1, as ranks do; -1 for none.</summary>
    public long SelectedIndex
    {
        get => Scroller.SelectedIndex < 0 ? NoSelection : Scroller.SelectedIndex + 1;
        set => Scroller.SelectIndexSilently(value < 1 ? NoSelection : (int)value - 1);
    }

    public abstract int GetNumberOfCells();
    public abstract void Search(string searchString);

    /// <param name="clickedOnEntry">The player wants to see it; upright, a selection alone opens nothing.</param>
    public abstract void SelectEntry(long index, bool clickedOnEntry);

    public void Next(bool clickOnEntry) => UpdateSelection(Math.Min(Math.Max(SelectedIndex + 1, 1), GetNumberOfCells()), clickOnEntry);
    public void Previous(bool clickOnEntry) => UpdateSelection(Math.Max(SelectedIndex - 1, 1), clickOnEntry);
    public void DeselectAll() => SelectedIndex = NoSelection;

    /// <summary>Brings a row into the middle.</summary>
    public void JumpTo(long dataIndex) => Scroller.ScrollToIndex((int)dataIndex);

    protected abstract void ShowEntry(long index, bool clickedOnEntry);

    private void UpdateSelection(long index, bool clickOnEntry)
    {
        if (GetNumberOfCells() == 0) return;
        SelectEntry(index, clickOnEntry);
        Scroller.ScrollToSelection();
    }

    private void OnRowClicked()
    {
        if (SelectedIndex > 0) SelectEntry(SelectedIndex, clickedOnEntry: true);
    }
}
