/*
 * Finds the message class for a type name that is known only at run time, and has it read the
 * content. Create picks the kind from the table and asks it for one message or, if a count was
 * given, for a list. The kinds do no parsing themselves but pass the content on to the
 * MessageLayout of their class.
 */
namespace VantorGames.HarnockAndZindle.Network.Messages;

/// <summary>The kinds of message with fields, by the type that a reply names.</summary>
internal static class ComplexDataTypeHelper
{
    /// <summary>
    /// Names must match exactly, including case. Several names may share a class, as idlesave and
    /// idlegame do. A new message class needs an entry here, or Create returns null for it. The
    /// kinds hold no state, so one instance of each serves all messages of its name.
    /// </summary>
    private static readonly Dictionary<string, IMessageKind> Kinds = new()
    {
        ["battlereward"] = new MessageKind<battlerewardDataType>(),
        ["companion"] = new MessageKind<companionDataType>(),
        ["fighters"] = new MessageKind<fightersDataType>(),
        ["fightheader"] = new MessageKind<fightheaderDataType>(),
        ["fortresspillage"] = new MessageKind<fortresspillageDataType>(),
        ["fortresspillagerv1"] = new MessageKind<fortresspillagerv1DataType>(),
        ["fortressprice"] = new MessageKind<fortresspriceDataType>(),
        ["groupsave"] = new MessageKind<groupsaveDataType>(),
        ["iadungeonsave"] = new MessageKind<iadungeonsaveDataType>(),
        ["idlesave"] = new MessageKind<idlesaveDataType>(),
        ["idlegame"] = new MessageKind<idlesaveDataType>(),
        ["item"] = new MessageKind<itemDataType>(),
        ["itemcooked"] = new MessageKind<itemcookedDataType>(),
        [PendingItems] = new MessageKind<pendingItemType>(),
        ["petbonus"] = new MessageKind<petbonusDataType>(),
        ["petssave"] = new MessageKind<petssaveDataType>(),
        ["petsstats"] = new MessageKind<petsstatsDataType>(),
        ["playerlookat"] = new MessageKind<playerlookatDataType>(),
        ["playersave"] = new MessageKind<playersaveDataType>(),
        ["smithinfo"] = new MessageKind<smithinfoDataType>(),
        ["towersave"] = new MessageKind<towersaveDataType>(),
        ["underworldpillage"] = new MessageKind<underworldpillageDataType>(),
        ["underworldprice"] = new MessageKind<underworldpriceDataType>(),
        ["underworldupgradeprice"] = new MessageKind<underworldupgradepriceDataType>(),
        ["upgradeprice"] = new MessageKind<upgradepriceDataType>(),
        ["witchdata"] = new MessageKind<witchdataDataType>(),
    };

    /// <summary>
    /// As a constant it is fixed at compile time, so the table above can use it as a key.
    /// </summary>
    public const string PendingItems = "pendingitems";

    /// <summary>
    /// Hides the type parameter, so that kinds for different classes fit into one table.
    /// </summary>
    private interface IMessageKind
    {
        ADataType Read(string content, bool isDelta);
        ADataType? ReadMany(string content, int count);
    }

    /// <summary>Nothing for an unknown type, or for a count that the content cannot have.</summary>
    public static ADataType? Create(string type, string content, int? count, bool isDelta)
    {
        var kind = Kinds.GetValueOrDefault(type);
        // A null count means a single message; any number, even 1, goes to ReadMany. The delta
        // flag matters only for single messages. An unknown type leaves kind null, and so the
        // message too.
        var message = count is { } elements ? kind?.ReadMany(content, elements) : kind?.Read(content, isDelta);
        if (message == null) Log.Warning($"Cannot read a message of type {type}");
        return message;
    }

    private sealed class MessageKind<T> : IMessageKind where T : AComplexDataType, new()
    {
        public ADataType Read(string content, bool isDelta) => MessageLayout<T>.Read(content, isDelta);
        public ADataType? ReadMany(string content, int count) => MessageLayout<T>.ReadMany(content, count);
    }
}
