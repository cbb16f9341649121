/*
 * Asks the world to help a hero whose password is forgotten, using his name and the mail address
 * written here. OK checks that there is an address and sends the request; OnResponse closes the
 * dialog and shows the result.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Sends a way in to the mail address of a hero whose password nobody remembers.</summary>
public sealed partial class ForgotPasswordScreen : AHZScreen<PasswordScreenProperties>
{
    public override ScreenType Type => ScreenType.ForgotPasswordDialog;

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        _text.Text = LocaProvider.Localize("forgot_password_text", Properties.PlayerName);
        _mail.SetSilently("");
        _ok.Interactable = true;
    }

    public override void OnAfterOpenedScreen() => _mail.Focus();

    protected override void OnAskingChanged() => _ok.Interactable = !IsAsking;

    private void OnOkClicked()
    {
        string mail = _mail.Value.Trim();
        // Only an empty address is stopped here; its form is not checked.
        if (mail.Length == 0)
        {
            _mail.Complain("account_change_email_text");
            return;
        }
        Ask(new AccountPasswordForgetRequest(Properties.PlayerName, mail) { World = Properties.ServerDomain, ResponseAction = OnResponse });
    }

    private void OnResponse(Response response)
    {
        // A lost answer leaves the dialog open with the address in it, so the player can try
        // again.
        if (response.IsLost) return;
        // The message below reports the failure, and it blames the address whatever the cause.
        response.ErrorHandled = true;
        Close();
        string text = response.Success ? "password_recovery_success" : "password_recovery_error_mail_is_wrong";
        new OpenDialogAction($"{text}_title", $"{text}_text", PopupType.Automatic).Execute();
    }
}
