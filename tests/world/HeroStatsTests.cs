/*
 * Checks that the values with which heroes and companions fight are those that the client works
 * out for their pages. The test changes equipment and potion in the realm, enters again so that
 * the client learns of it, and compares both sides for the hero and then for a companion.
 */
using VantorGames.HarnockAndZindle.Loca;
using VantorGames.World.Features;
using VantorGames.World.Fights;
using VantorGames.World.Players;

namespace VantorGames.World.Tests;

public sealed class HeroStatsTests
{
    private static readonly AttributeType[] Attributes =
        [AttributeType.Strength, AttributeType.Dexterity, AttributeType.Intelligence, AttributeType.Constitution, AttributeType.Luck];

    [Theory]
    [InlineData(Class.Warrior)]
    [InlineData(Class.Berserker)]
    public void Heroes_and_companions_fight_with_what_their_pages_add_up_to(Class character)
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin(type: character);
        var hero = game.World.Realm.Find("Anna")!;
        // Hero and first companion get the same gem and rune, so that both sources have to be
        // added up on both pages.
        foreach (var helmet in (Slot[])[hero.Worn(0), hero.Tower.Companion(0).Worn(0)])
        {
            (helmet.Sockel, helmet.SockelPower) = (4, 50);
            (helmet.AttributTyp[2], helmet.AttributValue[2]) = ((long)RuneAttributeType.AdventureHealthBonus, 10);
        }
        (hero.PotionTyp[0], hero.PotionPower[0]) = (ItemPictures.LifePotion, 25);
        game.Enter("Anna", login: 2);

        var own = game.Model.Players.Own;
        var fighter = Duelist.Of(hero);
        Assert.Equal(Attributes.Select(type => (long)AttributeSources.Of(own, own.Inventory, type).Total), fighter.Attributes);
        // Includes the potion and the rune for health, as the client's life bar does.
        Assert.Equal(own.LifeBarValue, fighter.MaxLife);

        // The client counts from a base of 100, which the fighter's bonus leaves out.
        Assert.Equal(CharacterLocaHelper.GetOwnTotalCricialDamageBonus(game.Model, own), 100 + fighter.CriticalBonus);

        var vida = game.Model.Towers.Own.GetCompanion(Class.Warrior)!;
        fighter = TowerRules.GetCompanions(hero).First();
        Assert.Equal(Attributes.Select(type => (long)AttributeSources.Of(vida, type).Total), fighter.Attributes);
        Assert.Equal(Attributes.Select(type => (long)vida.Stats.GetTotalAttribute(type)), fighter.Attributes);
        // The 25 of the hero's potion works for the companion too, while the 10 comes from the
        // rune on her own helmet.
        Assert.Equal(Stats.HitPoints(vida.Level, vida.Class, vida.Stats.TotalConstitution, 0, 25, 10, isCompanion: true), fighter.MaxLife);
    }
}
