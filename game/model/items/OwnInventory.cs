/*
 * Holds the base backpack and its extension as two arrays beside the inherited equipment, and
 * answers what is stored, how much room is left and where an item lies. Lookups by identifier or
 * for a free place go through Slot and FreeSlot, which return an array index plus one so that 0
 * can mean not found. Sizes are derived from the array lengths at each call, so replacing an array
 * is enough to update them.
 */
namespace VantorGames.HarnockAndZindle.Models;

/// <summary>The own player's equipment, backpack and the chest in the fortress. Slots count from 1, and 0 is none.</summary>
public sealed class OwnInventory(GameModel root) : Inventory(root)
{
    /// <summary>The places of a backpack that nothing has extended yet.</summary>
    public const int FirstPlaces = 5;

    // So much of the extension belongs to the backpack, the rest is the fortress chest.
    private const int ExtraBackpackSlots = 15;

    public Item[] BaseBackpack { get; set; } = [];
    public Item[] BackpackExtension { get; set; } = [];

    /// <summary>The backpack with its whole extension.</summary>
    public Item[] Backpack => [.. BaseBackpack, .. BackpackExtension];
    /// <summary>What the player wears, and all that he has put away.</summary>
    public Item[] Carried => [.. ItemsEquipped, .. Backpack];

    /// <summary>
    /// With 5 base places and an extension of 20, the backpack has 5 + 15 = 20 places, the chest 20
    /// - 15 = 5 and the storage 25.
    /// </summary>
    public int BackpackSize => BaseBackpack.Length + Math.Min(ExtraBackpackSlots, BackpackExtension.Length);
    public int StorageSize => BaseBackpack.Length + BackpackExtension.Length;
    public int ChestSize => Math.Max(0, BackpackExtension.Length - ExtraBackpackSlots);
    /// <summary>
    /// The start is capped at the length because AsSpan throws when it lies beyond the end; a short
    /// extension gives an empty span and so 0.
    /// </summary>
    public int UsedChestSlots => Used(BackpackExtension.AsSpan(Math.Min(ExtraBackpackSlots, BackpackExtension.Length)));
    public int UsedStorageSlots => Used(BaseBackpack) + Used(BackpackExtension);
    public int FreeStorageSlots => StorageSize - UsedStorageSlots;
    /// <summary>
    /// Also true while both arrays are empty, since 0 - 0 leaves no free place.
    /// </summary>
    public bool InventoryFull => FreeStorageSlots == 0;

    /// <summary>Whether this very item lies in the backpack or its extension.</summary>
    public bool Stores(Item item) =>
        BaseBackpack.Contains(item, ReferenceEqualityComparer.Instance) || BackpackExtension.Contains(item, ReferenceEqualityComparer.Instance);

    public bool HasItemOfType(ItemIdentifier identifier) => GetItemOfType(identifier) != null;
    public bool HasItemOfTypeInBaseBackpack(ItemIdentifier identifier) => GetIndexOfItemInItemsBaseBackpack(identifier) > 0;
    public bool HasItemOfTypeInBackpackExtension(ItemIdentifier identifier) => GetIndexOfItemInBackpackExtension(identifier) > 0;
    /// <summary>
    /// The base backpack is searched before the extension, and worn items not at all. A slot is one
    /// more than its index, hence the - 1.
    /// </summary>
    public Item? GetItemOfType(ItemIdentifier identifier) =>
        GetIndexOfItemInItemsBaseBackpack(identifier) is > 0 and var slot ? BaseBackpack[slot - 1]
        : GetIndexOfItemInBackpackExtension(identifier) is > 0 and var extra ? BackpackExtension[extra - 1]
        : null;
    public int CountItemsOfType(ItemIdentifier identifier) => Count(BaseBackpack, identifier) + Count(BackpackExtension, identifier);

    public int GetIndexOfItemInItemsBaseBackpack(ItemIdentifier identifier) => Slot(BaseBackpack, identifier);
    public int GetIndexOfItemInBackpackExtension(ItemIdentifier identifier) => Slot(BackpackExtension, identifier);
    /// <summary>Eggs with the same picture differ in their enchantment.</summary>
    public int GetIndexOfEggInBaseBackpack(Item egg) => Slot(BaseBackpack, egg.Identifier, egg.EnchantmentPower);
    public int GetIndexOfEggInBackpackExtension(Item egg) => Slot(BackpackExtension, egg.Identifier, egg.EnchantmentPower);

    public bool TryGetFreeBackpackSlot(out DragDropArea area, out int slot)
    {
        (area, slot) = (DragDropArea.Backpack, FreeSlot(BaseBackpack));
        // Slots in the extension count from 1 again, and each is reported as FortressChest, even
        // the first 15 that BackpackSize counts as backpack.
        if (slot == 0) (area, slot) = (DragDropArea.FortressChest, FreeSlot(BackpackExtension));
        if (slot == 0) area = DragDropArea.None;
        return slot > 0;
    }

    /// <summary>Finds where an item with the same values lies, on the player or on a companion.</summary>
    public bool TryGetItemAreaAndSlot(Item item, out DragDropArea area, out int slot, [NotNullWhen(true)] out Item? actualItem)
    {
        foreach (var (place, items) in Places())
        {
            // IndexOf compares with Item.Equals, so the first item with equal values wins, and
            // actualItem may be another object than the one asked for. A miss gives -1 + 1 = 0.
            slot = Array.IndexOf(items, item) + 1;
            if (slot == 0) continue;
            (area, actualItem) = (place, items[slot - 1]);
            return true;
        }
        (area, slot, actualItem) = (DragDropArea.None, 0, null);
        return false;
    }

    public override void ResetModel()
    {
        base.ResetModel();
        BaseBackpack = BackpackExtension = [];
    }

    /// <summary>
    /// The order decides which of several equal items is found. The doll's equipment is not among
    /// these places.
    /// </summary>
    private IEnumerable<(DragDropArea, Item[])> Places()
    {
        yield return (DragDropArea.Backpack, BaseBackpack);
        yield return (DragDropArea.FortressChest, BackpackExtension);
        yield return (DragDropArea.Inventory, ItemsEquipped);
        foreach (var companion in Root.Towers.Own.Companions)
            yield return (companion.CompanionType.GetDragDropArea(), companion.Inventory.ItemsEquipped);
    }

    /// <summary>
    /// A miss in FindIndex is -1 and becomes 0, so a full array and one without places both read as
    /// no free slot.
    /// </summary>
    private static int FreeSlot(Item[] items) => Array.FindIndex(items, static item => item.Type == ItemType.None) + 1;

    /// <summary>
    /// Without an enchantmentPower the first matching identifier is enough. Identifier equality
    /// ignores the colour where HasFourValues is false.
    /// </summary>
    private static int Slot(Item[] items, ItemIdentifier identifier, short? enchantmentPower = null)
    {
        for (int i = 0; i < items.Length; i++)
            if (items[i].Identifier == identifier && (enchantmentPower == null || items[i].EnchantmentPower == enchantmentPower)) return i + 1;
        return 0;
    }

    private static int Count(Item[] items, ItemIdentifier identifier)
    {
        int count = 0;
        foreach (var item in items)
            if (item.Identifier == identifier) count++;
        return count;
    }

    private static int Used(ReadOnlySpan<Item> items)
    {
        int count = 0;
        foreach (var item in items)
            if (item.Type != ItemType.None) count++;
        return count;
    }
}
