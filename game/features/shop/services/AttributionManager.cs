using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.HarnockAndZindle.Services;

/// <summary>Starts the attribution service, and lets the game's commands report to it.</summary>
public static class AttributionManager
{
    private static PlatformServices Services => GameModelManager.CurrentGameModel.Services;

    /// <summary>Once in a run of the program, however often the game restarts.</summary>
    public static void Initialize()
    {
        if (TrackAttributionCommand.TrackEventAction != null || Services.Attribution is not { } service) return;
        service.Start(AppInfo.ShortName);
        Services.Push?.TokenReceived += OnTokenReceived;
        TrackAttributionCommand.TrackEventAction = TrackEvent;
    }

    public static void OnTokenReceived(string token) => Services.Attribution?.SetUninstallToken(token);

    public static void TrackEvent(string userID, string eventName, IReadOnlyDictionary<string, string> values) =>
        Services.Attribution?.SendEvent(userID, eventName, values);
}
