/*
 * Keeps the world's name, the chat tool and the light at the way out up to date, and answers the
 * clicks on the tools. Setup only stores the model; the name is written by UpdateServerValues,
 * which ButtonsEnabled also calls, so Setup has to come first for a world to appear. Frame asks
 * the panels about the chat and times the blinking.
 */
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>The world that the player is in, with the way out and the tools that are always at hand.</summary>
public sealed partial class LoginStateComponent : Component, IFrameStep
{
    private const double BlinkSeconds = 0.5;

    private GameModel? _model;
    private double _nextBlink;
    private bool _hasPlayer;

    /// <summary>A player is there.</summary>
    public bool ButtonsEnabled
    {
        set
        {
            _wayOut.Enabled = value;
            _world.Shown = value;
            _hasPlayer = value;
            UpdateServerValues();
        }
    }

    public void Setup(GameModel model) => _model = model;

    public void UpdateServerValues()
    {
        var server = _model?.Server;
        // False for a missing model or server as well as for an empty domain, so further down the
        // server can be read without another check.
        bool isConnected = server is { CurrentServerDomain.Length: > 0, IsConnected: true };
        _flag.Shown = isConnected;
        if (!isConnected)
        {
            _worldName.Text = "";
            return;
        }
        _flag.Show(server!.CurrentServerDomain);
        string name = WorldSelectLocaHelper.GetShortWorldName(server.CurrentServerDomain, out _);
        _worldName.Text = server.IsTest ? name.MakeYellow() : server.IsDev ? name.MakeRed() : name;
    }

    public void Frame()
    {
        var chat = PanelManager.Instance?.ChatPanel.View;
        _chat.Shown = _hasPlayer && chat is { IsToggleButtonVisible: true };
        _chatLight.Shown = chat is { IsBlinkLit: true };
        // Only the blinking waits, the chat above follows every frame. The light turns over every
        // 0.5 seconds, so on and off together take one second, and it goes out at the next turn
        // once the timer is no longer 0.
        if (Clock.GameTime < _nextBlink) return;
        _nextBlink = Clock.GameTime + BlinkSeconds;
        // Another character waits behind the way out.
        _leaveLight.Shown = PanelManager.Instance?.ButtonPanel is { OtherAccountActionTimer: 0 } && !_leaveLight.Node.ActiveSelf;
    }

    /// <summary>
    /// Needs the model from Setup. The order of the values is the order in which nav_leave receives
    /// them.
    /// </summary>
    public string[] GetLogoutToolTipValues() =>
    [
        _model!.Players.Own.Name, _model.Players.Own.Character.Level.ToString(LocaProvider.CurrentCultureInfo),
        WorldSelectLocaHelper.GetLocalizedWorldName(_model.Server.CurrentServerDomain),
        LocaProvider.Localize(WorldSelectLocaHelper.WorldCountryTextID(_model.Server.CurrentCountry))
    ];

    private static void OnChatClicked()
    {
        if (PanelManager.Instance is not { ChatPanel: { } chat } panels) return;
        chat.IsVisible = !chat.IsVisible;
        if (ScreenManager.IsPortrait) panels.FramePanel.CloseMenu();
    }

    /// <summary>Who stands before all heroes already wants to go further.</summary>
    private static void OnLogoutClicked()
    {
        bool isThere = ScreenManager.Instance is { CurrentScreenType: ScreenType.PlayerSelect };
        // While a login is under way the player selection is not left; the dialog opens instead,
        // as it does from other screens.
        if (isThere && !GameModelManager.CurrentGameModel.Server.IsLoggingIn) new LeaveScreenAction().Execute();
        else new OpenPlayerSelectAction(openAsDialog: true, userTriggered: true).Execute();
    }

    private static void OnOptionsClicked() => new OpenOptionsCommand(OptionScreenTab.Settings).Execute();
    private static void OnHelpSupportClicked() => new OpenOptionsCommand(OptionScreenTab.HelpSupport).Execute();
}
