namespace VantorGames.HarnockAndZindle.PlayerModel;

/// <summary>A potion that works until its time, in server time. The server numbers kind and size together.</summary>
public sealed class Potion(long rawType, long time, int power)
{
    public long RawType => rawType;
    public AttributeType Type { get; } = ModelEnumExtensions.ToPotionAttributeType(rawType);
    public PotionSize Size { get; } = ModelEnumExtensions.ToPotionSize(rawType);
    public long Time => time;
    /// <summary>In percent.</summary>
    public int Power => power;
}

/// <summary>An enchantment of the witch. It is hers to give once it has been cooked.</summary>
public sealed record Scroll(long Index, long PicIndex, long CookDate)
{
    /// <summary>What it enchants.</summary>
    public ItemType Type => (ItemType)(PicIndex / 10);
}
