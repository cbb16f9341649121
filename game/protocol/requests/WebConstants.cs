namespace VantorGames.HarnockAndZindle.Network.Requests;

/// <summary>Where the servers beside the game worlds are. The settings of the installation name the hosts.</summary>
public static class WebConstants
{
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

    public static string LanguagePath => $"{ContentPath}{Resources}lang/";
    public static string TestLanguagePath => $"{ContentPath}{Resources}langTest/";
    public static string AssetPath => $"{ContentPath}{Resources}assets/";
}
