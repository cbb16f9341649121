namespace VantorGames.HarnockAndZindle.Network.Requests;

/// <summary>
/// What a player may click faster than the world answers. One goes out after the other: each reply tells whole amounts, and if two overtook
/// one another, the older would stay.
/// </summary>
public abstract class AQueuedRequest(string requestName, params object?[] parameters) : ARequest(requestName, parameters);
