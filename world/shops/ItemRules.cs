/*
 * Carries out the requests that move an item, and reports the contents of the chest and the doll.
 * Move and MoveAll read areas and slots from the call and pass each item to the longer Move, which
 * checks the source, buys the item if it lies in a shop, and then chooses by target: store it,
 * sell it, work it at the smith, wear it or use it up. Storing and wearing both end in Exchange.
 * FindOwned and FindForSale give other rules the same lookup. Slots in a request count from 1, and
 * a target slot of 0 names no particular place.
 */
namespace VantorGames.World.Features;

/// <summary>Every way of an item: into a hand, a pocket or a shop, onto the anvil, or down the throat.</summary>
internal static class ItemRules
{
    /// <summary>
    /// Only a common upper bound for reading a slot number. Whether an area has that slot is for
    /// GetPlace to say, and a null from it is handled where it is used.
    /// </summary>
    private const int HighestSlot = 100;
    /// <summary>
    /// The step from one item to the next in MoveAll. Of each five values only the first three are
    /// read here: slot, type and picture.
    /// </summary>
    private const int PartsOfItem = 5;
    private const string Misplaced = "item does not belong here";

    /// <summary>
    /// Move names two methods; the delegate type of the table picks the one that takes just a Call.
    /// </summary>
    public static RequestTable Requests { get; } = new()
    {
        ["PlayerItemMove"] = Move,
        ["PlayerItemMovemultiple"] = MoveAll,
        ["PlayerDummySwap"] = ChangeWithDoll,
    };

    /// <summary>
    /// A report is null when the hero has no chest or no doll. Otherwise the number in brackets
    /// equals the count of slots written: a chest of 5 gives fortresschest(5) and five entries.
    /// </summary>
    public static Report[] Reports { get; } =
    [
        (_, hero) => hero.ChestSize > 0 ? $"fortresschest({hero.ChestSize}).item:{Write(hero, DragDropArea.FortressChest, hero.ChestSize)}" : null,
        (_, hero) => hero.HasDoll ? $"dummies({Hero.Places}).item:{Write(hero, DragDropArea.Doll, Hero.Places)}" : null,
    ];

    /// <summary>What lies in a place that belongs to the hero.</summary>
    /// <param name="index">Of the area in the request; the slot follows.</param>
    public static Slot FindOwned(Call call, int index)
    {
        call.Need(ReadArea(call, index).IsOwnedByPlayer(), "you can only spend from your backpack");
        return Find(call, index);
    }

    /// <inheritdoc cref="FindOwned"/>
    public static Slot FindForSale(Call call, int index)
    {
        NeedForSale(call, ReadArea(call, index));
        return Find(call, index);
    }

    /// <summary>Rewards can be sold before the hero has taken them along.</summary>
    private static void NeedForSale(Call call, DragDropArea area) =>
        call.Need(area.IsOwnedByPlayer() || area == DragDropArea.DOTMultiRewardScreen, "you cannot sell from here");

    private static Slot Find(Call call, int index)
    {
        // The area stands at index and its slot right behind it, at index + 1.
        var item = call.Hero.GetPlace(ReadArea(call, index), call.Number(index + 1, 1, HighestSlot));
        call.Need(item is { IsEmpty: false }, "source item not found");
        // Gives callers a blank slot in place of null, so they need no null check of their own
        // after a refusal.
        return item ?? new Slot();
    }

    private static string Write(Hero hero, DragDropArea area, int size) =>
        string.Join('/', Enumerable.Range(1, size).Select(slot => hero.GetPlace(area, slot)));

    /// <summary>
    /// The range ends at DOTMultiRewardScreen, so an area with a higher number needs this bound
    /// raised before a request can name it.
    /// </summary>
    private static DragDropArea ReadArea(Call call, int index) => (DragDropArea)call.Number(index, 0, (int)DragDropArea.DOTMultiRewardScreen);

    private static void Move(Call call)
    {
        var (area, target) = (ReadArea(call, 0), ReadArea(call, 2));
        int slot = call.Number(1, 1, HighestSlot), targetSlot = call.Number(3, 0, HighestSlot);
        // Who puts a thing back where it lies only wants to look at it.
        if (area != target || slot != targetSlot) Move(call, area, slot, 4, target, targetSlot);
    }

    private static void MoveAll(Call call)
    {
        var (area, target) = (ReadArea(call, 0), ReadArea(call, 1));
        // Items start at 2, 7, 12 and so on, until a first part is empty. For the item at 7, the
        // type is read from 8 and the picture from 9.
        for (int i = 2; call.Text(i).Length > 0; i += PartsOfItem) Move(call, area, call.Number(i, 1, HighestSlot), i + 1, target, 0);
    }

    /// <param name="seen">Where the request tells what the player saw there, so that nobody sells his sword for an onion.</param>
    private static void Move(Call call, DragDropArea area, int slot, int seen, DragDropArea target, int targetSlot)
    {
        var hero = call.Hero;
        var item = hero.GetPlace(area, slot);
        // The type is read at seen and the picture at seen + 1; a single move passes 4, so they
        // stand at 4 and 5. Both must match what lies there now, since the place may have changed
        // after the player last saw it.
        call.Need(item is { IsEmpty: false } && call.Number(seen, -100, 100) == (int)item.Type && call.Amount(seen + 1) == item.PicIndex,
            "source item not found");
        if (item == null || call.Refusal != null) return;

        // From here on item is the bought copy, no longer the place in the shop, which already
        // holds a new ware. Whatever is swapped into the copy would be lost without the last step
        // of this method.
        if (area is DragDropArea.WeaponShop or DragDropArea.MagicShop) item = ShopRules.Buy(call, item, area);
        // Comes before the switch because selling and using clear the slot, which would leave
        // nothing to note.
        AlbumRules.Note(hero, item);
        switch (target)
        {
            case DragDropArea.Backpack or DragDropArea.FortressChest:
                PutAway(call, item, area, target, targetSlot);
                break;
            case DragDropArea.WeaponShop or DragDropArea.MagicShop:
                NeedForSale(call, area);
                // Among rewards, those that the witch wants are sold to her.
                if (area == DragDropArea.DOTMultiRewardScreen && WitchRules.Wants(hero, item)) WitchRules.Take(call, item);
                else ShopRules.Sell(hero, item);
                break;
            // Matches by number, so an area added between these two in the enum goes to the smith
            // as well.
            case >= DragDropArea.BlacksmithDismantle and <= DragDropArea.BlacksmithUpgradeItemPaid:
                call.Need(area.IsOwnedByPlayer());
                SmithRules.Work(call, item, target);
                break;
            // Looks at the item and no longer at the target, so it must follow the cases above;
            // otherwise a helmet meant for the backpack would be put on.
            case var _ when item.Type.IsEquippable():
                Wear(call, item, area, target, targetSlot);
                break;
            default:
                Use(call, item, target, targetSlot);
                break;
        }
        // What something new has replaced goes where there is room.
        if (!area.IsOwnedByPlayer() && !item.IsEmpty) call.Need(hero.TryAddItem(item), Refusals.BackpackFull);
    }

    private static void PutAway(Call call, Slot item, DragDropArea area, DragDropArea target, int slot)
    {
        var hero = call.Hero;
        var place = hero.GetPlace(target, slot);
        // A thing from outside never swaps with what the hero stores: if its place is taken, or
        // does not exist, it goes to the first free one, whichever of the two areas was the
        // target. The hero's own things may change places.
        if (place == null || (!place.IsEmpty && !area.IsOwnedByPlayer())) place = hero.HasRoom ? hero.Stored(hero.FreePlace) : null;
        call.Need(place != null, Refusals.BackpackFull);
        if (place != null) Exchange(call, item, area, place);
    }

    private static void Wear(Call call, Slot item, DragDropArea area, DragDropArea target, int slot)
    {
        var wearer = call.Hero.GetWearer(target);
        if (slot == 0)
        {
            var places = Enumerable.Range(1, Hero.Places).Where(place => Inventory.Takes(place - 1, wearer) == item.Type).ToArray();
            // Prefers an empty place, then the first that takes the type. If slots 2 and 5 both
            // took it and only 2 were filled, 5 is chosen; with both filled, 2. If none takes it
            // the result is 0, which is refused below.
            slot = places.FirstOrDefault(place => call.Hero.GetPlace(target, place) is { IsEmpty: true }, places.FirstOrDefault());
        }
        var worn = call.Hero.GetPlace(target, slot);
        call.Need(worn != null && item.ToItem().IsEquippableByClass(wearer), "class cannot use this item");
        call.Need(slot > 0 && Inventory.Takes(slot - 1, wearer) == item.Type, Misplaced);
        if (worn != null) Exchange(call, item, area, worn);
    }

    /// <summary>Two things change places. Whoever wore the first must be able to wear the second.</summary>
    private static void Exchange(Call call, Slot item, DragDropArea area, Slot place)
    {
        // Here area is where the item came from. Dragging a worn helmet onto a stored sword is
        // refused, because the sword would land on the head; an empty place needs no check.
        if (area.IsEquipment() && !place.IsEmpty)
            call.Need(place.Type == item.Type && place.ToItem().IsEquippableByClass(call.Hero.GetWearer(area)), Misplaced);
        item.Swap(place);
    }

    private static void Use(Call call, Slot item, DragDropArea target, int slot)
    {
        var hero = call.Hero;
        switch (item.Type)
        {
            case ItemType.Potion:
                PotionRules.Drink(call, item);
                break;
            case ItemType.Gem:
                SetGem(call, item, hero.GetPlace(target, slot));
                break;
            case ItemType.Hourglass:
                hero.Gain(Resource.HourGlasses, ItemPictures.HourglassesIn(item.PicIndex));
                break;
            case ItemType.Egg when item.PicIndex is >= ItemPictures.FirstFruit and < ItemPictures.FirstFruit + 5:
                // The distance from the first fruit picture is also the distance from
                // Resource.Fruit: FirstFruit + 2 gives Resource.Fruit + 2. The five pictures and
                // the five resources must therefore keep the same order.
                hero.Gain(Resource.Fruit + (int)(item.PicIndex - ItemPictures.FirstFruit), 1);
                if (target == DragDropArea.Pets) PetRules.Feed(call, slot);
                break;
            default:
                UnlockRules.Use(call, item);
                break;
        }
        // Comes last because the cases still read the picture and values of the item.
        item.Clear();
    }

    private static void SetGem(Call call, Slot gem, Slot? jewel)
    {
        call.Need(jewel is { IsEmpty: false }, "target item not found");
        call.Need(jewel?.Sockel > 0, "item has no socket");
        // Sockel holds both the socket and its gem: 1 is an empty socket, and a higher number is
        // the picture of the gem inside. Setting a gem with picture 12 turns 1 into 12.
        call.Need(jewel?.Sockel == 1, "item has a gem");
        if (jewel != null) (jewel.Sockel, jewel.SockelPower) = (gem.PicIndex, gem.SockelPower);
    }

    private static void ChangeWithDoll(Call call)
    {
        call.Need(call.Hero.HasDoll && ReadArea(call, 0) == DragDropArea.Doll);
        // Keeps a hero without a doll away from the loop, which relies on GetPlace finding each
        // place.
        if (call.Refusal != null) return;
        // The doll counts from 1 and the hero from 0, so slot 1 changes with Worn(0). Empty places
        // are swapped too, so a second request restores the first state.
        for (int slot = 1; slot <= Hero.Places; slot++) call.Hero.GetPlace(DragDropArea.Doll, slot)!.Swap(call.Hero.Worn(slot - 1));
    }
}
