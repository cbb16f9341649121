namespace VantorGames.HarnockAndZindle.Models;

/// <summary>What is the player's. Whoever asks for an item means the very item; one like it does not count.</summary>
public sealed partial class OwnPlayer
{
    /// <summary>All that the player, the doll and the companions hold.</summary>
    public IEnumerable<(DragDropArea Area, Item[] Items)> Holdings
    {
        get
        {
            yield return (DragDropArea.Inventory, Inventory.ItemsEquipped);
            yield return (DragDropArea.Backpack, OwnInventory.BaseBackpack);
            yield return (DragDropArea.FortressChest, OwnInventory.BackpackExtension);
            if (Doll != null) yield return (DragDropArea.Doll, Doll.Inventory.ItemsEquipped);
            foreach (var companion in Root.Towers.Own.Companions)
                yield return (companion.CompanionType.GetDragDropArea(), companion.Inventory.ItemsEquipped);
        }
    }

    public bool OwnsItem(Item item, bool checkCompanions, bool checkDoll) =>
        Inventory.Holds(item)
        || OwnInventory.Stores(item)
        || (checkCompanions && DoCompanionsOwnItem(item))
        || (checkDoll && DoesDollOwnItem(item));

    public bool DoCompanionsOwnItem(Item item) => ItemHelper.IsOwnedByWhichCompanion(item, Root) != CompanionType.None;
    public bool DoesDollOwnItem(Item item) => Doll?.Inventory.Holds(item) == true;
}
