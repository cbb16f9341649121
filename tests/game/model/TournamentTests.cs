namespace VantorGames.HarnockAndZindle.Tests.Model;

public sealed class TournamentTests : IDisposable
{
    private readonly TestWorld _world = new();
    private GuildTournament Tournament => _world.Model.GuildTournament;

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData(999, "")]
    [InlineData(1000, "fight open")]
    [InlineData(1100, "fight reward open")]
    [InlineData(1101, "claim reward")]
    [InlineData(1200, "claim reward")]
    [InlineData(1201, "")]
    public void Rewards_are_claimed_when_the_fights_are_over(int now, string phase)
    {
        (Tournament.StartTime, Tournament.EndTime, Tournament.ClaimTime) = (1000, 1100, 1200);
        (Tournament.Type, Tournament.Rank, Tournament.HighestBracketRank) = (GuildTournamentType.LustAnger, 3, 3);
        _world.Model.Server.LastTimeStamp = now;
        string[] phases =
        [
            Tournament.IsActive ? "fight" : "", Tournament.IsInClaimPhase ? "claim" : "", Tournament.CanClaimFinalReward ? "reward" : "",
            Tournament.OpenTournamentType != GuildTournamentType.None ? "open" : "",
        ];
        Assert.Equal(phase, string.Join(' ', phases.Where(name => name.Length > 0)));
        Tournament.Rank = 4;
        Assert.False(Tournament.CanClaimFinalReward);
    }

    [Theory]
    [InlineData(0, 0, 0, 2)]
    [InlineData(1, 10, 0, 2)]
    [InlineData(4, 40, 2, 0)]
    [InlineData(9, 50, 2, 1)]
    public void Chests_come_one_after_the_other(int level, int points, int golden, int type)
    {
        (Tournament.ChestRequiredPoints, Tournament.ChestType) = ([10, 20, 30, 40, 50], [2, 0, 1, 0, 1]);
        Assert.Equal((points, golden, type),
            (Tournament.GetPointsRequiredForDailyReward(level), Tournament.GetCollectedChestCounts(level, 0), Tournament.GetChestType(level)));
    }

    [Fact]
    public void Locked_members_and_newcomers_earn_nothing_for_the_guild()
    {
        Tournament.OwnGuildMembers.AddRange([Member(1), Member(10, joined: 1010), Member(100, lockStatus: 1), Member(1000,
            lockStatus: 1, lockEnd: 1060)]);
        Assert.Equal(1, Tournament.OwnGuildPoints);
        Assert.Equal([(false, 0L), (false, 0L), (true, 0L), (false, 60L)],
            Tournament.OwnGuildMembers.Select(member => (member.IsAccountPermanentlyLocked, member.AccountLockSecondsRemaining)));
        _world.Pass(seconds: 10);
        Assert.Equal(11, Tournament.OwnGuildPoints);
        Assert.All(Tournament.OwnGuildMembers, member => Assert.Equal(237, member.CurrentLevel));
    }

    private static GuildTournamentMember Member(int points, long joined = 0, long lockStatus = 0, long lockEnd = 0) =>
        new(points, points, joined, "", 50, 300, points % 2 == 0 ? 237 : 10_237, lockStatus, lockEnd);
}
