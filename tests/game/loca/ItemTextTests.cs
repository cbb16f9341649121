/*
 * Checks how an item becomes text the player can read: its name, the suffix of its name and its
 * attribute lines. The constructor registers a few texts and makes the own character a warrior
 * with comparison switched on; the tests then build items and hand them to ItemLocaHelper.
 * Expected attribute lines pass through Lines, which renders the markup into bare letters, and
 * Wear sets the ring that comparisons look at. All of this works on one TestWorld per test, which
 * Dispose ends.
 */
using VantorGames.HarnockAndZindle.Tests.Model;

namespace VantorGames.HarnockAndZindle.Tests.Loca;

public sealed class ItemTextTests : IDisposable
{
    private readonly TestWorld _world = new();

    public ItemTextTests()
    {
        _ = new TestTexts(("item_worn_now", "now"), ("attribute_line_1", "Strength %1|"), ("attribute_line_4", "Constitution %1|"),
            ("attribute_line_6", "All %1|"),
            ("attribute_line_weapon_new", "Damage %1 - %2 %3|"), ("item_upgraded_hint", "Upgrades: %1|"),
            ("item_type_09_pic_051", "Ring|It is round."));
        (_world.Model.Players.Own.Character.Class, _world.Model.Settings.CompareItems) = (Class.Warrior, true);
    }

    [Theory]
    [InlineData(1, 2, 0)]
    [InlineData(1, 3, 1)]
    [InlineData(1, 25, 5)]
    [InlineData(50, 25, -1)]           // rare things have names of their own
    public void Everyday_things_are_named_after_what_they_are_best_at(long picture, int value, int level)
    {
        // Attributes 3 and 5 get the same value, and the expected id names 3, so a tie goes to 3.
        var ring = Items.Of(ItemType.Ring, picture, Class.Warrior, (3, value), (5, value));
        Assert.Equal(level < 0 ? "item_name_no_suffix" : $"item_name_suffix_3_level_{level}", ItemLocaHelper.GetSuffixTextID(ring));
    }

    [Fact]
    public void A_picture_that_all_classes_share_has_one_name()
    {
        // For picture 51 the mage gets the id of class 1, while picture 5 keeps the mage's own
        // class number 2. A potion's id has no class part.
        _ = new TestTexts(("item_type_01_class_1_pic_051", "Axe"));
        Assert.Equal("item_type_01_class_1_pic_051", ItemLocaHelper.ItemNameTextID(new(ItemType.Weapon, 51, 1, Class.Mage)));
        Assert.Equal("item_type_01_class_2_pic_005", ItemLocaHelper.ItemNameTextID(new(ItemType.Weapon, 5, 1, Class.Mage)));
        Assert.Equal("item_type_12_pic_016", ItemLocaHelper.ItemNameTextID(new(ItemType.Potion, 16)));
    }

    [Fact]
    public void Upgrades_are_told_apart_from_the_thing_itself()
    {
        // The stored 106 already holds what the upgrades added, and it is split into 100 and +6.
        // The no-break space between them survives Lines, which splits at ordinary spaces.
        var ring = new Item(ItemType.Ring, 1, 1, Class.Warrior) { AttributeTypes = [1, 0, 0], AttributeValues = [106, 0, 0], UpgradeLevel = 2 };
        Assert.Equal("Strength 100\u00A0+6\nUpgrades: 2\n", Lines(ring));
    }

    [Fact]
    public void A_thing_is_held_against_what_is_worn()
    {
        Wear(Items.Of(ItemType.Ring, 1, Class.Warrior, (1, 30)));
        var ring = Items.Of(ItemType.Ring, 2, Class.Warrior, (1, 20), (4, 10));
        // The columns are the new value, the worn value and the difference: 20 - 30 = -10.
        // Constitution is missing on the worn ring and counts as 0, hence +10.
        Assert.Equal("now\nStrength 20 30 -10\nConstitution 10 0 +10\n", Lines(ring, compare: true));
        Assert.Equal("Strength 20\nConstitution 10\n", Lines(ring));
        // The player's setting wins over the argument: with it off, compare: true changes nothing.
        _world.Model.Settings.CompareItems = false;
        Assert.Equal("Strength 20\nConstitution 10\n", Lines(ring, compare: true));
    }

    [Fact]
    public void What_is_the_same_in_all_attributes_takes_one_line()
    {
        Assert.Equal("All 7\n", Lines(Items.Of(ItemType.Ring, 50, Class.Warrior, (6, 7))));
        Wear(Items.Of(ItemType.Ring, 1, Class.Warrior, (1, 7)));
        // Against a worn ring the joint line is split up again, so that Strength 7 meets Strength
        // 7. An equal value shows a bare minus sign instead of a difference.
        Assert.StartsWith("now\nStrength 7 7 -\n", Lines(Items.Of(ItemType.Ring, 50, Class.Warrior, (6, 7)), compare: true),
            StringComparison.Ordinal);
    }

    [Fact]
    public void How_long_a_potion_lasts_is_not_torn_apart()
    {
        _ = new TestTexts(("attribute_line_potion_1", "Strength +%1%|"), ("attribute_line_potion_11", "Lasts %1 days|"));
        // The 72 is in hours, and 72 / 24 = 3 days. The registered text has an ordinary space
        // before "days"; the result has a no-break one.
        Assert.Equal("Strength +10%\nLasts 3\u00A0days\n", Lines(Items.Of(ItemType.Potion, 1, Class.None, (1, 10), (11, 72))));
    }

    public void Dispose() => _world.Dispose();

    private void Wear(Item ring) => _world.Model.Players.Own.Inventory.ItemsEquipped = Items.Worn((6, ring));

    /// <summary>As the player reads them, with a space before each column.</summary>
    private string Lines(Item item, bool compare = false)
    {
        string text = ItemLocaHelper.GetAttributeLines(item, _world.Model, Class.None, compare);
        string letters = new TextBlock { Value = text }.Letters.Replace('\t', ' ');
        // Dropping the empty entries joins runs of spaces into one and trims both ends. Line
        // breaks are kept, also the last one, so expectations end in \n.
        return string.Join('\n', letters.Split('\n').Select(line => string.Join(' ', line.Split(' ', StringSplitOptions.RemoveEmptyEntries))));
    }
}
