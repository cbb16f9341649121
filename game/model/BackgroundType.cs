/*
 * Numbers the settings a screen can be shown in.
 */
namespace VantorGames.HarnockAndZindle.Common;

/// <summary>Where a screen takes place. Some kinds are numbered.</summary>
public enum BackgroundType
{
    /// <summary>
    /// Quest and Dungeon are second names for 0, so a comparison or a switch cannot tell them from
    /// Default.
    /// </summary>
    Default = 0, Quest = Default, Dungeon = Default, Pets = 1, FortressDay = 2, FortressBattle = 3, Underworld = 4, UnderworldBuildings = 5,
    GuildRaid = 6, GuildBattle = 7, Portal = 8, Tower = 9, Wheel = 10, Work = 11, ArenaDay = 12, ArenaNight = 13, Options = 14,
    Hydra = 15, Registration = 16, Guild = 17, GoldenFrameGuy = 18, AdventCalendar = 19, Calendar = 20, ClassSelectBg = 21,
    GuildTournament = 22,
}
