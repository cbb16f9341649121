namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>
/// Reminds the player while he looks at something else. Whoever is played when the game comes back needs no reminders any more; those of
/// heroes who were left before stay.
/// </summary>
public sealed class NotificationManager : Component, IFrameStep
{
    private readonly List<(long Player, string World, Notification Reminder, double DueAt)> _scheduled = [];

    private static GameModel Model => GameModelManager.CurrentGameModel;

    public void Frame()
    {
        for (int i = _scheduled.Count - 1; i >= 0; i--)
        {
            var (_, _, reminder, dueAt) = _scheduled[i];
            if (Clock.RealTime < dueAt) continue;
            _scheduled.RemoveAt(i);
            // Whoever looks at the game sees it there.
            if (GameLoop.Current.Window is { HasFocus: false } window) window.Remind(reminder.Title, reminder.Content);
        }
    }

    protected override void OnCreated()
    {
        GameLoop.Current.Window.FocusChanged += OnFocusChanged;
        EventBus.Instance?.OnPreLogoutEvent += OnPreLogout;
    }

    protected override void OnDestroyed()
    {
        GameLoop.Current.Window.FocusChanged -= OnFocusChanged;
        EventBus.Instance?.OnPreLogoutEvent -= OnPreLogout;
    }

    private void OnFocusChanged(bool hasFocus)
    {
        Withdraw();
        if (!hasFocus) Schedule();
    }

    private void OnPreLogout(Player player)
    {
        Withdraw();
        Schedule();
    }

    private void Withdraw() =>
        _scheduled.RemoveAll(static entry => entry.Player == Model.Players.Own.ID && entry.World == Model.Server.CurrentServerDomain);

    private void Schedule()
    {
        if (!Model.Settings.PushNotificationsActive || !Model.Server.IsConnected) return;
        foreach (var reminder in ReminderPlan.Make(Model))
            _scheduled.Add((Model.Players.Own.ID, Model.Server.CurrentServerDomain, reminder,
                Clock.RealTime + reminder.Time - Model.Server.EstimatedServerTime));
    }
}
