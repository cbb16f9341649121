/*
 * Carries requests around the game itself: polling, the server version, feature unlocks, tutorial
 * state, push messages, app votes and a test server's gifts. Each passes its name and parameters
 * to ARequest and adds no reply handling.
 */
namespace VantorGames.HarnockAndZindle.Network.Requests;

/// <summary>Asks for whatever has changed.</summary>
public sealed class PollRequest() : ARequest(RequestNames.Poll);
public sealed class PollProtectStoresRequest() : ARequest("PollProtectStores");

public sealed class GetServerVersionRequest() : ARequest(RequestNames.GetServerVersion)
{
    /// <summary>
    /// Lets the version be asked for before a login has brought a session ID.
    /// </summary>
    protected override bool NeedsSessionID => false;
}

public sealed class UnlockFeatureRequest(Unlock unlock) : ARequest(RequestNames.UnlockFeature, unlock.Type, unlock.ID)
{
    /// <summary>
    /// Tells whoever holds the request which unlock it was for; only Type and ID are sent.
    /// </summary>
    public Unlock Unlock { get; } = unlock;
}

public sealed class PlayerTutorialStatusRequest(int tutorialStatus) : ARequest(RequestNames.PlayerTutorialStatus, tutorialStatus);
public sealed class PlayerDisablePushRequest(bool pushNotificationsActive) : ARequest("PlayerDisablePush", pushNotificationsActive);

public enum AppStore { None = 0, Android = 1, iOS = 2, Steam = 4 }

public sealed class PlayerVoteForAppRequest(AppStore appStore) : ARequest("PlayerVoteForApp", appStore);
public sealed class PlayerGetStarterPackRewardRequest() : ARequest("PlayerGetStarterPackReward");

/// <summary>What a test server gives away.</summary>
public enum BlessAction
{
    None, Gold, Coins, Fortressstone, Fortresswood, LuckyCoins, LuckyTurnsToday, Level,
    Starterpackage, Fortresspackage, Fortresssupermax, Mirrorclear, Mirrorgive, Souls,
}

public sealed class BlessRequest(string action, long value) : ARequest("Bless", action, value)
{
    /// <summary>
    /// Sends the member's name in lower case, so Gold goes out as "gold" and renaming a member
    /// changes the request. None and undefined numbers give an empty action: 99 would otherwise go
    /// out as "99". A member added after Souls needs the upper bound moved.
    /// </summary>
    public BlessRequest(BlessAction action, long value)
        : this(action is > BlessAction.None and <= BlessAction.Souls ? action.ToString().ToLowerInvariant() : "", value) { }
}
