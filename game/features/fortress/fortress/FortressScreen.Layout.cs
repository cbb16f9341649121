/*
 * Builds the fortress view: a scrollable scene with plots and buildings, and over it the sign, the
 * two stores, the tools and a foot with troops and the attack button. The constructor makes the
 * parts that need the screen itself or one another, and BuildLayout sets them on the stage for a
 * wide window. LayOutUpright then moves the same parts for an upright one, with HangStores placing
 * the stores.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class FortressScreen
{
    private readonly Backdrop _scene;
    private readonly HZScreenScroller _scroller;
    private readonly BuildingComponent[] _buildings;
    /// <summary>
    /// Plots and buildings are both made from FortressPlan.Places, so the same index means the same
    /// site in both arrays.
    /// </summary>
    private readonly Image[] _plots = [.. FortressPlan.Places.Select(site => LayPlot(site.Place))];
    private readonly Image _fogOverlay = new(), _garrison = new(), _labourers = new();
    private readonly Group _yard = new();
    private readonly FestiveSky _sky = new();
    private readonly Signboard _sign = new(Sign.Fortress, "fort_title");
    private readonly Icon _shield = new(Sign.Defend, 88);
    private readonly Tool _hall = new(Sign.HallOfFame), _smithy = new(Sign.Hammer), _gems = new(Sign.Gem);
    private readonly UnitBar[] _units = [new(UnitType.Soldier), new(UnitType.Archer), new(UnitType.Mage)];
    private readonly SideBySide _tools;
    private readonly Line _unitRow;
    private readonly Label _emptyHill = new Label("fort_empty_hill") { Role = Role.Quiet, Wraps = true }.Centered();
    private readonly MainButton _attack = new("fort_attack", Sign.Attack);
    private readonly Board _foot;

    public FortressScreen()
    {
        // Each building is given this screen, which a field initializer cannot pass, and the scene
        // and the info boxes below need the filled array.
        _buildings = [.. FortressPlan.Places.Select(site => new BuildingComponent(this, site.Building, site.Place))];
        var shieldTip = _shield.Node.GetOrAdd<ToolTip>();
        (shieldTip.Updateable, shieldTip.GetText) = (true, DescribeShield);
        _yard.Node.Add(new Mask());
        // The list runs from back to front: plots, garrison and yard lie behind the buildings,
        // while fog, sky and info boxes come after them. The fog starts hidden.
        _scene = new Backdrop(
        [
            .. _plots, _garrison.At(700, 700, 840, 260), _yard.With(_labourers.At(0, 0, 900, 610)), .. _buildings,
            _fogOverlay.At(0, 540, 2560, 900).Hidden(), _sky, SpawnInfoBoxes(_buildings)
        ]);
        _scroller = new HZScreenScroller(_scene) { CanZoom = true, AutoScrollUntilUsed = true };
        _tools = new SideBySide(
            _shield,
            _hall.OnClick(OnHallOFKnightsClicked).Tip("fort_open_hall"),
            _smithy.OnClick(OnBlacksmithClicked).Tip("fort_open_smithy"),
            _gems.OnClick(OnMineSearchClicked).Tip("fort_open_mine"),
            Coin.OnClick(OnOpenUnderworldClicked).Tip("fort_open_underworld"))
        { Spacing = Gap.Sign, Along = Engine.Layout.Align.End };
        _unitRow = new Line([.. _units]);
        // The row of troops and the label for the empty hill cover the same area, so showing both
        // would put one over the other.
        _foot = new Board(_unitRow.At(32, 30, 1460, 104), _emptyHill.Fill(48, 24, 48, 24), _attack.At(1510, 22, 380, 120).OnClick(OnAttackClicked));
    }

    public FortressDepotResourceBar WoodResourceBar { get; } = new(ResourceType.Wood);
    public FortressDepotResourceBar StoneResourceBar { get; } = new(ResourceType.Stone);

    protected override Node BuildLayout() => new Stage(
        _scene,
        _sign,
        WoodResourceBar.At(1126, 50), StoneResourceBar.At(1524, 50),
        _tools.At(1910, 40, 490, 88),
        _foot.AtFoot(0, 12, top: 1236),
        new ExitButton());

    /// <summary>The stores hang below the sign, the troops stand in one row of faces and numbers, and the attack is in the bar.</summary>
    protected override void LayOutUpright(Node stage)
    {
        HangStores(aboveDialog: false);
        // The tools begin at the middle and take half the pane, which leaves the left half to the
        // sign.
        _tools.At(StageGrid.Middle, 40, Upright.Pane / 2, 88);
        _foot.AboveBar(1250);
        // The 50 taken off the pane is the margin of 25 on both sides.
        _unitRow.At(25, 27, Upright.Pane - 50, 104).Apart(Gap.Sign).Along = Engine.Layout.Align.Center;
        foreach (var unit in _units) unit.StandUpright();
    }

    /// <summary>An upright dialog reaches up to the sign, so the stores that pay for its offer take the place of sign and tools.</summary>
    private void HangStores(bool aboveDialog)
    {
        // Above a dialog the stores move up from 156 to 48, where sign and tools would be, so
        // those are hidden. A later call with false is needed to bring them back.
        float top = aboveDialog ? 48 : 156;
        WoodResourceBar.At(Upright.Left, top, 462, 74);
        StoneResourceBar.At(StageGrid.Middle + 12, top, 462, 74);
        _sign.Shown = _tools.Shown = !aboveDialog;
    }
}
