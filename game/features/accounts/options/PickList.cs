/*
 * Shows a titled list of pictures and names as an overlay and reports the index of the clicked
 * entry. Open replaces the previous title, entries and callback, so one instance can serve several
 * options in turn.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A list that lies over a screen until one of its entries has been clicked.</summary>
internal sealed class PickList : Component
{
    private const int MostRows = 8;

    private readonly Ribbon _title = new();
    private readonly RowList<PictureRow> _rows = new();
    private Action<int> _pick = _ => { };

    public PickList()
    {
        _rows.OnItemSelected.Bind(Pick);
        this.Fill().With(Dialog.Small(_title, [new Tray().Holding(_rows)]).OfScene().OnClose(Close)).Hidden();
    }

    public bool IsOpen => Node.ActiveSelf;

    public void Open(string titleID, IReadOnlyList<(Sprite? Picture, string Name)> entries, int chosen, Action<int> pick)
    {
        (_title.Text.TextID, _pick) = (titleID, pick);
        _rows.High(Math.Min(entries.Count, MostRows) * PictureRow.Pitch);
        Node.SetActive(true);
        _rows.Show(entries.Count, (row, index) => row.Show(entries[index].Picture, entries[index].Name));
        _rows.SelectIndexSilently(chosen);
        // A chosen index of -1 scrolls to the top.
        _rows.ScrollToIndex(Math.Max(0, chosen));
    }

    public void Close() => Node.SetActive(false);

    private void Pick()
    {
        int picked = _rows.SelectedIndex;
        if (picked < 0 || !IsOpen) return;
        // Closing comes first, so the callback may open the list again without having it shut
        // behind it.
        Close();
        _pick(picked);
    }
}
