namespace VantorGames.World.Players;

/// <summary>Where the hero keeps his things.</summary>
internal sealed partial class Hero
{
    /// <summary>Where things are worn.</summary>
    public const int Places = 10;
    public const int Wares = 6;
    private const int Backpack = 5;
    private const string Chest = "fortresschest";

    /// <summary>The backpack and its extension.</summary>
    public int StorageSize => Backpack + ChestSize;
    public int ChestSize => Row(Chest, 0).Length / Slot.Size;
    public bool HasRoom => FreePlace >= 0;
    /// <summary>Where the next thing goes; below 0 when all is full.</summary>
    public int FreePlace => Enumerable.Range(0, StorageSize).FirstOrDefault(place => Stored(place).IsEmpty, -1);

    public Slot Worn(int place) => Inner(place, NewSlot, "item_equip");
    public Slot WeaponWare(int place) => Inner(place, NewSlot, "harnock_item");
    public Slot MagicWare(int place) => Inner(place, NewSlot, "zindle_item");
    public Slot Stored(int place) => place < Backpack ? Inner(place, NewSlot, "item_backpack") : new Slot(Row(Chest, 0), (place - Backpack) * Slot.Size);

    /// <summary>Puts an item where there is room, if there is any.</summary>
    public bool Store(Slot item)
    {
        int place = FreePlace;
        if (place >= 0) Stored(place).Put(item);
        return place >= 0;
    }

    public void ExtendChest(int slots) => Row(Chest, slots * Slot.Size);

    private static Slot NewSlot(long[] numbers, int first) => new(numbers, first);
}
