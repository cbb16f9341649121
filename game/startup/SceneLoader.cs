using VantorGames.Core.AssetBundles;

namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>The first picture. It stays until the game behind it has something to show.</summary>
public sealed partial class SceneLoader : Component, IFrameStep
{
    private const float Painted = 0.7f, Built = 0.85f;
    private const float FadeSeconds = 0.25f;

    private int _parts, _paintedParts;

    /// <summary>Only what is held in the hand stands upright, and a tablet only when its player wants it so.</summary>
    public bool IsLandscape { get; } =
        !DeviceInfo.IsMobile || GameLoop.Current.Preferences.Get("forceLandscape", DeviceInfo.IsTablet ? 1 : 0) == 1;

    private static bool HasGame =>
        ScreenManager.Instance is { IsLoading: false } screens && (screens.CurrentDialog ?? screens.CurrentScreen) is { Visible: true };

    public void Frame()
    {
        MoveOn();
        ShowProgress(HasGame ? 1 : ScreenManager.IsInitialized ? Built : _parts == 0 ? 0 : Painted * _paintedParts / _parts);
    }

    protected override void OnStarted()
    {
        // It lies over the game while the game begins.
        Node.IsKept = true;
        if (DeviceInfo.IsMobile) DeviceInfo.Turn(IsLandscape ? DeviceOrientation.Landscape : DeviceOrientation.Portrait);
        GameLoop.Current.Fit = IsLandscape ? WindowFit.Wide : WindowFit.High;
        HZAnalytics.InitAnalytics(canTrack: !DeviceInfo.IsWebGL || MayTrackOnPage(), AppInfo.BaseVersion);
        HZAnalytics.NewDesignEvent(GAConstants.appstart_version, AppInfo.GetFullVersionAsLong());
        ClearCache();
        PushServiceManager.Initialize();
        AttributionManager.Initialize();
        Run(Begin());
    }

    /// <summary>A page asks for consent itself. Pages for testers report only when they are told to.</summary>
    private static bool MayTrackOnPage()
    {
        if (JavaScriptCalls.ExecuteHasConsentFunction("hasConsent", JavaScriptCalls.AnalyticsSection) < 1 || PageIs("debugmenu")) return false;
        return !(PageIs("testclient") || PageIs("devclient")) || AppParameters.HasParam("testtracking");

        static bool PageIs(string kind) => URLInfo.PageAddress.Contains(kind, StringComparison.Ordinal);
    }

    /// <summary>A phone forgets what it has downloaded when the app is updated; anybody else only when he asks for it.</summary>
    private static void ClearCache()
    {
        var preferences = GameLoop.Current.Preferences;
        var (version, date) = (preferences.Get("currentAppVersion", ""), preferences.Get("currentAppBuildDate", ""));
        if (DeviceInfo.IsMobile && (version, date) != (AppInfo.BaseVersion, AppInfo.BuildDate))
        {
            Log.Info($"Upgrade from v[{version} - {date}] to v[{AppInfo.BaseVersion} - {AppInfo.BuildDate}] detected, clearing cache...");
            preferences.Set("currentAppVersion", AppInfo.BaseVersion);
            preferences.Set("currentAppBuildDate", AppInfo.BuildDate);
            preferences.Save();
        }
        else if (AppParameters.HasParam("clearcache")) Log.Info("Clear cache via param");
        else return;
        if (AssetBundleManager.Store?.Clear() == false) Log.Warning("Failed to clear cache!");
        else Log.Info("Cache cleared!");
    }

    private IEnumerator<Wait> Begin()
    {
        // The painting is begun before all else that is painted, and after the first frame. The game is built meanwhile.
        yield return Wait.EndOfFrame;
        PaintTitle();
        foreach (var paint in Artwork.Preparations)
        {
            _parts++;
            GameLoop.Current.Await(Task.Run(paint), _ => _paintedParts++);
        }
        Log.Info($"Scene: {(IsLandscape ? "LandscapeScene" : "PortraitScene")}");
        HZAnalytics.NewTimedEvent(GAConstants.appstart_startgamesceneload);
        GameLoop.Current.Scenes.LoadInBackground(IsLandscape ? GameScenes.Landscape : GameScenes.Portrait);
        yield return Wait.Until(static () => HasGame);
        // What can be seen through it can be pressed.
        _curtain.TakesHits = false;
        Log.Info($"Usable screen after {ProgramAge.Milliseconds:0} ms.");
        this.Move(FadeSeconds, Ease.OutQuad, passed => _curtain.Alpha = 1 - passed);
        yield return Wait.Until(() => _curtain.Alpha <= 0);
        Log.Info($"Loader gone after {ProgramAge.Milliseconds:0} ms.");
        Node.Destroy();
    }
}
