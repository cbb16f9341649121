namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What a building does now, and what it would do after the next stone.</summary>
internal static class BuildingCapabilities
{
    private const int PercentPerLevel = 5, FirstShelves = 5;

    public static string Describe(GameModel model, BuildingType building)
    {
        var fortress = model.Fortresses.Own;
        string next = Restrictions.IsMaxedOut(fortress, building)
            ? ""
            : Localize(FortressLocaHelper.GetBuildingNextCapabilitiesTextID(building), Next(model, building));
        string text = Localize(FortressLocaHelper.GetBuildingCapabilitiesTextID(building), Now(model, building, next));
        if (building == BuildingType.GemMine) text = Localize("fort_capabilities_gems");
        if (EventOf(model, building) is { Length: > 0 } today) text += $"\n{today.MakeGreen()}";
        return text.Trim();
    }

    private static string[] Next(GameModel model, BuildingType building)
    {
        var fortress = model.Fortresses.Own;
        return building switch
        {
            BuildingType.Fortress => [Write(fortress.WoodMaxNext), Write(fortress.StoneMaxNext)],
            BuildingType.LaborersQuarters => [Write((fortress.GetBuildingLevel(building) + 1) * PercentPerLevel)],
            BuildingType.WoodCuttersHut => [Write(model.Production.WoodPerHourNextLevel)],
            BuildingType.Quarry => [Write(model.Production.StonePerHourNextLevel)],
            _ => []
        };
    }

    private static string[] Now(GameModel model, BuildingType building, string next)
    {
        var fortress = model.Fortresses.Own;
        return building switch
        {
            BuildingType.LaborersQuarters => [Write(fortress.GetBuildingLevel(building) * PercentPerLevel), next],
            BuildingType.WoodCuttersHut => [Write(fortress.WoodPerHour), next],
            BuildingType.Quarry => [Write(fortress.StonePerHour), next],
            BuildingType.Academy => [Write(fortress.XPPerHour), next],
            BuildingType.Archery => [next, Write(fortress.MaxArchers)],
            BuildingType.Barracks => [next, Write(fortress.MaxSoldiers)],
            BuildingType.MagesTower => [Write(fortress.MaxMages), next],
            BuildingType.Treasury => [Write(model.Players.Own.StashCount + FirstShelves), next],
            BuildingType.Fortifications => [Write(fortress.GetUnitLevel(UnitType.None))],
            _ => [next]
        };
    }

    private static string EventOf(GameModel model, BuildingType building) => building switch
    {
        BuildingType.Academy when model.Tavern.IsXPEvent =>
            Localize("fort_event_xp", Write(SpecialEventProvider.GetSubEventMultiplicator(SpecialSubEvent.XP))),
        BuildingType.GemMine when model.Tavern.IsFortressEvent => Localize("fort_event_gems"),
        BuildingType.Archery or BuildingType.Barracks or BuildingType.MagesTower when model.Tavern.IsFortressEvent => Localize("fort_event_units"),
        _ => ""
    };

    private static string Localize(string textID, params string[] values) => textID.Length == 0 ? "" : LocaProvider.Localize(textID, values);
    private static string Write(long number) => number.ToNumberString();
}
