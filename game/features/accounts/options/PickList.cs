namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A list that lies over a screen until one of its entries has been clicked.</summary>
internal sealed class PickList : Component
{
    private readonly Ribbon _title = new();
    private readonly RowList<PickRow> _rows = new();
    private readonly PlacedDialog _dialog;
    private Action<int> _pick = _ => { };

    public PickList()
    {
        _rows.ItemSelected.Bind(Pick);
        _dialog = Dialog.Middle(new Panel(
            _title.At(205, -44, 700, 104), new Tool(Sign.Close).OnClick(Close).At(1036, -30), _rows.At(205, 96, 680, 600))).OfScene();
        this.Fill().With(_dialog).Hidden();
    }

    public bool IsOpen => Node.ActiveSelf;

    public void Open(string titleID, IReadOnlyList<(Sprite? Picture, string Name)> entries, int chosen, Action<int> pick)
    {
        (_title.Text.TextID, _pick) = (titleID, pick);
        Node.SetActive(true);
        _rows.Show(entries.Count, (row, index) => row.Show(entries[index].Picture, entries[index].Name));
        _rows.SelectIndexSilently(chosen);
        _rows.ScrollToIndex(Math.Max(0, chosen));
    }

    public void Close() => Node.SetActive(false);

    private void Pick()
    {
        int picked = _rows.SelectedIndex;
        if (picked < 0 || !IsOpen) return;
        Close();
        _pick(picked);
    }

    private sealed class PickRow : Row
    {
        private readonly Image _picture = new() { PreserveAspect = true };
        private readonly Label _name = new();

        public PickRow() : base(82) => this.With(_picture.At(24, 14, 66, 54), _name.Fill(112, 0, 20, 4));

        public void Show(Sprite? picture, string name)
        {
            (_picture.Sprite, _picture.Enabled, _name.Text) = (picture, picture != null, name);
            _name.Fill(picture != null ? 112 : 28, 0, 20, 4);
        }
    }
}
