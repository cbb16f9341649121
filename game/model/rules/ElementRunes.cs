namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>Runes of fire, ice and lightning, in percent.</summary>
public static class ElementRunes
{
    /// <summary>However many somebody wears.</summary>
    public const int Most = 75;

    /// <param name="all">Of the runes against all elements.</param>
    public static int GetResistance(int element, int all) => Math.Min(element + all, Most);
}
