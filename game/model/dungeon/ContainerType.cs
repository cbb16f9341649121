namespace VantorGames.HarnockAndZindle.DungeonModel;

/// <summary>What can stand in a room of the legendary dungeon and be opened.</summary>
public enum ContainerType
{
    ChestBronze = 0, ChestSilver = 1, ChestGold = 2,
    Box1 = 100, Box2 = 101, Box3 = 102,
    Barrel1 = 200, Barrel2 = 201, Barrel3 = 202,
    /// <summary>Something may rise from these.</summary>
    Corpse1 = 300, Corpse2 = 301,
    BuffBarrel = 400,
    Mimic = 500,
    /// <summary>Opens for life or for a curse.</summary>
    ChestHP = 600, ChestCurse = 601,
}
