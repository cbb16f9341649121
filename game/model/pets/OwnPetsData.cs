namespace VantorGames.HarnockAndZindle.Models;

public sealed class OwnPetsData(GameModel root) : PetsData(root)
{
    public PetType PetsDefenseType { get; set; }
    public long PvPEnemyID { get; set; }
    public long PvPEnemyLevelTotal { get; set; }
    public long PvPEnemyPetCount { get; set; }
    public bool WaterAttackStatus { get; set; }
    public bool LightAttackStatus { get; set; }
    public bool EarthAttackStatus { get; set; }
    public bool ShadowAttackStatus { get; set; }
    public bool FireAttackStatus { get; set; }
    public long NextFreePvPFight { get; set; }
    public long PvPEnemyPetRerollDate { get; set; }
    public int LastHatchIndex { get; set; }
    /// <summary>Levels beaten in the habitat of each element; 20 are all.</summary>
    public int[] Dungeon { get; set; } = [];
    public int[] DungeonEnemyLevels { get; set; } = [];

    public override void ResetModel()
    {
        PetsDefenseType = PetType.Shadow;
        Dungeon = DungeonEnemyLevels = [];
        LastHatchIndex = 0;
        base.ResetModel();
    }
}
