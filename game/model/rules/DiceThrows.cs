namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>What wins at dice.</summary>
public static class DiceThrows
{
    public const int Sides = 6;
    /// <summary>So many of a kind.</summary>
    public const int Needed = 3;

    /// <summary>What they win, by the value that they show. It is counted from 0.</summary>
    public const int Gold = 0, Stone = 1, Wood = 2, Souls = 3, Splinters = 4, Hourglasses = 5;

    /// <summary>On some days the prize for ones is a thing, which needs a place in the backpack.</summary>
    /// <param name="dice">0 for those that are thrown again.</param>
    public static bool MayWinGold(IEnumerable<long> dice) => dice.Count(die => die is 0 or Gold + 1) >= Needed;
}
