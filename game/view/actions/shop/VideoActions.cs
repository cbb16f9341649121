/*
 * Loads and shows rewarded videos from two sources, the video service of the device and a function
 * of the hosting page. InitAdMediationCommand starts the service with a listener that notes
 * rewards, and requests the first videos if the player allows it. RequestVideosCommand asks both
 * sources, and ShowVideoCommand prefers the video of the page. They meet in GameModel.TV, which
 * holds the web video flag, the time of the next request and the last reward.
 */
namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Tells the advertisers who is playing, and has the first videos loaded.</summary>
public sealed class InitAdMediationCommand : AGameAction
{
    protected override void DoExecute()
    {
        if (GameModel.Services.Videos is not { } videos) return;
        videos.HasConsent = TV.HasUserPermission;
        videos.Start(GameModel.PlayerIDString, new RewardedVideoListener(GameModel.TV).OnEvent);
        // The service starts without permission too, but no videos are requested then, nor while
        // the TV is turned off.
        if (TV.HasUserPermission && !GameModel.Settings.TVOff) new RequestVideosCommand().Execute();
    }
}

public sealed class RewardedVideoListener(TV tv)
{
    public void OnEvent(VideoEvent what, string placementID)
    {
        Log.Info($"Rewarded video {placementID}: {what}");
        // Other events are only logged. Placement and time are set together, so that they describe
        // the same reward.
        if (what == VideoEvent.Rewarded) (tv.RewardedPlacementID, tv.RewardedTime) = (placementID, GameLoop.Current.Clock.RealTime);
    }
}

/// <summary>On the web the hosting page has the videos, and one function for all that concerns them.</summary>
public abstract class AVideoCommand : AGameAction
{
    protected int AskPage(string mode)
    {
        var own = GameModel.Players.Own;
        int result = JavaScriptCalls.ExecuteAdFunction(GameModel.Config?.tv_function_name ?? "", mode, GameModel.PlayerIDString, own.Sex, own.Age);
        Log.Info($"TV: {mode} js result: {result}");
        return result;
    }
}

/// <summary>Has a video loaded for each placement that lacks one.</summary>
public sealed class RequestVideosCommand : AVideoCommand
{
    private static readonly PlacementType[] Placements = [PlacementType.LuckyCoins, PlacementType.SkipAdventure, PlacementType.SkipArena];

    /// <summary>For those who ask in every frame.</summary>
    public static void ExecuteIfDue(TV tv, long pauseSeconds)
    {
        // An equal time still waits. With NextRequest at 100 and a pause of 30, the request goes
        // out at 101 and the next one at 132. The new time is set before executing, so the
        // following frame does not ask again.
        if (tv.NextRequest >= TV.Now) return;
        tv.NextRequest = TV.Now + pauseSeconds;
        new RequestVideosCommand().Execute();
    }

    protected override void DoExecute()
    {
        if (GameModel.Services.Page != null)
        {
            Log.Info($"AD ID: {GameModel.PlayerIDString}");
            GameModel.TV.HasWebVideo = AskPage("requesttv") > 0;
        }
        if (GameModel.Services.Videos is not { } videos) return;
        // Placements that have a video are skipped, so this may run again and again.
        foreach (string id in Placements.Select(AdNetworkConfig.GetPlacementID))
            if (!videos.IsAvailable(id)) videos.Request(id);
    }
}

public sealed class ShowVideoCommand : AVideoCommand
{
    private readonly PlacementType _placement;

    public ShowVideoCommand(PlacementType placement)
    {
        _placement = placement;
        Log.Info($"try show video {placement}");
    }

    public override bool CanExecute => base.CanExecute && GameModel.TV.HasVideo(_placement);

    protected override void DoExecute()
    {
        Log.Info($"show video {_placement}");
        // Also puts off ExecuteIfDue by the long interval; without a config nothing is added to
        // the present time.
        var tv = GameModel.TV;
        (tv.LastView, tv.NextRequest) = (TV.Now, TV.Now + (GameModel.Config?.tv_poll_interval_long ?? 0));
        if (tv.HasWebVideo) AskPage("showtv");
        else GameModel.Services.Videos?.Show(AdNetworkConfig.GetPlacementID(_placement));
        // The flag stands for one video and is used up by showing it. It is cleared only after the
        // branch above has read it, and the next request to the page sets it anew.
        tv.HasWebVideo = false;
    }
}
