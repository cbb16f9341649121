/*
 * Builds text ids and finished texts for the buildings and units of the underworld. The id methods
 * pass a base key, a number and its lowest and highest value to LocaHelper, and leave the lookup
 * to the caller. CountUnits and the two methods for the next level return localized text instead,
 * the latter from the price that the Underworld model gives for a building.
 */
namespace VantorGames.HarnockAndZindle.Loca;

public static class UnderworldLocaHelper
{
    public static string GetBuildingNameTextID(UnderworldBuildingType type) =>
        Of("underworld_building_name_", type, UnderworldBuildingType.HeartOfDarkness, UnderworldBuildingType.Keeper);
    public static string GetBuildingDescriptionTextID(UnderworldBuildingType type) =>
        Of("underworld_building_description_", type, UnderworldBuildingType.HeartOfDarkness, UnderworldBuildingType.Keeper);
    /// <summary>
    /// The bounds differ from those of names and descriptions: they run from UnderworldGate to
    /// TimeMachine.
    /// </summary>
    public static string GetBuildingCapabilitiesTextID(UnderworldBuildingType type) =>
        Of("underworld_capabilities_", type, UnderworldBuildingType.UnderworldGate, UnderworldBuildingType.TimeMachine);

    /// <summary>
    /// Levels count from 1 up to UnderworldWorks.TopLevel, the same bounds as for the trolls.
    /// </summary>
    public static string GetGoblinTextID(int level) =>
        LocaHelper.GetTextIDFromBaseKey("goblin_number_and_strength_", level, 1, UnderworldWorks.TopLevel, 2);
    public static string GetTrollTextID(int level) =>
        LocaHelper.GetTextIDFromBaseKey("troll_number_and_strength_", level, 1, UnderworldWorks.TopLevel, 2);
    /// <summary>
    /// Goblin and Keeper are the ends of the range, so their numbers must enclose those of the
    /// other units.
    /// </summary>
    public static string GetUnitNameTextID(UnderworldUnitType unit) =>
        LocaHelper.GetTextIDFromBaseKey("underworld_unit_name_", (int)unit, (int)UnderworldUnitType.Goblin, (int)UnderworldUnitType.Keeper, 1);

    /// <summary>"5 goblins". There is never more than one keeper.</summary>
    public static string CountUnits(UnderworldUnitType unit, int count) => unit == UnderworldUnitType.Keeper
        ? LocaProvider.Localize(GetUnitNameTextID(unit))
        : LocaProvider.Localize($"underworld_units_{(int)unit}_{(count == 1 ? "singular" : "plural")}", count.ToNumberString());

    /// <summary>How long the next level takes.</summary>
    public static string GetBuildTimeText(Underworld underworld, UnderworldBuildingType type) =>
        TimeLocaHelper.LocalizeDuration(underworld.GetUnderworldBuildingPrice(type).Time);

    /// <summary>What the next level costs, a line for each good.</summary>
    public static string GetBuildCostText(Underworld underworld, UnderworldBuildingType type)
    {
        // Price and stock are compared as they stand, so both must count in the same unit. Owning
        // exactly the price is enough.
        var price = underworld.GetUnderworldBuildingPrice(type);
        var own = underworld.Root.Ressources;
        // The line break belongs to the gold line, so a price without gold leaves no empty line
        // above the souls.
        string gold = price.Gold > 0 ? $"{ResourceLocaHelper.ToGoldCostNumberString(price.Gold, own.Coins >= price.Gold)}\n" : "";
        // The souls are written even when they cost 0.
        return gold + ResourceLocaHelper.LocalizeSouls(price.Souls, hasEnoughResources: own.Souls >= price.Souls);
    }

    private static string Of(string baseKey, UnderworldBuildingType type, UnderworldBuildingType first, UnderworldBuildingType last) =>
        LocaHelper.GetTextIDFromBaseKey(baseKey, (int)type, (int)first, (int)last, 2);
}
