using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Feeds a pet with the fruit that is dropped on its object.</summary>
public sealed class PetSlot : Component, IPointerDrop, IHitArea
{
    public Pet? Pet { get; set; }

    public static bool CanDrop(Item? item) => item?.Type == ItemType.Egg;

    /// <summary>A fruit from the hero's store is eaten; one from his backpack is moved to the pet.</summary>
    public static void Feed(Pet? pet, DraggableItem fruit)
    {
        if (pet is not { Level: > 0 } || !fruit.CanDrag || !CanDrop(fruit.Item)) return;
        if (fruit.Area != DragDropArea.None) new MoveItemAction(fruit.Area, fruit.SlotNumber, fruit.Item!, DragDropArea.Pets, pet.ID, null).Execute();
        else if (fruit is PetFruitComponent { OnlyShowTen: false }) new FeedPetAction(pet.ID, new OpenCanNotFeedDialog()).Execute();
    }

    public bool IsHit(System.Numerics.Vector2 worldPoint) => Rect.Contains(worldPoint);

    public void OnDrop(PointerEvent pointer)
    {
        if (DraggableItemHelper.GetDraggableItem(pointer) is not { } fruit) return;
        fruit.ResetItem();
        Feed(Pet, fruit);
    }
}
