/*
 * Names the buildings, resources and units of the underworld by number and groups prices and unit
 * values into small immutable records.
 */
namespace VantorGames.HarnockAndZindle.UnderworldModel;

/// <summary>
/// The numbers also place a building in Underworld.BuildingLevel: GoldPit, 3, is at index 2, while
/// None would give -1.
/// </summary>
public enum UnderworldBuildingType
{
    None = 0, HeartOfDarkness = 1, UnderworldGate = 2, GoldPit = 3, SoulExtractor = 4, GoblinPit = 5,
    TortureChamber = 6, GladiatorTrainer = 7, TrollBlock = 8, TimeMachine = 9, Keeper = 10,
}

public enum UnderworldResourceType { None = 0, Gold = 1, Souls = 2, AdventureTime = 3 }

public enum UnderworldUnitType { None = 0, Goblin = 1, Troll = 2, Keeper = 3 }

public readonly record struct UnderworldPrice(long Time, long Gold, long Souls);

public readonly record struct UnderworldUpgradePrice(long NextLevel, long Gold, long Souls);

public readonly record struct UnderworldUnit(int UpgradeLevel, int Level, int Attribute, int Count)
{
    /// <summary>
    /// Whole-number half of the attribute, with a ceiling: 101 gives 50, and from 99630 on it stays
    /// at 49815.
    /// </summary>
    public int Luck => Math.Min(Attribute / 2, 49815);
}
