using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.UIActions;

public enum OptionScreenTab { Settings = 0, HelpSupport = 1 }

public sealed record OptionScreenProperties(OptionScreenTab Tab) : IScreenProperties;

public sealed class OpenOptionsCommand(OptionScreenTab tab)
    : OpenScreenAction<OptionScreenProperties>(ScreenType.Options, new OptionScreenProperties(tab));

/// <summary>Gives a guest a mail and a password of his own.</summary>
public sealed class OpenSaveAccountCommand(PopupType popupType)
    : OpenDialogAction<NullScreenProperties>(ScreenType.SaveAccount, NullScreenProperties.Properties, popupType);

public enum ChangeAccountMode { ChangeMail = 0, ChangePassword = 1, SetMailAndPassword = 2 }

/// <param name="Server">The domain of the world that the account belongs to.</param>
public sealed record ChangeAccountScreenProperties(string Server, string PlayerName, ChangeAccountMode Mode) : IScreenProperties;

public sealed class ChangeAccountCommand(ChangeAccountScreenProperties properties)
    : OpenDialogAction<ChangeAccountScreenProperties>(ScreenType.ChangeAccount, properties);

/// <summary>Helps who cannot remember. A name that is written on the screen counts before the stored one; without any there is no help.</summary>
/// <param name="showForgotDirectly">Otherwise he may try another password first.</param>
public sealed class ForgotPasswordCommand(PlayerData? player, bool showForgotDirectly) : AUIAction
{
    private const int PasswordLength = 10;

    private string _name = "", _domain = "";

    protected override void DoExecute()
    {
        if (player != null) Log.Info($"player is not null, name: {player.Name}");
        var field = ScreenManager.CurrentScreen?.Node.Parent?.GetAllBelow<TextInput>()
            .Find(static input => input.Node.Name.Contains("name", StringComparison.OrdinalIgnoreCase));
        _name = field?.Value.Trim() ?? player?.Name ?? "";
        _domain = player is { Server.Length: > 0 } ? player.Server : GameModel.Server.CurrentServerDomain;
        if (_name.Length == 0) return;
        var properties = new PasswordScreenProperties(_name, _domain, IsGuest: false);
        if (!showForgotDirectly) OpenDialog(ScreenType.WrongPasswordDialog, properties);
        else if (GameModel.Server.HomeWorld is { } home && home.Domain == _domain) OfferWayIn(home);
        else OpenDialog(ScreenType.ForgotPasswordDialog, properties);
    }

    /// <summary>The world on this computer sends no letters. It lets in whoever sits at the computer.</summary>
    private void OfferWayIn(IHomeWorld home) => new OpenDialogAction(new DialogScreenProperties
    {
        TitelTextID = "forgot_password_title", ContentTextID = "forgot_password_home_text", ContentTextValues = [_name],
        OkTextID = "forgot_password_home_ok", ForceShowCancelButton = true, OKAction = () => LetIn(home),
    }).Execute();

    /// <summary>He gets a made-up password, like a new hero, and is asked for one of his own.</summary>
    private void LetIn(IHomeWorld home)
    {
        string password = PasswordTools.GeneratePassword(PasswordLength);
        if (home.ResetPassword(_name, password) is not { } mail)
        {
            Say("forgot_password_title", "forgot_password_home_stranger", PopupType.Automatic);
            return;
        }
        if (GameModel.Server.IsConnected && GameModel.Players.Own.ID != 0)
        {
            new LogoutCommand("forgotPassword").Execute();
            new OpenPlayerSelectAction(openAsDialog: false, userTriggered: true).Execute();
        }
        GameModel.Server.SetCurrentServerDomain(_domain);
        new LoginCommand(_name, password, new OpenTownCommand())
        {
            Email = mail, SetUnsavedFlag = true, ConnectMode = SsoConnectMode.ShowSaveAccountDialog,
        }.Execute();
    }
}

/// <summary>Opens the choice of characters over the game, and closes it again.</summary>
public sealed class TogglePlayerSelectCommand : AUIAction
{
    protected override void DoExecute()
    {
        if (IsOpen(ScreenType.PlayerSelect)) return;
        if (ScreenManager.CurrentDialogType == ScreenType.PlayerSelect) ScreenManager.CurrentDialog!.Close();
        else new OpenPlayerSelectAction(openAsDialog: true, userTriggered: true).Execute();
    }
}

/// <summary>Asks whether the mail that confirms an address shall come once more.</summary>
public sealed class ResendValidationMailCommand() : OpenDialogAction(new DialogScreenProperties
{
    TitelTextID = "validation_resend_popup_title", ContentTextID = "validation_resend_popup_text", OkTextID = "resend", ForceShowCancelButton = true,
    OKAction = Send
})
{
    private static void Send() => new AccountValidationAgainRequest
    {
        ResponseAction = response =>
        {
            if (response.Success) Say("validation_resent_popup_title", "validation_resent_popup_text", PopupType.Automatic);
        }
    }.Execute();
}

/// <summary>Gives the account of a guest a mail and a password.</summary>
public sealed class SaveAccountWithMailAction(string newMail, string newPassword, Action? onSuccessAction = null) : AUIAction
{
    protected override void DoExecute()
    {
        HZAnalyticsHelper.MailAttempt(GameModel);
        var (name, world) = (GameModel.Players.Own.Name, GameModel.Server.CurrentServerDomain);
        PlayerPrefHandling.ChoosePassword(name, world, newPassword);
        new AccountSaveRequest(newMail, RequestHelper.HashPasswordSaltOnly(newPassword))
        {
            ResponseAction = response =>
            {
                if (!response.IsLost) PlayerPrefHandling.SettlePassword(name, world, response.Success ? newPassword : null);
                OnResponse(response);
            }
        }.Execute();
    }

    private void OnResponse(Response response)
    {
        if (!response.Success)
        {
            Log.Warning($"AccountSave failed: {response.ErrorMessage}");
            HZAnalyticsHelper.MailError(GameModel);
            return;
        }
        HZAnalyticsHelper.MailSuccess(GameModel);
        LoginCommand.UpdateVantorStorage();
        onSuccessAction?.Invoke();
        string text = GameModel.Server.EmailValid == EmailValidationState.Validated ? "account_auto_validation_success" : "account_email_set_success";
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = $"{text}_title", ContentTextID = $"{text}_text", ContentTextValues = [newMail],
        }, PopupType.Automatic).Execute();
    }
}

/// <summary>Tells the server which language the player speaks, when it thinks otherwise.</summary>
public sealed class SyncClientLanguageCommand : AUIAction
{
    protected override void DoExecute()
    {
        string language = GameModel.Settings.Language;
        if (GameModel.Server.SessionID.Length > 0 && language.Length >= 2 && !IsSame(language, GameModel.Server.LanguageSet))
            new AccountSetLanguageRequest(BetaHelper.IsBeta ? "en" : language).Execute();
    }

    /// <summary>"pt_br" is "pt-br", and "de" is any kind of German.</summary>
    private static bool IsSame(string own, string other) =>
        other.Length >= 2 && own[..2] == other[..2] && (own.Length == 2 || own.Length >= 5 && other.Length >= 5 && own[3..5] == other[3..5]);
}

/// <summary>Whose password was wrong.</summary>
public sealed record PasswordScreenProperties(string PlayerName, string ServerDomain, bool IsGuest) : IScreenProperties;
