/*
 * Numbers the kinds of world; country lists sort by them, Standard first.
 */
namespace VantorGames.HarnockAndZindle.Common.Models;

public enum GameWorldType { Standard = 0, Partner = 1, Speed = 2, Test = 3 }
