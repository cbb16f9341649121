/*
 * Resolves companion types and drop areas to the inventories of the player's own model.
 * GetDragDropArea turns a type into an area and GetActiveInventory leads from an area back to the
 * items, so a new companion needs a case in both switches. A missing companion or doll gives null
 * instead of an exception.
 */
namespace VantorGames.HarnockAndZindle.Models.Helper;

/// <summary>Who stands behind a companion's number or an area for items.</summary>
public static class PlayerHelper
{
    /// <summary>
    /// Companions are numbered from 1 but listed from 0: type value 1 reads element 0, while value
    /// 0 asks for element -1 and gets null.
    /// </summary>
    public static Companion? GetCompanion(GameModel model, CompanionType type) =>
        model.Towers.Own.Companions.ElementAtOrDefault((int)type - 1);

    public static Inventory? GetCompanionInventory(GameModel model, CompanionType type) => GetCompanion(model, type)?.Inventory;
    public static Doll? GetDoll(GameModel model) => model.Players.Own.Doll;
    public static Inventory? GetDollInventory(GameModel model) => GetDoll(model)?.Inventory;

    /// <summary>Vida is the warrior, Reza the mage and Dozozizaz the scout.</summary>
    public static Class GetClass(this CompanionType type) => (Class)type;

    /// <summary>
    /// Types without a case fall back to the player's own inventory.
    /// </summary>
    public static DragDropArea GetDragDropArea(this CompanionType type) => type switch
    {
        CompanionType.Vida => DragDropArea.TowerCompanion1,
        CompanionType.Reza => DragDropArea.TowerCompanion2,
        CompanionType.Dozozizaz => DragDropArea.TowerCompanion3,
        CompanionType.Doll => DragDropArea.Doll,
        _ => DragDropArea.Inventory,
    };

    public static Inventory? GetActiveInventory(GameModel model, DragDropArea area) => area switch
    {
        DragDropArea.Inventory => model.Players.Own.Inventory,
        DragDropArea.TowerCompanion1 => GetCompanionInventory(model, CompanionType.Vida),
        DragDropArea.TowerCompanion2 => GetCompanionInventory(model, CompanionType.Reza),
        DragDropArea.TowerCompanion3 => GetCompanionInventory(model, CompanionType.Dozozizaz),
        DragDropArea.Doll => GetDollInventory(model),
        _ => null,
    };
}
