namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class WorldSelectScreen
{
    private readonly RowList<WorldRow> _regionList = new(), _worldList = new();
    private readonly Label _opening = new() { Role = Role.Link };

    protected override Node BuildLayout()
    {
        _regionList.ItemSelected.Bind(ShowWorlds);
        return Dialog.Middle(new Panel(
            new Ribbon("world_select_title").At(175, -44, 760, 104),
            new Tool(Sign.Close).OnClick(OnCloseClicked).At(1036, -30),
            _regionList.At(60, 96, 420, 460),
            _worldList.At(540, 96, 480, 460),
            _opening.At(60, 610, 560, 80),
            new MainButton("world_select_ok").OnClick(Confirm).At(660, 586, 390, 120)));
    }

    private sealed class WorldRow : Row
    {
        private readonly Image _sign = new() { PreserveAspect = true };
        private readonly Label _name = new();

        public WorldRow() : base(82) => this.With(_sign.At(20, 14, 60, 54), _name.Fill(100, 0, 20, 4));

        public void Show(Sprite? sign, string name) => (_sign.Sprite, _name.Text) = (sign, name);
    }
}
