namespace VantorGames.World.Web;

/// <summary>All requests that the world answers, by their names.</summary>
internal static class Catalogue
{
    /// <summary>Of players who are not in the world.</summary>
    public static RequestTable WithoutSession => Accounts.Requests;

    public static RequestTable Requests { get; } = Join(Quests.Requests, Stables.Requests);

    private static RequestTable Join(params ReadOnlySpan<RequestTable> features)
    {
        var all = new RequestTable();
        foreach (var feature in features)
            foreach (var (name, act) in feature) all.Add(name, act);
        return all;
    }
}
