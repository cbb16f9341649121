/*
 * Keeps the state of the guild tournament: its times, the own player's progress, the guild's
 * members and the daily chests. Phases, guild points and claimable rewards are computed from these
 * values on each read, so a change here shows in them at once. The lists have no setter and are
 * emptied in place, while the chest arrays are replaced whole. A new property needs its own line
 * in ResetModel, or its value outlives the reset.
 */
namespace VantorGames.HarnockAndZindle.Common.Models;

public sealed partial class GuildTournament(GameModel root) : AModel<GameModel>(root)
{
    public long StartTime { get; set; }
    public long EndTime { get; set; }
    public GuildTournamentType Type { get; set; }
    /// <summary>The end of the time after the tournament in which rewards can be claimed.</summary>
    public long ClaimTime { get; set; }
    public long Tickets { get; set; }
    public long NextTicketDate { get; set; }
    public long NextResetDate { get; set; }
    /// <summary>The floor reached by the own player; 0 before joining.</summary>
    public long Level { get; set; }
    public long Points { get; set; }
    public long StartContributingDate { get; set; }
    public bool IsFinalRewardClaimed { get; set; }
    public long FinalRewardPlayerLevel { get; set; }
    public List<GuildTournamentSnackPurchaseData> SnackPurchaseData { get; } = [];
    public GuildTournamentSnack ActiveSnack { get; set; }
    public long PointsToday { get; set; }
    /// <summary>
    /// Must be below both Chests and DailyRewardLevel for a claim: with 3 chests and level 3, a
    /// value of 2 allows one and 3 does not.
    /// </summary>
    public int ClaimedDailyRewardLevel { get; set; }
    public long PointsYesterday { get; set; }
    public long LevelStartToday { get; set; }
    public int ClaimedDailyRewardLevelYesterday { get; set; }
    public long NextMonsterFace { get; set; }
    public long NextMonsterLevel { get; set; }
    public ElementalType NextMonsterElementalType { get; set; }
    public List<GuildTournamentReward> MonsterRewards { get; } = [];
    public List<GuildTournamentReward> ReceivedRewards { get; } = [];
    public List<GuildTournamentBracket> Brackets { get; } = [];
    /// <summary>
    /// The upper bound for HasFinalReward and GetBracketOfRank; 0 shuts out every rank.
    /// </summary>
    public int HighestBracketRank { get; set; }
    public long Rank { get; set; }
    /// <summary>
    /// OwnGuildPoints skips members who are locked, so its sum can change with the clock while this
    /// list stays the same.
    /// </summary>
    public List<GuildTournamentMember> OwnGuildMembers { get; } = [];
    /// <summary>
    /// Reward level n stands at index n - 1, and levels past the end use the last entry: with 100,
    /// 250, 400, level 2 needs 250 and level 9 needs 400.
    /// </summary>
    public long[] ChestRequiredPoints { get; set; } = [];
    public int[] ChestType { get; set; } = [];
    public int DailyRewardLevel { get; set; }
    public GuildTournamentDailyReward DailyReward { get; set; }
    public int DailyGroupPoints { get; set; }
    public long DailyGroupPointsPrevious { get; set; }
    public int DailyRewardNextLevel { get; set; }
    public GuildTournamentDailyReward DailyRewardNext { get; set; }
    public GuildTournamentDailyReward DailyRewardYesterday { get; set; }
    public GuildTournamentDailyReward DailyRewardClaimed { get; set; }
    public GuildTournamentSnackType BonusEffectType { get; set; }
    public int BonusEffectPower { get; set; }

    public override void ResetModel()
    {
        StartTime = EndTime = ClaimTime = 0;
        Type = GuildTournamentType.None;
        Tickets = NextTicketDate = NextResetDate = Level = Points = StartContributingDate = FinalRewardPlayerLevel = 0;
        IsFinalRewardClaimed = false;
        ActiveSnack = default;
        PointsToday = PointsYesterday = LevelStartToday = 0;
        ClaimedDailyRewardLevel = ClaimedDailyRewardLevelYesterday = 0;
        NextMonsterFace = NextMonsterLevel = 0;
        NextMonsterElementalType = ElementalType.None;
        // The int properties are chained apart from the long ones, because an assignment has the
        // type of its target and a long does not convert back to int by itself.
        HighestBracketRank = DailyRewardLevel = DailyRewardNextLevel = DailyGroupPoints = 0;
        Rank = DailyGroupPointsPrevious = 0;
        DailyReward = DailyRewardNext = DailyRewardYesterday = DailyRewardClaimed = default;
        BonusEffectType = GuildTournamentSnackType.Invalid;
        BonusEffectPower = 0;
        // Clearing keeps the same list object, so whoever holds a reference to it sees it become
        // empty.
        SnackPurchaseData.Clear();
        MonsterRewards.Clear();
        ReceivedRewards.Clear();
        Brackets.Clear();
        OwnGuildMembers.Clear();
        ChestRequiredPoints = [];
        ChestType = [];
    }
}
