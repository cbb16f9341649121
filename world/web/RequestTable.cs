namespace VantorGames.World.Web;

/// <summary>What the requests of a feature do, by their names.</summary>
internal sealed class RequestTable : Dictionary<string, Action<Call>>;
