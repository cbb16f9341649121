/*
 * Decides whether a building can be upgraded, from the fortress's prices, levels and queues and
 * the player's resources. CanUpgradeBuilding joins the single checks, which can also be asked one
 * by one to find the reason for a refusal.
 */
namespace VantorGames.HarnockAndZindle.Models;

/// <summary>Whether a building of the fortress can grow.</summary>
public static partial class Restrictions
{
    /// <summary>
    /// A missing price reads as zeros too, so with no prices loaded every building counts as maxed
    /// out. The time is ignored.
    /// </summary>
    public static bool IsMaxedOut(OwnFortress fortress, BuildingType type) =>
        fortress.GetFortressPrices(type) is { Stone: 0, Wood: 0, Gold: 0 };

    public static bool AllMaxedOut(OwnFortress fortress)
    {
        // The range leaves out GemSearch, which lies beyond Fortifications. The gem mine is judged
        // by its level below, not by its price.
        for (var type = BuildingType.Fortress; type <= BuildingType.Fortifications; type++)
            if (type != BuildingType.GemMine && !IsMaxedOut(fortress, type)) return false;
        return fortress.GetBuildingLevel(BuildingType.GemMine) >= FortressWorks.TopLevel;
    }

    /// <summary>
    /// A price of zeros passes, so this alone does not prove that a next level exists.
    /// </summary>
    public static bool HasEnoughResources(OwnFortress fortress, BuildingType type)
    {
        var price = fortress.GetFortressPrices(type);
        var own = fortress.Root.Ressources;
        return own.Stone >= price.Stone && own.Wood >= price.Wood && own.Coins >= price.Gold;
    }

    /// <summary>The blacksmith arms all the others.</summary>
    public static bool CanBuildBlacksmith(OwnFortress fortress) =>
        fortress.HasBuilding(BuildingType.Barracks) && fortress.HasBuilding(BuildingType.Archery)
        && fortress.HasBuilding(BuildingType.MagesTower) && fortress.HasBuilding(BuildingType.Fortifications);

    /// <summary>
    /// The needed level depends on the building's present level and is set even when the answer is
    /// false.
    /// </summary>
    public static bool HasFortressLevel(OwnFortress fortress, BuildingType type, out int neededFortressLevel)
    {
        neededFortressLevel = FortressWorks.GetNeededLevel(type, fortress.GetBuildingLevel(type));
        return fortress.GetBuildingLevel(BuildingType.Fortress) >= neededFortressLevel;
    }

    public static bool CanUpgradeBuilding(OwnFortress fortress, BuildingType type)
    {
        if (!HasEnoughResources(fortress, type) || !CanBuildFortress(fortress.Root)) return false;
        if (fortress.IsBuilding || IsMaxedOut(fortress, type)) return false;
        if (type == BuildingType.Smithy && !CanBuildBlacksmith(fortress)) return false;
        // The fortress leaves before the next check, which would measure its level against itself.
        if (type == BuildingType.Fortress) return true;
        if (!HasFortressLevel(fortress, type, out _)) return false;
        // Nobody builds around those who work or train inside.
        return type switch
        {
            BuildingType.GemMine => !fortress.IsHarvestingGems,
            BuildingType.Archery => fortress.ArchersInQueue == 0,
            BuildingType.Barracks => fortress.SoldiersInQueue == 0,
            BuildingType.MagesTower => fortress.MagesInQueue == 0,
            _ => true,
        };
    }
}
