namespace VantorGames.HarnockAndZindle.Models;

public sealed partial class Config
{
    /// <summary>The version of this program.</summary>
    public static string AppVersion { get; set; } = typeof(Config).Assembly.GetName().Version?.ToString(3) ?? "";

    /// <summary>Whether this program is new enough for a version such as "5.12.0". What cannot be compared passes.</summary>
    public static bool CheckVersion(string version)
    {
        if (version.Length == 0 || (version.Length <= 4 && AppVersion.Length <= 4)) return true;
        if (Number(AppVersion) is not { } own || Number(version) is not { } needed || own >= needed) return true;
        Log.Error("client version is lower than forced_client_version_min in config!");
        return false;
    }

    // Only major and minor count.
    private static int? Number(string version) =>
        version.Split('.') is [var major, var minor, ..] && int.TryParse(major, out int thousands) && int.TryParse(minor, out int ones)
            ? thousands * 1000 + ones : null;
}
