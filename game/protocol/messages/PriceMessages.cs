/*
 * Reads the prices of fortress, underworld and blacksmith from their rows of values. Except for
 * the blacksmith's, each message has a ToPrice that makes a model object of it. As that object is
 * new and has no older price to fall back on, a value that was not sent becomes 0.
 */
namespace VantorGames.HarnockAndZindle.Network.Messages;

/// <summary>What a building or a unit of the fortress costs.</summary>
public sealed class fortresspriceDataType : AComplexDataType
{
    /// <summary>
    /// A price is four values long, as its last field ends at (12 + 4 - 1) / 4 + 1 = 4.
    /// </summary>
    [MessageOrder(0, 3, 1)] public long? time { get; set; }
    [MessageOrder(4, 7, 1)] public long? gold { get; set; }
    [MessageOrder(8, 11, 1)] public long? wood { get; set; }
    [MessageOrder(12, 15, 1)] public long? stone { get; set; }

    public FortressPrice ToPrice() => new(time ?? 0, gold ?? 0, wood ?? 0, stone ?? 0);
}

/// <summary>What better units cost.</summary>
public sealed class upgradepriceDataType : AComplexDataType
{
    [MessageOrder(0, 3, 1)] public long? nextlevel { get; set; }
    [MessageOrder(4, 7, 1)] public long? wood { get; set; }
    [MessageOrder(8, 11, 1)] public long? stone { get; set; }

    public UpgradePrice ToPrice() => new(nextlevel ?? 0, wood ?? 0, stone ?? 0);
}

/// <summary>
/// Starts with time and gold like the price of a fortress, but has souls in the place of wood and
/// ends there.
/// </summary>
public sealed class underworldpriceDataType : AComplexDataType
{
    [MessageOrder(0, 3, 1)] public long? time { get; set; }
    [MessageOrder(4, 7, 1)] public long? gold { get; set; }
    [MessageOrder(8, 11, 1)] public long? souls { get; set; }

    public UnderworldPrice ToPrice() => new(time ?? 0, gold ?? 0, souls ?? 0);
}

/// <summary>
/// The first value is a level and not a time, though the length is the same as in
/// underworldpriceDataType.
/// </summary>
public sealed class underworldupgradepriceDataType : AComplexDataType
{
    [MessageOrder(0, 3, 1)] public long? nextlevel { get; set; }
    [MessageOrder(4, 7, 1)] public long? gold { get; set; }
    [MessageOrder(8, 11, 1)] public long? souls { get; set; }

    public UnderworldUpgradePrice ToPrice() => new(nextlevel ?? 0, gold ?? 0, souls ?? 0);
}

/// <summary>What the blacksmith asks for his work on an item.</summary>
public sealed class smithinfoDataType : AComplexDataType
{
    /// <summary>
    /// Four jobs in a row, each with its metal first and its arcane behind it, which makes eight
    /// values.
    /// </summary>
    [MessageOrder(0, 3, 1)] public long? metal_upgradeitem { get; set; }
    [MessageOrder(4, 7, 1)] public long? arcane_upgradeitem { get; set; }
    [MessageOrder(8, 11, 1)] public long? metal_removestone { get; set; }
    [MessageOrder(12, 15, 1)] public long? arcane_removestone { get; set; }
    [MessageOrder(16, 19, 1)] public long? metal_addsocket { get; set; }
    [MessageOrder(20, 23, 1)] public long? arcane_addsocket { get; set; }
    [MessageOrder(24, 27, 1)] public long? metal_dismantle { get; set; }
    [MessageOrder(28, 31, 1)] public long? arcane_dismantle { get; set; }
}
