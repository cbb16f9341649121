/*
 * Checks at which level found things begin to bear runes, and how an elemental rune and the
 * resistance against it change the damage of a blow. The first test draws many things and looks at
 * their third attribute; the second lets two bare duelists from Make fight and reads the first
 * entry of Duel.Rounds.
 */
using VantorGames.World.Fights;
using VantorGames.World.Players;

namespace VantorGames.World.Tests;

public sealed class RuneTests
{
    [Theory]
    [InlineData(104, 0)]
    [InlineData(105, 12)]
    public void With_the_band_things_begin_to_bear_runes_of_every_kind(int level, int kinds)
    {
        var chance = new Random(7);
        var hero = new Hero { Class = Class.Scout, Level = level };
        // With 2,000 draws from a fixed seed the result is repeatable. At level 104 nothing is
        // left after the filter, so the last assertion has nothing to check.
        Item[] found = [.. Enumerable.Range(0, 2000).Select(_ => Wares.Find(hero, chance).ToItem()).Where(item => item.HasRune)];
        Assert.Equal(kinds, found.Select(item => item.AttributeTypes[2]).Distinct().Count());
        Assert.All(found, item => Assert.Equal(item.Type == ItemType.Weapon, ModelEnumExtensions.IsDamageRuneAttribute(item.AttributeTypes[2])));
    }

    [Theory]
    [InlineData(0, ElementalType.None, 0, ElementalType.None, 100)]
    [InlineData(60, ElementalType.None, 0, ElementalType.None, 160)]
    [InlineData(60, ElementalType.None, 50, ElementalType.None, 130)]
    [InlineData(60, ElementalType.None, 0, ElementalType.Fire, 100)]    // it is made of fire
    [InlineData(60, ElementalType.None, 0, ElementalType.Ice, 160)]
    [InlineData(0, ElementalType.Fire, 50, ElementalType.None, 50)]
    [InlineData(0, ElementalType.Ice, 50, ElementalType.None, 100)]
    public void Fire_in_a_weapon_burns_whoever_wears_nothing_against_it(
        int rune, ElementalType striking, int resistance, ElementalType struck, int damage)
    {
        // The rune adds its percentage to a blow of 100, and resistance takes its share of that:
        // 60 less half of it is 30, so 130.
        var attacker = Make(1, striking, new([rune, 0, 0], [0, 0, 0], [0, 0, 0]));
        var defender = Make(2, struck, new([0, 0, 0], [0, 0, 0], [resistance, 0, 0]));
        string rounds = new Duel(attacker, defender, new Random(1)).Rounds;
        // The third number is the life left to the defender, such as 9870 after 130 damage.
        Assert.StartsWith($"1,0,{10_000 - damage},", rounds);
    }

    // A mage cannot be dodged, and without luck there are no critical hits.
    private static Duelist Make(long id, ElementalType element, ElementPowers powers) => new()
    {
        ID = id, Class = Class.Mage, Level = 100, Attributes = new long[5], MaxLife = 10_000, Life = 10_000, DamageMin = 100, DamageMax = 100,
        Element = element, Powers = powers,
    };
}
