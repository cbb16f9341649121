namespace VantorGames.HarnockAndZindle.Models;

/// <summary>
/// Prices that screens show before the server is asked. It charges its own figures, so every rounding here is one of its own;
/// where it reckons in single precision, so do these.
/// </summary>
public static partial class PriceCalculations
{
    public const int MaxGoldCoins = 1_000_000_000;
    /// <summary>In coins.</summary>
    public const int GuildRaidPrice = 1_000_000;

    private const int DearestStake = 10;
    private const double MostGambledCoins = 10_000_000_000;
    private const int FirstDearGuildLevel = 51;

    private static readonly int[] Curve = BuildGoldCurve();

    /// <summary>The growth that most prices in coins follow.</summary>
    public static int GoldCurve(long value) => value < Curve.Length ? Curve[Math.Max(0, value)] : MaxGoldCoins;

    /// <summary>The next point of an attribute, in coins.</summary>
    public static int CalculateAttributeBoostPrice(int timesBought)
    {
        float sum = 0;
        for (int i = 0; i < 5; i++) sum += GoldCurve((timesBought + i) / 5 + 1);
        float price = MathF.Floor(MathF.Floor(sum / 5) / 5) * 5;
        if (price > 9999) price = MathF.Floor(price / 100) * 100;
        return (int)Math.Min(price, MaxGoldCoins);
    }

    /// <summary>In mushrooms or in coins.</summary>
    public static long CalculateGuildBuildingPrice(int level, bool mushroomMode)
    {
        if (mushroomMode) return Math.Max(0, 5 * level - 125);
        float price = Math.Max(100, MathF.Floor(GoldCurve(2 * level) * 10f / 100) * 100);
        return (long)(level >= FirstDearGuildLevel ? price * 30 : price);
    }

    /// <summary>The stake of the shell game, in tenths of the player's coins.</summary>
    public static long SilverCoinDonateAmount(long totalCoins, long multiplier)
    {
        double coins = Math.Min(totalCoins, MostGambledCoins);
        return (long)Math.Round(Math.Min(multiplier / (double)DearestStake * coins, coins));
    }

    /// <summary>Halves go up, away from zero.</summary>
    public static int RoundPureBasicEquivalent(double value) => (int)Math.Round(value, MidpointRounding.AwayFromZero);
    public static int RoundPureBasicEquivalent(float value) => (int)MathF.Round(value, MidpointRounding.AwayFromZero);

    private static int[] BuildGoldCurve()
    {
        int[] curve = new int[632];
        (curve[1], curve[2], curve[3]) = (25, 50, 75);
        for (int n = 4; n < curve.Length; n++)
            curve[n] = Math.Min(MaxGoldCoins, (curve[n - 1] + curve[n / 2] / 3 + curve[n / 3] / 4) / 5 * 5);
        return curve;
    }
}
