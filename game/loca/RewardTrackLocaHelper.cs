/*
 * Maps each kind of reward track task to the key of its description, and does no localizing
 * itself.
 */
namespace VantorGames.HarnockAndZindle.Loca;

public static class RewardTrackLocaHelper
{
    /// <summary>
    /// A type without a line here gets an empty key instead of an exception, so a new task type
    /// stays without a description, and raises no error here, until it is added. The keys must
    /// match those in the language files.
    /// </summary>
    public static string GetTaskDescriptionKey(RewardTrackTaskType type) => type switch
    {
        RewardTrackTaskType.QuestsDone => "task_quests",
        RewardTrackTaskType.ArenaFights => "task_fights_arena",
        RewardTrackTaskType.DungeonFights => "task_fights_dungeon",
        RewardTrackTaskType.ShopReRolls => "task_shop_reroll",
        RewardTrackTaskType.WheelTurns => "task_wheel_turns",
        RewardTrackTaskType.WorkedHours => "task_worked_hours",
        RewardTrackTaskType.AttributeIncreases => "task_attrib_increase",
        RewardTrackTaskType.DiceRolls => "task_dice_rolls",
        RewardTrackTaskType.Dismantles => "task_dismantle",
        RewardTrackTaskType.EpicsBought => "task_epics_bought",
        RewardTrackTaskType.PetsFed => "task_pets_feed",
        RewardTrackTaskType.FortressFights => "task_fights_fortress",
        RewardTrackTaskType.UnderworldFights => "task_fights_underworld",
        RewardTrackTaskType.DrinkBeer => "task_beer",
        RewardTrackTaskType.LootLegendary => "task_legendary",
        RewardTrackTaskType.FightLegendaryDungeon => "task_dot_fight",
        _ => "",
    };
}
