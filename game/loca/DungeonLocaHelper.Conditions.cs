using System.Globalization;
using static VantorGames.HarnockAndZindle.DungeonModel.DungeonType;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>What a player has to do before a dungeon opens.</summary>
public static partial class DungeonLocaHelper
{
    /// <summary>Where the key of a dungeon is found.</summary>
    public static string GetDungeonConditionHeadLine(DungeonType type, bool isShadow) => type switch
    {
        Academy or >= Easteros_B and <= _13thFloor_B => "dungeon_unlock_condition_key",
        Ring or Easteros or >= Nordic and <= GiantMonsters => "dungeon_unlock_condition_key_gem_mine",
        >= MinesOfGloria and <= _13thFloor when isShadow => "dungeon_unlock_condition_key_gem_mine",
        ToxicTree => "dungeon_unlock_condition_key_adventure_magic_shop",
        PyramidsOfMadness => "dungeon_unlock_condition_key_adventure_weapon_shop",
        >= MinesOfGloria and <= FrostBloodTemple => "dungeon_unlock_condition_key_adventure",
        >= BlackSkullFortress and <= _13thFloor => "dungeon_unlock_condition_key",
        _ => UnknownHeadLine(type, isShadow),
    };

    public static ConditionData[] GetUnlockConditions(DungeonType type, bool isShadow)
    {
        if ((isShadow ? ShadowCondition(type) : LightCondition(type)) is { } condition) return [condition];
        Log.Warning($"No unlock data available for {NameOfWorld(isShadow)} dungeon {type} ");
        return [];
    }

    public static ConditionData[] GetUnlockConditions(DungeonCardType type) => type switch
    {
        DungeonCardType.Light => [CreateLevelConditionData(10)],
        DungeonCardType.Shadow => [CreateLevelConditionData(140), TowerOpen()],
        DungeonCardType.SinglePortal => [CreateLevelConditionData(OpensAt.Portal)],
        DungeonCardType.Tower => [CreateLevelConditionData(125), NineDungeons(DungeonHelper.IsLightWorldOneToNineCompleted)],
        DungeonCardType.Twister => [CreateLevelConditionData(130), TowerOpen()],
        DungeonCardType.YTDungeon => [CreateLevelConditionData(222), TowerOpen()],
        _ => UnknownConditions(type),
    };

    private static ConditionData[] UnknownConditions(DungeonCardType type)
    {
        Log.Warning($"No unlock data available for dungeon world type {type}");
        return [];
    }

    private static string UnknownHeadLine(DungeonType type, bool isShadow)
    {
        Log.Warning($"Dungeon unlock header for dungeon type {type} in {NameOfWorld(isShadow)} world is unknown. Please add one!");
        return "";
    }

    private static string NameOfWorld(bool isShadow) => isShadow ? "shadow" : "light";

    private static ConditionData? LightCondition(DungeonType type) => type switch
    {
        MinesOfGloria => CreateLevelConditionData(20),
        RuinsOfGnark => CreateLevelConditionData(30),
        CutthroatGrotto => CreateLevelConditionData(40),
        EmeraldScaleAltar => CreateLevelConditionData(50),
        ToxicTree => CreateLevelConditionData(70),
        MagmaStream => CreateLevelConditionData(80),
        FrostBloodTemple => CreateLevelConditionData(95),
        PyramidsOfMadness => CreateLevelConditionData(110),
        BlackSkullFortress => NineDungeons(() => false),
        CircusOfTerror => Completed(BlackSkullFortress, isShadow: false),
        Hell or Easteros => Completed(CircusOfTerror, isShadow: false),
        _13thFloor => Completed(Hell, isShadow: false),
        Academy or Greek => CreateLevelConditionData(200),
        Ring => Reached(CircusOfTerror, isShadow: false),
        Nordic => CreateLevelConditionData(180),
        Birthday => CreateLevelConditionData(270),
        Dragons => CreateLevelConditionData(210),
        Horror => CreateLevelConditionData(240),
        Superheroes => CreateLevelConditionData(280),
        Anime => CreateLevelConditionData(340),
        GiantMonsters => CreateLevelConditionData(480),
        >= Easteros_B and <= _13thFloor_B => Completed(type.MapToAVariantsOnly(), isShadow: false),
        _ => null,
    };

    private static ConditionData? ShadowCondition(DungeonType type) => type switch
    {
        >= MinesOfGloria and <= Easteros => Reached(type - 1, isShadow: true),
        Academy or Birthday or Horror => CreateLevelConditionData(350),
        Ring => Reached(Hell, isShadow: true),
        Nordic => CreateLevelConditionData(280),
        Greek => CreateLevelConditionData(300),
        Dragons => CreateLevelConditionData(320),
        Superheroes => CreateLevelConditionData(370),
        Anime => CreateLevelConditionData(500),
        GiantMonsters => CreateLevelConditionData(600),
        >= Easteros_B and <= _13thFloor_B => Completed(type.MapToAVariantsOnly(), isShadow: true),
        _ => null,
    };

    private static ConditionData CreateLevelConditionData(int level) =>
        new(() => DungeonHelper.CheckLevelCondition(level), "dungeon_unlock_condition_level", Plain(level));

    private static ConditionData TowerOpen() => new(DungeonHelper.CheckTowerCondition, "dungeon_unlock_condition_tower");

    private static ConditionData NineDungeons(Func<bool> check) => new(check, "dungeon_unlock_condition_light_dungeons_completed", "1", "9");

    /// <summary>The key waits behind the last level, so the line stays open until the dungeon itself is.</summary>
    private static ConditionData Completed(DungeonType type, bool isShadow) =>
        new(() => false, $"dungeon_unlock_condition_{NameOfWorld(isShadow)}_dungeon_completed", Plain(type.ToOrderNumber()));

    private static ConditionData Reached(DungeonType type, bool isShadow)
    {
        const int level = 5;
        return new(() => DungeonHelper.CheckDungeonLevel(type, isShadow, level),
            $"dungeon_unlock_condition_{NameOfWorld(isShadow)}_dungeon_levels", Plain(type.ToOrderNumber()), Plain(level));
    }

    private static string Plain(int number) => number.ToString(CultureInfo.InvariantCulture);
}
