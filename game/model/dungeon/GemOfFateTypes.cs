/*
 * Gives names to the numbers that GemOfFateData.Read casts from six values and Write casts back.
 * The casts don't check, so an unlisted number passes through as a value without a name, and
 * renumbering a member changes the meaning of data read.
 */
namespace VantorGames.HarnockAndZindle.DungeonModel;

/// <summary>
/// None marks an empty place, which GemOfFateCount leaves out.
/// </summary>
public enum DungeonGemOfFate
{
    None = 0, GemOfFate1 = 1, GemOfFate2 = 2, GemOfFate3 = 3, GemOfFate4 = 4, GemOfFate5 = 5, GemOfFate6 = 6,
    GemOfFate7 = 7, GemOfFate8 = 8, GemOfFate9 = 9, GemOfFate10 = 10, GemOfFate11 = 11, GemOfFate12 = 12,
    GemOfFate13 = 13, GemOfFate14 = 14, GemOfFate15 = 15, GemOfFate16 = 16, GemOfFate17 = 17, GemOfFate18 = 18,
    GemOfFate19 = 19, GemOfFate20 = 20, GemOfFate21 = 21, GemOfFate22 = 22, GemOfFate23 = 23,
}

/// <summary>
/// Serves both sides of a gem: the values 3, 20, 15, 90, 10, 2 read as GemOfFate3 with GoldAmount
/// 15 as its positive effect, TrapDamage 10 as its negative one, and StrongerMonster for the
/// generation.
/// </summary>
public enum DungeonGemOfFateEffect
{
    None = 0, KeyChance = 1, FleeChance = 10, FleeDamage = 11, FleeKeyChance = 12, FleeDebuffChance = 13,
    GoldAmount = 20, GoldAmountFights = 21, GoldAmountContainers = 22, BuffDuration = 30, DebuffDuration = 31,
    DebuffTier2Chance = 32, MonsterDamage = 40, MonsterBuffChance = 41, MonsterDebuffChance = 42,
    BarrelBuffChance = 50, BarrelBuffTier2Chance = 51, HPDoorDamage = 70, HPChestDamage = 71,
    CurseDoorDebuffTier2Chance = 80, CurseChestDebuffTier2Chance = 81, TrapDamage = 90,
    TrapDamageAndDebuffTier2Chance = 91, StartLife = 100, ContainerExtraBuff = 110, ItemChance = 120,
    HealingPower = 130,
}

public enum DungeonGemOfFateGenerationEffect
{
    None = 0, WeakerMonster = 1, StrongerMonster = 2, MoreTraps = 3, MoreSpecialRooms = 4, MoreChests = 5,
    MoreHpChests = 6, LessHpChests = 7, MoreHpDoors = 8, LessHpDoors = 9, MoreDebuffChests = 10,
    LessDebuffChests = 11, MoreDebuffDoors = 12, LessDebuffDoors = 13, MoreEmptyRooms = 14, MoreCrates = 15,
    MoreContainer = 16, EpicDoors = 17, AjarDoors = 18, DoubleLockedDoors = 19, MoreUnknownRooms = 20,
    LessUnknownRooms = 21, AlwaysTraps = 22, AlwaysLocked = 23, MonsterDoors = 24, NoEpicChests = 25,
    CursedTraps = 26,
}
