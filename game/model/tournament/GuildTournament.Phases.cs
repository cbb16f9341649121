/*
 * Places the estimated server time against StartTime, EndTime and ClaimTime. The fight includes
 * EndTime itself and the claim phase starts just after it, so at any one moment only one of them
 * holds. Both flags also demand that their times are known, and the two type properties share
 * TypeUntil.
 */
namespace VantorGames.HarnockAndZindle.Common.Models;

/// <summary>First the guilds fight, then they claim their rewards. A time of 0 is not known yet.</summary>
public sealed partial class GuildTournament
{
    public const int MaxLevels = 500;
    public const int LevelRequierement = OpensAt.Tournament;
    public const int MaxTicketAmount = 10;
    public const int TicketGeneratedAmount = 1;
    public const int TicketGenerationTime = 30;
    public const int DelevelTime = 24;
    public const int DelevelAmount = 20;
    public const int NoContributionTimeLeave = GuildPartings.HoursAfterLeaving;
    public const int NoContributionTimeKick = GuildPartings.HoursAfterKick;
    public const int PointReductionPercentOnLeave = GuildPartings.LostPercent;
    public const int PortraitRewardDuration = 60;

    /// <summary>
    /// Negative once EndTime has passed, and also while EndTime is 0.
    /// </summary>
    public double SecondsLeft => EndTime - Now;
    public double SecondsLeftClaiming => ClaimTime - Now;
    public double SecondsLeftFreeTicket => NextTicketDate - Now;
    /// <summary>Until the player falls back some floors.</summary>
    public double SecondsLeftDelevel => NextResetDate - Now;
    /// <summary>
    /// The length of the whole claim phase, not what is left of it; 2.5 days give 2.
    /// </summary>
    public int ClaimTimeInDays => (int)((ClaimTime - EndTime) / Periods.Day);

    public bool Joined => Level > 0;
    public bool IsActive => StartTime != 0 && EndTime != 0 && StartTime <= Now && Now <= EndTime;
    public bool IsInClaimPhase => EndTime != 0 && ClaimTime != 0 && EndTime < Now && Now <= ClaimTime;
    public bool IsInteractionFrameActive => IsActive && Level <= MaxLevels && Root.Guilds.HasOwnGuild;

    public GuildTournamentType OpenTournamentType => TypeUntil(EndTime);
    /// <summary>The claim phase counts too.</summary>
    public GuildTournamentType CurrentTournamentType => TypeUntil(ClaimTime);

    private double Now => Root.Server.EstimatedServerTime;

    /// <summary>
    /// Compares whole seconds: with an end of 200, a Now of 200.5 still gives Type, though IsActive
    /// is already false.
    /// </summary>
    private GuildTournamentType TypeUntil(long end) => StartTime <= (long)Now && (long)Now <= end ? Type : GuildTournamentType.None;
}
