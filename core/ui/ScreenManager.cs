using VantorGames.Core.UI.Screens;

namespace VantorGames.Core.UI;

/// <summary>Opens and closes every screen of the game.</summary>
public sealed partial class ScreenManager : SingletonBehaviour<ScreenManager>, IFrameStep
{
    private readonly Node _container, _brightnessOverlay;
    private readonly Group _brightness = new() { Alpha = 0 };
    private readonly ScreenPool _screenPool = new();
    private readonly KeyboardGuide _keyboard = new();

    /// <summary>Screens live in the container; the two layers cover the whole window.</summary>
    public ScreenManager(Node container, Node fadeOverBlack, Node brightnessOverlay)
    {
        (_container, _brightnessOverlay) = (container, brightnessOverlay);
        ScreenPool = _screenPool;
        Transition = new ScreenTransitionManager(fadeOverBlack.Add(new Group { Alpha = 0 }));
        fadeOverBlack.SetActive(false);
        _brightnessOverlay.Add(_brightness);
        _brightnessOverlay.SetActive(false);
    }

    public static ScreenManagerMode Mode { get; set; }
    public static bool IsPortrait => Mode == ScreenManagerMode.Portrait;
    public static bool IsLandscape => Mode == ScreenManagerMode.Landscape;
    public static Node ScreenContainer => Instance!._container;
    public static ScreenPool ScreenPool { get; private set; } = new();
    /// <summary>How far a pane at the right lies from its place at the left.</summary>
    public static float PaneDistance { get; set; }

    public ScreenTransitionManager Transition { get; }
    public ScreenChoices Choices { get; } = new();

    /// <summary>Shows every video, over the screens.</summary>
    public VideoPlayerUI? VideoPlayerUI { get; set; }

    /// <summary>The model that every screen is given.</summary>
    public Func<IGameModel>? GetModelFunc { get; set; }
    /// <summary>Runs before every opening.</summary>
    public Action? CleanupAction { get; set; }
    /// <summary>Leads away from a full screen that closes itself.</summary>
    public Action? CloseAction { get; set; }
    public Action? HideChat { get; set; }
    public Action? CancelDrag { get; set; }
    public Action? StopVoice { get; set; }
    public Action? HideFloatingTexts { get; set; }

    public AScreen? CurrentScreen { get; private set; }
    public AScreen? PreviousScreen { get; private set; }
    public ScreenType CurrentScreenType => CurrentScreen?.Type ?? ScreenType.None;
    /// <summary>A screen has been asked for and is not there yet.</summary>
    public bool IsLoading { get; internal set; }

    /// <summary>From 0, dark, to 1.</summary>
    public float Brightness
    {
        get => 1 - _brightness.Alpha;
        set
        {
            _brightness.Alpha = 1 - value;
            _brightnessOverlay.SetActive(value < 1);
        }
    }

    public bool IsOpen(ScreenType type) => CurrentScreen?.Type == type;

    public AScreen<T>? GetScreen<T>(ScreenType type, bool searchInSubscreens = false) where T : IScreenProperties =>
        (IsOpen(type) ? CurrentScreen : searchInSubscreens ? CurrentScreen?.GetSubScreen<AScreen>(type) : null) as AScreen<T>;

    public AScreen<T>? OpenScreen<T>(ScreenType type, T properties, bool hideChat = true, ScreenPosition position = ScreenPosition.Default)
        where T : IScreenProperties
    {
        if (ReportIfMissing("screen", type)) return null;
        if (IsPortrait && position != ScreenPosition.Inner) position = ScreenPosition.Default;
        Cleanup(hideChat, stopVoice: true);
        // Whoever changes his mind while a screen still loads leaves the one that he sees, not that one.
        if (CurrentScreen is { Visible: false } loading && loading.Type != type)
        {
            ScreenHelper.CloseScreen(loading);
            CurrentScreen = PreviousScreen is { Visible: true } ? PreviousScreen : null;
            IsLoading = false;
        }
        if (CurrentScreen is not { Visible: false }) PreviousScreen = CurrentScreen;
        bool isOpen = IsOpen(type) && !CurrentScreen!.IsOutdated;
        if (!isOpen) _coveredForms.Clear();
        if (isOpen) CurrentScreen!.CloseSubscreens();
        var found = isOpen ? CurrentScreen : _screenPool.GetScreen(type, position);
        if (PreviousScreen != null && !isOpen && found?.Transition == ScreenTransition.None
            && CurrentDialog is { PopupType: not PopupType.Queueable, OutlastsScreens: false })
            CloseCurrentDialog(callRefocus: false, isOpeningNewDialog: true);
        if (found is not AScreen<T> screen)
        {
            Log.Error($"Could not open screen of type {type}");
            return null;
        }
        ScreenHelper.PrepareScreen(screen);
        if (screen.CanOpen)
        {
            IsLoading = true;
            Choices.Drop(ScreenPosition.Default);
            PreviousScreen?.OnUnfocusScreen();
            CurrentScreen = screen;
            screen.PopupType = PopupType.None;
            screen.IsSubscreen = false;
            screen.Bind(properties);
            ScreenHelper.SetUpScreen(screen, position);
        }
        TryOpenNextPopup();
        return screen;
    }

    public void CloseCurrentScreen()
    {
        if (CurrentScreen is not { CanClose: true }) return;
        // While a screen loads or fades in, the one before it is still to be seen.
        if (PreviousScreen is { Visible: true } shown && shown != CurrentScreen) ScreenHelper.CloseScreen(shown);
        ScreenHelper.CloseScreen(CurrentScreen);
        IsLoading = false;
        CurrentScreen = null;
    }

    public void Localize()
    {
        CurrentScreen?.Localize();
        CurrentDialog?.Localize();
    }

    /// <summary>For another language, which the shown screen would only speak in part. What is being played goes on, and would begin again.</summary>
    public void OpenScreenAnew()
    {
        if (!IsLoading && CurrentScreen is { KeepsPopupsWaiting: false } screen) screen.OpenAnew();
    }

    /// <summary>Runs an action after so many seconds of real time.</summary>
    public void DoDelayed(float delaySeconds, Action action)
    {
        Run(Delayed());

        IEnumerator<Wait> Delayed()
        {
            yield return Wait.RealSeconds(delaySeconds);
            action();
        }
    }

    public void PlayerLogout()
    {
        foreach (var screen in _screenPool.InstantiatedScreens) screen.OnPlayerLogout();
        DropWaitingDialogs();
        Choices.Clear();
    }

    /// <summary>Drops all screens, before the game starts anew.</summary>
    public void UnregisterScreenManager() => _screenPool.Clear();

    /// <summary>What the player types belongs to a text that something has covered, and is no shortcut.</summary>
    public bool IsStillWriting => _keyboard.IsStillWriting;

    public void Frame()
    {
        Transition.Update(Clock.SmoothDelta);
        _keyboard.Follow(CurrentScreen, CurrentDialog is { Visible: true } ? CurrentDialog : null);
    }

    /// <summary>Comes before anything is closed or remembered, so that the player stays where he is.</summary>
    internal bool ReportIfMissing(string kind, ScreenType type)
    {
        if (_screenPool.Has(type)) return false;
        Log.Error($"Could not open {kind} of type {type}");
        return true;
    }

    private void Cleanup(bool hideChat, bool stopVoice)
    {
        _keyboard.Interrupt();
        if (hideChat) HideChat?.Invoke();
        if (stopVoice) StopVoice?.Invoke();
        CancelDrag?.Invoke();
        CleanupAction?.Invoke();
    }
}
