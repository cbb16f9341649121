namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Adds a hero to this device by his name. A name that nobody has leads to a new hero.</summary>
public sealed partial class LoginScreen : ALoginScreen<LoginScreenProperties>
{
    private const double PauseSeconds = 1.5;

    private double? _lastLogin;

    public override ScreenType Type => ScreenType.Login;

    private bool IsGuest => Properties.LoginAsGuest;
    private bool IsStoredLocallyWithCurrentServer =>
        Properties.LocalPlayerData.Any(player => player.Name == NameInputText && player.Server == GameModel.Server.CurrentServerDomain);
    private string PasswordInputText => _password.Value.Trim();

    protected override void RegisterEvents()
    {
        base.RegisterEvents();
        EventBus.Instance?.WorldSetEvent += SetWorld;
    }

    protected override void UnregisterEvents()
    {
        EventBus.Instance?.WorldSetEvent -= SetWorld;
        base.UnregisterEvents();
    }

    public override void OnOpenScreen()
    {
        _title.Text.TextID = IsGuest ? "guest_login" : "add_account_title";
        _name.SetSilently("");
        _password.SetSilently("");
        base.OnOpenScreen();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        _name.Focus();
    }

    /// <summary>What was tried after the wrong one. Should its answer get lost, the player goes on from here.</summary>
    public void TakePassword(string name, string password)
    {
        if (name == NameInputText) _password.Value = password;
    }

    public override void OnRefocusScreen()
    {
        base.OnRefocusScreen();
        if (_passwordArea.Shown) _password.WriteAnew();
        else _name.Focus();
    }

    protected override void UpdateUI()
    {
        SetupSsoMethodButtons();
        SetSsoVisible(NameInputText.Length == 0 && !IsGuest && !ServerNotAvailable);
        (_hint.TextID, _hint.Role) = Judge();
        bool needsPassword = NameExists && !IsStoredLocallyWithCurrentServer;
        bool isNew = Answer == NameAnswer.Free && !IsGuest && !IsStoredLocallyWithCurrentServer;
        // Who has left the name before the world answered goes on with the password, or mends the name.
        bool goesOn = Answer != NameAnswer.None && !_passwordArea.Shown && !_name.IsEditing && ScreenManager.CurrentDialog == null;
        _passwordArea.Shown = needsPassword;
        _login.TextID = isNew ? "next_step_signup" : "next_step_login";
        _login.Interactable = isNew || needsPassword && PasswordInputText.Length > 0;
        if (!goesOn) return;
        var focus = GameLoop.Current.Focus;
        if (!isNew || !focus.IsOnControl) (needsPassword ? _password : _name).Focus();
        // The button was dark, so Tab has led past it and out of the screen.
        else if (focus.Selected?.Node.GetAbove<LoginScreen>() == null) focus.Select(_login);
    }

    private (string TextID, Role Role) Judge()
    {
        if (ServerNotAvailable) return ("error_server_not_available_text", Role.Bad);
        if (NameNotAvailable) return ("add_account_mode_hint_invalid", Role.Bad);
        if (NameInputText.Length == 0) return (IsGuest ? "add_account_mode_hint_guest" : EntryHint, Role.Quiet);
        if (IsStoredLocallyWithCurrentServer) return ("add_account_mode_hint_already_added", Role.Text);
        return Answer switch
        {
            NameAnswer.Taken => (IsGuest ? "add_account_mode_hint_guest_login" : "add_account_mode_hint_login", Role.Good),
            NameAnswer.Free => IsGuest ? ("add_account_mode_hint_guest_not_found", Role.Bad) : ("add_account_mode_hint_signup", Role.Good),
            _ => ("add_account_mode_hint_checking", Role.Quiet)
        };
    }

    protected override void HandleKeyInput()
    {
        if (IsConfirmed) HotkeyActions();
    }

    /// <summary>Return leads on to what is still missing.</summary>
    private void HotkeyActions()
    {
        if (NameInputText.Length == 0) _name.Focus();
        else if (_passwordArea.Node.ActiveSelf && PasswordInputText.Length == 0) _password.Focus();
        else if (_login.IsInteractable) OnLoginClicked();
        // The world has refused this name, or the player has it already.
        else if (Answer != NameAnswer.None || IsStoredLocallyWithCurrentServer) _name.Focus();
    }

    private void OnLoginClicked()
    {
        // A second quick Return after another password finds this form again.
        if (!_login.IsInteractable || GameModel.Server.IsLoggingIn) return;
        if (Clock.RealTime - _lastLogin < PauseSeconds)
        {
            Log.Warning("skipped quick multi login");
            return;
        }
        _lastLogin = Clock.RealTime;
        if (Answer == NameAnswer.Free) new OpenRegisterSelectClassAction { Randomize = true, SetNameTo = NameInputText }.Execute();
        else new LoginCommand(NameInputText, PasswordInputText, new OpenTownCommand()) { IsGuest = IsGuest }.Execute();
    }

    private static void OnForgottenClicked() => new ForgotPasswordCommand(player: null, showForgotDirectly: true).Execute();

    /// <summary>The server names the world of a hero, as "hero@world" where he was asked for that way.</summary>
    private void SetWorld(string world)
    {
        // Passwords are proved to it, so it must be one that the configuration knows.
        if (GameModel.Config?.GameWorldIDs.ContainsKey(world) != true) return;
        if (WorldSelectScreen.AllowWorldSelect && world != GameModel.Server.CurrentServerDomain) GameModel.Server.SetCurrentServerDomain(world);
        _name.Value = _name.Value.Split('@')[0];
        OnNameEditEnded();
    }
}

/// <param name="LoginAsGuest">Nothing is kept on this device.</param>
/// <param name="LocalPlayerData">The heroes who are known here.</param>
public sealed record LoginScreenProperties(bool LoginAsGuest,
    IReadOnlyList<VantorGames.HarnockAndZindle.PlayerPreferences.PlayerData> LocalPlayerData) : IScreenProperties;
