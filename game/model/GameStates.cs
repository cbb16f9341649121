/*
 * Numbers the character's activity and the time of day.
 */
namespace VantorGames.HarnockAndZindle.GameStateModel;

/// <summary>
/// ToActionStatus casts the server's numbers straight to these values.
/// </summary>
public enum ActionStatus { None = 0, Working = 1, Questing = 2 }

public enum Daytime { Day = 0, Night = 1 }
