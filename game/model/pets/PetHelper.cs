namespace VantorGames.HarnockAndZindle.PetsModel;

public static class PetHelper
{
    public static ItemIdentifier FruitOf(PetType type) => new(ItemType.Egg, ItemPictures.FirstFruit + (int)type);

    /// <summary>In the hero's store and in his backpack together.</summary>
    public static long CountFruit(GameModel model, PetType type) =>
        model.Ressources.Fruits.ElementAtOrDefault((int)type) + model.Players.Own.OwnInventory.CountItemsOfType(FruitOf(type));

    /// <summary>The element that a fruit feeds. Its last digit counts the elements from 1.</summary>
    public static PetType GetPetTypeFromFruit(Item item) =>
        item.Type == ItemType.Egg && item.Index % 10 is >= 1 and <= 5 and var fruit ? (PetType)(fruit - 1) : PetType.None;
}
