namespace VantorGames.HarnockAndZindle.PlayerModel;

/// <summary>The numbers 1 to 3 are also the numbers of the companion's <see cref="Class"/>.</summary>
public enum CompanionType { None = 0, Player = None, Vida = 1, Reza = 2, Dozozizaz = 3, Doll = 4 }
