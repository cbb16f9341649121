/*
 * Works out how many soldiers, mages and archers the fortress can hold and still train. The
 * capacity comes from FortressWorks, by unit type and the level of the building that houses it.
 * Units standing here and units in the queue are both subtracted from it. The switches give the
 * same figures for a type chosen at run time, and 0 for None.
 */
namespace VantorGames.HarnockAndZindle.Models;

public abstract partial class AFortress
{
    public int MaxSoldiers => FortressWorks.GetBeds(UnitType.Soldier, GetBuildingLevel(BuildingType.Barracks));
    public int MaxMages => FortressWorks.GetBeds(UnitType.Mage, GetBuildingLevel(BuildingType.MagesTower));
    public int MaxArchers => FortressWorks.GetBeds(UnitType.Archer, GetBuildingLevel(BuildingType.Archery));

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
    /// <summary>
    /// Upgrades have no entry for the fortifications, so Soldier reads position 0 here but position
    /// 1 in UnitLevels. None or a missing entry gives 0.
    /// </summary>
    public long GetUnitUpgrade(UnitType type) => UnitUpgrade.ElementAtOrDefault((int)type - 1);
}
