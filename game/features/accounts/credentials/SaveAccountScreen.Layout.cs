namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class SaveAccountScreen
{
    private readonly Paragraph _text = new();
    private readonly Field _mail = new("mail_hint") { Mode = InputMode.Mail }, _mailAgain = new("mail_again_hint") { Mode = InputMode.Mail };
    private readonly Field _password = new("login_password_hint") { Mode = InputMode.Password };
    private readonly Field _passwordAgain = new("password_again_hint") { Mode = InputMode.Password };
    private readonly PasswordQuality _quality = new();
    private readonly MainButton _save = new("save_account_ok", Sign.Save);

    protected override Node BuildLayout() => Dialog.Middle(new Parchment(
        new Ribbon("save_account_title").At(205, -44, 700, 104),
        new Tool(Sign.Close).OnClick(OnCloseClicked).At(1036, -30),
        _text.Centered().At(104, 96, 902, 100),
        new Note("email").At(70, 216, 470, 44), Fill(_mail).At(70, 262, 470, 88), Fill(_mailAgain).At(70, 364, 470, 88),
        new Note("confirm_password").At(570, 216, 470, 44), Fill(_password).At(570, 262, 470, 88), Fill(_passwordAgain).At(570, 364, 470, 88),
        _quality.At(570, 466, 470, 44),
        new WoodButton("save_account_later").OnClick(OnCloseClicked).At(84, 566, 390, 100),
        _save.OnClick(Save).At(600, 554, 426, 120)));

    private Field Fill(Field field) => field.OnChange(_ => Check()).OnSubmit(_ => Save());
}
