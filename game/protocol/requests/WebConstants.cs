namespace VantorGames.HarnockAndZindle.Network.Requests;

/// <summary>Where the servers beside the game worlds are. The settings of the installation name the hosts.</summary>
public static class WebConstants
{
    public const string Https = "https://", Http = "http://";
    /// <summary>In the address of a legal page, it marks the form that the game itself shows.</summary>
    public const string DirInApp = "/harnock/";

    /// <summary>Ends the names of all hosts of the world on this computer.</summary>
    public const string LocalDomain = ".harnock.localhost";

    private const string Resources = "res/hzgame3/";

    public static string ConfigPath { get; set; } = "";
    public static string TestConfigPath { get; set; } = "";
    public static string DevConfigPath { get; set; } = "";
    public static string BetaConfigPath { get; set; } = "";
    public static string BetaTestConfigPath { get; set; } = "";
    /// <summary>The single sign-on.</summary>
    public static string SSOPath { get; set; } = "";
    public static string SSOTestPath { get; set; } = "";
    /// <summary>Languages, videos and pictures.</summary>
    public static string ContentPath { get; set; } = "";

    /// <summary>Where the player gets a newer version, and may say what he thinks of this one.</summary>
    public static string StorePage { get; set; } = "";
    /// <summary>Stands in for the store on Android.</summary>
    public static string ChangelogPage => $"{ContentPath}changelog.php";
    /// <summary>By the names of the networks.</summary>
    public static IReadOnlyDictionary<string, string> SocialPages { get; set; } = new Dictionary<string, string>();

    /// <summary>The beta worlds have texts of their own, on their own hosts.</summary>
    public static string LanguagePath => $"{(BetaHelper.IsBeta ? BetaHelper.Host : ContentPath)}{Resources}lang/";
    public static string TestLanguagePath => $"{ContentPath}{Resources}langTest/";
    /// <summary>The pictures of news.</summary>
    public static string NewsPath => $"{ContentPath}{Resources}news/";
    public static string AssetPath => AssetPathOn(ContentPath);

    public static string AssetPathOn(string server) => $"{server}{Resources}assets/";

    /// <summary>The page is one of the world on this computer, where no browser finds it.</summary>
    public static bool IsOnlyInGame(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var page) && page.Authority.EndsWith(LocalDomain, StringComparison.Ordinal);

    /// <summary>A name or a number, perhaps with a port, but without a scheme or a path.</summary>
    public static bool IsHost(string text) => !text.AsSpan().ContainsAny(@"/\?# ") && Uri.TryCreate(Https + text, UriKind.Absolute, out _);
}
