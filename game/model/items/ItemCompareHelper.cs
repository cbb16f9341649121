namespace VantorGames.HarnockAndZindle.Models;

/// <summary>What to compare an item with, for the player himself, for a companion or for the doll.</summary>
public static class ItemCompareHelper
{
    /// <summary>Whose eyes look at the item. The doll has the player's class.</summary>
    public static Class GetDisplayedClass(GameModel model, CompanionType companionType) =>
        companionType is CompanionType.None or CompanionType.Doll ? model.Players.Own.Character.Class : companionType.GetClass();

    public static Item[] GetCompareItems(Item item, GameModel model, CompanionType companionType) =>
        PlayerHelper.GetActiveInventory(model, companionType.GetDragDropArea())
            ?.GetItemsOfSameType(item, GetDisplayedClass(model, companionType)) ?? [];
}
