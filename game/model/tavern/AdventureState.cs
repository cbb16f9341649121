/*
 * Numbers the stages of an adventure, from none to its end.
 */
namespace VantorGames.HarnockAndZindle.QuestingModels;

public enum AdventureState { None = 0, Journey = 1, Fight = 2, Ended = 3 }
