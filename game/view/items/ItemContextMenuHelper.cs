namespace VantorGames.HarnockAndZindle.View;

/// <summary>Which kinds of entries a menu may have.</summary>
[Flags]
public enum ItemContextMenuFlags
{
    None = 0, Use = 1, Equip = 2, Sell = 4, Dump = 8, Toilet = 16, Witch = 32, Blacksmith = 64,
    UseAndEquip = Use | Equip, SellAndDump = Sell | Dump, All = 127
}

/// <summary>The entries of the menu of a thing in its place.</summary>
public sealed partial class ItemContextMenuHelper(DragDropArea area, int slot, Item item, ItemContextMenuFlags flags)
{
    private readonly GameModel _model = GameModelManager.CurrentGameModel;

    /// <summary>Hears what a sale has brought, in coins.</summary>
    public Action<Response, long>? OnSellResponseCallback { get; set; }

    /// <summary>To use, wear, take off or buy it, whichever is possible here.</summary>
    public Action? MainAction => item.Type == ItemType.None ? null : (area switch
    {
        DragDropArea.WeaponShop or DragDropArea.MagicShop => ShopOptions,
        DragDropArea.Backpack or DragDropArea.FortressChest => UseAndEquipOptions,
        _ when area.IsEquipment() => InventoryOptions,
        _ => []
    }).FirstOrDefault()?.Action;

    private Tavern Tavern => _model.Tavern;
    private static HZFontColorConstants Colors => ColorProvider.FontColors;

    public IEnumerable<ContextEntry> GetItemActions()
    {
        if (item.Type == ItemType.None) return [];
        return area switch
        {
            DragDropArea.Backpack or DragDropArea.FortressChest =>
            [
                .. UseAndEquipOptions, .. GetBlacksmithOptions(isItemEquipped: false), .. BackpackOptions
            ],
            DragDropArea.WeaponShop or DragDropArea.MagicShop => ShopOptions,
            _ when area.IsEquipment() => [.. InventoryOptions, .. GetBlacksmithOptions(isItemEquipped: true)],
            _ => []
        };
    }

    /// <summary>Gives it to the witch.</summary>
    public ContextEntry? WitchEntry => flags.HasFlag(ItemContextMenuFlags.Witch) && ItemActionHelper.CanThrowIntoCauldron(item, _model)
        ? new(LocaProvider.Localize("give_to_witch") + ItemLocaHelper.GetSellValueString(item, 2),
            () => ItemActionHelper.ThrowIntoCauldron(area, slot, response => OnSellResponseCallback?.Invoke(response, 2 * item.Coins)), Colors.Green,
            NeedsConfirmation: true)
        { Price = ItemLocaHelper.GetSellValueString(item, 2) }
        : null;

    /// <summary>Sells it, or gives it away when nobody would pay.</summary>
    public ContextEntry? SellEntry => (flags & ItemContextMenuFlags.SellAndDump) != 0
        ? new(LocaProvider.Localize(ItemActionHelper.CanSell(item) ? "sell" : "give_away") + ItemLocaHelper.GetSellValueString(item, 1),
            MoveTo(DragDropArea.WeaponShop, 0, response => OnSellResponseCallback?.Invoke(response, item.Coins)), Colors.Red,
            NeedsConfirmation: true)
        { Price = ItemLocaHelper.GetSellValueString(item, 1) }
        : null;

    /// <summary>Puts it into the backpack. Without room it cannot be chosen.</summary>
    public ContextEntry PocketEntry => new(LocaProvider.Localize("pocket"), MoveToBackpack());

    private bool MayBeUsed => (flags & ItemContextMenuFlags.UseAndEquip) != 0;

    private IEnumerable<ContextEntry> InventoryOptions => MayBeUsed && MoveToBackpack() is { } takeOff
        ? [new(LocaProvider.Localize("floating_error_drop_item_first").Replace('\n', ' ').Replace("!", ""), takeOff)] : [];

    private IEnumerable<ContextEntry> ShopOptions => [new(LocaProvider.Localize("buy") + ItemLocaHelper.GetPriceString(item), MoveToBackpack())];

    private IEnumerable<ContextEntry> BackpackOptions
    {
        get
        {
            if (flags.HasFlag(ItemContextMenuFlags.Toilet) && ItemActionHelper.CanFlush(item, _model))
                yield return new(LocaProvider.Localize("throw_in_toilet"), () => ItemActionHelper.ThrowIntoToilet(area, slot, item),
                    Tavern.ToiletFull ? Colors.Red : Colors.Green, NeedsConfirmation: true);
            if (WitchEntry is { } witch) yield return witch;
            if (SellEntry is { } sale) yield return sale;
        }
    }

    private Action? MoveToBackpack() =>
        _model.Players.Own.OwnInventory.TryGetFreeBackpackSlot(out var freeArea, out int freeSlot) ? MoveTo(freeArea, freeSlot) : null;

    private Action MoveTo(DragDropArea targetArea, int targetSlot = 0, Action<Response>? callback = null) =>
        () => new MoveItemAction(area, slot, item, targetArea, targetSlot) { AfterMoveAction = callback }.Execute();
}
