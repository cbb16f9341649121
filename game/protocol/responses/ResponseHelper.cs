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

    /// <summary>The elements of a list that stands in one text.</summary>
    public static string[]? AsListString(this ADataType? message, char splitCharacter, bool unescape) =>
        (message as StringDataType)?.Value.TrimEnd(splitCharacter).Split(splitCharacter)
            .Select(text => unescape ? text.UnescapeString() : text).ToArray();
}
