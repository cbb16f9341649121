/*
 * Gathers the request tables and reports of the rule classes into the collections that the server
 * works with. GameServer looks up the name of a request in WithoutSession first, and a match there
 * is carried out without any session. Other names are looked up in Requests only after the session
 * and the request number have been accepted. A name that is in neither table is refused as
 * unknown.
 */
namespace VantorGames.World.Web;

/// <summary>All that the world answers, and all that it tells by itself.</summary>
internal static class Catalogue
{
    /// <summary>Requests of players who are not in the world.</summary>
    public static RequestTable WithoutSession => AccountRules.Requests;

    /// <summary>
    /// A rule class has to be listed here before its requests can reach a player with a session.
    /// Even "Poll" must be found in this table, because GameServer looks the name up before it
    /// tests for a quiet poll.
    /// </summary>
    public static RequestTable Requests { get; } = new(
    [
        CharacterRules.Requests, LookUpRules.Requests, UnlockRules.Requests,
        QuestRules.Requests, TaskRules.Requests, WorkRules.Requests, GambleRules.Requests, DiceRules.Requests, WheelRules.Requests,
        ToiletRules.Requests, CalendarRules.Requests, AlbumRules.Requests, IdleRules.Requests, PetRules.Requests,
        ItemRules.Requests, ShopRules.Requests, PotionRules.Requests, StableRules.Requests, SmithRules.Requests, WitchRules.Requests,
        ArenaRules.Requests, HallOfFameRules.Requests, CombatLogRules.Requests, DungeonRules.Requests, LegendaryRules.Requests,
        FortressRules.Requests, FortressAttackRules.Requests, UnderworldRules.Requests,
        GuildRules.Requests, GuildFightRules.Requests, GuildMonsterRules.Requests, TournamentRules.Requests,
        MailRules.Requests, ChatRules.Requests, FriendRules.Requests, DealerRules.Requests,
    ]);

    /// <summary>In the order that the client needs.</summary>
    public static Report[] Reports { get; } =
    [
        .. CharacterRules.Reports, .. ItemRules.Reports, .. SmithRules.Reports, .. WitchRules.Reports, .. WorkRules.Reports, .. DiceRules.Reports,
        .. ToiletRules.Reports, .. CalendarRules.Reports, .. TaskRules.Reports, .. IdleRules.Reports, .. UnlockRules.Reports, .. DungeonRules.Reports,
        .. LegendaryRules.Reports, .. PetRules.Reports, .. FortressRules.Reports, .. UnderworldRules.Reports,
        .. GuildRules.Reports, .. TournamentRules.Reports, .. MailRules.Reports, .. ChatRules.Reports, .. FriendRules.Reports,
        .. CombatLogRules.Reports, .. HallOfFameRules.Reports, .. EventRules.Reports, .. AchievementRules.Reports,
    ];
}
