using VantorGames.HarnockAndZindle.CalendarModel;
using static VantorGames.HarnockAndZindle.CalendarModel.CalendarRewardType;

namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>What is behind the doors of the calendar.</summary>
public static class CalendarDoors
{
    /// <summary>Of a door with an hourglass, whatever number it names.</summary>
    public const int Hourglasses = 10;

    /// <summary>The picture of a potion for an attribute.</summary>
    public static int GetPotion(CalendarRewardType type) => (int)type - 13;

    /// <summary>Gold takes the place of what somebody has no use for yet.</summary>
    public static CalendarReward GetReward(CalendarReward reward, int level, bool hasPets, bool hasUnderworld, bool hasAllRunes) => reward.Type switch
    {
        Wood or Stone => level >= OpensAt.Fortress,
        Souls => hasUnderworld,
        Arcane => level >= OpensAt.Blacksmith,
        Runes => level >= OpensAt.IdleGame && !hasAllRunes,
        >= FruitType1 and <= FruitType5 => hasPets,
        _ => true
    } ? reward : new(Gold, 1);
}
