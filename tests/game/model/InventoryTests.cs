/*
 * Tests of where items lie, whose they are and what the blacksmith may do with them. Empty slots
 * hold an item of type None rather than null, and slots are counted from one wherever an area and
 * a slot are reported, while the arrays start at zero. Some look-ups compare items by their values
 * and others by reference, which is why several tests build two items that look the same.
 */
namespace VantorGames.HarnockAndZindle.Tests.Model;

public sealed class InventoryTests
{
    private static readonly ItemIdentifier Key = new(ItemType.Key, 4);

    [Fact]
    public void The_extension_is_backpack_first_and_chest_after()
    {
        // The backpack takes its 5 base slots and the first 15 of the extension, and the last 5 of
        // the extension are the chest. Index 17 is therefore a chest slot, and it is reported as
        // 18 because slots count from one.
        var inventory = new OwnInventory(new GameModel()) { BaseBackpack = Slots(5), BackpackExtension = Slots(20) };
        inventory.BackpackExtension[17] = new Item(Key);
        Assert.Equal((20, 25, 5), (inventory.BackpackSize, inventory.StorageSize, inventory.ChestSize));
        Assert.Equal((1, 1, 24), (inventory.UsedChestSlots, inventory.UsedStorageSlots, inventory.FreeStorageSlots));
        Assert.Equal((true, 18), (inventory.HasItemOfType(Key), inventory.GetIndexOfItemInBackpackExtension(Key)));
        // An inventory that was given no arrays counts as empty instead of throwing.
        Assert.Equal(0, new OwnInventory(new GameModel()).UsedChestSlots);
    }

    [Fact]
    public void A_new_item_goes_to_the_first_free_slot()
    {
        // The base is full and so are the first two slots of the extension, so the free one is
        // index 2, reported as slot 3 of the extension's own area.
        var inventory = new OwnInventory(new GameModel()) { BaseBackpack = Filled(3), BackpackExtension = [.. Filled(2), .. Slots(2)] };
        Assert.True(inventory.TryGetFreeBackpackSlot(out var area, out int slot));
        Assert.Equal((DragDropArea.FortressChest, 3), (area, slot));

        inventory.BackpackExtension = [];
        Assert.False(inventory.TryGetFreeBackpackSlot(out area, out slot));
        // A failed search resets both out values, so nothing is left of the slot found before.
        Assert.Equal((DragDropArea.None, 0, true), (area, slot, inventory.InventoryFull));
    }

    [Fact]
    public void An_item_is_found_by_its_values_and_owned_as_itself()
    {
        var model = new GameModel();
        var own = model.Players.Own;
        // Two objects with the same values. The search finds sword when asked for copy, but
        // ownership goes by the object, so copy belongs to nobody.
        Item sword = new(ItemType.Weapon, 3, 1, Class.Warrior) { MinDamage = 5 }, copy = new(ItemType.Weapon, 3, 1, Class.Warrior) { MinDamage = 5 };
        var reza = new Companion(model) { Class = Class.Mage };
        reza.Inventory.ItemsEquipped = Items.Worn((Inventory.WeaponIndex, sword));
        model.Towers.Own.Companions = [new Companion(model) { Class = Class.Warrior }, reza];

        Assert.True(own.OwnInventory.TryGetItemAreaAndSlot(copy, out var area, out int slot, out var found));
        // Reza is the second companion in the array, and the slot is WeaponIndex plus one.
        Assert.Equal((DragDropArea.TowerCompanion2, 9), (area, slot));
        Assert.Same(sword, found);
        Assert.Equal(CompanionType.Reza, ItemHelper.IsOwnedByWhichCompanion(sword, model));
        Assert.Equal(CompanionType.None, ItemHelper.IsOwnedByWhichCompanion(copy, model));
        Assert.True(ItemHelper.IsOwnedByPlayer(sword, model, checkCompanions: true));
        Assert.False(ItemHelper.IsOwnedByPlayer(sword, model, checkCompanions: false));
    }

    [Fact]
    public void A_candidate_is_compared_with_what_it_would_replace()
    {
        var model = new GameModel();
        model.Players.Own.Character.Class = Class.Warrior;
        var worn = Items.Of(ItemType.Weapon, 3);
        model.Players.Own.Inventory.ItemsEquipped = Items.Worn((Inventory.WeaponIndex, worn));

        // A candidate is compared with the worn item even if it has the same values, but the worn
        // item is not compared with itself. Nothing is compared either when the class cannot wear
        // the candidate.
        Assert.Equal([worn], ItemCompareHelper.GetCompareItems(Items.Of(ItemType.Weapon, 3), model, CompanionType.Player));
        Assert.Empty(ItemCompareHelper.GetCompareItems(worn, model, CompanionType.Player));
        Assert.Empty(ItemCompareHelper.GetCompareItems(Items.Of(ItemType.Weapon, 3, Class.Scout), model, CompanionType.Player));
        Assert.Empty(ItemCompareHelper.GetCompareItems(worn, model, CompanionType.Vida));
        // Without a class to go by, the main attribute comes from the item's own class.
        Assert.Equal(AttributeType.Dexterity, ItemHelper.GetMainAttribute(Items.Of(ItemType.Weapon, 3, Class.Scout), model, Class.None));
    }

    /// <summary>
    /// An area without a paid twin is returned unchanged. Ownership is asked of the area itself,
    /// not of its paid form.
    /// </summary>
    [Theory]
    [InlineData(DragDropArea.BlacksmithUpgradeItem, DragDropArea.BlacksmithUpgradeItemPaid, false)]
    [InlineData(DragDropArea.BlacksmithDismantle, DragDropArea.BlacksmithDismantle, false)]
    [InlineData(DragDropArea.FortressChest, DragDropArea.FortressChest, true)]
    [InlineData(DragDropArea.MagicShop, DragDropArea.MagicShop, false)]
    public void Areas_know_whose_they_are(DragDropArea area, DragDropArea paid, bool isOwn) =>
        Assert.Equal((paid, isOwn), (area.MakePaid(), area.IsOwnedByPlayer()));

    [Fact]
    public void Runes_are_swapped_between_weapons_or_between_the_rest()
    {
        var model = new GameModel();
        var own = model.Players.Own;
        own.Character.Level = 90;
        own.Scrapbook = 10_000;
        Item sword = Rune(ItemType.Weapon), axe = Rune(ItemType.Weapon), boots = Rune(ItemType.Shoes);
        own.Inventory.ItemsEquipped = Items.Worn((3, boots), (8, sword));
        own.OwnInventory.BaseBackpack = [Items.None, axe, Items.Of(ItemType.Weapon)];

        // Of the three backpack slots only the axe fits: the last weapon has no rune, and the
        // sword itself is left out. The boots are the one item with a rune outside the weapons, so
        // they have no partner to swap with.
        Assert.Equal([new ItemPosition(DragDropArea.Backpack, 2)], Blacksmith.FindRuneItems(model, sword).Keys);
        Assert.True(model.Blacksmith.CanPerformAction(sword, BlacksmithAction.SwitchRunes));
        Assert.False(model.Blacksmith.CanPerformAction(boots, BlacksmithAction.SwitchRunes));

        // The third attribute pair is the rune, and swapping depends on it.
        static Item Rune(ItemType type) => Items.Of(type, attributes: [(1, 10), (0, 0), (40, 5)]);
    }

    [Theory]
    // dismantles left, and what can go: a warrior's sword, a mage's staff, a helmet
    [InlineData(0, false, false, false)]
    [InlineData(1, true, false, true)]
    [InlineData(2, true, true, true)]
    public void A_staff_needs_two_dismantles(int left, bool sword, bool staff, bool helmet)
    {
        var model = new GameModel();
        model.Players.Own.Character.Level = 90;
        // Despite its name the field holds what is left for today: 0 refuses everything, 1 is
        // enough for a sword or a helmet, and the staff takes 2.
        model.Blacksmith.SmithSpendCountToday = left;
        Assert.Equal(
            (sword, staff, helmet),
            (Can(Items.Of(ItemType.Weapon)), Can(Items.Of(ItemType.Weapon, character: Class.Mage)), Can(Items.Of(ItemType.Helmet))));

        bool Can(Item item) => model.Blacksmith.CanPerformAction(item, BlacksmithAction.Dismantling);
    }

    /// <summary>
    /// The slots share one object, which is fine as long as a test replaces a slot and does not
    /// change the item in it.
    /// </summary>
    private static Item[] Slots(int count) => [.. Enumerable.Repeat(Items.None, count)];
    private static Item[] Filled(int count) => [.. Enumerable.Repeat(Items.Of(ItemType.Ring), count)];
}
