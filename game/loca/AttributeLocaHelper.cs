/*
 * Builds the text IDs of attribute names from the number of the attribute plus one, so 2 gives
 * attribute_3. Values outside Strength to Luck give an empty ID.
 */
namespace VantorGames.HarnockAndZindle.Loca;

public static class AttributeLocaHelper
{
    /// <summary>The name of one of the five attributes.</summary>
    public static string GetAttributeTextID(AttributeType attribute) =>
        attribute is >= AttributeType.Strength and <= AttributeType.Luck ? $"attribute_{(int)attribute + 1}" : "";

    public static string GetMainAttributeTextID(Player player) => GetAttributeTextID(player.Character.MainAttribute);

    internal static string LocalizeName(AttributeType attribute) => LocaProvider.Localize(GetAttributeTextID(attribute));
}
