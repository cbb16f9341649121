/*
 * Keeps the names in one place so that a lookup matches the request it means: PollRequest is
 * created with the same Poll constant that PollingSystem passes to IsRequestInProgress. The
 * spelling belongs to the protocol, so PlayerAttributIncrease must stay as it is.
 */
namespace VantorGames.HarnockAndZindle.Network.Requests;

/// <summary>The names of the requests that others look for among those in flight.</summary>
public static class RequestNames
{
    public const string GetServerVersion = "getserverversion";
    public const string AccountLogin = "AccountLogin";
    public const string GroupTournamentBattle = "GroupTournamentBattle";
    public const string GroupTournamentClaim = "GroupTournamentClaim";
    public const string PetsGetStats = "PetsGetStats";
    public const string PlayerAttributIncrease = "PlayerAttributIncrease";
    public const string PlayerPollScrapbook = "PlayerPollScrapbook";
    public const string PlayerTutorialStatus = "PlayerTutorialStatus";
    public const string Poll = "Poll";
    public const string UnlockFeature = "UnlockFeature";
}
