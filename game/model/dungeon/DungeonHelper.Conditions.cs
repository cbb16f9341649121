namespace VantorGames.HarnockAndZindle.DungeonModel;

/// <summary>Whether the player has done what opens a dungeon.</summary>
public static partial class DungeonHelper
{
    private static GameModel Model => GameModelManager.CurrentGameModel;

    public static bool CheckLevelCondition(int required) => Model.Players.Own.Character.Level >= required;

    public static bool CheckDungeonLevel(DungeonType type, bool isShadow, int level) => GetDungeonLevel(Model, type, isShadow) >= level;

    /// <summary>A tower that has been cleared has been opened too.</summary>
    public static bool CheckTowerCondition() => Model.Towers.Own.State is DungeonState.Open or DungeonState.Done;

    public static bool IsLightWorldOneToNineCompleted() => MapTypes.Where(type => type <= DungeonType.PyramidsOfMadness)
        .All(type => GetDungeonState(Model, type, isShadow: false) == DungeonState.Done);
}
