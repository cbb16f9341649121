/*
 * Maps each reward type to its sign, item picture, caption and floating text, for the doors and
 * the screen alike. Unlocked first adapts a reward to the player's level and progress. Several
 * matches rest on the order of the CalendarRewardType members, so inserting or moving one changes
 * ranges such as Gold to Runes and the offsets counted from AttributBonusStrength. In Describe,
 * Runes fall through to the coin text once all runes are found, and Hourglass ignores the given
 * value for a fixed amount.
 */
using static VantorGames.HarnockAndZindle.CalendarModel.CalendarRewardType;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>How the rewards of the calendar look, and what is said of them.</summary>
public static class CalendarRewards
{
    /// <summary>As the door of this player shows it.</summary>
    public static CalendarReward Unlocked(CalendarReward reward, GameModel model) => CalendarDoors.GetReward(
        reward, model.Players.Own.Character.Level, Restrictions.HasPets(model), Restrictions.HasUnderworld(model), HasAllRunes(model));

    /// <summary>A good that is only counted; more of it is a heap.</summary>
    public static bool IsPlain(CalendarRewardType type) => type is >= Gold and <= Runes;

    /// <summary>
    /// The attribute signs are reached by offset: two places after AttributBonusStrength gives
    /// Sign.Strength + 2, so both enums must list the attributes in the same order. Runes have no
    /// sign and yield null; the picture component handles them before asking here.
    /// </summary>
    public static Sign? SignOf(CalendarRewardType type) => type switch
    {
        Gold => Sign.Gold,
        Mushrooms => Sign.Mushroom,
        XP => Sign.Experience,
        Wood => Sign.Wood,
        Stone => Sign.Stone,
        Souls => Sign.Soul,
        Arcane => Sign.Splinter,
        >= AttributBonusStrength and <= AttributBonusLuck => Sign.Strength + (type - AttributBonusStrength),
        LevelUp => Sign.Level,
        _ => null
    };

    /// <summary>
    /// Asked only after SignOf has returned null. The fruits map by their enum value plus 15, so
    /// consecutive types give consecutive egg pictures.
    /// </summary>
    public static ItemIdentifier? ItemOf(CalendarRewardType type) => type switch
    {
        >= FruitType1 and <= FruitType5 => new(ItemType.Egg, (int)type + 15),
        LifePotion => new(ItemType.Potion, ItemPictures.LifePotion),
        Hourglass => new(ItemType.Hourglass, 2),
        >= StrengthPotion and <= LuckPotion => new(ItemType.Potion, CalendarDoors.GetPotion(type)),
        _ => null
    };

    /// <summary>What stands on the sill of its window.</summary>
    public static string CaptionOf(CalendarReward reward) => reward.Type switch
    {
        >= AttributBonusStrength and <= AttributBonusLuck => AttributeOf(reward.Type),
        >= FruitType1 and <= FruitType5 => $"{reward.Amount.ToNumberString()}x",
        LevelUp => LocaProvider.Localize("levelup"),
        _ => ""
    };

    /// <summary>What rises from the door. Empty where its picture says it.</summary>
    public static string Describe(CalendarRewardType type, long value, GameModel model) => type switch
    {
        Mushrooms => ResourceLocaHelper.LocalizeMushroomsIconFirst(value),
        XP => ResourceLocaHelper.LocalizeXP(value),
        Wood => ResourceLocaHelper.LocalizeWoodSmall(value),
        Stone => ResourceLocaHelper.LocalizeStoneSmall(value),
        Souls => ResourceLocaHelper.LocalizeSouls(value, showZero: true),
        Arcane => ResourceLocaHelper.LocalizeArcaneIconFirst(value, showZero: true),
        Runes when !HasAllRunes(model) => $"+<sprite=\"symbol_rune\" index=0> {value}%",
        Gold or Runes => ResourceLocaHelper.LocalizeCoinsIconFirst(value, showSilver: true),
        >= AttributBonusStrength and <= AttributBonusLuck => $"{value.ToNumberString()} {AttributeOf(type)}",
        LevelUp => LocaProvider.Localize("levelup"),
        Hourglass => ResourceLocaHelper.LocalizeHourglassIconFirst(CalendarDoors.Hourglasses),
        _ => ""
    };

    /// <summary>
    /// Text IDs count from 1: AttributBonusStrength gives attribute_1, the next type attribute_2.
    /// </summary>
    private static string AttributeOf(CalendarRewardType type) => LocaProvider.Localize($"attribute_{type - AttributBonusStrength + 1}");

    /// <summary>
    /// Decides both what Unlocked offers and how Describe words a rune reward.
    /// </summary>
    private static bool HasAllRunes(GameModel model) => model.Achievements.IsFinished((int)AchievementType.IDLECOMPLETED);
}
