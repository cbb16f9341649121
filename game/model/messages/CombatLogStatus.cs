/*
 * Combines pinned and read in one number, with None outside.
 */
namespace VantorGames.HarnockAndZindle.BattleModel;

public enum CombatLogStatus { None = -1, UnmarkedUnread = 0, MarkedRead = 1, UnmarkedRead = 2, MarkedUnread = 3 }
