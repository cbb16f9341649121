using VantorGames.HarnockAndZindle.Loca;
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <param name="Player">Who is to leave this device, and perhaps his world.</param>
/// <param name="AskForMailVerification">The world wants to know his address before it forgets him.</param>
public sealed record RemoveLoginScreenProperties(PlayerData Player, bool AskForMailVerification = false) : IScreenProperties;

/// <summary>Removes a hero from this device, and from his world too when the player insists.</summary>
public sealed partial class RemoveLoginScreen : AHZScreen<RemoveLoginScreenProperties>
{
    private string _password = "";

    public override ScreenType Type => ScreenType.RemoveLoginDialog;

    private PlayerData Player => Properties.Player;
    private bool WantsMail => Properties.AskForMailVerification;

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        string text = WantsMail ? "account_remove_email_needed" : "account_remove_confirmation";
        _title.Text.TextID = $"{text}_title";
        string world = WorldSelectLocaHelper.GetLocalizedWorldName(Player.Server);
        _text.Text = LocaProvider.Localize($"{text}_text", Player.Name, world.Length > 0 ? $" ({world})" : "");
        _everywhere.Shown = !WantsMail;
        _everywhere.SetSilently(false);
        if (!WantsMail) _password = Player.Password;
        _input.SetSilently("");
        (_input.HintID, _input.Mode) = WantsMail ? ("email", InputMode.Mail) : ("confirm_password", InputMode.Password);
        ShowInput();
        _ok.Interactable = true;
    }

    /// <summary>A guest never had a password that he could know.</summary>
    private void ShowInput() => _input.Shown = WantsMail || _everywhere.IsOn && !Player.Unsaved;

    private void Confirm()
    {
        if (!_ok.IsInteractable) return;
        if (WantsMail) DeleteFromWorld();
        else if (!_everywhere.IsOn)
        {
            Close();
            Forget();
        }
        else AskOnceMore();
    }

    private void AskOnceMore()
    {
        if (_input.Node.ActiveSelf)
        {
            _password = _input.Value.Trim();
            if (_password.Length == 0)
            {
                _input.Complain("account_change_password_text");
                return;
            }
        }
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "account_delete_from_world_confirmation_title", ContentTextID = "account_delete_from_world_confirmation_text",
            ForceShowCancelButton = true, Destroys = true, OKAction = DeleteFromWorld
        }).Execute();
    }

    private void DeleteFromWorld()
    {
        string mail = WantsMail ? _input.Value.Trim() : Player.Unsaved ? PlayerPrefHandling.GetTempMail(Player) : "";
        _ok.Interactable = false;
        EventBus.Instance?.OnIsLoading(true);
        new PasswordProof(Player.Name, Player.Server, _password,
            (proof, count) => new AccountDeleteRequest(Player.Name, proof, count, mail), OnResponse).Send();
    }

    private void OnResponse(Response response)
    {
        EventBus.Instance?.OnIsLoading(false);
        _ok.Interactable = true;
        if (response.Success)
        {
            Close();
            Forget();
        }
        else if (response.ErrorMessage == "mail is wrong")
        {
            response.ErrorHandled = true;
            var question = Properties with { AskForMailVerification = true };
            new OpenDialogAction<RemoveLoginScreenProperties>(ScreenType.RemoveLoginDialog, question, PopupType.Automatic).Execute();
        }
    }

    private void Forget()
    {
        bool isPlaying = GameModel.Server.IsConnected && GameModel.Players.Own.ID == Player.PlayerID
            && GameModel.Server.CurrentServerDomain == Player.Server;
        new DeleteCharacterFromPlayersPrefsCommand(Player.PlayerID, Player.Server).Execute();
        if (isPlaying) new LogoutCommand("accountDelete").Execute();
        if (isPlaying || ScreenManager.IsOpen(ScreenType.PlayerSelect))
            new OpenPlayerSelectAction(openAsDialog: false, userTriggered: true).Execute();
    }
}
