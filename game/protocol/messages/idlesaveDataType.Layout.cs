/*
 * Lays out the idle game message, with the first position, the last position and the number of
 * values in each MessageOrder. Arrays of 10 hold one value per slot, so 12 to 51 is forty
 * positions, four for each level. Values declared as double take four positions too, just like
 * those declared as long. The ranges join without gaps, and Handle copies them to the model.
 */
namespace VantorGames.HarnockAndZindle.Network.Messages;

/// <summary>The idle game.</summary>
public sealed partial class idlesaveDataType : AComplexDataType
{
    [MessageOrder(0, 3, 1)] public long? fileoffset { get; set; }
    [MessageOrder(4, 7, 1)] public long? playerid { get; set; }
    /// <summary>
    /// Handle stores this as RuneCount, which is separate from the RunesTotal that comes from
    /// runestotal.
    /// </summary>
    [MessageOrder(8, 11, 1)] public long? prestigecount { get; set; }
    [MessageOrder(12, 51, 10)] public long?[]? level { get; set; }
    [MessageOrder(52, 91, 10)] public double?[]? moneypercycle { get; set; }
    [MessageOrder(92, 131, 10)] public double?[]? timerstart { get; set; }
    [MessageOrder(132, 171, 10)] public double?[]? timerend { get; set; }
    [MessageOrder(172, 211, 10)] public long?[]? upgradefactorspeed { get; set; }
    [MessageOrder(212, 251, 10)] public long?[]? upgradefactormoney { get; set; }
    [MessageOrder(252, 255, 1)] public long? travelingmercantnextappear { get; set; }
    [MessageOrder(256, 259, 1)] public long? travelingmercantoffervaliduntil { get; set; }
    /// <summary>
    /// Three items, with three prices in the range that follows.
    /// </summary>
    [MessageOrder(260, 271, 3)] public long?[]? travelingmercantitem { get; set; }
    [MessageOrder(272, 283, 3)] public long?[]? travelingmercantitemprice { get; set; }
    [MessageOrder(284, 287, 1)] public double? timerlastcollected { get; set; }
    [MessageOrder(288, 291, 1)] public double? money { get; set; }
    [MessageOrder(292, 295, 1)] public double? moneytotalgained { get; set; }
    [MessageOrder(296, 299, 1)] public double? moneygainedthissession { get; set; }
    [MessageOrder(300, 303, 1)] public double? runesgainedwhenupgradingnow { get; set; }
    [MessageOrder(304, 307, 1)] public double? runestotal { get; set; }
    [MessageOrder(308, 311, 1)] public double? buildingtenboost { get; set; }
    /// <summary>
    /// The first of four price arrays of the same shape, ten values each, which Handle keeps apart
    /// as PriceNext1, PriceNext10, PriceNext25 and PriceNext100.
    /// </summary>
    [MessageOrder(312, 351, 10)] public double?[]? pricenext1 { get; set; }
    [MessageOrder(352, 391, 10)] public double?[]? pricenext10 { get; set; }
    [MessageOrder(392, 431, 10)] public double?[]? pricenext25 { get; set; }
    [MessageOrder(432, 471, 10)] public double?[]? pricenext100 { get; set; }
}
