/*
 * Numbers the seasons, rewards and tasks of a reward track, and ties each reward to its points.
 */
namespace VantorGames.HarnockAndZindle.Common.Models;

public enum RewardTrackType { None = 0, Summer = 1, Easter = 2 }

public enum RewardTrackRewardType { None = 0, Gold = 1, Hourglass = 2, LegendaryGem = 3, PetEgg = 4, PetMixedFruits = 5 }

public enum RewardTrackTaskType
{
    None = 0, QuestsDone = 1, ArenaFights = 2, DungeonFights = 3, ShopReRolls = 4, WheelTurns = 5, WorkedHours = 6,
    AttributeIncreases = 7, DiceRolls = 8, Dismantles = 9, EpicsBought = 10, PetsFed = 11, FortressFights = 12,
    UnderworldFights = 13, DrinkBeer = 14, EnterLegendaryDungeon = 15, LootLegendary = 16,
    FightLegendaryDungeon = 17,
}

/// <summary>
/// The points count from the start of the track, not from the reward before; RewardTrack takes the
/// last entry as the end.
/// </summary>
public readonly record struct RewardTrackReward(RewardTrackRewardType Type, int Identifier, int RequiredPoints);
