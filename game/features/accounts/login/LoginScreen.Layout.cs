namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class LoginScreen
{
    private readonly Backdrop _scene = new() { Shade = 0.2f };
    private readonly Signboard _title = new(Sign.Hero);
    private readonly WoodButton _world = new();
    private readonly Field _name = new("register_name_hint") { MaxLength = 30 }, _password = new("login_password_hint") { Mode = InputMode.Password };
    private readonly Paragraph _hint = new();
    private readonly Image _passwordArea = new() { Enabled = false };
    private readonly MainButton _login = new("next_step_login");
    private readonly SmallButton _forgotten = new("wrong_password_forgotten");

    protected override Backdrop Background => _scene;
    protected override Field NameField => _name;
    protected override WoodButton WorldButton => _world;

    protected override Node BuildLayout() => new Stage(
        _scene,
        _title,
        new CloseButton().OnClick(OnCloseClicked),
        new Panel(
            new Note("registration_world").At(243, 70, 786, 44),
            _world.OnClick(SelectWorld).At(243, 118, 786, 100),
            new Note("registration_name").At(243, 256, 786, 44),
            _name.OnSubmit(_ => Submit()).At(243, 304, 786, 88),
            _hint.At(243, 410, 786, 96),
            _passwordArea.At(243, 520, 786, 136).With(
                new Note("login_password").At(0, 0, 786, 44),
                _password.OnChange(_ => UpdateUI()).OnSubmit(_ => Submit()).At(0, 48, 520, 88),
                _forgotten.OnClick(AdmitIt).At(540, 56, 246, 72)),
            _login.OnClick(LogIn).At(243, 700, 786, 124)).OnColumns(2, 8, top: 270, bottom: 1160));

    /// <summary>The form is narrower than its panel, so it only moves to the left.</summary>
    protected override void LayOutUpright(Node stage)
    {
        var panel = stage.GetBelow<Panel>()!;
        var aside = new System.Numerics.Vector2((Upright.Pane - panel.Rect.Width) / 2, 0);
        foreach (var part in panel.Node.Children.Where(Upright.IsPlaced)) part.Rect.Position += aside;
        panel.OnPage(250, 1140);
        _forgotten.At(540, 48, 246, 88);
    }
}
