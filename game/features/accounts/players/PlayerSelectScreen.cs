/*
 * Shows the stored heroes and starts login, removal, reordering and logout. Nearly every change
 * ends in InitPlayers, which reads the stored list anew and passes it through ShowGrid to the
 * buttons. _players and _buttons then have the same order and length. _isManaging decides whether
 * a plate logs in or offers its tools.
 */
using VantorGames.Core.Content;
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>All heroes who have played on this device. One click, and one of them plays on.</summary>
public sealed partial class PlayerSelectScreen : AHZScreen<NullScreenProperties>, ILateStep
{
    private const double UpdateRate = 0.075;

    private List<PlayerData> _players = [];
    private bool _isManaging;
    private double _lastUpdate;

    /// <summary>The link to a forgotten password means this one.</summary>
    public static PlayerData? LastClickedPlayer { get; private set; }

    public override ScreenType Type => ScreenType.PlayerSelect;
    /// <summary>
    /// OnOpenScreen fetches the background as content, so it has to be loaded by then.
    /// </summary>
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [Background, ContentManager.IdentifierHelper(typeof(FlagSprites))];

    private static ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(BackgroundType.Registration, 0);
    private bool IsLoggedIn => GameModel.Server.IsConnected && GameModel.Players.Own.ID != 0;
    private PlayerGrid Arrangement => new(_players.Count, ScreenManager.IsPortrait);

    protected override void RegisterEvents()
    {
        EventBus.Instance?.OnPlayerSwitchedEvent += OnPlayerSwitched;
        VantorStorage.AccountsImportedEvent += InitPlayers;
    }

    protected override void UnregisterEvents()
    {
        EventBus.Instance?.OnPlayerSwitchedEvent -= OnPlayerSwitched;
        // The event belongs to the class VantorStorage, not to this screen. Without this it would
        // go on holding the screen and calling it.
        VantorStorage.AccountsImportedEvent -= InitPlayers;
    }

    public override void OnOpenScreen()
    {
        ScreenManager.StopVoice?.Invoke();
        if (ScreenManager.IsPortrait) PanelManager.Instance?.FramePanel.CloseMenu();
        // Has to come before InitPlayers, which hands the mode to the buttons. Coming back to the
        // screen therefore ends arranging too.
        _isManaging = false;
        ShowWhole(IsDialog, ContentManager.GetContent<Sprite>(Background));
        InitPlayers();
    }

    public override void OnRefocusScreen() => OnOpenScreen();

    public override void Frame()
    {
        base.Frame();
        // Updates come at most every 0.075 seconds, not each frame. Much rarer ones would make the
        // pulse of a finished action jerky.
        if (Clock.RealTime - _lastUpdate < UpdateRate) return;
        _lastUpdate = Clock.RealTime;
        foreach (var button in _buttons) button.UpdateTimer(UnixTimestamp.UtcSeconds);
    }

    public void LateFrame()
    {
        foreach (var button in _buttons) button.ShowFaceIfIn(_view.Rect);
    }

    protected override void OnLocalize() => InitPlayers();

    internal void OnPlayerClicked(PlayerData player, SsoConnectMode mode = SsoConnectMode.None)
    {
        // The whole plate is a button, so a press beside the tools while arranging must not log
        // in.
        if (_isManaging || GameModel.Server.IsLoggingIn) return;
        // Whoever is playing leaves before the domain is changed to that of the next hero. It does
        // nothing when nobody is logged in.
        LogOut("playerSelect:onPlayerClicked");
        LastClickedPlayer = player;
        GameModel.Server.SetCurrentServerDomain(player.Server);
        new LoginCommand(player.Name, player.Password, player.ActionType.GetLoginFollowCommand()) { Sso = player.SSO, ConnectMode = mode }.Execute();
    }

    internal void OnUnsavedPlayerClicked(PlayerData player) => OnPlayerClicked(player, SsoConnectMode.ShowSaveAccountDialog);

    internal void OnDeleteClicked(PlayerData player)
    {
        LastClickedPlayer = player;
        // The world is compared as well, because an ID alone does not tell heroes of different
        // worlds apart.
        if (IsLoggedIn && GameModel.Players.Own.ID == player.PlayerID && GameModel.Server.CurrentServerDomain == player.Server)
            LogOut("playerSelect:onDeleteClicked");
        new OpenDialogAction<RemoveLoginScreenProperties>(ScreenType.RemoveLoginDialog, new RemoveLoginScreenProperties(player)).Execute();
    }

    internal void OnMoveLeftClicked(PlayerData player) => Move(player, Arrangement.Left);
    internal void OnMoveRightClicked(PlayerData player) => Move(player, Arrangement.Right);
    internal void OnMoveUpClicked(PlayerData player) => Move(player, Arrangement.Up);
    internal void OnMoveDownClicked(PlayerData player) => Move(player, Arrangement.Down);

    private void Move(PlayerData player, Func<int, int> move)
    {
        LastClickedPlayer = player;
        // The move turns the hero's index into that of his partner: if 2 becomes 3, these two
        // change places in storage. The hero must be in _players and the result must be an index
        // of it.
        PlayerPrefHandling.SwapPlayers(player, _players[move(_players.IndexOf(player))]);
        InitPlayers();
    }

    private void InitPlayers()
    {
        _players = PlayerPrefHandling.GetPlayers();
        // Without heroes the manage button is disabled below, so nobody could end arranging by
        // hand.
        if (_players.Count == 0) _isManaging = false;
        ShowGrid(_players);
        var last = PlayerPrefHandling.FindAutoLoginPlayer();
        // Runs after ShowGrid, when there is one button for each hero. Setting the mode after Init
        // matters, as Init may show the warning that edit mode hides.
        for (int i = 0; i < _buttons.Count; i++) (_buttons[i].IsSelected, _buttons[i].IsInEditMode) = (_players[i].Equals(last), _isManaging);
        _manage.TextID = _isManaging ? "finish_arrangement" : "arrange_accounts";
        _manage.Interactable = _players.Count > 0;
        _logout.Interactable = IsLoggedIn;
    }

    private void OnManageClicked()
    {
        _isManaging = !_isManaging;
        InitPlayers();
    }

    private void OnRegisterNewPlayerClicked()
    {
        if (GameModel.Server.IsLoggingIn) return;
        new RegisterNewPlayerCommand("playerSelect:onRegisterNewPlayerClicked", randomize: true, setNameTo: "").Execute();
    }

    private void OnManualLoginClicked() => OpenLogin(asGuest: false);

    private void OnLogInAsGuestClicked() => OpenLogin(asGuest: true);

    private void OpenLogin(bool asGuest)
    {
        if (GameModel.Server.IsLoggingIn) return;
        LogOut("playerSelect:openManualLogin");
        // Comes after LogOut, which opens the choice of heroes again if someone was playing; the
        // login is to follow that.
        new OpenScreenAction<LoginScreenProperties>(ScreenType.Login, new LoginScreenProperties(asGuest, _players)).Execute();
    }

    private void OnLogoutClicked() => LogOut("playerSelect:manualLogout");

    /// <summary>Whoever was playing leaves, and all heroes are there to choose from.</summary>
    private void LogOut(string reason)
    {
        // Callers need not check for themselves, and without a login no screen is opened.
        if (!IsLoggedIn) return;
        new LogoutCommand(reason).Execute();
        new OpenPlayerSelectAction(openAsDialog: false, userTriggered: true).Execute();
    }

    /// <summary>
    /// Without a player the button is off, whatever IsLoggedIn still says.
    /// </summary>
    private void OnPlayerSwitched(Player? player) => _logout.Interactable = player != null && IsLoggedIn;
}
