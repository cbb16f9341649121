/*
 * Lets one piece of code write several kinds of player message into the model. The WriteTo methods
 * in PlayerMessages read these properties, whatever position each message gives them. All are
 * nullable, because null means that the server did not send the value and the model keeps its own.
 */
namespace VantorGames.HarnockAndZindle.Network.Messages;

/// <summary>What the messages of the own and of any other player have in common.</summary>
internal interface IPlayerMessage
{
    long? exp { get; }
    long? expnext { get; }
    long? honor { get; }
    long? rank { get; }
    long?[]? face { get; }
    short? race { get; }
    byte? gender { get; }
    byte? mirror { get; }
    short? mirrorpiece { get; }
    short? _class { get; }
    long?[]? attribut { get; }
    long?[]? attributbonus { get; }
    itemDataType?[]? item_equip { get; }
    short? mount { get; }
    long? scrapbook { get; }
    long? specialflags { get; }
    long? armor { get; }
    long? damagemin { get; }
    long? damagemax { get; }
    long? life { get; }
    long? mountdurationto { get; }
    /// <summary>
    /// The three potion arrays belong together: the same index in each describes the same slot.
    /// </summary>
    long?[]? potiontyp { get; }
    long?[]? potiontime { get; }
    long?[]? potionpower { get; }
    long? hidegoldframe { get; }
    long? nogroupinvite { get; }
    byte? damagebonusgroup { get; }
    byte? lifebonussingle { get; }
}

/// <summary>
/// Kept apart from the player values because it is written to an AFortress by its own WriteTo. The
/// unit numbers 1, 2 and 3 stand for soldiers, mages and archers, both here and in the queue.
/// </summary>
internal interface IFortressMessage
{
    long?[]? fortressbuildinglevel { get; }
    short? fortressunits1 { get; }
    short? fortressunits2 { get; }
    short? fortressunits3 { get; }
    short? fortressunitsinqueue1 { get; }
    short? fortressunitsinqueue2 { get; }
    short? fortressunitsinqueue3 { get; }
    long?[]? fortressunitsbuildstarttime { get; }
    long?[]? fortressunitsbuildfinishtime { get; }
    long? fortresswoodinstore { get; }
    long? fortressstoneinstore { get; }
    long? fortresswoodinstoremax { get; }
    long? fortressstoneinstoremax { get; }
    long? fortressexpinstoremax { get; }
    long? fortressbuildindex { get; }
    long? fortressbuildfinishtime { get; }
    long? fortressbuildstarttime { get; }
    long? fortresslevel { get; }
    long? fortresshonor { get; }
    long?[]? fortressunitupgrade { get; }
    long? fortressgroupbonus { get; }
}
