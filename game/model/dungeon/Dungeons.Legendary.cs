/*
 * Stores the figures of a run through the timed dungeon, from which the class derives its answers
 * anew on each read. Status and Room choose the visible room and the map pin, OpenTime and
 * CloseTime decide whether the dungeon is open, and Floors turns a room into a floor.
 * CachePrevStats has to run before ResetDungeon, or it would copy zeros; ResetDungeon leaves the
 * Prev figures alone, so they outlive the run until ResetDungeonPrevStats.
 */
namespace VantorGames.HarnockAndZindle.Models;

/// <summary>The timed dungeon that the player walks room by room.</summary>
public sealed partial class Dungeons
{
    public const int DECISION_ROOM = 75;
    /// <summary>
    /// Splits a packed number: 30_025 holds duration 30_025 / 10_000 = 3 and power 30_025 % 10_000
    /// = 25. A power of 10_000 or more would spill into the duration.
    /// </summary>
    public const int BuffDurationMultiplier = 10_000;

    public bool IsUltimate { get; set; }
    public int Keys { get; set; }
    public int KeysLast { get; set; }
    public int Level { get; set; }
    /// <summary>Counted over the whole run.</summary>
    public int Room { get; set; }
    public int RoomsTotal { get; set; }
    public int Look { get; set; }
    public long PlayerHealth { get; set; }
    public long PlayerHealthLast { get; set; }
    /// <summary>
    /// At zero HealthPercent returns 0 instead of dividing; a PlayerHealth above this counts as
    /// this much in SavePlayerHealth.
    /// </summary>
    public long PlayerHealthMax { get; set; }
    public DungeonBuff[] Buffs { get; set; } = [];
    public DungeonBuff[] Debuffs { get; set; } = [];
    public DungeonBuff[] PreviousDebuffs { get; set; } = [];
    public DungeonBuffType LatestBuffType { get; set; }
    public DungeonStatus Status { get; set; }
    public Item? LootItem { get; set; }
    public DungeonTrap[] DoorTrap { get; set; } = [];
    public DungeonStep[] StepType { get; set; } = [];
    public long[] StepValue { get; set; } = [];
    public List<PendingItemReward> PendingItemRewards { get; } = [];
    /// <summary>
    /// In expressions this property hides the enum of the same name, so NextTowerLevel has to write
    /// DungeonModel.DungeonType.Tower.
    /// </summary>
    public IADungeonType DungeonType { get; set; }
    public long OpenTime { get; set; }
    public long CloseTime { get; set; }
    public long CloseTimeWithGracePeriod { get; set; }

    public long RunItemsFound { get; set; }
    public long RunEpicsFound { get; set; }
    public long RunKeysFound { get; set; }
    public long RunGoldFound { get; set; }
    public long Attempts { get; set; }
    public long RunItemsFoundPrev { get; set; }
    public long RunEpicsFoundPrev { get; set; }
    public long RunKeysFoundPrev { get; set; }
    public long RunGoldFoundPrev { get; set; }
    public long RunRoomPrev { get; set; }
    public long RunAttemptsPrev { get; set; }
    public long CompleteRuns { get; set; }
    public long AttemptsBest { get; set; }
    public long TotalMonstersKilled { get; set; }
    public long TotalEpicsFound { get; set; }
    public long TotalGoldFound { get; set; }

    public DungeonMerchantItem[] MerchantItems { get; set; } = [];
    public DungeonBuffType[] UsedBuffs { get; set; } = [];
    public DungeonBuffType[] UsedDebuffs { get; set; } = [];
    public GemOfFateData[] GemsOfFate { get; set; } = [];
    public GemOfFateData[] OfferedGemsOfFate { get; set; } = [];
    public long DotPartialLifeMushroomCost { get; set; }
    /// <summary>
    /// Has to be in ascending order of rooms, because LastBossRoom reads the entry before the
    /// current floor. A room outside the listed ranges counts as floor 0.
    /// </summary>
    public DungeonFloorData[] Floors { get; set; } = [];
    /// <summary>
    /// Life grows back from this moment: half of Periods.Day later DotLifePercent is 0.5.
    /// </summary>
    public long IADungeonLastTry { get; set; }

    /// <summary>
    /// Room and RoomsTotal both end at 0, which makes IsLastRoom true; emptying PendingItemRewards
    /// keeps LegendariesToClaim false then.
    /// </summary>
    public void ResetDungeon()
    {
        DungeonType = IADungeonType.None;
        Keys = KeysLast = RoomsTotal = Look = Level = Room = 0;
        PlayerHealth = PlayerHealthLast = PlayerHealthMax = 0;
        Buffs = Debuffs = [];
        OpenTime = CloseTime = 0;
        Status = DungeonStatus.None;
        RunItemsFound = RunEpicsFound = RunKeysFound = RunGoldFound = Attempts = 0;
        CompleteRuns = AttemptsBest = TotalMonstersKilled = TotalEpicsFound = TotalGoldFound = 0;
        MerchantItems = [];
        ResetUsedBuffs();
        LatestBuffType = DungeonBuffType.None;
        GemsOfFate = OfferedGemsOfFate = [];
        DotPartialLifeMushroomCost = 0;
        Floors = [];
        PendingItemRewards.Clear();
    }

    public void ResetDungeonPrevStats() =>
        RunItemsFoundPrev = RunEpicsFoundPrev = RunKeysFoundPrev = RunGoldFoundPrev = RunRoomPrev = RunAttemptsPrev = 0;

    public void ResetUsedBuffs() => UsedBuffs = UsedDebuffs = [];
}
