namespace VantorGames.HarnockAndZindle.Network.Responses;

/// <summary>Reads messages. One of another type than expected reads as nothing.</summary>
public static class ResponseHelper
{
    /// <summary>The text as it was typed.</summary>
    public static string? AsString(this ADataType? message) => (message as StringDataType)?.Value.UnescapeString();

    public static long AsLong(this ADataType? message) => (message as LongDataType)?.Value ?? 0;

    public static bool AsBool(this ADataType? message) => message.AsLong() != 0;

    public static long[]? AsLongArray(this ADataType? message) => (message as LongArrayDataType)?.Value;

    /// <summary>Lines of the system begin with "#" and are never escaped.</summary>
    public static string[]? AsStringArray(this ADataType? message) =>
        (message as StringArrayDataType)?.Value.Select(text => text.StartsWith('#') ? text : text.UnescapeString()).ToArray();

    /// <summary>The parts of a list that stands in one text. Players choose some of them, so each is unescaped on its own.</summary>
    public static string[] AsList(this ADataType? message, char separator = ',') =>
        message is StringDataType { Value: { Length: > 0 } text } ? GetParts(text.TrimEnd(separator), separator) : [];

    /// <summary>A list of lists: "1,Anna;2,Ben".</summary>
    public static IEnumerable<string[]> AsEntries(this ADataType? message) =>
        message is StringDataType { Value: var text }
            ? text.Split(';', StringSplitOptions.RemoveEmptyEntries).Select(entry => GetParts(entry, ','))
            : [];

    /// <summary>All features that are open to the player, in pairs of type and id.</summary>
    internal static Unlock[] GetUnlocks(this Response response) =>
        [.. from pair in (response.Messages.GetValueOrDefault("unlockfeature").AsLongArray() ?? []).Chunk(2)
            where pair.Length == 2
            select new Unlock((UnlockType)pair[0], (int)pair[1])];

    private static string[] GetParts(string text, char separator) => [.. text.Split(separator).Select(part => part.UnescapeString())];
}
