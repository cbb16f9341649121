namespace VantorGames.HarnockAndZindle.Models;

/// <summary>Where the player stands in his run through the legendary dungeon.</summary>
public sealed partial class Dungeons
{
    /// <summary>Between two rooms it is the next one that shows.</summary>
    public int VisualRoom => Status is DungeonStatus.Decision or DungeonStatus.RoomCompleted or DungeonStatus.Dead ? Room + 1 : Room;
    public bool IsLastRoom => Room >= RoomsTotal;
    public bool IsBossRoom => Floors.ElementAtOrDefault(FloorOf(Room))?.EndRoom == Room;
    public int CurrentFloor => FloorOf(VisualRoom);
    /// <summary>Absent until the map of the run has arrived.</summary>
    public DungeonFloorData? CurrentFloorData => Floors.ElementAtOrDefault(CurrentFloor);
    public int LastBossRoom => Floors.ElementAtOrDefault(CurrentFloor - 1)?.EndRoom ?? 0;

    public bool IsMapDecision => Status == DungeonStatus.Decision && Room == DECISION_ROOM && DungeonType == IADungeonType.Birthday;
    public bool IsStep => CurrentStep >= 0;
    /// <summary>From 0, and -1 outside of a room.</summary>
    public int CurrentStep => Status is >= DungeonStatus.Step1 and <= DungeonStatus.Step3 ? Status - DungeonStatus.Step1 : -1;

    /// <summary>The mark on the map of the whole run, which moves on after every 25 rooms.</summary>
    public int CurrentPin
    {
        get
        {
            bool isInRoom = IsStep || Status == DungeonStatus.Dead;
            return (Room, Status) switch
            {
                ( < 0 or > 100, _) => 5,
                ( < 25, _) => 0,
                (25, _) => isInRoom ? 0 : 1,
                ( < 50, _) => 1,
                (50, _) => isInRoom ? 1 : 2,
                ( < DECISION_ROOM, _) => 2,
                (DECISION_ROOM, DungeonStatus.Decision or DungeonStatus.RoomCompleted or DungeonStatus.Dead) => 3,
                (DECISION_ROOM, _) => isInRoom ? 2 : 4,
                ( < 100, _) or (_, DungeonStatus.Decision) => 4,
                _ => isInRoom ? 4 : 5,
            };
        }
    }

    public long SavePlayerHealth => Math.Min(PlayerHealth, PlayerHealthMax);
    public long HealthDiff => SavePlayerHealth - PlayerHealthLast;
    public bool HasHealthDiff => HealthDiff != 0;
    public float HealthPercent => PlayerHealthMax == 0 ? 0 : (float)SavePlayerHealth / PlayerHealthMax;

    public bool PendingItemsLeft => PendingItemRewards.Exists(reward => !reward.Handled);
    public bool AnyItemsCollected => PendingItemRewards.Exists(reward => reward.Handled);
    public bool AllItemsCollected => !PendingItemsLeft;
    public bool LegendariesToClaim => PendingItemsLeft && IsLastRoom;
    public int GemOfFateCount => GemsOfFate.Count(gem => gem.Type != DungeonGemOfFate.None);

    /// <summary>Keeps the figures of this run for its end screen.</summary>
    public void CachePrevStats()
    {
        RunItemsFoundPrev = RunItemsFound;
        RunEpicsFoundPrev = RunEpicsFound;
        RunKeysFoundPrev = RunKeysFound;
        RunGoldFoundPrev = RunGoldFound;
        RunAttemptsPrev = Attempts;
    }

    private int FloorOf(int room)
    {
        for (int i = 0; i < Floors.Length; i++)
            if (Floors[i].IsActive(room)) return i;
        return 0;
    }
}
