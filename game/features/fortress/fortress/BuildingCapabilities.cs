/*
 * Builds the texts that tell what a building yields, what its next level would yield and which
 * event touches it. Describe picks a sign and the values for a building, takes the next-level part
 * from DescribeNext and puts it all into one localized text. DescribeEvent stands apart and
 * depends on the events running in the tavern. Nothing is stored here; the numbers are read from
 * the model at each call.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What a building of the fortress does now, and what it would do at its next level.</summary>
internal static class BuildingCapabilities
{
    public static (Sign Sign, string Text) Describe(GameModel model, BuildingType building)
    {
        var fortress = model.Fortresses.Own;
        if (building == BuildingType.GemMine) return (Sign.Gem, LocaProvider.Localize("fort_capabilities_gems"));
        // At the highest level there is no next step to tell of, and the empty text still fills
        // its place among the values. It is also empty for buildings that DescribeNext has no
        // numbers for, such as the Academy or the Archery.
        string next = Restrictions.IsMaxedOut(fortress, building) ? "" : DescribeNext(model, building);
        (Sign Sign, string[] Values) effect = building switch
        {
            BuildingType.Fortress => (Sign.Fortress, [next]),
            BuildingType.LaborersQuarters => (Sign.Clock, [Write(FortressWorks.GetHaste(fortress.GetBuildingLevel(building))), next]),
            BuildingType.WoodCuttersHut => (Sign.Wood, [Write(fortress.WoodPerHour), next]),
            BuildingType.Quarry => (Sign.Stone, [Write(fortress.StonePerHour), next]),
            BuildingType.Academy => (Sign.Experience, [Write(fortress.XPPerHour), next]),
            BuildingType.Archery => (Sign.Archer, [next, Write(fortress.MaxArchers)]),
            BuildingType.Barracks => (Sign.Soldier, [next, Write(fortress.MaxSoldiers)]),
            BuildingType.MagesTower => (Sign.Mage, [Write(fortress.MaxMages), next]),
            BuildingType.Treasury => (Sign.Chest, [Write(model.Players.Own.StashCount + OwnInventory.FirstPlaces), next]),
            BuildingType.Fortifications => (Sign.Defend, [Write(fortress.GetUnitLevel(UnitType.None))]),
            _ => (Sign.Smithy, [next])
        };
        // The values go in by position, and the order differs: the Quarry puts its present yield
        // first, the Barracks the next-level text. Changing an order above means changing the
        // localized texts too.
        string text = LocaProvider.Localize(FortressLocaHelper.GetBuildingCapabilitiesTextID(building), effect.Values);
        // This is added before the brackets are replaced, so a bracket in the depot line would
        // become a line break as well.
        if (building == BuildingType.Treasury) text += DescribeDepot(model.Ressources);
        // A language may put its second thought in brackets; that gets a line of its own.
        return (effect.Sign, text.Contains('(') ? text.Replace('(', '\n').Replace(")", "") : text);
    }

    /// <summary>
    /// In the arm with three buildings the condition holds for all three. Without a fitting event
    /// the result is an empty text, not null.
    /// </summary>
    public static string DescribeEvent(GameModel model, BuildingType building) => building switch
    {
        BuildingType.Academy when model.Tavern.IsXPEvent =>
            LocaProvider.Localize("fort_event_xp", Write(SpecialEventProvider.GetSubEventMultiplicator(SpecialSubEvent.XP))),
        BuildingType.GemMine when model.Tavern.IsFortressEvent => LocaProvider.Localize("fort_event_gems"),
        BuildingType.Archery or BuildingType.Barracks or BuildingType.MagesTower when model.Tavern.IsFortressEvent =>
            LocaProvider.Localize("fort_event_units"),
        _ => ""
    };

    private static string DescribeNext(GameModel model, BuildingType building)
    {
        var fortress = model.Fortresses.Own;
        string[] values = building switch
        {
            BuildingType.Fortress => [Write(fortress.WoodMaxNext), Write(fortress.StoneMaxNext)],
            BuildingType.LaborersQuarters => [Write(FortressWorks.GetHaste(fortress.GetBuildingLevel(building) + 1))],
            BuildingType.WoodCuttersHut => [Write(model.Production.WoodPerHourNextLevel)],
            BuildingType.Quarry => [Write(model.Production.StonePerHourNextLevel)],
            _ => []
        };
        // No numbers means no lookup, so a building without an arm above needs no next-level text.
        return values.Length == 0 ? "" : LocaProvider.Localize(FortressLocaHelper.GetBuildingNextCapabilitiesTextID(building), values);
    }

    private static string DescribeDepot(Ressources own) =>
        $"\n{$"{LocaProvider.Localize("fort_secret_resource_depot_title")}:".MakeYellow()}"
        + $"  {ResourceLocaHelper.LocalizeWoodSmall(own.SecretWood)}  {ResourceLocaHelper.LocalizeStoneSmall(own.SecretStone)}";

    private static string Write(long number) => number.ToNumberString();
}
