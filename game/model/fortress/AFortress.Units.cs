namespace VantorGames.HarnockAndZindle.Models;

public abstract partial class AFortress
{
    private const int SoldiersPerLevel = 3;
    private const int MagesPerLevel = 1;
    private const int ArchersPerLevel = 2;

    public int MaxSoldiers => SoldiersPerLevel * GetBuildingLevel(BuildingType.Barracks);
    public int MaxMages => MagesPerLevel * GetBuildingLevel(BuildingType.MagesTower);
    public int MaxArchers => ArchersPerLevel * GetBuildingLevel(BuildingType.Archery);

    /// <summary>Negative while more units stand here than the building holds.</summary>
    public int TrainableSoldiers => MaxSoldiers - Soldiers - SoldiersInQueue;
    public int TrainableMages => MaxMages - Mages - MagesInQueue;
    public int TrainableArchers => MaxArchers - Archers - ArchersInQueue;

    public int Units(UnitType type) => type switch
    {
        UnitType.Soldier => Soldiers,
        UnitType.Mage => Mages,
        UnitType.Archer => Archers,
        _ => 0,
    };

    public int MaxUnits(UnitType type) => type switch
    {
        UnitType.Soldier => MaxSoldiers,
        UnitType.Mage => MaxMages,
        UnitType.Archer => MaxArchers,
        _ => 0,
    };

    public int TrainableUnits(UnitType type) => type switch
    {
        UnitType.Soldier => TrainableSoldiers,
        UnitType.Mage => TrainableMages,
        UnitType.Archer => TrainableArchers,
        _ => 0,
    };

    /// <summary>Without a unit, the level of the fortifications.</summary>
    public long GetUnitLevel(UnitType type) => UnitLevels.ElementAtOrDefault((int)type);
    public long GetUnitUpgrade(UnitType type) => UnitUpgrade.ElementAtOrDefault((int)type - 1);
}
