/*
 * Turns the stored levels, build times, units and prices of the underworld into rules and lookups.
 * The lookups use the enum number minus 1 as index and give the default when there is no such
 * entry. Build state is compared with the server clock on each read, so work ends by the passing
 * of time, without a call. Levels decide through HeroesLuredMax and HasGuards whether a hero can
 * be lured.
 */
namespace VantorGames.HarnockAndZindle.UnderworldModel;

public sealed partial class Underworld
{
    private double Now => Root.Server.EstimatedServerTime;

    /// <summary>
    /// Counts all entries, while the minimum and maximum below look at no more than
    /// UnderworldWorks.Buildings of them.
    /// </summary>
    public int BuildingCount => BuildingLevel.Length;

    /// <summary>The gold pit grows beyond the top level, and counts as that.</summary>
    public int MinBuildingLevel => Math.Min(BuildingLevel.Take(UnderworldWorks.Buildings).DefaultIfEmpty().Min(), UnderworldWorks.TopLevel);
    /// <inheritdoc cref="MinBuildingLevel"/>
    public int MaxBuildingLevel => Math.Min(BuildingLevel.Take(UnderworldWorks.Buildings).DefaultIfEmpty().Max(), UnderworldWorks.TopLevel);
    /// <summary>
    /// Stays true after the finish, so IsBuilding must also rule out BuildFinished.
    /// </summary>
    public bool BuildStarted => Now >= BuildStartTime;
    public bool BuildFinished => Now >= BuildFinishTime;
    public bool IsBuilding => BuildStarted && !BuildFinished;
    public long BuildDuration => BuildFinishTime - BuildStartTime;
    public double BuildTimeLeft => BuildFinishTime - Now;
    /// <summary>
    /// With start 100 and finish 160, a Now of 130 gives 30. Before the start it is held at 0;
    /// after the finish it goes on past BuildDuration.
    /// </summary>
    public double BuildTimePassed => Math.Max(0, BuildDuration - BuildTimeLeft);

    public int HeroesLuredMax => UnderworldWorks.GetLures(GetBuildingLevel(UnderworldBuildingType.UnderworldGate));

    /// <summary>A hero needs a gate to come through, and somebody who waits behind it.</summary>
    public bool CanLure => BattlesToday < HeroesLuredMax && HasGuards;
    public bool HasGuards =>
        HasBuilding(UnderworldBuildingType.GoblinPit) || HasBuilding(UnderworldBuildingType.TrollBlock) || HasBuilding(UnderworldBuildingType.Keeper);

    public bool IsBuildingType(UnderworldBuildingType type) => IsBuilding && BuildIndex == type;
    public bool HasBuilding(UnderworldBuildingType building) => GetBuildingLevel(building) > 0;
    /// <summary>
    /// Number 1 reads index 0. Number 0 gives index -1, for which ElementAtOrDefault returns level
    /// 0 instead of throwing.
    /// </summary>
    public int GetBuildingLevel(UnderworldBuildingType building) => BuildingLevel.ElementAtOrDefault((int)building - 1);

    /// <summary>The level of the building where the unit lives.</summary>
    public int GetBuildingLevel(UnderworldUnitType unit) => unit switch
    {
        UnderworldUnitType.Goblin => GetBuildingLevel(UnderworldBuildingType.GoblinPit),
        UnderworldUnitType.Troll => GetBuildingLevel(UnderworldBuildingType.TrollBlock),
        UnderworldUnitType.Keeper => GetBuildingLevel(UnderworldBuildingType.Keeper),
        _ => 0,
    };

    public UnderworldUnit GetUnit(UnderworldUnitType unit) => Units.ElementAtOrDefault((int)unit - 1);
    public UnderworldPrice GetUnderworldBuildingPrice(UnderworldBuildingType building) => BuildingPrices.ElementAtOrDefault((int)building - 1);
    public UnderworldUpgradePrice GetUnderworldUnitUpgradePrice(UnderworldUnitType unit) => UnitUpgradePrices.ElementAtOrDefault((int)unit - 1);
}
