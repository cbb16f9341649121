using VantorGames.Core.AssetBundles;
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>
/// The running game: its layers, whatever ties its parts together, and the work of each frame. Everything that the frameworks below
/// leave open is decided here; a restart makes a new root, which decides it all again.
/// </summary>
public sealed partial class GameRoot : SingletonBehaviour<GameRoot>, IFrameStep
{
    private const int LinkChecks = 40;
    private const double LinkCheckSeconds = 0.25;
    private const int LeastDragPixels = 5, BaseDPI = 160;

    private readonly GameLoop _loop = GameLoop.Current;
    private readonly ChangeWatch _changes = new();
    private Routine? _deepLinkPoll;

    /// <summary>Switched off, the model stands still; polling and sounds go on.</summary>
    public static bool DoUpdates { get; set; } = true;

    public static PanelManager? PanelManager => Instance?._panels;
    /// <summary>The lines of the chat.</summary>
    public static ConsoleController? Console => PanelManager?.ChatPanel?.Console;

    private static GameModel Model => GameModelManager.CurrentGameModel;

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Instance != this) return;
        SwitchLog();
        GameLoop.Current.Pointer.DragThreshold = Math.Max(LeastDragPixels, (int)(DeviceInfo.DPI * LeastDragPixels / BaseDPI));
        HZAnalytics.NewTimedEvent(GAConstants.appstart_finishgamesceneload);
        Model.Settings.ApplyGraphics();
        ConnectScreens();
        ConnectServer();
        ConnectTexts();
        PlayerPrefHandling.Init();
        if (!DeviceInfo.IsMobile) return;
        GameLoop.Current.Window.LowMemory += OnLowMemory;
        GameLoop.Current.Window.FocusChanged += WatchForLink;
    }

    protected override void OnStarted()
    {
        TakeColors();
        // They listen to the event bus, which is there by now.
        _panels.GameModel = Model;
        _panels.SetUpPanels();
        Model.Settings.Register(Localize);
        if (AppInfo.IsDebugBuild && DeviceInfo.IsStandalone && OperatingSystem.IsWindows()) Log.Written += WriteToConsole;
        _screens.Brightness = Model.Settings.Brightness;
        GlobalEventBinder.BindGlobalEvents();
        DeepLinkHandler.Setup();
        Begin();
    }

    public void Frame()
    {
        if (DoUpdates) Model.Update();
        PollingSystem.UpdatePolling();
        _changes.Follow(Model);
        SoundPlayer.Update();
    }

    public static void OnLowMemory()
    {
        Log.Warning("!!! Low memory detected! Trying to clean up...");
        HZAnalytics.NewWarningEvent(GAConstants.warning_low_memory, "");
        AssetBundleManager.UnloadAllBundles();
    }

    protected override void OnDestroyed()
    {
        GameLoop.Current.Window.LowMemory -= OnLowMemory;
        GameLoop.Current.Window.FocusChanged -= PollingSystem.OnApplicationFocus;
        GameLoop.Current.Window.FocusChanged -= WatchForLink;
        Log.Written -= WriteToConsole;
        _panels.UnregisterPanelManager();
        Model.Settings.Unregister(Localize);
    }

    /// <summary>A released game is silent unless somebody asks. Warnings and errors reach the log file either way.</summary>
    private static void SwitchLog()
    {
        if (AppParameters.HasParam("log") || DebugPanel.IsPreferred) Log.Printed = LogLevel.Info;
        Log.Enabled = AppInfo.IsDebugBuild || Log.Printed == LogLevel.Info;
    }

    /// <summary>A window on Windows has no terminal to print to. Lines come from any thread.</summary>
    private void WriteToConsole(LogLevel level, string line) => _loop.Post(() => Console?.AppendLogLine(PlainText.From(line)));

    /// <summary>The link that brings the app to the front arrives a little after the app does.</summary>
    private void WatchForLink(bool hasFocus)
    {
        _deepLinkPoll?.Stop();
        _deepLinkPoll = hasFocus ? Run(PollForLink()) : null;
    }

    private static IEnumerator<Wait> PollForLink()
    {
        for (int checks = 0; checks < LinkChecks; checks++)
        {
            double due = Clock.RealTime + LinkCheckSeconds;
            yield return Wait.Until(() => Clock.RealTime >= due);
            if (!DeepLinkHandler.HasDeepLink) continue;
            DeepLinkHandler.GetDeepLinkCommand(null)?.Execute();
            yield break;
        }
    }
}
