namespace VantorGames.HarnockAndZindle.Common.Helper;

/// <summary>Tells the beta worlds by their hosts, which the installation names.</summary>
public static class BetaHelper
{
    public static bool IsBeta => IsBetaUrl(URLInfo.PageAddress) || IsBetaUrl(World);
    public static bool IsInternalBeta => IsInternalBetaUrl(URLInfo.PageAddress) || IsInternalBetaUrl(World);

    /// <summary>The address of the beta server that the current world belongs to.</summary>
    internal static string Host => IsInternalBeta ? WebConstants.BetaTestConfigPath : WebConstants.BetaConfigPath;

    private static string World => GameModelManager.CurrentGameModel.Server.CurrentServerDomain;

    public static bool IsBetaUrl(string url) => IsPublicBetaUrl(url) || IsInternalBetaUrl(url);
    public static bool IsPublicBetaUrl(string url) => IsOn(WebConstants.BetaConfigPath, url);
    public static bool IsInternalBetaUrl(string url) => IsOn(WebConstants.BetaTestConfigPath, url);

    /// <summary>Where a page of a beta server has its languages; empty for any other page.</summary>
    public static string GetLanguagePath() => IsPublicBetaUrl(URLInfo.PageAddress) ? $"{WebConstants.BetaConfigPath}lang/"
        : IsInternalBetaUrl(URLInfo.PageAddress) ? $"{WebConstants.BetaTestConfigPath}lang/" : "";

    private static bool IsOn(string server, string url) =>
        url.Length > 0 && Uri.TryCreate(server, UriKind.Absolute, out var address) && url.Contains(address.Host, StringComparison.OrdinalIgnoreCase);
}
