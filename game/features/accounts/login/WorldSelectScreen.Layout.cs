namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class WorldSelectScreen
{
    private const int MostRows = 6, RowHeight = 82;

    private readonly RowList<WorldRow> _regionList = new(), _worldList = new();
    private readonly Line _lists = new();
    private readonly Paragraph _opening = new();

    protected override Node BuildLayout()
    {
        _regionList.OnItemSelected.Bind(ShowWorlds);
        return Dialog.Small("world_select_title",
            [_opening, new Tray().Holding(_lists.With(_regionList.Grows(), _worldList.Grows()))],
            new MainButton("world_select_ok").OnClick(Confirm)).About(new Showcase(Sign.Town));
    }

    private void FitLists(int rows) => _lists.High(Math.Clamp(rows, 1, MostRows) * (RowHeight + Row.RowGap));

    private sealed class WorldRow : Row
    {
        private readonly Image _sign = new() { PreserveAspect = true };
        private readonly Label _name = new();

        public WorldRow() : base(RowHeight) => this.With(_sign.At(20, 14, 60, 54), _name.Fill(100, 0, 20, 4));

        public void Show(Sprite? sign, string name) => (_sign.Sprite, _name.Text) = (sign, name);
    }
}
