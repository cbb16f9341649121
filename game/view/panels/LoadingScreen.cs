using System.Numerics;
using VantorGames.Core.AssetBundles;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>
/// Covers the game while a screen is made ready, or while something waits for a server. It takes its time to appear, so that quick
/// changes never flash.
/// </summary>
public sealed class LoadingScreen : SingletonBehaviour<LoadingScreen>, IFrameStep
{
    private const double SecondsBeforeShowingMushroom = 0.5, SecondsBeforeShowingDownloadbar = 2, SecondsBeforeShowingRequestInfo = 3;
    private const float MushroomSize = 220, BoardSize = 340;
    private const float FadeInSeconds = 0.3f;

    private readonly Stage _background;
    private readonly Image _veil = new() { Color = Veil.Color(0.42f), TakesHits = true };
    private readonly Group _fade = new();
    private readonly Board _board = new(new WaitingMushroom(MushroomSize));
    private readonly Paragraph _text = new Paragraph("", 36).Centered();
    private readonly Bar _download = new(Dye.Ochre) { TextVisible = false };
    private readonly Paragraph _requestInfo = new Paragraph("", Sizes.Note).Centered();
    private readonly Tool _close = new(Sign.Close);
    private readonly Board _info;

    private double _timer;
    private ScreenType _screen;

    public LoadingScreen()
    {
        _info = new Board(_text.At(50, 40, 848, 100), _download.At(124, 62, 700, 58), _requestInfo.At(50, 122, 848, 40)).Sized(948, 180);
        // In the middle of the stage, as the screens are, and above the heads of those who stand on it.
        var middle = _board.Sized(BoardSize, BoardSize).Rect.Position = new(ScreenManager.IsPortrait ? 0 : StageGrid.Left / 2, 120);
        _info.Rect.Position = middle + new Vector2(0, -280);
        _close.OnClick(OnCloseClicked).Rect.Position = middle + new Vector2(BoardSize / 2 - 16);
        _background = new Stage(_veil.Fill(), _board, _info.Hidden(), _close).Fill().Hidden();
        _background.Node.Add(_fade);
        this.Fill().With(_background);
    }

    /// <summary>Something waits that is no screen. It ends with the change to another screen.</summary>
    public bool ForceShow
    {
        get;
        private set
        {
            field = value;
            _timer = 0;
            _screen = ScreenManager.Instance?.CurrentScreenType ?? ScreenType.None;
        }
    }

    /// <summary>The window of a service lies over it, and has a veil of its own.</summary>
    public bool IsCovered { get; set; }

    /// <summary>A screen that does nothing but wait says so itself, and its words stay readable.</summary>
    private static bool IsToldByScreen => ScreenManager.Instance?.CurrentScreenType == ScreenType.AutoLogin;

    public void Frame()
    {
        if (!ForceShow && ScreenManager.Instance is not { IsLoading: true })
        {
            HideLoadingScreen();
            return;
        }
        _timer += Clock.UnscaledDelta;
        if (_timer < SecondsBeforeShowingMushroom) return;
        ShowLoadingScreen();
        var current = ScreenManager.Instance?.CurrentScreenType ?? ScreenType.None;
        if (_screen != ScreenType.None && current != _screen) OnIsLoading(false, "");
        _screen = current;
    }

    /// <summary>Ends the wait on the screen, and a login. Whatever else was asked of a server goes on.</summary>
    public void OnCloseClicked()
    {
        OnIsLoading(false, "");
        LoginCommand.GiveUp();
    }

    protected override void OnStarted() => EventBus.Instance?.OnIsLoadingEvent += OnIsLoading;

    protected override void OnDestroyed() => EventBus.Instance?.OnIsLoadingEvent -= OnIsLoading;

    private void OnIsLoading(bool isLoading, string additionalTextID)
    {
        ForceShow = isLoading;
        _text.TextID = additionalTextID;
        if (!isLoading) HideLoadingScreen();
    }

    private void ShowLoadingScreen()
    {
        if (!_background.Node.ActiveSelf)
        {
            _fade.Alpha = 0;
            _background.Shown = true;
            this.Move(FadeInSeconds, Ease.OutQuad, passed => _fade.Alpha = passed);
        }
        _veil.Shown = _board.Shown = !IsToldByScreen && !IsCovered;
        bool hasText = _text.TextID.Length > 0,
            isDownloading = !hasText && AssetBundleManager.IsDownloading && _timer >= SecondsBeforeShowingDownloadbar;
        bool namesRequests = Startup.AppInfo.IsDebugBuild && !IsToldByScreen && !hasText && ARequest.RequestCount > 0
            && _timer >= SecondsBeforeShowingRequestInfo;
        _info.Shown = !IsCovered && (hasText || isDownloading || namesRequests);
        _close.Shown = ForceShow && _board.Shown;
        _requestInfo.Shown = namesRequests;
        if (namesRequests) _requestInfo.Text = $"Waiting for server response... (requests: {ARequest.RequestCount})";
        _download.Shown = isDownloading;
        if (isDownloading) _download.Value = AssetBundleManager.DownloadProgress;
    }

    private void HideLoadingScreen()
    {
        _background.Shown = false;
        _timer = 0;
    }
}
