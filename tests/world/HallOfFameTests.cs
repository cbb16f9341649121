/*
 * Checks that the halls of fame agree with the pages of the players in them and that they change
 * as time passes. Read fetches thirty neighbouring ranks of the hall of heroes, compares the rows
 * with the players' own pages, and returns the names in order for the tests to compare. The halls
 * of fortresses and pets are tested by setting up Anna in the realm first.
 */
using VantorGames.HarnockAndZindle.FortressModel;
using VantorGames.World.Features;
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
        // Read sends many requests, but no time passes, so the order must stay the same.
        Assert.Equal(before, Read());
        for (int day = 0; day < 3; day++)
        {
            _game.Pass(24 * 3600);
            string[] today = Read();
            Assert.NotEqual(before, today);
            // Sorted by name the lists are equal: the thirty change places among themselves, and
            // nobody enters or leaves this stretch.
            Assert.Equal(before.Order(), today.Order());
            before = today;
        }
    }

    [Fact]
    public void Nobody_reads_the_alphabet_down_the_hall()
    {
        // Places of the first names in the list of women's names. Names not found there give -1
        // and are dropped.
        int[] women = [.. Read().Select(name => Array.IndexOf(Words.WomensNames, name.Split(' ')[0])).Where(place => place >= 0)];
        // Counts neighbours whose second name stands one to three places before the first in the
        // list. More than a third of them would look like an alphabet read backwards.
        Assert.InRange(women.Zip(women.Skip(1)).Count(pair => pair.First - pair.Second is > 0 and < 4), 0, women.Length / 3);
    }

    [Fact]
    public void A_new_fortress_stands_beside_the_last_and_all_are_as_large_as_their_own_pages_say()
    {
        var hero = _game.World.Realm.Find("Anna")!;
        (hero.Level, hero.BuildingLevel[0], hero.FortressHonor) = (25, 1, 100);
        _game.Do(new FortressGetHallOfFameRequest { Name = "Anna", HigherRanks = 40, LowerRanks = 5 });
        var hall = _game.Model.Ranking.Fortress;
        Assert.Equal((hall.MaxRank, 1), (hall.GetRank("Anna")!.Rank, hall.GetRank("Anna")!.Upgrade));
        // The 40 ranks above Anna. Her own, the last, was checked before.
        for (long rank = hall.MaxRank - 40; rank < hall.MaxRank; rank++)
        {
            var row = hall.GetRank(rank)!;
            _game.Do(new PlayerLookAtRequest(row.PlayerName));
            var player = _game.Model.Players.GetPlayer(row.PlayerName)!;
            Assert.True(_game.Model.Fortresses.TryGetFortress(player.ID, out var fortress));
            Assert.Equal((row.Rank, row.Upgrade), (player.FortressRank, fortress.FortressUpgrade));
            Assert.InRange(fortress.GetBuildingLevel(BuildingType.Fortress), 1, 20);
        }
    }

    [Fact]
    public void Whoever_has_his_first_pets_meets_rivals_who_stand_in_the_hall_of_pets()
    {
        var (hero, realm) = (_game.World.Realm.Find("Anna")!, _game.World.Realm);
        hero.Level = OpensAt.Pets;
        for (int rival = 0; rival < 50; rival++)
        {
            // Reset in each round so that PassTime looks for a rival again.
            hero.Pets.PlayerID = 0;
            PetRules.PassTime(hero, realm);
            Assert.InRange(HallOfFameRules.Pets.GetCrowdRank(Crowd.GetNumber(hero.Pets.EnemyID), realm), 1, long.MaxValue);
        }
    }

    /// <summary>Who stands where today.</summary>
    private string[] Read()
    {
        // First itself is one of the rows, so 29 lower ranks make thirty.
        _game.Do(new PlayerGetHallOfFameRequest { Rank = First, LowerRanks = Last - First });
        var rows = Enumerable.Range(First, Last - First + 1).Select(rank => _game.Model.Ranking.Hero.GetRank(rank)!).ToArray();
        // The sort is stable, so rows of equal honour may stand in either order.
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
