namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class FortressScreen
{
    private static readonly SKColorF NightTint = new(0.5f, 0.5f, 0.86f);

    private readonly Backdrop _scene;
    private readonly HZScreenScroller _scroller;
    private readonly BuildingComponent[] _buildings;
    private readonly EventOverlay _festival = new();
    private readonly FestiveSky _sky = new();
    private readonly FortressDepotResourceBar _wood = new(ResourceType.Wood), _stone = new(ResourceType.Stone);
    private readonly Tool _shield = new(Sign.Defend), _hall = new(Sign.HallOfFame), _smithy = new(Sign.Hammer), _gems = new(Sign.Gem);
    private readonly UnitBar[] _units = [new(UnitType.Soldier), new(UnitType.Archer), new(UnitType.Mage)];
    private readonly MainButton _attack = new("fort_attack", Sign.Attack);
    private readonly Board _foot;

    public FortressScreen()
    {
        _buildings = [.. FortressPlan.Places.Select(place => new BuildingComponent(this, place.Building))];
        var boxes = new Node { Name = "boxes" };
        boxes.Rect.Stretch();
        foreach (var place in FortressPlan.Places)
        {
            var box = BuildingInfoBoxes[(int)place.Building] = new BuildingInfoComponent();
            boxes.AddChild(box.At(place.X - box.Rect.Width / 2, place.Box));
        }
        var shieldTip = _shield.Node.GetOrAdd<ToolTip>();
        (shieldTip.Updateable, shieldTip.GetText) = (true, DescribeShield);
        _scene = new Backdrop([_festival, .. _buildings.Select(building => building.Node), _sky, boxes]);
        _scroller = new HZScreenScroller(_scene) { CanZoom = true, AutoScrollUntilUsed = true };
        _foot = new Board(
            new SideBySide(_units[0], _units[1], _units[2]).At(30, 28, 1400, 108),
            _attack.At(1466, 22, 420, 120).OnClick(OnAttackClicked));
    }

    protected override Node BuildLayout() => new Stage(
        _scene,
        new Signboard(Sign.Fortress, "fort_title"),
        _wood.At(1090, 50), _stone.At(1500, 50),
        new SideBySide(_shield, _hall.OnClick(OnHallOFKnightsClicked).Tip("fort_open_hall"),
            _smithy.OnClick(OnBlacksmithClicked).Tip("fort_open_smithy"),
            _gems.OnClick(OnMineSearchClicked).Tip("fort_open_mine"), Coin.OnClick(OnOpenUnderworldClicked).Tip("fort_open_underworld"))
        { Spacing = 8, Along = Engine.Layout.Align.End }.At(1910, 40, 490, 88),
        _foot.At(600, 1236, 1920, 164),
        new CloseButton().OnClick(OnCloseClicked));

    /// <summary>The stores hang below the sign, the troops stand in one row of faces and numbers, and the attack is in the bar.</summary>
    protected override void LayOutUpright(Node stage)
    {
        _wood.At(Upright.Left, 156, 462, 74);
        _stone.At(StageGrid.Middle + 12, 156, 462, 74);
        _shield.Node.Parent!.Rect.PlaceAt(StageGrid.Middle, 40, Upright.Pane / 2, 88);
        _foot.AboveBar(1250).Node.GetBelow<SideBySide>()!.At(20, 26, Upright.Pane - 40, 108).Spacing = 4;
        foreach (var unit in _units) unit.StandUpright();
    }
}
