/*
 * Stores prices, levels and hourly yields of fortress and underworld in several parts of the
 * model, each message name having its own entry in the table. Most handlers assign a single number
 * or a whole new array. Arrays of prices go through Read, which converts each element with the
 * function it is given. The chest is different: it updates the backpack extension of the own
 * inventory and reports that inventory as changed.
 */
namespace VantorGames.HarnockAndZindle.Network.Responses;

/// <summary>Prices and levels of the fortress and of the underworld.</summary>
internal static class FortressResponseHandler
{
    /// <summary>
    /// Price and level arrays are replaced, not merged, so code that holds an earlier array does
    /// not see the new values. A group price of an unexpected type becomes the default price.
    /// </summary>
    public static MessageTable Messages { get; } = new()
    {
        ["fortresswalllevel"] = (model, level, _) => model.Fortresses.Own.WallLevel = level.AsLong(),
        ["fortresspricereroll"] = (model, price, _) => model.RerollTimes.FortressRerollPrice = price.AsLong(),
        ["fortressgroupprice"] = (model, price, _) =>
            model.Fortresses.Own.HallOfKnightsUpgradePrice = (price as fortresspriceDataType)?.ToPrice() ?? default,
        ["fortressprice"] = (model, prices, _) =>
            model.Fortresses.Own.FortressPrices = Read<fortresspriceDataType, FortressPrice>(prices, price => price.ToPrice()),
        ["unitprice"] = (model, prices, _) =>
            model.Fortresses.Own.UnitPrices = Read<fortresspriceDataType, FortressPrice>(prices, price => price.ToPrice()),
        ["upgradeprice"] = (model, prices, _) =>
            model.Fortresses.Own.UpgradePrices = Read<upgradepriceDataType, UpgradePrice>(prices, price => price.ToPrice()),
        ["unitlevel"] = (model, levels, _) => model.Fortresses.Own.UnitLevels = levels.AsLongArray() ?? [],
        ["fortresschest"] = SetChest,
        ["woodperhournextlevel"] = (model, wood, _) => model.Production.WoodPerHourNextLevel = wood.AsLong(),
        ["stoneperhournextlevel"] = (model, stone, _) => model.Production.StonePerHourNextLevel = stone.AsLong(),
        ["gemstonebackpackslot"] = null,

        ["underworldprice"] = (model, prices, _) =>
            model.Underworld.BuildingPrices = Read<underworldpriceDataType, UnderworldPrice>(prices, price => price.ToPrice()),
        ["underworldupgradeprice"] = (model, prices, _) =>
            model.Underworld.UnitUpgradePrices = Read<underworldupgradepriceDataType, UnderworldUpgradePrice>(prices, price => price.ToPrice()),
        ["underworldmaxsouls"] = (model, souls, _) => model.Underworld.SoulsPerKilledHero = souls.AsLong(),
        ["soulsperhournextlevel"] = (model, souls, _) => model.Production.SoulsPerHourNextLevel = souls.AsLong(),
        ["goldperhournextlevel"] = (model, gold, _) => model.Production.GoldPerHourNextLevel = gold.AsLong(),
    };

    /// <summary>
    /// A message that is not an array of TMessage gives an empty array, which wipes the prices
    /// stored before.
    /// </summary>
    private static T[] Read<TMessage, T>(ADataType message, Func<TMessage, T> read) where TMessage : AComplexDataType =>
        message is ComplexDataTypeArray<TMessage> elements ? [.. elements.Value.Select(read)] : [];

    private static void SetChest(GameModel model, ADataType message, Response response)
    {
        // Unlike the prices, a message of another type changes nothing here.
        if (message is not ComplexDataTypeArray<itemDataType> items) return;
        var inventory = model.Players.Own.OwnInventory;
        // The present extension goes in together with the new items, and whatever comes back takes
        // its place.
        inventory.BackpackExtension = itemDataType.FromDataType(items.Value, inventory.BackpackExtension);
        response.AddDirtyModel(inventory);
    }
}
