/*
 * Answers whether an underworld building can be upgraded, reading the model without changing it.
 * CanUpgradeBuilding joins the checks for price, running work, maximum and heart level; each can
 * also be asked alone. The gold pit has an extra rule through WaitsForAllOthers.
 */
namespace VantorGames.HarnockAndZindle.Models;

/// <summary>Whether a building of the underworld can grow.</summary>
public static partial class Restrictions
{
    public static bool IsMaxedOut(UnderworldModel.Underworld underworld, UnderworldBuildingType type) =>
        underworld.GetUnderworldBuildingPrice(type) is { Souls: 0, Gold: 0 };

    public static bool AllMaxedOut(UnderworldModel.Underworld underworld)
    {
        // Steps through the enum by number, so a building outside this range would be missed. The
        // gold pit is skipped here and judged by its level below, since it grows past the top
        // level.
        for (var type = UnderworldBuildingType.HeartOfDarkness; type <= UnderworldBuildingType.Keeper; type++)
            if (type != UnderworldBuildingType.GoldPit && !IsMaxedOut(underworld, type)) return false;
        return underworld.GetBuildingLevel(UnderworldBuildingType.GoldPit) >= UnderworldWorks.TopLevel;
    }

    public static bool HasEnoughResources(UnderworldModel.Underworld underworld, UnderworldBuildingType type)
    {
        var price = underworld.GetUnderworldBuildingPrice(type);
        var own = underworld.Root.Ressources;
        return own.Souls >= price.Souls && own.Coins >= price.Gold;
    }

    /// <summary>
    /// Sets neededHeartLevel even when the answer is false, so a caller can still use it.
    /// </summary>
    public static bool HasHeartLevel(UnderworldModel.Underworld underworld, UnderworldBuildingType type, out int neededHeartLevel)
    {
        neededHeartLevel = UnderworldWorks.GetNeededLevel(type, underworld.GetBuildingLevel(type));
        return underworld.GetBuildingLevel(UnderworldBuildingType.HeartOfDarkness) >= neededHeartLevel;
    }

    public static bool CanUpgradeBuilding(UnderworldModel.Underworld underworld, UnderworldBuildingType type)
    {
        // A maxed out building costs 0 and thus counts as affordable, which is why the maximum
        // needs its own check.
        if (!HasEnoughResources(underworld, type) || underworld.IsBuilding || IsMaxedOut(underworld, type)) return false;
        // The heart returns early, so it is not measured against its own level.
        if (type == UnderworldBuildingType.HeartOfDarkness) return true;
        return !WaitsForAllOthers(underworld, type) && HasHeartLevel(underworld, type, out _);
    }

    /// <summary>The gold pit grows past the others once they are all finished.</summary>
    public static bool WaitsForAllOthers(UnderworldModel.Underworld underworld, UnderworldBuildingType type) =>
        type == UnderworldBuildingType.GoldPit && underworld.GetBuildingLevel(type) >= UnderworldWorks.TopLevel && !AllMaxedOut(underworld);
}
