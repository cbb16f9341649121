/*
 * Lays out the message of a guild as 489 values, from its funds and buildings to its members and
 * its pet. MessageLayout finds the properties by their attributes, so the numbers decide the
 * place, not the order of the lines or the names. The ranges follow each other without a gap, and
 * a changed width shifts everything behind it.
 */
namespace VantorGames.HarnockAndZindle.Network.Messages;

/// <summary>A guild with its 50 slots.</summary>
public sealed partial class groupsaveDataType : AComplexDataType
{
    [MessageOrder(0, 3, 1)] public long? groupid { get; set; }
    [MessageOrder(4, 7, 1)] public long? gold { get; set; }
    /// <summary>
    /// Two bytes wide, so it shares value 2 with lastdevilrefreshday, which takes bytes 10 and 11.
    /// </summary>
    [MessageOrder(8, 9, 1)] public short? coins { get; set; }
    [MessageOrder(10, 11, 1)] public short? lastdevilrefreshday { get; set; }
    [MessageOrder(12, 15, 1)] public long? membercount { get; set; }
    /// <summary>
    /// The four buildings stand four bytes apart, at 16, 20, 24 and 28. The two bytes behind each
    /// hold a different field, so value 4 contains both building0 and enemylifepart1.
    /// </summary>
    [MessageOrder(16, 17, 1)] public short? building0 { get; set; }
    [MessageOrder(18, 19, 1)] public short? enemylifepart1 { get; set; }
    [MessageOrder(20, 21, 1)] public short? building1 { get; set; }
    [MessageOrder(22, 23, 1)] public short? enemylifepart2 { get; set; }
    [MessageOrder(24, 25, 1)] public short? building2 { get; set; }
    [MessageOrder(26, 27, 1)] public short? enemylifepercent { get; set; }
    [MessageOrder(28, 29, 1)] public short? building3 { get; set; }
    [MessageOrder(30, 31, 1)] public short? devildungeonlevel { get; set; }
    [MessageOrder(32, 35, 1)] public long? dungeonlevel { get; set; }
    [MessageOrder(36, 39, 1)] public long? nextattackdungeon { get; set; }
    [MessageOrder(40, 43, 1)] public long? attackdeclarer { get; set; }
    [MessageOrder(44, 47, 1)] public long? leaderlastcheck { get; set; }
    [MessageOrder(48, 51, 1)] public long? leaderlastlogin { get; set; }
    [MessageOrder(52, 55, 1)] public long? honor { get; set; }
    /// <summary>
    /// The member arrays run in parallel: index i is the same slot in each. Slot 3 has its id at
    /// byte 56 + 3 * 4 = 68, which is value 17, and its level at 256 + 12 = 268, which is value 67.
    /// A partial message with "17/900" gives an array of 50 with just index 3 filled, so null means
    /// not sent and not an empty slot.
    /// </summary>
    [MessageOrder(56, 255, 50)] public long?[]? memberid { get; set; }
    [MessageOrder(256, 455, 50)] public long?[]? memberlevel { get; set; }
    [MessageOrder(456, 655, 50)] public long?[]? memberonlinestatus { get; set; }
    [MessageOrder(656, 855, 50)] public long?[]? memberlastfightdate { get; set; }
    [MessageOrder(856, 1055, 50)] public long?[]? membergoldskill { get; set; }
    [MessageOrder(1056, 1255, 50)] public long?[]? memberexpskill { get; set; }
    [MessageOrder(1256, 1455, 50)] public long?[]? membergrouprank { get; set; }
    [MessageOrder(1456, 1459, 1)] public long? attacktargetgroupid { get; set; }
    [MessageOrder(1460, 1463, 1)] public long? attacktime { get; set; }
    [MessageOrder(1464, 1467, 1)] public long? defensetargetgroupid { get; set; }
    [MessageOrder(1468, 1471, 1)] public long? defensetime { get; set; }
    [MessageOrder(1472, 1475, 1)] public long? eventtriggercount { get; set; }
    [MessageOrder(1476, 1479, 1)] public long? lastautosavetime { get; set; }
    [MessageOrder(1480, 1483, 1)] public long? fortressgroupbonus { get; set; }
    [MessageOrder(1484, 1487, 1)] public long? fortressgrouppower { get; set; }
    [MessageOrder(1488, 1491, 1)] public long? memberleft { get; set; }
    [MessageOrder(1492, 1495, 1)] public long? memberleftgold { get; set; }
    [MessageOrder(1496, 1499, 1)] public long? memberleftcoins { get; set; }
    [MessageOrder(1500, 1503, 1)] public long? lockdescription { get; set; }
    [MessageOrder(1504, 1507, 1)] public long? buildingsspread { get; set; }
    [MessageOrder(1508, 1511, 1)] public long? grouppetid { get; set; }
    [MessageOrder(1512, 1515, 1)] public long? grouppetlevel { get; set; }
    [MessageOrder(1516, 1519, 1)] public long? grouppetbosslevel { get; set; }
    [MessageOrder(1520, 1523, 1)] public long? grouppetbossmax { get; set; }
    [MessageOrder(1524, 1527, 1)] public long? grouppetbosslastdefeatdate { get; set; }
    [MessageOrder(1528, 1531, 1)] public long? grouppetbosslastbattle { get; set; }
    [MessageOrder(1532, 1535, 1)] public long? grouppetbosslife { get; set; }
    [MessageOrder(1536, 1539, 1)] public long? grouppetbosslifemax { get; set; }
    [MessageOrder(1540, 1559, 5)] public long?[]? grouppetattribut { get; set; }
    /// <summary>
    /// Belongs to the member arrays above and uses the same slots, although the values of the
    /// guild's pet stand between them.
    /// </summary>
    [MessageOrder(1560, 1759, 50)] public long?[]? memberpetskill { get; set; }
    [MessageOrder(1760, 1763, 1)] public long? joinslots { get; set; }
    [MessageOrder(1764, 1767, 1)] public long? invitees { get; set; }
    [MessageOrder(1768, 1771, 1)] public long? specialflags { get; set; }
    [MessageOrder(1772, 1775, 1)] public long? tournamentrewardday { get; set; }
    [MessageOrder(1776, 1779, 1)] public long? tournamentrewardlevelyesterday { get; set; }
    /// <summary>
    /// These 44 values count towards the size of the message. Without them the layout would end
    /// after 445 values: a partial message that names a later position would log a warning, and
    /// MessageWriter would write a shorter text.
    /// </summary>
    [MessageOrder(1780, 1955, 44)] public long?[]? free { get; set; }
}
