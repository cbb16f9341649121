/*
 * Moves, swaps and alters items at the shop, the smith and the witch. Most classes only pass
 * areas, slots and prices on to the base. Moving an item and changing clothes also remember the
 * items as they were at construction, and HasHappened compares the game model with that. A move
 * without an item sends ItemType.None and zeros in the item's places.
 */
namespace VantorGames.HarnockAndZindle.Network.Requests;

/// <summary>Moves an item, which can also mean to wear, sell or use it. Areas and slots are those of the screens.</summary>
/// <param name="item">What lies in the source slot. The server refuses when it knows better.</param>
public sealed class PlayerItemMoveRequest(DragDropArea sourceArea, int sourceSlot, DragDropArea targetArea, int targetSlot, Item? item = null)
    : AQueuedRequest("PlayerItemMove", sourceArea, sourceSlot, targetArea, targetSlot,
        item?.Type ?? ItemType.None, item?.RawPicIndex ?? 0, item?.Coins ?? 0, item?.Mushrooms ?? 0)
{
    /// <summary>
    /// Taken at construction, not on sending, so a change of the bag in between also counts as
    /// happened.
    /// </summary>
    private readonly Item[] _carriedBefore = GameModelManager.CurrentGameModel.Players.Own.OwnInventory.Carried;

    public (DragDropArea Area, int Slot) Source => (sourceArea, sourceSlot);

    /// <summary>Two things that look the same would change back.</summary>
    protected override bool HasHappened => !GameModel.Players.Own.OwnInventory.Carried.SequenceEqual(_carriedBefore);
}

public sealed class PlayerItemMoveMultipleRequest(DragDropArea sourceArea, DragDropArea targetArea) : ARequest("PlayerItemMovemultiple")
{
    private readonly List<object?> _items = [];

    /// <summary>
    /// The two areas alone are too few, and one item makes 2 + 5 = 7. Building the line before
    /// AddItem was called therefore throws.
    /// </summary>
    protected override int MinParameters => 4;
    /// <summary>
    /// Put together anew on each read, so that items added after construction are included; the
    /// base itself was given no parameters.
    /// </summary>
    protected override IReadOnlyList<object?> Parameters => [sourceArea, targetArea, .. _items];

    /// <summary>
    /// Five values per item in this fixed order, with nothing to mark where an item ends. All slots
    /// belong to the one source area.
    /// </summary>
    public void AddItem(int sourceSlot, Item item) => _items.AddRange([sourceSlot, item.Type, item.RawPicIndex, item.Coins, item.Mushrooms]);
    public void AddItem(PendingItemReward reward) => AddItem(reward.SlotIndex, reward.Item);
}

/// <summary>Changes clothes with the doll.</summary>
public sealed class PlayerSwitchItemsRequest(DragDropArea dummyArea) : ARequest("PlayerDummySwap", dummyArea, 1)
{
    /// <summary>
    /// The spread makes an array of its own. Otherwise a slot changed in the model's array would
    /// change here too, and HasHappened would see no difference.
    /// </summary>
    private readonly Item[] _wornBefore = [.. Worn];

    protected override bool HasHappened => !Worn.SequenceEqual(_wornBefore);

    /// <summary>
    /// Static, because a field initializer cannot use the GameModel of the instance.
    /// </summary>
    private static Item[] Worn => GameModelManager.CurrentGameModel.Players.Own.Inventory.ItemsEquipped;
}

public sealed class PlayerNewWaresRequest(ShopType store) : ARequest("PlayerNewWares", store);

/// <summary>
/// The smith's requests name an item by area and slot alone; unlike a move, they carry no type,
/// picture or price to compare.
/// </summary>
public sealed class PlayerSmithInfoRequest(int sourceArea, int sourceSlot) : ARequest("PlayerSmithInfo", sourceArea, sourceSlot);
public sealed class PlayerSmithDismantleRequest(int sourceArea, int sourceSlot) : ARequest("PlayerSmithDismantle", sourceArea, sourceSlot);
public sealed class PlayerSmithAddSocketRequest(int sourceArea, int sourceSlot) : ARequest("PlayerSmithAddSocket", sourceArea, sourceSlot);
public sealed class PlayerSmithRemoveStoneRequest(int sourceArea, int sourceSlot) : ARequest("PlayerSmithRemoveStone", sourceArea, sourceSlot);
public sealed class PlayerSmithUpgradeItemRequest(int sourceArea, int sourceSlot) : ARequest("PlayerSmithUpgradeItem", sourceArea, sourceSlot);
public sealed class PlayerSmithSwapRunesRequest(DragDropArea sourceAreaA, int sourceSlotA, DragDropArea sourceAreaB, int sourceSlotB)
    : ARequest("PlayerSmithSwapRunes", sourceAreaA, sourceSlotA, sourceAreaB, sourceSlotB);
/// <summary>Gives an item the look of another one.</summary>
public sealed class ItemChancePictureRequest(DragDropArea sourceArea, int sourceSlot, int newPicIndex)
    : ARequest("ItemChancePicture", sourceArea, sourceSlot, newPicIndex);

public sealed class PlayerWitchBrewPotionRequest(PetType fruitType) : ARequest("PlayerWitchBrewPotion", fruitType);
/// <summary>
/// The index comes before the area here, the reverse of the smith's order.
/// </summary>
public sealed class PlayerWitchEnchantItemRequest(int itemIndex, DragDropArea area) : ARequest("PlayerWitchEnchantItem", itemIndex, area);
/// <summary>Throws an item into the witch's cauldron.</summary>
public sealed class PlayerWitchSpendItemRequest(int sourceArea, int sourceSlot) : AQueuedRequest("PlayerWitchSpendItem", sourceArea, sourceSlot);
