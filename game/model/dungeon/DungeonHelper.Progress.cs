/*
 * Works out the state of a dungeon from the levels beaten and the number of levels it has.
 * GetDungeonState reads both through GetDungeonLevel and GetMaxLevel, then hands them to the
 * overload that compares them. Portal and tower of the light world skip this, since the model
 * holds their state ready-made.
 */
namespace VantorGames.HarnockAndZindle.DungeonModel;

/// <summary>How far the player has come in each dungeon.</summary>
public static partial class DungeonHelper
{
    /// <summary>Levels beaten, or -1 while the dungeon is closed.</summary>
    public static int GetDungeonLevel(GameModel model, DungeonType type, bool isShadow)
    {
        if ((isShadow ? model.Dungeons.DungeonProgressShadow : model.Dungeons.DungeonProgressLight).TryGetValue(type, out int level)) return level;
        // A missing entry is logged and counts as closed, so callers get a state rather than an
        // exception.
        Log.Warning($"No progress data for dungeon type {type}");
        return DungeonKeys.Closed;
    }

    public static int GetMaxLevel(DungeonType type, bool isShadow) => type switch
    {
        DungeonType.YTDungeon => isShadow ? 21 : Portals.Levels,
        DungeonType.Twister => isShadow ? 1000 : 100,
        >= DungeonType.DesecratedCatacombs and <= DungeonType._13thFloor_B => DungeonKeys.Foes,
        _ => 0,
    };

    public static DungeonState GetDungeonState(GameModel model, DungeonType type, bool isShadow) => type switch
    {
        DungeonType.SinglePortal when !isShadow => model.Dungeons.PortalState,
        DungeonType.Tower when !isShadow => model.Towers.Own.State,
        _ => GetDungeonState(GetDungeonLevel(model, type, isShadow), GetMaxLevel(type, isShadow)),
    };

    /// <summary>
    /// With a maximum of 100, level 99 is open and 100 is done. With a maximum of 0 a dungeon never
    /// counts as done, however high the level.
    /// </summary>
    public static DungeonState GetDungeonState(int level, int maxLevel) => level switch
    {
        < DungeonKeys.Closed => DungeonState.ComingSoon,
        DungeonKeys.Closed => DungeonState.Closed,
        _ => maxLevel > 0 && level >= maxLevel ? DungeonState.Done : DungeonState.Open,
    };
}
