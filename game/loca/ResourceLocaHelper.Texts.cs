namespace VantorGames.HarnockAndZindle.Loca;

public static partial class ResourceLocaHelper
{
    public static string GetResourceTypeLocaTextID(ResourceType type) => type switch
    {
        ResourceType.Wood => "item_type_12_pic_017",
        ResourceType.Stone => "item_type_12_pic_018",
        _ => throw new ArgumentOutOfRangeException(nameof(type), $"Matching Loca Text ID for this resource ({type}) not found!"),
    };

    /// <summary>Wood or stone by its sign and name.</summary>
    public static string GetResourceTypeDisplayText(ResourceType type, bool useSmall) =>
        $"{Icon(type == ResourceType.Wood ? "wood" : "stone", useSmall ? 0 : 1)} {LocaProvider.Localize(GetResourceTypeLocaTextID(type))}";

    /// <summary>Takes an amount of one out of its brackets.</summary>
    public static string StripAmount(string text) => text.Replace("(1 ", "(").Replace("(1", "").Replace(" )", ")");

    /// <summary>A price of one mushroom is the mushroom alone, so a lone 1 before it goes.</summary>
    public static string PostProcessMushroomValue(string text)
    {
        int icon = text.IndexOf(Icon("mushroom", 0), StringComparison.Ordinal);
        if (icon <= 0) return text;
        if (text[icon - 1] == ' ') text = text.Remove(--icon, 1);
        return icon >= 2 && text[icon - 1] == '1' && !char.IsAsciiDigit(text[icon - 2]) ? text.Remove(icon - 1, 1) : text;
    }
}
