namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>What wins at dice.</summary>
public static class DiceThrows
{
    public const int Sides = 6;
    /// <summary>So many of a kind.</summary>
    public const int Needed = 3;
}
