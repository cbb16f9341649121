/*
 * Keeps reminders in the preferences and checks them frame by frame. Start notes the time and adds
 * an Alarm to the scene, whose Frame calls ShowDue. That method looks at the span since the last
 * check, which _checkedUntil marks, so a reminder is considered in one frame and not again.
 * Reminders stay on the list after they fall due, because a later launch may stand for a click on
 * one of them.
 */
using System.Text.Json;
using VantorGames.Core.Tools;
using VantorGames.Engine.Storage;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Services;

namespace VantorGames.App.LocalServices;

/// <summary>
/// Keeps a list of reminders, and has the desktop show each one that falls due while the program runs. The start parameter "reminder"
/// stands for a click on the one that fell due last.
/// </summary>
internal sealed class LocalReminders(GameLoop game, IPreferences memory) : INotificationScheduler
{
    private const string ListKey = "reminders.list", AllowedKey = "reminders.allowed", LaunchParameter = "reminder";
    private const int MostKept = 200;

    private readonly List<Reminder> _reminders = JsonSerializer.Deserialize<List<Reminder>>(memory.Get(ListKey, "[]")) ?? [];
    private DateTime _checkedUntil;

    public event Action<ReceivedNotification>? NotificationReceived;
    public event Action<string>? SettingsUpdated;

    private bool IsAllowed => memory.Get(AllowedKey, 1) == 1;

    /// <summary>
    /// Lets a stored list through only if it can be read as reminders; other keys are not judged
    /// here.
    /// </summary>
    public static bool CanRead(string key, string value) => key != ListKey || Memories.IsListOf<Reminder>(value);

    public void Start()
    {
        // Set before the Alarm runs, so reminders that fell due while the program was closed are
        // not shown in a burst at the start.
        _checkedUntil = game.Clock.UtcNow;
        game.Scene.Root.AddChild(new Alarm(ShowDue));
        if (!AppParameters.HasParam(LaunchParameter)) return;
        // Removed at once, so another Start does not count as a second click.
        AppParameters.Remove(LaunchParameter);
        if (_reminders.Where(reminder => reminder.Due <= _checkedUntil).MaxBy(reminder => reminder.Due) is { } clicked)
            NotificationReceived?.Invoke(new(clicked.Title, clicked.Body, IsLaunchNotification: true));
    }

    public void RequestAuthorization(Action<bool> onAnswer) => onAnswer(IsAllowed);

    public void Schedule(string id, string title, string body, long delaySeconds, Action<string?> onDone)
    {
        // Scheduling a known ID replaces the old reminder and moves it to the end of the list.
        _reminders.RemoveAll(reminder => reminder.ID == id);
        // With 200 on the list, the one scheduled longest ago gives way, even if others fall due
        // sooner.
        if (_reminders.Count >= MostKept) _reminders.RemoveAt(0);
        _reminders.Add(new(id, title, body, Server.UnixTimeStampToDateTime(UnixTimestamp.UtcSecondsDouble + delaySeconds)));
        Keep();
        onDone(null);
    }

    public void Cancel(string id)
    {
        // Writes to the disk only if something was removed.
        if (_reminders.RemoveAll(reminder => reminder.ID == id) > 0) Keep();
    }

    public void CancelAll()
    {
        _reminders.Clear();
        Keep();
    }

    public void OpenSettings()
    {
        var (sheet, allowed) = (new Sheet(), new Switch("device_settings_reminders"));
        allowed.SetIsOnSilently(IsAllowed);
        sheet.Show(Dialog.Small("device_settings_title", [new Paragraph("device_settings_text"), allowed.OnChange(Allow)],
            new MainButton("ok").OnClick(sheet.Leave)).About(Sign.Bell));
    }

    private void Allow(bool isAllowed)
    {
        memory.Set(AllowedKey, isAllowed ? 1 : 0);
        memory.Save();
        SettingsUpdated?.Invoke(isAllowed ? "authorized" : "denied");
    }

    private void Keep()
    {
        memory.Set(ListKey, JsonSerializer.Serialize(_reminders));
        memory.Save();
    }

    /// <summary>
    /// With the last check at 10:00:00 and now 10:00:01, a reminder due at 10:00:01 is shown, and
    /// one due at 10:00:00 is not, since the previous check covered it.
    /// </summary>
    private void ShowDue()
    {
        var now = game.Clock.UtcNow;
        foreach (var reminder in _reminders)
        {
            // Whoever looks at the game sees it there.
            if (reminder.Due > _checkedUntil && reminder.Due <= now && IsAllowed && !game.Window.HasFocus)
                game.Window.Remind(PlainText.Original(reminder.Title), PlainText.Original(reminder.Body));
        }
        // Moves on even if reminders are forbidden or the window has the focus, so what was passed
        // over then is not made up for later.
        _checkedUntil = now;
    }

    private sealed record Reminder(string ID, string Title, string Body, DateTime Due);

    private sealed class Alarm(Action check) : Component, IFrameStep
    {
        public void Frame() => check();
    }
}
