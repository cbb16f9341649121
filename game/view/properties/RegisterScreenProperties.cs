namespace VantorGames.HarnockAndZindle.View;

/// <summary>The two steps in which a new character is made.</summary>
/// <param name="IsPortraitNameStep">On upright screens the name has a step of its own.</param>
public sealed record RegisterScreenProperties(bool RandomizeClassOnOpen = false, bool IsPortraitNameStep = false) : IScreenProperties;
