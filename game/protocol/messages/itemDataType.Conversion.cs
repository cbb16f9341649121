/*
 * Turns a sent item into an Item for the model by laying the sent values over the old item.
 * FromDataType handles one item or a whole row of slots, and other messages call it for loot and
 * the backpack. Picture, class and colour are not sent as such: picture and class are split from
 * the raw picture index, and GetColor works out the colour from the merged values.
 */
namespace VantorGames.HarnockAndZindle.Network.Messages;

public sealed partial class itemDataType
{
    private const int Colors = 5;

    /// <summary>
    /// Serves as the old item when there is none, so that the merge never has to check for null.
    /// </summary>
    private static readonly Item NoItem = new(ItemType.None, 0, 0, Class.None);

    /// <summary>
    /// The constructor below takes away the implicit one, so this keeps the type creatable without
    /// arguments.
    /// </summary>
    public itemDataType() { }

    /// <summary>Another look: everything else comes from the item that it is joined with.</summary>
    public itemDataType(short picIndex) => picindex = picIndex;

    /// <summary>The old item with whatever was sent; the old one itself never changes.</summary>
    public static Item FromDataType(itemDataType? sent, Item? oldItem)
    {
        var old = oldItem ?? NoItem;
        if (sent == null) return old;
        // This only logs. The item is still built, with NoItem filling in whatever was not sent.
        if (sent.IsDelta && oldItem == null) Log.Error("Insufficient data to set Item. oldItem is null.");
        int type = sent.type ?? (int)old.Type;
        // Index and class come from the same raw number, so they are replaced together or kept
        // together.
        long index = sent.picindex is { } raw ? GetPicIndex(raw) : old.Index;
        var character = sent.picindex is { } picture ? GetClassTypeFromPicIndex(picture) : old.Class;
        int damageMin = (int?)sent.damagemin ?? old.MinDamage, damageMax = (int?)sent.damagemax ?? old.MaxDamage;
        int[] attributes = old.AttributeTypes.AddDelta(sent.attributtyp), values = old.AttributeValues.AddDelta(sent.attributvalue);
        // Needs the merged values, not just the sent ones: a delta with a single new attribute can
        // change the sum and with it the colour.
        int color = GetColor(damageMin, damageMax, attributes, values, type, index);
        return new Item(ModelEnumExtensions.ToItemType(type), index, color, character)
        {
            RawPicIndex = sent.picindex ?? old.RawPicIndex,
            MinDamage = damageMin,
            MaxDamage = damageMax,
            AttributeTypes = attributes,
            AttributeValues = values,
            Coins = sent.gold ?? old.Coins,
            Mushrooms = sent.coins ?? old.Mushrooms,
            Socket = sent.sockel ?? old.Socket,
            SocketPower = sent.sockelpower ?? old.SocketPower,
            EnchantmentType = sent.enchantmenttyp ?? old.EnchantmentType,
            EnchantmentPower = sent.enchantmentpower ?? old.EnchantmentPower,
            UpgradeLevel = sent.upgradelevel ?? old.UpgradeLevel,
        };
    }

    /// <summary>Slot by slot; nothing sent leaves all as they are.</summary>
    public static Item[] FromDataType(IReadOnlyList<itemDataType?>? sent, Item[] oldItems)
    {
        if (sent == null) return oldItems;
        // The sent list sets the length. A slot without an old item is merged with null and so
        // starts from NoItem.
        var items = new Item[sent.Count];
        for (int i = 0; i < items.Length; i++) items[i] = FromDataType(sent[i], oldItems.ElementAtOrDefault(i));
        return items;
    }

    /// <summary>
    /// The raw index holds class and picture in one. A raw value of twice OfClass plus 7 gives
    /// picture 7 here and class number 3 below.
    /// </summary>
    public static int GetPicIndex(int rawPicIndex) => rawPicIndex % ItemPictures.OfClass;
    public static Class GetClassTypeFromPicIndex(int rawPicIndex) => ModelEnumExtensions.ToClass(rawPicIndex / ItemPictures.OfClass + 1);

    /// <summary>Common equipment comes in five colours, and its values choose which. Epics have one, all else has none.</summary>
    public static int GetColor(int minDamage, int maxDamage, int[] attributTypes, int[] attributValues, int itemType, long index)
    {
        // Compares enum numbers, so it depends on all coloured equipment having values up to that
        // of Ring.
        if (itemType > (int)ItemType.Ring) return 0;
        if (index >= ItemPictures.FirstEpic) return 1;
        long sum = (long)minDamage + maxDamage;
        for (int i = 0; i < attributTypes.Length; i++) sum += (long)attributTypes[i] + attributValues[i];
        // Damage 10 and 20 with attribute types 1, 2, 0 and values 5, 6, 0 adds up to 44. The
        // remainder by 5 is 4, so the colour is 5.
        return (int)sum % Colors + 1;
    }
}
