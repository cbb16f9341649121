/*
 * Runs duels with fixed seeds and compares what happens in them with the numbers that the helpers
 * and the game's texts promise. A duel gives its rounds as one text of numbers with commas, three
 * to a round: who strikes, the type of attack, and the life that the one struck has left. Most
 * tests build even fighters with Make, so that only the trait under test differs; the last one
 * raises whole heroes instead.
 */
using System.Globalization;
using VantorGames.HarnockAndZindle.BattleModel;
using VantorGames.World.Fights;
using VantorGames.World.Players;

namespace VantorGames.World.Tests;

/// <summary>What the books of the callings say is what happens.</summary>
public sealed class DuelTests
{
    private const int Strength = 1000, Fights = 40;

    /// <param name="lungs">The constitution, in percent of the intelligence.</param>
    [Theory]
    [InlineData(49, 0)]
    [InlineData(50, 1)]
    [InlineData(75, 2)]
    public void A_song_rings_as_long_as_the_lungs_allow(int lungs, int bonus)
    {
        // What is left after taking away BardSong holds two numbers: the last digit is the
        // quality, the tens are the rounds. 32 is a song of quality 2 with 3 rounds.
        int[] songs = [.. Fight(Class.Bard, constitution: Strength * lungs / 100)
            .Select(attack => attack - AttackType.BardSong).Where(song => song is > 0 and < 100)];
        // Among songs of one quality the greatest number is the one with the most rounds. Max
        // throws on an empty sequence, so the fights have to bring a song of every quality.
        for (int quality = 1; quality <= BardHelper.BaseDurations.Length; quality++)
            Assert.Equal(BardHelper.BaseDurations[quality - 1] + bonus, songs.Where(song => song % 10 == quality).Max() / 10);
    }

    [Fact]
    public void A_bear_without_luck_hits_critically_one_time_in_ten()
    {
        // Only the druid evades here, so an evaded blow followed by a hit is his answer as a bear.
        // The share is a whole percentage: 3 critical hits of 31 give 300 / 31 = 9.
        var rounds = Fight(Class.Druid, constitution: Strength);
        AttackType[] rages = [.. rounds.Zip(rounds.Skip(1)).Where(pair => pair.First == AttackType.Evaded)
            .Select(pair => pair.Second).Where(attack => attack is AttackType.NormalHit or AttackType.CriticalHit)];
        Assert.InRange(rages.Count(attack => attack == AttackType.CriticalHit) * 100 / rages.Length, 5, 15);
    }

    [Theory]
    [InlineData(100, 40)]
    [InlineData(200, 20)]
    [InlineData(50, 50)]      // no warrior is protected better
    public void Armour_counts_by_the_level_of_the_enemy(long level, long percent)
    {
        // 4000 armour gives 4000 / 100 = 40 percent against level 100 and 20 against level 200.
        // Level 50 would give 80, but the protection ends at 50. The hero's own level stays at 100
        // throughout.
        Duelist hero = Make(1, Class.Warrior, Strength, armor: 4000), enemy = Make(2, Class.Warrior, Strength, level);
        Assert.Equal(percent, hero.GetProtection(enemy));
    }

    /// <param name="inRow">One may be the last of its few, and the next the first.</param>
    [Theory]
    [InlineData(Class.Scout, 0, 50, 2)]
    [InlineData(Class.Warrior, 25, 25, 2)]
    [InlineData(Class.Warrior, 10, 10, 2)]
    [InlineData(Class.Warrior, 0, 0, 0)]
    public void Blows_are_dodged_and_blocked_as_often_as_promised_and_never_many_in_a_row(Class defender, int shield, int percent, int inRow)
    {
        int blows = 0, avoided = 0, row = 0, longest = 0;
        // The row starts again with each fight, so that a run cannot reach from the end of one
        // into the next.
        for (int seed = 0; seed < Fights; seed++, row = 0)
        {
            var duel = new Duel(Make(1, Class.Warrior, Strength), Make(2, defender, Strength, shield: shield), new Random(seed));
            // Only the blows of fighter 1 count, since the defender under test is fighter 2.
            foreach (string[] round in duel.Rounds.Split(',').Chunk(3).Where(round => round[0] == "1"))
            {
                bool isAvoided = (AttackType)int.Parse(round[1], CultureInfo.InvariantCulture) is AttackType.Blocked or AttackType.Evaded;
                (blows, avoided, row) = (blows + 1, avoided + (isAvoided ? 1 : 0), isAvoided ? row + 1 : 0);
                longest = Math.Max(longest, row);
            }
        }
        Assert.InRange(100.0 * avoided / blows, percent - 0.5, percent + 0.5);
        // The longest run has to be met exactly: a defender who never avoids two blows in a row
        // fails just as one who avoids three.
        Assert.Equal(inRow, longest);
    }

    [Fact]
    public void A_dive_hits_as_hard_as_its_page_says()
    {
        const int CalmRounds = 6;
        long plain = 0, dive = 0;
        for (int seed = 0; seed < Fights; seed++)
        {
            var duel = new Duel(Make(1, Class.Druid, Strength), Make(2, Class.Mage, Strength), new Random(seed));
            long life = Make(2, Class.Mage, Strength).Life;
            // Take comes before Where, so the six rounds are those of both fighters together. The
            // damage is the drop in the mage's life since the last blow, which is why life is
            // carried on after critical hits too.
            foreach (long[] round in duel.Rounds.Split(',').Select(long.Parse).Chunk(3).Take(CalmRounds).Where(round => round[0] == 1))
            {
                if (round[1] == (long)AttackType.NormalHit) plain = life - round[2];
                if (round[1] == (long)AttackType.Special) dive = life - round[2];
                life = round[2];
            }
        }
        float usual = DruidHelper.ClassValues.WeaponDamageFactor;
        // The dive's factor is added to the usual one, not multiplied with it: 2 and 1 would give
        // (2 + 1) / 2 = 1.5 times the plain damage.
        Assert.Equal((usual + DruidHelper.DiveAttackDamageFactor) / usual, (double)dive / plain, tolerance: 0.01);
    }

    [Fact]
    public void A_druid_beats_every_calling_about_as_often_as_it_beats_him() => Assert.All(Enum.GetValues<Class>()[1..], other =>
    {
        const int Heroes = 40, Level = 150;
        // Rivals are raised from seeds 40 to 79 and druids from 0 to 39, so no pair shares its
        // luck. Each pair fights ten times with new duelists, which carry no wounds over.
        int won = Enumerable.Range(0, Heroes).Sum(number =>
        {
            Hero druid = Raise(1, Class.Druid, number), rival = Raise(2, other, number + Heroes);
            return Enumerable.Range(0, 10).Count(fight => new Duel(Duelist.Of(druid), Duelist.Of(rival), new Random(fight)).Winner.ID == 1);
        });
        // That makes 400 fights for each calling, of which the druid has to win 120 to 280, or 30
        // to 70 percent.
        Assert.InRange(won, Heroes * 3, Heroes * 7);

        static Hero Raise(long id, Class type, int luck)
        {
            var hero = new Hero { PlayerID = id, Class = type, Level = Level };
            Beginnings.Raise(hero, new Random(luck), skill: 0.8);
            return hero;
        }
    });

    /// <summary>Long fights against somebody who does nothing special.</summary>
    private static AttackType[] Fight(Class character, long constitution) =>
    [
        .. from seed in Enumerable.Range(0, Fights)
           let duel = new Duel(Make(1, character, constitution), Make(2, Class.Warrior, constitution), new Random(seed))
           from round in duel.Rounds.Split(',').Chunk(3)
           select (AttackType)int.Parse(round[1], CultureInfo.InvariantCulture),
    ];

    /// <summary>
    /// Equal lowest and highest damage and a luck of 0 keep chance out of the size of a blow, and a
    /// life of a million makes the fights long enough to count shares. The life is fixed and does
    /// not follow from the constitution. The shield's DamageMin is its chance to block in percent.
    /// </summary>
    private static Duelist Make(long id, Class character, long constitution, long level = 100, long armor = 0, int shield = 0) => new()
    {
        ID = id, Level = level, Armor = armor, Class = character, Attributes = [Strength, Strength, Strength, constitution, 0],
        MaxLife = 1_000_000, Life = 1_000_000, DamageMin = 20, DamageMax = 20,
        Shield = new Slot { DamageMin = shield },
    };
}
