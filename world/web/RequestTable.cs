namespace VantorGames.World.Web;

/// <summary>What requests do, by their names.</summary>
internal sealed class RequestTable(params ReadOnlySpan<RequestTable> features)
    : Dictionary<string, Action<Call>>(features.ToArray().SelectMany(feature => feature));
