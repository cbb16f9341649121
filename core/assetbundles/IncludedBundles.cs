namespace VantorGames.Core.AssetBundles;

/// <summary>The bundles that ship with the program. They are there without the asset server.</summary>
public static class IncludedBundles
{
    public static IReadOnlySet<string> Bundles { get; } = new HashSet<string>
    {
        "voicecounts", "flagsprites", "playericonsprites", "ui/landscapeframesprites", "ui/landscapeframesprites_sd", "petsmallsprites",
        "locations/registrationbackground", "locations_sd/registrationbackground_sd", "z_shared", "portraits/male", "portraits/female"
    };

    /// <summary>It is listed itself, or its first folder is.</summary>
    public static bool Contains(string name) => Bundles.Contains(name) || Bundles.Contains(name.CutOffAt("/"));
}
