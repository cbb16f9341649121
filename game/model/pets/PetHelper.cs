namespace VantorGames.HarnockAndZindle.PetsModel;

public static class PetHelper
{
    /// <summary>The element that a fruit feeds. Its last digit counts the elements from 1.</summary>
    public static PetType GetPetTypeFromFruit(Item item) =>
        item.Type == ItemType.Egg && item.Index % 10 is >= 1 and <= 5 and var fruit ? (PetType)(fruit - 1) : PetType.None;
}
