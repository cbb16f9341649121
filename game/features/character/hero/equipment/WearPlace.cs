using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What is dropped on a portrait is put on, drunk or used, and bought first if it is a ware. The server finds its place.</summary>
internal sealed class WearPlace : Component, IPointerDrop
{
    /// <summary>The equipment of whoever is shown; none for strangers.</summary>
    public DragDropArea Area { get; set; } = DragDropArea.None;

    public void OnDrop(PointerEvent pointer)
    {
        // A gem needs a socket, and only the player can say which.
        if (Area != DragDropArea.None
            && DraggableItemHelper.GetDraggableItem(pointer) is { CanDrag: true, Item: { Type: not ItemType.Gem } item } thing
            && thing.Area != Area) new MoveItemAction(thing.Area, thing.SlotNumber, item, Area, 0, null).Execute();
    }
}
