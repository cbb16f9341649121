/*
 * Converts numbers from the server into enumerations and answers questions about their members.
 * Most conversions check a range, and a few ask through Defined whether the number has a name. The
 * checks are made on the number as it arrives, before a cast could cut it down to a valid one.
 * Attributes and sizes of potions are computed from a single number, and the tests for items and
 * runes rely on how their enumerations are numbered.
 */
namespace VantorGames.HarnockAndZindle.Models;

/// <summary>
/// Turns the server's numbers into enumerations: a number outside its range gives the fallback. The upper bounds count every
/// name of an enumeration, second names too, so a few numbers without a name pass as they are.
/// </summary>
public static class ModelEnumExtensions
{
    /// <summary>
    /// The fallback is Neutral here: a 2 counts as neither friend nor foe.
    /// </summary>
    public static FriendStatus ToFriendStatus(long value) => value is >= -1 and <= 1 ? (FriendStatus)value : FriendStatus.Neutral;
    public static GuildRankType ToGuildRankType(long value) => value is >= -1 and <= 4 ? (GuildRankType)value : GuildRankType.None;
    public static IADungeonType ToIADungeonType(long value) => value is >= -1 and <= 4 ? (IADungeonType)value : IADungeonType.None;
    /// <summary>The server counts the elements from 1.</summary>
    public static PetType ToPetType(long value) => value is >= -1 and <= 10 ? (PetType)(value - 1) : PetType.None;
    public static AttributeType ToAttributeType(long value) => value is >= -1 and <= 10 ? (AttributeType)value : AttributeType.None;
    public static BuildingType ToBuildingType(long value) => value is >= 0 and <= 13 ? (BuildingType)value : BuildingType.None;
    public static UnderworldBuildingType ToUnderworldBuildingType(long value) =>
        value is >= 0 and <= 10 ? (UnderworldBuildingType)value : UnderworldBuildingType.None;
    public static DungeonType ToDungeonType(long value) => value is >= 0 and <= 32 ? (DungeonType)value : DungeonType.None;
    /// <summary>
    /// Only 0 passes; any other number gives None.
    /// </summary>
    public static FightSubtype ToFightSubtype(long value) => value == 0 ? (FightSubtype)value : FightSubtype.None;
    /// <summary>
    /// 109 lies far outside the range and is let through on its own.
    /// </summary>
    public static FightType ToFightType(long value) => value is 109 or (>= -1 and <= 20) ? (FightType)value : FightType.None;
    public static QuestType ToQuestType(long value) => value is >= 0 and <= 6 ? (QuestType)value : QuestType.None;
    /// <summary>
    /// The range covers exactly the three members of ActionStatus, so an unknown number reads as
    /// doing nothing.
    /// </summary>
    public static ActionStatus ToActionStatus(long value) => value is >= 0 and <= 2 ? (ActionStatus)value : ActionStatus.None;
    public static Race ToRace(long value) => value is >= 0 and <= 8 ? (Race)value : Race.None;
    public static Gender ToGender(long value) => value is >= 0 and <= 2 ? (Gender)value : Gender.None;
    public static Class ToClass(long value) => value is >= 0 and <= 9 ? (Class)value : Class.None;
    public static MerchantItemType ToMerchantItemType(long value) => value is >= 0 and <= 23 ? (MerchantItemType)value : MerchantItemType.None;
    /// <summary>
    /// Has no upper limit: any number above 30 passes, with or without a name.
    /// </summary>
    public static RuneAttributeType ToRuneAttributeType(int value) => IsRuneAttribute(value) ? (RuneAttributeType)value : RuneAttributeType.None;
    /// <summary>
    /// Casts without a check, so there is no fallback.
    /// </summary>
    public static MirrorTiles ToMirrorTiles(short value) => (MirrorTiles)value;

    /// <summary>
    /// Asks for a name instead of a range, so a gap between the members gives None too. 4294967297
    /// would be 1 after the cast to 32 bits, but Defined compares it with the full number and
    /// refuses it.
    /// </summary>
    public static AttackType ToAttackType(long value) => Defined((AttackType)value, value) ? (AttackType)value : AttackType.None;
    public static ItemType ToItemType(long value) => Defined((ItemType)value, value) ? (ItemType)value : ItemType.None;
    public static UnlockType ToUnlockType(long value) => Defined((UnlockType)value, value) ? (UnlockType)value : UnlockType.None;
    public static CombatLogStatus ToCombatLogStatus(long value) =>
        Defined((CombatLogStatus)value, value) ? (CombatLogStatus)value : CombatLogStatus.None;

    /// <summary>The element whose pets raise an attribute.</summary>
    public static PetType ToPetType(AttributeType attribute) => attribute switch
    {
        AttributeType.Strength => PetType.Water,
        AttributeType.Dexterity => PetType.Light,
        AttributeType.Intelligence => PetType.Earth,
        AttributeType.Constitution => PetType.Shadow,
        AttributeType.Luck => PetType.Fire,
        _ => PetType.None,
    };

    /// <summary>Potions 1 to 15 come in three sizes of the five attributes; the rest is for life.</summary>
    public static AttributeType ToPotionAttributeType(long value) => value > 15 ? AttributeType.Life : ToAttributeType((value - 1) % 5);

    /// <summary>
    /// Each size spans five numbers: 1 to 5 give 1, 6 to 10 give 2, 11 to 15 give 3. Potion 7 has
    /// size 6 / 5 + 1 = 2, and ToPotionAttributeType takes the remainder 6 % 5 = 1 for its
    /// attribute.
    /// </summary>
    public static PotionSize ToPotionSize(long value)
    {
        // Whole division rounds towards zero. At -9 the result would be -10 / 5 + 1 = -1, the
        // first negative size, and the lower limit of the check shuts it out.
        long size = (value - 1) / 5 + 1;
        return value > -9 && size <= (long)PotionSize.Big ? (PotionSize)size : PotionSize.None;
    }

    /// <summary>
    /// Goes by the numbers of ItemType, as IsClassSpecific does, so a new member between the two
    /// ends is included without a change here.
    /// </summary>
    public static bool IsEquippable(this ItemType type) => type is >= ItemType.Weapon and <= ItemType.Talisman;
    public static bool IsClassSpecific(this ItemType type) => type is >= ItemType.Weapon and <= ItemType.Belt;
    /// <summary>
    /// IsSpecialWeapon takes the numbers up to None and leaves these three out. A new instrument
    /// numbered down there has to be added here, or it would count as the weapon of a monster.
    /// </summary>
    public static bool IsBardInstrument(this ItemType type) => type is ItemType.BardHarp or ItemType.BardLute or ItemType.BardFlute;
    /// <summary>The weapons of monsters and druids.</summary>
    public static bool IsSpecialWeapon(this ItemType type) => type <= ItemType.None && !type.IsBardInstrument();
    /// <summary>
    /// The first rune attribute is 31. ToRuneAttributeType uses the same test, so moving the limit
    /// changes both.
    /// </summary>
    public static bool IsRuneAttribute(int attribute) => attribute > 30;
    /// <summary>
    /// Any number may be asked about; one that is none of the three gives false.
    /// </summary>
    public static bool IsDamageRuneAttribute(int attribute) =>
        (RuneAttributeType)attribute is RuneAttributeType.DamageFire or RuneAttributeType.DamageIce or RuneAttributeType.DamageThunder;

    /// <summary>
    /// A list of the weapons that are shown; a new member stays without an image until it is added.
    /// </summary>
    public static bool HasVisibleWeaponImage(this FightSpecialWeapon weapon) =>
        weapon is FightSpecialWeapon.Fist or FightSpecialWeapon.StoneFist or FightSpecialWeapon.Bone or FightSpecialWeapon.Club;

    /// <summary>Which hit animation the fight plays for the weapon of a monster or a druid.</summary>
    public static int GetCustomHitAnimationIndex(FightSpecialWeapon weapon, AttackType attackType) => weapon switch
    {
        FightSpecialWeapon.DruidCat or FightSpecialWeapon.DruidBear or FightSpecialWeapon.DruidEagle or FightSpecialWeapon.Claw =>
            attackType == AttackType.Special ? 5 : 1,
        FightSpecialWeapon.Fire => 4,
        FightSpecialWeapon.Splat => 3,
        FightSpecialWeapon.Swoosh => 2,
        _ => 0,
    };

    // The first check keeps numbers out that only fit after losing their upper half.
    private static bool Defined<T>(T member, long value) where T : struct, Enum => value == (int)value && Enum.IsDefined(member);
}
