namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>Runes of fire, ice and lightning, in percent.</summary>
public static class ElementRunes
{
    /// <summary>However many somebody wears.</summary>
    public const int Most = 75;
    /// <summary>Of the damage that a snack has turned into one element.</summary>
    public const int MostOfSnack = 60;

    /// <param name="all">Of the runes against all elements.</param>
    public static int GetResistance(int element, int all) => Math.Min(element + all, Most);
}
