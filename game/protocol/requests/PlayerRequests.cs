namespace VantorGames.HarnockAndZindle.Network.Requests;

/// <param name="player">Name of a player, or his id in digits.</param>
public sealed class PlayerLookAtRequest(string player) : ARequest("PlayerLookAt", player);
/// <summary>What the own album holds.</summary>
public sealed class PlayerPollScrapbookRequest() : ARequest("PlayerPollScrapbook");
public sealed class PlayerScrapbookCorruptRequest() : ARequest("PlayerScrapbookCorrupt");
