/*
 * Builds a small dialog with one mail field; submitting the field leads to the same button as a
 * click.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class ForgotPasswordScreen
{
    private readonly Paragraph _text = new();
    private readonly Field _mail = new("mail_hint") { Mode = InputMode.Mail };
    private readonly MainButton _ok = new("forgot_password_ok");

    protected override Node BuildLayout() => Dialog.Small("forgot_password_title",
        [_text, _mail.Submits(_ok)],
        new WoodButton("cancel").OnClick(OnCloseClicked), _ok.OnClick(OnOkClicked)).About(Sign.Key);
}
