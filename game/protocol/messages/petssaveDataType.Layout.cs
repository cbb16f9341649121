/*
 * Lays out the pet message, with the first position, the last position and the number of values in
 * each MessageOrder. A range of 400 positions with a count of 100 gives four to each pet. Besides
 * the pets it carries pet fights, pet dungeons and blacksmith resources, which Handle spreads over
 * several parts of the model. The ranges join without gaps, so a new width moves everything behind
 * it.
 */
namespace VantorGames.HarnockAndZindle.Network.Messages;

/// <summary>All pets of the own player.</summary>
public sealed partial class petssaveDataType : AComplexDataType
{
    [MessageOrder(0, 3, 1)] public long? playerid { get; set; }
    [MessageOrder(4, 7, 1)] public long? fileoffset { get; set; }
    /// <summary>
    /// One level per pet, where index 0 belongs to pet 1. The same goes for petstatus.
    /// </summary>
    [MessageOrder(8, 407, 100)] public long?[]? petlevel { get; set; }
    [MessageOrder(408, 411, 1)] public long? petselected { get; set; }
    [MessageOrder(412, 415, 1)] public long? petcount { get; set; }
    [MessageOrder(416, 439, 6)] public long?[]? petbonus { get; set; }
    [MessageOrder(440, 839, 100)] public long?[]? petstatus { get; set; }
    [MessageOrder(840, 887, 12)] public long?[]? dungeon { get; set; }
    [MessageOrder(888, 891, 1)] public long? free2 { get; set; }
    /// <summary>
    /// Eight values, of which Handle reads the first five in the order shadow, light, earth, fire,
    /// water.
    /// </summary>
    [MessageOrder(892, 923, 8)] public long?[]? petpvpattackstatus { get; set; }
    [MessageOrder(924, 927, 1)] public long? pvpenemyid { get; set; }
    [MessageOrder(928, 931, 1)] public long? nextpvpfreefight { get; set; }
    [MessageOrder(932, 935, 1)] public long? rank { get; set; }
    [MessageOrder(936, 939, 1)] public long? honor { get; set; }
    [MessageOrder(940, 943, 1)] public long? pvpenemypetcount { get; set; }
    [MessageOrder(944, 947, 1)] public long? pvpenemyleveltotal { get; set; }
    [MessageOrder(948, 951, 1)] public long? pvpenemypetrerolldate { get; set; }
    [MessageOrder(952, 999, 12)] public long?[]? dungeonenemylevel { get; set; }
    [MessageOrder(1000, 1019, 5)] public long?[]? attributboost { get; set; }
    /// <summary>
    /// This and the three smith values after it, like the fruits, are used only when the server has
    /// UseOldRessources set.
    /// </summary>
    [MessageOrder(1020, 1023, 1)] public long? smithmetal { get; set; }
    [MessageOrder(1024, 1027, 1)] public long? smitharcane { get; set; }
    [MessageOrder(1028, 1031, 1)] public long? smithspendcounttoday { get; set; }
    [MessageOrder(1032, 1035, 1)] public long? smithdatelastspend { get; set; }
    [MessageOrder(1036, 1055, 5)] public long?[]? fruit { get; set; }
    [MessageOrder(1056, 1059, 1)] public long? petleveltotal { get; set; }
}
