/*
 * Lays names over the numbers of the idle game. Hero.Idle builds a new record on each access, yet
 * over the same stored row, so changes last without a step to save them. Levels and upgrade
 * factors are whole numbers, while money, timers and the PriceNext spans are doubles held bit for
 * bit in that row.
 */
namespace VantorGames.World.Players;

/// <summary>The idle game: ten buildings that earn notes in cycles.</summary>
internal sealed class IdleRecord(long[] numbers) : Record<idlesaveDataType>(numbers)
{
    public long PlayerID { get => Get(); set => Set(value); }
    public long PrestigeCount { get => Get(); set => Set(value); }
    public Span<long> Level => All();
    public Span<double> MoneyPerCycle => AllDecimals();
    public Span<double> TimerStart => AllDecimals();
    public Span<double> TimerEnd => AllDecimals();
    public Span<long> SpeedUpgrade => All("upgradefactorspeed");
    public Span<long> MoneyUpgrade => All("upgradefactormoney");

    /// <summary>
    /// The name is given because the field is spelled differently from the property; VisitTimes
    /// uses the same spelling.
    /// </summary>
    public long MerchantNextAppear { get => Get("travelingmercantnextappear"); set => Set(value, "travelingmercantnextappear"); }
    public long MerchantUntil { get => Get("travelingmercantoffervaliduntil"); set => Set(value, "travelingmercantoffervaliduntil"); }
    public Span<long> MerchantItem => All("travelingmercantitem");
    public Span<long> MerchantPrice => All("travelingmercantitemprice");

    /// <summary>
    /// Read through Get, this would give the bits of the double and not the amount.
    /// </summary>
    public double Money { get => GetDecimal(); set => SetDecimal(value); }
    public double MoneyTotalGained { get => GetDecimal(); set => SetDecimal(value); }
    public double MoneyGainedThisSession { get => GetDecimal(); set => SetDecimal(value); }
    public double RunesGainedWhenUpgradingNow { get => GetDecimal(); set => SetDecimal(value); }
    public double RunesTotal { get => GetDecimal(); set => SetDecimal(value); }

    public Span<double> PriceNext1 => AllDecimals();
    public Span<double> PriceNext10 => AllDecimals();
    public Span<double> PriceNext25 => AllDecimals();
    public Span<double> PriceNext100 => AllDecimals();
}
