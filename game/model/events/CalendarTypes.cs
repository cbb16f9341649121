/*
 * Names the rewards and doors of the calendar and pairs a reward type with its amount. Calendar
 * keeps such pairs in RewardInfo, in the order of the doors.
 */
namespace VantorGames.HarnockAndZindle.CalendarModel;

public enum CalendarRewardType
{
    None = 0, Gold = 1, Mushrooms = 2, XP = 3, Wood = 4, Stone = 5, Souls = 6, Arcane = 7, Runes = 8, Item = 10,
    AttributBonusStrength = 11, AttributBonusDexterity = 12, AttributBonusIntelligence = 13,
    AttributBonusConstitution = 14, AttributBonusLuck = 15, FruitType1 = 16, FruitType2 = 17, FruitType3 = 18,
    FruitType4 = 19, FruitType5 = 20, LevelUp = 21, LifePotion = 22, Hourglass = 23, StrengthPotion = 24,
    QuicknessPotion = 25, IntelligencePotion = 26, InstitutionPotion = 27, LuckPotion = 28,
}

public enum CalendarDoorState { None = 0, Claimed = 1, LastClaimed = 2, Claimable = 3, NotClaimed = 4 }

/// <summary>
/// Numbered differently from CalendarRewardType, so a cast between them gives a wrong result: XP is
/// 2 here and 3 there.
/// </summary>
public enum CalendarDoorType
{
    None = 0, Gold = 1, XP = 2, Runen = 3, _10TimesHourglas = 4, LifePotion = 5, ChristmasEpic = 6,
    ConstitutionPotion = 7, _5TimesFruit1 = 8, Wood = 9, Stone = 10, Souls = 11, Mushrooms = 12, Arcane = 13,
    _5TimesFruit5 = 14, PrimaryAttributePotion = 15, AttributeBoostPlus5Strength = 16,
    AttributeBoostPlus5Dexterity = 17, AttributeBoostPlus5Intelligence = 18, AttributeBoostPlus5Constitution = 19,
    AttributeBoostPlus5Luck = 20, _5TimesFruit2 = 21, _5TimesFruit3 = 22, _5TimesFruit4 = 23, EpicWeapon = 24,
}

public readonly record struct CalendarReward(CalendarRewardType Type, int Amount)
{
    /// <summary>
    /// The default value: type None with amount 0.
    /// </summary>
    public static readonly CalendarReward Undefined;

    /// <summary>
    /// Gold 500 gives 500 + 1 * 100_000 = 100_500. Amounts from 100_000 up can share a hash with
    /// another type, which costs a comparison but no correctness, since the record's equality
    /// compares both fields.
    /// </summary>
    public override int GetHashCode() => Amount + (int)Type * 100_000;
}
