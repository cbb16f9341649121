/*
 * Lists what must be done before a dungeon or a dungeon card opens, and picks the headline for it.
 * For dungeons, DungeonKeys tells where the key is and which task leads to it, and Describe turns
 * that task into a condition made of a check, a text id and its values. For cards the conditions
 * are written out here. The checks are passed as delegates, so building a list does not run them.
 * Unknown types log a warning and give an empty result instead of an exception.
 */
using System.Globalization;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>What a player has to do before a dungeon opens.</summary>
public static partial class DungeonLocaHelper
{
    /// <summary>Where the key of a dungeon is found.</summary>
    public static string GetDungeonConditionHeadLine(DungeonType type, bool isShadow) => DungeonKeys.PlaceOf(type, isShadow) switch
    {
        KeyPlace.Earned => "dungeon_unlock_condition_key",
        KeyPlace.Quest => "dungeon_unlock_condition_key_adventure",
        KeyPlace.QuestOrMagicShop => "dungeon_unlock_condition_key_adventure_magic_shop",
        KeyPlace.QuestOrWeaponShop => "dungeon_unlock_condition_key_adventure_weapon_shop",
        KeyPlace.GemMine => "dungeon_unlock_condition_key_gem_mine",
        _ => UnknownHeadLine(type, isShadow),
    };

    public static ConditionData[] GetUnlockConditions(DungeonType type, bool isShadow)
    {
        // Both a place and a task are needed: a task alone still ends in the warning and an empty
        // list. A known dungeon has exactly one condition.
        if (DungeonKeys.PlaceOf(type, isShadow) != null && DungeonKeys.TaskFor(type, isShadow) is { } task) return [Describe(task, isShadow)];
        Log.Warning($"No unlock data available for {NameOfWorld(isShadow)} dungeon {type} ");
        return [];
    }

    /// <summary>
    /// Cards do not go through DungeonKeys. Their level condition comes first, and some add a
    /// second one about the tower or the first nine dungeons.
    /// </summary>
    public static ConditionData[] GetUnlockConditions(DungeonCardType type) => type switch
    {
        DungeonCardType.Light => [CreateLevelConditionData(OpensAt.Dungeons)],
        DungeonCardType.Shadow => [CreateLevelConditionData(OpensAt.ShadowWorld), TowerOpen()],
        DungeonCardType.SinglePortal => [CreateLevelConditionData(OpensAt.Portal)],
        DungeonCardType.Tower => [CreateLevelConditionData(OpensAt.Tower), NineDungeons(DungeonHelper.IsLightWorldOneToNineCompleted)],
        DungeonCardType.Twister => [CreateLevelConditionData(OpensAt.Whirlwind), TowerOpen()],
        DungeonCardType.YTDungeon => [CreateLevelConditionData(OpensAt.Stage), TowerOpen()],
        _ => UnknownConditions(type),
    };

    private static ConditionData[] UnknownConditions(DungeonCardType type)
    {
        Log.Warning($"No unlock data available for dungeon world type {type}");
        return [];
    }

    /// <summary>
    /// A method of its own, because an arm of a switch expression can only yield a value and could
    /// not log before it.
    /// </summary>
    private static string UnknownHeadLine(DungeonType type, bool isShadow)
    {
        Log.Warning($"Dungeon unlock header for dungeon type {type} in {NameOfWorld(isShadow)} world is unknown. Please add one!");
        return "";
    }

    private static string NameOfWorld(bool isShadow) => isShadow ? "shadow" : "light";

    /// <summary>
    /// The order of the arms decides. A task with a level is described by that level alone, then a
    /// span of dungeons, then a single dungeon with all its foes beaten, and what remains is a
    /// certain level of one dungeon.
    /// </summary>
    private static ConditionData Describe(KeyTask task, bool isShadow) => task switch
    {
        { Level: > 0 } => CreateLevelConditionData(task.Level),
        _ when task.First != task.Last => NineDungeons(() => false),
        { Foes: DungeonKeys.Foes } => Completed(task.Last, isShadow),
        _ => Reached(task.Last, task.Foes, isShadow),
    };

    /// <summary>
    /// The check and the text use the same number, so the level shown is the level tested.
    /// </summary>
    private static ConditionData CreateLevelConditionData(int level) =>
        new(() => DungeonHelper.CheckLevelCondition(level), "dungeon_unlock_condition_level", Plain(level));

    private static ConditionData TowerOpen() => new(DungeonHelper.CheckTowerCondition, "dungeon_unlock_condition_tower");

    /// <summary>
    /// The text names dungeons 1 to 9 whatever the check is. The tower card passes a real test,
    /// while Describe passes one that is constantly false.
    /// </summary>
    private static ConditionData NineDungeons(Func<bool> check) => new(check, "dungeon_unlock_condition_light_dungeons_completed", "1", "9");

    /// <summary>The key waits behind the last level, so the line stays open until the dungeon itself is.</summary>
    private static ConditionData Completed(DungeonType type, bool isShadow) =>
        new(() => false, $"dungeon_unlock_condition_{NameOfWorld(isShadow)}_dungeon_completed", Plain(type.ToOrderNumber()));

    /// <summary>
    /// The check needs the type itself, but the player reads its order number, so both forms are
    /// used.
    /// </summary>
    private static ConditionData Reached(DungeonType type, int level, bool isShadow) =>
        new(() => DungeonHelper.CheckDungeonLevel(type, isShadow, level),
            $"dungeon_unlock_condition_{NameOfWorld(isShadow)}_dungeon_levels", Plain(type.ToOrderNumber()), Plain(level));

    /// <summary>
    /// Gives plain digits in any language: 1000 stays "1000", without a separator.
    /// </summary>
    private static string Plain(int number) => number.ToString(CultureInfo.InvariantCulture);
}
