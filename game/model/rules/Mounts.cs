namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>What the stables give for a lease.</summary>
public static class Mounts
{
    public const int LeaseDays = 14;
    /// <summary>The end of a lease that has none.</summary>
    public const long ForEver = 2_100_000_000;

    /// <summary>The coins that the dearest mount has in its bags.</summary>
    public static long GetPresent(int level)
    {
        long coins = (long)(PriceCalculations.GoldCurve(level) / 5f * 0.5f);
        if (coins >= 10_000) coins -= coins % 100;
        return Math.Min(12 * coins, PriceCalculations.MaxGoldCoins);
    }
}
