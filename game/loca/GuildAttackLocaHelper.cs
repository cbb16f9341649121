/*
 * Finds the one state that tells how the player's guild stands to the guild on view, once for
 * attacks and once for defences. Both methods return at the first test that holds, so the order of
 * the tests is the ranking of the reasons, and moving one changes what players read. CanTakePart
 * is shared by both and lets a leader through whatever his waiting time.
 */
using VantorGames.Core.UI.Components;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>
/// OwnIsOnRaid and MembershipTooShort are found before the viewed guild is looked at, so they turn
/// up for foreign guilds too.
/// </summary>
public enum GuildAttackState
{
    OwnGuild = 0, MembershipTooShort = 1, OwnIsOnRaid = 2, OwnIsAttacking = 3, OwnCoolingDown = 4, OwnNormalMember = 5,
    OtherIsAttacked = 6, OtherIsAttackedByDifferent = 7, OtherCanNotFightWith = 8, OtherAlreadyUnderAttack = 9,
    OtherCoolingDown = 10, OtherNormalMember = 11, OtherGuild = 12,
}

/// <summary>
/// The numbers do not match those of GuildAttackState: MembershipTooShort is 0 here and 1 there, so
/// never cast one to the other.
/// </summary>
public enum GuildDefenseState
{
    MembershipTooShort = 0, OwnIsDefending = 1, OwnCoolingDown = 2, OwnGuild = 3, OtherDefendingAgainst = 4,
    OtherCoolingDown = 5, OtherIsAttacking = 6, OtherIsNotAttacking = 7,
}

/// <summary>What the own player may hear about attacks of the guild that he looks at. The first reason counts.</summary>
public static class GuildAttackLocaHelper
{
    public static GuildAttackState GetGuildAttackState(Guild current, GameModel model)
    {
        // A player without a guild is treated like a member without the rank to attack.
        if (model.Guilds.Own is not { } own) return GuildAttackState.OtherNormalMember;
        bool isNormalMember = own.OwnMember?.Rank == GuildRankType.Member;
        // Comes before the waiting time, so a newcomer whose guild is on a raid gets OwnIsOnRaid.
        if (own.IsOnRaid) return GuildAttackState.OwnIsOnRaid;
        if (!CanTakePart(model)) return GuildAttackState.MembershipTooShort;
        if (current.IsOwnGuild)
        {
            return own.IsAttacking ? GuildAttackState.OwnIsAttacking
                : own.AttackIsCoolingDown ? GuildAttackState.OwnCoolingDown
                : isNormalMember ? GuildAttackState.OwnNormalMember
                : GuildAttackState.OwnGuild;
        }
        // While the own guild attacks, only the target matters; whether the viewed guild could be
        // fought is not asked.
        if (own.IsAttacking)
            return own.AttackTarget == current.ID ? GuildAttackState.OtherIsAttacked : GuildAttackState.OtherIsAttackedByDifferent;
        if (!own.CanFightWith(current)) return GuildAttackState.OtherCanNotFightWith;
        if (current.IsDefending) return GuildAttackState.OtherAlreadyUnderAttack;
        if (own.AttackIsCoolingDown) return GuildAttackState.OtherCoolingDown;
        return isNormalMember ? GuildAttackState.OtherNormalMember : GuildAttackState.OtherGuild;
    }

    public static GuildDefenseState GetGuildDefenseState(Guild current, GameModel model)
    {
        var own = model.Guilds.Own;
        if (own != null && !CanTakePart(model)) return GuildDefenseState.MembershipTooShort;
        if (own != null && current.IsOwnGuild)
        {
            return own.IsDefending ? GuildDefenseState.OwnIsDefending
                : own.DefenseIsCoolingDown ? GuildDefenseState.OwnCoolingDown
                : GuildDefenseState.OwnGuild;
        }
        // Without a guild, own is null and both comparisons fail, so the answer depends on the
        // viewed guild alone.
        if (own?.DefenseTarget == current.ID) return GuildDefenseState.OtherDefendingAgainst;
        if (own?.DefenseIsCoolingDown == true) return GuildDefenseState.OtherCoolingDown;
        return current.IsAttacking ? GuildDefenseState.OtherIsAttacking : GuildDefenseState.OtherIsNotAttacking;
    }

    public static void SetOwnGuildGuildAttackMembershipTooShort(LocaText label) => label.TextID = "guild_attack_label_no_hop_delay";
    public static void SetOwnGuildGuildDefenseMembershipTooShort(LocaText label) => label.TextID = "guild_defense_label_no_hop_delay";

    /// <summary>Newcomers wait a day before they fight for their guild, but not its leader.</summary>
    internal static bool CanTakePart(GameModel model) =>
        model.Players.Own.CanGuildAttack || model.Guilds.Own?.OwnMember?.Rank == GuildRankType.Leader;
}
