namespace VantorGames.Engine.Window;

internal static class OutsideAddress
{
    /// <summary>Addresses come from servers and other players; nothing but the web and mail may start a program here.</summary>
    public static bool IsSafe(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "https" or "http" or "mailto") return true;
        Log.Warning($"Not a web or mail address: {address}");
        return false;
    }
}
