namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Gives a guest a mail and a password of his own, so that he can come back on any device.</summary>
public sealed partial class SaveAccountScreen : AHZScreen<NullScreenProperties>
{
    private const int ShortestPassword = 5;

    public override ScreenType Type => ScreenType.SaveAccount;

    private string Mail => _mail.Value.Trim();
    private string Password => _password.Value.Trim();

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        _text.Text = LocaProvider.Localize("save_account_info", GameModel.Server.IsPreLaunch ? "25" : "10");
        foreach (var field in (Field[])[_mail, _mailAgain, _password, _passwordAgain]) field.SetSilently("");
        Check();
    }

    protected override void OnAskingChanged() => Check();

    public override void OnAfterOpenedScreen() => _mail.Focus();

    protected override void HandleKeyInput()
    {
        if (IsConfirmed) Save();
    }

    private void Check()
    {
        bool isMail = MailValidator.IsValidMail(Mail), isMailRepeated = isMail && _mailAgain.Value.Trim() == Mail,
            isPasswordRepeated = Password.Length > 0 && _passwordAgain.Value.Trim() == Password;
        _mail.Judge(isMail);
        _mailAgain.Judge(isMailRepeated);
        _passwordAgain.Judge(isPasswordRepeated);
        _quality.Show(Password);
        _save.Interactable = isMailRepeated && isPasswordRepeated && !IsAsking;
    }

    private void Save()
    {
        if (!_save.IsInteractable) return;
        if (Password.Length < ShortestPassword)
        {
            _password.Complain("floating_error_password_too_short");
            return;
        }
        Ask(new SaveAccountWithMailAction(Mail, Password, Close));
    }
}
