namespace VantorGames.HarnockAndZindle.Common.Models;

/// <summary>A member of the own guild as the tournament sees it.</summary>
public sealed class GuildTournamentMember(
    long id, long points, long contributionDate, string name, long playerLevel, long highestLevelReached, long currentLevel,
    long lockStatus, long lockEndTimestamp)
{
    /// <summary>Added to a level once the final reward has been claimed.</summary>
    public const int ClaimFlag = 10_000;

    public long ID => id;
    public long Points => points;
    /// <summary>The end of the lock after a change of guild; points count from then on.</summary>
    public long ContributionDate => contributionDate;
    public string Name => name;
    public long PlayerLevel => playerLevel;
    public long HighestLevelReached => highestLevelReached;
    public long CurrentLevel => currentLevel >= ClaimFlag ? currentLevel - ClaimFlag : currentLevel;
    public long LockStatus => lockStatus;
    /// <summary>Below 1 for a lock without end.</summary>
    public long LockEndTimestamp => lockEndTimestamp;

    public long GuildSwapLockSecondsRemaining => contributionDate - ServerTime;
    public bool IsAccountLocked => lockStatus != 0;
    public bool IsAccountPermanentlyLocked => IsAccountLocked && lockEndTimestamp < 1;
    public long AccountLockSecondsRemaining => IsAccountLocked && !IsAccountPermanentlyLocked ? lockEndTimestamp - ServerTime : 0;
    public bool GuildTournamentDoesContribute => !IsAccountLocked && GuildSwapLockSecondsRemaining < 1;

    private static long ServerTime => (long)GameModelManager.CurrentGameModel.Server.EstimatedServerTime;
}
