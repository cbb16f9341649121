using System.Globalization;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>
/// On test worlds several people share a character. Each leaves a line in his description, "Login UTC 2026-03-01 12:00 anna", so that
/// the next one knows whom he may disturb.
/// </summary>
public static class TestWorldLogins
{
    private const string LoginPrefix = "Login UTC ", Format = "yyyy-MM-dd HH:mm";
    private const int RoomForLogins = 240;

    /// <summary>Whoever was there last besides this user, if anybody.</summary>
    public static (string User, DateTime Time)? FindOther(string description, string user)
    {
        (string User, DateTime Time)? latest = null;
        foreach (string line in description.Split('\n'))
            if (Read(line) is { } login && !IsSame(login.User, user) && (latest == null || login.Time > latest.Value.Time)) latest = login;
        return latest;
    }

    /// <summary>
    /// The description with a fresh line of this user. The oldest logins give way when there are too many, but never what somebody has
    /// written himself.
    /// </summary>
    public static string Note(string description, string user, DateTime now)
    {
        var lines = description.Split('\n').Where(line => line.Length > 0 && !(Read(line) is { } login && IsSame(login.User, user))).ToList();
        lines.Add($"{LoginPrefix}{now.ToString(Format, CultureInfo.InvariantCulture)} {user}");
        while (true)
        {
            string[] logins = [.. lines.Where(line => Read(line) != null).Order(StringComparer.Ordinal)];
            if (Measure(logins) <= RoomForLogins && Measure(lines) <= Writing.LongestText) return string.Join('\n', lines);
            if (logins.Length < 2) return description;
            lines.Remove(logins[0]);
        }

        static int Measure(IEnumerable<string> lines) => string.Join('\n', lines).Length;
    }

    private static (string User, DateTime Time)? Read(string line)
    {
        int end = LoginPrefix.Length + Format.Length;
        return line.StartsWith(LoginPrefix, StringComparison.Ordinal) && line.Length > end
            && DateTime.TryParseExact(line[LoginPrefix.Length..end], Format, CultureInfo.InvariantCulture, DateTimeStyles.None, out var time)
            ? (line[end..].Trim(), time) : null;
    }

    private static bool IsSame(string user, string other) => user.Equals(other, StringComparison.OrdinalIgnoreCase);
}

/// <summary>Warns whoever enters a test world, and tells the others that he was there.</summary>
public sealed class CheckTestServerStatusCommand : AUIAction
{
    private const float StaysLonger = 3, ConsoleDelaySeconds = 1;

    public override bool CanExecute => base.CanExecute && !GameModel.Server.IsLive;

    protected override void DoExecute()
    {
        var (description, user, now) = (GameModel.Players.Own.Description, RequestAuthorization.User, GameLoop.Current.Clock.UtcNow);
        string notice = "!!! WARNING !!!".MakeRed() + "\nTest Server";
        if (TestWorldLogins.FindOther(description, user) is { } other)
        {
            string[] lines = ["!!! ACCOUNT USED BY OTHER USER !!!", $"{other.User}, {(int)(now - other.Time).TotalHours}h ago"];
            notice += $"\n\n{string.Join('\n', lines)}";
            ShowInConsole(lines);
        }
        FloatingTextManager.Create(FloatingTextManager.Center, notice)?.Alpha = StaysLonger;
        if (user.Length == 0) return;
        string noted = TestWorldLogins.Note(description, user, now);
        if (noted != description) new PlayerSaveDescription(noted).Execute();
    }

    private static void ShowInConsole(string[] lines)
    {
        foreach (string line in lines)
        {
            ConsoleController.Instance?.AppendLogLine($"<color=#FE0000>{line}</color>");
            Log.Error(line);
        }
        ScreenManager.DoDelayed(ConsoleDelaySeconds, static () => ConsoleController.Instance?.Show());
    }
}
