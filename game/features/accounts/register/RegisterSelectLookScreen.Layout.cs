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
    private readonly Signboard _sign = new(Sign.Brush, "reg_look");
    private readonly Note _nameTitle = new("registration_name"), _worldTitle = new("registration_world"), _saveLater = new("register_save_later");
    private readonly Tool _anyName = new(Sign.Dice);
    private readonly Panel _face = new(), _folk = new();
    private readonly Board _foot = new();

    public RegisterSelectLookScreen() => _edit = new PortraitEditComponent(_portrait);

    protected override Backdrop Background => _scene;
    protected override Field NameField => _name;
    protected override WoodButton WorldButton => _world;

    protected override Node BuildLayout() => new Stage(
        _scene,
        _sign,
        _face.With(_edit.At(50, 60), _calling.Centered().At(90, 774, 930, 90)).OnColumns(0, 7, top: 168, bottom: 1076),
        _folk.With(_races.At(50, 58)).OnColumns(7, 5, top: 168, bottom: 1076),
        _foot.With(
            _nameTitle.At(56, 36, 560, 44),
            _name.OnSubmit(_ => Create()).At(56, 84, 590, 88),
            _anyName.Tip("register_any_name").OnClick(RollName).At(660, 84),
            _hint.At(56, 182, 700, 50),
            _worldTitle.At(800, 36, 450, 44),
            _world.OnClick(OnWorldSelectClicked).At(800, 80, 450, 100),
            _create.OnClick(OnContinueClicked).At(1400, 64, 464, 120),
            _saveLater.Centered().At(1380, 192, 504, 44)).OnColumns(0, 12, top: Foot));
}
