/*
 * Gives a guest's account a mail address and a password, or hands over to the sign-on methods.
 * Opening empties the fields, builds the tabs and starts on the mail. Each change runs
 * UpdateEmailButtonState, which colours the fields and switches the save button. Saving passes an
 * action to Ask, together with Close.
 */
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Gives a guest a mail and a password of his own.</summary>
public sealed partial class SaveAccountScreen : AHZScreen<NullScreenProperties>
{
    /// <summary>
    /// Counted after trimming: four characters are refused, five will do.
    /// </summary>
    private const int ShortestPassword = 5;

    public override ScreenType Type => ScreenType.SaveAccount;
    public override bool ComesBack => true;

    private string FreeValidationMushrooms => AccountGifts.GetMushrooms(GameModel.Server.IsPreLaunch).ToNumberString();
    private string Mail => _mail.Value.Trim();
    private string Password => _password.Value.Trim();

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        _text.Text = LocaProvider.Localize("save_account_info", FreeValidationMushrooms);
        _portrait.SetPlayer(GameModel.Players.Own, Type);
        foreach (var field in (Field[])[_mail, _mailAgain, _password, _passwordAgain]) field.SetSilently("");
        UpdateEmailButtonState();
        // The tabs must exist before OnMailClicked looks for the mail among them.
        SetupSsoMethodButtons();
        OnMailClicked();
    }

    /// <summary>
    /// Coming back empties all fields and returns to the mail tab.
    /// </summary>
    public override void OnRefocusScreen() => OnOpenScreen();

    protected override void OnAskingChanged() => UpdateEmailButtonState();

    public override void OnAfterOpenedScreen() => _password.Focus();

    protected override void HandleKeyInput()
    {
        // One key counts per call, and the arrows come before the confirmation.
        if (Keys.WentUp(Key.Left)) PreviousSSOMethod();
        else if (Keys.WentUp(Key.Right)) NextSSOMethod();
        else if (IsConfirmed) OnEnter();
    }

    private void OnEnter()
    {
        if (CurrentSsoMethod != null) OnSsoConnectClicked();
        else OnSetMailAndPasswordClicked();
    }

    private void UpdateEmailButtonState()
    {
        // A repetition counts only if the first entry is valid itself, so two equal but invalid
        // addresses leave both fields red.
        bool isMail = MailValidator.IsValidMail(Mail), isMailRepeated = isMail && _mailAgain.Value.Trim() == Mail,
            isPasswordRepeated = Password.Length > 0 && _passwordAgain.Value.Trim() == Password;
        _mail.Judge(isMail);
        _mailAgain.Judge(isMailRepeated);
        _passwordAgain.Judge(isPasswordRepeated);
        _quality.Show(Password);
        // The length is not checked here: "abcd" written twice lets the button work, and the click
        // then explains what is wrong.
        _save.Interactable = isMailRepeated && isPasswordRepeated && !IsAsking;
    }

    private void OnSetMailAndPasswordClicked()
    {
        // Enter calls this directly, without the button, so its state has to be asked here.
        if (!_save.IsInteractable) return;
        if (Password.Length < ShortestPassword)
        {
            _password.Complain("floating_error_password_too_short");
            return;
        }
        Ask(new SaveAccountWithMailAction(Mail, Password, Close));
    }
}
