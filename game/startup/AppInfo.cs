using System.Globalization;

namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>What this program is and which version of it.</summary>
public static class AppInfo
{
    public const int VersionMajor = 15;
    public const int VersionMinor = 200;
    public const int VersionHotfix = 0;

    private const int HighestCount = 9;

    public static string CompanyName => "Vantor Games";
    public static string LongName => "Harnock & Zindle";
    /// <summary>Names folders and files.</summary>
    public static string ShortName => "harnockzindle";

#if DEBUG
    public static bool IsDebugBuild => true;
#else
    public static bool IsDebugBuild => false;
#endif

    public static string BaseVersion => $"{VersionMajor}.{VersionMinor}";
    /// <summary>Year, month and day of a build that is handed out.</summary>
    public static string BuildDate { get; set; } = "000000";
    public static int BuildCount { get; set; }
    public static string FullVersion => $"{BaseVersion}.{BuildDate}.{BuildCount}";

    /// <summary>All parts in a row, as the server wants them. The last has one digit.</summary>
    public static long GetFullVersionAsLong() => long.Parse(
        $"{VersionMajor}{VersionMinor}{VersionHotfix}{BuildDate}{Math.Min(BuildCount, HighestCount)}", CultureInfo.InvariantCulture);
}
