/*
 * Puts the raids of a guild into words: text IDs and names derived from a raid level, the
 * situation the player's guild is in, and labels filled to suit it. GetRaidState only names the
 * situation; the caller picks the matching label method and hands in names, numbers and times as
 * finished strings. The label methods all end in Set, which gives a label its values and then its
 * text ID.
 */
using VantorGames.Core.UI.Components;

namespace VantorGames.HarnockAndZindle.Loca;

public enum GuildRaidState
{
    None = 0, OtherGuild = 1, AllCompleted = 2, CoolingDown = 3, MembershipTooShort = 4, IsOnRaid = 5, IsAttacking = 6, CanStart = 7,
}

/// <summary>Raids come in three rounds of fifty.</summary>
public static class RaidLocaHelper
{
    /// <summary>
    /// Made once and shared by the labels that show progress, where it is the last value or the one
    /// before it.
    /// </summary>
    private static readonly string AllRaidsText = $"{GuildFights.Raids}";

    /// <summary>
    /// Names repeat with each round, so the level wraps: with fifty raids to a round, 50 gives 050
    /// and 51 gives 001. Taking 1 off before the remainder and adding it afterwards keeps 50 from
    /// becoming 000.
    /// </summary>
    public static string RaidTitleTextID(long level) => $"guild_raid_name_{((level - 1) % GuildFights.RaidsOfRound + 1).ToLeadingZeroesString(3)}";

    /// <summary>
    /// The switch binds to the level alone, before the plus: levels 51 to 100 get the nightmare
    /// suffix, 101 and up the hell one.
    /// </summary>
    public static string NextRaidName(Guild guild) => LocaProvider.Localize(RaidTitleTextID(guild.NextRaidLevel)) + guild.NextRaidLevel switch
    {
        > 2 * GuildFights.RaidsOfRound => $"({LocaProvider.Localize("difficulty_hell")})",
        > GuildFights.RaidsOfRound => $"({LocaProvider.Localize("difficulty_nightmare")})",
        _ => "",
    };

    /// <summary>
    /// The first test that holds wins, so their order ranks the states: a guild that is cooling
    /// down is reported as such even while IsOnRaid is true.
    /// </summary>
    public static GuildRaidState GetRaidState(Guild current, GameModel model)
    {
        if (!current.IsOwnGuild) return GuildRaidState.OtherGuild;
        if (current.RaidLevel >= GuildFights.Raids) return GuildRaidState.AllCompleted;
        if (current.AttackIsCoolingDown) return GuildRaidState.CoolingDown;
        if (!GuildAttackLocaHelper.CanTakePart(model)) return GuildRaidState.MembershipTooShort;
        if (current.IsOnRaid) return GuildRaidState.IsOnRaid;
        if (current.IsAttacking) return GuildRaidState.IsAttacking;
        // Without an own member the rank is null and matches neither pattern, which leads to None.
        return current.OwnMember?.Rank is GuildRankType.Leader or GuildRankType.Officier && model.Players.Own.Character.Level >= GuildFights.RaidLevel
            ? GuildRaidState.CanStart
            : GuildRaidState.None;
    }

    /// <summary>Who has called for the attack.</summary>
    public static string GetAttackDeclarerName(Guild guild) =>
        guild.GetMember(guild.AttackDeclarer)?.Name ?? guild.Root.Players.GetPlayer(guild.AttackDeclarer)?.Name ?? "???";

    public static void SetOwnGuildNoRaid(LocaText label, string nextRaidName, string nextRaid) =>
        Set(label, "guild_raid_label_no_raid", nextRaidName, nextRaid, AllRaidsText);
    public static void SetOtherGuildRaid(LocaText label, string raidName, string raid) =>
        Set(label, "guild_raid_label_no_raid", raidName, raid, AllRaidsText);
    public static void SetOwnGuildCanStartRaid(LocaText label, string nextRaidName, string nextRaid) =>
        Set(label, "guild_raid_label_can_commence_raid", nextRaidName, nextRaid, AllRaidsText,
            ResourceLocaHelper.LocalizeCoinsIconFirst(PriceCalculations.GuildRaidPrice, showSilver: true));
    public static void SetOwnGuildRaidIsAttacking(LocaText label, string nextRaidName, string lastRaid) =>
        Set(label, "guild_raid_label_upcoming_attack", nextRaidName, lastRaid, AllRaidsText);
    /// <summary>
    /// The time comes second, before the raid's number, as in the cooldown label.
    /// </summary>
    public static void SetOwnGuildIsOnRaid(LocaText label, Guild guild, bool joinsAttack, string nextRaidName, string nextRaid, string attackTime) =>
        Set(label, joinsAttack ? "guild_raid_label_raiding_ok" : "guild_raid_label_raiding_not_joined",
            nextRaidName, attackTime, nextRaid, AllRaidsText, GetAttackDeclarerName(guild));
    /// <summary>
    /// With no values given, Set stores an empty array, so none from an earlier state stay on the
    /// label.
    /// </summary>
    public static void SetOwnGuildRaidMembershipTooShort(LocaText label) => Set(label, "guild_raid_label_no_hop_delay");
    public static void SetOwnGuildAllRaidsCompleted(LocaText label) => Set(label, "guild_raid_label_all_completed");

    /// <summary>All on one line.</summary>
    public static void SetOwnGuildRaidCoolingDown(LocaText label, string nextRaidName, string lastRaid, string attackTime)
    {
        label.RemoveIndexSelection();
        label.PostProcess = text => text.Replace('\n', ' ');
        Set(label, "guild_raid_label_cooldown_time", nextRaidName, attackTime, lastRaid, AllRaidsText);
    }

    // The values come first, so that the text is never made without them.
    private static void Set(LocaText label, string textID, params string[] values)
    {
        label.Values = [values];
        label.TextID = textID;
    }
}
