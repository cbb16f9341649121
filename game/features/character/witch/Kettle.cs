using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The cauldron as a place to drop things: the witch gets what the player owns, and ten fruits begin a potion.</summary>
public sealed class Kettle : Component, IPointerDrop, IHitArea
{
    public event Action<PetType>? OnStartBrewEvent;

    /// <summary>The player has something in his hand that can go in.</summary>
    public static bool IsOffered => GameLoop.Current.Pointer.Dragged?.Get<DraggableItem>() is { IsDragged: true, Item: { } item } thing
        && (item.IsFruit || thing.Area.IsOwnedByPlayer());

    public bool IsHit(System.Numerics.Vector2 worldPoint) => Rect.Contains(worldPoint);

    public void OnDrop(PointerEvent pointer)
    {
        if (DraggableItemHelper.GetDraggableItem(pointer) is { } thing) Take(thing);
    }

    public void Take(DraggableItem thing)
    {
        if (thing is not { Item: { } item, CanDrag: true }) return;
        if (item.IsFruit)
        {
            var fruit = PetHelper.GetPetTypeFromFruit(item);
            if (PetHelper.CountFruit(GameModelManager.CurrentGameModel, fruit) >= Cauldron.FruitOfPotion) OnStartBrewEvent?.Invoke(fruit);
        }
        else if (thing.Area.IsOwnedByPlayer())
        {
            ItemActionHelper.ThrowIntoCauldron(thing.Area, thing.SlotNumber, response =>
            {
                if (!response.Success) OnDropError();
            });
        }
    }

    private static void OnDropError() => WitchSoundHelper.PlayStatus("ingredient_wrong");
}
