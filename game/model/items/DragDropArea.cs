namespace VantorGames.HarnockAndZindle.PlayerModel;

public enum DragDropArea
{
    None = -1, NavigationCategory = 0, Inventory = 1, Backpack = 2, WeaponShop = 3, MagicShop = 4,
    FortressChest = 5, Witch = 11, Toilet = 12, Pets = 13, TowerCompanion1 = 101, TowerCompanion2 = 102,
    TowerCompanion3 = 103, BlacksmithDismantle = 201, BlacksmithAddSocket = 202, BlacksmithRemoveStone = 203,
    BlacksmithUpgradeItem = 204, BlacksmithLook = 205, BlacksmithRunes = 206, BlacksmithAddSocketPaid = 212,
    BlacksmithRemoveStonePaid = 213, BlacksmithUpgradeItemPaid = 214, Doll = 301, DOTMultiRewardScreen = 401,
    SmartEquip = -100, UseWithBlacksmith = -101, Dump = -102,
}
