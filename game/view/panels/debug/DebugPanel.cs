using System.Diagnostics;
using VantorGames.Engine.Input;
using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>
/// Lies over every screen and tells developers what loads, what waits and what is open. On worlds that are not live it also has buttons.
/// </summary>
public sealed partial class DebugPanel : APanel, IFrameStep
{
    /// <summary>The preference that shows the panel from the start, and the app parameter that allows F2.</summary>
    public const string DebugMenu = "debugmenu";

    private bool _hasDebugMenuParam, _debugRaycasts, _isFoldedOut = true;

    /// <summary>While the panel is shown, screens show numbers and tools that players never see.</summary>
    public static bool IsEnabled => PanelManager.Instance is { DebugPanel.IsActive: true };
    /// <summary>Levels, achievements and new features are not celebrated.</summary>
    public static bool LessPopups { get; set; }
    public static bool IsPreferred => GameLoop.Current.Preferences.Get(DebugMenu, 0) == 1;

    public bool IsActive
    {
        get => _texts.Node.ActiveSelf;
        set
        {
            _texts.Shown = value;
            UpdateVisibilities();
        }
    }

    public bool CanToggleDebugMenu => _hasDebugMenuParam || Debugger.IsAttached || AppInfo.IsDebugBuild;
    public bool ShowDebugButtons => Debugger.IsAttached || GameModel?.Server is { IsDev: true } or { IsTest: true };

    private static InputState Keys => GameLoop.Current.Input;

    public static bool SuppressesPopups(GameModel model) => LessPopups && !model.Server.IsLive;

    /// <summary>The world may be another one now.</summary>
    public void UpdateVisibilities() => _debugButtons.Shown = IsActive && ShowDebugButtons;

    /// <summary>The next start remembers it.</summary>
    public void ToggleAndStore()
    {
        IsActive = !IsActive;
        GameLoop.Current.Preferences.Set(DebugMenu, IsActive ? 1 : 0);
        GameLoop.Current.Preferences.Save();
    }

    public override void OpenPanel() { }

    public override void ClosePanel() { }

    public void Frame()
    {
        if (Keys.WentUp(Key.F2) && (IsActive || CanToggleDebugMenu)) IsActive = !IsActive;
        if (!IsActive) return;
        if (ShowResourceHistory)
        {
            WriteResourceHistory();
            return;
        }
        if (_debugRaycasts && Keys.IsHeld(PointerButton.Left)) LogHits();
        WriteDebugInfo();
        WriteScreenInfo();
    }

    protected override void RegisterEvents() => GameModel!.Ressources.Register(OnResourcesChanged);

    public override void UnregisterEvents() => GameModel?.Ressources.Unregister(OnResourcesChanged);

    protected override void OnStarted()
    {
        _hasDebugMenuParam = AppParameters.HasParam(DebugMenu);
        _debugRaycasts = AppParameters.HasParam("debugraycasts");
        bool hasConsent = JavaScriptCalls.ExecuteHasConsentFunction("hasConsent", JavaScriptCalls.AnalyticsSection) >= 1;
        _hasConsentText.Text = hasConsent ? "Has consent" : "Does not have consent";
        ShowLessPopups();
        if (IsPreferred) IsActive = true;
    }

    private static void LogHits()
    {
        foreach (var hit in GameLoop.Current.Pointer.Hits)
        {
            string layer = hit.GetAbove<AScreen>() != null ? "Screen" : "UI";
            if (Keys.WentDown(Key.LeftShift)) Log.Info($"{layer} Hit: {hit.Name}");
            if (hit.Get<Graphic>() is { TakesHits: true }) Log.Warning($"{layer} Hit RT: {hit.Name}");
        }
        if (GameLoop.Current.Focus.Selected is Component selected) Log.Info($"Selected GO: {selected.Node.Name}");
    }
}
