/*
 * Names the kinds, run states, buffs, traps, enemies and sounds of the legendary dungeon.
 * DungeonStatus carries the most logic, as the run properties of Dungeons compare and subtract its
 * numbers.
 */
namespace VantorGames.HarnockAndZindle.DungeonModel;

public enum IADungeonType { None = 0, Treat = 1, Gloria = 2, Wizard = 3, Birthday = 4 }

/// <summary>
/// The steps have to stay consecutive: CurrentStep tests the range from Step1 to Step3 and
/// subtracts Step1, so Step2 gives 11 - 10 = 1.
/// </summary>
public enum DungeonStatus
{
    None = 0, Decision = 1, Step1 = 10, Step2 = 11, Step3 = 12, RoomCompleted = 100, Dead = 101,
    DungeonCompleted = 102,
}

/// <summary>
/// Stored in a byte, so a new number can't exceed 255.
/// </summary>
public enum DungeonBuffType : byte
{
    None = 0, Greed = 1, OneHitWonder = 2, Masquerade = 3, TrapDefuser = 4, Crowbar = 5, Magnet = 6, Potion = 7,
    HealOverTime = 8, BrokenArmor = 101, Poisoned = 102, OpenShoelace = 103, Modesty = 104, TwoLeftHands = 105,
}

public enum DungeonTrap
{
    None = 0, Spear = 1, Pendulum = 2, Bucket = 3, Beartrap = 4, Cleaver = 5, Hammer = 6, Tripwire = 7,
    Woodspear = 8, Shark = 9,
}

/// <summary>
/// An unset value is Generic and not None, because None is 17 here.
/// </summary>
public enum DungeonEnemyType
{
    Generic = 0, Beast = 1, BlackWarrior = 2, Deamon = 3, Ghost = 4, Golem = 5, Magician = 6, Pixie = 7, Rat = 8,
    Spider = 9, Undead = 10, Witch = 11, Boss = 12, TV = 13, Pig = 14, Crow = 15, Skeleton = 16, None = 17,
    Snake = 18,
}

public enum DungeonAmbientSoundType
{
    Drip = 0, Knock = 1, Rustle = 2, Scratch = 3, Bat = 4, Creak = 5, Gloria_Hohoho = 6, Gloria_Bells = 7,
    Wizard_Bells = 8, Wizard_Egg = 9, Wizard_Bunny = 10,
}
