using VantorGames.HarnockAndZindle.Loca;
using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>The title of the window. It tells how long the player has to wait, so that he sees it from elsewhere.</summary>
public static class AppTitle
{
    private const double UpdateSeconds = 0.1;

    private static double _lastUpdate;

    public static string GameTitle => field ??= $"{AppInfo.LongName} ({AppInfo.BaseVersion})";

    public static void SetTitle(string title)
    {
        var window = GameLoop.Current.Window;
        if (window.Title == title) return;
        if (DeviceInfo.IsWebGL) JavaScriptCalls.SetTitle(title);
        else window.Title = title;
    }

    public static void UpdateTitle()
    {
        double now = GameLoop.Current.Clock.RealTime;
        if (Math.Abs(now - _lastUpdate) < UpdateSeconds) return;
        _lastUpdate = now;
        if (GameModelManager.CurrentGameModel is { Config: not null } model) SetTitle(Compose(SecondsLeft(model)));
    }

    /// <summary>Of the own action or that of another character, whichever ends first; -1 when there is none.</summary>
    private static long SecondsLeft(GameModel model)
    {
        var state = model.GameStateMachine;
        long own = state.ActionStatus is ActionStatus.Working or ActionStatus.Questing ? (long)Math.Max(0, state.ActionSecondsLeft) : -1;
        int other = PanelManager.Instance?.ButtonPanel.OtherAccountActionTimer ?? -1;
        return own < 0 || other >= 0 && other < own ? other : own;
    }

    private static string Compose(long secondsLeft) =>
        secondsLeft < 0 ? GameTitle : $"{TimeLocaHelper.LocalizeDuration(secondsLeft)} - {GameTitle}";
}
