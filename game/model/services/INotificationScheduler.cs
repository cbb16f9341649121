namespace VantorGames.HarnockAndZindle.Services;

/// <param name="IsLaunchNotification">A click on it has started the app.</param>
public sealed record ReceivedNotification(string Title, string Body, bool IsLaunchNotification);

/// <summary>Shows reminders at their time, outside the game.</summary>
public interface INotificationScheduler
{
    event Action<ReceivedNotification>? NotificationReceived;
    /// <summary>With the new settings in words.</summary>
    event Action<string>? SettingsUpdated;

    /// <summary>Delivers the reminder that has started the app, if one has.</summary>
    void Start();
    void RequestAuthorization(Action<bool> onAnswer);
    /// <param name="onDone">Gets what has gone wrong, or nothing.</param>
    void Schedule(string id, string title, string body, long delaySeconds, Action<string?> onDone);
    void Cancel(string id);
    void CancelAll();
    /// <summary>The app's page in the settings of the device.</summary>
    void OpenSettings();
}
