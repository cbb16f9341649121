/*
 * Estimates the stores between two counts by adding the production since ResourceTimestamp to the
 * last counted amount, capped at the store's maximum. CanGather uses these estimates to decide
 * whether a building can be emptied now.
 */
namespace VantorGames.HarnockAndZindle.Models;

/// <summary>What the huts, the quarry and the academy have produced since the server last counted.</summary>
public sealed partial class OwnFortress
{
    public long WoodInStoreCalculated => GetWoodInStoreCalculated(Now);
    public long StoneInStoreCalculated => GetStoneInStoreCalculated(Now);
    public long XPInStoreCalculated => GetXPInStoreCalculated(Now);

    /// <summary>
    /// With 100 in store, 3600 per hour and 60 seconds passed, this gives 160, or the maximum if
    /// that is lower.
    /// </summary>
    public long GetWoodInStoreCalculated(double timeStamp) =>
        Math.Min(WoodInStoreMax, WoodInStore + Production.Since(ResourceTimestamp, timeStamp, WoodPerHour));
    public long GetStoneInStoreCalculated(double timeStamp) =>
        Math.Min(StoneInStoreMax, StoneInStore + Production.Since(ResourceTimestamp, timeStamp, StonePerHour));
    public long GetXPInStoreCalculated(double timeStamp) =>
        Math.Min(XPInStoreMax, XPInStore + Production.Since(ResourceTimestamp, timeStamp, XPPerHour));

    /// <summary>The player himself can take no more.</summary>
    public bool StorageFull(BuildingType building) => building switch
    {
        BuildingType.WoodCuttersHut => Root.Ressources.Wood >= WoodMax,
        BuildingType.Quarry => Root.Ressources.Stone >= StoneMax,
        _ => false,
    };

    /// <summary>
    /// The building under construction is excluded. The store must exceed three seconds of work: at
    /// 3600 per hour 3 is too little and 4 is enough. Academy has no limit in StorageFull.
    /// </summary>
    public bool CanGather(BuildingType building) => building != BuildIndex && !StorageFull(building) && building switch
    {
        BuildingType.Academy => Production.IsWorthGathering(XPInStoreCalculated, XPPerHour),
        BuildingType.Quarry => Production.IsWorthGathering(StoneInStoreCalculated, StonePerHour),
        BuildingType.WoodCuttersHut => Production.IsWorthGathering(WoodInStoreCalculated, WoodPerHour),
        _ => false,
    };
}
