/*
 * Turns an item, its place and a set of flags into menu entries, and entries into buttons.
 * GetItemActions chooses the lists by area; the entries' actions mostly end in MoveTo, which wraps
 * a MoveItemAction, or in ItemActionHelper. MoveToBackpack decides for buying and taking off alike
 * whether there is room, and its null becomes an entry that cannot be chosen or no entry at all.
 * SetButtonValues puts an entry on a button and handles the question before a sale or flush.
 */
using System.Diagnostics.CodeAnalysis;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Which kinds of entries a menu may have.</summary>
[Flags]
public enum ItemContextMenuFlags
{
    /// <summary>
    /// Each kind has a bit of its own, and All is their sum: 1 + 2 + 4 + 8 + 16 + 32 + 64 = 127. A
    /// new kind with the value 128 would stay outside All until that is raised too.
    /// </summary>
    None = 0, Use = 1, Equip = 2, Sell = 4, Dump = 8, Toilet = 16, Witch = 32, Blacksmith = 64,
    UseAndEquip = Use | Equip, SellAndDump = Sell | Dump, All = 127
}

/// <summary>The entries of the menu of a thing in its place.</summary>
public sealed partial class ItemContextMenuHelper(DragDropArea area, int slot, Item item, ItemContextMenuFlags flags)
{
    /// <summary>
    /// Read once, when the helper is made; the entries and their checks keep to this model.
    /// </summary>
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

    private static HZFontColorConstants Colors => ColorProvider.FontColors;

    /// <summary>
    /// The order matters: MainAction takes the first entry of the same lists, and ItemCompareMenu
    /// chooses its buttons by number and position. Shop entries ignore the flags.
    /// </summary>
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

    public bool TryGetDotWitchContextEntry([NotNullWhen(true)] out ContextEntry? entry)
    {
        // The Witch flag and the cauldron check must both hold. The offer is PayFactor times the
        // item's coins, in the shown price and in what the callback hears.
        entry = flags.HasFlag(ItemContextMenuFlags.Witch) && ItemActionHelper.CanThrowIntoCauldron(item, _model)
            ? Sale("give_to_witch", Sign.Witch, Cauldron.PayFactor, Colors.Green, paid => () => ItemActionHelper.ThrowIntoCauldron(area, slot, paid))
            : null;
        return entry != null;
    }

    /// <summary>Sells it, or gives it away when nobody would pay.</summary>
    public bool TryGetDotSellAndDumpContextEntry([NotNullWhen(true)] out ContextEntry? entry)
    {
        var (textID, sign) = ItemActionHelper.CanSell(item) ? ("sell", Sign.Sell) : ("give_away", Sign.Bin);
        // Either of the two flags is enough, whichever of the two words applies. Giving away takes
        // the same road as selling: a move to the weapon shop, with no particular slot.
        entry = (flags & ItemContextMenuFlags.SellAndDump) != 0
            ? Sale(textID, sign, 1, Colors.Red, paid => MoveTo(DragDropArea.WeaponShop, 0, paid))
            : null;
        return entry != null;
    }

    /// <param name="allowNullAction">Without room in the backpack there is an entry all the same, which cannot be chosen.</param>
    public bool TryGetPocketContextEntry([NotNullWhen(true)] out ContextEntry? entry, bool allowNullAction)
    {
        // Null when there is no room; allowNullAction then decides between a disabled entry and
        // none.
        var move = MoveToBackpack();
        entry = move != null || allowNullAction ? new(LocaProvider.Localize("pocket"), move) : null;
        return entry != null;
    }

    /// <summary>Makes a button of an entry. Where the entry needs a confirmation, the first click only asks for it.</summary>
    /// <param name="resetButtonCaptionsAction">Takes back the question of the other buttons.</param>
    public static T SetButtonValues<T>(T button, ContextEntry entry, Action? resetButtonCaptionsAction, Action? onBeforeExecuteAction)
        where T : WordButton
    {
        var caption = button.Text!;
        (caption.Text, button.Interactable) = (entry.Words, entry.Action != null);
        // The shopkeeper answers those who cannot pay.
        (button.WorksWhenTooDear, button.Price) = (true, entry.Cost);
        if (entry.ButtonColor is { } color) button.WriteIn(color);
        // In a colour of its own, a line without an action tells why there is none.
        button.NoChildDisabledState = entry.ButtonColor != null;
        return button.OnClick(() =>
        {
            // The caption itself remembers whether the question was asked. Anything that puts the
            // old words back, such as the reset by another button, makes the next click ask again.
            if (entry.NeedsConfirmation && caption.Text != entry.Question)
            {
                resetButtonCaptionsAction?.Invoke();
                caption.Text = entry.Question;
                button.HoldKeys();
                return;
            }
            // The second half of a double click would otherwise confirm a question the player has
            // not read. It is dropped, and a later single click goes through.
            if (entry.NeedsConfirmation && GameLoop.Current.Pointer.IsDoubleClick) return;
            onBeforeExecuteAction?.Invoke();
            entry.Action?.Invoke();
        });
    }

    private ContextEntry Sale(string textID, Sign sign, int factor, SKColorF color, Func<Action<Response>, Action> sell)
    {
        // The factor must go into both the price and the reported sum: 250 coins with a factor of
        // 2 are reported as 500. The callback is looked up only when the response arrives, so it
        // may be set after the entry was built.
        string price = ItemLocaHelper.GetSellValueString(item, factor);
        var action = sell(response => OnSellResponseCallback?.Invoke(response, factor * item.Coins));
        return new(LocaProvider.Localize(textID), action, color, NeedsConfirmation: true) { Sign = sign, Price = price };
    }

    private bool MayBeUsed => (flags & ItemContextMenuFlags.UseAndEquip) != 0;

    /// <summary>
    /// Without room there is no entry at all, unlike in the shop. The caption reuses an error text,
    /// made into one line without its exclamation mark.
    /// </summary>
    private IEnumerable<ContextEntry> InventoryOptions => MayBeUsed && MoveToBackpack() is { } takeOff
        ? [new(LocaProvider.Localize("floating_error_drop_item_first").Replace('\n', ' ').Replace("!", ""), takeOff) { Sign = Sign.Backpack }]
        : [];

    private IEnumerable<ContextEntry> ShopOptions
    {
        get
        {
            var (cost, words) = (Price.Coins(item.Coins) + Price.Mushrooms(item.Mushrooms), ItemLocaHelper.GetPriceString(item));
            var buy = MoveToBackpack();
            // A price that is too dear turns red but leaves the action in place; only a full
            // backpack takes it away. The second line then gives the reason, and ItemCompareMenu
            // recognises this pair by the missing action.
            yield return new(LocaProvider.Localize("buy"), buy) { Price = cost.IsTooDear ? words.MakeRed() : words, Cost = cost };
            if (buy == null) yield return new(LocaProvider.Localize("backpack_full"), null, Colors.Red);
        }
    }

    private IEnumerable<ContextEntry> BackpackOptions
    {
        get
        {
            if (flags.HasFlag(ItemContextMenuFlags.Toilet) && ItemActionHelper.CanFlush(item, _model))
            {
                // Red warns that the toilet is full. Only equippable items get this far then,
                // since CanFlush refuses the rest.
                var color = _model.Tavern.ToiletFull ? Colors.Red : Colors.Green;
                Action flush = () => ItemActionHelper.ThrowIntoToilet(area, slot, item);
                yield return new(LocaProvider.Localize("throw_in_toilet"), flush, color, NeedsConfirmation: true) { Sign = Sign.Toilet };
            }
            if (TryGetDotWitchContextEntry(out var witch)) yield return witch;
            if (TryGetDotSellAndDumpContextEntry(out var sale)) yield return sale;
        }
    }

    /// <summary>
    /// A free slot comes first and may lie in another area than the backpack. Without one, things
    /// that are used at once can still be moved, to no particular slot; for all else the answer is
    /// null.
    /// </summary>
    private Action? MoveToBackpack() =>
        _model.Players.Own.OwnInventory.TryGetFreeBackpackSlot(out var freeArea, out int freeSlot) ? MoveTo(freeArea, freeSlot)
        : MoveItemAction.IsUsedAtOnce(item.Type) ? MoveTo(DragDropArea.Backpack)
        : null;

    /// <summary>
    /// Only wraps the move: a new MoveItemAction is made each time the returned action is invoked.
    /// Slot 0 names no place.
    /// </summary>
    private Action MoveTo(DragDropArea targetArea, int targetSlot = 0, Action<Response>? callback = null) =>
        () => new MoveItemAction(area, slot, item, targetArea, targetSlot) { AfterMoveAction = callback }.Execute();
}
