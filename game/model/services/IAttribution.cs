namespace VantorGames.HarnockAndZindle.Services;

/// <summary>Tells whoever brought the player to the game how he gets on.</summary>
public interface IAttribution
{
    void Start(string appID);
    /// <summary>When this push token no longer answers, the game has been removed from the device.</summary>
    void SetUninstallToken(string token);
    void SendEvent(string userID, string eventName, IReadOnlyDictionary<string, string> values);
}

/// <summary>Counts the same events for the makers of the game.</summary>
public interface IAppAnalytics
{
    void LogEvent(string eventName, IReadOnlyDictionary<string, string> parameters);
}
