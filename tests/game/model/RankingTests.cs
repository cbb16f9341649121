namespace VantorGames.HarnockAndZindle.Tests.Model;

public sealed class RankingTests : IDisposable
{
    private readonly TestWorld _world = new();
    private readonly List<long?> _found = [];
    private HeroRanking Ranking => _world.Model.Ranking.Hero;

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData(7, 6, 24)]
    [InlineData(16, 15, 15)]
    [InlineData(100, 15, 15)]
    public void A_page_is_asked_for_around_a_rank(int rank, int higher, int lower)
    {
        Ranking.TryGetRank(rank, Find, out _);
        var request = Assert.IsType<PlayerGetHallOfFameRequest>(ARequest.Requests[^1]);
        Assert.Equal((rank, higher, lower), (request.Rank, request.HigherRanks, request.LowerRanks));
    }

    [Fact]
    public void Whoever_asks_meanwhile_gets_the_same_answer()
    {
        Ranking.TryGetRank(20, Find, out _);
        Ranking.TryGetRank(30, Find, out _);
        Ranking.TryGetRank(40, Find, out _);
        Assert.Equal(2, _world.Transport.Waiting);
        Add(20, "Bo");
        Add(30, "Di");
        _world.Transport.Answer("");
        Assert.Equal([20, 30], _found);
        Assert.True(Ranking.TryGetRank(20, null, out _));
        Assert.True(Ranking.TryGetRank("bO", null, out _));
    }

    [Fact]
    public void A_rank_that_the_server_left_out_is_asked_for_again_after_a_while()
    {
        Ranking.TryGetRank(100, Find, out _);
        _world.Transport.Fail();
        Assert.Equal([null], _found);
        _world.Pass(seconds: 9);
        Ranking.TryGetRank(100, Find, out _);
        Assert.Equal(0, _world.Transport.Waiting);
        _world.Pass(seconds: 1);
        Ranking.TryGetRank(100, Find, out _);
        Assert.Equal(1, _world.Transport.Waiting);
    }

    [Fact]
    public void An_entry_ages_and_a_name_holds_up_no_other()
    {
        Add(20, "Bo");
        _world.Pass(seconds: 14);
        Assert.True(Ranking.TryGetRank("Bo", Find, out _));
        Ranking.UpdatePlayerRank("Bo", Find);
        Ranking.UpdatePlayerRank("bo", Find);
        _world.Pass(seconds: 1);
        Assert.False(Ranking.TryGetRank(20, Find, out var old));
        Assert.Equal(20, old?.Rank);
        Ranking.TryGetRank("Di", Find, out _);
        Ranking.TryGetRank(3, Find, out _);
        Assert.Equal(4, _world.Transport.Waiting);
    }

    private void Find(HeroRank? entry) => _found.Add(entry?.Rank);
    private void Add(long rank, string name) =>
        Ranking.AddRank(new HeroRank(rank, name, "", 1, 0, Class.Mage, "", (long)_world.Model.Server.EstimatedServerTime));
}
