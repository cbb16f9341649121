namespace VantorGames.HarnockAndZindle.Common.Models;

/// <summary>The chests that a guild earns from day to day, and its reward in the end.</summary>
public sealed partial class GuildTournament
{
    public long OwnGuildPoints
    {
        get
        {
            long points = 0;
            foreach (var member in OwnGuildMembers)
                if (member.GuildTournamentDoesContribute) points += member.Points;
            return points;
        }
    }

    public bool HasFinalReward => Rank >= 1 && Rank <= HighestBracketRank;
    public bool CanClaimFinalReward =>
        StartTime != 0 && EndTime != 0 && ClaimTime != 0 && EndTime <= Now && Now <= ClaimTime && HasFinalReward && !IsFinalRewardClaimed;

    public int Chests => ChestRequiredPoints.Length;
    public long PointsDailyReward => GetPointsRequiredForDailyReward(DailyRewardLevel);
    public long PointsNextDailyReward => GetPointsRequiredForDailyReward(DailyRewardNextLevel);
    public bool CanClaimDailyReward => ClaimedDailyRewardLevel < Chests && ClaimedDailyRewardLevel < DailyRewardLevel;
    public bool CanClaimDailyRewardYesterday =>
        Root.Guilds.Own is { } guild && ClaimedDailyRewardLevelYesterday < guild.TournamentRewardLevelYesterday && DailyRewardYesterday.EndLevel > 0;

    public GuildTournamentMember? GetMember(long id) => OwnGuildMembers.Find(member => member.ID == id);

    public GuildTournamentBracket? GetBracketOfRank(int rank) =>
        rank < 1 || rank > HighestBracketRank ? null : Brackets.Find(bracket => bracket.RankStart <= rank && rank <= bracket.RankEnd);

    public long GetPointsRequiredForDailyReward(int rewardLevel) =>
        rewardLevel < 1 || Chests == 0 ? 0 : ChestRequiredPoints[Math.Min(rewardLevel, Chests) - 1];

    /// <summary>The kind of a daily chest; a level beyond the chests means the nearest one.</summary>
    public int GetChestType(int level) => ChestType.Length == 0 ? 0 : ChestType[Math.Clamp(level, 1, ChestType.Length) - 1];

    /// <summary>How many of the chests up to a level are of a kind.</summary>
    public int GetCollectedChestCounts(int level, int type)
    {
        int count = 0;
        for (int i = 0; i < level && i < ChestType.Length; i++)
            if (ChestType[i] == type) count++;
        return count;
    }
}
