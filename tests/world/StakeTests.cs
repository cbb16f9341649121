/*
 * Checks how honour moves after fights: whether a newcomer rises to the ranks of heroes near his
 * level, and how much a defeat costs. Stakes.Settle gives the change for one of the four halls
 * that Find looks up, and the first test books it on the hero itself before the next rival is
 * chosen.
 */
using VantorGames.World.Features;
using VantorGames.World.Fights;
using VantorGames.World.Players;

namespace VantorGames.World.Tests;

/// <summary>The honour that heroes fight for.</summary>
public sealed class StakeTests
{
    private const int Weeks = 4, WinsOfWeek = 15;

    public static TheoryData<string> Halls => ["heroes", "fortresses", "pets", "underworlds"];

    [Theory]
    [MemberData(nameof(Halls))]
    public void Weeks_of_fights_bring_a_grown_newcomer_among_his_equals_and_there_he_stays(string hall)
    {
        const int Level = 150;
        using var game = new PlayedWorld().Begin();
        var (hero, standings) = (game.World.Realm.Find("Anna")!, Find(hall));
        (hero.Level, hero.Honor, hero.FortressHonor, hero.Pets.Honor, hero.UnderworldHonor) = (Level, 100, 100, 100, 100);
        // 4 * 15 * 4 / 3 makes 80 fights, of which three in four are won: 60 victories, or 15 for
        // each of 4 weeks.
        for (int fight = 0; fight < Weeks * WinsOfWeek * 4 / 3; fight++)
        {
            var rival = Crowd.Meet(ArenaRules.FindEqual(hero, side: 0, game.World.Realm));
            Add(Stakes.Settle(game.World.Realm, standings, hero, rival, won: fight % 4 < 3));
        }
        long rank = standings.GetRank(hero, game.World.Realm);
        // A better rank is a smaller number, so the level above, 180, gives the lower bound and
        // 120 the upper.
        Assert.InRange(rank, Crowd.FindLevel(Level * 6 / 5), Crowd.FindLevel(Level * 4 / 5));

        // The four honours start equal and move together, so the test need not know which one the
        // hall reads.
        void Add(long honor)
        {
            hero.Honor += honor;
            hero.FortressHonor += honor;
            hero.Pets.Honor += honor;
            hero.UnderworldHonor += honor;
        }
    }

    [Theory]
    [InlineData(1, 1, 0)]           // the last honour stays
    [InlineData(50, 4000, -1)]      // no shame in it
    [InlineData(100, 100, -10)]
    [InlineData(4000, 100, -400)]
    public void A_defeat_costs_the_less_the_better_the_other_is(long own, long his, long change)
    {
        using var game = new PlayedWorld();
        var (hero, other) = (new Hero { PlayerID = 1, Honor = own }, new Hero { PlayerID = 2, Honor = his });
        Assert.Equal(change, Stakes.Settle(game.World.Realm, ArenaRules.Standings, hero, other, won: false));
    }

    private static Standings Find(string hall) => hall switch
    {
        "heroes" => ArenaRules.Standings,
        "fortresses" => HallOfFameRules.Fortresses,
        "pets" => HallOfFameRules.Pets,
        _ => HallOfFameRules.Underworlds
    };
}
