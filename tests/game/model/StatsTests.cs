namespace VantorGames.HarnockAndZindle.Tests.Model;

public sealed class StatsTests
{
    [Theory]
    [InlineData(Class.Warrior, 0, 0, 0, false, 5500)]      // 100 x 11 x 5
    [InlineData(Class.Warrior, 0, 0, 0, true, 6710)]
    [InlineData(Class.Mage, 0, 0, 0, true, 2200)]
    [InlineData(Class.Scout, 50, 25, 15, false, 9487)]     // 4400, 6600 with the portal, x 1.25 x 1.15
    public void Life_grows_with_constitution_and_level(Class character, int portal, int potion, int runes, bool isCompanion, long life) =>
        Assert.Equal(life, Stats.HitPoints(10, character, 100, portal, potion, runes, isCompanion));

    [Theory]
    [InlineData(Class.Warrior, 10, false, 1, 2)]
    [InlineData(Class.Warrior, 11, false, 2, 4)]
    [InlineData(Class.Warrior, 11, true, 1, 2)]
    [InlineData(Class.Scout, 100, false, 106, 211)]        // 227, a third less and more, x 0.7
    [InlineData(Class.Bard, 100, false, 191, 382)]         // 409
    public void A_fist_grows_with_its_owner(Class character, int level, bool isSecond, int min, int max) =>
        Assert.Equal((min, max), CalculatedStats.GetUnarmedDamage(character, isSecond, level));

    [Theory]
    [InlineData(100, 1000, 25)]
    [InlineData(10, 1000, 50)]
    [InlineData(300, 1000, 8.33)]
    [InlineData(0, 1000, 0)]
    public void Luck_makes_critical_hits(long level, long luck, float percent) => Assert.Equal(percent, Stats.CriticalHit(level, luck), 0.001);

    [Theory]
    [InlineData(5000, 100, Class.Mage, 10)]
    [InlineData(2000, 100, Class.Warrior, 20)]
    [InlineData(500, 100, Class.Warlock, 25)]              // robes count five times
    [InlineData(5000, 0, Class.Warrior, 0)]
    public void Armour_takes_a_share_of_the_damage(long armor, long level, Class character, int percent) =>
        Assert.Equal(percent, CalculatedStats.GetDamageReduction(armor, level, character));

    [Fact]
    public void The_average_hit_counts_both_weapons_and_the_guild()
    {
        var stats = new Stats(new GameModel(), StatsType.Player)
        {
            Dexterity = 80, DexterityBonus = 20, Strength = 1000, DamageMin = 10, DamageMax = 20, GuildPortalBonus = 50,
        };
        // 100 dexterity hit 11 times as hard: (10 + 6) x 11 and (20 + 8) x 11, x 0.625, halved, x 1.5
        Assert.Equal(226, Stats.Damage(Class.Assassin, stats, 6, 8));
        Assert.Equal(1010, Stats.Damage(Class.Warrior, new Pet(1, new GameModel()) { Strength = 1000, DamageMin = 10, DamageMax = 10 }, 0, 0));
    }

    [Fact]
    public void Health_runes_stop_at_15_percent()
    {
        var inventory = new Inventory(new GameModel())
        {
            ItemsEquipped = Items.Worn(
                (0, Items.Of(ItemType.Helmet, attributes: [(1, 30), (0, 0), (35, 10)])),
                (1, Items.Of(ItemType.Armor, attributes: [(1, 30), (0, 0), (35, 8)])),
                (8, Items.Of(ItemType.Weapon, attributes: [(1, 30), (0, 0), (40, 22)]))),
        };
        Assert.Equal(15, CalculatedStats.GetRuneBonus(inventory, RuneAttributeType.AdventureHealthBonus));
        Assert.Equal(22, CalculatedStats.GetRuneBonus(inventory, RuneAttributeType.DamageFire));
    }

    [Theory]
    // 500 of his own and 200 worn, a potion of 25 and pets of 10 percent
    [InlineData(Class.Warrior, 500, 200, 0, 175, 87)]
    [InlineData(Class.Berserker, 500, 200, 22, 180, 90)]   // 180.5 goes to the even neighbour
    public void A_player_attribute_is_built_step_by_step(Class character, int basis, int equipment, int ownClass, int potion, int pets)
    {
        var player = Dressed(new GameModel(), character, basis, equipment);
        var sources = AttributeSources.Of(player, player.Inventory, AttributeType.Strength);
        Assert.Equal(new AttributeSources(basis, equipment, ownClass, potion, pets), sources);
    }

    [Fact]
    public void Companions_share_potions_and_pets()
    {
        var model = new GameModel();
        var own = Dressed(model, Class.Mage, 0, 0);
        var companion = new Companion(model) { Class = Class.Warrior, Stats = { Strength = 100 } };
        companion.Inventory.ItemsEquipped = Items.Worn((0, Items.Of(ItemType.Helmet, attributes: (1, 200))));

        Assert.Equal(75, companion.PotionBonus(AttributeType.Strength));
        Assert.Equal(37, companion.PetBonus(AttributeType.Strength));
        Assert.Equal((CompanionType.Vida, "Warrior"), (companion.CompanionType, companion.Name));
        Assert.Equal(0, own.PotionBonus(AttributeType.Luck));
    }

    [Fact]
    public void The_doll_shows_the_player_in_other_clothes()
    {
        var model = new GameModel();
        var player = Dressed(model, Class.Warrior, 500, 200);
        player.Character.Level = 11;
        var doll = new Doll(model);
        Assert.Equal((2, 4), (doll.GetWeaponDamageMin, doll.GetWeaponDamageMax));

        doll.Inventory.ItemsEquipped = Items.Worn(
            (0, new Item(ItemType.Helmet, 1, 1, Class.Warrior) { MinDamage = 40, AttributeTypes = [1, 0, 0], AttributeValues = [300, 0, 0] }),
            (8, new Item(ItemType.Weapon, 1, 1, Class.Warrior) { MinDamage = 7, MaxDamage = 9 }));
        Assert.Equal((7, 9, 40), (doll.GetWeaponDamageMin, doll.GetWeaponDamageMax, doll.GetArmorValue));
        Assert.Equal(1100, doll.TotalAttributeValue(player, AttributeType.Strength));      // 800, 200 from the potion, 100 from pets
    }

    private static OwnPlayer Dressed(GameModel model, Class character, int strength, int equipment)
    {
        var player = model.Players.Own;
        player.ID = 7;
        player.Character.Class = character;
        player.Stats.Strength = strength;
        player.Potions[0] = new Potion(rawType: 1, time: 0, power: 25);
        player.Inventory.ItemsEquipped = Items.Worn((0, Items.Of(ItemType.Helmet, attributes: (1, equipment))));
        model.Pets.AddPets(7, new PetsData(model) { Bonus = [0, 0, 0, 0, 10] });
        return player;
    }
}
