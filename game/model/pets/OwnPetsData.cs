/*
 * Adds to a player's pets what the model tracks for the own hero: habitat progress, the attacks on
 * other players and the eggs that wait. Most members are plain values set from outside, and the
 * rest derive their answers from them on each read. Dungeon and DungeonEnemyLevels are indexed by
 * the number of a PetType. The lookups by element read a missing entry as 0, so the empty arrays
 * after ResetModel mean no progress.
 */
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

    /// <summary>
    /// Zero or negative once the waiting time is over, which HasFreePvPTry takes as free.
    /// </summary>
    public double PvPSecondsLeft => NextFreePvPFight - Root.Server.EstimatedServerTime;
    public bool HasFreePvPTry => PvPSecondsLeft <= 0;
    /// <summary>Each element attacks once a day.</summary>
    public bool CanPvPAttack => PVPFightsDone() < Pets.Elements;
    /// <summary>
    /// An element counts only at 20 levels or more, so 20, 20, 20, 20 and 19 give four of five and
    /// false.
    /// </summary>
    public bool FinishedAllHabitats => Dungeon.Count(level => level >= Pets.OfElement) >= Pets.Elements;

    /// <summary>Floors beaten in a habitat.</summary>
    public int GetProgress(PetType type) => Dungeon.ElementAtOrDefault((int)type);

    /// <summary>The monster that waits in a habitat; the last one, when all are beaten.</summary>
    public int GetNextEnemy(PetType type) => Pet.FirstMonster + (int)type * Pets.OfElement + Math.Clamp(GetProgress(type), 0, Pets.OfElement - 1);
    /// <summary>
    /// A habitat without an entry reads as 0 and is lifted to level 1.
    /// </summary>
    public int GetEnemyLevel(PetType type) => Math.Max(1, DungeonEnemyLevels.ElementAtOrDefault((int)type));

    /// <summary>
    /// The last arm takes every value not listed, so None gets the answer for Water.
    /// </summary>
    public bool HasAttacked(PetType type) => type switch
    {
        PetType.Shadow => ShadowAttackStatus,
        PetType.Light => LightAttackStatus,
        PetType.Earth => EarthAttackStatus,
        PetType.Fire => FireAttackStatus,
        _ => WaterAttackStatus
    };

    public int PVPFightsDone() =>
        (WaterAttackStatus ? 1 : 0) + (LightAttackStatus ? 1 : 0) + (EarthAttackStatus ? 1 : 0) + (ShadowAttackStatus ? 1 : 0)
        + (FireAttackStatus ? 1 : 0);

    /// <summary>
    /// Looks only at pets already in the collection. The result is a finished list, so a caller may
    /// call GetPet, which can add pets, while walking through it.
    /// </summary>
    public List<(Pet Pet, Unlock Egg)> GetPetsWithEgg() => [.. from pet in All let egg = pet.GetEgg() where egg != null select (pet, egg)];
    public List<(Pet Pet, Unlock Egg)> GetPetsWithEgg(PetType type) => GetPetsWithEgg().FindAll(entry => entry.Pet.Type == type);

    /// <summary>The first element with an egg.</summary>
    public PetType GetPetTypeWithEgg() => GetPetsWithEgg().Select(entry => entry.Pet.Type).DefaultIfEmpty().Min();

    public override void ResetModel()
    {
        PetsDefenseType = PetType.Shadow;
        Dungeon = DungeonEnemyLevels = [];
        LastHatchIndex = 0;
        base.ResetModel();
    }
}
