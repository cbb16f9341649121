namespace VantorGames.World.Players;

/// <summary>Where the hero keeps his things.</summary>
internal sealed partial class Hero
{
    /// <summary>Where things are worn.</summary>
    public const int Places = 10;
    public const int Wares = 6;
    private const int Backpack = OwnInventory.FirstPlaces;
    private const string Chest = "fortresschest";
    private const string Dummies = "dummies";
    private const int Rewards = 12;

    /// <summary>The backpack and its extension.</summary>
    public int StorageSize => Backpack + ChestSize;
    public int ChestSize => Row(Chest, 0).Length / Slot.Size;
    public bool HasRoom => FreePlace >= 0;
    /// <summary>The doll wears a second set of everything.</summary>
    public bool HasDoll => Row(Dummies, 0).Length > 0;
    /// <summary>Where the next thing goes; below 0 when all is full.</summary>
    public int FreePlace => Enumerable.Range(0, StorageSize).FirstOrDefault(place => Stored(place).IsEmpty, -1);

    /// <summary>Whether he wears or carries something of this kind.</summary>
    public bool Has(ItemType type) => Enumerable.Range(0, Places).Any(place => Worn(place).Type == type)
        || Enumerable.Range(0, StorageSize).Any(place => Stored(place).Type == type);

    public Slot Worn(int place) => Inner(place, NewSlot, "item_equip");
    public Item[] GetWorn() => [.. Enumerable.Range(0, Places).Select(place => Worn(place).ToItem())];
    /// <summary>For which level the shops have put something out.</summary>
    public long StockedLevel { get => Row("stocked", 1)[0]; set => Row("stocked", 1)[0] = value; }
    public Slot WeaponWare(int place) => Inner(place, NewSlot, "harnock_item");
    public Slot MagicWare(int place) => Inner(place, NewSlot, "zindle_item");
    public Slot Stored(int place) =>
        place < Backpack ? Inner(place, NewSlot, "item_backpack") : new Slot(Row(Chest, 0), (place - Backpack) * Slot.Size);

    /// <summary>A place as the screens number it, or nothing when the hero has no such place.</summary>
    public Slot? GetPlace(DragDropArea area, int slot)
    {
        int place = slot - 1;
        int size = area switch
        {
            DragDropArea.Backpack => Backpack,
            DragDropArea.FortressChest => ChestSize,
            DragDropArea.WeaponShop or DragDropArea.MagicShop => Wares,
            DragDropArea.DOTMultiRewardScreen => Rewards,
            DragDropArea.Inventory => Places,
            DragDropArea.Doll when HasDoll => Places,
            >= DragDropArea.TowerCompanion1 and <= DragDropArea.TowerCompanion3 when GetCompanion(area).Level > 0 => Places,
            _ => 0,
        };
        if (place < 0 || place >= size) return null;
        return area switch
        {
            DragDropArea.Backpack => Stored(place),
            DragDropArea.FortressChest => Stored(Backpack + place),
            DragDropArea.WeaponShop => WeaponWare(place),
            DragDropArea.MagicShop => MagicWare(place),
            DragDropArea.DOTMultiRewardScreen => Waiting(place),
            DragDropArea.Inventory => Worn(place),
            DragDropArea.Doll => new Slot(Row(Dummies, 0), place * Slot.Size),
            _ => GetCompanion(area).Worn(place),
        };
    }

    /// <summary>All places of his, also those in which something is offered to him.</summary>
    public IEnumerable<Slot> GetThings()
    {
        foreach (var area in Enum.GetValues<DragDropArea>())
            for (int slot = 1; GetPlace(area, slot) is { } place; slot++)
                yield return place;
        for (int quest = 0; quest < QuestScenes.Offers; quest++) yield return QuestReward(quest);
        foreach (var thing in Legendary.GetThings()) yield return thing;
    }

    /// <summary>Who wears what lies there.</summary>
    public Class GetWearer(DragDropArea area) =>
        area is >= DragDropArea.TowerCompanion1 and <= DragDropArea.TowerCompanion3 ? GetCompanion(area).Class : Class;

    /// <summary>Puts an item where there is room, if there is any, and notes it in the album.</summary>
    public bool TryAddItem(Slot item)
    {
        int place = FreePlace;
        if (place < 0) return false;
        Stored(place).Put(item);
        AlbumRules.Note(this, item);
        return true;
    }

    /// <summary>Whether there was one in the backpack.</summary>
    public bool TryTake(ItemType type, long picture)
    {
        for (int place = 0; place < StorageSize; place++)
        {
            var item = Stored(place);
            if (item.Type != type || item.PicIndex != picture) continue;
            item.Clear();
            return true;
        }
        return false;
    }

    public void ExtendChest(int slots) => Row(Chest, slots * Slot.Size);

    /// <summary>Rewards that wait for the hero to take them along.</summary>
    public Slot Waiting(int place) => new(Row("rewards", Rewards * Slot.Size), place * Slot.Size);

    public void ReceiveDoll() => Row(Dummies, Places * Slot.Size);

    /// <summary>Whether the witch has added something to what he wears there.</summary>
    public bool IsEnchanted(ItemType type) => GetEnchantment(GetWorn(), type) > 0;

    /// <summary>How much it is.</summary>
    public static int GetEnchantment(Item[] worn, ItemType type) =>
        worn.Where(item => item.Enchanted && item.Type == type).Sum(item => item.EnchantmentPower);

    private CompanionRecord GetCompanion(DragDropArea area) => Tower.Companion(area - DragDropArea.TowerCompanion1);

    private static Slot NewSlot(long[] numbers, int first) => new(numbers, first);
}
