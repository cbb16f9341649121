namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Brings a video, shows it, and goes on afterwards; at once, when there is none.</summary>
public sealed class PlayVideoAction(string videoAssetPath, AUIAction? followAction = null) : AUIAction
{
    /// <summary>New versions of the game may come with new videos.</summary>
    public static string VersionNumber { get; set; } = "";

    public AUIAction? FollowAction { get; set; } = followAction;

    protected override void DoExecute()
    {
        if (ScreenManager.VideoPlayerUI is not { } overlay) return;
        var player = overlay.Player;
        string address = $"{videoAssetPath}?v={Uri.EscapeDataString(VersionNumber)}";
        if (player.IsPrepared && player.Address == address)
        {
            Show(overlay);
            return;
        }
        // A video may take long to arrive, and must not cover what the player has gone on to.
        var choice = ScreenManager.Choices.Choose(address, ScreenPosition.Default);
        player.Prepared += OnPrepared;
        player.Failed += OnFailed;
        EventBus.Instance?.OnIsLoading(true);
        player.Prepare(address);

        void OnPrepared()
        {
            if (IsMine()) Show(overlay);
        }

        void OnFailed(string error)
        {
            if (!IsMine()) return;
            Log.Warning("Video could not be prepared: " + error);
            FollowAction?.Execute();
        }

        // Another video may have been asked for since.
        bool IsMine()
        {
            player.Prepared -= OnPrepared;
            player.Failed -= OnFailed;
            EventBus.Instance?.OnIsLoading(false);
            return player.Address == address && choice.Stands;
        }
    }

    private void Show(VideoPlayerUI overlay)
    {
        var choice = ScreenManager.Choices.Latest;
        overlay.Open(() =>
        {
            // The player may have been logged out while it appeared.
            if (choice.Stands) new OpenScreenAction<VideoPlayerProperties>(
                ScreenType.VideoPlayer, new VideoPlayerProperties(videoAssetPath, FollowAction), userTriggered: true).Execute();
            else overlay.Skip();
        });
    }
}

public sealed record VideoPlayerProperties(string VideoAssetPath, AUIAction? FollowAction) : IScreenProperties;
