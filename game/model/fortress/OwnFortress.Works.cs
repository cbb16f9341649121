/*
 * Derives the state of each timed activity by comparing its timestamps with the estimated server
 * time. Nothing is stored here, so every property can change from one read to the next. Buildings,
 * gem searches and free tries share one pattern of time left and time passed, while training reads
 * its times from arrays by unit type.
 */
namespace VantorGames.HarnockAndZindle.Models;

/// <summary>Everything that takes its time: buildings, training, the search for gems, and the wait between attacks.</summary>
public sealed partial class OwnFortress
{
    public bool IsMineClosedForWorks =>
        BuildIndex == BuildingType.GemMine && !FortressWorks.CanSearchDuringWorks(GetBuildingLevel(BuildingType.GemMine));
    public bool CanImproveMineWhileSearching => FortressWorks.CanImproveDuringSearch(GetBuildingLevel(BuildingType.GemMine));

    private double Now => Root.Server.EstimatedServerTime;

    public bool BuildStarted => Now >= BuildStartTime;
    public bool BuildFinished => Now >= BuildFinishTime;
    /// <summary>
    /// With both times at 0 the work counts as started and finished, so nothing is being built.
    /// </summary>
    public bool IsBuilding => BuildStarted && !BuildFinished;
    public long BuildDuration => BuildFinishTime - BuildStartTime;
    public double BuildTimeLeft => BuildFinishTime - Now;
    /// <summary>
    /// Start 100, finish 160 and now 130 give a duration of 60, 30 left and 30 passed. Before the
    /// start it stays 0.
    /// </summary>
    public double BuildTimePassed => Math.Max(0, BuildDuration - BuildTimeLeft);

    public bool SoldiersStarted => HasTrainingStarted(UnitType.Soldier);
    public bool SoldiersFinished => HasTrainingFinished(UnitType.Soldier);
    public bool IsTrainingSoldiers => SoldiersStarted && !SoldiersFinished;
    public bool MagesStarted => HasTrainingStarted(UnitType.Mage);
    public bool MagesFinished => HasTrainingFinished(UnitType.Mage);
    public bool IsTrainingMages => MagesStarted && !MagesFinished;
    public bool ArchersStarted => HasTrainingStarted(UnitType.Archer);
    public bool ArchersFinished => HasTrainingFinished(UnitType.Archer);
    public bool IsTrainingArchers => ArchersStarted && !ArchersFinished;

    /// <summary>
    /// Only the index counts, not the time: a search past its finish still runs until the index is
    /// cleared.
    /// </summary>
    public bool IsHarvestingGems => GemstoneIndex != 0;
    public long HarvestingDuration => GemstoneFinishTime - GemstoneStartTime;
    public double HarvestingTimeLeft => GemstoneFinishTime - Now;
    public double HarvestingTimePassed => Math.Max(0, HarvestingDuration - HarvestingTimeLeft);

    public bool HasFreeTry => Now >= NextFreeEnemyDate;
    public double NextFreeTryTimeLeft => NextFreeEnemyDate - Now;
    /// <summary>
    /// The start is not stored, so the duration stands in: with 300 in all and 100 left, 200 have
    /// passed.
    /// </summary>
    public double NextFreeTryTimePassed => Math.Max(0, NextFreeTryDuration - NextFreeTryTimeLeft);

    public long ProtectionTimeFullLeft => Math.Max(0, (int)(ProtectionTimerFull - Now));
    public long ProtectionTimeHalfLeft => Math.Max(0, (int)(ProtectionTimerHalf - Now));

    /// <summary>
    /// A start of 0 or a missing entry means that no training has begun.
    /// </summary>
    private bool HasTrainingStarted(UnitType type) =>
        UnitsBuildStartTime.ElementAtOrDefault((int)type - 1) is > 0 and var start && Now >= start;

    /// <summary>
    /// A missing entry counts as unfinished. The type must be a real unit, since None would read
    /// position -1.
    /// </summary>
    private bool HasTrainingFinished(UnitType type) =>
        UnitsBuildFinishTime.Length >= (int)type && Now >= UnitsBuildFinishTime[(int)type - 1];
}
