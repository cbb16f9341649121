namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class DungeonDoorsScreen
{
    private const float LeftDoor = 810, RightDoor = 1750, EyeHeight = 690;

    private readonly Doorway _left = new(0, LeftDoor), _right = new(1, RightDoor);
    private readonly Marker _leftZoomPoint = new(LeftDoor, EyeHeight), _rightZoomPoint = new(RightDoor, EyeHeight);
    private readonly TorchesComponent _torches = new();
    private readonly SwipeComponent _swiper = new();
    // Neither door is the main one, so neither button is green. A lock that cannot be paid for may still be rattled.
    private readonly WoodButton _goLeft = new("dot_door_left", Sign.Previous) { WorksWhenTooDear = true };
    private readonly WoodButton _goRight = new("dot_door_right", Sign.Next) { WorksWhenTooDear = true };
    private readonly Group _choices = new();
    // It does not move with the painting, so that what rises from it is seen wherever the camera is.
    private readonly Image _center = new();
    private readonly DotView _view;

    public DungeonDoorsScreen() => _view = new(_torches, _left, _right, _leftZoomPoint, _rightZoomPoint);

    protected override Node BuildLayout()
    {
        _view.Node.Add(_swiper);
        Bind(_left.Area, _goLeft, OnLeftClicked, OnEnterLeft, _left);
        Bind(_right.Area, _goRight, OnRightClicked, OnEnterRight, _right);
        var choices = DungeonUIPanel.PlaceChoices(_goLeft, _goRight);
        choices.Node.Add(_choices);
        return new Stage(_view, _center.At(StageGrid.Middle - 50, 520, 100, 100), choices, new ExitButton());
    }

    /// <summary>A door and its button do the same, and the door lights up for both.</summary>
    private void Bind(ClickArea area, WordButton button, Action choose, Action enter, Doorway door)
    {
        area.Clicked.Bind(choose);
        area.PointerEntered.Bind(enter);
        area.PointerExited.Bind(OnExit);
        var overButton = button.OnClick(choose).Node.Add(new MouseOverComponent());
        overButton.PointerEntered.Bind(() => door.IsLit = _allowInteraction);
        overButton.PointerExited.Bind(() => door.IsLit = false);
    }
}
