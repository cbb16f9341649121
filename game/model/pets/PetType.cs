namespace VantorGames.HarnockAndZindle.PetsModel;

/// <summary>The element of a pet, and of the fruit that feeds it.</summary>
public enum PetType
{
    None = -1,
    Shadow = 0, Blackberry = Shadow,
    Light = 1, Lemon = Light,
    Earth = 2, Apple = Earth,
    Fire = 3, Strawberry = Fire,
    Water = 4, Plum = Water,
}
