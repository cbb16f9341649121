namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// The button with which a player on a phone skips a wait by watching a video. The server hears of the video from the advertiser,
/// perhaps a little later, so the skip is asked for until it is granted.
/// </summary>
public sealed class VideoSkip
{
    private const int RequestPauseSeconds = 5;
    private const double RetrySeconds = 1;

    private readonly PlacementType _placement;
    private readonly string _textID;
    private readonly Action _askServer;
    private double _lastVideoSkipCheck;
    private bool _autoPlaySkipVideoIfAvailable, _isComingBack;

    /// <param name="askServer">Sends the skip, and hands the answer to <see cref="OnVideoSkipResponse"/>.</param>
    public VideoSkip(PlacementType placement, string textID, Action askServer)
    {
        (_placement, _textID, _askServer) = (placement, textID, askServer);
        Button = new WoodButton(textID, Sign.Video).OnClick(OnSkipVideoClicked).Tip("video_skip_tooltip").Hidden();
    }

    public static bool IsOffered => DeviceInfo.IsMobile && Model.Server.SkipAllowVideo && !Model.Settings.TVOff && !Model.TV.IsOffAir;

    public WoodButton Button { get; }
    /// <summary>For a dialog, which has to make room for the question of consent: opens it again afterwards.</summary>
    public Action? Reopen { get; init; }

    private static GameModel Model => GameModelManager.CurrentGameModel;
    private bool IsRewarded => _placement == PlacementType.SkipArena ? Model.TV.IsVideoSkipArenaRewarded : Model.TV.IsVideoSkipAdventureRewarded;

    /// <summary>When its screen opens.</summary>
    public void Open()
    {
        if (!DeviceInfo.IsMobile) return;
        (_lastVideoSkipCheck, _autoPlaySkipVideoIfAvailable, _isComingBack) = (0, _isComingBack, false);
        Model.TV.RewardedPlacementID = "";
        if (!Model.Settings.TVOff && TV.HasUserPermission) new RequestVideosCommand().Execute();
    }

    /// <summary>In every frame in which the button is shown.</summary>
    /// <param name="isWorthIt">The wait is still longer than a video.</param>
    /// <param name="isAsking">The screen awaits an answer of the server.</param>
    public void UpdateMobileVideoSkip(bool isWorthIt, bool isAsking)
    {
        bool hasConsent = TV.HasUserPermission, isRewarded = IsRewarded, hasVideo = Model.TV.HasVideo(_placement);
        if (hasConsent && !hasVideo) RequestVideosCommand.ExecuteIfDue(Model.TV, RequestPauseSeconds);
        string textID = isRewarded ? "video_wait" : _textID;
        if (Button.TextID != textID) Button.TextID = textID;
        bool canPlay = isWorthIt && !isAsking && !isRewarded;
        Button.Interactable = canPlay && !_autoPlaySkipVideoIfAvailable && (hasVideo || !hasConsent);
        double now = GameLoop.Current.Clock.RealTime;
        if (isRewarded && !isAsking && _lastVideoSkipCheck >= 0 && now - _lastVideoSkipCheck >= RetrySeconds)
        {
            _lastVideoSkipCheck = now;
            _askServer();
        }
        else if (canPlay && _autoPlaySkipVideoIfAvailable && hasVideo && hasConsent) OnSkipVideoClicked();
    }

    public void OnVideoSkipResponse(Response response)
    {
        Log.Info(response.Success ? "video skip SUCCESS" : $"video skip error: {response.ErrorMessage}");
        if (response.Success) _lastVideoSkipCheck = -1;
        else response.ErrorHandled = true;
    }

    private void OnSkipVideoClicked()
    {
        (_lastVideoSkipCheck, _autoPlaySkipVideoIfAvailable) = (0, false);
        if (TV.HasUserPermission) new ShowVideoCommand(_placement).Execute();
        else new AskForVideoPermissionCommand { PermissionGrantedAction = OnSkipPermissionGranted }.Execute();
    }

    private void OnSkipPermissionGranted()
    {
        (_autoPlaySkipVideoIfAvailable, _isComingBack) = (true, Reopen != null);
        Reopen?.Invoke();
    }
}
