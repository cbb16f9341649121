/*
 * Numbers the contents that DotTools and DotMonsters decide on: whether a monster waits, which
 * one, whether loot may come and how many keys a door takes. They test single names rather than
 * ranges of numbers, so a new value counts for nothing there until it is listed.
 */
namespace VantorGames.HarnockAndZindle.DungeonModel;

/// <summary>What a room, a door or an outcome of the legendary dungeon holds.</summary>
public enum DungeonStep
{
    None = 0,
    Monster = 1, MonsterWeak = 2, MonsterStrong = 3, MiniBoss = 4, Boss = 5,
    Trap = 50, Container = 100, Empty = 200, Stairs = 250,

    /// <summary>
    /// A special room with its own monster is listed in both DotTools.HasMonster and
    /// DotMonsters.Of.
    /// </summary>
    Special_Life_Fountain = 301, Special_Hole = 302, Special_Rocks = 303, Special_Lava = 304, Special_Narrator = 305,
    Special_Water = 306, Special_Wishing_Well = 307, Special_Rock_Paper_Scissors = 308, Special_Sewer = 309,
    Special_Lantern_Monster = 310, Special_Changing_Room = 311, Special_Grave = 312, Special_Balrog = 313,
    Special_Wood = 314, Special_Merchant = 315, Special_Wheel = 316, Special_Spider = 317, Special_Beta = 319,
    Special_TV = 320, Special_Souls = 321, Special_Arcane = 322, Special_DebuffMerchant = 323, Special_Rainbow = 324,
    Special_Pigs = 325, Special_Auction = 326, Special_Karvossa = 327,

    LootItem = 900, LootGold = 901, ReceiveBuffDebuff = 902, LootLuckyCoins = 903, LootGemOfFate = 904,
    ChangeHealth = 905, LootSouls = 906, LootMetal = 907, LootArcane = 908, LootHourglasses = 909,

    /// <summary>
    /// DotTools.KeysFor takes 2 keys for DoorLockedDouble, 1 for DoorLocked and DoorLockedEpic and
    /// 0 for the rest; TwoLeftHands doubles this, so a double door then needs 4.
    /// </summary>
    Blocked = 1000, Dark = 1001, DoorLocked = 1002, DoorLockedHalf = 1003, DoorLockedEpic = 1004,
    DoorLockedDouble = 1005, Special = 1006, DoorHP = 1007, DoorCurse = 1008, DoorMerchant = 1009,
}
