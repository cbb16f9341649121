/*
 * Numbers the kinds of quest, with 0 for none.
 */
namespace VantorGames.HarnockAndZindle.Models.Questing;

public enum QuestType
{
    None = 0, Scout = 1, Collect = 2, Fetch = 3, Kill = 4, Transport = 5, Escort = 6,
}
