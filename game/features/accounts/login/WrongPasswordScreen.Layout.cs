namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class WrongPasswordScreen
{
    private readonly Paragraph _text = new("", 34);
    private readonly Field _password = new("login_password_hint") { Mode = InputMode.Password };

    protected override Node BuildLayout() => Dialog.Small(new Parchment(
        new Ribbon("error_wrong_pass_title").At(154, -44, 640, 104),
        new Tool(Sign.Close).OnClick(OnCloseClicked).At(874, -30),
        _text.Centered().At(84, 104, 780, 110),
        _password.OnSubmit(_ => LogIn()).At(144, 234, 660, 88),
        new WoodButton("wrong_password_forgotten").OnClick(AdmitIt).At(74, 396, 390, 100),
        new MainButton("next_step_login").OnClick(LogIn).At(494, 384, 380, 120)));
}
