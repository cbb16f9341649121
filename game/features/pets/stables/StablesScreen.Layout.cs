namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class StablesScreen
{
    private readonly Backdrop _scene;
    private readonly HZScreenScroller _scroller;
    private readonly PaintedPlace[] _animals;
    private readonly Image _chosen = new() { Material = PaintedPlace.Light };
    private readonly Image _keeper = new(), _night = new();
    private readonly Caption _name = new Caption("", 44).ToLeft();
    private readonly Paragraph _story = new();
    private readonly NumberRow _travel = new(Sign.Speed, "stable_travel"), _duration = new(Sign.Clock, "stable_duration");
    private readonly MainButton _buy = new();
    private readonly Note _better = new("stable_has_better") { Wraps = true };
    private readonly Image _currentPicture = new() { PreserveAspect = true };
    private readonly Caption _currentTime = new Caption("", 32).ToLeft();
    private readonly Board _current;

    public StablesScreen()
    {
        _animals =
        [
            .. Enumerable.Range(1, MountCount)
                .Select(mount => new PaintedPlace($"mount_name_{(IsEvil ? "evil" : "good")}_{mount}", () => Select(mount)) { IsOnlyLight = true })
        ];
        _scene = new Backdrop([_chosen, .. _animals.Select(animal => animal.Node), _keeper, _night]);
        _scroller = new HZScreenScroller(_scene);
        _current = new Board(_currentPicture.At(24, 14, 96, 84), new Note("stable_yours").At(136, 20, 240, 36), _currentTime.At(136, 52, 240, 44));
    }

    protected override Node BuildLayout() => new Stage(
        _scene,
        new Signboard(Sign.Stable, "navigation_button_stable"),
        _current.At(1980, 36, 400, 112),
        new Board(
            _name.At(46, 34, 700, 60), _story.At(46, 96, 860, 134),
            _travel.At(950, 44), _duration.At(950, 118),
            _buy.At(1330, 74, 540, 120).OnClick(AskToBuy), _better.At(1330, 84, 540, 100)).At(600, 1136, 1920, 264),
        new CloseButton().OnClick(OnCloseClicked));

    /// <summary>The board has three rows: the story, the two numbers, the button.</summary>
    protected override void LayOutUpright(Node stage)
    {
        const float inset = 46, inner = Upright.Pane - 2 * inset;
        _current.At(Upright.Left + Upright.Pane - _current.Rect.Width, 30);
        _buy.Node.GetAbove<Board>()!.AboveBar(980);
        _story.At(inset, 92, inner, 134);
        _travel.At(inset, 244);
        _duration.At(inset, 318);
        _buy.At(inset + 370, 256, inner - 370, 120);
        _better.At(inset + 370, 266, inner - 370, 100);
    }
}
