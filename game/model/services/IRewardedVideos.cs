namespace VantorGames.HarnockAndZindle.Services;

public enum PlacementType { Undefined = 0, LuckyCoins = 1, SkipAdventure = 2, SkipArena = 3 }

public enum VideoEvent { RequestStart, Available, Unavailable, Show, ShowFailure, Rewarded, Aborted, Hide }

/// <summary>Shows advertisements, and tells the game server of each that was seen to its end.</summary>
public interface IRewardedVideos
{
    /// <summary>The player has agreed that the advertisers learn of him.</summary>
    bool HasConsent { set; }
    /// <summary>False in a world for which it will never have a video.</summary>
    bool ServesWorld { get; }

    /// <param name="listener">Hears what happens, and for which placement.</param>
    void Start(string userID, Action<VideoEvent, string> listener);
    bool IsAvailable(string placementID);
    void Request(string placementID);
    void Show(string placementID);
    /// <summary>For testers: the state of every placement.</summary>
    void ShowTestSuite();
}

/// <summary>A list of tasks for which the game server is told to pay mushrooms.</summary>
public interface IOfferWall
{
    /// <summary>With what opens the wall, or with nothing when there are no offers.</summary>
    event Action<Action?>? AdChanged;
    /// <summary>The player has left the wall.</summary>
    event Action? AdFinished;
    event Action<string>? Failed;

    void Start(string securityToken);
    void RequestOffers(string userID);
}

/// <summary>How the advertising account knows the game.</summary>
public static class AdNetworkConfig
{
    /// <summary>Among the installation's secrets. Without it there is no offer wall.</summary>
    public const string OfferWallTokenKey = "offerWallToken";

    public static string GetPlacementID(PlacementType placement) => placement switch
    {
        PlacementType.LuckyCoins => "100001",
        PlacementType.SkipArena => "100003",
        _ => "100002"
    };
}
