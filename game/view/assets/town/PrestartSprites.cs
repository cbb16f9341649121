namespace VantorGames.HarnockAndZindle.View;

/// <summary>Who waits with the players until a world opens.</summary>
public sealed record PrestartCommonAssets(Sprite Harnock, Sprite Zindle);
