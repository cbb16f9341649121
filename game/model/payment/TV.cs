namespace VantorGames.HarnockAndZindle.Common.Models.Config;

/// <summary>The videos that the player may watch for a reward, and the offer wall.</summary>
public sealed class TV(GameModel root) : AModel<GameModel>(root)
{
    public const string TVPermissionPrefKey = "tvPermission";

    /// <summary>The placement of the last video that ended with a reward. The screen that uses it clears it.</summary>
    public string RewardedPlacementID { get; set; } = "";
    public double RewardedTime { get; set; }
    /// <summary>Opens the offer wall, while one is ready.</summary>
    public Action? OfferwallAd { get; set; }
    public bool OfferwallInitialized { get; set; }
    public bool HasWebVideo { get; set; }
    /// <summary>Before this time of the device, in Unix seconds, nobody asks for more videos.</summary>
    public long NextRequest { get; set; }
    public long LastView { get; set; }

    public bool IsVideoSkipAdventureRewarded => RewardedPlacementID == AdNetworkConfig.GetPlacementID(PlacementType.SkipAdventure);
    public bool IsVideoSkipArenaRewarded => RewardedPlacementID == AdNetworkConfig.GetPlacementID(PlacementType.SkipArena);

    /// <summary>No video will ever come in this world, so none should be promised.</summary>
    public bool IsOffAir => Root.Services.Videos is { ServesWorld: false };

    public static long Now => UnixTimestamp.UtcSeconds;

    /// <summary>The player has agreed to what the videos come with.</summary>
    public static bool HasUserPermission
    {
        get => GameLoop.Current.Preferences.Get(TVPermissionPrefKey, 0) > 0;
        set
        {
            GameLoop.Current.Preferences.Set(TVPermissionPrefKey, value ? 1 : 0);
            GameLoop.Current.Preferences.Save();
            GameModelManager.CurrentGameModel.Services.Videos?.HasConsent = value;
        }
    }

    public bool HasVideo(PlacementType placement) =>
        HasWebVideo || Root.Services.Videos?.IsAvailable(AdNetworkConfig.GetPlacementID(placement)) == true;

    public override void ResetModel()
    {
        (HasWebVideo, OfferwallAd) = (false, null);
        NextRequest = LastView = 0;
    }
}
