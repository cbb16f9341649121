namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>What a potion does, beside raising one of the five attributes.</summary>
public static class PotionEffects
{
    /// <summary>So many work at the same time.</summary>
    public const int AtOnce = 3;
    public const int Hours = 11;
    public const int Life = 12;
}
