namespace VantorGames.HarnockAndZindle.Models;

public abstract partial class AFortress(GameModel root) : AModel<GameModel>(root)
{
    public const int PublicResourceMax = 2_000_000_000;

    /// <summary>How many soldiers the server advises against this fortress; below 1 there is no advice.</summary>
    public long SoldierAdvice { get; set; }
    public long Level { get; set; }
    public long Honor { get; set; }
    public long WoodInStore { get; set; }
    public long StoneInStore { get; set; }
    public long WoodInStoreMax { get; set; }
    public long StoneInStoreMax { get; set; }
    public long XPInStoreMax { get; set; }
    public short Soldiers { get; set; }
    public short Mages { get; set; }
    public short Archers { get; set; }
    public short SoldiersInQueue { get; set; }
    public short MagesInQueue { get; set; }
    public short ArchersInQueue { get; set; }
    /// <summary>Of soldiers, mages and archers.</summary>
    public long[] UnitsBuildStartTime { get; set; } = [];
    public long[] UnitsBuildFinishTime { get; set; } = [];
    /// <summary>By the number of the unit type; the first is the defence of the fortifications.</summary>
    public long[] UnitLevels { get; set; } = [];
    public FortressPrice[] UnitPrices { get; set; } = [];
    public long[] UnitUpgrade { get; set; } = [];
    public long HallOfKnightsLevel { get; set; }
    /// <summary>By the number of the building type minus 1.</summary>
    public int[] BuildingLevel { get; set; } = [];
    public BuildingType BuildIndex { get; set; }
    public long BuildFinishTime { get; set; }
    public long BuildStartTime { get; set; }

    public override void ResetModel()
    {
        SoldierAdvice = Level = Honor = WoodInStore = StoneInStore = WoodInStoreMax = StoneInStoreMax = XPInStoreMax = 0;
        Soldiers = Mages = Archers = SoldiersInQueue = MagesInQueue = ArchersInQueue = 0;
        UnitsBuildStartTime = UnitsBuildFinishTime = UnitLevels = UnitUpgrade = [];
        UnitPrices = [];
        BuildingLevel = [];
        BuildIndex = BuildingType.None;
        HallOfKnightsLevel = BuildFinishTime = BuildStartTime = 0;
    }
}
