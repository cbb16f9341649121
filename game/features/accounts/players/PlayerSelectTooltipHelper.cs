using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Tells of a hero on this device what his picture does not.</summary>
public static class PlayerSelectTooltipHelper
{
    private static HZFontColorConstants Colors => ColorProvider.FontColors;

    public static string GetPlayerTooltip(PlayerData player)
    {
        string level = player.Level > 0 ? $" ({LocaProvider.Localize("level", player.Level.ToNumberString())})" : "";
        List<string> lines =
        [
            player.Name.MakeWhite() + level,
            WorldSelectLocaHelper.GetLocalizedWorldName(player.Server).Colorize(Colors.Disabled),
            GetLastLogin(player),
        ];
        if (player.SSO.Length > 0)
        {
            string method = player.SSO.Replace(' ', '_');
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
        string textID = GuildLocaHelper.GetActivityTextID(since, isOwn: false);
        string activity = textID == "member_activity_now" ? LocaProvider.Localize("member_activity_min", "< 5")
            : LocaProvider.Localize(textID, GuildLocaHelper.GetActivityValue(since, isOwn: false).ToNumberString()).RemoveColor();
        return $"{label}: {activity}".Colorize(since.TotalHours < 1 ? Colors.Green : since.TotalDays > 14 ? Colors.Red : Colors.White);
    }
}
