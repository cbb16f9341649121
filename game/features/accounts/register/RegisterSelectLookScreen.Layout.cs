namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class RegisterSelectLookScreen
{
    private const float Foot = 1108;

    private readonly Backdrop _scene = new() { Shade = 0.2f };
    private readonly PortraitComponent _portrait = new(PortraitFrame.Carved);
    private readonly PortraitEditComponent _edit;
    private readonly RaceSelectionComponent _races = new();
    private readonly Paragraph _calling = new("", Sizes.Note) { Role = Role.Quiet };
    private readonly Field _name = new("register_name_hint") { MaxLength = 30 };
    private readonly NameHint _hint = new();
    private readonly WoodButton _world = new();
    private readonly MainButton _create = new("register_create");

    public RegisterSelectLookScreen() => _edit = new PortraitEditComponent(_portrait);

    protected override Backdrop Background => _scene;
    protected override Field NameField => _name;
    protected override WoodButton WorldButton => _world;

    protected override Node BuildLayout() => new Stage(
        _scene,
        new Signboard(Sign.Brush, "reg_look"),
        new Panel(_edit.At(50, 60), _calling.Centered().At(90, 774, 930, 90)).OnColumns(0, 7, top: 168, bottom: 1076),
        new Panel(_races.At(50, 58)).OnColumns(7, 5, top: 168, bottom: 1076),
        new Board(
            new Note("registration_name").At(56, 36, 560, 44),
            _name.OnSubmit(_ => Create()).At(56, 84, 590, 88),
            new Tool(Sign.Dice).Tip("register_any_name").OnClick(RollName).At(660, 84),
            _hint.At(56, 182, 700, 50),
            new Note("registration_world").At(800, 36, 400, 44),
            _world.OnClick(SelectWorld).At(800, 80, 450, 100),
            _create.OnClick(Create).At(1400, 64, 464, 120),
            new Note("register_save_later").Centered().At(1380, 192, 504, 44)).OnColumns(0, 12, top: Foot));
}
