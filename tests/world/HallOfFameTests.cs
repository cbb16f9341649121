using VantorGames.World.Players;

namespace VantorGames.World.Tests;

public sealed class HallOfFameTests : IDisposable
{
    private const int First = 2001, Last = 2030;

    private readonly PlayedWorld _game = new PlayedWorld().Begin();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Neighbours_change_places_from_day_to_day_and_their_own_pages_agree()
    {
        string[] before = Read();
        Assert.Equal(before, Read());
        for (int day = 0; day < 3; day++)
        {
            _game.Pass(24 * 3600);
            string[] today = Read();
            Assert.NotEqual(before, today);
            Assert.Equal(before.Order(), today.Order());
            before = today;
        }
    }

    [Fact]
    public void Nobody_reads_the_alphabet_down_the_hall()
    {
        int[] women = [.. Read().Select(name => Array.IndexOf(Words.WomensNames, name.Split(' ')[0])).Where(place => place >= 0)];
        Assert.InRange(women.Zip(women.Skip(1)).Count(pair => pair.First - pair.Second is > 0 and < 4), 0, women.Length / 3);
    }

    /// <summary>Who stands where today.</summary>
    private string[] Read()
    {
        _game.Do(new PlayerGetHallOfFameRequest { Rank = First, LowerRanks = Last - First });
        var rows = Enumerable.Range(First, Last - First + 1).Select(rank => _game.Model.Ranking.Hero.GetRank(rank)!).ToArray();
        Assert.Equal(rows.OrderByDescending(row => row.Honor), rows);
        foreach (var row in rows)
        {
            _game.Do(new PlayerLookAtRequest(row.PlayerName));
            var player = _game.Model.Players.GetPlayer(row.PlayerName)!;
            Assert.Equal((row.Rank, row.Honor), (player.HeroRank, player.Honor));
        }
        return [.. rows.Select(row => row.PlayerName)];
    }
}
