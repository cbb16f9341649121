namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class ForgotPasswordScreen
{
    private readonly Paragraph _text = new("", 34);
    private readonly Field _mail = new("mail_hint") { Mode = InputMode.Mail };
    private readonly MainButton _ok = new("forgot_password_ok");

    protected override Node BuildLayout() => Dialog.Small(new Parchment(
        new Ribbon("forgot_password_title").At(154, -44, 640, 104),
        new Tool(Sign.Close).OnClick(OnCloseClicked).At(874, -30),
        _text.Centered().At(84, 104, 780, 110),
        _mail.OnSubmit(_ => Ask()).At(144, 234, 660, 88),
        new WoodButton("cancel").OnClick(OnCloseClicked).At(74, 396, 390, 100),
        _ok.OnClick(Ask).At(494, 384, 380, 120)));
}
