/*
 * Takes another password after a failed login and tries again with the name, world and guest flag
 * from its properties. OK hands the password to the login form, closes the dialog and starts the
 * login; the other button leads to the forgotten password instead.
 */
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Tells that the password was wrong. The player may try another, or admit to having forgotten it.</summary>
public sealed partial class WrongPasswordScreen : AHZScreen<PasswordScreenProperties>
{
    public override ScreenType Type => ScreenType.WrongPasswordDialog;

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        _text.Text = LocaProvider.Localize("wrong_password_text", Properties.PlayerName);
        _password.SetSilently("");
    }

    public override void OnAfterOpenedScreen() => _password.Focus();

    protected override void HandleKeyInput()
    {
        if (IsConfirmed) OnOkClicked();
    }

    private void OnOkClicked()
    {
        string password = _password.Value.Trim();
        // The password is trimmed first, so one of blanks only counts as missing and the dialog
        // stays open.
        if (password.Length == 0)
        {
            _password.Complain("account_change_password_text");
            return;
        }
        // The form takes the password only if it still holds the same name.
        if (ScreenManager.CurrentScreen is LoginScreen form) form.TakePassword(Properties.PlayerName, password);
        OnCloseClicked();
        // The login must go to the world where the first try failed, even if another has been
        // chosen since.
        if (GameModel.Server.CurrentServerDomain != Properties.ServerDomain) GameModel.Server.SetCurrentServerDomain(Properties.ServerDomain);
        new LoginCommand(Properties.PlayerName, password, new OpenTownCommand()) { IsGuest = Properties.IsGuest }.Execute();
    }

    private void OnForgotPasswordClicked()
    {
        var player = new PlayerData { Name = Properties.PlayerName, Server = Properties.ServerDomain };
        OnCloseClicked();
        new ForgotPasswordCommand(player, showForgotDirectly: true).Execute();
    }
}
