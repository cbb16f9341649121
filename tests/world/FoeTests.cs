/*
 * Checks the balance of fights by running many duels with fixed seeds and comparing the results
 * with ranges. Heroes are created directly and raised by Beginnings, without a played world, and
 * then meet quest monsters, dungeon foes or demons. Because the seeds are fixed, a failure can be
 * repeated, and a changed result points to changed rules or changed use of random numbers.
 */
using System.Globalization;
using VantorGames.HarnockAndZindle.BattleModel;
using VantorGames.World.Features;
using VantorGames.World.Fights;
using VantorGames.World.Players;

namespace VantorGames.World.Tests;

public sealed class FoeTests
{
    private const int LevelsOfFirstHour = 15, Foes = 40;

    [Theory]
    [InlineData(Class.Warrior)]
    [InlineData(Class.Mage)]
    [InlineData(Class.Scout)]
    [InlineData(Class.Assassin)]
    [InlineData(Class.Warlock)]
    [InlineData(Class.Berserker)]
    [InlineData(Class.DemonHunter)]
    [InlineData(Class.Druid)]
    [InlineData(Class.Bard)]
    public void In_the_first_hour_no_plain_blow_takes_more_than_about_a_quarter_of_a_life(Class type)
    {
        // The query runs when Max reads it: 15 levels with 40 foes make 600 duels for each class.
        var blows =
            from level in Enumerable.Range(1, LevelsOfFirstHour)
            from foe in Enumerable.Range(1, Foes)
            select GetLargestBlow(type, level, foe);
        // The lower bound matters too, as it fails when foes become harmless.
        Assert.InRange(blows.Max(), 12, 28);
    }

    /// <summary>
    /// Skips the first value of the enum and tests the others.
    /// </summary>
    [Fact]
    public void A_foe_in_a_dungeon_does_not_grow_while_the_hero_goes_shopping() => Assert.All(Enum.GetValues<Class>()[1..], type =>
    {
        var hero = new Hero { Class = type, Level = OpensAt.Dungeons };
        Beginnings.Raise(hero, new Random(1), skill: 0.2);
        long before = Meet().MaxLife;
        // Update has to follow, because the attributes are changed behind the back of the derived
        // stats.
        hero.Attribut.Fill(1000);
        HeroStats.Update(hero);
        Assert.Equal(before, Meet().MaxLife);

        // Builds the foe anew from the hero's present state, so an influence of his attributes on
        // its life would show.
        Duelist Meet() => Monsters.For(hero, 5, 2 * OpensAt.Dungeons, new Odds(Monster: 3.5, Hero: 9, Regard: 0.5) { HasLifeOfItsOwn = true });
    });

    /// <summary>With a strength of their own, demons would never beat whoever plays much, and nearly always whoever plays little.</summary>
    [Theory]
    [InlineData(110, 0.8)]
    [InlineData(150, 1)]
    [InlineData(150, 1.5)]
    public void The_first_demon_is_beaten_by_nearly_all_and_later_ones_win_now_and_then(int level, double skill)
    {
        const int Fights = 50;
        var types = Enum.GetValues<Class>()[1..];
        // At most a tenth of the fights may be lost on the first floor. With nine classes that is
        // 45 of 450, and the later floor allows 9 to 180.
        Assert.InRange(CountDefeats(floor: 0), 0, types.Length * Fights / 10);
        Assert.InRange(CountDefeats(floor: 30), types.Length * Fights / 50, types.Length * Fights * 4 / 10);

        int CountDefeats(int floor) => types.Sum(type =>
        {
            var hero = new Hero { Class = type, Level = level };
            Beginnings.Raise(hero, new Random(1), skill);
            // The fight's number is the seed, so the same fifty fights are repeated for each
            // floor.
            return Enumerable.Range(0, Fights).Count(fight =>
                new Duel(Duelist.Of(hero), Demons.For(hero, Portals.FirstDemon, floor), new Random(fight)).Winner.IsMonster);
        });
    }

    [Fact]
    public void Everybody_in_the_arena_holds_a_weapon() =>
        Assert.All(Enumerable.Range(1, Crowd.Count), number => Assert.Equal(ItemType.Weapon, Crowd.Meet(number).Worn(Inventory.WeaponIndex).Type));

    /// <summary>In percent of the life of somebody who has spent most of his gold well.</summary>
    private static double GetLargestBlow(Class type, int level, int foe)
    {
        var hero = new Hero { Class = type, Level = level };
        // Seeded by level, so that heroes of one class and level are equal for all foes.
        Beginnings.Raise(hero, new Random(level), skill: 0.8);
        (hero.QuestLevel[0], hero.QuestEnemy[0]) = (level, foe);
        long life = hero.Life, largest = 0;
        // The rounds are one comma-separated list with three numbers to a blow: who strikes, the
        // kind of attack and the life left to the one struck.
        foreach (string[] round in new Duel(Duelist.Of(hero), QuestOffers.GetMonster(hero, 0), new Random(foe)).Rounds.Split(',').Chunk(3))
        {
            long[] numbers = [.. round.Select(number => long.Parse(number, CultureInfo.InvariantCulture))];
            // The foe strikes under its negative number; the hero's own blows are passed over.
            if (numbers[0] != -foe) continue;
            if (numbers[1] == (long)AttackType.NormalHit) largest = Math.Max(largest, life - numbers[2]);
            // Updated after other kinds of attack too, or their damage would be counted in the
            // next plain blow. From 100, a special hit to 70 and a plain one to 60 give 10, not
            // 40.
            life = numbers[2];
        }
        return 100.0 * largest / hero.Life;
    }
}
