/*
 * Stacks description, capabilities, bill, progress and hindrance in one large dialog, with the
 * building's picture and a row of buttons wired to their handlers. All buttons are placed at once,
 * whatever the state of the building.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class FortressBuildingInfoScreen
{
    private readonly Ribbon _title = new();
    private readonly BuildingView _picture = new();
    private readonly Paragraph _description = new(), _capabilities = new();
    private readonly CostTrays _costs = new();
    private readonly Section _bill;
    private readonly Label _progress = new() { Role = Role.Link };
    private readonly Hindrance _hindrance = new();
    private readonly WoodButton _way = new(), _stop = new("fort_stop_building") { Destroys = true };
    private readonly MainButton _build = new("", Sign.Hammer), _finish = new("finish_paid"), _close = new("ok");

    /// <summary>
    /// The bill wraps _costs, and a field initializer cannot refer to another instance field, so it
    /// is made in the constructor.
    /// </summary>
    public FortressBuildingInfoScreen() => _bill = new Section("", _costs);

    protected override Node BuildLayout() => Dialog.Large(_title,
        [new Scroller(_description), new Section("building_capabilities", new Tray().Holding(_capabilities)), _bill, _progress, _hindrance],
        _way.OnClick(OnWayClicked), _stop.OnClick(OnStopBuildClicked),
        _build.OnClick(OnBuildClicked), _finish.OnClick(OnFinishBuildClicked), _close.OnClick(OnCloseClicked)).About(_picture).OfScene();
}
