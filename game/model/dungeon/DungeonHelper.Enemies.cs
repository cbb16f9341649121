namespace VantorGames.HarnockAndZindle.DungeonModel;

/// <summary>Who waits in a dungeon, what he guards, and the keys that have been found.</summary>
public static partial class DungeonHelper
{
    public static bool HasCurrentMonsters(GameModel model, DungeonType type, bool isShadow) => GetEnemies(model, isShadow).ContainsKey(type);

    /// <summary>All zeros where nobody is known.</summary>
    public static DungeonCurrentEnemyData GetCurrentMonster(GameModel model, DungeonType type, bool isShadow) =>
        GetEnemies(model, isShadow).GetValueOrDefault(type);

    public static List<DungeonPreviewMonsterData> GetDungeonPreviewData(GameModel model, DungeonType type, bool isShadow) =>
        (isShadow ? model.Dungeons.PreviewMonsterShadow : model.Dungeons.PreviewMonsterLight).FindAll(monster => monster.DungeonId == type);

    /// <summary>Keys that the player has not put into their locks yet. Tower and portal have no lock on a map.</summary>
    public static List<Unlock> GetMapKeys(GameModel model, bool isShadow) =>
        [.. GetKeys(model, isShadow).Where(key => ModelEnumExtensions.ToDungeonType(key.ID - 1).IsOnMap()).OrderBy(key => key.ID)];

    public static IEnumerable<Unlock> GetKeys(GameModel model, bool isShadow)
    {
        var (own, type) = (model.Players.Own, isShadow ? UnlockType.ShadowDungeon : UnlockType.Dungeon);
        return own.IncompleteSessionUnlocks.Union(own.FeatureUnlocks).Where(key => key.Type == type);
    }

    /// <summary>The picture of the key that a monster of a dungeon guards.</summary>
    public static int GetDungeonKeyRewardFaceID(DungeonType type, bool isShadow) => (type, isShadow) switch
    {
        (DungeonType._13thFloor, true) => 80,
        (DungeonType.Easteros, true) => 77,
        (DungeonType.Academy, true) => 78,
        (DungeonType.Ring, true) => 79,
        (DungeonType.Twister, _) or (DungeonType.BlackSkullFortress, false) => 14,
        (_, true) => 59,
        ( >= DungeonType.DesecratedCatacombs and <= DungeonType.PyramidsOfMadness, _) => 10,
        (DungeonType.CircusOfTerror, _) => 12,
        (DungeonType.Hell, _) => 13,
        (DungeonType._13thFloor, _) => 45,
        (DungeonType.Easteros, _) => 29,
        (DungeonType.Academy, _) => 43,
        (DungeonType.Ring, _) => 44,
        _ => 9
    };

    private static Dictionary<DungeonType, DungeonCurrentEnemyData> GetEnemies(GameModel model, bool isShadow) =>
        isShadow ? model.Dungeons.CurrentShadowEnemies : model.Dungeons.CurrentLightEnemies;
}
