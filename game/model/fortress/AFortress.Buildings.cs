namespace VantorGames.HarnockAndZindle.Models;

public abstract partial class AFortress
{
    public int BuildingCount => BuildingLevel.Length;
    public bool HasBuildings => BuildingLevel.Any(level => level > 0);

    /// <summary>What grows beyond the top level counts as that.</summary>
    public int MinBuildingLevel => Math.Min(BuildingLevel.Take(FortressWorks.Buildings).DefaultIfEmpty().Min(), FortressWorks.TopLevel);
    /// <inheritdoc cref="MinBuildingLevel"/>
    public int MaxBuildingLevel => Math.Min(BuildingLevel.Take(FortressWorks.Buildings).DefaultIfEmpty().Max(), FortressWorks.TopLevel);

    /// <summary>The strength that others see: the levels of all buildings but the fortifications.</summary>
    public int FortressUpgrade
    {
        get
        {
            int levels = 0;
            for (var building = BuildingType.Fortress; building <= BuildingType.Smithy; building++) levels += GetBuildingLevel(building);
            return levels;
        }
    }

    /// <summary>The hall never outgrows the fortress.</summary>
    public bool CanImproveHall => HallOfKnightsLevel < GetBuildingLevel(BuildingType.Fortress);

    public int GetBuildingLevel(BuildingType building) => BuildingLevel.ElementAtOrDefault((int)building - 1);
    public bool HasBuilding(BuildingType building) => GetBuildingLevel(building) > 0;
}
