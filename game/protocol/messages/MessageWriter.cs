namespace VantorGames.HarnockAndZindle.Network.Messages;

/// <summary>Turns messages back into the text of a reply.</summary>
public static class MessageWriter
{
    /// <summary>The whole message. What has no value is sent as 0.</summary>
    public static string Write<T>(this T message) where T : AComplexDataType, new() =>
        string.Join('/', MessageLayout<T>.Values(message).Select(value => value ?? "0"));

    /// <summary>Only the values that differ from an earlier state of the same message: pairs of a position and its value.</summary>
    public static string WriteChanges<T>(this T message, T earlier) where T : AComplexDataType, new()
    {
        string?[] values = MessageLayout<T>.Values(message), old = MessageLayout<T>.Values(earlier);
        return string.Join('/', from i in Enumerable.Range(0, values.Length) where values[i] != old[i] select $"{i}/{values[i] ?? "0"}");
    }
}
