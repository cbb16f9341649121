namespace VantorGames.HarnockAndZindle.Network.Messages;

/// <summary>The kinds of message with fields, by the type that a reply names.</summary>
internal static class ComplexDataTypeHelper
{
    private static readonly Dictionary<string, IMessageKind> Kinds = new()
    {
    };

    private interface IMessageKind
    {
        ADataType Read(string content, bool isDelta);
        ADataType? ReadMany(string content, int count);
    }

    /// <summary>Nothing for an unknown type, or for a count that the content cannot have.</summary>
    public static ADataType? Create(string type, string content, int? count, bool isDelta)
    {
        var kind = Kinds.GetValueOrDefault(type);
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
