/*
 * Names the kinds of buildings, resources and units, whose numbers also serve as array positions,
 * mostly after subtracting 1.
 */
namespace VantorGames.HarnockAndZindle.FortressModel;

public enum BuildingType
{
    None = 0, Fortress = 1, LaborersQuarters = 2, WoodCuttersHut = 3, Quarry = 4, GemMine = 5, Academy = 6,
    Archery = 7, Barracks = 8, MagesTower = 9, Treasury = 10, Smithy = 11, Fortifications = 12, GemSearch = 13,
}

public enum ResourceType { None = 0, Wood = 1, Stone = 2, XP = 3 }

public enum UnitType { None = 0, Soldier = 1, Mage = 2, Archer = 3 }

/// <summary>
/// The default, all zeros, is what a failed price lookup returns.
/// </summary>
public readonly record struct FortressPrice(long Time, long Gold, long Wood, long Stone);

public readonly record struct UpgradePrice(long NextLevel, long Wood, long Stone);
