namespace VantorGames.HarnockAndZindle.Common.Models;

public sealed partial class ArenaManager
{
    /// <summary>The choice of as many levels as the money buys. Its price is that of the first.</summary>
    public const int MaxMultiplier = -1;
    public const double EnchantmentStartThreshold = 1000;
    public const double EndgameThreshold = 1e100;
    public const double RunesAbsoluteMax = 1e151;

    public bool IsCompleted => RunesTotal > RunesAbsoluteMax;

    /// <summary>The seconds of a cycle, building by building.</summary>
    public long[] Durations => [.. Enumerable.Range(0, TimerStart.Length > 0 ? TimerStart.Length : BandMilestones.Musicians).Select(GetDuration)];

    public double TotalMoneyPerSecond
    {
        get
        {
            double money = 0;
            for (int i = 0; i < MoneyPerCycle.Length; i++)
                if (GetDuration(i) is > 0 and var seconds) money += MoneyPerCycle[i] / seconds;
            return money;
        }
    }

    /// <summary>A building that does not stand yet can be bought.</summary>
    public bool ShouldPlayerInteract
    {
        get
        {
            for (int i = 0; i < Level.Length; i++)
                if (Level[i] < 1 && i < PriceNext1.Length && Money >= PriceNext1[i]) return true;
            return false;
        }
    }

    public bool HasMerchant => MerchantDuration > 0;
    public long MerchantDuration => MerchantOfferValidUntil - (long)Root.Server.EstimatedServerTime;
    public long MerchantNextAppearDuration => MerchantNextAppear - (long)Root.Server.EstimatedServerTime;

    /// <summary>What so many levels of a building cost, or 0 when they are not for sale.</summary>
    public double Price(int index, int multiplier)
    {
        if (PriceNext1.ElementAtOrDefault(index) < 1) return 0;
        double[] prices = multiplier switch
        {
            1 or MaxMultiplier => PriceNext1,
            10 => PriceNext10,
            25 => PriceNext25,
            100 => PriceNext100,
            _ => [],
        };
        return prices.ElementAtOrDefault(index);
    }

    public bool CanIncrease(int index, int multiplier) => Price(index, multiplier) is > 0 and var price && price <= Money;

    public static int GetMinLevel(long level) => BandMilestones.Around(level).Last;
    public static int GetMaxLevel(long level) => BandMilestones.Around(level).Next;

    private long GetDuration(int index) => TimerEnd.ElementAtOrDefault(index) - TimerStart.ElementAtOrDefault(index);
}
