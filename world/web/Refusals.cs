/*
 * Holds the texts that GameServer sends after "error:" when a request is refused. Call.Need keeps
 * only the first refusal, so the order of the checks in a rule decides which of them the player
 * gets.
 */
namespace VantorGames.World.Web;

/// <summary>The server's own words. The client has a text for each, or does something about it.</summary>
internal static class Refusals
{
    /// <summary>
    /// The default of Call.Need, and also the answer to a request number that the session does not
    /// accept.
    /// </summary>
    public const string NotNow = "cannot do this right now";
    public const string Nonsense = "parameter missing";
    public const string Unknown = "not available here";
    /// <summary>
    /// Covers a wrong session id as well as a hero who is no longer in the realm.
    /// </summary>
    public const string NoSession = "sessionid invalid";
    public const string NoKey = "cryptoid not found";
    public const string WrongPassword = "wrong pass";
    public const string NameTaken = "character exists";
    public const string NameImpossible = "name is not available";
    public const string BackpackFull = "your backpack is full";
    public const string NoRoom = "need a free slot";

    /// <summary>
    /// Call.Pay asks for this text even when the payment succeeds, so each resource needs an
    /// answer. One without a line of its own falls through to the fruits.
    /// </summary>
    public static string Missing(Resource resource) => resource switch
    {
        Resource.Mushrooms => "need more coins",
        Resource.Silver => "need more gold",
        Resource.LuckyCoins => "need more lucky coins",
        Resource.HourGlasses => "need more hourglasses",
        Resource.Wood or Resource.SafeWood => "need more wood",
        Resource.Stone or Resource.SafeStone => "need more stone",
        Resource.Metal => "need more metal",
        Resource.Arcane => "need more arcane",
        Resource.Souls => "need more souls",
        _ => "need more fruits",
    };
}
