/*
 * Puts stored data of a hero into words. GetPlayerTooltip joins its lines with breaks, leaving out
 * what does not apply, and takes the login line from GetLastLogin. Large plates show that same
 * line by itself.
 */
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The tooltip of a stored hero: his level and world, his last login, and whether his account is safe.</summary>
public static class PlayerSelectTooltipHelper
{
    private static HZFontColorConstants Colors => ColorProvider.FontColors;

    public static string GetPlayerTooltip(PlayerData player)
    {
        string level = player.Level > 0 ? $" ({LocaProvider.Localize("level", player.Level.ToNumberString())})" : "";
        List<string> lines =
        [
            player.Name.MakeWhite() + level,
            WorldSelectLocaHelper.StripCredentials(player.Server).Colorize(Colors.Disabled),
            GetLastLogin(player),
        ];
        if (player.SSO.Length > 0)
        {
            string method = SsoManager.ToSsoMethodLocaName(player.SSO);
            // The first text that exists is taken; if neither does, the line is left out.
            string? known = Array.Find([$"connected_with_{method}_title", $"social_network_popup_{method}"], LocaProvider.HasLoca);
            if (known != null) lines.Add(LocaProvider.Localize(known).MakeGreen());
        }
        if (player.Unsaved) lines.Add(LocaProvider.Localize("character_not_saved_yet").MakeRed());
        return string.Join("<br>", lines);
    }

    public static string GetLastLogin(PlayerData player)
    {
        string label = LocaProvider.Localize("nav_login");
        if (player.LastLoginTimestamp < 1) return $"{label}: ?".Colorize(Colors.Grey);
        var since = TimeSpan.FromSeconds(UnixTimestamp.UtcSeconds - player.LastLoginTimestamp);
        // Minutes are rounded to tens: 14 gives (14 + 5) / 10 * 10 = 10, and 15 gives 20. From 55
        // minutes to just under two hours it says one hour, then whole hours, then days up to 21.
        string activity = since.TotalMinutes switch
        {
            < 5 => LocaProvider.Localize("member_activity_min", "< 5"),
            < 55 => LocaProvider.Localize("member_activity_min", ((since.Minutes + 5) / 10 * 10).ToNumberString()),
            < 120 => LocaProvider.Localize("member_activity_1_hour"),
            _ => since.Days switch
            {
                0 => LocaProvider.Localize("member_activity_hours", since.Hours.ToNumberString()),
                1 => LocaProvider.Localize("member_activity_1_day"),
                < 22 => LocaProvider.Localize("member_activity_days", since.Days.ToNumberString()),
                _ => LocaProvider.Localize("member_inactive").RemoveColor(),
            },
        };
        // Colour has limits of its own: 57 minutes read as one hour but are still green, and red
        // begins after 14 days, well before the text says inactive.
        return $"{label}: {activity}".Colorize(since.TotalHours < 1 ? Colors.Green : since.TotalDays > 14 ? Colors.Red : Colors.White);
    }
}
