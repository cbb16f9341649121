namespace VantorGames.World.Web;

/// <summary>All that the world answers, and all that it tells by itself.</summary>
internal static class Catalogue
{
    /// <summary>Requests of players who are not in the world.</summary>
    public static RequestTable WithoutSession => AccountRules.Requests;

    public static RequestTable Requests { get; } = new(
    [
        CharacterRules.Requests, QuestRules.Requests, StableRules.Requests, LookUpRules.Requests, ArenaRules.Requests, HallOfFameRules.Requests,
        DungeonRules.Requests, PetRules.Requests, FortressRules.Requests, FortressAttackRules.Requests, UnderworldRules.Requests,
        GuildRules.Requests, GuildFightRules.Requests, MailRules.Requests, ChatRules.Requests, FriendRules.Requests, CombatLogRules.Requests,
    ]);

    /// <summary>In the order that the client needs.</summary>
    public static Report[] Reports { get; } =
    [
        .. CharacterRules.Reports, .. DungeonRules.Reports, .. PetRules.Reports, .. FortressRules.Reports, .. UnderworldRules.Reports,
        .. GuildRules.Reports, .. MailRules.Reports, .. ChatRules.Reports, .. FriendRules.Reports, .. CombatLogRules.Reports,
    ];
}
