namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class FortressBuildingInfoScreen
{
    private readonly Ribbon _title = new();
    private readonly Image _picture = new() { PreserveAspect = true };
    private readonly SmallButton _way = new();
    private readonly Paragraph _description = new(), _capabilities = new(), _costs = new();
    private readonly Label _hindrance = new() { Role = Role.Bad, Wraps = true };
    private readonly WoodButton _stop = new("fort_stop_building");
    private readonly MainButton _build = new("", Sign.Hammer), _finish = new(), _close = new("ok");

    protected override Node BuildLayout() => Dialog.Middle(new Panel(
        _title.At(205, -44, 700, 104), new Tool(Sign.Close).OnClick(OnCloseClicked).At(1036, -30),
        new Tray(_picture.Fill(20, 20, 20, 92), _way.OnClick(OnWayClicked).At(20, 396, 360, 72)).At(50, 84, 400, 488),
        new Scroller(_description).At(484, 88, 560, 150),
        new Heading("building_capabilities").At(480, 244, 580, 46), new Scroller(_capabilities).At(484, 294, 560, 118),
        new Tray(_costs.At(28, 22, 524, 112)).At(480, 434, 580, 138),
        _hindrance.At(60, 600, 470, 108),
        _stop.OnClick(OnStopBuildClicked).At(50, 604, 400, 100),
        _build.OnClick(OnBuildClicked).At(560, 594, 500, 120), _finish.OnClick(OnFinishBuildClicked).At(560, 594, 500, 120),
        _close.OnClick(OnCloseClicked).At(560, 594, 500, 120))).OfScene();
}
