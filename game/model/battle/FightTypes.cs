/*
 * Names the numbers that describe fights and their blows. FightKind finds its row by FightType,
 * and FightRound turns the attack number of a round into an AttackType. The searches in Fight
 * compare that type by its number, so renumbering a value changes what they match.
 */
namespace VantorGames.HarnockAndZindle.BattleModel;

public enum FightType
{
    None = -1, PVP = 0, Quest = 1, Battle = 2, Raid = 3, ClassicDungeon = 4, Tower = 5, PlayerPortal = 6,
    GuildPortal = 7, FortAttack = 8, FortDefend = 9, DungeonOfTerror = 10, Empty2 = 11, Shadow = 12,
    PetsDungeon = 13, PetsAttack = 14, PetsDefend = 15, Underworld = 16, GuildPet = 17, GuildTournament = 18,
    FortDefendNoRevenge = 109,
}

public enum FightSubtype { None = 0 }

/// <summary>
/// BardSong stands for all numbers from 200 to 299, and FightRound splits the rest: 234 gives
/// quality 4 and duration 3.
/// </summary>
public enum AttackType
{
    None = -1, NormalHit = 0, CriticalHit = 1, Catapult = 2, Blocked = 3, Evaded = 4, Special = 5,
    SpecialAttackBlocked = 6, SpecialAttackEvaded = 7, CriticalBlocked = 8, CriticalEvaded = 9,
    NormalHitSecondary = 10, CriticialHitSecondary = 11, BlockedSecondary = 13, EvadedSecondary = 14,
    BattleMageAttack = 15, BattleMageCounter = 16, BerserkerNormalHit = 20, BerserkerCriticalHit = 21,
    BerserkerBlocked = 23, BerserkerEvaded = 24, DemonHunterRevivalPotion = 100, BardSong = 200,
}

public static class AttackTypeExtension
{
    /// <summary>
    /// Blocked attacks do not count as evaded, and neither does None.
    /// </summary>
    public static bool IsEvade(this AttackType type) => type
        is AttackType.Evaded or AttackType.SpecialAttackEvaded or AttackType.CriticalEvaded or AttackType.EvadedSecondary
        or AttackType.BerserkerEvaded;
}

public enum WeaponMode { None = 0, Attack = 1, Hit = 2, Block = 3, Critical = 4 }

public enum FightSpecialWeapon
{
    Fist = 0, Claw = -1, Swoosh = -2, Splat = -3, Club = -4, Bone = -5, Fire = -6, StoneFist = -7, DruidEagle = -10,
    DruidBear = -11, DruidCat = -12,
}
