/*
 * Puts enchantments straight onto the items that a grown hero wears and checks their effect, once
 * in the average hit of a duel and once in quests played through requests.
 */
using VantorGames.World.Fights;
using VantorGames.World.Players;

namespace VantorGames.World.Tests;

/// <summary>What the witch takes money for does something.</summary>
public sealed class EnchantmentTests : IDisposable
{
    private readonly PlayedWorld _game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(ItemType.Gloves, 1.05, 1)]
    [InlineData(ItemType.Armor, 1, 0.95)]
    [InlineData(ItemType.Belt, 1, 1)]
    public void Gloves_hit_harder_and_armour_feels_less(ItemType type, double given, double taken)
    {
        var enemy = Monsters.Of(1, 150, Monsters.Tame);
        // The plain duelist has to be made before Enchant, which changes the items of the same
        // hero.
        var plain = Duelist.Of(Find());
        Enchant(type, 5);
        var enchanted = Duelist.Of(Find());
        // A power of 5 means five percent: gloves raise the hit given to 1.05, armour lowers the
        // hit taken to 0.95. The belt shows that other places change neither.
        Assert.Equal(given, Duel.GetAverageHit(enchanted, enemy) / Duel.GetAverageHit(plain, enemy), 0.001);
        Assert.Equal(taken, Duel.GetAverageHit(enemy, enchanted) / Duel.GetAverageHit(enemy, plain), 0.001);
    }

    [Fact]
    public void An_amulet_smells_mushrooms_and_a_talisman_lets_quests_end_well()
    {
        Enchant(ItemType.Necklace, 100);
        Enchant(ItemType.Talisman, 100);
        for (int quest = 0; quest < 5; quest++)
        {
            // Attributes this high are there to win the quest's fight, so that its reward can be
            // checked.
            Find().Attribut.Fill(100_000);
            _game.Do(new PlayerAdventureStartRequest(1, true));
            _game.Pass(_game.Model.Tavern.Quests[0]!.Duration);
            _game.Do(new PlayerAdventureFinishedRequest());
            Assert.Equal(1, _game.Model.Battles.CurrentBattle!.Mushrooms);
            Assert.All(_game.Model.Tavern.Quests, offer => Assert.NotEqual(ItemType.None, offer!.Reward!.Type));
        }
    }

    private Hero Find() => _game.World.Realm.Find("Anna")!;

    /// <summary>
    /// The kind of enchantment follows from the item's type: a type of 3 would get 10 * 3 + 1 = 31.
    /// Empty places and other types are passed over.
    /// </summary>
    private void Enchant(ItemType type, int power)
    {
        for (int place = 0; place < Hero.Places; place++)
            if (Find().Worn(place) is { } item && item.Type == type) (item.EnchantmentTyp, item.EnchantmentPower) = (10 * (int)type + 1, power);
    }
}
