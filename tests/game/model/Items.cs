namespace VantorGames.HarnockAndZindle.Tests.Model;

/// <summary>Items with only what a test is about.</summary>
internal static class Items
{
    public static readonly Item None = new(new ItemIdentifier(ItemType.None, 0));

    /// <summary>An item of a warrior. The attributes are pairs of a code and a value.</summary>
    public static Item Of(ItemType type, long index = 1, Class character = Class.Warrior, params (int Code, int Value)[] attributes)
    {
        int[] codes = new int[3], values = new int[3];
        for (int i = 0; i < attributes.Length; i++) (codes[i], values[i]) = attributes[i];
        return new Item(type, index, 1, character) { AttributeTypes = codes, AttributeValues = values };
    }

    /// <summary>Ten slots, empty but for the given ones.</summary>
    public static Item[] Worn(params (int Slot, Item Item)[] items)
    {
        var worn = Enumerable.Repeat(None, 10).ToArray();
        foreach (var (slot, item) in items) worn[slot] = item;
        return worn;
    }
}
