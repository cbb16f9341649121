/*
 * Chooses text IDs and numbers for the activity of guild members and builds the tooltip of their
 * gifts. GetActivityTextID and GetActivityValue belong together: one picks the text, the other its
 * number, so a limit changed in one has to be checked in the other. The caller passes the time
 * since the last visit; no clock is read here.
 */
using static VantorGames.Core.Loca.LocaProvider;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>Members of a guild: when they were last seen, and what they give.</summary>
public static class GuildLocaHelper
{
    /// <summary>
    /// The first arm that fits wins, so the arms must run from long to short. 30 hours fail the two
    /// days and give "member_activity_1_day". 12 minutes give "member_activity_min" with the value
    /// 10, as 17 / 10 is cut to 1.
    /// </summary>
    public static string GetActivityTextID(TimeSpan since, bool isOwn) => isOwn ? "member_activity_now" : since switch
    {
        { TotalDays: >= 22 } => "member_inactive",
        { TotalDays: >= 2 } => "member_activity_days",
        { TotalHours: >= 24 } => "member_activity_1_day",
        { TotalHours: >= 2 } => "member_activity_hours",
        { TotalMinutes: >= 55 } => "member_activity_1_hour",
        { TotalMinutes: > 5 } => "member_activity_min",
        _ => "member_activity_now",
    };

    /// <summary>The number in that text.</summary>
    public static int GetActivityValue(TimeSpan since, bool isOwn) => isOwn ? 0 : since switch
    {
        { TotalDays: >= 22 } => 0,
        { TotalDays: >= 1 } => (int)since.TotalDays,
        { TotalMinutes: >= 55 } => (int)since.TotalHours,
        { TotalMinutes: > 5 } => (int)((since.TotalMinutes + 5) / 10) * 10,
        _ => 0,
    };

    /// <summary>"%1 members", also for a guild of one.</summary>
    public static string GetMembersTextID(Guild guild) => guild.RealMembers == 1 ? "member_singular" : "member_plural";

    /// <summary>What a member has given, as a table.</summary>
    public static string GetMemberSkillTooltip(long gold, long xp, long pet, bool isPortraitMode)
    {
        // The same mark follows the name in each line, so the numbers start in one column.
        string column = isPortraitMode ? "<end=460>" : "<end=400>";
        string heading = $"<uppercase><size=32>{Localize("guild_upgrades").Bold().MakeYellow()}</size></uppercase>";
        return string.Join('\n', heading, Line("guild_treasure", gold), Line("guild_instructor", xp), Line("guild_tab_heading_pet", pet));

        string Line(string textID, long level) => Localize(textID) + column + level.ToNumberString().MakeWhite();
    }
}
