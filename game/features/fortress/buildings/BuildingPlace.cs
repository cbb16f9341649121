namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Where a building stands in its painting.</summary>
/// <param name="X">The middle of its foot.</param>
/// <param name="Box">The middle of its info box lies this far below the foot.</param>
public readonly record struct BuildingPlace(float X, float Foot, float Scale, float Box = 0);
