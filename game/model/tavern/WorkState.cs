/*
 * Tells working from not working; the default is None.
 */
namespace VantorGames.HarnockAndZindle.Models.Working;

public enum WorkState { None = 0, Working = 1 }
