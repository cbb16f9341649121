namespace VantorGames.HarnockAndZindle.Network.Messages;

/// <summary>Turns messages back into the text of a reply.</summary>
public static class MessageWriter
{
    /// <summary>All values of a message. What it does not say is sent as 0.</summary>
    public static string Write<T>(this T message) where T : AComplexDataType, new() =>
        string.Join('/', MessageLayout<T>.Values(message).Select(value => value ?? "0"));
}
