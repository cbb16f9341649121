/*
 * Holds the state of the idle game, from which the other members derive durations, income, prices
 * and the merchant's presence. The arrays for levels, timers, earnings and prices run in parallel:
 * one index means the same building in each.
 */
namespace VantorGames.HarnockAndZindle.Common.Models;

/// <summary>The idle game: buildings that earn money in cycles, and a travelling merchant.</summary>
public sealed partial class ArenaManager(GameModel root) : AModel<GameModel>(root)
{
    public long FileOffset { get; set; }
    public long PlayerID { get; set; }
    /// <summary>How often the player has sacrificed everything to start over.</summary>
    public long RuneCount { get; set; }
    public double TimerLastCollected { get; set; }
    public double MoneyTotalGained { get; set; }
    public double Money { get; set; }
    public double RunesGainedWhenUpgradingNow { get; set; }
    public double MoneyGainedThisSession { get; set; }
    public double RunesTotal { get; set; }
    public double BuildingTenBoost { get; set; }
    public long[] Level { get; set; } = [];
    /// <summary>
    /// A cycle lasts from here to TimerEnd at the same index: 100 to 160 is 60 seconds, so 120
    /// money per cycle counts as 2 per second.
    /// </summary>
    public long[] TimerStart { get; set; } = [];
    public long[] TimerEnd { get; set; } = [];
    public double[] MoneyPerCycle { get; set; } = [];
    /// <summary>
    /// Also decides whether a building is for sale: below 1 here, Price returns 0 for the larger
    /// amounts too.
    /// </summary>
    public double[] PriceNext1 { get; set; } = [];
    public double[] PriceNext10 { get; set; } = [];
    public double[] PriceNext25 { get; set; } = [];
    public double[] PriceNext100 { get; set; } = [];
    public long MerchantOfferValidUntil { get; set; }
    public long MerchantNextAppear { get; set; }
    public MerchantItemType[] MerchantItems { get; set; } = [];
    public long[] MerchantItemPrices { get; set; } = [];
    public long[] MoneyUpgrade { get; set; } = [];
    public long[] SpeedUpgrade { get; set; } = [];
    /// <summary>The end of the last merchant visit that the player has seen.</summary>
    public int MerchantOfferSeen { get; set; }

    public override void ResetModel()
    {
        FileOffset = PlayerID = RuneCount = MerchantOfferValidUntil = MerchantNextAppear = 0;
        TimerLastCollected = MoneyTotalGained = Money = RunesGainedWhenUpgradingNow = 0;
        MoneyGainedThisSession = RunesTotal = BuildingTenBoost = 0;
        MerchantOfferSeen = 0;
        // With no timers, Durations still lists one entry per BandMilestones.Musicians, each 0.
        Level = TimerStart = TimerEnd = [];
        MoneyPerCycle = PriceNext1 = PriceNext10 = PriceNext25 = PriceNext100 = [];
        MerchantItems = [];
    }
}
