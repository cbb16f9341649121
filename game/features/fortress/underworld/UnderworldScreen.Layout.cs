/*
 * Creates the parts of the underworld screen and arranges them for wide and upright windows. The
 * constructor builds the scene from UnderworldPlan and the board with guards and lure; BuildLayout
 * puts both on the stage with the other controls. LayOutUpright then moves, shrinks or hides these
 * same parts, so a part added to the wide layout needs a look there too.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class UnderworldScreen
{
    private const int HeartSteps = 12;

    private readonly Backdrop _scene;
    private readonly UnderworldBuildingComponent[] _buildings;
    /// <summary>
    /// One plot for each place, in the order of the plan, as with the buildings.
    /// </summary>
    private readonly Image[] _plots = [.. UnderworldPlan.Places.Select(site => LayPlot(site.Place))];
    private readonly FlipBook _eventOverlay = new(secondsForOne: 0.5f);
    private readonly SoulsBar _soulsBar = new();
    private readonly GuardBar[] _guards = [new(UnderworldUnitType.Goblin), new(UnderworldUnitType.Troll), new(UnderworldUnitType.Keeper)];
    private readonly Line _guardRow;
    private readonly Label _noGuards = new Label("underworld_no_guards") { Role = Role.Quiet, Wraps = true }.Centered();
    private readonly Caption _lured = new();
    private readonly Group _lureCount = new();
    private readonly MainButton _lureButton = new("underworld_lure", Sign.Lure);
    private readonly Board _foot;

    public UnderworldScreen()
    {
        // Made here and not at the field, because a field initializer can't refer to this, which
        // each building needs for its clicks.
        _buildings = [.. UnderworldPlan.Places.Select(site => new UnderworldBuildingComponent(this, site.Building, site.Place))];
        // The search relies on the plan containing the heart; without that entry it would find
        // null.
        Pace.Add(Array.Find(_buildings, building => building.BuildingType == UnderworldBuildingType.HeartOfDarkness)!, HeartSteps, new Heartbeat());
        // From back to front: the event overlay, hidden at first, then all plots, all buildings,
        // and the info boxes on top. Plots placed after the buildings would cover them.
        _scene = new Backdrop([_eventOverlay.Hidden(), .. _plots, .. _buildings, SpawnInfoBoxes(_buildings)]);
        _guardRow = new Line([.. _guards]);
        _lureCount.With(new Note("underworld_lured_today").Centered().At(0, 0, 190, 40), _lured.At(0, 36, 190, 50));
        foreach (var part in (Component[])[_lureCount, _lureButton]) part.Node.GetOrAdd<ToolTip>().GetText = DescribeLure;
        // The row of guards and the text for having none lie over the same place. Three guards of
        // 406 take 1218 of the row's 1250, which leaves little for gaps.
        _foot = new Board(
            _guardRow.At(32, 30, 1250, 104), _noGuards.Fill(48, 24, 640, 24),
            _lureCount.At(1294, 38, 190, 86), _lureButton.At(1490, 22, 400, 120).OnClick(OnFindHeroClicked));
    }

    protected override Node BuildLayout() => new Stage(
        new HZScreenScroller(_scene) { CanZoom = true },
        new Signboard(Sign.Raid, "underworld_title"),
        _soulsBar.At(1800, 50, 490, 74),
        Coin.At(2312, 40).OnClick(OnOpenFortressClicked).Tip("underworld_open_fortress"),
        _foot.AtFoot(0, 12, top: 1236),
        new ExitButton());

    /// <summary>The guards share the board; the coin and the lure are in the bottom bar.</summary>
    protected override void LayOutUpright(Node stage)
    {
        _soulsBar.At(StageGrid.Middle + 12, 50, 462, 74);
        _foot.AboveBar(1250);
        _guardRow.At(25, 27, Upright.Pane - 50, 104).Apart(Gap.Sign).Along = Engine.Layout.Align.Center;
        _noGuards.Fill(48, 24, 48, 24);
        stage.AddChild(new SwipeIndicator("underworld").At(StageGrid.Middle - 170, 190));
        Coin.Shown = _lureCount.Shown = _lureButton.Shown = false;
        // Shrinks each guard from 406 to 294, so that three take 882 instead of 1218.
        foreach (var guard in _guards) guard.StandUpright();
    }
}
