/*
 * Builds the small dialog; submitting the field and clicking the main button both end in
 * OnOkClicked, so both pass the same check for an empty password.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class WrongPasswordScreen
{
    private readonly Paragraph _text = new();
    private readonly Field _password = new("login_password_hint") { Mode = InputMode.Password };

    protected override Node BuildLayout() => Dialog.Small("error_wrong_pass_title",
        [_text, _password.OnSubmit(_ => OnOkClicked())],
        new WoodButton("wrong_password_forgotten").OnClick(OnForgotPasswordClicked),
        new MainButton("next_step_login").OnClick(OnOkClicked)).About(Sign.Guard);
}
