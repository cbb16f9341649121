namespace VantorGames.HarnockAndZindle.UnderworldModel;

/// <summary>What the gold pit and the soul extractor have produced since the server last counted.</summary>
public sealed partial class Underworld
{
    // From this level on the pit can be emptied while it is being extended.
    private const int OpenPitLevel = 25;

    public long GoldInStoreCalculated => Math.Min(GoldInStoreMax, GoldInStore + Production.Since(ResourceTimestamp, Now, GoldPerHour));
    public long SoulsInStoreCalculated =>
        (long)MathF.Min(SoulsInStoreMax, SoulsInStore + Production.Since(ResourceTimestamp, Now, SoulsPerHour));

    /// <summary>The pit during the event that fills it faster.</summary>
    public long GoldInStoreCalculatedGoldEvent =>
        Math.Min((long)(GoldInStoreMax * GoldmineEventMultiplicator), (long)(GoldInStoreCalculated * GoldmineEventMultiplicator));

    /// <summary>The player himself can take no more.</summary>
    public bool StorageFull(UnderworldBuildingType building) =>
        building == UnderworldBuildingType.SoulExtractor && Root.Ressources.Souls >= SoulsMax;

    public bool IsOpenDuringWorks(UnderworldBuildingType building) =>
        building == UnderworldBuildingType.GoldPit && GetBuildingLevel(building) >= OpenPitLevel;

    public bool CanGather(UnderworldBuildingType building) => building switch
    {
        UnderworldBuildingType.TimeMachine => BuildIndex != building && AdventureTimeInStore > 0,
        UnderworldBuildingType.SoulExtractor =>
            BuildIndex != building && !StorageFull(building) && Production.IsWorthGathering(SoulsInStoreCalculated, SoulsPerHour),
        UnderworldBuildingType.GoldPit =>
            (BuildIndex != building || IsOpenDuringWorks(building)) && Production.IsWorthGathering(GoldInStoreCalculated, GoldPerHour),
        _ => false,
    };
}
