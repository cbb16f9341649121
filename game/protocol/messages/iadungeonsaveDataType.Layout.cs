/*
 * Lays out the legendary dungeon message as numbered positions, which Handle then copies to the
 * model. Each MessageOrder gives the first and last position, both included, and how many values
 * share that range. So 20 to 31 with a count of 3 is twelve positions, four for each value. The
 * ranges follow one another without gaps, and a changed width would shift all that come after it.
 */
namespace VantorGames.HarnockAndZindle.Network.Messages;

/// <summary>Where the player stands in the legendary dungeon.</summary>
public sealed partial class iadungeonsaveDataType : AComplexDataType
{
    [MessageOrder(0, 3, 1)] public long? seed { get; set; }
    [MessageOrder(4, 7, 1)] public long? look { get; set; }
    [MessageOrder(8, 11, 1)] public long? playerhealth { get; set; }
    [MessageOrder(12, 15, 1)] public long? playerhealthlast { get; set; }
    [MessageOrder(16, 19, 1)] public long? playerhealthmax { get; set; }
    [MessageOrder(20, 31, 3)] public long?[]? playerbuff { get; set; }
    [MessageOrder(32, 43, 3)] public long?[]? playerdebuff { get; set; }
    [MessageOrder(44, 55, 3)] public long?[]? playerbuffpower { get; set; }
    [MessageOrder(56, 59, 1)] public long? playerdebuffpower { get; set; }
    [MessageOrder(60, 63, 1)] public long? status { get; set; }
    [MessageOrder(64, 67, 1)] public long? level { get; set; }
    [MessageOrder(68, 71, 1)] public long? room { get; set; }
    [MessageOrder(72, 75, 1)] public long? roomstotal { get; set; }
    [MessageOrder(76, 87, 3)] public long?[]? steptype { get; set; }
    [MessageOrder(88, 99, 3)] public long?[]? stepvalue { get; set; }
    [MessageOrder(100, 107, 2)] public long?[]? doortrap { get; set; }
    /// <summary>
    /// Takes 48 positions, exactly the span of itemDataType, whose own positions run from 0 to 47.
    /// </summary>
    [MessageOrder(108, 155, 1)] public itemDataType? lootitem { get; set; }
    [MessageOrder(156, 159, 1)] public long? keys { get; set; }
    /// <summary>
    /// Powers of the second and third debuff; Handle puts playerdebuffpower in front of them.
    /// </summary>
    [MessageOrder(160, 167, 2)] public long?[]? playerdebuffpower2 { get; set; }
    [MessageOrder(168, 179, 3)] public long?[]? playerbufforigduration { get; set; }
    [MessageOrder(180, 191, 3)] public long?[]? playerdebufforigduration { get; set; }
    [MessageOrder(192, 195, 1)] public long? latestbufftype { get; set; }
    [MessageOrder(196, 199, 1)] public long? dungeonmode { get; set; }
}
