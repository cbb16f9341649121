namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class SaveAccountScreen
{
    private readonly Paragraph _text = new();
    private readonly Field _mail = new("mail_hint") { Mode = InputMode.Mail }, _mailAgain = new("mail_again_hint") { Mode = InputMode.Mail };
    private readonly Field _password = new("login_password_hint") { Mode = InputMode.Password };
    private readonly Field _passwordAgain = new("password_again_hint") { Mode = InputMode.Password };
    private readonly PasswordQuality _quality = new();
    private readonly MainButton _save = new("save_account_ok", Sign.Save);

    protected override Node BuildLayout() => Dialog.Middle("save_account_title",
        [
            _text,
            new Columns(
                new Section("email", Checked(_mail), Checked(_mailAgain)),
                new Section("confirm_password", Checked(_password), Checked(_passwordAgain), _quality.High(40))) { Narrowest = 420 }
        ],
        new WoodButton("save_account_later").OnClick(OnCloseClicked), _save.OnClick(Save)).About(new Showcase(Sign.Save));

    private Field Checked(Field field) => field.OnChange(_ => Check()).OnSubmit(_ => Save());
}
