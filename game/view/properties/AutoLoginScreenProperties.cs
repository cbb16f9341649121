using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View;

/// <param name="Player">Who is to be logged in.</param>
public sealed record AutoLoginScreenProperties(PlayerData Player) : IScreenProperties;
