/*
 * Runs one dialog in three modes, for a new mail address, a new password, or both for an account.
 * OnOpenScreen gives the fields their meaning by mode, and each change then runs
 * OnInputValueChanged, which decides whether OK can be pressed. OK passes SendRequest to Ask, and
 * SendRequest picks the request for the mode. The function made by OnEnd settles the stored
 * password and tells the player the result.
 */
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Changes the mail address or the password of an account, or gives it both.</summary>
public sealed partial class ChangeAccountScreen : AHZScreen<ChangeAccountScreenProperties>
{
    public override ScreenType Type => ScreenType.ChangeAccount;
    public override bool ComesBack => true;

    /// <summary>A confirmed address has to be known to be changed.</summary>
    private bool IsMailConfirmed => GameModel.Server.EmailValid == EmailValidationState.Validated;
    /// <summary>
    /// What the three values mean depends on the mode: First is the old address, the new address or
    /// the old password. Blanks at the ends are cut off passwords too, so they are neither compared
    /// nor sent.
    /// </summary>
    private string First => _fields[0].Value.Trim();
    private string Second => _fields[1].Value.Trim();
    private string Third => _fields[2].Value.Trim();

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        (_title.Text.TextID, _text.TextID, _picture.Sign) = Properties.Mode switch
        {
            ChangeAccountMode.ChangeMail => ("change_email", "change_email_info", Sign.Mail),
            ChangeAccountMode.ChangePassword => ("change_password", "change_password_info", Sign.Key),
            _ => ("set_mail_and_password", "set_mail_and_password_info", Sign.Key)
        };
        (string TextID, InputMode Mode)[] fields = Properties.Mode switch
        {
            ChangeAccountMode.ChangeMail when IsMailConfirmed =>
                [("old_email", InputMode.Mail), ("new_email", InputMode.Mail), ("confirm_password", InputMode.Password)],
            ChangeAccountMode.ChangeMail =>
                [("new_email", InputMode.Mail), ("repeat_email", InputMode.Mail), ("confirm_password", InputMode.Password)],
            ChangeAccountMode.ChangePassword =>
                [("old_password", InputMode.Password), ("new_password", InputMode.Password), ("repeat_password", InputMode.Password)],
            _ => [("email", InputMode.Mail), ("new_password", InputMode.Password), ("repeat_password", InputMode.Password)]
        };
        // Each mode lists three entries, one per field, in the order in which First, Second and
        // Third are read later.
        for (int i = 0; i < fields.Length; i++)
        {
            _sections[i].Heading.TextID = fields[i].TextID;
            _fields[i].Mode = fields[i].Mode;
            _fields[i].HintID = fields[i].Mode == InputMode.Mail ? "mail_hint" : "login_password_hint";
            _fields[i].SetSilently("");
        }
        // Judges the emptied form once, so OK starts switched off.
        OnInputValueChanged();
    }

    /// <summary>
    /// Coming back starts the form anew, and what was written is gone.
    /// </summary>
    public override void OnRefocusScreen() => OnOpenScreen();

    public override void OnAfterOpenedScreen() => _fields[0].Focus();

    private void OnInputValueChanged()
    {
        // The first value is the index of the field that shows the verdict. With "abc" as the new
        // password and "abd" as its repetition, field 2 turns red. A confirmed address is not
        // repeated, so there the new address in field 1 is judged by its form alone.
        var (judged, isGood) = Properties.Mode switch
        {
            ChangeAccountMode.ChangeMail when IsMailConfirmed => (1, MailValidator.IsValidMail(Second) && First.Length > 0),
            ChangeAccountMode.ChangeMail => (1, MailValidator.IsValidMail(First) && First == Second),
            _ => (2, Second.Length > 0 && Second == Third)
        };
        _fields[judged].Judge(isGood);
        // Second is a password except when only the mail is changed.
        _quality.Shown = Properties.Mode != ChangeAccountMode.ChangeMail;
        _quality.Show(Second);
        // Covers the fields that isGood left out: the old password, the confirming password, or
        // the address that goes with a first password.
        bool hasRest = Properties.Mode == ChangeAccountMode.SetMailAndPassword
            ? MailValidator.IsValidMail(First)
            : First.Length > 0 && Third.Length > 0;
        _ok.Interactable = isGood && hasRest && !IsAsking;
    }

    /// <summary>
    /// IsAsking is part of the check, so OK has to be worked out again when it changes.
    /// </summary>
    protected override void OnAskingChanged() => OnInputValueChanged();

    private void OnOkClicked()
    {
        // Checked again here, so that an incomplete form or a running request sends nothing.
        if (_ok.IsInteractable) Ask(SendRequest);
    }

    private void SendRequest(Action<Response> answer)
    {
        var (name, world) = (Properties.PlayerName, Properties.Server);
        // Copied now, because the functions below run later, when the fields may hold something
        // else. Each mode uses the copy that fits its second field.
        string mail = Second, password = Second;
        switch (Properties.Mode)
        {
            case ChangeAccountMode.ChangeMail:
                // Without a confirmed address, First is the new address itself, so the old one is
                // sent empty.
                string oldMail = IsMailConfirmed ? First : "";
                // The password in Third is what gets proved. Joined functions run in order: answer
                // first, then that of OnEnd. The empty password tells OnEnd that there is none to
                // settle.
                new PasswordProof(name, world, Third, (proof, count) => new AccountMailChangeRequest(oldMail, mail, name, proof, count),
                    answer + OnEnd("account_email_change_success", "", mail)).Send();
                break;
            case ChangeAccountMode.ChangePassword:
                // The old password is proved, while the new one travels as a hash.
                var change = new PasswordProof(name, world, First,
                    (proof, count) => new AccountPasswordChangeRequest(name, proof, count, RequestHelper.HashPasswordSaltOnly(password, world)),
                    answer + OnEnd("account_password_change_success", password));
                // The choice is noted before sending, so it is still known if the answer gets
                // lost; OnEnd settles it once an answer arrives.
                PlayerPrefHandling.ChoosePassword(name, world, password);
                GameModel.Server.ChosenPasswords.Add(password);
                change.Send();
                break;
            default:
                PlayerPrefHandling.ChoosePassword(name, world, password);
                SetMailAndPassword(First, password, answer + OnEnd("account_add_email_and_password_success", password));
                break;
        }
    }

    /// <summary>
    /// Sends itself again while the answer says that the count is too low, at most MostCorrections
    /// times after the first try. Only the last answer reaches onEnd, so the caller hears one
    /// result.
    /// </summary>
    private static void SetMailAndPassword(string mail, string password, Action<Response> onEnd, int resends = 0) =>
        new PlayerSetPasswordSSORequest(mail, RequestHelper.HashPasswordSaltOnly(password))
        {
            ResponseAction = response =>
            {
                if (PasswordProof.IsCountTooLow(response) && resends < PasswordProof.MostCorrections)
                {
                    response.ErrorHandled = true;
                    SetMailAndPassword(mail, password, onEnd, resends + 1);
                }
                else onEnd(response);
            }
        }.Execute();

    /// <summary>The new password is stored, and the player is told, also when he has closed the dialog meanwhile.</summary>
    private Action<Response> OnEnd(string text, string newPassword, params string[] values)
    {
        // Remembers whose dialog this was, since Properties may have changed when the answer
        // comes.
        var account = Properties;
        return response =>
        {
            // After a lost answer nobody knows whether the new password holds, so the noted choice
            // stays open. A refusal settles it with null.
            if (newPassword.Length > 0 && !response.IsLost)
            {
                PlayerPrefHandling.SettlePassword(account.PlayerName, account.Server, response.Success ? newPassword : null);
                LoginCommand.UpdateVantorStorage();
            }
            if (!response.Success) return;
            // Closes the dialog only if it still belongs to the same account; the message below
            // appears either way.
            if (Properties == account) Close();
            DialogScreen.Open($"{text}_title", $"{text}_text", PopupType.Automatic, contentTextValues: values);
        };
    }
}
