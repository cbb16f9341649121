using VantorGames.HarnockAndZindle.Loca;
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <param name="Player">Who is to leave this device, and perhaps his world.</param>
/// <param name="AskForMailVerification">The world wants to know his address before it forgets him.</param>
/// <param name="PasswordWasWrong">The player has tried to delete him, and may try again.</param>
public sealed record RemoveLoginScreenProperties(PlayerData Player, bool AskForMailVerification = false, bool PasswordWasWrong = false)
    : IScreenProperties;

/// <summary>Removes a hero from this device, and from his world too when the player insists.</summary>
public sealed partial class RemoveLoginScreen : AHZScreen<RemoveLoginScreenProperties>
{
    private string _password = "";

    public override ScreenType Type => ScreenType.RemoveLoginDialog;

    private PlayerData Player => Properties.Player;
    private bool IsUnsavedAccount => Player.Unsaved;
    private bool WantsMail => Properties.AskForMailVerification;

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        string text = WantsMail ? "account_remove_email_needed" : "account_remove_confirmation";
        _title.Text.TextID = $"{text}_title";
        string world = WorldSelectLocaHelper.GetLocalizedWorldName(Player.Server);
        string words = Properties.PasswordWasWrong ? "account_remove_wrong_password_text" : $"{text}_text";
        _text.Text = LocaProvider.Localize(words, Player.Name, world.Length > 0 ? $" ({world})" : "");
        _portrait.Show(Player);
        // A world forgets by the name, and that may be another hero's by now.
        _everywhere.Shown = !WantsMail && Player.Equals(PlayerPrefHandling.FindPlayer(Player.Name, Player.Server));
        _everywhere.SetIsOnSilently(Properties.PasswordWasWrong);
        if (!WantsMail) _password = Player.Password;
        _input.SetSilently("");
        (_input.HintID, _input.Mode) = WantsMail ? ("email", InputMode.Mail) : ("confirm_password", InputMode.Password);
        OnTogglRemoveFromServer();
        OnAskingChanged();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        if (Properties.PasswordWasWrong) _input.Complain("error_wrong_pass_title");
    }

    protected override void OnAskingChanged() => _ok.Interactable = !IsAsking;

    /// <summary>A guest never had a password that he could know.</summary>
    private void OnTogglRemoveFromServer()
    {
        _input.Shown = WantsMail || _everywhere.IsOn && !IsUnsavedAccount;
        if (_input.Shown) _input.Focus();
    }

    private void OnOkClicked()
    {
        if (!_ok.IsInteractable) return;
        if (WantsMail) OnConfirmDeleteFromServer();
        else if (!_everywhere.IsOn)
        {
            Close();
            RemovePrefs(Player);
        }
        else AskOnceMore();
    }

    private void AskOnceMore()
    {
        // Who came from a provider has none, so the world decides.
        if (_input.Node.ActiveSelf) _password = _input.Value.Trim();
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "account_delete_from_world_confirmation_title", ContentTextID = "account_delete_from_world_confirmation_text",
            ForceShowCancelButton = true, Destroys = true, OKAction = OnConfirmDeleteFromServer
        }).Execute();
    }

    private void OnConfirmDeleteFromServer() => Ask(answer =>
    {
        var (asked, player) = (Properties, Player);
        string mail = WantsMail ? _input.Value.Trim()
            : IsUnsavedAccount ? PlayerPrefHandling.GetPlayerString(player.Name, player.Server, "tempmail") : "";
        EventBus.Instance?.OnIsLoading(true);
        new PasswordProof(player.Name, player.Server, _password, (proof, count) => new AccountDeleteRequest(player.Name, proof, count, mail),
            answer + (response => OnResponse(asked, mail, response))).Send();
    });

    /// <param name="asked">The dialog may show another hero by now.</param>
    private void OnResponse(RemoveLoginScreenProperties asked, string mail, Response response)
    {
        EventBus.Instance?.OnIsLoading(false);
        // The world may have forgotten him before, and nobody heard of it.
        if (response.Success || response.ErrorMessage == "player not found")
        {
            response.ErrorHandled = true;
            if (Properties == asked) Close();
            RemovePrefs(asked.Player);
        }
        else if (Properties == asked && response.ErrorMessage == PasswordProof.WrongPassword && !IsUnsavedAccount)
        {
            response.ErrorHandled = true;
            OpenAgain(new(asked.Player, PasswordWasWrong: true));
        }
        else if (Properties == asked && IsAboutMail(response, mail))
        {
            response.ErrorHandled = true;
            if (asked.AskForMailVerification && ScreenManager.CurrentDialog == this)
                _input.Complain("password_recovery_error_mail_is_wrong_title");
            else OpenAgain(new(asked.Player, AskForMailVerification: true));
        }
    }

    /// <summary>The confirmation has taken this dialog's place.</summary>
    private static void OpenAgain(RemoveLoginScreenProperties question) =>
        new OpenDialogAction<RemoveLoginScreenProperties>(ScreenType.RemoveLoginDialog, question, PopupType.Automatic).Execute();

    /// <summary>A world that refuses without having been told an address wants one, unless it is the password that it dislikes.</summary>
    private static bool IsAboutMail(Response refusal, string mail) =>
        refusal.ErrorMessage == "mail is wrong" || mail.Length == 0 && !refusal.IsLost && refusal.ErrorMessage != PasswordProof.WrongPassword;

    private void RemovePrefs(PlayerData player)
    {
        bool isPlaying = GameModel.Server.IsConnected && GameModel.Players.Own.ID == player.PlayerID
            && GameModel.Server.CurrentServerDomain == player.Server;
        new DeleteCharacterFromPlayersPrefsCommand(player.PlayerID, player.Server).Execute();
        if (DeviceInfo.IsWebGL) VantorStorage.RemoveAccount(player.PlayerID, player.Server);
        LoginCommand.UpdateVantorStorage();
        if (isPlaying) new LogoutCommand("accountDelete").Execute();
        if (isPlaying || ScreenManager.IsOpen(ScreenType.PlayerSelect))
            new OpenPlayerSelectAction(openAsDialog: false, userTriggered: true).Execute();
    }
}
