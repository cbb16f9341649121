/*
 * Names the features that can have hints and the places a hint can point at; TutorialConfig keys
 * its table by the first and puts the second into each TutorialItem.
 */
namespace VantorGames.HarnockAndZindle.TutorialModel;

public enum TutorialCategory
{
    /// <summary>
    /// None has no row in that table, so it yields no hints.
    /// </summary>
    None = -1, Arena = 0, Tavern = 1, Town = 2, MagicShop = 3, WeaponShop = 4, Fortress = 5, Wheel = 6, Pets = 7,
    Questing = 8, Tower = 9, Witch = 10, Stable = 11, Achievement = 12, HolyGrail = 13, Underworld = 14,
    TimeMachine = 15, Guild = 16, Blacksmith = 17, CanBuildFortress = 18, Toilet = 19, ArenaManager = 20, Doll = 21,
}

public enum NavigationSection
{
    None = 0, Tavern = 1, Arena = 2, WeaponShop = 3, MagicShop = 4, Stable = 5, Dungeons = 6, Fortress = 7,
    Mail = 8, Guild = 9, HallOfFame = 10, Wheel = 11, Dealer = 12, Town = 13, Dungeon = 14, Toilet = 15, Pets = 16,
}
