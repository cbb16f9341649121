namespace VantorGames.HarnockAndZindle.DungeonModel;

/// <summary>Rules of the legendary dungeon that several of its screens need.</summary>
public static class DotTools
{
    /// <summary>The theme of the dungeon, as files are named after it.</summary>
    public static string GetName(IADungeonType type) => type == IADungeonType.None ? "" : type.ToString().ToLowerInvariant();

    public static bool HasBuff(Dungeons dungeons, DungeonBuffType type) => IsActive(dungeons.Buffs, type);
    public static bool HasDebuff(Dungeons dungeons, DungeonBuffType type) => IsActive(dungeons.Debuffs, type);

    /// <summary>Whoever has two left hands needs twice the keys.</summary>
    public static bool CanOpenDoor(Dungeons dungeons, DungeonStep type)
    {
        int needed = type switch
        {
            DungeonStep.DoorLocked or DungeonStep.DoorLockedEpic => 1,
            DungeonStep.DoorLockedDouble => 2,
            _ => 0,
        };
        if (HasDebuff(dungeons, DungeonBuffType.TwoLeftHands)) needed *= 2;
        return HasBuff(dungeons, DungeonBuffType.Crowbar) || dungeons.Keys >= Math.Max(1, needed);
    }

    /// <summary>The last rewards may be taken for a while after the dungeon has closed.</summary>
    public static bool LegendariesLeftAndAllowToClaim(GameModel model) =>
        model.Dungeons.LegendariesToClaim && model.Dungeons.DotSecondsLeftWithGracePeriod > 0;

    private static bool IsActive(DungeonBuff[] buffs, DungeonBuffType type) => Array.Exists(buffs, buff => buff.Type == type && buff.Duration > 0);
}
