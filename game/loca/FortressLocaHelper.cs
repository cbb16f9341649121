/*
 * Turns fortress buildings into text IDs, and the time and cost of their next level into finished
 * texts. The ID methods go through Of, each with its own last building, since the families of
 * texts do not end at the same one. Times and costs are read from the fortress at each call, so
 * nothing is kept here.
 */
namespace VantorGames.HarnockAndZindle.Loca;

public static class FortressLocaHelper
{
    public static string GetBuildingNameTextID(BuildingType type) => Of("fort_building_name_", type, BuildingType.Fortifications);
    public static string GetBuildingDescriptionTextID(BuildingType type) => Of("fort_building_description_", type, BuildingType.GemSearch);
    /// <summary>
    /// GemMine gets an empty ID before Of is asked, so callers must cope with one.
    /// </summary>
    public static string GetBuildingCapabilitiesTextID(BuildingType type) =>
        type == BuildingType.GemMine ? "" : Of("fort_capabilities_", type, BuildingType.Fortifications);
    public static string GetBuildingNextCapabilitiesTextID(BuildingType type) => Of("fort_capabilities_next_", type, BuildingType.Quarry);

    /// <summary>How long the next level takes.</summary>
    public static string GetBuildTimeText(OwnFortress fortress, BuildingType type) =>
        TimeLocaHelper.LocalizeDuration(fortress.GetFortressPrices(type).Time);

    /// <summary>When something will be ready, by the clock of the player.</summary>
    public static string GetFinishText(GameModel model, long finishTime) =>
        TimeLocaHelper.LocalizeFortressTime(model.Server.ToWallClock(finishTime));

    /// <summary>What the next level costs, a line for each material.</summary>
    public static string GetBuildCostText(OwnFortress fortress, BuildingType type)
    {
        var price = fortress.GetFortressPrices(type);
        var own = fortress.Root.Ressources;
        string text = "";
        // Having exactly the price counts as enough. Gold and wood bring their own line break and
        // are left out at 0.
        if (price.Gold > 0) text += $"{ResourceLocaHelper.ToGoldCostNumberString(price.Gold, own.Coins >= price.Gold)}\n";
        if (price.Wood > 0) text += $"{ResourceLocaHelper.LocalizeWoodCost(price.Wood, own.Wood >= price.Wood)}\n";
        // Stone has no check for 0 and ends the text without a break.
        return text + ResourceLocaHelper.LocalizeStoneCost(price.Stone, own.Stone >= price.Stone);
    }

    private static string Of(string baseKey, BuildingType type, BuildingType last) =>
        LocaHelper.GetTextIDFromBaseKey(baseKey, (int)type, (int)BuildingType.Fortress, (int)last, 2);
}
