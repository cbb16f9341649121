namespace VantorGames.HarnockAndZindle.TavernModel;

/// <summary>One quest offer of the tavern. The duration counts seconds.</summary>
public sealed record Quest(long Duration, long Enemy, long XP, long Gold, long Level, long Location, Item? Reward, QuestType Type);
