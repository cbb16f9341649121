namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class DungeonsScreen
{
    private readonly DungeonPlace _place = new();
    private readonly WorldMap _map;
    private readonly Signboard _name = new(Sign.Dungeons);
    private readonly DungeonConditionTooltip _conditionTooltip = new();
    private readonly Image _fogOverlay = new();

    public DungeonsScreen() => _map = new(this);

    protected override StagePage UprightPage => StagePage.Left;
    protected override bool HasRoomForLogo => false;

    /// <summary>The map fills the left half. The right one shows the inside of the chosen dungeon, and its pane opens there.</summary>
    protected override Node BuildLayout()
    {
        var tools = new Line(Flow.Spring(), new WoodButton("dungeon_town_portal", Sign.Town).OnClick(OnTownPortalClicked)).At(1900, 34, 500, 100);
        var exit = new ExitButton();
        // In the middle of a high window the sign would hang before an isle.
        foreach (var part in (Node[])[_name, tools, exit]) part.Add(new FollowsTop());
        return new Stage(
            new Backdrop(_place) { Shade = 0.12f }.WideOnly(),
            new LeftHalf(_map, _fogOverlay.Fill(-900, 300, -900, 0).Hidden()), _name.WideOnly(), tools.WideOnly(), exit, _conditionTooltip);
    }

    protected override void LayOutUpright(Node stage) { }

    protected override void SetBottomContent(FramePanel framePanel)
    {
        framePanel.AddBottomButton(Artwork.Of(Sign.Back), OnCloseClicked);
        framePanel.AddBottomCaption(LocaProvider.Localize(NameID), null);
        framePanel.AddBottomButton(Artwork.Of(Sign.Town), OnTownPortalClicked);
    }
}
