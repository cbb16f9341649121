/*
 * Numbers the places an item can be dragged between and sorts them into groups. The extension
 * methods rely on the numeric layout, so renumbering a member can change their results.
 */
namespace VantorGames.HarnockAndZindle.PlayerModel;

/// <summary>Where an item can be dragged from or to.</summary>
public enum DragDropArea
{
    None = -1, NavigationCategory = 0, Inventory = 1, Backpack = 2, WeaponShop = 3, MagicShop = 4,
    FortressChest = 5, Witch = 11, Toilet = 12, Pets = 13, TowerCompanion1 = 101, TowerCompanion2 = 102,
    TowerCompanion3 = 103, BlacksmithDismantle = 201, BlacksmithAddSocket = 202, BlacksmithRemoveStone = 203,
    BlacksmithUpgradeItem = 204, BlacksmithLook = 205, BlacksmithRunes = 206, BlacksmithAddSocketPaid = 212,
    BlacksmithRemoveStonePaid = 213, BlacksmithUpgradeItemPaid = 214, Doll = 301, DOTMultiRewardScreen = 401,
    SmartEquip = -100, UseWithBlacksmith = -101, Dump = -102,
}

public static class DragDropAreaExtensions
{
    /// <summary>
    /// Distance from a blacksmith action to its paid twin: 202 becomes 212. Areas without a twin
    /// pass through MakePaid unchanged.
    /// </summary>
    private const int Paid = 10;

    /// <summary>The slot in which the blacksmith does the same for a price.</summary>
    public static DragDropArea MakePaid(this DragDropArea area) =>
        area is DragDropArea.BlacksmithAddSocket or DragDropArea.BlacksmithRemoveStone or DragDropArea.BlacksmithUpgradeItem ? area + Paid : area;

    /// <summary>
    /// The companions are tested as the range 101 to 103, so one numbered outside it would not
    /// count as equipment.
    /// </summary>
    public static bool IsEquipment(this DragDropArea area) =>
        area is DragDropArea.Inventory or DragDropArea.Doll or (>= DragDropArea.TowerCompanion1 and <= DragDropArea.TowerCompanion3);

    public static bool IsOwnedByPlayer(this DragDropArea area) =>
        area.IsEquipment() || area is DragDropArea.Backpack or DragDropArea.FortressChest;
}
