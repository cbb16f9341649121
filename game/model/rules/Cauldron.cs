namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>What the witch buys and brews.</summary>
public static class Cauldron
{
    /// <summary>Her state: still collecting for a scroll, or with nothing left to write. Anything else means that she cooks.</summary>
    public const int Gathering = 0, Done = -1;
    /// <summary>She pays so many times what the shops would.</summary>
    public const int PayFactor = 2;
    public const int FruitOfPotion = 10;
    /// <summary>She writes one for each place that can be enchanted.</summary>
    public const int Scrolls = 9;

    /// <summary>The pictures of what comes of the five fruits.</summary>
    public static IReadOnlyList<int> Potions { get; } = [14, 12, 13, 15, 11];

    /// <param name="takesAll">The event in which she takes anything that can be worn and sold.</param>
    public static bool Wants(ItemType type, long coins, ItemType today, bool takesAll) =>
        type == today || (today == ItemType.Weapon && type == ItemType.Shield) || (coins >= 1 && takesAll && type.IsEquippable());
}
