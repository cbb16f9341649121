namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>Holds what stays around the screens. Without a player most of it sleeps.</summary>
public sealed class PanelManager : SingletonBehaviour<PanelManager>, IFrameStep
{
    public PanelManager(WindowFit window)
    {
        window.Node.AddChild(new Cabinet(StatsPanel, ButtonPanel, RegistrationPanel.Hidden(), FramePanel.LoginState));
        window.Node.AddChild(FramePanel);
        window.Node.AddChild(ChatPanel);
        window.Node.AddChild(DebugPanel);
        window.Screens.AddChild(TVPanel);
        window.Screens.AddChild(new ItemCompareMenu());
    }

    public GameModel? GameModel { get; set; }

    public FramePanel FramePanel { get; } = new();
    public ButtonPanel ButtonPanel { get; } = new();
    public StatsPanel StatsPanel { get; } = new();
    public DebugPanel DebugPanel { get; } = new();
    public BackpackPanel BackpackPanel { get; } = new();
    public ChatPanel ChatPanel { get; } = new();
    public TVPanel TVPanel { get; } = new();
    public RegistrationPanel RegistrationPanel { get; } = new();
    /// <summary>Made when the legendary dungeon is entered for the first time.</summary>
    public DungeonUIPanel DungeonUIPanel => field ??= new();

    /// <summary>A player is there to go places.</summary>
    public bool NavigationEnabled
    {
        get;
        set
        {
            field = value;
            bool allowed = GameModel!.Server.AllowsGameplay;
            ButtonPanel.NotAvailableTooltipEnabled = !allowed;
            ButtonPanel.ButtonsEnabled = value && allowed;
            FramePanel.ButtonsEnabled = value;
            StatsPanel.StatsVisible = value;
            ChatPanel.IsToggleButtonVisible = allowed;
        }
    }

    /// <summary>A character is being made, and the menu gives way to its steps.</summary>
    public bool RegistrationMode
    {
        get => RegistrationPanel.Node.ActiveSelf;
        set
        {
            RegistrationPanel.Shown = value;
            if (ScreenManager.IsPortrait) FramePanel.CloseMenu();
            else ButtonPanel.Shown = !value;
            StatsPanel.RegistrationPanelMode = value;
        }
    }

    private APanel[] Panels => [FramePanel, ButtonPanel, StatsPanel, DebugPanel, BackpackPanel, TVPanel, ChatPanel, RegistrationPanel];

    public void SetUpPanels()
    {
        foreach (var panel in Panels) panel.GameModel = GameModel;
        // The others are opened by the screens that need them.
        foreach (var panel in new APanel[] { FramePanel, ButtonPanel, StatsPanel, DebugPanel, ChatPanel, RegistrationPanel })
            panel.OpenPanel();
    }

    public void Localize()
    {
        foreach (var panel in Panels) panel.Localize();
    }

    public void UnregisterPanelManager()
    {
        foreach (var panel in Panels) panel.UnregisterEvents();
    }

    public void Frame()
    {
        AppTitle.UpdateTitle();
        // A world opens wherever its players are just then.
        if (NavigationEnabled && !ButtonPanel.ButtonsEnabled && GameModel!.Server.AllowsGameplay) NavigationEnabled = true;
    }

    protected override void OnStarted()
    {
        EventBus.Instance?.OnPlayerSwitchedEvent += PlayerSwitched;
        NavigationEnabled = false;
    }

    protected override void OnDestroyed() => EventBus.Instance?.OnPlayerSwitchedEvent -= PlayerSwitched;

    private void PlayerSwitched(Player? player) => NavigationEnabled = player != null;
}
