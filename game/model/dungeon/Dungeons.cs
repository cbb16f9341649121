/*
 * Keeps the progress, enemies and waiting times of the classic dungeons, and joins their reset
 * with that of the legendary dungeon. The light and the shadow world have separate collections
 * with the same keys. ResetModel runs the four resets, which can also be called singly to clear
 * one area and leave the others.
 */
namespace VantorGames.HarnockAndZindle.Models;

public sealed partial class Dungeons(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>Levels beaten in each dungeon of the light world.</summary>
    public Dictionary<DungeonType, int> DungeonProgressLight { get; } = [];
    public Dictionary<DungeonType, int> DungeonProgressShadow { get; } = [];
    public Dictionary<DungeonType, DungeonCurrentEnemyData> CurrentLightEnemies { get; } = [];
    public Dictionary<DungeonType, DungeonCurrentEnemyData> CurrentShadowEnemies { get; } = [];
    public List<DungeonPreviewMonsterData> PreviewMonsterLight { get; } = [];
    public List<DungeonPreviewMonsterData> PreviewMonsterShadow { get; } = [];
    public short PlayerPortalEnemyLife { get; set; }
    /// <summary>Counted in days of the year.</summary>
    public short LastPortalFightDay { get; set; }
    public long DungeonQuestState { get; set; }
    /// <summary>
    /// A server time, compared with the estimated one by SecondsLeft; the 0 after a reset lies in
    /// the past and so means a free try.
    /// </summary>
    public long DungeonQuestNextFreeTry { get; set; }
    public int SinglePortalEnemyLevel { get; set; }
    /// <summary>Enemies of the own demon portal already beaten; -1 until the server reports it.</summary>
    public int PortalLevel { get; set; } = -1;
    public long DungeonPetNextFreeTry { get; set; }

    /// <summary>
    /// The collections have no setter and are emptied in place, so whoever holds a reference to one
    /// sees it become empty too.
    /// </summary>
    public void ResetClassicDungeons()
    {
        DungeonQuestState = DungeonQuestNextFreeTry = 0;
        DungeonProgressLight.Clear();
        DungeonProgressShadow.Clear();
        CurrentLightEnemies.Clear();
        CurrentShadowEnemies.Clear();
        PreviewMonsterLight.Clear();
        PreviewMonsterShadow.Clear();
    }

    public void ResetPetDungeons() => DungeonPetNextFreeTry = 0;

    public override void ResetModel()
    {
        ResetClassicDungeons();
        ResetPetDungeons();
        ResetDungeon();
        ResetDungeonPrevStats();
    }
}
