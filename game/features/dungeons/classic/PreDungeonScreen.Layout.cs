namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class PreDungeonScreen
{
    private readonly Group _bgOverlayContainer = new();
    private readonly Image _backgroundTower = new(), _towerRoof = new(), _openWindow = new(), _monster = new() { PreserveAspect = true };
    private readonly DungeonPlace _place = new();
    private readonly Backdrop _background, _towerRoom;
    private readonly LeftHalf _tower;
    private readonly Signboard _name = new(Sign.Dungeons);
    private readonly Paragraph _info = new Paragraph("", ScreenManager.IsPortrait ? 36 : 32) { VerticalAlign = VerticalAlign.Middle }.Centered();
    private readonly Board _textBox = new();
    private readonly MainButton _okButton = new("dungeon_enter");

    public PreDungeonScreen()
    {
        // The middle of the painting comes to lie in the left half.
        _background = new(_bgOverlayContainer) { Shade = 0.1f, Zoom = 1.125f, Shift = ScreenManager.IsPortrait ? new(-486, 0) : new(-430, 86) };
        _towerRoom = new(_place) { Shade = 0.12f };
        // The tower is painted 1100 wide, with its window at (330, 480).
        _tower = new(_backgroundTower.At(-50, 0, 1100, 1440), _openWindow.At(280, 480, 440, 500),
            new FloatingThing(_monster, new(14, 3), 1.8f).At(330, 620, 340, 340), _towerRoof.At(-50, -20, 1100, 520))
        { Covers = true };
        // Where the pane shows the tenant in full, the window has only his shadow.
        if (ScreenManager.IsLandscape) _monster.Tint = new(0.1f, 0.06f, 0.12f);
    }

    protected override StagePage UprightPage => StagePage.Left;

    /// <summary>The way in at the left, with a word of warning at its foot. Who waits there opens beside it.</summary>
    protected override Node BuildLayout() => new Stage(
        _background, _towerRoom, _tower,
        _textBox.With(_info.Fill(44, 26, 44, 26)).At(StageGrid.X(0), 1160, StageGrid.Span(6) - 28, 240),
        _okButton.OnClick(OnOkButton).Hidden(), _name, new ExitButton());

    protected override void LayOutUpright(Node stage) =>
        _textBox.At(StageGrid.X(0), 1120, Upright.Pane, 280).Node.Add(new FollowsBottomBar());

    protected override void SetBottomContent(FramePanel framePanel)
    {
        framePanel.AddBottomButton(Artwork.Of(Sign.Back), OnCloseClicked);
        framePanel.AddBottomObject(_okButton, FightOffer.ButtonInBar);
    }
}
