/*
 * Finds the text ids for an item's name, suffix and quote, and puts the whole description
 * together. GetLocalizedName is the widest entry: GetItemTextID chooses the frame and which values
 * it takes, and the name, quote, attributes, runes and price are made to fill it. Name and quote
 * are the first and second part of one text, found through ItemNameTextID.
 */
using System.Globalization;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>What things are called, and what is written on them.</summary>
public static partial class ItemLocaHelper
{
    private const int HolyGrail = 4;
    /// <summary>
    /// From this index on, a class without a text of its own borrows the Warrior's.
    /// </summary>
    private const int FirstSharedIndex = 51;

    /// <summary>Best things first: from so much of an attribute on the name says it.</summary>
    private static readonly int[] SuffixLevels = [2, 5, 10, 15, 24];

    /// <summary>
    /// These are positions in the array that GetLocalizedName passes: name, attributes and price,
    /// without the quote at 1. Both must keep the same order.
    /// </summary>
    private static readonly IndexSelection WithoutQuote = IndexSelection.WithValues(0, 2, 3);

    public static string ItemNameTextID(ItemIdentifier item)
    {
        string textID = Compose(item.Class);
        return item.Index >= FirstSharedIndex && item.Class != Class.Warrior && !LocaProvider.HasLoca(textID) ? Compose(Class.Warrior) : textID;

        string Compose(Class character)
        {
            // Only types up to Belt have the class in their id, such as
            // item_type_05_class_2_pic_055 for type 5, class 2 and index 55. For the others the
            // Warrior's id is the same one.
            string kind = item.Type <= ItemType.Belt ? string.Create(CultureInfo.InvariantCulture, $"_class_{(int)character}") : "";
            return $"item_type_{((int)item.Type).ToLeadingZeroesString(2)}{kind}_pic_{item.Index.ToLeadingZeroesString(3)}";
        }
    }

    public static string GetItemTypeTextID(ItemType type) => type.IsEquippable() ? $"item_type_{((int)type).ToLeadingZeroesString(2)}" : "";

    public static string GetPotionAttributeNameTextID(AttributeType attribute) =>
        attribute == AttributeType.Life ? "attribute_line_potion_12" : AttributeLocaHelper.GetAttributeTextID(attribute);

    /// <summary>Everyday things are named after what they are best at: "of the Ox".</summary>
    public static string GetSuffixTextID(Item item)
    {
        if (item.Type > ItemType.Talisman || item.Index >= ItemPictures.FirstEpic) return "item_name_no_suffix";
        // The comparison below is strict, so of equal values the first wins, and an item without a
        // value above 0 keeps attribute 0 and gets no suffix.
        var (attribute, highest) = (0, 0);
        for (int i = 0; i < item.AttributeTypes.Length; i++)
            if (item.AttributeTypes[i] is >= 1 and <= AttributeCodes.All && item.AttributeValues[i] > highest)
                (attribute, highest) = (item.AttributeTypes[i], item.AttributeValues[i]);
        // The level is how many limits the value exceeds: 12 is above 2, 5 and 10 and gives level
        // 3, while exactly 2 gives level 0.
        return attribute == 0 ? "item_name_no_suffix"
            : string.Create(CultureInfo.InvariantCulture, $"item_name_suffix_{attribute}_level_{SuffixLevels.Count(level => highest > level)}");
    }

    /// <summary>The text that holds name, quote, attributes and price together, and which of the four it gets.</summary>
    public static (string TextID, IndexSelection Values) GetItemTextID(Item item, bool showEpicSubtitle) => item switch
    {
        { Type: ItemType.Key or ItemType.Doll } or { Type: ItemType.Hourglass, Index: HolyGrail } => ("item_popup_epic", IndexSelection.All),
        { IsEpic: true } when showEpicSubtitle => ("item_popup_epic", IndexSelection.All),
        { IsLegendary: true } when showEpicSubtitle => ("item_popup_legendary", IndexSelection.All),
        _ => ("item_popup_regular", WithoutQuote)
    };

    public static string GetLocalizedName(GameModel model, Item item, bool showAttributes, bool showPrice, bool showEpicSubtitle)
    {
        var (textID, selection) = GetItemTextID(item, showEpicSubtitle);
        // Class.None keeps the doubling of a weapon's gem out of the text, as no wearer is known
        // here.
        string attributes = showAttributes ? GetAttributeLines(item, model, Class.None, compare: false) + GetRuneLines(item) : "";
        return LocaProvider.Localize(textID, selection, [GetName(item), GetQuote(item), attributes, showPrice ? GetPriceLine(item, false) : ""]);
    }

    public static string GetName(Item item) =>
        LocaProvider.Localize(GetSuffixTextID(item), LocaProvider.Localize(ItemNameTextID(item.Identifier), LocaSettings.FirstPart));

    /// <summary>Rare things have something to say.</summary>
    public static string GetQuote(Item item) => LocaProvider.Localize(ItemNameTextID(item.Identifier), LocaSettings.SecondPart);
}
