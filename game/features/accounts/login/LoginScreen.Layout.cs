/*
 * Lays out the login screen as one panel with the world, the name, the password and the sign-on
 * methods from top to bottom. The base class works through the three properties below: it sets the
 * background, labels the world button and follows the name while it is written. Submitting the
 * name calls HotkeyActions, while submitting the password leads to the login button.
 */
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class LoginScreen
{
    // Room for "hero@world".
    private const int LongestName = 80;

    private readonly Backdrop _scene = new() { Shade = 0.2f };
    private readonly Signboard _title = new(Sign.Hero);
    private readonly WoodButton _world = new();
    private readonly Field _name = new("register_name_hint") { MaxLength = LongestName };
    private readonly Field _password = new("login_password_hint") { Mode = InputMode.Password };
    private readonly Paragraph _hint = new();
    /// <summary>
    /// _ssoButtons starts empty and sits under its heading in _ssoArea.
    /// </summary>
    private readonly Column _form = new(), _passwordArea = new(), _ssoArea = new(), _ssoButtons = new();
    private readonly MainButton _login = new("next_step_login");

    /// <summary>
    /// The base class uses these three at each opening. It calls RemoveAdded on the name's Changed
    /// and EndedEdit before adding its own handlers, so do not rely on others added there earlier.
    /// </summary>
    protected override Backdrop Background => _scene;
    protected override Field NameField => _name;
    protected override WoodButton WorldButton => _world;

    /// <summary>The panel hangs from its top, so the name stays in place while the form grows below it.</summary>
    protected override Node BuildLayout() => new Stage(
        _scene,
        _title,
        new ExitButton(),
        _form.With(new Panel().Holding(new Edges(80, 64, 80, 72), new Column(
            new Column(new Note("registration_world").High(44), _world.OnClick(OnWorldSelectClicked).High(100)).Apart(Gap.Sign),
            new Column(new Note("registration_name").High(44), _name.OnSubmit(_ => HotkeyActions()).High(88), _hint).Apart(Gap.Sign),
            _passwordArea.Apart(Gap.Sign).With(
                new Note("login_password").High(44),
                new Line(
                    _password.OnChange(_ => UpdateUI()).Submits(_login).High(88).Grows(),
                    new SmallButton("wrong_password_forgotten").OnClick(OnForgottenClicked).High(88))),
            _login.OnClick(OnLoginClicked).High(124),
            _ssoArea.With(new Heading("add_account_import_title").High(60), _ssoButtons)).Apart(Gap.Group))).OnColumns(3, 6, top: 240));

    /// <summary>
    /// On an upright display only the form is placed anew, starting 40 below the top of the grid.
    /// </summary>
    protected override void LayOutUpright(Node stage) => _form.OnPage(StageGrid.Top + 40, StageGrid.Bottom);
}
