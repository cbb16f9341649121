namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>
/// What lies over every screen: the notice of a lost connection, and in an upright window the bar at its foot, on which each screen
/// puts its own buttons, with the one that opens the menu.
/// </summary>
public sealed partial class FramePanel : APanel, IFrameStep
{
    private const double BlinkSeconds = 0.5;

    private double _nextBlink;

    /// <summary>Opens and closes the menu.</summary>
    public VantorButton NavigationButton => _menu;

    /// <summary>It lies in the cabinet, below its drawers; upright it stands in for the bar while the menu is open.</summary>
    internal LoginStateComponent LoginState { get; } = new LoginStateComponent().Fill();

    /// <summary>The login state can be used.</summary>
    public bool ButtonsEnabled { set => LoginState.ButtonsEnabled = value; }

    /// <summary>Says why nothing can be done before a world opens.</summary>
    public bool NotAvailableTooltipEnabled { get => _notAvailable.Node.ActiveSelf; set => _notAvailable.Shown = value; }

    /// <summary>Upright, the menu is folded away until somebody wants it.</summary>
    public bool ButtonPanelVisible
    {
        get => PanelManager.Instance?.ButtonPanel is { Node.ActiveSelf: true };
        set
        {
            PanelManager.Instance?.ButtonPanel.Shown = value;
            _bar.Shown = !value;
            LoginState.Shown = value;
            ShowCarving();
            if (value) LoginState.UpdateServerValues();
        }
    }

    /// <summary>The screen shows nothing of its own where a long upright window has the game's name.</summary>
    public bool HasRoomForLogo
    {
        set
        {
            _covers.HasRoomForLogo = value;
            UpdateVisibilities();
        }
    }

    public void CloseMenu() => ButtonPanelVisible = false;

    /// <summary>Shows the covers and the logo that the shape of the window asks for.</summary>
    public void UpdateVisibilities() => _covers.Arrange(Rect.Size);

    public static void OnExitClicked() => new CloseCurrentScreenAction().Execute();

    /// <param name="retry">What has to be repeated as a whole; without it any answer will do.</param>
    /// <param name="outcome">What has gone wrong, when that is known.</param>
    public void ShowConnectionError(bool show, Action? retry = null, WebOutcome? outcome = null)
    {
        if (show) _connectionError.Show(retry, outcome);
        else _connectionError.Hide();
    }

    /// <summary>Only a newer version can go on.</summary>
    public void ShowUpdateRequiredOverlay(string newVersion)
    {
        _updateText.SetValues(newVersion);
        _updateRequired.Shown = true;
    }

    public void SetNavigationButtonActive(bool isActive) => _menu.Shown = isActive;

    public override void OpenPanel()
    {
        _upright.Shown = ScreenManager.IsPortrait;
        UpdateVisibilities();
        LoginState.UpdateServerValues();
    }

    public override void ClosePanel() { }

    public void Frame()
    {
        if (!ScreenManager.IsPortrait || Clock.GameTime < _nextBlink) return;
        _nextBlink = Clock.GameTime + BlinkSeconds;
        bool calls = PanelManager.Instance is { } panels && (panels.ButtonPanel.IsAnyButtonFlashing || panels.ChatPanel is { IsBlinking: true });
        _menuLight.Shown = calls && !_menuLight.Node.ActiveSelf;
    }

    protected override void RegisterEvents()
    {
        LoginState.Setup(GameModel!);
        GameModel!.Server.Register(LoginState.UpdateServerValues);
        GameModel.Settings.Register(LoginState.UpdateServerValues);
    }

    public override void UnregisterEvents()
    {
        GameModel?.Server.Unregister(LoginState.UpdateServerValues);
        GameModel?.Settings.Unregister(LoginState.UpdateServerValues);
    }

    private void OnToggleMenuClicked()
    {
        ButtonPanelVisible = !ButtonPanelVisible;
        PanelManager.Instance?.ChatPanel?.IsVisible = false;
        VantorContextMenu.Close();
        ItemCompareMenu.Close();
    }
}
