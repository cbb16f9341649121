/*
 * Keeps the device's scheduled reminders in step with the hero being played. When the window loses
 * focus or a logout begins, the current hero's old reminders are cancelled and new ones are made
 * from ReminderPlan; when focus returns they are only cancelled. Each scheduled reminder is noted
 * in _state with its hero and server, which is how those of other heroes are told apart and left
 * alone. The state is loaded in OnStarted and written to a file, so that reminders can still be
 * cancelled after a restart.
 */
using System.Globalization;

namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>
/// Has the device remind the player while he looks at something else. Whoever is played when the game comes back needs no reminders
/// any more; those of heroes who were left before stay.
/// </summary>
public sealed class NotificationManager : Component
{
    private const string StateFile = "pushn.dat";

    private NotificationState _state = new();
    private ReceivedNotification? _launchNotification;

    public static NotificationManager? Instance { get; private set; }
    /// <summary>The device allows them.</summary>
    public static bool CanUsePushNotification { get; private set; }
    /// <summary>Adds an empty reminder to each round, half a minute ahead.</summary>
    public static bool TestNotifications { get; set; }

    private static GameModel Model => GameModelManager.CurrentGameModel;
    private static INotificationScheduler? Scheduler => Model.Services.Reminders;
    /// <summary>
    /// Null without a settings folder; loading and saving then do nothing, and the state lives only
    /// in memory.
    /// </summary>
    private static string? StatePath => GameLoop.Current.SettingsFolder is { } folder ? Path.Combine(folder.Location, StateFile) : null;
    private static (int PlayerID, int ServerID) CurrentPlayer => ((int)Model.Players.Own.ID, Config.GetServerID(Model.Server.CurrentServerDomain));

    /// <summary>
    /// The answer comes through a callback. Until it says yes, ScheduleNotifications does nothing.
    /// </summary>
    public static void RequestAuthorization() => Scheduler?.RequestAuthorization(static isAuthorized =>
    {
        CanUsePushNotification = isAuthorized;
        if (ScreenManager.Instance?.CurrentScreen is not OptionsScreen options) return;
        Log.Info("NOTIFICATIONS: Update options screen after Notifications status checked.");
        options.UpdatePushNotificationLabel();
    });

    /// <summary>The reminder that has started the app, if one has.</summary>
    public static bool TryGetLaunchNotification(out string title, out string content)
    {
        var launch = Instance?._launchNotification;
        (title, content) = (launch?.Title ?? "", launch?.Body ?? "");
        return launch != null;
    }

    /// <summary>
    /// Cancels nothing itself, so callers first remove the hero's old reminders, or he would get
    /// them twice.
    /// </summary>
    public void ScheduleNotifications()
    {
        if (!Model.Settings.PushNotificationsActive || !CanUsePushNotification) return;
        foreach (var (type, time) in ReminderPlan.Make(Model, TestNotifications)) ScheduleNotification(type, time);
        SaveNotificationState();
    }

    /// <param name="time">In server time.</param>
    public void ScheduleNotification(NotificationType type, long time)
    {
        // The number is taken before the time is checked, so a reminder that comes too late still
        // uses one up.
        var reminder = Notification.Create(type, time, Model, _state.TakeID());
        // The scheduler wants a delay, not a server time. Fractions are cut off: due at 1000 with
        // the server at 940.4 gives 59 seconds, and anything under one second is dropped.
        long seconds = (long)(time - Model.Server.EstimatedServerTime);
        if (seconds < 1) return;
        Scheduler?.Schedule(AsText(reminder.ID), reminder.Title, reminder.Content, seconds, static error => Log.Info(error != null
            ? $"NOTIFICATION: Request to schedule notification failed with error. Error: {error}"
            : "NOTIFICATION: Request to schedule notification finished successfully."));
        var (playerID, serverID) = CurrentPlayer;
        _state.ScheduledNotifications.Add(new(playerID, serverID, reminder.ID));
    }

    /// <summary>
    /// Pass false for save when new reminders are scheduled right afterwards, since
    /// ScheduleNotifications writes the file once it has added them.
    /// </summary>
    public void UnscheduleNotificationsForCurrentPlayer(bool save)
    {
        var current = CurrentPlayer;
        // Both numbers are zero when there is no hero to cancel for.
        if (current == (0, 0)) return;
        UnscheduleNotifications(
            [.. from entry in _state.ScheduledNotifications where (entry.PlayerID, entry.ServerID) == current select entry.NotificationID]);
        if (save) SaveNotificationState();
    }

    public void UnscheduleNotifications(List<int> ids)
    {
        foreach (int id in ids) Scheduler?.Cancel(AsText(id));
        _state.ScheduledNotifications.RemoveAll(entry => ids.Contains(entry.NotificationID));
    }

    public void UnscheduleAllNotifications()
    {
        // Numbers start from 1 again. They cannot clash with older reminders, because the next
        // line cancels those.
        _state = new();
        Scheduler?.CancelAll();
        SaveNotificationState();
    }

    protected override void OnStarted()
    {
        Instance = this;
        LoadNotificationState();
        GameLoop.Current.Window.FocusChanged += OnFocusChanged;
        EventBus.Instance?.OnPreLogoutEvent += OnPreLogout;
        // The handlers are attached before Start, so that a reminder reported during the start is
        // not missed.
        Scheduler?.NotificationReceived += OnNotificationReceived;
        Scheduler?.SettingsUpdated += OnSettingsUpdated;
        Scheduler?.Start();
        RequestAuthorization();
    }

    /// <summary>
    /// Takes off the handlers that OnStarted added; otherwise the window and the event bus would go
    /// on calling a destroyed component.
    /// </summary>
    protected override void OnDestroyed()
    {
        GameLoop.Current.Window.FocusChanged -= OnFocusChanged;
        EventBus.Instance?.OnPreLogoutEvent -= OnPreLogout;
        Scheduler?.NotificationReceived -= OnNotificationReceived;
        Scheduler?.SettingsUpdated -= OnSettingsUpdated;
    }

    /// <summary>
    /// Scheduling and cancelling must use the same text for a number, whatever the language of the
    /// device.
    /// </summary>
    private static string AsText(int id) => id.ToString(CultureInfo.InvariantCulture);

    private static void OnSettingsUpdated(string settings)
    {
        Log.Info($"Settings Update: {settings}");
        RequestAuthorization();
    }

    private void OnNotificationReceived(ReceivedNotification notification)
    {
        if (notification.IsLaunchNotification) _launchNotification = notification;
    }

    private void OnFocusChanged(bool hasFocus)
    {
        // The permission may have been changed in the device's settings while the player was away.
        if (hasFocus) RequestAuthorization();
        UnscheduleNotificationsForCurrentPlayer(save: hasFocus);
        if (!hasFocus) ScheduleNotifications();
    }

    /// <summary>
    /// Runs before the logout, while the model still holds the hero whose times and name are
    /// needed.
    /// </summary>
    private void OnPreLogout(Player player)
    {
        if (player.ID <= 0) return;
        UnscheduleNotificationsForCurrentPlayer(save: false);
        ScheduleNotifications();
    }

    private void LoadNotificationState()
    {
        if (StatePath is { } path) _state = NotificationState.Load(path);
    }

    private void SaveNotificationState()
    {
        if (StatePath is { } path) _state.Save(path);
    }
}
