namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Adds a hero to this device by his name. A name that nobody has leads to a new hero.</summary>
public sealed partial class LoginScreen : ALoginScreen<LoginScreenProperties>
{
    private const double PauseSeconds = 1.5;

    private double? _lastLogin;

    public override ScreenType Type => ScreenType.Login;

    private bool IsGuest => Properties.LoginAsGuest;
    private bool IsStored =>
        Properties.LocalPlayerData.Any(player => player.Name == WrittenName && player.Server == GameModel.Server.CurrentServerDomain);
    private string WrittenPassword => _password.Value.Trim();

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

    public override void OnRefocusScreen()
    {
        base.OnRefocusScreen();
        _name.Focus();
    }

    protected override void UpdateUI()
    {
        string fault = NameRules.FindFault(WrittenName);
        var (hint, role) = fault.Length > 0 ? ("", Role.Bad) : Judge();
        bool needsPassword = fault.Length == 0 && Answer == NameAnswer.Taken && !IsStored;
        _hint.TextID = hint;
        if (hint.Length == 0) _hint.Text = fault;
        _hint.Role = role;
        _passwordArea.Shown = needsPassword;
        bool isNew = fault.Length == 0 && Answer == NameAnswer.Free && !IsGuest && !IsStored;
        _login.TextID = isNew ? "next_step_signup" : "next_step_login";
        _login.Interactable = isNew || needsPassword && WrittenPassword.Length > 0;
    }

    private (string TextID, Role Role) Judge()
    {
        if (WrittenName.Length == 0) return (IsGuest ? "add_account_mode_hint_guest" : "add_account_mode_hint_enter_name", Role.Quiet);
        if (IsStored) return ("add_account_mode_hint_already_added", Role.Text);
        return Answer switch
        {
            NameAnswer.WorldClosed => ("error_server_not_available_text", Role.Bad),
            NameAnswer.Refused => ("add_account_mode_hint_invalid", Role.Bad),
            NameAnswer.Taken => (IsGuest ? "add_account_mode_hint_guest_login" : "add_account_mode_hint_login", Role.Good),
            NameAnswer.Free => IsGuest ? ("add_account_mode_hint_guest_not_found", Role.Bad) : ("add_account_mode_hint_signup", Role.Good),
            _ => ("add_account_mode_hint_checking", Role.Quiet)
        };
    }

    /// <summary>Return leads on to what is still missing.</summary>
    private void Submit()
    {
        if (WrittenName.Length == 0) _name.Focus();
        else if (_passwordArea.Node.ActiveSelf && WrittenPassword.Length == 0) _password.Focus();
        else LogIn();
    }

    private void LogIn()
    {
        if (!_login.IsInteractable) return;
        if (Clock.RealTime - _lastLogin < PauseSeconds)
        {
            Log.Warning("skipped quick multi login");
            return;
        }
        _lastLogin = Clock.RealTime;
        if (Answer == NameAnswer.Free) new OpenRegisterSelectClassAction { Randomize = true, SetNameTo = WrittenName }.Execute();
        else new LoginCommand(WrittenName, WrittenPassword, new OpenTownCommand()) { IsGuest = IsGuest }.Execute();
    }

    private void AdmitIt() => new ForgotPasswordCommand(WrittenName, GameModel.Server.CurrentServerDomain).Execute();

    /// <summary>The server names the world of a hero, as "hero@world" where he was asked for that way.</summary>
    private void SetWorld(string world)
    {
        if (!WorldSelection.IsWorld(GameModel, world)) return;
        if (WorldSelection.IsAllowed(GameModel) && world != GameModel.Server.CurrentServerDomain) GameModel.Server.SetCurrentServerDomain(world);
        _name.Value = _name.Value.Split('@')[0];
    }
}

/// <param name="LoginAsGuest">Nothing is kept on this device.</param>
/// <param name="LocalPlayerData">The heroes who are known here.</param>
public sealed record LoginScreenProperties(bool LoginAsGuest,
    IReadOnlyList<VantorGames.HarnockAndZindle.PlayerPreferences.PlayerData> LocalPlayerData) : IScreenProperties;
