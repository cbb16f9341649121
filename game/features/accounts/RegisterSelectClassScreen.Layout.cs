/*
 * Lays out the choice of a class: figure, description, and a board with the ring of classes
 * between two arrows. The arrows call ChangeSelection with -1 or 1, the ring calls Select, and the
 * main button calls Continue.
 */
namespace VantorGames.HarnockAndZindle.Features;

public sealed partial class RegisterSelectClassScreen
{
    private readonly Scene _scene = new() { Shade = 0.12f };
    private readonly ClassFigure _figure = new();
    private readonly ClassInfo _about = new();
    private readonly ClassRing _ring;
    private readonly MainButton _next = new("register_next");

    /// <summary>
    /// Made here because a field initialiser cannot refer to the instance method Select.
    /// </summary>
    public RegisterSelectClassScreen() => _ring = new ClassRing(Select);

    protected override Node BuildLayout() => new Stage(
        _scene,
        _figure.At(290, -120, 1720, 1290),
        new Signboard(Sign.Attack, "reg_class"),
        _about.OnColumns(7, 5, bottom: 1080),
        new Board(
            new Tool(Sign.Previous).OnClick(() => ChangeSelection(-1)).At(44, 88),
            _ring.At(144, 20, 1120, 224),
            new Tool(Sign.Next).OnClick(() => ChangeSelection(1)).At(1276, 88),
            _next.OnClick(Continue).At(1430, 72, 440, 120)).OnColumns(0, 12, top: 1136));
}
