/*
 * Tests of single items: their text form, who can wear them, what they add to an attribute, and
 * which item stands for an unlock. An identifier holds type, index, colour and class, and the
 * other rules start from these four. Most tests are tables, so a new item type, class or dungeon
 * usually means a new row here. The conversions are checked in both directions where both exist.
 */
namespace VantorGames.HarnockAndZindle.Tests.Model;

public sealed class ItemTests
{
    /// <summary>
    /// The parts are type, index, colour and class. Types without colours leave that part out, so
    /// the last number is the class in either form. For rings the index decides: 63 still has a
    /// colour, and 64 has none.
    /// </summary>
    [Theory]
    [InlineData("itm6_12_3_1", ItemType.Helmet, 12, 3, Class.Warrior)]
    [InlineData("itm9_63_2_3", ItemType.Ring, 63, 2, Class.Scout)]
    [InlineData("itm9_64_1", ItemType.Ring, 64, 0, Class.Warrior)]
    [InlineData("itm10_7_1", ItemType.Talisman, 7, 0, Class.Warrior)]
    [InlineData("itm11_4_1", ItemType.Key, 4, 0, Class.Warrior)]
    [InlineData("itm6_12_3_7", ItemType.Helmet, 12, 3, Class.DemonHunter)]
    public void An_identifier_is_a_text_and_back(string text, ItemType type, long index, long color, Class character)
    {
        var identifier = new ItemIdentifier(text);
        Assert.Equal((type, index, color, character), (identifier.Type, identifier.Index, identifier.Color, identifier.Class));
        Assert.Equal(text, identifier.ToString());
    }

    /// <summary>
    /// Broken input gives an invalid identifier and no exception, even for a type that does not fit
    /// into an int. A helmet has colours, so three parts are one too few for it.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("itm")]
    [InlineData("itmx_1_1")]
    [InlineData("itm21_1_1")]
    [InlineData("itm6")]
    [InlineData("itm6_12_3")]
    [InlineData("itm99999999999_1_1_1")]
    public void A_broken_text_is_no_item(string text) => Assert.True(new ItemIdentifier(text).IsInvalid);

    [Fact]
    public void The_colour_tells_equipment_apart_but_not_keys()
    {
        Assert.NotEqual(new ItemIdentifier(ItemType.Helmet, 12, 1, Class.Warrior), new ItemIdentifier(ItemType.Helmet, 12, 2, Class.Warrior));
        // A hash set asks for the hash code before it compares, so both have to ignore the colour
        // of a key. If the hash used it, the key would be missed although Equals agrees.
        HashSet<ItemIdentifier> keys = [new(ItemType.Key, 4, 0, Class.Warrior)];
        Assert.Contains(new ItemIdentifier(ItemType.Key, 4, 3, Class.Warrior), keys);
    }

    [Theory]
    // type, whose item it is, and the classes that can wear it
    [InlineData(ItemType.Weapon, Class.Warrior, "Warrior Assassin Warlock Berserker")]
    [InlineData(ItemType.Weapon, Class.Mage, "Mage Druid Bard")]
    [InlineData(ItemType.Weapon, Class.Scout, "Scout DemonHunter")]
    [InlineData(ItemType.Armor, Class.Warrior, "Warrior Berserker DemonHunter")]
    [InlineData(ItemType.Belt, Class.Mage, "Mage Warlock")]
    [InlineData(ItemType.Shoes, Class.Scout, "Scout Assassin Druid Bard")]
    [InlineData(ItemType.Shield, Class.Warrior, "Warrior")]
    [InlineData(ItemType.Shield, Class.Mage, "Warrior Mage")]
    [InlineData(ItemType.Ring, Class.Warrior, "Warrior Mage Scout Assassin Warlock Berserker DemonHunter Druid Bard")]
    [InlineData(ItemType.Potion, Class.Warrior, "")]
    public void Classes_wear_their_own_items_and_those_they_borrow(ItemType type, Class character, string wearers)
    {
        var item = Items.Of(type, character: character);
        // GetValues returns the classes in the order of their numbers, so the expected names have
        // to be in that order too. It also yields Class.None, which must not pass for any type.
        Assert.Equal(wearers, string.Join(' ', Enum.GetValues<Class>().Where(item.IsEquippableByClass)));
    }

    /// <summary>
    /// Code 1 raises strength, 6 everything, and 21 strength, constitution and luck. Strength gets
    /// all three, 23 in total, and luck gets 7 + 11 = 18.
    /// </summary>
    [Theory]
    // an all-round value counts for everything, a threefold one for its attribute, constitution and luck
    [InlineData(AttributeType.Strength, 5 + 7 + 11)]
    [InlineData(AttributeType.Dexterity, 7)]
    [InlineData(AttributeType.Luck, 7 + 11)]
    public void An_item_raises_the_attributes_of_its_slots(AttributeType type, int bonus)
    {
        var item = Items.Of(ItemType.Ring, attributes: [(1, 5), (6, 7), (21, 11)]);
        Assert.Equal(bonus, item.GetAttributeBonus(type, Class.Warrior, addGemBonus: false, AttributeType.Strength));
    }

    /// <summary>
    /// With a power of 100, a gem gives 100 to the attributes it is cut for. A weapon doubles that
    /// to 200 unless its owner is an assassin.
    /// </summary>
    [Theory]
    [InlineData(ItemType.Weapon, 16, Class.Warrior, AttributeType.Strength, 200)]      // twice in a weapon
    [InlineData(ItemType.Weapon, 16, Class.Assassin, AttributeType.Constitution, 100)] // but assassins carry two
    [InlineData(ItemType.Ring, 16, Class.Warrior, AttributeType.Luck, 0)]              // main attribute and constitution only
    [InlineData(ItemType.Ring, 14, Class.Warrior, AttributeType.Luck, 100)]
    [InlineData(ItemType.Ring, 15, Class.Warrior, AttributeType.Dexterity, 100)]       // everything
    [InlineData(ItemType.Ring, 1, Class.Warrior, AttributeType.Dexterity, 0)]          // an empty socket
    public void A_gem_raises_what_it_is_cut_for(ItemType type, int socket, Class owner, AttributeType attribute, int bonus)
    {
        var item = new Item(type, 1, 1, Class.Warrior) { Socket = socket, SocketPower = 100 };
        // The main attribute is passed in, so it has to belong to the same owner, or socket 16
        // would raise the wrong one.
        Assert.Equal(bonus, item.GetAttributeBonus(attribute, owner, addGemBonus: true, Character.GetMainAttribute(owner)));
    }

    /// <summary>
    /// Upgrades make up for missing coins on armor but not on a weapon, which needs coins of its
    /// own.
    /// </summary>
    [Theory]
    [InlineData(ItemType.Armor, 0, 0, false)]
    [InlineData(ItemType.Armor, 0, 2, true)]       // its upgrades are worth something
    [InlineData(ItemType.Weapon, 0, 2, false)]
    [InlineData(ItemType.Weapon, 5, 0, true)]
    public void A_flushed_item_sells_for_its_upgrades(ItemType type, long coins, int upgrades, bool sells) =>
        Assert.Equal(sells, new Item(type, 1, 1, Class.Warrior) { Coins = coins, UpgradeLevel = upgrades }.HasSaleValue);

    /// <summary>
    /// The numbers run through five attributes per size. For 7, (7 - 1) / 5 = 1 is the second size
    /// and the remainder 1 the second attribute. 16 lies past the three sizes and is the life
    /// potion, which has none.
    /// </summary>
    [Theory]
    [InlineData(1, AttributeType.Strength, PotionSize.Small)]
    [InlineData(7, AttributeType.Dexterity, PotionSize.Medium)]
    [InlineData(15, AttributeType.Luck, PotionSize.Big)]
    [InlineData(16, AttributeType.Life, PotionSize.None)]
    public void A_potion_is_known_by_one_number(long rawType, AttributeType type, PotionSize size)
    {
        var potion = new Potion(rawType, 0, 10);
        Assert.Equal((type, size), (potion.Type, potion.Size));
    }

    /// <summary>
    /// Key indexes do not follow the dungeon numbers at a fixed distance: 1 stays 1, 11 becomes 14
    /// and 28 becomes 43. An unlock without an item gives null.
    /// </summary>
    [Theory]
    [InlineData(UnlockType.MirrorShards, 3, "itm11_32_1")]
    [InlineData(UnlockType.Pet, 41, "itm16_3_1")]
    [InlineData(UnlockType.Dungeon, 1, "itm11_1_1")]
    [InlineData(UnlockType.Dungeon, 11, "itm11_14_1")]
    [InlineData(UnlockType.Dungeon, 28, "itm11_43_1")]
    [InlineData(UnlockType.ShadowDungeon, 1, "itm11_51_1")]
    [InlineData(UnlockType.Dungeon, 15, null)]     // the tower has no key
    [InlineData(UnlockType.Dungeon, 18, null)]
    [InlineData(UnlockType.Fortress, 1, null)]
    public void An_unlock_is_shown_by_an_item(UnlockType type, int id, string? item) =>
        Assert.Equal(item, ItemHelper.UnlockToItem(new Unlock(type, id))?.Identifier.ToString());

    [Fact]
    public void Every_dungeon_key_leads_back_to_its_dungeon()
    {
        // Walks the enum by number, so the values between the two ends have to be without gaps.
        // The normal and the shadow key lead to the same dungeon, so a new dungeon needs both
        // indexes and the way back.
        for (var dungeon = DungeonType.DesecratedCatacombs; dungeon <= DungeonType._13thFloor_B; dungeon++)
        {
            Assert.Equal(dungeon, DungeonHelper.KeyIndexToDungeonType(DungeonHelper.DungeonTypeToKeyIndex(dungeon, isShadow: false)));
            Assert.Equal(dungeon, DungeonHelper.KeyIndexToDungeonType(DungeonHelper.DungeonTypeToKeyIndex(dungeon, isShadow: true)));
        }
    }
}
