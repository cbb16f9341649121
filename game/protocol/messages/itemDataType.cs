/*
 * Lays out an item in 48 positions, numbered from 0 to 47, with widths of one, two or four per
 * value. Messages that embed an item must reserve exactly that span.
 */
namespace VantorGames.HarnockAndZindle.Network.Messages;

/// <summary>An item, as every message carries it.</summary>
public sealed partial class itemDataType : AComplexDataType
{
    [MessageOrder(0, 1, 1)] public short? type { get; set; }
    [MessageOrder(2, 2, 1)] public byte? sockel { get; set; }
    [MessageOrder(3, 3, 1)] public byte? enchantmenttyp { get; set; }
    [MessageOrder(4, 5, 1)] public short? picindex { get; set; }
    [MessageOrder(6, 7, 1)] public short? enchantmentpower { get; set; }
    [MessageOrder(8, 11, 1)] public long? damagemin { get; set; }
    [MessageOrder(12, 15, 1)] public long? damagemax { get; set; }
    [MessageOrder(16, 27, 3)] public long?[]? attributtyp { get; set; }
    [MessageOrder(28, 39, 3)] public long?[]? attributvalue { get; set; }
    /// <summary>
    /// Becomes Coins on the model's Item.
    /// </summary>
    [MessageOrder(40, 43, 1)] public long? gold { get; set; }
    /// <summary>
    /// Becomes Mushrooms on the Item, not Coins.
    /// </summary>
    [MessageOrder(44, 44, 1)] public byte? coins { get; set; }
    [MessageOrder(45, 45, 1)] public byte? upgradelevel { get; set; }
    [MessageOrder(46, 47, 1)] public short? sockelpower { get; set; }
}
