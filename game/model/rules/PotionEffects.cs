namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>What a potion does, beside raising one of the five attributes.</summary>
public static class PotionEffects
{
    public const int Hours = 11;
    public const int Life = 12;
}
