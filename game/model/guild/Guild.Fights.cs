/*
 * Interprets the guild's raw progress numbers and fight targets. Portal, raid and hydra levels are
 * turned into the next opponent, and the sign or special value of a target tells what kind of
 * fight is pending. Portal fights are compared by calendar day in server time, through the own
 * member's last fight.
 */
namespace VantorGames.HarnockAndZindle.Models;

/// <summary>How the guild stands in its portal, its raids, its battles and against the hydra.</summary>
public sealed partial class Guild
{
    public bool PortalCompleted => GuildPortalLevel >= Portals.Levels;
    public int CurrentPortalMonsterID => GuildPortalLevel + Portals.FirstDemonOfGuild;
    /// <summary>
    /// Act and floor both count from 1. If an act had 10 levels, level 23 would be act 3, floor 4.
    /// </summary>
    public int PortalAct => GuildPortalLevel / Portals.LevelsOfAct + 1;
    public int PortalFloor => GuildPortalLevel % Portals.LevelsOfAct + 1;
    /// <summary>
    /// False when the player has no slot in this guild.
    /// </summary>
    public bool FoughtPortalToday => OwnMember is { } member && LastPortalFight(member) == Today;
    /// <summary>
    /// The cheap checks come first; HasPortal and OwnMember each search the member list.
    /// </summary>
    public bool IsPortalFightNotJoined =>
        IsOwnGuild && HasPortal && !PortalCompleted && Root.Players.Own.Character.Level >= OpensAt.Portal
        && OwnMember is { } member && LastPortalFight(member) < Today;

    public bool IsOnRaid => AttackTarget == GuildFights.RaidTarget;
    /// <summary>
    /// The raid target is positive as well, so it has to be excluded.
    /// </summary>
    public bool IsAttacking => AttackTarget > 0 && !IsOnRaid;
    public bool AttackIsCoolingDown => AttackTarget < 0;
    public bool IsDefending => DefenseTarget > 0;
    public bool DefenseIsCoolingDown => DefenseTarget < 0;

    public long NextRaidLevel => RaidLevel + 1;
    public int NextRaidMonsterIndex => GuildFights.GetRaidMonster(RaidLevel);
    /// <summary>The raids begin anew, with stronger monsters.</summary>
    public int NextRaidVariant => (int)RaidLevel / GuildFights.RaidsOfRound + 1;

    public int HydraID => HydraLevel + GuildFights.FirstHydra;
    /// <summary>
    /// Multiplying first keeps the integer division exact enough: 50 of 200 gives 25, not 0. A
    /// maximum of 0 reads as full life.
    /// </summary>
    public int HydraLifePercent => HydraLifeMax == 0 ? 100 : (int)(HydraLife * 100 / HydraLifeMax);

    private DateTime Today => Root.Server.EstimatedServerDateTime.Date;

    /// <summary>
    /// Cut to the day, so that it can be compared with Today.
    /// </summary>
    private static DateTime LastPortalFight(GuildMember member) => Server.UnixTimeStampToDateTime(member.LastFightDate).Date;
}

public static class GuildExtensions
{
    private const int RanksAbove = 20;
    private const int HonorAbove = 3000;

    /// <summary>Only a guild that is not far above the own one may be attacked.</summary>
    public static bool CanFightWith(this Guild ownGuild, Guild guild) =>
        ownGuild.Rank - guild.Rank <= RanksAbove || guild.Honor - ownGuild.Honor <= HonorAbove;
}
