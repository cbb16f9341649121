/*
 * Holds the parts of the class screen and sets them out for wide windows: the hero before his
 * banner, the panel about his class, and a board at the foot for choosing and going on. Ring,
 * arrows and swipes all lead to SelectClass. LayOutUpright places the same objects anew, so a part
 * added here needs a place there too.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class RegisterSelectClassScreen
{
    private readonly Backdrop _scene;
    private readonly Image _banner = new();
    private readonly ClassFigure _figure = new();
    private readonly ClassInfo _about = new();
    private readonly ClassRing _ring;
    private readonly Board _foot = new();
    private readonly Tool _earlier = new(Sign.Previous), _later = new(Sign.Next);
    private readonly MainButton _next = new("register_next");

    /// <summary>
    /// Ring, swipe and backdrop refer to this screen and its fields, which field initializers
    /// cannot do.
    /// </summary>
    public RegisterSelectClassScreen()
    {
        // The button goes along because a class can have several in the endless row, and the
        // clicked one should come to the middle, not the nearest.
        _ring = new ClassRing(button => SelectClass(button.Class, button));
        _figure.Node.Add(new Swipe(ChangeSelectionOffset));
        // He stands on the podium of the hall, which makes room for the panel.
        _scene = new Backdrop(_banner.At(860, 110, 840, 900), _figure.At(510, -14, 1520, 1140)) { Aim = 1 };
    }

    protected override Node BuildLayout() => new Stage(
        _scene,
        new Signboard(Sign.Attack, "reg_class"),
        _about,
        _foot.With(
            _earlier.OnClick(OnPrevClicked).At(42, 56),
            _ring.At(140, 14, 1130, 172),
            _later.OnClick(OnNextClicked).At(1280, 56),
            _next.OnClick(OnContinueClicked).At(1424, 40, 450, 120)).OnColumns(0, 12, top: 1200));
}
