/*
 * Finds the first reason that keeps a building from growing and turns it into a text ID. The tests
 * run in a fixed order, and only the first hit is told.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Why a building cannot grow now.</summary>
internal static class BuildingHindrance
{
    /// <summary>
    /// Of also gives null for a building at its highest level, so null alone does not mean that it
    /// can be built.
    /// </summary>
    public static bool CanBuild(GameModel model, BuildingType building) =>
        !Restrictions.IsMaxedOut(model.Fortresses.Own, building) && Of(model, building) == null;

    /// <summary>A text with its value, or nothing when the builders can begin or there is nothing left to build.</summary>
    public static (string TextID, int Value)? Of(GameModel model, BuildingType building)
    {
        var fortress = model.Fortresses.Own;
        int needed = 0;
        // If the cost is too high and the builders are busy too, only cost_too_high is reported.
        string? reason =
            building == BuildingType.Fortress && !Restrictions.CanBuildFortress(model) ? "own_level_too_low"
            : Restrictions.IsMaxedOut(fortress, building) ? null
            : building != BuildingType.Fortress && !Restrictions.HasFortressLevel(fortress, building, out needed) ? "fort_level_too_low"
            : !Restrictions.HasEnoughResources(fortress, building) ? "cost_too_high"
            : fortress.BuildIndex != BuildingType.None ? "worker_is_busy"
            : building == BuildingType.GemMine && fortress.IsHarvestingGems && !fortress.CanImproveMineWhileSearching ? "harvesting_gems"
            : IsTraining(fortress, building) ? "creating_unit"
            : building == BuildingType.Smithy && !Restrictions.CanBuildBlacksmith(fortress) ? "blacksmith_requirements"
            : null;
        // The reason is part of the text ID, so renaming one breaks its text. The number matters
        // only for fort_level_too_low.
        return reason == null ? null : ($"fort_building_hindrance_{reason}", needed);
    }

    private static bool IsTraining(OwnFortress fortress, BuildingType building) => building switch
    {
        BuildingType.Archery => fortress.ArchersInQueue > 0,
        BuildingType.Barracks => fortress.SoldiersInQueue > 0,
        BuildingType.MagesTower => fortress.MagesInQueue > 0,
        _ => false
    };
}
