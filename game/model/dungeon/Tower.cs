/*
 * Holds the state of a tower and its companions, and finds a companion by its type or its class.
 * Towers creates the own tower on the same root and passes its reset on to it.
 */
namespace VantorGames.HarnockAndZindle.Models;

public class Tower(GameModel root) : AModel<GameModel>(root)
{
    public DungeonState State { get; set; }
    public long PlayerID { get; set; }
    public long CompletedLevels { get; set; }
    public long EnemyLevel { get; set; }
    public Companion[] Companions { get; set; } = [];
    public long LastTryDate { get; set; }

    /// <summary>The level fought next.</summary>
    public int CurrentLevel => (int)CompletedLevels + 1;

    /// <summary>
    /// Companions has to follow the order of CompanionType, counted from 1: type 2 reads index 1.
    /// An index out of range, even -1 for type 0, gives the default instead of an exception.
    /// </summary>
    public Companion? GetCompanion(CompanionType type) => Companions.ElementAtOrDefault((int)type - 1);
    public Companion? GetCompanion(Class type) => Array.Find(Companions, companion => companion.Class == type);

    /// <summary>
    /// With CompletedLevels at 0, CurrentLevel starts again at 1.
    /// </summary>
    public override void ResetModel()
    {
        Companions = [];
        CompletedLevels = PlayerID = LastTryDate = 0;
        State = DungeonState.None;
    }
}

public sealed class OwnTower(GameModel root) : Tower(root);

public sealed class Towers(GameModel root) : AModel<GameModel>(root)
{
    public OwnTower Own { get; } = new(root);

    public override void ResetModel() => Own.ResetModel();
}
