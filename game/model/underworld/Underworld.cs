/*
 * Holds what the game knows of the underworld: its stores and their limits, the building levels,
 * the prices, the units and the hero who may be lured next. The values are plain properties that
 * other code fills and reads, and nothing here checks them against each other. LurePlayerCommand
 * sets the hero back to null when the server refuses the lure. ResetModel clears the hero, the
 * current building work, the counters and the levels.
 */
namespace VantorGames.HarnockAndZindle.UnderworldModel;

public sealed partial class Underworld(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>
    /// This factor and the text below tell of the same bonus and must change together: 1.5 times is
    /// 50 percent more.
    /// </summary>
    public const double GoldmineEventMultiplicator = 1.5;
    public const string GoldmineEventPercantage = "50";

    public long TimeMachineMushrooms { get; set; }
    public long GoldPerHour { get; set; }
    public long GoldInStore { get; set; }
    public long GoldInStoreMax { get; set; }
    public long SoulsPerHour { get; set; }
    public long SoulsMax { get; set; }
    public long SoulsMaxNext { get; set; }
    public long SoulsInStore { get; set; }
    public long SoulsInStoreMax { get; set; }
    /// <summary>When the stores were counted; they grow from then on.</summary>
    public long ResourceTimestamp { get; set; }
    /// <summary>By the number of the building type minus 1.</summary>
    public int[] BuildingLevel { get; set; } = [];
    public long BuildFinishTime { get; set; }
    public UnderworldBuildingType BuildIndex { get; set; }
    public long BuildStartTime { get; set; }
    public long EnemyLevel { get; set; }
    public long BattlesToday { get; set; }
    public long AdventureTimeperDayMax { get; set; }
    public long AdventureTimeInStore { get; set; }
    public long AdventureTimeInStoreMax { get; set; }
    public long BonusFactor { get; set; }
    public UnderworldPrice[] BuildingPrices { get; set; } = [];
    public UnderworldUpgradePrice[] UnitUpgradePrices { get; set; } = [];
    public UnderworldUnit[] Units { get; set; } = [];
    public long SoulsPerKilledHero { get; set; }
    public Player? NextHeroToLure { get; set; }

    public override void ResetModel()
    {
        NextHeroToLure = null;
        BuildIndex = UnderworldBuildingType.None;
        TimeMachineMushrooms = GoldPerHour = GoldInStore = GoldInStoreMax = 0;
        SoulsPerHour = SoulsMax = SoulsMaxNext = SoulsInStore = SoulsInStoreMax = ResourceTimestamp = 0;
        BuildFinishTime = BuildStartTime = EnemyLevel = BattlesToday = 0;
        AdventureTimeperDayMax = AdventureTimeInStore = AdventureTimeInStoreMax = BonusFactor = 0;
        // Until levels are filled in again, a lookup by building number minus 1 finds no entry, so
        // readers have to check the length.
        BuildingLevel = [];
    }
}
