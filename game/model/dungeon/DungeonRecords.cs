namespace VantorGames.HarnockAndZindle.DungeonModel;

/// <summary>The next enemy of a classic dungeon.</summary>
public readonly record struct DungeonCurrentEnemyData(int FaceId, DungeonType DungeonId, int Level, Class Class, ElementalType Element);

/// <summary>A monster shown on the world map, with the reward that it guards.</summary>
public readonly record struct DungeonPreviewMonsterData(int FaceId, DungeonType DungeonId, DungeonRewardType RewardType);

/// <summary>An item that waits in a chest of the legendary dungeon. Its slot turns negative once it is taken.</summary>
public sealed record PendingItemReward(int SlotIndex, Item Item)
{
    public bool Handled => SlotIndex < 0;
}
