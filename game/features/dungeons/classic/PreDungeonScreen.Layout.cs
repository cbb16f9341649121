namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class PreDungeonScreen
{
    // The tower was painted 1100 x 1440, with its window at (330, 480).
    private const float PaneWidth = 868, PaneHeight = 1168, TowerScale = PaneWidth / 1100;

    private readonly Image _background = new(), _place = new();
    private readonly Node _bgOverlayContainer = new() { Name = "overlay" }, _view = new() { Name = "view" };
    private readonly Image _towerImage = new(), _roof = new(), _window = new(), _monster = new() { PreserveAspect = true };
    private readonly Group _tower = new();
    private readonly Signboard _name = new(Sign.Dungeons);
    private readonly Paragraph _info = new("", 32);
    private readonly Card _textBox;

    public PreDungeonScreen() => _textBox = new Card(new Scroller(_info).Fill(34, 26, 56, 26));

    /// <summary>The place from outside, with a word of warning at its foot. The way in opens beside it.</summary>
    protected override Node BuildLayout()
    {
        _place.Node.Add(new PictureCache());
        _view.Add(new Mask());
        var painting = new Node { Name = "painting" };
        painting.Rect.PlaceAt((PaneWidth - PaneHeight * 16 / 9) / 2, 0, PaneHeight * 16 / 9, PaneHeight);
        painting.AddChild(_background.Fill());
        // What moves was painted for the size of the whole scene.
        _bgOverlayContainer.Rect.PlaceAt(0, 0, 2560, 1440);
        (_bgOverlayContainer.Rect.AnchorMin, _bgOverlayContainer.Rect.AnchorMax, _bgOverlayContainer.Rect.Position) = (new(0.5f), new(0.5f), default);
        _bgOverlayContainer.Rect.Scale = new(PaneHeight / 1440);
        painting.AddChild(_bgOverlayContainer);
        _view.AddChild(painting);
        _view.AddChild(_tower.Fill().With(
            _towerImage.At(0, 0, PaneWidth, 1440 * TowerScale), _window.At(330 * TowerScale, 480 * TowerScale, 440 * TowerScale, 500 * TowerScale),
            new FloatingThing(_monster, new(14, 5), 1.8f).At(384 * TowerScale, 640 * TowerScale, 332 * TowerScale, 332 * TowerScale),
            _roof.At(0, -40, PaneWidth, 520 * TowerScale)));
        var pane = new Node { Name = "pane" };
        pane.Rect.PlaceAt(StageGrid.X(0), StageGrid.Top, StageGrid.Span(6), StageGrid.Bottom - StageGrid.Top);
        _view.Rect.Stretch(40, 40, 40, 40);
        pane.AddChild(_view);
        pane.AddChild(Artwork.Frame("picture").Fill());
        pane.AddChild(_textBox.At(64, 950, 820, 230));
        return new Stage(new Backdrop(_place.Fill()) { Shade = 0.45f }, pane, _name, new ExitButton().OnClick(OnCloseClicked));
    }
}
