using System.Globalization;

namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>What this program is and which version of it.</summary>
public static class AppInfo
{
    public const int VersionMajor = 15;
    public const int VersionMinor = 200;
    public const int VersionHotfix = 0;
    public const string VersionMajorAssets = "15", VersionMinorAssets = "200";
    public const string BundleIdIOS = "com.vantorgames.harnockzindle", BundleIdAndroidGoogle = "com.vantorgames.harnockzindle.android";

    private const int HighestCount = 9;
    private const string NoDate = "000000", BuildInfo = "build_info";

    static AppInfo() => UpdateFromFile();

    public static string CompanyName => "Vantor Games";
    public static string LongName => "Harnock & Zindle";
    /// <summary>Names folders and files.</summary>
    public static string ShortName => "harnockzindle";
    public static string BundleId => DeviceInfo.IsAndroid ? BundleIdAndroidGoogle : BundleIdIOS;
    // No store has given the game a number yet.
    public static string AppleAppId => "0000000000";
    public static string SteamAppId => "0000000000";

#if DEBUG
    public static bool IsDebugBuild => true;
#else
    public static bool IsDebugBuild => false;
#endif

    public static string BaseVersion => $"{VersionMajor}.{VersionMinor}";
    /// <summary>Year, month and day of a build that is handed out.</summary>
    public static string BuildDate { get; set; } = NoDate;
    public static int BuildCount { get; set; }
    public static string FullVersion => $"{BaseVersion}.{BuildDate}.{BuildCount}";
    public static string CurrentDateString => GameLoop.Current.Clock.LocalNow.ToString("yyMMdd", CultureInfo.InvariantCulture);
    /// <summary>Whoever hands out a build may put "date,count" there. Empty without that file.</summary>
    public static string BuildInfoPath => File.Exists(PathOf(BuildInfo)) ? PathOf(BuildInfo) : "";

    /// <summary>All parts in a row, as the server wants them. The last has one digit.</summary>
    public static long GetFullVersionAsLong() => long.Parse(
        $"{VersionMajor}{VersionMinor}{VersionHotfix}{BuildDate}{Math.Min(BuildCount, HighestCount)}", CultureInfo.InvariantCulture);

    /// <summary>What is not a date or a count is passed over, because a login needs the version as a number.</summary>
    public static void UpdateFromFile()
    {
        (BuildDate, BuildCount) = (NoDate, 0);
        if (BuildInfoPath.Length == 0 || ReadCustomInfoFile(BuildInfo).Split(',', StringSplitOptions.TrimEntries) is not [var date, var count])
            return;
        if (date.Length == NoDate.Length && date.All(char.IsAsciiDigit)) BuildDate = date;
        if (int.TryParse(count, NumberStyles.None, CultureInfo.InvariantCulture, out int number)) BuildCount = number;
    }

    public static string ReadCustomInfoFile(string name) => File.Exists(PathOf(name)) ? File.ReadAllText(PathOf(name)) : "";

    private static string PathOf(string name) => Path.Combine(AppContext.BaseDirectory, "AppInfo", name);
}
