/*
 * Numbers the states, rewards and elements of dungeons; Dungeons.PortalState works out a
 * DungeonState on each read, while Tower stores one.
 */
namespace VantorGames.HarnockAndZindle.DungeonModel;

public enum DungeonState
{
    None = 0, Closed = 1, Open = 2, Done = 3, ClosedForToday = 4, Unavailable = 5, Opening = 6, ComingSoon = 7,
}

public enum DungeonRewardType { None = 0, Key = 1, Epic = 2 }

public enum ElementalType { None = 0, Fire = 1, Ice = 2, Lightning = 3 }
