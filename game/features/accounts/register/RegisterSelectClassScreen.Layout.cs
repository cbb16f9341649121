namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class RegisterSelectClassScreen
{
    private readonly Backdrop _scene;
    private readonly ClassFigure _figure;
    private readonly ClassInfo _about = new();
    private readonly ClassRing _ring;
    private readonly Board _foot = new();
    private readonly Tool _earlier = new(Sign.Previous), _later = new(Sign.Next);
    private readonly MainButton _next = new("register_next");

    public RegisterSelectClassScreen()
    {
        (_ring, _figure) = (new ClassRing(Select), new ClassFigure());
        _figure.Node.Add(new Swipe(ChangeSelection));
        // He stands on the podium of the hall, which makes room for the panel.
        _scene = new Backdrop(_figure.At(447, -6, 1640, 1230)) { Aim = 1 };
    }

    protected override Node BuildLayout() => new Stage(
        _scene,
        new Signboard(Sign.Attack, "reg_class"),
        _about,
        _foot.With(
            _earlier.OnClick(() => ChangeSelection(-1)).At(42, 56),
            _ring.At(140, 14, 1130, 172),
            _later.OnClick(() => ChangeSelection(1)).At(1280, 56),
            _next.OnClick(Continue).At(1424, 40, 450, 120)).OnColumns(0, 12, top: 1200));
}
